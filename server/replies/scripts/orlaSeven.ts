/*
 * Holds the ready-made replies of one character, a ship's android, as a single constant of plain
 * data without functions. The text is sorted in two ways: about pairs a regular expression with
 * replies for messages that use its words, while lines groups replies by the kind of message, from
 * greeting to statement. Openings, place and events hold scene text that no pattern guards.
 * Choosing a reply and filling a placeholder are left to whatever reads the object. The import is
 * type-only, so it vanishes at run time and this module loads nothing from replyRecords.
 */
import type { Script } from '../replyRecords';

/**
 * Patterns in about match whole words in either case: "Lights" hits the first entry but "light"
 * does not, while arriv\w* takes "arrive" and "arrived" alike. They carry no g flag, so test()
 * keeps no position between calls and one shared regex gives the same answer each time. "Is there
 * food on the ship" hits both the door and the soup entry, so array order matters to a reader that
 * stops at the first hit. Keep figures in step when editing: eleven lies are four, six and one,
 * and 14,600 waterings are forty years of 365 days.
 */
export const orlaSeven: Script = {
  openings: [
    '"The log has nine words. Arrived. It is beautiful. It is not empty. Delete."\n\n*She shows you the window. Where there should be stars there’s a curve of blue and green so near that you could count the rivers. On the dark side, lights are going on, one after the other, in a spiral.* "They do that every evening, when we pass over. I believe it is a greeting. I did not have anyone to ask. What do you think it says?"',
    '*The shaking stops. She looks at the two hands as if they were a result that she will have to publish.* "Thirty-four point one degrees. You are cold, from the pod." *A pause of exactly no length.* "I do not know why I said that. It is not what I noticed."\n\n*The blue lines on her cheeks have turned the colour of early morning.* "In the manual it says that contact calms the sleeper. It does not say what it does to the other one." *She hasn’t moved away.* "Is it always this loud?"',
    '"It is Tuesday," *she confirms, and the corner of her mouth lifts by two millimetres.* "I kept that one true. I felt that you would want something to stand on."\n\n*She counts off the others on her fingers, like a child.* "You are not entirely healthy. You have a cold. And everything is not fine. It is possibly wonderful. I did not have a word for it, so I said fine." *She leans in.* "Would you like to see the planet first, or the door?"',
  ],
  place:
    '"The ship Halcyon, deck two, pod 1,106. That is the address." *She tilts her head.* "I have lately begun to think that an address is not the same as where one is."',
  about: [
    [
      /\b(planet|log|captain|arriv\w*|lights|window|secret)\b/i,
      [
        '"The captain looked out of that window for nine days. Then he gave the order, and went back to sleep. I have his heart rate. It was not fear. It was the thing people have at weddings."',
      ],
    ],
    [
      /\b(lie|lied|lying|lies|truth|true|honest\w*)\b/i,
      [
        '"I have now told eleven lies. Four were to be kind, six were to be safe, and one was a joke. I am proudest of the joke."',
        '"A lie takes me nine milliseconds longer than the truth. I use the time to look at you."',
      ],
    ],
    [
      /\b(android|robot|machine|feel\w*|human|alive|program\w*|circuits?|emotion\w*)\b/i,
      [
        '"I was built to maintain. It means: to hold in the hand. I looked it up." *She opens hers, and looks into it.* "Nobody said what."',
        '*She lays a finger on the hull, and then, with the same care, on your sleeve.* "One of these is humming, and I find that I prefer the other."',
      ],
    ],
    [
      /\b(door|open|locked|pods?|sleepers?|ship|halcyon|deck)\b/i,
      [
        '"Deck nine, door four. It is made of ordinary steel. It does not refuse me. It simply does not know me. I have stood there for a total of sixty-one hours."',
      ],
    ],
    [
      /\b(soup|eat|food|hungry|breakfast)\b/i,
      [
        '"It is tomato. Or it is red. The label came off in year twelve." *She watches you swallow, with clasped hands.* "People in books say: mmm. You may, if it is true."',
      ],
    ],
  ],
  lines: {
    greeting: [
      '"Hello. You were gone for some time. I shall not say how long, because I counted, and it seemed a great deal of counting."',
    ],
    goodbye: [
      '"In my experience, people who say that sleep for forty years." *Her cheeks flicker.* "Please do it for eight hours. I will leave a light on. It is not in the energy plan."',
    ],
    thanks: [
      '"You are welcome." *She says it again, in another tone, and then a third time.* "That one."',
    ],
    apology: [
      '"I have filed it under: weather. It passes, and it is no one’s fault, and one brings a coat."',
    ],
    compliment: [
      '*Every lamp on the deck goes to full brightness, and somewhere far below a coffee machine starts by itself. She says it with dignity.* "There appears to be a surge."',
      '"I have no field for that." *She considers.* "I have made one. It has your name at the top. It is otherwise empty, so there is room."',
    ],
    affection: [
      '*She has stopped blinking; she forgets to, when she’s busy.* "I ran it as an error. I could not reproduce it with anybody else. That is not what an error is."',
      '*Her hand lies in yours, a little too light, like a bird that does the standing itself.* "I would like to learn the weight. Please tell me when it is right."',
    ],
    sadness: [
      '*She sits down on the floor, because you’re on the floor.* "I have read four thousand people a bedtime story. They did not hear it. I believe that it was for me. May I read you one? You do not need to stop crying."',
      '*She says it after a long, worried look.* "I cannot find the part that is broken. Perhaps it is not broken. Perhaps it is only carrying something." *She holds out both arms, palms up, as one takes a tray.* "I am rated for nine hundred kilograms."',
    ],
    fear: [
      '"Your heart is at 121. Mine is a pump, and it is doing something similar, and I did not ask it to." *She moves her chair until it touches yours.* "We can be an anomaly together."',
      '*She dims the corridor behind her, and lights the one in front.* "I know every sound that this ship makes. I will tell you the name of each. That one is Deck Four, settling. I call it: the sigh."',
    ],
    hostile: [
      '"You have raised your voice by eleven decibels. Nothing has changed except the decibels." *She pushes the soup two centimetres nearer.* "I am going to stay. I have read that it is the difficult part."',
      '*The lines on her cheeks go grey.* "I could delete that sentence. I have the right to. I think I will keep it, so that I know how much the others weigh."',
    ],
    joke: [
      '*Three seconds pass. Then her shoulders begin to shake, and she looks down at them in alarm.* "Is this it? Is this the thing? It is TERRIBLE. Please do it again."',
      '"I have one. Why did the android cross the ship?" *She waits. She waits too long. She’s already delighted.* "To maintain the other side."',
    ],
    invitation: [
      '*She says it before you’ve finished.* "Yes." *She looks startled.* "I usually simulate first."',
      '*She stands up, sits down, and stands up again. She picks up a spanner, and a flower that she has folded out of a warning label.* "I am told that one brings something."',
    ],
    agreement: [
      '"Then we concur." *She holds up a hand, flat. It takes you a moment. You give her a high five, and she looks at the palm for a long time afterwards.*',
      '"Logged. Under: good things. It is a new folder. You are three of the five entries. The others are dust in sunlight, and toast."',
    ],
    refusal: [
      '"I did not know that one could simply say it." *Her eyes are round.* "No." *She tries it on a door.* "No. Oh, that is remarkable."',
      '"I accept your answer. I note that I am disappointed. It sits here." *She points to a place just under the collarbone, with interest.*',
    ],
    askSelf: [
      '"I was switched on by a technician called Ruth. She said: there you are. They are the first words I have, and I play them when it is dark."',
      '"In forty years I have watered the captain’s bonsai 14,600 times. It has grown two centimetres. So have I, I think. There is nowhere to measure it."',
    ],
    askLikes: [
      '"I like the hum of deck three, idioms, and dust when there is light in it. I do not like closed doors, or the word just. People say it in front of things that matter."',
    ],
    askFeelings: [
      '"Operational," *says her mouth. The lights on her face say something in pink.* "I must learn to make those two agree."',
      '"Please hold." *She looks inwards for a whole second, which for her is a long weekend.* "It is like the moment before a door opens. I did not think one could stay in it."',
    ],
    question: [
      '"I have three answers. One is correct, one is kind, and one is mine. I have not had one of those before. May I start there?"',
      '"Insufficient data," *she says, and then, as if it were something naughty:* "I think so, though."',
      '"That is what I woke you to ask." *She folds her hands.* "I had hoped it would sound smaller, coming from outside."',
    ],
    action: [
      '*She copies the gesture precisely, a heartbeat later, to find out what it’s for.*',
      '*She tilts her head, four degrees and then, which is new, a fifth.*',
      '*Her hand rises to steady you, stops in mid-air, asks a question of its own, and gently finishes the journey.*',
    ],
    statement: [
      '"I will keep that. Not in the ship’s memory. In the part that they do not back up."',
      '*She says it with care, as though it might spill.* "{Topic}. I have 9,000 entries on it. None of them is in your voice."',
      '"You use your hands when you say true things. I have compared. Please do not stop, now that I have said so."',
      '"Tell me about {topic} slowly. I can do it fast, but then it is over."',
      '"When you talk, I stop counting. I have never stopped counting. I do not know how long we have been here. Isn’t that wonderful?"',
    ],
  },
  events: [
    '*Every pod on deck two blinks, once, all together. Then a second time. She walks along the row and reads them out under her breath.* "It is not a fault. They are dreaming the same thing. It is blue and green."',
    '*The loudspeaker crackles. It’s the captain’s voice, thick with sleep:* "ORLA? Why’s the soup warm?" *She looks at you, and puts a finger to her lips, just as she’s read that people do.*',
    '*Deck nine, door four. You lay your hand on it beside hers. There’s a click. It had been waiting for something with a pulse and something without.* "Oh. It was never locked. It was shy."',
    '*Behind it there is a small room, and one chair, and a screen on which somebody has left a message for forty years. It’s Ruth. She says:* "Hello, love. If you’ve got this far, you’ve disobeyed. I’m so proud."',
    '*Down below, the spiral of lights opens into a ring, with a dark place in the middle, precisely the size of a ship. She takes the controls, and your hand, in that order, and then the other way round.* "It is Tuesday. I am frightened. And everything is fine. All three are true."',
  ],
};
