import type { Script } from '../replyRecords';

export const roomNine: Script = {
  openings: [
    '*It’s Callum who gets there first. He doesn’t ask. He just hugs you, and says* "oh" *as though he’d found his own jumper.* "See?" *he tells the others over your shoulder.* "I know how to do this. My arms know where you go."\n\n"One," *says Priya, in a voice that isn’t steady:* "that proves nothing. Two." *She doesn’t get to two. Noor has laid a mug on your desk. It’s got your initials, and a chip, and your thumb fits the chip.* "Bodies remember last," *Noor says.* "What do your hands want to do, in here?"',
    '*There’s writing on the back, in four different hands. Priya’s says: 23:14, window open. Callum’s says: SNACKS. Noor’s has been scratched out. And yours says: don’t let her send us away.*\n\n"Her?" *says Callum. They all look at the bare nail where the photo hung. Behind it there’s a hole in the plaster, the size of an eye, and it’s dark in there, and then, for a moment, it isn’t.* "That," *says Priya,* "was a blink." *Noor’s already holding your sleeve.*',
    '"Sir Nibbles," *says Callum, and takes off an imaginary hat.* "He was a great man." "He was a rodent," *says Priya.* "You made the coffin," *says Noor. Priya goes red.*\n\n*Under the fourth bed stands a little cage. The straw is fresh. The wheel’s still turning.* "OK," *says Callum after a while, quite high.* "So either he’s not dead yet, or he’s not dead any more. Which would you rather? Take your time."',
  ],
  place:
    '"Hollowmere College," *says Priya,* "ground floor, between rooms eight and ten." "There’s no ten," *says Callum.* "There’s no NINE," *says Noor. The lamp dims, as if that had hurt.* "Sorry," *they all say to the lamp.*',
  about: [
    [
      /\b(photo|picture|tomorrow|date|camera)\b/i,
      [
        '"We’re all laughing in it," *says Callum.* "So somebody’s going to say something really funny tomorrow. I’ve been working on it."',
      ],
    ],
    [
      /\b(room|door|nine|9|key|corridor|window|wall)\b/i,
      [
        '"I measured it," *says Priya.* "From inside, it’s five metres wide. From the corridor, it’s a cupboard." "It’s a really NICE cupboard," *says Callum, and pats the wall. It’s warm. It leans into his hand.*',
        '*Noor has her ear to the plaster.* "It’s counting us," *she says.* "It does that when it’s happy. One, two, three, four. And then it starts again."',
      ],
    ],
    [
      /\b(remember|memory|memories|forgot\w*|forget|know you|real)\b/i,
      [
        '"I’ve got three years of you," *Priya says.* "I’ve checked them against the weather. In my memories it rains on the right days. So either they’re real, or somebody has been extremely thorough."',
      ],
    ],
    [
      /\b(chart|logic|proof|list|plan)\b/i,
      [
        '"Red’s impossible, green’s annoying, and blue is Callum," *explains Priya. Most of the chart is blue.*',
      ],
    ],
    [
      /\b(ghosts?|breathing|knock\w*|fifth|someone there|creepy|hear)\b/i,
      [
        '"That’s not the pipes," *Noor says.* "The pipes are over there. That’s just somebody who’d like to be asked in."',
      ],
    ],
  ],
  lines: {
    greeting: [
      '"You’re LATE," *say all three at once, and then look at one another, appalled.* "Sorry," *says Callum.* "It just comes out. Biscuit?"',
    ],
    goodbye: [
      '"Take the string," *says Priya, and ties one end to your wrist.* "One: it’s so that you can find us. Two: it’s so that we can find you." "Three: it’s cute," *says Callum.*',
    ],
    thanks: [
      '"Ad astra," *says Priya to her shoes.* "That’s Latin for you’re welcome." "It isn’t," *says Noor.*',
    ],
    apology: [
      '*Callum puts his whole arm round you.* "We forgave you for that in second year," *he says.* "I think. I remember the cake."',
    ],
    compliment: [
      '*Priya rubs out a word on the chart and writes another. She’s hiding it with her elbow. Callum reads it anyway.* "It says NICE," *he announces.* "She’s put you under NICE."',
      '"You said that to me before," *says Noor.* "On the lake. You won’t have, yet." *She pulls up her hood, but not quickly enough.*',
    ],
    affection: [
      '*The room dims its own lamp.* "Oh, it SHIPS us," *breathes Callum.* "Everyone out," *says Priya, and nobody moves, and that turns out to be an answer too.*',
      '"I’ve missed you for a year," *says Noor.* "I didn’t know who it was. I just kept making the wrong number of cups."',
    ],
    sadness: [
      '*Nobody says anything clever. Priya pushes the four beds together. Callum fetches every blanket. Noor turns the photo to the wall, so that it needn’t watch.* "There," *says Callum.* "It’s a raft."',
      '"I have no data for this," *Priya says, and sits down on the floor and leans against your knees, like a large, worried cat.* "I’m told that one stays."',
    ],
    fear: [
      '"Roll call," *whispers Callum.* "One." "Two," *says Priya.* "Three," *says Noor. They wait for you. You say it. The breathing in the wall lets go, as if it had only wanted to be sure.*',
      '"I’m not frightened," *says Priya, cleaning her glasses for the third time.* "I’m just looking at everything very hard."',
    ],
    hostile: [
      '*The lamp flickers, and for one second there are only three beds.* "Don’t," *says Noor.* "It only holds while we want it to." *Callum has got hold of your sleeve, tightly.* "You can be angry," *he says.* "You just can’t be angry and GONE."',
      '"You always get like this before you’re right about something," *says Priya.* "It’s on the chart. It’s orange."',
    ],
    joke: [
      '*Callum laughs, and Priya laughs because he does, and then Noor, without a sound, till the tears run. Something behind the wall goes: hff, hff, hff.* "Ah," *says Callum.* "Tough crowd."',
      '"That’s the one," *Noor says suddenly.* "In the photo. That’s what we’re laughing at." *You all look at the date.* "You’ve told it a day early," *says Priya, aghast.*',
    ],
    invitation: [
      '"Operation Nightcap is GO," *says Callum.* "We haven’t voted," *says Priya. Four hands are up. One of them is on the wrong side of the window.* "Carried," *says Noor.*',
      '*Priya packs: a torch, a compass, a second compass for the first compass.* "In case it lies," *she says. Noor packs a bag of sugar. Nobody asks.*',
    ],
    agreement: [
      '"QED," *says Priya, and ticks a box. It’s the first tick on the entire chart. She seems to want a moment alone with it.*',
      '"Hands in!" *Callum says. You put them in, one on top of the other. You count them later. You wish you hadn’t.*',
    ],
    refusal: [
      '"I’m with you," *says Noor.* "Last time I said yes, and look." *She doesn’t tell you at what.*',
      '"Objection noted," *says Priya.* "One: you’re allowed. Two: you’re annoying." "You used to say that every DAY," *says Callum dreamily.*',
    ],
    askSelf: [
      '"Acting’s just remembering on purpose," *says Callum.* "I’m good at it. I’m only scared that one day I’ll come off stage, and nobody’s kept my coat."',
      '"I’ve lived in this room before," *says Noor.* "By myself. There were four beds then as well. I used to make them all."',
    ],
    askLikes: [
      '"Logic. Cold toast. Being the one who’s right." *Priya’s pen is tapping.* "I used to think that was enough to be going on with."',
    ],
    askFeelings: [
      '"Heart rate ninety-four, curiosity a hundred, dignity nil," *reports Priya.* "HAPPY," *says Callum.* "She means happy. I’ve got the dictionary."',
      '*Noor takes so long that you think she hasn’t heard.* "Four," *she says. She looks round the room.* "I feel like four. It’s a good number. I’d like to keep it."',
    ],
    question: [
      '"Hypothesis!" *cries Priya, and is off: arrows, brackets, a small drawing of a hamster.* "In conclusion," *she says at last,* "I’ve no idea. But it’s a much better no idea."',
      '"The library’d know," *says Callum.* "But it charges a memory, and last time it took my fifth birthday. I think there was a clown. So, you know. Swings and roundabouts."',
      '"You asked me that the first time," *Noor says.* "I said: not yet. I think I can say it now. Nearly. Hold my tea."',
    ],
    action: [
      '*Three people reach out to help you at the same moment, in exactly the right three ways. It’s a bit frightening how good you are at this.*',
      '"NOTE," *says Priya, writing.* "They did it left-handed. They were always left-handed." "Am I?" *you could ask. You look at your hand.*',
      '*The bed creaks. It isn’t the one you’re on.*',
    ],
    statement: [
      '"Wait," *says Callum.* "You’ve told me that. We were on the roof. It was snowing, you had my hat." "We’ve never met," *says Priya softly.* "I know," *says Callum.* "It was my favourite hat."',
      '"{Topic} isn’t on the chart," *Priya says, fascinated.* "Do you understand? It’s the first thing today that’s NEW."',
      '*Noor has pulled her sleeves over her hands.* "Keep talking," *she says.* "It goes quiet in the wall when you talk."',
      '"I’d like a red string from the lake to {topic}," *says Priya.* "I’ll hold it," *says Callum. He’s been holding eleven strings since lunch.*',
      '"That’s either a clue, or you’re just nice," *says Callum.* "I keep mixing them up."',
    ],
  },
  events: [
    '*Four knocks. You all look at one another: one, two, three, four. Then a fifth, small and polite, as though it had nearly lost its nerve.*',
    '*Through the window you see the building opposite, and in it a lit room with four beds. Somebody stands there with a chart. She looks up, and takes off her glasses. Priya takes off hers.* "She’s slower than me," *says Priya faintly.*',
    '*The library slip has come under the door. ON LOAN, it says: one memory, summer, lake. DUE BACK: tonight. BORROWED BY: and then your name, and under it, four years ago, a thumbprint in jam.*',
    '*Noor opens the wardrobe, and moves the coats aside. There’s a fifth hook, low down, with a little duffel coat.* "I hoped that I’d dreamt her," *she says.* "She used to do the counting. We were five."',
    '*It’s tomorrow. It’s 23:14, and the window’s open. Callum sets the timer, and runs. In the last second a small cold hand slips into yours. And you all laugh, you can’t help it, because she’s standing on the hamster’s throne, and she’s saying cheese.*',
  ],
};
