/*
 * Converts a persona into the text of the form and back into an update for the server, and judges
 * whether a form is complete or changed.
 */
import { readInteger } from '@/core/readInteger';
import type { Gender } from '@/core/records';

import type { Persona, PersonaUpdate } from '../personaRecords';

/** What stands in the fields. */
export interface PersonaForm {
  name: string;
  description: string;
  age: string;
  job: string;
  gender: Gender;
}

/**
 * The check is against null and undefined alone, so an age of 0 becomes "0" and not an empty
 * field.
 */
export const formOf = (persona?: Persona): PersonaForm => ({
  name: persona?.name ?? '',
  description: persona?.description ?? '',
  age: persona?.age == null ? '' : String(persona.age),
  job: persona?.job ?? '',
  gender: persona?.gender ?? 'none',
});

/**
 * Turns the form into one string, so that two forms can be compared by value.
 */
const trimmed = ({ name, description, age, job, gender }: PersonaForm) =>
  JSON.stringify([name.trim(), description.trim(), age, job.trim(), gender]);

export const isChanged = (form: PersonaForm, start: PersonaForm): boolean =>
  trimmed(form) !== trimmed(start);

export const isComplete = ({ name, description }: PersonaForm): boolean =>
  name.trim() !== '' && description.trim() !== '';

/**
 * An unreadable or negative age and a blank job are left out as keys, not sent as null or as an
 * empty text.
 */
export function updateOf(form: PersonaForm): PersonaUpdate {
  const age = readInteger(form.age);
  const job = form.job.trim();
  return {
    name: form.name.trim(),
    description: form.description.trim(),
    gender: form.gender,
    ...(age !== null && age >= 0 && { age }),
    ...(job !== '' && { job }),
  };
}
