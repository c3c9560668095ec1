import { lazy, Suspense } from 'react';
import { View } from 'react-native';

import type { VectorAnimationProps } from './types';

/** The player is larger than all screens together, so it loads when something is to be played. */
const Player = lazy(() => import('./webPlayer'));

/** Plays a drawing over and over. */
export function VectorAnimation({ source, width, height }: VectorAnimationProps) {
  return (
    <View style={{ width, height }}>
      <Suspense>
        <Player source={source} />
      </Suspense>
    </View>
  );
}
