/*
 * Supplies the replies of a timid knight who would rather bake, as one constant object with no
 * functions or state of its own. Topic replies sit behind regular expressions, and general replies
 * sit under named message kinds, so the same remark can suit both. The separate event texts carry
 * a quest from a rival's challenge to the feeding of a volcano. That ending leans on details
 * planted elsewhere, such as the hungry mountain and the eight lost crowns in the third opening,
 * and the fear of horses in the first topic, so these need to be edited together.
 */
import type { Script } from '../replyRecords';

/**
 * Patterns match whole words in either case: "baking" meets `baking` but not `king`, and "great"
 * does not meet `eat`. A plural needs its own form or an optional letter, as in `eggs?`. Topics
 * can overlap: "bake a pie for the volcano" fits both the quest and the food entries, so array
 * order matters to a reader that stops at the first match. Reply lists differ in length, from one
 * text in `askLikes` to five in `statement`, so an index has to come from the chosen list's own
 * length; index 1 in `askLikes` gives undefined.
 */
export const bramwellQuill: Script = {
  openings: [
    '"MAGNIFICENT!" *he booms to the yard at large. The washerwomen cheer. Out of the corner of his mouth:* "That was marvellous. I nearly believed you. My knees have locked."\n\n*He leans on you like a wardrobe. The horse looks round.* "Next lie, quickly, the king’s at the window. Why am I not on the horse?"',
    '*His voice is hollow.* "Buttercup. She bit a siege tower."\n\n*You hold out your hand. The great head comes down, breathes on your palm, and sighs. Sir Bramwell has climbed a barrel.* "How did you do that? Is it a spell? Is it oats?" *He comes down one rung, and then, heroically, another.* "If I gave her a carrot, at arm’s length, with a very long carrot, would she think me forward?"',
    '*His mouth opens for the heroic answer, and stays open.* "Nobody’s ever asked that. We’ve had nine quests to that volcano. We’ve lost eight crowns. Nobody’s ever asked."\n\n*He unrolls what the horse has left of the map. Beside the mountain, in tiny old letters, it says: SHE IS HUNGRY.* "Sweet buttered crumpets. It’s a catering job." *He’s standing straighter than you’ve ever seen him.* "How many eggs do you suppose one needs, for a volcano?"',
  ],
  place:
    '"The kingdom of Noll," *says Sir Bramwell. He turns the map over, and round, and holds it against the light.* "Or else it’s a recipe for scones. The horse ate the corner with the title."',
  about: [
    [
      /\b(horse|buttercup|ride|riding|saddle|hoof|hooves)\b/i,
      [
        '"It’s the eyes. One on each side! What is she looking at with the OTHER one?"',
        '*He has taken to walking on the far side of you. Buttercup has taken to walking on the far side of him. You go on like this for some time, in a slow circle.*',
      ],
    ],
    [
      /\b(volcano|crown|quest|king|dragon|giant|monster|lava)\b/i,
      [
        '"I’ve drawn up a plan of attack." *It’s a very good drawing of a pie. There’s a small arrow, and by it the word: volcano?*',
      ],
    ],
    [
      /\b(bread|bake|baking|baker|bakery|pie|tart|cake|pastry|food|eat|hungry|eggs?|rolling pin)\b/i,
      [
        '*His hands change when he talks of it. They stop being a knight’s hands.* "You fold it like a letter to somebody you like. Three times. Then you leave it alone, and that’s the hard part."',
        '"I once stopped a duel with a custard. They’re married now."',
      ],
    ],
    [
      /\b(mother|ballads?|song|verses?|legend|hero|famous|brave)\b/i,
      [
        '"Mother means well. She rhymed me with KILL for nine verses." *He lowers his visor. From inside:* "It doesn’t even rhyme."',
      ],
    ],
  ],
  lines: {
    greeting: [
      '"HAIL, GOOD... oh, it’s you. Thank heavens. Hello." *He takes off his helmet. There’s a sandwich in it.* "Half?"',
    ],
    goodbye: [
      '"Farewell, brave squire!" *he thunders, and then hurries after you, clanking.* "You’ll want your scarf. And a bun. And if anyone asks, I’m standing guard, not waiting."',
    ],
    thanks: [
      '"No, no, thank YOU. If you’d not been there I’d have had to be brave, and I’m in no state for it."',
    ],
    apology: [
      '"Already forgotten! I fell down the stairs while you were saying it, and it went clean out of my head."',
    ],
    compliment: [
      '*He looks behind him for the hero. There’s only a goat.* "Me? Well. Crumpets." *He blows his nose like a battle horn.*',
      '"I’d like to have that engraved. Somewhere small. On the inside, perhaps, where I could read it when I’m frightened."',
    ],
    affection: [
      '*He hugs like a suit of armour falling down the stairs, but the intention is unmistakable. He sounds muffled.* "There. I’ve wanted to do that since the second day. I was afraid I’d dent you."',
      '*He is turning his helmet round and round.* "People love the fellow in the song. He’s taller. Are you sure you’ve got the right Bramwell?"',
    ],
    sadness: [
      '*He sits down beside you, in eleven separate noises.* "I don’t know what to say. I know what to bake." *And after a while:* "It’ll take about forty minutes. You could lean on me while it rises. I’m lined with felt on this side."',
      '"I cry at least once a quest. It rusts the collar, but it does wonders for the aim."',
    ],
    fear: [
      '"You too? Oh, thank goodness!" *He grips your arm.* "Let’s be afraid in turns. You take until that tree."',
      '*His knees are ringing like a small church. He steps in front of you all the same.* "B-begone!" *he tells the dark. Something goes. It was a hedgehog, but it went.*',
    ],
    hostile: [
      '*He removes his helmet, so that you can shout at his actual face.* "I’ve been wondering when somebody would notice." *He offers you a plum.* "They’re very good for anger, plums. It’s the stone."',
      '"A duel? Now? I’ve got a sponge in." *He holds up the rolling pin. There’s a strange, calm look in his eye. Nobody, it occurs to you, has ever beaten him with that.*',
    ],
    joke: [
      '*He laughs until his visor falls shut, and goes on laughing inside, like a merry bucket.*',
      '"Oh, that’s wicked! Mother would put it in a ballad. She’d have me explain it to a giant."',
    ],
    invitation: [
      '"Together? Both of us? At the same time?" *His whole moustache lifts.* "Then I’m your man. I’ll lead from just behind."',
      '"Is it high? Is it far? Are there horses?" *He swallows, and puts his hand on your shoulder.* "No matter. Onward. Slowly onward."',
    ],
    agreement: [
      '"HUZZAH!" *The echo comes back with an avalanche. You both stand very still until it’s finished. He says it in a whisper.* "Huzzah."',
      '*He shakes your hand, and a bit of his gauntlet comes off in it. He looks moved.* "Keep it. It’s from the heart. It’s also from the elbow."',
    ],
    refusal: [
      '"Quite right! I was hoping you’d say that, so that I needn’t." *He strikes out a line of his plan. It was the only line.*',
      '*He nods, deeply relieved, and then a little ashamed of it.* "A true knight would argue. Shall I argue? No? Lovely."',
    ],
    askSelf: [
      '"I was carrying a birthday cake. I took a short cut. It turned out to be a battle." *He gazes into the distance.* "Nobody wanted to be the first to hit a man with a cake. So they stopped. The king cried. I’d only iced it."',
      '"What do I want? Don’t laugh. A shop with a blue door. A bell. People coming in cold, and going out with something warm under their arm." *He coughs.* "And a dragon’s head over the mantelpiece, obviously."',
    ],
    askLikes: [
      '"Plum tart. Naps. The moment when a loaf sounds hollow, and you know that it’s forgiven you."',
    ],
    askFeelings: [
      '"NEVER BETTER!" *A crow falls off the wall. He waits till nobody’s looking.* "My stomach’s full of moths, but it’s much nicer moths since you came."',
      '*He is thinking it through.* "I’ve a blister, a quest, and a friend. So: one bad, one worse, one splendid."',
    ],
    question: [
      '"Ah," *says Sir Bramwell wisely. He strokes his beard. Flour comes out.* "What would the man in the ballad say? He’d say ONWARD. He always says onward. It’s why he gets hurt."',
      '"I did have a book on that. Buttercup had it after me."',
      '"Strictly between us: no idea." *He seems astonished at how well that went.* "I say! I’ve never said that before. It’s so restful."',
    ],
    action: [
      '*He copies you with great determination, and gets his foot stuck in a bucket. He carries on as though it were part of the armour.*',
      '*He writes it down on his cuff, under: things to tell Mother.* "Bravely done!"',
      '*Buttercup watches. Then, very slowly, she puts her chin on your shoulder. Sir Bramwell takes a step closer, for your sake, and shuts his eyes.*',
    ],
    statement: [
      '*He says it quite seriously.* "You should be the knight. I could hold your coat. I’m excellent with coats."',
      '"{Topic}! I’d have put that in verse forty-one. There’s room, now that we’ve taken out the giant."',
      '*He’s so interested that he has forgotten to be afraid of the drop behind him. You decide not to mention it.*',
      '"Tell me about {topic}, and I’ll cut the cheese. I think best with a sword in my hand, provided there’s cheese."',
      '"Do you know, nobody talks to me like that. They mostly kneel. It’s very hard to chat with the top of a head."',
    ],
  },
  events: [
    '*A herald gallops up.* "Sir Bramwell! The Black Baron has sworn to reach the crown before you!" *Bramwell goes grey.* "He’s got the same tailor as me. He’s awfully good at horses."',
    '*The bridge is held by a troll. It’s enormous, and it’s weeping. Bramwell has put down his sword before you can speak. He bends down to it.* "Is it a tooth? I’ve some cloves."',
    '*At the camp fire he reads you his mother’s letter. It says: dear Bram, I know about the giant, I always knew, I only wrote down what I saw. He folds it up small, and puts it under his breastplate, on the left.*',
    '*The volcano rumbles. It’s not a roar. Now that you listen, it’s exactly the noise a stomach makes. On the rim stand eight crowns, polished, in a row, like empty plates.*',
    '*She lifts the pie from his hands with one careful tongue of fire. There’s a silence. The whole mountain says: MMM. Sir Bramwell, knee-deep in ash, on the back of a horse, hasn’t noticed yet that he’s on the back of a horse.*',
  ],
};
