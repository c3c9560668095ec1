/*
 * Shows the user's balance in the header and below it the form for one persona. The persona is
 * looked up by id in the loaded list, and the form is not mounted until an id that was given has
 * been found. From then on `usePersonaForm` holds the input, the price and the saving, while the
 * parts here display them and pass edits and presses back.
 */
import { router, useFocusEffect } from 'expo-router';
import { useCallback } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { SCREENS } from '@/core/navigation/screens';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { formatAmount } from '@/design/format/formatNumber';
import { BackButtonHeader } from '@/design/frames/BackButtonHeader';
import { Typography } from '@/design/Typography';
import { CurrencyIcon } from '@/wallet/CurrencyIcon';
import { usePoint } from '@/wallet/pointQueries';

import { FreeBadge } from '../AddSlotCard';
import type { Persona } from '../personaRecords';
import { usePersonaManager } from '../usePersonaManager';
import { PersonaFields } from './PersonaFields';
import { usePersonaForm } from './usePersonaForm';

/** Makes a persona, or changes the one given. */
export function PersonaEditTemplate({ personaId }: { personaId?: string }) {
  const { personas } = usePersonaManager();
  // Undefined in two cases that must be told apart below: no id was given, so a persona is to be
  // made, or the id is not in the list, for example because the list is still loading.
  const persona = personas?.find(({ id }) => id === personaId);

  // `usePersonaForm` copies the persona into its state on the first render and does not copy it
  // again. Mounting the form too early would leave the fields of an existing persona empty, hence
  // the spinner. The key makes a different persona start a fresh form instead of inheriting the
  // input of the last one.
  return (
    <>
      <BackButtonHeader>
        <Balance />
      </BackButtonHeader>
      {personaId && !persona ? (
        <ActivityIndicator size="large" color={colors.white[60]} style={styles.spinner} />
      ) : (
        <Form key={persona?.id} persona={persona} />
      )}
    </>
  );
}

function Balance() {
  const { t } = useTranslation();
  const { data, refetch } = usePoint();
  // Fetches the balance again whenever the screen gains focus, such as on the way back from the
  // shop. `useCallback` keeps the effect from running anew on every render, and `void` drops the
  // promise, because a focus effect may return nothing but a cleanup function.
  useFocusEffect(useCallback(() => void refetch(), [refetch]));
  // Until the balance has arrived the header stays empty instead of showing a wrong amount.
  if (!data) return null;
  return (
    <Touchable
      accessibilityLabel={t('shop.title')}
      onPress={() => router.push(SCREENS.SHOP)}
      style={styles.balance}
    >
      <CurrencyIcon size={14} color={colors.primary.red} />
      <Typography variant="button2" color={colors.primary.red}>
        {formatAmount(data.item.current_amount)}
      </Typography>
    </Touchable>
  );
}

function Form({ persona }: { persona?: Persona }) {
  const { t } = useTranslation();
  const { form, change, price, save, canSave, isSaving } = usePersonaForm(persona);

  // The label follows two questions: whether a persona exists already, and whether a save is
  // running.
  function findTitle(): string {
    if (persona) return t(isSaving ? 'persona.form.saving' : 'persona.form.editButton');
    return t(isSaving ? 'persona.form.creating' : 'persona.form.createButton');
  }

  // `price` is undefined until it is known, so the button tells three cases apart. `!!price` hides
  // both undefined and 0; a bare `price &&` would hand the number 0 to the view, which React
  // Native cannot draw outside a text. The free badge needs exactly 0 and a new persona, so it
  // does not flash up while the price is still unknown.
  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
        <View style={styles.titles}>
          <Typography variant="heading2" role="heading">
            {t(persona ? 'persona.form.editTitle' : 'persona.form.createTitle')}
          </Typography>
          <Typography variant="caption" color={colors.white[60]}>
            {t(persona ? 'persona.form.editSubtitle' : 'persona.form.createSubtitle')}
          </Typography>
        </View>
        <PersonaFields form={form} onChange={change} />
      </ScrollView>
      <View style={styles.bar}>
        <Touchable
          disabled={!canSave}
          onPress={save}
          style={[styles.button, !canSave && styles.disabled]}
        >
          <Typography variant="button1" style={styles.label}>
            {findTitle()}
          </Typography>
          {!!price && (
            <View style={styles.price}>
              <CurrencyIcon size={14} />
              <Typography variant="button2">{formatAmount(price)}</Typography>
            </View>
          )}
          {!persona && price === 0 && <FreeBadge />}
        </Touchable>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  balance: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 28,
    marginEnd: 12,
    paddingHorizontal: 10,
    borderRadius: 14,
    backgroundColor: '#FF008A33',
  },
  spinner: { flex: 1 },
  form: { gap: 24, padding: 16 },
  titles: { gap: 4 },
  bar: { paddingVertical: 12, paddingHorizontal: 16 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 52,
    paddingHorizontal: 16,
    borderRadius: 100,
    backgroundColor: colors.primary.pink,
  },
  disabled: { opacity: 0.5, backgroundColor: colors.white[20] },
  label: { flexShrink: 1 },
  price: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
