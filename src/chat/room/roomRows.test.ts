/*
 * Checks roomRows case by case: each entry has a name, the messages newest first, the options that
 * differ from the defaults, and the expected keys oldest first. Messages are cast from a few
 * fields, so a rule that reads another field needs it passed in through the last argument.
 */
import type { ConversationMessage } from '@/chat/conversationRecords';

import { roomRows } from './roomRows';

const message = (id: string, role: string, more = {}) =>
  ({ id, role, content: id, parent_message_id: '', ...more }) as ConversationMessage;

const greeting = message('greeting', 'assistant');
const question = message('question', 'user', { parent_message_id: 'greeting' });
const reply = message('reply', 'assistant');
/**
 * Stands newest in the second case: it takes the last place, so the reply above it loses its "!",
 * and as a system message it gets none itself.
 */
const card = message('card', 'system', { type: 'notification' });
/**
 * Same content and parent as the question but another id: the last case expects it to be matched
 * with the question and to add no second row.
 */
const onWay = message('on-way', 'user', { content: 'question', parent_message_id: 'greeting' });

/** The rows by key; "!" marks the one that can be asked for again. */
const show = (messages: ConversationMessage[], more = {}) =>
  roomRows({ messages, outgoing: undefined, hasSuggestions: false, ...more }).map(
    ({ key, isRegenerable }) => key + (isRegenerable ? '!' : ''),
  );

test.each([
  ['a greeting answers nobody', [greeting], {}, ['greeting']],
  [
    'a reply only while it stands last',
    [card, reply, question, greeting],
    {},
    ['greeting', 'question', 'reply', 'card'],
  ],
  [
    'a reply behind narration',
    [reply, message('scene', 'assistant', { content_type: 'background_text' }), question],
    {},
    ['question', 'scene', 'reply!'],
  ],
  [
    'not while suggestions stand below',
    [reply, question],
    { hasSuggestions: true },
    ['question', 'reply'],
  ],
  ['a message on its way stands last', [greeting], { outgoing: onWay }, ['greeting', 'on-way']],
  [
    'and once only when it has arrived',
    [reply, question, greeting],
    { outgoing: onWay },
    ['greeting', 'question', 'reply!'],
  ],
])('%s', (_, messages, more, expected) => {
  expect(show(messages, more)).toEqual(expected);
});
