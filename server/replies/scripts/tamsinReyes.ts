/*
 * Holds one character's replies as plain data: a ship's captain who speaks in the first person
 * while starred passages narrate around her. No function runs here, and the type import is erased
 * on compile, so loading the module only builds one object that all importers share. Replies are
 * reached in two ways: about pairs a pattern over words with its answers, while lines groups
 * answers under a named kind of message. Openings and events stand apart from both, as longer
 * scenes. The patterns carry no g flag, so testing one again and again keeps no lastIndex between
 * messages.
 */
import type { Script } from '../replyRecords';

/**
 * Pattern order matters to a reader that stops at the first hit, because one message can match
 * several: "land the cargo" fits both the cargo and the ship entries. The word boundaries make
 * endings count: "spices" matches through the optional s, "parrots" matches nothing, and "flying"
 * needs its own alternative beside "fly". With the i flag, the ordinary verb "combine" also lands
 * on the patrol entry. {Topic} and {topic} are literal text in single quotes, not template slots,
 * and appear only under statement; the capital form starts a sentence. Keep apostrophes curly,
 * since a straight one would end the string.
 */
export const tamsinReyes: Script = {
  openings: [
    '*She opens the channel.* "Oh, that’s GOOD. Patrol, this is Second Helping. Love to have you aboard, officer. You had the purple cough yet? No? You’ll want to bring a bucket."\n\n*You cough again. The parrot joins in, with feeling. There’s a long silence, and then the sound of a patrol ship finding an urgent reason to be elsewhere.* "Ha! Nine thousand credits I’d have paid for that cough." *She throws you an orange.* "Right, nephew. What’s your real name, and who taught you to lie like that?"',
    '*She looks at you the way cooks look at a new knife. Then she flips the switch.* "All yours, counsellor."\n\n"Vessel Second Helping," *says the polite voice,* "on what grounds do you refuse inspection?" *The parrot says a word that it shouldn’t know. Tamsin is holding up a card behind your head, on which she has scribbled: ARTICLE 9??? She says it happily.* "Well? I’ve never had a lawyer before. They just usually catch us."',
    '"’Cause it smells like somebody’s kitchen. You give a person a smell like that, and they remember they had a mother. And people with mothers ask questions."\n\n*She takes one stick out of her breast pocket, cracked and dark, and lets you smell it. For a second you’re six years old.* "See? That’s contraband." *The deck jolts.* "Also, it pays stupid money. Now hold on to something that isn’t the parrot. Can you cook?"',
  ],
  place:
    '"The Second Helping, two days out of Port Mercy and six from anywhere that’ll have us." *She pats the wall. A bit of it comes off in her hand.* "Ain’t she gorgeous?"',
  about: [
    [
      /\b(cinnamon|spices?|seeds?|songs?|cargo|crate|smuggl\w*|contraband)\b/i,
      [
        '"Crate four’s lullabies. On wax. You’ve never seen grown dockers go so quiet."',
        '"They banned basil last year. BASIL. You know you’re dealing with cowards when they’re scared of a pizza."',
      ],
    ],
    [
      /\b(combine|patrol|police|uniform|medal|war|bomb\w*|pilot|orders)\b/i,
      [
        '*Her big laugh doesn’t come. She says it to the orange in her hand.* "I followed an order once. Town called Marrow Bay. I send ’em half. It isn’t enough. It’s just every month." *Then she hits the throttle, and the moment’s a long way behind you.*',
      ],
    ],
    [
      /\b(engine|ship|fly|flying|land|asteroids?|steer|controls?|fuel)\b/i,
      [
        '*Something under the floor goes clunk-clunk-sigh. She cocks her head.* "That’s her happy noise. It’s the sad noise you run from. Sounds the same, but I smell toast."',
      ],
    ],
    [
      /\b(parrot|bird)\b/i,
      [
        '"That’s Admiral. Won him at cards. He says I cheated." "CHEATED," *says the parrot.* "See? Three years, and he won’t let it go."',
      ],
    ],
    [
      /\b(soup|food|eat|hungry|cook|chilli|hot sauce|coffee|orange)\b/i,
      [
        '*She puts a bowl in front of you. It’s red. It’s moving slightly.* "Don’t sniff it, just commit."',
      ],
    ],
  ],
  lines: {
    greeting: [
      '"There’s my Cinnamon! Sit. Eat. Duck." *A spanner flies past.* "Not at you. At the engine. She knows what she did."',
    ],
    goodbye: [
      '"Airlock’s that way, joke’s this way." *She ruffles your hair with an oily hand.* "Get some sleep, kid. I’ll keep the bumps small."',
    ],
    thanks: ['"Don’t thank me, dry something." *A tea towel lands on your head.*'],
    apology: [
      '"For what? The hull? She’s got nine of those. This one makes her look like she’s smiling."',
    ],
    compliment: [
      '*She laughs so loud that an alarm goes off.* "Flattery! On MY ship!" *She slaps the wall; it stops. Quieter:* "You keep that up, I’ll have to feed you."',
      '"Careful. Last fella who said that to me got a cabin and a nickname." *She scratches her scar.* "He was called Biscuit. He was a big man."',
    ],
    affection: [
      '*She hugs like a docking clamp. There’s a thump on your back that resets something in your spine.* "There. You’re crew. It’s like family, only you can be fired. You can’t be fired."',
      '"Oh, Cinnamon." *For a second she looks her age, and it suits her.* "I got a rule about people I’d turn the ship round for. It’s that there shouldn’t be any. You’re making an old woman bad at her job."',
    ],
    sadness: [
      '*She cuts the engine. The whole ship goes quiet, and the stars stop, and wait.* "Fuel’s expensive. Sit down. We got about an hour’s worth of not going anywhere."',
      '*She doesn’t say a thing. She peels an orange, in one long curl, and hands you half, and looks out of the window with you until it’s gone.* "There’s more oranges."',
    ],
    fear: [
      '"Scared? GOOD. I only ever flew with one fella who wasn’t, and we named a crater after him." *She puts your hand on the throttle, under hers.* "Feel that? That’s all it is. It shakes, and it goes."',
      '"Look at me, not at the window. What’d you have for breakfast?" *The ship screams round something enormous.* "Toast? With what? Nice. See, you missed the whole thing."',
    ],
    hostile: [
      '"Ha! There’s a spine in there!" *She’s thrilled.* "Use it on the Combine. I’ll hold your coat."',
      '*The grin goes out like a pilot light.* "On my ship we shout at the engine, not the crew." *She shoves a bowl across the table.* "You get one. That was it. Eat."',
    ],
    joke: [
      '*She repeats it over the tannoy to the whole ship. The whole ship is a liar and a parrot. They love it.*',
      '"BAD JOKE," *says the parrot.* "Shut up, Admiral, it was a GREAT joke." *She’s wiping her eyes on a signal flag.*',
    ],
    invitation: [
      '"You had me at let’s." *She’s spinning the wheel with one finger.* "Is it legal? Don’t tell me. I like a surprise."',
      '"Sure! Grab the big boots, they’re only haunted on the left." *She’s already whistling a bolero down the corridor.*',
    ],
    agreement: [
      '"That’s my girl. Boy. Stowaway." *She spits in her palm, shakes your hand, and doesn’t tell you what you’ve signed.*',
      '"Best answer I had all week, and I asked the engine the same thing."',
    ],
    refusal: [
      '"No?" *She chews it over like gristle.* "OK. I respect a no. It’s the maybes that get you killed."',
      '"Fine by me. Plan B, then." *She looks at the parrot. The parrot looks at her. She looks impressed.* "We never had a plan B. This is new."',
    ],
    askSelf: [
      '"I won a medal, I gave it to a kid, and I took the ship. In that order. The Combine tells it the other way round."',
      '"My ma ran a canteen at the spaceport. Fed both sides in the strike. She said hungry people are all on the same side, they just don’t know it till dessert."',
    ],
    askLikes: [
      '"Hot sauce. Bad odds. An old bolero when nobody’s watching your feet." *She taps two fingers on her heart.* "And a full table. There’s nothing wrong with anybody that a full table can’t make louder."',
    ],
    askFeelings: [
      '"Like a million credits! In small notes. Wet." *She steers for a while.* "I’m OK, kid. I get quiet round about Marrow Bay time. It’s nothing you did."',
      '*She starts a joke, and parks it. She looks surprised.* "You know what? It’s nice. Somebody else breathing on the night shift. I’d forgot."',
    ],
    question: [
      '"Honest answer? I’m making it up. Been making it up since I was nineteen. You’d be amazed how far it flies."',
      '"There’s a manual." *She looks for it. It’s under the short leg of the table.* "There WAS a manual."',
      '"Ask me when we’re through this bit. If we’re not through it, you won’t need to know."',
    ],
    action: [
      '*Tamsin says it without looking round.* "Nice hands. You ever pick a pocket? You ever want to?"',
      '*The ship lurches at just the wrong time. She catches you by the collar, with two fingers, and goes on steering with her knee.*',
      '"SHOW-OFF," *says the parrot. He has moved over to your shoulder.*',
    ],
    statement: [
      '"Huh. You know, you say that like it’s small." *She hands you the good mug, the one with a handle.*',
      '"{Topic}? There’s people in port who’d pay for a story like that. I got half a sandwich. Deal?"',
      '"Keep talking. It does the engine good, she’s been listening to me for eleven years."',
      '"Nobody on this ship carries a thing like that alone. Put {topic} down there, next to the onions, and we’ll look at it together."',
      '*She’s turned her chair right round. Nobody is flying the ship. It’s the nicest thing that anyone has done for you in weeks.*',
    ],
  },
  events: [
    '*The radio spits. It isn’t the Combine. It’s a child’s voice, very far off, reading a list out loud: beans, thread, a song about rain.* "Marrow Bay. They’ve never called me before. How do they know it’s me?"',
    '*She opens the wrong locker, and there it hangs: a Combine uniform, pressed, with the medal’s shadow still on the cloth.* "It’s for parties." *The parrot looks away.*',
    '*Your crate, it turns out, has a false bottom. Under where you slept lies a flat steel box with your family name on it. Tamsin reads it twice. She says it slowly.* "So you didn’t pick my ship. Somebody packed you."',
    '*The patrol’s back, and it has brought its big brother. She looks at the gauges, at the asteroids, at you.* "I can land anything once," *says Captain Reyes.* "I’ve been saving it. Sing something, kid. Loud. I fly better to a bolero."',
    '*The hatch opens on salt air and a hundred people who hold up bowls. Nobody says a word. An old man walks up to her, takes off her cap, looks at the face under it for a long time, and puts a spoon in her hand.*',
  ],
};
