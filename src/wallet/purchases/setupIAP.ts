import { AppState } from 'react-native';

import { waitAfter } from '@/core/network/askAgain';
import { store } from '@/platform/store';

import { finishOpenPurchases, handlePurchaseError, purchaseUpdatedListener } from './purchaseIAP';

/**
 * Keeps the store connected while a user is signed in, and sees to it that whatever they have paid
 * for reaches them: at the start, at each return to the app, and later when our server was away.
 */
export function setupIAP(userId: string): () => void {
  let isConnected = false;
  let isEnded = false;
  let tries = 0;
  let timer: ReturnType<typeof setTimeout> | undefined;

  function tryLater(): void {
    if (isEnded) return;
    clearTimeout(timer);
    timer = setTimeout(() => void finishAll(), waitAfter(++tries));
  }

  async function connect(): Promise<boolean> {
    try {
      return await store.connect({
        onPurchase: (purchase) =>
          void purchaseUpdatedListener(purchase, userId).then((isDone) => isDone || tryLater()),
        onError: (error) => {
          handlePurchaseError(error);
          if (error.reason === 'owned') void finishAll();
        },
      });
    } catch (error) {
      console.error('Failed to initialize IAP', error);
      return false;
    }
  }

  async function finishAll(): Promise<void> {
    isConnected ||= await connect();
    if (!isConnected || isEnded) return;
    if (await finishOpenPurchases(userId)) tries = 0;
    else tryLater();
  }

  void finishAll();
  const returns = AppState.addEventListener('change', (state) => {
    if (state === 'active') void finishAll();
  });

  return () => {
    isEnded = true;
    clearTimeout(timer);
    returns.remove();
    store.disconnect().catch((error: unknown) => console.error('Failed to end IAP:', error));
  };
}
