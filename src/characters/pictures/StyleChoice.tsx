/*
 * Offers the picture styles as a row of tiles that scrolls sideways and works as one radio group.
 * The parent owns the choice: a press sends the id of the style up through setStyle, and the tile
 * whose id equals the style passed down is drawn as chosen. Tile size follows the window's width,
 * so it is worked out once for the row and given to each tile.
 */
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { CheckBox } from '@/design/controls/CheckBox';
import { pressOnKey } from '@/design/controls/pressOnKey';
import { ImageLoading } from '@/design/images/ImageLoading';
import { LtrHorizontalScrollView } from '@/design/tabs/LtrHorizontalScrollView';
import { Typography } from '@/design/Typography';

import type { ImageStyle } from './generationRecords';
import { MEDIA_GENERATION_STYLE_LIST, type OfferedStyle } from './generationStyles';

interface StyleChoiceProps {
  /**
   * Null while nothing is chosen, which leaves each tile unmarked.
   */
  style: ImageStyle | null;
  setStyle: (style: ImageStyle) => void;
}

export function StyleChoice({ style, setStyle }: StyleChoiceProps) {
  // On every phone the edge cuts a tile: whoever sees three whole ones looks for no fourth.
  const size = Math.round(useWindowDimensions().width / 3);
  // At a width of 390 a tile is 130 wide: the third starts at 16 + 2 * (130 + 12) = 300 and would
  // end at 430, past the edge. Taps count as handled while the keyboard is up, so a style can be
  // chosen without closing it first.
  return (
    <LtrHorizontalScrollView
      role="radiogroup"
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
      style={styles.scroll}
    >
      {MEDIA_GENERATION_STYLE_LIST.map((offered) => (
        <StyleTile
          key={offered.id}
          offered={offered}
          size={size}
          isChosen={offered.id === style}
          onPress={() => setStyle(offered.id)}
        />
      ))}
    </LtrHorizontalScrollView>
  );
}

interface StyleTileProps {
  offered: OfferedStyle;
  /**
   * Both the tile's width and the preview's height, which keeps the preview square; the caption
   * comes below it.
   */
  size: number;
  isChosen: boolean;
  onPress: () => void;
}

/**
 * The picture has to fit inside the preview's border of 1.5 on each side: a size of 130 leaves 130
 * - 3 = 127, and the outer radius of 8 leaves 8 - 1.5 = 6.5.
 */
function StyleTile({ offered, size, isChosen, onPress }: StyleTileProps) {
  const { t } = useTranslation();
  return (
    <Pressable
      testID={`media-generate-style-${offered.id}`}
      accessibilityRole="radio"
      aria-checked={isChosen}
      accessibilityLabel={t(offered.label)}
      style={[styles.tile, { width: size }]}
      onPress={onPress}
      {...pressOnKey(' ', onPress)}
    >
      <View style={[styles.preview, { height: size }, isChosen && styles.chosen]}>
        <ImageLoading size={size - 3} url={offered.url} borderRadius={6.5} />
        {isChosen && (
          <View style={styles.check}>
            <CheckBox checked size={24} selectedColor={colors.primary.pink} />
          </View>
        )}
      </View>
      <Typography
        variant="caption"
        align="center"
        color={isChosen ? colors.white[100] : colors.white[60]}
      >
        {t(offered.label)}
      </Typography>
    </Pressable>
  );
}

/**
 * The row's negative margin and its padding cancel out, so the first tile starts level with the
 * parent's content while scrolled tiles run 16 beyond it. The preview has a transparent border
 * from the start, so choosing it only changes a colour and moves nothing.
 */
const styles = StyleSheet.create({
  scroll: { marginHorizontal: -16 },
  row: { gap: 12, paddingHorizontal: 16 },
  tile: { gap: 8 },
  preview: {
    borderWidth: 1.5,
    borderColor: 'transparent',
    borderRadius: 8,
  },
  chosen: { borderColor: colors.primary.pink },
  check: { position: 'absolute', bottom: 6, right: 6 },
});
