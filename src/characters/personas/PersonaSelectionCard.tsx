/*
 * Draws one persona as a card, either as plain content or as a radio choice with a check box. The
 * texts are built once and then placed in one of the two frames, so both modes show the same
 * words. The card keeps no state: the caller passes `isSelected` and learns of presses through
 * `onSelect`. The edit button stands beside the choice and not inside it, so that pressing it is
 * separate from selecting the persona.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { CheckBox } from '@/design/controls/CheckBox';
import { Touchable } from '@/design/controls/Touchable';
import { IcEditOutline24 } from '@/design/icons/edit';
import { Typography } from '@/design/Typography';

import type { Persona } from './personaRecords';
import { getPersonaDetails, isDefaultPersona } from './personaRules';

type PersonaCardVariant = 'default' | 'bottomsheet';

interface PersonaSelectionCardProps {
  persona: Persona;
  isSelected?: boolean;
  onSelect?: () => void;
  /** Without it the card has no edit button. */
  onEdit?: () => void;
  /** Called after `onEdit`. */
  closeBottomSheet?: () => void;
  /**
   * Can hide the button but not force it: the persona must also be a custom one and `onEdit` must
   * be given.
   */
  showEditButton?: boolean;
  variant?: PersonaCardVariant;
  /** The card stands for the choice of no persona. */
  isNoPersona?: boolean;
  /** Only shows the persona: there is nothing to choose. */
  isListMode?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function PersonaSelectionCard({
  persona,
  isSelected = false,
  onSelect,
  onEdit,
  closeBottomSheet,
  showEditButton = true,
  variant = 'default',
  isNoPersona = false,
  isListMode = false,
  style,
}: PersonaSelectionCardProps) {
  const { t } = useTranslation();
  // False both for the card of no persona and for a default persona. It decides on the details,
  // the description and the edit button together, so those two kinds of card get none of the
  // persona's own details and cannot be edited.
  const isCustom = !isNoPersona && !isDefaultPersona(persona);

  // The case of no persona comes first because `isCustom` is false for it too; the second line
  // alone would describe it as a default persona.
  function describe(): string {
    if (isNoPersona) return t('persona.card.usersCanEstablishPersona');
    return isCustom ? getPersonaDetails(persona) : t('persona.card.defaultDescription');
  }
  const details = describe();

  // An empty name falls back to the label for no persona. Details that come out as an empty string
  // are left out as a whole, so no blank line takes up one of the gaps.
  const texts = (
    <View style={styles.texts}>
      <Typography variant="body1">{persona.name || t('persona.card.noPersona')}</Typography>
      {details !== '' && (
        <Typography variant="smallCaption" color={colors.white[60]}>
          {details}
        </Typography>
      )}
      {isCustom && persona.description !== '' && (
        <Typography variant="bio" color={colors.white[60]} numberOfLines={3}>
          {persona.description}
        </Typography>
      )}
    </View>
  );

  // The selected border needs both a selection and a mode where one can choose, so a list card
  // stays neutral even if `isSelected` is true. The caller's `style` comes last and wins over the
  // card's own.
  return (
    <View
      style={[
        styles.card,
        variant === 'bottomsheet' && styles.rounder,
        isSelected && !isListMode && styles.selected,
        style,
      ]}
    >
      {isListMode ? (
        <View style={styles.content}>{texts}</View>
      ) : (
        <Choice isSelected={isSelected} onSelect={onSelect}>
          {texts}
        </Choice>
      )}
      {showEditButton && isCustom && onEdit && (
        <Touchable
          accessibilityLabel={`${t('persona.form.editButton')}: ${persona.name}`}
          onPress={() => {
            onEdit();
            closeBottomSheet?.();
          }}
          style={styles.edit}
        >
          <IcEditOutline24 size={20} color={colors.white[60]} />
        </Touchable>
      )}
    </View>
  );
}

interface ChoiceProps {
  isSelected: boolean;
  onSelect?: () => void;
  children: ReactNode;
}

/**
 * The whole row takes the press. The check box has no handler and just mirrors `isSelected`, so
 * the tick moves when the caller changes that value, not on the press itself.
 */
function Choice({ isSelected, onSelect, children }: ChoiceProps) {
  return (
    <Touchable
      accessibilityRole="radio"
      accessibilityState={{ checked: isSelected }}
      aria-checked={isSelected}
      onPress={onSelect}
      style={styles.content}
    >
      <CheckBox
        checked={isSelected}
        size={20}
        borderSize={1.5}
        color={colors.white[40]}
        selectedColor={colors.primary.pink}
      />
      {children}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors.white[10],
    backgroundColor: colors.white[5],
  },
  rounder: { borderRadius: 20 },
  selected: { borderColor: colors.primary.pink },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  texts: { flex: 1, gap: 4 },
  edit: { padding: 12, marginEnd: 4 },
});
