import { mediaUrl } from '@/core/network/mediaUrl';
import type { MediaProfile } from '@/core/records';
import { ProfileImgLoadingComponent } from '@/design/images/ProfileImgLoadingComponent';
import { Skeleton } from '@/design/images/Skeleton';

interface CallPictureProps {
  /** Of the character; absent while they load. */
  profiles?: MediaProfile[];
  size: number;
}

/** The face of whom one calls. */
export function CallPicture({ profiles, size }: CallPictureProps) {
  const path = profiles?.[0]?.url;
  if (!path) return <Skeleton width={size} height={size} borderRadius={size / 2} />;
  return (
    <ProfileImgLoadingComponent size={size} url={mediaUrl(path, { width: size, height: size })} />
  );
}
