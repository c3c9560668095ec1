/** Tells the system around the app in which language its texts are. */
export type SetPageLanguage = (language: string) => void;
