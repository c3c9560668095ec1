/** What was measured, and its value. A star: with the processor slowed down. */
export type Figures = [name: string, value: string][];

export const SLOWDOWN = 4;

export function printFigures(figures: Figures): void {
  const width = Math.max(...figures.map(([name]) => name.length));
  for (const [name, value] of figures) console.info(`${name.padEnd(width)}  ${value.padStart(8)}`);
  console.info(`* the processor slowed down ${SLOWDOWN} times`);
}
