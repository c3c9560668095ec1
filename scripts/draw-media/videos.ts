/*
 * Lists the films to make: each pairs the first picture of a chat with a tune. The list is built
 * when the module loads, so a chat without a picture stops any script that imports it, before
 * anything is drawn.
 */
import type { Picture } from '../../server/drawing/pictureRecords';
import { singlePictures } from '../../server/seed/pictures/singles';
import type { Tune } from './soundtrack';

export interface Video {
  chatId: string;
  picture: Picture;
  seconds: number;
  tune: Tune;
}

/**
 * The chords share the 8 seconds evenly, so two of them last 4 seconds each. The frequencies of
 * one chord are also plucked in the order given here.
 */
const film = (chatId: string, air: Tune['air'], ...chords: number[][]): Video => ({
  chatId,
  picture: firstPicture(chatId),
  seconds: 8,
  tune: { chords, air },
});

/**
 * Throws instead of returning nothing, so callers can use the result unchecked.
 */
export function firstPicture(chatId: string): Picture {
  const picture = singlePictures[chatId]?.[0];
  if (!picture) throw new Error(`${chatId} has no picture to film`);
  return picture;
}

export const VIDEOS: Video[] = [
  film('maren-voss', 'waves', [146.8, 220, 293.7, 349.2], [116.5, 174.6, 233.1, 349.2]),
  film('orla-seven', 'hum', [110, 164.8, 246.9, 370], [98, 146.8, 246.9, 329.6]),
  film('lucien-marrow', 'street', [130.8, 196, 233.1, 311.1], [103.8, 155.6, 233.1, 261.6]),
  film('jiho-baek', 'hum', [123.5, 185, 246.9, 311.1], [110, 164.8, 220, 277.2]),
  film('sethrax', 'hum', [87.3, 130.8, 174.6, 207.7], [98, 146.8, 196, 233.1]),
  film('malachar', 'hum', [73.4, 110, 146.8, 174.6], [77.8, 116.5, 155.6, 185]),
  film('wren-ashdown', 'leaves', [130.8, 196, 261.6, 329.6], [146.8, 220, 293.7, 370]),
  film('june-okonjo', 'street', [174.6, 261.6, 329.6, 440], [196, 246.9, 293.7, 392]),
];
