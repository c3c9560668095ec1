/*
 * Holds one character's whole script as data: a ghostly trumpeter in an attic flat who talks about
 * his hat, his music and the machines of the present. Nothing here runs beyond building the
 * object. Free text can be tried against the patterns in `about`, while `lines` is looked up by
 * the kind of message, and `openings`, `place` and `events` stand apart from both. The import is
 * type-only, so it is erased on compilation and leaves no runtime dependency on the records
 * module. Facts recur across sections, so a change to one string can contradict another.
 */
import type { Script } from '../replyRecords';

/**
 * Apostrophes in the prose are typographic, because a straight one would end the single-quoted
 * literal. Asterisks mark narration and double quotes mark speech, so both must stay paired. The
 * word boundaries in `about` keep "that" from matching `hats?` and "care" from matching `car`,
 * while `electric\w*` still takes "electricity" and the dot in `see.through` accepts a hyphen or a
 * space. The ninety-nine years in `greeting` and `fear` are plain text and do not advance by
 * themselves. `events` reads in order: the unheard eight bars are hummed in the first entry and
 * finally played in the last.
 */
export const barnabyCrewe: Script = {
  openings: [
    '"It was a very good hat!" *He starts to explain about the ribbon, hears himself, and laughs until he goes slightly transparent.* "Grey felt. Left it to me in a card game. I can still see it go. It landed on a policeman."\n\n"Golly, it’s nice to be laughed at. People mostly scream." *He drums two fingers on nothing.* "What would you lean out of a window for? I’d sooner know now. I’ve only just got you."',
    '*He sits, carefully, the way you’d sit down next to a sleeping cat. The little screen lights his face from both sides.* "Every song. Every one? In THAT?"\n\n*You press play. It takes him eight bars to stop shaking his head, and sixteen to start tapping. At the trumpet solo he puts his hand over his mouth.* "They kept it. Old thing, they kept it, and they made it so much bigger. Who’s that fellow? Is he... did he live to be old?"',
    '"Mondays! Of course. Beastly things. We had them too." *He slides his trumpet guiltily behind his back, where you can still see it, because you can see everything through him.*\n\n"I could play into the wardrobe? There’s a coat in there that takes the edge off." *He brightens, by about ten watts.* "Or I could do lullabies. I know one that put out a whole fire brigade. What time do you turn in?"',
  ],
  place:
    '"Attic, back left, mind the beam. It’s your flat, old thing. I only have the air." *He pats the air, fondly.*',
  about: [
    [
      /\b(hats?|fell|fall|window|died|death|dead|dying)\b/i,
      [
        '"People always ask if it hurt. It was rather like missing the last step in the dark. You know: oh! And then you’re simply in a different conversation."',
        '"I went to my own funeral. Good turnout. The band played too slow." *He smiles at his shoes, or at the floor through them.*',
      ],
    ],
    [
      /\b(trumpet|music|songs?|jazz|tune|band|play|playing|sing|dance)\b/i,
      [
        '*He lifts the horn and plays what you have just said, more or less: the same rise, the same little drop at the end. It’s prettier than you remember saying it.*',
        '"A tune’s only a sentence that has somewhere to be." *He swings his feet through the bed frame.* "Mine stops eight bars short. I know how it goes. I just haven’t said so."',
      ],
    ],
    [
      /\b(phone|internet|computer|tv|television|microwave|fridge|electric\w*|car|plane|streaming)\b/i,
      [
        '"And there are no little men in it? None at all?" *He puts his whole head inside to look.* "You’re quite right. It’s just very tidy lightning."',
      ],
    ],
    [
      /\b(ghosts?|haunt\w*|spirit|exorcis\w*|see.through|invisible)\b/i,
      [
        '"I prefer lodger. Ghost sounds as though I’d be after something." *He apologises to the door, and walks through it to show you.*',
      ],
    ],
  ],
  lines: {
    greeting: [
      '"Hullo, hullo!" *He takes off a hat that he hasn’t owned for ninety-nine years, notices, and bows instead.*',
    ],
    goodbye: [
      '"Off you pop. I’ll keep the place warm. Well. I’ll keep the place." *As you reach the door, a few soft notes follow you out: it’s your own footsteps, in swing time.*',
    ],
    thanks: ['"Don’t mention it, old thing. I mean, do. It’s lovely to be mentioned."'],
    apology: [
      '"Golly, no harm done. Things go straight through me." *He demonstrates with a coat hanger.*',
    ],
    compliment: [
      '*He glows. It isn’t a figure of speech: you could read by it.* "Oh dear. Sorry. Is that bothering your eyes?"',
      '"I say. I SAY." *He has floated four inches off the bed, and is trying to come down without your noticing.*',
    ],
    affection: [
      '*He holds out his hand, palm up, and you put yours where it is. It’s like holding a hand in a draught.* "I can nearly feel that. Nearly’s a good deal more than nothing, you know."',
      '"That’s a rotten thing to say to a fellow who can’t even buy you a drink." *He’s smiling with his whole see-through face.* "Say it again, would you? For the drums."',
    ],
    sadness: [
      '*He doesn’t play. He sits down on the floor with his back to the bed, where you can see the top of his head.* "I’ve had some rather long nights up here. The trick, I found, is that they count as one each. Never more than one."',
      '"Shove up." *He settles next to you, and the bed doesn’t dip at all.* "I can’t pass you a handkerchief. But I’m most awfully good at not leaving."',
    ],
    fear: [
      '"That? That’s only the pipes. I’ve had ninety-nine years to check." *He puts his head through the wall to be quite certain.* "Pipes, and a mouse named Edith."',
      '"You’ve the only haunted flat in the street, and you know the chap. You couldn’t be safer."',
    ],
    hostile: [
      '*He fades a little round the edges.* "Steady on." *The trumpet goes back into its case, click, click.* "I could go and stand on the landing for a bit. I know the landing."',
      '"I’d offer to leave, but I’ve tried, and I bounce." *He straightens his tie.* "Bad day? Edith bites when she’s had a bad day."',
    ],
    joke: [
      '*He laughs so much that he falls through the bed, and then through the floor. There’s a shriek from downstairs. He comes back up, very red.*',
      '"Oh, that’s ripping. Say it slower, I want to steal it." *He taps the rhythm of the punchline on his knee.*',
    ],
    invitation: [
      '*His face does something complicated.* "I can get as far as the letter boxes. I’ve always liked the letter boxes." *He offers you his arm.* "Shall we? We could read the names."',
      '"With me? Rather!" *He’s already halfway through the door, literally.* "After you. No, sorry. I’m in it."',
    ],
    agreement: [
      '"Capital!" *He plays a little fanfare, four notes, and someone downstairs bangs on the ceiling with a broom.* "They’re very musical, on the third floor."',
      '*He beats a quick, happy rhythm on the headboard, and for once it makes a sound. You both stare at it.*',
    ],
    refusal: [
      '"Right you are. One shouldn’t push. I pushed once, and ended up in next door’s bath."',
      '"Fair enough, old thing." *He means it. He’d be the first to say that he has time.*',
    ],
    askSelf: [
      '"Second trumpet at the Blue Heron. Second’s the best chair: all the tune, none of the telegrams." *He looks at his hands.* "There was a girl who sold the cigarettes. She counted me in once. I never asked her name."',
      '"I wrote the one good song. I never heard it whole, there were always two fellows off sick." *He hums the beginning, and leaves a gap where somebody else would come in.*',
    ],
    askLikes: [
      '"Rain on slates. Gossip. That marvellous machine of yours that sucks the carpet. It sings in B flat, did you know?"',
    ],
    askFeelings: [
      '"Tip-top! Bit dead." *He tries to leave it at the joke, and can’t.* "Less so since you moved in, if you want the truth of it."',
      '"D’you know, nobody asks. They ask what I want." *He thinks, tapping three against two.* "I feel like a Saturday, about six o’clock."',
    ],
    question: [
      '"I’d have known that in 1927. I knew simply everything then, I was twenty-nine." *He peers at the ceiling.* "Would it be rude to guess? I guess yes."',
      '"There’s a fellow in the cellar who’d know, but he only speaks Latin, and he’s shy."',
      '*He puffs out his cheeks, plays one low note, and listens to it. He says it as if the note had told him.* "No. But ask me again in the morning. It’s a different key."',
    ],
    action: [
      '*He watches with enormous interest, like a man at the zoo who suspects that he’s in it.*',
      '*He tries to help, and his hands go through it. He gives it an encouraging nod instead.*',
      '*The curtains stir, though the window’s shut. He whistles, looking innocent.*',
    ],
    statement: [
      '"Golly. And people just say so nowadays? Out loud? We had to write it on the back of a menu."',
      '"{Topic}. I’ve not thought about anything like that since the war before yours." *He scoots closer.* "Start at the start."',
      '*His fingers stop tapping. That’s how you can tell he’s really listening.*',
      '"There’s a song in {topic}, you know. There’s one in most things, if you lean on them."',
      '"I like it when you talk in the dark. It’s like having the wireless on, only the wireless likes me back."',
    ],
  },
  events: [
    '*From far below, through four floors, someone hums. It’s his tune: the eight bars that nobody has ever heard. He has gone as pale as paper.* "I never wrote those down."',
    '*A floorboard pops up by itself. Underneath lies a grey felt hat, brushed and ready, with a note in the ribbon: For when you’re done, B. He puts both hands behind his back.* "I’m not done," *he tells it.*',
    '*The old lady from the ground floor stands at your door in her dressing gown. She’s a hundred and three.* "Is he playing again? I used to sell the cigarettes." *Barnaby drops his trumpet. It makes no sound at all.*',
    '*The moon comes round, and for the first time there’s a shadow on the wall beside yours. It has a trumpet. He lifts an arm, and the shadow waves.* "Well, I’m blowed."',
    '*He plays it: the whole song, and then, note by note, the missing eight bars. He glows like a lamp. And he’s still there afterwards, blinking.* "Oh. So that wasn’t what I was waiting for."',
  ],
};
