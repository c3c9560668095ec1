/*
 * Shows the made-up store as a modal dialog and reports what the user chose. Each closing button
 * is tied to one choice, and ending removes the dialog before the caller hears of it. A pack that
 * is still unpaid offers payment alone; otherwise one can buy, put off paying or play a declined
 * card, which swaps the content for a second view.
 */
import { type LocalPack, priceText } from './localPacks';

/** What may happen in the store's window. */
export type StoreChoice = 'buy' | 'later' | 'decline' | 'cancel' | 'pay';

const STYLE = `
  dialog.store { box-sizing: border-box; width: min(412px, 100vw); max-width: none; margin: auto auto 0;
    padding: 20px 20px 24px; border: 0; border-radius: 24px 24px 0 0; color: #1f1f1f; background: #fff;
    font: 14px/20px system-ui, sans-serif; }
  dialog.store::backdrop { background: #0009; }
  dialog.store header { display: flex; justify-content: space-between; align-items: center; margin-bottom: 16px; color: #5f6368; }
  dialog.store h2 { display: flex; justify-content: space-between; gap: 12px; margin: 0; font-size: 18px; line-height: 24px; font-weight: 500; }
  dialog.store p { margin: 4px 0 20px; color: #5f6368; }
  dialog.store button { display: block; width: 100%; min-height: 44px; margin-top: 8px; border: 0; border-radius: 22px;
    background: #e6f4ea; color: #01875f; font: inherit; font-weight: 500; cursor: pointer; }
  dialog.store button.main { background: #01875f; color: #fff; }
  dialog.store button.plain { width: auto; margin: 0; padding: 0 12px; background: none; }
  dialog.store button:focus-visible { outline: 2px solid #1f1f1f; outline-offset: 2px; }
`;

/**
 * Strings are appended as text nodes, so a title or note is not read as HTML.
 */
function element(tag: string, className: string, ...children: (Node | string)[]) {
  const made = document.createElement(tag);
  made.className = className;
  made.append(...children);
  return made;
}

/**
 * Asks as the store's own window would; returns how to close it unanswered. A pack that is still to
 * be paid for cannot be bought again before that.
 */
export function openStoreWindow(
  pack: LocalPack,
  isUnpaid: boolean,
  choose: (choice: StoreChoice) => void,
): () => void {
  // Without a document nothing is shown and choose is not called from here, so the caller needs
  // another source for its answer.
  if (typeof document === 'undefined') return () => undefined;
  const dialog = document.createElement('dialog');
  dialog.className = 'store';
  dialog.ariaLabel = 'Store';
  const close = () => dialog.remove();
  // Gives back a handler and does nothing yet: end('buy') is what a button runs when it is
  // clicked.
  const end = (choice: StoreChoice) => () => {
    close();
    choose(choice);
  };
  const button = (className: string, text: string, onClick: () => void) => {
    const made = element('button', className, text);
    made.onclick = onClick;
    return made;
  };
  // Replaces everything in the dialog, so the style has to be put in again each time; it also goes
  // away with the dialog.
  const show = (note: string, ...buttons: Node[]) =>
    dialog.replaceChildren(
      element('style', '', STYLE),
      element('header', '', 'Made-up store', button('plain', 'Cancel', end('cancel'))),
      element('h2', '', pack.title, element('span', '', priceText(pack.price))),
      element('p', '', note),
      ...buttons,
    );
  // The first view's cancel handler is replaced as well: leaving with Escape now reports
  // 'decline', as the Close button does, while Cancel in the header still reports 'cancel'.
  const refuse = () => {
    show('Your card was declined.', button('main', 'Close', end('decline')));
    dialog.oncancel = end('decline');
  };

  // Escape fires this event on a modal dialog. Without a handler the dialog would close by itself
  // and the caller would wait on for a choice.
  dialog.oncancel = end('cancel');
  if (isUnpaid) {
    show(
      'You chose to pay for this later. You get it once it is paid for.',
      button('main', 'Pay now', end('pay')),
    );
  } else {
    show(
      'No money changes hands here.',
      button('main', 'Buy', end('buy')),
      button('', 'Pay later', end('later')),
      button('', 'Pay with a card that is declined', refuse),
    );
  }
  // The dialog has to be in the document first, as showModal throws for one that is not.
  document.body.append(dialog);
  dialog.showModal();
  return close;
}
