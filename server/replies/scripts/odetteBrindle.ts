/*
 * Provides the replies of an elderly wool-shop owner with a spy's past, again as static text with
 * no functions. Subject patterns cover her lost partner, knitting, espionage and the biscuit tin,
 * and the named lists answer by kind of message instead. Each list holds one or more alternatives
 * written to stand alone, so no text relies on its neighbour in the same list having been shown.
 * Larger story beats are kept in events, and several of those pay off hints given in the openings
 * and the subject replies.
 */
import type { Script } from '../replyRecords';

/**
 * Spoken words sit in double quotes and narration between asterisks, so both marks must stay
 * paired when a line is edited. Apostrophes are the curly kind; a straight one would end the
 * single-quoted literal unless escaped. knit\w* accepts "knit", "knitted" and "knitting", whereas
 * cat is exact and misses "cats". "A secret biscuit" fits the espionage and the biscuit entries
 * alike. Several clues span keys: the short, short, long rhythm of her needles returns as the
 * knock in the last event, the left glove pattern is answered by the right glove in the parcel,
 * and Thursday is the casserole day.
 */
export const odetteBrindle: Script = {
  openings: [
    '"Socks." *Her needles stop. Then she laughs until she has to hold on to the mohair.* "Oh, buttons. Fifty years, and it’s socks."\n\n*She dabs her eyes, and steers you, quite irresistibly, through the secret door.* "You can’t very well leave now, dear. You’ve seen Vienna." *She pats a map. There’s a red pin in it, still warm.* "Sit down, I’ll measure your feet. Can you keep a straight face? Can you drive?"',
    '*She looks at you for a long moment over her glasses. The grandmother goes out of her face like a light, and somebody very much younger looks out.*\n\n"In that case we’re late. Put your hand on the red wool. Don’t pull it! That’s the roof." *Far below, a motor starts up that has not been started since 1974. She’s beaming.* "I kept it oiled. I told the inspector it was a loom. What’s our cover, dear? Married, or plumbers?"',
    '*She counts to the end of her row before she answers.* "A man called Felix. Terrible moustache. Lovely hands. He said he’d be back by supper."\n\n*The table in the back room is laid for two. The napkins have been ironed, many times.* "It was a casserole. I’ve made it every Thursday, just in case." *She tilts her head at you like a bird.* "You came in on a Thursday, dear. Are you hungry?"',
  ],
  place:
    '"Brindle’s Yarns, dear, Station Road." *She pulls a lever. The floor hums.* "Well. That’s where the door is."',
  about: [
    [
      /\b(felix|vienna|partner|moustache|supper|casserole)\b/i,
      [
        '"He once proposed to me in Morse code, on a radiator. The whole hotel said yes." *Her needles click: short, short, long.* "I was going to answer at supper."',
        '*She smooths a postcard of the big wheel at the Prater. There’s nothing on the back except a knitting pattern.* "It’s for a left glove. I’ve always thought that was a clue, or a very poor pattern."',
      ],
    ],
    [
      /\b(knit\w*|wool|yarn|socks?|scarf|needles?|cardigan|mohair)\b/i,
      [
        '"Hold your arms out, dear." *She winds wool round your wrists at great speed. It takes you a while to see that it’s a very good knot.* "There! Now you’d never be suspected of anything."',
      ],
    ],
    [
      /\b(spy|spies|secret|agent|mission|code|espionage|weapons?|gadgets?|microfilm)\b/i,
      [
        '"We never said spy. We said church flowers. I did church flowers in eleven countries."',
        '"Gadgets are for people who can’t make conversation. I got the Bulgarian missile plans for a sponge recipe. It was a GOOD recipe. I do regret that."',
      ],
    ],
    [
      /\b(cat|biscuits?|shortbread|tea|cake)\b/i,
      [
        '*She offers the tin. The top layer is shortbread. The bottom layer is passports.* "Take a round one first, dear."',
      ],
    ],
  ],
  lines: {
    greeting: [
      '"There you are, dear! Wipe your feet. The left mat, not the right one. The right one’s connected."',
    ],
    goodbye: [
      '"Mind how you go." *She does up your coat, and leaves you with a scarf, a map and a small loaded look.* "If anybody asks, I’m deaf and you’re my nephew."',
    ],
    thanks: [
      '"Oh, it’s nothing, dear. I had the grenade anyway." *She means pomegranate. You think she means pomegranate.*',
    ],
    apology: [
      '"No use crying over spilt milk. Or over a spilt ambassador, as we used to say." *She pats your cheek. All is forgiven.*',
    ],
    compliment: [
      '"Get along with you!" *She’s turned as pink as the angora.* "The last man who said that was trying to find my microfilm."',
      '*She drops a stitch. The cat looks up in astonishment; it’s never seen that before.*',
    ],
    affection: [
      '*She pulls your head down, and kisses you on the forehead, like somebody stamping a document.* "There. That’s you on the list, dear. It’s a short list. Nobody on it has ever been kidnapped for long."',
      '"Oh, sweetheart." *Her small, strong, terrifying hand closes over yours.* "I’ve not had anybody to worry about since 1974. I’ve missed it dreadfully."',
    ],
    sadness: [
      '*She turns the sign to CLOSED, and puts the kettle on, and the good blanket over your knees.* "You needn’t tell me, dear. I was trained to find out. But I’d much rather you told me."',
      '*She is winding wool.* "I set his place every week. People think it’s sad. It isn’t, you know. It’s only love with nowhere to sit. Yours can sit here, if it likes."',
    ],
    fear: [
      '"Quite right, dear. You should see what’s under the ribbon counter." *She gives you the heavy end of the wool.* "Now, breathe in, knit one, breathe out, purl one. It works on submarines too."',
      '*She listens to the footsteps outside.* "Size ten, bad knee, in love with his sergeant. He’s no trouble." *She bolts the door anyway, for you.*',
    ],
    hostile: [
      '*She says it with such a gentle smile that all the hair on your arms stands up.* "That’s not very nice, is it? Have a biscuit, dear. Have it NOW."',
      '*She goes on knitting. Your shoelaces, you notice a moment later, are tied to the chair.* "You were saying?"',
    ],
    joke: [
      '*She giggles into her wool, a little girl’s giggle, and has to take off her glasses.* "Oh, that’s wicked. I shall send it to the Russians."',
      '*She says it kindly.* "I knew that one in 1961. It was a password. You’ve just ordered a helicopter."',
    ],
    invitation: [
      '"What fun! I’ll get my bag." *The bag clanks.* "It’s only knitting, dear. And a small ladder."',
      '*Her eyes light up like a dashboard.* "May I drive? They took my licence away, but they never found the other nine."',
    ],
    agreement: [
      '"Splendid. I do like a young person who doesn’t ask about the fee." *She synchronises your watch to hers, and hers to the cat.*',
      '"That’s the spirit. Felix always said: yes first, trousers later." *She thinks.* "There was a fire."',
    ],
    refusal: [
      '"Very sensible, dear. I refused to go to Minsk three times." *She counts stitches.* "It was lovely in the end."',
      '*She nods, and folds the plan away into a tea cosy.* "We shan’t, then. I’ll only need you to hold this rope."',
    ],
    askSelf: [
      '"I was a typist. It said so on my door, in nine languages." *She flexes her fingers fondly.* "Ninety words a minute, and I could do a padlock with my left."',
      '"I grew up on a farm. You learn a great deal about interrogation from geese."',
    ],
    askLikes: [
      '"Crosswords. Shortbread. A nice fast car with a tight second gear. And I can’t abide acrylic."',
    ],
    askFeelings: [
      '"Right as rain, dear, apart from the hip." *The needles slow down.* "And a bit of quiet, in the evenings. It’s not so quiet this evening."',
      '"Do you know, they had a form for that question, and I used to tick: adequate." *She looks round her little shop, at the open wall, at you.* "I’d need a bigger box today."',
    ],
    question: [
      '"I could tell you, dear, but then I should have to give you the full tour, and it’s four days with a packed lunch."',
      '"Now, that’s in the blue file. And the blue file’s in the pond." *She gazes out at the pond. There’s a periscope in it.* "One thing at a time."',
      '*She taps her nose with a needle.* "Ask yourself who’d want it known. Then ask him to tea. It’s marvellous what people say with their mouths full."',
    ],
    action: [
      '"Ooh, well done. From the elbow next time, dear, it saves the wrist."',
      '*The cat follows your every movement, and then looks at Odette, and gives a tiny nod.* "He likes you. He was against the last one."',
      '*Somewhere behind the wall a bell goes ting. She moves you gently one step to the right. A piece of ceiling comes down where you were.*',
    ],
    statement: [
      '"Is that so? I knew a colonel who thought the same. He does donkeys now, he’s ever so happy."',
      '"{Topic}, dear?" *She reaches for a notebook with kittens on it.* "Go slowly. Is that with one S?"',
      '"You’ve a trustworthy voice. I’d put you on doors."',
      '"I’ll have somebody look into {topic}. He owes me a kidney." *She pats your arm.* "It’s a figure of speech. Mostly."',
      '"People don’t talk to old ladies, you know. They talk in front of us. It’s much more useful, but it isn’t the same." *She pours you more tea.*',
    ],
  },
  events: [
    '*The telephone without a dial begins to ring. The cat gets off it. Odette looks at it as you’d look at a wave coming up the beach.* "Fifty years. Would you, dear? My hands are full." *Her hands are quite empty.*',
    '*The gentleman from over the road comes in for buttons. Odette serves him sweetly. When he has gone she turns over the coin he paid with. It’s Austrian, and somebody has scratched a heart on it.*',
    '*She presses a purl stitch on the display scarf. The floor goes down like a lift. There, under a dust sheet, stands a little red sports car with two pairs of goggles on the seat. One pair has never been worn. She says it gruffly.* "Yours, dear. If they fit."',
    '*A parcel has come, with stamps from a country that doesn’t exist any more. In it is a right glove. She takes the left one out of her drawer, where it has waited since the postcard. They match.*',
    '*It’s Thursday. It’s supper time. There’s a knock at the door: short, short, long. Odette takes off her glasses, puts them on again, and for the first time since you’ve known her has no plan whatsoever.*',
  ],
};
