/*
 * Holds the input of the persona form and carries out its save. A save checks the input, then the
 * balance, buys a slot if the persona has no place yet, and fills it; success ends with a toast
 * and the way back, a lack of keps with the shop. Buying and filling are two requests, so the id
 * of a bought slot is kept in state in between. The price follows from that same state, which
 * makes another try after a failed fill free.
 */
import { router } from 'expo-router';
import { useState } from 'react';

import { CONSTANTS } from '@/core/constants';
import type { TranslationKey } from '@/core/i18n/catalogues';
import { useTranslation } from '@/core/i18n/useTranslation';
import { markHere } from '@/core/navigation/here';
import { failureOf } from '@/core/network/failure';
import { useOneAtATime } from '@/core/useOneAtATime';
import { showToast, type ToastType } from '@/design/toasts/toast';
import { canPay } from '@/wallet/canPay';
import { openShopNavigator } from '@/wallet/upsell/shopNavigator';

import { usePurchasePersonaSlot, usePutPersona } from '../personaQueries';
import type { Persona } from '../personaRecords';
import { isDefaultPersona } from '../personaRules';
import { usePersonaManager } from '../usePersonaManager';
import { formOf, isChanged, isComplete, type PersonaForm, updateOf } from './personaForm';

/** The form of a new persona, or of the one given, and the way to the server. */
export function usePersonaForm(persona?: Persona) {
  const { t } = useTranslation();
  const { personas, isFree } = usePersonaManager();
  const { mutateAsync: buySlot } = usePurchasePersonaSlot();
  const putPersona = usePutPersona();
  // Stays as it was on the first render, even if `persona` changes later, so that edits are
  // compared with what the user began with.
  const [start] = useState(() => formOf(persona));
  const [form, setForm] = useState(start);
  /** Paid for, and not filled yet: a failure in between must not cost a second one. */
  const [slotId, setSlotId] = useState<string>();

  // An existing persona costs the edit price, unless its slot is still empty: filling that is
  // free. A new one costs the slot price, unless a slot was already bought here or the user has it
  // free.
  function findPrice(): number {
    if (persona) return persona.is_empty ? 0 : CONSTANTS.PERSONA_EDIT_COST;
    return slotId || isFree ? 0 : CONSTANTS.PERSONA_SLOT_PURCHASE_COST;
  }
  const price = findPrice();

  const tell = (type: ToastType, text: TranslationKey) => showToast({ type, text1: t(text) });

  // Stores the id before the slot is filled, so that it survives a failed fill. It is returned as
  // well, because the running save still sees the old `slotId` until the next render.
  async function openSlot(): Promise<string> {
    const { id } = await buySlot();
    if (!id) throw new Error('The new persona slot has no id');
    setSlotId(id);
    return id;
  }

  const saving = useOneAtATime(async () => {
    // Checked here too, since `save` can be called without regard to `canSave`. The test comes
    // before any request, so an incomplete form costs nothing.
    if (!isComplete(form)) return tell('customErrorToast', 'persona.form.requiredAllFields');
    if (persona && isDefaultPersona(persona)) {
      return tell('customErrorToast', 'persona.errors.cannotEditDefault');
    }
    // Marked before the first wait, so that later steps refer to the place where the save began.
    const here = markHere();

    // The balance is checked before the purchase. The chain of `??` stops at the first id it
    // finds, so a slot is bought just when there is neither a persona nor a slot from an earlier
    // try.
    async function store() {
      if (!(await canPay(price))) return here.ifStill(() => openShopNavigator());
      const id = persona?.id ?? slotId ?? (await openSlot());
      await putPersona({ id, dto: updateOf(form) });
      here.ifSameUser(() =>
        tell('customSuccessToast', persona ? 'persona.toast.updated' : 'persona.toast.created'),
      );
      here.whenBack(() => router.back());
    }
    // Receives failures from the check, the purchase and the fill alike. The kind "unpaid" leads
    // to the shop, just as a failed balance check does. The message of the failure is shown if it
    // carries a code; otherwise the form's own text is used.
    function tellFailure(error: unknown) {
      const { kind, code, message } = failureOf(error);
      if (kind === 'unpaid') return here.ifStill(() => openShopNavigator());
      const ownText = t(persona ? 'persona.toast.saveFailed' : 'persona.toast.createFailed');
      here.ifSameUser(() =>
        showToast({ type: 'customErrorToast', text1: code ? message : ownText }),
      );
    }
    await store().catch(tellFailure);
  });

  // Without the list the price is not known yet, so saving has to wait. An existing persona must
  // also differ from its start, so that nobody pays for a save that changes nothing; a new one has
  // no such condition.
  const isReady = personas !== undefined && (!persona || isChanged(form, start));
  return {
    form,
    // Merges into the latest state and not into the form of this render, so two edits in quick
    // succession both survive.
    change: (edit: Partial<PersonaForm>) => setForm((all) => ({ ...all, ...edit })),
    /** Absent until it is known. */
    price: personas && price,
    save: saving.run,
    isSaving: saving.isRunning,
    canSave: isComplete(form) && isReady && !saving.isRunning,
  };
}
