/** The list without the entry if it holds it, else with it at the end. */
export function toggled<T>(list: readonly T[], entry: T, isSame = Object.is): T[] {
  const rest = list.filter((each) => !isSame(each, entry));
  return rest.length < list.length ? rest : [...list, entry];
}
