import type { Query } from '@tanstack/react-query';

import { queryClient } from './queryClient';
import type { AnySubjects, Subject } from './queryMeta';

type Fields = Record<string, unknown>;

/** Where an answer keeps its records; one without any of these is a record itself. */
const ENVELOPES = ['pages', 'items', 'item'];

function shows(record: Fields, subjects: AnySubjects, gone: Subject): boolean {
  const kinds = Object.keys(gone) as (keyof Subject)[];
  return kinds.some((kind) => subjects[kind]?.(record as never) === gone[kind]);
}

const withField = (record: Fields, name: string, value: unknown): Fields =>
  record[name] === value ? record : { ...record, [name]: value };

/** The same value where nothing has to go, and `undefined` where all of it does. */
function without(value: unknown, subjects: AnySubjects, gone: Subject): unknown {
  if (Array.isArray(value)) {
    const kept = value
      .map((each) => without(each, subjects, gone))
      .filter((each) => each !== undefined);
    const isSame = kept.length === value.length && kept.every((each, i) => each === value[i]);
    return isSame ? value : kept;
  }
  if (typeof value !== 'object' || value === null) return value;

  const record = value as Fields;
  const envelope = ENVELOPES.find((name) => name in record);
  if (envelope) {
    const rest = without(record[envelope], subjects, gone);
    return rest === undefined ? undefined : withField(record, envelope, rest);
  }
  if (shows(record, subjects, gone)) return undefined;
  const within = Object.entries<AnySubjects | undefined>(subjects.within ?? {});
  return within.reduce(
    (rest, [name, inner]) =>
      inner ? withField(rest, name, without(rest[name], inner, gone)) : rest,
    record,
  );
}

function removeFrom(query: Query, subjects: AnySubjects, gone: Subject): void {
  const { data } = query.state;
  const rest = without(data, subjects, gone);
  if (rest === data) return;
  if (rest !== undefined) query.setState({ data: rest });
  // The screen that shows a record keeps it until it closes.
  else if (query.isActive()) query.invalidate();
  else queryClient.getQueryCache().remove(query);
}

/** Takes what was blocked or deleted out of every loaded list and detail that shows it. */
export function removeRecordsOf(gone: Subject): void {
  for (const query of queryClient.getQueryCache().getAll()) {
    const subjects = query.meta?.subjects;
    if (!subjects) continue;
    const remove = () => removeFrom(query, subjects, gone);
    remove();
    // An answer that was asked for before may still bring it.
    if (query.state.fetchStatus !== 'idle') void query.promise?.then(remove, remove);
  }
}
