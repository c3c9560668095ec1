import { CONSTANTS } from '@/core/constants';
import { settings } from '@/settings';

import { isLinkKind, linkKinds, type LinkTarget } from './linkTargets';

const { linkHost } = settings.singular;

export const isAppLink = (link: string) => link.startsWith(CONSTANTS.APP_SCHEME);
export const isShortLink = (link: string) => linkHost !== '' && link.includes(linkHost);

function parseUrl(link: string): URL | undefined {
  try {
    return new URL(link);
  } catch {
    return undefined;
  }
}

export const splitValues = (passthrough: string) =>
  passthrough
    .split(',')
    .map((value) => value.trim())
    .filter((value) => value !== '');

/** The value is empty when the link names its target but not which one. */
export function readAppLink(link: string): LinkTarget | undefined {
  const url = parseUrl(link);
  if (!url || !isLinkKind(url.host)) return undefined;
  return {
    kind: url.host,
    value: url.searchParams.get(linkKinds[url.host].parameter) ?? '',
  };
}

/** A link to our support may name the dialogue that it wants. */
export function readHelpLink(link: string): { id?: string } | undefined {
  const url = isAppLink(link) ? parseUrl(link) : undefined;
  if (url?.host !== 'help') return undefined;
  return { id: url.searchParams.get('id')?.trim() || undefined };
}

/** A short link wraps the app link of its target; the id travels beside it. */
export function parseSngLinkUrl(link: string): { path: string; paramValue: string } | undefined {
  const query = parseUrl(link)?.searchParams;
  const wrapped = query?.get('_dl');
  if (!query || !wrapped) return undefined;
  try {
    return {
      path: decodeURIComponent(wrapped).replace(CONSTANTS.APP_SCHEME, ''),
      paramValue: splitValues(query.get('_p') ?? '')[0] ?? '',
    };
  } catch {
    return undefined; // not percent-encoded text
  }
}

export function readShortLink(link: string): LinkTarget | undefined {
  const { path = '', paramValue = '' } = parseSngLinkUrl(link) ?? {};
  return isLinkKind(path) && paramValue !== '' ? { kind: path, value: paramValue } : undefined;
}
