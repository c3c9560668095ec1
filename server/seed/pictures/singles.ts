/*
 * Describes how the characters are drawn, as data for pictures by chat. A constant holds a
 * character's basic look, and `singlePictures` sets it into one or more scenes; further pictures
 * spread the same look and replace just what differs, so that the face stays the same from scene
 * to scene. The spread is shallow: `wears` and `extras` are replaced as a whole, while `face` and
 * `hair` remain the same objects in all variants and must not be changed in place. The constants
 * have to stand above the record, which reads them as soon as the module loads.
 */
import type { Look, Picture } from '../../drawing/pictureRecords';

/**
 * Used in three scenes, so a change here shows in all of them. The rain picture swaps mood and
 * clothes and the one under the stars just the mood, which leaves the freckles in each.
 */
const maren: Look = {
  skin: 'fair',
  build: 'slight',
  face: { head: 'heart', eyes: 'almond', brows: 'soft', nose: 'upturned', mouth: 'full' },
  eyes: '#3f8f8a',
  hair: { style: 'wavy', colour: 'copper' },
  mood: 'calm',
  wears: { kind: 'sweater', colour: '#2f4a6b', accent: '#e8c48f' },
  extras: ['freckles'],
};

/**
 * The cap is an extra of its own and not part of the uniform, so a variant with other clothes
 * would still wear it unless it also replaced `extras`.
 */
const teodor: Look = {
  skin: 'olive',
  build: 'lean',
  face: { head: 'square', eyes: 'narrow', brows: 'straight', nose: 'straight', mouth: 'wide' },
  eyes: '#8a6a3a',
  hair: { style: 'tousled', colour: 'espresso' },
  mood: 'smirk',
  wears: { kind: 'uniform', colour: '#27305e', accent: '#e0b45c' },
  extras: ['cap'],
};

/**
 * The one look here that sets `sex`. The sunset picture spreads it and changes only the mood, so
 * the apron from the bakery comes along.
 */
const june: Look = {
  skin: 'deep',
  build: 'stout',
  sex: 'woman',
  face: { head: 'round', eyes: 'almond', brows: 'soft', nose: 'broad', mouth: 'full' },
  eyes: '#7a4a2a',
  hair: { style: 'puff', colour: 'black' },
  mood: 'grin',
  wears: { kind: 'apron', colour: '#e9d3b4', accent: '#4f8a86' },
  extras: ['earrings'],
};

/**
 * The artificial look is put together from independent fields, the `android` skin and the `seams`
 * among the extras. Replacing `extras` in a variant without repeating `seams` would lose them.
 */
const orla: Look = {
  skin: 'android',
  build: 'slight',
  face: { head: 'oval', eyes: 'almond', brows: 'straight', nose: 'straight', mouth: 'small' },
  eyes: '#4fd8f0',
  hair: { style: 'bob', colour: 'silver' },
  mood: 'calm',
  wears: { kind: 'flightsuit', colour: '#3b4170', accent: '#ff9d5c' },
  extras: ['seams'],
};

/**
 * Has eyebrows in two places: `face.brows` is `soft`, while the separate `brows` field is `bushy`.
 * They are different fields with values of their own, so changing one doesn't change the other.
 */
const bramwell: Look = {
  skin: 'fair',
  build: 'stout',
  face: { head: 'pear', eyes: 'round', brows: 'soft', nose: 'broad', mouth: 'even' },
  age: 'mature',
  eyes: '#4a7ab0',
  hair: { style: 'slick', colour: 'chestnut' },
  brows: 'bushy',
  beard: 'full',
  mood: 'wonder',
  wears: { kind: 'armour', colour: '#8b93b5', accent: '#d8a647' },
};

/**
 * `lips` is an optional colour beside the shape in `face.mouth`. The castle picture replaces mood
 * and clothes only, so lips, earrings and beauty mark carry over from here.
 */
