/** The counts of sent messages that analytics hear of. */
export function isMilestone(count: number): boolean {
  if (count <= 10) return true;
  return count < 100 ? count % 10 === 0 : count % 100 === 0;
}
