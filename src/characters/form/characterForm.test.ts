/*
 * Checks the conversions around the character form: from a stored record or a draft into fields,
 * and from the fields into request bodies. The cases share one valid form and alter single fields,
 * so a failure points at the field that was changed.
 */
import type { ChatCharacter, ChatDraft } from '@/chat/chatRecords';

import {
  buildCharacterDTO,
  changesOfDraft,
  chatOfCharacter,
  formOfCharacter,
  INITIAL_CHARACTER_STATE,
  isFormValid,
  storyOfDraft,
} from './characterForm';

const picture = { id: 'p1', url: '/p1.png', source: 'character_media' as const };
/**
 * Holds what the conversion has to tidy: spaces around the name, a fraction in the age, and a type
 * on the picture that the request leaves out.
 */
const form = {
  ...INITIAL_CHARACTER_STATE,
  name: ' Ada ',
  biography: 'Keeps bees.',
  description: 'Grumpy.',
  job: 'CEO',
  age: '29.5',
  birth_date: '0526',
  tags: ['Warm'],
  character_media: { profiles: [{ ...picture, type: 'image' as const }] },
};

test('a form is sent as the server wants it', () => {
  expect(buildCharacterDTO(form)).toMatchObject({ name: 'Ada', age: 29, birth_date: 526 });
  expect(buildCharacterDTO(form).character_media.profiles).toEqual([picture]);
  // Text that is no number and an empty text both become null, not zero.
  expect(buildCharacterDTO({ ...form, age: 'young', birth_date: '' })).toMatchObject({
    age: null,
    birth_date: null,
  });
});

test.each([
  ['29', 'CEO', '29, CEO'],
  ['0', 'CEO', 'CEO'],
  ['29', '', '29'],
  ['', '', undefined],
])('a chat with someone of age "%s" and job "%s" has the subtitle %s', (age, job, subtitle) => {
  // An age of 0 is dropped by filter(Boolean), so only the job remains. With both parts empty the
  // key sub_title is left out, which reads as undefined.
  const chat = chatOfCharacter(buildCharacterDTO({ ...form, age, job }));
  expect(chat.sub_title).toBe(subtitle);
});

test.each([
  [{}, true],
  [{ name: ' ' }, false],
  [{ description: '' }, false],
  [{ biography: '' }, false],
  [{ character_media: { profiles: [] } }, false],
  [{ birth_date: '1301' }, false],
  [{ birth_date: '', age: '', job: '' }, true],
])('with %j a form is valid: %s', (edit, isValid) => {
  expect(isFormValid({ ...form, ...edit })).toBe(isValid);
});

test('what a record or a draft lacks is empty, and what it has is kept', () => {
  const record = { id: 'c1', name: 'Ada', gender: 'female', job: null, character_media: null };
  const nothing = { ...INITIAL_CHARACTER_STATE, name: 'Ada', gender: 'female' };
  expect(formOfCharacter(record as unknown as ChatCharacter)).toEqual(nothing);
  const stored = { name: 'Ada', gender: 'female', tags: ['Warm'], birth_date: 526 };
  expect(formOfCharacter(stored as ChatCharacter)).toMatchObject({
    tags: ['Warm'],
    birth_date: '0526',
  });
  // A birthday of 0 stands for none and becomes an empty field, not '0000', which would fail
  // validation.
  const info = {
    name: 'Ada',
    speech: null,
    birth_date: 0,
  } as unknown as ChatDraft['character_info'];
  expect(changesOfDraft(info)).toMatchObject({ name: 'Ada', speech: '', birth_date: '', age: '' });
});

test('a story follows the new name of its character', () => {
  const draft = {
    character_info: { name: 'Ida Moss' },
    name: 'Ida',
    intro: 'Ida waits.',
    messages: [{ content: '*Ida looks up.*' }],
  } as ChatDraft;
  // The full names differ, so the story is rewritten: 'Ida', the name of the draft, gives way to
  // 'Ada', the first word of 'Ada Moss'. The draft has no world, so none is expected.
  expect(storyOfDraft(draft, buildCharacterDTO({ ...form, name: 'Ada Moss' }))).toEqual({
    intro: 'Ada waits.',
    messages: [{ role: 'assistant', content: '*Ada looks up.*' }],
  });
});
