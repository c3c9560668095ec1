/*
 * Decides what a user may do with a persona and at what cost, and builds the short texts that
 * describe one. It has no state: callers pass in the persona and the balance. Both price checks
 * end in `validateBalance`, so a lack of keps is reported in the same shape for a slot and for a
 * change.
 */
import { CONSTANTS } from '@/core/constants';
import type { TranslationKey } from '@/core/i18n/catalogues';
import type { Gender } from '@/core/records';
import { formatAmount } from '@/design/format/formatNumber';

import type { Persona } from './personaRecords';

/**
 * `Record<Gender, string>` makes the type check fail when a gender is added without a label.
 */
export const PERSONA_GENDER_LABELS: Record<Gender, string> = {
  male: 'Male',
  female: 'Female',
  non_binary: 'Prefer not to say',
  none: 'None',
};

export const PERSONA_GENDER_ABBREVIATIONS: Record<Gender, string> = {
  male: 'M',
  female: 'F',
  non_binary: 'N',
  none: 'N/A',
};

export const PERSONA_GENDER_OPTIONS = (['male', 'female', 'non_binary', 'none'] as const).map(
  (value) => ({ label: PERSONA_GENDER_LABELS[value], value }),
);

export interface PersonaValidation {
  valid: boolean;
  /** In keps. */
  cost: number;
  errorKey?: TranslationKey;
  errorParams?: { required: string; current: string };
}

/**
 * Goes by the position in the list, not by `is_default`.
 */
export const isDefaultPersona = ({ order }: Persona) => order === CONSTANTS.PERSONA_DEFAULT_ORDER;

export const canEditPersona = (persona: Persona) => !isDefaultPersona(persona);

/**
 * An empty slot can be filled in but not deleted.
 */
export const canDeletePersona = (persona: Persona) =>
  !isDefaultPersona(persona) && !persona.is_empty;

export const getPersonaGenderLabel = (gender: Gender) => PERSONA_GENDER_LABELS[gender];

/** Nothing for a gender that this version does not know. */
export const getPersonaGenderAbbreviation = (gender: string): string | undefined =>
  (PERSONA_GENDER_ABBREVIATIONS as Partial<Record<string, string>>)[gender];

/** "25F", "N/A", "30". */
export function getPersonaGenderAgeText({ age, gender }: Pick<Persona, 'age' | 'gender'>): string {
  // `||` drops an age of 0 as well as a missing one: 25 and female give "25F", 0 and none give
  // "N/A".
  return `${age || ''}${getPersonaGenderAbbreviation(gender) ?? ''}`;
}

/** "25F, Student"; empty when nothing is known. */
export function getPersonaDetails(persona: Pick<Persona, 'age' | 'gender' | 'job'>): string {
  // A job of blanks is trimmed to nothing and filtered out, so no comma is left dangling.
  return [getPersonaGenderAgeText(persona), persona.job?.trim()].filter(Boolean).join(', ');
}

/**
 * A balance equal to the cost is enough. The cost is returned either way, so it can be shown
 * beside a refusal too.
 */
function validateBalance(cost: number, balance: number): PersonaValidation {
  if (balance >= cost) return { valid: true, cost };
  return {
    valid: false,
    cost,
    errorKey: 'persona.errors.insufficientPoints',
    errorParams: { required: formatAmount(cost), current: formatAmount(balance) },
  };
}

export const validateSlotPurchase = (balance: number) =>
  validateBalance(CONSTANTS.PERSONA_SLOT_PURCHASE_COST, balance);

export function validatePersonaUpdate(persona: Persona, balance: number): PersonaValidation {
  // Must come before the balance check: filling an empty slot is free and passes even with 0 keps.
  if (persona.is_empty) return { valid: true, cost: 0 };
  if (isDefaultPersona(persona)) {
    return { valid: false, cost: 0, errorKey: 'persona.errors.cannotEditDefault' };
  }
  return validateBalance(CONSTANTS.PERSONA_EDIT_COST, balance);
}
