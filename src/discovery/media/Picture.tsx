import { useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { type Size, useMeasuredSize } from '@/design/frames/useMeasuredSize';
import { Skeleton } from '@/design/images/Skeleton';
import { FillingPicture } from '@/platform/picture';

import { type FaceFocus, isTall, LOW_TOP } from './faceFocus';

/** Most pictures are there sooner, and need no placeholder. */
const PATIENCE = 150;

interface PictureProps {
  url: string;
  /** Of the box, where it is known already. */
  size?: Size;
  focus?: FaceFocus;
}

/**
 * Fills its box with a picture; one that was fetched before is there at once. A tall box cuts off
 * the foot, a low one shows the face.
 */
export function Picture({ url, size, focus }: PictureProps) {
  const [measured, measure] = useMeasuredSize();
  const box = size ?? measured;
  const isLow = box !== undefined && !isTall(box);
  const picture = <PreparedPicture url={url} top={isLow ? LOW_TOP : (focus?.top ?? '0%')} />;
  return size ? (
    picture
  ) : (
    <View onLayout={measure} style={StyleSheet.absoluteFill}>
      {picture}
    </View>
  );
}

function PreparedPicture({ url, top }: { url: string; top: FaceFocus['top'] }) {
  const [isLate, setLate] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useLayoutEffect(() => {
    timer.current = setTimeout(() => setLate(true), PATIENCE);
    return () => clearTimeout(timer.current);
  }, [url]);

  function settle() {
    clearTimeout(timer.current);
    setLate(false);
  }

  return (
    <>
      {isLate && <Skeleton style={styles.waiting} />}
      <FillingPicture url={url} top={top} onSettled={settle} />
    </>
  );
}

const styles = StyleSheet.create({ waiting: { ...StyleSheet.absoluteFill, opacity: 0.4 } });
