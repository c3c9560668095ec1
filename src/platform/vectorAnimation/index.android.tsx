/*
 * Plays a Lottie drawing with the native player, starting by itself and cropped to fill the given
 * size.
 */
import LottieView from 'lottie-react-native';

import type { VectorAnimationProps } from './types';

/** Plays a drawing over and over. */
export function VectorAnimation({ source, width, height }: VectorAnimationProps) {
  return (
    <LottieView
      source={source as React.ComponentProps<typeof LottieView>['source']}
      autoPlay
      loop
      resizeMode="cover"
      style={{ width, height }}
    />
  );
}
