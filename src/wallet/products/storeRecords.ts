import type { StoreProduct, StorePurchase } from '@/platform/store/types';

export function resolveIapProductId({ id, productId }: StoreProduct): string {
  return id ?? productId ?? '';
}

/** The price as the store shows it. */
export function formatIapDisplayPrice({ displayPrice, localizedPrice }: StoreProduct): string {
  return displayPrice ?? localizedPrice ?? '';
}

const AMOUNT = /\d(?:[\d.,\s'’]*\d)?/;

/** Finds the amount in a price text, written in whichever way. */
function readAmount(text: string) {
  const written = AMOUNT.exec(text)?.[0] ?? '0';
  // The last sign starts the decimals, unless what follows is a group of three as in "1.299".
  const [, whole = written, sign = '', decimals = ''] =
    /^(.*)([.,])(\d{1,2}|(?<=^0.)\d{3})$/.exec(written) ?? [];
  const isGrouped = /^\d{1,3}([^\d])\d{3}(\1\d{3})*$/.exec(whole);
  const isReadable = isGrouped !== null || /^\d+$/.test(whole);
  return {
    value: isReadable ? Number(`${whole.replace(/\D/g, '')}.${decimals}`) : NaN,
    groupSign: isGrouped?.[1] ?? '',
    decimalSign: sign,
    decimals: decimals.length,
  };
}

export function parseIapProductPrice({ price }: StoreProduct): number {
  return typeof price === 'number' ? price : readAmount(price ?? '').value;
}

/** What a pack cost before its sale, written as the store writes its price. */
export function formatPriceBeforeSale(product: StoreProduct, saleRate: number): string {
  const shown = formatIapDisplayPrice(product);
  const { groupSign, decimalSign, decimals } = readAmount(shown);
  const before = parseIapProductPrice(product) / (1 - saleRate / 100);
  const [whole = '', rest] = before.toFixed(decimals).split('.');
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, groupSign);
  return shown.replace(AMOUNT, () => (rest ? grouped + decimalSign + rest : grouped));
}

export function resolveIapPurchaseTransactionId({ transactionId, id }: StorePurchase) {
  return transactionId ?? id ?? undefined;
}

function receiptOf(purchase: StorePurchase): string | undefined {
  const { transactionReceipt, dataAndroid, packageNameAndroid, purchaseToken } = purchase;
  if (transactionReceipt) return transactionReceipt;
  if (dataAndroid) return dataAndroid;
  if (!packageNameAndroid || !purchaseToken) return undefined;
  const { productId, quantity } = purchase;
  return JSON.stringify({
    packageName: packageNameAndroid,
    productId,
    purchaseToken,
    quantity: quantity ?? 1,
  });
}

/** All that the store said, for our server to check. */
export function formatIapReceiptDetail(purchase: StorePurchase) {
  return {
    ...purchase,
    transactionId: resolveIapPurchaseTransactionId(purchase),
    transactionReceipt: receiptOf(purchase),
  };
}

/** The receipt as the analytics want it. */
export function formatIapReceiptToken({ transactionReceipt, purchaseToken }: StorePurchase) {
  return transactionReceipt ?? purchaseToken ?? '';
}

export function formatIapSignature({ signatureAndroid }: StorePurchase): string {
  return signatureAndroid ?? '';
}