const rosamund: Look = {
  skin: 'brown',
  build: 'slight',
  face: { head: 'oval', eyes: 'upturned', brows: 'arched', nose: 'straight', mouth: 'full' },
  eyes: '#6b4423',
  hair: { style: 'bun', colour: 'espresso' },
  lips: '#b23a4c',
  mood: 'smirk',
  wears: { kind: 'gown', colour: '#7c2348', accent: '#f0cf8a' },
  extras: ['earrings', 'beautyMark'],
};

/**
 * The hat is listed in `extras`, apart from the coat. The single picture of this look has a `turn`
 * of -1, the lowest value in the record.
 */
const ines: Look = {
  skin: 'olive',
  build: 'slight',
  face: { head: 'long', eyes: 'narrow', brows: 'straight', nose: 'long', mouth: 'thin' },
  eyes: '#5b6f8a',
  hair: { style: 'bob', colour: 'black' },
  lips: '#b8323e',
  mood: 'stern',
  wears: { kind: 'coat', colour: '#7a5c46', accent: '#2c2a3d' },
  extras: ['fedora'],
};

/**
 * Horns and spectacles are separate entries in one list, so a variant that needs only one of them
 * has to give the whole list anew.
 */
const sethrax: Look = {
  skin: 'tan',
  build: 'lean',
  face: { head: 'gaunt', eyes: 'hooded', brows: 'arched', nose: 'hooked', mouth: 'wide' },
  eyes: '#e0a030',
  hair: { style: 'shag', colour: 'black' },
  mood: 'smile',
  wears: { kind: 'suit', colour: '#5b2436', accent: '#c9963f' },
  extras: ['horns', 'roundGlasses'],
};

/**
 * `age` is optional and set apart from the hair: the white colour alone doesn't fill it in. Most
 * looks here leave it out.
 */
const odette: Look = {
  skin: 'porcelain',
  build: 'soft',
  face: { head: 'round', eyes: 'drooping', brows: 'soft', nose: 'button', mouth: 'small' },
  age: 'old',
  eyes: '#5a8fc0',
  hair: { style: 'bun', colour: 'white' },
  mood: 'smile',
  wears: { kind: 'sweater', colour: '#a3486a', accent: '#e8b86a' },
  extras: ['glasses', 'scarf'],
};

/**
 * The picture under the stars adds a hood, and since a new `extras` list replaces this one, it has
 * to name the pointed ears and the scar again. An extra added here won't reach that picture by
 * itself.
 */
const wren: Look = {
  skin: 'golden',
  build: 'slight',
  face: { head: 'heart', eyes: 'upturned', brows: 'angled', nose: 'upturned', mouth: 'even' },
  eyes: '#3f9a5a',
  hair: { style: 'braid', colour: 'honey' },
  mood: 'smirk',
  wears: { kind: 'cloak', colour: '#2f5a45', accent: '#d9b25a' },
  extras: ['pointedEars', 'scar'],
};

/**
 * Skin and hair take their ghostly colours from two separate fields, `ghost` and `spirit`, so a
 * change to one has to be matched in the other by hand.
 */
const barnaby: Look = {
  skin: 'ghost',
  build: 'stout',
  face: { head: 'pear', eyes: 'drooping', brows: 'soft', nose: 'broad', mouth: 'small' },
  eyes: '#6fc8e8',
  hair: { style: 'receding', colour: 'spirit' },
  beard: 'moustache',
  mood: 'smile',
  wears: { kind: 'suit', colour: '#5f8db4', accent: '#2f5f92' },
};

/**
 * Used as it is in one picture, without a variant, so an edit here affects that scene alone.
 */
const tamsin: Look = {
  skin: 'brown',
  build: 'soft',
  face: { head: 'square', eyes: 'almond', brows: 'straight', nose: 'broad', mouth: 'wide' },
  age: 'mature',
  eyes: '#4f7a4a',
  hair: { style: 'locs', colour: 'espresso' },
  mood: 'grin',
  wears: { kind: 'flightsuit', colour: '#8c4030', accent: '#f0c05a' },
  extras: ['scar', 'earrings'],
};

/**
 * The base for four pictures, more than any other look here. Two keep the hoodie and two replace
 * it. The city picture adds a scarf and therefore repeats the glasses, while the library picture
 * leaves `extras` alone and keeps them from here.
 */
