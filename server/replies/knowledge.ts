import type { Speaker } from './cast';
import type { Subject } from './subjects';

/** All that somebody could tell of themselves and their story, but for what anybody would say. */
export function toldBy({ mind }: Speaker): string[] {
  const { facts, spare, things = [] } = mind;
  const own = Object.entries(facts).filter(
    ([subject, fact]) => fact !== spare?.[subject as Subject],
  );
  return [...new Set([...own.map(([, fact]) => fact), ...things.map(({ answer }) => answer)])];
}
