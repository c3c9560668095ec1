import { mediaUrl } from '@/core/network/mediaUrl';
import { ProfileImgLoadingComponent } from '@/design/images/ProfileImgLoadingComponent';

import { CreatorNoneProfileImage } from './CreatorNoneProfileImage';

interface CreatorPictureProps {
  /** A path of the media server. */
  url?: string;
  /** Whose first letter stands in for a missing picture. */
  name: string;
  size: number;
}

/** The round picture of a person. */
export function CreatorPicture({ url, name, size }: CreatorPictureProps) {
  if (!url) return <CreatorNoneProfileImage name={name} size={size} fontSize={size * 0.4} />;
  return (
    <ProfileImgLoadingComponent size={size} url={mediaUrl(url, { width: size, height: size })} />
  );
}
