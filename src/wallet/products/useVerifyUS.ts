import { useEffect, useState } from 'react';

import { knownLocation } from '@/core/network/geoApi';

/** People in the United States may also pay by card. */
export async function isInUS(): Promise<boolean> {
  return (await knownLocation())?.country === 'US';
}

/** Nothing until it is known. */
export function useVerifyUS(): boolean | undefined {
  const [isUS, setIsUS] = useState<boolean>();
  useEffect(() => void isInUS().then(setIsUS), []);
  return isUS;
}
