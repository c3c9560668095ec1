/** A text after the action button was pressed, and where the cursor then stands. */
interface MarkedText {
  text: string;
  cursor: number;
}

/** Opens a pair of asterisks for an action at the end, or takes an empty pair away again. */
export function toggleActionMarkers(text: string): MarkedText {
  if (text.endsWith('**')) return { text: text.slice(0, -2), cursor: text.length - 2 };
  const marked = text === '' || text.endsWith(' ') ? `${text}**` : `${text} **`;
  return { text: marked, cursor: marked.length - 1 };
}
