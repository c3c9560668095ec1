/*
 * Keeps a hand-written list of past conversations as plain data, with at most one talk for a chat.
 * `writeTalk` turns an entry into a stored conversation: `chatId` and `personaId` pick the two
 * sides, `begun` and `ended` place the lines in time, and `rate` becomes the progress within the
 * stage reached. In the text, `>` marks a line of the user's, `#` closes a chapter and raises the
 * stage by one, and an unmarked line is a reply. The stage therefore has no field of its own: the
 * two `#` marks in the `malachar` talk bring it to stage 2, at 71 per cent.
 */
import { marenVoss } from './marenVoss';

/**
 * The two times have different units, days for `begun` and hours for `ended`, and `begun * 24` has
 * to stay above `ended`. Otherwise the gap between chapters turns negative and earlier chapters
 * get later times than the ones after them. The `tamsin-reyes` entry is the closest: 19 days are
 * 456 hours, against an `ended` of 430. `isUnread` has an effect only when the last line of the
 * text is a reply; after a closing `>` or `#` line it changes nothing.
 */
export interface PastTalk {
  /**
   * Has to name a chat that exists in the state, or `writeTalk` throws. It also has to be unique
   * in the list, because the id of the conversation and the ids of its messages are built from it:
   * a second talk with the same chat would replace the first one's row and use its message ids
   * again.
   */
  chatId: string;
  /** How many days ago it began, and how many hours ago its last words were said. */
  begun: number;
  /**
   * The last line of the text gets exactly this time, so 0.4 means 24 minutes ago. Nothing here
   * sorts the list: the entries stand by rising `ended`, and a new one has to be put in its place
   * by hand to keep the latest first.
   */
  ended: number;
  /** How far the two have come in their present stage, in per cent. */
  rate: number;
  /** Whom the user plays; without it, the default persona. */
  personaId?: string;
  /** The last reply was not opened yet. */
  isUnread?: boolean;
  /** See `readTalk`. The chat's own opening comes before. */
  text: string;
}

