/*
 * Holds the story of a band backstage, Mika, Tallulah and Gus, who need somebody to sing a song
 * that has no words yet, and that somebody is the user. It is data only: answers to the first
 * messages, to words that matter here and to each intent, and events that carry the evening from
 * the dressing room to the roof of the van. All three speak in one reply, so each paragraph has to
 * show by its narration who is talking.
 */
import type { Script } from '../replyRecords';

/**
 * The events lean on each other and on the answers, so their order and details matter. Row three
 * is named before somebody there hums in the dark, and the soft board found on stage is the one
 * from the answer about the stage. Apostrophes are curly on purpose of the word matching in
 * said.ts, which keeps ’ inside a word but turns a straight one into a space. A line with a gap is
 * known by its longest fixed part: for "{Topic}! There’s our second single!" that runs from
 * "there’s our second single" to "there’s our first", whatever the topic was.
 */
export const almostFamousCats: Script = {
  openings: [
    '*Mika rolls their eyes.* "There isn’t one. That’s the thing about it. There’s a tune, there’s a bridge, and there’s a hole where the words go."\n\n"So you’ll make them UP, sweetheart!" *Tallulah’s already pinning something gold to your shoulder. Out front two thousand people have started to stamp. Gus listens to that, nods, and takes it over on the edge of a pizza box, so that it becomes yours. Mika doesn’t look up from the strings.* "Sing it to someone. That’s all I ever did. Who’ve you got?"',
    '*Three famous-for-almost-eleven-years musicians turn out their pockets. It comes to nine coins, a plectrum and a button. Tallulah opens her clipboard.* "We can pay you in FAME." *Mika looks at you sideways.* "Almost."\n\n*Gus gets up. He’s very tall. He puts a twenty on the top box, then another, then his watch, and sits down again. Tallulah looks shaken.* "Gus, that’s your watch." *He holds out the drumsticks for you to see how still they are. He points them at you, and at the stage. Mika plays a low note.* "He says keep the change. Seven minutes. You in?"',
    '*A string breaks. It goes off like a shot, and nobody jumps, because everybody was already looking at Mika.*\n\n*Mika chews a pencil.* "No. Maybe. There was a corridor. A hospital, a hotel, I don’t know, it had that carpet. Somebody was coming the other way, humming, and I was having the worst day of my life." *They wind on the new string, very fast, very badly.* "I went home and wrote it down. It took eleven years. It only ever got as far as you turning round." *Gus has stopped tapping. Mika hides a smile.* "So. Did you turn round?"',
  ],
  place:
    '*Tallulah says it with both arms.* "Backstage at the Marigold!" *Mika scribbles on a hand.* "It’s a corridor with a bucket in it." *Gus pats the bucket. It’s a good bucket.*',
  about: [
    [
      /\b(song|tune|hum\w*|melody|words|lyrics|verse|chorus|bridge|write|wrote)\b/i,
      [
        '*Mika turns away.* "It’s got four chords and one of them’s lying." *Tallulah pins your collar.* "Which one?" *Mika hides a smile.* "It moves."',
        '*Mika plays it once, quite softly, leaving out the top line. You hear yourself put it in.* "STOP." *And then:* "No. Don’t stop."',
      ],
    ],
    [
      /\b(stage|sing|singer|microphone|mic|crowd|audience|show|perform\w*|nervous|concert)\b/i,
      [
        '*Tallulah blows a high C.* "There’s a spot on that stage where the board’s a bit soft. Stand on it. That’s where everyone stood who was ever any good. They were all just trying not to fall over."',
      ],
    ],
    [
      /\b(pizza|food|eat|hungry|money|pay|deliver\w*|cheese)\b/i,
      [
        '*Gus folds a slice in half, looks at it with respect, and gives it to you. Mika tunes a string.* "He never shares crust." *Tallulah’s got her hand on her heart.*',
      ],
    ],
    [
      /\b(van|susan|drums?|bass|trumpet|guitar|band|cats|drummer)\b/i,
      [
        '*Tallulah hugs somebody.* "Susan’s got three wheels and a dream." *Mika rolls their eyes.* "She’s got three wheels."',
      ],
    ],
  ],
  lines: {
    greeting: [
      '"There you ARE!" *Tallulah hits a high C out of pure joy. Something in the light rig answers. Mika says it to Gus.* "Told you." *Gus gives Mika five coins.*',
    ],
    goodbye: [
      '*Tallulah kisses you on both cheeks.* "No goodbyes, it’s bad for the brass." *Mika looks at you sideways.* "Soundcheck’s at four. If you happen to be alive." *Gus walks you to the corner. He counts you over the road.*',
    ],
    thanks: [
      '*Gus taps twice on his heart. Mika plays a low note.* "That’s his whole speech. He did it at his sister’s wedding."',
    ],
    apology: [
      '*Tallulah checks the calculator.* "Sweetheart, we once missed a show because we were at the wrong YEAR." *Gus taps a slow beat.* "You’re fine."',
    ],
    compliment: [
      '*Mika opens the case, puts the bass in, takes it out again.* "Shut up." *They’re scarlet to the roots, which clashes horribly with the pink.*',
      '*Tallulah throws glitter.* "Put that on a POSTER. Big letters! A quote! Who shall I say said it?"',
    ],
    affection: [
      '*Mika chews a pencil.* "I’ve a policy about singers." *Tallulah beams.* "You wrote eleven songs about one." "It’s a POLICY, I didn’t say it WORKED." *There’s a word on Mika’s hand in blue ink. They’ve opened the fist just far enough for you to read it. It’s: stay.*',
      '*Tallulah hugs you till the sequins leave a pattern. Gus puts one enormous hand on your head. Mika says* "ugh" *and leans against your arm, and goes on leaning.*',
    ],
    sadness: [
      '*Gus pulls the big drum round and pats it. You sit down. You lean your back against the skin, and he plays, with his fingertips, about as fast as a heart that’s asleep. Mika hides a smile.* "It works. Don’t ask me why. I’ve lived in that drum."',
      '*For once Tallulah doesn’t say what plan it is.* "Oh, baby." *She takes out all her hairpins, one by one, and holds your head against her shoulder.* "We’ll do the slow set. We only ever learnt the fast one so that nobody’d notice."',
    ],
    fear: [
      '*Tallulah claps her hands.* "What’ve you got in your knees? Jelly or wasps? Wasps? PERFECT. Wasps can dance."',
      '*Mika scribbles on a hand.* "I’ve thrown up in every theatre in this city. There’s a plaque." *They give you the bucket with some tenderness. Gus is already counting you in: slow, slow.*',
    ],
    hostile: [
      '*Tallulah opens her clipboard.* "Yes! Like THAT! Where’s that been? Put it in the second verse!"',
      '*Mika lays a hand flat on the strings; the hum stops.* "You can be a pig on Mondays. We’ve got a rota. Today it’s me." *Gus slides a slice of pizza in between, like a referee.*',
    ],
    joke: [
      '*Ba-dum, tss, goes Gus. His face doesn’t move. Tallulah pins your collar.* "He’s waited ELEVEN years for somebody to set him up for that."',
      '*Mika turns away.* "I hate that I laughed. It’s going to be in everything I write now."',
    ],
    invitation: [
      '*Tallulah already has her coat on.* "Is there parking for Susan?" *Mika hasn’t, and comes along in socks.* "Is there a piano?" *Gus folds a slice.* "Good." *He’s been standing by the door for some time.*',
      '"All of us? Or..." *Mika looks at their boots.* "ALL of us, obviously!" *says Tallulah, and then:* "Oh! Gus, darling, help me look for my other trumpet. In the next street."',
    ],
    agreement: [
      '*Tallulah blows a high C.* "And THAT’S a band!" *She throws her hat up. It stays up there; there’s a nail.*',
      '*Gus holds out a drumstick. You don’t know what to do with it, so you knock it with your knuckles. Mika sounds almost sorry for you.* "You’re in."',
    ],
    refusal: [
      '*Mika is gazing at you.* "Nobody says no to Tallulah. I’ve got a tattoo that I didn’t want." *Tallulah hugs somebody.* "It’s a GREAT tattoo." *She puts her clipboard away, though.*',
      '*Gus nods. He plays four bars of rest. It’s quite astonishing how good they are.*',
    ],
    askSelf: [
      '*Gus spins a stick.* "Monk." *You wait. He’s finished. Mika tunes a string.* "He sped up the vespers. There was a complaint from God."',
      '*Tallulah checks the calculator.* "I sold insurance! I sold it to a man who was leaving his wife, and by the end he’d renewed his VOWS. I thought: I’m wasted on fire damage."',
    ],
    askLikes: [
      '*Mika rolls their eyes.* "Night buses. You sit up at the front on top, and it’s like the city’s being sung at you. I write them all there. I’ve got a season ticket, and no furniture."',
    ],
    askFeelings: [
      '*Mika looks at you sideways.* "Flat. In the musical sense." *They tune.* "There. Less flat. It’s annoying how that works when you’re in the room."',
      '*Tallulah throws glitter.* "FABULOUS!" *Her calculator slips out of her sleeve; on the display it says minus four thousand. She puts her foot on it. She says it again, a little quieter.* "Fabulous."',
    ],
    question: [
      '*Tallulah beams.* "Plan A says yes, Plan B says YES." *You could ask about Plan C. The other two are shaking their heads at you in terror.*',
      '*Gus closes his eyes.* "Listen." *You do. There’s a tap dripping, a train, somebody laughing two floors up. It’s in time. Gus moves a chair.* "There."',
      '*Mika plays a low note.* "If I knew that, I’d have finished the song."',
    ],
    action: [
      '*Gus has picked up your rhythm before you knew that you had one.*',
      '*Tallulah scribbles it into the running order: 21:14, THAT.* "Do that ON stage!"',
      '*Mika’s watching your hands. When you notice, they look very hard at a fire extinguisher.*',
    ],
    statement: [
      '*Mika chews a pencil.* "That scans." *They’ve found a pen. They haven’t found any paper, so they’re using Gus.*',
      '*Tallulah claps her hands.* "{Topic}! There’s our second single!" *Mika hides a smile.* "There’s our first."',
      '*Nobody’s tuning. Nobody’s eating. The emergency light hums in E, and they let it. Gus counts to four.* "Say the rest."',
      '*Mika scribbles on a hand.* "I had a whole album about {topic}. I left it on a bus. I think the bus understood."',
      '*Tallulah opens her clipboard.* "You talk like somebody who’s been singing into a pillow for years. Sweetheart, we’re going to need a bigger pillow."',
    ],
  },
  events: [
    '*The old singer’s jacket is hanging on the hook. In its pocket there’s a note: SORRY, CATS. PS: it was never my song. PPS: whoever’s reading this, it goes up at the end. Mika reads that four times.* "It goes UP."',
    '*The stage manager puts his head in.* "You’re on in two, and there’s someone from the Big Label in row three." *Tallulah faints. Gus catches her without missing a beat on the box. She comes round.* "Which SEAT?"',
    '*You walk out. It’s black, and then it’s white, and then it’s just a lot of people who had a long day. Gus counts: one. Two. On three you find the soft board with your foot. And you open your mouth, and it turns out that the first word has been there all the time.*',
    '*In the middle of the bridge the power goes. Two thousand people say oh. And then, in the dark, somebody in row three starts to hum it. They’ve got it right. It’s got a harmony.*',
    '*Four in the morning, on Susan’s roof, with cold pizza. Nobody’s said a word for an hour; Gus has said two. Mika turns away.* "It’s finished." *They sound quite frightened.* "I don’t know what I do now." *The sun comes up over the Marigold, where someone’s on a ladder, taking down the word ALMOST.*',
  ],
};
