/*
 * Takes an order for pictures from the form to the server: it checks the fields, then the price
 * against the balance, and only then creates the transaction. On success it puts the answer and
 * its id into the query cache, where the screens that follow the generation find them, and calls
 * onStarted last. A user who can't pay is led to the shop, whether that shows before the request
 * or in the server's refusal.
 */
import { useQueryClient } from '@tanstack/react-query';

import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { useAuthMe } from '@/core/auth/authQueries';
import { useTranslation } from '@/core/i18n/useTranslation';
import { markHere } from '@/core/navigation/here';
import { failureOf } from '@/core/network/failure';
import { logFailure } from '@/core/network/logFailure';
import { useAppSyncStatus } from '@/core/sync/syncQueries';
import { useOneAtATime } from '@/core/useOneAtATime';
import { showToast } from '@/design/toasts/toast';
import { refreshBalances, usePoint } from '@/wallet/pointQueries';
import { openShopNavigator } from '@/wallet/upsell/shopNavigator';

import { generationKeys, useCreateTransaction } from './generationQueries';
import type { GenerationInput, ImageStyle, ImageUsageType } from './generationRecords';

interface GenerateOptions {
  usage: ImageUsageType;
  input: GenerationInput;
  style: ImageStyle | null;
  onStarted: () => void;
}

/**
 * Waits for a fetch already under way instead of cancelling it and starting another.
 */
const JOINED = { cancelRefetch: false };

/** Orders pictures, if the user can pay for them. */
export function useGenerate({ usage, input, style, onStarted }: GenerateOptions) {
  const { t } = useTranslation();
  const queryClient = useQueryClient();
  const { mutateAsync: create } = useCreateTransaction();
  const isFree = useAuthMe().data?.is_free ?? false;
  const sync = useAppSyncStatus();
  const point = usePoint();
  // Undefined means that the data is not loaded, while loaded data without a price gives 0. The
  // difference matters: 0 lets the order through, undefined stops it.
  const costOf = ({ data }: Pick<typeof sync, 'data'>) =>
    data && (data.config?.media_generation_image_cost ?? 0);

  // Cached values are used first, and a fetch is made only when there is none. A cost of 0 is a
  // known cost and causes no fetch.
  const loadCost = async () => costOf(sync) ?? costOf(await sync.refetch(JOINED));
  const loadBalance = async () =>
    (point.data ?? (await point.refetch(JOINED)).data)?.item.current_amount;

  /** Unknown as long as the price or the balance can't be had. */
  async function canPay(): Promise<boolean | undefined> {
    // Both are loaded side by side. A balance of 30 covers a cost of 30; is_free lifts the
    // comparison, but not the need for both values to be known.
    const [cost, balance] = await Promise.all([loadCost(), loadBalance()]);
    return cost === undefined || balance === undefined ? undefined : isFree || balance >= cost;
  }

  // Nothing is sent without a style or with a prompt of blanks alone; the background may stay
  // empty.
  const { run, isRunning } = useOneAtATime(async () => {
    if (input.prompt.trim() === '' || !style) {
      showToast({ type: 'customErrorToast', text1: t('common.fillRequiredFields') });
      return;
    }
    // Taken before the first await, so that what follows can be tied to where the user was when
    // the order began.
    const here = markHere();
    const isPayable = await canPay();
    // Only a definite false leads to the shop. An unknown result ends the attempt without it,
    // since the user may well have enough.
    if (isPayable === false) here.ifStill(openShopNavigator);
    if (!isPayable) return;
    try {
      const { item } = await create({ ...input, style, usage_type: usage });
      // The cache is filled before onStarted runs, so whatever it opens finds the transaction and
      // the followed id in place.
      here.ifSameUser(() => {
        refreshBalances();
        queryClient.setQueryData(generationKeys.transaction(item.id), { item });
        queryClient.setQueryData<string[]>(generationKeys.followed(usage), (ids = []) => [
          ...ids,
          item.id,
        ]);
        StatisticsFactory.getInstance().logEvent({
          event: STATISTICS_EVENTS.TAP_MEDIA_GENERATE,
          properties: { entryPoint: usage },
        });
        onStarted();
      });
    } catch (error) {
      logFailure('Pictures could not be ordered', error);
      // The balance can have changed since the check above, so the server's own refusal for lack
      // of payment leads to the shop too.
      if (failureOf(error).kind === 'unpaid') here.ifStill(openShopNavigator);
    }
  });

  return { generate: run, isStarting: isRunning, cost: costOf(sync) };
}
