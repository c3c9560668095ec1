/** Stands the app in a phone-sized frame of the same address. */
const style = document.createElement('style');
style.textContent = `
  html, body { background: radial-gradient(circle at 50% 30%, #2a2430, #0b0b0d 70%); }
  iframe {
    position: fixed;
    inset: 0;
    margin: auto;
    width: 412px;
    height: 915px;
    border: 0;
    border-radius: 14px;
    box-shadow: 0 0 0 10px #1b1b1f, 0 0 0 11px #3a3a40, 0 30px 80px #000;
  }
`;
const frame = document.createElement('iframe');
frame.title = document.title;
frame.allow = 'autoplay; clipboard-write; microphone';
frame.src = location.href;
document.head.append(style);
document.body.append(frame);

const HEIGHT = 915;
const LEAST_HEIGHT = 700;
const MARGIN = 40;

/** A low window shows a shorter phone, and only a very low one a smaller phone. */
function fit() {
  const height = Math.min(HEIGHT, Math.max(LEAST_HEIGHT, innerHeight - MARGIN));
  frame.style.height = `${height}px`;
  frame.style.transform = `scale(${Math.min(1, innerHeight / (height + MARGIN))})`;
}
addEventListener('resize', fit);
fit();

// The keys belong to the phone, also before the first click into it.
const giveKeys = () => frame.contentWindow.focus();
frame.addEventListener('load', giveKeys);
addEventListener('focus', giveKeys);

setInterval(() => {
  const { href } = frame.contentWindow.location;
  if (href !== location.href && href !== 'about:blank') history.replaceState(null, '', href);
}, 300);
