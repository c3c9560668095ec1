/*
 * Builds a modal dialog out of plain DOM elements and reports one choice from it. A button or the
 * browser's cancel, such as the Escape key, first removes the dialog and then calls `choose`. The
 * returned function removes it too, but without calling `choose`, so whoever uses it has to settle
 * the question otherwise.
 */
import { LOCAL_ACCOUNTS } from './localAccounts';

/** An account by its place in the list, or what else may happen in Google's dialog. */
export type LocalChoice = 0 | 1 | 2 | 'cancel' | 'fail';

/**
 * Stands inside the dialog and so leaves the page with it; while it is there it applies to the
 * whole page, hence the `dialog.accounts` before each selector.
 */
const STYLE = `
  dialog.accounts { width: min(340px, 88vw); padding: 24px 12px 12px; border: 0; border-radius: 28px;
    color: #1f1f1f; background: #fff; font: 14px/20px system-ui, sans-serif; }
  dialog.accounts::backdrop { background: #0009; }
  dialog.accounts h2 { margin: 0 12px 4px; font-size: 20px; font-weight: 500; }
  dialog.accounts p { margin: 0 12px 16px; color: #5f6368; }
  dialog.accounts button { display: block; width: 100%; padding: 10px 12px; border: 0;
    border-radius: 16px; background: none; color: inherit; font: inherit; text-align: start; cursor: pointer; }
  dialog.accounts button:hover, dialog.accounts button:focus-visible { background: #f1f3f4; outline: 0; }
  dialog.accounts b { display: block; font-weight: 500; }
  dialog.accounts small { color: #5f6368; font-size: 13px; }
  dialog.accounts footer { display: flex; margin-top: 8px; }
  dialog.accounts footer button { color: #0b57d0; text-align: center; }
`;

function element(tag: string, text: string, ...children: Node[]) {
  const made = document.createElement(tag);
  // A string is appended as a text node, so markup in a name would be shown, not parsed.
  made.append(text, ...children);
  return made;
}

/** Asks as Google's own dialog would; returns how to close it unanswered. */
export function openAccountChooser(choose: (choice: LocalChoice) => void): () => void {
  // Where there is no page, `choose` is never called from here; the answer has to come another
  // way.
  if (typeof document === 'undefined') return () => undefined;
  const dialog = document.createElement('dialog');
  dialog.className = 'accounts';
  // May run twice, as removing an element that is already out of the page does nothing.
  const close = () => dialog.remove();
  const button = (choice: LocalChoice, ...content: Node[]) => {
    const made = element('button', '', ...content);
    made.onclick = () => {
      close();
      choose(choice);
    };
    return made;
  };
  dialog.oncancel = () => {
    close();
    choose('cancel');
  };
  // The cast holds for three accounts, 0 to 2; a fourth needs a wider `LocalChoice`.
  const accounts = LOCAL_ACCOUNTS.map(({ name, email }, index) =>
    button(index as LocalChoice, element('b', name), element('small', email)),
  );
  dialog.append(
    element('style', STYLE),
    element('h2', 'Choose an account'),
    element('p', 'Made-up accounts for the local server'),
    ...accounts,
    element(
      'footer',
      '',
      button('cancel', new Text('Cancel')),
      button('fail', new Text('Let it fail')),
    ),
  );
  document.body.append(dialog);
  // Has to follow the append: `showModal` throws for a dialog that is not in the page.
  dialog.showModal();
  return close;
}
