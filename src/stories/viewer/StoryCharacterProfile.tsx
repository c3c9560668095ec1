/*
 * Draws a card with the picture, name and subtitle of a story's character, and pushes the world's
 * detail screen when it is pressed. A character without a picture gets one made from the name, and
 * one without a subtitle gets a single line of text.
 */
import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { SCREENS } from '@/core/navigation/screens';
import { mediaUrl } from '@/core/network/mediaUrl';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { IcAngleRightOutline14 } from '@/design/icons/angle';
import { ProfileImgLoadingComponent } from '@/design/images/ProfileImgLoadingComponent';
import { Typography } from '@/design/Typography';
import { CreatorNoneProfileImage } from '@/profiles/creators/CreatorNoneProfileImage';
import type { StoryChat } from '@/stories/storyRecords';

const PICTURE = 36;

/** The way from a story to its character. */
export function StoryCharacterProfile({ chat }: { chat: StoryChat }) {
  const { id, name, sub_title, media } = chat;
  // An empty list of profiles gives undefined here. That and an empty url both lead to
  // CreatorNoneProfileImage.
  const picture = media.profiles[0]?.url;
  const openWorld = () =>
    router.push({
      pathname: SCREENS.WORLD_DETAIL,
      params: { chatId: id, from: SCREENS.STORY_VIEW },
    });

  return (
    <Touchable role="link" onPress={openWorld} style={styles.card}>
      {picture ? (
        <ProfileImgLoadingComponent
          size={PICTURE}
          url={mediaUrl(picture, { width: PICTURE, height: PICTURE })}
        />
      ) : (
        <CreatorNoneProfileImage name={name} size={PICTURE} fontSize={15} />
      )}
      <View style={styles.texts}>
        <Typography variant="profile3" numberOfLines={1}>
          {name}
        </Typography>
        {!!sub_title && (
          <Typography variant="smallCaption" color={colors.white[60]} numberOfLines={1}>
            {sub_title}
          </Typography>
        )}
      </View>
      <IcAngleRightOutline14 color={colors.white[60]} />
    </Touchable>
  );
}

/**
 * The texts take the width left between picture and arrow, so a long name is cut to its one line
 * instead of pushing the arrow out.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 12,
    borderRadius: 16,
    backgroundColor: colors.black[90],
  },
  texts: { flex: 1, gap: 2 },
});
