/*
 * Reads the price and provider from the route and fetches the access token once on mount. Nothing
 * is rendered until the token arrives, because the checkout can't be configured without it.
 */
import { useLocalSearchParams } from 'expo-router';
import { useEffect, useState } from 'react';

import { getAccessToken } from '@/core/auth/session';

import { StripeWebView } from './StripeWebView';

export function ShopStripePage() {
  const { priceId = '', provider = '' } = useLocalSearchParams<{
    priceId?: string;
    provider?: string;
  }>();
  const [token, setToken] = useState<string | null>(null);
  useEffect(() => void getAccessToken().then(setToken), []);

  return token && <StripeWebView priceId={priceId} provider={provider} token={token} />;
}