const jiho: Look = {
  skin: 'porcelain',
  build: 'lean',
  face: { head: 'oval', eyes: 'hooded', brows: 'soft', nose: 'straight', mouth: 'small' },
  eyes: '#5a4030',
  hair: { style: 'tousled', colour: 'black' },
  mood: 'shy',
  wears: { kind: 'hoodie', colour: '#3f4f8c', accent: '#f4e3c0' },
  extras: ['glasses'],
};

/**
 * The long hair is given as well as the headscarf, as the two are independent fields. The same
 * goes for `brows`, which is `full` here beside the `straight` shape in `face`.
 */
const leila: Look = {
  skin: 'golden',
  build: 'soft',
  face: { head: 'oval', eyes: 'almond', brows: 'straight', nose: 'hooked', mouth: 'full' },
  eyes: '#7a5530',
  hair: { style: 'long', colour: 'espresso' },
  brows: 'full',
  mood: 'smile',
  wears: { kind: 'flightsuit', colour: '#dfe3da', accent: '#2f8078' },
  extras: ['headscarf'],
};

/**
 * Its picture is the one in the record without a `tilt`, so that field may be left out. `brows`
 * stands beside `face.brows` here too, `bushy` with `angled`.
 */
const malachar: Look = {
  skin: 'porcelain',
  build: 'broad',
  face: { head: 'gaunt', eyes: 'narrow', brows: 'angled', nose: 'long', mouth: 'thin' },
  age: 'mature',
  eyes: '#9a4fd0',
  hair: { style: 'long', colour: 'white' },
  brows: 'bushy',
  mood: 'stern',
  wears: { kind: 'armour', colour: '#3a2f52', accent: '#b04fd0' },
  extras: ['crown'],
};

/**
 * The beard is a field of its own, whereas the scarf belongs to `extras`; a variant with a new
 * list of extras would keep the beard and lose the scarf.
 */
const idris: Look = {
  skin: 'tan',
  build: 'broad',
  face: { head: 'long', eyes: 'drooping', brows: 'straight', nose: 'hooked', mouth: 'even' },
  age: 'mature',
  eyes: '#6a4a20',
  hair: { style: 'curls', colour: 'black' },
  beard: 'short',
  mood: 'calm',
  wears: { kind: 'robe', colour: '#e6cfa4', accent: '#2f6f8c' },
  extras: ['scarf'],
};

/**
 * The greenhouse picture trades the coat for an apron and the smirk for a smile. It gives `wears`
 * with both colours, because nothing of the coat's `wears` object is merged into the new one.
 */
const lucien: Look = {
  skin: 'porcelain',
  build: 'lean',
  face: { head: 'heart', eyes: 'almond', brows: 'angled', nose: 'straight', mouth: 'even' },
  eyes: '#b03a4a',
  hair: { style: 'quiff', colour: 'ink' },
  mood: 'smirk',
  wears: { kind: 'coat', colour: '#2a1f3d', accent: '#a8304c' },
  extras: ['beautyMark'],
};

