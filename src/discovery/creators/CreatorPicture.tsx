import { mediaUrl } from '@/core/network/mediaUrl';
import { ProfileImgLoadingComponent } from '@/design/images/ProfileImgLoadingComponent';
import { CreatorNoneProfileImage } from '@/profiles/creators/CreatorNoneProfileImage';
import type { CreatorListItem } from '@/profiles/creators/creatorRecords';

interface CreatorPictureProps {
  creator: Pick<CreatorListItem, 'media' | 'nickname'>;
  size: number;
  /** Of the letter that stands in for a missing picture. */
  fontSize: number;
}

export function CreatorPicture({ creator, size, fontSize }: CreatorPictureProps) {
  const url = creator.media?.profile?.url;
  return url ? (
    <ProfileImgLoadingComponent size={size} url={mediaUrl(url, { width: size, height: size })} />
  ) : (
    <CreatorNoneProfileImage name={creator.nickname} size={size} fontSize={fontSize} />
  );
}
