/*
 * Writes a scripted talk into the state as a conversation with messages, stage and times.
 * `writeTalk` first finds the chat and the persona, then has `linesOf` split the text into
 * evenings and give each line its age in hours, and then stores the conversation row before it
 * adds any message. The chat's own greetings go in first, followed by the lines in the order of
 * the text. Both loops share one message counter, and the affection object in the row goes on
 * changing while the lines are written.
 */
import type { ConversationMessage } from '@/chat/conversationRecords';

import { stageNews } from '../../affection';
import { addMessage } from '../../conversationStore';
import { rowOf } from '../../json';
import type { Past } from '../../past';
import { personaOf, personasOf } from '../../personas';
import { readTalk, type TalkLine } from '../readTalk';
import type { PastTalk } from './talks';

/**
 * A line of the script together with its age. Ages count backwards, so a larger number is an
 * earlier line, and fractions carry the minutes.
 */
interface Line extends TalkLine {
  hoursAgo: number;
}

/**
 * Both constants are in hours, the unit that `ago` is given here: a day is 24 of them and a minute
 * a sixtieth of one.
 */
const DAY = 24;
const MINUTE = 1 / 60;

/** The lines of a talk with their times: an evening for each of its chapters. */
function linesOf({ text, begun, ended }: PastTalk): Line[] {
  // Starts with one empty evening, so there is always a last one to push to, and the division by
  // `evenings.length` below can't be by zero, even for a talk without lines.
  const evenings: TalkLine[][] = [[]];
  for (const line of readTalk(text)) {
    // The line just before this one in the same evening. It is undefined while that evening is
    // still empty, which is why both lookups are optional.
    const before = evenings.at(-1)?.at(-1);
    // The two signs cut on different sides. A `~` line opens a new evening and is its first line,
    // while a `#` line stays as the last line of the evening it closes, and the line after it
    // opens the next. A `~` straight after a `#` still makes a single cut, since both cases share
    // one condition.
    if (line.sign === '~' || before?.sign === '#') evenings.push([]);
    evenings.at(-1)?.push(line);
  }
  // The hours from one evening's end to the next. For `malachar`, with three evenings, that is (77
  // * 24 - 21) / 3 = 609.
  const between = (begun * DAY - ended) / evenings.length;
  return evenings.flatMap((evening, number) => {
    // Counts back from the last evening, which ends exactly at `ended`. With 609 hours between
    // them, the three evenings of `malachar` end 1239, 630 and 21 hours ago. The first one thus
    // ends a whole step after `begun`, and in a talk with a single evening `begun` has no
    // influence on the times.
    const end = ended + (evenings.length - 1 - number) * between;
    // Within an evening the lines are a minute apart, counted back from its end: the last of five
    // lines is said at `end`, the first four minutes before. An empty evening adds no lines to the
    // result.
    return evening.map((line, index) => ({
      ...line,
      hoursAgo: end + (evening.length - 1 - index) * MINUTE,
    }));
  });
}

/** Turns a talk into a conversation, as if every word of it had been said in the app. */
export function writeTalk({ state, user, ago }: Past, talk: PastTalk): void {
  // Both lookups and the check come before the first write, so a talk that can't be placed leaves
  // no half-written conversation behind.
  const chat = rowOf(state.chats, talk.chatId);
  // Falls back to the first of the user's personas when the talk names none, and also when the
  // named one isn't found. A misspelt `personaId` therefore raises no error but changes who is
  // speaking.
  const persona = rowOf(state.personas, talk.personaId ?? '') ?? personasOf(state, user.id)[0];
  // Stops on a missing chat as well as on a user without any persona. The message names the chat
  // in both cases.
  if (!chat || !persona) throw new Error(`There is nobody for the talk with ${talk.chatId}`);
  const lines = linesOf(talk);
  // The conversation opens one minute before the first line of the talk, which leaves room for the
  // greetings. Without any lines it opens one minute ago.
  const created_at = ago((lines[0]?.hoursAgo ?? 0) + MINUTE);
  // The row below holds this very object, not a copy, so the stages added in the loop show up in
  // the stored conversation. The cast is needed because strict TypeScript would type the bare
  // empty array as `never[]` and refuse the later `push` of a string.
  const affection = { stage: 0, rate: talk.rate, obtained_at: [] as string[] };
  // Built from the chat alone, without the user, so the state has room for one such conversation
  // per chat.
  const id = `kit-${chat.id}`;
  // Stored before the first message, as `addMessage` gets just the state and this id to tell which
  // conversation it is writing to.
  state.conversations[id] = {
    id,
    user_id: user.id,
    chat_id: chat.id,
    name: '',
    persona: personaOf(persona),
    response_mode: 'basic',
    affection,
    created_at,
  };

  // Runs on through greetings and lines alike, so that the message ids don't repeat. With one
  // greeting, `kit-malachar-1` is the greeting and `kit-malachar-2` the first line of the talk.
  let seq = 0;
  // The message is spread last, so its own fields win over the defaults. The unread reply relies
  // on this to replace the status `active`.
  const add = (
    message: Pick<ConversationMessage, 'role' | 'content'> & Partial<ConversationMessage>,
  ) => addMessage(state, id, { id: `${id}-${++seq}`, status: 'active', ...message });
  // The greetings share one time, the opening of the conversation, so only their order and their
  // numbers tell them apart. A chat without messages simply adds none.
  for (const greeting of chat.messages ?? []) add({ ...greeting, created_at });
  // The lines come oldest first, and the stage has to be counted in that order. The index is there
  // to recognise the last line.
  for (const [index, { sign, text: content, hoursAgo }] of lines.entries()) {
    const common = { content, created_at: ago(hoursAgo) };
    if (sign === '#') {
      // Raised before the news is made, so that the notification speaks of the stage just reached.
      // Each `#` adds one stage and one time, which keeps the length of `obtained_at` equal to
      // `stage`.
      affection.stage += 1;
      affection.obtained_at.push(common.created_at);
      const news = stageNews(chat.name, affection.stage);
      // `content` has to stand after the spread, or the text of the `#` line itself would be
      // stored instead of the news.
      add({ ...common, role: 'system', type: 'notification', content: news });
    } else if (sign === '~') {
      add({ ...common, role: 'system', type: 'background', content_type: 'background_text' });
    } else if (sign === '>') {
      add({ ...common, role: 'user' });
    } else {
      // Only the very last line can be the unread one. It is told from opened replies by its
      // status, `completed` instead of `active`.
      const isUnread = talk.isUnread && index === lines.length - 1;
      add({ ...common, role: 'assistant', status: isUnread ? 'completed' : 'active' });
    }
  }
}
