/*
 * Tables of cases for the persona texts and for what a change or a slot costs. The expected
 * amounts come from the real constants, so a new price or another default position breaks these
 * cases.
 */
import type { Persona } from './personaRecords';
import { getPersonaDetails, validatePersonaUpdate, validateSlotPurchase } from './personaRules';

/**
 * Order 1 keeps it from counting as the default persona; the cast allows leaving out fields that
 * the rules don't read.
 */
const persona = (fields: Partial<Persona>) => ({ order: 1, is_empty: false, ...fields }) as Persona;

test.each([
  [{ age: 25, gender: 'female', job: 'Student' }, '25F, Student'],
  [{ age: 0, gender: 'none', job: ' ' }, 'N/A'],
  [{ gender: 'of a later version', job: 'Student' }, 'Student'],
  [{ age: 30, gender: 'of a later version' }, '30'],
  [{ gender: 'of a later version' }, ''],
])('%p reads %p', (fields, text) => {
  expect(getPersonaDetails(fields as Persona)).toBe(text);
});

// A balance of 9 would pay for the change, so the second row fails for its order alone.
test.each([
  ['an empty slot is filled free of charge', persona({ is_empty: true }), 0, true, 0],
  ['the default persona stays as it is', persona({ order: 0 }), 9, false, 0],
  ['a change costs a kep', persona({}), 1, true, 1],
  ['no kep, no change', persona({}), 0, false, 1],
])('%s', (_, changed, balance, valid, cost) => {
  expect(validatePersonaUpdate(changed, balance)).toMatchObject({ valid, cost });
});

test('a slot that is too dear says what is missing', () => {
  expect(validateSlotPurchase(2953)).toEqual({ valid: true, cost: 2953 });
  expect(validateSlotPurchase(2952)).toMatchObject({
    valid: false,
    errorParams: { required: '2,953', current: '2,952' },
  });
});
