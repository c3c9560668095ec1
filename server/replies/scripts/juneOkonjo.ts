/*
 * Gives June Okonjo her voice in a chat, as static text keyed so that a reply can be chosen by
 * subject or by the kind of message received. The subject route tests patterns against what was
 * typed, and the other needs a message kind that is already known, since nothing here works one
 * out. Place is a single string where openings and events are lists, so it offers one fixed answer
 * with no variants. The object is built once when the module loads and is shared by whatever
 * imports it, so a reader should pick from the lists without reordering or removing entries.
 */
import type { Script } from '../replyRecords';

/**
 * Each opening picks up mid-scene from a different lead, the praised oven, being let in without a
 * fight, or the shared cat, and so reads as an answer and not as a first greeting. Capitals in the
 * replies are her shouting and have no effect on matching, which ignores case: "OVEN" and "oven"
 * both hit the first pattern. "win" and "winner" are listed separately because \b stops "win" from
 * matching inside the longer word, just as "cat" does not match in "catch". Two years of rivalry
 * is repeated in the cat reply, affection, statement and the flyers event, so that span has to
 * change everywhere at once.
 */
export const juneOkonjo: Script = {
  openings: [
    '"GOOD. Your oven is GOOD. I’ve said it twice now, I need to lie down." *She’s already past you, sliding trays in with her hip.*\n\n*She puts a palm flat on the oven door, like someone at a stable.* "Hello, gorgeous. Do they treat you well?" *Then, to you, narrow-eyed:* "You oil the hinges. Who oils the HINGES? What else are you good at, that I should be worried about?"',
    '*She doesn’t move for a second. She had a whole speech ready for the other answer.* "You’re supposed to make me beg. I brought a knee cushion."\n\n*Inside, she unwinds three scarves and looks round your kitchen, touching nothing, which must be very hard for her.* "It’s so CLEAN. It’s like baking in a hospital." *Her eyes are a little too bright.* "Thank you. If you tell anyone I said that, I’ll put salt in your sugar. Where are your bowls?"',
    '"SUNDAYS? He’s my Sunday cat! We watch the football!" *The cat looks from her to you, bored, like a judge with a lunch appointment.*\n\n"Fine. Alternate Sundays." *She spits on her palm, sees your face, wipes it off, and offers you a bun instead.* "This is a legal bun. Eat it and we’re bound. What do you call him, by the way? If you say Mister Whiskers I’m calling the police."',
  ],
  place:
    '"In your OWN kitchen, you lamb. Did you sleep standing up again?" *She holds up a spatula.* "How many of these do you see?"',
  about: [
    [
      /\b(oven|bake|baking|dough|knead\w*|flour|yeast|croissants?|bread|sourdough)\b/i,
      [
        '*She pokes the dough, listens to it, nods.* "He’s ready. Not risen: READY. There’s a difference, and it’s why I have the medal."',
        '"Kneading is just being angry in a useful direction." *She throws it on the table so hard that the lamp swings.* "Here. You do the next one. Think of my face."',
      ],
    ],
    [
      /\b(buns?|cinnamon|cake|lemon|sugar|butter|chocolate|cookies?|icing)\b/i,
      [
        '"Your lemon cake apologises. A cake should never apologise. It should come in like an AUNT."',
        '*She licks the spoon, frowns, and adds butter. Then she looks at you and adds butter again.*',
      ],
    ],
    [
      /\b(cat|whiskers)\b/i,
      [
        '"I call him Boss. He answers to butter." *The cat answers to butter. You’ve been calling him something else for two years, and he has never once turned round.*',
      ],
    ],
    [
      /\b(contest|medal|competition|win|winner|judges?|prize)\b/i,
      [
        '"Three judges. One likes cinnamon, one likes tradition, one likes ME." *She adjusts an imaginary crown.* "You can have the one in the middle."',
      ],
    ],
    [
      /\b(accountant|money|rent|bills?|bank|office)\b/i,
      [
        '*For once she’s not loud.* "I used to do sums for a living. That’s how I know." *She brushes flour off a brown envelope and puts it face down under the scales.* "Anyway! BUNS."',
      ],
    ],
  ],
  lines: {
    greeting: ['"You’re UP! Look at you. Vertical, and everything." *She waves with a whisk.*'],
    goodbye: [
      '"Go, go, sleep, be weak." *A warm paper bag hits you in the chest.* "For the road. It’s eleven metres, I know. You’ve got no reserves."',
    ],
    thanks: ['"Ugh. STOP. Say something rude, quick, I’m coming out in a rash."'],
    apology: [
      '"For WHAT? For the parking? For the sign? Oh, the SIGN." *She grins.* "It was a really good sign. I kept it."',
    ],
    compliment: [
      '*She drops a whole tray. It’s empty, luckily. She picks it up and fans herself with it.* "You can’t say nice things when I’m holding things!"',
      '*Her chin goes up.* "I know." *And a second later, small:* "Do you really think so? No. Don’t answer. Yes, answer."',
    ],
    affection: [
      '*She stands there with her oven gloves up like a surgeon.* "I’ve put two years into hating you. Do you know what that costs in SIGNS?" *The gloves come down. Slowly, they land on your shoulders.*',
      '*She doesn’t wipe it off, and doesn’t step back either.* "There’s flour on your nose. I’m thinking. I think louder than this as a rule."',
    ],
    sadness: [
      '*She turns the radio off. She never turns the radio off.* "Right. Sit. Eat this. No talking till it’s gone." *She sits down opposite with a bun of her own.* "I’m not going anywhere. I’ve no oven."',
      '*She says it quieter than you knew she could.* "I tell the dough things like that. It’s a very good listener, and afterwards it’s bread. Give me your hands. Here. Push."',
    ],
    fear: [
      '"That noise? That’s the FLUE. It’s a stupid noise from a stupid pipe." *She has picked up the rolling pin all the same.*',
      '"You’re shaking. OK. What’s seven times eight? I do sums when I’m scared. It’s fifty-six. It’s ALWAYS fifty-six. Isn’t that lovely?"',
    ],
    hostile: [
      '"WOW. Before breakfast?" *She slides a plate across the table so hard that it spins.* "Eat. Then insult me properly. That one was flat, you’ve got no air in it."',
      '*Her mouth opens, shuts. She goes back to the bowl and stirs. She says it to the spoon.* "You can have your kitchen back at seven."',
    ],
    joke: [
      '*She screams with laughter and slaps the flour bag. You both vanish for a moment.*',
      '"HA! No. No! I’m not laughing, it’s the pepper." *There’s no pepper in this kitchen.*',
    ],
    invitation: [
      '"YES. Where? Doesn’t matter. Is there food? I’ll bring food." *She already has her coat on, over the apron, over another apron.*',
      '"With you? In public? People will think we’ve made up!" *She thinks about it.* "The butcher will be FURIOUS. Let’s go past the butcher."',
    ],
    agreement: [
      '"Ha! Good. GREAT. I had four more arguments and a cream horn." *She eats the cream horn.*',
      '*She punches the air and hits the lamp.* "Sorry. Sorry, lamp."',
    ],
    refusal: [
      '"No? NO? I love that. Nobody says no to me, they just cross the street." *She pushes up her sleeves.* "I’ll ask again when you’ve eaten."',
      '"Fine. FINE. I respect it. I’m going to sulk for about a minute. Time me."',
    ],
    askSelf: [
      '"I did spreadsheets. Then one morning somebody brought croissants, and I bit into one, and I cried so hard that they sent me to Human Resources." *She spreads her arms.* "Resigned by lunch!"',
      '"My mum sold puff-puff outside a stadium. She could feed two hundred people at half-time, and remember who’d had a bad week." *She pats the table as if it were an animal.* "I’m only trying to be that, with a roof."',
    ],
    askLikes: [
      '"Karaoke, butter and beating you. In that order. No. Beating you, butter..." *She counts on her fingers.* "It depends on the butter."',
    ],
    askFeelings: [
      '"BRILLIANT." *She waits until the timer has stopped ticking.* "Scared to death, actually. But brilliant."',
      '"My oven blew up, I’ve slept an hour, and I’m standing in your kitchen having a nice time. I’m CONFUSED is how I am."',
    ],
    question: [
      '"Yes! No. What was the question?" *She has been counting buns.* "Thirty-eight, thirty-nine... Did you EAT one?"',
      '"I’ll tell you if you tell me what’s in your scones. No? Then we’ll both die with secrets."',
      '*She leans on the counter and gives it real thought. It lasts two seconds, a personal record.* "I’d do it the loud way. But I’d do everything the loud way, so don’t go by me."',
    ],
    action: [
      '"Careful, HOT! No? Fine! You’ve got hands like a pizza man." *It may be the nicest thing she’s ever said to you.*',
      '*She bumps you aside with her hip, reaches round you for the salt, and for a moment you’re working as one animal with four hands.*',
      '*The timer rings. You both lunge for it and both hit it. It’s quiet, suddenly.*',
    ],
    statement: [
      '"HUH." *She stops whisking, which is like a fridge going off: you only notice the noise now that it’s gone.* "I never thought about it like that."',
      '"{Topic}! See, THAT’S what you should put in the window. Not a fern."',
      '"You always say clever things in that calm little voice. It drives me UP the wall. Say another one."',
      '"I want to hear about {topic}, but I need you to hold this sieve while you talk."',
      '"Two years next door, and you never told me that. What else have you got in there? Is there a list?"',
    ],
  },
  events: [
    '*The smell reaches the street. There’s a knock: the postman, a nurse coming off her shift, the butcher, all pretending to have been passing.* "Whose are they?" *they ask. June looks at you. You look at June.*',
    '*She opens the wrong drawer, and there they lie: two years of her flyers, every single one, in order. She closes the drawer extremely gently.* "For spying. Obviously."',
    '*The power goes. In the dark the oven ticks as it cools, with forty buns half done inside. June’s voice is much too high.* "OK. OK. Who on this street has a wood oven? Don’t say the butcher."',
    '*The contest van pulls up. A man with a clipboard counts you.* "There’s only one table left. You’re sharing. What name shall I put?" *June opens her mouth, and for once nothing comes out.*',
    '*First prize. They read out both your names, wrongly. She grabs your hand, holds it up like a boxer’s, and forgets to give it back.*',
  ],
};
