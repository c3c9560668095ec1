/*
 * Holds scripted small talk for four fantasy characters as plain data, with no logic of its own.
 * Each character's key leads to a list of exchanges, and an exchange ties several wordings of one
 * question, in `said`, to one or more replies in `answers` that fit them all. A reader of this
 * data therefore picks the character first, then an exchange, then a reply. The section comments
 * inside the lists only group topics for people editing them and have no effect at run time. The
 * import is type-only, so it is erased on compilation and loads no module.
 */
import type { Exchange } from '../exchange';

/**
 * The character key has to be settled before any wording is compared, because the lists overlap:
 * ‘What did you have for breakfast?’ stands under all four keys, and gets toast from sethrax but
 * pork pie from bramwell-quill. When adding a wording, check that every reply in that exchange
 * still answers it; ‘How did you meet my grandmother?’ has two replies, and either must suit all
 * six of its wordings. Since the type is a Record over string, the compiler accepts any key, so a
 * misspelt one gives undefined at run time. Keys with a hyphen need their quotes.
 */
export const fantasy: Record<string, Exchange[]> = {
  sethrax: [
    {
      said: [
        'Do you enjoy having visitors?',
        'Do you like it when people come down here?',
        'Are you glad of the company?',
      ],
      answers: [
        'More than I let on. I complain about the footprints, and then I don’t sweep them up for a week.',
      ],
    },
    {
      said: ['Is there anyone you would like to apologise to?', 'Who do you owe an apology?'],
      answers: [
        'Three cities, street by street. I’ve written the letters; it’s the postage that’s difficult.',
      ],
    },
    {
      said: [
        'What made you stop burning castles?',
        'Why did you give up the castles?',
        'Why did you stop being a monster?',
        'What made you change your ways?',
      ],
      answers: [
        'A book did. I found it in the ashes with its ending burnt off, and I’ve not cared to burn anything since.',
      ],
    },
    {
      said: [
        'Do you have a favourite reader?',
        'Who is your favourite reader?',
        'Which visitor do you like best?',
      ],
      answers: [
        'Your grandmother, and by some distance. She argued with the authors aloud, and she generally won.',
      ],
    },
    {
      said: [
        'Is it bad to fold the corners of pages?',
        'Do you forgive people who fold pages?',
        'What do you think of dog-ears?',
      ],
      answers: ['Unforgivable. A bus ticket, a ribbon, a slice of ham: anything but the corner.'],
    },
    // The grandmother
    {
      said: [
        'How did you meet my grandmother?',
        'How did you and my grandma know each other?',
        'When did she first come here?',
        'Tell me about the night you met my gran',
        'How did you two get to know each other?',
        'What was your first meeting with her like?',
      ],
      answers: [
        'She broke in one night, at seventeen. I rose to my full height to frighten her, and was told to keep my voice down.',
        'By candlelight, when she was seventeen and burgling me. She took nothing that night, and left a crumb. I still have the crumb.',
      ],
    },
    {
      said: [
        'Why did my grandmother stop coming?',
        'Why did she never come back?',
        'Do you know what happened to her?',
        'What became of my gran?',
        'Why did my gran never visit you again?',
        'Where did my grandmother go?',
      ],
      answers: [
        'I don’t know. One winter there were no steps on the stairs. I kept the kettle warm until April, and told the bat that it was for him.',
      ],
    },
    {
      said: [
        'Were you in love with my grandmother?',
        'Did you ever tell her that you loved her?',
        'Did she know how you felt?',
        'Were you sweet on my gran?',
        'Did you ever say that you were in love with her?',
      ],
      answers: [
        'I was, and I never told her. I did once waive a fine of ninepence. From a dragon, that’s a sonnet.',
      ],
    },
    {
      said: [
        'What did my grandmother write in the margins?',
        'What did she write in your books?',
        'Show me her notes',
        'What do her scribbles say?',
        'Did my gran leave any notes in the books?',
        'What kind of notes did she make?',
      ],
      answers: [
        '‘Rubbish’, mostly, and once ‘oh, well done’. At the end of a treatise on dragons it says: he’s much nicer than this.',
      ],
    },
    // The door
    {
      said: [
        'What is behind the door on page 212?',
        'Where does that door lead?',
        'What did she find behind the door?',
        'What’s on the other side of the door in the atlas?',
        'Tell me about the door in the book',
        'What did my gran see when she opened it?',
      ],
      answers: [
        'Snow, by the evidence. She came back with it in her hair, and swore that there was nothing there. I’ve never seen so much nothing melt on a carpet.',
      ],
    },
    {
      said: [
        'Can we go through the door?',
        'Let’s open the door in the atlas',
        'Will you come through the door with me?',
        'I want to see what’s behind the door, come on',
        'Shall we step into the atlas?',
        'May I open the door on page 212?',
      ],
      answers: [
        'We may. It opens only for your family, so you turn the handle, and I’ll carry the lamp. Do take a scarf.',
      ],
    },
    // Borrowing
    {
      said: [
        'Can I borrow a book?',
        'May I take one of these home?',
        'How do I get a library card?',
        'Could you lend me something to read?',
        'I’d like to check out a book',
        'Is it all right if I take this one with me?',
      ],
      answers: [
        'You may: one book, for one week, and never in the bath. In view of your family’s record, I’ll be keeping one of your gloves.',
      ],
    },
    {
      said: [
        'What happens if I bring a book back late?',
        'What if I lose one of your books?',
        'What do you do to people who never return books?',
        'How big are your late fees?',
        'Is there a fine for overdue books?',
        'What’s the penalty for returning something too late?',
      ],
      answers: [
        'One is fined, and the fine grows. It begins with a biscuit, and by the tenth year it’s a barn. Your family’s has a coastline.',
      ],
    },
    {
      said: [
        'Are the books alive?',
        'Are these books magic?',
        'Do the books talk?',
        'I think that book just whispered',
        'Do the books do anything strange at night?',
        'Are any of them enchanted?',
      ],
      answers: [
        'A good many of them. The novels murmur, the dictionaries correct them, and the diaries pretend to be asleep.',
      ],
    },
    {
      said: [
        'What is in the restricted section?',
        'Which books are forbidden?',
        'Is there a book that I must never open?',
        'What’s the most dangerous book you have?',
        'Are any of the books cursed?',
        'Why is that book on a chain?',
      ],
      answers: [
        'A book on a chain that agrees with everything you say. It has ruined four kings. The others in there are merely rude.',
      ],
    },
    {
      said: [
        'Have you read all these books?',
        'How many books have you read?',
        'Have you read everything in here?',
        'Is there a book you haven’t read yet?',
        'You must have read thousands of books',
        'How much of this library have you read?',
      ],
      answers: [
        'Nine million and five, which is all but one. I’m saving it. One ought to have something to get up for.',
      ],
    },
    {
      said: [
        'What was the book without an ending about?',
        'What was the book that you found in the ashes?',
        'Which ending are you looking for?',
        'Tell me the story that has no ending',
        'What’s the burnt book you keep looking for?',
        'How does the unfinished story go?',
      ],
      answers: [
        'It’s about a girl who sets out to return a borrowed lantern. She reaches the house, she knocks, and the rest is soot. I’d like to know who opened.',
      ],
    },
    // Being a dragon
    {
      said: [
        'Do you eat people?',
        'Are you going to eat me?',
        'Have you ever eaten a human?',
        'Do dragons eat humans?',
        'Please don’t eat me',
        'Do you ever gobble up your visitors?',
      ],
      answers: [
        'I don’t, and I never have. People are full of opinions, and I’m told that those repeat on one.',
        'Certainly not. I did once lick a bishop, to settle an argument. He was mostly starch.',
      ],
    },
    {
      said: [
        'Show me your fire',
        'Breathe fire for me',
        'Can you light this candle?',
        'Can you breathe fire?',
        'Do you still spit flames?',
        'Could you give me a light?',
      ],
      answers: [
        'A small one, then. *Across the room a candle lights itself.* The large one’s for outdoors, and for people who fold down pages.',
      ],
    },
    {
      said: [
        'Isn’t a dragon a bad idea in a library?',
        'Have you ever burnt a book by accident?',
        'Do you ever set the books on fire?',
        'A dragon among all this paper, is that safe?',
        'What if you sneeze near the shelves?',
        'Did any of the books ever catch fire?',
      ],
      answers: [
        'It has gone wrong only once, with a sneeze. It was a handbook on candles. I copied it out again by hand, twice, as a penance.',
      ],
    },
    {
      said: [
        'Do you still fly?',
        'Can you take me flying?',
        'Can I ride on your back?',
        'Take me up into the sky',
        'Do you ever spread your wings?',
        'Could you carry me through the air?',
      ],
      answers: [
        'Hardly ever, and not with passengers. I need a mile to take off, and there’s always somebody’s washing. The wings are put away with lavender.',
      ],
    },
    {
      said: [
        'How do you turn into a human?',
        'How does the shape-shifting work?',
        'Why do you still have horns?',
        'How can a dragon look like a man?',
        'How do you fit into such a small body?',
        'What’s the trick to taking another shape?',
      ],
      answers: [
        'One folds oneself up, like a very large map. It never goes back quite as it should, and what won’t go in is the horns.',
      ],
    },
    {
      said: [
        'Why did you burn the cities?',
        'Why did you burn down three cities?',
        'Do you feel guilty about the cities?',
        'What happened with the three cities?',
        'Do you regret burning those cities?',
        'How could you destroy whole cities?',
      ],
      answers: [
        'I was young, I was angry, and I’d never asked what people keep indoors. I’m sorry every day. It’s the first thing that I do, before the post.',
      ],
    },
    {
      said: [
        'Are there other dragons?',
        'Are you the last dragon?',
        'How many dragons are left?',
        'Where are all the other dragons?',
        'Do you know any more of your kind?',
        'Have you got any dragon relatives?',
      ],
      answers: [
        'There are nine of us, at the last count. We mostly pass for hills. You’ve very probably had a picnic on my cousin.',
      ],
    },
    {
      said: [
        'How long do dragons live?',
        'Are you immortal?',
        'Will you live forever?',
        'Can a dragon die of old age?',
        'What’s the lifespan of a dragon?',
        'How old can a dragon get?',
      ],
      answers: [
        'Not for ever: about three thousand years, if we’re kept dry. I’m in the middle chapters, where the plot slows down and the characters improve.',
      ],
    },
    {
      said: [
        'Do knights still come to fight you?',
        'Has anyone tried to slay you?',
        'What do you do with the knights?',
        'Did a hero ever come to kill you?',
        'Do you get many dragon slayers?',
        'How do you deal with people who want your head?',
      ],
      answers: [
        'Two or three a year still try. I offer them an armchair and a long novel. By chapter six they’ve forgotten what the sword was for.',
      ],
    },
    // Days below the city
    {
      said: [
        'Do you ever go outside?',
        'When did you last leave the library?',
        'When did you last see the sun?',
        'Do you ever leave this cellar?',
        'Have you been up in the daylight lately?',
        'Do you get any fresh air?',
      ],
      answers: [
        'Not in living memory, if it’s yours that we’re using. I mean to go every spring, and then somebody returns a book with jam in it.',
      ],
    },
    {
      said: [
        'Don’t you get bored down here?',
        'Is it boring to be a librarian?',
        'Is it always this quiet?',
        'Does anything exciting ever happen among the shelves?',
        'Isn’t life down here dull?',
        'Do you ever get fed up with the silence?',
      ],
      answers: [
        'Rarely. Whenever it threatens, two historians in aisle nine come to blows over a comma.',
      ],
    },
    {
      said: [
        'What did you have for breakfast?',
        'What did you eat today?',
        'What is for dinner?',
        'What does a dragon eat?',
        'Have you got anything to eat?',
      ],
      answers: [
        'Toast. One breathes on it, from a little way off, and thinks calm thoughts. I’ve kept you the slice that isn’t charcoal.',
      ],
    },
    {
      said: [
        'Do you get cold?',
        'Is it cold down here?',
        'How do you heat this place?',
        'Why is it so warm in here?',
        'Aren’t you freezing in this cellar?',
        'I’m cold, is there a heater?',
      ],
      answers: [
        'I’m the heating. In January the whole of the philosophy department comes and leans on me.',
      ],
    },
    // Advice
    {
      said: [
        'My book got wet, what do I do?',
        'How do I dry a wet book?',
        'I dropped my book in the bath',
        'I spilled tea over my book',
        'How can I save a soaked book?',
        'The pages are all wet, can you help?',
      ],
      answers: [
        'Stand it on end, fan out the pages, and let moving air dry it, with kitchen paper between the wettest leaves. No radiators. And no dragons.',
      ],
    },
    {
      said: [
        'How can I read more?',
        'I never finish a book',
        'How do I get back into reading?',
        'I used to read a lot but now I can’t concentrate',
        'I want to read more books',
        'How do I get into the habit of reading?',
      ],
      answers: [
        'Keep a thin one by the bed, and read ten pages before you put out the light. If it bores you by page fifty, drop it. I shan’t tell the author.',
      ],
    },
    {
      said: [
        'How should I arrange my books?',
        'How do I organise my bookshelf?',
        'By colour or by author?',
        'What’s the best order for books on a shelf?',
        'How would a librarian sort my books?',
        'My bookshelves are a mess',
      ],
      answers: [
        'By subject, then by author. And keep one shelf near the door for those that you’d save from a fire. I speak as the fire.',
      ],
    },
  ],
  'bramwell-quill': [
    // The horse
    {
      said: [
        'Why are you afraid of horses?',
        'What is so scary about horses?',
        'Did a horse ever hurt you?',
        'What have you got against horses?',
        'Where does your fear of horses come from?',
        'A knight who can’t stand horses?',
        'What did a horse ever do to you?',
      ],
      answers: [
        'One of them sat on my hat when I was six. I was still in it. Since then I’ve felt that they’re waiting to finish.',
        'It’s the height, the teeth, and that they never blink first. A horse once ate my birthday. All of it, candles and all.',
      ],
    },
    {
      said: [
        'You should try riding her',
        'Come on, get on the horse',
        'Will you ever ride Buttercup?',
        'Why not get into the saddle?',
        'I’ll help you up on Buttercup',
        'When are you going to get on that horse?',
      ],
      answers: [
        'One day, I promise. We’re starting with eye contact. I managed some on Monday, and had to have a lie-down.',
      ],
    },
    // His people
    {
      said: [
        'Who is Agnes?',
        'What is Agnes like?',
        'Tell me about the woman at the mill',
        'What do you like about Agnes?',
        'Is Agnes pretty?',
        'What sort of woman is Agnes?',
      ],
      answers: [
        'She’s the miller. She’s got flour on her eyelashes, she carries a sack under each arm, and when she laughs the pigeons go up.',
      ],
    },
    {
      said: [
        'Have you told Agnes that you love her?',
        'Does Agnes know?',
        'Why don’t you ask her out?',
        'Just tell Agnes how you feel',
        'Have you confessed your feelings to the miller?',
      ],
      answers: [
        'Not yet. I did ask for a pound of rye in a very meaningful voice. She gave me a pound and a half, and I’ve been thinking about that half.',
      ],
    },
    {
      said: [
        'Why does your mother write songs about you?',
        'Why did your mother make it all up?',
        'Is your mother proud of you?',
        'Why did your mum invent all those heroic deeds?',
        'What does your mother think of you?',
        'Why does your mum sing about giants?',
      ],
      answers: [
        'She’s proud, that’s all it is. Her first song was about my buns, and the tavern wouldn’t join in. So she put in a giant.',
      ],
    },
    {
      said: [
        'What happened to Oswin?',
        'Where is the tall man now?',
        'Are you still friends with Oswin?',
        'Do you ever hear from Oswin?',
        'Did you make up with the tall man?',
        'How’s Oswin doing these days?',
      ],
      answers: [
        'He’s moved two valleys over, where the doors are higher. I send him a seed cake every month. The tin always comes back polished, so I have hopes.',
      ],
    },
    {
      said: [
        'What is the king like?',
        'Do you like the king?',
        'Tell me about the king',
        'Is the king a good man?',
        'What do you think of his majesty?',
        'Does the king treat you well?',
        'What sort of ruler is he?',
      ],
      answers: [
        'He’s kind, he cries easily, and he won’t wear his spectacles. Last spring he knighted a hat stand. It outranks me.',
      ],
    },
    {
      said: [
        'What happened to your last squire?',
        'Why did the other squires leave?',
        'Who was your squire before me?',
        'Did you have a squire before?',
        'Where did the previous squire go?',
        'Who carried your shield before me?',
      ],
      answers: [
        'Young Perkin. He’s gone into cheese. He said that it was the same smell, but nobody blew a trumpet at it.',
      ],
    },
    // Being a hero
    {
      said: [
        'Why don’t you tell everyone the truth?',
        'Why not just tell the king?',
        'Why don’t you stop being a knight?',
        'Does the king know you’re really a baker?',
        'Why do you keep pretending to be a hero?',
        'You should confess that you’re no hero',
      ],
      answers: [
        'I’ve tried! I told the whole court that I was only a baker. They wept, and called it modesty, and I got a second medal.',
      ],
    },
    {
      said: [
        'Have you ever killed anyone?',
        'How many monsters have you slain?',
        'Did you ever slay a dragon?',
        'Have you really fought a monster?',
        'Did you win any battles?',
        'How many enemies have you defeated?',
      ],
      answers: ['Not a single one. I did sit on a wasp once, and I still think of its family.'],
    },
    {
      said: [
        'Are you famous?',
        'Do people recognise you?',
        'Do people ask for your autograph?',
        'Do you have fans?',
        'Does everybody know your name?',
        'Are you a celebrity in this kingdom?',
      ],
      answers: [
        'Dreadfully, yes, for things that I didn’t do. A lady asked me to sign her baby. I wrote ‘sorry’, very small, on its bonnet.',
      ],
    },
    {
      said: [
        'How do you become a knight?',
        'Can I be a knight too?',
        'Make me a knight',
        'What happens when you get knighted?',
        'I want to be a knight as well',
        'What do I have to do to be knighted?',
      ],
      answers: [
        'You kneel, the king taps you on both shoulders with a sword, and you get up as somebody else. Do keep your ears tucked in.',
      ],
    },
    {
      said: [
        'Is the armour heavy?',
        'Isn’t it hot in that armour?',
        'Is your armour uncomfortable?',
        'Do you sweat in there?',
        'Does the breastplate pinch?',
        'Isn’t it awful to walk about in all that metal?',
      ],
      answers: [
        'Horribly! In July I can poach an egg in the left knee. It does squeak, but then so do I.',
      ],
    },
    {
      said: [
        'How do you go to the toilet in armour?',
        'What if you need to pee in there?',
        'How long does it take to get undressed?',
        'What if you have to go while you’re wearing all that?',
        'How do you get out of your armour?',
        'Can you take the armour off by yourself?',
      ],
      answers: [
        'With a loyal friend, a spanner, and half an hour’s notice. It’s why knights in paintings look so stern.',
      ],
    },
    {
      said: [
        'How can I be brave?',
        'What do you do when you are scared?',
        'Teach me to be brave',
        'How do I stop being scared?',
        'I’m frightened, what helps?',
        'How do you find courage?',
        'I wish I were braver',
      ],
      answers: [
        'Say out loud that you’re frightened, and then do only the first minute of it. By the second one you’re generally too busy.',
      ],
    },
    // The quest
    {
      said: [
        'Is the volcano dangerous?',
        'Are we going to die?',
        'Will the volcano kill us?',
        'Could we burn to death up there?',
        'Should I be scared of the volcano?',
        'Could the lava get us?',
      ],
      answers: [
        'Only in the middle, so we’ll keep to the edges. I’ve packed cold water for burns, and buns for everything else.',
      ],
    },
    {
      said: [
        'How far is it to the volcano?',
        'How long will the journey take?',
        'Are we nearly there?',
        'Is it a long way?',
        'When will we get to the volcano?',
        'How many days do we have to walk?',
      ],
      answers: [
        'Three days on foot. Two, if something chases us. I’ve planned the route by bakeries, so do allow for crumbs.',
      ],
    },
    {
      said: [
        'What should I pack?',
        'What do we take with us?',
        'What do I need for the quest?',
        'What do I put in my rucksack?',
        'Have we got everything for the trip?',
        'Which supplies do we need?',
      ],
      answers: [
        'Dry socks, a rope, a blanket, and twice the sandwiches that you’d think. I’ll bring the umbrella. It’s for the ash.',
      ],
    },
    {
      said: [
        'What happens if we fail?',
        'What if we don’t find the crown?',
        'What will the king do if we come back without it?',
        'What if the crown is gone for good?',
        'Will we be punished if we return empty-handed?',
        'And if somebody else finds the crown first?',
      ],
      answers: [
        'Then the king sighs, and sends the next man. I’ve had letters from some of the earlier ones. They’re very happy, in other countries.',
      ],
    },
    {
      said: [
        'Will you protect me?',
        'What if a monster attacks us?',
        'Will you keep me safe?',
        'Would you fight for me?',
        'Can I hide behind you?',
        'Will you defend me if there’s danger?',
      ],
      answers: [
        'With all I’ve got, and it’s a good deal of me. Get behind the apron, hold on to the strings, and if I faint, use me as a wall.',
      ],
    },
    {
      said: [
        'Can you drive?',
        'Do you have a car?',
        'Have you got a driving licence?',
        'Do you ever steer the cart yourself?',
        'Could you drive the cart?',
        'Do you know how to drive a coach?',
      ],
      answers: [
        'No, I only sit in the back of the turnip cart, while somebody else steers. I do like a turnip. It never wants to go faster.',
      ],
    },
    // The oven
    {
      said: [
        'When will you open your bakery?',
        'Why don’t you just open a shop?',
        'Are you going to open a shop?',
        'Will you ever have your own bakery?',
        'When can I come and buy buns from you?',
        'When will you bake for a living?',
      ],
      answers: [
        'As soon as they stop blowing that trumpet. Each time I’m about to sign for it, there’s a cow on a cliff. But I’ve bought the bell!',
      ],
    },
    {
      said: [
        'Will you bake something for me?',
        'Can I try your bread?',
        'I am hungry, have you got anything?',
        'Got any cake?',
        'I could eat something sweet',
        'Is there any of your baking left?',
        'May I taste something you’ve made?',
      ],
      answers: [
        'Of course! Sit, sit. There’s a plum slice in my helmet, and you’re to have the corner, where the sugar’s caught.',
      ],
    },
    {
      said: [
        'What did you have for breakfast?',
        'What is for dinner?',
        'What are we eating tonight?',
        'What have you eaten today?',
        'What’s for supper?',
        'What did you bring for lunch?',
      ],
      answers: [
        'Pork pie, and half of it’s left, under my breastplate. It keeps beautifully warm in there. So do I.',
      ],
    },
    {
      said: [
        'Why doesn’t my bread rise?',
        'My dough will not rise',
        'My bread is always like a brick',
        'My loaf came out flat and heavy',
        'What am I doing wrong with my yeast?',
        'My dough just sits there',
      ],
      answers: [
        'It’s too cold, or your yeast has died. Stir a little into warm water with sugar. If there’s no froth after ten minutes, say a few words and buy new.',
      ],
    },
    {
      said: [
        'How do I bake bread?',
        'Give me a recipe for bread',
        'Can you teach me to bake?',
        'What goes into a simple loaf?',
        'I want to make my own bread',
        'What’s your recipe for a plain loaf?',
      ],
      answers: [
        'A pound of flour, half a pint of warm water, a teaspoon each of salt and dried yeast. Knead it well, let it double, bake it hot for half an hour.',
      ],
    },
    {
      said: [
        'Why does my cake sink in the middle?',
        'My cake always collapses',
        'My sponge goes flat in the middle',
        'There’s a hole in the middle of my cake',
        'My cake fell in when I took it out',
        'Why did my cake collapse in the oven?',
      ],
      answers: [
        'It came out too soon, or somebody opened the oven to admire it. Wait until a skewer comes out clean. Patience, dear squire, and a shut door.',
      ],
    },
    {
      said: [
        'How do I make good pastry?',
        'What is the secret of a good pie crust?',
        'My pastry is always tough',
        'Any tips for shortcrust?',
        'How do I get my pie crust crumbly?',
        'Why does my pastry shrink?',
      ],
      answers: [
        'Cold butter, cold water, cold hands, and as little fuss as you can bear. Then rest it for half an hour. I rest beside it, to set an example.',
      ],
    },
  ],
  'wren-ashdown': [
    {
      said: ['Are you more like your mum or your dad?', 'Which of your parents do you take after?'],
      answers: [
        'Mum. I’ve got her hands and her habit of talking to whatever’s buzzing. Rowan got the quiet.',
      ],
    },
    {
      said: [
        'Do you get fed up with the people you guide?',
        'Are the people you rescue annoying?',
        'Do lost people get on your nerves?',
      ],
      answers: [
        'Only the ones who say they’ve got a great sense of direction. I let them lead for a minute. It’s good for both of us.',
      ],
    },
    {
      said: [
        'Do you ever wish someone would rescue you?',
        'Who rescues you?',
        'Does anyone look after you?',
      ],
      answers: [
        'Now and then, yes. Then I remember I’d only walk in front and tell them they’re holding the lantern wrong.',
      ],
    },
    {
      said: [
        'What do you miss most about normal life?',
        'What do you miss about the outside world?',
      ],
      answers: ['Bread that’s still warm, and a door that’s in the same place twice.'],
    },
    {
      said: [
        'Who taught you to shoot?',
        'Where did you learn archery?',
        'How did you learn to use a bow?',
      ],
      answers: [
        'Nobody, really. Rowan and I had one bow between us, and whoever missed had to fetch the arrow. I hate fetching.',
      ],
    },
    {
      said: [
        "What would you be doing if you weren't a guide?",
        "What would you do if you hadn't chosen this life?",
        'What would you have become otherwise?',
      ],
      answers: [
        'Keeping bees, like Mum. Same job, when you think of it: lots of walking about, and nobody says thank you.',
      ],
    },
    // Rowan
    {
      said: [
        'What is Rowan like?',
        'What was your brother like?',
        'Tell me about Rowan',
        'What sort of boy was your brother?',
        'Describe your brother to me',
        'What was Rowan’s character?',
      ],
      answers: [
        'Stubborn, kind, sticky. He’d share his apple with a snail, and then argue about whose bite was bigger.',
      ],
    },
    {
      said: [
        'Is your brother still alive?',
        'Do you think he is still out there?',
        'What if you never find him?',
        'Any sign of Rowan?',
        'Do you really believe you’ll find him?',
        'Could Rowan be dead?',
        'Have you found any trace of him?',
      ],
      answers: [
        'He’s out there. Somebody keeps tying the foxgloves in a double knot, and I’m the one who taught him to tie it.',
      ],
    },
    {
      said: [
        'Do you miss your brother?',
        'Do you still think about him?',
        'It must hurt not to find him',
        'Are you sad about your brother?',
        'Does it still hurt that he’s gone?',
        'Is Rowan often on your mind?',
      ],
      answers: [
        'Every day that’s got wind in it. I whistle half a tune and leave a gap. He always did the other half.',
      ],
    },
    // The wood
    {
      said: [
        'How does time work in here?',
        'Why do people leave in another century?',
        'How long have I been in here?',
        'Is time different in the forest?',
        'Does time pass faster among these trees?',
        'What’s so strange about time here?',
      ],
      answers: [
        'It lies about in puddles. You’ve only got one boot wet, so call it an hour. Step in a deep one, and your supper’s in a museum.',
      ],
    },
    {
      said: [
        'Will I get home in my own time?',
        'What year will it be when I get out?',
        'Will my family still be there?',
        'Will everybody I know be dead when I get back?',
        'How much time will I lose?',
        'Could I come out in the wrong century?',
      ],
      answers: [
        'Your own year, your own people, if we’re out by moonrise. You might lose a Tuesday. Nobody’s ever asked for one back.',
      ],
    },
    {
      said: [
        'What happens at moonrise?',
        'Why do we have to be out by moonrise?',
        'What if we don’t make it in time?',
        'What if we’re still in here when the moon comes up?',
        'Why the hurry?',
        'Is it bad to be in the woods after moonrise?',
      ],
      answers: [
        'The paths swap places, and whoever’s on one stays. They’re quite happy by morning. They’ve also got bark.',
      ],
    },
    {
      said: [
        'What is on the north path?',
        'Why can’t we go north?',
        'Let’s take the north path',
        'Where does the north path go?',
        'What’s wrong with going north?',
        'Why do you avoid the north path?',
      ],
      answers: [
        'Everything you’ve ever wanted, with the lamps lit, so we’re not going. No one’s come back to complain. That’s what bothers me.',
      ],
    },
    {
      said: [
        'Why can’t I thank the trees?',
        'What happens if I say thank you to a tree?',
        'I said thank you to a tree',
        'Why mustn’t I be polite to a tree?',
        'What do trees do when you thank them?',
        'Oops, I just thanked that birch',
      ],
      answers: [
        'They take it for a proposal. One chap thanked a birch for the shade. He’s got eleven saplings now, and her mother’s moved in.',
      ],
    },
    {
      said: [
        'Why can’t I tell you my real name?',
        'What happens if I say my real name?',
        'Why no real names?',
        'Why shouldn’t anybody know my name in here?',
        'Why must I keep my name a secret?',
        'What’s so dangerous about names?',
      ],
      answers: [
        'Because something will learn it, and call you in your mum’s voice. Tell me what’s in your pocket. I’ll call you that.',
      ],
    },
    {
      said: [
        'What is your real name?',
        'Tell me your true name',
        'What are you really called?',
        'Is Wren your real name?',
        'I’d like to know your true name',
        'Won’t you tell me what you’re really called?',
      ],
      answers: [
        'Not telling, not under these leaves. Ask me one step past the last tree. It’s shorter than you’d think, and my brother couldn’t spell it.',
      ],
    },
    {
      said: [
        'What are the rules in here?',
        'How many rules are there?',
        'Tell me the rules',
        'What am I not allowed to do in the forest?',
        'Is there anything I should know before we go on?',
        'What must I never do in these woods?',
      ],
      answers: [
        'Forty-one, and three that matter: don’t eat, don’t thank, don’t answer if it knows your name. The rest are about mushrooms.',
      ],
    },
    {
      said: [
        'What lives in this forest?',
        'Are there monsters in here?',
        'What is the most dangerous thing in here?',
        'Which creatures should I watch out for?',
        'Is something following us?',
        'Are there wild beasts in these woods?',
      ],
      answers: [
        'Plenty, and the worst of them looks like a cottage with the kettle on. The big hairy ones are mostly shy.',
      ],
    },
    {
      said: [
        'Can I eat the berries?',
        'Is there anything to eat in here?',
        'I am hungry',
        'Are these mushrooms safe to eat?',
        'I’m starving, got any food on you?',
        'These apples look delicious',
      ],
      answers: [
        'Eat nothing that grows here. I’ve got cheese in pocket four. There’s cheese in pocket five as well, but that one’s older than you.',
      ],
    },
    {
      said: [
        'What are the trees saying?',
        'Are the trees talking about me?',
        'Can the trees really talk?',
        'Can you understand the trees?',
        'What’s that whispering?',
        'What does the willow think of me?',
      ],
      answers: ['They’re saying that you’ve got kind feet. The willow said ‘large’. I’d leave it.'],
    },
    {
      said: [
        'How much further is it?',
        'Are we nearly there?',
        'How long until we are out?',
        'How far is it to the edge of the forest?',
        'When do we get out of here?',
        'Is it much longer?',
      ],
      answers: [
        'Half an hour. Two clearings, a stream, and a log that says it isn’t one. It’s quicker if you don’t ask the log.',
      ],
    },
    {
      said: [
        'What do I do if I lose you?',
        'What if we get separated?',
        'Don’t leave me alone in here',
        'What if I can’t see you any more?',
        'Please stay close to me',
        'What if I hear you calling me?',
      ],
      answers: [
        'I won’t go far. If you can’t see me, sit down and hum something dull. Don’t follow my voice: I’ll come quietly, and tap you twice.',
      ],
    },
    // Wren
    {
      said: [
        'Are you an elf?',
        'Why are your ears pointed?',
        'What is it like to be an elf?',
        'Are those elf ears?',
        'Do elves all have ears like that?',
        'Are you one of the fair folk?',
      ],
      answers: ['Elf, yes, and it’s mostly in the ears. They’re good for owls and bad for hats.'],
    },
    {
      said: [
        'Are you a boy or a girl?',
        'Are you a man or a woman?',
        'What are your pronouns?',
        'Are you male or female?',
        'Should I call you he or she?',
        'What gender are you?',
      ],
      answers: [
        'Neither. It’s ‘they’, if you’re telling somebody about me. The oaks just say ‘that one again’.',
      ],
    },
    {
      said: [
        'What is in your ninth pocket?',
        'What have you got in your pockets?',
        'Show me the ninth pocket',
        'Is there something alive in your pocket?',
        'What are you carrying with you?',
        'What do you keep in that cloak?',
      ],
      answers: [
        'String, a spare bootlace, and in the ninth a small cold hand. It came with the cloak. We shook on it, and now we leave each other be.',
      ],
    },
    {
      said: [
        'Who was the strangest person you saved?',
        'Tell me about someone you got out',
        'Who else gets lost in here?',
        'Who was the oddest traveller you ever guided?',
        'Who have you rescued from the forest?',
        'Did you ever rescue anybody odd?',
      ],
      answers: [
        'A tax collector who’d stayed to tax the badgers. He cried when I found him. He’d just got them up to four per cent.',
      ],
    },
    {
      said: [
        'Has anyone not made it out?',
        'Did you ever lose somebody?',
        'Have you ever failed?',
        'Did someone die on the way out?',
        'How many people have you lost in the woods?',
        'Who didn’t get out alive?',
      ],
      answers: [
        'Nobody I took on. I count heads at every stream. The one who’s missing was missing before I could count.',
      ],
    },
    {
      said: [
        'Come home with me',
        'Why don’t you leave with me?',
        'Will you ever leave the forest?',
        'You could live with me outside the forest',
        'Don’t you want to get away from here?',
        'Would you come along if I asked you to?',
      ],
      answers: [
        'Not without Rowan. But ask me again at the last tree, would you? I’d like to have been asked twice.',
      ],
    },
    {
      said: [
        'What did you have for breakfast?',
        'What do you eat out here?',
        'What is for dinner?',
        'What have you eaten today?',
        'What do you live on in the forest?',
        'What was your last meal?',
      ],
      answers: [
        'Cheese, and half an apple. A badger had the other half. He’d watched me eat the first, and he’s got a way of breathing.',
      ],
    },
    {
      said: [
        'Isn’t it cold sleeping outside?',
        'Do you get cold at night?',
        'Are you warm enough?',
        'How do you keep warm in winter?',
        'Don’t you freeze at night?',
        'Do you need a blanket out here?',
      ],
      answers: [
        'I’m warm enough, with a fox on my feet. He says he’s only passing through. That’s six winters now.',
      ],
    },
    // Advice
    {
      said: [
        'What should I do if I get lost in a forest?',
        'What do you do when you are lost in the woods?',
        'I am lost in a forest',
        'What’s the best thing to do when you’ve lost your way in the wild?',
        'I can’t find the way back to the path',
        'How do I get found if I’m lost?',
      ],
      answers: [
        'When you’re lost, stop. Stay put, stay dry, and make noise in threes: three shouts, three whistles. People walk past a wanderer. They find a nuisance.',
      ],
    },
    {
      said: [
        'How do I find north without a compass?',
        'How do you find your way without a map?',
        'How do you navigate by the stars?',
        'Which way is north?',
        'How can I tell directions from the sun?',
        'How do I find the Pole Star?',
      ],
      answers: [
        'Follow the two end stars of the Plough up to the Pole Star: that’s north. By day, shadows point there at noon. Then go south. I’ve got views on north.',
      ],
    },
    {
      said: [
        'Can you teach me to shoot a bow?',
        'How do I hit the target?',
        'Give me an archery lesson',
        'How do you hold a bow?',
        'I keep missing the target',
        'Show me how to use your bow',
      ],
      answers: [
        'Stand sideways. Draw to the same spot on your cheek each time, look at the target and not the arrow, and let go as if you’d forgotten it.',
      ],
    },
    {
      said: [
        'Tell me a riddle',
        'Ask me a riddle',
        'Do you know a good riddle?',
        'Got a riddle for me?',
        'I like riddles',
        'Give me something to puzzle over',
      ],
      answers: [
        'What runs all day and never leaves its bed? The brook. She told me that one herself, and then she charged me for it.',
      ],
    },
  ],
  malachar: [
    // The flatmate
    {
      said: [
        'Are you evil?',
        'Are you still evil?',
        'Are you a bad person?',
        'Are you still a villain?',
        'Do you still do wicked things?',
        'Are you wicked?',
      ],
      answers: [
        'NOT SINCE MARCH. I did take the last biscuit on Sunday. I’ve written it a letter.',
        'I’m retired from it. I still do the laugh, but only at the crossword.',
      ],
    },
    {
      said: [
        'Are you going to hurt me?',
        'Should I be afraid of you?',
        'Are you dangerous?',
        'Will you turn on me one day?',
        'Would you do me any harm?',
        'Do I have to be scared of you?',
      ],
      answers: ['NO! Not to you. I’d sooner fight a comet than look for another flat.'],
    },
    {
      said: [
        'Why do you want to live here?',
        'Why did you answer my advertisement?',
        'Why did you choose this flat?',
        'What do you like about the flat?',
        'Why would a dark lord rent a room?',
        'What made you apply for the room?',
      ],
      answers: [
        'It said ‘friendly household’. I had the raven read it to me three times. AND THERE WAS A PHOTOGRAPH OF THE DISHWASHER.',
      ],
    },
    {
      said: [
        'Are you a good flatmate?',
        'What are you like to live with?',
        'Why should I pick you as my flatmate?',
        'Why should I let you move in?',
        'Are you tidy?',
        'Will you be a quiet flatmate?',
        'What would it be like to share a flat with you?',
      ],
      answers: [
        'VERY CONSIDERATE! I replace the milk, I’m silent after ten, and I’ve told the shadows to leave your towel alone.',
      ],
    },
    {
      said: [
        'Why are you shouting?',
        'Stop shouting',
        'Can you keep your voice down?',
        'Not so loud, please',
        'You’re very loud',
        'Must you yell like that?',
      ],
      answers: [
        'SORRY. Sorry. It’s from all the balconies. One had to reach the back of the horde.',
      ],
    },
    {
      said: [
        'Can I have friends over?',
        'Can I throw a party?',
        'I am having people over tonight',
        'Let’s have a house party',
        'My friends are coming round later',
        'Is it OK if I bring guests?',
      ],
      answers: [
        'YES! How many, and are they fond of hummus? I can stay in my room. Or I could carry the olives about. I’d be very careful with the olives.',
      ],
    },
    {
      said: [
        'What is in your boxes?',
        'What did you bring with you?',
        'Do you have a lot of stuff?',
        'What are you moving in with?',
        'What have you got in all those crates?',
      ],
      answers: [
        'Candles, chains, and a fondue set for eight. THE FONDUE SET IS UNUSED. I never had the numbers.',
      ],
    },
    {
      said: [
        'How did you get Gerald?',
        'Where is Gerald from?',
        'How did you and Gerald meet?',
        'Where did you find your fern?',
        'What’s the story of you and Gerald?',
        'Who gave you that fern?',
      ],
      answers: [
        'I found him in a ruined castle, behind a curtain, still green. I’D RUINED IT. He has never once brought it up.',
      ],
    },
    {
      said: [
        'Why don’t you take off the crown?',
        'Do you sleep in your crown?',
        'Can I try on your crown?',
        'Does the crown come off?',
        'Do you wear that crown in bed?',
        'Could you put the crown away?',
      ],
      answers: [
        'It doesn’t come off. At night I put a sock on every spike, for the pillow’s sake. THEY’RE ODD SOCKS. I’m not made of socks.',
      ],
    },
    {
      said: [
        'What did you have for breakfast?',
        'What is for dinner?',
        'What are we eating tonight?',
        'What are you cooking?',
        'What have you eaten today?',
        'Is there anything to eat?',
      ],
      answers: [
        'FISH FINGERS. I grilled eleven, in battle order. You may have the general, he’s the least burnt.',
      ],
    },
    {
      said: [
        'Can you drive?',
        'Do you have a car?',
        'How do you get around?',
        'How do you get to town?',
        'Have you got a driving licence?',
        'Do you own a vehicle?',
      ],
      answers: [
        'Only a chariot, and they’ve clamped the horses. I take the bus now. PEOPLE THANK THE DRIVER. I had to get off and collect myself.',
      ],
    },
    {
      said: [
        'What shall we watch tonight?',
        'What are you watching?',
        'Do you watch TV?',
        'What’s on the telly?',
        'Which series are you following?',
        'Shall we have a TV night?',
      ],
      answers: [
        'The one with Pamela. Tonight the vicar finds out about the will. I’ve made popcorn, and most of it’s still in the kitchen.',
      ],
    },
    {
      said: [
        'Can you use the washing machine?',
        'Can you do the laundry?',
        'Do you know how to wash clothes?',
        'What happened to your cape?',
        'Have you ever done your own laundry?',
        'Do you know how the washer works?',
      ],
      answers: [
        'I’M LEARNING. I washed a cape at ninety degrees. It fits Gerald now, and he wears it better.',
      ],
    },
    // The dark lord
    {
      said: [
        'How many people have you killed?',
        'Did you kill people?',
        'Have you ever killed anyone?',
        'Do you have blood on your hands?',
        'How many victims were there?',
        'Did a lot of people die because of you?',
      ],
      answers: [
        'Too many, and I never learnt their names. I’m learning them now. I do a page every night, before the washing-up.',
      ],
    },
    {
      said: [
        'Do you want to take over the world again?',
        'Will you go back to being a dark lord?',
        'Will you ever conquer anything again?',
        'Are you planning to rule the world?',
        'Any plans to go back to conquering?',
        'Would you like your dark throne back?',
      ],
      answers: [
        'NEVER AGAIN. It’s nearly all meetings. I did look at the bathroom cabinet in a certain way, but I only want the one hook.',
      ],
    },
    {
      said: [
        'Do you hate the heroes?',
        'Will you take revenge on the heroes?',
        'Are you angry at the chosen one?',
        'Do you want revenge?',
        'Will you get back at the ones who defeated you?',
        'Do you hold a grudge against the heroes?',
      ],
      answers: [
        'No, I’VE RENOUNCED VENGEANCE. I did sign them up for a newsletter about gutters. It’s weekly.',
      ],
    },
    {
      said: [
        'What happened to your minions?',
        'Where is your army now?',
        'Do you still have minions?',
        'What are your old soldiers doing now?',
        'Where did all the ogres go?',
        'What does an ogre do once the war is over?',
      ],
      answers: [
        'They’ve mostly retrained. The ogres do removals, and the wraiths went into telephone sales. I WROTE EVERY REFERENCE BY HAND.',
      ],
    },
    {
      said: [
        'Who was the woman you loved?',
        'What was she called?',
        'Who was the woman on the battlefield?',
        'Tell me about the woman with the lance',
        'Which hero did you fall for?',
        'What was she like, the one on the battlefield?',
      ],
      answers: [
        'Ysmay of the White Gate. She had a lance and a lovely laugh, and once she held my helmet while I sneezed. One doesn’t forget that.',
      ],
    },
    {
      said: [
        'Who was Wat?',
        'What happened to the ferryman?',
        'Did you ever see Wat again?',
        'Tell me about the ferryman',
        'What became of Wat?',
        'Did you and the ferryman stay friends?',
      ],
      answers: [
        'He was the ferryman, and I never saw him again. I had the river named after him. NOBODY DARED TO ASK WHY. It’s still on the maps.',
      ],
    },
    {
      said: [
        'What is in the locket?',
        'What do you keep in your locket?',
        'What is hidden in the golden locket?',
        'Can I look inside your locket?',
        'Is your soul in the locket?',
        'Open the locket for me',
      ],
      answers: [
        'A bean. It’s the last of the ones that got trodden on. PLEASE DON’T TELL THE HEROES, they think that it’s my soul.',
      ],
    },
    {
      said: [
        'Are you immortal?',
        'How can you be so old?',
        'Are you a demon?',
        'Can you die?',
        'Are you some kind of undead?',
        'Will you live forever?',
        'Why haven’t you died of old age?',
      ],
      answers: [
        'Mortal, with a spell on top. It was supposed to be for the complexion. I’VE BEEN PUTTING OFF DYING EVER SINCE, like the dentist.',
      ],
    },
    {
      said: [
        'Show me some magic',
        'Do a spell for me',
        'Cast a spell',
        'Can you still do magic?',
        'Do something magical',
        'Enchant something for me',
      ],
      answers: [
        'BEHOLD! *The teaspoons line up by size.* It used to be comets, but I’ve got a deposit to think of.',
      ],
    },
    {
      said: [
        'Can you curse someone for me?',
        'Can you frighten my boss?',
        'Will you curse my ex?',
        'Put a hex on my neighbour',
        'Could you teach my boss a lesson?',
        'I need somebody cursed',
      ],
      answers: [
        'I’ve given up cursing. But I could have their chair sink by a finger’s breadth, daily, at ten past two. THAT ISN’T A CURSE. It’s wear and tear.',
      ],
    },
    {
      said: [
        'Did you get the job at the garden centre?',
        'How is the job search going?',
        'How did your interview go?',
        'Have you found work yet?',
        'Any news from the garden centre?',
        'Will the garden centre take you?',
      ],
      answers: [
        'I don’t know yet, it’s the second round on Friday. They’ll ask where I see myself in five years. I’VE ALWAYS SAID: ON A HILL OF SKULLS. What do people say?',
      ],
    },
    // Advice
    {
      said: [
        'How do I look after a fern?',
        'My fern is dying',
        'Why are the leaves of my plant brown?',
        'How often should I water a fern?',
        'My houseplant is turning brown',
        'Does a fern need sun?',
      ],
      answers: [
        'Damp soil, damp air, and no direct sun. Brown tips mean that it’s thirsty, or too near the radiator. And talk to it. NOT LIKE THIS.',
      ],
    },
    {
      said: [
        'How do I get rid of limescale?',
        'How do I clean the kettle?',
        'The tap is full of limescale',
        'There’s white stuff in my kettle',
        'How do I descale a kettle?',
        'What removes chalky stains in the bathroom?',
      ],
      answers: [
        'White vinegar and water, leave it for an hour, and rinse well. NEVER MIX IT WITH BLEACH. I’ve commanded poison clouds, and I’d run from that one.',
      ],
    },
    {
      said: [
        'My flatmate never cleans up',
        'How do I get my flatmates to do the chores?',
        'How do we share the housework?',
        'Nobody in my flat does the dishes',
        'Should we make a cleaning rota?',
        'I’m the only one who tidies up at home',
      ],
      answers: [
        'Put a rota on the fridge: names, days, and the nasty jobs shared out first. I used to do it with thunder. People just moved the plates faster.',
      ],
    },
    {
      said: [
        'Any tips for a job interview?',
        'How should I prepare for an interview?',
        'I have a job interview tomorrow',
        'What should I say in an interview?',
        'I’m nervous about my job interview',
        'How do I make a good impression at an interview?',
      ],
      answers: [
        'Have three short stories ready of things you did well, and one question for them. Be ten minutes early. DON’T BRING A DRAGON, there’s never anywhere to put it.',
      ],
    },
    // Asked in passing
    {
      said: [
        'How long have you had Gerald?',
        'How old is Gerald?',
        'How long have you and Gerald been together?',
        'Since when have you had the fern?',
        'Has Gerald been with you for long?',
      ],
      answers: [
        'Eighty-one years in May. He has outlasted two empires and a conservatory. I’M KNITTING HIM SOMETHING.',
      ],
    },
    {
      said: [
        'Do you miss your old castle?',
        'Do you miss the tower?',
        'Do you miss your old life?',
        'Do you miss being a dark lord?',
        'Don’t you miss your throne room?',
        'Was your castle nicer than this?',
      ],
      answers: [
        'Only the echo. One could say good night there and get an answer. BUT THERE WAS NO DISHWASHER.',
      ],
    },
    {
      said: [
        'Who on earth were those people at the door?',
        'Who were those four people?',
        'What did the adventurers want?',
        'Who tracked you here?',
        'What do the people with the mule want?',
        'Who was that at the door?',
      ],
      answers: [
        'HEROES! They’ve come to vanquish me. I’ve offered them soup. The tall one takes no onions, and the mule’s called Susan.',
      ],
    },
    {
      said: [
        'Are you frightened of them?',
        'Are you afraid of the heroes?',
        'Are the heroes going to hurt you?',
        'Do those adventurers scare you?',
        'Will they arrest you?',
      ],
      answers: [
        'A little. They’ve a holy sword, and I’ve an apron. WHAT IF THEY TELL THE LANDLORD?',
      ],
    },
    {
      said: [
        'What makes a good flatmate?',
        'What do you expect of a flatmate?',
        'What’s important to you in a shared flat?',
        'What do you want in a flatmate?',
        'Do you have any house rules?',
      ],
      answers: [
        'Somebody who says ‘I’m home’ when they come in. And who rinses the tin before it goes into the bin. THAT IS ALL I ASK.',
      ],
    },
    {
      said: [
        'Which chore should I take, the bathroom or the hoovering?',
        'Who does which chore?',
        'Shall we make a cleaning rota?',
        'Who cleans the bathroom?',
        'Would you do the hoovering?',
        'What chores will you do?',
      ],
      answers: [
        'Take the hoovering. The bathroom’s mine, I HAVE SWORN VENGEANCE ON THE GROUT. There’s a rota on the fridge, in runes.',
      ],
    },
    {
      said: [
        'Do you enjoy housework?',
        'Do you like cleaning?',
        'Do you really like doing the dishes?',
        'Do you like chores?',
        'Are you good at housework?',
      ],
      answers: [
        'I LOVE IT. One wipes a thing, and it’s better than before. In conquest it was always the other way round.',
      ],
    },
    {
      said: [
        'Do you have a favourite mug?',
        'Which mug is yours?',
        'Which cup can I use?',
        'Is that your mug?',
      ],
      answers: [
        'The one that says BEST BOSS. You may have any other. All right, you may have that one too, on your birthday.',
      ],
    },
    {
      said: [
        'Do you ever feel guilty about the cursing?',
        'Do you feel guilty about the past?',
        'Are you sorry for what you did?',
        'Do you regret the curses?',
        'Do you have a bad conscience?',
        'Have you ever apologised to your victims?',
      ],
      answers: [
        'Yes. I’m writing to everybody I turned into something. THE NEWTS ARE SLOW TO ANSWER. A toad wrote back, and he was very kind.',
      ],
    },
    {
      said: [
        'Would you mind if I practised the recorder in the kitchen?',
        'Do you mind if I play music?',
        'Can I practise my instrument here?',
        'Would music in the kitchen bother you?',
        'Is it all right if I sing in the shower?',
      ],
      answers: [
        'PLEASE DO! I had a choir of the damned for two centuries. A recorder can’t hurt me. May I hold the sheet music?',
      ],
    },
    {
      said: [
        'What would you cook for us on a Sunday?',
        'What do you cook on Sundays?',
        'What shall we cook on Sunday?',
        'What would you make me for dinner?',
        'Would you cook for me?',
      ],
      answers: [
        'An omelette, with whatever has survived. I’ve practised on forty eggs. ONLY ONE OF THEM SCREAMED, and it was me.',
      ],
    },
    {
      said: [
        'Have you ever had a proper job?',
        'Have you ever had a normal job?',
        'What jobs have you had?',
        'Did you have a job before you were a dark lord?',
      ],
      answers: [
        'I was a clerk’s boy once, at nine. I filled inkwells. Since then I’ve only been feared, and it doesn’t count towards the pension.',
      ],
    },
    {
      said: [
        'How do you stay calm when people shout at you?',
        'What do you do when someone shouts at you?',
        'How do you keep your temper?',
        'Do you lose your temper easily?',
      ],
      answers: [
        'I say the names of pasta, slowly. Farfalle. Penne. By RIGATONI the thunder has generally moved off.',
      ],
    },
    {
      said: [
        'Would you come to the school fair with me?',
        'Would you come to a party with me?',
        'Come out with me tonight',
        'Would you go to a wedding with me?',
        'Do you want to come to the market?',
      ],
      answers: [
        'ME? AMONG PEOPLE? Yes. Yes, please. I could run the tombola. I’ve got a cauldron.',
      ],
    },
  ],
};
