/*
 * Turns hand-written comment threads into finished comment rows, once, while the module loads.
 * Each thread is a block of text with one comment per line: a leading "> " marks a reply to the
 * comment above, and words in closing braces set flags or attach pictures. The text is cut into
 * comments with their replies, each line is parsed into a row, and likes and ages are worked out
 * on the way. Because this runs at import time, the imported chats, creators, commenters and
 * threads must be initialised by then, and a malformed line stops the module from loading.
 */
import { CharacterCommentStatus } from '@/chat/chatRecords';

import { STARTED_AT } from '../../clock';
import type { CommentRow } from '../../commentStore';
import { WITH_A_PAST } from '../../past';
import { createRandom } from '../../random';
import { creators } from '../creators';
import { seedChats } from '../index';
import { seedCommenters } from './people';
import { threads } from './threads';

const MINUTE = 60_000;
/**
 * In milliseconds, like the ages subtracted from `STARTED_AT`. No comment is older than this plus
 * the four minutes added below.
 */
const HALF_A_YEAR = 180 * 24 * 60 * MINUTE;
/**
 * Captures the handle, the content and the words in the closing braces. Handles take only ASCII
 * letters, digits, underscores and dots, so a hyphen makes the line fail. The content is lazy,
 * which leaves the braces and the space before them out of it: `the.loud.one: {blocked}` gives an
 * empty content and the mark `blocked`. Braces count only at the very end; with a space after them
 * they stay in the content as text.
 */
const LINE = /^(?:> )?([\w.]+): ?(.*?)(?: ?\{(.+)\})?$/;

/**
 * The path names its own chat, which need not be the one commented on. `june-okonjo/2` becomes the
 * id `comment-june-okonjo-2` and the url `/chats/june-okonjo/2.webp`. The same picture attached
 * twice therefore has the same id twice.
 */
function pictureOf(path: string) {
  const [chat = '', number = ''] = path.split('/');
  return {
    id: `comment-${chat}-${number}`,
    url: `/chats/${chat}/${number}.webp`,
    type: 'image' as const,
  };
}

/**
 * Builds the rows of one chat in text order, each comment directly followed by its replies. The
 * random generator, the owner and the row number are shared by the `rowOf` calls, so the order of
 * those calls decides ids and likes. An inserted line renumbers the rows after it and shifts their
 * random draws.
 */
function talkBelow(chatId: string, text: string): CommentRow[] {
  // Only the length of the text goes in, so an edit that changes the length can change the likes
  // of the whole thread.
  const random = createRandom(text.length);
  // Needed for the `liked` mark alone, which adds this user to the likers. `WITH_A_PAST` steps in
  // when no chat has the id.
  const owner = seedChats.find(({ id }) => id === chatId)?.user_id ?? WITH_A_PAST;
  let number = 0;

  // `age` is in milliseconds before `STARTED_AT`, and `parent_id` is null for a top-level comment.
  function rowOf(line: string, age: number, parent_id: string | null): CommentRow {
    const [, handle = '', content = '', braces = ''] = LINE.exec(line) ?? [];
    // The pattern demands at least one character of handle, so an empty one means that the line
    // did not match. A blank line inside a thread ends up here too.
    if (!handle) throw new Error(`This is no comment: ${line}`);
    // Without braces this is a list holding one empty string, which matches no flag and contains
    // no slash. Unknown words are ignored.
    const marks = braces.split(' ');
    // The chance that a given commenter likes the row. Replies stay at 0.1 and use up no draw
    // here; for a top-level comment a draw of 0.4 gives 0.3.
    const share = parent_id ? 0.1 : 0.1 + random() * 0.5;
    const likers = seedCommenters.filter(() => random() < share).map(({ id }) => id);
    // A creator's handle resolves to that creator's id, so creators can answer under their chats;
    // another handle such as `nadia.quill` becomes `user-nadia.quill`. A mark with a slash is a
    // picture, and the pictures keep their written order.
    return {
      id: `${chatId}-${++number}`,
      chat_id: chatId,
      user_id: creators.find((creator) => creator.handle === handle)?.id ?? `user-${handle}`,
      parent_id,
      content,
      attachments: marks.filter((mark) => mark.includes('/')).map(pictureOf),
      status: marks.includes('blocked')
        ? CharacterCommentStatus.Blocked
        : CharacterCommentStatus.Active,
      pinned: marks.includes('pinned'),
      liked_by: marks.includes('liked') ? [...likers, owner] : likers,
      created_at: new Date(STARTED_AT - age).toISOString(),
    };
  }

  // Cuts at each line break that is not followed by "> ", so replies stay attached to their
  // comment. Trimming first matters because the template strings begin and end with a line break,
  // which would otherwise yield empty comments and make `rowOf` throw.
  const comments = text.trim().split(/\n(?!> )/);
  return comments.flatMap((comment, index) => {
    // Replies still carry their "> " here; `LINE` skips it.
    const [first = '', ...replies] = comment.split('\n');
    // The newest are minutes old, and the further down, the further apart. What is pinned is old.
    const place = first.includes(' {pinned') ? 0.7 : (index + 1) / (comments.length + 1);
    // The cube bunches comments near the present. With three unpinned comments the places are
    // 0.25, 0.5 and 0.75, which gives about 2.8, 22.5 and 75.9 days. A pinned one at 0.7 is about
    // 61.7 days old wherever it stands, but only if `pinned` is the first word in the braces;
    // `rowOf` sets the flag in any position.
    const age = 4 * MINUTE + HALF_A_YEAR * place ** 3;
    // Built before the replies because they need its id as their parent, and so that it takes the
    // lower number. In `lucienMarrow` the pinned comment is number 1, its four replies are 2 to 5,
    // and the next comment is 6.
    const row = rowOf(first, age, null);
    // Spreads the replies evenly between the comment and the start time. With an age of 50 days
    // and four replies the step is 10 days, so they are 40, 30, 20 and 10 days old: each is newer
    // than the one before, and none predates its parent or lies in the future.
    const between = age / (replies.length + 1);
    return [
      row,
      ...replies.map((reply, at) => rowOf(reply, (replies.length - at) * between, row.id)),
    ];
  });
}

/** What was said before this server had a user. */
export const seedComments: CommentRow[] = Object.entries(threads).flatMap(([chatId, text]) =>
  talkBelow(chatId, text),
);
