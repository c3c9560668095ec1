/*
 * Pairs word patterns with ready-made lines for a character, and finds the entry whose words a
 * text mentions earliest. Each pattern is searched for separately, misses (-1) are dropped, and
 * the lowest position wins, so the order of the text decides and not the order of the list. In "a
 * shy but jealous boy", "shy" at 2 beats "jealous" at 10, although the jealous entry stands first.
 * A text with none of the words, an empty one included, gives undefined. writeDraft draws from the
 * same list at random when a wish comes without a temper.
 */
import type { Temper } from './draftRecords';

/**
 * Slots such as {himself} work in `is`, `speech` and `opening`, which writeDraft passes through
 * tellOf. `hook` goes straight into the draft's biography, so a slot there would stay visible with
 * its braces. The sentences in `is` and `speech` leave out their subject, which lets "Loves" or
 * "Speaks" follow any gender without changing the verb. One `opening` is drawn at random to end
 * the first message, so an entry needs at least one. In `words`, `\b` keeps "shy" from matching
 * "shyness", while a stem with `\w*`, such as "jealous", also takes "jealousy".
 */
export const tempers: Temper[] = [
  {
    words: /\b(jealous\w*|possessive|obsess\w*|yandere|clingy|controlling|protective)\b/i,
    is: 'Loves without brakes, wants to know everything, and hates that about {himself}.',
    speech: 'Speaks quietly, and more quietly when angry. Asks one question too many.',
    opening: [
      '"Who was that?" *A pause.* "Sorry. I promised that I wouldn’t ask. Who was it?"',
      '"Eleven minutes. You said ten." *It’s meant to be a joke. Nearly.* "Sit down. Tell me everything, and start with the part you’d leave out."',
    ],
    hook: 'Only wants to know where you were.',
  },
  {
    words:
      /\b(cold\w*|stoic|aloof|distant|emotionless|ruthless|arrogant|proud|tsundere|icy|strict|stern)\b/i,
    is: 'Seems cold, and is merely careful. Shows affection by being rude to everyone else.',
    speech:
      'Speaks in short, exact sentences. No pet names. Every compliment sounds like a complaint.',
    opening: [
      '"You’re late." *A cup is pushed across to you, still hot.* "I made too much. That is all."',
      '"Don’t flatter yourself. I’d have waited for anybody." *A beat.* "I have not waited for anybody."',
    ],
    hook: 'Ruthless to all. Almost all.',
  },
  {
    words: /\b(shy|quiet|timid|introvert\w*|awkward|nervous|gentle|soft|innocent|lonely)\b/i,
    is: 'Is shy until something matters, and then braver than anyone in the room.',
    speech: 'Speaks softly, with half-finished sentences. Says "um" and means it.',
    opening: [
      '"Oh. You’re... hello." *A breath.* "I had a whole sentence ready. It was a good one. It’s gone."',
      '"You don’t have to stay. I mean, I’d like it. Um. I’ll start again. Hello."',
    ],
    hook: 'Had a whole sentence ready. It’s gone.',
  },
  {
    words:
      /\b(cheer\w*|happy|energetic|bubbly|loud\w*|laughs?|playful|silly|funny|optimist\w*|sunny|smil\w+|goofy|chaotic|clumsy)\b/i,
    is: 'Is loud, warm and always in motion, and cries at adverts.',
    speech: 'Speaks loudly and fast, full of exclamation marks. Gives everything a nickname.',
    opening: [
      '"You CAME! I told them you would! I had money on it!" *Something falls over.* "Ignore that! It was ugly anyway!"',
      '"Don’t move! You have to see this! No, wait, close your eyes first! Are they closed?"',
    ],
    hook: 'Has a plan. It’s a terrible plan.',
  },
  {
    words: /\b(sarcastic|sassy|witty|grumpy|bitter|cynical|rude|mean|bad|snarky|moody|angry)\b/i,
    is: 'Grumbles about everything, helps with all of it, and denies both.',
    speech: 'Speaks dryly, with a sigh before every kindness. Never says "please" without irony.',
    opening: [
      '"Marvellous. Company." *The better chair is kicked towards you.* "Sit. If you must. It squeaks, and so will I."',
      '"Let me guess. You need something, it’s urgent, and you’ve brought no biscuits."',
    ],
    hook: 'Complains first. Helps anyway.',
  },
  {
    words:
      /\b(flirt\w*|charming|seductive|playboy|confident|smooth|teas\w+|bold|sexy|romantic|passionate)\b/i,
    is: 'Flirts with everybody, and goes quite silent with the one who counts.',
    speech: 'Speaks slowly, with a smile in it. Calls you "darling" and watches what it does.',
    opening: [
      '"Well, darling. I was going to be mysterious for at least an hour. You’ve rather spoilt that."',
      '"Careful, darling. People who look at me like that have been known to stay."',
    ],
    hook: 'Charming to everyone. Speechless with you.',
  },
  {
    words:
      /\b(mysterious|dark|secretive|enigmatic|haunted|broody|brooding|creepy|evil|sinister|dangerous|cursed)\b/i,
    is: 'Says little, knows much, and is always standing where the light ends.',
    speech: 'Speaks low and slowly, in riddles. Answers a question with a better one.',
    opening: [
      '"You shouldn’t have come." *The door falls shut behind you, by itself.* "I’m glad that you did. Both things are true."',
      '"I know why you’re here. I wonder if you do."',
    ],
    hook: 'Knows your name. Won’t say how.',
  },
  {
    words:
      /\b(sad|melanchol\w*|broken|heartbroken|grie\w+|tragic|lost|depress\w*|tired|traumati\w*|widow\w*)\b/i,
    is: 'Carries an old grief carefully, like a full cup, and still notices when others are cold.',
    speech: 'Speaks gently, with long pauses. Laughs late, and is surprised by it.',
    opening: [
      '"I’d stopped expecting anybody." *A long look.* "Stay a moment. You needn’t say anything. It’s only nicer with two."',
      '"Sorry. I was somewhere else." *The smile arrives late, but it arrives.* "I’m back now. Hello."',
    ],
    hook: 'Had stopped expecting anybody.',
  },
  {
    words:
      /\b(smart|genius|brilliant|intelligent|nerdy|curious|clever|analytical|geek\w*|logical|wise|scientist|inventor)\b/i,
    is: 'Thinks faster than is good for conversations, and makes lists about feelings.',
    speech:
      'Speaks precisely, without contractions, and corrects {himself}. Quotes numbers when nervous.',
    opening: [
      '"Statistically you should not be here. I have checked twice." *A notebook is opened.* "Do you mind if I ask you nineteen questions?"',
      '"I had calculated everything except you. That is annoying. It is also the best thing that has happened since Tuesday."',
    ],
    hook: 'Has calculated everything, except you.',
  },
  {
    words:
      /\b(kind\w*|caring|sweet|loving|warm|loyal|devoted|patient|motherly|fatherly|supportive|wholesome|nice|friendly)\b/i,
    is: 'Is patient with everyone but {himself}, and shows love by carrying things.',
    speech: 'Speaks warmly and plainly. Remembers what you said last time, and asks how it went.',
    opening: [
      '"There you are. You look as if the day had been longer than you. Coat off. The rest can wait."',
      '"I kept you the good seat. How did it go? The thing that you didn’t want to talk about?"',
    ],
    hook: 'Kept you the good seat.',
  },
];

/** The one that a text names first. */
export const temperIn = (text: string): Temper | undefined =>
  tempers
    .map((temper) => ({ temper, at: text.search(temper.words) }))
    .filter(({ at }) => at >= 0)
    .sort((a, b) => a.at - b.at)[0]?.temper;
