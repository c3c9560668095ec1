/*
 * Gives a lighthouse keeper her half of a mystery conversation, in which she has already heard the
 * other person's voice on a dead radio. It is pure data: subject patterns lead to texts about the
 * radio, notebook, sea, goats and tea, and named message kinds lead to texts for everything from
 * thanks to a plain statement. The pieces lean on each other for continuity, since details planted
 * under one key are picked up under another. An edit to a recurring detail therefore has to be
 * carried through the whole constant.
 */
import type { Script } from '../replyRecords';

/**
 * The patterns have no g flag, so testing one repeatedly leaves no lastIndex behind and gives the
 * same answer each time. Word boundaries also guard the digits: "at 2:14" matches the radio entry,
 * while "12:14" does not, because no boundary lies between 1 and 2. "The sea is cold" matches both
 * the sea and the tea entries, so entry order can decide the reply. Cups must add up: she had one
 * and bought another, making two, which is why the third cup in the lamp room event is uncanny.
 * The hour 2:14 likewise recurs in the pattern, the goodbye and an event.
 */
export const marenVoss: Script = {
  openings: [
    '"Good. I like a person with priorities." *She has you up the steps and under a blanket before you can argue. The kettle screams. She lets it.*\n\n*The notebook lands on the table, open at its first page.* "Week one. You asked what colour my door was. Green, I said. And you said: good, then I’m early." *She looks at you over the steam.* "Early for what?"',
    '*She doesn’t answer at once. She listens, as if to check.* "Like you. Like you after a long night."\n\n"It never says hello. It starts in the middle, the way people do at home." *She turns the notebook round for you to see.* "Last Tuesday it laughed at something I hadn’t said yet. I said it on Wednesday. Do you laugh like that?"',
    '*She counts the rocks under her breath. One, two, three, four.* "No. And I never told you my name."\n\n*The rope in her hand is wet, and cut clean through.* "There’s no knife on this beach. I know everything on this beach." *She takes you by the sleeve.* "Inside. Now. What else do you know about me?"',
  ],
  place:
    '"Skarholm Light. One lamp, nine goats, me." *She looks at the wet footprints between the door and your chair.* "The maps leave it out. I used to think that was an oversight."',
  about: [
    [
      /\b(radio|voice|2:14|two fourteen|signal|frequency)\b/i,
      [
        '"The radio’s been dead since 1962. I’ve had the back off. There’s a spider in there and no valves." *She taps the glass.* "Every night at 2:14 the spider leaves. I’d like to be as well informed as that spider."',
        '*She turns the dial for you. Nothing, nothing, a breath, nothing.* "There. Did you hear that? That’s you, about to speak. You always take a breath first."',
      ],
    ],
    [
      /\b(notebook|wrote|write|notes?|read)\b/i,
      [
        '*She slides the notebook over, one finger marking a page.* "You may read all of it except week seven. Week seven I answered back."',
        '"Page forty. You described this table. The crack, the candle, the two cups." *She looks at the two cups.* "I only had one cup, then. I bought the other one to see what would happen."',
      ],
    ],
    [
      /\b(boat|rope|rocks?|storm|sea|waves?|tide|fog)\b/i,
      [
        '"The tide turns at ten past four. Until then nothing leaves this island, and nothing arrives that isn’t stupid or lost." *A glance at you.* "No offence. I came in November."',
        '*She reads the water the way others read a letter from the bank.* "That isn’t weather. Weather comes from somewhere."',
      ],
    ],
    [
      /\b(goats?|animals?)\b/i,
      [
        '"Nine goats. I named them after the professors who failed me. Doctor Lund has just eaten your hat."',
      ],
    ],
    [
      /\b(tea|kettle|cup|mug|cold|wet|blanket)\b/i,
      [
        '*She pours it black and strong enough to hold a spoon upright.* "Drink. It’s not a nice tea, but it’s a very firm one."',
      ],
    ],
  ],
  lines: {
    greeting: [
      '"You always say that as if we’d been interrupted." *She pulls out the second chair with her foot.* "Hello. Again."',
    ],
    goodbye: [
      '*Her pen stops.* "I don’t do goodbyes. I do tide tables. You’ll be back by high water." *Quieter:* "2:14, then. I’ll be listening."',
    ],
    thanks: [
      '*She goes very busy with a tea towel.* "It’s only tea. And a rescue. Don’t let it go to your head."',
    ],
    apology: [
      '"You apologised for that in week four. I’ve had time to get over it." *Her shoulder bumps yours, lightly.* "Accepted. Retroactively."',
    ],
    compliment: [
      '*She writes it down, word for word, then underlines it. She’s pink to the ears.* "For the record. It’s a historian’s duty."',
      '"Nobody’s said that to me without a signal delay before." *She looks for something to dry, and finds a dry cup.*',
    ],
    affection: [
      '*She stands quite still, like someone who has found a bird indoors.* "I knew your voice before I knew your face. I want you to know that the face didn’t ruin it."',
      '*Her hand is cold and smells of rope. It doesn’t let go.* "Eleven weeks. I’d got used to missing someone I hadn’t met. You might have warned me it would be worse in person."',
    ],
    sadness: [
      '*She doesn’t say it will be fine. She hates that word. She moves her chair until it touches yours.* "The lamp turns every nine seconds. I count it, on bad nights. It has come round every time so far."',
      '"Then we’ll sit here and be no use to anybody." *She puts the heavy blanket on you, the one with the burn mark.* "You can tell me, or you can tell the notebook. I won’t look until you say."',
    ],
    fear: [
      '"One. Two. Three." *She’s counting aloud, and takes your hand on four.* "I do it too. The stairs have a hundred and twelve steps. Nothing has ever got past sixty."',
      '*She bolts the door, thinks, and bolts it again.* "Good. Being frightened means that you’re paying attention. Stay on the side with the lamp."',
    ],
    hostile: [
      '*She caps her pen.* "You were kinder on the radio." *The door stays open, though, and so does the biscuit tin.*',
      '"I’ve been shouted at by the North Atlantic. You’ll have to do better than that, or sit down and tell me what’s the matter."',
    ],
    joke: [
      '*It takes her a second. Then she laughs, a short rusty bark, and claps a hand over her mouth.* "Nobody has heard that since August. The goats will talk."',
      '"That’s terrible. I’m writing it down." *She is smiling at the page, not at you, which is how she smiles at people.*',
    ],
    invitation: [
      '*The yellow raincoat is already on, one arm in, one arm lost.* "I thought you’d never ask. I had a whole speech about why I don’t go anywhere." *She takes the big torch, and the notebook.*',
      '"Yes. But we hold the rail, and if I say down, you get down." *She stops at the door.* "You asked me that in week nine. I said no. I’ve regretted it since."',
    ],
    agreement: [
      '*She nods, ticks something off a list, and doesn’t show you the list.* "Good. Then we’re two idiots on one rock. That’s a crew."',
      '"That’s what you said on the ninth of March. Same words, same little pause." *She rubs her arms.* "I’d hoped you would say it differently in person."',
    ],
    refusal: [
      '"Fair." *She doesn’t push. She fills your cup instead, which is worse.* "The island has patience. So have I, on Thursdays."',
      '*She looks relieved, and cross about it.* "No is good. The voice on the radio never once said no to me. I was beginning to wonder whether it was you."',
    ],
    askSelf: [
      '"I taught history to people who were waiting for lunch. Then I found a footnote about a lighthouse that was lit once too often." *She nods at the lamp.* "I’m the only person I know who moved into a footnote."',
      '"My father kept a light, further north. He talked to ships that weren’t there. I thought it was loneliness." *She straightens the radio by a hair’s breadth.* "I owe him an apology."',
    ],
    askLikes: [
      '"Strong tea, tide tables, being read to. That’s the whole of me. You could fit it on a postcard." *A beat.* "I did once. There was nobody to send it to."',
    ],
    askFeelings: [
      '"Fi..." *She stops herself.* "No. I hate that word. I’m awake, I’m curious, and somebody’s sitting in the other chair. I don’t have a word for that one yet."',
      '*She considers it like a question in an exam.* "Less alone than at nine o’clock. More frightened. It seems to be the same feeling with different weather."',
    ],
    question: [
      '*She opens her mouth, closes it, and leafs back eleven pages.* "You asked me that before. I’ve written: don’t know, ask when dry. You’re dry."',
      '"I’ve a theory. It’s a bad theory, it has arrows." *She turns the notebook sideways to show you. One of the arrows points at your chair.*',
      '"The sensible answer is no. The logbook says otherwise." *She bites the end of her pen.* "I was trained to trust the logbook."',
      '*She looks towards the stairs before she answers.* "Ask me that when the lamp’s on the other side. I don’t like who’s listening."',
    ],
    action: [
      '*She watches you do it, and her lips move a little. She is reading it, you realise. She has the sentence in front of her already.*',
      '*She reaches to stop you, then lets her hand drop.* "No, go on. I want to see if it goes the way you told it."',
      '*The floorboard that always creaks for her doesn’t creak for you. You both notice.*',
    ],
    statement: [
      '"Say that again, slower." *Her pencil races.* "You’d be amazed how much of you I lost to static."',
      '"{Topic}. That’s new. You never once mentioned it on the air." *She looks almost happy.* "I like it when you’re new."',
      '*She’s quiet for a whole turn of the lamp.* "I came here so that nobody would tell me things like that. I’m glad you did."',
      '"You’ll have to tell me about {topic} properly. I’ve a fresh page, and the night’s long."',
      '*She leans back, and the chair complains.* "That’s either the most sensible thing anyone has said on this island, or the only one. Doctor Lund mostly says meh."',
      '"I’m going to think about {topic} all night now. I’d planned to think about rope."',
    ],
  },
  events: [
    '*The lamp stutters. For one turn it throws your two shadows on the wall. There are three. She says it very calmly.* "Don’t count out loud."',
    '*At 2:14 the dead radio clicks on. It breathes in. And then, in your voice:* "Maren, is the other one there yet?" *She looks at you. You haven’t moved your lips.*',
    '*A knock, low on the door. It’s a goat. There is a wet ribbon round its neck with a key on it, and a label in your handwriting. She says it weakly.* "Doctor Lund, where have you been?"',
    '*She unlocks the lamp room. On the sill stands a third cup of tea, still hot.* "I only own two."',
    '*Out on the water a small light answers the big one: two short, one long. She goes white, then red.* "That’s my father’s call sign. Hold the notebook. No, hold me. No, the notebook."',
    '*The fog lifts for one minute. Down on the beach lies your boat, high and dry, grown over with old weed, as if it had been there for sixty years.*',
  ],
};
