/*
 * Turns a world's media into slides and shows them in a pager filling the parent. carouselSlides
 * decides which slides there are and their order; this component keeps the current page and draws
 * a picture or a video player for each index asked for. Short-form films also get a press layer
 * that tells a tap from a swipe by how far the pointer moved.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { MediaProfile } from '@/core/records';
import { Touchable } from '@/design/controls/Touchable';
import { useMeasuredSize } from '@/design/frames/useMeasuredSize';
import { Picture } from '@/discovery/media/Picture';
import { Slides } from '@/discovery/media/Slides';
import { VideoPlayer } from '@/discovery/media/VideoPlayer';

import { carouselSlides } from './carouselSlides';

interface WorldDetailMediaCarouselProps {
  posterUrl?: string;
  profiles: readonly MediaProfile[];
  shortformVideoUrl?: string;
  /**
   * Without it, a short-form film still plays but gets no press layer.
   */
  onPressShortform?: () => void;
  /** So much of the foot lies under something else. */
  coveredFoot: number;
}

/** In pixels; a tap moves less. */
const SWIPE = 10;

/** A world's pictures and films, one at a time. */
export function WorldDetailMediaCarousel({
  onPressShortform,
  coveredFoot,
  ...media
}: WorldDetailMediaCarouselProps) {
  const slides = carouselSlides(media);
  // The first picture among the slides is the poster of the films too; with no pictures it is
  // undefined.
  const still = slides.find(({ kind }) => kind === 'picture')?.url;
  const [page, setPage] = useState(0);
  // Empty until the first layout; the pager waits for it because it needs a width in pixels.
  const [size, measure] = useMeasuredSize();
  // A ref, since remembering where a press began needs no new render.
  const pressedAt = useRef(0);
  return (
    <View style={StyleSheet.absoluteFill} onLayout={measure}>
      {size && (
        <Slides
          width={size.width}
          count={slides.length}
          page={page}
          onPageSelected={setPage}
          coveredFoot={coveredFoot}
          renderSlide={(index) => {
            const slide = slides[index];
            // An index past the end draws nothing, for instance when the media shrink while a
            // later page is open.
            if (!slide) return null;
            if (slide.kind === 'picture') return <Picture url={slide.url} />;
            return (
              <>
                <VideoPlayer
                  videoUrl={slide.url}
                  posterUrl={still}
                  isViewable={index === page}
                  style={StyleSheet.absoluteFill}
                />
                {slide.kind === 'short-form' && onPressShortform && (
                  <Touchable
                    testID="world-short-form"
                    onPressIn={({ nativeEvent }) => (pressedAt.current = nativeEvent.pageX)}
                    // A mouse that swipes ends with a click.
                    onPress={({ nativeEvent }) => {
                      // Pressed at 200 and released at 206 is a move of 6, so the film opens;
                      // released at 120 it is 80, a swipe, and nothing opens. Exactly 10 still
                      // counts as a tap.
                      const isSwipe = Math.abs(nativeEvent.pageX - pressedAt.current) > SWIPE;
                      if (!isSwipe) onPressShortform();
                    }}
                    style={StyleSheet.absoluteFill}
                  />
                )}
              </>
            );
          }}
        />
      )}
    </View>
  );
}
