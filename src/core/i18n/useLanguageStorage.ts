/*
 * Gives a component the stored language code and a way to overwrite it, without touching the texts
 * on screen. English stands in until the read ends, so callers should look at isLoading before
 * they trust the value.
 */
import { useEffect, useState } from 'react';

import { STORAGE_KEYS } from '@/core/constants';
import { deviceStore } from '@/platform/deviceStore';

import { DEFAULT_UI_LANGUAGE } from './languages';
import { getAppLanguage } from './storedLanguage';

/** The language kept on the device. Changing it here takes effect at the next start. */
export function useLanguageStorage() {
  const [language, setLanguage] = useState(DEFAULT_UI_LANGUAGE);
  const [isLoading, setIsLoading] = useState(true);

  useEffect(() => {
    let isMounted = true;
    void getAppLanguage().then((stored) => {
      if (!isMounted) return;
      if (stored) setLanguage(stored);
      // Reached after a failed read too, since getAppLanguage turns errors into null.
      setIsLoading(false);
    });
    return () => {
      isMounted = false;
    };
  }, []);

  const changeLanguage = async (code: string) => {
    try {
      await deviceStore.setItem(STORAGE_KEYS.APP_LANGUAGE, code);
      // Follows the write, so a failed one leaves the old language showing.
      setLanguage(code);
    } catch (error) {
      console.error('Failed to save language:', error);
    }
  };

  return { language, changeLanguage, isLoading };
}
