/*
 * Renders Media with empty stubs for pictures and videos and reads from their props which files
 * would be shown and which would play.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { FillingPicture } from '@/platform/picture';
import { Video } from '@/platform/video';

import { Media } from './Media';

jest.mock('@/platform/video', () => ({ Video: () => null }));
jest.mock('@/platform/picture', () => ({ FillingPicture: () => null }));

// Keeps the timers of placeholders and carousels from firing during a test.
jest.useFakeTimers();

const picture = (name: string) => ({ id: name, type: 'image' as const, url: `/${name}.webp` });
const video = { id: 'v', type: 'video' as const, url: '/clip.webm' };
const promos = [{ type: 'video' as const, url: '/promo.webm', subtitles: [] }];
const two = [picture('a'), picture('b')];

// A video's own file also appears among the pictures, as the still beneath it; a preview without a
// poster uses the first picture.
test.each([
  ['one picture', { profiles: [picture('a')], promos }, false, ['a.webp'], []],
  ['several pictures', { profiles: two }, false, ['a.webp', 'b.webp'], []],
  ['a video among pictures', { profiles: [...two, video] }, false, ['clip.webm'], ['clip.webm']],
  ['a preview', { profiles: two, promos }, true, ['a.webp'], ['promo.webm']],
  ['a preview that does not exist', { profiles: two }, true, ['a.webp', 'b.webp'], []],
  ['nothing', undefined, false, [], []],
])('%s', (_, chatMedia, previewLoop, pictures, videos) => {
  render(<Media chatMedia={chatMedia} previewLoop={previewLoop} isViewable />);
  // Media draws nothing before its box is measured, so the layout has to be sent by hand.
  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { width: 400, height: 800 } } });

  // Drops folders and query: "/x/a.webp?w=400" gives "a.webp".
  const fileOf = (url: unknown) => /[^/]+\.\w+(?=\?|$)/.exec(String(url))?.[0];
  const shown = screen.UNSAFE_queryAllByType(FillingPicture).map(({ props }) => fileOf(props.url));
  const playing = screen.UNSAFE_queryAllByType(Video).map(({ props }) => fileOf(props.url));
  expect([shown, playing]).toEqual([pictures, videos]);
});
