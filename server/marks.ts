import type { MarkRow } from './records';

type Marks = Record<string, MarkRow>;

const keyOf = (userId: string, targetId: string) => `${userId} ${targetId}`;

export function hasMark(marks: Marks, userId: string, targetId: string): boolean {
  return Object.hasOwn(marks, keyOf(userId, targetId));
}

/** Sets or removes a mark; a second time changes nothing. */
export function setMark(marks: Marks, userId: string, targetId: string, isSet: boolean): void {
  const key = keyOf(userId, targetId);
  if (!isSet) delete marks[key];
  else
    marks[key] ??= { user_id: userId, target_id: targetId, created_at: new Date().toISOString() };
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
