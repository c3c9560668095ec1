/*
 * Shows one persona as a read-only card: a pink line on its origin, then its name, the details
 * that getPersonaDetails derives from it, and its description. The card holds no state and takes
 * no presses. Its persona is required, so the caller decides whether there is one to show.
 */
import { StyleSheet, View } from 'react-native';

import type { Persona } from '@/characters/personas/personaRecords';
import { getPersonaDetails } from '@/characters/personas/personaRules';
import { colors } from '@/design/colors';
import { IcAccountOutline24 } from '@/design/icons/account';
import { Typography } from '@/design/Typography';

const PINK = colors.primary.pink;

/** The role that a world's author has written for whoever plays. */
export function WorldPersona({ persona }: { persona: Persona }) {
  return (
    <View style={styles.card}>
      <View style={styles.origin}>
        <IcAccountOutline24 size={14} color={PINK} />
        <Typography variant="smallCaption" color={PINK} style={styles.bold}>
          Persona set by creator
        </Typography>
      </View>
      <Typography variant="button2" style={styles.name}>
        {persona.name}
      </Typography>
      <Typography variant="smallCaption" color={colors.white[40]} style={styles.details}>
        {getPersonaDetails(persona)}
      </Typography>
      <Typography variant="bio" color={colors.white[60]} style={styles.description}>
        {persona.description}
      </Typography>
    </View>
  );
}

/**
 * The margins belong to the single texts and not to the card, so an empty description still keeps
 * its 12 points of space above the card's padding.
 */
const styles = StyleSheet.create({
  card: {
    marginBottom: 16,
    marginHorizontal: 16,
    padding: 16,
    borderRadius: 12,
    backgroundColor: colors.white[5],
  },
  origin: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  bold: { fontWeight: '600' },
  name: { marginTop: 12 },
  details: { marginTop: 4 },
  description: { marginTop: 12 },
});
