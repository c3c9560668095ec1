/** Whether a form's message says that its answers were sent. */
export function isSubmitted(text: string): boolean {
  try {
    const message = JSON.parse(text) as { type?: unknown } | null;
    return message?.type === 'tally.submit';
  } catch {
    return false;
  }
}
