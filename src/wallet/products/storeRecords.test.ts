/*
 * Checks how price texts of many countries are read and written back, and which fields of a store
 * purchase become its receipt.
 */
import {
  formatIapReceiptDetail,
  formatPriceBeforeSale,
  parseIapProductPrice,
  resolveIapPurchaseTransactionId,
} from './storeRecords';

// A last sign with one or two digits after it starts the decimals, so "1.299,50" gives 1299.5.
// Three digits are a group, as in "1.299", unless a lone 0 stands before them, as in "0.305".
test.each([
  [0.99, 0.99],
  ['$0.99', 0.99],
  ['$1,299.50', 1299.5],
  ['0,99 €', 0.99],
  ['1.299,50 €', 1299.5],
  ['1 299,50 kr', 1299.5],
  ['₩1,100', 1100],
  ['Rs. 1.299', 1299],
  ['1.299.000 ₫', 1_299_000],
  ['KWD 0.305', 0.305],
  ['-$5', 5],
  [undefined, 0],
  ['1.2.3', NaN],
])('the price %p reads %p', (price, amount) => {
  expect(parseIapProductPrice({ price })).toBe(amount);
});

// At 50 per cent off, 0.99 / 0.5 gives 1.98, put back with the same signs and currency.
test.each([
  ['$0.99', 0.99, 50, '$1.98'],
  ['0,99 €', 0.99, 50, '1,98 €'],
  ['₩1,100', 1100, 50, '₩2,200'],
  ['1.299,00 kr.', 1299, 0, '1.299,00 kr.'],
])('before a sale %s was written alike', (displayPrice, price, sale, before) => {
  expect(formatPriceBeforeSale({ displayPrice, price }, sale)).toBe(before);
});

test('a receipt is the first thing that proves the purchase, and all that the store said goes along', () => {
  const purchase = {
    productId: 'pack',
    id: 'one',
    purchaseToken: 'token',
    packageNameAndroid: 'app',
  };
  const receipt = '{"packageName":"app","productId":"pack","purchaseToken":"token","quantity":1}';
  expect(formatIapReceiptDetail(purchase)).toEqual({
    ...purchase,
    transactionId: 'one',
    transactionReceipt: receipt,
  });
  // An empty receipt is skipped for the next proof, while an empty transaction id below is kept.
  const withData = { ...purchase, dataAndroid: 'data', transactionReceipt: '' };
  expect(formatIapReceiptDetail(withData).transactionReceipt).toBe('data');
  const bare = { productId: 'pack', id: 'one' };
  expect(JSON.parse(JSON.stringify(formatIapReceiptDetail(bare)))).not.toHaveProperty(
    'transactionReceipt',
  );
  expect(resolveIapPurchaseTransactionId({ ...purchase, transactionId: '' })).toBe('');
});
