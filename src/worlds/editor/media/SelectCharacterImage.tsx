/*
 * Lists a chat's characters that have a picture and lets the author tick any number of them. Only
 * ids are kept as state, in the order of the taps, and the pictures are looked up from the loaded
 * characters on each render. The button hands the result to the caller, which decides how many it
 * can take.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { useGetChatCharacters } from '@/chat/chatQueries';
import { mediaUrl } from '@/core/network/mediaUrl';
import type { MediaProfile } from '@/core/records';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { CheckBox } from '@/design/controls/CheckBox';
import { Radius100Button } from '@/design/controls/Radius100Button';
import { Touchable } from '@/design/controls/Touchable';
import { ProfileImgLoadingComponent } from '@/design/images/ProfileImgLoadingComponent';
import { Typography } from '@/design/Typography';

/**
 * Used for the size on screen and for the size asked of mediaUrl, in the same units.
 */
const PICTURE = 44;
/** Of the window's height. */
const MAX_HEIGHT = 0.75;
/**
 * Height of the gradient over the list's lower edge and also the padding below the last row, so
 * that row can be scrolled clear of the fade.
 */
const FADE = 20;

interface SelectCharacterImageProps {
  chatId: string;
  /** Gets the pictures in the order in which they were chosen. */
  onPressAddImage: (images: MediaProfile[]) => void;
}

/** Lends a world the pictures of those who live in it. */
export function SelectCharacterImage({ chatId, onPressAddImage }: SelectCharacterImageProps) {
  const { t } = useTranslation();
  const { height } = useWindowDimensions();
  const characters = useGetChatCharacters(chatId).data?.items ?? [];
  // Characters without a picture are dropped, because there would be nothing to lend. Of several
  // pictures only the first is offered. While the query is loading the list is simply empty.
  const pictured = characters.flatMap(({ id, name, character_media }) => {
    const [image] = character_media?.profiles ?? [];
    return image ? [{ id, name, image }] : [];
  });
  // Tapping B, A, C gives [B, A, C]. Untapping A leaves [B, C], and tapping it again puts it last:
  // [B, C, A].
  const [chosen, setChosen] = useState<string[]>([]);
  // Goes through the chosen ids and not through the characters, which is what preserves the order
  // of the taps. An id no longer among the characters yields an empty array, which flatMap
  // removes.
  const images = chosen.flatMap((id) => pictured.find((each) => each.id === id)?.image ?? []);

  // The height is capped, not fixed: in a window 800 high the sheet grows to 600 at most, and a
  // short list keeps it smaller.
  return (
    <View style={[styles.sheet, { maxHeight: height * MAX_HEIGHT }]}>
      <Typography variant="heading3" role="heading">
        Select character image
      </Typography>
      <View style={styles.list}>
        <ScrollView contentContainerStyle={styles.rows}>
          {pictured.map(({ id, name, image }) => {
            // Drives the look of the row, its state for screen readers and the direction of the
            // next tap.
            const isChosen = chosen.includes(id);
            return (
              <Touchable
                key={id}
                role="checkbox"
                aria-checked={isChosen}
                onPress={() =>
                  setChosen(isChosen ? chosen.filter((each) => each !== id) : [...chosen, id])
                }
                style={[styles.row, isChosen && styles.chosen]}
              >
                <CheckBox
                  checked={isChosen}
                  size={20}
                  borderSize={1.5}
                  color={colors.white[40]}
                  selectedColor={colors.primary.pink}
                />
                <ProfileImgLoadingComponent
                  size={PICTURE}
                  url={mediaUrl(image.url, { width: PICTURE, height: PICTURE })}
                />
                <Typography variant="body1" numberOfLines={1} style={styles.name}>
                  {name}
                </Typography>
              </Touchable>
            );
          })}
        </ScrollView>
        <LinearGradient colors={['transparent', colors.gray[6]]} style={styles.fade} />
      </View>
      <Radius100Button onPress={() => onPressAddImage(images)}>
        {t('media.addCharacterImage')}
      </Radius100Button>
    </View>
  );
}

/**
 * flexShrink on the list lets it give way when the cap is reached, so heading and button stay in
 * view and only the rows scroll. The fade lies over the rows, and pointerEvents "none" lets taps
 * through to them.
 */
const styles = StyleSheet.create({
  sheet: { gap: 12, paddingTop: 8, paddingHorizontal: 16 },
  list: { flexShrink: 1 },
  rows: { gap: 8, paddingBottom: FADE },
  fade: { position: 'absolute', bottom: 0, start: 0, end: 0, height: FADE, pointerEvents: 'none' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors.white[10],
  },
  chosen: { borderColor: colors.primary.pink },
  name: { flexShrink: 1 },
});
