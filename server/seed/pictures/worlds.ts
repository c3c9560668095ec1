import type { Look, Picture, Scene } from './pictureRecords';

interface Ensemble {
  scene: Scene;
  /** By character id, from the back to the front. */
  people: Record<string, Look>;
}

const ensembles: Record<string, Ensemble> = {
  'last-tavern': {
    scene: 'tavern',
    people: {
      brannoch: {
        skin: 'brown',
        build: 'broad',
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
        eyes: '#7a4fc0',
        hair: { style: 'ponytail', colour: 'rose' },
        mood: 'grin',
        wears: { kind: 'robe', colour: '#4c3a80', accent: '#f0b860' },
      },
      mox: {
        skin: 'moss',
        build: 'soft',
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
        eyes: '#5a3a22',
        hair: { style: 'long', colour: 'black' },
        mood: 'calm',
        wears: { kind: 'uniform', colour: '#6b2438', accent: '#e0b45c' },
        extras: ['glasses'],
      },
      callum: {
        skin: 'fair',
        build: 'lean',
        eyes: '#4a8a6a',
        hair: { style: 'curls', colour: 'auburn' },
        mood: 'grin',
        wears: { kind: 'suit', colour: '#6b2438', accent: '#e0b45c' },
        extras: ['freckles'],
      },
      noor: {
        skin: 'golden',
        build: 'soft',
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
        age: 'mature',
        eyes: '#6a4424',
        hair: { style: 'buzz', colour: 'black' },
        mood: 'stern',
        wears: { kind: 'uniform', colour: '#274a6b', accent: '#f0c05a' },
        extras: ['earrings'],
      },
      henrik: {
        skin: 'porcelain',
        build: 'broad',
        age: 'old',
        eyes: '#6a9ac0',
        hair: { style: 'slick', colour: 'silver' },
        beard: 'moustache',
        mood: 'smile',
        wears: { kind: 'turtleneck', colour: '#d9dee4', accent: '#3f8f8a' },
        extras: ['roundGlasses'],
      },
      suki: {
        skin: 'golden',
        build: 'slight',
        eyes: '#4a3020',
        hair: { style: 'ponytail', colour: 'ink' },
        mood: 'grin',
        wears: { kind: 'flightsuit', colour: '#c2622e', accent: '#f4e3c0' },
        extras: ['headphones'],
      },
      dot: {
        skin: 'android',
        build: 'soft',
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
        build: 'broad',
        eyes: '#6a8a4a',
        hair: { style: 'shag', colour: 'ash' },
        beard: 'full',
        mood: 'calm',
        wears: { kind: 'shirt', colour: '#3f6b5a', accent: '#f0d090' },
      },
      mika: {
        skin: 'olive',
        build: 'slight',
        eyes: '#4a9a8a',
        hair: { style: 'pixie', colour: 'rose' },
        mood: 'smirk',
        wears: { kind: 'coat', colour: '#2a2338', accent: '#f0d04a' },
        extras: ['earrings'],
      },
      tallulah: {
        skin: 'deep',
        build: 'soft',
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
        build: 'broad',
        eyes: '#5f8a6a',
        hair: { style: 'tousled', colour: 'ash' },
        beard: 'full',
        mood: 'smile',
        wears: { kind: 'sweater', colour: '#3f6b74', accent: '#e8c878' },
      },
      marguerite: {
        skin: 'deep',
        build: 'slight',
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
      { scene, people: [look], tilt: index % 2 ? 4 : -4, turn: index % 2 ? -0.4 : 0.4 },
    ]),
  ),
);
