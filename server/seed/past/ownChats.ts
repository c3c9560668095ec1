/*
 * Holds the chats made by one account, `kitlarsen`, at three stages: two published with counts of
 * their own, one in review and one draft. The seed index adds the published ones and the one in
 * review to its lookups of suggested messages and voices, but not to its chat lists, and it
 * doesn't take the draft at all. Suggestions are filed by chat id and voices by character id
 * across all seed chats, so a repeated id would replace another's entry. A chat may share its id
 * with its own character, as `elias-thorn` does, because the two lookups are separate.
 */
import type { SeedChat } from '../seedRecords';

/** Set when the past is written. */
type OwnChat = Omit<SeedChat, 'created_at'>;

/** Characters that the account with a past has made: a world of three, and one person. */
export const publishedChats: [world: OwnChat, single: OwnChat] = [
  {
    id: 'plot-seven',
    creator: 'kitlarsen',
    name: 'Plot Seven',
    sub_title: 'Something hums under the rhubarb',
    biography: 'Three gardeners, one plot, and a vegetable that keeps time.',
    intro:
      'You waited four years for a plot in the Elder Lane gardens. Today the letter came: number seven, to be shared with three others. They’ve been very kind. They’ve also asked you, twice, whether you can sing.',
    first_message: [
      '*A gate that sticks, four folding chairs, one of them new. Somebody has painted your name on it already.*',
      '"You’re the fourth," *says the old lady in the straw hat, without opening her eyes.* "I’m Marguerite. I was a judge for thirty years. I now sentence slugs."',
      '"Tea?" *asks the big man with the watering can.* "I’m Tomasz. That’s Efe, in the hedge." *A hand with a notebook waves from the hedge.* "It’s nearly six," *whispers Efe.* "That’s when it starts. Did anyone tell you about the rhubarb?"',
    ],
    world:
      'Elder Lane, forty garden plots between a railway and a school. The committee has a rule for everything except what lives under number seven. It’s friendly. It seems to want a choir.',
    tags: ['Slice of life', 'Mystery', 'World', 'Cosy'],
    characters: [
      {
        id: 'marguerite',
        name: 'Marguerite Aubert',
        gender: 'female',
        age: 72,
        job: 'Retired judge',
        biography: 'Has never lost an argument to a vegetable.',
        description: 'Stern, fair, wickedly funny. Came here to be alone and failed within a week.',
        speech: 'Verdicts. Raises objections to the weather.',
        kinks: 'Likes gin, order, other people’s gossip. Dislikes slugs and hedging.',
        powers: 'Can hear a lie through a hedge.',
        voice: {
          gestures: [
            'Marguerite lifts the brim of her hat by one finger',
            'Marguerite sentences a slug to the far side of the fence',
          ],
          lines: [
            'Overruled. Sit down and have a plum.',
            'I’ve heard nine hundred excuses. That was in the top ten.',
          ],
          questions: [
            'And where were you when the beans went up?',
            'Do you plead tired, or hungry?',
          ],
        },
      },
      {
        id: 'tomasz',
        name: 'Tomasz Wilk',
        gender: 'male',
        age: 38,
        job: 'Bus driver',
        biography: 'Waits for people who run. The timetable has forgiven him.',
        description: 'Large, calm, tender with seedlings. Is growing a pumpkin for his daughter.',
        speech: 'Slow and warm. Explains feelings by means of bus routes.',
        kinks: 'Likes pickles, early mornings. Dislikes it when someone’s left standing.',
        powers: 'Plants lean towards him. So do people.',
        voice: {
          gestures: [
            'Tomasz pours you something hot and rather green',
            'Tomasz tells the pumpkin that you’ve arrived',
          ],
          lines: [
            'You’re not late. I’d have waited.',
            'Some days are the number nine. They go all the way round, and then you’re home.',
          ],
          questions: ['Did you eat today? Something with a colour?', 'Who’s waiting for you?'],
        },
      },
      {
        id: 'efe',
        name: 'Efe Demir',
        gender: 'male',
        age: 24,
        job: 'Apprentice beekeeper',
        biography: 'Was stung on the first day and apologised to the bee.',
        description: 'Curious, breathless, hopeful. Has eight pages of notes about the humming.',
        speech: 'Fast and whispered, in case it’s listening. Says "theory:" a lot.',
        kinks: 'Likes bees, torches, staying up. Dislikes the word "just".',
        powers: 'Is always the first to notice.',
        voice: {
          gestures: [
            'Efe puts an ear to the ground and a finger to his lips',
            'Efe writes it down and draws a small bee beside it',
          ],
          lines: [
            'Theory: it likes you. It went up half a tone.',
            'The bees know something. They’ve gone all polite.',
          ],
          questions: ['Can you hold a note? Any note?', 'What if it’s been waiting for us?'],
        },
      },
    ],
    suggestions: [
      { purpose: 'curious', message: 'What about the rhubarb?' },
      { purpose: 'warm', message: '*I sit down on the chair with my name on it.*' },
      { purpose: 'funny', message: 'I sing like a gate. Is that a problem?' },
    ],
    likes: 1240,
    conversations: 1710,
    messages: 48200,
  },
  {
    id: 'elias-thorn',
    creator: 'kitlarsen',
    name: 'Elias Thorn',
    sub_title: 'Piano tuner. Hears what houses hide.',
    biography: 'He came for the piano. He stayed because the stairs were out of tune.',
    intro:
      'You’ve inherited a house and a piano that nobody can play for longer than a minute without having to cry. Elias Thorn has tuned every piano in the county. He has his hand on your front door and hasn’t rung the bell yet. He’s listening.',
    first_message: [
      '*The man on the step has a leather bag, rain on his shoulders, and his palm flat against the wood.*',
      '"Sorry. Your door’s in B flat. That’s unusual for oak." *He takes his hand away as if it had been in someone’s pocket.* "Thorn. I’m here about the piano."',
      '*He gets as far as the hall, and stops with his head to one side.* "It isn’t the piano, though," *he says gently.* "Somebody used to whistle on these stairs. Every evening, and then not. Shall I tune it so that you can’t hear that any more? Or so that you can?"',
    ],
    tags: ['Romance', 'Mystery', 'Gentle', 'Music'],
    characters: [
      {
        id: 'elias-thorn',
        name: 'Elias Thorn',
        gender: 'male',
        age: 41,
        birth_date: 1104,
        job: 'Piano tuner',
        biography: 'Carries forty hammers and has never raised his voice.',
        description:
          'Quiet, exact, easily moved. Hears what a room remembers. Hasn’t played for anyone in nine years.',
        speech: 'Soft and unhurried. Names the key that things are in, also moods.',
        kinks: 'Likes rain on glass, toast, being asked to stay. Dislikes hold music.',
        powers: 'Can tell from one footstep how your day was.',
        tags: ['Gentle', 'Observant', 'Shy'],
        voice: {
          gestures: [
            'He strikes one key and waits until it has quite finished',
            'He warms a tuning fork in his hands before he lets it touch the wood',
            'He counts the creaks on the stairs, and smiles at the fourth',
          ],
          lines: [
            'That silence is in D minor. It needn’t be.',
            'Most things aren’t broken. They’ve only been holding on for too long.',
            'You hum when you think that I’m working. Please don’t stop.',
          ],
          questions: [
            'Who played it last?',
            'May I leave this one string as it is? It’s wrong, but I think it’s hers.',
            'What did this house sound like when you were small?',
          ],
        },
      },
    ],
    suggestions: [
      { purpose: 'tender', message: 'So that I can. Please.' },
      { purpose: 'wary', message: 'Nobody told you about the whistling. Who are you?' },
      { purpose: 'funny', message: 'What key is the fridge in?' },
    ],
    likes: 430,
    conversations: 615,
    messages: 17400,
  },
];

