/**
 * Builds a request path. Ids and handles may come from a link that anyone sent, so every value
 * is encoded, and one that would point elsewhere is refused.
 */
export function path(strings: TemplateStringsArray, ...values: (string | number)[]): string {
  return strings.reduce((built, part, index) => {
    const value = String(values[index - 1]);
    if (value === '' || value === '.' || value === '..') {
      throw new Error(`"${value}" cannot stand in a request path`);
    }
    return built + encodeURIComponent(value) + part;
  });
}
