/*
 * Fills the user's empty chat list with a carousel, a line of encouragement and a button that
 * opens the screen for creating a chat. It takes no props and holds no state.
 */
import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { SCREENS } from '@/core/navigation/screens';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Radius20Button } from '@/design/controls/Radius20Button';
import { Typography } from '@/design/Typography';

import { ChatCarousel } from './ChatCarousel';

/** Shows those who have made nothing yet what others made, and where to begin. */
export function CreatorNotContent() {
  const { t } = useTranslation();
  return (
    <View style={styles.content}>
      <ChatCarousel />
      <Typography variant="heading3" align="center" style={styles.title}>
        {t('character.creator.makeYourOwnChat')}
      </Typography>
      <Radius20Button
        backgroundColor={colors.primary.pink}
        onPress={() => router.push(SCREENS.CREATE_CHARACTER)}
        style={styles.button}
      >
        {t('character.creator.createYourFirstChat')}
      </Radius20Button>
    </View>
  );
}

/**
 * The margin of -12 cancels the side padding of 12 that the chat list gives its content, so the
 * carousel can run from edge to edge.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingTop: 24, marginHorizontal: -12 },
  title: { marginTop: 8 },
  button: { marginTop: 16 },
});
