/** Runs what must never cost the user anything: its failure ends in the log. */
export async function quietly(line: string, run: () => void | Promise<void>): Promise<void> {
  try {
    await run();
  } catch (error) {
    console.error(line, error);
  }
}
