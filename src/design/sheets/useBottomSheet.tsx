import { type ReactNode, useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';

import { BottomSheet, type BottomSheetOptions } from './BottomSheet';
import { createSheetLife } from './sheetLife';

/*
 * How a page opens a sheet: one hook for each sheet of the page, never for each row of a list.
 *
 *   const report = useBottomSheetV2({ isHandle: true });
 *   {report.renderBottomSheet({ children: <ReportForm chat={chat} onDone={report.closeSheet} /> })}
 *
 * The content is mounted only while the sheet is open, and gets fresh props whenever the page
 * redraws. `openSheet` and `closeSheet` stay the same for the life of the page.
 */
export interface BottomSheetControls {
  openSheet: () => void;
  /** Resolves once the sheet has gone; what is opened after that finds the screen free. */
  closeSheet: () => Promise<void>;
  /** Nothing while the sheet is closed. Stands last in the root view of the page. */
  renderBottomSheet: (content: { children: ReactNode }) => ReactNode;
  isOpen: boolean;
  /** Shows or hides the sheet at once, without `onClose`. */
  setIsOpen: (isOpen: boolean) => void;
}

export function useSheetLife(onClose?: () => void) {
  const [life] = useState(createSheetLife);
  const isOpen = useSyncExternalStore(life.subscribe, life.isOpen, life.isOpen);
  const tellOwner = useEffectEvent(() => onClose?.());
  useEffect(() => life.attach(() => tellOwner()), [life]);
  return { life, isOpen };
}

/** A sheet over the view that holds it: in a tab's page it leaves the tab bar free. */
export function useBottomSheet(options: BottomSheetOptions = {}): BottomSheetControls {
  const { life, isOpen } = useSheetLife(options.onClose);

  return {
    openSheet: life.open,
    closeSheet: life.close,
    setIsOpen: life.setOpen,
    isOpen,
    renderBottomSheet: ({ children }) =>
      isOpen ? (
        <BottomSheet {...options} life={life}>
          {children}
        </BottomSheet>
      ) : null,
  };
}
