import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Skeleton } from '@/design/images/Skeleton';

/** Fills its box with a picture; one that was fetched before is there at once. */
export function Picture({ url }: { url: string }) {
  const [settledUrl, setSettledUrl] = useState<string>();
  const settle = () => setSettledUrl(url);

  return (
    <>
      {settledUrl !== url && <Skeleton style={styles.waiting} />}
      <Image
        source={url}
        alt=""
        contentFit="cover"
        style={StyleSheet.absoluteFill}
        onLoad={settle}
        onError={settle}
      />
    </>
  );
}

const styles = StyleSheet.create({ waiting: { ...StyleSheet.absoluteFill, opacity: 0.4 } });
