/*
 * Draws the head of a world's page from the chat it is given: title, NSFW badge, heart, subtitle,
 * tags and biography. In a preview, missing texts appear as faint translated placeholders and the
 * heart is left out, so nothing can be liked from there. The liked state does not live here: the
 * heart takes it from the favorites manager, which starts from the chat's own flag.
 */
import { StyleSheet, View } from 'react-native';

import type { Chat } from '@/chat/chatRecords';
import { useChatFavoritesManager } from '@/chat/favorites/useChatFavoritesManager';
import { SCREENS } from '@/core/navigation/screens';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { IcHeartFill24, IcHeartOutline24 } from '@/design/icons/heart';
import { Typography } from '@/design/Typography';
import { isShownTag } from '@/discovery/hashtags';
import { haptics } from '@/platform/haptics';
import { WorldTag } from '@/worlds/WorldTag';

/** What a world is called, how it is tagged, and whether one likes it. */
export function WorldHead({ chat, isPreview }: { chat: Chat; isPreview: boolean }) {
  const { t } = useTranslation();
  const { name, sub_title, biography, is_available_nsfw } = chat;
  // 'Halloween' is dropped whatever isShownTag says of it. The row below is rendered only if a tag
  // survives, so a world tagged only 'Halloween' leaves no empty row or margin. Each tag is also
  // its React key, which needs the tags of one chat to be distinct.
  const tags = chat.tags.filter((tag) => tag !== 'Halloween' && isShownTag(tag));
  /** What its author has not written yet is only hinted at. */
  const colorOf = (text: string | undefined, color: string) =>
    isPreview && !text ? colors.white[20] : color;

  // A missing name or biography falls back to its placeholder outside a preview too, but in the
  // normal color: an unnamed world has a white[20] title in a preview and a white[100] one
  // elsewhere. A missing subtitle is left out altogether unless this is a preview.
  return (
    <>
      <View style={styles.top}>
        <View style={styles.names}>
          {is_available_nsfw && <NSFWTag />}
          <Typography
            variant="heading1"
            role="heading"
            color={colorOf(name, colors.white[100])}
            style={styles.name}
          >
            {name || t('world.form.placeholder.chatTitle')}
          </Typography>
        </View>
        {!isPreview && <Heart chat={chat} />}
      </View>
      {(sub_title || isPreview) && (
        <Typography
          variant="caption"
          color={colorOf(sub_title, colors.white[60])}
          style={styles.subTitle}
        >
          {sub_title || t('world.form.placeholder.subtitle')}
        </Typography>
      )}
      {tags.length > 0 && (
        <View style={styles.tags}>
          {tags.map((tag) => (
            <WorldTag key={tag} tag={tag} />
          ))}
        </View>
      )}
      <Typography
        variant="body2"
        color={colorOf(biography, colors.white[80])}
        style={styles.biography}
      >
        {biography || t('world.form.placeholder.biography')}
      </Typography>
    </>
  );
}

/**
 * The manager receives the chat's tags unfiltered, unlike the row of tags in the head.
 */
function Heart({ chat: { id, is_favorite, tags } }: { chat: Chat }) {
  const { t } = useTranslation();
  const { isLike, toggleFavorite } = useChatFavoritesManager({
    chatId: id,
    initialFavorite: is_favorite,
    screenName: SCREENS.WORLD_DETAIL,
    tags,
  });
  return (
    <Touchable
      aria-label={t('character.detail.like')}
      aria-pressed={isLike}
      hitSlop={20}
      onPress={() => {
        // The tick comes first, so the press is felt without waiting for the toggle.
        haptics.tick();
        toggleFavorite();
      }}
    >
      {isLike ? <IcHeartFill24 color={colors.primary.pink} /> : <IcHeartOutline24 />}
    </Touchable>
  );
}

function NSFWTag() {
  return (
    <View style={styles.nsfw}>
      <Typography variant="smallCaption">NSFW</Typography>
    </View>
  );
}

/**
 * The badge appends 99 to the pink as an alpha channel (0x99 of 0xff is 60%), which needs that
 * color to be a six-digit hex string.
 */
const styles = StyleSheet.create({
  top: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  names: { flex: 1 },
  name: { marginTop: 8 },
  subTitle: { marginTop: 4 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 16 },
  biography: { marginVertical: 16 },
  nsfw: {
    alignSelf: 'flex-start',
    paddingVertical: 2,
    paddingHorizontal: 5,
    borderRadius: 4,
    backgroundColor: `${colors.primary.pink}99`,
  },
});
