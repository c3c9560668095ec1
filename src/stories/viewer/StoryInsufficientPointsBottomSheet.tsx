/*
 * Tells a reader that more keps are needed for the story and offers the way to the shop. The
 * layout is DefaultBottomSheet's; this component fills in the picture, the texts and the two
 * actions, both of which end in closeSheet.
 */
import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { SCREENS } from '@/core/navigation/screens';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { DefaultBottomSheet } from '@/design/sheets/DefaultBottomSheet';
import { StoryPicture } from '@/stories/card/StoryPicture';
import { STORY_SEGMENT } from '@/stories/storyRecords';

interface StoryInsufficientPointsBottomSheetProps {
  /** A path of the media server. */
  chatImage?: string;
  /**
   * Reaches StoryPicture beside the image and isn't part of the texts, which name the story
   * instead.
   */
  chatName: string;
  storyTitle: string;
  closeSheet: () => void;
}

/** For a reader whose keps don't cover what follows. */
export function StoryInsufficientPointsBottomSheet({
  chatImage,
  chatName,
  storyTitle,
  closeSheet,
}: StoryInsufficientPointsBottomSheetProps) {
  const { t } = useTranslation();
  return (
    <DefaultBottomSheet
      image={
        <View style={styles.picture}>
          <StoryPicture size={88} badgeSize={32} url={chatImage} name={chatName} />
        </View>
      }
      title={t('story.insufficientPoints.title', { storyTitle })}
      description={t('story.insufficientPoints.description', { amount: STORY_SEGMENT })}
      buttonLabel={t('story.insufficientPoints.getMoreKeps')}
      submitBackgroundColor={colors.white[100]}
      submitTextColor={colors.black[100]}
      onSubmit={() => {
        // The shop is pushed on top of the current screen, so going back from it leads to the
        // story again, with the sheet closed.
        router.push(SCREENS.SHOP);
        closeSheet();
      }}
      closeButtonLabel={t('shop.notNow')}
      onClose={closeSheet}
    />
  );
}

const styles = StyleSheet.create({ picture: { alignSelf: 'center', marginBottom: 16 } });
