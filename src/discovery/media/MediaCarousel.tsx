import { useState } from 'react';

import { Picture } from './Picture';
import { Slides } from './Slides';

interface MediaCarouselProps {
  urls: string[];
  width: number;
  /** Out of sight it keeps to the picture in front. */
  isViewable: boolean;
  /** Turns its pages by itself. */
  isAutomatic: boolean;
  hasMarkers: boolean;
  canSwipe: boolean;
}

/** A chat's pictures side by side. */
export function MediaCarousel({ urls, isViewable, isAutomatic, ...rest }: MediaCarouselProps) {
  const [page, setPage] = useState(0);
  return (
    <Slides
      {...rest}
      count={urls.length}
      page={page}
      onPageSelected={setPage}
      renderSlide={(index) => <Picture url={urls[index] ?? ''} />}
      isOnlyPageDrawn={!isViewable}
      isAutomatic={isAutomatic && isViewable}
    />
  );
}
