/*
 * Lays a picture, at first transparent, over a skeleton and reveals it on its load event. One
 * flag, `isLoading`, drives both: it starts true, drops on load or on error, and nothing here sets
 * it back, so a later `url` shows no skeleton.
 */
import { Image, type ImageContentFit } from 'expo-image';
import { useState } from 'react';
import {
  StyleSheet,
  View,
  type ImageResizeMode,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { Skeleton } from './Skeleton';

export interface ImageLoadingProps {
  size: number;
  /** The address of a picture, or one packaged with the app. */
  url: string | number;
  /**
   * Falls back to `size`, which is more than half the side and so gives a circle: a picture of 40
   * gets a radius of 40.
   */
  borderRadius?: number;
  resizeMode?: ImageResizeMode;
  style?: StyleProp<ViewStyle>;
  /**
   * Only called with true, on a load event. A failed load takes the skeleton away without a call.
   */
  setIsLoaded?: (isLoaded: boolean) => void;
}

/**
 * A mode without an entry, such as `repeat`, looks up as undefined, which leaves the choice to
 * expo-image.
 */
const contentFit: Partial<Record<ImageResizeMode, ImageContentFit>> = {
  cover: 'cover',
  contain: 'contain',
  stretch: 'fill',
  center: 'scale-down',
};

/** A square picture behind a skeleton that goes when the first picture has loaded. */
export function ImageLoading({
  size,
  url,
  borderRadius = size,
  resizeMode = 'cover',
  style,
  setIsLoaded,
}: ImageLoadingProps) {
  const [isLoading, setLoading] = useState(true);

  return (
    <View style={[styles.frame, { width: size, height: size, borderRadius }, style]}>
      {isLoading && <Skeleton style={StyleSheet.absoluteFill} />}
      <Image
        key={url}
        source={url}
        alt=""
        contentFit={contentFit[resizeMode]}
        style={[StyleSheet.absoluteFill, isLoading && styles.hidden]}
        onLoad={() => {
          setLoading(false);
          setIsLoaded?.(true);
        }}
        onError={() => setLoading(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  hidden: { opacity: 0 },
});
