/*
 * Offers first and last names that suit a kind of character and a gender. It makes no choice
 * itself: namesFor returns the two fitting lists, and drawing from them is left to the caller. The
 * kinds are the values that a Role may have in its names field, plus "now" for the roles that have
 * none.
 */
import type { Gender } from '@/core/records';

/**
 * The keys of this table are the kinds that namesFor accepts. A new kind needs all three lists
 * here and an entry in LAST, or the lookups in namesFor no longer compile.
 */
const FIRST = {
  now: {
    female: ['Nora', 'Ivy', 'Lena', 'Mara', 'Tess', 'Zoe', 'Hana', 'Priya', 'Carmen', 'Ruth'],
    male: ['Theo', 'Milo', 'Jonas', 'Rafael', 'Owen', 'Kenji', 'Amir', 'Felix', 'Dario', 'Sam'],
    none: ['Robin', 'Jules', 'Noor', 'Sky', 'Alex', 'Remy', 'Kit', 'Toni'],
  },
  old: {
    female: ['Isolde', 'Ottilie', 'Rosalind', 'Seraphina', 'Morwenna', 'Adela', 'Beatrix'],
    male: ['Aldric', 'Casimir', 'Tristram', 'Leopold', 'Edmund', 'Valentin', 'Ambrose'],
    none: ['Sage', 'Rowan', 'Merle', 'Wren', 'Linden', 'Ash'],
  },
  strange: {
    female: ['Vesper', 'Nyx', 'Ione', 'Calla', 'Sylvaine', 'Echo'],
    male: ['Orin', 'Kael', 'Bastian', 'Corvin', 'Silas', 'Zephyr'],
    none: ['Onyx', 'Vale', 'Ember', 'Cipher', 'Lark', 'Moss'],
  },
  pet: {
    female: ['Pepper', 'Duchess', 'Olive', 'Mabel', 'Juniper'],
    male: ['Otis', 'Admiral', 'Waffles', 'Bartholomew', 'Gus'],
    none: ['Biscuit', 'Pickle', 'Button', 'Marbles', 'Noodle'],
  },
};

/**
 * Some of these are epithets, made to follow a first name: "Vesper of the Ninth Door". Pets have
 * one empty entry instead of an empty list, so that drawing from it gives a string; whoever joins
 * the two names has to allow for that.
 */
const LAST = {
  now: ['Lindqvist', 'Okafor', 'Marsh', 'Navarro', 'Sato', 'Bell', 'Castell', 'Haddad', 'Novak'],
  old: ['Ravenscar', 'Thorne', 'Hollowell', 'Wexcombe', 'Ashgrove', 'Merriweather', 'Blackwood'],
  strange: ['of the Ninth Door', 'Seven', 'Nightbloom', 'Emberlane', 'Underhill'],
  pet: [''],
};

/**
 * Any gender other than male or female takes the "none" list: "pet" with "non_binary" gives the
 * list from "Biscuit" to "Noodle", and an empty last name. The arrays are the tables themselves
 * and not copies, so a caller must not sort or shorten them.
 */
export const namesFor = (kind: keyof typeof FIRST, gender: Gender) => ({
  first: FIRST[kind][gender === 'male' || gender === 'female' ? gender : 'none'],
  last: LAST[kind],
});
