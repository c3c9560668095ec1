/*
 * Lays out a centred picture, a title, an optional caption and one full-width button, and fills
 * that layout for the introduction to stories. `StoryNews` keeps no state and takes finished
 * words, so the introduction and the sheet shown after publishing can share it.
 * `CreateStoryIntroBottomSheet` looks up the translations and hands `onStart` through as the
 * button's `onPress`. Opening and closing belong to whoever renders this content.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Radius20Button } from '@/design/controls/Radius20Button';
import { Typography } from '@/design/Typography';
import { StoryPicture } from '@/stories/card/StoryPicture';

interface StoryNewsProps {
  characterName?: string;
  /** A path of the media server. */
  characterImage?: string;
  title: string;
  /**
   * The sheet shown after publishing leaves it out; the title then stands directly above the
   * button.
   */
  text?: string;
  buttonLabel: string;
  buttonTestID: string;
  onPress: () => void;
}

/** A sheet with the character, a few words and the way on. */
export function StoryNews({
  characterName = '',
  characterImage,
  title,
  text,
  buttonLabel,
  buttonTestID,
  onPress,
}: StoryNewsProps) {
  return (
    <View style={styles.sheet}>
      <StoryPicture size={88} badgeSize={32} url={characterImage} name={characterName} />
      <Typography variant="heading2" role="heading" align="center" style={styles.title}>
        {title}
      </Typography>
      {text && (
        <Typography variant="caption" align="center" color={colors.white[60]}>
          {text}
        </Typography>
      )}
      <Radius20Button
        testID={buttonTestID}
        backgroundColor={colors.primary.pink}
        onPress={onPress}
        style={styles.button}
      >
        {buttonLabel}
      </Radius20Button>
    </View>
  );
}

interface CreateStoryIntroBottomSheetProps {
  characterName?: string;
  characterImage?: string;
  onStart: () => void;
}

/**
 * The name is put into the translated title, so while the chat is still loading an empty string
 * goes in rather than `undefined`.
 */
export function CreateStoryIntroBottomSheet({
  characterName = '',
  characterImage,
  onStart,
}: CreateStoryIntroBottomSheetProps) {
  const { t } = useTranslation();
  return (
    <StoryNews
      characterName={characterName}
      characterImage={characterImage}
      title={t('story.intro.shareWithCharacter', { characterName })}
      text={t('story.intro.description')}
      buttonLabel={t('story.intro.startNow')}
      buttonTestID="create-story-intro-start-button"
      onPress={onStart}
    />
  );
}

const styles = StyleSheet.create({
  sheet: { alignItems: 'center', gap: 8, paddingTop: 16, paddingHorizontal: 16 },
  title: { marginTop: 8 },
  button: { width: '100%', minHeight: 46, marginTop: 16 },
});
