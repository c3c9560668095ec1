import type { SetPageLanguage } from './types';

/** Android asks each text for its language. */
export const setPageLanguage: SetPageLanguage = () => undefined;