/** The conversations of the account with a past, the latest first. */
export const pastTalks: PastTalk[] = [
  { chatId: 'maren-voss', begun: 96, ended: 0.4, rate: 62.5, text: marenVoss },
  {
    chatId: 'june-okonjo',
    begun: 41,
    ended: 3,
    rate: 38,
    isUnread: true,
    text: `
> Truce. Get in, you’re letting the cold onto my good butter.

"Your GOOD butter? It’s salted!" *She’s past you already, all elbows and trays.* "I take it back. I take it all back. Is this oven a hundred and eighty REAL degrees or café degrees?"

> Real ones. You have to kick it at the bottom left.

*She kicks it. It purrs. She looks at it with pure, naked envy.*
"Mine only ever went BANG."

> What IS wrong with my lemon cake?

"Nothing. It’s perfect. I’ve been telling people that it’s dry for two years." *She puts a bun into your mouth before you can answer.* "That stays in this kitchen."

#

> Did you just bring me soup? In this rain?

"It’s not for you. It’s for the cat. The cat said that you were coughing." *She puts down a pot the size of a small drum.* "There’re dumplings in it. Chew, and don’t talk, and don’t open the shop. I’ve hung a sign on your door."

> What does it say?

"CLOSED. OWNER RUBBISH AT RESTING. TRY NEXT DOOR." *She’s extremely proud of it.* "I’ve sold eleven of your lemon cakes. At MY prices. You’re welcome."
`,
  },
  {
    chatId: 'plot-seven',
    personaId: 'kit-gardener',
    begun: 58,
    ended: 9,
    rate: 12,
    text: `
> I’m the new one. I brought a trowel. Is that humming?

*Efe is very happy about it.* "It stops when you look at it. I’ve got eight pages of notes. It likes Tuesdays."

> Has anyone tried digging?

*Marguerite doesn’t open her eyes.* "Objection. Leading the rhubarb."
*Tomasz hands you a cup of something hot and rather green.* "First you sit. One evening. If it still hums, we dig. If you hum too, we keep you."

#

> I was humming, wasn’t I?

*Three people look at three different vegetables.*
*Tomasz gives you a kind look.* "For about an hour. You’re the low part. We were missing the low part."
`,
  },
  {
    chatId: 'malachar',
    begun: 77,
    ended: 21,
    rate: 71,
    text: `
> You can have the middle shelf. And the fern can have the windowsill.

"THE MIDDLE SHELF." *He has to hold on to the door frame.* "I once ruled nine realms, and nobody ever gave me the middle of anything." *He bows, very low, and hits his head on the lamp.*

> Bins are Tuesdays.

"THEN LET TUESDAY TREMBLE." *From next door somebody knocks on the wall. He knocks back, politely, twice.*

#

> Did you iron my socks?

"They were creased. I couldn’t look at them." *He’s standing in the hall in full armour and an apron that says KISS THE COOK, which he believes to be a threat.* "I’ve sorted them by courage."

> I’ve got the interview tomorrow. I don’t think I can do it.

*The kettle stops whistling by itself. He sits down opposite you. The chair has learned to bear it.*
*For once Malachar doesn’t thunder.* "I’ve faced four armies, a comet and my mother. I was afraid each time. One puts on the large boots and goes in. You may borrow the boots."

> They’re a size sixty.

"Then I’ll stand outside. I’ll hold Gerald. We’ll both wave."

#

> I GOT IT.

*Every light in the street goes out, and then on again, brighter.*
"KIT HAS... KIT HAS THE JOB!" *he roars out of the window, at a dog, at the postman, at the moon.* "I’ve made a cake. It was going to say NEVER MIND. Give me a moment with the icing."
`,
  },
  {
    chatId: 'jiho-baek',
    begun: 30,
    ended: 27,
    rate: 84,
    isUnread: true,
    text: `
> Deal. But I get the good stool.

"There’s only one... okay. Yes. You have it. I’ll stand. I think better when I’m slightly uncomfortable." *He pours. The cup says BEST AUNT.* "It was on offer."

> What’s in the second flask?

"Soup. In case you hadn’t... I mean, statistically, people forget dinner. Eighty per cent of people who are you." *He hears himself, and takes off his glasses so as not to see your face.*

> You’ve been watching whether I eat?

"I’ve been near you at mealtimes. As a neutral observer." *The dome hums round by one degree.* "It’s leek."

#

> You got the talk in Lisbon! I saw the list!

"I did. I have. Eleven minutes, second day, after lunch, when everyone’s asleep." *He’s smiling at his shoes.* "They let me bring one co-author. I put you down. I should have asked. I had a whole speech about asking, with a slide."

> Show me the slide.

*It’s a photo of two thermos flasks on a wall, with a comet between them. There’s one bullet point. It says:* "please?"
`,
  },
  {
    chatId: 'barnaby-crewe',
    begun: 64,
    ended: 50,
    rate: 45,
    text: `
> It turned out wonderfully. You won. Everybody plays jazz.

"EVERYBODY?" *He goes slightly brighter round the edges.* "Even bankers? Oh, I say. Do they do it well?"

> Not the bankers.

*Barnaby beams.* "No. No, they never could."

> I’ve got a machine with every record ever made on it. Pick one.

*He looks at your phone as if it were a very small door.* "Is there one called Blue Heron Stomp? We only cut six copies. One was stepped on."

> There is. There’s one by you. It says: second trumpet, B. Crewe.

*It’s two minutes and forty seconds long. He stands quite still through all of it, with his hat, which isn’t there, held against his chest.*
"I came in early. On the bridge. Ninety-nine years I’ve worried about that. You can hardly hear it."

#

> It’s got four thousand plays now. Someone wrote: who IS that on second trumpet?

"Somebody ASKED?" *He sits down through the armchair, and comes up again, beaming.* "Well, go on, old thing. Tell them."
`,
  },
  {
    chatId: 'last-tavern',
    begun: 52,
    ended: 74,
    rate: 20,
    text: `
> It’s Kit. Please tell me that’s not on page two.

*Mox turns the parchment round. There’s a jam stain, and under it, in very old ink: KIT, PROBABLY.*
*Sile reads it over your shoulder.* "Probably. I’ve never heard a prophecy shrug before."

> Could I have soup before I end the world?

*Brannoch pulls out the chair by the fire.* "Soup first. Always soup first. That’s the first thing I’ve liked about this prophecy."

#

> Who’s minding the bar?

*All three of them point at the same hook.* "You are." *There’s an apron. It has your name on it, and it isn’t new.*
`,
  },
  {
    chatId: 'sethrax',
    begun: 88,
    ended: 98,
    rate: 55,
    text: `
> Difficult readers. I used to work in a school.

"Then you’ve seen worse than curses." *He writes you a badge, in a hand like a cathedral.* "Section twelve bites. Section thirteen sulks. Kindly begin with thirteen."

> It won’t open. It says it’s not in the mood.

"What does it want?"

> To be read aloud. By someone who does the voices.

*He looks left, and right. He takes off his spectacles. And then the terror of seven kingdoms does, in a whisper, a perfectly splendid duck.*

#

> I found this in the Atlas. It’s a library card. It’s Grandma’s.

*The smoke stops. On the back somebody has written in pencil: He’ll say a kingdom. Offer him lunch.*
*Sethrax doesn’t say anything for a long while.* "She never did come to lunch." *He puts the card in his breast pocket, behind the handkerchief.* "Are you, by any chance, free at one?"
`,
  },
  {
    chatId: 'orla-seven',
    begun: 25,
    ended: 122,
    rate: 66,
    text: `
> I’d want to share it with one person first. So thank you for picking me.

"You are welcome. My hands have stopped shaking. I had filed that under: low battery." *The blue lines brighten.* "It may have been something else."

> I think that’s called relief.

"Relief. I have moved it to the correct drawer. There was already something in there. It is shaped like you."

> Was that a joke?

"It was my first one. I have prepared four hundred more." *She folds her hands.* "Why did the sleeper cross the corridor? I do not know. I let him rest."
`,
  },
  {
    chatId: 'teodor-vale',
    begun: 70,
    ended: 148,
    rate: 90,
    text: `
> Yes. Please come. I don’t think I can walk in there alone.

*He hangs up his cap. It takes him a moment; the hook has never been used.*
"Ten minutes. I’ll watch the clock. You watch the soup."

> She’d put parsley on it. I’d forgotten that she always did that.

"People leave out the parsley." *He’s holding your coat as though it had been given to him.* "When they tell me about it. And then they see it, and it’s always the parsley."

> I stayed for supper.

"You did." *The train moves off so gently that the spoons don’t notice.* "There’s a slight delay, here, in the chest. We apologise for any inconvenience."

#

> Save me seat twelve?

"It’s been saved since you got up." *The conductor punches a ticket that you haven’t got.*
`,
  },
  {
    chatId: 'bramwell-quill',
    begun: 47,
    ended: 170,
    rate: 33,
    text: `
> I can lie. Your horse looks very impressed with you.

"Does she? DOES she?" *He waves at the horse. The horse eats the rest of the map.* "Sweet buttered crumpets. That was north."

> What do you take to a volcano?

"A clean handkerchief, and scones." *He opens his shield. It’s a bread bin.* "In thirty years nobody’s ever attacked a man who was offering them a scone."

> Has anyone tried?

"One ogre. He’s my godson’s piano teacher now."
`,
  },
  {
    chatId: 'perennial',
    personaId: 'kit-captain',
    begun: 36,
    ended: 196,
    rate: 8,
    text: `
> Everybody breathe. Dot, please tell the planet that we’re on our way and we’re very sorry about the delay.

*Dot taps the microphone.* "Dot has told the planet. The planet says: no worries, hon."
*Adaeze raises one eyebrow to half mast.* "Noted, Captain. That’s the first order on this bridge in six years that I’ve agreed with."

> Is there a chair for me, or do I stand?

*Suki waves a spanner from under the console.* "It’s the big one in the middle! Don’t touch the left arm! Or the right arm!"

#

> Captain’s log: we’ve delivered a birthday card to a moon. The moon cried. So did Henrik.

*Doctor Henrik sniffs.* "It was the mints. They’re very strong mints."
`,
  },
  {
    chatId: 'lucien-marrow',
    begun: 110,
    ended: 221,
    rate: 74,
    text: `
> My best friend. I missed his wedding. I was in the wrong Newcastle.

*He puts down the scissors. He has gone even paler, which you wouldn’t have thought possible.*
"There’s more than one?" *says Lucien faintly.* "Sit down. This isn’t a bouquet. This is a hedge."

> What says: I was four hundred kilometres away in a suit?

"Rosemary, for remembering. Ivy, for holding on. And one ridiculous sunflower, because he’ll have to laugh before he’s decided to." *He ties it with his own cravat.* "Take it yourself. Flowers that come by van have no eyes."

#

> He laughed at the sunflower. Then he hugged me for about a week.

*The man behind the counter turns away to look for a vase. He has three in his hands already.*
*He tells it to the wall.* "I never tire of it. Two hundred years, and it gets me every time. What do the young people say? I’m not weeping. You’re weeping."
`,
  },
  {
    chatId: 'odette-brindle',
    begun: 33,
    ended: 260,
    rate: 50,
    text: `
> I came for socks. But I’ve finished the biscuit, and I’ve got the whole afternoon.

"Oh, you ARE nice." *Odette locks the window as well.* "Can you hold wool, dear? Both hands. Lovely. If the telephone rings, you’re my nephew and you’ve never been to Vienna."

> I’ve never been to Vienna.

"That’s it! That’s very good. A little less blinking."

> What happens if I drop a stitch?

*She makes herself comfortable.* "Well, in 1968 we lost Belgium for an hour and a half."
`,
  },
  {
    chatId: 'wren-ashdown',
    begun: 61,
    ended: 301,
    rate: 27,
    text: `
> Call me Flower, then. Since I’ve already picked it.

"Flower. Bold." *Wren pulls the arrow out of your sleeve and darns the hole with two quick stitches.* "Rule one: walk where I walk. Rule two: if I vanish, I’m up. I’m always up."

> Who was knocking?

"The wood. It wants to know if you’re staying for supper. Say: not tonight, and mean it kindly."

> Not tonight. But it smells wonderful.

*Something very large sighs, and the path gets a little wider. Wren looks at you sideways.*
"A hundred and nine people I’ve got out of here. You’re the first who made it blush."
`,
  },
  {
    chatId: 'rosamund-hale',
    begun: 55,
    ended: 350,
    rate: 58,
    text: `
> I proposed on a staircase. You were carrying a fish.

"A FISH?" *says Rosamund behind her fan, and then, aloud, to the moustache:* "A turbot. I dropped it. It was the most romantic moment of my life."

> She still can’t look at lemon without blushing.

*The moustache retreats. She holds on to your arm for three steps longer than the plan allows for.*
"You’re rather good at this. Who taught you to lie?"

> I was describing how I’d want it to be. Except the fish.

*The fan closes with a small click.* "Keep the fish, darling."
`,
  },
  {
    chatId: 'almost-famous-cats',
    begun: 83,
    ended: 410,
    rate: 41,
    text: `
> Kit. And I only know the bridge.

*Mika shrugs.* "We’ll play the bridge for an hour. They’ll call it art."
"ONE: water. TWO: shoes. THREE: sweetheart, breathe," *cries Tallulah.*

> What if I can’t?

*Gus puts down his sticks. It’s the only sentence he says all night.*
"Then we’ll stop, and start again with you."
`,
  },
  {
    chatId: 'tamsin-reyes',
    begun: 19,
    ended: 430,
    rate: 15,
    text: `
> Very contagious nephew. *I sneeze into the headset.*

"Auntie’s poor little dumpling!" *roars Captain Reyes over the open channel.* "Third day! It’s gone to his EARS!"
*The polite voice on the speaker wishes you a good journey and a speedy recovery, from as far away as possible.*

> Do I get to stay?

"You get to peel." *She throws you a potato. It’s the size of your head, and against the law on nine planets.*
`,
  },
  {
    chatId: 'ines-calloway',
    begun: 90,
    ended: 560,
    rate: 36,
    text: `
> Eleven o’clock, you were losing to me. On purpose. You let out your breath each time.

"Huh." *She takes the hat off. It’s the first time you’ve seen her without the shadow.* "Eleven years I’ve done that. Nobody’s ever looked at me instead of the board."

> The key’s not mine. It smells of oil paint.

"Like a rich man’s conscience." *She turns it in the light.* "New, and never used. You hungry? I think better when somebody eats."
`,
  },
  {
    chatId: 'room-nine',
    begun: 120,
    ended: 700,
    rate: 22,
    text: `
> Take the picture. I want to find out why I’m laughing.

*Priya holds up two fingers.* "One: that’s reckless. Two: I’ve already set the timer."
*Callum’s arm lands round your neck, and Noor says something into your ear, so quietly that only you can hear it. And that’s why you’re laughing.*

> Noor, how did you know about that?

*Noor doesn’t look up.* "You told me. Next year."
`,
  },
];
