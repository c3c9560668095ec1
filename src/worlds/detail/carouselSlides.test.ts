/*
 * Pins which slides the carousel gets and in what order, with and without a short film, and with a
 * poster alone.
 */
import type { MediaProfile } from '@/core/records';

import { carouselSlides } from './carouselSlides';

/**
 * The image stands before the video, so the expected order cannot come from the input order.
 */
const profiles: MediaProfile[] = [
  { id: '1', url: 'https://m/one.webp', type: 'image' },
  { id: '2', url: 'https://m/two.webm', type: 'video' },
];
/**
 * Flattens each slide to its kind and file name, so one list checks both order and kind.
 */
const urlsOf = (media: Parameters<typeof carouselSlides>[0]) =>
  carouselSlides(media).map(({ kind, url }) => `${kind} ${url.replace('https://m/', '')}`);

test('films come first, then the poster, then pictures; the short film replaces the others', () => {
  const posterUrl = 'https://m/poster.webp';
  expect(urlsOf({ profiles, posterUrl })).toEqual([
    'video two.webm',
    'picture poster.webp',
    'picture one.webp',
  ]);
  expect(urlsOf({ profiles, posterUrl, shortformVideoUrl: 'https://m/short.webm' })).toEqual([
    'short-form short.webm',
    'picture poster.webp',
    'picture one.webp',
  ]);
  expect(urlsOf({ profiles: [], posterUrl })).toEqual(['picture poster.webp']);
});
