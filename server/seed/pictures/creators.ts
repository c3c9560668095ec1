import type { Picture } from '../../drawing/pictureRecords';

/** Profile pictures by creator handle; one creator has none. */
export const creatorPictures: Record<string, Picture> = {
  inkandember: {
    scene: 'library',
    people: [
      {
        skin: 'fair',
        build: 'soft',
        face: { head: 'round', eyes: 'almond', brows: 'soft', nose: 'button', mouth: 'even' },
        eyes: '#5f8a6a',
        hair: { style: 'pixie', colour: 'copper' },
        mood: 'smile',
        wears: { kind: 'turtleneck', colour: '#2f5f5a', accent: '#f0c05a' },
        extras: ['glasses', 'freckles'],
      },
    ],
    tilt: -5,
    turn: 0.4,
  },
  papercomet: {
    scene: 'stars',
    people: [
      {
        skin: 'deep',
        build: 'lean',
        face: { head: 'gaunt', eyes: 'almond', brows: 'straight', nose: 'broad', mouth: 'full' },
        eyes: '#7a5a30',
        hair: { style: 'locs', colour: 'espresso' },
        beard: 'stubble',
        mood: 'smile',
        wears: { kind: 'hoodie', colour: '#5c3a9c', accent: '#ffd9a0' },
      },
    ],
    tilt: 4,
    turn: -0.4,
  },
  mossgarden: {
    scene: 'greenhouse',
    people: [
      {
        skin: 'golden',
        build: 'slight',
        face: { head: 'round', eyes: 'narrow', brows: 'straight', nose: 'button', mouth: 'wide' },
        eyes: '#4a3020',
        hair: { style: 'bob', colour: 'black' },
        mood: 'grin',
        wears: { kind: 'apron', colour: '#f0e3c8', accent: '#6a8f4a' },
        extras: ['flower'],
      },
    ],
    tilt: -4,
  },
  oldharbour: {
    scene: 'sea',
    people: [
      {
        skin: 'olive',
        build: 'broad',
        face: { head: 'square', eyes: 'hooded', brows: 'angled', nose: 'hooked', mouth: 'even' },
        age: 'old',
        eyes: '#4a7a9a',
        hair: { style: 'slick', colour: 'silver' },
        beard: 'full',
        mood: 'calm',
        wears: { kind: 'turtleneck', colour: '#27384f', accent: '#d8a647' },
      },
    ],
    turn: 0.3,
  },
  velvethour: {
    scene: 'city',
    people: [
      {
        skin: 'tan',
        build: 'slight',
        face: { head: 'heart', eyes: 'upturned', brows: 'arched', nose: 'long', mouth: 'full' },
        eyes: '#6a4a8a',
        hair: { style: 'wavy', colour: 'violet' },
        lips: '#a8325a',
        mood: 'smirk',
        wears: { kind: 'coat', colour: '#3a2248', accent: '#f0b8d0' },
        extras: ['earrings'],
      },
    ],
    tilt: 5,
    turn: 0.4,
  },
  brasskettle: {
    scene: 'tavern',
    people: [
      {
        skin: 'brown',
        build: 'stout',
        face: { head: 'pear', eyes: 'almond', brows: 'soft', nose: 'broad', mouth: 'wide' },
        eyes: '#6a4424',
        hair: { style: 'buzz', colour: 'black' },
        beard: 'short',
        mood: 'grin',
        wears: { kind: 'shirt', colour: '#b5623c', accent: '#f4e3c0' },
        extras: ['glasses'],
      },
    ],
    tilt: -3,
  },
  northbound: {
    scene: 'train',
    people: [
      {
        skin: 'porcelain',
        build: 'lean',
        face: { head: 'oval', eyes: 'drooping', brows: 'soft', nose: 'upturned', mouth: 'even' },
        eyes: '#5f8fb0',
        hair: { style: 'quiff', colour: 'honey' },
        mood: 'shy',
        wears: { kind: 'sweater', colour: '#7a8f9c', accent: '#c9503f' },
        extras: ['scarf'],
      },
    ],
    tilt: 4,
    turn: -0.5,
  },
  kitlarsen: {
    scene: 'sunset',
    people: [
      {
        skin: 'fair',
        build: 'slight',
        face: { head: 'oval', eyes: 'almond', brows: 'soft', nose: 'upturned', mouth: 'wide' },
        eyes: '#6a8a5a',
        hair: { style: 'shag', colour: 'chestnut' },
        mood: 'grin',
        wears: { kind: 'hoodie', colour: '#d9643c', accent: '#ffe0b0' },
        extras: ['freckles'],
      },
    ],
    tilt: -4,
    turn: 0.3,
  },
};
