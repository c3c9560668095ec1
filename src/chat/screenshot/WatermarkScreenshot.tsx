/*
 * Wraps a page and answers a screenshot taken on it: the watermark is switched on, the wrapped
 * area is captured, the share sheet opens with the picture, and the watermark goes again. State
 * decides whether the watermark is drawn, and a ref gives the capture its view.
 */
import dayjs from 'dayjs';
import { useIsFocused } from 'expo-router';
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { failureOf } from '@/core/network/failure';
import { useOneAtATime } from '@/core/useOneAtATime';
import { colors } from '@/design/colors';
import { SvgIcWaterMarkKepLogo } from '@/design/icons/logo';
import { Typography } from '@/design/Typography';
import { clock } from '@/platform/clock';
import { screenshots } from '@/platform/screenshots';
import { shareSheet } from '@/platform/share';
import { viewCapture } from '@/platform/viewCapture';

/** The watermark has to be drawn before the picture is taken. */
const WATERMARK_DELAY_MS = 100;
/** The same in every language. */
const TITLE = 'vantrel - Your AI Boyfriend!';

/** Answers a screenshot of the page with a picture of its own, and offers to share it. */
export function WatermarkScreenshot({ children }: { children: ReactNode }) {
  const area = useRef<View>(null);
  const isFocused = useIsFocused();
  const [isMarked, setMarked] = useState(false);

  const sharing = useOneAtATime(async () => {
    if (!area.current) return;
    setMarked(true);
    try {
      // Setting the state only schedules a render; a capture made at once would show the page
      // without its watermark.
      await new Promise((resolve) => setTimeout(resolve, WATERMARK_DELAY_MS));
      // The capture gets the name without an extension, the share sheet gets it with ".png". At
      // 14:05:09 the name ends in "_140509".
      const fileName = `vantrel_screenshot_${dayjs(clock.now()).format('YYYYMMDD_HHmmss')}`;
      const uri = await viewCapture.capture(area.current, fileName);
      await shareSheet.openPicture({ uri, fileName: `${fileName}.png`, title: TITLE });
    } catch (error) {
      console.error('Screenshot capture and sharing failed:', failureOf(error).message);
    }
    // Reached after a failure too, because the catch does not rethrow; otherwise the watermark
    // would stay on the page.
    setMarked(false);
  });

  const share = useEffectEvent(() => {
    // A screen beneath another can stay mounted and still hear of the screenshot; only the one in
    // front may answer.
    if (isFocused) sharing.run();
  });
  useEffect(() => screenshots.onTaken(() => share()), []);

  // On Android a plain wrapper may be flattened out of the native view tree; collapsable={false}
  // keeps it there for the capture to find.
  return (
    <View ref={area} collapsable={false} style={styles.area}>
      {children}
      {isMarked && (
        <View testID="watermark" style={styles.watermark}>
          <SvgIcWaterMarkKepLogo size={80} />
          <Typography variant="heading1">vantrel</Typography>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, backgroundColor: colors.black[100] },
  watermark: {
    position: 'absolute',
    bottom: 90,
    end: 20,
    zIndex: 10,
    alignItems: 'center',
    gap: 8,
    opacity: 0.6,
    pointerEvents: 'none',
  },
});
