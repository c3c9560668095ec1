import { PixelRatio } from 'react-native';

import { settings } from '@/settings';

/** The address of a stored file, or of a picture at the size (in layout points) it is shown. */
export function mediaUrl(path: string, size?: { width: number; height?: number }): string {
  const url = /^https?:/.test(path) ? path : `${settings.mediaUrl}/${path.replace(/^\/+/, '')}`;
  if (!size) return url;
  const pixels = (points: number) => Math.round(PixelRatio.getPixelSizeForLayoutSize(points));
  const height = size.height === undefined ? '' : `&h=${pixels(size.height)}`;
  return `${url}?w=${pixels(size.width)}${height}`;
}
