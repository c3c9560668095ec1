/*
 * Holds hand-written looks for the characters of each chat and turns them into two lookup tables
 * when the module loads. Both exports are derived from the same ensembles table: one gives every
 * chat a single group picture, the other gives every character a picture alone against the same
 * scene. The group picture is wrapped in an array because its table maps a chat id to a list of
 * pictures. The look objects are passed on by reference, so the group picture and the portrait
 * share them, and changing one at run time would change the other.
 */
import type { Look, Picture, Scene } from '../../drawing/pictureRecords';

/**
 * The key order of people carries meaning twice. Object.values turns it into the drawing order of
 * the group picture, and Object.entries turns it into the index that picks the tilt and turn of a
 * portrait. Moving a character therefore changes the layering and also the pose of everyone whose
 * position shifts. Names such as 'sile' keep the order in which they are written, but keys that
 * look like whole numbers would be moved to the front in ascending order by JavaScript, whatever
 * their place in the source.
 */
interface Ensemble {
  scene: Scene;
  /** By character id, from the back to the front. */
  people: Record<string, Look>;
}

/**
 * The outer key is the chat id and the inner key the character id, and together they form the
 * portrait key: sile in 'last-tavern' becomes 'last-tavern/sile'. Renaming either one changes what
 * a lookup has to ask for. Sile is second, so her index is 1, which gives tilt 4 and turn -0.9;
 * brannoch at index 0 gets tilt -4 and turn 0.45. The turn list has four entries, just enough for
 * the largest cast here, the four of perennial, so a fifth person needs a fifth entry. Optional
 * fields such as beard, age or lips are simply left out where they don't apply.
 */
