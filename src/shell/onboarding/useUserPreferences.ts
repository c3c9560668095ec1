/*
 * Loads the preference groups, each with its tags, through React Query, so that whoever uses the
 * hook shares one cached answer under one key.
 */
import { useQuery } from '@tanstack/react-query';

import { apiClient } from '@/core/network/apiClient';
import { logFailure } from '@/core/network/logFailure';
import type { ItemsAnswer } from '@/core/records';

export interface PreferenceTag {
  id: string;
  title: string;
  main_tag: string;
}

export interface PreferenceGroup {
  id: string;
  /** In snake case. */
  genre: string;
  tag_preferences: PreferenceTag[];
}

/** What new users may choose from. */
export function useUserPreferences() {
  return useQuery({
    queryKey: ['userPreferences'],
    queryFn: async () => {
      try {
        const { data } = await apiClient.get<ItemsAnswer<PreferenceGroup>>('/preferences');
        return data.items;
      } catch (error) {
        logFailure('Failed to fetch preferences', error);
        // Thrown on after logging, because React Query learns of a failure only from a rejected
        // promise.
        throw error;
      }
    },
    meta: { isTranslated: true },
  });
}
