/*
 * Draws a round picture as a button, with a camera badge and, during a wait, a spinner over it. A
 * tap runs the pick and upload of useImageChange, which hands the stored picture to
 * onChangeProfileImage. The picture on show changes only when the parent passes a new
 * profileImage. A parent that gives onPress takes over the tap and can show its own wait through
 * isLoading.
 */
import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { IcCameraOutline14 } from '@/design/icons/camera';
import { CreatorNoneProfileImage } from '@/profiles/creators/CreatorNoneProfileImage';

import { type ChangedImage, type ImageUpload, useImageChange } from './useImageChange';

export interface MyImageChangeFormProps {
  /** The picture's full address. */
  profileImage?: string;
  /**
   * Called only after the upload has succeeded. The url it gets lies below the media address,
   * while profileImage is a full address, so the two are not interchangeable.
   */
  onChangeProfileImage: (image: ChangedImage) => void;
  /** Draws what stands in for a missing picture. */
  noneProfileImage?: (place: { size: number }) => ReactNode;
  /**
   * Stores the picked file; it is not called when the pick yields none.
   */
  mutate: ImageUpload;
  imageSize?: number;
  /**
   * Adds to the form's own wait: the spinner shows while either of them is true.
   */
  isLoading?: boolean;
  /** In place of opening the picker. */
  onPress?: () => void;
  testID?: string;
}

/** Pictures above this size have room for a spinner that cannot be missed. */
const LARGE = 100;

const Initial = ({ size }: { size: number }) => (
  <CreatorNoneProfileImage name="P" size={size} fontSize={32} />
);

/** A round picture that a tap replaces. */
export function MyImageChangeForm({
  profileImage,
  onChangeProfileImage,
  noneProfileImage = Initial,
  mutate,
  imageSize = 88,
  isLoading = false,
  onPress,
  testID,
}: MyImageChangeFormProps) {
  const { t } = useTranslation();
  const change = useImageChange(onChangeProfileImage, mutate);
  // Half the side as radius turns the square into a circle: 88 gives 44. The shade shares this
  // style, so it covers just the picture.
  const circle = { width: imageSize, height: imageSize, borderRadius: imageSize / 2 };

  return (
    <Touchable
      testID={testID}
      accessibilityLabel={t('character.create.uploadImage')}
      onPress={onPress ?? (() => void change.handleChangeProfileImage())}
      style={{ width: imageSize, height: imageSize }}
    >
      {profileImage ? (
        <Image source={profileImage} style={circle} />
      ) : (
        noneProfileImage({ size: imageSize })
      )}
      {(isLoading || change.isLoading) && (
        <View style={[styles.shade, circle]}>
          <ActivityIndicator
            size={imageSize > LARGE ? 'large' : 'small'}
            color={colors.white[100]}
          />
        </View>
      )}
      <View style={styles.badge}>
        <IcCameraOutline14 />
      </View>
    </Touchable>
  );
}

/**
 * The badge is placed with end instead of right, so it changes sides in a right-to-left layout.
 */
const styles = StyleSheet.create({
  shade: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.black[60],
  },
  badge: {
    position: 'absolute',
    bottom: 0,
    end: 0,
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: colors.primary.pink,
  },
});
