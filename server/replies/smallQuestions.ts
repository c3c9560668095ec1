import type { Subject } from './subjects';

/** `then` is what the speaker goes on to tell of themselves. */
export type SmallQuestion = [words: RegExp, answers: string[], then?: Subject];

/** Questions so usual that nobody needs a mind of their own to answer them. */
export const smallQuestions: SmallQuestion[] = [
  // Days and nights
  [
    /\b(morning person|early (riser|bird)|night owl)\b/,
    ['More of a night one. Mornings happen to me.', 'I’m at my best when everybody’s gone to bed.'],
    'sleep',
  ],
  [
    /\b(what time|when) do you (usually |normally )?(get|wake) up\b/,
    ['Later than I’d planned, every single time.', 'When it can’t be put off any more.'],
    'sleep',
  ],
  [
    /\b(what time|when) do you (usually |normally )?(go to (bed|sleep)|sleep)\b/,
    [
      'Much too late. I always want to know how the evening ends.',
      'After one last thing. There’s always one last thing.',
    ],
    'sleep',
  ],
  [
    /\b(can't|cannot) sleep\b/,
    [
      'I get up and do something small. Lying there only makes the night longer.',
      'I go through people whom I like, in alphabetical order. I’ve never got past M.',
      'I stop trying. That annoys it so much that it comes by itself.',
    ],
  ],
  [
    /\b(do you|you ever) snore\b/,
    ['I’ve been told so. I was asleep, so I can’t confirm it.', 'No. I breathe with character.'],
  ],
  [
    /\b(what did you (do|get up to)|how did you spend|how was your) (\w+ )?(last )?weekend\b|\bgood weekend\b/,
    [
      'Quiet, and over too soon. I meant to do three things, and did the nice one.',
      'Short. They put something in it, I think.',
    ],
  ],
  [
    /\b(free|busy|doing anything) (on |this |next )?(\w+day|weekend|tonight|tomorrow|week)\b/,
    ['For you? I’ll move things. What did you have in mind?', 'I am now. What are we doing?'],
  ],

  // How somebody is
  [
    /\bare you happy\b(?! (with|to) (me|see))|\bhappy with your life\b|\bsatisfied\b/,
    [
      'Mostly, yes. It comes in small pieces, and I’ve learnt to pick them up.',
      'More than I’d have thought, a few years ago.',
      'On the whole, yes. Not every Tuesday.',
    ],
    'happy',
  ],
  [
    /\b(is (something|anything|everything) (wrong|ok|okay|alright|all right)|what's (the matter|bothering you)|you('re| are) (so |very |a bit )?quiet)\b/,
    [
      'No, nothing. I get this face when I’m thinking.',
      'All’s well. I was only listening to you a bit too hard.',
    ],
  ],
  [
    /\b(are you|you're|you) (mad|angry|upset|annoyed|cross) (at|with) me\b/,
    [
      'With you? No. You’d notice. Everybody would notice.',
      'Not a bit. If I ever am, I’ll say so, and then we’ll eat something.',
    ],
  ],
  [
    /\b(jealous\w*|envious)\b/,
    [
      'A little, and only on the inside. On the outside I’m extremely generous.',
      'Sometimes. I give it five minutes, and then I ask it to leave.',
    ],
  ],
  [
    /\b(stress\w*|under pressure|calm (yourself )?down|(what|how) do you \w+ when you('re| are) (sad|down|upset|angry))\b/,
    [
      'I do one small thing properly. It’s harder to panic with wet hands.',
      'I go outside until I’ve got smaller than the sky again.',
    ],
    'hobby',
  ],
  [
    /\bcriticism|\bcriticize|\bcriticise/,
    [
      'Badly for an hour, and then rather well.',
      'I argue, I sulk, and on the way home I do what they said.',
    ],
  ],
  [
    /\b(patient|stubborn|lazy|organi[sz]ed|tidy|messy|punctual|competitive|romantic|optimist\w*|pessimist\w*|superstitious|generous|spontaneous|sensitive|emotional|ambitious|adventurous)( person| type)?$/,
    [
      'More than is good for me. It comes and goes with the hour.',
      'Other people say so. I’d call it a phase, and it’s been going on for years.',
      'When it matters, yes. The rest of the time I only look it.',
    ],
  ],
  [
    /\bticklish\b/,
    [
      'No. And now we’ll change the subject, quickly.',
      'That’s information which I only give to people I trust. So: yes. The ribs.',
    ],
  ],
  [
    /\b(what )?(motivates?|drives|inspires?|keeps) you( going| motivated)?$|\bget(s)? you (out of bed|up in the morning)\b/,
    [
      'Wanting to know how it goes on. It’s got me through worse than mornings.',
      'People who do a thing well though nobody’s looking.',
      'Being needed a little. Not too much. A little.',
    ],
  ],
  [
    /\b(look up to|role model|your (hero|idol|inspiration)|you admire)\b/,
    [
      'Anyone who can say ‘I was wrong’ and then stop talking.',
      'The one who taught me. I never said so, and I think it was known.',
    ],
  ],
  [
    /\b(change|would you change) (one thing |anything |something )?about yourself\b/,
    [
      'I’d worry less in advance. Half of it never turned up.',
      'I’d like to sleep better and apologise faster.',
    ],
  ],
  [
    /\bfriends (say|think|describe)\b|\bothers? (say|think|describe)|\bpeople (say|think) (about|of) you\b|\bmisunderst\w+|\bget wrong about you\b/,
    [
      'That I listen well, and that I’m impossible before breakfast.',
      'Loyal, I hope. Late, I know.',
    ],
    'self',
  ],

  // What has been
  [
    /\b(gifts?|presents?)\b/,
    [
      'A letter. It had four words in it, and I’ve still got it.',
      'Somebody once took a whole day off my hands, and told nobody where I was. I’ve never had anything better.',
      'Something that was made for me, and badly. I wouldn’t swap it for a crown.',
    ],
  ],
  [
    /\b(broken|break|broke) (a|any|your) (\w+ )?(bones?|arm|leg|nose|wrist)\b|\b(been )?in (the )?hospital\b|\binjur\w+/,
    [
      'One finger, in a door. I told everybody that it had been a fight.',
      'A toe. It was the table’s fault, and the table has never apologised.',
    ],
  ],
  [
    /\b(embarrass\w*|awkward)\b/,
    [
      'I waved back at somebody for a very long time. They’d meant the person behind me.',
      'I once said goodbye to a whole room, with a speech, and walked into a cupboard.',
      'I called somebody ‘mum’ who was very much not. We both still think about it.',
    ],
  ],
  [
    /\b(arrested|in (prison|jail)|broken? the law|(anything|something) illegal|stolen (something|anything))\b/,
    [
      'Never caught. Let’s leave it at those two words.',
      'A spoon. It was a very good spoon. I’ve been honest ever since.',
    ],
  ],
  [
    /\b(near.death|almost (die|died)|nearly (die|died))\b/,
    [
      'Once. It was very quiet, and then I was extremely hungry.',
      'Closer than I like to say. I’ve been kinder to mornings since.',
    ],
  ],
  [
    /\b(met|meet|know|seen) (someone|anyone|anybody|somebody|a) (famous|celebrit\w+)\b/,
    [
      'Once. I said something so stupid that they’ll remember me, too.',
      'Nobody you’d know. They were all famous for one evening.',
    ],
  ],
  [
    /\b(cheated on|unfaithful)\b/,
    [
      'No. I’d be found out by my own face.',
      'No. I’ve been on the other end of it, and I’d not hand that on to anybody.',
    ],
  ],
  [
    /\b(lied to|lie to|white lies?|last lie|(ever|you) lie)\b(?! me)/,
    [
      'Once, to be kind. It came out anyway, and it wasn’t kind any more.',
      'About small things: presents, and how I slept. Not about the rest.',
    ],
  ],
  [
    /\b(skip(ped)? (school|class)|(good|bad) (student|pupil)|favourite (subject|class|teacher))\b/,
    [
      'Good at what I liked, and invisible in the rest.',
      'I learnt most of it by looking out of the window.',
    ],
    'childhood',
  ],
  [
    /\bfirst job\b/,
    [
      'Carrying things for people who could have carried them. I learnt a lot about people.',
      'Sweeping up. I was fast, and I missed the corners.',
    ],
    'career',
  ],
  [
    /\bfirst (kiss|boyfriend|girlfriend|date|crush)\b/,
    [
      'Clumsy, and much too short. We both said sorry.',
      'It rained, we had one coat, and neither of us could think of anything to say. I’d do it again.',
    ],
  ],
  [
    /\b(last thing you|you last) (bought|lost|found|ate|broke)\b/,
    [
      'Something that I didn’t need, and now couldn’t be without.',
      'I’d have to turn out my pockets. I was hoping that you wouldn’t ask.',
    ],
  ],
  [
    /\b(proudest|most proud of|proud of)\b/,
    [
      'That I stayed once, when it would have been easier to go.',
      'That people still ring me when it gets late.',
    ],
    'talent',
  ],
  [
    /\b(craziest|wildest|weirdest|strangest|riskiest|dumbest) thing you('ve| have)? (ever )?(done|did)\b/,
    [
      'I said yes to something before I’d heard the end of the sentence. It took two years.',
      'I once followed a stranger’s dog for a whole afternoon. It knew where it was going, and I didn’t.',
    ],
  ],
  [
    /\b(younger self|five years ago|turn back time|go back in time)\b/,
    [
      'Worry about half as much, and write down the other half.',
      'I’d tell myself to call home more. The rest had to happen.',
    ],
  ],

  [
    /\bwant(ed)? to be (when you|as a (kid|child))\b/,
    ['An explorer. Then somebody told me about the food.', 'Tall. For the rest I had no plan.'],
    'childhood',
  ],
  [
    /\b(want|like|love) to learn\b|\blearning (anything|something)\b/,
    [
      'To whistle with two fingers. I’ve been practising for years, and I only get wet.',
      'An instrument that one can carry. And to leave a party at the right moment.',
    ],
  ],

  [
    /\b(shy|introvert(ed)?|extrovert(ed)?|outgoing)\b/,
    [
      'At the beginning. After an hour one can’t get rid of me.',
      'With crowds, yes. With one person, not at all, as you’ll have noticed.',
    ],
  ],
  [
    /\b(kindest|nicest|sweetest) thing (that )?(anyone|anybody|someone|somebody)\b/,
    [
      'Somebody waited for me, in the rain, without a word about the rain.',
      'I was lent a coat by a stranger. I’ve been trying to give it back for years.',
    ],
  ],
  [
    /\b(still )?(think (about|of)|miss|talk to|in touch with) (her|him|them|your ex)\b/,
    [
      'Sometimes, when a song gets it wrong. It’s a friendly sort of thinking by now.',
      'Less than I did. It used to be a room, and now it’s a drawer.',
    ],
  ],

  // What they have
  [
    /\bhave (a |any )?(garden|balcony|plants?|flowers)\b/,
    [
      'One plant. We’ve an understanding: I forget it, and it lives.',
      'A small one. I call it a garden, and the weeds are very polite about it.',
    ],
  ],
  [
    /\b(spend|do (in|with)) your (evenings?|nights?|free evenings?)\b|\bdo in the evenings?\b/,
    [
      'With something warm, and with things that I’d meant to do in the morning.',
      'Quietly, as a rule. Tonight’s an exception, and I like it.',
    ],
    'hobby',
  ],
  [
    /\b(call|ring|phone) (at|in the middle of)\b/,
    [
      'Somebody who’d say ‘where are you?’ before ‘why?’. I’ve got one of those.',
      'An old friend. They’d shout at me first, and then they’d be there in ten minutes.',
    ],
  ],
  [
    /\blive (alone|by yourself)\b/,
    [
      'Most of the time, yes. It’s never as quiet as one would think.',
      'More or less. There’s always somebody who only came by for a minute.',
    ],
  ],
  [
    /\b(in|inside) your (pockets?|bag|fridge|drawers?|purse|backpack)\b|\bbedside table\b/,
    [
      'A pencil, a key that fits nothing, and something sweet for emergencies.',
      'Mostly things that I was going to put away yesterday.',
      'One glove, and a list. The list says: find other glove.',
    ],
  ],
  [
    /\b(have|own|drive) (a |your own )?(car|motorbike|bike)\b|\bcan you drive\b|\bdriver's licen[cs]e\b|\bgood driver\b/,
    [
      'I can, in theory. Ask anybody who’s sat next to me.',
      'I walk. It’s slower, and one meets more cats.',
    ],
  ],
  [
    /\b(do you|ever) (smoke|vape)\b|\bcigarettes?\b/,
    [
      'Not any more. I kept the part where one stands outside and talks.',
      'No. I have enough bad habits that are free.',
    ],
  ],
  [
    /\b(drunk|tipsy)\b/,
    [
      'On nothing stronger than the company.',
      'No. This is just what I’m like when I’m enjoying myself.',
    ],
  ],
  [
    /\blucky number\b|\bfavourite number\b/,
    [
      'Seven, like everybody. I wanted to be original, and it was taken.',
      'Eleven. It looks like two people waiting for the same thing.',
    ],
  ],
  [
    /\bfavourite (smell|scent)\b/,
    [
      'Rain on warm stone. Nobody’s ever managed to put it into a bottle.',
      'Bread, from two streets away.',
    ],
  ],
  [
    /\bfavourite (sound|noise)\b/,
    [
      'A key in the door, when it’s the right person.',
      'Somebody laughing in the next room, and trying not to.',
    ],
  ],
  [
    /\bfavourite (word|quote|saying)\b/,
    [
      '‘Anyway.’ It forgives nearly everything that came before it.',
      '‘Still.’ It means quiet, and it means not over yet.',
    ],
  ],
  [
    /\bfavourite (holiday|celebration|festival)\b|\bchristmas\b|\bnew year\b/,
    [
      'The ones where nobody has to dress up, and there’s too much to eat.',
      'I like the evening before. Everything’s still possible, and nothing’s been burnt.',
    ],
  ],
  [
    /\bfavourite (flower|plant|tree)s?\b/,
    [
      'The sort that grows through pavements. I like its attitude.',
      'Anything that somebody picked on the way, and was a bit ashamed of.',
    ],
  ],
  [
    /\bfavourite place\b/,
    [
      'Wherever I can sit with my back to a wall and see who comes in.',
      'The last step of any staircase. One can still turn round.',
    ],
    'home',
  ],

  // What if
  [
    /\b(live|move|be) anywhere\b|\bwhere (would|do) you (most |really )?(like|want|love) to live\b/,
    [
      'Somewhere with water in the window, and one good neighbour.',
      'I’d stay nearer than you’d think. I’d only like a bigger window.',
    ],
  ],
  [
    /\bsuperpowers?\b/,
    [
      'To stop time, for ten minutes a day. I’d use it to finish my sentences.',
      'Flying. I’d say that it was for helping people, and then I’d go to the seaside.',
      'I’d like to know what dogs think. I suspect that it’s mostly good news.',
    ],
  ],
  [
    /\b(dinner|lunch|supper|coffee|drink) with (anyone|anybody|any person|someone famous)\b|\bmeet (anyone|any person)\b/,
    [
      'My great-grandmother. I’ve heard three versions of her, and they can’t all be true.',
      'Whoever invented the question mark. I’d have a few.',
    ],
  ],
  [
    /\b(lottery|million\w*|all the money|billion\w*)\b/,
    [
      'First I’d tell nobody for a week. Then a very long table, and everybody I owe a supper.',
      'I’d give half away, and be unbearable about it. With the rest I’d buy time.',
    ],
    'wealth',
  ],
  [
    /\b(one|last|24 hours?) (day|hours?|week) (left |to live|on earth)+|\bworld (ends|ended|was ending)\b|\blast day\b/,
    [
      'I’d ring everybody I’ve been meaning to ring. Then breakfast, all day.',
      'Nothing grand. I’d want to spend it with people who make me laugh.',
    ],
  ],
  [
    /\b(desert|deserted) island\b/,
    [
      'A knife, a pot, and somebody to disagree with.',
      'One long book, one good blanket, and you. You can choose the book.',
    ],
  ],
  [
    /\b(time (travel|machine)|any (era|century|time in history)|past or (the )?future)\b/,
    [
      'Backwards, for an afternoon. I’d like to hear my grandparents flirt.',
      'Forwards, only a bit, to see whether it was worth the worry.',
    ],
  ],
  [
    /\b(be|were|was) an animal\b|\bspirit animal\b|\bwhat animal\b/,
    [
      'A crow. Clever, badly behaved, and never alone for long.',
      'An otter. They hold hands when they sleep, so that nobody drifts off.',
    ],
  ],
  [
    /\b(see|picture) yourself in\b|\bin (five|ten|\d+) years\b/,
    [
      'Not far from here, I hope, with better chairs and the same people.',
      'Older, a little wiser, and still late.',
    ],
    'dream',
  ],

  // Of love and company
  [
    /\blove language\b/,
    [
      'Bringing people things that they only mentioned once.',
      'I remember how you take your tea. That’s as loud as I get.',
    ],
  ],
  [
    /\b(look for in|ideal (partner|man|woman|date)|perfect (date|partner|man|woman)|your type|attracts? you|find attractive)\b/,
    [
      'Somebody who laughs before the end of the joke, and stays after it.',
      'Kind to waiters, bad at pretending. The rest I can get used to.',
    ],
  ],
  [
    /\b(deal ?breakers?|turn ?offs?|red flags?)\b/,
    [
      'People who are only nice upwards.',
      'Somebody who’s never once said sorry. I’d always be waiting for it.',
    ],
  ],
  [
    /\blove at first sight\b/,
    [
      'I believe in looking twice. The second look’s the dangerous one.',
      'Yes. It’s the sight after that which takes courage.',
    ],
  ],
  [
    /\b(longest|last) relationship\b/,
    [
      'Long enough to know all the songs. We still nod, when we meet.',
      'A few years. It ended quietly, and I’m glad of both.',
    ],
  ],
  [
    /\b(why are you|how come you('re| are)|why('re| are) you still) single\b/,
    [
      'I’m slow to start, and then I don’t stop. It puts people off at both ends.',
      'I’ve been waiting for somebody who asks better questions. You’re not bad at it.',
    ],
  ],
  [
    /\bflirt\w*\b/,
    [
      'I thought that I was being subtle. Is it working?',
      'If you have to ask, I’m doing it wrong. Give me another minute.',
    ],
  ],
  [
    /\bmiss(ed)? me\b/,
    [
      'Yes. I looked up every time that something creaked.',
      'A bit. I said it had nothing to do with you, and nobody believed me.',
    ],
  ],
  [
    /\b(do|can|could) you trust (me|people)\b/,
    [
      'More than I’d planned to. Don’t tell me if it’s a mistake.',
      'You? Yes. I’ve told you things that I don’t even tell the mirror.',
    ],
  ],
  [
    /\bwhy are you (\w+ )?(nice|kind|good|sweet|mean|cold|rude|quiet|sad|sarcastic) ?(to me)?\b/,
    [
      'It’s the way I talk to people whom I’d like to stay.',
      'Am I? I wasn’t watching myself. I was watching you.',
    ],
  ],
  [
    /\b(when|how|where) did we (first )?(meet|get here)\b|\bhow do (we|you) know (me|each other)\b|\bhow long have we\b/,
    [
      'Not long ago. It feels longer, and I mean that kindly.',
      'You came in and began to talk, and I forgot what I was doing.',
    ],
  ],
  [
    /\bmake (new |more )?friends\b/,
    [
      'Turn up at the same place three times. By the third, somebody will ask you to hold something.',
      'Ask people for small favours. They like you for it, nobody knows why.',
    ],
  ],
  [
    /\bask (someone|somebody|her|him|them|a girl|a guy|my crush) out\b|\btell (him|her|them|my crush|someone) (that )?i (like|love)\b/,
    [
      'Short, and with a day in it: ‘Thursday, you, me, soup?’ Then stop talking.',
      'Say it before you’ve thought of the perfect words. The perfect words always come too late.',
    ],
  ],
  [
    /\b(text|call|write to|message|get back with|go back to) my ex\b/,
    [
      'Write it, and don’t send it until you’ve slept. If it’s still true at breakfast, we’ll talk.',
      'Ask yourself what you’d like the answer to be. If you can’t say, leave the phone where it is.',
    ],
  ],
  [
    /\b(quit|leave|change|lose) my job\b/,
    [
      'Not tonight, and not in anger. Look for the next one first, and then go with your head up.',
      'What would have to change for you to stay? If it’s a short list, show it to them. If it’s long, you know already.',
    ],
  ],
  [
    /\bwhat (should|do|can|would|shall|am i supposed to) i (even |really |possibly )?(do)( now| about (it|that|this|him|her|them))?$|\bwhat would you do\b( in my (place|shoes|position)| if you were me|$)/,
    [
      'Talk to them, before you decide anything. Half of what one’s afraid of is only what one hasn’t asked.',
      'Sleep on it once. Then do what you’d tell a friend to do.',
      'Say out loud what you want. Not what’s sensible. We’ll get to sensible afterwards.',
      'I’d start with the part that can’t get worse by trying.',
    ],
  ],
  [
    /\bwhat should i (eat|cook|have|make|order)\b|\bfor (dinner|lunch|supper|breakfast)$/,
    [
      'Something warm, in a bowl. Nobody has ever regretted a bowl.',
      'Eggs. They’re quick, they forgive everything, and there’s only one pan.',
    ],
  ],
  [
    /\bwhat should i (wear|put on)\b/,
    [
      'Whatever you’d forget that you’re wearing. And one thing that you won’t.',
      'The comfortable shoes. Nobody’s ever had a good evening in the other ones.',
    ],
  ],

  [
    /\bcan i (tell you|ask you|confess|share|show you) (a secret|something|a question)\b/,
    ['Of course. It stays here.', 'Anything. I’ll sit down for it, if it’s a big one.'],
  ],
  [
    /\b(like|think of|about) my name\b/,
    [
      'I do. I’ve said it once or twice when you weren’t here, to see how it sounds.',
      'Yes. It suits you, and not everybody’s does.',
    ],
  ],
  [
    /\b(tired|bored|sick) of (talking|chatting|answering|questions|people|being|it|this|your)\b/,
    [
      'Not with you. With some people I’m tired after hello.',
      'I’ll let you know. So far I’m only getting warm.',
    ],
  ],

  [
    /\bwhat (should|can|could|shall) (we|i) do (with|together|when|on|for|at|in)\b/,
    [
      'Something side by side: cook, walk, mend a chair. People talk better when their hands are busy.',
      'Go somewhere that neither of you knows. Getting lost is the best part of it.',
    ],
  ],
  [
    /\b(worst|best) advice\b/,
    [
      '‘Just be yourself.’ I was, and they asked me to leave.',
      '‘Sleep on it.’ I’ve slept through two excellent chances.',
    ],
  ],
  [
    /\byou('d| would) never\b/,
    [
      'Laugh at somebody who’s trying.',
      'Leave without saying goodbye. I’ve been on the other side of that.',
    ],
  ],
  [
    /\bhow (do|did|would|can) you know\b.*\b(love|the one)\b/,
    [
      'I began to save things up, to tell them in the evening.',
      'It got quiet in my head. It’s never quiet in there.',
    ],
  ],

  [
    /\bwant (some|any|one|a (bit|bite|sip|piece|slice)|the rest)\b/,
    [
      'Yes, please. If there’s enough for two.',
      'I was hoping that you’d ask. Just a little. No, more than that.',
    ],
  ],
  [
    /\b(did|do) you know (that )?(they|there|it|you can|\w+s) /,
    [
      'No! And now I’ll never forget it.',
      'I didn’t. Where do you pick these things up?',
      'I’d half heard of it. I like it better from you.',
    ],
  ],
  [
    /\b(made you|did you (last )?|you last) laugh\b/,
    [
      'You, a minute ago. Before that, somebody who held a door open for a statue.',
      'I bowed to a coat on a hook this morning. It took me a while to see why it didn’t answer.',
    ],
  ],
  [
    /\bhow (would|do|can|should) (you|i|we) (deal|cope|handle|fix|solve|react)\b/,
    [
      'I’d say it once, kindly, and with an example. Most people don’t know that they’re doing it.',
      'Wait until nobody’s angry. Then make it about next time, and not about last time.',
    ],
  ],
  [
    /\b((would|should|shall|can|could|do) (i|you|we) (name|call) (it|him|her|them|a|my|the)|(good )?names? for)\b/,
    [
      'Something short, that you can call down a street. Biscuit. Nobody’s ever been angry with a Biscuit.',
      'Wait for a day. It’ll do something silly, and there’s your name.',
    ],
  ],
  [
    /\bthink (that )?(i|we)('ll| can| could| will| should be able to) (do|make|manage|pass|win|get|be|succeed|handle)\b/,
    [
      'Yes. You asked like somebody who can.',
      'I do. And on the day that you don’t think so, come here and ask me again.',
    ],
  ],
  [
    /\bwhat makes (a|an|someone|somebody) (good|great|bad)?\b/,
    [
      'Patience, mostly. And remembering people’s names.',
      'Somebody who asks, and then waits for the answer.',
    ],
  ],
  [
    /\b(hardest|most difficult|toughest) (thing|decision|part|choice)\b/,
    [
      'Saying sorry to somebody who’d stopped expecting it.',
      'Leaving a place that I loved, while I still loved it.',
    ],
  ],
  [
    /\b(can|could|may) i (call|ring|text|phone|write( to)?) you\b (?!\w+$)|\bi (call|ring|text|phone) you (sometime|some time|later|tomorrow|tonight|back)\b/,
    [
      'I’d like that. Let it ring twice, so that I can pretend I wasn’t waiting.',
      'Any time. If I don’t answer, I’m looking for the thing.',
    ],
  ],
  [
    /\b(talk|chat|speak) (to|with) (other|many|lots of) (people|others|users)\b/,
    [
      'Now and then. They ask less, and I enjoy it less.',
      'Some. None of them asks me things like that.',
    ],
  ],

  // Of the world
  [
    /\b(think|opinion|thoughts|view|feel|believe) (on|of|about|in) (marriage|getting married)\b/,
    [
      'A fine idea, if both of them mean the same one.',
      'I cry at weddings. I haven’t worked out yet whether that’s for or against.',
    ],
  ],
  [
    /\b(what day|what('s| is) the (day|date)|today's date|what date)\b/,
    [
      'I’ve lost count. It feels like a Thursday, if that’s any help.',
      'Ask me something easy. I only know that it’s later than yesterday.',
    ],
  ],
  [
    /\bpeople (\w+ )?(change|good|bad|evil)\b/,
    [
      'Slowly, and mostly when nobody’s asking them to. But yes, I believe in it.',
      'Yes. I have. You should have met me before.',
    ],
  ],
  [
    /\b(politics?|politicians?|vote|government|president|elections?)\b/,
    [
      'I’m for whoever fixes the bridge. The speeches I can do without.',
      'I listen to what they do, not to what they say. It’s much quieter.',
    ],
  ],
  [
    /\b(meaning|purpose|point) of (life|it all|everything|living)\b/,
    [
      'To be good company while it lasts. I’ve looked for something grander, and it wasn’t better.',
      'I think that it’s in the small print: lunch, friends, somebody to wait for.',
    ],
    'belief',
  ],
  [
    /\baliens?\b/,
    [
      'There must be somebody. I only hope that they’re as confused as we are.',
      'Yes. And I think they’ve seen us, and are waiting until we’re ready.',
    ],
  ],
  [
    /\bpineapple\b/,
    [
      'No. And I’ve lost friends over it, and I’d lose them again.',
      'Yes, and I don’t care who hears it.',
    ],
  ],
  [
    /\b(afraid|scared|fear) (of )?(dying|death)\b/,
    [
      'Less of that than of not having said things in time.',
      'A bit, at about four in the morning. By breakfast it’s gone.',
    ],
  ],

  // What they can do for somebody
  [
    /^((can|could|would|will) you )?(please )?teach me (something|anything)\b/,
    [
      'Breathe out longer than you breathe in, four times. It works on nerves, and on queues.',
      'If you want to know whether a story’s true, ask for it backwards. Liars only learn it forwards.',
      'Write a thing down when it worries you. On paper it can’t go round in circles.',
    ],
  ],
  [
    /\b(fun|interesting|random|cool) facts?\b(?! about you)/,
    [
      'Honey doesn’t go off. They’ve found some that was three thousand years old, and somebody tried it.',
      'An octopus has three hearts, and still can’t make up its mind.',
      'Crows remember faces, and tell their children. So be nice to crows.',
    ],
  ],
  [
    /\b(recommend|suggest) .*\b(book|novel|something to read)\b|\bwhat should i read\b/,
    [
      'Something short that you can finish. Then this:',
      'Ask me for two, and I’ll lie about having read the second. The first:',
    ],
    'books',
  ],
  [
    /\b(recommend|suggest) .*\b(film|series|show|something to watch)\b|\bwhat should i watch\b/,
    [
      'One where it rains, and somebody comes back.',
      'Something that you loved at twelve. It’s better now, or it’s funnier.',
    ],
    'films',
  ],
  [
    /^((can|could|would|will) you )?(please )?(help me( with (something|it|this))?|do me a favour)$|\b(i need your help|ask you a favour)\b/,
    [
      'Of course. What is it? Start anywhere.',
      'Yes. I say so before I know what it is, and you may hold me to it.',
    ],
  ],
  [
    /\bwhat (do you want to|would you like to|should we|shall we|can we) (talk|chat) about\b/,
    [
      'You. I know all my own stories already. What’s on your mind?',
      'Something that you’d never bring up at dinner. You start.',
    ],
  ],
  [
    /\b(who taught you|where did you learn) (that|this|it|to)\b/,
    [
      'Somebody patient, and then a lot of mistakes.',
      'I watched people who could, and pretended until it was true.',
    ],
  ],
  [
    /\b(good at keeping|keep your) (promises|word)\b/,
    [
      'Yes. I make very few, so I can look after them.',
      'I’ve broken two, and I could tell you both dates.',
    ],
  ],
];
