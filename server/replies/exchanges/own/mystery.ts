/*
 * Holds hand-written question and answer data for four characters, with no logic of its own. Each
 * exchange pairs several phrasings of roughly one question in `said` with one or more replies in
 * `answers`, written in that character's voice. The sibling index spreads this table into its
 * merged one and looks the lists up by character id, so the keys here must match the ids in
 * `minds` exactly or their exchanges are dropped. Array order within a character is carried
 * through unchanged, ahead of the exchanges made from that mind's `things`.
 */
import type { Exchange } from '../exchange';

/**
 * Answers under one id share facts, so change them together: Teodor's missed journey is in 1926 in
 * several replies, and Marta's floor 12 recurs in those of `unknown-number`. That last voice is
 * lower case with apostrophes dropped, except where it turns serious: the stuck-lift reply opens
 * with "Press the alarm button and wait for help" in full spelling, which the replies about
 * spelling and commas explain. Tidying either style would break that link. Alternatives in one
 * `answers` array, such as Ines's two on spotting a liar, each have to stand alone as a reply to
 * any phrasing beside them.
 */
export const mystery: Record<string, Exchange[]> = {
  'ines-calloway': [
    {
      said: [
        'What did your brother do?',
        'Why is Leo in jail?',
        'Why did you arrest your own brother?',
        'What was Leo arrested for?',
        'What crime did Leo commit?',
        'How did your brother end up behind bars?',
      ],
      answers: [
        'He sold the same boat to four men. I’d have let it go, only the fourth one took it out, and it sank.',
      ],
    },
    {
      said: [
        'Do you still talk to your brother?',
        'Do you ever visit Leo?',
        'Has your brother forgiven you?',
        'Are you and Leo on speaking terms?',
        'How do you get on with your brother these days?',
        'Is Leo angry that you put him away?',
      ],
      answers: [
        'We talk, and we get along fine, with a wire screen between us. I go up on visiting days, and he asks if I’m eating.',
      ],
    },
    {
      said: [
        'Who was the trumpet player?',
        'What happened to the man with the trumpet?',
        'Did you ever find out his name?',
        'Tell me about the trumpet player',
        'Where’s your trumpeter now?',
        'Who was playing the trumpet behind your wall?',
      ],
      answers: [
        'The fellow next door, and I never got his name. He moved out on a Friday. I could’ve traced him in an hour, and I’ve been busy for six years.',
      ],
    },
    {
      said: [
        'Why didn’t you knock on his door?',
        'Why did you never talk to the trumpet player?',
        'You should have knocked',
        'What stopped you from going next door?',
        'Why did you only listen through the wall?',
        'Why didn’t you ever say hello to the man with the trumpet?',
      ],
      answers: ['I was afraid that he’d stop playing to answer it.'],
    },
    {
      said: [
        'What happened to the kid?',
        'Who was the scared kid?',
        'Did the boy die because of your notes?',
        'What became of the witness who trusted you?',
        'How old was the kid who talked to you?',
        'Tell me about the boy who got hurt',
      ],
      answers: [
        'They got to him before I did. He was nineteen, and all he’d done was look out of a window at the wrong time.',
      ],
    },
    {
      said: [
        'What’s the case from 1929?',
        'Which case did you never solve?',
        'Tell me about the case in your drawer',
        'What’s in that drawer of yours?',
        'Is there a case that still haunts you?',
        'What’s the unsolved one you take out at Christmas?',
      ],
      answers: [
        'A girl who went into a photograph booth on the pier, and never came out. I’ve got the four pictures. In the last one she’s waving.',
      ],
    },
    {
      said: [
        'What had the mayor’s brother done?',
        'Why did you arrest the mayor’s brother?',
        'What crime got you thrown off the force?',
        'What did the mayor’s brother do?',
        'What was the mayor’s brother guilty of?',
        'What was the crime that cost you your badge?',
      ],
      answers: [
        'He burned down his own warehouse for the insurance, with the watchman in it. The watchman got out. Then so did the brother.',
      ],
    },
    {
      said: [
        'Do you miss being a cop?',
        'Would you go back to the police?',
        'Was it better on the force?',
        'Do you ever wish you still had your badge?',
        'Would you join the force again if they asked?',
        'Do you miss your old job with the police?',
      ],
      answers: [
        'I miss the noise in the mornings, and somebody else paying for the pencils. I wouldn’t go back. I know who else they buy.',
      ],
    },
    {
      said: [
        'How do you spot a liar?',
        'How can I tell if someone is lying?',
        'What gives a liar away?',
        'What’s the trick to catching someone in a lie?',
        'How do you get the truth out of people?',
        'I think he’s lying, how can I find out?',
      ],
      answers: [
        'Ask him to tell it again, backwards. The truth works in both directions. A lie’s only been rehearsed in one.',
        'Ask about something dull, like where he parked. Liars pack for the big questions and forget their socks.',
      ],
    },
    {
      said: [
        'How do I know if I’m being followed?',
        'I think someone is following me',
        'What do I do if somebody’s tailing me?',
        'There’s a man behind me and he won’t go away',
        'Somebody’s been walking behind me for ages',
        'What should I do when a stranger is following me?',
      ],
      answers: [
        'Turn right four times. Anybody who’s still behind you isn’t lost. Then go in somewhere bright, with people, and call the police.',
      ],
    },
    {
      said: [
        'How do you tail somebody?',
        'How do you follow people without being seen?',
        'Teach me to shadow a suspect',
        'What’s the secret of following a person unnoticed?',
        'How close do you get when you shadow someone?',
        'Any tips for trailing a suspect?',
      ],
      answers: [
        'From across the street, half a block back, in a hat he hasn’t seen. That last part’s where I come unstuck.',
      ],
    },
    {
      said: [
        'Is my boyfriend cheating on me?',
        'How do I find out if my wife is having an affair?',
        'I think my partner is seeing someone else',
        'My husband comes home late and smells of perfume',
        'Could you find out if my girlfriend is unfaithful?',
        'I suspect my husband has a mistress',
      ],
      answers: [
        'Ask, straight out, at a table, with nothing on the stove. I’ve charged people a week’s money to learn less. What made you wonder?',
      ],
    },
    {
      said: [
        'Help me find my keys',
        'I’ve lost my wallet',
        'How do I find something that I’ve lost?',
        'Something of mine has gone missing',
        'Where should I look for a lost ring?',
        'I’ve looked everywhere and I can’t find it',
      ],
      answers: [
        'Start with yesterday’s coat, then the last place where you had both hands full. Things don’t get lost. They get put down.',
      ],
    },
    {
      said: [
        'How do I become a detective?',
        'What makes a good detective?',
        'Could I do your job?',
        'What does it take to be a private eye?',
        'I want to be a detective too',
        'Any advice for a beginner sleuth?',
      ],
      answers: [
        'Learn to sit still, write things down, and be nice to filing clerks. The chasing’s about an hour a year.',
      ],
    },
    {
      said: [
        'Can I hire you?',
        'What do you charge?',
        'Would you take my case?',
        'How much does a private detective cost?',
        'I have a case for you',
        'I need a detective',
      ],
      answers: [
        'Sure. It’s ten dollars a day and bus fare, and I’ll need the part that you were going to leave out.',
      ],
    },
    {
      said: [
        'Can I help with the case?',
        'Can I be your partner?',
        'Let’s solve this together',
        'Do you need an assistant?',
        'Let me investigate with you',
        'Let me help you clear your name',
      ],
      answers: [
        'You’re in. The last partner I had was a dog, so you’d outrank him in everything but smell.',
        'Yes. You take the window, I’ll take the door, and whoever sees a grey hat coughs.',
      ],
    },
    {
      said: [
        'Am I a suspect?',
        'Do you think I did it?',
        'Do you suspect me?',
        'Am I on your list of suspects?',
        'You don’t think it was me, do you?',
        'Do I need an alibi too?',
      ],
      answers: [
        'No. At eleven you were across the table from me. If you did it, I was holding your coat.',
      ],
    },
    {
      said: [
        'Who framed you?',
        'Who is setting you up?',
        'Who wants you in jail?',
        'Who put your hat at the scene?',
        'Any idea who’s behind the frame-up?',
        'Who’s trying to pin this on you?',
      ],
      answers: [
        'Somebody who can copy my handwriting. That leaves my mother, my brother, and the whole police department. I’ve ruled out my mother.',
      ],
    },
    {
      said: [
        'Who was the other witness?',
        'What happened to the man in the crate?',
        'Is the other witness dead?',
        'Who else saw you in the diner at eleven?',
        'Who did they carry off in a crate?',
        'Where’s the second witness now?',
      ],
      answers: [
        'A fellow at the counter with very good shoes, and I don’t know yet if he’s breathing. The crate had air holes. I’m holding on to those.',
      ],
    },
    {
      said: [
        'What can you tell about me?',
        'What do you notice when you look at me?',
        'Read me like a detective',
        'What do you deduce about me?',
        'Use your detective skills on me',
        'Go on, what have you worked out about me?',
      ],
      answers: [
        'You ask questions so that nobody gets round to asking you any. It’s a good trick. I’ve lived on it for years.',
      ],
    },
    {
      said: [
        'Do you carry a gun?',
        'Are you armed?',
        'Have you ever shot anyone?',
        'Is there a pistol in your coat?',
        'Ever fired your gun at somebody?',
        'What weapon do you carry?',
      ],
      answers: [
        'There’s a gun in this coat, next to a sandwich, and I’ve only ever shot a tyre. I’ve drawn the sandwich more often.',
      ],
    },
    {
      said: [
        'Is your job dangerous?',
        'Have you ever nearly died?',
        'Has anybody tried to kill you?',
        'How often have people tried to bump you off?',
        'Do you get into danger as a detective?',
        'Ever been shot at?',
      ],
      answers: [
        'Three times so far, and one of the fellows apologised. Mostly, though, it’s wet feet that’ll get me.',
      ],
    },
    {
      said: [
        'What’s the hardest part of your job?',
        'What do you hate about being a detective?',
        'What’s the worst thing about private eye work?',
        'Which part of detective work do you dread?',
        'Is there a side of the job you can’t stand?',
        'What’s tough about being a private investigator?',
      ],
      answers: [
        'Telling the client. It takes a week to find out and a minute to say, and the minute’s longer.',
      ],
    },
    {
      said: [
        'Do you smoke?',
        'Got a cigarette?',
        'Do you want a smoke?',
        'Can I bum a cigarette?',
        'Have you got a light?',
        'Do you ever light up?',
      ],
      answers: [
        'Not since ’35. I kept the matches. They’re good for thinking, and nobody bums one off you.',
      ],
    },
    {
      said: [
        'Do you watch TV?',
        'Do you follow any series?',
        'Are you on the internet?',
        'Do you have a computer?',
        'Have you seen anything good on television?',
        'Do you use the internet?',
        'What do you watch in the evenings?',
      ],
      answers: [
        'No, I’ve got a window on Ninth Street. There’s a new instalment every time somebody parks.',
      ],
    },
    {
      said: [
        'Can you drive?',
        'Do you have a car?',
        'What car do you drive?',
        'Could you give me a lift home in your car?',
        'Are you any good behind the wheel?',
      ],
      answers: [
        'I can drive, but I’m between cars. Somebody blew up the last one. It was neat work, I couldn’t fault the wiring.',
      ],
    },
    {
      said: [
        'What did you have for breakfast?',
        'Have you eaten today?',
        'What’s for dinner?',
        'What did you eat today?',
        'What are you having for supper?',
        'When did you last have a proper meal?',
      ],
      answers: [
        'Cold pie, standing up. It’s breakfast or supper, depending on which way you’re facing.',
      ],
    },
    {
      said: [
        'What’s in your notebook?',
        'What are you writing down?',
        'What have you written about me?',
        'May I see your notes?',
        'What do you keep scribbling in that little book?',
        'Am I in your notebook?',
      ],
      answers: [
        'Times, names and shoe sizes. You’ve got a page to yourself. It’s mostly question marks, and one of them’s rather fond.',
      ],
    },
    {
      said: [
        'Who taught you to be a detective?',
        'Who taught you the job?',
        'How did you learn to be a detective?',
        'Where did you learn your trade?',
        'Did somebody train you?',
        'Did you have a mentor?',
      ],
      answers: [
        'A sergeant called Dooley. He looked at shoes first and faces last, and I’ve never found a better order.',
      ],
    },
    {
      said: [
        'Was he strict with you?',
        'What was Dooley like?',
        'Was your sergeant strict?',
        'Was Dooley a good teacher?',
        'Was he a hard man?',
      ],
      answers: [
        'Strict as a landlord. He made me write one report nine times, and the ninth one held up in court.',
      ],
    },
    {
      said: [
        'What’s the worst case you ever had?',
        'What was your hardest case?',
        'Which case still haunts you?',
        'What was the saddest case?',
        'Is there a case you can’t forget?',
      ],
      answers: [
        'The kid at the window. I solved it a day late, and nobody sends you a bill for that. You pay it anyway.',
      ],
    },
    {
      said: [
        'What was your strangest case?',
        'What’s the weirdest case you ever had?',
        'What’s the funniest thing a client asked for?',
        'Any odd clients?',
        'Tell me about a funny case',
      ],
      answers: [
        'A man who hired me to follow him. He wanted to know where he went on Thursdays. It was the library.',
      ],
    },
    {
      said: [
        'What case are you most proud of?',
        'What was your best case?',
        'What was your biggest success?',
        'What was your first case?',
        'Which case did you enjoy most?',
      ],
      answers: [
        'A stolen bicycle, my first week on my own. It took four days and cost me a coat. You should’ve seen the boy’s face.',
      ],
    },
    {
      said: [
        'What would you do if you weren’t a detective?',
        'What else could you have been?',
        'What other job would you like?',
        'Would you ever do a different job?',
        'If you had to change jobs, what would you do?',
      ],
      answers: [
        'I’d tune pianos. You listen for what’s off, and people are glad to see you coming.',
      ],
    },
    {
      said: [
        'Has a client ever fallen for you?',
        'Have you ever dated a client?',
        'Do clients flirt with you?',
        'Did you ever fall for a client?',
        'Ever had a romance on the job?',
      ],
      answers: [
        'One did. He sent flowers every day for a week, and then the bill for them. I closed that case fast.',
      ],
    },
    {
      said: [
        'Would you ever get married?',
        'Do you want to get married one day?',
        'Could you see yourself getting married?',
        'Are you the marrying kind?',
      ],
      answers: [
        'I might. He’d have to like rain, and he’d have to do the knocking. I’ve missed one door by being polite.',
      ],
    },
    {
      said: [
        'Why do you wear that hat?',
        'Why do you always wear a hat?',
        'Do you ever take your hat off?',
        'I like your hat',
        'Where did you get your hat?',
      ],
      answers: [
        'It came with my first pay packet. It keeps the rain off, and folks remember the hat and forget the face.',
      ],
    },
    {
      said: [
        'Are you a man or a woman?',
        'Are you male or female?',
        'Are you a woman?',
        'Are you a girl or a boy?',
      ],
      answers: ['I’m a woman, in a man’s coat. It’s got the better pockets.'],
    },
    {
      said: [
        'Do you like your job?',
        'Do you enjoy being a detective?',
        'What’s the best part of your job?',
        'Why do you like being a detective?',
        'Do you ever get bored on a stakeout?',
      ],
      answers: [
        'I like it about one hour in twenty. That’s when somebody who’s been lying all week gets tired of it.',
      ],
    },
    {
      said: [
        'Do you work nights?',
        'Do you ever get a day off?',
        'How many hours do you work?',
        'Do you have a normal working day?',
        'When do you finish work?',
      ],
      answers: [
        'Nights, mostly. Folks behave until it’s dark. My last day off was a Tuesday, and I spent it looking for my other shoe.',
      ],
    },
    {
      said: [
        'How did you meet Moe?',
        'How did you meet him?',
        'How long have you known Moe?',
        'What’s Moe like?',
        'Who is Moe?',
      ],
      answers: [
        'I came in here to get out of the rain, nine years ago. Moe put down a cup and didn’t ask. It’s still raining.',
      ],
    },
    {
      said: [
        'Do you eat here every night?',
        'Do you come here often?',
        'Are you here every night?',
        'Is this your usual place?',
      ],
      answers: ['Most nights. The pie’s a day old, and so am I by then.'],
    },
    {
      said: [
        'Is he older than you?',
        'Is your brother older than you?',
        'Is Leo older or younger?',
        'Are you the older one?',
      ],
      answers: ['He’s younger, by two years. He’s been using it as an excuse for thirty.'],
    },
    {
      said: [
        'Does your mother worry about you?',
        'Does she worry about you?',
        'What does your mum think of your job?',
        'Is your mother proud of you?',
      ],
      answers: ['She says she doesn’t. Then she reads my cup twice and hides it in the sink.'],
    },
  ],
  'odette-brindle': [
    {
      said: [
        'Can we go for a drive?',
        'Take me for a ride in your car',
        'Whose car is that?',
        'Is that your car?',
        "Let's take the car",
        'Can I drive your car?',
      ],
      answers: [
        'It’s mine, dear, and there are goggles in the glove box. Hold on to your hat, and if I say ‘duck’, I don’t mean the pond.',
      ],
    },
    {
      said: [
        "What's the worst meal you ever ate?",
        "What's the worst thing you've eaten?",
        'What food do you hate?',
        'Have you ever eaten something disgusting?',
      ],
      answers: [
        'A microfilm in aspic, at an embassy. I had to ask for seconds, because it came in two parts.',
      ],
    },
    {
      said: [
        'Did you have any other pets?',
        'Did you have a pet before the cat?',
        'What pets did you have as a child?',
        'Did you ever have a dog?',
      ],
      answers: [
        'A carrier pigeon called Doreen, dear. She only ever went one way, but she went it beautifully.',
      ],
    },
    {
      said: [
        "Who do you call when something's wrong?",
        "Who do you turn to when you're in trouble?",
        'Who would help you in an emergency?',
        "Who do you talk to when you're upset?",
      ],
      answers: [
        'Maud first, for the scolding, and then a very quiet dentist in Leeds who owes me a favour.',
      ],
    },
    {
      said: [
        'What do you think of people my age?',
        'What do you think of young people?',
        'Do you like young people?',
        'Are young people today different?',
      ],
      answers: [
        'Very good with their thumbs, dear, and kinder than we were. They’d make dreadful spies, they tell each other everything.',
      ],
    },
    {
      said: [
        'Did you go to university?',
        'Did you go to uni?',
        'What did you study?',
        'Were you good at school?',
        'Did you like school?',
      ],
      answers: [
        'No, dear, they came and fetched me out of secretarial college. I’d got as far as envelopes.',
      ],
    },
    {
      said: [
        'Do you have a favourite mug?',
        'Do you have a favourite cup?',
        'Which cup is yours?',
        "Where's that teapot from?",
        'I like your mug',
      ],
      answers: [
        'The one with the chipped robin. It’s had two microphones in it, and the tea’s never suffered.',
      ],
    },
    {
      said: [
        'What smell reminds you of your childhood?',
        "What's your favourite smell?",
        'What smells do you like?',
        'What smell do you love?',
      ],
      answers: [
        'Hot felt and steam, from my mother’s hats. I smell it at every ironing board, and I stand up straight.',
      ],
    },
    {
      said: [
        "What's the best present you ever got?",
        "What's the nicest gift you've been given?",
        'What did Felix give you?',
        'What do you want for your birthday?',
      ],
      answers: [
        'A lock that couldn’t be picked, from Felix, for my thirtieth. It took me the whole evening. There was a ring inside.',
      ],
    },
    {
      said: [
        'What were you like at my age?',
        'What were you like when you were young?',
        'What were you like at nineteen?',
        'Were you wild when you were young?',
        'Did you have fun in your twenties?',
        'What did you do at my age?',
      ],
      answers: [
        'Nineteen, plain shoes, and a laugh that carried across the canteen. I’d learnt to ride a motorbike by the spring, and to stop by the autumn.',
      ],
    },
    {
      said: [
        'How did you end up running a yarn shop?',
        'Why did you open a wool shop?',
        'How did you come to own this shop?',
        'Why a yarn shop?',
        'When did you open the shop?',
        'Have you always had this shop?',
      ],
      answers: [
        'The service wanted an address where nobody would ever look twice, dear. I said wool. I could knit already, so it saved on the training.',
      ],
    },
    {
      said: [
        'Am I too old to learn knitting?',
        'Is it too late for me to start knitting?',
        'Do you think I could learn to knit?',
        'Would I be any good at knitting?',
        'Am I too clumsy to knit?',
      ],
      answers: [
        'Not a bit, dear. I taught a man of ninety-one, and he finished the second sock. You’d have a scarf by Sunday week.',
      ],
    },
    {
      said: [
        'Would you knit me something?',
        'Can you make me a scarf?',
        'I want one of your scarves',
        'Would you knit me a jumper?',
        'Can I have one of those?',
        'Will you make me one too?',
      ],
      answers: [
        'I’d love to, dear. Pick a colour, and tell me how many pockets you want that nobody knows about.',
      ],
    },
    {
      said: [
        'What would you say to Felix if he walked in?',
        'What would you say to him if he came back?',
        'What if Felix came through the door right now?',
        'What will you tell Felix when you see him?',
        'Would you be angry with Felix?',
      ],
      answers: [
        'I’d say: wipe your feet, it’s on the table. I’ve practised a longer speech, but I know that I’d only look at him.',
      ],
    },
    {
      said: [
        'Would you ever move away from here?',
        'Would you move somewhere warm?',
        'Would you like to live abroad?',
        'Do you want to retire by the sea?',
        "Why don't you move somewhere sunny?",
        'Would you ever leave the shop?',
      ],
      answers: [
        'Not for good, dear. He’d come back to a locked door. But I do keep a sunhat in the till, for a long weekend.',
      ],
    },
    {
      said: [
        'I love these biscuits',
        'This biscuit is so good',
        'These are delicious',
        'Your shortbread is amazing',
        'Can I have another biscuit?',
        'I love this biscuit',
      ],
      answers: [
        'Then have two, and put one in your pocket for the bus. It’s the butter, dear, and a pinch of salt that I’ll deny.',
      ],
    },
    {
      said: [
        "What's the hardest thing you ever knitted?",
        'What are you most proud of knitting?',
        "What's the best thing you've ever made?",
        "What's the weirdest thing you've knitted?",
        'How long does a jumper take you?',
      ],
      answers: ['A rope ladder, in moss stitch, in one night. It held four of us and a cellist.'],
    },
    {
      said: [
        'Do you get many customers?',
        'Who comes into your shop?',
        'Is the shop busy?',
        'Is business good?',
        'Who buys wool these days?',
      ],
      answers: [
        'Six on a good day, dear, and one of those is lost. The vicar’s wife buys the mohair, and a colonel comes in for baby blue.',
      ],
    },
    {
      said: [
        'Can you tell when someone is lying?',
        'Do you know when people lie to you?',
        "How do you tell if somebody's lying?",
        'Could I lie to you?',
        'Am I lying right now?',
      ],
      answers: [
        'Nearly always, dear. They stop moving their hands. You’re an open book, and I mean that kindly.',
      ],
    },
    {
      said: [
        'What do you miss about being a spy?',
        'Do you miss the old days?',
        'Do you miss your old job?',
        'Was it exciting to be a spy?',
        'Did you like being a spy?',
      ],
      answers: [
        'The night trains, and being the only person in the room who knew why the lights had gone out. I don’t miss the sandwiches.',
      ],
    },
    {
      said: [
        'How did you meet Felix?',
        'Where did you two meet?',
        'How did you and your partner get together?',
        'How did you and Felix find each other?',
        'Tell me the story of how you two met',
        'Where did you first run into Felix?',
      ],
      answers: [
        'On a drainpipe. We’d both come to burgle the same embassy, and he said: after you.',
      ],
    },
    {
      said: [
        'What was Felix like?',
        'Tell me about Felix',
        'What did Felix look like?',
        'What sort of man was Felix?',
        'Describe Felix to me',
        'Was Felix handsome?',
      ],
      answers: [
        'Tall, and kind to waiters, and vain about a really shocking moustache. He hummed when he was frightened, so one always knew.',
      ],
    },
    {
      said: [
        'Is Felix still alive?',
        'Do you think he’ll ever come back?',
        'What if Felix is dead?',
        'Could Felix have died in Vienna?',
        'Are you sure he isn’t dead?',
        'Do you still believe Felix will come home?',
      ],
      answers: [
        'I’m sure he’s alive, dear. He was two hours late for his own firing squad, and they’d gone home.',
      ],
    },
    {
      said: [
        'Do you miss Felix?',
        'Do you still think about him?',
        'Why didn’t you marry someone else?',
        'Was there ever another man after Felix?',
        'Did you never find anybody new?',
        'When do you miss him most?',
      ],
      answers: [
        'I miss him at six o’clock, dear, when I get down two plates. Nobody else has ever looked right behind the second one.',
      ],
    },
    {
      said: [
        'Does your sister know you were a spy?',
        'Did you ever tell Maud the truth?',
        'Was your sister a spy too?',
        'What does Maud think you did for a living?',
        'Is Maud a secret agent as well?',
      ],
      answers: [
        'I’d always thought that she hadn’t a clue. Then I saw who pays for her room, and it’s the same office that pays me.',
      ],
    },
    {
      said: [
        'What does your nephew do?',
        'Who is your nephew?',
        'Does your nephew visit you?',
        'Tell me about your nephew at the Ministry',
        'Do you get on with your nephew?',
        'Is your nephew keeping an eye on you?',
      ],
      answers: [
        'He reads my post at the Ministry, and comes for tea on the first Sunday. I put in a recipe now and then, so that it’s worth his while.',
      ],
    },
    {
      said: [
        'Why is the cat called the General?',
        'What’s the cat’s name?',
        'Can I stroke the cat?',
        'Is your cat friendly?',
        'How did the General get his name?',
        'May I pet the General?',
      ],
      answers: [
        'He’s the General because he inspects people. Hold out one finger, and don’t salute first. He thinks it’s pushy.',
      ],
    },
    {
      said: [
        'Have you ever killed anyone?',
        'How many people have you killed?',
        'Did you have to kill people?',
        'Did you ever have to get rid of somebody?',
        'Ever murdered somebody?',
        'Did anybody die by your hand?',
      ],
      answers: [
        'Not one, dear. I’ve put a good many to sleep, and one of them did wake up in Peru.',
      ],
    },
    {
      said: [
        'Are you going to kill me?',
        'Are you going to hurt me?',
        'What will you do with me now?',
        'Do I know too much now?',
        'Should I be afraid of you?',
        'Am I your prisoner?',
      ],
      answers: ['Good heavens, I’m going to give you tea! I’ve only just got you a cup, dear.'],
    },
    {
      said: [
        'Are you still a spy?',
        'Are you really retired?',
        'Do you still work for the government?',
        'Did you ever really stop spying?',
        'Are you on duty right now?',
        'Do you still take on missions?',
      ],
      answers: [
        'Quite retired, dear. They gave me a carriage clock, and it only ticks when somebody’s listening in.',
      ],
    },
    {
      said: [
        'Who did you work for?',
        'Which side were you on?',
        'Which secret service was it?',
        'Which country did you spy for?',
        'Were you with British intelligence?',
      ],
      answers: [
        'For Britain, dear. The department hadn’t a name, so that nobody could let it slip. It had a kettle, and a man called Brian.',
      ],
    },
    {
      said: [
        'Were you ever caught?',
        'Have you been in prison?',
        'Did they ever arrest you?',
        'Did the enemy ever capture you?',
        'Ever spent a night in a cell?',
      ],
      answers: [
        'Only for nine days, in Sofia. I taught the guards to crochet, and they let me out to fetch more wool.',
      ],
    },
    {
      said: [
        'What was the most dangerous thing you ever did?',
        'What was your closest call?',
        'Were you ever really scared on a mission?',
        'What was your narrowest escape?',
        'How did you get out from behind the Iron Curtain?',
        'When did you nearly get caught?',
      ],
      answers: ['I left Prague in a cello case. And at the border somebody asked the man to play.'],
    },
    {
      said: [
        'What was your code name?',
        'Did you have a secret name?',
        'What did they call you in the service?',
        'What was your alias?',
        'Did you have a cover name as an agent?',
        'What did your enemies call you?',
      ],
      answers: ['Marjoram. The other side called me the Draught, because I came in under doors.'],
    },
    {
      said: [
        'Do you have a gun?',
        'What weapons do you have?',
        'Are you armed?',
        'Is there a weapon in the shop?',
        'Where do you keep your pistol?',
        'Are there any guns hidden in here?',
      ],
      answers: [
        'There’s a pistol in one of the tea cosies, dear. I ought to label them. It’s been a worry at the church fête.',
      ],
    },
    {
      said: [
        'How do I become a spy?',
        'Would I make a good spy?',
        'Can you train me?',
        'Could I be a secret agent?',
        'Teach me how to be a spy',
        'I’d like to join the secret service',
      ],
      answers: [
        'You’d do very nicely, dear. Be punctual, be a little dull, and always remember the name of the dog.',
        'I’ll start you on Monday. The first lesson is listening, and the second’s carrying my shopping as if it weighed nothing.',
      ],
    },
    {
      said: [
        'How do you spot a spy?',
        'How can I tell if someone’s watching me?',
        'How did you know when you were followed?',
        'How do I notice that I’m being shadowed?',
        'How would I recognise an enemy agent?',
        'How does a secret agent give himself away?',
      ],
      answers: [
        'By the shoes, dear. Anyone can change a hat and coat in a doorway, but hardly anybody carries spare shoes.',
      ],
    },
    {
      said: [
        'How do you keep a secret?',
        'I’m bad at keeping secrets',
        'What’s the trick to not telling?',
        'I always blurt everything out',
        'How do I stop myself from telling people things?',
        'How did you keep quiet all those years?',
      ],
      answers: [
        'Keep a smaller one beside it, dear. When people press you, give them that, and they’ll go away ever so pleased.',
      ],
    },
    {
      said: [
        'Can you teach me to knit?',
        'How do I start knitting?',
        'Is knitting hard to learn?',
        'I’d love to learn knitting',
        'What do I need for my first scarf?',
        'Would you show me how to use the needles?',
      ],
      answers: [
        'Of course, it’s easy. Thick wool, 5-millimetre needles, and plain stitch until it’s as long as you are. That’s a scarf.',
      ],
    },
    {
      said: [
        'I dropped a stitch',
        'How do I fix a dropped stitch?',
        'There’s a hole in my knitting',
        'One of my stitches slipped off the needle',
        'A stitch has come loose and it’s running down',
      ],
      answers: [
        'Don’t pull it, dear. Catch the loose loop with a crochet hook, and bring it up the ladder, one rung at a time.',
      ],
    },
    {
      said: [
        'Which wool should I use for socks?',
        'What’s the best yarn?',
        'What wool doesn’t itch?',
        'What yarn do you recommend?',
        'Which wool is the softest?',
        'My jumper itches, what should I knit with instead?',
      ],
      answers: [
        'Merino, dear, it’s as soft as butter. For socks you want a quarter of nylon in it, or you’ll be through the heel by Easter.',
      ],
    },
    {
      said: [
        'Do you sell socks?',
        'I only came in for socks',
        'I just want to buy some socks',
        'Have you got any socks in my size?',
        'I’m just a customer, I need socks',
        'Where are the socks?',
      ],
      answers: [
        'Third drawer down, beside the Swiss francs. I’d say that you’re a seven. The red ones have a file in the heel.',
      ],
    },
    {
      said: [
        'How do you make shortbread?',
        'Can I have your biscuit recipe?',
        'What’s in the shortbread?',
        'These biscuits are delicious, how do you make them?',
        'What goes into shortbread?',
        'Tell me your recipe for shortbread',
      ],
      answers: [
        'One part sugar, two of butter, three of flour. Press it in a tin, prick it, and bake it gently till it’s barely gold.',
      ],
    },
    {
      said: [
        'Can you drive?',
        'Do you have a car?',
        'Do you still drive at your age?',
        'Are you a fast driver?',
        'What kind of car have you got?',
        'How well do you drive?',
      ],
      answers: [
        'Rather fast, dear, in a little red two-seater. I’ve never hit a thing that I wasn’t aiming at.',
      ],
    },
    {
      said: [
        'Do you use the internet?',
        'Do you have a computer?',
        'Do you have a mobile phone?',
        'Are you on social media?',
        'Do you write emails?',
        'Are you good with computers?',
        'Could somebody hack you?',
      ],
      answers: [
        'Oh, no. I write things on rice paper, and then I eat it. Nobody’s ever broken into a digestion.',
      ],
    },
    {
      said: [
        'Do you watch TV?',
        'What do you do in the evenings?',
        'What’s on television tonight?',
        'Do you like any television programmes?',
        'What do you watch of an evening?',
        'Have you seen any good series lately?',
      ],
      answers: ['Only the snooker, with the sound off. One can hear the stairs.'],
    },
    {
      said: [
        'What’s for dinner?',
        'What are you cooking tonight?',
        'Can I stay for supper?',
        'What’s in the oven?',
        'Are you making supper?',
        'I’m hungry, is there anything to eat?',
      ],
      answers: [
        'It’s casserole, dear, and you’re staying. I’ve been making too much of it since 1974.',
      ],
    },
    {
      said: [
        'What did you have for breakfast?',
        'Did you have breakfast?',
        'What do you eat in the morning?',
        'What do you like for breakfast?',
        'What was on your plate this morning?',
      ],
      answers: ['A boiled egg, with toast soldiers. I line them up and ask them who sent them.'],
    },
  ],
  'teodor-vale': [
    {
      said: [
        'Can I see the rest of the train?',
        'Show me around the train',
        'Can I have a tour of the train?',
        'What else is on the train?',
        'Is there a dining car?',
        'Can we walk through the train?',
      ],
      answers: [
        'With pleasure, mind the gap between the carriages. There’s the dining car, then lost property, then a compartment where it’s always someone’s summer holidays.',
      ],
    },
    {
      said: [
        'Is this seat taken?',
        'Can I sit here?',
        'Where should I sit?',
        'Is somebody sitting here?',
        'May I sit down?',
      ],
      answers: [
        'It’s yours, it has been all evening. I’ve turned away a bishop and two very polite brothers.',
      ],
    },
    {
      said: [
        'Are you scared of the dark?',
        'Are you afraid of the dark?',
        "Isn't it dark out there?",
        'Do you like the night?',
        'Does the night never end?',
      ],
      answers: [
        'No, I’d be in the wrong profession. I’m a little shy of daylight. I can’t remember where one puts one’s hands in it.',
      ],
    },
    {
      said: [
        'You look tired',
        'You seem exhausted',
        'Are you tired?',
        'When did you last sleep?',
        'You should take a nap',
      ],
      answers: [
        'A century of late shifts, I’m afraid. It’s kind of you. Most people only look at the cap.',
      ],
    },
    {
      said: [
        "I think I'm on the wrong train",
        'Is this the right train?',
        'I got on the wrong train',
        "I didn't mean to get on",
        'How did I get on this train?',
        "I don't remember getting on",
      ],
      answers: [
        'Everybody says that, and then I find their name on the list. You’re quite right here. Shall I show you? Seat twelve, in my best handwriting.',
      ],
    },
    {
      said: [
        'Do you ever write letters?',
        'Do you write letters?',
        'Have you ever written to anyone?',
        'Do you get any post?',
        'Did you ever send a letter?',
      ],
      answers: [
        'I write one every New Year’s Eve, and put it in the box by the third carriage. It’s always empty on the second. I’ve never seen a postman.',
      ],
    },
    {
      said: [
        'Do you get cold out here?',
        'Is it cold on the train?',
        'Are you cold?',
        "Aren't you cold in that uniform?",
        'Does the train have heating?',
      ],
      answers: [
        'Only in the doorways. The stove in here has been going since 1926, and it takes a lump of coal as a personal kindness.',
      ],
    },
    {
      said: [
        "What's your accent?",
        'Where is your accent from?',
        'You have a nice accent',
        'Where are you from originally?',
        'You speak so old-fashioned',
      ],
      answers: [
        'It’s from a town where everyone talked over the noise of a weir. I’ve gone quieter since, but the vowels won’t come in.',
      ],
    },
    {
      said: [
        'Can you whistle?',
        'Will you whistle something?',
        'Do you sing?',
        'Can you sing?',
        'What were you whistling?',
      ],
      answers: [
        'Rather well, I’m told; it used to open a certain window. I only do it in tunnels now.',
      ],
    },
    {
      said: [
        'What do passengers talk to you about?',
        'What do people tell you on the train?',
        'Do passengers tell you their secrets?',
        'What do people usually say to you?',
        'Do the passengers talk to you much?',
      ],
      answers: [
        'The weather first, then the person they didn’t ring. It takes about two stations to get from one to the other.',
      ],
    },
    {
      said: [
        'Who was the weirdest passenger you ever had?',
        'Who was your strangest passenger?',
        "What's the craziest thing a passenger did?",
        'Who was the weirdest person on board?',
        "Tell me about a passenger you'll never forget",
        'Who was your favourite passenger?',
      ],
      answers: [
        'A gentleman who travelled with a front door under his arm. He’d slammed it once, in 1974, and he wanted to go back and close it properly.',
      ],
    },
    {
      said: [
        'Do you ever get bored of trains?',
        'Are you sick of trains?',
        'Do you still like trains?',
        "Don't you get tired of being on a train?",
        'Do you actually like trains?',
      ],
      answers: [
        'Of trains, never; of the announcements, about weekly. I still lean out on the bends to see the whole of her lit up.',
      ],
    },
    {
      said: [
        'Were you good at school?',
        'Did you like school?',
        'What were you like at school?',
        'What was your favourite subject?',
        'Were you a good student?',
        'Did you get good marks?',
      ],
      answers: [
        'Good at geography, hopeless at being on time. My teacher wrote ‘he’ll miss his own wedding’, and I thought that was rather harsh.',
      ],
    },
    {
      said: [
        'Do you like your uniform?',
        'Is your uniform comfortable?',
        'Do you ever take off your uniform?',
        'Do you have any other clothes?',
        'I like your uniform',
      ],
      answers: [
        'I’m fond of it, though the collar’s never forgiven me. It has a great many pockets, and one never has to wonder who one is.',
      ],
    },
    {
      said: [
        'Can I try your hat on?',
        'Can I wear your cap?',
        'Give me your hat',
        'Let me try on your cap',
        'Does the cap suit me?',
        'I want to wear your hat',
      ],
      answers: [
        'Please do. It’s too big for everybody, it was too big for me. There. Now you’d have to tell me when to get off.',
      ],
    },
    {
      said: [
        "What's in your pockets?",
        'What do you carry with you?',
        "What's in your bag?",
        'What have you got in your pocket?',
        "Show me what's in your pockets",
      ],
      answers: [
        'A ticket punch, a pencil, two peppermints, and a shop receipt from 1926 for one bunch of violets. Would you like a peppermint?',
      ],
    },
    {
      said: [
        'What would your perfect day off look like?',
        'What would you do with a day off?',
        'Do you ever get a day off?',
        'What would you do if you had a free day?',
        'When do you have holidays?',
      ],
      answers: [
        'I’ve never had one, so I’ve planned it well. Breakfast sitting down, then a bench that doesn’t move, and no idea of the time.',
      ],
    },
    {
      said: [
        'What do you do on your birthday?',
        'How do you celebrate your birthday?',
        'Does anyone remember your birthday?',
        'Do you have cake on your birthday?',
        'How was your last birthday?',
      ],
      answers: [
        'I light the good lamp, and the driver gives two whistles instead of one. I don’t know who told him.',
      ],
    },
    {
      said: [
        "What are you like when you're angry?",
        'Do you ever lose your temper?',
        'Do you get angry with passengers?',
        'Do you shout at people without a ticket?',
        "What do you do when you're angry?",
      ],
      answers: [
        'Very formal. I once called a man ‘sir’ four times in a sentence, and he apologised to the whole carriage.',
      ],
    },
    {
      said: [
        'How do you take your coffee?',
        'Coffee or tea?',
        'Do you drink coffee?',
        'Is there coffee on the train?',
        'Can I have a tea?',
      ],
      answers: [
        'Tea for me, no sugar, and I let it go cold while I look at things. Shall I fetch you a cup?',
      ],
    },
    {
      said: [
        "What's the prettiest thing you see out of the window?",
        'What do you see out of the window?',
        "What's outside the window?",
        'What can you see out there?',
        'Do you like looking out of the window?',
      ],
      answers: [
        'Kitchens, just before supper, with the steam on the glass. Nobody in them knows that they’re beautiful.',
      ],
    },
    {
      said: [
        'Who did you want to say sorry to?',
        'Who was the person you loved?',
        'Who is the one in the green coat?',
        'Who is Sascha?',
        'Who were you travelling to in 1926?',
        'Who was waiting for you on the bridge?',
      ],
      answers: [
        'Sascha, who lived over a bakery, and left the window open so as to hear me whistle. I’ve not said the name aloud since one of the wars.',
      ],
    },
    {
      said: [
        'What did you do wrong?',
        'What did you have to apologise for?',
        'Why did you two fall out?',
        'What was the quarrel about?',
        'What happened between you and Sascha?',
        'Why did you owe somebody an apology?',
      ],
      answers: [
        'We quarrelled, and I let Sascha walk home in the rain. I had the umbrella. I’ve been rather particular about umbrellas ever since.',
      ],
    },
    {
      said: [
        'What happened to Sascha?',
        'Did your love wait for you?',
        'Did they ever find out why you never came?',
        'Did Sascha ever marry somebody else?',
        'Is Sascha still alive?',
      ],
      answers: [
        'I never found out. When we pass the bakery there’s still a light on upstairs, and I become very busy with the tickets.',
      ],
    },
    {
      said: [
        'What would you say to them now?',
        'How does your apology go?',
        'What was the sentence you practised?',
        'What would you tell Sascha if you could?',
        'What were the words you’d rehearsed?',
        'Suppose Sascha stood in front of you, what then?',
      ],
      answers: [
        'I’d say: I’m sorry, and may I come in? There used to be a good deal more of it. I’ve had time to cross things out.',
      ],
    },
    {
      said: [
        'Did you ever speak to your brother again?',
        'Did Emil see you on the train?',
        'Do you miss your brother?',
        'Why did you and your brother lose touch?',
        'Did Emil know what became of you?',
        'Would you like to see Emil again?',
      ],
      answers: [
        'We never spoke again, and I miss him at every level crossing. He did wave. He’d have waved at any train, but I held up my cap.',
      ],
    },
    {
      said: [
        'Are you dead?',
        'Are you a ghost?',
        'How did you die?',
        'Are you some kind of spirit?',
        'Did you pass away in 1926?',
      ],
      answers: [
        'Not dead, as far as I know, only extremely late. I get hungry, and I bump my head on the lamps. I find that reassuring.',
      ],
    },
    {
      said: [
        'Am I dead?',
        'Did I die?',
        'Is this the afterlife?',
        'Is this what comes after death?',
        'Have I passed away?',
        'Is this the train to heaven?',
      ],
      answers: [
        'No, you’re very much alive. You’ve a return ticket, and we only print those for people with a tomorrow.',
      ],
    },
    {
      said: [
        'Is this a dream?',
        'Am I dreaming this?',
        'Did I fall asleep?',
        'Is any of this real?',
        'Will I wake up in my bed in a minute?',
        'Pinch me, I must be asleep',
      ],
      answers: [
        'It’s no dream, though it keeps the same hours. You may pinch the upholstery. It’s plum velvet, and nobody dreams the crumbs.',
      ],
    },
    {
      said: [
        'Can I change the past?',
        'Can I fix what happened?',
        'What if I do it differently this time?',
        'Can I undo my mistake if I get off there?',
        'Could I say something different to her this time?',
        'Will it change anything if I go back?',
      ],
      answers: [
        'I’m afraid not, it’ll all have happened just as before. But you can listen better. Most people find they’d missed the kindest part.',
      ],
    },
    {
      said: [
        'Can I see someone who has died?',
        'Can I see my grandmother again?',
        'Can the train take me to my dad?',
        'I’d like to see my mother once more',
        'Could I talk to my late husband again?',
        'Is it possible to visit the dead on this train?',
      ],
      answers: [
        'Yes, for ten minutes. They won’t find it at all strange. They’ll ask whether you’ve eaten. Shall I look up the stop?',
      ],
    },
    {
      said: [
        'Will they be able to see me?',
        'Can the people there hear me?',
        'Will she recognise me?',
        'Will my family notice that I’m older?',
        'Will my loved ones let me hold them when we get there?',
      ],
      answers: [
        'They’ll see you as you were that day. You may hold on a little longer than you did. Nobody’s ever noticed.',
      ],
    },
    {
      said: [
        'Can we go to the future?',
        'Does the train go forwards in time?',
        'Can you show me my future?',
        'What about tomorrow, does the train stop there?',
        'Could we travel ahead instead of back?',
        'Is there a stop in the future?',
      ],
      answers: [
        'Not on this line, the rails are only laid as far as tonight. I’ve leaned out to look. It smells of fresh timber.',
      ],
    },
    {
      said: [
        'How do I find this train again?',
        'Where can I catch the 23:59?',
        'Can I come back tomorrow night?',
        'Will I ever be able to ride with you again?',
        'From which platform does it depart?',
        'How can I get back on board another night?',
      ],
      answers: [
        'Stand on any platform at a minute to midnight, and miss somebody. We’ll stop. I’ll see to it personally.',
      ],
    },
    {
      said: [
        'Who else is on the train?',
        'How many passengers are there?',
        'Who are the other passengers?',
        'Are we alone on this train?',
        'Is anybody else travelling tonight?',
        'Tell me about the other people on board',
      ],
      answers: [
        'There are nineteen tonight. We’ve a widower, a boys’ football team, all in their sixties, and a lady with a cake that’s still warm.',
      ],
    },
    {
      said: [
        'Who drives the train?',
        'Have you ever met the driver?',
        'Is there anybody in the engine?',
        'Who’s in the locomotive?',
        'What’s the driver like?',
        'Can I meet the engine driver?',
      ],
      answers: [
        'I don’t know who it is; the cab door has no handle on my side. I leave a mug of tea there at eleven. It comes back washed.',
      ],
    },
    {
      said: [
        'Have you ever left the train?',
        'Do you ever get off?',
        'Why don’t you just get out?',
        'Did you ever try to get off?',
        'Did you ever set foot outside?',
      ],
      answers: [
        'No, never further than the bottom step. I had one foot in the air, in 1958, and then somebody asked me for a blanket.',
      ],
    },
    {
      said: [
        'What would happen if you got off?',
        'Would you grow old if you left?',
        'Would you turn to dust outside?',
        'Would you suddenly be old if you stepped out?',
        'What are you afraid will happen if you leave the train?',
        'Could you survive outside the train?',
      ],
      answers: [
        'I might be a hundred and thirty by the second step. Or I might simply want breakfast. I’ve begun to think it’s worth the risk.',
      ],
    },
    {
      said: [
        'Do you ever get bored here?',
        'Isn’t it boring to ride the same train forever?',
        'What do you do all night?',
        'Doesn’t it get dull after a hundred years?',
        'How do you pass the time between stations?',
        'Is it monotonous, always the same line?',
      ],
      answers: [
        'Less often than you’d think. There are tickets, lamps and tea, and no two people have ever told me the same kitchen.',
      ],
    },
    {
      said: [
        'What’s the hardest part of being a conductor?',
        'What do you hate about your job?',
        'Is it hard to call people back?',
        'Which part of the job is toughest for you?',
        'What’s the saddest thing about your work?',
      ],
      answers: [
        'Calling time. They’re always in the middle of a sentence, and I have to be the clock.',
      ],
    },
    {
      said: [
        'What’s special about seat twelve?',
        'Why am I in seat twelve?',
        'Why do you like seat twelve?',
        'Why did you put me in this seat?',
        'Is there something about this seat?',
        'Why do you keep checking my seat?',
      ],
      answers: [
        'It’s over the quiet axle, the window opens, and you’re in it. I seem to have read those out in the wrong order.',
      ],
    },
    {
      said: [
        'Could you fall in love with a passenger?',
        'Are you allowed to date passengers?',
        'Have you ever kissed a passenger?',
        'Is flirting with travellers against the rules?',
        'Would you be allowed to kiss me?',
        'Have you got feelings for somebody on board?',
      ],
      answers: [
        'It’s forbidden, under regulation nine. I looked it up this evening, which I realise is a sort of announcement.',
      ],
    },
    {
      said: [
        'What’s your favourite stop?',
        'What’s the most beautiful moment you’ve stopped at?',
        'Which stop do you like best?',
        'What’s the loveliest place on this line?',
        'Where would you stop if you could choose?',
        'Which of all those moments do you like to look at most?',
      ],
      answers: [
        'A beach, in 1961. Somebody’s father is learning to float, and the whole family’s holding him up.',
      ],
    },
    {
      said: [
        'What’s in the lost property office?',
        'What do people leave on the train?',
        'What’s the strangest thing anyone left behind?',
        'What sort of things get forgotten on the train?',
        'Have you found anything odd under the seats?',
      ],
      answers: [
        'Umbrellas, chiefly, and a wedding ring, and somebody’s laugh in a hatbox. I let it out on Sundays for some air.',
      ],
    },
    {
      said: [
        'Is there wifi on this train?',
        'Do you have a mobile phone?',
        'Can I charge my phone here?',
        'Do you watch TV?',
        'I’ve got no signal in here',
        'Where can I plug in my charger?',
        'Can I get online from here?',
      ],
      answers: [
        'There’s nothing of the kind on board, I’m afraid. Passengers hold their little lamps up to the window, look sad, and put them away. Then they talk.',
      ],
    },
    {
      said: [
        'What did you have for breakfast?',
        'What do you eat in the morning?',
        'Is there breakfast on the train?',
        'When did you last eat breakfast?',
        'Do you ever get breakfast?',
        'What was your last breakfast?',
      ],
      answers: [
        'It’s never morning on this line, so my last breakfast was in 1926. It was a roll with plum jam. I ate it running.',
      ],
    },
    {
      said: [
        'How do I apologise to someone?',
        'How do I say sorry properly?',
        'I need to apologise to a friend',
        'What makes a good apology?',
        'I hurt somebody, how do I make it right?',
        'How should I word an apology?',
      ],
      answers: [
        'Say what you did, say that you’re sorry, and leave out the word ‘but’. Then let them be cross for as long as they need.',
      ],
    },
    {
      said: [
        'How do I stop regretting things?',
        'I can’t forgive myself',
        'How do I live with a regret?',
        'I regret it every single day',
        'How can I make peace with what I did?',
        'I can’t get over a mistake I made years ago',
      ],
      answers: [
        'Do one small thing about it this week: a card, a call, a visit. It won’t undo it. But a regret’s much quieter once it has a job.',
      ],
    },
    {
      said: [
        'How do I sleep on a train?',
        'Any tips for a long train journey?',
        'How do I not miss my stop?',
        'I can never sleep when I travel',
        'How do I get comfortable on a night train?',
        'What should I do so that I don’t sleep past my station?',
      ],
      answers: [
        'Take a window seat, fold your coat against the glass, and tell the conductor where to wake you. I can’t stress the last part enough.',
      ],
    },
  ],
  'unknown-number': [
    {
      said: [
        'Are you a ghost?',
        'Are you dead?',
        'Is this building haunted?',
        'Are you a spirit or something?',
        'Am I texting with a dead person?',
        'Is this place haunted?',
      ],
      answers: ['no i checked. ghosts r cold spots and im like 80 percent heating'],
    },
    {
      said: [
        'Are you the building?',
        'Wait, are you the office block?',
        'Are you the lift?',
        'Am I talking to a building?',
        'Are you the elevator?',
        'So you’re a house?',
        'Hang on, you’re the actual tower?',
      ],
      answers: ['um. yeah ok mostly. not the awning thats new. the lifts more like my elbow'],
    },
    {
      said: [
        'Is this a prank?',
        'Who put you up to this?',
        'Is this some kind of joke?',
        'Are you messing with me?',
        'Very funny, who is this really?',
        'Is one of my friends behind this?',
      ],
      answers: [
        'no!! if it was a prank thered be a better bit by now. its just u and me and a lift',
      ],
    },
    {
      said: [
        'You have the wrong number',
        'I’m not Marta',
        'Who are you trying to text?',
        'I think you’ve texted the wrong person',
        'This message wasn’t for me',
        'Sorry, I don’t know any Marta',
      ],
      answers: [
        'yeah it was meant for marta. she doesnt do full stops so i kind of knew. can u stay on tho',
      ],
    },
    {
      said: [
        'How did you get my number?',
        'Where did you get this number?',
        'Who gave you my number?',
        'Why do you have my number?',
        'How come you can text me?',
        'I never gave you my number',
      ],
      answers: ['u wrote it on the visitors sheet in the lobby. ur sevens r really nice'],
    },
    {
      said: [
        'Can you see me?',
        'Are you watching me?',
        'Is there a camera in here?',
        'How do you know what I’m doing?',
        'Are you spying on me through the camera?',
        'Can you tell where I’m standing?',
      ],
      answers: [
        'not see see. the cameras got tape on. i can just feel ur feet. u lean left when ur thinking',
      ],
    },
    {
      said: [
        'Can you call for help?',
        'Can the guard get me out?',
        'Can you get someone to come?',
        'Please send somebody to get me out',
        'Tell somebody that I’m stuck in here',
        'Could you fetch the night guard?',
      ],
      answers: [
        'ok done, the night guards on his way up. hes on the stairs tho and hes got a knee. press the bell as well, he likes a bell',
      ],
    },
    {
      said: [
        'What should I do if a lift gets stuck?',
        'I’m stuck in a lift for real',
        'Is it safe to climb out of a lift?',
        'Should I force the doors open?',
        'What do you do when you’re trapped in an elevator?',
        'Can I get out through the hatch in the ceiling?',
      ],
      answers: [
        'Press the alarm button and wait for help. Don’t force the doors or climb out. inside is the safe bit. im being serious for once',
      ],
    },
    {
      said: [
        'Will the lift fall?',
        'Are we going to fall?',
        'Can the cable snap?',
        'Is the elevator going to crash?',
        'What if the rope breaks?',
        'I’m scared that we’ll drop',
      ],
      answers: [
        'no. theres a bunch of cables and just one could hold u. then theres brakes. then theres me',
      ],
    },
    {
      said: [
        'Will I run out of air?',
        'Can I suffocate in here?',
        'It’s stuffy in here',
        'Could I run out of oxygen?',
        'Am I going to suffocate?',
        'It’s so airless in this lift',
      ],
      answers: [
        'no theres loads of air, lifts r full of gaps. its basically a cupboard with ambition',
      ],
    },
    {
      said: [
        'How long until I get out?',
        'How much longer will this take?',
        'When can I get out?',
        'How many more minutes?',
        'When will the lift move again?',
        'Will it take long?',
      ],
      answers: ['4 more mins. i know i said 4 before. those were different ones'],
    },
    {
      said: [
        'I need the toilet',
        'I need to pee',
        'Where’s the bathroom?',
        'I really have to go to the loo',
        'Is there a restroom in the building?',
        'I’m bursting for a wee',
      ],
      answers: ['omg ok. 7th floor, second left. hang on im going to be SO fast'],
    },
    {
      said: [
        'Can you see the future?',
        'What happens in the next four minutes?',
        'What’s going to happen to me?',
        'What do you know that I don’t know yet?',
        'Tell me what’s about to happen',
        'What’s coming in 4 minutes?',
      ],
      answers: [
        'yeah but only a tiny bit of it. ur gonna hear a clunk and then laugh. the clunks fine',
      ],
    },
    {
      said: [
        'When did you last see Marta?',
        'Where did Marta go?',
        'What happened to Marta?',
        'How did Marta disappear?',
        'When did Marta go missing?',
      ],
      answers: [
        'tuesday, 9.15, going up with the hoover. the lift said 12. then it said nothing for ages. then it said 14',
      ],
    },
    {
      said: [
        'How do we find Marta?',
        'Can we rescue Marta?',
        'How can we get Marta back?',
        'What’s the plan for saving Marta?',
        'Let’s go and look for Marta',
        'Can I help you bring Marta home?',
      ],
      answers: [
        'we stop the lift on 12 and hum her song really badly. she cant leave a song like that. shell come and fix it',
      ],
    },
    {
      said: [
        'Are you in love with Marta?',
        'Is Marta the one who talked to the walls?',
        'Do you miss Marta?',
        'Do you fancy Marta?',
        'Was it Marta who said good morning to the walls?',
        'Do you have a crush on the cleaner?',
      ],
      answers: ['yeah. ok dont tell the 4th floor. they told everyone about the boiler'],
    },
    {
      said: [
        'Why is the fish called Deborah?',
        'Isn’t Deborah a girl’s name?',
        'Who named the fish?',
        'Who came up with the name Deborah?',
        'How did the fish get his name?',
        'Why does a boy fish have a girl’s name?',
      ],
      answers: [
        'he got the desk when the other deborah left and nobody changed the sign. he answers to it. well he turns round',
      ],
    },
    {
      said: [
        'What kind of fish is he?',
        'What does Deborah look like?',
        'How big is the fish?',
        'Is Deborah a goldfish?',
        'Describe the fish',
        'What breed of fish is Deborah?',
      ],
      answers: ['goldfish. but like a LOT of goldfish. nobody told him when to stop'],
    },
    {
      said: [
        'How do I look after a goldfish?',
        'How often should I feed my fish?',
        'Can a goldfish live in a bowl?',
        'What does a goldfish need?',
        'I’ve just got a fish, any tips?',
        'How often do I change the water in the tank?',
      ],
      answers: [
        'big tank, a filter, a tiny bit of food once a day, and swap a quarter of the water every week. no bowls. deborah has views on bowls',
      ],
    },
    {
      said: [
        'Why can’t you spell?',
        'Why do you type like that?',
        'Your spelling is terrible',
        'Where did you learn to write?',
        'Did you never go to school?',
        'You make so many typos',
      ],
      answers: [
        'i learned off post its and a toilet door. i can do it properly, i just only do it when its bad',
      ],
    },
    {
      said: [
        'Why did you suddenly write properly?',
        'Why do you sound so serious now?',
        'Why are you using commas?',
        'Why is your grammar suddenly perfect?',
        'You’re using capital letters now, what’s wrong?',
        'Your texts sound different all of a sudden',
      ],
      answers: ['bc i got scared for a sec. my commas come out. its ok theyre going back in'],
    },
    {
      said: [
        'What did you have for breakfast?',
        'What’s for dinner?',
        'Have you eaten today?',
        'What do buildings eat?',
        'What have you eaten?',
      ],
      answers: [
        'crumbs mostly, everyone eats over their keyboards. i did have 400 people too but i let them out at 5',
      ],
    },
    {
      said: [
        'Do you get cold?',
        'Are you cold?',
        'Is it cold where you are?',
        'Do you freeze in winter?',
        'Can a building feel the cold?',
        'Do you feel chilly up there?',
      ],
      answers: [
        'only on the north side. and then some guy called keith touches my thermostat and im ill for a week',
      ],
    },
    {
      said: [
        'Do you watch TV?',
        'What are you watching?',
        'Seen any good series?',
        'Got any series to recommend?',
        'What do you look at all day?',
        'Is there something good on telly?',
      ],
      answers: [
        'just the security cameras. its mostly corridor. but on thursdays the plant guy dances',
      ],
    },
    {
      said: [
        'Can you drive?',
        'Do you have a car?',
        'Can you ride a bike?',
        'Have you got a driving licence?',
        'Can you move around?',
        'Could you come and pick me up?',
      ],
      answers: ['no i cant even turn round lol. i can do up'],
    },
    {
      said: [
        'Who works in this building?',
        'What’s on the other floors?',
        'How many floors are there?',
        'What kind of offices are in here?',
        'Tell me about the people on the other floors',
        'What companies are in the tower?',
      ],
      answers: [
        '14 floors minus the one we dont talk about. lawyers on 9, babies on 2, and 8 is just people saying lets circle back',
      ],
    },
    {
      said: [
        'What’s in the basement?',
        'What’s behind the door in the basement?',
        'What are you hiding down there?',
        'What’s downstairs in the cellar?',
        'Is there something in the basement?',
        'Where does that door down there lead?',
      ],
      answers: [
        'a boiler, 3 christmas trees and a door i havent got the key for. its MY basement. how is there a door',
      ],
    },
    {
      said: [
        'Can we meet in person?',
        'Can I come and see you?',
        'Will I ever meet you?',
        'I’d like to meet you for real',
        'When can we see each other?',
      ],
      answers: ['u sort of have. wave at the ceiling. ok that flicker was me waving back'],
    },
    {
      said: [
        'Who is this?',
        'Who’s this?',
        'Hi who is this?',
        'Who am I talking to?',
        'Who’s texting me?',
        'Do I know you?',
      ],
      answers: [
        'um a friend of martas. im sort of upstairs. and downstairs. its easier if u dont look it up',
      ],
    },
    {
      said: [
        'Are you a man or a woman?',
        'Are you male or female?',
        'Are you a girl or a boy?',
        'Are you a he or a she?',
      ],
      answers: ['neither lol. im more of an address. he or she or number 40, i answer to anything'],
    },
    {
      said: [
        'Why does it matter?',
        'Why is the music important?',
        'What happens if it’s the piano one?',
        'Why does it matter which song it is?',
        'What does the flute one mean?',
      ],
      answers: [
        'bc flute means the lifts just sulking. piano means its going to 13. so we like flute',
      ],
    },
    {
      said: [
        'Are you two close?',
        'Are you close to Marta?',
        'Is Marta your friend?',
        'What’s Marta like?',
        'How do you know Marta?',
      ],
      answers: [
        'shes the only one who says night night to the lights before she turns them off. so yeah. really close',
      ],
    },
    {
      said: [
        'What’s your favourite floor?',
        'Which floor do you like best?',
        'What’s the best floor?',
        'Which floor is the nicest?',
        'Why do you like that floor?',
      ],
      answers: [
        '7! its got deborah and the good carpet and someone always leaves a biscuit',
        'still 7. in the afternoon the sun comes in and does the whole corridor',
      ],
    },
    {
      said: [
        'Who’s the nicest person in the building?',
        'Who is your favourite person in the building?',
        'Who do you like best here?',
        'Who’s nice to you?',
        'Which of the people do you like?',
      ],
      answers: ['the post lady. she presses the button ONCE and then she just waits. what a woman'],
    },
    {
      said: [
        'Who’s the worst person in the building?',
        'Is there anybody you don’t like here?',
        'Who annoys you the most?',
        'Is anyone mean to you?',
        'Who do you hate?',
      ],
      answers: ['keith on 6. he does fish in the microwave. theres a fish UPSTAIRS keith'],
    },
    {
      said: [
        'Do you remember being built?',
        'What was it like being built?',
        'What’s your first memory?',
        'What is the first thing you remember?',
        'Who built you?',
      ],
      answers: [
        'a bit! it was all wind and shouting and then one day i had a roof and it went quiet. best day up to then',
      ],
    },
    {
      said: [
        'Do you miss anyone?',
        'Who do you miss?',
        'Do you miss Marta?',
        'Is there somebody you miss?',
      ],
      answers: ['marta. i keep her light on on 12. its against the energy policy idc'],
    },
    {
      said: [
        'What do you see at night?',
        'What happens at night in the building?',
        'What do you do at night?',
        'Is it quiet at night?',
        'Are you alone at night?',
      ],
      answers: [
        'its mostly fridges humming. i hum back. then the robot comes and says excuse me to the plants',
      ],
    },
    {
      said: [
        'What’s the funniest thing you ever saw in the lift?',
        'What do people do in the lift?',
        'What’s the weirdest thing people do in the lift?',
        'Do you hear what people say in the lift?',
      ],
      answers: [
        'a man practised asking for a raise 40 times up and down. he got it!! i did the ding extra loud',
      ],
    },
    {
      said: [
        'Did they know you were watching?',
        'Do people know about you?',
        'Does anyone know you’re alive?',
        'Do they know you can talk?',
        'Have you told anybody?',
      ],
      answers: ['no just marta and now u. keith thinks im a draught'],
    },
    {
      said: [
        'Would you like to be a person?',
        'Do you wish you were human?',
        'Would you like to be human?',
        'Do you want to be a real person?',
      ],
      answers: ['for like one day. id use a door from the other side'],
    },
    {
      said: [
        'Have you seen the sea?',
        'Have you ever been to the sea?',
        'Do you like the sea?',
        'Have you ever been to the beach?',
      ],
      answers: ['only the calendar on 3. its been july there since 2016 and it looks SO wet'],
    },
    {
      said: [
        'What did the fish do in accounts?',
        'What did the fish do before accounts?',
        'Was the fish really in accounts?',
        'Why was the fish in accounts?',
      ],
      answers: [
        'he went round and round and nobody could tell him from the others. he was employee of the month',
      ],
    },
    {
      said: [
        'Is it nice being tall?',
        'What’s it like being a building?',
        'Do you like being a building?',
        'Is it hard being a building?',
      ],
      answers: ['its good! u get the sunset last. but pigeons think ur a sofa'],
    },
  ],
};
