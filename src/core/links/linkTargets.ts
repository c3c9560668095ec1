import { SCREENS } from '@/core/navigation/screens';

/** What a link can open: the host of an app link, and the parameter that carries its value. */
export const DeeplinkPath = {
  CREATOR: 'creator',
  WORLD_DETAIL: 'world-detail',
  STORY: 'story',
} as const;
export type LinkKind = (typeof DeeplinkPath)[keyof typeof DeeplinkPath];

export interface LinkTarget {
  kind: LinkKind;
  value: string;
}

/** Where a target waits on the device until someone is signed in. */
export const SINGULAR_STORAGE_KEY = {
  /** A referral code. */
  DDL: 'singularDDL',
  CREATOR_HANDLE: 'singularCreatorHandle',
  CHAT_ID: 'singularChatId',
  STORY_ID: 'singularStoryId',
  /** A dialogue of the customer chat. */
  HELP: 'singularHelp',
} as const;

/** Stored in place of an id for a help link without one. */
export const HELP_NO_ID_SENTINEL = '__show_messenger__';

interface Kind {
  parameter: string;
  storageKey: string;
  href: (value: string) => { pathname: string; params: Record<string, string> };
}

export const linkKinds: Record<LinkKind, Kind> = {
  creator: {
    parameter: 'handle',
    storageKey: SINGULAR_STORAGE_KEY.CREATOR_HANDLE,
    href: (handle) => ({ pathname: SCREENS.CREATOR_DETAIL, params: { handle } }),
  },
  'world-detail': {
    parameter: 'chatId',
    storageKey: SINGULAR_STORAGE_KEY.CHAT_ID,
    href: (chatId) => ({ pathname: SCREENS.WORLD_DETAIL, params: { chatId, from: 'deeplink' } }),
  },
  story: {
    parameter: 'storyId',
    storageKey: SINGULAR_STORAGE_KEY.STORY_ID,
    href: (storyId) => ({ pathname: SCREENS.STORY_VIEW, params: { storyId } }),
  },
};

export function isLinkKind(host: string): host is LinkKind {
  return Object.hasOwn(linkKinds, host);
}
