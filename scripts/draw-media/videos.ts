import type { Picture } from '../../server/drawing/pictureRecords';
import { singlePictures } from '../../server/seed/pictures/singles';
import type { Tune } from './soundtrack';

export interface Video {
  chatId: string;
  picture: Picture;
  seconds: number;
  tune: Tune;
}

export function firstPicture(chatId: string): Picture {
  const picture = singlePictures[chatId]?.[0];
  if (!picture) throw new Error(`${chatId} has no picture to film`);
  return picture;
}

export const VIDEOS: Video[] = [
  {
    chatId: 'maren-voss',
    picture: firstPicture('maren-voss'),
    seconds: 8,
    tune: {
      chords: [
        [146.8, 220, 293.7, 349.2],
        [116.5, 174.6, 233.1, 349.2],
      ],
      air: 'waves',
    },
  },
  {
    chatId: 'orla-seven',
    picture: firstPicture('orla-seven'),
    seconds: 8,
    tune: {
      chords: [
        [110, 164.8, 246.9, 370],
        [98, 146.8, 246.9, 329.6],
      ],
      air: 'hum',
    },
  },
  {
    chatId: 'lucien-marrow',
    picture: firstPicture('lucien-marrow'),
    seconds: 8,
    tune: {
      chords: [
        [130.8, 196, 233.1, 311.1],
        [103.8, 155.6, 233.1, 261.6],
      ],
      air: 'street',
    },
  },
];
