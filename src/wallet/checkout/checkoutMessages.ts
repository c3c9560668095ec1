/** What the checkout page says to the app. */
export type CheckoutMessage =
  /** The user wants to leave without an order. */
  | { kind: 'goBack' }
  | { kind: 'ordered'; orderNumber: string }
  /** The page has loaded and waits for what it needs to create the order. */
  | { kind: 'ready' };

/** Nothing for what is no message to us, such as the text of a dialog. */
export function readCheckoutMessage(text: string): CheckoutMessage | undefined {
  let message: unknown;
  try {
    message = JSON.parse(text);
  } catch (error) {
    console.error('Error parsing message from webview', error);
    return undefined;
  }
  if (typeof message !== 'object' || message === null) return undefined;
  const { goBack, orderNumber, status } = message as Record<string, unknown>;
  if (goBack) return { kind: 'goBack' };
  if (typeof orderNumber === 'string' && orderNumber !== '')
    return { kind: 'ordered', orderNumber };
  return status === 'ready' ? { kind: 'ready' } : undefined;
}
