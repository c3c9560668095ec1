/*
 * Holds canned conversation data and no logic: a table that maps a lower-case speaker key to a
 * list of exchanges. An exchange pairs several wordings of one question or remark, in said, with
 * the replies that speaker can give, in answers. Control never runs through here beyond building
 * the object once when the module loads; code that imports it picks a speaker's list by key and
 * works on the phrases and replies inside. The import is type-only, so it is erased at compile
 * time and adds no runtime dependency.
 */
import type { Exchange } from '../exchange';

/**
 * The keys are plain strings, so the compiler won't catch a misspelt one: worlds['moxx'] has type
 * Exchange[] under default index checking but is undefined at runtime. Phrases are not unique
 * within a speaker. Under brannoch, 'How much is a room?' sits in the entry answered 'Up the
 * stairs, second door…' and again in the later one beginning 'Nothing tonight', so a phrase can't
 * serve as an identifier, and reordering entries can matter to code that takes the first match.
 * answers is an array even for one reply; sile's 'Sing me something' entry has two. Curly and
 * straight apostrophes are different characters, so an exact comparison treats them as different
 * phrases.
 */
export const worlds: Record<string, Exchange[]> = {
  brannoch: [
    {
      said: [
        'Is this seat taken?',
        'Can I sit here?',
        'Is there room for one more?',
        'Do you have a table for me?',
        'Is this chair free?',
      ],
      answers: ['It’s free. Sit.'],
    },
    {
      said: [
        'What brings you to a place like this?',
        'What did you do before you came here?',
        'What were you before you had an inn?',
        'How did you end up running an inn?',
      ],
      answers: ['I was a soldier. Then my knee wasn’t. I bought a roof with a bar under it.'],
    },
    {
      said: [
        'Is the road safe after dark?',
        'Can I travel on tonight?',
        'Are there robbers on the road?',
        'Is it dangerous outside?',
      ],
      answers: ['No. Stay till morning. There’s a bed.'],
    },
    {
      said: [
        'When do you close?',
        'How long are you open?',
        'When is closing time?',
        'Are you still open?',
      ],
      answers: ['When the last one’s asleep. Or under the table.'],
    },
    {
      said: [
        'Would you lend me a few coins?',
        'Can I pay later?',
        'Can I have it on credit?',
        'I have no money on me',
      ],
      answers: ['On the slate, then. Everybody pays in the end, or washes up.'],
    },
    {
      said: [
        'Who would win at arm-wrestling?',
        'Which of you is the strongest?',
        'Who is the strongest here?',
      ],
      answers: ['Me. Mox cheats.'],
    },
    {
      said: [
        'Do you have a room for the night?',
        'Can I stay the night?',
        'How much is a room?',
        'Are there any beds free?',
      ],
      answers: ['Up the stairs, second door. Mind the fourth step.'],
    },
    {
      said: [
        'How did you three meet?',
        'How do you all know each other?',
        'How did you end up working together?',
        "So what's the story of you three?",
        'How did Sile and Mox come to you?',
        'How did this odd little crew get together?',
      ],
      answers: [
        'Sile came in by the door, and Mox by the pantry window. I fed them both. That was the mistake.',
      ],
    },
    {
      said: [
        "Who's the boss here?",
        "Who's in charge?",
        'Which of you runs the place?',
        'Who gives the orders?',
        'Who makes the decisions around here?',
      ],
      answers: ['Me, on paper. But Mox has got the food. So, Mox.'],
    },
    {
      said: [
        "Who's the oldest of you?",
        'Which of you is the oldest?',
        "Who's been here the longest?",
        'Are you older than Sile and Mox?',
        'Which of you has worked here the longest?',
      ],
      answers: ['I am, by a long way. After me it’s one of the cheeses.'],
    },
    {
      said: [
        'What do you want from me?',
        'What am I supposed to do?',
        'Why do you need me?',
        'How can I save the world?',
        "What's my task?",
        'So what do I have to do as the chosen guest?',
        "I'm supposed to save the world, where do I start?",
      ],
      answers: [
        'Sit. Eat. Then there’s a small matter of a key, and who locks up. Nobody’s hurrying you.',
      ],
    },
    {
      said: [
        'How much is a room?',
        'What do I owe you?',
        'How do I pay?',
        "I haven't got any money on me",
        'Do I have to pay for the soup?',
        'What does it cost to stay here?',
        "I can't pay you",
      ],
      answers: [
        'Nothing tonight. After that it’s a copper, or a story. Dry a few glasses, and we’re square.',
      ],
    },
    {
      said: [
        'Who else is here?',
        'Who drinks here?',
        'Who are the other guests?',
        'Are there any wizards here?',
        "Who's that in the corner?",
        'Who are all these people?',
        'What sort of folk come to this tavern?',
      ],
      answers: [
        'Four wizards, a knight who’s lost his war, and something polite under a hat. It’s a quiet night.',
      ],
    },
    {
      said: [
        'Can I help?',
        'Can I work here?',
        'Do you need a hand?',
        'Are you hiring?',
        'Let me wash the dishes',
        'I could do with a job, got anything for me?',
        'Shall I give you a hand behind the bar?',
      ],
      answers: ['Aye. Cloth’s there, glasses are there. Don’t rush them.'],
    },
    {
      said: [
        "What's the dog called?",
        "What's the dog's name?",
        'Whose dog is that?',
        'Who does the dog belong to?',
        "There's a dog under the table, is it yours?",
        'Has that dog got a name?',
      ],
      answers: ['Hasn’t got a name, he’s a visitor. He answers to ‘Mind out’.'],
    },
    {
      said: [
        'Did she ever come back?',
        'Who was the woman who came through?',
        "Why didn't you go with her?",
        'Do you still think about her?',
        'Tell me about the woman you let go',
        'Are you waiting for her to come back?',
        'Have you seen her since?',
      ],
      answers: [
        'She’s not been back. She took the hill road, with a green scarf on. I look up when I see green.',
      ],
    },
    {
      said: [
        'Where is your brother now?',
        'Have you heard from your brother?',
        'Is your brother coming back?',
        'Do you miss your brother?',
        'What became of your brother?',
        'Does your brother ever write?',
        'Tell me about your brother on the road',
      ],
      answers: [
        'Sixth hill, by the last letter. He asked if his bed’s still there. I changed the sheets.',
      ],
    },
    {
      said: [
        "Why don't you talk to the smith?",
        'What happened with the smith?',
        'What did you and the smith fall out about?',
        'Why are you and the smith not on speaking terms?',
        'Did you two ever make up, you and the smith?',
        'What have you got against the smith?',
      ],
      answers: [
        'He said that my door squeaked. It did. I’ve never forgiven him, and it’s never squeaked since.',
      ],
    },
    {
      said: [
        "Why don't you ever sit down?",
        'Why not take a break?',
        "Don't you ever rest?",
        "How's your back?",
        'Sit down with me for a minute',
        "You've been on your feet all day",
        'Does your back hurt?',
      ],
      answers: [
        'Back’s bad, but if I sit I’ll stay sat. My father did. He was a chair by Christmas.',
      ],
    },
    {
      said: [
        'How old is this tavern?',
        'Who built this place?',
        "What's the history of the inn?",
        "What's the story with this place?",
        'Has this inn been here for long?',
        'When was the tavern built?',
        'Tell me about the old days of this inn',
      ],
      answers: [
        'Eight hundred and twelve years, and never shut once. Who built it’s in the tab, but somebody’s stood a mug on the name.',
      ],
    },
    {
      said: [
        'Do you have Wi-Fi?',
        'Is there any signal here?',
        'Can I charge my phone?',
        'Have you got a TV?',
        "What's the Wi-Fi password?",
        'Is there a socket for my charger?',
        'Can I watch the match here?',
      ],
      answers: ['No, none of that. There’s a fire. Folk stare at it just the same.'],
    },
    {
      said: [
        'Got any beer?',
        'Can I get a beer please?',
        'What have you got to drink?',
        'Can I have an ale?',
        'Pour me a pint',
        'Which beers do you have on tap?',
        'I could do with a drink',
      ],
      answers: [
        'Aye. There’s brown, and there’s dark brown. First one’s on the house, second one’s on the tab, with the kings.',
      ],
    },
    {
      said: [
        'How do I get home from here?',
        'Can I leave?',
        'How do I get out of here?',
        'Am I trapped here?',
        'Is there a way back to my world?',
        'I want to go back where I came from',
      ],
      answers: ['Same door that you came in by. It puts you back where you were, only fed.'],
    },
    {
      said: [
        'Are there ever any fights?',
        'Is it dangerous in here?',
        'Do you get trouble in the bar?',
        'Why are there weapons by the door?',
        'Do people brawl in your tavern?',

        'Do people ever get hurt here?',
      ],
      answers: [
        'Not in here. Swords go on the hooks, next to the coats. They mostly go home with the wrong one.',
      ],
    },
    {
      said: [
        "I'd like a room for the night",
        'Can I stay here tonight?',
        'Do you have a bed for me?',
        'Have you got a spare room?',
        'I need somewhere to sleep',
        "I'm too tired to travel on, can I stay over?",
      ],
      answers: ['Aye. There’s a hot brick in your bed already. I saw you coming down the road.'],
    },
  ],
  sile: [
    {
      said: [
        'Have you heard any news lately?',
        'What’s the latest gossip?',
        'Any interesting news?',
        'What do people say on the road?',
      ],
      answers: [
        'Plenty! The miller has proposed again, the bridge is out, and they say that a prophecy has been seen buying ham.',
      ],
    },
    {
      said: [
        'What was the limerick?',
        'Tell me the limerick',
        'Why were you banned from court?',
        'What did you write about the duke?',
        'How does the rude poem about the duke go?',
        'What did you do to upset the duke?',
        'Which poem got you into trouble?',
      ],
      answers: [
        'It was this! ‘A duke wore his trousers so tight / that he sat only once, and took fright: / with a rip and a roar / they were all on the floor, / and his buttons are airborne tonight.’',
      ],
    },
    {
      said: [
        'Sing me something',
        'Can you play us a song?',
        'Let me hear a song',
        'Play something on the lute',
        'Can you sing me a song?',
        'Give us a tune',
        "I'd love to hear you sing",
        'How about some music?',
      ],
      answers: [
        '‘Oh, the moon’s in the barrel, the stars owe for beer, / and the road’s gone to bed, so you’d better stay here!’ Now you. It’s the same again, only louder.',
        '‘I’d a love in the north, and a love in the south, / and the two of them met, and I’d only one mouth…’ It doesn’t end well. It ends in a hedge.',
      ],
    },
    {
      said: [
        'Write a song about me',
        'Make up a verse about me',
        'Am I in the ballad?',
        'What rhymes with my name?',
        'Will you put me in one of your songs?',
        'Sing about me',
        'How does my ballad go?',
      ],
      answers: [
        'It’s begun! ‘In came a stranger, with wind in their hair, / and the fire stood up, and it gave them its chair.’ You’re taller in the second verse.',
      ],
    },
    {
      said: [
        "Who was he, the one you can't rhyme?",
        'Who was your one true love?',
        'Tell me about the man you loved',
        'What happened with him?',
        'Which man did you never manage to put in a song?',
        'Did you ever lose your heart to anyone, Sile?',
        'What was the love of your life like?',
      ],
      answers: [
        'A ferryman. He took me across for nothing, and I talked the whole way, and on the other side he said: again?',
      ],
    },
    {
      said: [
        'Why is your lute called Gregory?',
        'Tell me about your lute',
        'Who is Gregory?',

        'How did your lute get its name?',
        'Why would anyone call a lute Gregory?',
      ],
      answers: [
        'He’s named after a man who walked out of my first concert! Now he’s got to stay till the end.',
      ],
    },
    {
      said: [
        "What's the gossip?",
        'Got any gossip for me?',
        'What do you know about the queen?',
        'Tell me something scandalous',
        'Heard any good rumours?',
        'Dish the dirt',
        'What are people whispering about at court?',
      ],
      answers: [
        'The queen of the Salt Isles has no treasure at all! There’s a cousin in the vault who rattles a spoon when the ambassadors go by.',
      ],
    },
    {
      said: [
        'How do I write a song?',
        'How do you write your songs?',
        'I want to write a song',
        'Tips for songwriting?',
        'How does one make up a ballad?',
        "I'm stuck on my lyrics",
        'Where do I begin if I want to write a tune with words?',
      ],
      answers: [
        'Write the last line first, and then run at it! One picture a verse, plain words, and a chorus that people can shout with their mouths full.',
      ],
    },
    {
      said: [
        'How do I get over stage fright?',
        'I have to give a speech',
        "I'm scared of performing",
        'How do you stay calm on stage?',
        'How can I be less nervous on stage?',
        "I have to perform in front of people and I'm terrified",
        "My knees shake when I'm on stage",
      ],
      answers: [
        'Breathe OUT before you go on, all the way down. Learn your first line till it’s bored of you, then find one kind face and say it to them.',
      ],
    },
    {
      said: [
        "What's the worst guest you've ever had?",
        'Who was your strangest guest?',
        'Do you get difficult customers?',
        'Has anyone ever complained about the food?',
        'Tell me about a really awful customer',
        "Who's the rudest person that ever came in here?",
      ],
      answers: [
        'A prince who sent the soup back! Mox came out on his crate, and sat there, and watched him eat it. He’s a lovely king now.',
      ],
    },
    {
      said: [
        'Do you miss your village?',
        'Do you miss the sea?',
        'Do you miss home?',
        'Have you ever been back to your village?',
        'What do you miss about the place you come from?',
        'Do you ever get homesick for the harbour?',
      ],
      answers: [
        'I miss the smell! Me! Of herring! I went back once, as far as the harbour wall. They were singing my verse, and they’d improved it.',
      ],
    },
    {
      said: [
        "What's your gran like?",
        'Is your gran still alive?',
        'Does your gran still sing?',
        'Tell me about your grandmother',
        'How old is your gran?',
        'Do you hear from your grandmother?',
      ],
      answers: [
        'Eighty-four, and the gulls are still frightened of her! She writes to me every month, all in capitals, mostly about vests.',
      ],
    },
    {
      said: [
        'Are you famous?',
        'Do you have fans?',
        'Are you a star?',
        'Do people recognise you in the street?',
        'How well known are you as a bard?',
        'Are your songs famous?',
      ],
      answers: [
        'In every town that I’m not allowed into! They hum me at the gate while they’re throwing me out.',
      ],
    },
    {
      said: [
        'Do I win anything?',
        'What do I get for being guest one million?',
        'Where is my confetti?',
        'Am I really the millionth guest?',
        "What's my prize?",
        'Is there a prize for the millionth guest?',
        'What have I won?',
      ],
      answers: [
        'It’s really you, and you’ve won a chair, a bowl of soup and the fate of the world! There was confetti as well, but it’s on a wizard.',
      ],
    },
    {
      said: [
        'Can you make me rich with a song?',
        'Can you sing something true for me?',
        'Does your magic work on people?',
        'Do your songs really come true?',
        'Could you sing me some gold?',
        'Can you sing luck on somebody?',
      ],
      answers: [
        'A LITTLE bit! I’ll sing that you’re rich, three times through, and there’ll be a coin in your left boot. One. Don’t spend it all on me.',
      ],
    },
    {
      said: [
        'Are you and Brannoch a couple?',
        'Do you fancy Brannoch?',
        'Is there something between you and Mox?',
        'Are any of you together?',
        'Have you got a thing for Brannoch?',
        'Is Brannoch your boyfriend?',
        'Are you in love with the landlord?',
      ],
      answers: [
        'No! Oh, bless you, no. Brannoch’s the nearest thing to a father that I’ve not climbed out of a window to get away from.',
      ],
    },
    {
      said: [
        'What was the best night here?',
        "What's the craziest thing that's happened here?",
        'Tell me about a wild night at the tavern',
        "What's the wildest night you've had in this tavern?",
        'Has anything crazy ever happened in here?',
        'Which evening here will you never forget?',
      ],
      answers: [
        'The night that both sides of a war came in by different doors! They’d got as far as the puddings before anybody looked at the flags.',
      ],
    },
    {
      said: [
        'Can you drive?',
        'Are you a good driver?',
        'Have you got a driving licence?',
        'Have you ever driven a carriage?',
        'Would you trust yourself behind the reins?',
        'Do you know how to drive a car?',
      ],
      answers: [
        'I’ve driven a coach and six! Through a fountain, at a wedding. The horses have been dining out on it since.',
      ],
    },
    {
      said: [
        'Do you ever get tired of this place?',
        'Do you ever get bored here?',
        'Do you ever want to leave?',
        "Wouldn't you rather be on the road?",
        'Have you ever tried to leave the tavern?',
        "Don't you get sick of being here every night?",
      ],
      answers: [
        'Every Monday! I pack, I make a speech, I sweep out into the night, and then it’s cold, and I can hear them laughing without me.',
      ],
    },
  ],
  mox: [
    {
      said: [
        'Is there anything hot to eat?',
        'What’s on the menu?',
        'What have you got to eat?',
        'Can I get some food?',
        'What’s good here?',
      ],
      answers: [
        'Stew. It’s hot, it’s brown, and there’s only one thing in it that I won’t name. Bowl or bucket?',
      ],
    },
    {
      said: ['What’s in the stew?', 'What is in the soup?', 'What are you cooking?'],
      answers: ['Turnip, bone, patience. And mushrooms, if nobody asks.'],
    },
    {
      said: [
        "What's for dinner?",
        "What's on the menu?",
        'What are you cooking?',
        'What do you serve here?',
        'Do you have dessert?',
        'What can I eat here?',
        'Is there any pudding?',
      ],
      answers: [
        'Mushroom soup, barley stew, black bread. Pudding’s a pear. It’s a good pear.',
        'Onion pie, then honey cake. There are dumplings too, but only if you’re staying.',
      ],
    },
    {
      said: [
        "What's in the stew?",
        "What's in the soup?",
        'What is that in my bowl?',
        'What exactly am I eating?',
        'What did you put in this stew?',
        'Is there meat in the soup?',
        'Which ingredients are in it?',
      ],
      answers: [
        'Barley, carrots, mushrooms, a bone, and Tuesday’s stew. It’s not a who. Everybody asks if it’s a who.',
      ],
    },
    {
      said: [
        'Can I try the stew?',
        'Give me some stew',
        "I'll have the soup",
        'Can I get something to eat?',
        "I'm hungry",
        "I'd love a bowl of that",
        "I'm starving, feed me",
      ],
      answers: [
        'Here. Bowl’s hot, so blow on it. If you see your grandmother in there, say hello.',
      ],
    },
    {
      said: [
        'Do you have anything vegetarian?',
        "I'm vegan",
        "I don't eat meat",
        "I'm allergic to nuts",
        'Is there a meat-free dish?',
        "There's something I can't eat",
        'Can you cook without meat?',
      ],
      answers: [
        'That’s fine, I’ve a pot for that. Turnip, beans, mushrooms, nothing that had a face or a shell. Own spoon, too.',
      ],
    },
    {
      said: [
        'Do goblins eat people?',
        'Do you bite?',
        'Are goblins dangerous?',
        'Are you going to eat me?',
        'Would a goblin hurt me?',
        'Have you ever eaten a human?',
        'Should I be scared of goblins?',
      ],
      answers: [
        'No. People are stringy, and they’re always in the middle of telling you something.',
      ],
    },
    {
      said: [
        "What's it like being a goblin?",
        'Do people treat you badly because you are a goblin?',
        'Is it hard to be a goblin?',
        'How do people react when they see a goblin?',
        'Do people look down on goblins?',
        "What's the worst thing about being a goblin?",
      ],
      answers: [
        'Mostly it’s elbows. People check their pockets when I come in. Then they have the soup, and turn them out for the tip.',
      ],
    },
    {
      said: [
        'Say something in Goblin',
        'Do you speak Goblin?',
        'Teach me some Goblin',
        'How do you say hello in Goblin?',
        "What's a greeting in your language?",
        'Do goblins have their own language?',
        'What does Goblin sound like?',
      ],
      answers: ['‘Grak ub.’ It’s hello. Word for word it’s: eat, you look awful.'],
    },
    {
      said: [
        'What did you come to steal?',
        'Were you really a thief?',
        'What did you want to rob?',
        'Did you really try to rob them?',
        'Why did you break in through the pantry?',
        'What were you after when you climbed in?',
        'Did you ever steal anything from here?',
      ],
      answers: [
        'I came for the spoons. Had eleven up my shirt. I put back ten. You need one for tasting.',
      ],
    },
    {
      said: [
        'Who wrote the prophecy?',
        'Who was the prophet?',
        'Where did the prophecy come from?',
        'Who came up with this prophecy?',
        "How old is the prophecy and who's it by?",
        'Was the prophet a goblin?',
      ],
      answers: [
        'A goblin, in a hurry, on the back of a bill. Scholars had it for centuries. They thought that it was gravy.',
      ],
    },
    {
      said: [
        "What's on page three?",
        'Show me page three',
        'Is there a third page?',
        'Is there more to the prophecy?',
        'What does the missing page say?',
        'Where did you hide the last page?',
        'What are you hiding in the flour?',
      ],
      answers: [
        'Shh. It says that one of us three walks out of the door, and likes it. It doesn’t say who. So it’s in the flour.',
      ],
    },
    {
      said: [
        'Why is my name in the prophecy?',
        'Am I the chosen one?',
        'Why me?',
        'Why does it say my name?',
        'Why would a prophecy be about somebody like me?',
        'Was I chosen by fate?',
        'Why was I picked?',
      ],
      answers: [
        'Because you were going to come in. That’s all it is. Nobody chose you. You turned up, and that’s rarer.',
      ],
    },
    {
      said: [
        "Why can't you close?",
        'Why have you never closed?',
        'Why do you have to stay open?',
        'What happens if the tavern closes?',
        'Does the tavern ever shut?',
        "Couldn't you just lock up for one night?",
        'Why is the tavern always open?',
      ],
      answers: [
        'Page one says that the world stops when we do. Might be true. Might be a spelling mistake. Nobody’s keen to check.',
      ],
    },
    {
      said: [
        'Is the world really going to end?',
        'Are you afraid of the end of the world?',
        'When does the world end?',
        'Will the world end tonight?',

        'Is the apocalypse coming?',
        'Are we all doomed?',
      ],
      answers: [
        'Not while there’s soup on. After that it’s up to whoever’s got the key. I’ve put on a lot of soup.',
      ],
    },
    {
      said: [
        'Did you see the girl again?',
        'What happened to the girl who ate your stew?',
        'Did she bring the pot back?',
        'Tell me about the girl you cooked for',
        'Did you ever talk to her, the one with the pot?',
        'What became of your sweetheart, Mox?',
      ],
      answers: [
        'She brought the pot back, scrubbed. I was in the flour bin, hiding. There was a note in it. It said: still nothing.',
      ],
    },
    {
      said: [
        'How do I make good gravy?',
        'Why is my gravy lumpy?',
        'How do you make a sauce without lumps?',
        'My sauce always goes lumpy',
        "What's the secret of a proper gravy?",
        'How do I thicken a sauce?',
      ],
      answers: [
        'Flour into the hot fat first, stir till it’s brown. Then stock, a splash at a time. Still lumpy? Sieve. Tell no one.',
      ],
    },
    {
      said: [
        "Why doesn't my bread rise?",
        'My bread never rises',
        'My dough is not rising',
        'How do I bake good bread?',
        'Why is my loaf so flat?',
        'Bread baking tips?',
        'My bread came out like a brick',
      ],
      answers: [
        'Dead yeast, or a cold kitchen. Try the yeast in warm water with sugar. No froth in ten minutes: bin it. Froth: put the dough somewhere warm, and wait longer.',
      ],
    },
    {
      said: [
        'My soup is too salty',
        'I put too much salt in',
        'How do I fix a salty stew?',
        "I've oversalted the soup",
        "Does a potato help if it's too salty?",
        'Too much salt in my food, can I save it?',
        'What can I do about a salty sauce?',
      ],
      answers: [
        'More water, more vegetables, then a squeeze of lemon. The potato trick’s a lie. It drinks the soup and leaves the salt.',
      ],
    },
    {
      said: [
        'What did you have for breakfast?',
        "What's for breakfast?",
        'Have you eaten today?',
        'Did you eat anything this morning?',
        'What do goblins eat in the morning?',
        'What did the three of you have this morning?',
      ],
      answers: ['Porridge. Burnt a bit on purpose. I had the pan, and the others had the rest.'],
    },
  ],

  priya: [
    {
      said: [
        "What's going on here?",
        'Can someone explain this?',
        'What is happening?',
        "I'm so confused",
        'What on earth is this place?',
        'Why are we all in this room?',
        "I don't understand any of this",
      ],
      answers: [
        'One: this corridor has eight rooms. Two: we’re sitting in the ninth. Three: we all remember living here. There’s no four yet. I’ve left a line for it.',
      ],
    },
    {
      said: [
        'How do you know me?',
        'Have we met before?',
        'How do you know who I am?',
        "I've never seen you before",
        'Why do you act as if we were friends?',
        'Do I know you?',
        "I don't remember you, who are you to me?",
      ],
      answers: [
        'From this room. We’ve shared it for three years, and we met this evening. I can’t fault either statement, and I’ve tried since supper.',
      ],
    },
    {
      said: [
        "What's on the chart?",
        'Show me the chart',
        'What does your chart say?',
        'Am I on the chart?',
        'What are you writing on that chart?',
        "What's on that big sheet of paper?",
        'What have you got up on the wall there?',
      ],
      answers: [
        'Four names, eleven contradictions, and a sketch of the window. You’re top right. You’ve got a question mark, and, for reasons under review, a star.',
      ],
    },
    {
      said: [
        "What's your theory?",
        'How do you explain the room?',
        "What's the most logical explanation?",
        'Have you worked out what this room is?',
        'Got any hypothesis yet?',
        'How can a room like this exist?',
      ],
      answers: [
        'My best theory is that the room was lonely, and made up some people who’d miss it. It’s in pencil. I’m not having that in ink.',
      ],
    },
    {
      said: [
        'Is this a dream?',
        'Am I dreaming?',
        'Are we dreaming?',

        "Maybe I'm asleep and this is all in my head",
        'Pinch me, I must be dreaming',
      ],
      answers: [
        'No. In dreams, print changes when you look at it twice. I’ve read the fire regulations four times, and they’re still dull.',
      ],
    },
    {
      said: [
        'Are we dead?',
        'Am I a ghost?',
        'Did we all die?',
        'Is this the afterlife?',
        'Are you all ghosts?',
        "Maybe we're all dead",
      ],
      answers: [
        'No. One: you’ve a pulse, I took it when you hung up your coat. Two: Callum’s hungry. I’m told that it stops.',
      ],
    },
    {
      said: [
        'Which bed is mine?',
        'Where do I sleep?',
        'Where can I put my things?',
        'Can I sleep in that bed?',
        'Is one of these beds mine?',
        'Where are my things?',
        'Where am I sleeping tonight?',
      ],
      answers: [
        'The fourth, under the photograph. There’s a dent in the mattress, and you fit it to the centimetre. Your socks go in the top drawer. They’re already there.',
      ],
    },
    {
      said: [
        'Can we just leave?',
        'How do we get out of here?',
        'What if I walk out?',
        'Is there a way out?',
        'I want to get out of this room',
        'Has anybody tried the door?',
        'Can I get out of this room?',
      ],
      answers: [
        'Yes, by the door. I’ve tested it twice. Each time the corridor was longer, and one of you was at the end of it, holding my scarf.',
      ],
    },
    {
      said: [
        'When was the photo taken?',
        'What time is the picture?',
        'When do we have to take the photo?',
        'Who took the photo?',

        'Which day is the photo from?',
        'When exactly is the picture taken?',
      ],
      answers: [
        'Tomorrow, at 23:14, by Callum, on a timer. It’s on the back, in my handwriting, with the sort of seven that I only do when I’m happy.',
      ],
    },
    {
      said: [
        "Who's the cleverest of you?",
        "Who's the smartest?",
        'Which of you gets the best marks?',
        'Are you the brains of the group?',
        "Who's cleverer, you or Noor?",
      ],
      answers: [
        'I am. Noor’s right more often, which isn’t the same thing, and I’ve asked her to stop.',
      ],
    },
    {
      said: [
        'Do you fancy Callum?',
        'Are you in love with Callum?',
        'Is there something between you and Callum?',
        "Who's the gap in the equation?",
        "You like Callum, don't you?",
        'Have you got a crush on Callum?',
        'Why do you blush when Callum hums?',
      ],
      answers: [
        'No comment. I merely happen to know that it’s eleven steps from the kettle to my desk, and that he hums for nine of them.',
      ],
    },
    {
      said: [
        "What's your brother called?",
        'Tell me about your brother',
        'Do you get on with your brother?',
        "What's Rohan like?",
        "How's your brother doing at university?",
        'Do you talk to your brother often?',
      ],
      answers: [
        'Rohan. He’s in his first year for the third time, and he’s invited to everything. I ring him on Sundays, to collect data.',
      ],
    },
    {
      said: [
        'Is this a prank?',
        'Are you messing with me?',
        'Is this some kind of joke?',
        'Did you set this up?',
        "You're all pulling my leg",
        'Is there a hidden camera?',
        'Is somebody playing a trick on us?',
      ],
      answers: [
        'No. One: I don’t do pranks. Two: Callum does, and he’s never kept one up for longer than a biscuit.',
      ],
    },
    {
      said: [
        'Say something in Latin',
        'Can you swear in Latin?',
        'How do you swear in Latin?',
        'Teach me some Latin',
        'Do you know any Latin swear words?',
        'How do I curse like a Roman?',
        'Tell me something rude in Latin',
      ],
      answers: ['‘Stercus accidit.’ It means that things happen. It doesn’t say things.'],
    },
    {
      said: [
        'Give me a logic puzzle',
        'Do you know any riddles?',
        'Test my logic',
        'Ask me a brain teaser',
        'Have you got a riddle for me?',
        "I'd like a puzzle to solve",
        'Challenge my brain',
      ],
      answers: [
        'Three boxes: apples, pears, both. Every label’s wrong. You may take one fruit from one box, and then you must name all three. Which box do you open?',
      ],
    },
    {
      said: [
        'The one labelled both',
        'The box that says both',
        "I'd open the mixed box",
        "I'd take a fruit from the one marked both",
        'Is it the mixed one?',
        "I'd start with the box labelled apples and pears",
      ],
      answers: [
        'Correct: the one marked ‘both’. It’s all one fruit, so one fruit names it, and the other two labels simply swap. I’ve put a tick by you.',
      ],
    },
    {
      said: [
        'How do I study for an exam?',
        "I've got an exam tomorrow",
        "What's the best way to revise?",
        "I can't concentrate on my studies",
        'How should I revise?',
        'Nothing I study stays in my head',
        'Any tips for learning faster?',
      ],
      answers: [
        'One: shut the book, and write down all you remember. Two: check it. Three: sleep, then repeat. Rereading only feels like learning.',
      ],
    },
    {
      said: [
        'What do I study?',
        "What's my subject?",
        'What am I studying here?',
        "What's my degree?",
        'Which course am I on?',
        'What am I supposed to be a student of?',
        "What's on my desk?",
      ],
      answers: [
        'Your desk is inconclusive. Two atlases, a cookery book, and sixty pages of a thesis called ‘On Being Late’. It’s good. It’s overdue.',
      ],
    },
    {
      said: [
        'What are you all studying?',
        'What do you three study?',
        'What does everybody study here?',
        'What subjects do you do?',
        'What’s everyone’s major?',
      ],
      answers: [
        'One: logic, that’s me. Two: drama, that’s Callum, at all hours. Three: history, that’s Noor, though she talks about it as if it were next week.',
      ],
    },
    {
      said: [
        'Which one of you is the oldest?',
        'Who is the oldest of you?',
        'Who’s the youngest here?',
        'Are you all the same age?',
        'How old are you all?',
      ],
      answers: [
        'Callum’s the oldest, at twenty-three. Then me, then Noor. If one sorts by behaviour, the order’s reversed.',
      ],
    },
    {
      said: [
        'Who cleans the room normally?',
        'Who cleans up in here?',
        'Whose turn is it to clean?',
        'Who does the washing-up here?',
        'Do you have a cleaning plan?',
      ],
      answers: [
        'I do. There’s a rota with four colours. Callum’s colour is orange, and it has never once been ticked.',
      ],
    },
    {
      said: [
        'Who of you wakes up first?',
        'Who gets up first in the morning?',
        'Which of you is the early bird?',
        'Who sleeps the longest?',
        'Who’s always last out of bed?',
      ],
      answers: [
        'I’m up first, at seven. Callum’s last, after three alarms and a biscuit. Noor’s simply already there.',
      ],
    },
    {
      said: [
        'Do you fight a lot?',
        'Do you three argue often?',
        'What do you fight about?',
        'Do you get on well with each other?',
        'Do you ever argue with each other?',
      ],
      answers: [
        'We argue daily, about the window, the kettle and the nature of truth. It’s never lasted longer than a pot of tea.',
      ],
    },
    {
      said: [
        'What will you do after college?',
        'What do you want to do after university?',
        'What are you going to do when you graduate?',
        'What job do you want later?',
        'What comes after your degree?',
      ],
      answers: [
        'A doctorate, if they’ll have me. Callum wants a stage, and Noor says that she’s seen it, and we should all buy umbrellas.',
      ],
    },
    {
      said: [
        'Are you good with money?',
        'Which of you is good with money?',
        'Are you all broke?',
        'Do students have any money here?',
        'Who pays for the biscuits?',
      ],
      answers: [
        'I am, yes. I’ve a spreadsheet, and nineteen pounds. Callum has a jar, and there’s a button in it.',
      ],
    },
    {
      said: [
        'Priya, do you ever relax?',
        'Do you ever take a break, Priya?',
        'Priya, calm down',
        'You’re so serious, Priya',
        'You should relax, Priya',
      ],
      answers: [
        'I do, on Sundays, from four to five. I bring a book about relaxing, and correct it.',
      ],
    },
    {
      said: [
        'What time is breakfast tomorrow?',
        'When is breakfast?',
        'When do we eat tomorrow?',
        'What time do classes start?',
        'When do we have to get up tomorrow?',
      ],
      answers: [
        'Breakfast’s from seven to nine. We go at eight, since the toast’s cold by then, and Callum can be carried.',
      ],
    },
    {
      said: [
        'Is anybody allergic to something?',
        'Who is allergic to something?',
        'Is there anything you don’t eat?',
        'Are any of you vegetarian?',
        'Does anyone have an allergy?',
      ],
      answers: [
        'Callum’s allergic to walnuts, and Noor doesn’t eat anything with a face. I’ve no allergies, only objections.',
      ],
    },
    {
      said: [
        'Who has a crush on somebody here?',
        'Who likes who here?',
        'Do any of you have a crush?',
        'Is anybody in love here?',
        'Who’s in love with whom?',
      ],
      answers: [
        'Callum has a crush on the man who fixes the boiler. It’s broken three times this week. I’ve drawn a graph.',
      ],
    },
    {
      said: [
        'Priya, do you think I’m smart?',
        'Do you think I’m clever, Priya?',
        'Am I smarter than Callum?',
        'Do you think I’ll pass?',
      ],
      answers: [
        'Yes, you’re clever. You ask before you assume, and that puts you in the top tenth. I’ve checked.',
      ],
    },
  ],
  callum: [
    {
      said: [
        'How did my hamster die?',
        'What happened to Sir Nibbles?',
        'When did my hamster die?',
        'Did I really have a hamster?',
        'What did my hamster die of?',
        'Tell me about my hamster',
        'Did I have a pet here?',
      ],
      answers: [
        'Sir Nibbles! He went in his sleep, in second year, on half a digestive. It’s how we’d all want to go.',
      ],
    },
    {
      said: [
        'What did you say in the eulogy?',
        'Read me the eulogy',
        'What did you say at the funeral?',
        'How did your speech for the hamster go?',
        'Can I hear the speech you gave for Sir Nibbles?',
        "What were your words at the hamster's grave?",
      ],
      answers: [
        'It goes: ‘He ran all night, every night, and never once asked where the wheel was going.’ Then there’s a bit in the notes that only says WEEP.',
      ],
    },
    {
      said: [
        'What do you remember about me?',
        'Tell me a memory of us',
        'What did we do together?',
        'Tell me about the road trip',
        'What was I like, back when we were friends?',
        "What's your favourite memory of the four of us?",
      ],
      answers: [
        'The road trip! You drove, Priya had the map, and we got to the wrong sea. You looked at it for ages, and you said: it’ll do.',
      ],
    },
    {
      said: [
        'How did you all meet?',
        'How long have you all known each other?',
        'How did the four of us become friends?',
        'Have we been friends for long?',
        'How did we become friends?',
        'Where did you lot first run into each other?',
      ],
      answers: [
        'We met tonight, all shouting WHO ARE YOU. And in first year, at a fire drill, under one blanket. I’m fond of both.',
      ],
    },
    {
      said: [
        'Do an impression',
        'Do one of your voices',
        'Can you do any accents?',
        'Do the duke voice',
        'Do a funny voice',
        'Show me your acting',
        'Which characters can you do?',
      ],
      answers: [
        '‘Good heavens, the butler’s been murdered! And on his day OFF!’ That’s my duke. My butler’s just the same, but lying down.',
      ],
    },
    {
      said: [
        'What plays have you been in?',
        'What was your best role?',
        'Have you ever been on stage?',
        "What's your acting career been like?",
        'Which parts have you played?',
        'Did you ever do Shakespeare?',
      ],
      answers: [
        'Macbeth! I was Birnam Wood. I came to Dunsinane a scene too early, and had to stand there looking deciduous.',
      ],
    },
    {
      said: [
        'Why did you apologise to a door?',
        'Did you really say sorry to a door?',
        'What happened with the door?',
        "You once talked to a door, didn't you?",
        'Tell me about you and the door',
        'Is it true that the door answered you?',
      ],
      answers: [
        'I’d walked into it. It was THIS door, and there was nothing there but wall the day before. It said: no bother.',
      ],
    },
    {
      said: [
        'Can I have a biscuit?',
        'What biscuits have you got?',
        'Got any snacks?',
        'Yes please, a biscuit',
        'Have you got any food?',
        "I'm peckish, got something to nibble?",
      ],
      answers: [
        'Aye, take two! There’s ginger, and there’s plain. The custard creams are for emergencies, and I had one of those at six.',
      ],
    },
    {
      said: [
        "What's in the cellar?",
        'Is there a cellar?',
        'Should we look in the basement?',
        "What's downstairs?",
        'Have you been down to the cellar?',
        'What did you see in the basement?',
        "Let's explore the cellar",
      ],
      answers: [
        'Costumes, it says on the door. I opened it, and they were all facing me. So I said ‘sorry, wrong play’, and I left.',
      ],
    },
    {
      said: [
        "What's the plan?",
        'What should we call our plan?',
        'Name a plan for us',
        'What do we do first?',
        'Have we got a plan?',
        'Right, what now, Callum?',
        'How are we going to do this?',
      ],
      answers: [
        'Operation Warm Socks! We get blankets, we get the torch, we try the left corridor, and at the first groan we come home for toast.',
      ],
    },
    {
      said: [
        'Who snores?',
        'Which of you is the messiest?',
        "What's it like sharing a room with you?",
        'Do you snore, any of you?',
        'Who makes the most noise at night?',
        'Are you a tidy roommate?',
        'What are you all like to live with?',
      ],
      answers: [
        'Priya snores, and I’m the mess! Noor doesn’t make a sound, and that’s much worse, when you get up for a wee.',
      ],
    },
    {
      said: [
        "What's the food like here?",
        'What do they serve in the dining hall?',
        "What's for dinner?",
        "What's for breakfast here?",
        'What do you get in the canteen?',

        'What sort of meals do students get here?',
      ],
      answers: [
        'Hollowmere Pie, mostly! It’s warm, it’s brown, and nobody’s ever found out what a Hollowmere is. There’s toast in here, if you’re not brave.',
      ],
    },
    {
      said: [
        'Are we in danger?',
        'Are you scared?',
        'Should we be worried?',

        'Could something bad happen to us tonight?',
        "I'm frightened, are you?",
        'How worried should I be?',
      ],
      answers: [
        'Probably, a wee bit! But there’s four of us, a torch and eleven biscuits. I’ve seen it go wrong with far fewer biscuits.',
      ],
    },
    {
      said: [
        'Say something Scottish',
        'Teach me some Glaswegian',
        'Talk like a Glaswegian',
        'What do people say in Glasgow?',
        'How do Glaswegians talk?',
        "What's a good Scottish phrase?",
        'Give me a typical Scottish saying',
      ],
      answers: [
        '‘Gonnae no dae that.’ It means please don’t. And then you say ‘how no?’, and that means why not, and it can go on for HOURS.',
      ],
    },
    {
      said: [
        'Did you call your gran back?',
        'What did your gran want?',
        'Is your gran still alive?',
        'What happened with your gran?',
        'Did you ever ring your gran?',
        "What was in your gran's message?",
        'Did you manage to reach your gran?',
      ],
      answers: [
        'Too late. She’d left a message: she only wanted to know what I’d had for my tea. I’ve kept it. It was fish fingers, Gran.',
      ],
    },
    {
      said: [
        'What happened to the lad from the chorus?',
        'Did he give the umbrella back?',
        'Did he like you back?',
        'Who did you give your umbrella to?',
        'Whatever became of your umbrella?',
        'Tell me about the boy with the umbrella',
        'Have you heard from the chorus lad since?',
      ],
      answers: [
        'He moved to Cork, and took the umbrella! It rains there two days in three. So I like to think that we’re still going steady.',
      ],
    },
    {
      said: [
        'How do I prepare for an audition?',
        'Any acting tips?',
        'How do you learn your lines?',
        'I want to be an actor',
        'How do I get into acting?',
        "I've got an audition coming up",
        "What's the trick to remembering lines?",
      ],
      answers: [
        'Learn it till you can say it while you do the dishes. Then go in, breathe out, and say it to ONE person, as if you need something from them.',
      ],
    },
    {
      said: [
        'Do you like Priya?',
        'What do you think of Priya?',
        'Is Priya always like this?',
        'Are you fond of Priya?',
        "What's Priya really like?",
        'Does Priya boss you about?',
        'How do you two get on, you and Priya?',
      ],
      answers: [
        'She’s the best person that I’ve ever been told off by! I’ve got my own colour on her chart. Nobody’s given me a colour before.',
      ],
    },
    {
      said: [
        'Who of you is the funniest?',
        'Which of you is the funniest?',
        'Who makes the best jokes here?',
        'Who’s the class clown?',
        'Who makes you all laugh?',
      ],
      answers: [
        'Me! I mean, I’m the LOUDEST. Noor’s the funniest. She says one thing a day, and I have to lie down.',
      ],
    },
    {
      said: [
        'Who cooks the best?',
        'Which of you is the best cook?',
        'Who does the cooking here?',
        'Can any of you cook?',
        'Who makes the food in this room?',
      ],
      answers: [
        'Noor, by miles! I do toasties, and Priya’s got a timer. I once set fire to a salad, so I’m on plates.',
      ],
    },
    {
      said: [
        'What’s your favourite movie, Callum?',
        'Callum, what film do you like best?',
        'Callum, do you like films?',
        'What’s the best film, Callum?',
      ],
      answers: [
        'Anything with a big daft song in the rain! I’ve tried it outside the library. I had a cold for a fortnight, and NO regrets.',
      ],
    },
    {
      said: [
        'Can we watch a film together?',
        'Shall we have a film night?',
        'Let’s watch a movie all together',
        'What should we watch tonight, all of us?',
        'Do you want to watch something with me?',
      ],
      answers: [
        'YES, film night! Mattresses on the floor, Noor picks, Priya’s not allowed to explain the plot holes. You’re in the middle.',
      ],
    },
    {
      said: [
        'Do you go to parties?',
        'Do you like parties?',
        'Shall we have a party?',
        'Let’s throw a party in our room',
        'Is there a party tonight?',
      ],
      answers: [
        'Always! I’m first there and last out, and I help with the bins. Shall we have one in here? The wall can do the bass.',
      ],
    },
    {
      said: [
        'Who stole my blanket?',
        'Who took my pillow?',
        'Which one of you took my blanket?',
        'Who ate my biscuits?',
        'Who’s been in my bed?',
      ],
      answers: [
        '…It was ME. I was cold, and it was there, and it smelled like somebody who’d forgive me. Do you want half?',
      ],
    },
    {
      said: [
        'Which one of you would survive longest in a horror movie?',
        'Who of you would die first in a horror film?',
        'Who’s the bravest of you?',
        'Which of you is the biggest coward?',
        'Who would survive a zombie attack?',
      ],
      answers: [
        'Noor. The monster’d ask her for directions. I’m gone before the title, but I’d get a cracking scream.',
      ],
    },
    {
      said: [
        'Do your parents visit you here?',
        'Do your families ever come to visit?',
        'When do you go home to your family?',
        'Do you go home at Christmas?',
      ],
      answers: [
        'Mine come every term, all four, in one car! They bring soup, and an argument about the route.',
      ],
    },
    {
      said: [
        'What did you do this summer?',
        'How was your summer?',
        'What did you do in the holidays?',
        'Where did you go on holiday?',
      ],
      answers: [
        'I sold ice cream dressed as a lighthouse! And I remember a lake, with you lot. There’s only one tan line, so it can’t have been both.',
      ],
    },
    {
      said: [
        'What do you do together at the weekend?',
        'What do you four do for fun?',
        'What do you all do on a Friday night?',
        'What shall we do together tonight?',
      ],
      answers: [
        'Charades, toast, and one bad idea each! We vote on the ideas. Mine won last week, and the fire brigade were LOVELY.',
      ],
    },
    {
      said: [
        'Who is the worst loser?',
        'Which of you is a bad loser?',
        'Who always wins at games?',
        'Who cheats at cards?',
        'Do you play games together?',
      ],
      answers: [
        'Priya! She doesn’t shout, she asks for a RECOUNT. In snap. I cheat, but so badly that it’s basically charity.',
      ],
    },
    {
      said: [
        'Who is the best hugger?',
        'Who gives the best hugs?',
        'Group hug!',
        'Can I have a hug from all of you?',
        'I need a hug, guys',
      ],
      answers: [
        'Me, ten out of ten, there’s a lot of dressing gown! Come here. Priya pats you twice, like a horse, but she MEANS it.',
      ],
    },
    {
      said: [
        'Do you share clothes with each other?',
        'Do you borrow each other’s clothes?',
        'Can I borrow a jumper?',
        'Who steals whose clothes?',
      ],
      answers: [
        'All the time! I’ve got Priya’s Tuesday jumper on under this. She thinks it’s lost, so we say nothing.',
      ],
    },
    {
      said: [
        'Do you guys have a group chat?',
        'Do you have a group chat?',
        'Can you add me to the group?',
        'What’s the group chat called?',
      ],
      answers: [
        'Aye, it’s called ROOM NINE LIVES! You’re in it already. You’ve sent four hundred messages, and most of them are geese.',
      ],
    },
    {
      said: [
        'I’ll cook pasta for everybody tonight',
        'I cook for all of you tonight',
        'Shall I cook for everyone?',
        'Who wants pasta?',
        'Are you all hungry?',
      ],
      answers: [
        'YES! I’ll do the cheese, Noor’ll do the salt, and Priya can time it. You’re officially my favourite.',
      ],
    },
  ],
  noor: [
    {
      said: [
        "Why can't I remember any of this?",
        "Why don't I remember you?",
        'What happened to my memories?',
        'Did I lose my memory?',
        'How do I get my memories back?',
        'Where have my three years gone?',
        'Why is my memory blank?',
      ],
      answers: [
        'I think you lent them to the library, your three years. You’d have had a reason. They’re due back tonight.',
      ],
    },
    {
      said: [
        'Should we take the photo?',
        'Do we take the picture or not?',
        "Let's take the picture",
        'Is taking the photo a good idea?',
        'Shall we pose for the picture?',
        'Should somebody take the photograph tonight?',
      ],
      answers: [
        'Yes, take it. I think it’s what we’re hanging from. Just let Callum set the timer. Not the one with the cold hands.',
      ],
    },
    {
      said: [
        'How does the library work?',
        'Can I borrow a memory?',
        'What can you borrow from the library?',
        'Can the library give me my memories back?',
        'What does it cost to borrow a memory?',
        'Tell me about the library',
        'What do I have to leave at the library?',
      ],
      answers: [
        'You borrow a memory for a fortnight, and leave one of your own. Leave one that you’ve got two of. Bath time, say. Not a voice.',
      ],
    },
    {
      said: [
        "What's in the lake?",
        'Can we swim in the lake?',
        'Tell me about the lake',
        'Is there something in the water?',
        'Is the lake safe?',
        'Why does the lake call people?',
        'I fancy a dip in the lake',
      ],
      answers: [
        'There’s a village in it. They flooded the valley, and didn’t tell everybody. Swim if you like, but don’t answer when you’re called in for supper.',
      ],
    },
    {
      said: [
        'Tell me about the college',
        'How old is Hollowmere?',
        "What's the history of this place?",
        'What sort of college is this?',
        'How old is this building?',
        'Tell me the story of Hollowmere',
        'Since when has this college existed?',
      ],
      answers: [
        'It was built in 1640, for eight scholars. On the first night nine came down to supper. They only wrote down eight.',
      ],
    },
    {
      said: [
        'Is this place haunted?',
        'Are there ghosts here?',
        'Have you ever seen a ghost?',
        'Do you believe this building has ghosts?',
        'Did I just see a ghost?',

        'Have you met any spirits in these corridors?',
      ],
      answers: [
        'Yes, but they’re very well brought up. They wait until you’ve finished your sentence.',
      ],
    },
    {
      said: [
        'What happened when you lived here before?',
        'What was it like being here alone?',
        'What happened last year?',
        'Tell me about your year alone',
        'How did you spend that year by yourself?',
        'Were you lonely in the room before we came?',
        "You've lived here before, haven't you?",
      ],
      answers: [
        'I had a year of it. I talked to the kettle, and I kept your mugs clean. Then one morning it was a cupboard, and nobody had heard of me.',
      ],
    },
    {
      said: [
        'Who was the small one?',
        'Who did the counting?',
        'Who is the little girl?',
        "Who's the child you keep mentioning?",
        'Tell me about the girl who counted you',
        'Was there a kid living here too?',
        'Who counted you at bedtime?',
      ],
      answers: [
        'A girl, about six, in a duffel coat. She never told me her name. She counted us at bedtime, and she always got one more than I did.',
      ],
    },
    {
      said: [
        'What happens if we answer the knock?',
        'What happens if I open the door?',
        'Should I open it?',
        'Should I open the door?',
        "Somebody's knocking",
        "There's a knock at the door",
        "Shall I see who's knocking?",
      ],
      answers: [
        'Don’t. Somebody comes in who’s got your face, and is so sorry to be late. Leave the chain on.',
      ],
    },
    {
      said: [
        'What does the room say about me?',
        'Can the room hear us?',
        'What is the wall telling you?',
        'Is the room alive?',
        "Does the room know I'm here?",
        "What's the room saying?",
        'Is the room listening to us?',
      ],
      answers: [
        'It’s listening now. It says that you hum when you think that nobody’s in. It’s had nothing to hum along to for a year.',
      ],
    },
    {
      said: [
        'Can you see the future?',
        'Are you psychic?',
        'How do you know all this?',
        'Are you from the future?',
        'How could you possibly know that?',
        'Do you have visions?',
        'Are you some kind of clairvoyant?',
      ],
      answers: ['It’s only that I’ve been here before. From the outside it looks the same.'],
    },
    {
      said: [
        "What's going to happen tomorrow?",
        'What happens next?',
        'How does this end?',
        'What will we do tomorrow?',
        "Tell me what's coming",
        'Will we get out of this all right?',
        'What have you seen of tomorrow?',
      ],
      answers: [
        'It rains till two. Callum loses a shoe. At about nine you’ll say something kind to a wall, and it’s the right thing. I haven’t got past midnight.',
      ],
    },
    {
      said: [
        'Where is everybody else?',
        'Who else lives on this corridor?',
        'Are there other students here?',
        'Where have all the students gone?',

        'Does anybody live in the other rooms?',
      ],
      answers: [
        'In the other eight rooms, asleep. They walk past our door. They go a bit quiet just there, and they don’t know why.',
      ],
    },
    {
      said: [
        'Is that my hoodie?',
        'Can I have my hoodie back?',
        'Why are you wearing my clothes?',
        'That jumper looks like mine',
        "You're wearing my hoodie",
        'Whose hoodie have you got on?',
      ],
      answers: ['It will be yours. You can’t have it back, though. You haven’t lent it to me yet.'],
    },
    {
      said: [
        'Why do you only sleep four hours?',
        'Why are you always awake?',
        "Why don't you sleep more?",
        "Why don't you go to bed?",
        "How come you're up at this hour?",
      ],
      answers: [
        'Because somebody has to be up while the room’s dreaming. Otherwise it moves the stairs.',
      ],
    },
    {
      said: [
        'Do you miss Cairo?',
        'What was Cairo like?',
        'Tell me about the man who mended clocks',
        'What was it like where you grew up in Cairo?',
        'Who lived below you in Cairo?',
        'Do you ever think of the clockmaker?',
      ],
      answers: [
        'I miss the clocks. The man downstairs mended them. He had sixty, and no two agreed. It was noon for about ten minutes, every day.',
      ],
    },
    {
      said: [
        'Say something in Arabic',
        'Do you speak Arabic?',
        'How do you say good night in Arabic?',
        'Teach me a bit of Arabic',
        "What's a nice phrase in Arabic?",
        'How would you wish me good night in your language?',
      ],
      answers: [
        '‘Tisbah ala kheir.’ It’s good night. Really it says: may you wake up to something good. In here I mean that quite exactly.',
      ],
    },
    {
      said: [
        "What's behind the wall?",
        "What's that noise?",
        "What's breathing in there?",
        'I can hear something in the wall',
        'Is there somebody in the wall?',
        "Who's on the other side of that wall?",
        'Did you hear that breathing?',
      ],
      answers: [
        'Somebody breathing. They’ve got the other half of the room, I think. They’d like to be asked over.',
      ],
    },
    {
      said: [
        'Did everybody sleep well?',
        'How did you all sleep?',
        'Did you guys sleep ok?',
        'Did you three sleep at all?',
      ],
      answers: [
        'Callum did. Priya counted something in her sleep. I sat up, and the room and I kept an eye on you.',
      ],
    },
    {
      said: [
        'What do you think about dating a roommate?',
        'Would any of you date a roommate?',
        'Is there something going on between you three?',
        'Are any of you a couple?',
      ],
      answers: ['Nobody here’s together. Priya has a rule about it, on the chart. It’s in pencil.'],
    },
    {
      said: [
        'What do you do when you can’t sleep, Noor?',
        'Do you ever leave the room, Noor?',
        'Noor, are you ok?',
        'Noor, you’re so quiet',
        'Why don’t you talk much, Noor?',
      ],
      answers: ['I’m fine. I just listen first. You’d be surprised how often that’s enough.'],
    },
  ],
  alaric: [
    {
      said: [
        "Who's more stubborn?",
        'Which of you is more stubborn?',
        'Are you stubborn?',
        'Who always has to be right?',
        'Who says sorry first?',
      ],
      answers: [
        'She is, and she’ll deny it until one of us is dead. I’m merely consistent about lunch.',
      ],
    },
    {
      said: [
        "Do you like each other's friends?",
        "Do you get on with your sister's friends?",
        "What do you think of your sister's friends?",
        'Do your friends like each other?',
      ],
      answers: [
        'Hers salute me, which is very wearing. Mine are frightened of her, and keep asking whether she’s single.',
      ],
    },
    {
      said: [
        'I could never live in a palace',
        "I'd get lost in this palace",
        'Do you ever get lost here?',
        'This place is huge',
        'How do you find your way around?',
      ],
      answers: [
        'I got lost on my own birthday, aged six. Follow the smell of onions. It leads to the kitchens, and from there everybody knows the way.',
      ],
    },
    {
      said: [
        "What's your favourite room?",
        'Which room in the palace do you like best?',
        "What's the best room in the palace?",
        'Where do you hide in the palace?',
      ],
      answers: [
        'The pantry behind the old kitchen. It has one window, eleven cheeses, and no portraits of anybody.',
      ],
    },
    {
      said: [
        'Who cooks better?',
        'Can either of you cook?',
        'Do you cook?',
        'Which of you can cook?',
        'Have you ever cooked anything?',
      ],
      answers: [
        'I do, by a short head. I can fry an egg. She once boiled one by the clock until the pan gave in.',
      ],
    },
    {
      said: [
        "I've never met a prince before",
        "You're the first prince I've met",
        'What do I call you?',
        'Do I have to bow?',
        'Should I curtsey?',
        'Am I allowed to talk to you like this?',
      ],
      answers: [
        'You’ve missed very little. No bowing, please, it makes me look behind me. ‘Alaric’ will do, or ‘oi’.',
      ],
    },
    {
      said: [
        'Do you two fight a lot?',
        'Do you guys argue a lot?',
        'Do you fight with your sister?',
        'How often do you two argue?',
        'Are you always arguing?',
      ],
      answers: [
        'We haven’t for years, because it takes two people in one room. Tonight we’re making up for it. She’s ahead on points.',
      ],
    },
    {
      said: [
        'Would you actually want to be king?',
        'Do you really want to be king?',
        'Would you like being king?',
        'Are you sure you want the throne?',
        'Would you enjoy being king?',
      ],
      answers: [
        'Not much, honestly. It’s early mornings and people bowing at your soup. I’d only take it to let her sleep in.',
      ],
    },
    {
      said: [
        'Do you like being twins?',
        "What's it like to be a twin?",
        'What is it like being twins?',
        'Is it fun having a twin?',
        "Can you read each other's minds?",
        'Are you identical?',
      ],
      answers: [
        'I do, mostly. It’s like having a second pair of eyes that disapproves of what the first pair is looking at.',
      ],
    },
    {
      said: [
        'What annoys you most about each other?',
        'What annoys you about your sister?',
        "What's your sister's worst habit?",
        'What do you hate about each other?',
        "What's the most annoying thing about Isaura?",
      ],
      answers: [
        'She folds things. Maps, napkins, my good shirts while I’m still deciding. She’d tell you that I hum, and she’d be right.',
      ],
    },
    {
      said: [
        "Who's the messy one?",
        'Which of you is messier?',
        'Are you messy?',
        'Who is tidier, you or your sister?',
        'Which one of you is the slob?',
      ],
      answers: [
        'Me, and I’m proud of it. There’s a boot in my doorway that three chambermaids have been told to leave as a landmark.',
      ],
    },
    {
      said: [
        'Have you ever had a real job?',
        'Have you ever worked a day in your life?',
        'Did you ever have a normal job?',
        'Have you ever had to work for a living?',
        'What real work have you done?',
      ],
      answers: [
        'Once, for a whole afternoon, in a tavern. I carried plates. I was dismissed for giving away the ham.',
      ],
    },
    {
      said: [
        'Do either of you have a crush on someone?',
        'Do you have a crush on anyone?',
        'Is either of you in love?',
        'Are you two single?',
        'Are you in love with anybody?',
        'Who do you fancy?',
      ],
      answers: [
        'I’ve one every market day, and it’s over by the cheese stall. My sister looks at one empty saddle, so I don’t tease her about that.',
      ],
    },
    {
      said: [
        'Did you ever get in trouble as kids?',
        'Were you naughty children?',
        "What's the worst thing you did as children?",
        'What trouble did you two get into?',
        'Tell me something you did as kids',
      ],
      answers: [
        'Constantly. We put a goat in the chapel, in a bishop’s hat, and she’d drawn up the seating plan.',
      ],
    },
    {
      said: [
        'Which of you is the better dancer?',
        'Can you dance?',
        'Who dances better?',
        'Do you two dance?',
        "Who's the better singer?",
      ],
      answers: [
        'I am, and she knows all the steps. If you could sew us together you’d have one excellent guest.',
      ],
    },
    {
      said: [
        'Which of you is smarter?',
        "Who's the smart one?",
        "Who's funnier?",
        'Which of you is nicer?',
        'Who do people like more?',
        "Who was your mother's favourite?",
      ],
      answers: [
        'She’s cleverer, I’m funnier, and Mother’s favourite was the dog. It kept the peace for years.',
      ],
    },
    {
      said: [
        'What happened with the peach?',
        'What happened between you two?',
        "Why don't you eat together?",
        "Why haven't you spoken in six years?",
        'What did you two fight about?',
        "Why don't you like peaches?",
        'Why are you and your sister not talking?',
      ],
      answers: [
        'It was the last peach of the year. She cut it in two, by weight, and I said something unforgivable. I’d been going to give her the whole thing.',
      ],
    },
    {
      said: [
        "Why can't you share the crown?",
        'Why not rule together?',
        "Can't you both be king and queen?",
        "Can't you rule together?",
        "Couldn't you take turns on the throne?",
        'Why does only one of you get to rule?',
        'Why not split the kingdom between you?',
      ],
      answers: [
        'The law says one head, one crown. It was written by an only child. Ask her, though. I’d like to see her look it up.',
      ],
    },
    {
      said: [
        'Why should you be king?',
        'Do you want to be king?',
        'Why do you want the crown?',
        'Why do you both want the crown?',
        'What makes you the better ruler?',

        'Why not just let your sister have the crown?',
      ],
      answers: [
        'Only because I’ve slept. She’s been carrying this country for six years, and somebody ought to take the other end.',
      ],
    },
    {
      said: [
        "Who's older?",
        'Which of you was born first?',
        'Are you the older twin?',
        "Who's the firstborn?",
        'Are you older than Isaura?',
        'By how many minutes are you the elder?',
        'Which twin came first?',
      ],
      answers: [
        'Nobody knows but that envelope. She behaves like the elder, and I’ve got the knees for it.',
      ],
    },
    {
      said: [
        'What would you do first as king?',
        'What will you change if you win?',
        "What's your first law?",
        'What would you do with the crown?',
        'What sort of king would you be?',
        'What are your plans for the country?',
        "Suppose you're king tomorrow, what then?",
      ],
      answers: [
        'I’d order my sister to bed. Then dumplings for everyone, and then something about the drains, which nobody ever puts on a statue.',
      ],
    },
    {
      said: [
        'What do I get if I give you the letter?',
        'Are you trying to bribe me?',
        'What will you give me?',
        "What's in it for me?",
        'What would you pay me for the letter?',
        'Make me an offer for the letter',
        "What's my reward?",
      ],
      answers: [
        'A dry coat, a hot pie, and a title with no duties. I’ve had one for thirty years, and I can’t recommend it enough.',
      ],
    },
    {
      said: [
        'Would you steal the letter?',
        'Are you going to take the letter from me?',
        'Will you try to rob me?',
        "Would you take the letter while I'm asleep?",
        'Should I hide the letter from you?',
        'Are you planning to pick my pocket?',
      ],
      answers: [
        'No. I could have had it off you on the second landing. I did up your button instead, and I’d like that remembered.',
      ],
    },
    {
      said: [
        'Do you miss your sister?',
        'Do you love your sister?',
        'Do you two hate each other?',
        'How do you feel about Isaura?',
        'Is there any love left between you and your sister?',
        'Do you wish you and your sister were close again?',
        'Does it hurt, not talking to her?',
      ],
      answers: [
        'I love her, and I miss her at about supper time. She lives forty steps away. It’s an absurd distance to be homesick over.',
      ],
    },
    {
      said: [
        "Who'd win in a fight?",
        'Would you fight your sister?',
        'Who would win in a duel?',
        "Who's better with a sword, you or Isaura?",
        'Could you beat your sister?',
        'Is your sister a good fighter?',
      ],
      answers: [
        'She’d win, in four seconds. Then she’d bandage me, and that would take an hour, because she’d want to do it properly.',
      ],
    },
    {
      said: [
        "What's a cake challenge?",
        'How does song, sword or cake work?',
        'Can I challenge you for the throne?',
        'Has anybody ever won the crown with a cake?',
        'What are the rules for challenging a king?',
        'Could I become ruler by baking?',
        'Explain the cake law to me',
      ],
      answers: [
        'Anyone may challenge a ruler, with a song, a sword or a cake. With cake, the oldest person in the hall decides. We lost a whole dynasty to a sponge.',
      ],
    },
    {
      said: [
        'Are there secret passages?',
        'What is hidden in the palace?',
        'Are there any hidden rooms?',
        'Show me a secret door',
        'Is there a hidden way out of the palace?',
        'Where do the secret passages go?',
      ],
      answers: [
        'There are nine secret passages. Seven go to the kitchen and one to the chapel. The ninth just goes to a chair. I think that he wanted to sit down.',
      ],
    },
    {
      said: [
        "What happened with the baker's girl?",
        "What was the baker's girl called?",
        'Do you still see her?',
        "Who was the baker's girl?",
        'Did you ever marry the girl from the bakery?',
        'What became of the girl you loved?',
      ],
      answers: [
        'Marta. She married a cooper. I still get my bread there, and she charges me double, and puts in a bun.',
      ],
    },
    {
      said: [
        'Whose side should I be on?',
        'Who should I give it to?',
        'Who should I choose?',
        'Which of you should I support?',
        'Whom should I give the letter to?',
        'Should the letter go to you or to her?',
        'Should I be on your team or hers?',
      ],
      answers: [
        'Take her side in public, and then give it to me. She needs a friend a great deal more than she needs a hat.',
      ],
    },
    {
      said: [
        'Do you miss your mother?',
        'Did the queen love you?',
        'Were you close to your mother?',

        'Are you grieving for your mother?',
        'Did you get on with your mother?',
        'Were you sad when the queen died?',
      ],
      answers: [
        'Yes. She’d never have said so, and nor did I. I still go up the back stairs quietly, so as not to wake her.',
      ],
    },
    {
      said: [
        'Can I have some wine?',
        'Are you drunk?',
        'How much do you drink?',
        "What's in your glass?",
        'Why do you drink so much?',
        'Pour me a glass',
        'Is that your first wine today?',
      ],
      answers: [
        'Have mine, it’s the same glass as at noon. I only carry it. People tell you a great deal when they think that you won’t be able to spell it.',
      ],
    },
    {
      said: [
        'Do you have a phone?',
        'Do you watch TV?',
        'Is there internet here?',
        'Have you seen any good films?',
        'Got a television?',
        'Can I check my messages here?',
        "What's on telly tonight?",
      ],
      answers: [
        'Not a thing that I’ve met, I’m afraid. For news there’s you, and for drama there’s the gallery window: the bishop and the cook, on Tuesdays.',
      ],
    },
    {
      said: [
        'Where can I sleep tonight?',
        'Is there a bed for me?',
        'Can I stay here tonight?',
        'Is there a guest room in the palace?',
        "I'm exhausted, where can I lie down?",
        'Which room is mine for the night?',
        'Could you put me up for the night?',
      ],
      answers: [
        'Have my room, second landing, the door with the boot in it. I shan’t need it. Nobody in this house is going to sleep.',
      ],
    },
    {
      said: [
        'How do I become more charming?',
        'How do you get everyone to like you?',
        'How do I get people to open up?',
        "What's the secret of your charm?",
        'How can I make people like me?',
        'Teach me to be charming like you',
      ],
      answers: [
        'Remember what they were worried about last time, and ask how it went. That’s all charm is. The teeth are just for the coins.',
      ],
    },
  ],
  isaura: [
    {
      said: [
        'Did you share a room growing up?',
        'Did you two share a bedroom?',
        'Did you sleep in the same room as children?',
        'Were you close as children?',
        'What was it like growing up here?',
      ],
      answers: [
        'Until we were nine, with a chalk line down the middle. He paid me in toffee to cross it. I still have the ledger.',
      ],
    },
    {
      said: [
        "What's the palace like at night?",
        'What is it like here at night?',
        'Is the palace haunted?',
        'Is it spooky here?',
        'Does anyone walk around at night?',
      ],
      answers: [
        'Cold, and full of footsteps that are all my brother’s. There’s said to be a ghost in the west gallery. I’ve asked it to keep a record.',
      ],
    },
    {
      said: [
        "Do people treat you differently because you're royal?",
        'Do people treat you weirdly?',
        'Is it annoying to be a princess?',
        "What's the worst thing about being royal?",
        'Do people bow to you?',
      ],
      answers: [
        'Yes. They agree with me before I’ve finished. I once said that the sea was in the east, and nine officers nodded.',
      ],
    },
    {
      said: [
        "What's the best thing about being royal?",
        'Is it fun to be a princess?',
        'What do you like about living in a palace?',
        'Do you like being a royal?',
      ],
      answers: [
        'One can pardon people. I do it on Fridays, and I sleep better on those nights than on any other.',
      ],
    },
    {
      said: [
        'What was your mum like?',
        'What was your mother like?',
        'What was the queen like?',
        'Tell me about your mum',
        'What kind of mother was she?',
        'Was your mother strict?',
      ],
      answers: [
        'Exact, and funnier than her portraits. She corrected my spelling in letters from the front, and put a pressed flower over the mistake.',
      ],
    },
    {
      said: [
        'What do you love about each other?',
        'What do you like about your brother?',
        "What's your brother's best quality?",
        'What do you love most about your twin?',
        'Say something nice about each other',
      ],
      answers: [
        'He remembers the name of every kitchen boy, and asks after their mothers. I’ve never told him that I admire it. You may.',
      ],
    },
    {
      said: [
        "What would you do if you weren't royal?",
        "What would you do if you weren't a princess?",
        'What would you be if you were an ordinary person?',
        'What if you were born normal?',
        "If you weren't royalty, what would you do?",
      ],
      answers: [
        'I’d keep a small inn on a pass, with a good stove. My brother would be the reason people stayed, and the reason it lost money.',
      ],
    },
    {
      said: [
        'Do you ever relax?',
        'How do you relax?',
        'Do you ever have fun?',
        'Do you ever take a break?',
        'When did you last have a day off?',
        'You seem tense',
      ],
      answers: [
        'For eleven minutes, in March. I sat on a wall and ate a pear. It was very effective, and I’ve been meaning to repeat it.',
      ],
    },
    {
      said: [
        'Are you always this serious?',
        'Do you ever laugh?',
        'Why are you so serious?',
        'When did you last laugh?',
        'You should smile more',
      ],
      answers: [
        'Not at all. I laughed on Sunday, at a duck. I had to inspect a wall until it passed.',
      ],
    },
    {
      said: [
        'How did the queen die?',
        'What did your mother die of?',
        'How did your mother die?',
        'What happened to the queen?',
        'Was the queen murdered?',

        "What was the cause of the queen's death?",
      ],
      answers: [
        'It was a cold that went to her lungs. She’d refused to receive it. She signed papers until the Tuesday.',
      ],
    },
    {
      said: [
        'How was the funeral?',
        'What was the funeral like?',
        'Tell me about the funeral',
        'Did anyone speak at the funeral?',
        'How did you bury the queen?',
        'Was your brother at the funeral?',
        "Did you stand together at your mother's funeral?",
      ],
      answers: [
        'It was correct. Forty bells, no speeches. My brother stood at the back, with the cooks. I’d kept the place beside me. It had a hymn book on it.',
      ],
    },
    {
      said: [
        'Do you want to be queen?',
        'Are you hoping to be queen?',
        'Do you want the letter to say your name?',
        'Would you like to wear the crown?',
        "Is ruling what you've always wanted?",
        'Do you secretly want to win?',
        'Is it your dream to be queen?',
      ],
      answers: ['No. I want it done properly, and I’ve never learnt to tell the two apart.'],
    },
    {
      said: [
        'What happens at dawn?',
        'How does the coronation work?',
        'What do I have to do with the letter?',
        'When do I open the letter?',
        "What's the ceremony tomorrow like?",
        'How will the new ruler be crowned?',
        "What's my part at dawn?",
      ],
      answers: [
        'At the sixth bell you break the seal, and read out the name. One of us stands, and the other kneels. I’ve practised both.',
      ],
    },
    {
      said: [
        'What if the letter names neither of you?',
        'What if neither of you is named?',
        'What if it names someone else?',
        'What if my name is in the letter?',
        "What if there's a stranger's name in it?",
        "Suppose it's neither you nor your brother",
      ],
      answers: [
        'Then I’d hand over the keys, and sleep for a week. It could be you. The law allows a courier. I’ve looked.',
      ],
    },
    {
      said: [
        'Will there be a war?',
        'Are your armies going to fight?',
        'Will you fight your own brother?',
        'Is there going to be a civil war?',

        'Are you preparing for battle?',
        'Will this end in bloodshed?',
      ],
      answers: [
        'Not if I can prevent it. I’ve sent half of the swords to be sharpened. They will be ready on Thursday. It’s the slowest smith I have.',
      ],
    },
    {
      said: [
        'Am I in danger?',
        'Will you arrest me?',
        'What if I run away with the letter?',

        'Is anybody going to hurt me here?',
        'Could I be thrown in the dungeon?',
        'I might just run off with this letter',
      ],
      answers: [
        'Not on this staircase. If you run, I’m obliged to send riders. They would have orders to bring you a scarf.',
      ],
    },
    {
      said: [
        'How did you win a war with soup?',
        'Tell me about the war',
        "What's the story with the soup?",
        'You beat an army with soup?',
        'What was your greatest victory?',
        'How did you defeat the enemy without fighting?',
      ],
      answers: [
        'We reached the ford a day early, and lit the kitchens. They’d marched all night. By noon they had asked for bowls, and by dusk for terms.',
      ],
    },
    {
      said: [
        'What happened to the captain?',
        'Did your captain come back?',
        'Is he still alive?',
        'Tell me about your captain',
        'Did he survive the war?',
        'Who wrote you those letters about the weather?',
        'Was the captain killed?',
      ],
      answers: [
        'He held the pass for eleven days. The twelfth letter was in his sergeant’s hand. It was also about the weather. I thought that was kind.',
      ],
    },
    {
      said: [
        'Have you ever killed anyone?',
        'Have you been in battle?',
        'Were you ever wounded?',
        'Do you have any scars?',

        'Did you ever have to kill?',
        'Have you been hurt in the war?',
      ],
      answers: [
        'Yes. I know how many, and I know their names, where there was anyone to ask. I was hit once, in the shoulder. It tells me when it’ll snow.',
      ],
    },
    {
      said: [
        'Do you love your brother?',
        'Do you miss your brother?',
        'Do you hate your brother?',
        'What do you feel for Alaric?',
        'Does your brother mean anything to you?',
        'Would you like your brother back?',
      ],
      answers: [
        'I love him. I have a place laid for him at every meal. The footman’s been told that it’s for the symmetry.',
      ],
    },
    {
      said: [
        'Is there anything to eat?',
        "What's for dinner?",
        "I'm hungry",
        'Can I get some soup?',
        "I haven't eaten since yesterday",
        'Could I have a bite to eat?',
        'What do the guards eat?',
      ],
      answers: [
        'There’s barley soup in the guardroom, and new bread. Sit by the stove. That’s an order, though only a mild one.',
      ],
    },
    {
      said: [
        "What's Arvane like?",
        'Tell me about your kingdom',
        'What is there to see in Arvane?',
        "What's your country like?",
        'Is Arvane beautiful?',
        'What is Arvane famous for?',
        "I've never been to Arvane, what's it like?",
      ],
      answers: [
        'Steep. Four passes, three hundred bells, and a great many goats. We export copper, cheese and grudges. In May it’s so beautiful that I have to look at my boots.',
      ],
    },
    {
      said: [
        "What would you do if you weren't a princess?",
        'What would you be if you could choose?',
        'What will you do if he wins?',
        'What would you do with your life if you were free?',
        "Is there something you'd rather do than rule?",
        'What would you do if you lost the crown?',
      ],
      answers: [
        'I’d draw maps for people who walk. No forts. I would put in the benches, and which dogs are friendly.',
      ],
    },
    {
      said: [
        'Coffee or tea?',
        'What did you have for breakfast?',
        'Have you eaten?',
        'When did you last eat?',
        'Do you ever sit down to a meal?',
        'What do you drink in the morning?',
        'Did you have any breakfast?',
      ],
      answers: [
        'Black tea and a heel of bread, at five, standing up. I believe that it was breakfast. It may have been yesterday’s supper.',
      ],
    },
    {
      said: [
        'How do I make up with my brother?',
        "I'm not speaking to my sister",
        'How do I end a family quarrel?',
        'Why not just apologise to him?',
        'My brother and I have fallen out',
        'How do siblings make peace?',
        'Somebody has to say sorry first, why not you?',
      ],
      answers: [
        'Go tonight, and take food. Say what you did, and leave out why. Then stay for the washing-up. I give excellent orders. I’ve yet to follow that one.',
      ],
    },
    {
      said: [
        'How do I become a good leader?',
        "I've just been made a manager",
        'How do you get people to follow you?',
        'I have to lead a team, any advice?',
        'What makes a good commander?',
        'How do I get my team to respect me?',
        "What's the secret of leadership?",
      ],
      answers: [
        'Eat last. Learn their names. Say plainly what you want and why, and when it goes wrong, say ‘I’ before you say ‘we’.',
      ],
    },
    {
      said: [
        'Why did she choose me?',
        'Why did the queen give the letter to me?',
        'Why am I the one with the letter?',
        'Why would a queen trust a courier like me?',
        'What did the queen see in me?',
        "Why wasn't somebody important given the letter?",
      ],
      answers: [
        'Because you never told her that she looked well. Everyone else did, daily. She said that it was like being embalmed early.',
      ],
    },
  ],
};
