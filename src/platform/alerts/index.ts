/*
 * Asks a question in the browser with a modal dialog, and lets a local event answer it as well.
 * `ask` opens the dialog through `show` and listens for the event; whichever answers first goes
 * through the same `answer`, which ends both ways before it resolves the promise.
 */
import { onLocalEvent, recordCall } from '@/platform/localPlatform';

import type { Alerts, Question } from './types';

const STYLE = `
  dialog.alert { box-sizing: border-box; width: min(320px, 90vw); padding: 24px 24px 12px; border: 0;
    border-radius: 28px; color: #1f1f1f; background: #f3f0f4; font: 14px/20px system-ui, 'Noto Sans KR Variable', sans-serif; }
  dialog.alert::backdrop { background: #0009; }
  dialog.alert h2 { margin: 0 0 12px; font-size: 20px; line-height: 26px; font-weight: 500; }
  dialog.alert p { margin: 0 0 16px; }
  dialog.alert footer { display: flex; flex-wrap: wrap; justify-content: flex-end; gap: 4px; }
  dialog.alert button { min-height: 44px; padding: 0 12px; border: 0; border-radius: 22px; background: none;
    color: #1a5fb4; font: inherit; font-weight: 600; cursor: pointer; }
  dialog.alert button:focus-visible { outline: 2px solid #1f1f1f; }
`;

/**
 * Strings are appended as text nodes, so markup in a title or message appears literally.
 */
function element(tag: string, ...children: (Node | string)[]) {
  const made = document.createElement(tag);
  made.append(...children);
  return made;
}

function show(question: Question, answer: (isConfirmed: boolean) => void): () => void {
  // Without a page nothing is drawn, but the question stays open for the local event.
  if (typeof document === 'undefined') return () => undefined;
  const dialog = document.createElement('dialog');
  const button = (text: string, isConfirmed: boolean) => {
    const made = element('button', text);
    made.onclick = () => answer(isConfirmed);
    return made;
  };
  dialog.className = 'alert';
  dialog.ariaLabel = question.title;
  dialog.append(
    element('style', STYLE),
    element('h2', question.title),
    element('p', question.message),
    element(
      'footer',
      ...(question.cancel === undefined ? [] : [button(question.cancel, false)]),
      button(question.confirm, true),
    ),
  );
  // Escape counts as a no, even for a question that has no cancel button.
  dialog.oncancel = () => answer(false);
  document.body.append(dialog);
  dialog.showModal();
  return () => dialog.remove();
}

export const alerts: Alerts = {
  ask: (question) =>
    new Promise((resolve) => {
      recordCall('alerts', 'ask', question.title);
      // Uses `stop` and `close`, which get their values only below, so it must not run before both
      // are set. Neither outlives the question: a later event finds no listener and the dialog is
      // gone.
      const answer = (isConfirmed: boolean) => {
        stop();
        close();
        resolve(isConfirmed);
      };
      const close = show(question, answer);
      const stop = onLocalEvent('alerts', 'answer', answer);
    }),
};
