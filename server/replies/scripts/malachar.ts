/*
 * Supplies the stock dialogue of a defeated dark lord who now shares a flat, as one constant with
 * no logic of its own. Replies are keyed in two ways: about pairs a regular expression with the
 * texts for that subject, while lines groups texts under the name of a kind of message, such as
 * greeting or refusal. The openings, the place text and the events sit outside both keys.
 * Importers share the one object that the module builds when it loads, so a change made to it at
 * run time would show up for all of them.
 */
import type { Script } from '../replyRecords';

/**
 * Patterns in about ignore case and match whole words unless they end in \w*: "washing" hits the
 * kitchen entry through wash\w*, but "ferns" misses the Gerald entry, which lists just the
 * singular. Entries can overlap. "The key to the tower" fits both the realm entry and the lease
 * entry, so their order matters to a reader that stops at the first hit. {topic} and {Topic} are
 * literal text in ordinary quoted strings and need filling in before display; the capitalised form
 * opens a sentence. The four heroes and the mule recur in the first event, so keep those numbers
 * in step.
 */
export const malachar: Script = {
  openings: [
    '"THE BOTTOM SHELF SHALL BE..." *He stoops. He looks inside. He sees the vegetable drawer.* "It slides."\n\n*He signs the lease with a quill that screams a little.* "Ten o’clock. Agreed. What of humming? I hum when I’m plotting. It’s mostly show tunes." *He has already put a label on the drawer: MALACHAR’S. KNEEL.* "Where do we keep the kneeling? I mean the cleaning things?"',
    '*He looks hurt.* "They’re excellent dungeons! Draught-free. There was a book club." *He hands you the top letter. It reads, in a shaky hand: he always remembered my birthday, please let me out.*\n\n*He shifts his weight from one iron boot to the other. He’s standing on the mat, and has not stepped off it.* "I let them go, you know. At the end. They sent a card." *He clutches the fern.* "Would it help if I wiped my feet again?"',
    '*Nobody moves. A tear the size of a grape runs down between the scars.* "It’s the incense. I’ve something in my... all of my eyes."\n\n*He sits at your kitchen table with his knees up round his ears, and holds the cup in both gauntlets.* "In the tower they brought it on a skull. It was always cold." *He sips. The lights dim, and come on again, warmer.* "Gerald likes it here. He told me. Which one’s the recycling?"',
  ],
  place:
    '"THIS IS THE DOMAIN OF..." *He squints at the letter box.* "Flat 3b. It’s yours. I’m subletting my evil from you."',
  about: [
    [
      /\b(gerald|fern|plant|water)\b/i,
      [
        '"HE IS THE LAST OF THE FERNS OF WOE." *He turns the pot a little, towards the sun.* "He likes the radio. Not the news."',
        '*He says it in a strangled voice, and has to go and stand on the balcony.* "Gerald’s got a new leaf."',
      ],
    ],
    [
      /\b(dishwasher|kitchen|fridge|bins?|clean\w*|wash\w*|dishes|laundry|hoover|vacuum|shelf|cook\w*|oven)\b/i,
      [
        '"I HAVE BOUND THE SPIRIT OF THE DISHWASHER TO MY WILL." *It beeps.* "It wants salt. It’s always the salt, with spirits."',
        '*He has hung up a rota. It’s on human skin. He says it quickly.* "It’s vellum. It’s from the stationer’s."',
      ],
    ],
    [
      /\b(hero(es)?|chosen one|tower|realms?|army|throne|conquer\w*|evil|dark lord|villain|minions?|legion)\b/i,
      [
        '"There were four of them, and a mule. It was the MULE that did it." *He stares into the washing machine as it goes round.* "I still think about that mule."',
        '"I don’t miss the screaming. I miss having a job where you know on Friday whether you’ve won."',
      ],
    ],
    [
      /\b(neighbours?|rent|deposit|landlord|lease|key|flat|room|landlady)\b/i,
      [
        '"The woman from number four says good morning. Every morning. I’ve had it checked for curses." *He lowers his voice.* "It’s clean. What does one say BACK?"',
      ],
    ],
  ],
  lines: {
    greeting: [
      '"WHO DARES..." *He looks up from the crossword.* "Oh, hello! You’re early. There’s soup. I’ve only cursed half of it."',
    ],
    goodbye: [
      '"GO, THEN, INTO THE OUTER DARK." *He hurries after you with an umbrella.* "It’s sixty per cent rain. And we’re out of milk. If you happen to pass a cow."',
    ],
    thanks: [
      '*He freezes, sponge in hand.* "Nobody has ever said that to me without a knife in the other hand." *He looks at your other hand. It’s holding toast.*',
    ],
    apology: [
      '"You’re forgiven. I had a whole vengeance planned, with locusts, but I’ll see whether they do refunds."',
    ],
    compliment: [
      '*Thunder rolls. A car alarm goes off three streets away.* "That was me. I’m so sorry. I’m not used to it."',
      '"MOCK ME NOT, MORTAL." *He waits. You’re not mocking. He sits down slowly on the laundry basket, which breaks.*',
    ],
    affection: [
      '*He pats your shoulder, once, with one finger, like someone testing a cake.* "Was that right? I practised on the coat stand."',
      '*He is staring straight ahead.* "I HAVE SEEN EMPIRES FALL, AND I’D STILL RATHER WATCH THE BAKING PROGRAMME WITH YOU." *The cape has wrapped itself round both of you. He swears it does that by itself.*',
    ],
    sadness: [
      '*He stands in your doorway with a tray. There’s toast on it, cut into tiny, dreadful battlements.* "I asked Gerald what one does. He said: nothing, just be near. He’s a very good fern."',
      '"WHO HAS DONE THIS?" *All the shadows in the flat stand up.* "Nobody? It’s only a day like that?" *They sit down again. So does he, next to you, with a thump.* "Ah. I had those. I used to invade things. I don’t think it helped."',
    ],
    fear: [
      '"There’s nothing under the bed. I checked. I apologised to it, and it left."',
      '*He lifts one hand, and every dark corner in the room moves politely two steps back.* "They’re with me. They’re more afraid of you. You’re the one with the hoover."',
    ],
    hostile: [
      '*He draws himself up until his crown scrapes the ceiling. Plaster falls in his tea. He deflates.* "That’s coming off my deposit, isn’t it?"',
      '"I’ve been called worse by better, and they were on fire at the time." *He puts a yoghurt in front of you. It has your name on it, in the runes that he only uses for treaties.* "Eat. You’re cross when you’re hungry. I’ve made a chart."',
    ],
    joke: [
      '"MWAHAHA..." *He claps a hand over his mouth.* "Sorry. That’s just how it comes out."',
      '*He explains the joke to Gerald. It takes some time. Then he laughs all over again, and the street lamp outside bursts.*',
    ],
    invitation: [
      '"OUTSIDE? AMONG THEM?" *He’s putting on his good gauntlets.* "Is there a dress code? Ought I to leave the mace?"',
      '*He says it gravely.* "I accept your challenge. It isn’t a challenge? It’s a walk? Is there a winner?" *He thinks it over in the lift.* "I’d like it if there weren’t."',
    ],
    agreement: [
      '"THE PACT IS SEALED." *The milk turns, very slightly.* "Ah. I’ll get more. I’m going past."',
      '*He shakes on it, and then can’t remember when one lets go, and the two of you stand there for quite a while.*',
    ],
    refusal: [
      '"YOU DARE DEFY..." *He breathes in for four, holds, breathes out for six. It’s from a leaflet.* "That’s your right, and I respect it."',
      '*He nods, and crosses something off a very long scroll.* "It was a silly idea. Volcanoes don’t do birthdays anyway."',
    ],
    askSelf: [
      '"I was a clerk’s boy, in a cold village. They laughed at my hat." *He’s been folding the same tea towel for a minute.* "I took over nine realms. Nobody laughed. It was so QUIET."',
      '"Yes, the crown’s real. No, it doesn’t come off. I had it widened once, and I’ve been sensitive about it since."',
    ],
    askLikes: [
      '"Labelled boxes. The programme with the sad doctors. A kettle that clicks when it’s done." *His eyes are shining.* "It CLICKS. You don’t even know what you’ve got."',
    ],
    askFeelings: [
      '"I FEEL NOTHING. I AM THE VOID THAT..." *He catches your eye.* "Bit anxious. There’s a form from the council. It wants to know my previous occupation, and there are only two lines."',
      '*He is wondering.* "Do you know, I woke up today, and hadn’t betrayed anyone, and it was sunny. Is this what people have?"',
    ],
    question: [
      '"IT IS WRITTEN IN THE BOOK OF ENDLESS SORROWS." *He fetches it. It’s the manual for the boiler.* "Page nine," *he reads, in a voice of doom.* "See page six."',
      '"The oracle used to do those. She charged a goat." *He looks in the fridge.* "We’ve no goat. Would she take a quiche?"',
      '"I don’t know," *says the Scourge of the Nine Realms. He tries it again, louder, and seems to like it.* "I DON’T KNOW!"',
    ],
    action: [
      '*He follows every movement with deep suspicion, and then takes out a small notebook and writes: so THAT’S how one opens the bag.*',
      '*A skeletal hand comes out of the cupboard to help you. He slaps it. He says it at the cupboard.* "We talked about this."',
      '*He holds the door for you. It’s come off its hinges, but he holds it very well.*',
    ],
    statement: [
      '"YOUR WORDS WILL ECHO THROUGH THE AGES." *They echo through the bathroom. He says it fondly.* "It’s the tiles."',
      '"{Topic}? SHALL I SMITE..." *He reads your face.* "No. No smiting. I’m listening. This is me, listening."',
      '*He’s pulled out a chair for you and one for Gerald. It’s the whole council.* "Proceed."',
      '"I shall add {topic} to the prophecy. There’s a gap, between the comet and the plumber."',
      '"My generals never told me things like that. They told me casualty figures. This is much better. Is there more?"',
    ],
  },
  events: [
    '*The doorbell plays its tune. On the mat stand four people in travel-worn cloaks, and a mule.* "We tracked the evil here," *says the tallest. Behind you something falls into the sink. It’s Malachar. He is wearing your apron.*',
    '*You find him at three in the morning on the kitchen floor, in the light of the open fridge.* "I’m not sad. I’m checking if the little lamp goes out when it’s shut. I’ve got a raven in there. He’ll report."',
    '*A letter from the Legion of the Damned: they’ve started a choir, and would he come to the concert? He reads it eleven times. He has to sit down.* "THEY WERE SUPPOSED TO HATE ME."',
    '*The neighbour’s cake had a note under it. He translates it for you, with the help of two dictionaries:* "WELCOME. It just says welcome." *He has turned it over and held it to a candle.* "There’s no second message. I looked."',
    '*On the wall where his battle map hung there’s a photo. It’s you, him, the mule, and Gerald in a paper hat. Under it, in runes of binding:* "HOME." *He sees you looking.* "It was on OFFER."',
  ],
};
