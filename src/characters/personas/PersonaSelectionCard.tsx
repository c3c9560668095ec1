import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { CheckBox } from '@/design/controls/CheckBox';
import { Touchable } from '@/design/controls/Touchable';
import { Typography } from '@/design/Typography';

import type { Persona } from './personaRecords';
import { getPersonaDetails, isDefaultPersona } from './personaRules';

interface PersonaSelectionCardProps {
  persona: Persona;
  isSelected: boolean;
  onSelect: () => void;
}

export function PersonaSelectionCard({ persona, isSelected, onSelect }: PersonaSelectionCardProps) {
  const { t } = useTranslation();
  const isDefault = isDefaultPersona(persona);
  const details = isDefault ? t('persona.card.defaultDescription') : getPersonaDetails(persona);

  return (
    <Touchable
      accessibilityRole="radio"
      accessibilityState={{ checked: isSelected }}
      aria-checked={isSelected}
      onPress={onSelect}
      style={[styles.card, isSelected && styles.selected]}
    >
      <CheckBox
        checked={isSelected}
        size={20}
        borderSize={1.5}
        color={colors.white[40]}
        selectedColor={colors.primary.pink}
      />
      <View style={styles.texts}>
        <Typography variant="body1">{persona.name || t('persona.card.noPersona')}</Typography>
        {details !== '' && (
          <Typography variant="smallCaption" color={colors.white[60]}>
            {details}
          </Typography>
        )}
        {!isDefault && persona.description !== '' && (
          <Typography variant="bio" color={colors.white[60]} numberOfLines={3}>
            {persona.description}
          </Typography>
        )}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: colors.white[10],
    backgroundColor: colors.white[5],
  },
  selected: { borderColor: colors.primary.pink },
  texts: { flex: 1, gap: 4 },
});
