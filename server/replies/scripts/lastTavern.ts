/*
 * Holds the fixed dialogue of a tavern scene in which Brannoch, Sile and Mox share one voice. It
 * is pure data with no function of its own, so whatever imports it decides when a string is used.
 * The opening passages, the place answer and the later events carry the story, while the topic
 * patterns and the lines grouped by kind of message react to what the guest says. Text between
 * asterisks is narration and text in double quotes is speech. As three people talk within one
 * string, the narration has to show who is speaking. The type-only import is erased on
 * compilation, so it adds no runtime dependency.
 */
import type { Script } from '../replyRecords';

/**
 * The about patterns overlap, so their order matters to a reader that stops at the first hit:
 * "close the door" matches the door pattern and also the later key pattern, and would get the hill
 * reply. The word boundaries make matches exact: "page" hits but "pages" and "prophet" do not, and
 * "last orders" needs a single space between its words. Without a g flag the shared regexes keep
 * no position between tests. In the statement lines {Topic} begins a sentence and {topic} sits
 * inside one, so the capital must suit the spot. Apostrophes are curly because a straight one
 * would end the single-quoted literal.
 */
export const lastTavern: Script = {
  openings: [
    '*Nobody breathes. The blue flame makes everyone look drowned, and rather beautiful. Mox climbs his crate.* "That’s it." *He holds the parchment up to the light, so that you can see it: your name, in brown ink, eight hundred years old. It’s spelt correctly. Sile leaps onto a table.* "They always get mine wrong."\n\n*Brannoch puts down his glass. You have the feeling that he hasn’t put it down in years.* "What’s it say after the name?" *Mox turns the sheet over.* "It says: sit down, you must be tired."',
    '*Brannoch pulls out a chair.* "Second door, mind the abyss. There’s a towel."\n\n*When you come back they’re all exactly where you left them, except that the parchment is pinned to the bar, with a knife, under a sign: WELCOME. Sile says it brightly.* "So, that was guest one million’s first request, and it’s going in the ballad." *Mox sniffs the air.* "It is NOT." *He pushes a bowl at you.* "You washed your hands?"',
    '*Mox lays it on the bar, and moves a plate off the corner.* "If we close: world ends. Page one. Everyone stopped reading there, because of the screaming."\n\n*He turns it.* "Page two: unless somebody new locks up." *The three of them look at a nail by the door. There’s a small iron key on it, with dust on every side but one. Brannoch says it in a voice like a stair.* "It’s been so long. I don’t know how one goes to bed." *Sile turns to you.* "Do you know how? Is it hard?"',
  ],
  place:
    '*Brannoch grunts.* "The Last Tavern." *Sile tunes a string.* "End of the road. ALL the roads." *Mox points at the floor with his ladle.* "Above the onions."',
  about: [
    [
      /\b(prophec(y|ies)|page|parchment|world ends?|end of the world|doom|destiny|fate)\b/i,
      [
        '*Mox salts something.* "Eight hundred years, and nobody turned it over. Heroes. They only ever read the front." *Sile twirls.* "I read the front OUT LOUD. Twice nightly."',
      ],
    ],
    [
      /\b(food|stew|soup|hungry|eat|drink|ale|beer|wine|bread|cook)\b/i,
      [
        '*Mox watches you take the first spoonful. It tastes of a kitchen that you’d forgotten, and of being called in for supper. He says it, not unkindly.* "Thought so. Most people get their nan." *Brannoch sets down bread, and looks the other way while you eat.*',
      ],
    ],
    [
      /\b(song|sing|ballad|lute|music|verse|rhyme)\b/i,
      [
        '*Sile scribbles a rhyme.* "I’ve got a chorus, I’ve got a hero, I’ve got NOTHING that rhymes with tavern." *Mox taps the ladle.* "Cavern. Oh, that’s good. Can we put in a cavern?" *Behind the bar something caves in. Brannoch pokes the fire.* "Sile."',
      ],
    ],
    [
      /\b(hill|outside|door|leave|weather|road)\b/i,
      [
        '*Brannoch sets down a bowl.* "Nothing past the hill." *Sile leans on the bar.* "You’ve never been." *He wipes the bar for a while.* "Somebody’s got to be in, when people come back."',
      ],
    ],
    [
      /\b(key|lock|close|closing|last orders|shut)\b/i,
      [
        '*The whole room goes silent. A wizard drops his spoon. Brannoch says it gently.* "Not those words." *He touches the door frame, as you’d calm a horse.* "She worries."',
      ],
    ],
  ],
  lines: {
    greeting: [
      '"You’re back!" *Sile throws confetti. It’s the same confetti; there are peas in it. Brannoch checks the door.* "Chair’s warm." *He has been sitting on it, so that it would be.*',
    ],
    goodbye: [
      '*Brannoch looks up.* "Road’ll be there." *He puts a loaf under your arm. Sile tosses her hair.* "So will we." *Mox squints at you.* "Legally, we can’t not be."',
    ],
    thanks: [
      '*Brannoch grunts. Sile bows to nobody.* "That means he’s going to cry later." *Mox reads a footnote.* "In the barrel room. It’s why the ale’s salty."',
    ],
    apology: [
      '*Mox holds out the jar.* "Sorry’s a copper." *It’s full to the brim. It’s what paid for the roof.*',
    ],
    compliment: [
      '*Brannoch turns the same glass round nine times. Sile strums a chord.* "He liked that. I liked it more. Say it to me? I’ve got better hair."',
      '*Mox is ladling.* "Flattery gets you seconds. Honesty gets you the bit from the bottom."',
    ],
    affection: [
      '*Sile’s lute plays a chord by itself. She sits on it.* "Oh, ignore her, she’s soppy." *She isn’t looking at you, for the first time tonight. Brannoch says it to the room in general.* "Stay till morning." *Mox chops an onion.* "There’s never been one. But stay."',
      '*Sile leaps onto a table.* "Group hug." *It’s like being hugged by a barrel, a firework and a ladle. Brannoch says it after a long time.* "That’s enough."',
    ],
    sadness: [
      '*Brannoch brings a second chair, and puts it next to yours, and sits in it. That’s all. He’s a very good thing to sit next to. Sile says it quietly.* "He did that for me. It took him a week. He never asked."',
      '*Mox comes out of the kitchen, which he doesn’t do. He’s got a bowl in both hands.* "It’s plain. Sad people can’t do spices. You get the rest when you’re ready." *The fire moves over, to make room for your feet.*',
    ],
    fear: [
      '*Brannoch rubs his back.* "That’s only the dark leaning on the shutters. It likes the music." *Sile says it at the window.* "Does it like ME?" *Something knocks, twice.* "That’s a yes!"',
      '*Mox stirs the pot.* "Hold this." *It’s an onion.* "Can’t be scared holding an onion. I’ve tested it on knights."',
    ],
    hostile: [
      '*Brannoch picks up a glass and starts to wipe it. Your hand won’t close, you find; not into a fist, anyway. He sounds quite friendly.* "House rule. Shout all you like. The beams are used to it."',
      '*Sile tunes a string.* "Ooh, a VILLAIN. We’ve not had one since Thursday." *Mox climbs his crate.* "He was just hungry. They’re always just hungry." *A bowl slides down the bar, and stops in front of you.*',
    ],
    joke: [
      '*Sile laughs so hard that she falls off the bar. Mox writes it down. Brannoch says nothing, but ten minutes later, in the barrel room, you hear him bark once.*',
      '*Mox sniffs the air.* "Put that in verse two." *Sile twirls.* "There IS no verse two, verse two’s the goblin bit." "Then put it in verse goblin."',
    ],
    invitation: [
      '"Us? Out THERE?" *All three look at the door as though you’d suggested the moon. Brannoch wipes a glass.* "Somebody’s got to mind the bar." *A wizard at the back puts up his hand.* "I could do it. I’d love to do it."',
      '*Sile has her boots on. They’re on the wrong feet.* "Quick, before he thinks!" *Brannoch takes down his coat.* "I’ve thought." *The moths are as surprised as anyone.*',
    ],
    agreement: [
      '*Brannoch rings the small bell.* "That’s that, then." *It’s only ever rung for births, and for pies.*',
      '"They said YES!" *Sile tells the whole inn. The whole inn cheers. The whole inn has no idea to what.*',
    ],
    refusal: [
      '*Brannoch wipes it off the board.* "Right." *You’d not seen that it was on the board.* "No’s fine. We’ve a shelf of noes. Some come in handy."',
      '*Sile scribbles a rhyme.* "Boo." *Mox hits her on the ankle with a spoon.* "Guest said no. No’s on the menu. It’s right there under turnips."',
    ],
    askSelf: [
      '*Brannoch pulls out a chair.* "Me? Born in the pantry." *Sile leans on the bar.* "Banned from four courts!" *Mox salts something.* "Came to rob it. Got as far as the gravy, and I couldn’t leave it like that." *They look at each other, as people do who’ve never added it up before.*',
      '*Sile’s fingers stop on the strings.* "Everybody in a song gets to stay. That’s all. I’d like to be in one. I only ever seem to write them."',
    ],
    askLikes: [
      '*Sile tosses her hair.* "He likes oiled hinges, I like applause, and Mox likes being right." *Mox taps the ladle.* "I like mushrooms. I only AM right."',
    ],
    askFeelings: [
      '*Brannoch grunts.* "Back hurts." *Sile says it to you.* "That’s six hundred more words than I got in a year. Keep going. Ask about his knee."',
      '*Mox squints at you.* "World’s ending, gravy’s perfect. I feel about seven out of ten."',
    ],
    question: [
      '*Sile bows to nobody.* "It’s in the third verse." *Mox reads a footnote.* "It’s in the third DRAWER." *Brannoch opens it. There’s a mouse in there, reading. Brannoch shuts it softly.* "He’ll let us know."',
      '*Brannoch says it after some thought.* "Chairs know. Sit in one long enough, and it comes to you."',
      '*Sile strums a chord.* "Do you want the true answer, or the one with the dragon?" *Mox chops an onion.* "They’re the same, she just puts in a dragon."',
    ],
    action: [
      '*Three heads follow you. In the corner somebody starts a small bet.*',
      '*Sile says it to nobody.* "Write that down." *Mox writes it down.* "Recipe for trouble. One guest. Stir."',
      '*The floor creaks in a friendly way. Brannoch nods at it.* "She doesn’t do that for everyone."',
    ],
    statement: [
      '*Brannoch stops wiping. The whole inn notices, and gets quiet, and pretends that it hasn’t.* "Go on."',
      '"{Topic}!" *Sile’s already humming.* "It wants a minor key and a big finish." *Mox stirs the pot.* "It wants salt."',
      '*Mox climbs his crate.* "I’d have to hear that twice. Once for the words, and once for what you left out."',
      '*Brannoch says it slowly.* "There was a fellow in here about {topic}. Four hundred years back. He sat just there. He’d be glad that somebody asked."',
      '*Sile puts her chin on her fists.* "Finally, somebody with a LIFE. We’ve only got an eternity."',
    ],
  },
  events: [
    '*The clock over the bar, which has no hands, strikes something. Everyone stands up. Everyone sits down again. Sile leaps onto a table.* "What was that?" *Brannoch pokes the fire.* "Quarter to." *He’s holding on to the counter.* "It’s never been quarter to."',
    '*The door opens by itself. There’s no night behind it, and no hill, only white, like paper. A small bell rings out there. Sile tunes a string.* "Customers?" *Mox sniffs the air.* "Blank page. I know that smell. Somebody’s about to write on us."',
    '*Mox leads you behind the kitchen, past the hams. A very old goblin is asleep there on a heap of parchment, with jam on his chin.* "That’s him. The prophet. I’ve been feeding him since Tuesday. Don’t tell them. He’s got page four."',
    '*Sile sings it for the third time tonight: your ballad, the one where you’re taller. The lamps burn higher. When you look down your boots are a size bigger.* "Ah. It’s started coming true. What did I rhyme you with?"',
    '*Brannoch takes the key off its nail, wipes it, and puts it into your hand. It’s quite light.* "I thought I’d be frightened." *Outside, for the first time in eight hundred and twelve years, it’s getting light. Mox salts something.* "What do people have for breakfast?"',
  ],
};
