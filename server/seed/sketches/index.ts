/*
 * Turns the short sketches of four groups into full seed chats and into one picture each. The
 * groups are first merged into a single list by relative position, so a group of four sits at 0,
 * 0.25, 0.5 and 0.75, and ties keep the order in which the groups are named. Both exports run over
 * that merged list, and the index in it decides the popularity figures, the dates and the tilt of
 * the pictures. Adding or moving a sketch can therefore change those values for others too.
 */
import type { Picture } from '../../drawing/pictureRecords';
import type { SeedChat } from '../seedRecords';
import { days } from './days';
import { hearts } from './hearts';
import { shadows } from './shadows';
import type { Sketch } from './sketchRecords';
import { wonders } from './wonders';

/** In turns, so that no list shows one kind after the other. */
const sketches: Sketch[] = [hearts, wonders, shadows, days]
  .flatMap((group) => group.map((sketch, index) => ({ sketch, place: index / group.length })))
  .sort((a, b) => a.place - b.place)
  .map(({ sketch }) => sketch);

const DAY = 86_400_000;
/**
 * A fixed moment instead of the current time, so that the creation dates are the same at each
 * start. It is also the latest date that popularity can give.
 */
const NEWEST = Date.parse('2026-11-28T18:00:00.000Z');

/** Counts that differ in every order, the same at each start. */
function popularity(index: number) {
  // 37 is prime and no factor is a multiple of it, so indexes 0 to 36 each get a different
  // remainder; index 37 repeats index 0. The result lies from 0 up to, but not including, 1.
  const spread = (factor: number) => ((index * factor) % 37) / 37;
  // Squaring pushes most values towards the low end, leaving a few very popular chats. Index 1 has
  // a spread of 17/37 for likes, squared about 0.211, which gives 900 + 9711 = 10611. Its date
  // lies 29 * 16 = 464 days before NEWEST, and the furthest possible is 36 * 16 = 576 days.
  return {
    likes: 900 + Math.round(spread(17) ** 2 * 46_000),
    conversations: 1200 + Math.round(spread(11) ** 2 * 58_000),
    messages: 21_000 + Math.round(spread(23) ** 2 * 2_600_000),
    created_at: new Date(NEWEST - ((index * 29) % 37) * 16 * DAY).toISOString(),
  };
}

/**
 * The chat and its only character share the sketch's id. The first line of the opening, stripped
 * of asterisks and double quotes, serves as the intro, while first_message keeps all the lines
 * with their marks. The sketch's likes are text and go to kinks; the numeric likes come from
 * popularity.
 */
function toSeed(sketch: Sketch, index: number): SeedChat {
  const { id, by, name, title, biography, opening, tags, first, lines, questions } = sketch;
  const { gender, age, job, nature, likes } = sketch;
  const [scene = ''] = opening.split('\n');
  return {
    id,
    creator: by,
    name,
    sub_title: title,
    biography,
    intro: scene.replace(/[*"]/g, ''),
    first_message: opening.split('\n'),
    tags,
    characters: [
      {
        id,
        name,
        gender,
        age,
        job,
        biography,
        description: nature,
        kinks: likes,
        tags: tags.slice(0, 3),
        voice: { gestures: [], lines, questions },
      },
    ],
    suggestions: first.map((message, row) => ({
      purpose: ['playful', 'curious', 'bold'][row] ?? 'warm',
      message,
    })),
    ...popularity(index),
  };
}

/**
 * The map index is passed on as the second argument of toSeed and feeds popularity.
 */
export const sketchedChats: SeedChat[] = sketches.map(toSeed);

export const sketchPictures: Record<string, Picture[]> = Object.fromEntries(
  sketches.map(({ id, look, gender }, index) => {
    // The look is read by position, so this order must match the tuple in Sketch. Whatever follows
    // the scene lands in extras, which is empty if nothing does.
    const [skin, build, eyes, style, hairColour, mood, kind, colour, accent, scene, ...extras] =
      look;
    // Holds the age in years, not a flag. Ages 55 to 65 give 'mature' and 66 to 119 give 'old';
    // below 55 and from 120 on, no age is set on the look.
    const isOld = sketches[index]?.age ?? 0;
    // Tilt runs from -5 to 5 and turn from -0.5 to 0.5 in whole steps, repeating after eleven
    // pictures. Index 0 gives -5 and -0.5, index 1 gives 0 and 0.2. The conditional spreads add no
    // key when their condition is false, so a gender other than these two leaves sex unset.
    const picture: Picture = {
      scene,
      people: [
        {
          skin,
          build,
          ...(gender === 'female' && { sex: 'woman' }),
          ...(gender === 'male' && { sex: 'man' }),
          eyes,
          hair: { style, colour: hairColour },
          mood,
          wears: { kind, colour, accent },
          extras,
          ...(isOld >= 55 && isOld < 120 && { age: isOld >= 66 ? 'old' : 'mature' }),
        },
      ],
      tilt: ((index * 5) % 11) - 5,
      turn: (((index * 7) % 11) - 5) / 10,
    };
    return [id, [picture]];
  }),
);
