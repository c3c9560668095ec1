import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';

import { useMeasuredSize } from '@/design/frames/useMeasuredSize';

import type { TabFrame } from './TabUnderline';

/** Moves the chosen tab of a scrolling row to the middle, so that it is always in sight. */
export function useCenteredTab(value: string, animationDisabled = false) {
  const [frames, setFrames] = useState<Partial<Record<string, TabFrame>>>({});
  const [row, measure] = useMeasuredSize();
  const rowWidth = row?.width ?? 0;
  const scroll = useRef<ScrollView>(null);
  const frame = frames[value];
  const start = frame ? Math.max(0, frame.x - rowWidth / 2 + frame.width / 2) : 0;

  const center = useEffectEvent(() => {
    if (frame && rowWidth > 0) scroll.current?.scrollTo({ x: start, animated: !animationDisabled });
  });
  useEffect(() => center(), [frame, rowWidth]);

  function place(tab: string, { x, width }: TabFrame) {
    // A browser gives the tabs of a covered screen no width.
    if (width > 0) setFrames((all) => ({ ...all, [tab]: { x, width } }));
  }

  return { frame, place, row: { ref: scroll, start, onLayout: measure } };
}
