/*
 * Shows a small preview of a picture with a round button in its corner that removes it. Given
 * onPress, the picture is a button as well; otherwise it is a plain image. During an upload the
 * corner button is disabled and its cross gives way to a spinner.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { mediaUrl } from '@/core/network/mediaUrl';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { IcCloseOutline24 } from '@/design/icons/close';
import { ImageLoading } from '@/design/images/ImageLoading';

interface PickedPictureProps {
  /** A path of the media server. */
  url: string;
  onRemove?: () => void;
  /** Picks another one. */
  onPress?: () => void;
  /** Another one is on its way. */
  isUploading?: boolean;
}

/** The picture that goes with what is being written. */
export function PickedPicture({ url, onRemove, onPress, isUploading }: PickedPictureProps) {
  const { t } = useTranslation();
  // One element for both branches below, so the bare picture and the pressable one cannot drift
  // apart.
  const picture = <ImageLoading url={mediaUrl(url)} size={72} borderRadius={8} />;

  return (
    <View style={styles.frame}>
      {onPress ? (
        <Touchable aria-label={t('character.comments.addImage')} onPress={onPress}>
          {picture}
        </Touchable>
      ) : (
        picture
      )}
      <Touchable
        aria-label={t('common.remove')}
        onPress={onRemove}
        disabled={isUploading}
        hitSlop={12}
        style={styles.remove}
      >
        {isUploading ? (
          <ActivityIndicator size={12} color={colors.white[100]} />
        ) : (
          <IcCloseOutline24 size={12} />
        )}
      </Touchable>
    </View>
  );
}

/**
 * The frame hugs the picture instead of stretching across its parent, which keeps the absolutely
 * placed button on the picture's corner. With hitSlop the 20-point button answers touches over 12
 * + 20 + 12 = 44 points.
 */
const styles = StyleSheet.create({
  frame: { alignSelf: 'flex-start' },
  remove: {
    position: 'absolute',
    top: 4,
    end: 4,
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: colors.black[60],
  },
});
