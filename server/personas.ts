/*
 * Keeps the personas of all users in one slice of the state, keyed by persona id, with the owner
 * on each row. Rows start as defaults, as part of the past or as an empty slot from POST, which a
 * later PUT fills in. The routes find rows through personasOf or requirePersona, which check the
 * owner, and send them through personaOf, which takes the owner off. Where keps are due, the
 * checks come first, then the payment, then the change to the state.
 */
import { randomUUID } from 'node:crypto';

import { Hono } from 'hono';

import type { Persona } from '@/characters/personas/personaRecords';
import { CONSTANTS } from '@/core/constants';
import type { Gender } from '@/core/records';

import {
  type ApiEnv,
  badRequest,
  bodyOf,
  forbidden,
  notFound,
  refuse,
  requireUser,
  sendItem,
  sendItems,
  textField,
} from './answers';
import { type JsonRecord, rowOf } from './json';
import { payKeps } from './ledger';
import { addToPast } from './past';
import { seedPersonas } from './seed';
import type { LocalServer } from './server';
import { declareSlice, type State } from './state';
import type { UserRow } from './users';

interface PersonaRow extends Persona {
  user_id: string;
}

declare module './state' {
  interface State {
    personas: Record<string, PersonaRow>;
  }
}
declareSlice('personas', () => ({}));

// Fixed ids let other seeds and tests name these two. As is_empty is false, even the first edit of
// either is charged.
addToPast('personas', ({ state, user }) => {
  const common = { user_id: user.id, is_default: false, is_empty: false };
  state.personas['kit-captain'] = {
    ...common,
    id: 'kit-captain',
    name: 'Captain Larsen',
    description: 'Signs for parcels. Has read the handbook. Afraid of the big red button.',
    gender: 'non_binary',
    age: 31,
    job: 'Captain, somehow',
    order: 1,
  };
  state.personas['kit-gardener'] = {
    ...common,
    id: 'kit-gardener',
    name: 'Kit with a trowel',
    description: 'Muddy knees, good intentions. Sings when nobody is listening.',
    gender: 'non_binary',
    age: 31,
    job: 'Gardener on Sundays',
    order: 2,
  };
});

/**
 * The type Gender is gone at run time, so the values are listed again. A gender added to the type
 * but not here would be refused by readPersona.
 */
const GENDERS: Gender[] = ['male', 'female', 'non_binary', 'none'];

export function personaOf({ user_id: _user, ...persona }: PersonaRow): Persona {
  return persona;
}

/**
 * The filter makes a new array, so sorting leaves the state alone, but the rows in it are the
 * stored ones.
 */
export function personasOf(state: State, userId: string): PersonaRow[] {
  return Object.values(state.personas)
    .filter((persona) => persona.user_id === userId)
    .sort((a, b) => a.order - b.order);
}

/**
 * Gives back the stored row, not a copy; the PUT route relies on that when it assigns to it.
 */
export function requirePersona(state: State, user: UserRow, id: string): PersonaRow {
  const persona = rowOf(state.personas, id);
  if (!persona) notFound('persona');
  if (persona.user_id !== user.id) forbidden();
  return persona;
}

/** The persona that every account has from its first day. */
export function createDefaultPersonas(state: State, user: UserRow): void {
  // The spread comes first, so that the id, name and owner win over those of the seed. The
  // nickname is taken as it is at this moment.
  for (const persona of seedPersonas) {
    const id = randomUUID();
    state.personas[id] = { ...persona, id, name: user.nickname, user_id: user.id };
  }
}

function readPersona(body: JsonRecord) {
  const { gender, age = null } = body;
  const isGender = GENDERS.some((each) => each === gender);
  // A missing age counts as null, which is allowed, as is 0. The values -1, 31.5 and "31" are
  // refused.
  const isAge = age === null || (typeof age === 'number' && Number.isInteger(age) && age >= 0);
  // Trimmed before the check below, so a name of blanks counts as empty.
  const name = textField(body, 'name', CONSTANTS.PERSONA_NAME_MAX_LENGTH).trim();
  if (!isGender || !isAge || name === '') {
    badRequest('A persona needs a name, a known gender and a whole age.');
  }
  // The cast is needed because the check with some() tells the compiler nothing about gender. A
  // job that is null or missing becomes null.
  return {
    name,
    description: textField(body, 'description', CONSTANTS.PERSONA_DESCRIPTION_MAX_LENGTH),
    gender: gender as Gender,
    age,
    job: body.job == null ? null : textField(body, 'job', CONSTANTS.PERSONA_OCCUPATION_MAX_LENGTH),
  };
}

/** The roles that a user plays, one for each slot. */
export function personaRoutes({ state }: LocalServer) {
  return new Hono<ApiEnv>()
    .get('/user/personas', (c) => sendItems(c, personasOf(state, requireUser(c).id).map(personaOf)))
    .post('/user/personas', (c) => {
      const user = requireUser(c);
      // The default persona counts too. With one persona the next slot is free; with two or more
      // it is paid for.
      const count = personasOf(state, user.id).length;
      if (count >= CONSTANTS.PERSONA_MAX_SLOTS) {
        refuse(400, 'SLOTS_FULL', 'You already have all persona slots.');
      }
      // The first slot beside the default persona costs nothing.
      if (count > 1) payKeps(state, user, 'Persona slot', CONSTANTS.PERSONA_SLOT_PURCHASE_COST);
      // An empty slot: is_empty makes its first edit free. The count serves as its order, so with
      // personas numbered 0 and 1 the new one gets 2.
      const persona: PersonaRow = {
        id: randomUUID(),
        user_id: user.id,
        name: '',
        description: '',
        gender: 'none',
        is_default: false,
        is_empty: true,
        order: count,
      };
      state.personas[persona.id] = persona;
      return sendItem(c, personaOf(persona));
    })
    .put('/user/personas/:id', async (c) => {
      const user = requireUser(c);
      const persona = requirePersona(state, user, c.req.param('id'));
      if (persona.is_default) badRequest('The default persona cannot be edited.');
      // Read and checked before the payment, so a body that is refused costs nothing.
      const changes = readPersona(await bodyOf(c));
      if (!persona.is_empty) payKeps(state, user, 'Persona edit', CONSTANTS.PERSONA_EDIT_COST);
      // Clears is_empty only after the line above has read it; from now on each edit is charged.
      Object.assign(persona, changes, { is_empty: false });
      return sendItem(c, personaOf(persona));
    });
}
