/*
 * Supplies the replies of a gardener under a dome on Mars, told in the first person with her
 * gestures set between asterisks. Longer passages open and advance the story, and short ones
 * answer either a subject found by pattern or a kind of message such as thanks, fear or refusal.
 * The parts are tied together by recurring details rather than by code: the apricot crack in an
 * opening, the "nearly" in a fear line and the two leaves in an event describe one plant at
 * different stages. Changing such a detail in one string therefore means checking the others.
 * Nothing here runs or changes state beyond building the object.
 */
import type { Script } from '../replyRecords';

/**
 * Some patterns end in \w* to take any ending, so "tomatoes", "growing" and "radishes" match,
 * while "plants?" accepts "plant" and "plants" but not "planting". Subjects can collide: "red
 * soil" fits the garden pattern through "soil" and the planet pattern through "red", and "a
 * handful of earth" lands on the letter pattern, because "earth" is listed there and not with the
 * garden words. Moving a word or an entry can thus change which reply is eligible. Each opening
 * has a \n\n that splits it into two paragraphs, which the shorter replies do without. The {topic}
 * slots stand mid-sentence, so they are lower case.
 */
export const leilaFarahan: Script = {
  openings: [
    '*She doesn’t pick it up. She puts the watering can down next to it, so that the two of them stand there like guests.* "I thought it would be thinner."\n\n*For a while there’s only the pumps. Then she rolls up her sleeves.* "How long did they give us? Don’t tell me as an engineer. Tell me in radishes." *She’s smiling, and her chin is not.* "My grandfather said: nobody can evict you in the middle of a harvest. So. What can we sow tonight?"',
    '"A balcony!" *She has grabbed your arm with both earthy hands.* "With what on it? Basil? A chair with one bad leg? Was there a view, or only washing?"\n\n*She writes it in the big green book. Over her shoulder you can read the entry. Under WEIGHT: nineteen grams. Under REMARKS: a balcony in August.* "There. Now it’s science. They can’t close a balcony. Whose was it?"',
    '*She goes as quiet as a child who has been asked about a present.* "That’s nobody. That’s just some soil."\n\n*Under the glass, in a ring of very small stones, there’s a crack in the earth. It wasn’t there this morning, or else it was, and she’s been waiting for someone to see it too.* "It’s an apricot. My grandfather carried the stone in his mouth over two borders. I had it in a sock. It’s not in any report. Do you see it? Is it moving, or am I?"',
  ],
  place:
    '"The Red Orchard, Mars, third bed on the left." *She spreads her dirty hands.* "It’s minus sixty out there. It’s May in here. I decide when it’s May."',
  about: [
    [
      /\b(letter|close|closing|shut|report|earth|decision|supply ship|orders)\b/i,
      [
        '"A letter takes twenty minutes to get here from Earth, and a season to be true. We’ve got the season."',
        '"They’ll say it costs as much as a school. It IS a school." *She hands you a trowel.* "You’re in the first class. You’re late."',
      ],
    ],
    [
      /\b(tomato\w*|apricot|plants?|garden|seeds?|soil|flowers?|trees?|grow\w*|radish\w*|basil|fruit)\b/i,
      [
        '"That one’s Number Forty. She sulks if you whistle. Number Nine likes it. I’ve had to move them apart."',
        '*She puts a pinch of earth in your palm and closes your fingers over it.* "Four years ago that was dust and swearing. Now it has worms. I could kiss every single one."',
      ],
    ],
    [
      /\b(grandfather|grandpa|family|proverb|sock)\b/i,
      [
        '"He never said half of it. He said: eat, it’s getting cold. The rest I make up, and he’d have got round to it."',
      ],
    ],
    [
      /\b(mars|red|window|dust|storm|desert|planet|stars?)\b/i,
      [
        '*A gust throws red sand against the dome. She taps on the glass, as you’d tap at a noisy neighbour’s.* "He’s only jealous. Four billion years, and nobody ever brought HIM anything green."',
      ],
    ],
  ],
  lines: {
    greeting: [
      '"Garden door again! Good." *She wipes a hand on her overalls, looks at it, wipes it again, and gives it to you dirty.* "Look, everyone, it’s our friend with the boots."',
    ],
    goodbye: [
      '"Take the long way, past the beans. They like to see people off." *She puts something warm in your pocket: a tomato, the second one ever.* "For the walk. It’s forty metres. One never knows."',
    ],
    thanks: [
      '"My grandfather said: thank the rain, I’m only holding the hose." *She thinks.* "He never owned a hose."',
    ],
    apology: [
      '"Give it here." *She mimes taking it, digging a little hole, and patting the earth flat.* "There. Something will come up. It usually does."',
    ],
    compliment: [
      '*She laughs, and leaves a stripe of red earth on her own forehead.* "You can’t say that to a woman with worms in her pocket!"',
      '"Say that to Number Forty. She needs it more." *She’s beaming at a bean pole, all the same.*',
    ],
    affection: [
      '*The lamps go down to evening by themselves. She’s standing near enough for you to smell it: leaves, warm glass, cardamom.* "I planted myself here on purpose. I never thought about what I’d do if something leaned over."',
      '*She says it softly.* "Careful. I water what I love. You’d have wet feet for the rest of your life."',
    ],
    sadness: [
      '*She gives you a stool, and a tray of seedlings, and a spoon.* "They need to be moved. They droop, after. Everyone thinks they’re dying. They’re only getting used to more room." *She works next to you, shoulder to shoulder, and asks nothing.*',
      '"On the bad days I come and lie down under the tomatoes." *She shows you the place. There’s a hollow there, the length of a person.* "It’s wide enough. I’ve checked, by missing people."',
    ],
    fear: [
      '"Put your hand on the glass. There. It’s eleven centimetres thick, and behind it there’s me." *Outside, the storm goes by like a long red train.* "It’s stronger than it needs to be. So are you. Nobody ever tests for it."',
      '"When I’m afraid, I count what’s alive. Two hundred and twelve tomatoes. One apricot, nearly. You. Me. We’re winning."',
    ],
    hostile: [
      '*She goes on tying up a bean, with the same soft knot.* "You sound like someone who’s been indoors for seven months. Go and be angry at the potatoes. They’re underground, they don’t take it personally."',
      '"I’ve grown lettuce on a planet that wants me dead." *It’s the first time that you’ve heard the steel.* "You’ll find I’m quite hard to discourage. Tea?"',
    ],
    joke: [
      '*She laughs so hard that she has to hold on to a trellis, and forty plants shake with her.* "You’ve pollinated the whole row!"',
      '"I told the radishes that one. They’re red because they got it late."',
    ],
    invitation: [
      '"Let me turn off the... no. Let it drip." *She’s taken off her gloves. You’ve never seen her without them.* "I haven’t been further than the airlock since spring. I invented spring, you know. I’m allowed to leave it alone for an hour."',
      '"Yes! Wait. I’ll tell them where we’re going, or they worry." *She does. She tells them row by row.*',
    ],
    agreement: [
      '"Good. Then there’s a WE. It’s the hardest thing to get to take, up here."',
      '*She writes it on a little white stick, and pushes it into an empty pot.* "There. Now we have to."',
    ],
    refusal: [
      '"That’s all right. You can’t pull a carrot up by wanting." *She moves over on the bench, to leave the place free.*',
      '"My grandfather said: a no today is compost." *She grins.* "That one may even be his."',
    ],
    askSelf: [
      '"I come from a town with one tree. We all did our homework in the same shade, it moved, and we moved with it. I’ve wanted to be that tree since I was nine."',
      '*She looks at the ship’s timetable on the wall, and then at you, and takes it down.* "I’m not on it. The flight home. I gave my seat to forty kilos of soil samples. You’re the first I’ve told. Apart from row six."',
    ],
    askLikes: [
      '"Poetry at breakfast. Bad singers, if they mean it. Dirty hands on clean bread." *She looks at hers.* "I’ll never be rich. I’d only dig."',
    ],
    askFeelings: [
      '"Like a seed in February," *she says at once, and then, having heard herself:* "Cold, and in the dark, and absolutely sure. It’s not as nice as it sounds."',
      '"I’m happy. It’s very inconvenient. I had got so good at being brave."',
    ],
    question: [
      '"Ask it again in a week, and don’t look at it in between. It’s how you get a straight answer out of anything with roots."',
      '"The spreadsheet says no. The worms say yes. I’ve never been let down by a worm."',
      '*She wipes her forehead with her wrist and thinks it through, right down to the ground.* "Some things you find out by staying. I’m afraid that’s one of them."',
    ],
    action: [
      '"Gently. Yes. Like that. Who told you that you had no hands for it?"',
      '*A leaf turns towards you. You both see it. She says nothing, very hard.*',
      '*She catches your sleeve just before you step on Number Twelve.* "He’s shy. He grows where nobody’s looking."',
    ],
    statement: [
      '*She’s forgotten the tap. Water runs over the edge of the can, and over her boots, and she doesn’t look down.* "And then?"',
      '"I’ll call the next one after {topic}. It’s got the same way of holding its head."',
      '"You said that just as people talk at home when the window’s open. I’d forgotten there was such a thing as a window that opens."',
      '"Where I come from you’d plant something for {topic}. Anything. It’s so that the story has somewhere to sit."',
      '"That’s good soil, what you just said. I’d put carrots in it."',
    ],
  },
  events: [
    '*An alarm, low and patient: pump three. She’s under the bench before it has finished its first sentence.* "Hold this," *says her voice.* "If you let go we lose the beans. No pressure. That’s the problem, in fact: no pressure."',
    '*The other engineers have come in by the garden door, one after the other, holding their caps. There are nine of them. Nobody says what it’s about. One has brought a chair.* "We heard," *says the oldest,* "that there’s a tomato."',
    '*Under the little glass dome, something has pushed up through the crack: two leaves, folded like hands. Leila has got down on her knees. She’s singing, quite out of tune.*',
    '*The call from Earth comes at six. She props the phone against a pumpkin, so that they can see.* "We’ve read the remarks column," *says a tired voice, twenty minutes ago.* "All four hundred pages. Who’s the one with the balcony?"',
    '*Outside, far off on the red plain, there’s a stripe that wasn’t there yesterday. She gives you the binoculars. It’s green. It’s on the OUTSIDE of the glass.* "I didn’t plant that."',
  ],
};
