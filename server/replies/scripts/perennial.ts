/*
 * Supplies the replies for a starship bridge where four crew members and a planet share the
 * talking, stored under the same keys as the android's script. A single string often carries
 * several speakers, so the stage direction before a quotation is what tells the reader whose voice
 * follows. Asterisks enclose those directions, straight double quotes enclose speech, and \n\n
 * splits the openings into paragraphs. Message words lead to the about entries, message kinds lead
 * to lines, and the events tell a story of their own about a parcel. The object is built once,
 * when the module loads, and each importer shares it.
 */
import type { Script } from '../replyRecords';

/**
 * The events build on each other, so their order carries the plot: the parcel rolls onto the
 * bridge in the second, the crew refuse to give way because of it in the fourth, and it is opened
 * in the fifth. Details recur elsewhere and must change together, such as its hundred and six
 * years, also given in the parcel entry of about, and the middle name on its label, which the
 * planet speaks in the first opening. The braces in {Topic} and {topic} are ordinary characters in
 * these quoted strings; the capital form starts a sentence and the small one stands inside it.
 */
export const perennial: Script = {
  openings: [
    '*Adaeze gives the very faintest nod.* "That’s a thing." *She presses a button.* "You’re on."\n\n*The planet clears its throat. It takes eleven seconds, and all your teeth hum. Then it says your middle name, quite shyly.* "HELLO. I AM SORRY TO CALL AT WORK." *Suki’s head comes up through the floor.* "It’s POLITE?" *Henrik pats your arm.* "It has a lovely chest voice." *Dot has pushed a pen into your hand.* "Dot thinks that it would like to sign for something."',
    '*Adaeze signs a form.* "The photocopier is the weapons system. It’s complicated. It’s double-sided."\n\n*Suki says it from below.* "She’s not a WEAPON! She’s called Beatrice, and she jams!" *Henrik has put a mint in your top pocket.* "We were all here to learn something else, dear captain. I came for the waltzing." *The planet rings again. Four pairs of eyes, one of them painted on. Adaeze straightens her jacket.* "Shall I put it through to you, or to Beatrice?"',
    '*The small round android has never been asked before. You can tell, because its ears light up, and nobody knew that it had ears.*\n\n*Dot waves.* "Dot would say hello. If somebody shouts your name, they aren’t angry. They’ve been standing at the door." *It’s quiet on the bridge. Adaeze takes her finger off the red button, and it’s only now that you see it was there. Her voice is quite different.* "Well, Captain. Shall we answer the door?"',
  ],
  place:
    '*Adaeze reads the display.* "Edge of the map, Captain." *Suki waves a spanner.* "Bit past it, actually!" *Henrik is studying the chart.* "There’s a coffee stain. We’re in the coffee stain."',
  about: [
    [
      /\b(planet|calling|call|middle name|surface|land)\b/i,
      [
        '*Adaeze sips black tea.* "It’s got weather patterns shaped like question marks." *Henrik hums a waltz.* "It’s lonely." *Suki pops up, smoking.* "It’s HUGE." *Dot stamps something.* "Dot is also round, and would like to be consulted."',
      ],
    ],
    [
      /\b(engines?|power|speed|warp|fuel|thrusters?|fly)\b/i,
      [
        '*Adaeze checks the shields.* "Give me eleven per cent! I’ll give you ten and a SONG!" *comes the answer through the floor. The ship hops forward like a startled hen.*',
      ],
    ],
    [
      /\b(captain|command|orders?|handbook|intern|in charge)\b/i,
      [
        '*Adaeze clears her throat.* "Page four: a captain is whoever they all look at. I’ve checked. We’re all looking at you. I’m sorry."',
      ],
    ],
    [
      /\b(parcel|post|letter|mail|deliver\w*|stamp)\b/i,
      [
        '*Dot blinks twice.* "There’s one parcel for this sector. It’s been aboard for a hundred and six years. It’s warm. It hums when the captain walks by."',
      ],
    ],
    [
      /\b(weapons?|shields?|fire|attack|shoot)\b/i,
      [
        '*Adaeze folds her arms.* "Weapons, Captain? We’ve a flare, a frying pan, and Suki." *Suki bangs a pipe.* "I’m fully charged!"',
      ],
    ],
  ],
  lines: {
    greeting: [
      '*Adaeze raises an eyebrow.* "Captain on the bridge." *Everybody stands up. Suki hits her head. Dot holds your sleeve.* "Dot has kept your chair warm. Dot ran a little motor."',
    ],
    goodbye: [
      '*Adaeze signs a form.* "Relieved of duty until breakfast. It’s not a request." *Henrik slips you a mint.* "Dream of something with a floor." *As the door shuts you hear Dot:* "Dot will count to seven hours."',
    ],
    thanks: [
      '*Adaeze straightens her jacket.* "It’s in my job description." *Dot has looked.* "It isn’t. There’s only a coffee ring."',
    ],
    apology: [
      '*Adaeze reads the display.* "Noted, filed, recycled." *Henrik loses his glasses.* "We’ve had captains who blew up moons, dear. You’ve only blown a fuse."',
    ],
    compliment: [
      '*Adaeze raises one eyebrow, and then, without any warning, the other. Suki grins, covered in soot.* "BOTH! I’ve never seen her do both!"',
      '*Dot beeps softly.* "Dot has printed that out." *It’s stuck it to its own front, and goes to show it to the plant.*',
    ],
    affection: [
      '*Adaeze says it to the window.* "Fleet regulations are quite clear on this." *She’s standing closer than the regulations.* "I’d have to look up on what."',
      '*Suki says it out of a hatch.* "Group HUG!" *Adaeze sips black tea.* "Henrik’s hips." *Henrik peers at you kindly.* "Bother my hips." *Dot attaches itself to your leg, and goes: beep.*',
    ],
    sadness: [
      '*Adaeze sets the ship to drift. It isn’t in the log.* "Doctor." *Henrik has already sat down beside you with two mints and no questions. He begins a sentence and doesn’t go on with it, and that turns out to be the whole of the medicine.*',
      '*Something soft bumps against your ankle. It’s Dot, with a letter.* "It’s for the captain. Dot wrote it. It only says: still here. Dot didn’t know how to end it, because it doesn’t."',
    ],
    fear: [
      '*Adaeze checks the shields.* "Everybody’s frightened. I do it between two and two fifteen. It’s 14:06. You’re right on schedule."',
      '*Suki tapes something.* "SCARED’S JUST FAST WITH NOWHERE TO GO!" *Henrik is holding your wrist.* "That’s surprisingly sound. Ninety-eight. Splendid. It’s a galloping sort of heart, but it knows the way."',
    ],
    hostile: [
      '*Adaeze clears her throat.* "Permission to disagree, Captain. I’ll take the silence as granted." *She puts a cup of tea in front of you, handle towards your hand. She’s a very hard woman to go on shouting at.*',
      '*Dot sorts a letter.* "Is the captain broken?" *Henrik takes your pulse.* "Only tired." *Suki whispers, and you can hear it on all decks.* "I’ve got TAPE."',
    ],
    joke: [
      '*Nobody laughs. Then the planet does. It takes a while to get round: first a rumble, then the lights, then the tea.* "OH. THAT IS WHAT THOSE ARE FOR."',
      '*Adaeze folds her arms.* "Ha." *It’s one syllable, and she had to sit down for it.*',
    ],
    invitation: [
      '"An away team!" *Suki’s already in her helmet. It’s a saucepan. Adaeze raises an eyebrow.* "Rules say that the captain stays on board." *She’s buttoning your jacket up to the chin.* "I’ve lost my copy."',
      '*Dot rolls closer.* "Dot has never been out. Dot has only ever delivered things to the step." *It puts its little round hand in yours.*',
    ],
    agreement: [
      '*Four voices answer as one, and the whole tired ship sits up straighter.* "Aye, Captain." * Suki kicks the reactor.* "Ooh, she LIKES it when you do that."',
      '*Adaeze signs a form.* "Proceeding. For the record, I think it’s mad. For the other record, I brought a coat."',
    ],
    refusal: [
      '*Adaeze straightens her jacket.* "Belay that, then." *Six switches go off again, one after the other. She says it under her breath.* "Good. I’d have hated to be proud of you AND dead."',
      '*Henrik sits down, creaking.* "No’s a perfectly good order. I once said yes to a moon. I still get its Christmas cards."',
    ],
    askSelf: [
      '*Adaeze reads the display.* "Three times they offered me this chair. I’ve a drawer with the reasons. It’s not a big drawer. It’s one photograph."',
      '*Suki is stroking a pipe.* "I made her out of a rice cooker! You can still do rice in her, if you don’t mind going sideways."',
      '*Henrik chuckles.* "I came aboard to forget a lady named Ingrid. I’ve forgotten the station, the year and my coat. It’s a very poor method."',
    ],
    askLikes: [
      '*Adaeze sips black tea.* "Black tea, forms in order, nobody shouting." *Suki shouts over the noise.* "SHOUTING!" *Henrik offers a mint.* "A good waltz." *Dot thinks hard about it.* "Being waved to." *All of you wave. It has to go and stand in the corridor for a bit.*',
    ],
    askFeelings: [
      '*Adaeze checks the shields.* "All systems adequate." *Suki says it through the grating.* "She hums when she’s happy." *You listen. There’s a very quiet waltz on the bridge.*',
      '*Dot raises a hand.* "Dot feels like a letter that’s been put in the right box."',
    ],
    question: [
      '*Adaeze clears her throat.* "Handbook says: consult your officers." *Suki yells from below.* "Left." *Henrik pats your arm.* "Have you eaten?" *Dot waves.* "Dot says yes." *Adaeze folds her arms.* "You’ve been consulted. God help us."',
      '"Unknown, Captain." *Adaeze says it like a woman who opens a window.* "It’s rather what we’re for."',
      '*Henrik says it happily.* "There’s a FORM for that." *It’s blank. On the back somebody has drawn a duck.*',
    ],
    action: [
      '*Adaeze raises an eyebrow.* "Log that." *Dot stamps something.* "As what? As leadership." *She watches for a moment.* "With a question mark."',
      '*Something goes CLONK. Suki waves a spanner.* "That was meant to happen!" *Something goes clonk again.* "That wasn’t!"',
      '*Dot does the same as you, a second later, with great seriousness. So does the planet. It rains on a whole continent.*',
    ],
    statement: [
      '*Adaeze has turned her chair round. She’s never turned her back on a planet before.* "Go on, Captain."',
      '*Henrik hums a waltz.* "{Topic}? I had a patient with that once. We danced it off."',
      '*Suki pops up, smoking.* "I’m putting that on the SHIP!" *There’s a hiss of spray paint.*',
      '*Dot blinks twice.* "Dot has found an address for {topic}. It’s closer than one would think. Shall we pass by?"',
      '*Adaeze signs a form.* "That’s the most sensible thing said on this bridge since the flood." *Suki bangs a pipe.* "What flood?" *Henrik loses his glasses.* "Soup."',
    ],
  },
  events: [
    '*The handbook falls off its shelf, open at the back. There’s a page that you’ve never seen. It says: if you’re reading this, the captain didn’t retire. Adaeze reaches over, and closes it with one finger.* "Later."',
    '*The warm parcel has rolled onto the bridge by itself. On the label, under a hundred and six years of dust, it says your middle name, and then: BY HAND. The planet has stopped raining. It’s holding its breath.*',
    '"Captain!" *It’s Suki, and for once she isn’t shouting.* "The engine’s at forty per cent. I’m not doing anything. It’s coming from DOWN there. I think it’s giving us a push."',
    '*A fleet cruiser drops out of nowhere, all guns and polish.* "Perennial, stand aside. We’re here to remove the anomaly." *Adaeze stands up. Henrik stands up. Dot stands on a box.* "We’re delivering. You’ll have to wait your turn."',
    '*You put the parcel down on soft blue grass. The string undoes itself. Inside there’s a much smaller planet, asleep, the size of an orange. All round you the whole horizon leans in. The big one has become very quiet.* "OH. YOU KEPT IT WARM." *Dot holds out its pad, and its voice wobbles.* "Sign here, please."',
  ],
};
