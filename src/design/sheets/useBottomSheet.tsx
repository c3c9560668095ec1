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
 * redraws. `closeSheet` ends the opening that it was handed to: a late answer leaves a sheet alone
 * that was opened again.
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

export function useSheetLife(onClose?: () => void, mayShow?: () => boolean) {
  const [life] = useState(createSheetLife);
  const isOpen = useSyncExternalStore(life.subscribe, life.isOpen, life.isOpen);
  const opening = useSyncExternalStore(life.subscribe, life.opening, life.opening);
  const tellOwner = useEffectEvent(() => onClose?.());
  const isWelcome = useEffectEvent(() => mayShow?.() ?? true);
  useEffect(
    () =>
      life.attach(
        () => tellOwner(),
        () => isWelcome(),
      ),
    [life],
  );
  return { life, isOpen, opening, closeSheet: () => life.close(opening) };
}

/** A sheet over the view that holds it: in a tab's page it leaves the tab bar free. */
export function useBottomSheet(options: BottomSheetOptions = {}): BottomSheetControls {
  const { life, isOpen, opening, closeSheet } = useSheetLife(options.onClose);

  return {
    openSheet: life.open,
    closeSheet,
    setIsOpen: life.setOpen,
    isOpen,
    renderBottomSheet: ({ children }) =>
      isOpen ? (
        // One that is opened again while it leaves comes up anew.
        <BottomSheet key={opening} {...options} life={life}>
          {children}
        </BottomSheet>
      ) : null,
  };
}
