/*
 * Tells analytics that the form was opened, then sends an event for each filled field with the
 * names gathered so far. The form calls the returned handler for its inputs, while the picture,
 * tags and gender report themselves through effects.
 */
import { useEffect, useEffectEvent, useRef } from 'react';

import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';

import type { CharacterFormState } from './characterForm';

/** Logs that the form was opened, and each field that is filled. */
export function useCharacterAnalytics({ character_media, tags, gender }: CharacterFormState) {
  const filled = useRef<string[]>([]);
  const picture = character_media.profiles[0]?.url;

  function handleFieldBlur(field: string) {
    filled.current.push(field);
    // A copy goes out, so a later push cannot change an event already handed over: name and then
    // job give [name], then [name, job].
    StatisticsFactory.getInstance().logEvent({
      event: STATISTICS_EVENTS.FILL_CHAT_CHARACTER_CREATE_INPUT,
      properties: { field: [...filled.current] },
    });
  }
  // As an effect event, add stays out of the dependency lists, so each effect runs for its own
  // value only.
  const add = useEffectEvent(handleFieldBlur);

  useEffect(() => {
    StatisticsFactory.getInstance().logEvent({
      event: STATISTICS_EVENTS.VIEW_CHAT_CHARACTER_CREATE,
    });
  }, []);
  useEffect(() => {
    if (picture) add('profileImg');
  }, [picture]);
  useEffect(() => {
    if (tags.length > 0) add('tag');
  }, [tags]);
  useEffect(() => add('gender'), [gender]);

  return { handleFieldBlur };
}
