import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Skeleton } from '@/design/images/Skeleton';

import type { FaceFocus } from './faceFocus';

/** Characters are drawn for tall cards, with room above their heads. */
const FACE = { top: '36%', left: '50%' } as const;

/**
 * Fills its box with a picture; one that was fetched before is there at once. A tall box cuts off
 * the foot, a low one shows the face.
 */
export function Picture({ url, focus }: { url: string; focus?: FaceFocus }) {
  const [settledUrl, setSettledUrl] = useState<string>();
  const [isTall, setTall] = useState(true);
  const settle = () => setSettledUrl(url);

  return (
    <>
      {settledUrl !== url && <Skeleton style={styles.waiting} />}
      <Image
        source={url}
        alt=""
        contentFit="cover"
        contentPosition={isTall ? { top: focus?.top ?? '0%', left: '50%' } : FACE}
        onLayout={({ nativeEvent: { layout } }) => setTall(layout.height > layout.width * 1.6)}
        style={StyleSheet.absoluteFill}
        onLoad={settle}
        onError={settle}
      />
    </>
  );
}

const styles = StyleSheet.create({ waiting: { ...StyleSheet.absoluteFill, opacity: 0.4 } });
