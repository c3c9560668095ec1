import { cachedMessages, refreshMessages } from '@/chat/messageQueries';
import type { StoryPublishRequest } from '@/stories/storyRecords';

import { chosenRun } from './range';

interface StoryChoice {
  conversationId: string;
  startMsgId: string;
  endMsgId: string;
  highlightId: string | undefined;
  title: string;
}

/** The story as the conversation stands now; nothing when the choice no longer fits it. */
export async function storyRequest({
  conversationId,
  startMsgId,
  endMsgId,
  highlightId,
  title,
}: StoryChoice): Promise<StoryPublishRequest | undefined> {
  const choose = () => chosenRun(cachedMessages(conversationId), startMsgId, endMsgId);
  // What was said a moment ago gets its number with the next list.
  if (choose()?.some(({ seq }) => !seq)) await refreshMessages(conversationId);
  const run = choose();
  const highlight = run?.find(({ id }) => id === highlightId);
  if (!run || !highlight?.seq) return undefined;
  return {
    title: title.trim(),
    description: highlight.content,
    seq_list: run.flatMap(({ seq }) => seq || []),
    highlight_message_seq: String(highlight.seq),
  };
}
