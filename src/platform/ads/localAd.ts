/** In seconds. */
const LENGTH = 5;

/**
 * Goes into the dialog itself, so the styles leave the page together with it.
 */
const STYLE = `
  dialog.ad { width: min(412px, 100vw); max-width: 100vw; height: 100vh;
    max-height: 100vh; box-sizing: border-box;
    padding: 16px; border: 0; color: #fff; font: 16px/1.4 system-ui, sans-serif;
    background: linear-gradient(160deg, #12355b, #0b7a75 60%, #f4a259); }
  dialog.ad[open] { display: flex; flex-direction: column; }
  dialog.ad::backdrop { background: #000; }
  dialog.ad header { display: flex; align-items: center; justify-content: space-between; }
  dialog.ad header span { padding: 4px 12px; border-radius: 20px; background: #0006; font-size: 13px; }
  dialog.ad button { width: 44px; height: 44px; border: 0; border-radius: 22px; color: #fff;
    background: #0006; font-size: 20px; cursor: pointer; }
  dialog.ad section { margin: auto; text-align: center; }
  dialog.ad h2 { margin: 0 0 8px; font-size: 30px; }
  dialog.ad p { margin: 0; opacity: 0.85; }
`;

interface LocalAd {
  onWatched: () => void;
  onClosed: () => void;
}

/** An advertisement for a tea that nobody sells. It can be left before its end, as any other. */
export function openLocalAd({ onWatched, onClosed }: LocalAd): void {
  const dialog = document.createElement('dialog');
  dialog.className = 'ad';
  dialog.innerHTML = `<style>${STYLE}</style>
    <header><span role="status"></span><button aria-label="Close ad">✕</button></header>
    <section><h2>Harbour &amp; Pine</h2><p>Smoked tea for long evenings.</p></section>`;
  const status = dialog.querySelector('span');
  let left = LENGTH;

  // Runs once at the start and then every second. With a length of 5 it shows "Reward in 5 s" at
  // once and "Reward in 1 s" after four seconds; after five, `left` is 0, the timer stops and the
  // reward is told once.
  function tick() {
    if (status) status.textContent = left > 0 ? `Reward in ${left} s` : 'Reward earned';
    if (left === 0) {
      clearInterval(timer);
      onWatched();
    }
    left--;
  }
  const timer = setInterval(tick, 1000);
  // Must come after `timer` is set, which `tick` may read. Without this call the label would stay
  // empty for the first second.
  tick();

  function close() {
    // Stops the countdown, so an ad left early can't earn its reward afterwards.
    clearInterval(timer);
    dialog.remove();
    onClosed();
  }
  // The Escape key cancels a modal dialog, and so ends the ad just as the button does.
  dialog.oncancel = close;
  dialog.querySelector('button')?.addEventListener('click', close);
  document.body.append(dialog);
  dialog.showModal();
}
