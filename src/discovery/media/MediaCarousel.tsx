import { useState } from 'react';

import type { Size } from '@/design/frames/useMeasuredSize';

import { Picture } from './Picture';
import { Slides } from './Slides';

interface MediaCarouselProps {
  urls: string[];
  size: Size;
  /** Out of sight it keeps to the picture in front. */
  isViewable: boolean;
  /** Turns its pages by itself. */
  isAutomatic: boolean;
  hasMarkers: boolean;
  coveredFoot?: number;
  canSwipe: boolean;
}

/** A chat's pictures side by side. */
export function MediaCarousel({
  urls,
  size,
  isViewable,
  isAutomatic,
  ...rest
}: MediaCarouselProps) {
  const [page, setPage] = useState(0);
  return (
    <Slides
      {...rest}
      width={size.width}
      count={urls.length}
      page={page}
      onPageSelected={setPage}
      renderSlide={(index) => <Picture url={urls[index] ?? ''} size={size} />}
      isOnlyPageDrawn={!isViewable}
      isAutomatic={isAutomatic && isViewable}
    />
  );
}
