/*
 * Makes a checkout page as one HTML text, put together when the module loads and the same for
 * every order. What belongs to an order arrives by message: the script reports "ready", receives
 * the configuration, fetches the pack and enables the button. Paying posts the order, then reports
 * its number to the app around the page, which is either a React Native web view or the parent
 * frame. A failed payment shows its message and enables the button again.
 */
import { priceText } from '@/platform/store/localPacks';

/**
 * The number is what the page sends with the order; the note is shown to the user and decides
 * nothing here. The order of the rows matters, as the first card is the one chosen at the start.
 */
const CARDS = [
  ['4242 4242 4242 4242', 'pays'],
  ['4000 0000 0000 0002', 'is declined'],
  ['4000 0000 0000 0341', 'is accepted, and then its bank refuses'],
] as const;

/**
 * Two rules here work together with the script. The problem line vanishes while it is empty, so
 * clearing its text before a payment is enough to hide it, and the disabled look tells that no
 * pack has loaded or that a payment is under way.
 */
const STYLE = `
  body { box-sizing: border-box; max-width: 480px; margin: 0 auto; padding: 24px 20px; color: #1f1f1f; background: #fff;
    font: 16px/24px system-ui, sans-serif; }
  h1 { margin: 0 0 4px; font-size: 20px; } p { margin: 0 0 20px; color: #5f6368; }
  fieldset { margin: 0 0 20px; padding: 0; border: 0; } legend { margin-bottom: 8px; font-weight: 600; }
  label { display: flex; align-items: center; gap: 12px; min-height: 56px; margin-bottom: 8px; padding: 0 16px;
    border: 1px solid #dadce0; border-radius: 12px; }
  label:has(:checked) { border-color: #1f1f1f; } label small { display: block; color: #5f6368; line-height: 18px; }
  button { width: 100%; min-height: 48px; margin-bottom: 8px; border: 0; border-radius: 24px; color: #fff;
    background: #1f1f1f; font: inherit; font-weight: 600; }
  button:disabled { opacity: 0.4; } button.plain { color: #1f1f1f; background: none; }
  #problem { color: #b3261e; } #problem:empty { display: none; }`;

/** Runs in the page: asks the app for its configuration, creates the order and tells its number. */
const SCRIPT = `
  const app = window.ReactNativeWebView || { postMessage: (text) => parent.postMessage(text, location.origin) };
  const tell = (message) => app.postMessage(JSON.stringify(message));
  const find = (id) => document.getElementById(id);
  let order;

  async function show(configuration) {
    order = configuration;
    const answer = await fetch(order.apiUrl + '/products/' + encodeURIComponent(order.priceId), {
      headers: { Authorization: 'Bearer ' + order.token },
    });
    if (!answer.ok) return void (find('problem').textContent = 'This pack is not for sale.');
    const { item } = await answer.json();
    find('pack').textContent = item.title;
    find('pay').textContent = 'Pay ' + item.price;
    find('cards').hidden = order.provider === 'paypal';
    find('paypal').hidden = order.provider !== 'paypal';
    find('pay').disabled = false;
  }

  async function pay() {
    find('pay').disabled = true;
    find('problem').textContent = '';
    try {
      const answer = await fetch(order.apiUrl, {
        method: 'POST',
        headers: { Authorization: 'Bearer ' + order.token, 'Content-Type': 'application/json' },
        body: JSON.stringify({
          price_id: order.priceId,
          provider: order.provider,
          promotion_ids: order.promotionIds || [],
          device_id: order.device_id,
          card_number: document.querySelector('[name=card]:checked').value,
        }),
      });
      const body = await answer.json();
      if (!answer.ok) throw new Error(body.message);
      history.replaceState(null, '', '?payment_success=true');
      tell({ orderNumber: body.item.order_number });
    } catch (error) {
      find('problem').textContent = error.message;
      find('pay').disabled = false;
    }
  }

  const hear = ({ data, source }) => {
    if (typeof data !== 'string' || (source && source !== parent)) return;
    show(JSON.parse(data));
  };
  for (const target of [window, document]) target.addEventListener('message', hear);
  find('pay').onclick = pay;
  find('cancel').onclick = () => tell({ goBack: true });
  tell({ status: 'ready' });`;

/**
 * One card has to be checked from the start, because the script reads the value of the checked one
 * without testing that it exists. That holds for PayPal too: the cards are then hidden but stay in
 * the page, and the number is still sent. The index comes from map.
 */
const card = ([number, note]: (typeof CARDS)[number], index: number) =>
  `<label><input type="radio" name="card" value="${number}"${index === 0 ? ' checked' : ''}>
<span>${number}<small>${note}</small></span></label>`;

/** Stands in for the web site's page that takes payments by card. */
export const CHECKOUT_PAGE = `<!doctype html><html lang="en"><meta charset="utf-8">
<meta name="viewport" content="width=device-width"><title>Checkout</title><style>${STYLE}</style>
<h1 id="pack">Checkout</h1><p>No money changes hands here.</p>
<fieldset id="cards"><legend>Test card</legend>${CARDS.map(card).join('')}</fieldset>
<p id="paypal" hidden>You are signed in to PayPal with a made-up account.</p>
<p id="problem" role="alert"></p>
<button id="pay" disabled>Pay</button><button id="cancel" class="plain">Cancel</button>
<script>${SCRIPT}</script></html>`;

/**
 * Gives a pack the two fields that the page's script reads from "item". The price has to be
 * finished text, since the script merely puts "Pay " in front of it.
 */
export const packOnPage = ({ description, price }: { description: string; price: number }) => ({
  title: description,
  price: priceText(price),
});