const ensembles: Record<string, Ensemble> = {
  'last-tavern': {
    scene: 'tavern',
    people: {
      brannoch: {
        skin: 'brown',
        build: 'broad',
        face: { head: 'square', eyes: 'narrow', brows: 'angled', nose: 'broad', mouth: 'thin' },
        age: 'mature',
        eyes: '#6b4a2a',
        hair: { style: 'bald', colour: 'silver' },
        beard: 'short',
        mood: 'stern',
        wears: { kind: 'shirt', colour: '#7c4a3a', accent: '#e0c090' },
        extras: ['earrings'],
      },
      sile: {
        skin: 'porcelain',
        build: 'slight',
        face: { head: 'heart', eyes: 'upturned', brows: 'arched', nose: 'button', mouth: 'wide' },
        eyes: '#7a4fc0',
        hair: { style: 'ponytail', colour: 'rose' },
        mood: 'grin',
        wears: { kind: 'robe', colour: '#4c3a80', accent: '#f0b860' },
      },
      mox: {
        skin: 'moss',
        build: 'soft',
        face: { head: 'pear', eyes: 'round', brows: 'angled', nose: 'hooked', mouth: 'wide' },
        eyes: '#e8b030',
        hair: { style: 'tousled', colour: 'espresso' },
        mood: 'smile',
        wears: { kind: 'apron', colour: '#d9c7a2', accent: '#9c4a3c' },
        extras: ['pointedEars'],
      },
    },
  },
  'room-nine': {
    scene: 'attic',
    people: {
      priya: {
        skin: 'tan',
        build: 'slight',
        face: { head: 'long', eyes: 'almond', brows: 'straight', nose: 'straight', mouth: 'full' },
        eyes: '#5a3a22',
        hair: { style: 'long', colour: 'black' },
        mood: 'calm',
        wears: { kind: 'uniform', colour: '#6b2438', accent: '#e0b45c' },
        extras: ['glasses'],
      },
      callum: {
        skin: 'fair',
        build: 'lean',
        face: { head: 'long', eyes: 'round', brows: 'soft', nose: 'long', mouth: 'wide' },
        eyes: '#4a8a6a',
        hair: { style: 'quiff', colour: 'auburn' },
        mood: 'grin',
        wears: { kind: 'suit', colour: '#6b2438', accent: '#e0b45c' },
        extras: ['freckles'],
      },
      noor: {
        skin: 'golden',
        build: 'soft',
        face: { head: 'round', eyes: 'round', brows: 'straight', nose: 'button', mouth: 'even' },
        eyes: '#7a5a30',
        hair: { style: 'pixie', colour: 'teal' },
        mood: 'wonder',
        wears: { kind: 'hoodie', colour: '#4a3f6b', accent: '#f0d8a0' },
      },
    },
  },
  perennial: {
    scene: 'space',
    people: {
      adaeze: {
        skin: 'deep',
        build: 'soft',
        face: { head: 'gaunt', eyes: 'hooded', brows: 'arched', nose: 'broad', mouth: 'full' },
        age: 'mature',
        eyes: '#6a4424',
        hair: { style: 'buzz', colour: 'black' },
        mood: 'stern',
        wears: { kind: 'uniform', colour: '#274a6b', accent: '#f0c05a' },
        extras: ['earrings'],
      },
      henrik: {
        skin: 'porcelain',
        build: 'lean',
        face: { head: 'long', eyes: 'drooping', brows: 'soft', nose: 'long', mouth: 'thin' },
        age: 'old',
        eyes: '#6a9ac0',
        hair: { style: 'receding', colour: 'silver' },
        beard: 'moustache',
        mood: 'smile',
        wears: { kind: 'turtleneck', colour: '#d9dee4', accent: '#3f8f8a' },
        extras: ['roundGlasses'],
      },
      suki: {
        skin: 'golden',
        build: 'slight',
        face: { head: 'round', eyes: 'narrow', brows: 'soft', nose: 'button', mouth: 'even' },
        eyes: '#4a3020',
        hair: { style: 'ponytail', colour: 'ink' },
        mood: 'grin',
        wears: { kind: 'flightsuit', colour: '#c2622e', accent: '#f4e3c0' },
        extras: ['headphones'],
      },
      dot: {
        skin: 'android',
        build: 'soft',
        face: { head: 'oval', eyes: 'round', brows: 'soft', nose: 'button', mouth: 'small' },
        eyes: '#ffb04f',
        hair: { style: 'bald', colour: 'silver' },
        mood: 'wonder',
        wears: { kind: 'flightsuit', colour: '#5b6390', accent: '#8fe9ff' },
        extras: ['seams'],
      },
    },
  },
  'two-heirs': {
    scene: 'castle',
    people: {
      alaric: {
        skin: 'golden',
        build: 'lean',
        face: { head: 'oval', eyes: 'almond', brows: 'straight', nose: 'straight', mouth: 'even' },
        eyes: '#4a6f9a',
        hair: { style: 'shag', colour: 'honey' },
        beard: 'stubble',
        mood: 'smirk',
        wears: { kind: 'cloak', colour: '#8c2c3a', accent: '#f0cf8a' },
        extras: ['scar'],
      },
      isaura: {
        skin: 'golden',
        build: 'slight',
        face: { head: 'oval', eyes: 'almond', brows: 'straight', nose: 'straight', mouth: 'even' },
        eyes: '#4a6f9a',
        hair: { style: 'braid', colour: 'honey' },
        mood: 'stern',
        wears: { kind: 'uniform', colour: '#26356b', accent: '#f0cf8a' },
        extras: ['circlet'],
      },
    },
  },
  'radio-hush': {
    scene: 'studio',
    people: {
      dez: {
        skin: 'brown',
        build: 'broad',
        face: { head: 'round', eyes: 'almond', brows: 'soft', nose: 'broad', mouth: 'full' },
        eyes: '#7a5028',
        hair: { style: 'locs', colour: 'black' },
        beard: 'short',
        mood: 'smile',
        wears: { kind: 'hoodie', colour: '#b5483c', accent: '#ffe0b0' },
        extras: ['headphones'],
      },
      vesper: {
        skin: 'porcelain',
        build: 'slight',
        face: { head: 'heart', eyes: 'hooded', brows: 'arched', nose: 'long', mouth: 'small' },
        eyes: '#5f8fb0',
        hair: { style: 'bob', colour: 'violet' },
        lips: '#7a2f6a',
        mood: 'calm',
        wears: { kind: 'turtleneck', colour: '#2a2440', accent: '#c98fe0' },
        extras: ['headphones', 'beautyMark'],
      },
    },
  },
  'almost-famous-cats': {
    scene: 'stage',
    people: {
      gus: {
        skin: 'fair',
        build: 'lean',
        face: { head: 'gaunt', eyes: 'drooping', brows: 'soft', nose: 'hooked', mouth: 'thin' },
        eyes: '#6a8a4a',
        hair: { style: 'shag', colour: 'ash' },
        beard: 'short',
        mood: 'calm',
        wears: { kind: 'shirt', colour: '#3f6b5a', accent: '#f0d090' },
      },
      mika: {
        skin: 'olive',
        build: 'slight',
        face: { head: 'heart', eyes: 'upturned', brows: 'angled', nose: 'straight', mouth: 'wide' },
        eyes: '#4a9a8a',
        hair: { style: 'pixie', colour: 'rose' },
        mood: 'smirk',
        wears: { kind: 'coat', colour: '#2a2338', accent: '#f0d04a' },
        extras: ['earrings'],
      },
      tallulah: {
        skin: 'deep',
        build: 'stout',
        sex: 'woman',
        face: { head: 'round', eyes: 'almond', brows: 'arched', nose: 'broad', mouth: 'full' },
        eyes: '#8a5a2a',
        hair: { style: 'curls', colour: 'auburn' },
        mood: 'grin',
        wears: { kind: 'gown', colour: '#d08a2e', accent: '#fff0c0' },
        extras: ['flower'],
      },
    },
  },
  'plot-seven': {
    scene: 'greenhouse',
    people: {
      tomasz: {
        skin: 'fair',
        build: 'stout',
        face: { head: 'pear', eyes: 'round', brows: 'soft', nose: 'broad', mouth: 'wide' },
        eyes: '#5f8a6a',
        hair: { style: 'receding', colour: 'auburn' },
        beard: 'full',
        mood: 'smile',
        wears: { kind: 'sweater', colour: '#3f6b74', accent: '#e8c878' },
      },
      marguerite: {
        skin: 'deep',
        build: 'slight',
        face: { head: 'long', eyes: 'drooping', brows: 'arched', nose: 'hooked', mouth: 'thin' },
        age: 'old',
        eyes: '#5a3a22',
        hair: { style: 'bun', colour: 'white' },
        mood: 'smirk',
        wears: { kind: 'shirt', colour: '#c9a04a', accent: '#f4ead0' },
        extras: ['roundGlasses', 'earrings'],
      },
      efe: {
        skin: 'olive',
        build: 'lean',
        face: { head: 'oval', eyes: 'round', brows: 'soft', nose: 'long', mouth: 'small' },
        eyes: '#7a5a30',
        hair: { style: 'curls', colour: 'black' },
        mood: 'wonder',
        wears: { kind: 'apron', colour: '#f0d070', accent: '#7a5a30' },
        extras: ['freckles'],
      },
    },
  },
};

/** One picture of everybody for each world. */
export const worldPictures: Record<string, Picture[]> = Object.fromEntries(
  Object.entries(ensembles).map(([chatId, { scene, people }]) => [
    chatId,
    [{ scene, people: Object.values(people) }],
  ]),
);

/** A portrait of each character of a world, by "chat/character". */
export const worldPortraits: Record<string, Picture> = Object.fromEntries(
  Object.entries(ensembles).flatMap(([chatId, { scene, people }]) =>
    Object.entries(people).map(([characterId, look], index) => [
      `${chatId}/${characterId}`,
      { scene, people: [look], tilt: index % 2 ? 4 : -4, turn: [0.45, -0.9, 0.2, -0.4][index] },
    ]),
  ),
);
