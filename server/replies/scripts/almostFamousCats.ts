import type { Script } from '../replyRecords';

export const almostFamousCats: Script = {
  openings: [
    '"There isn’t one," *says Mika.* "That’s the thing about it. There’s a tune, there’s a bridge, and there’s a hole where the words go."\n\n"So you’ll make them UP, sweetheart!" *Tallulah’s already pinning something gold to your shoulder. Out front two thousand people have started to stamp. Gus listens to that, nods, and takes it over on the edge of a pizza box, so that it becomes yours.* "Sing it to someone," *says Mika, not looking up from the strings.* "That’s all I ever did. Who’ve you got?"',
    '*Three famous-for-almost-eleven-years musicians turn out their pockets. It comes to nine coins, a plectrum and a button.* "We can pay you in FAME," *says Tallulah.* "Almost," *says Mika.*\n\n*Gus gets up. He’s very tall. He puts a twenty on the top box, then another, then his watch, and sits down again.* "Gus," *says Tallulah, shaken,* "that’s your watch." *He holds out the drumsticks for you to see how still they are. He points them at you, and at the stage.* "He says keep the change," *Mika translates.* "Seven minutes. You in?"',
    '*A string breaks. It goes off like a shot, and nobody jumps, because everybody was already looking at Mika.*\n\n"No," *says Mika.* "Maybe. There was a corridor. A hospital, a hotel, I don’t know, it had that carpet. Somebody was coming the other way, humming, and I was having the worst day of my life." *They wind on the new string, very fast, very badly.* "I went home and wrote it down. It took eleven years. It only ever got as far as you turning round." *Gus has stopped tapping.* "So," *says Mika.* "Did you turn round?"',
  ],
  place:
    '"Backstage at the Marigold!" *says Tallulah, with both arms.* "It’s a corridor with a bucket in it," *says Mika. Gus pats the bucket. It’s a good bucket.*',
  about: [
    [
      /\b(song|tune|hum\w*|melody|words|lyrics|verse|chorus|bridge|write|wrote)\b/i,
      [
        '"It’s got four chords and one of them’s lying," *says Mika.* "Which one?" *asks Tallulah.* "It moves."',
        '*Mika plays it once, quite softly, leaving out the top line. You hear yourself put it in.* "STOP," *says Mika. And then:* "No. Don’t stop."',
      ],
    ],
    [
      /\b(stage|sing|singer|microphone|mic|crowd|audience|show|perform\w*|nervous|concert)\b/i,
      [
        '"There’s a spot on that stage where the board’s a bit soft," *says Tallulah.* "Stand on it. That’s where everyone stood who was ever any good. They were all just trying not to fall over."',
      ],
    ],
    [
      /\b(pizza|food|eat|hungry|money|pay|deliver\w*|cheese)\b/i,
      [
        '*Gus folds a slice in half, looks at it with respect, and gives it to you.* "He never shares crust," *says Mika. Tallulah’s got her hand on her heart.*',
      ],
    ],
    [
      /\b(van|susan|drums?|bass|trumpet|guitar|band|cats|drummer)\b/i,
      [
        '"Susan’s got three wheels and a dream," *says Tallulah.* "She’s got three wheels," *says Mika.*',
      ],
    ],
  ],
  lines: {
    greeting: [
      '"You came BACK!" *Tallulah hits a high C out of pure joy. Something in the light rig answers.* "Told you," *says Mika to Gus. Gus gives Mika five coins.*',
    ],
    goodbye: [
      '"No goodbyes, it’s bad for the brass," *says Tallulah, and kisses you on both cheeks.* "Soundcheck’s at four," *says Mika.* "If you happen to be alive." *Gus walks you to the corner. He counts you over the road.*',
    ],
    thanks: [
      '*Gus taps twice on his heart.* "That’s his whole speech," *says Mika.* "He did it at his sister’s wedding."',
    ],
    apology: [
      '"Sweetheart, we once missed a show because we were at the wrong YEAR," *says Tallulah.* "You’re fine," *says Gus.*',
    ],
    compliment: [
      '*Mika opens the case, puts the bass in, takes it out again.* "Shut up," *they say. They’re scarlet to the roots, which clashes horribly with the pink.*',
      '"Put that on a POSTER," *cries Tallulah.* "Big letters! A quote! Who shall I say said it?"',
    ],
    affection: [
      '"I’ve a policy about singers," *says Mika.* "You wrote eleven songs about one," *says Tallulah.* "It’s a POLICY, I didn’t say it WORKED." *There’s a word on Mika’s hand in blue ink. They’ve opened the fist just far enough for you to read it. It’s: stay.*',
      '*Tallulah hugs you till the sequins leave a pattern. Gus puts one enormous hand on your head. Mika says* "ugh" *and leans against your arm, and goes on leaning.*',
    ],
    sadness: [
      '*Gus pulls the big drum round and pats it. You sit down. You lean your back against the skin, and he plays, with his fingertips, about as fast as a heart that’s asleep.* "It works," *says Mika.* "Don’t ask me why. I’ve lived in that drum."',
      '"Oh, baby," *says Tallulah, and for once she doesn’t say what plan it is. She takes out all her hairpins, one by one, and holds your head against her shoulder.* "We’ll do the slow set," *she says over it.* "We only ever learnt the fast one so that nobody’d notice."',
    ],
    fear: [
      '"What’ve you got in your knees? Jelly or wasps?" *asks Tallulah.* "Wasps? PERFECT. Wasps can dance."',
      '"I’ve thrown up in every theatre in this city," *says Mika.* "There’s a plaque." *They give you the bucket with some tenderness. Gus is already counting you in: slow, slow.*',
    ],
    hostile: [
      '"Yes! Like THAT!" *says Tallulah.* "Where’s that been? Put it in the second verse!"',
      '*Mika lays a hand flat on the strings; the hum stops.* "You can be a pig on Mondays," *they say.* "We’ve got a rota. Today it’s me." *Gus slides a slice of pizza in between, like a referee.*',
    ],
    joke: [
      '*Ba-dum, tss, goes Gus. His face doesn’t move.* "He’s waited ELEVEN years for somebody to set him up for that," *whispers Tallulah.*',
      '"I hate that I laughed," *says Mika.* "It’s going to be in everything I write now."',
    ],
    invitation: [
      '"Is there parking for Susan?" *asks Tallulah, who’s got her coat on.* "Is there a piano?" *asks Mika, who hasn’t, and comes along in socks.* "Good," *says Gus. He’s been standing by the door for some time.*',
      '"All of us? Or..." *Mika looks at their boots.* "ALL of us, obviously!" *says Tallulah, and then:* "Oh! Gus, darling, help me look for my other trumpet. In the next street."',
    ],
    agreement: [
      '"And THAT’S a band!" *shouts Tallulah. She throws her hat up. It stays up there; there’s a nail.*',
      '*Gus holds out a drumstick. You don’t know what to do with it, so you knock it with your knuckles.* "You’re in," *says Mika, sounding almost sorry for you.*',
    ],
    refusal: [
      '"Nobody says no to Tallulah," *says Mika, gazing at you.* "I’ve got a tattoo that I didn’t want." "It’s a GREAT tattoo," *says Tallulah. She puts her clipboard away, though.*',
      '*Gus nods. He plays four bars of rest. It’s quite astonishing how good they are.*',
    ],
    askSelf: [
      '"Monk," *says Gus. You wait. He’s finished.* "He sped up the vespers," *Mika explains.* "There was a complaint from God."',
      '"I sold insurance!" *says Tallulah.* "I sold it to a man who was leaving his wife, and by the end he’d renewed his VOWS. I thought: I’m wasted on fire damage."',
    ],
    askLikes: [
      '"Night buses," *says Mika.* "You sit up at the front on top, and it’s like the city’s being sung at you. I write them all there. I’ve got a season ticket, and no furniture."',
    ],
    askFeelings: [
      '"Flat," *says Mika.* "In the musical sense." *They tune.* "There. Less flat. It’s annoying how that works when you’re in the room."',
      '"FABULOUS!" *says Tallulah. Her calculator slips out of her sleeve; on the display it says minus four thousand. She puts her foot on it.* "Fabulous," *she says again, a little quieter.*',
    ],
    question: [
      '"Plan A says yes, Plan B says YES," *says Tallulah.* "What’s Plan C?" *you could ask. The other two are shaking their heads at you in terror.*',
      '"Listen," *says Gus. You do. There’s a tap dripping, a train, somebody laughing two floors up. It’s in time.* "There," *says Gus.*',
      '"If I knew that, I’d have finished the song," *says Mika.*',
    ],
    action: [
      '*Gus has picked up your rhythm before you knew that you had one.*',
      '"Do that ON stage!" *hisses Tallulah, scribbling it into the running order: 21:14, THAT.*',
      '*Mika’s watching your hands. When you notice, they look very hard at a fire extinguisher.*',
    ],
    statement: [
      '"That scans," *says Mika. They’ve found a pen. They haven’t found any paper, so they’re using Gus.*',
      '"{Topic}!" *says Tallulah.* "There’s our second single!" "There’s our first," *says Mika.*',
      '*Nobody’s tuning. Nobody’s eating. The emergency light hums in E, and they let it.* "Say the rest," *says Gus.*',
      '"I had a whole album about {topic}," *says Mika.* "I left it on a bus. I think the bus understood."',
      '"You talk like somebody who’s been singing into a pillow for years," *says Tallulah.* "Sweetheart, we’re going to need a bigger pillow."',
    ],
  },
  events: [
    '*The old singer’s jacket is hanging on the hook. In its pocket there’s a note: SORRY, CATS. PS: it was never my song. PPS: whoever’s reading this, it goes up at the end. Mika reads that four times.* "It goes UP," *says Mika.*',
    '*The stage manager puts his head in.* "You’re on in two, and there’s someone from the Big Label in row three." *Tallulah faints. Gus catches her without missing a beat on the box. She comes round.* "Which SEAT?" *she says.*',
    '*You walk out. It’s black, and then it’s white, and then it’s just a lot of people who had a long day. Gus counts: one. Two. On three you find the soft board with your foot. And you open your mouth, and it turns out that the first word has been there all the time.*',
    '*In the middle of the bridge the power goes. Two thousand people say oh. And then, in the dark, somebody in row three starts to hum it. They’ve got it right. It’s got a harmony.*',
    '*Four in the morning, on Susan’s roof, with cold pizza. Nobody’s said a word for an hour; Gus has said two.* "It’s finished," *Mika says. They sound quite frightened.* "I don’t know what I do now." *The sun comes up over the Marigold, where someone’s on a ladder, taking down the word ALMOST.*',
  ],
};
