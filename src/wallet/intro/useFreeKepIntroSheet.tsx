/*
 * Opens the introduction when the page is in front and the device holds no answer yet. Each time
 * the page comes to the front, the stored answer is read, then `open` decides. Pressing the
 * background or closing from within the sheet stores the answer.
 */
import { useIsFocused } from 'expo-router';
import { use, useEffect, useEffectEvent, useRef } from 'react';

import { useIsLanding } from '@/core/navigation/landing';
import { useBottomSheet } from '@/design/sheets/useBottomSheet';
import { deviceStore } from '@/platform/deviceStore';
import { TabsCoveredContext } from '@/wallet/daily/TabsCoveredContext';

import { FreeKepBottomSheet } from './FreeKepBottomSheet';

const ANSWERED = 'FreeKepBottomSheet';

/** Introduces free messages once on each device. Drawn after the page's own content. */
export function useFreeKepIntroSheet() {
  const isCovered = use(TabsCoveredContext);
  const isLanding = useIsLanding();
  const isInFront = useIsFocused() && !isCovered && !isLanding;
  // Limits the sheet to one opening per mount, even if storing the answer fails.
  const isOpened = useRef(false);

  const answer = () => void deviceStore.setItem(ANSWERED, 'true').catch(() => undefined);
  const sheet = useBottomSheet({ isHandle: true, zIndex: 30, onPressBackground: answer });

  const open = useEffectEvent((answered: string | null) => {
    // Checked again because the page may have been covered or left while storage was being read.
    if (answered || isOpened.current || !isInFront) return;
    isOpened.current = true;
    sheet.openSheet();
  });
  useEffect(() => {
    if (!isInFront || isOpened.current) return;
    deviceStore.getItem(ANSWERED).then(open, () => undefined);
  }, [isInFront]);

  return {
    renderSheet: () =>
      sheet.renderBottomSheet({
        children: (
          <FreeKepBottomSheet
            closeSheet={() => {
              answer();
              void sheet.closeSheet();
            }}
          />
        ),
      }),
  };
}
