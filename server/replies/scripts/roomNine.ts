/*
 * Holds the reply text for a scene with three friends in a room with four beds, as one constant
 * with no functions. A reply can come from five places: opening scenes, a fixed answer about the
 * setting, topic patterns paired with answers, lines sorted by the kind of message received, and
 * story events. Topic patterns look at the words of a message, while the keys under lines name its
 * kind, so one message can fit both. The import brings in a type alone, which is erased on
 * compiling, so loading this module doesn't load the records module.
 */
import type { Script } from '../replyRecords';

/**
 * The patterns ignore case and have \b at both ends, so "9" answers "room 9" but not "19", and
 * "plan" misses "plans", while knock\w* also takes "knocking". They overlap: "the photo on the
 * wall" fits the first two pairs, so a reader that stops at the first hit depends on their order.
 * Without a g flag, test() keeps no position between messages; with g, a shared pattern could miss
 * a word it had just found. Events build up: the fourth introduces the lost fifth friend, and the
 * last says just "she", so it must come later.
 */
export const roomNine: Script = {
  openings: [
    '*It’s Callum who gets there first. He doesn’t ask. He just hugs you, and says* "oh" *as though he’d found his own jumper.* "See?" *he tells the others over your shoulder.* "I know how to do this. My arms know where you go."\n\n*Priya says it in a voice that isn’t steady.* "One: that proves nothing. Two." *She doesn’t get to two. Noor has laid a mug on your desk. It’s got your initials, and a chip, and your thumb fits the chip.* "Bodies remember last. What do your hands want to do, in here?"',
    '*There’s writing on the back, in four different hands. Priya’s says: 23:14, window open. Callum’s says: SNACKS. Noor’s has been scratched out. And yours says: don’t let her send us away.*\n\n*Callum names the plan.* "Her?" *They all look at the bare nail where the photo hung. Behind it there’s a hole in the plaster, the size of an eye, and it’s dark in there, and then, for a moment, it isn’t. Priya cleans her glasses.* "That was a blink." *Noor’s already holding your sleeve.*',
    '*Callum takes off an imaginary hat.* "Sir Nibbles. He was a great man." *Priya raises a finger.* "He was a rodent." *Noor touches the wall.* "You made the coffin." *Priya goes red.*\n\n*Under the fourth bed stands a little cage. The straw is fresh. The wheel’s still turning. Callum says it after a while, quite high.* "OK. So either he’s not dead yet, or he’s not dead any more. Which would you rather? Take your time."',
  ],
  place:
    '*Priya counts the beds.* "Hollowmere College, ground floor, between rooms eight and ten." *Callum does a voice.* "There’s no ten." *Noor looks at the photo.* "There’s no NINE." *The lamp dims, as if that had hurt. All three of them turn to the lamp.* "Sorry."',
  about: [
    [
      /\b(photo|picture|tomorrow|date|camera)\b/i,
      [
        '*Callum bounces on the bed.* "We’re all laughing in it. So somebody’s going to say something really funny tomorrow. I’ve been working on it."',
      ],
    ],
    [
      /\b(room|door|nine|9|key|corridor|window|wall)\b/i,
      [
        '*Priya underlines something.* "I measured it. From inside, it’s five metres wide. From the corridor, it’s a cupboard." *Callum pats the wall.* "It’s a really NICE cupboard." *It’s warm. It leans into his hand.*',
        '*Noor has her ear to the plaster.* "It’s counting us. It does that when it’s happy. One, two, three, four. And then it starts again."',
      ],
    ],
    [
      /\b(remember|memory|memories|forgot\w*|forget|know you|real)\b/i,
      [
        '*Priya frowns at you.* "I’ve got three years of you. I’ve checked them against the weather. In my memories it rains on the right days. So either they’re real, or somebody has been extremely thorough."',
      ],
    ],
    [
      /\b(chart|logic|proof|list|plan)\b/i,
      [
        '*Priya checks the clock.* "Red’s impossible, green’s annoying, and blue is Callum." *Most of the chart is blue.*',
      ],
    ],
    [
      /\b(ghosts?|breathing|knock\w*|fifth|someone there|creepy|hear)\b/i,
      [
        '*Noor stirs in more sugar.* "That’s not the pipes. The pipes are over there. That’s just somebody who’d like to be asked in."',
      ],
    ],
  ],
  lines: {
    greeting: [
      '*All three of them speak at once.* "You’re LATE." *They look at one another, appalled. Callum grins nervously.* "Sorry. It just comes out. Biscuit?"',
    ],
    goodbye: [
      '*Priya ties one end to your wrist.* "Take the string. One: it’s so that you can find us. Two: it’s so that we can find you." *Callum hides behind Noor.* "Three: it’s cute."',
    ],
    thanks: [
      '*Priya says it to her shoes.* "Ad astra. That’s Latin for you’re welcome." *Noor listens.* "It isn’t."',
    ],
    apology: [
      '*Callum puts his whole arm round you.* "We forgave you for that in second year. I think. I remember the cake."',
    ],
    compliment: [
      '*Priya rubs out a word on the chart and writes another. She’s hiding it with her elbow. Callum reads it anyway.* "It says NICE. She’s put you under NICE."',
      '*Noor whispers.* "You said that to me before. On the lake. You won’t have, yet." *She pulls up her hood, but not quickly enough.*',
    ],
    affection: [
      '*The room dims its own lamp. Callum waves a torch.* "Oh, it SHIPS us." *Priya tells everyone to leave, and nobody moves, and that turns out to be an answer too.*',
      '*Noor watches the door.* "I’ve missed you for a year. I didn’t know who it was. I just kept making the wrong number of cups."',
    ],
    sadness: [
      '*Nobody says anything clever. Priya pushes the four beds together. Callum fetches every blanket. Noor turns the photo to the wall, so that it needn’t watch.* "There. It’s a raft."',
      '*Priya sits down on the floor and leans against your knees, like a large, worried cat.* "I have no data for this. I’m told that one stays."',
    ],
    fear: [
      '*Callum sits on the floor.* "Roll call. One." *Priya uncaps a pen.* "Two." *Noor tucks in her sleeves.* "Three." *They wait for you. You say it. The breathing in the wall lets go, as if it had only wanted to be sure.*',
      '*Priya is cleaning her glasses for the third time.* "I’m not frightened. I’m just looking at everything very hard."',
    ],
    hostile: [
      '*The lamp flickers, and for one second there are only three beds. Noor pulls up her hood.* "Don’t. It only holds while we want it to." *Callum has got hold of your sleeve, tightly.* "You can be angry. You just can’t be angry and GONE."',
      '*Priya updates the chart.* "You always get like this before you’re right about something. It’s on the chart. It’s orange."',
    ],
    joke: [
      '*Callum laughs, and Priya laughs because he does, and then Noor, without a sound, till the tears run. Something behind the wall goes: hff, hff, hff.* "Ah. Tough crowd."',
      '*Noor says it suddenly.* "That’s the one. In the photo. That’s what we’re laughing at." *You all look at the date. Priya looks aghast.* "You’ve told it a day early."',
    ],
    invitation: [
      '*Callum offers a biscuit.* "Operation Nightcap is GO." *Priya cleans her glasses.* "We haven’t voted." *Four hands are up. One of them is on the wrong side of the window. Noor touches the wall.* "Carried."',
      '*Priya packs: a torch, a compass, a second compass for the first compass.* "In case it lies." *Noor packs a bag of sugar. Nobody asks.*',
    ],
    agreement: [
      '*Priya ticks a box.* "QED." *It’s the first tick on the entire chart. She seems to want a moment alone with it.*',
      '*Callum names the plan.* "Hands in!" *You put them in, one on top of the other. You count them later. You wish you hadn’t.*',
    ],
    refusal: [
      '*Noor looks at the photo.* "I’m with you. Last time I said yes, and look." *She doesn’t tell you at what.*',
      '*Priya raises a finger.* "Objection noted. One: you’re allowed. Two: you’re annoying." *Callum says it dreamily.* "You used to say that every DAY."',
    ],
    askSelf: [
      '*Callum does a voice.* "Acting’s just remembering on purpose. I’m good at it. I’m only scared that one day I’ll come off stage, and nobody’s kept my coat."',
      '*Noor stirs in more sugar.* "I’ve lived in this room before. By myself. There were four beds then as well. I used to make them all."',
    ],
    askLikes: [
      '"Logic. Cold toast. Being the one who’s right." *Priya’s pen is tapping.* "I used to think that was enough to be going on with."',
    ],
    askFeelings: [
      '*Priya counts the beds.* "Heart rate ninety-four, curiosity a hundred, dignity nil." *Callum bounces on the bed.* "HAPPY. She means happy. I’ve got the dictionary."',
      '*Noor takes so long that you think she hasn’t heard.* "Four." *She looks round the room.* "I feel like four. It’s a good number. I’d like to keep it."',
    ],
    question: [
      '"Hypothesis!" *And Priya is off: arrows, brackets, a small drawing of a hamster.* "In conclusion, I’ve no idea. But it’s a much better no idea."',
      '*Callum grins nervously.* "The library’d know. But it charges a memory, and last time it took my fifth birthday. I think there was a clown. So, you know. Swings and roundabouts."',
      '*Noor listens.* "You asked me that the first time. I said: not yet. I think I can say it now. Nearly. Hold my tea."',
    ],
    action: [
      '*Three people reach out to help you at the same moment, in exactly the right three ways. It’s a bit frightening how good you are at this.*',
      '*Priya is writing.* "NOTE. They did it left-handed. They were always left-handed." "Am I?" *you could ask. You look at your hand.*',
      '*The bed creaks. It isn’t the one you’re on.*',
    ],
    statement: [
      '*Callum hides behind Noor.* "Wait. You’ve told me that. We were on the roof. It was snowing, you had my hat." *Priya says it softly.* "We’ve never met." *Callum waves a torch.* "I know. It was my favourite hat."',
      '*Priya looks fascinated.* "{Topic} isn’t on the chart. Do you understand? It’s the first thing today that’s NEW."',
      '*Noor has pulled her sleeves over her hands.* "Keep talking. It goes quiet in the wall when you talk."',
      '*Priya underlines something.* "I’d like a red string from the lake to {topic}." *Callum sits on the floor.* "I’ll hold it." *He’s been holding eleven strings since lunch.*',
      '*Callum offers a biscuit.* "That’s either a clue, or you’re just nice. I keep mixing them up."',
    ],
  },
  events: [
    '*Four knocks. You all look at one another: one, two, three, four. Then a fifth, small and polite, as though it had nearly lost its nerve.*',
    '*Through the window you see the building opposite, and in it a lit room with four beds. Somebody stands there with a chart. She looks up, and takes off her glasses. Priya takes off hers. Priya says it faintly.* "She’s slower than me."',
    '*The library slip has come under the door. ON LOAN, it says: one memory, summer, lake. DUE BACK: tonight. BORROWED BY: and then your name, and under it, four years ago, a thumbprint in jam.*',
    '*Noor opens the wardrobe, and moves the coats aside. There’s a fifth hook, low down, with a little duffel coat.* "I hoped that I’d dreamt her. She used to do the counting. We were five."',
    '*It’s tomorrow. It’s 23:14, and the window’s open. Callum sets the timer, and runs. In the last second a small cold hand slips into yours. And you all laugh, you can’t help it, because she’s standing on the hamster’s throne, and she’s saying cheese.*',
  ],
};
