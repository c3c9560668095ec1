import type { SetPageLanguage } from './types';

/** Screen readers choose their voice by it, and the browser the shape of some letters. */
export const setPageLanguage: SetPageLanguage = (language) => {
  const { document } = globalThis as { document?: Document };
  if (document) document.documentElement.lang = language;
};
