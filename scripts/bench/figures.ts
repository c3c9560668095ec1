/** What was measured, and its value. A star: with the processor slowed down. */
export type Figures = [name: string, value: string][];

export const SLOWDOWN = 4;

/** From the milliseconds between one frame and the next. */
export function frameFigures(name: string, frames: readonly number[]): Figures {
  const sorted = frames.toSorted((a, b) => a - b);
  const at = (part: number) =>
    `${(sorted[Math.floor((sorted.length - 1) * part)] ?? NaN).toFixed(1)} ms`;
  return [
    [name, at(0.5)],
    ['  95 % within *', at(0.95)],
    ['  longest *', at(1)],
  ];
}

export function printFigures(figures: Figures): void {
  const width = Math.max(...figures.map(([name]) => name.length));
  for (const [name, value] of figures) console.info(`${name.padEnd(width)}  ${value.padStart(8)}`);
  console.info(`* the processor slowed down ${SLOWDOWN} times`);
}
