/*
 * Draws one square that holds either a picture with a remove button or an empty spot that can be
 * pressed to add one. It keeps no state: the parent passes the picture in and changes it in answer
 * to the two callbacks.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { mediaUrl } from '@/core/network/mediaUrl';
import type { MediaProfile } from '@/core/records';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { IcCloseOutline24 } from '@/design/icons/close';
import { IcImageFill24 } from '@/design/icons/image';
import { Picture } from '@/discovery/media/Picture';

interface WorldImageSelectorProps {
  /**
   * Its absence is what makes the place empty.
   */
  image?: MediaProfile;
  /** On an empty place. */
  onPress: () => void;
  onDelete: () => void;
  /**
   * Drawn after the picture or the empty spot, and in both cases, such as the badge on the main
   * place.
   */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/**
 * The width requested for the picture file, not the size on screen, which comes from the caller's
 * style.
 */
const WIDTH = 400;

/** A square place for one of a world's pictures. */
export function WorldImageSelector({
  image,
  onPress,
  onDelete,
  children,
  style,
  testID,
}: WorldImageSelectorProps) {
  const { t } = useTranslation();
  return (
    <View testID={testID} style={[styles.place, style]}>
      {image ? (
        <>
          <Picture url={mediaUrl(image.url, { width: WIDTH })} />
          <Touchable aria-label={t('common.remove')} onPress={onDelete} style={styles.remove}>
            <IcCloseOutline24 size={14} />
          </Touchable>
        </>
      ) : (
        <Touchable
          aria-label={t('character.create.uploadImage')}
          onPress={onPress}
          style={styles.empty}
        >
          <IcImageFill24 size={40} color={colors.white[20]} />
        </Touchable>
      )}
      {children}
    </View>
  );
}

/**
 * Side of the remove button; half of it rounds the button to a circle.
 */
const REMOVE = 24;

/**
 * aspectRatio derives the height from the width, so callers need to settle only the width.
 * overflow "hidden" cuts the picture to the rounded corners.
 */
const styles = StyleSheet.create({
  place: {
    aspectRatio: 1,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: colors.white[10],
  },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  remove: {
    position: 'absolute',
    top: 8,
    end: 8,
    width: REMOVE,
    height: REMOVE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: REMOVE / 2,
    backgroundColor: colors.black[60],
  },
});
