import { timestamp } from './clock';
import type { State } from './state';

/** One person's mark on a chat or on another person: a like, a follow, a block. */
interface MarkRow {
  user_id: string;
  target_id: string;
  created_at: string;
}

export type Marks = Record<string, MarkRow>;

/** The slices that hold marks. */
type MarkSlice = { [Name in keyof State]: State[Name] extends Marks ? Name : never }[keyof State];

const keyOf = (userId: string, targetId: string) => `${userId} ${targetId}`;

/** A mark as an entry of its slice, for seed data. */
export function markOf(
  user_id: string,
  target_id: string,
  created_at: string,
): [key: string, mark: MarkRow] {
  return [keyOf(user_id, target_id), { user_id, target_id, created_at }];
}

export function hasMark(marks: Marks, userId: string, targetId: string): boolean {
  return Object.hasOwn(marks, keyOf(userId, targetId));
}

/** Sets or removes a mark; a second time changes nothing. */
export function setMark(
  state: State,
  slice: MarkSlice,
  userId: string,
  targetId: string,
  isSet: boolean,
): void {
  const marks: Marks = state[slice];
  const key = keyOf(userId, targetId);
  if (!isSet) delete marks[key];
  else marks[key] ??= { user_id: userId, target_id: targetId, created_at: timestamp(state) };
}

/** A person's marks, the newest first. */
export function marksOf(marks: Marks, userId: string): MarkRow[] {
  return Object.values(marks)
    .filter((mark) => mark.user_id === userId)
    .reverse();
}

export function countMarks(marks: Marks, targetId: string): number {
  return Object.values(marks).filter((mark) => mark.target_id === targetId).length;
}
