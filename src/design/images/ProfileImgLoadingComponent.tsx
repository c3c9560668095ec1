/*
 * Narrows `ImageLoading` to four props; with no `borderRadius` passed, its default makes the
 * circle.
 */
import { ImageLoading, type ImageLoadingProps } from './ImageLoading';

type ProfileImgLoadingProps = Pick<ImageLoadingProps, 'size' | 'url' | 'style' | 'setIsLoaded'>;

/** A round profile picture. */
export function ProfileImgLoadingComponent(props: ProfileImgLoadingProps) {
  return <ImageLoading {...props} />;
}