/** The pictures of characters with a chat of their own, by chat. */
export const singlePictures: Record<string, Picture[]> = {
  'maren-voss': [
    { scene: 'sea', people: [maren], tilt: -4, turn: 0.5 },
    {
      scene: 'rain',
      people: [
        { ...maren, mood: 'smile', wears: { kind: 'coat', colour: '#c28a2e', accent: '#2f4a6b' } },
      ],
      tilt: 4,
      turn: -0.6,
    },
    { scene: 'stars', people: [{ ...maren, mood: 'shy' }], tilt: -6, turn: 0.2, zoom: 1.08 },
  ],
  'teodor-vale': [{ scene: 'train', people: [teodor], tilt: 3, turn: -0.5 }],
  'june-okonjo': [
    { scene: 'bakery', people: [june], tilt: 5, turn: 0.4 },
    { scene: 'sunset', people: [{ ...june, mood: 'smirk' }], tilt: -4, turn: -0.5 },
  ],
  'orla-seven': [{ scene: 'space', people: [orla], tilt: -3, turn: -0.4 }],
  'bramwell-quill': [{ scene: 'castle', people: [bramwell], tilt: -2, turn: 0.3 }],
  'rosamund-hale': [
    { scene: 'sunset', people: [rosamund], tilt: -5, turn: 0.95 },
    {
      scene: 'castle',
      people: [
        {
          ...rosamund,
          mood: 'smile',
          wears: { kind: 'cloak', colour: '#26456e', accent: '#f0cf8a' },
        },
      ],
      tilt: 4,
      turn: -0.4,
    },
  ],
  'ines-calloway': [{ scene: 'rain', people: [ines], tilt: 4, turn: -1 }],
  sethrax: [{ scene: 'library', people: [sethrax], tilt: -3, turn: 0.3 }],
  'odette-brindle': [{ scene: 'bakery', people: [odette], tilt: 4, turn: -0.3 }],
  'wren-ashdown': [
    { scene: 'forest', people: [wren], tilt: -4, turn: 0.8 },
    {
      scene: 'stars',
      people: [{ ...wren, mood: 'calm', extras: ['pointedEars', 'scar', 'hood'] }],
      tilt: 2,
      turn: -0.5,
    },
  ],
  'barnaby-crewe': [{ scene: 'attic', people: [barnaby], tilt: 5, turn: 0.4 }],
  'tamsin-reyes': [{ scene: 'space', people: [tamsin], tilt: 4, turn: 0.4 }],
  'jiho-baek': [
    { scene: 'stars', people: [jiho], tilt: -5, turn: -0.5 },
    {
      scene: 'library',
      people: [
        {
          ...jiho,
          mood: 'smile',
          wears: { kind: 'sweater', colour: '#7a8f5a', accent: '#f4e3c0' },
        },
      ],
      tilt: 3,
      turn: 0.5,
    },
    {
      scene: 'city',
      people: [
        {
          ...jiho,
          mood: 'grin',
          extras: ['glasses', 'scarf'],
          wears: { kind: 'coat', colour: '#46506e', accent: '#d99a3a' },
        },
      ],
      tilt: -3,
      turn: 0.3,
    },
    { scene: 'sunset', people: [{ ...jiho, mood: 'calm' }], tilt: 5, turn: -0.3 },
  ],
  'leila-farahan': [{ scene: 'greenhouse', people: [leila], tilt: -4, turn: 0.4 }],
  malachar: [{ scene: 'attic', people: [malachar], turn: -0.2 }],
  'idris-belhaj': [{ scene: 'desert', people: [idris], tilt: -2, turn: -0.9 }],
  'lucien-marrow': [
    { scene: 'city', people: [lucien], tilt: -4, turn: 0.7 },
    {
      scene: 'greenhouse',
      people: [
        {
          ...lucien,
          mood: 'smile',
          wears: { kind: 'apron', colour: '#d8d2dc', accent: '#3d2a4f' },
        },
      ],
      tilt: 4,
      turn: -0.5,
    },
  ],
  'elias-thorn': [
    {
      scene: 'rain',
      people: [
        {
          skin: 'tan',
          build: 'lean',
          face: {
            head: 'square',
            eyes: 'hooded',
            brows: 'soft',
            nose: 'hooked',
            mouth: 'thin',
          },
          age: 'mature',
          eyes: '#6f7f8a',
          hair: { style: 'slick', colour: 'silver' },
          beard: 'stubble',
          mood: 'calm',
          wears: { kind: 'coat', colour: '#54443c', accent: '#d9b27a' },
          extras: ['scarf'],
        },
      ],
      tilt: 4,
      turn: -0.9,
    },
  ],
  'juniper-falk': [
    {
      scene: 'studio',
      people: [
        {
          skin: 'golden',
          build: 'slight',
          face: { head: 'round', eyes: 'round', brows: 'soft', nose: 'button', mouth: 'small' },
          eyes: '#4a8ab0',
          hair: { style: 'bob', colour: 'honey' },
          mood: 'shy',
          wears: { kind: 'gown', colour: '#3f78b8', accent: '#ffe08a' },
          extras: ['earrings'],
        },
      ],
      tilt: -4,
      turn: 0.3,
    },
  ],
};
