import { type ConversationMessage, MessageType } from '@/chat/conversationRecords';
import { CONSTANTS } from '@/core/constants';

type Messages = readonly ConversationMessage[];

/** By index among the messages that a story can hold: the newest is 0. */
export interface Range {
  startIndex: number;
  endIndex: number;
}

export const countOf = (range: Range | undefined) =>
  range ? range.endIndex - range.startIndex + 1 : 0;

export const isTooShort = (count: number) => count < CONSTANTS.STORY_PUBLISH_MIN_COUNT;
export const isTooLong = (count: number) => count > CONSTANTS.STORY_PUBLISH_MAX_COUNT;

/** What has been said: neither cards nor a reply that is still on its way. */
export const toldMessages = (messages: Messages): ConversationMessage[] =>
  messages.filter(({ type, content }) => type === MessageType.CONVERSATION && content !== '');

function indexesOf(messages: Messages, ids: readonly string[]): number[] {
  return ids.map((id) => messages.findIndex((message) => message.id === id)).filter((i) => i >= 0);
}

/** The run between the chosen messages, whichever was chosen first. One alone is a run of one. */
export function rangeOf(messages: Messages, chosen: readonly string[]): Range | undefined {
  const indexes = indexesOf(messages, chosen);
  if (indexes.length === 0) return undefined;
  return { startIndex: Math.min(...indexes), endIndex: Math.max(...indexes) };
}

/** The ends of the run after a tap: the first two taps set them, any other moves the nearer one. */
export function chooseEnd(messages: Messages, chosen: readonly string[], id: string): string[] {
  const [tapped] = indexesOf(messages, [id]);
  const known = chosen.filter((each) => indexesOf(messages, [each]).length > 0);
  const range = rangeOf(messages, known);
  if (tapped === undefined) return [...chosen];
  if (!range || known.length < 2) return [...known, id];
  const { startIndex, endIndex } = range;
  const isNearStart = Math.abs(tapped - startIndex) <= Math.abs(tapped - endIndex);
  const kept = messages[isNearStart ? endIndex : startIndex]?.id ?? id;
  return isNearStart ? [id, kept] : [kept, id];
}

/**
 * The messages from one end to the other, newest first. Nothing when an end is gone or the run is not
 * one that can be published: whatever else stands in its place was never chosen.
 */
export function chosenRun(
  messages: Messages,
  startMsgId: string,
  endMsgId: string,
): ConversationMessage[] | undefined {
  const told = toldMessages(messages);
  const indexes = indexesOf(told, [startMsgId, endMsgId]);
  const run = told.slice(Math.min(...indexes), Math.max(...indexes) + 1);
  const isWhole = indexes.length === 2 && !isTooShort(run.length) && !isTooLong(run.length);
  return isWhole ? run : undefined;
}
