/*
 * Shows the persona with the price of a change and a single button to go on. The sheet neither
 * takes a payment nor navigates; it reports the press and leaves the rest to its caller. The
 * amount comes from `PERSONA_EDIT_COST`, which `usePersonaForm` also uses for a persona that is
 * already filled, so both places follow one constant.
 */
import { StyleSheet, View } from 'react-native';

import { CONSTANTS } from '@/core/constants';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Radius100Button } from '@/design/controls/Radius100Button';
import { Typography } from '@/design/Typography';

import { ConversationPersonaCard } from '../ConversationPersonaCard';
import type { Persona } from '../personaRecords';

interface PersonaEditBottomSheetProps {
  persona: Persona;
  /**
   * The caller has to close the sheet and open the form, as `PersonaListTemplate` does in `edit`.
   */
  onConfirm: () => void;
}

/** Says what a change costs before the user types it. */
export function PersonaEditBottomSheet({ persona, onConfirm }: PersonaEditBottomSheetProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.sheet}>
      <ConversationPersonaCard isHideHeader persona={persona} />
      <View style={styles.texts}>
        <Typography variant="heading2" role="heading">
          {t('persona.edit.title', { cost: CONSTANTS.PERSONA_EDIT_COST })}
        </Typography>
        <Typography variant="caption" color={colors.white[60]}>
          {t('persona.edit.description')}
        </Typography>
      </View>
      <Radius100Button
        onPress={onConfirm}
        backgroundColor={colors.white[100]}
        textColor={colors.black[100]}
      >
        {t('persona.edit.button')}
      </Radius100Button>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: 16, paddingTop: 8, paddingHorizontal: 16 },
  texts: { gap: 4 },
});
