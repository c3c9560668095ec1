/*
 * Draws the content of the feedback sheet: popular characters, a heading that addresses the user
 * by name, the promised gift and two buttons. It decides and stores nothing. Both buttons report
 * to the parent, which opens the form, remembers the answer and closes the sheet.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Radius100Button } from '@/design/controls/Radius100Button';
import { Typography } from '@/design/Typography';
import { PopularCharacters } from '@/discovery/PopularCharacters';

interface SurveyFeedbackBottomSheetProps {
  /**
   * Goes into the heading as it is, so the sentence starts with it.
   */
  userName: string;
  /**
   * Neither callback closes the sheet by itself here; whoever renders this content has to do that.
   */
  onShare: () => void;
  onDecline: () => void;
}

/** The texts are the same in every language. */
export function SurveyFeedbackBottomSheet({
  userName,
  onShare,
  onDecline,
}: SurveyFeedbackBottomSheetProps) {
  // The language only chooses the tag for the characters; with undefined, that choice is left to
  // PopularCharacters.
  const { isJapanese } = useTranslation();
  // The inset replaces the usual padding instead of adding to it: an inset of 34 gives 34, and a
  // screen without one gives 16.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.body, { paddingBottom: bottom || 16 }]}>
      <PopularCharacters tag={isJapanese ? '日本 PICK' : undefined} />
      <Typography variant="heading2" align="center" role="heading">
        {userName}, your voice can help shape the future of vantrel.
      </Typography>
      <Typography variant="caption" align="center" color={colors.white[60]}>
        As a thank-you, we&apos;ll gift you up to 2,000 Keps.
      </Typography>
      <View style={styles.buttons}>
        <Radius100Button onPress={onShare}>Share Your Feedback</Radius100Button>
        <Radius100Button
          backgroundColor="transparent"
          textColor={colors.white[60]}
          onPress={onDecline}
        >
          Not Now
        </Radius100Button>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { gap: 12, paddingHorizontal: 16, paddingTop: 8 },
  buttons: { gap: 4, marginTop: 12 },
});
