/*
 * Draws a chat as a card that opens the chat's page as a whole and passes on the screen it was
 * pressed on. The picture fills the card, and the texts lie at the bottom on a shade that ends in
 * the card's background colour. That colour is also what shows when the chat has no picture.
 */
import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import type { Chat } from '@/chat/chatRecords';
import { mediaUrl } from '@/core/network/mediaUrl';
import { type Screen, SCREENS } from '@/core/navigation/screens';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { Typography } from '@/design/Typography';

import { SearchItemStats } from './SearchItemStats';
import { Tags } from './Tags';

/**
 * Width over height: at the default width of 156 the picture is requested at 156 by 180.
 */
const RATIO = 13 / 15;
/**
 * One colour twice, first with an alpha of 00, so the shade fades in without a change of hue.
 */
const shade = [`${colors.gray[6]}00`, colors.gray[6]] as const;
/**
 * Fractions of the shade's height: it is clear down to 2.7% and solid from about 80%.
 */
const shadeFrom = [0.027, 0.7997] as const;

interface CharacterItemProps {
  data: Chat;
  width?: number;
  aspectRatio?: number;
  /**
   * When false, both the tags and the counts are left out.
   */
  isTagAndStats?: boolean;
  /** Where the card is. */
  from: Screen;
}

/** A small card for a row of chats that scrolls sideways. */
export function CharacterItem({
  data,
  width = 156,
  aspectRatio = RATIO,
  isTagAndStats = true,
  from,
}: CharacterItemProps) {
  const picture = data.chat_media.profiles[0]?.url;
  // A chat without statistics counts as 0 for both.
  const { conversation_message_count = 0, favorite_count = 0 } = data.statistics ?? {};

  return (
    <Touchable
      activeOpacity={0.8}
      onPress={() =>
        router.push({ pathname: SCREENS.WORLD_DETAIL, params: { chatId: data.id, from } })
      }
      style={[styles.card, { width, aspectRatio }]}
    >
      {picture && (
        <Image
          source={mediaUrl(picture, { width, height: width / aspectRatio })}
          contentFit="cover"
          style={StyleSheet.absoluteFill}
        />
      )}
      <LinearGradient colors={shade} locations={shadeFrom} style={styles.texts}>
        <Typography variant="profile3" numberOfLines={1}>
          {data.name}
        </Typography>
        {!!data.sub_title && (
          <Typography variant="smallCaption" color={colors.white[60]} numberOfLines={1}>
            {data.sub_title}
          </Typography>
        )}
        {isTagAndStats && (
          <View>
            {data.tags.length > 0 && <Tags tags={data.tags} style={styles.tags} />}
            <SearchItemStats
              conversationCount={conversation_message_count}
              favoritesCount={favorite_count}
            />
          </View>
        )}
      </LinearGradient>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    height: '100%',
    justifyContent: 'flex-end',
    marginEnd: 8,
    borderRadius: 6,
    overflow: 'hidden',
    backgroundColor: colors.gray[6],
  },
  texts: { padding: 8, paddingTop: 32 },
  tags: { marginVertical: 4 },
});
