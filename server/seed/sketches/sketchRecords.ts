import type { Gender } from '@/core/records';

import type {
  Extra,
  Garment,
  HairColour,
  HairStyle,
  Look,
  Mood,
  Scene,
  Skin,
} from '../../drawing/pictureRecords';

/** A character in a few lines: enough to be found, to open a conversation and to answer from. */
export interface Sketch {
  id: string;
  /** The creator's handle. */
  by: string;
  name: string;
  title: string;
  biography: string;
  /** Its paragraphs stand apart by line breaks; the last one asks something. */
  opening: string;
  tags: string[];
  gender: Gender;
  age: number;
  job: string;
  nature: string;
  likes: string;
  lines: [string, string];
  questions: [string, string];
  /** What the user could say first. */
  first: [string, string, string];
  look: [
    skin: Skin,
    build: Look['build'],
    eyes: string,
    hair: HairStyle,
    hairColour: HairColour,
    mood: Mood,
    wears: Garment,
    colour: string,
    accent: string,
    scene: Scene,
    ...extras: Extra[],
  ];
}
