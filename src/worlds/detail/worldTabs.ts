/** The tabs of a world's page, as they stand in an address. */
export const TabType = { DETAILS: 'details', STORIES: 'stories', COMMENTS: 'comments' } as const;
export type TabType = (typeof TabType)[keyof typeof TabType];

export const isTabType = (text: string | undefined): text is TabType =>
  Object.values<string | undefined>(TabType).includes(text);
