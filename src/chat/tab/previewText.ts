/** A message in one line of the chat tab: without markers, its paragraphs one after another. */
export function previewText(content = ''): string {
  return content.replaceAll('*', '').replace(/\s+/g, ' ').trim();
}
