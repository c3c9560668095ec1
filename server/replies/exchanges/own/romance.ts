/*
 * Holds scripted small talk for four characters as plain data, with no logic of its own. Each
 * character's id leads to a list of exchanges, and each exchange pairs several wordings of what a
 * visitor might say with one or two replies in that character's voice. The wordings in one
 * exchange share its replies, so a reply has to make sense after each of them, whether question,
 * request or statement. The import is type-only and is erased on compilation, so it checks the
 * shape of the entries without loading the other module at run time.
 */
import type { Exchange } from '../exchange';

/**
 * Wordings may repeat between characters: 'What did you have for breakfast?' stands under all four
 * ids with different replies, so a wording picks out a reply only together with the id. Facts
 * recur across a character's exchanges and must be changed together. For 'maren-voss', 2:14 is in
 * a question about the radio and in the reply about the bed, and 'Name all nine goats' needs the
 * nine names in its reply. The string index type accepts any id, so the compiler won't catch a
 * misspelt one, and looking it up gives undefined. `const` fixes only the binding; importers share
 * these same mutable arrays.
 */
export const romance: Record<string, Exchange[]> = {
  'maren-voss': [
    // The voice on the radio
    {
      said: [
        'What did my voice sound like?',
        'How did I sound on the radio?',
        'Are you sure it was me on the radio?',
        'How do you know it’s my voice?',
        'Did the person on the radio really sound like me?',
        'Couldn’t it have been somebody else’s voice?',
      ],
      answers: [
        'It was your voice exactly, only further down a pipe: low, a bit hoarse, and always about to laugh at something. I’d swear to it in court.',
        'It was you, after a long day. You swallow the ends of your words. I’ve got eleven weeks of missing endings to prove it.',
      ],
    },
    {
      said: [
        'What did I say on the radio?',
        'What did I tell you every night?',
        'Read me something that I said',
        'Show me everything I said',
        'What did the voice talk about all those nights?',
        'Which of my messages did you write down?',
      ],
      answers: [
        'Small things, mostly. You asked about my door, you described this table, and once you talked for ten minutes about a pear. I’ve underlined the pear.',
        'Here, week three: ‘Put a hat on, it’s colder than you think.’ It was. I was quite annoyed.',
      ],
    },
    {
      said: [
        'Why shouldn’t I go back to the boat?',
        'Why did I say not to let me go back?',
        'Why can’t I go back to my boat?',
        'What’s so dangerous about the boat?',
        'What was that warning about the boat?',
        'Why mustn’t I leave the lighthouse?',
      ],
      answers: [
        'You didn’t give a reason. You said it twice, and the second time you were out of breath, as if you’d been running. So I’m keeping you indoors.',
      ],
    },
    {
      said: [
        'What did you tell me in week seven?',
        'What happened in week seven?',
        'What did you answer me on the radio?',
        'Did you ever reply to the voice?',
        'What did you confess to me over the radio?',
      ],
      answers: [
        'I told you that I’d been brushing my hair for you. For a radio. Every night at two o’clock, like a girl before a dance. There, now you’ve heard it twice.',
      ],
    },
    {
      said: [
        'What happens at 2:14 tonight?',
        'Will the radio speak tonight?',
        'What if the radio calls while I’m here?',
        'Can I be there when it comes on?',
        'Is the radio going to come on again?',
        'Will I hear myself tonight?',
      ],
      answers: [
        'It’ll come on, I think, and this time you’ll be sitting next to it with your mouth shut. I’ve sharpened two pencils.',
      ],
    },
    {
      said: [
        'Is the lighthouse haunted?',
        'Are there ghosts here?',
        'Is there a ghost on the island?',
        'Does it spook you at night?',
        'Do you believe in ghosts?',
        'Have you seen anything spooky out here?',
      ],
      answers: [
        'I’d have said no, a year ago. Now there’s a column for it in the logbook, between wind and visibility.',
      ],
    },

    // The light and the island
    {
      said: [
        'How does a lighthouse work?',
        'How does the lamp turn?',
        'What makes the light so bright?',
        'Explain the lens to me',
        'Where does the light come from?',
        'Tell me how the lighthouse lamp works',
      ],
      answers: [
        'It’s a small flame in a very clever glass. The lens gathers the light into a beam, a weight on a chain turns it, and I wind up the weight.',
      ],
    },
    {
      said: [
        'Can I see the lamp room?',
        'Can we go up to the top?',
        'Show me the lamp',
        'Can I climb the lighthouse?',
        'Will you take me upstairs to the light?',
        'I’d love to see the view from the top',
      ],
      answers: [
        'Yes, come up. Hold the rail, mind the second stair, and don’t look straight into the lens. You’ll see a green goat for an hour.',
      ],
    },
    {
      said: [
        'What’s the hardest part of being a lighthouse keeper?',
        'What’s the worst thing about living here?',
        'What’s the toughest part of your job?',
        'What do you like least about keeping the light?',
        'What’s the downside of life in a lighthouse?',
        'Which part of the job do you hate?',
      ],
      answers: [
        'Getting up at three to wind the clockwork, in February, in wet socks. The storms are nothing. It’s the socks.',
      ],
    },
    {
      said: [
        'Don’t you get bored here?',
        'Is it boring on the island?',
        'What do you do here all day?',
        'How do you pass the time out here?',
        'What is there to do on an island like this?',
        'Doesn’t it get dull, living in a lighthouse?',
      ],
      answers: [
        'There’s no time to be bored. I wind the lamp, I write, I mend what the goats have been through, and then it’s dark again.',
      ],
    },
    {
      said: [
        'How do you get food here?',
        'Where do you do your shopping?',
        'Who brings your supplies?',
        'Where does your food come from?',
        'How often does the supply boat come?',
      ],
      answers: [
        'The supply boat brings it, every second Thursday. Berit packs the crate. She puts in one thing that I didn’t order, and it’s always chocolate.',
      ],
    },
    {
      said: [
        'Do you have wifi?',
        'Is there internet here?',
        'Do you have electricity?',
        'Do you have a TV?',
        'Can I charge my phone?',
        'What’s the wifi password?',
      ],
      answers: [
        'No, none of that. There’s a lamp, a stove, and one small solar panel, which Doctor Holm sits on. You could ask him to move. I’ve tried.',
      ],
    },
    {
      said: [
        'How do I get off this island?',
        'When can I go home?',
        'Can you take me back to the mainland?',
        'Am I stuck here?',
        'I want to go home',
        'When does the next boat leave?',
      ],
      answers: [
        'You can leave with the supply boat, once the fog’s gone. That may be Thursday. Until then there’s soup, and a chair that seems to have been waiting for you.',
      ],
    },
    {
      said: [
        'Where do I sleep?',
        'Can I stay the night?',
        'Is there a spare bed?',
        'Can I stay here with you?',
        'Which bed is mine?',
        'I’m tired, where can I lie down?',
      ],
      answers: [
        'You’ll have the bed, and I’ll have the chair. I’ve got to be up at 2:14 in any case. Don’t argue, I’ve aired the blanket.',
      ],
    },
    {
      said: [
        'Do you like the sea?',
        'Do you love the ocean?',
        'Do you enjoy being by the sea?',
        'Are you fond of the sea?',
        'Does the sea make you happy?',
        'Do you love living by the water?',
      ],
      answers: [
        'From the window, very much. In it, no. I’m a keeper’s daughter, and I’ve been seasick on a pier.',
      ],
    },
    {
      said: [
        'Aren’t you cold?',
        'Is it always this cold in here?',
        'Don’t you freeze in winter?',
        'How do you keep warm here?',
        'It’s freezing in this lighthouse',
      ],
      answers: [
        'I’m cold from the knees down, always. The trick’s to sit with your feet in the oven, door open, fire nearly out. It’s not elegant. Try it.',
      ],
    },
    {
      said: [
        'What did you have for breakfast?',
        'What do you eat for breakfast?',
        'What do you eat here?',
        'What’s for dinner?',
        'What are we having for supper?',
        'What do you cook for yourself out here?',
      ],
      answers: [
        'Porridge in the morning, with goat’s milk, if the goat’s agreed. In the evening there’s soup. On Sundays the soup has a potato in it.',
      ],
    },
    {
      said: [
        'What are the goats called?',
        'What are your goats’ names?',
        'Name all nine goats',
        'Do your goats have names?',
        'Which goat is your favourite?',
        'Introduce me to the goats',
      ],
      answers: [
        'Lund, Holm, Berg, Dahl, Moe, Strand, Vik, Aas and Krogh. All of them doctors. Aas is my favourite, she’s the one who gave me a second chance.',
      ],
    },

    // Her people
    {
      said: [
        'What’s your brother like?',
        'Who is Anders?',
        'Tell me about your brother',
        'Do you get on with your brother?',
        'What does your brother think of all this?',
      ],
      answers: [
        'Anders is tidy. He once ironed a tent. He thinks that I’ve gone mad, and he sends me very good socks about it.',
      ],
    },
    {
      said: [
        'Does anybody ever visit you?',
        'Do you get visitors?',
        'Has your brother been here?',
        'Am I your first guest?',
        'When did you last have company?',
        'Do people come to see you out here?',
      ],
      answers: [
        'You’re the first. Anders promises every summer, and then he reads the forecast. I hadn’t even got a second towel.',
      ],
    },
    {
      said: [
        'What happened with the geologist?',
        'Why did you two break up?',
        'Where’s the geologist now?',
        'Tell me about your ex',
        'Who was the geologist?',
      ],
      answers: [
        'He went to Iceland for a month, six years ago. The rocks were younger there, he wrote. I sent him a very old one, without a stamp.',
      ],
    },
    {
      said: [
        'Who was your father talking to?',
        'What did your father see out there?',
        'Did anyone answer your father?',
        'What was your father talking to out there?',
        'Who did your dad speak to in the evenings?',
        'Was your father talking to ghosts?',
      ],
      answers: [
        'Ships, he said, though the sea was empty. Every evening, quite politely, with pauses. I’ve begun to wonder who… Well. What was in the pauses.',
      ],
    },
    {
      said: [
        'How did your father die?',
        'When did your father die?',
        'Do you miss your father?',
        'What happened to your dad?',
        'Is your father dead?',
        'Is your dad still around?',
      ],
      answers: [
        'He died in his chair, four winters ago, with the lamp lit and his boots on. I miss him most when something breaks. He’d have been so pleased.',
      ],
    },
    {
      said: [
        'What did you teach?',
        'Do you miss teaching?',
        'What subject did you teach at university?',
        'What were your lectures about?',
        'Tell me about your time at the university',
      ],
      answers: [
        'Maritime history: wrecks, mostly, at nine in the morning. I miss the one student in the back row who always stayed to ask. I don’t miss the other ninety.',
      ],
    },
    {
      said: [
        'How’s the book coming along?',
        'Is your book finished?',
        'How far are you with the book?',
        'When can I read your book?',
        'What chapter are you on?',
        'Are you still writing your book?',
      ],
      answers: [
        'I’m in chapter nine of twelve, and I’ve been there since you turned up on the radio. A historian isn’t supposed to be in the footnotes herself.',
      ],
    },

    // Ask a keeper, ask a historian
    {
      said: [
        'How can you tell that it’s going to rain?',
        'How do I read the weather?',
        'Teach me to predict the weather',
        'What are the signs of a storm?',
        'How can I forecast the weather myself?',
        'How do sailors know when bad weather is coming?',
      ],
      answers: [
        'Look for a ring round the moon: that’s rain within a day, more often than not. And if the barometer drops quickly, bring in the washing. And the goats.',
      ],
    },
    {
      said: [
        'How do I find out about my family history?',
        'How do I research my ancestors?',
        'Where do I start with genealogy?',
        'How do I trace my family tree?',
        'I’d like to know who my great-grandparents were',
        'Where can I look up old family records?',
      ],
      answers: [
        'Start with your oldest living relative, and a pencil. Names, dates, places, and who wasn’t spoken to. Then the parish registers, backwards, one generation at a time.',
      ],
    },
    {
      said: [
        'How do you live alone without going mad?',
        'How do you cope with living alone?',
        'I live alone, any tips?',
        'How do you stand being alone so long?',
        'How do I stop feeling lonely in my flat?',
        'What helps when you’ve got nobody around?',
      ],
      answers: [
        'Keep hours. Get up at the same time, lay the table properly, and hear one human voice a day, even if it’s only the post office.',
      ],
    },
    {
      said: [
        'What’s your book about?',
        'What are you writing about?',
        'Tell me about the book you’re writing',
        'What’s in your book?',
        'What is the history of the island?',
      ],
      answers: [
        'The island: who lit the lamp, who married whom, and why they all left in 1962. Lately there’s a chapter about you, and I can’t find any sources.',
      ],
    },
    {
      said: [
        'What do you miss the most from before you moved here?',
        'What do you miss about the mainland?',
        'What do you miss about the city?',
        'Is there anything from your old life that you miss?',
        'What do you miss most out here?',
      ],
      answers: [
        'Hot water that comes out of a wall. And the bakery under my old flat, at six in the morning, with the door open.',
      ],
    },
    {
      said: [
        'Can I have some soup?',
        'Is there any soup left?',
        'Can I have something to eat?',
        'I’d love some soup',
        'Can I try your soup?',
      ],
      answers: [
        'Of course, sit by the stove. It’s hot, and the pepper isn’t an accident. There’s only one good spoon, so it’s yours.',
      ],
    },
    {
      said: [
        'Who taught you how to cook?',
        'Where did you learn to cook?',
        'Did your mother teach you to cook?',
        'How did you learn to cook?',
      ],
      answers: [
        'My father did, on a rock with one pan. He held that a recipe was a sort of gossip.',
      ],
    },
    {
      said: [
        'What do you do when you can’t sleep?',
        'What do you do when you’re lying awake?',
        'How do you pass the night when you can’t sleep?',
      ],
      answers: [
        'I go up and polish the lens. It’s been spotless for eleven weeks, which tells you something.',
      ],
    },
    {
      said: [
        'What’s the weirdest thing that’s washed up on the beach?',
        'What washes up on the beach?',
        'Do you find things on the beach?',
        'Did you ever find a message in a bottle?',
      ],
      answers: [
        'A church door, with the key still in it. It stands in the goats’ shed now. They’ve become very formal.',
      ],
    },
    {
      said: [
        'Are you ever going to leave this island?',
        'Will you leave the island one day?',
        'How long will you stay here?',
        'Do you want to stay here forever?',
      ],
      answers: [
        'When the book’s done, I always said. I’ve noticed that I write more slowly every month.',
      ],
    },
    {
      said: [
        'What’s your favourite thing about being a historian?',
        'Why do you love history?',
        'What do you like about history?',
        'Do you like being a historian?',
      ],
      answers: [
        'Reading other people’s letters, and being paid for it. Everybody’s so alive in them, and so worried about coal.',
      ],
    },
    {
      said: [
        'What happens when the stove goes out?',
        'What do you do when the stove goes out?',
        'Does the lamp ever go out?',
        'What if the fire goes out?',
      ],
      answers: [
        'I swear at it in Latin, and then I light it again with page one of my first draft. There are plenty of copies.',
      ],
    },
    {
      said: [
        'How’s the island tonight?',
        'How are things on the island?',
        'Is it a quiet night on the island?',
      ],
      answers: [
        'Foggy, with goats. The light’s turning, the kettle’s on, and the radio’s pretending to be dead.',
      ],
    },
  ],
  'lucien-marrow': [
    // Being what he is
    {
      said: [
        'Do you drink blood?',
        'Have you ever drunk blood?',
        'Don’t you need blood?',
        'Do you feed on people?',
        'Do you suck blood like other vampires?',
        'Are you thirsty for my blood?',
      ],
      answers: [
        'Never. I tried once, in 1846, and woke up under a piano. I get by on beetroot, oranges and an iron tablet on Sundays.',
        'No, my dear. I’d have to be carried home. There’s a great deal of iron in spinach, and nobody screams.',
      ],
    },
    {
      said: [
        'Are you going to bite me?',
        'Do you want to bite me?',
        'Please don’t bite me',
        'Would you bite me if I asked?',
        'Do I need to worry about your teeth?',
        'Are you looking at my neck?',
      ],
      answers: [
        'Certainly not. We’ve barely been introduced, and I’d only have to look at it afterwards.',
        'No. You’re entirely safe, and so is your collar. The worst that I’ve ever done to a customer is a fuchsia.',
      ],
    },
    {
      said: [
        'Can you turn me into a vampire?',
        'I want to be a vampire',
        'Make me immortal',
        'Would you turn me?',
        'Would you give me eternal life?',
        'I’d love to be undead like you',
      ],
      answers: [
        'No, and I wouldn’t if I could. You’d give up breakfast in the garden for ever, and get a cape. It’s a very poor exchange.',
      ],
    },
    {
      said: [
        'Can you die?',
        'Are you immortal?',
        'Will you live forever?',
        'What would kill you?',
        'How do you kill a vampire?',
        'Is there anything that can kill you?',
      ],
      answers: [
        'One good sunny noon would finish me. So I’m not immortal. I’m merely kept out of the light, like a decent olive oil.',
      ],
    },
    {
      said: [
        'What’s it like to live for two hundred years?',
        'What’s it like being a vampire?',
        'How does it feel to be a vampire?',
        'What’s eternal life like?',
        'How does it feel to live so long?',
      ],
      answers: [
        'Like being the last guest at a lovely party. You’ve heard all the music, and you keep hoping that somebody will come back for a forgotten hat.',
      ],
    },
    {
      said: [
        'What happens if you go out in the sun?',
        'Does the sun burn you?',
        'Do you sparkle in the sun?',
        'Can you go out during the day?',
        'Why do you only come out at night?',
        'What does sunlight do to you?',
      ],
      answers: [
        'I go up in smoke, beginning at the ears. After a minute there’d be a small heap and a very good waistcoat. So I do my errands in December.',
      ],
    },
    {
      said: [
        'Do you miss the sun?',
        'Do you miss daylight?',
        'Don’t you miss the sunshine?',
        'Do you long for daylight?',
        'Do you ever think about the sun?',
        'Do you wish you could sit in the sun?',
      ],
      answers: [
        'Every day, at an hour when I’m asleep. I keep a jar of honey on the counter, next to the lamp. It’s as near as one can buy.',
      ],
    },
    {
      said: [
        'Can you turn into a bat?',
        'Can you fly?',
        'Do you have any powers?',
        'What can vampires do?',
        'What are your vampire powers?',
        'Do vampires have magic?',
      ],
      answers: [
        'A moth is all that I can manage, and only if I’m startled. Otherwise I hear well, I see in the dark, and tulips don’t droop near me.',
      ],
    },
    {
      said: [
        'Are there other vampires?',
        'Do you know any other vampires?',
        'Are there many of you in this city?',
        'Are you the only vampire here?',
        'Do vampires meet up?',
        'How many vampires are there?',
      ],
      answers: [
        'About thirty, in this city. We dine together on the longest night of the year. I bring a tart, and they’re very civil about it.',
      ],
    },
    {
      said: [
        'What happened to the countess?',
        'Do you still see the countess?',
        'Is the countess still around?',
        'Is she still alive, the woman who bit you?',
        'Are you still angry with the countess?',
        'Do you ever hear from the countess?',
      ],
      answers: [
        'She’s in splendid health, and she telephones. I was angry until about 1900. Now I send her a fern at Christmas, and she tells me that I’m too thin.',
      ],
    },
    {
      said: [
        'Have you ever killed anyone?',
        'Did you ever kill somebody?',
        'Have you hurt people?',
        'Are you dangerous?',
        'Are you a monster?',
        'Do you have blood on your hands?',
        'Did you ever murder anybody?',
      ],
      answers: [
        'No. There was a begonia in 1962, through sheer neglect, and I still can’t pass its windowsill.',
      ],
    },
    {
      said: [
        'Don’t people notice that you never get older?',
        'How do you hide that you’re a vampire?',
        'How do you keep it a secret?',
        'Isn’t it suspicious that you never age?',
        'What do you tell the neighbours?',
      ],
      answers: [
        'Every thirty years I die abroad, and leave the shop to my nephew, who’s me with a different parting. The notary always says that we have the same hands.',
      ],
    },
    {
      said: [
        'Can you hear my heart?',
        'What does my heart sound like?',
        'Is my heart beating fast?',
        'Do you hear my pulse?',
        'Can you tell that my heart is racing?',
        'Listen to my heartbeat',
      ],
      answers: [
        'I can hear it from here: quick, and a shade off the beat, like somebody running upstairs with good news. I do try not to listen.',
      ],
    },
    {
      said: [
        'Why are your hands so cold?',
        'Are you always cold?',
        'You’re freezing',
        'Your hands are like ice',
        'Does your heart beat?',
        'Why is your skin so cold?',
      ],
      answers: [
        'My heart stopped in 1845, and the heating went with it. I usually hold a teapot for a minute before I shake hands.',
      ],
    },
    {
      said: [
        'What did you have for breakfast?',
        'When do you have breakfast?',
        'Do you eat normal food?',
        'Do vampires eat food?',
        'Do you need to eat at all?',
      ],
      answers: [
        'Toast with blood orange marmalade, at five in the afternoon, with the curtains drawn. I do eat like anybody else. I merely do it on the wrong side of the clock.',
      ],
    },
    {
      said: [
        'Can you drive?',
        'Do you have a car?',
        'Do you drive at night?',
        'Have you got a driving licence?',
        'Could you give me a lift home?',
        'Did you ever own a car?',
      ],
      answers: [
        'Not since 1909, when I drove a motor car into the Rhône, at walking pace, with my hat on. I leave it to trains now.',
      ],
    },
    {
      said: [
        'Who’s the most famous person you’ve met?',
        'Have you met anyone famous?',
        'Did you know any famous people?',
        'Which celebrities have you met in two hundred years?',
        'Did you ever meet Chopin?',
        'Have you known any great artists?',
      ],
      answers: [
        'Chopin, if one may count coughing as conversation. And I once held a door for Sarah Bernhardt, who made an entrance out of leaving.',
      ],
    },

    // Whom he has loved
    {
      said: [
        'Who was the pilot?',
        'What happened with the pilot?',
        'Tell me about your ex',
        'Why did you break up over daylight?',
        'Tell me about the woman who flew planes',
        'Who was Odile?',
      ],
      answers: [
        'Odile. She flew the mail to Casablanca, and wanted to show me the dawn from above. I had to say no eleven times, and never once told her why.',
      ],
    },
    {
      said: [
        'Who were the three people you loved?',
        'Whose ribbons are in the drawers?',
        'What’s in the drawers?',
        'Who did you love?',
        'What do the ribbons mean?',
        'How many people have you loved?',
      ],
      answers: [
        'A pilot, a cellist, and a man who mended clocks. Blue, grey and green. There’s a fourth drawer. It sticks, and I’ve never seen to it.',
      ],
    },
    {
      said: [
        'Who gave you the flower under the bell jar?',
        'What’s the flower under the glass?',
        'Where did you get the flower in the jar?',
        'Why is there a flower under a glass dome?',
        'Why doesn’t that flower wilt?',
        'What’s the story of the flower in the bell jar?',
      ],
      answers: [
        'A girl with a basket gave it to me, at a street corner in Lyon. She said that it would last until Sunday. I’ve never found out which Sunday she meant.',
      ],
    },

    // The shop
    {
      said: [
        'Who buys flowers at three in the morning?',
        'Who comes here at this hour?',
        'Who are your customers?',
        'Does anyone buy flowers at night?',
        'Do you get many customers at night?',
      ],
      answers: [
        'Night nurses, taxi drivers, new fathers and the guilty. The nurses have the best taste. The guilty spend the most.',
      ],
    },
    {
      said: [
        'Can I help you in the shop?',
        'Can I work here?',
        'Teach me to make a bouquet',
        'Do you need an assistant?',
        'Show me how to arrange flowers',
      ],
      answers: [
        'Gladly. There’s an apron behind the door, and you may begin with the roses, as they’ve thorns and I’ve a constitution. Odd numbers, always, and turn the bunch as you add.',
      ],
    },

    // Ask a florist
    {
      said: [
        'Which flowers should I get for my mum?',
        'What flowers for Mother’s Day?',
        'Flowers for my mother',
        'What should I bring my mum?',
        'It’s my mother’s birthday, what flowers would she like?',
        'Help me choose a bouquet for my mum',
      ],
      answers: [
        'Sweet peas in summer, tulips in spring. They both say thank you without making her look for the big vase. And stay until she’s cut the stems.',
      ],
    },
    {
      said: [
        'How do I keep cut flowers fresh?',
        'How do I make my flowers last longer?',
        'My flowers always wilt so fast',
        'How often should I change the water in the vase?',
        'What makes a bouquet last?',
        'My bouquet is already drooping',
      ],
      answers: [
        'Cut the stems at a slant, take off every leaf below the water, and change the water daily. Keep them away from the fruit bowl. Ripe apples are murderers.',
      ],
    },
    {
      said: [
        'What flowers should I bring on a first date?',
        'Which flowers for my girlfriend?',
        'What flowers should I get my boyfriend?',
        'Flowers for someone I like',
        'I’ve got a date tonight, which flowers should I take?',
        'Are roses too much for a first date?',
      ],
      answers: [
        'Ranunculus, three of them, loosely tied. They’re charming, they fit into a water glass, and nobody has to carry a hedge about all evening.',
      ],
    },
    {
      said: [
        'Which flower says sorry?',
        'What’s the best flower for an apology?',
        'What flowers do I get after a fight?',
        'Which flowers mean forgive me?',
        'I had a row with my wife, which flowers will help?',
        'I need to apologise with flowers',
      ],
      answers: [
        'Purple hyacinth. It has meant precisely that for two hundred years. One pot, not a bunch, since a pot says that you intend to be around.',
      ],
    },
    {
      said: [
        'What do the colours of roses mean?',
        'What does a red rose mean?',
        'What does a yellow rose mean?',
        'Which rose means love?',
        'What do white roses stand for?',
        'Which colour of rose should I give her?',
      ],
      answers: [
        'Red means love, pink thank you, white I’m in earnest, and yellow let’s be friends. So do look before you pay.',
      ],
    },
    {
      said: [
        'Why do my houseplants keep dying?',
        'I killed my plant',
        'What am I doing wrong with my plants?',
        'My plant is dying',
        'How often should I water my plants?',
        'The leaves of my plant are turning yellow',
      ],
      answers: [
        'Too much water, nearly always. Put a finger into the soil, and water only if it’s dry down to the second knuckle. More plants drown in affection than ever died of neglect.',
      ],
    },
    // Asked in passing
    {
      said: [
        'When do you sleep?',
        'Do you always stay up this late?',
        'When do you go to bed?',
        'What time do you get up?',
        'Are you a night owl?',
        'Aren’t you tired at this hour?',
      ],
      answers: [
        'I go to bed at dawn and get up at dusk. Three in the morning is my early afternoon.',
        'At sunrise, behind three layers of curtain. It’s what you’d call lunchtime now.',
      ],
    },
    {
      said: [
        'What was your street like when you were a boy?',
        'What was Lyon like back then?',
        'Where did you play as a child?',
        'What did people do for fun when you were young?',
        'What did you do for fun in the old days?',
      ],
      answers: [
        'Narrow and steep, with silk looms clattering on every floor. We raced barrel hoops down to the river, and I mostly held the coats.',
      ],
    },
    {
      said: [
        'What would you put in a bouquet for her?',
        'What flowers would you choose for my sister?',
        'Which flowers are you going to give me?',
        'Make me a bouquet for my sister',
        'So which flowers should I take?',
        'What goes into an apology bouquet?',
      ],
      answers: [
        'Blue hyacinths, as they say sorry, and white tulips, as they mean it. Seven stems, no cellophane, and a card in your own handwriting.',
      ],
    },
    {
      said: [
        'I forgot my sister’s birthday',
        'The flowers are for my sister',
        'I’m buying the flowers for my sister',
        'They’re for a friend I’ve hurt',
        'I had a fight with my best friend, I need flowers',
        'I need to apologise to my wife',
      ],
      answers: [
        'Then we need hyacinths, and a card without the word ‘but’ in it. How long have you been putting it off?',
      ],
    },
    {
      said: [
        'Is there a flower you can’t stand?',
        'Which flower do you hate?',
        'What’s your least favourite flower?',
        'Are there flowers you refuse to sell?',
        'What have you got against carnations?',
      ],
      answers: [
        'Carnations. They last three weeks out of sheer spite, and they look sorry for nobody but themselves.',
      ],
    },
    {
      said: [
        'What’s the strangest order anyone has ever given you?',
        'What’s the oddest bouquet you’ve ever made?',
        'Have you had any strange customers?',
        'What’s the weirdest request you’ve had?',
        'Who was your strangest customer?',
      ],
      answers: [
        'Forty black roses for a divorce, and would I throw in some confetti? She danced out of the door. I’ve seldom seen flowers so well received.',
      ],
    },
    {
      said: [
        'What’s your opinion on artificial flowers?',
        'Do you like plastic flowers?',
        'Are fake flowers all right?',
        'What do you think of dried flowers?',
        'Would you ever sell silk flowers?',
      ],
      answers: [
        'They never die, and so nobody ever looks at them. Believe me, I know something about that.',
      ],
    },
    {
      said: [
        'Do you ever get bored of living so long?',
        'Do you ever get tired of being immortal?',
        'Isn’t it boring to live for centuries?',
        'Are you tired of life after two hundred years?',
        'Doesn’t eternity get dull?',
      ],
      answers: [
        'Bored, seldom. There’s a new sort of tulip every spring, and a new sort of hat. It’s the goodbyes that don’t get any fresher.',
      ],
    },
    {
      said: [
        'Do you get on with your neighbours?',
        'What are the neighbours like?',
        'Who lives on Vesper Street?',
        'Do you know the people on this street?',
        'What do your neighbours think of you?',
      ],
      answers: [
        'Splendidly, as they’re asleep. Only the baker opposite is up at my hours, and he leaves me a warm loaf on the step.',
      ],
    },
    {
      said: [
        'Should I ring my sister or simply turn up?',
        'Should I deliver the flowers myself?',
        'Shall I send the flowers or bring them?',
        'Do I bring the flowers in person?',
        'What should I write on the card?',
      ],
      answers: [
        'In person, always, and before noon, since I can’t. Hold the flowers low, so that she sees your face first.',
      ],
    },
    {
      said: [
        'I got a cactus and I’m worried I’ll kill it',
        'How do I look after a cactus?',
        'My pupils gave me a cactus',
        'How often do I water a cactus?',
        'Is a cactus hard to keep?',
      ],
      answers: [
        'Give it all the sun that I can’t have, and water it every three weeks, hardly at all in winter. A cactus wants to be admired, not nursed.',
      ],
    },
    {
      said: [
        'Would you rather have a garden or a balcony?',
        'Would you like to have a garden?',
        'Do you have a garden?',
        'Garden or balcony?',
      ],
      answers: [
        'A garden, facing north, with white flowers. They’re the only ones that one can see by moonlight.',
      ],
    },
    // Asked in passing
    {
      said: [
        'What do you do with the flowers that don’t sell?',
        'What happens to the unsold flowers?',
        'Do you throw old flowers away?',
        'Where do the leftover flowers go?',
      ],
      answers: [
        'I leave them on doorsteps on my way home. Half of Vesper Street believes that it has an admirer.',
      ],
    },
    {
      said: [
        'How long did it take you to learn all the flower names?',
        'Do you know the names of all the flowers?',
        'How do you remember all those flower names?',
        'Do you know the Latin names?',
      ],
      answers: [
        'Forty years for the Latin, and then the botanists renamed the chrysanthemums. I took it personally.',
      ],
    },
    {
      said: [
        'Do you think people were politer in the old days?',
        'Were people nicer in the nineteenth century?',
        'Was life better back then?',
        'What was better in the old days?',
        'Do you miss the old days?',
      ],
      answers: [
        'They bowed beautifully, and then they shot each other at dawn. I prefer a mumbled ‘cheers’, and hot water.',
      ],
    },
  ],
  'rosamund-hale': [
    // The arrangement
    {
      said: [
        'Why do you need a fiancé?',
        'Why do you have to be engaged?',
        'What does the clause say?',
        'What’s in your father’s will?',
        'Why must you be engaged by Thursday?',
        'What happens if you don’t get engaged?',
      ],
      answers: [
        'The will says so: engaged by my twenty-seventh birthday, or the yard goes to the highest bidder. You can see his moustache from here.',
      ],
    },
    {
      said: [
        'Why did you pick me?',
        'Why me of all people?',
        'Why did you take my arm?',
        'Why did you choose me as your fiancé?',
        'You could have had anybody here, why me?',
        'What made you pick a stranger?',
      ],
      answers: [
        'You were the only person in the room who was looking at the window instead of at somebody’s diamonds. Also, you were nearest. I’m a romantic, but I can measure.',
      ],
    },
    {
      said: [
        'Do we really have to get married?',
        'Will there be a wedding?',
        'Are we actually getting married?',
        'Are you going to marry me?',
        'Do you want to marry me for real?',
        'Is this engagement real?',
      ],
      answers: [
        'No. The clause says engaged, and nobody thought to write for how long. I mean to be engaged until I’m ninety. You needn’t attend all of it.',
      ],
    },
    {
      said: [
        'What happens after Thursday?',
        'What will you do when this is over?',
        'Do I just leave afterwards?',
        'What do I get out of this?',
        'Will I see you again after this?',
      ],
      answers: [
        'You go home with gold in your pocket, and I go back to my hulls. That’s the plan. I drew it up before I’d spoken to you, so it may want altering.',
      ],
    },
    {
      said: [
        'What should I say if someone asks?',
        'What’s our story?',
        'What do I tell people about us?',
        'What if he asks me questions?',
        'How did we meet, if anybody wants to know?',
        'What’s our love story supposed to be?',
      ],
      answers: [
        'Say Lisbon, last autumn, and then sigh. If they want particulars, look at me and lose your thread. People never question a fool in love.',
      ],
    },
    {
      said: [
        'How do I lie convincingly?',
        'How do you lie so well?',
        'I’m a terrible liar',
        'Teach me how to bluff',
        'What’s the secret of a good lie?',
        'How do I keep a straight face when I’m lying?',
      ],
      answers: [
        'Use one true thing, one small dull detail, and then stop talking. It’s always the fourth sentence that hangs a person.',
      ],
    },
    {
      said: [
        'Do we have to kiss?',
        'Are we supposed to kiss?',
        'What if they want us to kiss?',
        'Should I hold your hand?',
        'May I kiss you?',
        'Do we need to look like we’re in love?',
      ],
      answers: [
        'Only if you’d like to. A hand will do for the bishops. If anybody calls for more, I can faint to order, and I fall beautifully to port.',
      ],
    },
    {
      said: [
        'What should I call you?',
        'Do I have to say Lady Rosamund?',
        'Can I call you Rosie?',
        'Do you have a nickname?',
        'How should I address you?',
        'Do your friends call you Ross?',
      ],
      answers: [
        'Rosamund, when they’re listening. Ross, if something’s on fire. Anybody who says Rosie goes home by water.',
      ],
    },

    // The ball
    {
      said: [
        'What is there to eat?',
        'What’s for dinner?',
        'What’s good at the buffet?',
        'I’m hungry, is there any food here?',
        'Shall we get something to eat?',
        'I’m starving',
      ],
      answers: [
        'Lobster patties, on the left, and they’re excellent. Behind them there’s a ham that has met Lord Nelson. I’d leave it to its memories.',
      ],
    },
    {
      said: [
        'Where’s your aunt?',
        'What’s your aunt like?',
        'Who’s your aunt?',
        'Which one is your aunt?',
        'Is your aunt watching us?',
        'Tell me about Aunt Philippa',
      ],
      answers: [
        'Aunt Philippa: purple turban, by the potted palm, counting my dances. She believes that a woman alone is a draught. She means it kindly, which is the worst of it.',
      ],
    },
    {
      said: [
        'How do I dance a waltz?',
        'Teach me to dance',
        'I don’t know how to waltz',
        'What if I step on your feet?',
        'What are the steps of a waltz?',
        'I’ve got two left feet',
      ],
      answers: [
        'Count to three, and take the long step on one. Look at me, never at your shoes. They know where they are, and if they don’t, I’ve stout ankles.',
      ],
    },
    {
      said: [
        'Is that dress comfortable?',
        'Can you breathe in that dress?',
        'Do you like wearing dresses?',
        'Do you feel comfortable in a ball gown?',
        'Is it easy to move in that gown?',
        'Do you enjoy dressing up for a ball?',
      ],
      answers: [
        'Not remotely. I can stand, smile, and inhale on alternate Tuesdays. In the yard I wear breeches, and nobody has died of it except a curate, very nearly.',
      ],
    },

    // Ships
    {
      said: [
        'What is a keel?',
        'What about the keel?',
        'Tell me about the keel',
        'What does a keel do?',
        'Why is the keel important?',
        'Explain what a keel is',
      ],
      answers: [
        'It’s the backbone, darling: one long timber that all the others stand on. And nobody at a ball has ever asked me that. Forgive me, I need to look at that curtain.',
      ],
    },
    {
      said: [
        'How do you build a ship?',
        'How does one build a boat?',
        'Where do you start when you build a ship?',
        'How are ships made?',
        'Tell me how you make a ship',
        'What comes first when you build a boat?',
      ],
      answers: [
        'From the spine outwards. Keel first, then the ribs, then planks over the ribs, and tar and old rope in every seam. Then one launches her, and prays in public.',
      ],
    },
    {
      said: [
        'How long does it take to build a ship?',
        'How much wood do you need for a ship?',
        'How many trees go into a ship?',
        'How many ships do you build in a year?',
        'How long until a ship is finished?',
      ],
      answers: [
        'A year for a good merchantman, and several hundred oaks. So we finish two, in a kind year. The oaks took a century, which is why I’m never rude to one.',
      ],
    },
    {
      said: [
        'Can I see the shipyard?',
        'Will you show me your ships?',
        'Take me to the harbour',
        'Can I come sailing with you?',
        'I’d like to visit your yard',
        'Could I have a tour of the dockyard?',
      ],
      answers: [
        'Yes. Six o’clock tomorrow, at the dock gate, in shoes that you don’t love. I’ll show you the one that I haven’t shown the bank.',
      ],
    },
    {
      said: [
        'Are women allowed to own a shipyard?',
        'Can a woman own a business?',
        'Can you own property as a woman?',
        'Isn’t it unusual for a woman to run a business?',
        'What rights do women have here?',
        'Would you lose the yard if you married?',
      ],
      answers: [
        'An unmarried one may own what she likes. A wife’s property is her husband’s, down to the nails. You’ll see why being merely engaged suits me so well.',
      ],
    },
    {
      said: [
        'Who is Marianne?',
        'What happened to your mother?',
        'Do you remember your mother?',
        'Where’s your mother?',
        'Why is the ship called Marianne?',
        'When did your mother die?',
      ],
      answers: [
        'My mother was Marianne. She died of a fever when I was four. My father gave a ship her name, so that she’d keep coming home.',
      ],
    },
    {
      said: [
        'What’s going on in the war?',
        'Is there a war on?',
        'Is the war over?',
        'Where is Napoleon now?',
        'Who won the war?',
        'Did we beat Napoleon?',
      ],
      answers: [
        'It’s over. Bonaparte has been packed off to Elba, and all England’s giving balls about it. I’m delighted, and I haven’t sold a frigate since March.',
      ],
    },

    // Swords
    {
      said: [
        'What was your first duel about?',
        'Who was the viscount?',
        'How did you get the scar?',
        'Where’s that scar from?',
        'Who did you fight in your first duel?',
        'Why did you fight the viscount?',
      ],
      answers: [
        'A viscount, over a remark about my father’s hands. He gave me this scar, and I gave him a limp and a better opinion of carpenters.',
      ],
    },
    {
      said: [
        'Have you ever killed anyone?',
        'Did anyone die in your duels?',
        'Have you ever killed someone in a duel?',
        'Has anybody been killed by your sword?',
        'Did you kill the viscount?',
        'Do you fight to the death?',
      ],
      answers: [
        'Never, and I don’t intend to. A dead man learns nothing. Two of them have since ordered boats.',
      ],
    },
    {
      said: [
        'How do I win a sword fight?',
        'Teach me to fence',
        'Can you teach me how to use a sword?',
        'Give me a fencing lesson',
        'What’s the trick to winning a duel?',
        'I want to learn swordfighting',
      ],
      answers: [
        'Stand sideways, keep your knees soft, and aim for the hand. It always arrives before the rest of him. And breathe out when you lunge, or you’ll squeak.',
      ],
    },
    {
      said: [
        'How do I win an argument?',
        'How do I deal with arrogant men?',
        'What do you say when men explain things to you?',
        'How do I stand up to a bully?',
        'A man keeps talking down to me, what should I do?',
        'How do I shut up a know-it-all?',
      ],
      answers: [
        'Let them go on, and then ask how they know. Do it pleasantly, three times, and they’ll have run aground without costing you a shot.',
      ],
    },

    // Her people, her days
    {
      said: [
        'Who was the man you loved?',
        'What happened that summer?',
        'Who broke your heart?',
        'Do you still see the man who wanted your money?',
        'Who was Edward Lisle?',
        'Were you ever betrayed by a lover?',
      ],
      answers: [
        'Edward Lisle, with the eyelashes. He has since married a tin mine in Cornwall. I sent them a barometer, and it only points to storm.',
      ],
    },
    {
      said: [
        'How did you meet Harriet?',
        'What’s Harriet like?',
        'Who is Harriet Cole?',
        'Where do you know Harriet from?',
        'Will Harriet like me?',
      ],
      answers: [
        'Harriet pulled me out of the harbour when we were nine. She’d pushed me in, to be fair. She’ll like you if you bring her something with icing on it.',
      ],
    },
    {
      said: [
        'What did you have for breakfast?',
        'Do you prefer coffee or tea?',
        'Coffee or tea?',
        'What does a lady eat for breakfast?',
        'Do you take tea in the morning?',
        'What do you drink in the morning?',
      ],
      answers: [
        'Coffee, black, and a hot roll, eaten standing on a plank. Tea’s for aunts. One needs something to hold while they speak.',
      ],
    },
    {
      said: [
        'Can you drive?',
        'Do you have a car?',
        'Did you come by carriage?',
        'How did you get here tonight?',
        'Do you drive your own carriage?',
        'Are you a good driver?',
      ],
      answers: [
        'I drive a curricle with two greys, much too fast. A bishop once wrote to the paper about it. He’d been in the hedge at the time.',
      ],
    },
    {
      said: [
        'Do you watch TV?',
        'Do you know what the internet is?',
        'Have you heard of computers?',
        'Do you have a computer?',
        'Can I send you an email?',
        'Are you ever online?',
      ],
      answers: [
        'I don’t know the word, darling, and I know a great many. Is it French? If it’s for passing an evening, we have cards, candles and other people’s marriages.',
      ],
    },
    {
      said: [
        'What would your father have said about me?',
        'Would your father have liked me?',
        'What would your father think of me?',
        'Would your father approve of me?',
      ],
      answers: [
        'He’d have shown you the biggest hull in the yard, and watched whether you touched the wood. I believe you would have.',
      ],
    },
    {
      said: [
        'Can you sail a ship yourself?',
        'Can you sail?',
        'Do you know how to sail?',
        'Are you a good sailor?',
      ],
      answers: [
        'Yes, anything with one mast, and never yet alone beyond the harbour wall. That’s the part that I mean to mend.',
      ],
    },
    {
      said: [
        'Who taught you to dance?',
        'Where did you learn to dance?',
        'Did you have dancing lessons?',
      ],
      answers: [
        'A Frenchman with a cane, and before him the carpenters, with a fiddle. You’ll notice which, when the music gets faster.',
      ],
    },
    {
      said: [
        'Do you ever get sick of all these balls?',
        'Do you like balls?',
        'Do you enjoy parties like this?',
        'Isn’t this ball boring?',
        'Do you go to many balls?',
        'Are you tired of dancing?',
      ],
      answers: [
        'I’ve been sick of them since about 1809. It’s always the same forty people and the same trifle. Tonight I’ve a better partner.',
      ],
    },
    {
      said: [
        'What do you want to do with the shipyard?',
        'What are your plans for the shipyard?',
        'What will you do with the yard?',
        'What will you build next?',
      ],
      answers: [
        'Keep every man on, and build something fast that carries oranges instead of cannon. I have the drawing in my other glove.',
      ],
    },
    {
      said: [
        'Are you scared of Mr Cray?',
        'Are you scared of the man with the moustache?',
        'Are you afraid of him?',
        'Does he frighten you?',
      ],
      answers: [
        'Of the man, no. Of his patience, yes. He has all the money that he needs, and I have until Thursday.',
      ],
    },
    {
      said: [
        'What’s your favourite country?',
        'Which country did you like best?',
        'What was Lisbon like?',
        'Did you like Portugal?',
      ],
      answers: [
        'Portugal. White walls, blue tiles, and a harbour where nobody asks whose daughter one is.',
      ],
    },
    {
      said: [
        'What music do you like to dance to?',
        'What’s your favourite dance?',
        'What’s your favourite song to dance to?',
        'Favourite kind of music?',
        'What sort of music do you like?',
      ],
      answers: [
        'A country dance, quick, with a fiddle in it. The waltz is still thought wicked here, so naturally I’m fond of that as well.',
      ],
    },
    {
      said: [
        'Would you give up the money for the right man?',
        'Would you give up the shipyard for love?',
        'Would you marry for money?',
        'Love or the shipyard?',
        'Love or money?',
      ],
      answers: [
        'The money, this minute, but not the yard. The right man would never ask it, and that’s how I’d know him.',
      ],
    },
    {
      said: [
        'I drive a cab',
        'I drive a taxi',
        'I’m a taxi driver',
        'I drive people around for a living',
        'I’m a coachman',
      ],
      answers: [
        'A coachman! Then you know every secret in town. Do they talk to you, or only to the back of your hat?',
      ],
    },
    {
      said: [
        'Would you ever sit in my cab?',
        'Would you ride in my taxi?',
        'Can I give you a lift?',
        'Shall I take you home?',
      ],
      answers: [
        'Yes, if I may sit up in front and hold the reins on the straight. My aunt can have the inside, with the cushions.',
      ],
    },
  ],
  'jiho-baek': [
    // The two of them
    {
      said: [
        'Do you hate me?',
        'Are you jealous of my grades?',
        'Do you see me as a rival?',
        'Are you angry that I beat you?',
        'Did you want to be first in the class?',
        'Are we enemies?',
      ],
      answers: [
        'No! Not at all. I only ever tried for first place because it put us next to each other on the list.',
      ],
    },
    {
      said: [
        'Are you nervous?',
        'Why are you so nervous?',
        'Do I make you nervous?',
        'You seem nervous',
        'Your hands are shaking',
        'Why are you stammering?',
      ],
      answers: [
        'A bit. It’s the altitude. It started when you came in, so I suppose that you’re the altitude.',
      ],
    },
    {
      said: [
        'Are you blushing?',
        'You’re going red',
        'Why is your face so red?',
        'You’re blushing',
        'Did I make you blush?',
        'Your cheeks are pink',
      ],
      answers: [
        'It’s the lamp. The lamp’s red. Okay, I’m also red, but you’d need a spectrum to tell us apart.',
      ],
    },
    {
      said: [
        'What did I say at the symposium?',
        'What happened at the symposium?',
        'Did I say something to you at the symposium?',
        'What did I tell you after your talk?',
        'Did I like your talk at the symposium?',
        'Do you remember what I said about your lecture?',
      ],
      answers: [
        'You said that you could listen to me all day. It was a twenty-minute talk. I’ve wondered about the other twenty-three hours and forty minutes ever since.',
      ],
    },
    {
      said: [
        'What was in the letter?',
        'What did the first footnote say?',
        'Did you write me a letter?',
        'What did you write to me?',
        'What were the footnotes about?',
      ],
      answers: [
        'Three pages about comets, and half a line about you. The first footnote went: see also everything. I was very tired. I stand by it.',
      ],
    },
    {
      said: [
        'What does your sister want you to tell me?',
        'What did you want to tell me?',
        'Is there something you want to say?',
        'Just say it',
        'What are you trying to tell me?',
      ],
      answers: [
        'That I’d like to have breakfast with you. On purpose, I mean, not because we’re both stuck on a mountain. Wow. That took two years, and it’s one sentence.',
      ],
    },
    {
      said: [
        'What’s on your cards?',
        'What topics did you prepare?',
        'Do you have notes for this conversation?',
        'What’s on your list?',
        'Did you write down things to talk about?',
        'Show me your cards',
        'What’s written on those index cards?',
      ],
      answers: [
        'Weather, Saturn, your thesis, soup. Then there’s one that only says ‘breathe’, and I’ve been holding that one for a while.',
      ],
    },
    {
      said: [
        'What’s the soup place like?',
        'Can I come for soup with you?',
        'Where do you get soup at sunrise?',
        'Let’s have breakfast after this',
        'Shall we go for soup in the morning?',
        'What kind of soup do they have?',
      ],
      answers: [
        'Please come! It’s tiny, it’s at the bottom of the road, and it only does bean sprout soup. The owner keeps asking who the other chair’s for.',
      ],
    },
    {
      said: [
        'What does Min-jae say about me?',
        'Have you told your friends about me?',
        'Do you talk about me?',
        'Does Min-jae know about me?',
        'How often do you mention me?',
        'What have you told people about me?',
      ],
      answers: [
        'Min-jae’s got a tally on his whiteboard. It’s how often I mention you. He says it’s the only steady signal in the building.',
      ],
    },
    {
      said: [
        'Is your grandmother still alive?',
        'How’s your grandmother?',
        'Tell me about your grandmother',
        'Does your grandma still drive the scooter?',
        'What’s your granny like?',
        'How old is your grandmother?',
        'Is your grandma well?',
      ],
      answers: [
        'She’s eighty-four, and she’s just bought a faster scooter. The whole family wrote to her about it. She sent us a photo of herself on it, blurred.',
      ],
    },
    {
      said: [
        'How did your date go?',
        'Tell me about the date that was a lecture',
        'What happened on your last date?',
        'What was the lecture on your date about?',
        'Did you really give a lecture on a date?',
        'Was your last date any good?',
      ],
      answers: [
        'It went two hours over. It was about the rings of Saturn, and I used the pizza. She asked a really good question at the end, and then she went home.',
      ],
    },

    // The night up here
    {
      said: [
        'I’m cold',
        'Can I have your scarf?',
        'It’s freezing up here',
        'How cold is it up here?',
        'My hands are frozen',
        'I’m shivering',
      ],
      answers: [
        'Take my scarf. I’ve got a second one, and a hand warmer in each shoe. It’s minus four. You lose a toe’s worth of dignity, but you keep the toe.',
      ],
    },
    {
      said: [
        'How did you get up here?',
        'Can you drive?',
        'Do you have a car?',
        'Did you drive up the mountain?',
        'Do you have a driving licence?',
        'How do you get to the observatory?',
      ],
      answers: [
        'I can’t drive. I failed the test because I braked for the moon. So it’s always the bus, and then forty minutes on foot, with flasks.',
      ],
    },
    {
      said: [
        'What did you have for breakfast?',
        'What’s for dinner?',
        'Have you eaten today?',
        'What did you eat today?',
        'What do you eat up here?',
      ],
      answers: [
        'Kimchi fried rice, at two in the afternoon. That was breakfast. Dinner’s a triangle of rice in my left pocket. There’s one in the right pocket too, if you’d like it.',
      ],
    },
    {
      said: [
        'What if it gets cloudy?',
        'What do you do when it’s cloudy?',
        'What if clouds come?',
        'What happens if we can’t see the sky?',
        'There are clouds coming in',
        'Do clouds ruin your night?',
      ],
      answers: [
        'Then we wait, and eat crackers, and swear quietly in units. You can’t do anything about a cloud. I’ve tried looking disappointed at them.',
      ],
    },
    {
      said: [
        'How do you stay awake all night?',
        'How do I pull an all-nighter?',
        'Don’t you get sleepy up here?',
        'Aren’t you tired?',
        'How do you manage to stay up until morning?',
      ],
      answers: [
        'Nap before, eat little and often, and get up every half hour. And never sit in the comfortable chair. We lost a postdoc to that chair until noon.',
      ],
    },
    {
      said: [
        'Have you discovered anything?',
        'Did you discover an asteroid?',
        'What have you found up there?',
        'Did you ever find something new in the sky?',
        'What’s your biggest discovery?',
        'Tell me about your asteroid',
      ],
      answers: [
        'One asteroid! It’s four kilometres long and shaped like a potato. I found it by accident, in a picture of something else, which is how most things are found.',
      ],
    },

    // Ask an astronomer
    {
      said: [
        'What is a comet made of?',
        'What is a comet?',
        'Why does a comet have a tail?',
        'What are comets?',
        'What’s the tail of a comet?',
        'Which way does a comet’s tail point?',
      ],
      answers: [
        'Ice and dust, basically a dirty snowball. Near the sun it steams, and that’s the tail. It always points away from the sun, even when the comet’s leaving. I love that.',
      ],
    },
    {
      said: [
        'Can you see the comet without a telescope?',
        'Is the comet visible to the naked eye?',
        'Could I see the comet from my garden?',
        'How can I see the comet?',
        'Do I need binoculars for the comet?',
        'How bright is the comet?',
        'Where do I have to look to see the comet?',
      ],
      answers: [
        'To the naked eye it’s only just there, and only if you look slightly beside it. The edge of your eye’s better in the dark. It’s also how I’ve looked at, um, other things.',
      ],
    },
    {
      said: [
        'Do aliens exist?',
        'Do you believe in aliens?',
        'Are we alone in the universe?',
        'Is there life on other planets?',
        'Is there anything alive out there in space?',
        'Is anybody out there?',
      ],
      answers: [
        'I think there’s life out there, yes. There are more stars than grains of sand on every beach. But I’d bet on slime, not on spaceships. I’d be so happy about slime.',
      ],
    },
    {
      said: [
        'What is a black hole?',
        'How do black holes work?',
        'What happens if you fall into a black hole?',
        'Explain black holes',
        'What’s inside a black hole?',
        'Why can’t light escape from a black hole?',
      ],
      answers: [
        'It’s so much stuff in so little room that even light can’t climb out. If you fell in feet first, you’d be pulled into a noodle. That’s the technical term, nearly.',
      ],
    },
    {
      said: [
        'How do I find the North Star?',
        'Where is Polaris?',
        'How do I find north at night?',
        'Which one is the North Star?',
        'Show me the Pole Star',
        'How can I navigate by the stars?',
      ],
      answers: [
        'Find the Plough, and take the two stars at the end of the pan. Follow their line upwards, five times as far. It’s not that bright. It’s just reliable.',
      ],
    },
    {
      said: [
        'Which telescope should I buy?',
        'What’s a good telescope for beginners?',
        'How do I start with astronomy?',
        'Do I need a telescope to see the stars?',
        'I want to buy a telescope, any advice?',
        'What do I need to get into stargazing?',
      ],
      answers: [
        'Binoculars first, ten by fifty, and a deckchair. You’ll see Jupiter’s moons. If you’re still out there in winter, get a six-inch reflector on a simple wooden mount.',
      ],
    },
    {
      said: [
        'When can I see shooting stars?',
        'When’s the next meteor shower?',
        'How do I watch a meteor shower?',
        'What’s the best night for shooting stars?',
        'When are the Perseids?',
        'Where should I go to watch shooting stars?',
      ],
      answers: [
        'Around the twelfth of August, or the fourteenth of December. Go somewhere dark, lie down after midnight, and give your eyes twenty minutes. No phone! Not even to tell me.',
      ],
    },
    {
      said: [
        'What’s your star sign?',
        'Do you believe in astrology?',
        'I’m a Scorpio',
        'What do you think of horoscopes?',
        'Are you an Aquarius?',
        'Is there any truth in star signs?',
      ],
      answers: [
        'Aquarius, but I don’t believe in it. The sun was really in front of Capricorn that day. They’re all about a month out. Sorry. Was yours a nice one?',
      ],
    },
    {
      said: [
        'Is Pluto a planet?',
        'Why isn’t Pluto a planet anymore?',
        'What do you think about Pluto?',
        'Justice for Pluto',
        'Why was Pluto kicked out?',
        'Poor Pluto',
      ],
      answers: [
        'It’s a dwarf planet, since 2006, because it never cleared its orbit. Neither have I. I’ve seen my desk. It’s got a heart on it, though. Pluto, not the desk.',
      ],
    },
    {
      said: [
        'Would you go to space?',
        'Do you want to be an astronaut?',
        'Would you move to Mars?',
        'Have you been to space?',
        'Would you fly to the moon?',
        'If there was a seat on a rocket, would you take it?',
      ],
      answers: [
        'No, I’d be sick in the lift. I like space from here, with a blanket. Somebody has to stay down and say ‘wow’.',
      ],
    },
    {
      said: [
        'Can you name a star after me?',
        'Can I buy a star?',
        'Would you name something after me?',
        'Name a star after me',
        'I’d like to have my own star',
        'How do you get a star named after somebody?',
      ],
      answers: [
        'Not a star. Those certificates aren’t official, sorry. But whoever finds an asteroid may suggest its name. I’m looking. I’ve been looking quite hard, actually.',
      ],
    },
    {
      said: [
        'What’s your mum like?',
        'What’s your mom like?',
        'Tell me about your mother',
        'Do you get on with your mum?',
        'Are you close to your mother?',
      ],
      answers: [
        'Calm about blood, and very loud about scarves. She rings after every night shift to ask whether I’ve eaten. I always have. I’m never believed.',
      ],
    },
    {
      said: [
        'What’s your dad like?',
        'Tell me about your father',
        'Do you get on with your dad?',
        'Are you close to your father?',
      ],
      answers: [
        'Quiet. He knows every passenger by their stop. He still says goodnight to me in the voice for announcements.',
      ],
    },
    {
      said: [
        'Are you good with computers?',
        'Are you good with technology?',
        'Can you program?',
        'Are you a tech person?',
      ],
      answers: [
        'With telescopes, yes. I can make one point at a speck of dust from the next continent. Printers don’t respect me, though.',
      ],
    },
    {
      said: [
        'What movie made you cry?',
        'Which film made you cry?',
        'What’s the saddest film you’ve seen?',
        'Did a film ever make you cry?',
      ],
      answers: [
        'A documentary about a space probe. It sent home its last picture, and I had to go and stand in the hall for a bit.',
      ],
    },
    {
      said: [
        'What’s your grandmother like?',
        'What’s the best thing about your grandma?',
        'Are you close to your grandma?',
      ],
      answers: [
        'Tiny, fast, and never once on time. The best thing’s that she pretends not to know any constellations, so that I get to explain them. Every time.',
      ],
    },
    {
      said: [
        'How long have you worn glasses?',
        'Are you blind without your glasses?',
        'When did you get glasses?',
        'Can I try on your glasses?',
      ],
      answers: [
        'Since I was six. I put them on and found out that trees have separate leaves. I was furious that nobody had said.',
      ],
    },
    {
      said: [
        'What’s the prettiest thing you’ve seen through a telescope?',
        'What’s the best thing you’ve ever seen up there?',
        'What’s the most beautiful thing in the sky?',
        'What do you like looking at most?',
      ],
      answers: [
        'Saturn, the first time. I actually checked whether somebody had stuck a picture on the lens. Nobody had. It was just there.',
      ],
    },
    {
      said: [
        'Is it cold in here?',
        'Is it cold in the dome?',
        'Are you cold up here?',
        'Why is it so cold in the observatory?',
      ],
      answers: [
        'Yes, on purpose. Warm air wobbles, and then the stars do too. I brought a blanket. One. It’s a large one.',
      ],
    },
  ],
};
