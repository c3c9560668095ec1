/** A message as running text, without the asterisks that mark narration. */
export function previewText(content = ''): string {
  return content.replace(/[*\r\n]/g, '').trim();
}
