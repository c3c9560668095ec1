/*
 * Draws a picture over the whole of its parent, cropped around the height `top`, and calls
 * `onSettled` on success and failure alike.
 */
import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';

import type { FillingPictureProps } from './types';

export function FillingPicture({ url, top, onSettled }: FillingPictureProps) {
  return (
    <Image
      source={url}
      recyclingKey={url}
      alt=""
      contentFit="cover"
      contentPosition={{ top, left: '50%' }}
      onLoad={onSettled}
      onError={onSettled}
      style={StyleSheet.absoluteFill}
    />
  );
}
