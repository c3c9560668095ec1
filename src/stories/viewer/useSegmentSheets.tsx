/*
 * Brings together the three sheets around paying for a story: the offer to keep reading, the
 * confirmation of a purchase and the notice that the balance is too low. The screen renders sheets
 * and opens them through unlock and offerToKeepReading. Unlocking checks the balance and then asks
 * for confirmation, while a yes to the offer buys without that second question. Both ways end in
 * segment.buy, behind a check of the balance made right before it.
 */
import { useRef } from 'react';

import { useBottomSheetV2 } from '@/design/sheets/useBottomSheetV2';
import { type ConversationStory, STORY_SEGMENT } from '@/stories/storyRecords';

import { useKeepReadingDismissed } from './keepReading';
import { KeepReadingBottomSheet } from './KeepReadingBottomSheet';
import { StoryInsufficientPointsBottomSheet } from './StoryInsufficientPointsBottomSheet';
import { StoryPurchaseConfirmBottomSheet } from './StoryPurchaseConfirmBottomSheet';
import { useNextSegment } from './useNextSegment';

interface SegmentSheetsOptions {
  storyId: string;
  story?: ConversationStory;
  title: string;
}

/** Everything that asks a reader whether to pay for what follows. */
export function useSegmentSheets({ storyId, story, title }: SegmentSheetsOptions) {
  const keepReading = useBottomSheetV2({ isHandle: true, isBgDisabled: true });
  const tooLittle = useBottomSheetV2({ isHandle: true });
  const confirm = useBottomSheetV2({ isHandle: true });
  // The notice has to exist before this call, which takes its openSheet. It opens when the balance
  // is short beforehand and also when the server turns the purchase down as unpaid.
  const segment = useNextSegment({ storyId, story, onShort: tooLittle.openSheet });
  // The offer shows twice this price as the original one: 20 appears as 40 cut to 20, by 50
  // percent. A price of 0 shows 0 percent.
  const { isLocked, isPurchasing, price } = segment;
  const { isDismissed, dismissKeepReading } = useKeepReadingDismissed(storyId);
  // A ref, since nothing drawn depends on it and setting it needs no new render.
  const isOffered = useRef(false);
  // Undefined until the story is there; the notice then gets an empty name and no image.
  const chat = story?.conversation?.chat;

  return {
    segment,
    canUnlock: isLocked && !isPurchasing && !keepReading.isOpen,
    unlock: () => void segment.ifPayable(confirm.openSheet),
    /** Once a visit, in the middle of what can be read; never again after a no. */
    offerToKeepReading: () => {
      // isDismissed is also true while the stored answers are being read. Such a call returns
      // before isOffered is set, so it doesn't use up the one offer.
      if (!isLocked || isOffered.current || isDismissed) return;
      isOffered.current = true;
      keepReading.openSheet();
    },
    sheets: (
      <>
        {keepReading.renderBottomSheet({
          children: (
            <KeepReadingBottomSheet
              messageCount={STORY_SEGMENT}
              originalPrice={price * 2}
              discountedPrice={price}
              discountPercent={price > 0 ? 50 : 0}
              isPurchasing={isPurchasing}
              onPurchase={() => {
                // The sheet is closed without waiting for it, and the check of the balance starts
                // at once.
                void keepReading.closeSheet();
                void segment.ifPayable(segment.buy);
              }}
              onNotNow={() => {
                // isOffered already keeps the offer away for this visit; storing the answer does
                // so for later ones.
                void dismissKeepReading();
                void keepReading.closeSheet();
              }}
            />
          ),
        })}
        {tooLittle.renderBottomSheet({
          children: (
            <StoryInsufficientPointsBottomSheet
              chatImage={chat?.media.profiles[0]?.url}
              chatName={chat?.name ?? ''}
              storyTitle={title}
              closeSheet={() => void tooLittle.closeSheet()}
            />
          ),
        })}
        {confirm.renderBottomSheet({
          children: (
            <StoryPurchaseConfirmBottomSheet
              purchasePoint={price}
              onConfirm={() => void segment.ifPayable(segment.buy)}
              closeSheet={() => void confirm.closeSheet()}
            />
          ),
        })}
      </>
    ),
  };
}
