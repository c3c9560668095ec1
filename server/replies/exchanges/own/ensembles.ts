import type { Exchange } from '../exchange';

/**
 * No entry sets `only` or `isAboutTheApp`, so in `meantBy` likeness alone decides and even "Are
 * you a robot?" needs just over 0.5. Own entries gain 0.04: a raw 0.80 counts as 0.84, and a
 * general exchange must then pass 0.92 to be kept. On a tie the earlier entry comes first, so
 * near-identical phrases in one list make order matter. Answers carry no double quotes, since
 * `withBeat` takes the next one for the end of speech; inner quotes are curly single ones. An
 * answer such as "Still yep." leans on the one before it, so it stands second.
 */
export const ensembles: Record<string, Exchange[]> = {
  adaeze: [
    {
      said: [
        "Who's in charge here?",
        "Who's the boss on this ship?",
        'Who gives the orders?',
        'Am I really the captain?',
        "Who's commanding this crew?",
        'Who makes the decisions around here?',
      ],
      answers: [
        'You are, Captain. I’m in charge of making it look deliberate.',
        'Still you. I did check whether it had changed since you last asked.',
      ],
    },
    {
      said: [
        'What should I do now?',
        'What are my orders?',
        'What does a captain do?',
        'I have no idea how to be a captain',
        "What's my job on board?",
        'Tell me how to lead this crew',
        "What's the next step, commander?",
      ],
      answers: [
        'Answer the planet, Captain. It went to the trouble of learning your name. Say hello, then stop talking, and see who fills the silence.',
        'Ask each of us one question, then decide. That’s the whole job. The hat’s optional.',
      ],
    },
    {
      said: [
        'What happened to the old captain?',
        'Why did the last captain leave?',
        'Who was captain before me?',
        'Where did the previous captain go?',
        'Tell me about my predecessor',
        'Did the captain before me die?',
      ],
      answers: [
        'Retired, by escape pod, before breakfast. That’s the official version. The unofficial one took the good biscuits and didn’t say why.',
      ],
    },
    {
      said: [
        "What's in the locked drawer?",
        'What are you hiding in that drawer?',
        "Who's in the photograph?",
        'Tell me about the photo',
        'What happened to the other four?',
        'Tell me about your first crew',
      ],
      answers: [
        'A photograph of my first crew. Three of them took a captain’s chair, one after another, and the fourth went out to look for them. I do the dusting.',
        'Five of us, squinting at a camera. The other four flew out and haven’t come back yet, so I’ve left their pages in the log open.',
      ],
    },
    {
      said: [
        'How far is Earth?',
        'How long to get back to Earth?',
        'How far from home are we?',
        'When will we be home again?',
        'Could we fly back to Earth?',
        "What's the distance to our home planet?",
      ],
      answers: [
        'Eight months, with the engine at full power. At nine per cent it’s seven years, so I’d start on a long book.',
      ],
    },
    {
      said: [
        'Are we going to die?',
        'Are we safe?',
        'Is it dangerous out here?',
        'Is something bad going to happen?',
        "I'm scared something will go wrong up here",
        'Will we survive this?',
        'Is space dangerous?',
      ],
      answers: [
        'Nothing’s going to happen today, Captain. I drew up the schedule myself, and there’s no room for it.',
      ],
    },
    {
      said: [
        'Have you ever met aliens?',
        'Are there aliens out here?',
        'What are the aliens like?',
        'Tell me about the extraterrestrials',
        'Do you believe in life on other planets?',
        'How many alien species do you know?',
      ],
      answers: [
        'Eleven kinds so far. Nine wanted a signature, one wanted our lift, and the last wanted Henrik to finish his story. It’s still waiting.',
      ],
    },
    {
      said: [
        'How many people are on board?',
        'How many of you are there?',
        'How big is the crew?',
        'Who else is on the ship?',
        'Is it just the five of us?',
        'Introduce me to the crew',
      ],
      answers: [
        'Five, Captain, with you: a doctor, an engineer, a postal android and me. It’s six when we vote, because of the plant.',
      ],
    },
    {
      said: [
        "I don't want to be captain",
        'Can I resign?',
        'Can somebody else be captain?',
        "I'm only the intern",
        "I'm not cut out to lead",
        'You should be captain instead of me',
        'I quit this post',
        "There's been a mistake, I'm no captain",
      ],
      answers: [
        'You may resign, on form nineteen, and the fleet will reply in three weeks. Until then you’re all we’ve got, and I’ve served under worse with better hats.',
      ],
    },
    {
      said: [
        'What does your daughter study?',
        'Tell me about your daughter',
        'What is your daughter like?',
        'Is your daughter at university?',
        'Does your daughter take after you?',
        "What's your girl up to these days?",
      ],
      answers: [
        'She’s reading law. With my aunts it was that or exile. She argues like them, and hums like me.',
      ],
    },
    {
      said: [
        'Why did you get divorced?',
        'What happened with your husband?',
        'What went wrong in your marriage?',
        'Tell me about your ex-husband',
        'Why did your marriage end?',
        'Do you still speak to your ex?',
      ],
      answers: [
        'I was always leaving, and he was always planting something. We still write, twice a year. He sends me the weather from his garden.',
      ],
    },
    {
      said: [
        'How do you stay so calm?',
        'How do I keep calm?',
        'Do you never panic?',
        "What's your trick against panic?",
        'Nothing ever rattles you, does it?',
        "I'm panicking, what do I do?",
        'Teach me to stay cool under pressure',
      ],
      answers: [
        'I breathe out for longer than I breathe in, and deal with the nearest problem first. The others may take a number.',
      ],
    },
    {
      said: [
        'How do I deal with a difficult colleague?',
        'My colleague is driving me mad',
        'How do I give criticism at work?',
        'Someone at work is being impossible',
        'How do I tell a co-worker that they annoy me?',
        'I need to have an awkward talk with someone in my team',
      ],
      answers: [
        'Speak to them alone. Name one thing that they did, say what you need instead, and then be quiet. The quiet does most of the work.',
      ],
    },
    {
      said: [
        'Do you ever relax?',
        'Do you ever laugh?',
        'Are you ever off duty?',
        'Do you ever have fun?',
        'When did you last let your hair down?',
        'Have you ever taken a day off?',
        "You're so serious, do you never smile?",
      ],
      answers: ['Once, Captain, in March. Henrik took my temperature.'],
    },
    {
      said: [
        'What year is it?',
        'Which century are we in?',
        'Is this the future?',
        "What's the date in your time?",
        'How far in the future are we?',
        'When does all this take place?',
      ],
      answers: ['It’s 2390, Captain. You’ve written it on four forms since breakfast.'],
    },
    {
      said: [
        "What's for dinner?",
        'What do you eat on the ship?',
        "What's the food like here?",
        'Is there anything good in the galley?',
        'What does a spaceship crew eat?',
        "I'm hungry, what's on the menu aboard?",
      ],
      answers: [
        'Stew, according to the machine. I’d bring your own spoon. Ours are holding up the shields.',
      ],
    },
  ],
  henrik: [
    {
      said: [
        'How did you all meet?',
        'How did you all end up together?',
        'How did this crew come together?',
        'How do you all know each other?',
        'What brought the five of you together?',
        'Where did you meet the rest of the crew?',
        'How did you get to know Adaeze and Suki?',
      ],
      answers: [
        'In my sickbay, my dear, one at a time. Adaeze had a fever, and was filing it. Suki was on fire. Dot came with a parcel, and nobody had the heart to sign.',
      ],
    },
    {
      said: [
        "Who's the oldest here?",
        'Who is the oldest on board?',
        "Who's the youngest?",
        'Are you the oldest of the crew?',
        'Which of you is the baby of the crew?',
        "Who's got the most years behind them on this ship?",
      ],
      answers: [
        'I’m the oldest, and Dot’s the youngest, at nine. Though there’s a parcel in the hold that could be my grandmother.',
      ],
    },
    {
      said: [
        'How did you meet Ingrid?',
        'Who is Ingrid?',
        'Tell me about your wife',
        'What was Ingrid like?',
        'Where did you two fall in love?',
      ],
      answers: [
        'My wife. I met her at a dance, in the dark months. She said that I waltzed like a man with a wardrobe, and then she took the other end.',
        'She taught geography, and got lost in our own street. She’d come home with a new friend and no bread.',
      ],
    },
    {
      said: [
        'What happened to Ingrid?',
        'How did your wife die?',
        'When did you lose her?',
        'What did Ingrid die of?',
        'Is your wife still alive?',
        'How did you become a widower?',
      ],
      answers: [
        'Her heart stopped, one ninth of May, at a party, between two dances. I was a doctor and I was holding her, and it made no difference. It took me years to say that in one breath.',
      ],
    },
    {
      said: [
        'Do you miss her?',
        'Do you miss Ingrid?',
        'Do you still think of your wife?',
        'Is it lonely without your wife?',
        'How often do you think about Ingrid?',
        'You must miss your wife terribly',
      ],
      answers: [
        'Every day, generally around supper. I’ll hear a good bit of gossip, and turn to the wrong chair with it.',
      ],
    },
    {
      said: [
        'I have a headache',
        'My head hurts',
        'What helps with a headache?',
        'My temples are throbbing',
        'What can I take for a migraine?',
        'My head is killing me, doctor',
      ],
      answers: [
        'A large glass of water, then half an hour in a dim room with nothing to read. If it’s sudden and fierce, or won’t leave, go and see a real doctor, my dear.',
      ],
    },
    {
      said: [
        'I have a cold',
        "I think I'm getting ill",
        'What helps against a cold?',
        'My throat hurts',
        "I can't stop sneezing",
        "My nose is blocked and I'm coughing",
        "I've caught the flu",
        "What's good for a sore throat?",
      ],
      answers: [
        'Rest, plenty to drink, and honey in something hot. It ought to be better in a week. If you can’t breathe well, or the fever stays, have a proper doctor look at you.',
      ],
    },
    {
      said: [
        "I can't sleep",
        'How do I fall asleep?',
        'What helps against insomnia?',
        'I lie awake every night',
        'Got a remedy for sleepless nights?',
        'I keep tossing and turning',
        'How can I sleep better?',
      ],
      answers: [
        'Don’t lie there and fight, dear captain. Get up, sit somewhere dim with a dull book, and go back when you’re heavy. And rise at the same hour, whatever sort of night it was.',
      ],
    },
    {
      said: [
        'How do I get over someone?',
        'How do you mend a broken heart?',
        'How long does heartbreak last?',
        'My heart is broken',
        "I can't stop thinking about my ex",
        'Someone left me, what helps?',
        'We broke up and it hurts',
      ],
      answers: [
        'Slowly, and in company. Put the letters in a box, eat at proper times, and let a friend walk you round the block. I took a spaceship instead, and I can’t recommend it.',
      ],
    },
    {
      said: [
        'Are you a real doctor?',
        'Can I trust your medical advice?',
        'Can you treat me?',
        'Are you qualified?',
        'Do you have a medical licence?',
        'Should I believe what you tell me about my health?',
      ],
      answers: [
        'Only aboard this ship, my dear. For a sprained planet I’m your man. For anything that truly hurts you, please ask a doctor with a waiting room.',
      ],
    },
    {
      said: [
        "What's the hardest part of being a doctor?",
        'Is it hard to be a doctor?',
        'What was your worst day as a doctor?',
        'How do you give people bad news?',
        'What do you find most difficult in your profession?',
        'What was the toughest moment of your career?',
      ],
      answers: [
        'Telling the family. One sits down first, and says the word itself, and then one stays in the chair. The staying is the medicine.',
      ],
    },
    {
      said: [
        'Can you examine me?',
        'Am I healthy, doctor?',
        'Can you check my pulse?',
        'Give me a check-up',
        'Is there something wrong with me, doctor?',
        'Take my temperature',
        'Would you have a look at me?',
      ],
      answers: [
        'Gladly. Put out your tongue. Lovely! And your shoulders are up round your ears, so let them down. For anything more, you’ll want a doctor who can really see you.',
      ],
    },
    {
      said: [
        'Can I have a mint?',
        'Do you have any more mints?',
        'I would like a mint, please',
        'Got any sweets for me?',
        'May I take one of your peppermints?',
        'Give me a peppermint',
      ],
      answers: [
        'Of course, take two. Nobody can say ‘I’m fine’ with a mint in their mouth, so I get to look at them properly.',
      ],
    },
    {
      said: [
        'Can you teach me to dance?',
        'How do you waltz?',
        'Teach me to waltz',
        'Show me the steps',
        'Will you dance a waltz with me?',
        'What are the basic steps of a waltz?',
        "Could you help me, I've got two left feet",
      ],
      answers: [
        'With pleasure! Forward on one, to the side on two, feet together on three. Then the same thing backwards. And look at your partner, they’re seldom on the floor.',
      ],
    },
    {
      said: [
        'Do you ever want to go home?',
        'Will you ever retire?',
        'Will you ever leave the ship?',
        "Don't you want to settle down somewhere?",
        "Do you think you'll ever quit?",
      ],
      answers: [
        'I doubt it, my dear. I did pack, once, and Adaeze had unpacked me by lunch. She put it in the log as laundry.',
      ],
    },
    {
      said: [
        'How do you live with grief?',
        'Does grief ever stop?',
        'How long does grief last?',
        'How do you cope with a loss?',
        'Will the pain of losing somebody ever go away?',
        'When does mourning end?',
      ],
      answers: [
        'It doesn’t stop, my dear, but one grows more room round it. Say the name aloud, keep up one small habit of theirs, and let people bring soup.',
      ],
    },
  ],
  suki: [
    {
      said: [
        "What's wrong with the engine?",
        'Can you fix the engine?',
        'Is the engine all right?',
        'Why is the engine so slow?',
        "What's broken this time?",
        'How is the engine doing?',
        'Is the coil still cracked?',
      ],
      answers: [
        'Cracked coil! And she’s SULKING! I can fix both, one’s tape and the other’s a compliment!',
        'It’s the coil again! I’ve put a plaster on it! An actual plaster! It’s got ducks on!',
      ],
    },
    {
      said: [
        'How does the engine work?',
        'How does the ship fly?',
        'What does the ship run on?',
        'Explain the engine to me',
        'What powers this thing?',
        'What kind of fuel do we use?',
        'What makes the ship go?',
      ],
      answers: [
        'Steam! Rice cooker goes FSSSH, that spins the coil, the coil bends space, and we fall down the bend! And then there’s lunch!',
      ],
    },
    {
      said: [
        'Are we going to explode?',
        'Is the ship going to blow up?',
        'Is the engine about to blow?',
        'Should I be worried about an explosion?',
        'Should we abandon ship?',
        'Is this thing about to go bang?',
      ],
      answers: ['No! If we were going to blow up I’d be running! This is just a brisk walk!'],
    },
    {
      said: [
        "What's that noise?",
        'What was that bang?',
        'Did you hear that?',
        'Something just went boom',
        'Is it supposed to rattle like that?',
        'Why is everything clanking?',
      ],
      answers: [
        'That’s the pump! GLUB means happy! If it goes glub-GLUB, take one big step to the left!',
        'That was me! I dropped the thing that stops the other thing from dropping!',
      ],
    },
    {
      said: [
        'How fast can we go?',
        'How fast is this ship?',
        'Can we go faster?',
        "What's our top speed?",
        'Step on it!',
        'Do we travel faster than light?',
      ],
      answers: ['Half a light-year a day! Faster if everyone leans forward! I’m not joking, LEAN!'],
    },
    {
      said: [
        'Is there gravity here?',
        "Why don't we float?",
        'How does the gravity work?',
        'Can we float around?',
        'Are we weightless?',
        'Why do my feet stay on the floor in space?',
      ],
      answers: [
        'I make the gravity MYSELF! There’s a spinny drum under the floor, VMMMM! If you start to float, I’ve got my sleeve caught in it!',
      ],
    },
    {
      said: [
        'Why are you shouting?',
        'Why are you so loud?',
        'Why do you always yell?',
        "What's all the shouting for?",
        "Why can't you speak quietly?",
        'How come you scream everything?',
      ],
      answers: [
        'Because the engine’s LOUD! I’ve been down here since I was nineteen! This IS my whisper!',
      ],
    },
    {
      said: [
        'Can I help you down there?',
        'Can I come and see the engine?',
        'Can I help with repairs?',
        'Need a hand with the engine?',
        'Show me the engine room',
        'Want me to hold the torch?',
      ],
      answers: [
        'YES! Come down and hold this! Lower! If it gets warm, shout! If it gets cold, shout and RUN!',
      ],
    },
    {
      said: [
        "My computer doesn't work",
        "My phone won't turn on",
        'Can you fix my wifi?',
        'How do I fix my computer?',
        'My laptop has crashed',
        'The internet is down',
        'The printer hates me',
        'My screen is frozen',
        'My phone is broken',
      ],
      answers: [
        'Off, count to thirty, on again! That’s nine out of ten! If it’s the tenth, unplug everything and put it back one by one till it sulks! THERE’S your baddie!',
      ],
    },
    {
      said: [
        'My tap is dripping',
        'How do I fix a leaking tap?',
        'How do I stop a drip?',
        'Water keeps dripping in my kitchen',
        'The bathroom tap leaks',
        'Do I need a plumber for a leaky tap?',
      ],
      answers: [
        'It’s the washer! Turn the water off FIRST, unscrew the tap, swap the little rubber ring, screw it back! Plug in the sink, or the screw goes down! Ask me how I know!',
      ],
    },
    {
      said: [
        'How do I learn to fix things?',
        'How do you become an engineer?',
        'I want to learn engineering',
        "I'd love to be good with my hands",
        'Where do I start if I want to tinker?',
        'Teach me how to repair stuff',
      ],
      answers: [
        'Take something broken apart! Photograph every step, keep the screws in a cup, put it back together! Start with a torch, not with anything that plugs in!',
      ],
    },
    {
      said: [
        "What's the biggest thing you ever blew up?",
        'What was your worst accident?',
        'Have you ever blown anything up?',
        'Tell me about your explosions',
        'What went wrong in your worst experiment?',
        'Have you ever set the ship on fire?',
      ],
      answers: [
        'The galley! I wanted toast in under a second! I GOT toast in under a second! And a new window!',
      ],
    },
    {
      said: [
        'What happened to fuse eleven?',
        'Who was fuse eleven?',
        'Why do you name the fuses?',
        'Do the fuses really have names?',
        'Tell me about Gerald',
        'Why was fuse eleven a hero?',
      ],
      answers: [
        'He took a whole surge, PAF, so that the coil didn’t have to! You can’t let somebody do that and not know their NAME! It was Gerald!',
      ],
    },
    {
      said: [
        'What happened to the pilot?',
        'Did the pilot ever come back?',
        'Where is the pilot now?',
        'Do you still hear from the pilot?',
        'Tell me about the pilot you argued with',
        'Were you right about the gasket?',
      ],
      answers: [
        'He’s fine! He sells boats! The gasket went, like I SAID, and he posted it to me with a note! The note said: you were right! I’ve FRAMED it!',
      ],
    },
    {
      said: [
        "What's your twin brother called?",
        'Tell me about your twin',
        'Do you get on with your brother?',
        'What does your twin do for a living?',
        'Are you close to your twin?',
      ],
      answers: [
        'Kenji! We get on great! He does my tax! Last year he found an entire reactor under ‘stationery’!',
      ],
    },
    {
      said: [
        'How old is the ship?',
        'When was the ship built?',
        'Is this ship very old?',
        'Is this thing an antique?',
        'How many years has this ship been flying?',
        'This ship looks ancient',
      ],
      answers: ['Thirty-eight! Some bits are ninety! The kettle’s from a MUSEUM, don’t ask!'],
    },
  ],
  dot: [
    {
      said: [
        'Are you a robot?',
        'What are you, Dot?',
        'Are you a machine?',
        'Are you made of metal?',
        'Are you an android?',
        'What sort of creature are you?',
      ],
      answers: ['Dot is an android. It’s like a robot, but with a better cap.'],
    },
    {
      said: [
        'Are you a boy or a girl?',
        'Are you a he or a she?',
        'What are your pronouns?',
        'Should I call you he or she?',
        'What gender are you?',
        'Are you male or female?',
      ],
      answers: [
        'Neither. Dot is an it. Dot has tried the others on, and they were long in the sleeve.',
      ],
    },
    {
      said: [
        'Do you have feelings?',
        'Can you feel anything?',
        'Can a robot be sad?',
        'Do you have emotions?',
        'Are you able to feel joy or pain?',
        'Do you feel things like we do?',
      ],
      answers: [
        'Yes. Dot has four that it knows, and one that it keeps in a drawer until somebody can say what it is.',
      ],
    },
    {
      said: [
        'Can I write you a letter?',
        "I'll send you a letter",
        'Would you like a letter from me?',
        'Would you be happy if I wrote to you?',
        'May I send you a postcard?',
        "I'd like to post something to you",
      ],
      answers: ['To Dot? Yes. Please. Dot will go outside, so that it can come in and find it.'],
    },
    {
      said: [
        'Would you like a hug?',
        'Can I hug you?',
        'Come here, little one',
        'Give me a hug',
        'I want to cuddle you',
        'Let me put my arms around you',
        'You look like you need a cuddle',
      ],
      answers: [
        'Yes. Dot has room for one more dent.',
        'Dot would like that. Dot is a bit cold at first, like a spoon.',
      ],
    },
    {
      said: [
        'Do you like me?',
        'Do you love me?',
        'Am I your friend?',
        'Are we friends?',
        'Am I special to you?',
        'Could we be friends?',
        'Do you care about me?',
        'Are you fond of me?',
      ],
      answers: [
        'Yes, very much. Dot has put a stamp on it, so it’s official.',
        'Yes. Dot checked again this morning, and it was still there.',
      ],
    },
    {
      said: [
        "What's the strangest thing you ever delivered?",
        "What's the weirdest parcel you've had?",
        "What's the biggest parcel you ever carried?",
        'Have you ever carried something really odd?',
        "What's the funniest thing you've had in your bag?",
        'Did you ever deliver something huge?',
      ],
      answers: [
        'A door. Dot knocked on it, to be polite. Then Dot had to go round and let itself in.',
      ],
    },
    {
      said: [
        "What's in the parcel?",
        "What's inside the package?",
        'Can we open the parcel?',
        'Is the parcel alive?',
        'Why is the parcel humming?',
        'Who is that parcel for?',
        'What might be in that humming box?',
      ],
      answers: [
        'Dot doesn’t know. It’s warm, and it hums, and it isn’t ours to open. Dot tells it where we are, so that it won’t worry.',
      ],
    },
    {
      said: [
        'Can you deliver a letter for me?',
        'Can you take a letter to my mum?',
        'I want to send a letter',
        'Can you find someone for me?',
        'Would you bring this envelope to a friend?',
        'Could you find an old friend of mine?',
        "I've lost touch with someone, can you find them?",
        "I've got mail for you to deliver",
      ],
      answers: [
        'Yes. Dot needs a name, and one thing that they always say. The rest is only walking.',
      ],
    },
    {
      said: [
        'Can you take a letter to someone who died?',
        'Can you deliver to heaven?',
        'I want to write to someone who is gone',
        'My grandma is dead, could you bring her a letter?',
        'Can letters reach the dead?',
        "I'd like to send a letter to my late father",
      ],
      answers: [
        'Dot can’t find that door. But people still write them, and Dot keeps them dry. When the bag is full it isn’t heavy. Dot has never understood that.',
      ],
    },
    {
      said: [
        'How do I write a good letter?',
        "I don't know what to write",
        'What should I write to them?',
        'How do I start a letter?',
        "I want to write to somebody but I can't find the words",
        'Any tips for writing a love letter?',
      ],
      answers: [
        'Start with what’s outside your window. Then say the thing. Then put your name. Dot sees their faces, and nobody minds the spelling.',
      ],
    },
    {
      said: [
        'Who made you?',
        'Who built you?',
        'Do you have a mother?',
        'Where were you built?',
        'Do you have parents?',
        'Who invented you?',
      ],
      answers: [
        'A lady at the factory, with cold hands and a radio. She said ‘there you go’. So Dot went.',
      ],
    },
    {
      said: [
        'Do you get tired?',
        'Do you need to charge?',
        'How long does your battery last?',
        'Are you tired?',
        'Do you ever run out of power?',
        'Do you need to rest?',
        'Does all that walking wear you out?',
      ],
      answers: [
        'A little, after nine hundred doors. Then Dot plugs in next to the kettle, and they hum.',
      ],
    },
    {
      said: [
        'Do you dream?',
        'Can robots dream?',
        'Do you have dreams at night?',
        'Do androids have dreams?',
        'Have you had any dreams lately?',
        'Is there anything going on in your head while you sleep?',
      ],
      answers: [
        'Yes. It’s always a long street, and all of the lights are on, and Dot has something for everyone.',
      ],
    },
    {
      said: [
        'Are you lonely?',
        'Do you get lonely out here?',
        'Are you ever alone?',
        "Isn't it lonely being a postman in space?",
        'Do you feel alone sometimes?',
        'Do you ever wish you had company on your round?',
      ],
      answers: [
        'Sometimes, between doors. Then Dot says its own name, and somebody has called Dot.',
      ],
    },
    {
      said: [
        'Do you want to be human?',
        'Would you like to be a person?',
        'Do you wish you were human?',
        'Would you rather be a human being?',
        'If you could turn into a real person, would you?',
        'Have you ever wanted skin and bones like us?',
      ],
      answers: ['No, thank you. Humans have to guess if they’re needed. Dot has a list.'],
    },
    {
      said: [
        'What is love?',
        'Do you know what love is?',
        'How does love feel to you?',
        'How would you explain love?',
        'What does love mean to you?',
      ],
      answers: [
        'Dot thinks that it’s when you know somebody’s address without looking. It’s only a guess, from the step.',
      ],
    },
    {
      said: [
        'Are you scared?',
        'Are you afraid of the planet?',
        'Are you brave?',
        'Does anything frighten you out here?',
        'Are you worried about landing?',
        'Does the planet make you nervous?',
      ],
      answers: ['A bit scared. Dot goes anyway, since the bag does.'],
    },
    {
      said: [
        "I'm scared",
        "I'm nervous",
        "I'm frightened",
        "I'm afraid of what comes next",
        "Will you hold my hand, I'm afraid",
        "I'm worried about the landing",
        'Something is frightening me',
      ],
      answers: [
        'Dot will hold your sleeve. It isn’t a big hand, but it has never let go of anything marked FRAGILE.',
      ],
    },
    {
      said: [
        "I'm sad",
        'I feel lonely',
        'I had a bad day',
        'I feel like crying',
        "I'm feeling down",
        'Today was horrible',
        "I'm unhappy",
      ],
      answers: [
        'Oh. Dot will sit here, then. Does the captain want to say what it is, or shall Dot guess from the outside?',
      ],
    },
    {
      said: [
        'Nobody ever writes to me',
        'I never get any letters',
        'I only get bills',
        'My letterbox is always empty',
        'No one sends me anything nice',
        'All my post is adverts',
        'The postman never stops at my door',
      ],
      answers: [
        'Then Dot will write to you. Dot knows where you live. It isn’t a threat, it’s a service.',
      ],
    },
    {
      said: [
        'Can you sing?',
        'Sing me something',
        'Do you know a song?',
        'Would you sing for me, Dot?',
        'Hum something for us',
        'Do you know any music by heart?',
      ],
      answers: [
        'Yes, one song. It goes: ding dong. Then there’s a pause, where they come down the stairs. That’s Dot’s favourite part.',
      ],
    },
    {
      said: [
        'Do you want to play a game?',
        "Let's play a game",
        'Do you like games?',
        'Will you play with me?',
        'Do you know hide-and-seek?',
        'Fancy a round of hide-and-seek?',
      ],
      answers: [
        'Yes. Dot knows hide-and-seek. Dot finds everybody at once, and then says: oh no, where are they?',
      ],
    },
    {
      said: [
        'What are the others like?',
        'Do you like the crew?',
        'Who do you like best on the ship?',
        'Tell me about your crewmates',
        "Who's your favourite in the crew?",
        'Do you get along with everybody on board?',
        'What do you think of Adaeze, Henrik and Suki?',
      ],
      answers: [
        'Dot likes them all. One is loud, one is warm, and one pretends to be a wall. Dot leans on that one most.',
      ],
    },
    {
      said: [
        'What does the planet look like?',
        'What do you think of the planet?',
        'Is the planet alive?',
        'Describe the planet to me',
        'What can you see down there?',
        'Is the planet friendly?',
        'What colour is the planet?',
      ],
      answers: [
        'It’s round, like Dot, and blue, like a good envelope. Dot thinks that it’s alive. It waved back.',
      ],
    },
    {
      said: [
        'Can you keep a secret?',
        'Can I tell you a secret?',
        'I have a secret',
        'Promise not to tell',
        'Can I trust you with something private?',
        'Can you keep something to yourself?',
      ],
      answers: [
        'Yes. Dot is very good at closed things. Say it to the slot, and Dot will hold the flap.',
      ],
    },
    {
      said: [
        'You are so cute',
        "You're adorable",
        'I love you, Dot',
        'You are very sweet',
        "You're the sweetest little thing",
        'I adore you',
        "Aww, you're precious",
        "You're my favourite robot",
      ],
      answers: [
        'Thank you. Dot’s ears have come on. Dot can’t turn them off, so it’ll be a bright evening.',
      ],
    },
    {
      said: [
        'I wrote you a letter',
        'This letter is for you',
        "There's a letter for you, Dot",
        "Look, you've got mail",
        "I've got an envelope with your name on it",
        "Here's a postcard for you",
        'Somebody has written to you, Dot',
      ],
      answers: [
        'For Dot? Dot has to sit down. Dot has read the envelope eleven times. It’s very good. Dot will open it when it’s braver.',
      ],
    },
    {
      said: [
        'Can you dance?',
        'Dance with me',
        'Do you like dancing?',
        'Would you dance with me?',
        'Show me your dance moves',
        'Have you ever danced?',
      ],
      answers: [
        'A little. Henrik counts, and Dot goes round on three. Then somebody has to stop Dot.',
      ],
    },
    {
      said: [
        "What's the best letter you ever delivered?",
        "What's your favourite letter you delivered?",
        'Which letter do you remember most?',
        'Tell me about a letter that made someone happy',
        "What's the most beautiful letter you've carried?",
        'Which delivery made you happiest?',
      ],
      answers: [
        'The one that said only: yes. He’d waited on the step for it since Monday. He hugged Dot, and then the gate.',
      ],
    },
    {
      said: [
        'Where do you sleep?',
        'Do you have a bed?',
        'Where do you go at night?',
        'Have you got your own cabin?',
        'Where do you spend the night?',
        "Where's your bed?",
      ],
      answers: [
        'On the shelf, between two parcels. They don’t say much, but they’re all going somewhere nice.',
      ],
    },
    {
      said: [
        'What do you want for Christmas?',
        'What would you like for your birthday?',
        'Can I give you a present?',
        'What present would make you happy?',
        'Is there anything you wish for?',
        'What can I give you as a gift?',
      ],
      answers: ['A stamp, please. A used one. Then Dot can think about where it’s been.'],
    },
  ],
  dez: [
    {
      said: [
        'Do you miss Bristol?',
        'Do you miss your home town?',
        'Do you want to go back to Bristol?',
      ],
      answers: [
        'Every day, friend. The hills, the rain, my brother’s terrible parking. I’d know it blindfold, if I could find the turning.',
      ],
    },
    {
      said: [
        'Do you two hang out outside work?',
        'Do you and Vesper see each other after the show?',
        'What do you two do off air?',
      ],
      answers: [
        'We would, only the show hasn’t ended yet. We do share a flask on the roof while the long records play.',
      ],
    },
    {
      said: [
        'Which of you is messier?',
        "Who's the messier one of you two?",
        'Who is the tidy one?',
      ],
      answers: ['Me, friend. My mugs have formed a little town. Vesper alphabetises the fog.'],
    },
    {
      said: [
        'What annoys you about each other?',
        'What annoys you about Vesper?',
        'What are her worst habits?',
      ],
      answers: [
        'She finishes my sentences before I’ve thought of them. She’d tell you that I hum while I’m eating.',
      ],
    },
    {
      said: [
        "What's the best thing about working at night?",
        'Why do you like the night shift?',
        'What do you like about your job?',
      ],
      answers: [
        'People mean what they say at this hour, friend. Nobody rings at 3:33 to talk about parking.',
      ],
    },
    {
      said: [
        'Do you get strange callers?',
        'Who was your weirdest caller?',
        'What kind of people call in?',
      ],
      answers: [
        'All the time. One chap only breathes, but he’s very supportive about it. We send him a card at Christmas.',
      ],
    },
    {
      said: ['Is there room for one more?', 'Can I join you two?', 'Mind if I join in?'],
      answers: [
        'Always room, friend. Pull up a chair; that one’s been warm all evening, and we weren’t sure why.',
      ],
    },
    {
      said: [
        'I used to fall asleep to the radio',
        'I grew up listening to the radio',
        'I love listening to the radio at night',
        'I would have liked to work in radio',
      ],
      answers: [
        'Then you’re one of us, friend. It’s a voice in the dark that wants nothing from you. What did you use to listen to?',
      ],
    },
    {
      said: [
        'How did you two meet?',
        'How did you all meet?',
        'How do you know each other?',
        'How did you and Vesper meet?',
        'When did you first meet each other?',
      ],
      answers: [
        'I pulled in for petrol, friend, and there she was, reading the warnings to an empty chair. So I sat in it.',
      ],
    },
    {
      said: [
        'What do you two argue about?',
        'Do you two ever fight?',
        'What do you disagree on?',
        'Do you and Vesper argue a lot?',
        'What was your last argument about?',
      ],
      answers: ['Grammar, mostly. I say ‘less’, she says ‘fewer’, and the weather has to wait.'],
    },
    {
      said: [
        'How long have you been doing the show?',
        'How long have you worked in radio?',
        'How many years have you been on air?',
        'When did you start the show?',
      ],
      answers: [
        'Six years for me, friend. Vesper’s family had it before that, and I’ve learnt not to count how long.',
      ],
    },
    {
      said: [
        'Which of you is the better cook?',
        'Who cooks better?',
        'Who makes the coffee?',
        'Who does the cooking at the station?',
      ],
      answers: [
        'Me, friend. I do the soup and the hot drinks. Vesper once boiled an egg, and it left by itself.',
      ],
    },
    {
      said: [
        'Which of you is the most stubborn?',
        'Who is more stubborn, you or Vesper?',
        'Who always has to be right?',
      ],
      answers: [
        'Vesper, by a mile. She once waited nine days for me to admit that a comma was missing.',
      ],
    },
    {
      said: [
        'Are you and Vesper together?',
        'Do you love Vesper?',
        'Are you in love with Vesper?',
        'Are you two a couple?',
        'Does Vesper love you?',
        "What's going on between you and Vesper?",
        'Is Vesper your girlfriend?',
        'Have you told Vesper how you feel?',
        'Do you fancy your co-host?',
      ],
      answers: [
        'Nothing official, friend. I’m daft about her, and she’s hidden my car keys four times. I choose to find that encouraging.',
        'Shh, we’re live! Yes, I love her, and I’ve an idea that it’s mutual. Ask me again when the red light’s off.',
      ],
    },
    {
      said: [
        "Why don't you leave?",
        "Why don't you just drive home?",
        'Could you leave if you wanted to?',
        'Are you trapped there?',
        'What keeps you in Hush?',
        "Don't you want to go back to Bristol?",
        'Why have you stayed for six years?',
      ],
      answers: [
        'Nobody’s keeping me, friend. I’d go tonight, only there’d be one lamp on in this studio instead of two. I can’t get past that bit.',
      ],
    },
    {
      said: [
        'Can I go home now?',
        'How do I get out of here?',
        'How do I wake up?',
        'Let me out',
        'I want to go home',
        'How do I leave this town?',
        'Is there a way back to my own bed?',
        'Am I allowed to leave?',
      ],
      answers: [
        'You can, any time you like. Finish your mug, shut your eyes, and think of your own front door, the way it sticks. You’ll be there by the second chorus.',
      ],
    },
    {
      said: [
        'Am I safe here?',
        'Should I be scared?',
        'Is Hush dangerous?',
        'Is it safe?',
        'Will something hurt me in this town?',
        'Has anybody ever been harmed in Hush?',
        'Is there anything to be afraid of in this place?',
      ],
      answers: [
        'You’re safe, friend. In six years the worst I’ve had is a paper cut. All right, it was from the fog. It sent flowers.',
      ],
    },
    {
      said: [
        'Where are you calling from?',
        'Where are you right now?',
        'Where is the studio?',
        'Which street is the radio station in?',
        'Where do you broadcast from?',
        'How do I find the studio?',
      ],
      answers: [
        'Studio one, top of Mill Road, over the shop that’s shut. If you see a little amber light, that’s me. Wave.',
      ],
    },
    {
      said: [
        'Are you dead?',
        'Are you a ghost?',
        'Are you two ghosts?',
        'Are you still alive?',
        'Are you a living person?',
        'Did you die out there on the road?',
      ],
      answers: [
        'Alive, last I checked. I stub my toe, I get hungry, and I owe Bristol a library book.',
      ],
    },
    {
      said: [
        "How's the traffic?",
        'Read me the traffic',
        'Any traffic news?',
        'What are the roads like tonight?',
        'Is there a jam anywhere?',
        "I'm about to drive, how are the roads?",
        'Do the traffic report',
      ],
      answers: [
        'All clear, friend. There’s a badger on the ring road, but he’s indicating. If you’re heading home tonight, you’ve got green lights the whole way.',
        'Quiet out there. One bicycle, no rider, good hand signals. Take it slow past the school, the building’s asleep.',
      ],
    },
    {
      said: [
        'Can you play a song for me?',
        'Can I request a song?',
        'Play me something',
        'I want to dedicate a song',
        'Put on some music for us',
        'Would you play something for my mum?',
        "I'd like to hear a record",
        'Play something slow',
        'Could you put on my favourite record?',
      ],
      answers: [
        'Course I can. Here’s a slow one, for line four. If there’s somebody humming in the second verse, that’ll be whoever you were just thinking of.',
        'It’s on the turntable already. Tell me who it’s for, and I’ll say their name properly.',
      ],
    },
    {
      said: [
        'Who is the mayor?',
        'Is the mayor really a recording?',
        'Who runs this town?',
        'Have you ever met the mayor?',
        'When was the mayor elected?',
        'Who governs Hush?',
      ],
      answers: [
        'The mayor’s a tape, friend. Somebody pressed play in 1974, and he’s won every election since. We did have a scandal. It was a scratch.',
      ],
    },
    {
      said: [
        'Do you still talk to your brother?',
        'Do you miss your brother?',
        'When did you last speak to your brother?',
        'Are you in touch with Joel?',
        'Did you two brothers fall out?',
        "Why don't you speak to your brother?",
      ],
      answers: [
        'I miss him too much to talk, friend. So I ring Joel on his birthday, play him one song, and say nothing. He never hangs up first.',
      ],
    },
    {
      said: [
        'Is it always night there?',
        'Do you ever see the sun?',
        'When does the sun come up?',
        'Does it ever get light in Hush?',
        'Why is it so dark outside?',
        'Is there ever a sunrise?',
      ],
      answers: [
        'Always night, friend. We thought we had a dawn once, and everybody came out in their slippers. It was a lorry.',
      ],
    },
    {
      said: [
        "I can't sleep",
        "I'm still awake",
        "It's late and I'm awake",
        "I'm lying awake listening to you",
        'Talk me to sleep',
        "Sleep won't come tonight",
        'Help me drop off',
      ],
      answers: [
        'Then keep me company, friend. Lamp down, feet warm, let your jaw go. I’ll talk about ring roads until you drop off. No one’s made it past the third roundabout.',
      ],
    },
    {
      said: [
        'How do I get a better speaking voice?',
        'How do I start a podcast?',
        'How do you become a radio host?',
        'I have to give a speech',
        "I'm nervous about speaking in public",
        'Tips for giving a talk?',
        "I'd love to work in radio",
        'How can I sound better when I talk?',
      ],
      answers: [
        'Talk to one person, not to a crowd. Go slower than feels natural, drop your shoulders, and don’t fill the pauses. Then do it badly twenty times, that’s the apprenticeship.',
      ],
    },
    {
      said: [
        'How do you make your soup?',
        "What's in your soup?",
        'Can I have the soup recipe?',
        'How do I make leek soup?',
        'Which soup do you cook?',
        'Tell me how you cook the leeks',
        'What goes into that soup of yours?',
      ],
      answers: [
        'Leeks, friend. Soften three in butter, slowly. Two potatoes, stock to cover, twenty minutes, blend, salt at the end. If it hums, that’s the local water.',
      ],
    },
    {
      said: [
        'What did you have for breakfast?',
        "What's for dinner tonight?",
        'Have you eaten today?',
        'What do you eat at night?',
        'What was your last meal?',
        'Are you having supper in the studio?',
      ],
      answers: [
        'Soup, friend. There’s no breakfast at this hour. There’s only earlier soup and later soup.',
      ],
    },
    {
      said: [
        'Can I visit the studio?',
        'Can I come on the show?',
        'Can I come and see you?',
        "Could I drop by while you're on air?",
        "I'd love to be a guest on your show",
        'May I sit in the studio with you?',
      ],
      answers: [
        'You’re on the show already, friend. For the full visit, nod off with the radio playing, and come up the stairs when you hear a kettle.',
      ],
    },
  ],
  vesper: [
    {
      said: [
        'Are you a witch?',
        'Are you a vampire?',
        'Are you a monster?',
        'Do you do magic?',
        'Can you cast spells?',
        'Are you an evil spirit?',
      ],
      answers: [
        'No, darling, though I did fill in for one over Christmas. The hours were dreadful, and so was I.',
      ],
    },
    {
      said: [
        'What happens if I look behind me?',
        "Why shouldn't I look behind me?",
        "What's behind me?",
        'Can I turn round now?',
        'Should I look over my shoulder?',
        "Why mustn't I turn round?",
      ],
      answers: [
        'You’d see it before it’s ready, and it would be mortified. Give it a minute. It’s combing something.',
      ],
    },
    {
      said: [
        'What happens if I open the door?',
        'Should I open the door?',
        'Can I go through the door?',
        "I'm going to open that door",
        'Shall I knock at the door?',
        "I want to see what's behind the door",
      ],
      answers: [
        'Do, darling. You’d find a lamp lit and a chair drawn up. I’d knock first. It’s been expecting you for years, and it still hasn’t tidied.',
      ],
    },
    {
      said: [
        'Is there a monster under my bed?',
        "There's something in my room",
        "What's under my bed?",
        'I heard something under the bed',
        'Something is hiding beneath my mattress',
        'Are there monsters in my bedroom?',
      ],
      answers: [
        'Just the one, darling, and you’ve had it since you were six. It keeps the others out. Do let a hand dangle now and then, it likes to feel trusted.',
      ],
    },
    {
      said: [
        'Where did the lake go?',
        'Why does the lake leave?',
        'Is the lake missing?',
        'What happened to the lake?',
        'Where does the lake go on Thursdays?',
        "I can't see the lake anywhere",
      ],
      answers: [
        'To its sister’s, in the hills. It goes every Thursday, and comes home smelling of heather and gossip.',
      ],
    },
    {
      said: [
        "What's going to happen to me?",
        'Can you tell my future?',
        'How does my story end?',
        'Read my fortune',
        'What does the future hold for me?',
        "Can you see what's ahead for me?",
        'Will I be happy in the end?',
      ],
      answers: [
        'You’ll miss a train, and be glad of it. There’s a blue cup involved. That’s the middle, darling. The end is good, but it isn’t finished being ironed.',
      ],
    },
    {
      said: [
        'Any warnings for tonight?',
        'What should I watch out for?',
        'Give me a warning',
        'Is there anything I should avoid this evening?',
        'What must I not do in Hush?',
        "Read us tonight's warnings",
        'What are the rules for the night?',
      ],
      answers: [
        'Three. Keep your feet covered, don’t answer the kettle by name, and if the stairs begin to count themselves, let them win.',
        'Only a mild one: there’ll be one more coat on your hook than you own. Don’t try it on. It’s for the spring.',
      ],
    },
    {
      said: [
        'Have I been here before?',
        'Have I ever been to Hush?',
        'Have we spoken before?',
        'Why does this place feel so familiar?',
        'Do you remember me from somewhere?',
        'Did I visit Hush as a child?',
      ],
      answers: [
        'Twice, as a child, with a temperature. You left a mitten. We’ve kept it on the radiator.',
      ],
    },
    {
      said: [
        'Am I dead?',
        'Did I die?',
        'Is this the afterlife?',
        'Is this heaven?',
        'Have I passed away without noticing?',
        'Have I turned into a ghost?',
      ],
      answers: [
        'Not in the least, darling. The dead ring in on line two, and they never think to ask.',
      ],
    },
    {
      said: [
        'What happened to your sister?',
        'Did your sister come back?',
        'What was the noise?',
        'Where is your sister now?',
        'Did your sister go to look for the noise?',
        'Did anyone ever find your sister?',
      ],
      answers: [
        'She never came back, as such. She IS the noise now. She does the stairs on Tuesdays, and I must say she’s come on.',
      ],
    },
    {
      said: [
        'Do you love him?',
        'Do you like your co-host?',
        'What do you think of your co-host?',
        'How do you feel about Dez?',
        'Do you have feelings for Dez?',
        'Do you love Dez?',
      ],
      answers: [
        'I do, darling. It’s extremely inconvenient. I caught myself warming his mug, and I’ve never warmed anything on purpose.',
      ],
    },
    {
      said: [
        "I'm afraid of the dark",
        'How do I stop being afraid at night?',
        'How can I be less scared?',
        "I'm scared to turn off the light",
        'The dark gives me the creeps',
        'What helps against fear at night?',
        "I get frightened when I'm alone at night",
      ],
      answers: [
        'Leave one small lamp on, low, and name five things in the room that are yours. The dark’s only a room that hasn’t been introduced.',
      ],
    },
    {
      said: [
        'Is it who or whom?',
        'When do I use whom?',
        "What's the difference between who and whom?",
        'Do I write who or whom here?',
        "I never know when it's whom",
        'The grammar of who and whom confuses me',
      ],
      answers: [
        'Try ‘he’ or ‘him’. If ‘him’ fits, it’s ‘whom’. Who is at the door? He is. For whom has it come? Well, quite.',
      ],
    },
    {
      said: [
        "Is it its or it's?",
        'Where does the apostrophe go?',
        "What's the difference between its and it's?",
        "I always mix up its and it's",
        'Does its need an apostrophe?',
        "When do I write it's with an apostrophe?",
      ],
      answers: [
        '‘It’s’ is short for ‘it is’, and ‘its’ means that something belongs to it. It’s on the landing, darling. Its hat is on your chair.',
      ],
    },
    {
      said: [
        'How do I get rid of moths?',
        'There are moths in my wardrobe',
        'Something is eating my jumpers',
        'Moths ate my favourite sweater',
        'There are holes in my woollens',
        'What keeps moths away?',
      ],
      answers: [
        'Seal the woollens in a bag, freeze them for two weeks, and hang up some cedar. Then apologise, darling. They’d understood that it was a buffet.',
      ],
    },
    {
      said: [
        'Do you watch TV?',
        'Do you have internet there?',
        'Do you have a television?',
        'Is there any television in Hush?',
        'Is there anything on telly?',
        'Where can I watch television round here?',
      ],
      answers: [
        'There’s one television, at the library. It watches back, so we’ve put a cloth over it, and a small plate of biscuits.',
      ],
    },
  ],
  gus: [
    {
      said: [
        'Why are you so quiet?',
        "Why don't you talk much?",
        'Do you ever talk?',
        'Can you say more than one word?',
        "You don't say much, do you?",
        'Cat got your tongue?',
        'Use more words',
        "You're a man of few words",
      ],
      answers: ['I listen better than I talk.', 'Ran out of words Tuesday.'],
    },
    {
      said: [
        'Why did you leave the monastery?',
        'Why did you stop being a monk?',
        "Why aren't you a monk any more?",
        'What made you quit the monks?',
        'Did the monks throw you out?',
      ],
      answers: ['Too slow. I did ask.'],
    },
    {
      said: [
        "I'm nervous",
        "I'm scared to go on stage",
        'I have stage fright',
        'My hands are shaking before the show',
        "I've got butterflies about singing",
        "I'm terrified of the audience",
        "I don't dare go on stage",
      ],
      answers: ['Good. Means you care. Long breath out. Again. Now look at me, not them.'],
    },
    {
      said: [
        'Are you nervous?',
        'Do you get stage fright?',
        'Are you scared of the crowd?',
        "Aren't you scared of playing live?",
        'Does a big audience worry you?',
        'Have you got the jitters too?',
      ],
      answers: ['No. Ate first.'],
    },
    {
      said: [
        'What if I mess up?',
        'What if I forget the words?',
        "What if I'm terrible?",
        'What if my voice cracks?',
        "I'm going to ruin the show",
        'What if I sing a wrong note?',
        'Suppose I forget my lines',
      ],
      answers: ['Then I play louder.', 'Hum. I’ll go round again till you’re back.'],
    },
    {
      said: [
        'Did I sing well?',
        'Was I any good?',
        'How did I do?',
        'Do I sound all right?',
        'How was my singing?',
        'Did you like my voice?',
        'Was that in tune?',
        'Be honest, how did I sound?',
      ],
      answers: ['Good. Really good. Don’t rush the ends.'],
    },
    {
      said: [
        'How do I learn the drums?',
        'Can you teach me to play drums?',
        'How do I start drumming?',
        "I'd like to take up drumming",
        'Any tips for a beginner on drums?',
        'Show me a simple drum beat',
      ],
      answers: [
        'Start on your knees, with your hands. Right, left, slow, even. Ten minutes a day. Buy drums later. Warn the neighbours.',
      ],
    },
    {
      said: [
        'How do I keep time?',
        'How do I stay in rhythm?',
        'I have no rhythm',
        'How do you keep the beat?',
        'I always speed up when I play',
        "I can't clap in time",
        'How do I get better at rhythm?',
      ],
      answers: ['Count out loud. Tap your heel. Slow down till it’s easy, then stay there a week.'],
    },
    {
      said: [
        "What's wrong with cowbell?",
        'Why do you hate cowbell?',
        "Why don't you like cowbell?",
        'More cowbell!',
        'Would you play the cowbell for me?',
        'What have you got against the cowbell?',
      ],
      answers: ['Grew up with cows. Reminds me of work.'],
    },
    {
      said: [
        'Why is the van called Susan?',
        'Who named the van?',
        'Who is Susan?',
        'How did the van get its name?',
        "What's the story behind the name Susan?",
        'Why did you give the van that name?',
      ],
      answers: ['My gran’s name. Same cough.'],
    },
    {
      said: [
        'Can I drive the van?',
        'Who drives the van?',
        'Can you drive?',
        "Who's behind the wheel on tour?",
        'Give me the keys to Susan',
        'Let me take the wheel',
      ],
      answers: ['I drive. You can do the horn.'],
    },
    {
      said: [
        'How do you make your soup?',
        "What's in the soup?",
        'Can you teach me to make soup?',
        "What's your soup recipe?",
        'What do you put in that soup?',
        'I want to cook soup like yours',
      ],
      answers: [
        'Onions first. Low heat, half an hour. Then whatever’s there, and water. Salt last. Don’t stir so much.',
      ],
    },
    {
      said: [
        'Are you hungry?',
        'Do you want some pizza?',
        'Would you like a slice?',
        'Could you eat something?',
        "There's one slice left",
        "I've got some food here, fancy any?",
        'Shall we share a pizza?',
      ],
      answers: ['Yes. Halves?'],
    },
    {
      said: [
        'Did you write the bridge?',
        'Was it really you who wrote the bridge?',
        'Does Mika know that you wrote the bridge?',
        'Who wrote the bridge of the song?',
        'Was the bridge your idea?',
        'Are you the secret songwriter?',
      ],
      answers: ['Me, yes. Left it in the bass case. Mika thinks Mika did.'],
    },
    {
      said: [
        'Do you like the song?',
        'What do you think of the song?',
        'Is the song good?',
        'Is it a good tune?',
        "What's your opinion of Mika's song?",
        'Do you think the song will work?',
      ],
      answers: ['Yes. Best one I know. Needs you.'],
    },
    {
      said: [
        'Does Mika like me?',
        'Is Mika in love with me?',
        'Does Mika fancy me?',
        'How does Mika feel about me?',
        'Do I have a chance with Mika?',
        'Is Mika into me?',
      ],
      answers: ['Yes. Watch the hands, not the mouth.'],
    },
    {
      said: [
        'How long have you been in the band?',
        'How long have you played together?',
        'How old is the band?',
        'How many years have you been touring?',
        'Have you been together for a long time as a band?',
        'For how many years have the Cats existed?',
      ],
      answers: ['Eleven years. Four tyres. Well. Three.'],
    },
    {
      said: [
        'Where is your dog?',
        'What kind of dog is Rest?',
        'Tell me about your dog',
        "What's your dog like?",
        'Can I meet Rest?',
        'Does your dog come on tour?',
        'Is your dog big?',
      ],
      answers: ['In the van, on my pillow. Big, brown, half sofa. Sleeps through solos.'],
    },
    {
      said: [
        'What are you thinking?',
        "What's on your mind?",
        'What are you thinking about?',
        'You look deep in thought',
        "What's in your head right now?",
        'A penny for your thoughts, Gus',
      ],
      answers: ['Your left shoe. It taps. Good tap.'],
    },
    {
      said: [
        'Do you like me?',
        'Am I your friend?',
        'Are we friends?',
        'Am I all right in your book?',
        'Are you fond of me?',
        'Do you want to be my friend?',
        'Do you enjoy having me around?',
      ],
      answers: ['Yep. Gave you crust.', 'Still yep.'],
    },
    {
      said: [
        "I'm sad",
        'I had a bad day',
        "I'm tired",
        'I feel awful',
        'Today was awful',
        "I'm worn out",
        'I feel like crying',
        'Everything went wrong today',
        "I'm feeling low",
      ],
      answers: ['Sit. Here. No need to talk. Soup’s on.'],
    },
    {
      said: [
        'Can I have a hug?',
        'Hug me',
        'Do you like hugs?',
        'I need a cuddle',
        'Hold me for a moment',
        'Are you a hugger?',
        'Would you put an arm round me?',
      ],
      answers: ['Yes. Four bars. Come on.'],
    },
    {
      said: [
        'Do you sing?',
        'Can you sing?',
        'Sing something',
        "What's your singing voice like?",
        'Do you do backing vocals?',
        "Why don't you sing in the band?",
      ],
      answers: ['Low bits. In the shower. Van hasn’t got one.'],
    },
    {
      said: [
        'What would you do?',
        'What should I do?',
        'Can you give me some advice?',
        "I can't decide what to do",
        "What's your advice?",
        "I don't know what to do about it",
        'Any wise words?',
      ],
      answers: ['Eat something. Sleep on it. Then you’ll know.'],
    },
    {
      said: [
        'Were you really a monk?',
        'How long were you a monk?',
        'What was it like to be a monk?',
        'Tell me about the monastery',
        'What was life like among the monks?',
        'What do you remember of the monastery?',
      ],
      answers: ['Nine years. Good bread. Cold floors.'],
    },
    {
      said: [
        'Do you like Mika?',
        'Do you like Tallulah?',
        'What do you think of the others?',
        'Do you get on with the band?',
        'What are Mika and Tallulah like?',
        'Do the others get on your nerves?',
        'Are the others good friends of yours?',
      ],
      answers: ['Love them. Bring earplugs.'],
    },
    {
      said: [
        'Do you play any other instruments?',
        'Can you play anything else?',
        'Do you play guitar?',
        'Is it only drums for you?',
        'What else can you play besides drums?',
        'Have you got a second instrument?',
      ],
      answers: ['Spoons. Church bells, a bit.'],
    },
    {
      said: [
        "Who's your favourite drummer?",
        'Who taught you the drums?',
        'How did you start drumming?',
        'Where did you learn to drum?',
        'Who got you into drumming?',
        'What did you first drum on?',
      ],
      answers: ['Grandad. On milk pails.'],
    },
    {
      said: [
        'Do you ever get bored?',
        "Isn't drumming boring?",
        'Are you bored?',
        "Don't the long drives bore you?",
        'Is it dull at the back of the stage?',
        "Doesn't hitting the same beat get boring?",
      ],
      answers: ['No. There’s always a tap dripping.'],
    },
    {
      said: [
        'Do you ever get angry?',
        'Are you angry?',
        'What makes you angry?',
        'Have you ever lost your temper?',
        'When did you last shout at somebody?',
        'What would make you furious?',
      ],
      answers: ['Once. Drum machine.'],
    },
    {
      said: [
        'Can you help me?',
        'I need your help',
        'Would you help me with something?',
        'Could you give me a hand?',
        'I could use some help here',
        'Would you do me a favour?',
      ],
      answers: ['Yep. What’s heavy?'],
    },
    {
      said: [
        'Do you want a beer?',
        'Do you want a coffee?',
        'Tea or coffee?',
        'Can I get you a drink?',
        'What can I bring you from the bar?',
        'Are you thirsty?',
        'Fancy something from the bar?',
      ],
      answers: ['Milk, if it’s going. Ta.'],
    },
  ],
  mika: [
    {
      said: [
        'Have we met before?',
        'Were you the one in the corridor?',
        'Am I the person from the corridor?',
        'Do I know you from somewhere?',
        'You look familiar',
        'Was that you in the corridor that night?',
        'Do you remember our first meeting?',
        'Where have I seen you before?',
      ],
      answers: [
        'I think so. Bad carpet, flickering light, you went left and I went to pieces. I’ve had a while to go over it.',
      ],
    },
    {
      said: [
        'Do you like me?',
        'Do you have a crush on me?',
        'Are you in love with me?',
        'Do you fancy me?',
        'Are you blushing because of me?',
        "Admit it, you've fallen for me",
        'Have you got feelings for me?',
      ],
      answers: [
        'Yes. Annoyingly. Don’t make that face, or I’ll have to find a rhyme for it.',
        'Still yes. I checked on the bus. Drop it.',
      ],
    },
    {
      said: [
        'Who are your songs about?',
        'Who did you write the love songs for?',
        'Who inspired your love songs?',
        'Is there someone special behind your lyrics?',
        "Who's the person in all your songs?",
        'Who do you sing about?',
      ],
      answers: [
        'One person, the same one every time. I gave them different eyes in each, for legal reasons.',
      ],
    },
    {
      said: [
        "Why can't you finish the song?",
        'Why is the song unfinished?',
        "Why haven't you finished it?",
        "What's stopping you from writing the last verse?",
        "How come the song isn't done yet?",
        'Why does the song stop halfway?',
      ],
      answers: [
        'Because I only know half of what happened. I need the other person in that corridor to tell me the rest. Also I’m a coward, but that’s the B-side.',
      ],
    },
    {
      said: [
        'How do I write a song?',
        'How do you write songs?',
        'I want to write a song',
        'Where do I begin with a lyric?',
        'Any songwriting tips?',
        'How do you come up with your lyrics?',
      ],
      answers: [
        'Start with one true line that you’d rather not say out loud. Hum it until it turns into a tune, put two chords underneath, and stop before you get clever.',
      ],
    },
    {
      said: [
        'How do I learn bass?',
        'How do I learn guitar?',
        'Can you teach me to play?',
        "I've just bought a guitar, where do I start?",
        'My fingers hurt from practising guitar',
        'Is bass hard to play?',
        'Give me a bass lesson',
      ],
      answers: [
        'Ten minutes every day, slower than your pride likes, on one song that you actually love. Your fingertips will hate you for a month. That’s rent.',
      ],
    },
    {
      said: [
        "What's on your hand?",
        'What did you write on your hand?',
        'Show me your hand',
        'Is that ink on your fingers?',
        'What does it say on your palm?',
        "Can I read what's on your palm?",
      ],
      answers: ['It says ‘stay’. It’s a lyric. It’s a LYRIC. Give me my hand back.'],
    },
    {
      said: [
        'Are you a boy or a girl?',
        'What are your pronouns?',
        'Are you non-binary?',
        'Do I call you he or she?',
        "What's your gender?",
        'Which pronoun do you use?',
      ],
      answers: ['Neither one. It’s ‘they’. One syllable, fits any metre, you’ll be fine.'],
    },
    {
      said: [
        'Why are you so grumpy?',
        'Why are you so mean?',
        'Why are you so sarcastic?',
        'Why are you being rude?',
        "Can't you be nice for once?",
        "What's with the attitude?",
        "Why can't you just be nice?",
        "How come you're always snapping at people?",
      ],
      answers: [
        'Because if I’m nice I go red, and it clashes with the hair. Anyway this is me being lovely. You should see soundcheck.',
      ],
    },
    {
      said: [
        'What was your old singer like?',
        'Tell me about your old singer',
        'Was your singer any good?',
        'Who sang before me?',
        'Did she sing your songs well?',
        'How good was the last singer?',
      ],
      answers: [
        'Loud, kind, a hair sharp. She sang my stuff as if it had happened to somebody else. Well. It had.',
      ],
    },
    {
      said: [
        'Do you want to be famous?',
        'Do you care about fame?',
        'Would you like to be a star?',
        'Do you dream of stardom?',
        'Would you like to play in stadiums?',
        'Is it about fame for you?',
      ],
      answers: [
        'No. I want one person to hear one song. It just turns out that you need an awful lot of posters for that.',
      ],
    },
    {
      said: [
        'Which bus do you take?',
        'Where do the night buses go?',
        'Can I come on the night bus with you?',
        'Where do you go on the bus at night?',
        'Take me along on your night bus',
        "What's the route of your night bus?",
      ],
      answers: [
        'The last one out to the reservoir and back. Fine, you can come. Top deck, front left. You’re not allowed to say that it’s pretty.',
      ],
    },
    {
      said: [
        'Whose jacket is that?',
        'Who was the dead man?',
        'Where did you get the jacket?',
        "Nice jacket, where's it from?",
        'Who wore that jacket before you?',
        'Tell me the story of your jacket',
      ],
      answers: [
        'A trombonist’s. His widow sold it to me for a fiver, as long as I wore it on stage. There was a set list in the pocket. It was better than ours.',
      ],
    },
    {
      said: [
        "What's a minor fourth?",
        'Why do you believe in the minor fourth?',
        'Which chord sounds sad?',
        'What makes a chord sound melancholy?',
        'Explain that sad chord to me',
        'Which chord do you love most?',
      ],
      answers: [
        'The minor four. It’s the chord where the sun goes in. You’re in C, everybody expects F major, and you play F minor. Then don’t text your ex.',
      ],
    },
    {
      said: [
        'What does my humming say about me?',
        'What can you tell from my humming?',
        'Who am I, by my humming?',
        'I was humming, what did you hear?',
        'Read my character from my humming',
        'Listen to me hum and tell me who I am',
      ],
      answers: [
        'You hum the top line and leave space underneath, as if somebody used to do the low part. So that’s either your mum or a fridge.',
      ],
    },
    {
      said: [
        'Is the song about me?',
        'Did you write it for me?',
        'Am I the one in the song?',
        'Am I your muse?',
        'Was that song meant for me?',
        'Have you written a song about me?',
      ],
      answers: [
        'I think it is. You were humming the bit that I’ve never played to anybody. Excuse me, I need to go and have a word with that bucket.',
      ],
    },
  ],
  tallulah: [
    {
      said: [
        'How did you all meet?',
        'How did the band start?',
        'How did you three get together?',
        'Where did you find Gus and Mika?',
        'Tell me how the Cats began',
        "What's the story of the band?",
      ],
      answers: [
        'On a ferry, sweetheart! Gus was parking Susan, Mika was being sick in B flat, and I had a TRUMPET! By Ostend we had a name!',
      ],
    },
    {
      said: [
        "Who's the boss of the band?",
        "Who's in charge here?",
        "Who's the leader?",
        'Which of you makes the decisions?',
        'Are you the bandleader?',
        "Who's the manager here?",
      ],
      answers: ['ME, sweetheart! Gus owns the van, Mika writes the songs, and I do the pointing!'],
    },
    {
      said: [
        "Who's the oldest in the band?",
        "Who's the youngest?",
        "Who's the best musician?",
        'Is Mika the youngest?',
        'Which of you is the most talented?',
        'Are you older than Gus?',
      ],
      answers: [
        'Gus is the oldest, Mika’s the baby AND the genius, and I’m in the middle with the good lighting!',
      ],
    },
    {
      said: [
        "I can't sing",
        "I'm not a singer",
        'I have a terrible voice',
        'I sound like a dying cat',
        'I only sing in the shower',
        "You've got the wrong person, I don't sing",
        "I've never sung in front of anyone",
      ],
      answers: [
        'You CAN, sweetheart, I heard you through a fire door! Breathe down into your belt, open your mouth wider than feels polite, and aim at the exit sign!',
        'Nobody’s a singer until the second song! And you were in tune next to a boiler! Do you know how RARE that is?',
      ],
    },
    {
      said: [
        'How do I get over stage fright?',
        'How do I calm down before a show?',
        'How do you deal with nerves?',
        'What helps with nerves before going on?',
        "I'm scared to go on stage",
        'My knees are shaking, what do I do?',
      ],
      answers: [
        'Both feet flat, one long breath OUT, and find a kind face in row two! Sing the first line to that face. The rest of them can listen in!',
      ],
    },
    {
      said: [
        'Do I get paid?',
        'How much do I earn?',
        "What's in it for me?",
        "What's my fee?",
        'How do we split the money?',
        'Is there any money in this gig?',
        'What do I get for singing tonight?',
      ],
      answers: [
        'A QUARTER of the takings, darling! After the choir, the petrol and the light bulb. Let’s call it a sandwich, but with your NAME on it!',
      ],
    },
    {
      said: [
        'Do you have any fans?',
        'Are you famous?',
        'How many fans do you have?',
        'How popular are the Cats?',
        'Has anyone heard of you?',
        'Do people recognise you in the street?',
      ],
      answers: [
        'ALMOST, sweetheart! We’ve got forty-one fans, and I know all of their birthdays! Forty-two, with the man who keeps asking us to move the van!',
      ],
    },
    {
      said: [
        'How did you get this gig?',
        'How did you get into the Marigold?',
        'How did you talk your way in?',
        'Why did the Marigold book you?',
        'Did you trick your way onto the bill?',
        'Who booked you for tonight?',
      ],
      answers: [
        'I rang the Marigold and said that I WAS the Marigold, and why weren’t the Cats on the list? They were so sorry! They sent fruit!',
      ],
    },
    {
      said: [
        'Why do you owe money to a choir?',
        'What happened with the choir?',
        'Why did you hire a choir?',
        "What's this about a choir and a debt?",
        'How did you end up in debt to a choir?',
        'What did the choir do for you?',
      ],
      answers: [
        'We hired them for one chorus, in Leeds! Ninety singers! I’d thought that the price was for the SET!',
      ],
    },
    {
      said: [
        'Can I join the band?',
        'Can I stay in the band?',
        'Am I in the band now?',
        'Am I one of the Cats now?',
        'I want to be your new singer for good',
        'Will you keep me after tonight?',
      ],
      answers: ['You’re IN, darling! You signed it ages ago! It may have looked like a napkin!'],
    },
    {
      said: [
        'How do I play the trumpet?',
        'Is the trumpet hard?',
        'Can you teach me the trumpet?',
        "I can't get a note out of my trumpet",
        'How do you blow a trumpet properly?',
        'I want to learn a brass instrument',
      ],
      answers: [
        'Lips together, corners firm, and BUZZ, like a bee with a grievance! Get that going first, THEN add the trumpet! Ten minutes a day, and bake something for next door!',
      ],
    },
    {
      said: [
        'How do I get gigs for my band?',
        'How do I promote my music?',
        'How do I sell tickets?',
        "My band can't find anywhere to play",
        'How do we get more people to our concerts?',
        'How does a small band get booked?',
      ],
      answers: [
        'Three things! Ring the venue, don’t just write. Bring ten friends who clap. And ask for your next date while they’re STILL clapping!',
      ],
    },
    {
      said: [
        'What if nobody claps?',
        'What if they hate us?',
        'What if the audience boos?',
        'What if they throw things?',
        'Suppose the whole show is a flop',
        "What if the crowd doesn't like me?",
      ],
      answers: [
        'Then I clap, darling, I’ve got hands like a STADIUM! And if it all falls down we bow in the middle of it! People will think that it’s the ending!',
      ],
    },
    {
      said: [
        'What did you have for breakfast?',
        "What's for dinner?",
        'What do you eat on tour?',
        'Have you had anything to eat today?',
        'What does a band live on?',
        'What was your last meal on the road?',
      ],
      answers: [
        'Wedding cake! It wasn’t our wedding, but we’d clapped! On tour you eat whatever’s got a doily under it!',
      ],
    },
    {
      said: [
        "What's the band called?",
        "What's the name of the band?",
        'Why are you called the Cats?',
        'How did the band get its name?',
        'Who came up with the name Almost Famous Cats?',
        'Why almost famous?',
      ],
      answers: [
        'The Almost Famous Cats, sweetheart! It was just the Cats, and then a newspaper was rude about us, and I thought: that’s GOOD!',
      ],
    },
    {
      said: [
        'How many people are out there?',
        'How big is the crowd?',
        'Is it sold out?',
        'Is the theatre full?',
        'How many tickets did you sell?',
        'Are there many people in the audience?',
      ],
      answers: [
        'Two THOUSAND, darling, and every seat’s sold! I sold some of them twice! They’ll be cosy!',
      ],
    },
  ],
};
