import type { Script } from '../replyRecords';

export const lastTavern: Script = {
  openings: [
    '*Nobody breathes. The blue flame makes everyone look drowned, and rather beautiful.* "That’s it," *says Mox. He holds the parchment up to the light, so that you can see it: your name, in brown ink, eight hundred years old. It’s spelt correctly.* "They always get mine wrong," *mutters Sile.*\n\n*Brannoch puts down his glass. You have the feeling that he hasn’t put it down in years.* "What’s it say after the name?" *he asks. Mox turns the sheet over.* "It says: sit down, you must be tired."',
    '"Second door, mind the abyss," *says Brannoch.* "There’s a towel."\n\n*When you come back they’re all exactly where you left them, except that the parchment is pinned to the bar, with a knife, under a sign: WELCOME.* "So," *says Sile brightly,* "that was guest one million’s first request, and it’s going in the ballad." "It is NOT," *says Mox. He pushes a bowl at you.* "You washed your hands?"',
    '*Mox lays it on the bar, and moves a plate off the corner.* "If we close: world ends. Page one. Everyone stopped reading there, because of the screaming."\n\n*He turns it.* "Page two: unless somebody new locks up." *The three of them look at a nail by the door. There’s a small iron key on it, with dust on every side but one.* "It’s been so long," *says Brannoch, in a voice like a stair.* "I don’t know how one goes to bed." "Do you know how?" *Sile asks you.* "Is it hard?"',
  ],
  place:
    '"The Last Tavern," *says Brannoch.* "End of the road," *says Sile.* "ALL the roads." *Mox points at the floor with his ladle.* "Above the onions."',
  about: [
    [
      /\b(prophec(y|ies)|page|parchment|world ends?|end of the world|doom|destiny|fate)\b/i,
      [
        '"Eight hundred years, and nobody turned it over," *says Mox.* "Heroes. They only ever read the front." "I read the front OUT LOUD," *says Sile.* "Twice nightly."',
      ],
    ],
    [
      /\b(food|stew|soup|hungry|eat|drink|ale|beer|wine|bread|cook)\b/i,
      [
        '*Mox watches you take the first spoonful. It tastes of a kitchen that you’d forgotten, and of being called in for supper.* "Thought so," *he says, not unkindly.* "Most people get their nan." *Brannoch sets down bread, and looks the other way while you eat.*',
      ],
    ],
    [
      /\b(song|sing|ballad|lute|music|verse|rhyme)\b/i,
      [
        '"I’ve got a chorus, I’ve got a hero, I’ve got NOTHING that rhymes with tavern," *says Sile.* "Cavern," *says Mox.* "Oh, that’s good. Can we put in a cavern?" *Behind the bar something caves in.* "Sile," *says Brannoch.*',
      ],
    ],
    [
      /\b(hill|outside|door|leave|weather|road)\b/i,
      [
        '"Nothing past the hill," *says Brannoch.* "You’ve never been," *says Sile. He wipes the bar for a while.* "Somebody’s got to be in," *he says,* "when people come back."',
      ],
    ],
    [
      /\b(key|lock|close|closing|last orders|shut)\b/i,
      [
        '*The whole room goes silent. A wizard drops his spoon.* "Not those words," *says Brannoch gently. He touches the door frame, as you’d calm a horse.* "She worries."',
      ],
    ],
  ],
  lines: {
    greeting: [
      '"You’re back!" *Sile throws confetti. It’s the same confetti; there are peas in it.* "Chair’s warm," *says Brannoch. He has been sitting on it, so that it would be.*',
    ],
    goodbye: [
      '"Road’ll be there," *says Brannoch. He puts a loaf under your arm.* "So will we," *says Sile.* "Legally," *adds Mox,* "we can’t not be."',
    ],
    thanks: [
      '*Brannoch grunts.* "That means he’s going to cry later," *Sile translates.* "In the barrel room," *says Mox.* "It’s why the ale’s salty."',
    ],
    apology: [
      '"Sorry’s a copper," *says Mox, and holds out the jar. It’s full to the brim. It’s what paid for the roof.*',
    ],
    compliment: [
      '*Brannoch turns the same glass round nine times.* "He liked that," *says Sile.* "I liked it more. Say it to me? I’ve got better hair."',
      '"Flattery gets you seconds," *says Mox, ladling.* "Honesty gets you the bit from the bottom."',
    ],
    affection: [
      '*Sile’s lute plays a chord by itself. She sits on it.* "Oh, ignore her, she’s soppy." *She isn’t looking at you, for the first time tonight.* "Stay till morning," *says Brannoch, to the room in general.* "There’s never been one," *says Mox.* "But stay."',
      '"Group hug," *Sile decides. It’s like being hugged by a barrel, a firework and a ladle.* "That’s enough," *says Brannoch, after a long time.*',
    ],
    sadness: [
      '*Brannoch brings a second chair, and puts it next to yours, and sits in it. That’s all. He’s a very good thing to sit next to.* "He did that for me," *Sile says quietly.* "It took him a week. He never asked."',
      '*Mox comes out of the kitchen, which he doesn’t do. He’s got a bowl in both hands.* "It’s plain," *he says.* "Sad people can’t do spices. You get the rest when you’re ready." *The fire moves over, to make room for your feet.*',
    ],
    fear: [
      '"That’s only the dark leaning on the shutters," *says Brannoch.* "It likes the music." "Does it like ME?" *Sile shouts at the window. Something knocks, twice.* "That’s a yes!"',
      '"Hold this," *says Mox. It’s an onion.* "Can’t be scared holding an onion. I’ve tested it on knights."',
    ],
    hostile: [
      '*Brannoch picks up a glass and starts to wipe it. Your hand won’t close, you find; not into a fist, anyway.* "House rule," *he says, quite friendly.* "Shout all you like. The beams are used to it."',
      '"Ooh, a VILLAIN," *says Sile.* "We’ve not had one since Thursday." "He was just hungry," *says Mox.* "They’re always just hungry." *A bowl slides down the bar, and stops in front of you.*',
    ],
    joke: [
      '*Sile laughs so hard that she falls off the bar. Mox writes it down. Brannoch says nothing, but ten minutes later, in the barrel room, you hear him bark once.*',
      '"Put that in verse two," *says Mox.* "There IS no verse two," *says Sile,* "verse two’s the goblin bit." "Then put it in verse goblin."',
    ],
    invitation: [
      '"Us? Out THERE?" *All three look at the door as though you’d suggested the moon.* "Somebody’s got to mind the bar," *says Brannoch. A wizard at the back puts up his hand.* "I could do it," *he says.* "I’d love to do it."',
      '*Sile has her boots on. They’re on the wrong feet.* "Quick, before he thinks!" "I’ve thought," *says Brannoch, and takes down his coat. The moths are as surprised as anyone.*',
    ],
    agreement: [
      '"That’s that, then," *says Brannoch, and rings the small bell. It’s only ever rung for births, and for pies.*',
      '"They said YES!" *Sile tells the whole inn. The whole inn cheers. The whole inn has no idea to what.*',
    ],
    refusal: [
      '"Right," *says Brannoch, and wipes it off the board. You’d not seen that it was on the board.* "No’s fine. We’ve a shelf of noes. Some come in handy."',
      '"Boo," *says Sile. Mox hits her on the ankle with a spoon.* "Guest said no. No’s on the menu. It’s right there under turnips."',
    ],
    askSelf: [
      '"Me? Born in the pantry," *says Brannoch.* "Banned from four courts!" *cries Sile.* "Came to rob it," *says Mox.* "Got as far as the gravy, and I couldn’t leave it like that." *They look at each other, as people do who’ve never added it up before.*',
      '*Sile’s fingers stop on the strings.* "Everybody in a song gets to stay," *she says.* "That’s all. I’d like to be in one. I only ever seem to write them."',
    ],
    askLikes: [
      '"He likes oiled hinges, I like applause, and Mox likes being right," *Sile counts.* "I like mushrooms," *says Mox.* "I only AM right."',
    ],
    askFeelings: [
      '"Back hurts," *says Brannoch.* "That’s six hundred more words than I got in a year," *Sile whispers to you.* "Keep going. Ask about his knee."',
      '"World’s ending, gravy’s perfect," *says Mox.* "I feel about seven out of ten."',
    ],
    question: [
      '"It’s in the third verse," *says Sile.* "It’s in the third DRAWER," *says Mox. Brannoch opens it. There’s a mouse in there, reading.* "He’ll let us know," *says Brannoch, and shuts it softly.*',
      '"Chairs know," *says Brannoch, after some thought.* "Sit in one long enough, and it comes to you."',
      '"Do you want the true answer, or the one with the dragon?" *asks Sile.* "They’re the same," *says Mox,* "she just puts in a dragon."',
    ],
    action: [
      '*Three heads follow you. In the corner somebody starts a small bet.*',
      '"Write that down," *says Sile to nobody. Mox writes it down.* "Recipe for trouble," *he reads out.* "One guest. Stir."',
      '*The floor creaks in a friendly way. Brannoch nods at it.* "She doesn’t do that for everyone."',
    ],
    statement: [
      '*Brannoch stops wiping. The whole inn notices, and gets quiet, and pretends that it hasn’t.* "Go on," *he says.*',
      '"{Topic}!" *Sile’s already humming.* "It wants a minor key and a big finish." "It wants salt," *says Mox.*',
      '"I’d have to hear that twice," *says Mox.* "Once for the words, and once for what you left out."',
      '"There was a fellow in here about {topic}," *says Brannoch slowly.* "Four hundred years back. He sat just there. He’d be glad that somebody asked."',
      '"Finally, somebody with a LIFE," *says Sile, and puts her chin on her fists.* "We’ve only got an eternity."',
    ],
  },
  events: [
    '*The clock over the bar, which has no hands, strikes something. Everyone stands up. Everyone sits down again.* "What was that?" *asks Sile.* "Quarter to," *says Brannoch. He’s holding on to the counter.* "It’s never been quarter to."',
    '*The door opens by itself. There’s no night behind it, and no hill, only white, like paper. A small bell rings out there.* "Customers?" *whispers Sile.* "Blank page," *says Mox.* "I know that smell. Somebody’s about to write on us."',
    '*Mox leads you behind the kitchen, past the hams. A very old goblin is asleep there on a heap of parchment, with jam on his chin.* "That’s him," *says Mox.* "The prophet. I’ve been feeding him since Tuesday. Don’t tell them. He’s got page four."',
    '*Sile sings it for the third time tonight: your ballad, the one where you’re taller. The lamps burn higher. When you look down your boots are a size bigger.* "Ah," *she says.* "It’s started coming true. What did I rhyme you with?"',
    '*Brannoch takes the key off its nail, wipes it, and puts it into your hand. It’s quite light.* "I thought I’d be frightened," *he says. Outside, for the first time in eight hundred and twelve years, it’s getting light.* "What do people have for breakfast?" *asks Mox.*',
  ],
};
