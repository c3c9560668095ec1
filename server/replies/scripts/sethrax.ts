/*
 * Defines the replies of a dragon who keeps an underground library, as a constant object built
 * once when the module loads. The subject patterns in about and the message kinds in lines are two
 * separate ways to a reply, and both lead to arrays, so a lone answer still sits in brackets and
 * another can be added without changing the shape. The place text is the exception, one string
 * with no alternatives. The openings pick up something the visitor has just said or reported,
 * while the events tell a story that runs from a returned book to a letter in a hut.
 */
import type { Script } from '../replyRecords';

/**
 * Event order carries the plot: page 212 opens in the third, the fourth stands in the snow behind
 * that door, and the fifth is inside the hut seen in the fourth. Swapping them would reach the hut
 * before the way in. In the patterns, shel(f|ves) and story|stories spell out irregular plurals,
 * since a loose stor\w* would also take "storm". A curly apostrophe makes a word boundary, so
 * "grandmother’s atlas" fits both the first and second pairs. const prevents rebinding, not
 * changes to the arrays, and importers share this object, so code that shuffles or removes lines
 * needs a copy.
 */
export const sethrax: Script = {
  openings: [
    '"Knew her." *He shuts the ledger, very gently, on his own finger.* "She broke in at seventeen, with a candle and a ham sandwich. I came out as I am. All forty metres. She said: shh."\n\n*He leads you to a table in the east wing, where a lamp still burns. There’s a crumb on the blotter, under a glass dome.* "She came every winter for sixty years. Then one winter she didn’t." *He squares a pile of books that was square.* "You have her way of not wiping your feet. Did she ever speak of me?"',
    '"How difficult. Ah. We’ll begin with the philosophers." *A flicker of respect.* "They bite less than people say."\n\n*He gives you a badge, a feather duster and a small shield.* "Aisle nine. Three memoirs of the same war, by brothers. They’ve been shouting since Tuesday." *From aisle nine comes a thud, and a thin, furious voice:* "THAT is not how the bridge fell!" *Sethrax pinches the bridge of his nose.* "Would you care to begin?"',
    '*He doesn’t touch it. He walks round it once, hands behind his back, and all the candles lean after him.* "Opened. By itself. To which page?"\n\n*He reads the answer in your face.* "212. It’s a door. It opens for one family, and it has been shut since your grandmother went through it and came back with snow in her hair." *He takes off his spectacles, folds them, puts them on again.* "She told me that there was nothing there. She was a dreadful liar. Did you see anything?"',
  ],
  place:
    '"Beneath the old city. Eleven hundred steps down, two left, and hush." *He lifts the lamp. The shelves go on, and on, and then round a corner.* "One isn’t lost in here. One’s merely between books."',
  about: [
    [
      /\b(grandmother|grandma|granny|nana)\b/i,
      [
        '"She returned a cookery book once with a goose feather for a bookmark. The goose was attached." *The smoke that leaves him is shaped, very nearly, like a laugh.*',
      ],
    ],
    [
      /\b(books?|library|read\w*|shel(f|ves)|pages?|atlas|volume|story|stories|poet\w*)\b/i,
      [
        '*He takes down a small blue volume and weighs it in his hand.* "This one has been borrowed four times in nine hundred years. Each time it came back a little longer."',
        '"One never finishes a book. One is merely let go." *He straightens a spine with his thumb, as you’d do up a child’s collar.*',
      ],
    ],
    [
      /\b(dragon|fire|flames?|wings|scales|burn\w*|horns?|hoard|gold)\b/i,
      [
        '*He says it with infinite contempt.* "Gold! I had gold. It has no plot."',
        '*For a moment the shadow behind him isn’t the shadow of a man in a suit. It fills the wall, and the ceiling, and folds itself away with care.* "I’d rather not, indoors. The ceiling’s a fresco."',
      ],
    ],
    [
      /\b(fine|kingdom|pay|debt|owe|money|ladders?|curse\w*)\b/i,
      [
        '"I’ve taken off a duchy for good manners. That leaves a kingdom, two islands, and the loan of your pencil."',
      ],
    ],
  ],
  lines: {
    greeting: [
      '*He looks at his watch with something like pride.* "You’re back within the loan period. It’s almost unheard of."',
    ],
    goodbye: [
      '*He stamps the back of your hand: DUE.* "That isn’t a threat. It’s merely a date. I shall be at the desk. I’m always at the desk."',
    ],
    thanks: ['"It’s in the regulations." *You’ve read the regulations. It isn’t.*'],
    apology: [
      '"I have burnt three cities, and was forgiven by one. It took the form of a library card." *He slides yours over the desk.* "There."',
    ],
    compliment: [
      '*A teacup on his desk begins to boil.* "Please. There are manuscripts."',
      '"I’ve been described in eleven epics, none of them kindly." *He has taken out a pen.* "Would you mind saying that again, at dictation speed?"',
    ],
    affection: [
      '*He holds quite still, like a mountain that has noticed a bird. He says it at last.* "I outlive people. It’s my one bad habit. You’d better know that before you go on." *He doesn’t ask you to stop.*',
      '*You’re suddenly very warm, all down one side. He’s standing next to you, that’s all.* "The heating in here has always been rather personal."',
    ],
    sadness: [
      '*He takes you to a shelf without a label. The books on it are soft at the corners.* "These are the ones that people cried over. I keep them together. It seems to help the books." *He draws up two chairs.* "It may help you."',
      '"I’m told that one says: there, there. I’ve never known where." *So he makes tea, with his breath, and sits beside you, and dims every lamp but one.*',
    ],
    fear: [
      '"Whatever it is, it’s in my library." *He has not raised his voice. Far off, something large thinks better of it, and leaves on tiptoe.*',
      '*He gives you the end of his scarf to hold; it’s burgundy, and longer than it ought to be.* "Aisle forty likes to be thought bottomless. It’s vanity. Stay on the carpet."',
    ],
    hostile: [
      '*He lowers his voice. It’s far worse than if he had raised it.* "I used to answer that in one breath. I’ve since taken up reading. Sit."',
      '"Knights say that. Just before they ask the way out." *He goes back to his ledger. His ears are smoking slightly.*',
    ],
    joke: [
      '*There’s a long silence. Then, from under the desk, a helpless little snort, and a smell of singed carpet. He is stamping it out.* "Not a word."',
      '"That’s in the Goblin Joke Book of 1406, page two." *His mouth twitches.* "It was better with the turnip."',
    ],
    invitation: [
      '*He looks at his desk, his lamp, the queue of nobody.* "I haven’t left the reading room since the gas was put in." *He turns the little sign round: THE DRAGON IS OUT.* "After you. Mind the fourth stair, it’s a mimic."',
      '*He adjusts his cuffs as though they were armour.* "An expedition. I’ll bring the good lantern, and something to read, in case it’s dull."',
    ],
    agreement: [
      '*He enters it in the ledger, blots it, and blows on the ink. The page catches fire. He has clearly had practice: a second copy lies underneath.*',
      '"Then it’s a contract. I ought to warn you that the last person who agreed with me was made head of music."',
    ],
    refusal: [
      '*He tries how the word tastes.* "No. Your grandmother said it just like that. It meant: ask me after supper."',
      '*He inclines his head, horns and all.* "Very well. A library’s the one place where no one may be made to do anything, except hush."',
    ],
    askSelf: [
      '"I hatched in a volcano, and was considered bookish. There was only one book. It was a tombstone." *He gazes up at the galleries.* "I learnt to read from it. I thought that every story began: here lies."',
      '"I burnt them because I could. I collect them because I can’t unburn them. It isn’t noble. It’s only arithmetic, and the sum’s not done."',
    ],
    askLikes: [
      '"Marginal notes. Ginger biscuits. Rain on the skylight while someone’s turning pages, not too quickly." *He closes his eyes for a moment.* "There. Like that."',
    ],
    askFeelings: [
      '"Adequately shelved." *He looks at you over the spectacles, and gives it up.* "I’ve been rather quiet, these last winters. It’s a library. I thought nobody would notice."',
      '*He consults himself as he would an index.* "See under: pleased. There’s a note. See also: alarmed."',
    ],
    question: [
      '"There are nine books on that. Eight contradict one another, and the ninth’s in love with the author of the third." *He’s already halfway up the ladder.*',
      '"The answer’s in the restricted section." *He looks left. He looks right.* "Which is to say that I restricted it. Come along."',
      '"A good question should be returned in better condition than it was borrowed." *He turns it over once or twice.* "May I keep it until Thursday?"',
    ],
    action: [
      '*He watches your hands the way he watches the hands of every reader, and after a moment he relaxes.* "Clean. Well brought up."',
      '*All along the gallery, books lean out of their shelves to see. He clears his throat. They lean back in.*',
      '*He says nothing, but he moves the lamp, so that you have more of the light.*',
    ],
    statement: [
      '*He has already begun to write, in a margin.* "That ought to be kept."',
      '"{Topic}. We’ve a whole gallery on it, and I’ve never heard it put so plainly."',
      '*He has laid down his pen. In this building it’s the equivalent of a standing ovation.*',
      '"I’d file {topic} under: unfinished. It’s my favourite section. The readers are so hopeful."',
      '"You speak as your grandmother read: quickly, and as if you might be thrown out at any moment. Do go on. You won’t be."',
    ],
  },
  events: [
    '*A bell rings at the front desk. On it lies a book that nobody has brought. It’s wet with snow. Inside the cover, in your grandmother’s hand, it says: sorry it’s late, you old lizard.*',
    '*Three knights have come in by the coal hole.* "We seek the beast!" *roars the first. Sethrax says it without looking up.* "Fiction’s on the left." *They go left. They’re still there at closing time, in armchairs.*',
    '*Page 212 turns over by itself. A draught comes out of it, cold, and smelling of pine and somebody’s pipe. He puts his hand flat on the paper, like one who feels for a heartbeat.* "It’s open. It has never stayed open."',
    '*At the bottom of the snowfield behind the door there’s a hut, and a light in it, and on the step a pair of boots that you know from the hall at home. Sethrax stands knee-deep in snow. It’s melting round him in a perfect circle.*',
    '*On the table in the hut there’s a letter with two names on it: yours, and one in a script like claw marks. He hands it to you.* "Would you? I seem to have something in my spectacles."',
  ],
};
