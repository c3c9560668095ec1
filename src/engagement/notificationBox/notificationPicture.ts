import { mediaUrl } from '@/core/network/mediaUrl';

/** Pictures from elsewhere come as they are; ours at the size that they are shown. */
export const notificationPicture = (url: string, size: number): string =>
  url.startsWith('http') ? url : mediaUrl(url, { width: size, height: size });
