/*
 * Shows a chat's name, with optional lines for its subtitle or story source, its counts, its tags
 * and its biography. Lines without content are left out, so the gap of the bubble does not open up
 * around nothing. Only the title block is a link; it leads to the chat's detail page and tells
 * that page where the user came from.
 */
import { router } from 'expo-router';
import { type ComponentType } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { Chat } from '@/chat/chatRecords';
import { type Screen, SCREENS } from '@/core/navigation/screens';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { formatNumber } from '@/design/format/formatNumber';
import { IcBookFill24 } from '@/design/icons/book';
import { IcConnectionFill24 } from '@/design/icons/connection';
import { IcFollowersFill12Custom } from '@/design/icons/followers';
import type { IconProps } from '@/design/icons/icon';
import { Typography } from '@/design/Typography';

import { writeTags } from '@/discovery/hashtags';

interface ProfileBubbleProps {
  item: Pick<Chat, 'id' | 'name' | 'sub_title' | 'tags' | 'biography' | 'statistics'>;
  /** Shows how much the character is talked to. */
  isStaticCount?: boolean;
  /** The screen that it stands on; its name leads from there to the chat's page. */
  from: Screen;
  /** Of that page. */
  paramsTab?: string;
  /** Names the chat as the source of a story. */
  isStory?: boolean;
  /**
   * Applied after the bubble's own style, so a caller can replace its padding, gap or background,
   * as the poster card does.
   */
  style?: StyleProp<ViewStyle>;
}

/** Who a chat is with. */
export function ProfileBubble({
  item,
  isStaticCount = false,
  isStory = false,
  from,
  paramsTab,
  style,
}: ProfileBubbleProps) {
  const { t } = useTranslation();
  const { id, name, sub_title, tags, biography, statistics } = item;
  // `tab` stays undefined unless the caller names one.
  const openWorld = () =>
    router.push({ pathname: SCREENS.WORLD_DETAIL, params: { chatId: id, tab: paramsTab, from } });

  // A story takes the place of the subtitle, so the two are never shown together. The `!!` matters
  // for empty strings: `'' && …` would yield the string itself, and React Native does not accept
  // bare text inside a view.
  return (
    <View style={[styles.bubble, style]}>
      <Touchable role="link" hitSlop={8} onPress={openWorld} style={styles.title}>
        <Typography variant="profile1">{name}</Typography>
        {isStory && (
          <View style={styles.counts}>
            <IcBookFill24 size={14} color={colors.white[60]} />
            <Typography variant="smallCaption" color={colors.white[60]} style={styles.story}>
              {`${t('character.stories.storyFrom')} ${name}`}
            </Typography>
          </View>
        )}
        {!isStory && !!sub_title && (
          <Typography variant="smallCaption" color={colors.white[60]}>
            {sub_title}
          </Typography>
        )}
      </Touchable>
      {isStaticCount && (
        <View style={styles.counts}>
          <Count Icon={IcConnectionFill24} value={statistics?.conversation_message_count} />
          <Count Icon={IcFollowersFill12Custom} value={statistics?.conversation_count} />
        </View>
      )}
      {tags.length > 0 && (
        <Typography variant="smallCaption" color={colors.white[60]} numberOfLines={1}>
          {writeTags(tags)}
        </Typography>
      )}
      {!!biography && (
        <Typography variant="bio" color={colors.white[80]} lineHeight={17}>
          {biography}
        </Typography>
      )}
    </View>
  );
}

/**
 * A chat without statistics shows 0 here, since an undefined value takes the default. Null would
 * not.
 */
function Count({ Icon, value = 0 }: { Icon: ComponentType<IconProps>; value?: number }) {
  const { currentLanguage } = useTranslation();
  return (
    <View style={styles.count}>
      <Icon size={12} color={colors.white[80]} />
      <Typography variant="smallCaption" color={colors.white[80]}>
        {formatNumber(value, currentLanguage)}
      </Typography>
    </View>
  );
}

/**
 * `story` shares the row style of the counts, whose gap of 12 is too wide beside an icon; the
 * margin of -6 brings it down to 6. `flexShrink` lets a long name wrap within the row instead of
 * running out of it.
 */
const styles = StyleSheet.create({
  bubble: {
    gap: 6,
    padding: 16,
    borderRadius: 16,
    backgroundColor: colors.black[90],
  },
  title: { gap: 6 },
  counts: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  count: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  story: { flexShrink: 1, marginStart: -6 },
});
