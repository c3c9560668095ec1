/*
 * Buys packs by both ways of paying and compares the balance before and after. `start` signs an
 * account in and notes its balance, so later sums are differences and no test depends on a
 * starting amount. Store receipts go to `/store/purchase` and count at once, while card orders go
 * to `/purchases` and count after the clock has moved. Where time or a season matters, a test
 * changes `state` itself and then asks the server again.
 */
import { LOCAL_ACCOUNTS } from '@/platform/googleSignIn/localAccounts';

import { createTestClient } from './testClient';

/**
 * The id stands both outside and inside the serialized receipt, because the server compares the
 * two.
 */
const receipt = (id: string, productId: string, promotion_ids: string[] = []) => ({
  receipt_type: 'google_play_store',
  receipt_transaction_id: id,
  receipt_detail: { transactionReceipt: JSON.stringify({ orderId: id, productId }) },
  promotion_ids,
});

async function start(account = LOCAL_ACCOUNTS[0]) {
  const server = createTestClient();
  const user = await server.signIn(account);
  const keps = async () =>
    (await user.request('GET', '/user/point?currency_code=kep')).body.item.current_amount as number;
  // Asked anew on each call, so a promotion that has ended is missing from the next answer.
  const packs = async (channels = 'android_app') =>
    (await user.request('GET', `/v1/products?channels=${channels}`)).body.items;
  return { ...server, ...user, keps, packs, before: await keps() };
}

test('a purchase is credited once, with its bonus, and ends the welcome offer', async () => {
  const { request, keps, packs, before, signIn } = await start();
  const pack = (await packs())[1];
  expect(pack).toMatchObject({ name: '520', best_promotion: { code: 'first_purchase_bonus' } });
  // No promotion has the id `made-up`: it is passed over and does not spoil the purchase.
  const purchase = receipt('one', pack.store_product_id, [pack.best_promotion.id, 'made-up']);
  const { body } = await request('POST', '/store/purchase', purchase);
  expect(body).toEqual({ success: true, item: { product_point_amount: 600 } });

  const friend = await signIn(LOCAL_ACCOUNTS[1]);
  // The buyer and a friend both repeat the receipt. Transactions are recorded without regard to
  // the user, so both meet the 409.
  for (const user of [{ request }, friend]) {
    const again = await user.request('POST', '/store/purchase', purchase);
    expect(again).toMatchObject({ status: 409, body: { err_code: 'ALREADY_PROCESSED' } });
  }
  expect(await keps()).toBe(before + 600);
  expect((await packs())[1].best_promotion).toBeUndefined();
});

test('the smallest pack brings tickets while there is a game to play', async () => {
  const { request, packs, state } = await start();
  const tickets = async () =>
    (await request('GET', '/user/point?currency_code=event_ticket')).body.item.current_amount;
  const before = await tickets();
  const bonus = (await packs())[0].best_promotion.id;
  // This bonus is paid in tickets, so the answer counts 100 keps and the 9 tickets show in their
  // own balance.
  const { body } = await request('POST', '/store/purchase', receipt('one', 'keps_100', [bonus]));
  expect(body.item).toEqual({ product_point_amount: 100 });
  expect(await tickets()).toBe(before + 9);
  state.season.is_on = false;
  expect((await packs())[0].best_promotion).toBeUndefined();
});

test('a receipt that is about something else is not accepted, and may be sent again', async () => {
  const { request, keps, before } = await start();
  // Inside, the receipt is about `two`; outside it claims `three`. The second body agrees with
  // itself but names a product that is not sold.
  const forged = { ...receipt('two', 'keps_4100'), receipt_transaction_id: 'three' };
  for (const body of [forged, receipt('three', 'gold')]) {
    expect((await request('POST', '/store/purchase', body)).body.success).toBe(false);
  }
  expect(await keps()).toBe(before);
  // Neither refusal was recorded under `three`, so a proper receipt with that id still goes
  // through.
  expect((await request('POST', '/store/purchase', receipt('three', 'keps_100'))).status).toBe(200);
});

test('an order by card is paid once the bank has answered, and is nobody else’s', async () => {
  const { request, keps, packs, before, state, signIn } = await start();
  const pack = (await packs('android_app,web'))[4];
  const order = async (card_number: string) =>
    request('POST', '/purchases', {
      price_id: pack.id,
      card_number,
      promotion_ids: [pack.best_promotion.id],
    });
  // A card that the server does not know is declined at once, with no order. The one ending in
  // 0341 gets an order that fails later.
  expect((await order('4000 0000 0000 0002')).status).toBe(402);
  const paid = (await order('4242 4242 4242 4242')).body.item.order_number;
  const failed = (await order('4000 0000 0000 0341')).body.item.order_number;
  const statusOf = async (number: string) =>
    (await request('GET', `/purchases/${number}`)).body.item.status;
  expect([await statusOf(paid), await keps()]).toEqual(['pending', before]);

  // Five seconds are more than the bank's three, so both orders are due without any real waiting.
  state.clock.shift_ms += 5000;
  expect([await statusOf(paid), await statusOf(failed)]).toEqual(['paid', 'failed']);
  // The paid order brings 4100 and a bonus of 500, and the failed one adds nothing.
  expect(await keps()).toBe(before + 4100 + 500);
  const stranger = await signIn(LOCAL_ACCOUNTS[1]);
  expect((await stranger.request('GET', `/purchases/${paid}`)).status).toBe(404);
});
