/*
 * Logs a view when the editor mounts, then the growing list of filled fields each time a new one
 * joins it. Effects watch the values chosen in the form; the caller reports other fields through
 * `handleFieldSave`.
 */
import { useEffect, useEffectEvent, useRef } from 'react';

import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';

import { NO_PERSONA, type WorldField, type WorldForm } from './worldForm';

type FilledField = WorldField | 'tag' | 'voice' | 'is_public' | 'persona';

/** Logs which fields an author has filled so far, whenever there is one more. */
export function useWorldAnalytics({ tags, voice, nsfw, personaId }: WorldForm) {
  // Fields are never taken out, so one that is emptied and filled again is not logged twice.
  const filled = useRef<FilledField[]>([]);

  function handleFieldSave(field: FilledField) {
    if (filled.current.includes(field)) return;
    // A new array, so the one given to an earlier event does not grow: first ['tag'], then ['tag',
    // 'voice'].
    filled.current = [...filled.current, field];
    StatisticsFactory.getInstance().logEvent({
      event: STATISTICS_EVENTS.FILL_CHAT_CREATE_INPUT,
      properties: { field: filled.current },
    });
  }
  const note = useEffectEvent(handleFieldSave);

  useEffect(() => {
    StatisticsFactory.getInstance().logEvent({
      event: STATISTICS_EVENTS.VIEW_CHAT_CREATE,
      properties: {},
    });
  }, []);
  // Also runs on mount, so a form that opens with tags logs them at once.
  useEffect(() => {
    if (tags.length > 0) note('tag');
  }, [tags]);
  useEffect(() => {
    if (voice) note('voice');
  }, [voice]);
  useEffect(() => {
    if (nsfw) note('is_public');
  }, [nsfw]);
  useEffect(() => {
    if (personaId !== NO_PERSONA) note('persona');
  }, [personaId]);

  return { handleFieldSave };
}
