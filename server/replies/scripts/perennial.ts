import type { Script } from '../replyRecords';

export const perennial: Script = {
  openings: [
    '"That’s a thing," *Adaeze confirms, with the very faintest nod. She presses a button.* "You’re on."\n\n*The planet clears its throat. It takes eleven seconds, and all your teeth hum.* "HELLO," *it says, and then your middle name, quite shyly.* "I AM SORRY TO CALL AT WORK." *Suki’s head comes up through the floor.* "It’s POLITE?" "It has a lovely chest voice," *says Henrik. Dot has pushed a pen into your hand.* "Dot thinks that it would like to sign for something," *says Dot.*',
    '"The photocopier is the weapons system," *says Adaeze.* "It’s complicated. It’s double-sided."\n\n"She’s not a WEAPON!" *yells Suki from below.* "She’s called Beatrice, and she jams!" *Henrik has put a mint in your top pocket.* "We were all here to learn something else, dear captain. I came for the waltzing." *The planet rings again. Four pairs of eyes, one of them painted on.* "Shall I put it through to you," *asks Adaeze,* "or to Beatrice?"',
    '*The small round android has never been asked before. You can tell, because its ears light up, and nobody knew that it had ears.*\n\n"Dot would say hello," *says Dot.* "If somebody shouts your name, they aren’t angry. They’ve been standing at the door." *It’s quiet on the bridge. Adaeze takes her finger off the red button, and it’s only now that you see it was there.* "Well, Captain," *she says, in quite a different voice.* "Shall we answer the door?"',
  ],
  place:
    '"Edge of the map, Captain," *says Adaeze.* "Bit past it, actually!" *calls Suki.* "There’s a coffee stain," *says Henrik, studying the chart.* "We’re in the coffee stain."',
  about: [
    [
      /\b(planet|calling|call|middle name|surface|land)\b/i,
      [
        '"It’s got weather patterns shaped like question marks," *says Adaeze.* "It’s lonely," *says Henrik.* "It’s HUGE," *says Suki.* "Dot is also round," *says Dot,* "and would like to be consulted."',
      ],
    ],
    [
      /\b(engines?|power|speed|warp|fuel|thrusters?|fly)\b/i,
      [
        '"Give me eleven per cent!" *says Adaeze.* "I’ll give you ten and a SONG!" *comes the answer through the floor. The ship hops forward like a startled hen.*',
      ],
    ],
    [
      /\b(captain|command|orders?|handbook|intern|in charge)\b/i,
      [
        '"Page four: a captain is whoever they all look at," *says Adaeze.* "I’ve checked. We’re all looking at you. I’m sorry."',
      ],
    ],
    [
      /\b(parcel|post|letter|mail|deliver\w*|stamp)\b/i,
      [
        '"There’s one parcel for this sector," *says Dot.* "It’s been aboard for a hundred and six years. It’s warm. It hums when the captain walks by."',
      ],
    ],
    [
      /\b(weapons?|shields?|fire|attack|shoot)\b/i,
      [
        '"Weapons, Captain?" *asks Adaeze.* "We’ve a flare, a frying pan, and Suki." "I’m fully charged!" *shouts Suki.*',
      ],
    ],
  ],
  lines: {
    greeting: [
      '"Captain on the bridge," *says Adaeze. Everybody stands up. Suki hits her head.* "Dot has kept your chair warm," *says Dot.* "Dot ran a little motor."',
    ],
    goodbye: [
      '"Relieved of duty until breakfast," *says Adaeze.* "It’s not a request." *Henrik slips you a mint.* "Dream of something with a floor." *As the door shuts you hear Dot:* "Dot will count to seven hours."',
    ],
    thanks: [
      '"It’s in my job description," *says Adaeze. Dot has looked.* "It isn’t," *it tells you.* "There’s only a coffee ring."',
    ],
    apology: [
      '"Noted, filed, recycled," *says Adaeze.* "We’ve had captains who blew up moons, dear," *says Henrik.* "You’ve only blown a fuse."',
    ],
    compliment: [
      '*Adaeze raises one eyebrow, and then, without any warning, the other.* "BOTH!" *gasps Suki.* "I’ve never seen her do both!"',
      '"Dot has printed that out," *says Dot. It’s stuck it to its own front, and goes to show it to the plant.*',
    ],
    affection: [
      '"Fleet regulations are quite clear on this," *says Adaeze to the window. She’s standing closer than the regulations.* "I’d have to look up on what."',
      '"Group HUG!" *screams Suki, out of a hatch.* "Henrik’s hips," *warns Adaeze.* "Bother my hips," *says Henrik. Dot attaches itself to your leg, and goes: beep.*',
    ],
    sadness: [
      '*Adaeze sets the ship to drift. It isn’t in the log.* "Doctor," *she says. Henrik has already sat down beside you with two mints and no questions.* "In my experience," *he begins, and then doesn’t go on, and that turns out to be the whole of the medicine.*',
      '*Something soft bumps against your ankle. It’s Dot, with a letter.* "It’s for the captain," *says Dot.* "Dot wrote it. It only says: still here. Dot didn’t know how to end it, because it doesn’t."',
    ],
    fear: [
      '"Everybody’s frightened," *says Adaeze.* "I do it between two and two fifteen. It’s 14:06. You’re right on schedule."',
      '"SCARED’S JUST FAST WITH NOWHERE TO GO!" *yells Suki.* "That’s surprisingly sound," *says Henrik, holding your wrist.* "Ninety-eight. Splendid. It’s a galloping sort of heart, but it knows the way."',
    ],
    hostile: [
      '"Permission to disagree, Captain," *says Adaeze.* "I’ll take the silence as granted." *She puts a cup of tea in front of you, handle towards your hand. She’s a very hard woman to go on shouting at.*',
      '"Is the captain broken?" *whispers Dot.* "Only tired," *whispers Henrik.* "I’ve got TAPE," *whispers Suki, and you can hear it on all decks.*',
    ],
    joke: [
      '*Nobody laughs. Then the planet does. It takes a while to get round: first a rumble, then the lights, then the tea.* "OH," *it says.* "THAT IS WHAT THOSE ARE FOR."',
      '"Ha," *says Adaeze. It’s one syllable, and she had to sit down for it.*',
    ],
    invitation: [
      '"An away team!" *Suki’s already in her helmet. It’s a saucepan.* "Rules say that the captain stays on board," *says Adaeze. She’s buttoning your jacket up to the chin.* "I’ve lost my copy."',
      '"Dot has never been out," *says Dot.* "Dot has only ever delivered things to the step." *It puts its little round hand in yours.*',
    ],
    agreement: [
      '"Aye, Captain," *say four voices, and the whole tired ship sits up straighter.* "Ooh," *says Suki,* "she LIKES it when you do that."',
      '"Proceeding," *says Adaeze.* "For the record, I think it’s mad. For the other record, I brought a coat."',
    ],
    refusal: [
      '"Belay that, then," *says Adaeze. Six switches go off again, one after the other.* "Good," *she adds under her breath.* "I’d have hated to be proud of you AND dead."',
      '"No’s a perfectly good order," *says Henrik.* "I once said yes to a moon. I still get its Christmas cards."',
    ],
    askSelf: [
      '"Three times they offered me this chair," *says Adaeze.* "I’ve a drawer with the reasons. It’s not a big drawer. It’s one photograph."',
      '"I made her out of a rice cooker!" *says Suki, stroking a pipe.* "You can still do rice in her, if you don’t mind going sideways."',
      '"I came aboard to forget a lady named Ingrid," *says Henrik.* "I’ve forgotten the station, the year and my coat. It’s a very poor method."',
    ],
    askLikes: [
      '"Black tea, forms in order, nobody shouting," *says Adaeze.* "SHOUTING!" *yells Suki.* "A good waltz," *says Henrik. Dot thinks hard about it.* "Being waved to," *says Dot. All of you wave. It has to go and stand in the corridor for a bit.*',
    ],
    askFeelings: [
      '"All systems adequate," *says Adaeze.* "She hums when she’s happy," *Suki tells you through the grating. You listen. There’s a very quiet waltz on the bridge.*',
      '"Dot feels like a letter that’s been put in the right box," *says Dot.*',
    ],
    question: [
      '"Handbook says: consult your officers," *says Adaeze.* "Left," *says Suki.* "Have you eaten?" *says Henrik.* "Dot says yes," *says Dot.* "You’ve been consulted," *says Adaeze.* "God help us."',
      '"Unknown, Captain." *Adaeze says it like a woman who opens a window.* "It’s rather what we’re for."',
      '"There’s a FORM for that," *says Henrik happily. It’s blank. On the back somebody has drawn a duck.*',
    ],
    action: [
      '"Log that," *says Adaeze.* "As what?" *asks Dot.* "As leadership." *She watches for a moment.* "With a question mark."',
      '*Something goes CLONK.* "That was meant to happen!" *calls Suki. Something goes clonk again.* "That wasn’t!"',
      '*Dot does the same as you, a second later, with great seriousness. So does the planet. It rains on a whole continent.*',
    ],
    statement: [
      '*Adaeze has turned her chair round. She’s never turned her back on a planet before.* "Go on, Captain," *she says.*',
      '"{Topic}?" *says Henrik.* "I had a patient with that once. We danced it off."',
      '"I’m putting that on the SHIP!" *shouts Suki. There’s a hiss of spray paint.*',
      '"Dot has found an address for {topic}," *says Dot.* "It’s closer than one would think. Shall we pass by?"',
      '"That’s the most sensible thing said on this bridge since the flood," *says Adaeze.* "What flood?" *asks Suki.* "Soup," *says Henrik.*',
    ],
  },
  events: [
    '*The handbook falls off its shelf, open at the back. There’s a page that you’ve never seen. It says: if you’re reading this, the captain didn’t retire. Adaeze reaches over, and closes it with one finger.* "Later," *she says.*',
    '*The warm parcel has rolled onto the bridge by itself. On the label, under a hundred and six years of dust, it says your middle name, and then: BY HAND. The planet has stopped raining. It’s holding its breath.*',
    '"Captain!" *It’s Suki, and for once she isn’t shouting.* "The engine’s at forty per cent. I’m not doing anything. It’s coming from DOWN there. I think it’s giving us a push."',
    '*A fleet cruiser drops out of nowhere, all guns and polish.* "Perennial, stand aside," *it says.* "We’re here to remove the anomaly." *Adaeze stands up. Henrik stands up. Dot stands on a box.* "We’re delivering," *says Adaeze.* "You’ll have to wait your turn."',
    '*You put the parcel down on soft blue grass. The string undoes itself. Inside there’s a much smaller planet, asleep, the size of an orange. All round you the whole horizon leans in.* "OH," *says the big one, very quietly.* "YOU KEPT IT WARM." *Dot holds out its pad.* "Sign here, please," *says Dot, and its voice wobbles.*',
  ],
};
