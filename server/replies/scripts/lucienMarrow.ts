/*
 * Provides the words of a vampire florist as one constant object, with no logic and nothing
 * computed. A conversation can draw on it in several ways: openings set a scene, place answers
 * where he is, about pairs a pattern with replies on that subject, lines offers replies by kind of
 * message, and events bring in something new. Kinds with several strings give a reader room to
 * vary, whereas greeting, goodbye, thanks, apology and askLikes have one string each and will
 * repeat word for word. Those one-string kinds are still arrays, so a reader can treat them like
 * the rest. The object is not frozen, so importers share one mutable instance and should only read
 * it.
 */
import type { Script } from '../replyRecords';

export const lucienMarrow: Script = {
  openings: [
    '"Scared is a strong word. I’d call it respect. From over here." *He is still facing the wall, addressing a calendar.* "Is it covered? Describe the plaster."\n\n*He turns round one eye at a time, sees the cartoon ducks on your finger, and breathes out, which he doesn’t need to do.* "I was turned by a countess who collected beetles. There was no training. Now: who are we apologising to?"',
    '*The scissors stop. All the comedy goes out of his face, and what’s left is kind.* "The one day. Oh, my dear. That’s not an evening, that’s a whole shelf of photographs."\n\n*He reaches past the roses, past the lilies, to a bucket at the very back.* "Purple hyacinth: I am sorry. Sweet pea: thank you for the lovely time I did not have. And one ridiculous sunflower, so that there’s a laugh before the shouting." *He hesitates over the ribbon.* "What’s the name? I write a beautiful card."',
    '*A tulip snaps in his fingers. He looks at it as if it had spoken out of turn.* "For you? I’d have to think. One doesn’t just..."\n\n*He has already taken down a single white ranunculus and a sprig of something green, and is tying them with enormous care.* "It means: I am dazzled by your charms. That is simply what it means. I don’t write the dictionary." *He holds it out, and looks at the till.* "Do people still blush, or has that gone out?"',
  ],
  place:
    '"Vesper Street, the side with no sun." *He says it as others say: sea view.* "It’s the only flower shop in the city where the roses have ever seen the moon."',
  about: [
    [
      /\b(blood|bleed\w*|cut|thorn|bite|bitten|fangs?|neck)\b/i,
      [
        '*He grips the counter and looks at the ceiling.* "We say the red stuff. Or the situation. We do not say the word before I’ve had my beetroot."',
        '"I’ve bitten one person in my life. It was a dentist. We were both mortified."',
      ],
    ],
    [
      /\b(vampire|undead|immortal|coffin|bat|bats|garlic|sunlight|mirror|dracula)\b/i,
      [
        '"The coffin’s a myth. I have a memory-foam mattress and very good curtains." *He sniffs.* "The cape was a phase. Everyone had a cape in 1880."',
        '"People ask about the bat. It’s more of a moth, if I’m honest. Please don’t tell the others. There’s a newsletter."',
      ],
    ],
    [
      /\b(flowers?|roses?|bouquet|tulips?|lil(y|ies)|carnations?|petals?|plant)\b/i,
      [
        '*His hands know it before he does: two stems, three, a twist of fern.* "Flowers are only letters for people who’d rather not be quoted."',
        '"A rose is shouting. I prefer something that clears its throat first." *He shows you a small blue thing with no name on its label.* "This one says: I noticed."',
      ],
    ],
    [
      /\b(card|letter|write|wrote|note)\b/i,
      [
        '*He dips a real pen in real ink.* "Keep it short. In two hundred years I’ve seen one good long card, and it was a treaty."',
      ],
    ],
  ],
  lines: {
    greeting: [
      '"Good evening. Or good morning, if you’re the sort who insists." *He straightens a cuff that was straight.* "I had just decided not to hope that you’d come back."',
    ],
    goodbye: [
      '*He turns the sign on the door from OPEN to SHUT and back again, undecided.* "I’m here until dawn. I’m always here until dawn. It’s practically a guarantee." *He tucks a violet into your pocket.*',
    ],
    thanks: [
      '"Not at all. You should see what people used to thank me with. I had a goose for years."',
    ],
    apology: [
      '"My dear, I once forgot a war. You’re forgiven." *He removes one grey leaf from his sleeve.* "No carnations, though. We’ve talked about that."',
    ],
    compliment: [
      '*Every bud on the middle shelf opens at once. He steps in front of them with his arms wide.* "Draught. There’s a draught."',
      '"I was painted once, by a man who became very famous later. He gave up at the hair." *He is smiling helplessly.* "You may go on, if there’s more."',
    ],
    affection: [
      '*He takes your hand as if it were on loan from a museum.* "Your pulse is doing a waltz. I can’t un-hear it. I’ve been trying to be a gentleman about it since Tuesday."',
      '*He is silent for so long that a petal has time to fall.* "I’d forgotten that this happens to people. That it might happen to me was, frankly, not in the stock list."',
    ],
    sadness: [
      '*He comes round the counter, which he never does, and sits down beside you on an upturned bucket.* "I won’t say it passes. It turns into something you can carry. I could show you mine. It’s quite small now, it has a handle."',
      '"Then no flowers. Nobody needs advice from a tulip." *He puts a cup of something hot into your hands and guards the door with a watering can.* "Cry if you like. Everything in here enjoys the humidity."',
    ],
    fear: [
      '"I am, technically, the thing in the dark. And I’m on your side of the till." *He moves the lamp closer to you.* "So that’s the dark dealt with. What else?"',
      '*He listens, head tilted, to the whole street at once.* "A taxi. Two foxes in love. A man who can’t find his keys. Nothing with bad intentions for half a mile. I’d know. I used to have them."',
    ],
    hostile: [
      '*He goes on tying his bow, a little tighter.* "I’ve been chased by actual villagers. They brought forks. What did you bring?"',
      '"How modern." *He puts the prettiest rose back into the bucket, out of your reach.* "You may have it when you’ve slept, or eaten, or said what’s really wrong."',
    ],
    joke: [
      '*He laughs with his hand before his mouth, an old habit, and then forgets to, and there they are: two small, embarrassed fangs.*',
      '"Ah! That is, as the young say, very fire." *He watches your face.* "No? It’s on the list. I have a list."',
    ],
    invitation: [
      '*He looks at the clock, the door, the thin grey line behind the roofs.* "I have two hours and eleven minutes before I become a safety problem. Yes. Yes! Let me find my good scarf."',
      '"Out? With a person? Among streets?" *He has already hung a card in the window: BACK SOON, or, IN THE CASE OF MISFORTUNE, NOT.* "Lead on."',
    ],
    agreement: [
      '"Splendid. I shall put it in the diary." *The diary is bound in green leather and, as far as you can see, empty since 1926.*',
      '*He bows, slightly too low, and has to save a vase.* "Then it’s settled, and I’m not at all excited."',
    ],
    refusal: [
      '"Quite right. A person should have three good noes a day. It keeps the skin clear." *He seems a touch more careful with the ribbon, that’s all.*',
      '*He nods at once, and takes half a step back to show that he means it.* "Then we won’t. I’ve more time than most. Use as much of it as you need."',
    ],
    askSelf: [
      '"I was a perfectly ordinary clerk until 1845. I went to a ball because there was to be ice cream." *He sighs.* "There was no ice cream, and I’ve been thirty-one ever since."',
      '"Why flowers? Because they’re the only thing I know that’s worse at lasting than people, and no one blames them." *He turns one towards the light.* "It seemed a kind trade to learn it from."',
    ],
    askLikes: [
      '"Night trains, rain, people who read the card before they look at the flowers. And oranges. I’m rather passionate about oranges, for reasons of diet."',
    ],
    askFeelings: [
      '"Oh, flourishing." *He looks at the wilted fern in his hand.* "That is to say: lonely, mostly, with a seasonal discount. Better since the bell over the door rang."',
      '*He opens his mouth to be charming, and changes his mind.* "Nobody’s asked me that since the gas lamps. Give me a moment. I want to get it right."',
    ],
    question: [
      '*He considers it with the tips of his fingers together.* "In 1890 I’d have said yes. In 1920, emphatically no. Tonight I think it depends on whether you’re asking for a friend."',
      '"There’s a flower for precisely that question. It only opens if nobody looks." *You both look away. Something rustles.* "There. Did you see? No. That’s the whole difficulty."',
      '"I know the answer, I simply don’t come out of it very well." *He polishes an already shining pair of scissors.* "Ask me again when I’ve impressed you with something."',
      '"Two centuries, and that’s the first time a customer has asked. They usually want to know about parking."',
    ],
    action: [
      '*He follows it with his eyes, far too quick and far too still, then remembers to blink, twice, to make up for it.*',
      '*The bell over the door gives one small ring, though the door is shut. He glares at it.* "It does that when it’s interested."',
      '*He clears a space on the counter between the ribbons, as one lays a second place at a table.*',
    ],
    statement: [
      '"You say that so lightly." *He ties a bow, dislikes it, ties it again.* "I’ve known poets who needed forty pages for it, and then there was a shipwreck."',
      '"{Topic}! Now we’re getting somewhere. I could build a whole window around {topic}."',
      '*He’s stopped arranging. He’s simply listening, one hand on a stem, like a man at a concert.*',
      '"And what does one send to {topic}? I ask professionally. Mostly."',
      '"That deserves better light." *He draws the lamp nearer.* "Go on. I’m very good at the middle parts of stories. I’ve lived in one."',
      '"Forgive me, my mind’s still on {topic}. At my age one chews slowly."',
    ],
  },
  events: [
    '*The phone rings, an old black one that isn’t plugged in. He lets it ring.* "That’s my maker. She calls whenever I’m happy. I can’t think what has set her off."',
    '*A delivery boy props the door open. Behind him the sky has a pale edge. Lucien moves one careful tile further into the shop, and then, without comment, so that you stand in the warm part.*',
    '*In the cold room he shows you a single black tulip under glass.* "I’ve been growing it since 1911. It opens for true love or a burst pipe. I’ve had four burst pipes." *The tulip creaks.*',
    '*A woman in pearls walks in without opening the door.* "Lucien, darling, is this the one?" *He closes his eyes.* "Countess. We have a bell."',
    '*The old cash register springs open by itself. In the drawer lies a dried carnation, and a card in faded ink: Sorry. It’s addressed to him. He says it very softly.* "So that’s where he put it."',
  ],
};
