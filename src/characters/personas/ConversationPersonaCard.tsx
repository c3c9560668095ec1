/*
 * Shows a persona as a read-only card: an optional header, the name, and then only those lines
 * that have something to say. The persona comes from the caller, while the persona manager is
 * asked just for the default one, to tell whether this is it.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { IcAccountOutline24 } from '@/design/icons/account';
import { commonStyle } from '@/design/layout';
import { Typography } from '@/design/Typography';

import type { Persona } from './personaRecords';
import { getPersonaDetails } from './personaRules';
import { usePersonaManager } from './usePersonaManager';

interface ConversationPersonaCardProps {
  persona: Persona;
  style?: StyleProp<ViewStyle>;
  isHideHeader?: boolean;
  /**
   * Both colours go together: a given object replaces the default pair whole and is not merged
   * with it.
   */
  headerColor?: { textColor: string; iconColor: string };
}

/** Whom the user plays in a conversation. */
export function ConversationPersonaCard({
  persona,
  style,
  isHideHeader = false,
  headerColor = { textColor: colors.white[60], iconColor: colors.white[100] },
}: ConversationPersonaCardProps) {
  const { t } = useTranslation();
  const { defaultPersona } = usePersonaManager();
  // Comes back as an empty string when there is nothing to show, and the line is then left out.
  const details = getPersonaDetails(persona);
  // Trimmed before the check below, so a description of nothing but spaces leaves no blank line
  // and no extra gap.
  const description = persona.description.trim();

  // The note on the default persona compares ids, not objects, so a separately loaded copy still
  // matches. As long as no default is known, its id is undefined and the note stays away.
  return (
    <View style={[styles.card, style]}>
      {!isHideHeader && (
        <View style={[commonStyle.rowAiCenter, styles.header]}>
          <IcAccountOutline24 size={16} color={headerColor.iconColor} />
          <Typography variant="smallCaption" color={headerColor.textColor}>
            {t('persona.card.yourPersona')}
          </Typography>
        </View>
      )}
      <Typography variant="body1">{persona.name}</Typography>
      {details !== '' && (
        <Typography variant="smallCaption" color={colors.white[60]}>
          {details}
        </Typography>
      )}
      {description !== '' && (
        <Typography variant="bio" color={colors.white[60]}>
          {description}
        </Typography>
      )}
      {persona.id === defaultPersona?.id && (
        <Typography variant="smallCaption" color={colors.white[60]}>
          {t('persona.card.defaultDescription')}
        </Typography>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 4, padding: 16, borderRadius: 16, backgroundColor: colors.white[5] },
  header: { gap: 4, marginBottom: 4 },
});
