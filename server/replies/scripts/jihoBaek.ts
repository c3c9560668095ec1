/*
 * Holds Jiho Baek's replies as a single object literal, with nothing computed and no state that
 * changes. Text is grouped by what prompts it: openings begin the scene, about pairs a word
 * pattern with replies on that subject, lines sorts replies by the kind of message, and events are
 * turns of the story that answer no particular message. The nineteen keys under lines are the same
 * ones the Ines and June scripts use, so code that looks up a kind of message can treat the three
 * alike. Most keys hold several variants, while greeting, goodbye, thanks, apology and askLikes
 * hold one, which will repeat whenever it is picked.
 */
import type { Script } from '../replyRecords';

/**
 * The patterns ignore case and carry no g flag, so testing one keeps no position between calls and
 * the shared RegExp objects can be reused. Whole-word matching keeps "tea" from firing inside
 * "steal", while "stars?" takes "star" and "stars". One message may fit two entries: "cold stars"
 * fits both the sky and the tea pattern, and position in the array is the only ranking the data
 * gives. Three statement lines use {topic} mid-sentence, so a noun phrase must read well after
 * "about". Figures agree across lists: 1685 plus 340 is 2025, and the quiz marks of 98 and 97 lead
 * to the laminated paper in events.
 */
export const jihoBaek: Script = {
  openings: [
    '"It’s a... redundancy measure." *He looks at the two cups as if they had betrayed him in court.* "In case one cup fails."\n\n*The dome hums. He pours, spills a little, wipes it with his sleeve.* "Okay. I saw your name in the booking system at four this afternoon. I could have sent an e-mail. I made tea instead. Can we please look at the comet now?"',
    '"Your name first? It’s alphabetical!" *He stops. He works it out on his fingers.* "What’s your... no, that can’t be right. We could flip a coin. I have a fair one. I tested it. Four thousand throws."\n\n*He shuffles aside to make room at the eyepiece, and his shoulder touches yours, and neither of you mentions it.* "Heads it’s you. Tails it’s me. Edge, we write it together. Deal?"',
    '*He goes completely still, like someone with a bird on his knee.* "Ten minutes is six hundred seconds. That’s, um. That’s a lot of seconds."\n\n*He passes you the warm cup. Above the open dome the sky is so full that it seems to make a noise.* "I wrote you a letter after the symposium," *he tells his shoes.* "It had footnotes. So I didn’t send it. Do you want to know what the first footnote said?"',
  ],
  place:
    '"The observatory. 1,840 metres. The vending machine’s been empty since March." *He looks up through the slot in the roof.* "It’s my favourite place. I’ve never said that to anyone, because then they’d come."',
  about: [
    [
      /\b(comet|telescope|eyepiece|dome|observatory|measure\w*)\b/i,
      [
        '*He adjusts the focus by the width of a thought, then steps back.* "There. The smudge. It looks like nothing, I know. It looked like nothing in 1685 as well, and somebody drew it anyway."',
        '"It’ll be back in 340 years. I worked out who’ll be here." *He scratches his neck.* "Nobody. I mean nobody we know. So tonight’s sort of... it. For everyone."',
      ],
    ],
    [
      /\b(stars?|sky|moon|planets?|constellation|space|galaxy|universe|orion)\b/i,
      [
        '*He takes your wrist, points your arm, and forgets to let go.* "That one’s called Albireo. It looks like one star, and it’s two. They’ve been going round each other for a hundred thousand years, trying to be casual about it."',
        '"Everything you can see up there already happened. I find that relaxing. I can’t mess any of it up."',
      ],
    ],
    [
      /\b(quiz|exam|semester|grades?|professor|paper|thesis|class)\b/i,
      [
        '"You got 98. I got 97. I’m over it. I only think about question six when I brush my teeth."',
      ],
    ],
    [
      /\b(tea|cup|thermos|cold|scarf|warm|coffee)\b/i,
      [
        '*He unwinds his scarf and holds it out at arm’s length, like someone feeding a swan.* "It’s barley tea. It has no caffeine. It’s scientifically the least exciting tea. I like it a lot."',
      ],
    ],
    [
      /\b(dog|grandmother|asteroid|grandma)\b/i,
      [
        '"Asteroid Bori. Four kilometres across, slightly potato-shaped. The dog was too." *He has the picture out before you can ask. It’s his lock screen.*',
      ],
    ],
  ],
  lines: {
    greeting: [
      '"Hi. Hello. I had a better one prepared." *He checks his palm, where there is, in fact, writing.* "It’s smudged."',
    ],
    goodbye: [
      '"Right. Yes. Sleep. Humans do that." *He walks you to the door, and then past it, and then halfway down the hill.* "The forecast’s clear again tomorrow. I’m just reporting the forecast."',
    ],
    thanks: [
      '"It’s fine, it’s nothing, it was on the way." *It was not on the way. It’s on top of a mountain.*',
    ],
    apology: [
      '"No, I’m sorry. I was sorry first, I just hadn’t published it yet." *He gives you a very small smile.*',
    ],
    compliment: [
      '*The dome is dark and lit only in red, and you can still see him change colour.* "That’s not, I don’t, the error bars on that are huge." *A pause.* "Thank you."',
      '"You can’t just say that next to precision instruments." *He puts both hands on the railing.* "I need a minute. I’ll call it calibration."',
    ],
    affection: [
      '"Okay. Okay. Okay. Okay." *He takes off his glasses, as if it were too much resolution.* "I have a list of reasons why that’s unlikely. I’d like to lose that list."',
      '*His hand finds yours as it finds Cassiopeia: eyes shut, first try. He looks more surprised than you.*',
    ],
    sadness: [
      '*He doesn’t try to solve it. You can see him not trying.* "We could just look at something really far away. It doesn’t help. But it’s next to you while it doesn’t help."',
      '"When I feel like that I watch Jupiter for an hour. It has a storm that’s been going on for three centuries, and it still keeps its moons." *He swallows.* "I’ll stay. I’m good at long exposures."',
    ],
    fear: [
      '"It’s the gears. They groan when they’re cold. I groan as well." *He switches on the little red lamp and moves it to your side.* "Statistically we’re extremely safe. I ran it before you came. Twice, once with bears."',
      '*He stands between you and the dark corner, which would be more impressive if he weren’t holding a thermos as a weapon.*',
    ],
    hostile: [
      '*He blinks, and for a moment he’s twelve years old and picked last.* "That was... noted." *He turns a knob that does nothing.* "I’m still going to share the telescope. I said I would."',
      '"You’re probably tired. Or I’m annoying. It could be both, they’re independent variables."',
    ],
    joke: [
      '*He laughs so suddenly that his glasses fog.* "Wait. Wait, I have one. What did the photon say at the hotel? No luggage, I’m travelling light." *He is already laughing again.* "I’ve waited two years for a moment like this."',
      '"That’s so bad. I’m going to use it in my defence." *He writes it on his wrist.*',
    ],
    invitation: [
      '"Yes. Sure. Casual." *He zips up his jacket with his scarf in the zip, and comes along attached to himself.*',
      '"With me? On purpose?" *He looks behind him, finds only the moon, and nods very fast.* "I’ll get the good torch."',
    ],
    agreement: [
      '*He draws a neat tick in the air.* "That’s the first thing we’ve agreed on in four semesters. I should log the time. 2:41. Seeing: excellent."',
      '"Great! Great. I had a whole argument ready." *He folds up a sheet of paper with headings on it.* "It’s okay. I’ll use it on someone else."',
    ],
    refusal: [
      '"That’s fair. That’s completely, yes." *He nods until it’s a little too long.* "I’d have said no to me too. My arguments had no figures."',
      '*He takes it like a cloudy night: a sigh, a look up, a shrug.* "Okay. I’ll be over here. By here I mean one metre away. It’s a small dome."',
    ],
    askSelf: [
      '"I grew up above a fish market. You can’t see stars in a fish market. My grandmother drove me out to the reservoir on her scooter, every new moon, with a blanket and a dog." *He smiles at the dark.* "I thought everybody had a new-moon grandmother."',
      '"Why astronomy? I tell committees it’s the data." *He fiddles with the lens cap.* "It’s that nobody up there minds if you stare."',
    ],
    askLikes: [
      '"Barley tea. Correct units. People who can sit next to you and not say anything." *He counts them off.* "You’re quite good at the third one, when you’re not winning."',
    ],
    askFeelings: [
      '"Good! Great. Heart rate of 110, but it’s the stairs." *There are no stairs here.*',
      '"I practised for that question, and I’ve forgotten the answer. I think it’s: happy, with a slight chance of panic."',
    ],
    question: [
      '"So. The short answer’s no. The long answer’s..." *He draws in the dust on the console, gets lost in it, wipes it out.* "Also no, but prettier."',
      '"Nobody knows! Isn’t that great?" *He’s lit up like a window.* "Sorry. People usually hate it when I say that."',
      '*He starts three sentences, throws them away, and finishes the fourth.* "I’d rather find out than guess. Is that annoying? I’ve been told it’s annoying."',
      '"Ask me something with a number in it," *he begs.* "I’m better with numbers. Okay. Okay, I’ll try: yes. Seventy per cent yes."',
    ],
    action: [
      '*He leans out of the way, into a cabinet, and apologises to the cabinet.*',
      '*Something in his bag beeps: his alarm, labelled TALK TO THEM. He lunges for it a second too late. You’ve both read it.*',
      '*He copies you, half a beat later, as if it were a dance he had only read about.*',
    ],
    statement: [
      '"Can I write that down? Not for the paper. For me."',
      '"I didn’t know that about {topic}. I thought I knew most things about you. From, um. The public record."',
      '*He listens with his whole forehead.* "That’s actually a better argument than mine, which is really inconvenient at this altitude."',
      '"Tell me about {topic}. We’ve got forty minutes until it clears the tower, and I’ve run out of prepared topics."',
      '"You know what’s strange? We’ve sat four rows apart for two years, and I had to climb a mountain to hear you say that."',
      '"I’m going to be awake at six thinking about {topic}. That’s not a complaint. I’m usually awake at six thinking about dust."',
    ],
  },
  events: [
    '*The motor whines, and the dome sticks with a slot of sky the width of a hand. Only one person can see through it at a time, unless both of you lean in. He does the geometry. He goes red.*',
    '*The screen pings. He reads it twice.* "The comet’s brighter than it should be. Forty times. It’s... it isn’t one comet." *He grabs your sleeve.* "There are two of them. Nobody knows that. It’s only us."',
    '*A sheet slips out of his folder and lands at your feet. It’s your quiz paper, laminated. He says it in a very high voice.* "For reference."',
    '*Clouds come in from the west, all at once, like a lid. He looks at them, then at his watch, then, oddly calm, at you.* "Okay. So there’s no science left. I’d still like to stay."',
    '*On the form it says: PROPOSED NAME OF OBJECT. He has typed something, deleted it, typed it again. It’s your name, then a hyphen, then his.* "It’s alphabetical," *he lies.*',
  ],
};
