import { authKeys } from '@/core/auth/authQueries';
import type { AuthMeUser } from '@/core/auth/authRecords';
import { queryClient } from '@/core/network/queryClient';

import { CurrencyCode } from './currencyRecords';
import { PointApi } from './PointApi';
import { pointKeys } from './pointQueries';

/** Whether the user's keps are enough. Asks the server for the balance unless it is known. */
export async function canPay(price: number): Promise<boolean> {
  const isFree = queryClient.getQueryData<AuthMeUser>(authKeys.userInfo)?.is_free;
  if (price === 0 || isFree) return true;
  const { item } = await queryClient.fetchQuery({
    queryKey: pointKeys.point(CurrencyCode.KEP, false),
    queryFn: () => PointApi.getPoints(CurrencyCode.KEP, false),
  });
  return item.current_amount >= price;
}
