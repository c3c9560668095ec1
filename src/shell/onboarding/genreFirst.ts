import type { PreferenceGroup } from './useUserPreferences';

/** Who chose a single genre finds it on top. */
export function genreFirst(groups: readonly PreferenceGroup[], genre = ''): PreferenceGroup[] {
  const isChosen = (group: PreferenceGroup) => group.genre === genre;
  return [...groups.filter(isChosen), ...groups.filter((group) => !isChosen(group))];
}
