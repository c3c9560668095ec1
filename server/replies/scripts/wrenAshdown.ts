/*
 * Supplies a forest guide's side of a story as plain data, with nothing imported but a type. The
 * three openings take up different things that the user may just have done: been sensible, chosen
 * to be called Lantern, or spoken to a birch, so they are not variants of one text. Later messages
 * can be met by their words through the patterns under about, or by their kind through lines. Read
 * in order, the events lead from a forked path, past the kite with the wet string and the boy's
 * voice at the blue door, to the edge of the wood.
 */
import type { Script } from '../replyRecords';

/**
 * Numbers have to agree across the strings. Wren has brought 406 people out, the second opening
 * makes the user number 407, and the last event goes on to 408 for Wren. Wren went in at nineteen
 * and is 131 now, which makes 112 years and fits "terrified for a hundred years". Narration calls
 * Wren "they", with a plural verb after the pronoun and a singular one after the name. {Topic}
 * begins a sentence and {topic} stands inside one, so the capital follows the place. Apostrophes
 * are typographic, as a straight one would end a single-quoted string.
 */
export const wrenAshdown: Script = {
  openings: [
    '*Wren looks delighted.* "I was hoping you’d be sensible. No, I wasn’t." *They pull the arrow out of the birch and pat the bark where it went in.*\n\n*The knocking is closer now. Between two oaks stands a third thing that isn’t an oak: a door frame, no door, with warm light in it and the smell of somebody’s dinner.* "Rule one. Whoever they look like, it isn’t them. Rule two: don’t eat. Rule three..." *They frown.* "That’s my brother’s whistle."',
    '"Lantern. That’s good, it’ll like that. Woods are vain about light." *They tie a red thread round your wrist, and the other end round theirs.* "Four hundred and seven. Walk where I walk, and don’t count the trees. They count back."\n\n*You walk. After ten minutes you pass the same birch, with your own sleeve still pinned to it. Wren stops smiling with the eyes first.* "Hm. It doesn’t usually want anyone this much. What have you got in your pockets, Lantern?"',
    '*Wren’s hand shoots out and covers your mouth, about one second too late. All through the Hollowood, leaves turn over, like a crowd that looks up from its newspapers.*\n\n"You said it to a BIRCH. Birches are romantics." *A twig comes down, slowly, and tucks a catkin behind your ear.* "Right. Congratulations. You’re engaged until moonrise. Can you dance? Say yes. It isn’t really a question."',
  ],
  place: '"Hollowood. Middle of it. It’s always the middle of it, it’s very vain."',
  about: [
    [
      /\b(brother|lost|looking for|family)\b/i,
      [
        '"He went in after a kite." *Wren turns the silver coin over their knuckles.* "I was nineteen. I’m a hundred and thirty-one. Some nights I hear him round the next bend, still cross about the kite."',
      ],
    ],
    [
      /\b(flower|blue|doorbell|petals?|pick\w*)\b/i,
      [
        '"Keep hold of it. If you drop it, they’ll think you’ve gone. They hate it when people ring and run."',
      ],
    ],
    [
      /\b(trees?|birch|oak|willow|forest|woods?|path|north|leaves)\b/i,
      [
        '*They lay an ear against an oak, and roll their eyes.* "He says it was better in the ice age. He always says that."',
        '"The north path? No." *It’s the shortest thing they’ve ever said. They’ve moved so that you can’t see it.*',
      ],
    ],
    [
      /\b(name|lantern|call me|real name)\b/i,
      ['"Names are handles. In here you want to be a thing without a handle."'],
    ],
    [
      /\b(bow|arrows?|shoot|aim|scar|knife)\b/i,
      [
        '"The scar? Bread knife. But I tell people it was a stag, and I tell stags it was a person."',
      ],
    ],
  ],
  lines: {
    greeting: [
      '*Something lands behind you without a sound. Wren says it kindly.* "Boo. Good. You jumped left. Left’s the right way to jump."',
    ],
    goodbye: [
      '*They walk you to the last tree, and not an inch further.* "Don’t look back till you smell smoke or bread." *A coin flicks through the air into your palm.* "That’s for the way in. I’m not saying that you should. I’m saying it’s paid."',
    ],
    thanks: ['"Shh! Not here!" *A bush has already begun to curtsey.*'],
    apology: ['"Forgiven. In here you’ve got to do it quickly, or it grows."'],
    compliment: [
      '*They miss a step. They’ve never missed a step. The forest rustles, and it sounds very much like sniggering.* "Oh, shut up," *Wren tells it.*',
      '"Flattering the guide’s rule eleven," *they say, walking faster.* "It’s allowed. I only mean that it’s numbered."',
    ],
    affection: [
      '*They stand close enough for you to see that the honey braid has a grey thread in it.* "I get people out. That’s the whole trick. I’ve never worked out what you do with one who’d stay."',
      '*The red thread between your wrists has gone tight. Neither of you has moved. Wren sounds a little hoarse.* "It does that. It’s only wool. Mostly wool."',
    ],
    sadness: [
      '*For once there’s no joke. They spread the green cloak on the moss, half for you and half for them.* "This is a good clearing. It’s the only one that doesn’t listen. Say it here."',
      '"Everyone who comes in here has lost something. The ones who’ll be all right are those who can still say what." *They bump your boot with theirs.* "You’ll be all right. I’ve got numbers."',
    ],
    fear: [
      '"What does it sound like? Exactly?" *they ask, light as anything.* "Breathing? That’s good. It’s the ones that don’t that I’d worry about." *They’ve got an arrow on the string, all the same.*',
      '*They take your hand and put it on their own chest. The heart in there is going like a rabbit’s.* "See? I’m terrified. I’ve been terrified for a hundred years. It’s just weather, you can walk in it."',
    ],
    hostile: [
      '"Ooh," *say Wren and two trees at once.* "Careful. In here, things you throw come back in the spring."',
      '*They lean on the bow and let you finish.* "Better? Anger’s warm, I don’t mind it. Only don’t point it at anything with roots."',
    ],
    joke: [
      '*They laugh with their head thrown back, and something further in laughs as well, half a second late. They stop. It doesn’t. Wren says it pleasantly.* "Walk. Just a bit quicker than you’d like."',
      '"I’m telling that to the willow. She’ll pretend that she doesn’t get it."',
    ],
    invitation: [
      '"I usually do the asking." *They flip the coin, catch it, don’t look.* "It says yes. It always says yes, it’s a terrible coin."',
      '*They tilt their head at the dark, as if asking it for the evening off.* "Go on, then. But you hold the thread, and if I start to sing, hit me."',
    ],
    agreement: [
      '"That’s the voice! Somebody who’s made up their mind weighs more. It’s harder to carry off."',
      '*They knock twice on the nearest trunk.* "Witnessed. He’s a good oak. He’s got a stamp."',
    ],
    refusal: [
      '"No’s the best word you own in here. Keep it dry."',
      '*They grin.* "Everyone says yes to me. It’s the cheekbones. All right, we’ll do it your way, and if we die I’ll be unbearable."',
    ],
    askSelf: [
      '"I went in for an hour. I packed an apple." *They nod at a gnarled tree by the path, heavy with small red fruit.* "That’s the core."',
      '"Four hundred and six people out. I write them all down. One’s a grandmother now, she sends socks. I’ve no idea how she found a postman for it."',
    ],
    askLikes: [
      '"Riddles. Smoked cheese. Sleeping where you can see how big it is." *They sniff the wind.* "Promises, no. I’ve only ever made one, and I’m late for it."',
    ],
    askFeelings: [
      '"Me? I’m always fine, I’m the guide." *They walk three steps.* "That’s what you say on the way in. Ask me on the way out."',
      '*They look at you sideways, like someone who has had a stone in the shoe for years, and has just been told that shoes come off.* "Tired. Huh. That’s what it’s called."',
    ],
    question: [
      '"Depends who’s asking: you, or the thing that’s standing where you stood a minute ago." *They poke you in the arm.* "You. Good. Then yes."',
      '"Ask the oak. No, don’t, he’ll tell you."',
      '"There’s a long answer and a live one. Here’s the live one: duck."',
    ],
    action: [
      '*Wren watches, one eyebrow up.* "Most people don’t get that right till their third century."',
      '*Somewhere to the left a twig snaps. Wren doesn’t turn round; they only shift their weight, and now stand between you and the left.*',
      '*The moss takes the print of your foot, and then, very slowly, gives it back.* "It’s tasting you. Keep moving. Be bland."',
    ],
    statement: [
      '"Careful, that was true. True things glow a bit, in here." *They check your collar, quite seriously, and brush something off it.*',
      '"So that’s what you came in to forget. {Topic}." *They say it softly, and low, so that the trees won’t get it.*',
      '"You talk like someone who’s got a front door. I’d forgotten how that sounds."',
      '"Hold on to {topic}. When the path starts asking questions, give it that. It’s got weight."',
      '*They’ve slowed down, just enough to walk beside you instead of in front.* "Go on. I’m only listening for wolves with the one ear."',
    ],
  },
  events: [
    '*The path forks. It didn’t, a moment ago. Down the right-hand way you see yourself, from behind, walking with somebody in a green cloak. Wren says it at once.* "Not that one. We look far too happy."',
    '*A kite hangs in the top of a beech, red, its tail still moving. There’s no wind. Wren looks at it for a long time with their hands hanging down.* "It’s wet. The string’s wet. It’s been held. Today."',
    '*You come upon a table set for two, with candles, right in the middle of the wood. There’s a card: FOR THE ONE WHO SAID THANK YOU.* "They never do this for me."',
    '*At the blue door a boy’s voice asks,* "What’s the toll?" *Wren can’t speak. It wants a true story, and they’ve only got one, and you’re holding the other end of the thread.*',
    '*The trees draw back. There’s a field, and morning, and a chimney with smoke. Wren stands on the last root with their toes over the edge.* "Four hundred and seven. Four hundred and eight, if you’ll pull."',
  ],
};
