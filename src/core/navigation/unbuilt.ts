import { type Screen, SCREENS } from './screens';

const unbuilt = new Set<Screen>([]);
const unbuilt = new Set<Screen>([SCREENS.EDIT_WORLD_DETAIL, SCREENS.STORY_VIEW]);

/** Nothing leads to a screen that is still to come. Whoever builds one strikes it out above. */
export const isBuilt = (screen: Screen): boolean => !unbuilt.has(screen);