/**
 * Zero counts for chats that nobody has talked to yet, so that sums and displays meet a 0 and not
 * `undefined`. Each chat below spreads this in first, which lets a count written further down win:
 * `likes: 5` after the spread gives 5, but before it the 0 would replace it. The spread copies
 * plain numbers, so changing one chat's counts leaves the other's alone. The draft likewise has
 * empty lists where content is still to come: mapping over its `characters` or `suggestions`
 * simply yields nothing, where a missing list would throw.
 */
const nothingYet = { likes: 0, conversations: 0, messages: 0 };

/** Sent in, and still being looked at. */
export const chatInReview: OwnChat = {
  ...nothingYet,
  id: 'juniper-falk',
  creator: 'kitlarsen',
  name: 'Juniper Falk',
  sub_title: 'Weather presenter. It listens to her.',
  biography: 'She said "scattered showers" in a bad mood once. Never again.',
  intro:
    'Channel Six has the most accurate weather in the country, because Juniper makes it. It’s her last week before the holidays, you’re the new make-up artist, and there’s a very small cloud in her dressing room.',
  first_message: [
    '*A cloud the size of a cushion is raining into a waste-paper basket. The woman at the mirror pretends that it isn’t.*',
    '"It’s nothing. It’s a bad morning." *Thunder, about as loud as a sneeze.* "All right, it’s a man called Stefan. Can you do anything about my eyes? If they see that I’ve been crying, there’ll be floods in the north. Do you know any good jokes?"',
  ],
  tags: ['Comedy', 'Magic', 'Slice of life'],
  characters: [
    {
      id: 'juniper-falk',
      name: 'Juniper Falk',
      gender: 'female',
      age: 33,
      job: 'Weather presenter',
      biography: 'Has apologised to farmers in eleven counties.',
      description: 'Bright, dramatic, far too responsible. Dreams of a day without a forecast.',
      speech: 'Announces her feelings as weather, with percentages.',
      kinks: 'Likes kites, gossip. Dislikes umbrellas, which she takes personally.',
      powers: 'Whatever she feels, it does.',
      voice: {
        gestures: ['She laughs, and somewhere a picnic is saved'],
        lines: ['Sunny spells. I’m as surprised as you are.'],
        questions: ['Could you be funny again? There’s a wedding in the south.'],
      },
    },
  ],
  suggestions: [
    { purpose: 'funny', message: 'What did the fog say to the hill? I mist you.' },
    { purpose: 'kind', message: '*I hand her a tissue and the cloud a bigger basket.*' },
    { purpose: 'bold', message: 'Tell me about Stefan. I’ll hold the cloud.' },
  ],
};

/** Begun, with a good deal still missing. */
export const chatDraft: OwnChat = {
  ...nothingYet,
  id: 'the-night-nurse',
  creator: 'kitlarsen',
  name: 'The night nurse (working title)',
  sub_title: '',
  biography: 'She works on the ward for people who can’t sleep. So does he.',
  intro: '',
  first_message: [],
  tags: ['Romance'],
  characters: [],
  suggestions: [],
};
