/*
 * Draws one square tile in either of two forms, depending on its path. Without a usable path it is
 * a plain box with a warning or a skeleton, which can't be pressed. With one it is a checkbox over
 * the picture, with a veil when selected and a badge when saved. Selection lives with the parent,
 * which gets each press through onPress and passes the new state back.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { mediaUrl } from '@/core/network/mediaUrl';
import { colors } from '@/design/colors';
import { CheckBox } from '@/design/controls/CheckBox';
import { pressOnKey } from '@/design/controls/pressOnKey';
import { IcCheckOutline24 } from '@/design/icons/check';
import { IcWarningOutline24 } from '@/design/icons/warning';
import { ImageLoading } from '@/design/images/ImageLoading';
import { Skeleton } from '@/design/images/Skeleton';
import { Typography } from '@/design/Typography';

interface SelectorImageProps {
  /** A path on the media CDN; empty while the picture is not ready. */
  url: string;
  /**
   * Owned by the parent: a press changes nothing here until this prop does.
   */
  selected: boolean;
  /** It lies among the phone's photos now. */
  save: boolean;
  /**
   * Called by a touch and by the space key, and only when there is a picture to pick.
   */
  onPress: () => void;
  /** It could not be made. */
  isFailed?: boolean;
  /** For screen readers. */
  label: string;
  /**
   * Set only on the pressable form, so a test won't find the tile by it before the picture has a
   * path.
   */
  testID?: string;
}

/** About half the width of a phone: what the picture is asked for. */
const SIZE = 180;

/** A square picture that can be picked. */
export function SelectorImage(props: SelectorImageProps) {
  // A lone slash counts as no path, just like an empty string. isFailed matters only in this
  // branch: a tile with a path shows its picture whatever the flag says.
  const { url, selected, save, onPress, isFailed = false, label, testID } = props;
  if (url === '' || url === '/') {
    return (
      <View style={styles.tile}>
        {isFailed ? (
          <View style={[StyleSheet.absoluteFill, styles.failed]}>
            <IcWarningOutline24 color={colors.white[40]} />
          </View>
        ) : (
          <Skeleton style={StyleSheet.absoluteFill} />
        )}
      </View>
    );
  }
  // Order matters among the children: the veil lies over the picture but under the check box and
  // the badge, which therefore stay bright. The picture is asked for at 180 by 180 and then
  // stretched to the tile, whatever its real width.
  return (
    <Pressable
      testID={testID}
      accessibilityRole="checkbox"
      aria-checked={selected}
      accessibilityLabel={label}
      style={styles.tile}
      onPress={onPress}
      {...pressOnKey(' ', onPress)}
    >
      <ImageLoading
        size={SIZE}
        url={mediaUrl(url, { width: SIZE, height: SIZE })}
        borderRadius={0}
        style={styles.picture}
      />
      {selected && <View style={[StyleSheet.absoluteFill, styles.veil]} />}
      <View style={styles.check}>
        <CheckBox checked={selected} size={24} borderSize={1} />
      </View>
      {save && (
        <View style={styles.saved}>
          <IcCheckOutline24 size={12} />
          <Typography variant="smallCaption">Saved</Typography>
        </View>
      )}
    </Pressable>
  );
}

/**
 * The tile does the rounding: it clips what it holds to a radius of 8, which is why the picture
 * itself is given a radius of 0.
 */
const styles = StyleSheet.create({
  tile: { flex: 1, aspectRatio: 1, borderRadius: 8, overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
  failed: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.gray[6] },
  veil: { backgroundColor: colors.black[50] },
  check: { position: 'absolute', top: 8, start: 8 },
  saved: {
    position: 'absolute',
    bottom: 8,
    end: 8,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 2,
    paddingHorizontal: 6,
    borderRadius: 4,
    backgroundColor: colors.black[60],
  },
});
