/**
 * Shows a dialog in the browser that plays the system's settings page, with one switch for
 * notifications. While it is open the document reports itself hidden, and after closing visible
 * again, so listeners of `visibilitychange` hear what they would if someone left the app and came
 * back. The promise resolves with the switch's position at closing.
 */
const STYLE = `
  dialog.system { width: min(412px, 100vw); max-width: 100vw; height: 100vh; max-height: 100vh;
    box-sizing: border-box; padding: 24px 16px; border: 0; color: #1f1f1f; background: #f2f3f8;
    color-scheme: light; font: 16px/1.4 system-ui, sans-serif; }
  dialog.system::backdrop { background: #000; }
  dialog.system button { width: 44px; height: 44px; border: 0; color: inherit;
    background: none; font-size: 22px; cursor: pointer; }
  dialog.system h2 { margin: 24px 8px; font-size: 28px; font-weight: 400; }
  dialog.system label { display: flex; justify-content: space-between; align-items: center;
    padding: 20px; border-radius: 24px; background: #fff; cursor: pointer; }
  dialog.system input { width: 24px; height: 24px; }
`;

/** The browser tells the app that it is out of sight, or back. */
function setOutOfSight(isHidden: boolean): void {
  if (isHidden) {
    // A property on `document` itself covers the browser's inherited one. It has to be
    // configurable, or it could not be deleted again.
    Object.defineProperty(document, 'visibilityState', { value: 'hidden', configurable: true });
  } else {
    // With the covering property gone, the browser's real value shows through.
    Reflect.deleteProperty(document, 'visibilityState');
  }
  // Sent after the change, so listeners that read `visibilityState` find the new value.
  document.dispatchEvent(new Event('visibilitychange'));
}

/** The app's page in the settings of a phone that is none. Answers whether notifications are on. */
export function openSystemSettings(isAllowed: boolean): Promise<boolean> {
  return new Promise((resolve) => {
    const dialog = document.createElement('dialog');
    dialog.className = 'system';
    dialog.innerHTML = `<style>${STYLE}</style>
      <button aria-label="Back to the app">←</button><h2>Notifications</h2>
      <label>All Vantrel notifications<input type="checkbox" role="switch"></label>`;
    const input = dialog.querySelector('input');
    if (input) input.checked = isAllowed;
    const close = () => {
      dialog.remove();
      resolve(input?.checked === true);
      // A later task, so the caller that awaits the promise has stored the answer before listeners
      // hear that the app is back and ask for it.
      setTimeout(() => setOutOfSight(false), 0);
    };
    // Escape closes a modal dialog without the button; unless it led here too, the promise would
    // stay open and the document hidden.
    dialog.oncancel = close;
    dialog.querySelector('button')?.addEventListener('click', close);
    document.body.append(dialog);
    dialog.showModal();
    setOutOfSight(true);
  });
}
