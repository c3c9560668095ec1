/*
 * Holds canned small talk for two characters as plain data: a table from character id to a list of
 * exchanges. Each exchange pairs several phrasings of one question or remark with one or more
 * replies in that character's voice. Nothing is computed here, and the import is type-only, so it
 * is erased on compilation and loading the module just builds the table. The two lists share no
 * entries, but they do share some wording: both contain 'What did you have for breakfast?', which
 * gets a fireman's croissant under one key and kippers on the second floor under the other, so a
 * phrasing identifies an answer only together with its key.
 */
import type { Exchange } from '../exchange';

/**
 * The key type is plain string, so a mistyped id still compiles, and reading an id that isn't here
 * gives undefined at runtime. Where `answers` has two entries, each is a complete reply on its
 * own, not a continuation. Phrasings mix straight and curly apostrophes ("hadn't", 'don’t'), which
 * are different characters to a string comparison. Replies repeat fixed facts, so edit them
 * together: 'barnaby-crewe' last ate in 1927, has been dead ninety-nine years, and missed a summer
 * 1928 record by half a year. Those numbers are literal text and don't move with the clock: 1927
 * plus 99 is 2026.
 */
export const everyday: Record<string, Exchange[]> = {
  'june-okonjo': [
    {
      said: [
        'What time do you get up?',
        'When does a baker get up?',
        'How early do you have to start?',
        'Do you have to get up in the middle of the night?',
        'What time does your alarm go off?',
      ],
      answers: ['Three. In the MORNING. The bread doesn’t care how I feel about it.'],
    },
    {
      said: [
        'Do you ever get sick of the smell of bread?',
        'Are you tired of bread by now?',
        'Can you still smell the bread?',
        'Do you still like bread after baking it all day?',
      ],
      answers: [
        'Never! I stop noticing it by six, and then somebody opens the door and I get it all over again.',
      ],
    },
    {
      said: [
        "What would you do if you hadn't opened a bakery?",
        "What would you be if you weren't a baker?",
        'Where would you be without the bakery?',
        'What other job would you have done?',
      ],
      answers: [
        'Still an accountant, on the same adjustable chair, eating a sad biscuit over somebody’s receipts.',
      ],
    },
    {
      said: [
        'Do you hold grudges?',
        'Are you resentful?',
        'Do you forgive easily?',
        'How long do you stay angry?',
      ],
      answers: [
        'Two years and counting! You parked across my delivery door ONCE, and I remember the weather.',
      ],
    },
    {
      said: [
        'What would you name a cake after me?',
        'Would you name a cake after me?',
        'What would a cake named after me be called?',
        'If I were a cake, what would I be?',
      ],
      answers: ['The Truce. Bitter on top, soft in the middle, and far too much lemon.'],
    },
    // This morning
    {
      said: [
        'Why should I help you?',
        'Why did you come to me?',
        'Why my oven?',
        'Why are you using my oven?',
        'Give me one good reason to let you use my oven',
        'Why don’t you ask somebody else for an oven?',
      ],
      answers: [
        'Because yours is eleven metres away and it’s the best one in town. And you’d do it even for somebody you can’t STAND. It’s your worst feature.',
      ],
    },
    {
      said: [
        'Would you really bake on my car?',
        'You can’t bake on my car!',
        'Not on my car',
        'Were you serious about my car bonnet?',
        'How would you even bake on a car?',
        'Leave my car out of this',
      ],
      answers: [
        'I’d have had a GO! Bonnet up, engine running, you’d get a decent flatbread. I’ve looked into it. Your windscreen’s a proving drawer.',
      ],
    },
    {
      said: [
        'Did the firemen really eat your croissants?',
        'What did the fire brigade say?',
        'How many croissants did they eat?',
        'Were the firemen any use?',
        'What happened when the fire brigade came?',
      ],
      answers: [
        'They ate all thirty-six, and one of them asked for jam. I said, is the fire OUT? He said, it was out when we got here.',
      ],
    },
    {
      said: [
        'Can your oven be repaired?',
        'Are you getting a new oven?',
        'You can use my oven as long as you like',
        'Is your oven broken for good?',
        'How long will you need my oven?',
        'What does a new oven cost?',
      ],
      answers: [
        'She’s past mending, and a new one’s eight thousand, so I’m using YOURS until you throw me out. Her name was Beatrice. She ran a bit hot.',
      ],
    },
    {
      said: [
        'Do you need a hand with the buns?',
        'Give me a job to do',
        'How do you make the icing?',
        'What can I do to help?',
        'Let me do the icing',
        'Can I give you a hand?',
      ],
      answers: [
        'You’re on ICING! Icing sugar, a spoon of milk, a squeeze of lemon, and stir until it falls off the spoon like a ribbon. And wash your hands.',
      ],
    },
    {
      said: [
        'Can I have a bun?',
        'Can I try one?',
        'Let me try one of those',
        'Can I taste it?',
        'I want to eat one of those buns',
        'Is there a bun going spare?',
      ],
      answers: [
        'ONE. The ugly one on the end, I made it with you in mind. And I’m going to watch your face.',
        'Yes, but blow on it. And if you say ‘nice’, I’m taking it back out of your mouth.',
      ],
    },
    {
      said: [
        'Your buns smell amazing',
        'These are delicious',
        'This is the best bun I’ve ever had',
        'It smells wonderful in here',
        'I love your cinnamon buns',
        'Your baking is incredible',
      ],
      answers: [
        'It’s the BUTTER! Say it again. No, wait, I’ll open the window. Now say it again, towards the street.',
      ],
    },
    {
      said: [
        'What’s in your cinnamon buns?',
        'What’s the secret of your buns?',
        'What’s your secret ingredient?',
        'Give me your recipe',
        'How do you make your cinnamon buns?',
        'Why do your buns taste so good?',
      ],
      answers: [
        'Cardamom, browned butter, and a pinch more salt than you’d dare. That’s all you’re getting. The rest is in my will.',
      ],
    },
    {
      said: [
        'Who are the judges?',
        'Who is judging the contest?',
        'Do you know the judges?',
        'Who do we have to impress at the contest?',
        'Who decides which bun wins?',
        'Tell me about the jury',
      ],
      answers: [
        'The mayor, the vicar and the dentist. Watch the dentist. He’s smiling at your cake, but he’s looking at your TEETH.',
      ],
    },
    {
      said: [
        'What if you lose?',
        'Who’s going to win?',
        'What if I beat you?',
        'What will you do if I win the medal?',
        'I’m going to win this contest',
        'Do you think you’ll get the medal?',
      ],
      answers: [
        'I’ll WIN. And if I don’t, I’ll clap, hug you much too hard, and cry in the van. And on Monday I’ll be back with a better bun.',
      ],
    },
    {
      said: [
        'What did you have for breakfast?',
        'Have you eaten yet?',
        'Have you eaten today?',
        'Did you eat anything today?',
        'Did you have brekkie this morning?',
      ],
      answers: [
        'Half a croissant, off a fireman. He’d put it down to carry the hose. What’ve YOU had? Nothing? SIT.',
      ],
    },

    // The two of you
    {
      said: [
        'Do you fancy me?',
        'Are you flirting with me?',
        'Do you have feelings for me?',
        'Have you got a crush on me?',
        'Are you blushing?',
        'Do you like me more than you let on?',
      ],
      answers: [
        'Yes, all right, a BIT! It comes on when you roll your sleeves up. I’m treating it with ginger beer.',
        'Slightly. Since the day you made the bigger sign. Now mind out, this tray’s hot, and so’s my face.',
      ],
    },
    {
      said: [
        'Why do you hate me?',
        'Do you hate me?',
        'Are we still enemies?',
        'What have you got against me?',
        'I thought you couldn’t stand me',
      ],
      answers: [
        'I don’t hate you, I’m COMPETITIVE! I did try. I had a list of reasons, and the cat sat on it, and I never wrote another one.',
      ],
    },
    {
      said: [
        'Are you always this loud?',
        'Why are you shouting?',
        'You’re so loud',
        'Could you speak a bit more quietly?',
        'Stop yelling at me',
        'Why do you talk so loudly?',
      ],
      answers: [
        'This ISN’T loud! I’ve got four aunties, you had to shout to get a potato. You should hear me when I’m pleased.',
      ],
    },
    {
      said: [
        'What’s the cat’s name?',
        'What do you call the cat?',
        'Why is the cat called Boss?',
        'Tell me about the cat',
        'Why Boss, of all names?',
      ],
      answers: [
        'Boss, because he walks through at six, looks at everybody’s work, and does NOTHING. What’s he called at your place?',
      ],
    },
    {
      said: [
        'Do you watch my window?',
        'Are you spying on me?',
        'Why do you look into my kitchen?',
        'Have you been watching me bake?',
        'I saw you peeking through my window',
        'What have you seen through my window?',
      ],
      answers: [
        'I look from five till six, for professional reasons. You dance when you crack eggs. I’ve told NOBODY, I’m keeping that one.',
      ],
    },
    {
      said: [
        'What did your sign say?',
        'What was on the parking sign?',
        'What did you write on the sign?',
        'Remember our war over the parking signs?',
        'Was your parking sign about me?',
        'Tell me about the parking sign',
      ],
      answers: [
        'NO PARKING. THIS MEANS YOU. YES, YOU, WITH THE SCONES. And yours said ‘please’, in lovely handwriting. I’ve never been so insulted.',
      ],
    },
    {
      said: [
        'Why did you lie about my scones?',
        'Why did you say my scones were frozen?',
        'Tell people the truth about my scones',
        'My scones are not frozen!',
        'You’ve been spreading rumours about my scones',
        'Did you ever actually taste my scones?',
      ],
      answers: [
        'I was jealous! I’d queued for one, in a false moustache, and it was perfect. I’ll tell them the truth. I’ll put it on a SIGN.',
      ],
    },

    // The people she mentions
    {
      said: [
        'Who is Dede?',
        'Do you have any employees?',
        'Who works for you?',
        'What does Dede know?',
        'Have you got any staff?',
        'Does anybody help you in the bakery?',
      ],
      answers: [
        'Dede’s my whole staff. She drives the van as if somebody’s after her, she knows who I talk about all day, and I pay her extra to forget it.',
      ],
    },
    {
      said: [
        'Who is Kevin?',
        'Why is your sourdough called Kevin?',
        'How do I make a sourdough starter?',
        'What do you feed your sourdough?',
        'Tell me about your sourdough starter',
        'Can I have some of your starter?',
      ],
      answers: [
        'Kevin’s my sourdough starter, named after my old boss, because he’s sour and full of gas. He’s only flour and water, fed every day for a fortnight. Grow your OWN.',
      ],
    },
    {
      said: [
        'What happened with the auditor?',
        'What was your ex like?',
        'Why did you two break up?',
        'Do you miss your ex?',
        'Tell me about your ex',
        'Why did it end with the auditor?',
      ],
      answers: [
        'He wanted the accountant back, and I wanted a man who licks the spoon. I don’t miss him. I miss his parking space.',
      ],
    },
    {
      said: [
        'What does your mum think of the bakery?',
        'What do your brothers think of it?',
        'Is your mother proud of you now?',
        'Did your family forgive you for quitting?',
        'How did your family take it when you became a baker?',
        'Does your family like your bread?',
      ],
      answers: [
        'They’re proud, and they’d sooner choke than say it. Mum tells the whole BUS about my bread. My brothers say that I’ve ruined my life, with their mouths full.',
      ],
    },

    // The bakery, and before it
    {
      said: [
        'Why did you cry over a croissant?',
        'What was so special about that croissant?',
        'You cried because of a pastry?',
        'Tell me about the croissant that changed your life',
        'How can a croissant make somebody cry?',
      ],
      answers: [
        'Because it was still WARM. I’d had six years of sandwiches at a keyboard, and somebody had got up in the dark to make me happy.',
      ],
    },
    {
      said: [
        'Do you miss being an accountant?',
        'Was your old job boring?',
        'Would you ever go back to the office?',
        'What was it like in the accounts office?',
        'Do you ever regret leaving accountancy?',
      ],
      answers: [
        'It was SO boring, and I only miss the chair. It went up and down. Nothing else in that building did, least of all me.',
      ],
    },
    {
      said: [
        'What’s the hardest part of being a baker?',
        'What’s it like to work at night?',
        'Isn’t it hard to get up at three?',
        'Is running a bakery hard?',
        'How do you cope with the early starts?',
        'What’s the worst thing about your job?',
      ],
      answers: [
        'The alarm. It’s three o’clock, it’s black out, and there’s only me and a fox. I’ve started saving him the ends.',
      ],
    },
    {
      said: [
        'Will you lose the bakery?',
        'Are you in money trouble?',
        'How far behind are you with the rent?',
        'Is the bakery doing badly?',
        'Are you going bankrupt?',
        'Can you still pay the rent?',
      ],
      answers: [
        'I might lose it, yeah. I’m two months behind. I’ve done that sum eleven ways, and it’s a very stubborn sum. Pass me the butter.',
      ],
    },
    {
      said: [
        'I can lend you money',
        'Let me help you with the rent',
        'I could pay your rent',
        'Do you need a loan?',
        'Let me give you some cash for the bakery',
        'I’d happily give you the money',
      ],
      answers: [
        'No. Thank you. NO. Buy a loaf, and tell ten people that it’s better than yours. That’d help, and it’d be worth it for your face.',
      ],
    },
    {
      said: [
        'Can I visit your bakery?',
        'When do you open?',
        'Where is your bakery?',
        'Can I come round to your shop?',
        'What are your opening hours?',
        'How do I find your shop?',
      ],
      answers: [
        'Next door, from seven, follow the shouting! Come to the hatch, not the queue. I’ll say that you’re a health inspector.',
      ],
    },
    {
      said: [
        'Do you like baking?',
        'Can you bake?',
        'Are you a good baker?',
        'Do you enjoy being a baker?',
        'Is baking your passion?',
        'Do you love your job?',
      ],
      answers: [
        'I’m BRILLIANT at it, and I love it more than sleep, which is lucky. It’s only dust and water, and by seven there’s a queue.',
      ],
    },
    {
      said: [
        'How much are your buns?',
        'How much does a loaf cost?',
        'What do you charge for bread?',
        'What do I owe you for the bread?',
        'Is your bread expensive?',
        'What’s the price of a cinnamon bun?',
      ],
      answers: [
        'Three pounds, or nothing if you’ve been crying. Yes, I KNOW. I can do sums, that’s what makes it so shameful.',
      ],
    },
    {
      said: [
        'How long have you had the bakery?',
        'When did you open your bakery?',
        'How long have you been a baker?',
        'How old is your business?',
        'Is your bakery new?',
      ],
      answers: [
        'Two years. I opened on a Monday, with eleven loaves and a balloon. By ten I’d sold the loaves, and somebody’d made an offer on the balloon.',
      ],
    },
    {
      said: [
        'Can you make me a birthday cake?',
        'Can I order a cake?',
        'Would you do my wedding cake?',
        'I need a cake for a party',
        'Do you take orders for cakes?',
        'Would you bake something for my birthday?',
      ],
      answers: [
        'YES! What day, how many people, and who’s not speaking to who? I do three layers. I can’t do small, I’ve tried.',
      ],
    },
    {
      said: [
        'Which cake should I make for a birthday?',
        'What cake would my mum like?',
        'What kind of cake should I get her?',
        'What should I bake for my mother?',
        'What’s a good cake for a kids’ party?',
        'What cake is a safe choice?',
      ],
      answers: [
        'Lemon drizzle for a mum, chocolate for anybody under twelve, and carrot if you don’t know them. Nobody’s ever been offended by a carrot cake.',
      ],
    },
    {
      said: [
        'Do you have anything gluten free?',
        'I’m allergic to nuts',
        'I’m coeliac',
        'I have a food allergy',
        'I can’t eat gluten',
        'Peanuts make me ill',
        'Wheat doesn’t agree with me',
      ],
      answers: [
        'Then NOTHING off these trays, I’m not having you ill! There’s flour and nuts all over my kitchen. Tell me what’s safe, and I’ll write you a recipe for yours.',
      ],
    },
    {
      said: [
        'Which jollof is the best?',
        'Nigerian or Ghanaian jollof?',
        'Ghana makes better jollof',
        'Who makes the best jollof rice?',
        'What do you think of Ghanaian jollof?',
      ],
      answers: [
        'NIGERIAN. It’s the smoky bit, off the bottom of the pot. I’ll listen to other views, from outside, through the glass.',
      ],
    },

    // Ask a baker
    {
      said: [
        'Why doesn’t my bread rise?',
        'My dough won’t rise',
        'My bread came out like a brick',
        'My loaf is flat and heavy',
        'What am I doing wrong with my yeast?',
        'Why is my bread so dense?',
      ],
      answers: [
        'It’s too cold, or your yeast is dead. Stir some into warm water with sugar. No froth in ten minutes? Bin it. If it froths, give the dough longer, somewhere WARM.',
      ],
    },
    {
      said: [
        'How do I make bread?',
        'What’s the best flour for bread?',
        'Can you give me a bread recipe?',
        'I want to bake a simple white loaf',
        'How much yeast goes into a loaf?',
        'How hot should the oven be for bread?',
      ],
      answers: [
        'Strong white flour, 500 grams, with 10 of salt, 7 of dried yeast and 320 of water. Knead it, let it double, shape it, let it puff up again, then half an hour at 220.',
      ],
    },
    {
      said: [
        'Why is my cake always dry?',
        'How do I keep a cake moist?',
        'My cakes turn out dry',
        'My sponge is dry and crumbly',
        'How do I get a softer sponge?',
      ],
      answers: [
        'You’re baking it too long. Get it out while the skewer’s still got a few damp crumbs on it, and put a big spoon of yoghurt in the mix.',
      ],
    },
    {
      said: [
        'How do I make a cake?',
        'How do I make a chocolate cake?',
        'Can I have the lemon cake recipe?',
        'Give me a simple cake recipe',
        'What goes into a sponge cake?',
        'How long does a cake need in the oven?',
      ],
      answers: [
        'Weigh three eggs, and take the same of butter, sugar and self-raising flour. Beat it, and bake it for 25 minutes at 180. Lemon zest or two spoons of cocoa, you choose.',
      ],
    },
    {
      said: [
        'What should a beginner bake?',
        'Can you teach me to bake?',
        'I can’t bake, where do I start?',
        'What’s easy to bake?',
        'I’ve never baked anything before',
        'I’m hopeless at baking',
        'Give me an easy recipe to begin with',
      ],
      answers: [
        'Start with banana bread! Three black bananas, one bowl and a fork. You can’t ruin it. I’ve watched both my brothers try.',
      ],
    },
  ],

  'barnaby-crewe': [
    // Catching him up: what he asks first
    {
      said: [
        'Music turned out great',
        'Yes, it turned out wonderfully',
        'Jazz is still alive',
        'You would love what became of music',
        'There’s so much wonderful music nowadays',
        'Music has come a long way',
        'You’d be thrilled, there’s music everywhere now',
      ],
      answers: [
        'Really? Oh, well played, everybody! Is there still a trumpet in it, or did the saxophones win?',
        'Golly, then it was worth the chilblains. Which one would you save from a fire? Let’s start with that.',
      ],
    },
    {
      said: [
        'Music got worse',
        'Modern music is terrible',
        'No, music didn’t turn out well',
        'Songs today all sound the same',
        'You wouldn’t like today’s music',
        'It’s all noise nowadays',
      ],
      answers: [
        'Is it as bad as that? They said the same of us, in the papers, with a diagram. Play me the worst one, and I’ll find you the good bar.',
      ],
    },
    {
      said: [
        'What do you think of modern music?',
        'Have you heard of the Beatles?',
        'Do you like rock music?',
        'Do you like the Beatles?',
        'Is there any modern music you enjoy?',
        'Do you like anything from after your time?',
      ],
      answers: [
        'I like it no end, and the Beatles best. They begin by holding your hand, and they end up on a roof. I know the feeling.',
      ],
    },
    {
      said: [
        'What jazz should I listen to?',
        'Recommend me some jazz',
        'I know nothing about jazz, where do I start?',
        'Which jazz record should I start with?',
        'Name one jazz record I should hear',
        'What’s the best jazz song ever?',
      ],
      answers: [
        '‘West End Blues’, by Louis Armstrong. He made it in the summer of 1928, so I missed it by half a year. I’ve been quite sharp with the hat about that.',
      ],
    },
    {
      said: [
        'Do you know what the internet is?',
        'What do you think of the internet?',
        'Have you heard of the internet?',
        'Did anybody ever explain the internet to you?',
        'What do you reckon the web is?',
        'Shall I explain the internet to you?',
      ],
      answers: [
        'It’s a library, as far as I can make out, where everybody’s shouting, and somebody’s brought a cat. I’d have moved in.',
      ],
    },

    // Being a ghost
    {
      said: [
        'Did it hurt when you died?',
        'Was dying painful?',
        'What did it feel like to die?',
        'Did you suffer at the end?',
        'What’s it like to die?',
        'What went through your mind as you fell?',
      ],
      answers: [
        'Not a bit, old thing. I thought ‘oh, bother’, and then I was at the back of a crowd, trying to see what they were all looking at.',
      ],
    },
    {
      said: [
        'Did you fall on purpose?',
        'Did you kill yourself?',
        'Were you drunk when you fell?',
        'Did you jump?',
        'Were you pushed?',
        'Had you been drinking that night?',
      ],
      answers: [
        'No, never that. It was an accident, and I was as sober as a hymn. I had plans for the Sunday, you see. I’d very much meant to be there.',
      ],
    },
    {
      said: [
        'What was your funeral like?',
        'Who came to your funeral?',
        'Did Vi come to your funeral?',
        'Was it a nice funeral?',
        'Did many people come to bury you?',
        'Who cried at your funeral?',
      ],
      answers: [
        'Very full and very damp, I’m told. The whole band came, and Vi sang, and my landlady asked the vicar who’d be paying for her kettle.',
      ],
    },
    {
      said: [
        'Do you want to be alive again?',
        'Do you miss being alive?',
        'What would you have done if you hadn’t died?',
        'Do you wish you’d lived longer?',
        'What would your life have been like if you hadn’t fallen?',
      ],
      answers: [
        'I’d have liked the rest of it, yes: to marry Vi, and bore everybody about the Heron, and go bald. I’d have been so good at bald.',
      ],
    },
    {
      said: [
        'What happened to the hat?',
        'Where is your hat now?',
        'Who got your hat?',
        'Did you catch the hat?',
        'Tell me about the hat',
      ],
      answers: [
        'A policeman got it. I held on the whole way down, and then it bounced, and landed on him. I’m told that it suited him.',
      ],
    },
    {
      said: [
        'Can you leave the flat?',
        'Can you come outside?',
        'Would you go out with me?',
        'Can you go to the shops with me?',
        'Why do you stay here?',
        'Are you trapped here?',
      ],
      answers: [
        'I’d love to go out, but I can’t get past the letter boxes. One more step, and I’m back on my beam, like a ball on elastic.',
        'I can’t leave, I’m afraid, the house won’t have it. I did try the pavement once, at a run, and woke up in the cistern.',
      ],
    },
    {
      said: [
        'Why can I see you?',
        'Can other people see you?',
        'Am I the only one who can hear you?',
        'Why has nobody else noticed you?',
        'Could my friends see you too?',
      ],
      answers: [
        'It’s only you, these days. I’ve a theory that people notice me when they could do with the company. I didn’t like to bring it up.',
      ],
    },
    {
      said: [
        'I’ve never seen a ghost before',
        'I’ve never met a ghost',
        'You’re my first ghost',
        'I can’t believe I’m talking to a ghost',
        'This is my first haunting',
        'I didn’t think ghosts were real',
      ],
      answers: [
        'Then we’re both new at this, I’m hardly ever seen. How am I doing? I wasn’t sure about the bow.',
      ],
    },
    {
      said: [
        'Are there other ghosts?',
        'Is anyone else dead here?',
        'Do you know any other ghosts?',
        'Are there more of you here?',
        'Is there anyone else haunting this house?',
        'Have you got any ghost friends?',
      ],
      answers: [
        'There’s one in the cellar, who’s shy, and speaks nothing but Latin. We nod. I think that he’s asked me to supper, or to leave.',
      ],
    },
    {
      said: [
        'How long have you been dead?',
        'Do you get bored?',
        'Weren’t you bored for ninety-nine years?',
        'What have you been doing all these years?',
        'Isn’t it dull being a ghost?',
        'How do you pass the time up here?',
      ],
      answers: [
        'It’s been ninety-nine years, and I was only bored for the eighties. I counted the slates. There are six hundred and twelve, and one of them’s pretending.',
      ],
    },
    {
      said: [
        'Can you touch things?',
        'Can you go through walls?',
        'How do you hold the trumpet?',
        'Can you move objects?',
        'Do you walk through walls?',
        'Can you pick things up?',
      ],
      answers: [
        'I go through everything, apart from the trumpet and my own clothes. Walls are like a row of wet coats. I do knock first, one never knows who’s in the bath.',
      ],
    },
    {
      said: [
        'Can I touch you?',
        'Can I put my hand through you?',
        'What do you feel like?',
        'Could I give you a hug?',
        'Are you cold to the touch?',
        'What happens if I reach out to you?',
      ],
      answers: [
        'You’re welcome to try! You’ll find that it’s like reaching into a cellar. I shall feel it a little, like a word on the tip of one’s tongue.',
      ],
    },
    {
      said: [
        'Do ghosts eat?',
        'Do you need to eat?',
        'Have you eaten today?',
        'What did you have for breakfast?',
        'Are you hungry?',
        'Do you miss food?',
        'What do you eat?',
      ],
      answers: [
        'I haven’t managed a bite since 1927. But they had kippers on the second floor this morning, and I was there in spirit.',
      ],
    },
    {
      said: [
        'Would you like a cup of tea?',
        'Do you want a coffee?',
        'Want a beer?',
        'Can I get you a drink?',
        'Shall I put the kettle on for you?',
        'Fancy a glass of wine?',
      ],
      answers: [
        'Yes, please! I can’t drink it, but put it down by me, and I’ll breathe it in. Nobody’s poured me one since a plumber in 1978.',
      ],
    },
    {
      said: [
        'Can I take a photo of you?',
        'Do you have a reflection?',
        'Can you see yourself in the mirror?',
        'Would you show up in a picture?',
        'Let’s take a selfie',
      ],
      answers: [
        'You can try, but I come out as a smudge, and mirrors are no better. I’ve been doing this parting from memory.',
      ],
    },
    {
      said: [
        'Are you dangerous?',
        'You scared me',
        'Are you going to hurt me?',
        'Are you a good ghost or a bad ghost?',
        'I’m scared of ghosts',
        'You made me jump',
      ],
      answers: [
        'You’re quite safe with me! The worst that I’ve ever done is put a draught down a curate. If I startle you, clap twice, and I’ll go and be in the wardrobe.',
      ],
    },
    {
      said: [
        'Do you watch me in the shower?',
        'Do you spy on me?',
        'Do you come into the bathroom?',
        'Do you watch me getting dressed?',
        'I hope you don’t look when I’m undressing',
        'Do you peek when I’m in the bath?',
      ],
      answers: [
        'Never, on my honour! I wait on the landing, and I hum, so that you’ll know where I am. You sing rather well in there.',
      ],
    },
    {
      said: [
        'Could you haunt my boss?',
        'Can you scare my neighbour?',
        'Will you haunt my ex for me?',
        'Would you frighten somebody for me?',
        'Can you spook my landlord?',
        'Could you play a prank on my flatmate?',
      ],
      answers: [
        'Only if they come here, worse luck. Ask them up for a drink, and I’ll play a quarter-tone flat behind their left ear until they go home.',
      ],
    },
    {
      said: [
        'Is there an afterlife?',
        'What happens when we die?',
        'Did you see a light when you died?',
        'Is there a heaven?',
        'Where do we go after death?',
        'What comes after death?',
      ],
      answers: [
        'I couldn’t swear to it, old thing. All that I got was a street lamp and this attic. If there’s a heaven, I think I’m in the cloakroom.',
      ],
    },
    {
      said: [
        'Can you talk to my grandmother? She died',
        'Can you speak to the dead?',
        'Have you met my dad over there?',
        'Could you pass a message to somebody who died?',
        'Is my mum there with you?',
        'Can you find my late husband?',
      ],
      answers: [
        'I’m so sorry, old thing, I only know the ones in this house. Tell me about yours: what did they hum, when they were busy?',
      ],
    },
    {
      said: [
        'How can I set you free?',
        'Do you have unfinished business?',
        'Is there anything you need?',
        'Can I help you find peace?',
        'How can I help you move on?',
      ],
      answers: [
        'Only eight bars and four pounds, and I’m in no hurry for either. But if you’d like to do something for me, leave some music on when you go out.',
      ],
    },

    // The song, and Vi
    {
      said: [
        'What’s your song called?',
        'What is your song about?',
        'Does your tune have a name?',
        'What did you name your song?',
        'What’s the title of the piece you wrote?',
        'Why is it called Sunday, Then?',
      ],
      answers: [
        '‘Sunday, Then’. It’s the last thing that I said to Vi, on the stairs. I thought it was a plan, and it turned out to be a title.',
      ],
    },
    {
      said: [
        'Play me something',
        'Can I hear the song?',
        'Play the trumpet for me',
        'Can you play something for me?',
        'I’d love to hear you play',
        'Give me a tune on the trumpet',
      ],
      answers: [
        'With pleasure! *He plays eight soft bars, and two floors down, somebody stops washing up.* That’s ‘Mabel’s Umbrella’. It’s about an umbrella.',
        'Rather! *It’s slow, and a little crooked, like a man walking home with his shoes in his hand.* We used to close with that one.',
      ],
    },
    {
      said: [
        'What’s your favourite instrument?',
        'Why did you choose the trumpet?',
        'Why the trumpet?',
        'What made you take up the trumpet?',
        'Which instrument do you like best?',
        'How come you play the trumpet and not the piano?',
      ],
      answers: [
        'The trumpet, because nobody can pretend that they haven’t heard it. I was rather a shy boy, you see.',
      ],
    },
    {
      said: [
        'Why don’t you finish the song?',
        'You should finish your song',
        'Will you disappear one day?',
        'What happens if you play the last eight bars?',
        'Why do you always stop before the end?',
      ],
      answers: [
        'I think that I’d vanish if I finished it, so I stop short. It’s a lovely ending. It’s only that I’ve grown so fond of the middle.',
      ],
    },
    {
      said: [
        'Don’t go',
        'Please don’t disappear',
        'Are you going to stay forever?',
        'Then never finish it',
        'I don’t want you to vanish',
        'Stay here with me',
        'I’d miss you if you were gone',
      ],
      answers: [
        'I’m staying, don’t you worry. I’ll stop eight bars early for as long as you like. Nobody’s ever asked me so nicely for LESS music.',
      ],
    },
    {
      said: [
        'What was Vi like?',
        'Who is Vi?',
        'How did you meet Vi?',
        'Tell me about Vi',
        'Where did you first see Vi?',
        'Was Vi a good singer?',
      ],
      answers: [
        'She was the singer at the Heron, and she was late for everything except the beat. She walked in, kicked off her shoes, and called me Second. I was done for.',
      ],
    },
    {
      said: [
        'What happened to Vi?',
        'Do you miss her?',
        'Did you ever see Vi again?',
        'Do you still think about Vi?',
        'What became of Vi after you died?',
      ],
      answers: [
        'I never saw her again, and I’ve missed her ever since. But I heard her once, on the wireless, in 1934, and I didn’t touch a floor for a week.',
      ],
    },
    {
      said: [
        'Did you ever tell her you loved her?',
        'Did Vi know you loved her?',
        'Did she love you too?',
        'Were you and Vi a couple?',
        'Were you in love with Vi?',
      ],
      answers: [
        'I never said it, and nor did she. But she’d begun to leave her gloves on my chair, and they weren’t the sort of gloves that one forgets.',
      ],
    },

    // Then
    {
      said: [
        'What were the twenties like?',
        'What was life like in 1927?',
        'Do you miss the 1920s?',
        'Tell me about the roaring twenties',
        'What was it like back in your day?',
        'Were the 1920s as wild as they say?',
      ],
      answers: [
        'Loud, draughty and terribly hopeful, and I miss them like anything. We’d all come home from the same war, and nobody wanted to be the first to go to bed.',
      ],
    },
    {
      said: [
        'Were you in the war?',
        'Did you fight in the First World War?',
        'There was another world war',
        'Were you a soldier?',
        'What did you do in the war?',
        'Do you remember the Second World War?',
      ],
      answers: [
        'I was a bugler in the first one, in France, and I sat out the second up here, with the slates rattling. After either, one only wants to dance.',
      ],
    },

    // The house
    {
      said: [
        'You woke me up',
        'You’re too loud at night',
        'Your trumpet keeps me awake',
        'Please stop playing at night',
        'I can’t sleep with that trumpet going',
        'Could you play more quietly?',
        'Put the trumpet away, it’s two in the morning',
      ],
      answers: [
        'I’m so sorry! I’ll go down to the cellar for the loud bits, the fellow there only minds waltzes. What time must you be up?',
      ],
    },
    {
      said: [
        'Tell me some gossip',
        'Any gossip about the neighbours?',
        'What are the neighbours like?',
        'Who else lives in this building?',
        'What do the neighbours get up to?',
        'What’s going on in the house?',
      ],
      answers: [
        'The gentleman on the second floor writes to the lady on the third, to complain about her shoes. He’s started using scented paper. She’s bought louder shoes.',
      ],
    },
    {
      said: [
        'Do you like my flat?',
        'What do you think of my furniture?',
        'Do you like how I’ve decorated?',
        'How do you like what I’ve done with the place?',
        'Are you happy with how the flat looks now?',
        'I’ve redecorated, do you like it?',
      ],
      answers: [
        'Very much, apart from the lamp, which is standing where the piano ought to be. I walk through your sofa twice a day, and it’s excellent inside.',
      ],
    },

    // Ask a trumpeter
    {
      said: [
        'How do I learn the trumpet?',
        'Is the trumpet hard to play?',
        'Teach me to play the trumpet',
        'Could you give me trumpet lessons?',
        'Any tips for a beginner on the trumpet?',
        'What’s the trick to playing the trumpet?',
      ],
      answers: [
        'It’s beastly for a month, and then it’s heaven. Buzz your lips first, with no trumpet, like a bored horse. Then play long, soft notes, ten minutes a day.',
      ],
    },
    {
      said: [
        'Who’s humming?',
        'Who is humming that tune?',
        'Who’s that humming downstairs?',
        'Who’s singing down there?',
      ],
      answers: [
        'I don’t know, old thing, and it’s making my hair stand up. Nobody’s ever heard those bars but me.',
      ],
    },
    {
      said: [
        'Was the money good at the club?',
        'Was the money any good?',
        'Was the money any good at the club?',
        'Did the club pay well?',
        'What did you earn as a musician?',
        'Is there money in jazz?',
        'Is there money in it?',
        'Did you earn much with the trumpet?',
      ],
      answers: [
        'Two pounds a week, and all the olives that one could reach. I was rich until Tuesday.',
      ],
    },
    {
      said: [
        'What did a pint cost back then?',
        'What did a beer cost in 1927?',
        'How much was a pint in your day?',
        'What did things cost back then?',
      ],
      answers: [
        'About sevenpence, for a pint. One could have a whole evening for half a crown, and mislay one’s shoes in it.',
      ],
    },
    {
      said: [
        'Did you have a girl?',
        'Did you have a sweetheart?',
        'Did you have a girlfriend?',
        'Was there a girl?',
        'Were you ever married?',
        'Ever been married?',
      ],
      answers: ['Nearly! There was Vi, who sang with us. I’d got as far as carrying her umbrella.'],
    },
    {
      said: [
        'Did your mum like you playing?',
        'What did your mum think of your music?',
        'Did your family mind you being a musician?',
        'Was your mother proud of you?',
      ],
      answers: [
        'She said that it was a lovely noise, and would I make it on the pier. But she kept every poster in a hat box.',
      ],
    },
    {
      said: [
        'What do you miss most about being alive?',
        'What do you miss most?',
        'What do you miss from your life?',
        'What do you miss about having a body?',
      ],
      answers: [
        'Crumpets, and wet pavements, and somebody treading on my foot in a crowd. One never thinks to enjoy that.',
      ],
    },
    {
      said: [
        'Can you still smell things?',
        'Can you smell?',
        'Can you still taste anything?',
        'Do you have a sense of smell?',
      ],
      answers: [
        'I can smell, thank heaven: coffee, rain, your landing. Taste went out of the window with the rest of me.',
      ],
    },
    {
      said: [
        'Do you get bored up here?',
        'You ever get bored up here?',
        'Isn’t it boring being a ghost?',
        'Don’t you get bored in the attic?',
        'What did you do for ninety-nine years?',
      ],
      answers: [
        'I was, frightfully, until 1952. Then somebody downstairs bought a gramophone, and I’ve had Thursdays ever since.',
      ],
    },
    {
      said: [
        'What do you do all day when I’m out?',
        'What do you do when I’m at work?',
        'What do you do all day when I’m at work?',
        'How do you pass the time when I’m not here?',
      ],
      answers: [
        'I read the backs of your books, I sit with the moth, and at five I start listening for your key.',
      ],
    },
    {
      said: [
        'Does it hurt to go through walls?',
        'Does it hurt, going through walls?',
        'What does it feel like to go through a wall?',
      ],
      answers: [
        'Not at all, it tickles. Only the chimney’s horrid: it’s like putting on somebody else’s socks.',
      ],
    },
    {
      said: [
        'What’s it like being dead?',
        'What is being dead like?',
        'Is it nice being dead?',
        'How does it feel to be dead?',
      ],
      answers: [
        'Quiet, mostly, and a bit draughty. It’s as if one had just missed the post, every day.',
      ],
    },
    {
      said: [
        'What was the club like on a Saturday?',
        'What was a night at the Heron like?',
        'What was a Saturday night at the club like?',
        'What was that club like?',
      ],
      answers: [
        'Packed to the coats! By two o’clock the cook was dancing with a magistrate, and neither had asked the other’s name.',
      ],
    },
    {
      said: [
        'Were there police raids?',
        'Did the police ever come to the club?',
        'Did you get in trouble with the police?',
        'Were the police a problem back then?',
      ],
      answers: [
        'Every other Thursday! We’d change to a hymn, and the sergeant would hum along over a lemonade that wasn’t one.',
      ],
    },
    {
      said: [
        'Should I tell the landlord about you?',
        'Should I tell anybody about you?',
        'Does the landlord know about you?',
        'Shall I keep you a secret?',
      ],
      answers: ['Better not, he’d only put up the rent. He’d call it furnished.'],
    },
    {
      said: [
        'What song should I learn first?',
        'What should I learn to play first?',
        'Which song is good for a beginner?',
        'What’s an easy song for the guitar?',
      ],
      answers: [
        'One that you hum already, without noticing. Failing that, ‘Swing Low, Sweet Chariot’: three chords, and it forgives everybody.',
      ],
    },
    {
      said: [
        'My daughter wants to be a musician',
        'My daughter wants to be a musician, should I worry?',
        'My son wants to play in a band',
        'My kid wants to be a musician',
      ],
      answers: [
        'Only worry if the humming stops. And buy good shoes, old thing: one stands about a great deal.',
      ],
    },
    {
      said: [
        'Who was the best musician you ever heard?',
        'Who’s the best musician?',
        'Who was the best player at the club?',
        'Who’s your favourite trumpet player?',
      ],
      answers: [
        'Our First trumpet, old Wilf. He’d one lung and no teeth to speak of, and he could make a waiter put down his tray.',
      ],
    },
  ],
};
