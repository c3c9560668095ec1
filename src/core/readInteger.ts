/** The whole number that a typed text begins with ("29.5" is 29); nothing without one. */
export function readInteger(text: string): number | null {
  const number = Number.parseInt(text, 10);
  return Number.isNaN(number) ? null : number;
}
