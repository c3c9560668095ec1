/*
 * Puts the story screen on top of the present one, given only the story's id.
 */
import { router } from 'expo-router';

import { SCREENS } from '@/core/navigation/screens';

export const openStory = (storyId: string) =>
  router.push({ pathname: SCREENS.STORY_VIEW, params: { storyId } });
