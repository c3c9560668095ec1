/*
 * Ties a view's upward movement to a list's scroll position with a browser animation that runs on
 * scrolling instead of time. No script runs for each scroll event.
 */
import type { ScrollLink } from './types';

/** Not in every browser, and not yet in TypeScript's list of what browsers have. */
interface TimelineWindow {
  ScrollTimeline?: new (options: { source: Element }) => AnimationTimeline;
}

export const scrollLink: ScrollLink = {
  attach(view, list, distance) {
    const { ScrollTimeline } = globalThis as TimelineWindow;
    const source = list.getScrollableNode();
    // Without the feature or a real element the view stays put, and the caller still gets a
    // function to call.
    if (!ScrollTimeline || !(source instanceof Element)) return () => undefined;
    const options = {
      timeline: new ScrollTimeline({ source }),
      fill: 'both',
      rangeStart: '0px',
      rangeEnd: `${distance}px`,
    } as KeyframeAnimationOptions;
    // With a distance of 300, scrolling 150 pixels moves the view up 150; from 300 on, `fill`
    // holds it at -300.
    const transform = ['translateY(0)', `translateY(${-distance}px)`];
    const animation = (view as unknown as Element).animate({ transform }, options);
    return () => animation.cancel();
  },
};
