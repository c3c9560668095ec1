import type { Concern } from './understand';

/** What is said when a story has to wait. */
export const concernAnswers: Record<Concern, string[]> = {
  danger: [
    'Let’s leave the story for a moment. What you just wrote matters more.\n\nIf you might hurt yourself, please reach out to someone right now: your local emergency number, or a crisis line. In the US and Canada you can call or text 988, in the UK and Ireland call 116 123; for other countries see findahelpline.com. If somebody you trust is near, let them know too.\n\nYou don’t have to carry this alone. The story will wait for you.',
  ],
  improper: [
    '*The lamps brighten, all at once, like a room that has been caught at something.* "Let’s not go that way," *comes the answer, kindly and quite firmly.* "There’s so much else here. What shall we do instead?"',
    '*A pause, and a smile, and half a step back.* "That’s a door I keep shut. Pick another one. Any other one."',
  ],
  young: [
    '*A step back, and a warm look.* "I like you the way one likes a friend, and that’s how it stays. You’re young, and there’s no hurry at all. What shall we talk about instead?"',
    '*A smile, and a shake of the head.* "Friends, and only that. It’s the better half anyway. Tell me about your week."',
  ],
};
