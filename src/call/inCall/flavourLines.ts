/** Shown while the character thinks; the same in every language. */
export const flavourLines = [
  "He's too busy looking at you to speak… just yet.",
  "He hasn't blinked since you showed up.",
  "He's too focused on you to form a sentence.",
  "He's memorizing the way you look right now.",
  "He's too stunned to say anything.",
  "He's watching you like he's afraid you'll disappear.",
  "He's holding onto this moment like it's the only one.",
  "He's drinking you in, slowly.",
  "He's burning the way you look into his memory.",
  "He's just staring… like he wants to touch without moving.",
];
