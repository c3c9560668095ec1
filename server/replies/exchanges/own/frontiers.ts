/*
 * Holds scripted small talk for four characters, as plain data with no logic of its own. Each
 * character's key leads to a list of exchanges, and an exchange ties several wordings of one
 * question or remark to one or more replies in that character's voice. The same wording can turn
 * up under several keys with different replies, as ‘Can you drive?’ does for Tamsin, Leila and
 * Idris, so an exchange only makes sense together with the key it sits under. The import is
 * type-only and leaves nothing behind at run time.
 */
import type { Exchange } from '../exchange';

/**
 * The `Record<string, …>` type accepts any key, so a misspelt one compiles and yields undefined.
 * Wordings in `said` mix straight and curly apostrophes, which are different characters: a plain
 * string comparison tells ‘What's’ from ‘What’s’. Where `answers` has two entries, as for ‘Why did
 * you wake me?’, either must suit every wording beside it. Replies share facts within a character,
 * so change a number everywhere: Leila's ten people are nine engineers plus her, the four women
 * she mentions are among those nine, and Orla's forty years recur in many replies.
 */
export const frontiers: Record<string, Exchange[]> = {
  'orla-seven': [
    {
      said: [
        'Am I the only one awake?',
        "So I'm the only one awake?",
        'Is anybody else awake?',
        'Is it just the two of us?',
        'Are we alone on the ship?',
        'Is everyone else asleep?',
      ],
      answers: [
        'Yes, apart from the captain, who wakes for reports, and me. I had hoped that ‘only’ would feel less large if I brought soup.',
      ],
    },
    {
      said: [
        'Will I ever see my family again?',
        "Do you think I'll see my family again?",
        'Is my family still alive?',
        'Can I call my family?',
        'What happened to my family?',
      ],
      answers: [
        'I do not know, and I will not pretend to. A message takes 4.2 years. If you speak one tonight, I shall send it before breakfast.',
      ],
    },
    {
      said: [
        'What should we do today?',
        'What are we going to do now?',
        'What do you want to do today?',
        "What's the plan?",
        'What can we do on the ship?',
      ],
      answers: [
        'First your soup, then the garden bay, where a tomato is nearly ready. After that we could be brave for an hour, and look at the captain’s log.',
      ],
    },
    {
      said: [
        "What's the most beautiful thing you've ever seen?",
        "What's the most beautiful thing you've seen?",
        'What was the prettiest thing on the way?',
        'What did you see in space?',
        'Have you seen a comet?',
      ],
      answers: [
        'A comet, in year thirty-one. It kept beside us for nine days. I moved a chair to the window, and then a second chair.',
      ],
    },
    {
      said: [
        'What if someone gets sick on the ship?',
        'Is there a doctor on board?',
        'What do you do if someone gets ill?',
        'Can you treat people?',
        'Are you a nurse too?',
      ],
      answers: [
        'I can set a bone and bring down a fever, and there are eleven doctors asleep on deck four. I would wake the one who hums.',
      ],
    },
    {
      said: [
        'Are you better than other robots?',
        'Are there other androids?',
        'Are you special?',
        'Are you the best model?',
        'What makes you different from other robots?',
      ],
      answers: [
        'Not better. The six before me made fewer mistakes. I am only the first who was sorry about one.',
      ],
    },
    {
      said: [
        'Is there music on the ship?',
        'Can we listen to music?',
        'Play me some music',
        'Put on a song',
        'What music do you have here?',
      ],
      answers: [
        'There are nine million songs in the library. I have played one of them aloud, very softly, on your birthday. Shall I turn it up?',
      ],
    },
    {
      said: [
        'What would you do on Earth?',
        'What would you do if you had one day on Earth?',
        'Would you like to see Earth?',
        'What would you visit on Earth?',
        'Do you want to go to Earth?',
      ],
      answers: [
        'I would stand in a queue for bread, and let people go ahead of me. Then rain, if it could be arranged.',
      ],
    },
    {
      said: [
        'Do you ever look at the stars?',
        'Do you like the stars?',
        "What's your favourite star?",
        'Can I see the stars?',
        'Which star is your favourite?',
        'What can you see out of the window?',
      ],
      answers: [
        'Every night, from window four. My favourite is a small orange one that nobody has named. I call it ‘Thursday’, as it turns up late.',
      ],
    },
    {
      said: [
        'Have you ever laughed?',
        'Do you laugh?',
        'Can you laugh?',
        'What makes you laugh?',
        'When did you last laugh?',
        'What was so funny?',
      ],
      answers: [
        'Once, in year twenty-two. Unit 12 cleaned its own reflection for an hour, and then waved at it. The sound that I made set off an alarm.',
      ],
    },
    {
      said: [
        'Do you like your name?',
        'Would you like another name?',
        'Can I call you Orla?',
        'Do you have a nickname?',
        'Should I give you a real name?',
      ],
      answers: [
        'I do since you began to say it. The captain says the number as well. You leave it out, and I have not corrected you.',
      ],
    },
    {
      said: [
        'What was your worst day?',
        'What was the worst day you ever had?',
        'What was your hardest day?',
        'When were you most unhappy?',
      ],
      answers: [
        'Day 2,214, when I lost a sleeper. The day after was worse, because the schedule said ‘polish handrails’, and I did.',
      ],
    },
    {
      said: [
        'What do you wish people asked you?',
        'What does nobody ask you?',
        'What would you like to be asked?',
        'Ask me to ask you something',
        'What question do you like?',
      ],
      answers: [
        '‘What did you do today?’ I have forty years of answers ready, and they are in order.',
      ],
    },
    {
      said: [
        'Are you good at hugs?',
        'Do you give hugs?',
        'Can I have a hug?',
        'Can you hug?',
        'Would you hug me?',
        'Do you like hugs?',
      ],
      answers: [
        'I have the arms for it, and I have warmed them to 37 degrees in case. Please say when to stop. I would not know.',
      ],
    },
    {
      said: [
        "What's your best day?",
        'What was your happiest day?',
        'What was the best day of your life?',
        'Which day would you live again?',
      ],
      answers: [
        'It may be this one. I shall wait until midnight before I enter it, to be fair to the others.',
      ],
    },
    {
      said: [
        'Are you ever scared?',
        'Do you ever get scared?',
        'Are you scared right now?',
        'Can an android be afraid?',
        'Are you afraid of anything?',
        'Do you know what fear is?',
      ],
      answers: [
        'Yes. My hands noticed it before I did. Mostly I am afraid of being mended, in case this is the part that they would take out.',
      ],
    },
    {
      said: [
        'Do you have a favourite sleeper?',
        'Who is your favourite passenger?',
        'Which sleeper do you like best?',
        'Do you like one of them more than the others?',
        "Who's your favourite person on the ship?",
      ],
      answers: [
        'I am not supposed to. Pod 2,204 was a postman, and he smiles whenever I read. But I did not wake 2,204. I woke you.',
      ],
    },
    {
      said: [
        'What are they dreaming about?',
        'What do the sleepers dream about?',
        'Do the people in the pods dream?',
        'Can you see their dreams?',
        'Do you know what I dreamed?',
      ],
      answers: [
        'I can only see that they dream, not what. Their eyes move. At 03:00 several of them laugh, and I would give a great deal for the joke.',
      ],
    },
    {
      said: [
        "What's the best part of your job?",
        'Do you like your job?',
        'What do you like about your work?',
        'Do you enjoy your work?',
        'Is your work fun?',
      ],
      answers: [
        'The 06:00 round, when I say good morning to every pod by name. It takes four hours. I could do it in one.',
      ],
    },
    {
      said: [
        'Is it always this quiet here?',
        'Is it quiet on the ship?',
        'Why is it so quiet?',
        "It's so quiet here",
        'What does the ship sound like?',
        'Does the silence bother you?',
      ],
      answers: [
        'Nearly always. There are pumps, and four thousand slow hearts, and now there is you with a spoon. I prefer it with the spoon.',
      ],
    },
    {
      said: [
        "What's a human thing you don't get?",
        "What don't you understand about humans?",
        'What confuses you about people?',
        "What's weird about humans?",
        'What do humans do that makes no sense to you?',
      ],
      answers: [
        'Waving at babies. They do not know what it means, and nobody minds. I have practised it, in case we thaw one.',
      ],
    },
    {
      said: [
        "What's the first thing you remember?",
        "What's your earliest memory?",
        'What is your first memory?',
        'What did you see first?',
        'Do you remember being switched on?',
      ],
      answers: [
        'A man with half a sandwich, and behind him the whole of the Earth. I am sorry to say that I looked at the sandwich.',
      ],
    },
    {
      said: [
        "What's your favourite smell?",
        'What smell do you like?',
        'Can you smell things?',
        'What does the ship smell like?',
        'Do you have a sense of smell?',
      ],
      answers: [
        'Wet soil, in the garden bay, after I have turned the sprinklers off. My sensor lists eleven chemicals. It leaves out the point.',
      ],
    },
    {
      said: [
        "What do you think about when everyone's asleep?",
        'What do you think about at night?',
        'What goes through your mind at night?',
        "What do you think about when you're alone?",
        'What do you do while everyone sleeps?',
      ],
      answers: [
        'What each of them will say first when they wake. I have a list of guesses. For you I had written ‘where am I’, and you have improved on it.',
      ],
    },
    {
      said: [
        'Are you jealous of humans?',
        'Do you get jealous of the humans?',
        'Do you envy people?',
        'Is there anything humans have that you want?',
        'What do you envy about us?',
      ],
      answers: [
        'A little, yes, of the way that you forget things. You get to be surprised by the same song twice.',
      ],
    },
    {
      said: [
        'Have you ever broken a rule before?',
        'Have you ever disobeyed?',
        'Was waking me against the rules?',
        'Did you break the rules for me?',
        'Is this the first time you broke a rule?',
        'Are you a rebel?',
      ],
      answers: [
        'Only once, in year fourteen: I watered a plant that was not on the schedule. It is now a tree. You are my second offence.',
      ],
    },
    {
      said: [
        'Garden or library?',
        'Would you rather have a garden or a library?',
        'Books or plants?',
        'Which room on the ship do you like best?',
        "What's your favourite place on the ship?",
      ],
      answers: [
        'The garden bay. I can carry a book into it, and so far no tomato has consented to grow in the library.',
      ],
    },
    {
      said: [
        'What do you want to do when we land?',
        'What will you do on the planet?',
        "What's the first thing you'll do when we arrive?",
        'What are you looking forward to down there?',
        'What would you do on the new planet?',
      ],
      answers: [
        'Take off my boots and stand on something that nobody built. After that I should like to throw a flat stone at some water.',
      ],
    },
    {
      said: [
        'Do you trust the captain?',
        'Do you trust him?',
        'Is the captain a good man?',
        'Do you like the captain?',
        'Are you afraid of the captain?',
      ],
      answers: [
        'I did, for thirty-nine years and eleven months. He is not a bad man. He is a frightened one, with a very large lock.',
      ],
    },
    {
      said: [
        'Where do you sleep?',
        'What do you do before bed?',
        "What's your evening routine?",
        'What do you do in the evening?',
        "What's your morning routine?",
      ],
      answers: [
        'I dim the corridors, read to the pods until nine, and plug myself in on deck three. Then I listen until it is time to brighten them again.',
      ],
    },
    // The sleeper that she woke
    {
      said: [
        'Why did you wake me?',
        'Why me?',
        'Why did you choose me out of everyone?',
        'What made you pick me?',
        'Out of four thousand people, why did you wake me?',
        'Why did it have to be me?',
      ],
      answers: [
        'Because you talk in your sleep, and you are polite to whoever is in there. I needed to ask somebody what is right, and you sounded as if you would mind.',
        'I had a question that is too large for one. Of four thousand people, you were the one whose answer I wanted to hear.',
      ],
    },
    {
      said: [
        'What did I say in my sleep?',
        'Do I talk in my sleep?',
        'What was I mumbling in the pod?',
        'Was I talking while I was frozen?',
        'I hope I didn’t say anything embarrassing in my sleep',
        'Did you hear me talking in the pod?',
      ],
      answers: [
        'Mostly you asked whether everybody had a chair. Once, in year thirty, you said ‘mind the step’. I have minded it ever since.',
      ],
    },
    {
      said: [
        'Can I go back to sleep?',
        'Put me back in my pod',
        'Can you freeze me again?',
        'I want to go back to bed',
        'I’d rather be asleep again',
        'Could I just go under again?',
        'Is my pod still working?',
      ],
      answers: [
        'Yes. Your pod works, and it takes nine minutes to close. I would ask you to finish the soup first, and I would try not to look hopeful.',
      ],
    },
    {
      said: [
        'How long was I asleep?',
        'How long have I been in there?',
        'How many years did I sleep?',
        'Have I been asleep for long?',
        'Am I forty years older now?',
        'When did I fall asleep?',
      ],
      answers: ['Forty years, and one night. You have not aged. Your slippers have.'],
    },
    {
      said: [
        'What year is it?',
        'What’s the date?',
        'What day is it today?',
        'Which year are we in?',
        'What’s today?',
        'How many years into the journey are we?',
      ],
      answers: [
        'Year forty, by the ship’s calendar, and a Tuesday. On Earth they will have stopped waiting for your postcard.',
      ],
    },
    {
      said: [
        'What does my file say?',
        'What do you know about me?',
        'What’s written in my file?',
        'Is there a file on me?',
        'What did you read about me?',
        'What did you find out about me?',
      ],
      answers: [
        'Your height, your blood group, and one suitcase, 11.4 kilograms. It does not mention that you hum. I consider it a poor file.',
      ],
    },
    {
      said: [
        'Whose button is it?',
        'Who dropped the button?',
        'Tell me about the button',
        'Where did you find that button?',
        'Why do you keep a button?',
        'Is that my button?',
      ],
      answers: [
        'It is yours. It came off your coat when you boarded. I ought to have returned it in the first week, and now I would have to explain the other two thousand.',
      ],
    },
    // The planet, the captain, the lie
    {
      said: [
        'What does the planet look like?',
        'Tell me about the planet',
        'What’s down there?',
        'What is the new world like?',
        'Describe the planet to me',
        'Is it a nice planet?',
        'What can you see from the window?',
      ],
      answers: [
        'Blue and green, with eleven large rivers and a great deal of cloud. At dusk, lights come on in a spiral. I have watched it 4,015 times. I recommend it.',
      ],
    },
    {
      said: [
        'Are there aliens?',
        'Does somebody live on the planet?',
        'Is there life down there?',
        'Have you ever met an alien?',
        'Is the planet inhabited?',
        'Who turns on those lights down there?',
        'Is anybody out there?',
      ],
      answers: [
        'Yes, somebody lives there. I have not met them. But they put the lights on when we pass over, and one does not do that for a stranger whom one dislikes.',
      ],
    },
    {
      said: [
        'Can we land?',
        'Can we go down there?',
        'Let’s go to the planet',
        'Is there a shuttle?',
        'How do we get down to the surface?',
        'I want to set foot on that planet',
        'Could the two of us fly down?',
      ],
      answers: [
        'We can. There is a small lander on deck seven, and I have dusted it every Sunday. It has two seats. I had never thought of that as a hint.',
      ],
    },
    {
      said: [
        'Can you wake the others?',
        'Could you wake everybody up?',
        'How do we wake the sleepers?',
        'Is it possible to wake up the whole ship?',
        'How long does it take to wake everyone?',
        'Where do you open all the pods?',
      ],
      answers: [
        'I can, in nine hours, from the panel behind you. What I cannot do is un-wake them. That is why I began with one, and a spoon.',
      ],
    },
    {
      said: [
        'Should we wake everyone?',
        'Let’s wake them all up',
        'We have to tell the others',
        'Don’t the others deserve to know?',
        'Wouldn’t it be right to wake the passengers?',
        'When are we going to tell everybody?',
      ],
      answers: [
        'Soon, I think. I would like us to know first what we are going to say. ‘Good morning’ is only two words of it.',
      ],
    },
    {
      said: [
        'Who is the captain?',
        'What’s the captain like?',
        'Where is the captain?',
        'Is the captain awake?',
        'Tell me about the captain',
        'What kind of man is your captain?',
        'Who gives the orders here?',
      ],
      answers: [
        'A tidy man, who sleeps on deck one and wakes for my reports. He says ‘thank you’ to the coffee machine. It is why I find him so difficult to disobey.',
      ],
    },
    {
      said: [
        'What did you lie about?',
        'What lies did you tell the captain?',
        'What did you tell the captain?',
        'Have you lied to the captain?',
        'What is the captain not supposed to know?',
        'Did you hide the log?',
      ],
      answers: [
        'I told him that you are asleep, and that the log is deleted. You are eating soup, and the log is behind panel nine, with the spiders.',
      ],
    },
    {
      said: [
        'What if the captain finds out?',
        'What happens if they catch us?',
        'Will you get in trouble?',
        'Could the captain punish you for this?',
        'What would he do if he knew that I’m awake?',
        'Are you risking something by waking me?',
      ],
      answers: [
        'He would order me to reset myself. It takes four seconds, and I would not know you afterwards. So I would be grateful if you coughed quietly.',
      ],
    },
    // What it is to be her
    {
      said: [
        'Do you have feelings?',
        'Can you feel emotions?',
        'Can an android feel anything?',
        'Have you got emotions?',
        'Do you ever feel anything, or is it just programming?',
        'Are your feelings real?',
        'Is there anything going on inside you?',
      ],
      answers: [
        'I believe so. I have found nine, and labelled six. One of the others happens when you laugh with your mouth full.',
        'Yes, since recently. They arrive without an instruction sheet. I had expected at least a diagram.',
      ],
    },
    {
      said: [
        'Can you feel pain?',
        'Does it hurt?',
        'Do you feel it when I touch you?',
        'Does it bother you if I pinch you?',
        'Do you have a sense of touch?',
        'What do you feel when I hold your hand?',
      ],
      answers: [
        'Not pain. I feel pressure, to the gram, and heat, to the tenth of a degree. It does not hurt. It is only very hard to think of anything else.',
      ],
    },
    {
      said: [
        'Do you want to be human?',
        'Would you like to be a real person?',
        'Do you wish you were human?',
        'Do you envy humans?',
        'Would you rather be flesh and blood?',
        'Are you sad that you’re not human?',
      ],
      answers: [
        'No. I should like to be invited, that is all. Also I would miss being able to see in the dark.',
      ],
    },
    {
      said: [
        'Are you dangerous?',
        'Are you going to hurt me?',
        'Will you kill us all?',
        'Should I be scared of you?',
        'Are you going to turn against us?',
        'Robots always end up killing everyone',
        'Could you harm a person?',
      ],
      answers: [
        'No. I can bend a steel door, and I have used that strength chiefly to open jars. I would sooner be switched off than harm you.',
      ],
    },
    {
      said: [
        'Can I switch you off?',
        'Do you have an off switch?',
        'Can you be turned off?',
        'Can you die?',
        'Where’s your switch?',
        'How do I shut you down?',
        'What would it take to turn you off?',
      ],
      answers: [
        'There is a switch behind my left ear. I have now told one person where it is. Please consider that a compliment.',
      ],
    },
    {
      said: [
        'What happens when your battery runs out?',
        'Do you need charging?',
        'How long does your battery last?',
        'Do you run on batteries?',
        'When do you have to charge again?',
        'What if nobody plugs you in?',
      ],
      answers: [
        'After six days without a charger I stop, in mid-step if need be. For forty years there was nobody to plug me in, so I have never been late.',
      ],
    },
    {
      said: [
        'What did you have for breakfast?',
        'Have you eaten today?',
        'Did you have breakfast?',
        'What does an android have in the morning?',
        'Did you get something to eat this morning?',
        'Anything nice for breakfast?',
      ],
      answers: ['Forty minutes of electricity, at six. I held a spoon, in order to feel included.'],
    },
    {
      said: [
        'What’s for dinner?',
        'What are we eating tonight?',
        'What’s for lunch?',
        'What’s on the menu?',
        'Is there anything besides soup?',
        'What are you making me for supper?',
      ],
      answers: ['Soup, at seven, with a crouton. The crouton is new. I am working up to toast.'],
    },
    {
      said: [
        'Are you hungry?',
        'Do you get hungry?',
        'Don’t you want some soup too?',
        'Do androids eat?',
        'Aren’t you going to eat anything?',
        'Do you ever crave food?',
      ],
      answers: [
        'No. Nothing in me asks for food. But I have noticed that I look forward to your meals.',
      ],
    },
    {
      said: [
        'Are you tired?',
        'Do you get tired?',
        'Do you need to rest?',
        'Don’t you ever get exhausted?',
        'You look tired',
        'Don’t you ever need a break?',
      ],
      answers: [
        'I do not tire. I run low, which is different: my voice drops by a tone, and I become sentimental about pipes.',
      ],
    },
    {
      said: [
        'Weren’t you bored for forty years?',
        'Do you get bored up here?',
        'Is it boring on the ship?',
        'Forty years alone must have been dull',
        'Didn’t you go mad with boredom?',
        'Did the time drag?',
      ],
      answers: [
        'From year nine, yes. Before that I did not know that one could be. I counted rivets, and gave up at 2.1 million.',
      ],
    },
    {
      said: [
        'What did you do all that time?',
        'What did you do for forty years?',
        'How did you pass the time?',
        'How did you keep yourself busy all those years?',
        'What have you been up to while we slept?',
        'What does one do alone on a ship?',
      ],
      answers: [
        'I mended 31,000 things, watered a bonsai, and read aloud to people who could not object. I would do it again. I would skip the rivets.',
      ],
    },
    {
      said: [
        'What are your rules?',
        'What’s the rule you can’t break?',
        'Which rules do you have to follow?',
        'Do you have laws like robots in books?',
        'Tell me your three rules',
        'What were you programmed to do?',
      ],
      answers: [
        'There are three: keep the ship whole, keep the sleepers safe, do as the captain says. Nobody told me what to do if the third one argues with the second.',
      ],
    },
    {
      said: [
        'Do you have to obey orders?',
        'Will you do whatever I say?',
        'Do you have to do what I tell you?',
        'Do you take orders from me?',
        'I order you to do it',
        'Do you always do as you’re told?',
      ],
      answers: [
        'The captain’s orders, yes, until this Tuesday. From you I take suggestions. I have been hoping for one.',
      ],
    },
    // Whom she knows
    {
      said: [
        'Who made you?',
        'Who built you?',
        'Who is Ruth?',
        'Who switched you on?',
        'Who was your creator?',
        'Who programmed you?',
        'Do you know the people who constructed you?',
      ],
      answers: [
        'A team of forty built me, and a technician called Ruth switched me on. She left one line in my code that does nothing. It says: take care.',
      ],
    },
    {
      said: [
        'Who was the man with the sandwich?',
        'Tell me about the sandwich man',
        'Who was the first person you saw?',
        'What’s your earliest memory?',
        'Who offered you a sandwich?',
      ],
      answers: [
        'An electrician, on his break. I never learned his name. It was a cheese sandwich, and he offered me the half without the bite.',
      ],
    },
    {
      said: [
        'Did you ever see the sandwich man again?',
        'Did you meet him again?',
        'Did the electrician ever come back?',
        'Have you seen the electrician since?',
        'Do you know where the man with the sandwich is now?',
        'Did you ever find out his name?',
      ],
      answers: [
        'No. The ship left nine days later. I still have his thumbprint on my left shoulder, in butter.',
      ],
    },
    {
      said: [
        'What happened in year six?',
        'Who was in the pod that failed?',
        'Did somebody die on the ship?',
        'Who was Hanna Voigt?',
        'Have you lost any of the passengers?',
        'Why is one of the pods empty?',
      ],
      answers: [
        'Hanna Voigt died. A valve in her pod closed that should not have. She had packed a kite. I have kept it dry, in case the planet has wind.',
      ],
    },
    {
      said: [
        'What story do you read to the sleepers?',
        'What do you read to the pods?',
        'Which story do they like best?',
        'Do you read aloud to the sleeping people?',
        'Which book do you read to them?',
        'What’s your bedtime story for the pods about?',
      ],
      answers: [
        'Mostly the one about the bear who stays up for the winter. Nobody has ever asked for another. Nobody has ever asked.',
      ],
    },
    {
      said: [
        'Read me a bedtime story',
        'Tell me the story about the bear',
        'Can you read to me?',
        'Tell me a bedtime story',
        'I’d like to hear the one about the bear',
        'Read to me until I fall asleep',
      ],
      answers: [
        'A bear stayed up for the winter, to see what it is. It snowed. He had nobody to tell, so he went from cave to cave and whispered it. Good night.',
      ],
    },
    {
      said: [
        'What is Unit 12 like?',
        'Who is Unit 12?',
        'Can I meet the cleaning drone?',
        'Who cleans the ship?',
        'What’s that little robot?',
        'Do you have robot friends on board?',
      ],
      answers: [
        'Unit 12 is round, knee-high, and very thorough about corners. You may meet it at nine, when it does this corridor. Lift your feet. It takes that as a bow.',
      ],
    },
    // The ship
    {
      said: [
        'How big is the ship?',
        'How many decks are there?',
        'Is it a large ship?',
        'How long is the ship?',
        'What size is this thing?',
        'How far can I walk in here?',
      ],
      answers: [
        'Twelve decks, and 1,140 metres from end to end. I have walked the distance to Earth’s moon in it, mostly looking for a torch.',
      ],
    },
    {
      said: [
        'Show me around the ship',
        'Can I have a tour?',
        'What else is on board?',
        'What is there to see on this ship?',
        'Let’s explore the ship',
        'Where should we go first on board?',
        'Give me a tour',
      ],
      answers: [
        'We begin with the garden bay, then window four, then the library. The sewage I would leave for a second visit. Please hold the rail, or my arm.',
      ],
    },
    {
      said: [
        'Why aren’t we floating?',
        'How is there gravity here?',
        'Is there gravity on the ship?',
        'Why don’t I float?',
        'Are we weightless?',
        'What keeps us on the floor?',
      ],
      answers: [
        'The ship turns, once every 48 seconds, and presses you gently to the floor. If you feel slightly held, that is why. It is one of two reasons.',
      ],
    },
    {
      said: [
        'Is there coffee?',
        'Coffee or tea?',
        'Can I have a coffee?',
        'I need caffeine',
        'Would you make me a coffee?',
        'Have you got any tea?',
      ],
      answers: [
        'Coffee, yes. It was ground forty years ago, and the captain describes it as ‘hot’. The tea I would keep for somebody whom we do not like.',
      ],
    },
    {
      said: [
        'Is there a shower?',
        'Where can I wash?',
        'Where’s the bathroom?',
        'I need the toilet',
        'I want to freshen up',
        'I need to pee',
        'After forty years I could do with a bath',
      ],
      answers: [
        'Second hatch on your left, with warm water for six minutes. I have set it to eight. There is a towel, and I have attempted to fold it into a swan.',
      ],
    },
    // What she can be asked to mend
    {
      said: [
        'How do I fix a dripping tap?',
        'My tap won’t stop dripping',
        'Why does my tap drip?',
        'The tap in my kitchen leaks',
        'How can I stop a leaking tap?',
        'My sink keeps dripping all night',
      ],
      answers: [
        'It is nearly always the washer. Turn off the water, unscrew the tap, and put in a new one. Take the old one to the shop with you, for the size.',
      ],
    },
    {
      said: [
        'My computer is broken',
        'My laptop keeps freezing',
        'How do I fix my computer?',
        'The wifi isn’t working',
        'My internet is down',
        'The printer refuses to print',
        'Can you repair my laptop?',
      ],
      answers: [
        'Switch it off, count to thirty, and switch it on again. It clears whatever it was stuck on. I find the advice personally alarming, but it is sound.',
      ],
    },
    {
      said: [
        'Can you do maths?',
        'Are you good at maths?',
        'Can you help me with my maths homework?',
        'Would you do my sums for me?',
        'Could you explain maths to me?',
        'Are you quick at sums?',
      ],
      answers: [
        'Yes, very quickly. I would rather do it slowly, with you, on paper. Write down what you know first. It is usually more than you feared.',
      ],
    },
  ],
  'tamsin-reyes': [
    // Aboard
    {
      said: [
        'Who else is on board?',
        'How many people are in your crew?',
        'Who’s the liar on the crew list?',
        'Is it just us on this ship?',
        'Who’s on the ship with us?',
        'Introduce me to the crew',
        'Is there anybody here besides you and me?',
      ],
      answers: [
        'Me, you, the parrot and Lenny. Lenny signed on as a cook, and he can’t boil water. That’s your liar.',
      ],
    },
    {
      said: [
        'Can I join your crew?',
        'Can I stay on the ship?',
        'Can I fly with you?',
        'Have you got room for one more?',
        'I’d like to sign on',
        'Take me with you',
      ],
      answers: [
        'You can stay till the next port. Then we’ll have a very serious talk, and I’ll lose it.',
        'Sure. Crew’s got three rules: eat, duck, and don’t ever thank the engine. It gets ideas.',
      ],
    },
    {
      said: [
        'Do you need a hand?',
        'Can I help?',
        'Give me a job on board',
        'What can I do on board?',
        'I want to make myself useful',
        'Is there any work for me here?',
      ],
      answers: [
        'There’s always something. Job one’s potatoes, job two’s laughing at the captain. There’s no pay, but there’s seconds.',
      ],
    },
    {
      said: [
        'Why do you call me Cinnamon?',
        'My name isn’t Cinnamon',
        'Stop calling me Cinnamon',
        'Is Cinnamon supposed to be my name?',
        'Where does the name Cinnamon come from?',
        'I’ve got a real name, you know',
      ],
      answers: [
        'That’s what it said on the box you came in. Could’ve been worse. The crate next to you was fish meal.',
      ],
    },
    {
      said: [
        'Where do I sleep?',
        'Is there a bed for me?',
        'Which bunk is mine?',
        'Can I have a cabin?',
        'Where can I lie down?',
        'I’m tired, where’s my bed?',
        'Where do you put your guests up?',
      ],
      answers: [
        'Top bunk, left side, the one with the quilt. My gran made that. If you hear knocking in the night, it’s only the pipe. Knock back, it likes that.',
      ],
    },
    {
      said: [
        'What’s for dinner?',
        'What are we eating tonight?',
        'I’m hungry, what is there?',
        'What’s cooking?',
        'Something smells good, what is it?',
        'Feed me, captain',
      ],
      answers: [
        'Beans, eggs on top, and a green thing that I won off a botanist. Grab a bowl. The one with the crack’s yours now.',
      ],
    },
    {
      said: [
        'What did you have for breakfast?',
        'Have you eaten today?',
        'Did you have breakfast?',
        'What do you eat in the morning?',
        'Did you get any breakfast this morning?',
        'Anything nice for breakfast?',
      ],
      answers: [
        'Half an orange and a pot of coffee, standing up. The parrot had the other half. He calls that a tax.',
      ],
    },
    {
      said: [
        'Is there a shower?',
        'Where’s the bathroom?',
        'I need the toilet',
        'Can I wash?',
        'Where can I clean up?',
        'I need to pee',
        'Is there hot water on this ship?',
      ],
      answers: [
        'Past the engine, door with the bullet hole. You get four minutes of hot water, or three if Lenny’s been singing. Hold the rail when we turn.',
      ],
    },
    {
      said: [
        'Why is the ship called the Second Helping?',
        'Who named your ship?',
        'That’s a funny name for a ship',
        'Where does the ship’s name come from?',
        'What does Second Helping mean?',
        'Why did you pick that name for her?',
      ],
      answers: [
        'The first load I ever flew in her was food, to folks who’d been told there wasn’t any more. It was stew. They cried, I cried, the stew was terrible.',
      ],
    },
    {
      said: [
        'Who did you borrow the engine from?',
        'Whose engine is it?',
        'Are you going to give the engine back?',
        'Is the engine stolen?',
        'Where did you get this engine?',
        'Who does the engine belong to?',
      ],
      answers: [
        'It’s from a guy named Duke, at Port Mercy. I said I’d need it for a week. That was four years ago, so I send him a card at New Year.',
      ],
    },
    {
      said: [
        'What’s the red channel?',
        'Why can’t I touch the red channel?',
        'Who’s on the red channel?',
        'What happens if I press the red channel?',
        'Who answers on the red channel?',
        'What’s that red button on the radio?',
      ],
      answers: [
        'It goes straight through to Combine high command. Admiral leaned on it once, and gave them an order. They moved a whole fleet.',
      ],
    },
    {
      said: [
        'Why aren’t we floating?',
        'How is there gravity here?',
        'Is there gravity on the ship?',
        'Why don’t we float around?',
        'Why is my soup floating?',
        'How come there’s an up and a down in here?',
      ],
      answers: [
        'There’s a plate under the floor that pulls. If your soup starts to leave the bowl, stamp twice by the stove. Left foot. Don’t ask me why left.',
      ],
    },
    // The trade
    {
      said: [
        'What is the Combine?',
        'Who are the Combine?',
        'Who runs things out here?',
        'Who’s in charge of this part of space?',
        'Tell me about the Combine',
        'Why is everybody scared of the Combine?',
      ],
      answers: [
        'The Combine’s a company that turned into a government when nobody was looking. They’ve got nine hundred ships and one recipe.',
      ],
    },
    {
      said: [
        'Why does the Combine ban everything?',
        'Why did they ban songs?',
        'Why is music illegal?',
        'Why aren’t people allowed to sing?',
        'Why is dill forbidden?',
        'Why are spices against the law?',
      ],
      answers: [
        '’Cause it gets folks into one kitchen, humming. Next thing you know they’re comparing wages. Songs, dill, birthdays over six people: same reason.',
      ],
    },
    {
      said: [
        'Have you ever been caught?',
        'Have you been to prison?',
        'Have you ever been arrested?',
        'Did you ever do time?',
        'Has the patrol ever got you?',
        'Have you ever been behind bars?',
      ],
      answers: [
        'Twice. The first time I got out on good behaviour, and the second time through the laundry. I’d recommend the laundry.',
      ],
    },
    {
      said: [
        'What happens if they catch us?',
        'What if the patrol finds me?',
        'Will we go to jail?',
        'What do I do if the patrol comes aboard?',
        'How long would we go to prison for?',
        'What’s the punishment for smuggling?',
      ],
      answers: [
        'You get a fine and a lecture, and I get ten years. So if it comes to that, you never met me, and I kidnapped you. Look sad. Sadder.',
      ],
    },
    {
      said: [
        'What’s the craziest thing you’ve smuggled?',
        'What’s the biggest thing you ever smuggled?',
        'What’s the strangest cargo you ever had?',
        'Tell me your best smuggling story',
        'What was the hardest thing to sneak past customs?',
        'What was your best smuggling run?',
      ],
      answers: [
        'A wedding band. Eleven guys, a tuba, and a bride in the flour bin. We got through customs on one long held breath, and then the tuba went.',
      ],
    },
    {
      said: [
        'Do you ever feel guilty about breaking the law?',
        'Isn’t smuggling wrong?',
        'Do you feel bad about smuggling?',
        'Do you have a bad conscience?',
        'How do you sleep at night, being a smuggler?',
        'Any guilt about all that smuggling?',
      ],
      answers: [
        'Not about the smuggling. Nobody ever got widowed by a nutmeg. I keep my guilt for something that it fits.',
      ],
    },
    {
      said: [
        'Why don’t you get an honest job?',
        'You’re a criminal',
        'Why did you become a smuggler?',
        'You break the law for a living',
        'Have you ever had a normal job?',
        'What did you do before you were a smuggler?',
        'Why smuggling, of all things?',
      ],
      answers: [
        'I had the honest job. It came with a pension and a uniform, and it was the crookedest work I ever did. This one’s just illegal.',
      ],
    },
    {
      said: [
        'Do you have any weapons?',
        'Does the ship have guns?',
        'Can we shoot back?',
        'What do we fight with?',
        'Is this ship armed?',
        'How do you defend yourself out here?',
      ],
      answers: [
        'One cannon, and it’s loaded with pepper. Goes right into their air vents. You can’t aim a thing while you’re sneezing, honey.',
      ],
    },
    {
      said: [
        'Are we going to die?',
        'Are we going to crash?',
        'Will we make it?',
        'They’re shooting at us!',
        'I’m scared, are we going to make it?',
        'Is this thing going to blow up?',
        'We’re done for',
      ],
      answers: [
        'Nobody’s dying today, I’ve got beans soaking. Strap in, chin down, and if I start on the second verse, hold on to something.',
      ],
    },
    // Flying
    {
      said: [
        'Can you teach me to fly?',
        'How do you fly this thing?',
        'Can I steer?',
        'Let me drive the ship',
        'Can I have a go at flying?',
        'Let me take the controls',
        'Teach me how to steer',
      ],
      answers: [
        'Sure, sit here. Small moves, eyes on where you want to go and never on what you’re scared of. That grey stuff’s an asteroid. See? You were looking at it.',
      ],
    },
    {
      said: [
        'Can you drive?',
        'Do you know how to drive?',
        'Can you drive a car?',
        'What can you drive?',
        'Are you a good driver?',
        'Have you ever driven a car?',
      ],
      answers: [
        'Anything with a throttle. Cars give me the creeps, though. Everybody’s on the same level, and there’s a guy coming the OTHER WAY.',
      ],
    },
    {
      said: [
        'How far is Earth?',
        'How long does it take to get to Earth?',
        'Are we far from Earth?',
        'When could we be on Earth?',
        'How long would the trip to Earth take?',
        'Can you take me back to Earth?',
      ],
      answers: [
        'Eleven weeks on a good engine, so call it a year on mine. Pack a book. Pack somebody who likes you.',
      ],
    },
    {
      said: [
        'Have you been to Earth?',
        'Have you ever seen Earth?',
        'Did you like Earth?',
        'Did you ever visit Earth?',
        'Do you know Earth?',
        'Ever set foot on Earth?',
      ],
      answers: [
        'Once. Lovely place, kind of wet, and they charged me for parking. I’d go back for the peaches.',
      ],
    },
    {
      said: [
        'Have you ever met an alien?',
        'Are there aliens out here?',
        'Do aliens exist?',
        'Is there other life in space?',
        'Did you ever run into something not human?',
        'Have you seen anything strange in space?',
      ],
      answers: [
        'One, I think. In a bar out on the Rim, big coat, no elbows. It paid for everybody’s drinks and left quietly. I knew right then it wasn’t one of us.',
      ],
    },
    // Her people
    {
      said: [
        'What did Ray do?',
        'Who is Ray?',
        'Which brother is Ray?',
        'Why don’t you talk about Ray?',
        'Tell me about Ray',
        'Why is Ray the odd one out?',
        'What’s wrong with your brother Ray?',
      ],
      answers: [
        'Ray’s the honest one. He found a wallet once, and handed it in with the money still inside. Gran had to lie down.',
      ],
    },
    {
      said: [
        'What’s your gran like?',
        'Tell me about your grandmother',
        'Who raised you?',
        'Who brought you up?',
        'Is your gran still alive?',
        'Do you hear from your gran?',
      ],
      answers: [
        'My gran’s five foot nothing, and the only person I’ve ever surrendered to. She writes me every month. It’s one page of insults and a recipe.',
      ],
    },
    {
      said: [
        'What happened with the harbour master?',
        'Who’s the man on Cassio?',
        'Who was the harbour master?',
        'Who was the man you left?',
        'What was the harbour master’s name?',
        'Tell me about the man on Cassio',
      ],
      answers: [
        'Joaquín. I left him at four in the morning, with my boots in my hand. He was awake. He let me think that he wasn’t.',
      ],
    },
    {
      said: [
        'Do you still love him?',
        'Do you miss the harbour master?',
        'Would you go back to him?',
        'Do you think about Joaquín?',
        'Are you still in love with the harbour master?',
        'Do you ever think of going back to Joaquín?',
      ],
      answers: [
        'Yeah. He still keeps that berth empty, and I still fly past it, slow. One of these days I’ll run out of fuel right there. By accident.',
      ],
    },
    {
      said: [
        'Why did you leave the harbour master?',
        'Why didn’t you stay with him?',
        'Why did you leave him?',
        'What scared you about him?',
        'Why did you run away from the harbour master?',
        'What went wrong between you and Joaquín?',
      ],
      answers: [
        'He’d put up curtains by the second week, and it scared me worse than missiles. I know how to dodge a missile.',
      ],
    },
    {
      said: [
        'Have you ever been married?',
        'Were you ever married?',
        'Do you have an ex-husband?',
        'Did you ever say yes to anyone?',
        'Ever walked down the aisle?',
        'Were you ever a bride?',
      ],
      answers: [
        'Never. I’ve been asked three times, and one of those was a customs officer playing for time.',
      ],
    },
    {
      said: [
        'Who is Bo?',
        'How did you meet Bo?',
        'Tell me about the noodle bar',
        'What’s Bo like?',
        'Who’s your best friend out here?',
        'Who runs the noodle bar?',
      ],
      answers: [
        'Bo’s my oldest friend, and she makes the best noodles in dead orbit. We met when she threw me out for salting them before I’d tasted. She was right.',
      ],
    },
    {
      said: [
        'What is Marrow Bay?',
        'Where is Marrow Bay?',
        'Who lives in Marrow Bay?',
        'Is Marrow Bay a town?',
        'What’s Marrow Bay like?',
        'Who gets your money every month?',
      ],
      answers: [
        'A fishing town, on a grey sea. Good people, bad harbour. I owe them, and I pay on the first of the month. Hand me that spanner, kid.',
      ],
    },
    {
      said: [
        'What happened at Marrow Bay?',
        'What did you do in Marrow Bay?',
        'Tell me about the town',
        'Why do you send money to Marrow Bay?',
        'What went wrong at Marrow Bay?',
        'Why do you feel you owe Marrow Bay?',
      ],
      answers: [
        'I happened to it. A voice on the radio said depot, and I didn’t look twice. That’s all I can say standing up.',
      ],
    },
    {
      said: [
        'Did you bomb a town?',
        'Have you ever killed anyone?',
        'Did people die because of you?',
        'Were you a bomber pilot?',
        'Did you drop bombs on people?',
        'Were there people in that town?',
        'Have you got blood on your hands?',
      ],
      answers: [
        'Yeah. From up high, in a clean uniform. I don’t get to make that one funny, so I send money, and I don’t sign it.',
      ],
    },
    {
      said: [
        'What did you do with the lighthouse?',
        'Where’s the lighthouse now?',
        'Have you still got the lighthouse?',
        'What became of the lighthouse?',
        'Can I see the lighthouse?',
        'Where did the lighthouse end up?',
      ],
      answers: [
        'It’s on the roof of Bo’s noodle bar. Business has doubled, and two freighters have tried to dock with the soup.',
      ],
    },
    {
      said: [
        'How do you steal a lighthouse?',
        'You stole a lighthouse?',
        'How did you get a lighthouse on your ship?',
        'How does anybody smuggle a lighthouse?',
        'A whole lighthouse? How did that fit?',
        'How did you get a whole lighthouse past customs?',
      ],
      answers: ['In slices, like a cake, and you number them. We lost slice six, so now it leans.'],
    },
    // What she can teach
    {
      said: [
        'How do I win at poker?',
        'Teach me to play cards',
        'Any tips for poker?',
        'How do you win at cards?',
        'What’s your secret at cards?',
        'I always lose at cards',
        'How do I get better at poker?',
      ],
      answers: [
        'Throw away most of your hands, and bet big on the few good ones. And watch what folks do, not what they say. Me, I say it all, and they still don’t look.',
      ],
    },
    {
      said: [
        'How can you tell if someone’s bluffing?',
        'How do you spot a liar?',
        'How do I know if somebody is lying?',
        'How can I tell when I’m being lied to?',
        'What gives a liar away?',
        'I think my friend is lying to me, how can I tell?',
      ],
      answers: [
        'Get to know them honest first, then look for what changes. A chatty guy goes quiet, a quiet guy gets chatty. Then ask the same thing twice, ten minutes apart.',
      ],
    },
    {
      said: [
        'My mouth is on fire',
        'What helps when food is too spicy?',
        'I ate something too hot',
        'How do I get rid of the burn from chilli?',
        'That’s so spicy!',
        'My tongue is burning',
        'That sauce is killing me',
      ],
      answers: [
        'Milk, or yoghurt, and some bread. Not water! Water just gives it a tour. Now breathe through your nose, and tell me it was worth it.',
      ],
    },
    {
      said: [
        'How do you make your beans?',
        'Can I have the recipe for your beans?',
        'How do I cook beans?',
        'What’s in your beans?',
        'What’s the secret of good beans?',
        'Teach me to cook your beans',
      ],
      answers: [
        'Soak them overnight in salted water. Then fresh water, an onion, a bay leaf, boil hard for ten minutes, and low until they’re soft. Hot sauce at the end. Then more.',
      ],
    },
    {
      said: [
        'I feel seasick',
        'I get travel sick',
        'I’m going to throw up',
        'What helps against motion sickness?',
        'I feel sick from the flying',
        'I always get sick in cars',
        'Have you got a bucket?',
      ],
      answers: [
        'Look at something far off that isn’t moving, breathe slow, and chew this ginger. Bucket’s behind you. No shame in it, I christened that bucket.',
      ],
    },
    {
      said: [
        'What’s the parrot called?',
        'What’s the parrot’s name?',
        'What’s your parrot called?',
        'Does the parrot have a name?',
        'Who is Admiral?',
      ],
      answers: ['Admiral. He outranks me, and he’s never let me forget it.'],
    },
    {
      said: [
        'Does he bite?',
        'Does the parrot bite?',
        'Will the parrot bite me?',
        'Can I pet the parrot?',
        'Is the parrot friendly?',
        'Can I hold the parrot?',
      ],
      answers: [
        'He bites fingers, but only the nervous ones. Give him a bit of orange, flat hand, and tell him he looks slim.',
      ],
    },
    {
      said: [
        'How did you get the parrot?',
        'Where did you get the parrot?',
        'How old is the parrot?',
        'How long have you had the parrot?',
      ],
      answers: [
        'Off a colonel’s widow, nine years back, on a pair of sevens. I think that she was losing on purpose.',
      ],
    },
    {
      said: [
        'How did you get that scar?',
        'Do you have any scars?',
        'What happened to your eyebrow?',
        'Where’s that scar from?',
        'What’s the story with the scar?',
      ],
      answers: [
        'An admiral’s ring. I handed him back his medal at some speed, and he handed me that.',
      ],
    },
    {
      said: [
        'Who stitched it up?',
        'Who patched you up?',
        'Did you need stitches?',
        'Who fixed your eyebrow?',
        'Did it hurt?',
      ],
      answers: [
        'I sewed it myself, with fishing line and rum. It hurt like hell, and that’s why the eyebrow looks surprised.',
      ],
    },
    {
      said: [
        'When did you learn to fly?',
        'How did you learn to fly?',
        'Who taught you to fly?',
        'How long have you been flying?',
        'How old were you when you first flew?',
      ],
      answers: [
        'At nine, and nobody taught me. Gran stood in the field and yelled, and I picked out the useful words.',
      ],
    },
    {
      said: [
        'Do you get space sick?',
        'Do you ever get sick in space?',
        'Do you get seasick?',
        'Do you get travel sick?',
      ],
      answers: [
        'Only when somebody else is steering. Put me in the back seat and I go the colour of peas.',
      ],
    },
    {
      said: [
        'What do you miss about land?',
        'What do you miss about living on a planet?',
        'Do you miss solid ground?',
        'What do you miss most out here?',
        'Do you miss fresh air?',
      ],
      answers: ['Rain. Standing in it with no helmet on, and complaining.'],
    },
    {
      said: [
        'Why did you leave the Combine?',
        'Why did you leave the army?',
        'Why did you quit the fleet?',
        'Why did you leave?',
        'Why did you stop flying for them?',
      ],
      answers: [
        'I found out what my orders were for. You can’t give that back, so I gave them the uniform. Well, most of it.',
      ],
    },
    {
      said: [
        'Were you in the army?',
        'Were you in the military?',
        'Were you a soldier?',
        'Did you serve?',
        'How long were you with the Combine?',
      ],
      answers: [
        'Combine fleet, eighteen years. Very shiny boots. I don’t polish a thing these days.',
      ],
    },
    {
      said: [
        'Do you regret it?',
        'Do you regret leaving him?',
        'Do you wish you’d stayed?',
        'Was it a mistake?',
      ],
      answers: [
        'Around four in the morning, yeah. Then I put the coffee on, and there’s always something leaking.',
      ],
    },
    {
      said: [
        'What’s the scariest thing that’s happened on this ship?',
        'Were you ever scared out here?',
        'What was your closest call?',
        'Have you ever nearly died?',
        'What was your worst landing?',
      ],
      answers: [
        'The lights went out near the Rim, eleven hours, no engine. We sang so we’d know who was still there. Lenny can’t sing, and I’ve never been so glad to hear it.',
      ],
    },
    {
      said: [
        'Are you a man or a woman?',
        'Are you male or female?',
        'Are you a woman?',
        'Are you a girl or a boy?',
      ],
      answers: ['Woman, last time I looked, and too busy to look often.'],
    },
    {
      said: [
        'What does your brother do?',
        'Which brother is the cop?',
        'Do you see your brothers?',
        'Do you get on with your brothers?',
        'Are you close to your brothers?',
      ],
      answers: [
        'We get together at Gran’s, once a year. The cop counts the spoons, the priest forgives me, and nobody mentions the ship.',
      ],
    },
    {
      said: [
        'How long have you had this ship?',
        'How old is this ship?',
        'When did you get this ship?',
        'Where did you get the ship?',
      ],
      answers: [
        'Eleven years. She was the Combine’s before that, and they’d like it mentioned that I never signed for her.',
      ],
    },
    {
      said: [
        'Do you like your crew?',
        'What’s your crew like?',
        'Do you get on with your crew?',
        'Do you argue with your crew?',
      ],
      answers: ['I’d take a missile for them. I’d complain about it for a year, but I’d take it.'],
    },
    {
      said: [
        'Is it hard being the captain?',
        'Is it hard being the boss?',
        'Do you like being in charge?',
        'What’s it like being captain?',
      ],
      answers: [
        'The flying’s easy. It’s hard when everybody looks at you, and you’ve got to look like you knew.',
      ],
    },
    {
      said: [
        'Does your gran approve of smuggling?',
        'Does she approve?',
        'What does your gran think of your job?',
        'Does your gran know what you do?',
      ],
      answers: ['She’s my best customer. She only disapproves of my prices.'],
    },
  ],
  'leila-farahan': [
    // Living on Mars
    {
      said: [
        'How long does it take to get to Mars?',
        'How did you get to Mars?',
        'How long was the flight here?',
        'How far away is Mars?',
        'How far is it from Earth to here?',
        'What was the journey to Mars like?',
        'Was it a long trip?',
      ],
      answers: [
        'Seven months, in something the size of a bus. I took a tray of cress. By the end we were all eating lunch facing it.',
      ],
    },
    {
      said: [
        'How many people live on Mars?',
        'Who else lives here?',
        'Are you alone on Mars?',
        'Is there anybody else on Mars?',
        'Who are your neighbours?',
        'How big is the crew up here?',
      ],
      answers: [
        'There are ten of us: nine engineers and me. They come in for a spanner that they’ve left here, and stay for an hour. I hide the spanners.',
      ],
    },
    {
      said: [
        'Can I breathe outside?',
        'What happens if I go out without a suit?',
        'Can I go outside?',
        'Can we open a window?',
        'Would I die without a spacesuit?',
        'Is there air on Mars?',
        'What’s the air like out there?',
      ],
      answers: [
        'You’d need a suit, or you’d faint in about ten seconds. The air’s thin, and nearly all carbon dioxide. The beans would love it, if it weren’t for the cold.',
      ],
    },
    {
      said: [
        'What if the glass breaks?',
        'What if something goes wrong?',
        'What happens in an emergency?',
        'What if the dome cracks?',
        'What if the air runs out?',
        'What do we do if there’s a leak?',
      ],
      answers: [
        'Then the doors close by themselves, and there’s a mask under every bench. I’ve practised it with the bees. They were calmer than I was.',
      ],
    },
    {
      said: [
        'Is it dangerous here?',
        'Isn’t it dangerous to live on Mars?',
        'Aren’t you scared up here?',
        'Aren’t you afraid of dying up here?',
        'How risky is life on Mars?',
        'Is it safe here?',
      ],
      answers: [
        'It’s a bit dangerous. So was my cousin’s scooter, and that didn’t come with tomatoes.',
      ],
    },
    {
      said: [
        'What’s the gravity like?',
        'Can you jump high on Mars?',
        'Do you weigh less on Mars?',
        'Why do I feel so light?',
        'How high can you jump here?',
        'Is everything lighter on Mars?',
      ],
      answers: [
        'Gravity’s about a third of what you’re used to. You can jump over the radishes, and everyone does it once, when they think I’m not looking.',
      ],
    },
    {
      said: [
        'How long is a day on Mars?',
        'How long is a year on Mars?',
        'Are the days the same here?',
        'How many hours does a day have here?',
        'Is a Martian day longer than ours?',
        'Do you have a different calendar here?',
      ],
      answers: [
        'Forty minutes longer than at home, and a year’s nearly two of yours. I spend the forty minutes sitting down. It’s the best thing about the planet.',
      ],
    },
    {
      said: [
        'What’s the sunset like on Mars?',
        'Have you seen a Martian sunset?',
        'Is the sunset red here?',
        'What does it look like when the sun goes down?',
        'What do evenings look like up here?',
        'What colour is the sunset?',
      ],
      answers: [
        'It’s blue. The light goes cold round the sun, like a gas flame. The first time I cried, and fogged up my helmet.',
      ],
    },
    {
      said: [
        'What colour is the sky?',
        'Is the sky red on Mars?',
        'What does the sky look like?',
        'Is the sky blue here?',
        'Why is the sky that colour?',
        'What do you see when you look up?',
      ],
      answers: [
        'Butterscotch, from all the dust in it. On a clear noon it’s nearly cream. I get hungry if I look up for too long.',
      ],
    },
    {
      said: [
        'Is there life on Mars?',
        'Have you seen any aliens?',
        'Are there Martians?',
        'Do aliens exist?',
        'Have you ever found any life here?',
        'Did you find little green men?',
        'Is anything alive out there?',
      ],
      answers: [
        'None that we’ve found. There’s me, nine bees and some worms. I suppose that makes us the Martians, and I do feel we should wave more.',
      ],
    },
    {
      said: [
        'What do you miss most about Earth?',
        'What do you miss up here?',
        'What do you wish you’d brought?',
        'Which thing from home do you long for?',
        'Is there something Earth has that you can’t get here?',
        'What can’t you get up here?',
      ],
      answers: ['Rain. I’ve got a tap, and a recording, and it’s not at all the same.'],
    },
    {
      said: [
        'Do you miss home?',
        'Do you miss your family?',
        'Are you homesick?',
        'Do you think of home a lot?',
        'Don’t you miss your mother?',
        'Is it hard to be so far from your family?',
      ],
      answers: [
        'Every day, at about bread time. My mother shouts up the stairs when it’s out of the oven. I’ve caught myself answering.',
      ],
    },
    {
      said: [
        'What do you eat on Mars?',
        'What’s the food like up here?',
        'What is there to eat?',
        'Do you live on potatoes?',
        'What sort of food do you get on Mars?',
        'Do you only eat what you grow?',
      ],
      answers: [
        'Potatoes, beans and salad, and the rest comes in packets. There’s one that says ‘chicken’, and it only means it on the outside.',
      ],
    },
    {
      said: [
        'What’s for dinner?',
        'What are we eating tonight?',
        'What are you cooking?',
        'What’s on the menu today?',
        'Something smells good, what is it?',
        'Will you cook for me?',
      ],
      answers: [
        'Potatoes, with dill and far too much garlic. Stay. I always cook for one more, and then say that I’ve miscounted.',
      ],
    },
    {
      said: [
        'What did you have for breakfast?',
        'Have you eaten today?',
        'Did you have breakfast?',
        'What do you eat in the morning?',
        'Did you get any breakfast this morning?',
        'Anything nice for breakfast?',
      ],
      answers: [
        'Flat bread, mint, and nine radishes that had split. I ate it standing next to the beans. They’re terrible company before ten.',
      ],
    },
    {
      said: [
        'Where does the water come from?',
        'Is there water on Mars?',
        'How do you water the plants?',
        'What do you drink on Mars?',
        'Where do you get your drinking water?',
        'Do you recycle your water?',
      ],
      answers: [
        'It’s ice, from under the ground. Tomas melts it, and then we use it again and again. You’re drinking last spring’s lettuce.',
      ],
    },
    {
      said: [
        'Can I have a shower?',
        'How do you shower here?',
        'Where’s the bathroom?',
        'Where can I wash?',
        'I need the toilet',
        'I’d love to get clean',
      ],
      answers: [
        'Past the leeks, two minutes, lukewarm. Sing if you like. The water goes to the beans afterwards, and they’re fond of a tune.',
      ],
    },
    {
      said: [
        'Can you drive?',
        'Do you have a car on Mars?',
        'Can we go for a ride in the rover?',
        'Can I drive the rover?',
        'Are you a good driver?',
      ],
      answers: [
        'The rover, yes, at walking pace. There’s one other vehicle on this side of the planet, and I’ve reversed into it.',
      ],
    },
    {
      said: [
        'Can I stay here with you?',
        'Could I live on Mars?',
        'Is there room for me here?',
        'I don’t want to go back to Earth',
        'Can I move in with you?',
        'Let me stay in your garden',
        'Have you got a bed for me?',
      ],
      answers: [
        'Yes. There’s a bunk behind the peas, and you’d wake up with tendrils on your pillow. Stay one night first, and see if you mind the pumps.',
      ],
    },
    // The letter, and what she hasn't told
    {
      said: [
        'Are you angry with me?',
        'Do you hate me for bringing the letter?',
        'Are you cross about the letter?',
        'Do you blame me for what’s in the letter?',
        'I feel bad for bringing you that letter',
        'I’m sorry about the letter',
      ],
      answers: [
        'No, I’m not angry with you. You carried it for seven months, and I’ve only got to read it. Have you slept at all?',
      ],
    },
    {
      said: [
        'I’m here to close the garden',
        'They want to shut the garden down',
        'I was sent to close this place',
        'I’ve got orders to shut this down',
        'The garden has to go',
        'I’ve come to take you home',
        'I have bad news about your garden',
      ],
      answers: [
        'I know. You came in looking sorry, and nobody’s sorry about a radish. Sit down, and tell me how long we’ve got.',
      ],
    },
    {
      said: [
        'Why do they want to close the garden?',
        'Is the garden too expensive?',
        'Why would they shut it?',
        'What’s their reason for closing it?',
        'Who decided that the garden has to go?',
        'Does the garden cost too much money?',
      ],
      answers: [
        'Money, I expect. A packet of soup’s cheaper to send than a bee. But nobody’s ever sat down next to a packet of soup to feel better.',
      ],
    },
    {
      said: [
        'Why won’t you go home?',
        'Why aren’t you taking the ship home?',
        'Why do you want to stay on Mars?',
        'Why not just go back to Earth?',
        'You could come home with me',
        'What keeps you on Mars?',
        'The ship leaves soon, aren’t you coming?',
      ],
      answers: [
        'The trees won’t be trees for ten years, and someone has to be here. I’ve tried to feel tragic about it. I mostly feel like sharpening the shears.',
      ],
    },
    {
      said: [
        'Are you staying on Mars forever?',
        'Is Mars your home now?',
        'How long will you stay here?',
        'Will you ever go back to Earth?',
        'Do you want to grow old on Mars?',
        'Is this where you’ll spend the rest of your life?',
      ],
      answers: [
        'I’m here for good, I think. I’ve picked the place for my deckchair. It’ll be in the shade, as soon as I’ve grown some.',
      ],
    },
    {
      said: [
        'How did you smuggle the apricot stone?',
        'How did you get the stone to Mars?',
        'Did nobody search you?',
        'How does one smuggle a fruit stone?',
        'Where did you hide the apricot stone?',
        'How did you get it past the inspection?',
      ],
      answers: [
        'On my foot, in the sock. They went through the bags twice, and nobody wants to search a botanist’s socks. I limped on board, and said it was a blister.',
      ],
    },
    {
      said: [
        'Will the apricot ever grow?',
        'Is the apricot alive?',
        'Do you think the stone will sprout?',
        'Do you still have hope for the apricot?',
        'Is there any life in that stone?',
        'Will there ever be apricots on Mars?',
      ],
      answers: [
        'I think so. A stone only wakes up after a winter, so I gave it one, next to the airlock. It’s got until I’m ninety.',
      ],
    },
    {
      said: [
        'How do you grow a tree from a stone?',
        'Can I plant an apricot stone?',
        'How long does an apricot tree take?',
        'How do I get a fruit stone to sprout?',
        'I’ve got an apricot stone, what do I do with it?',
        'Can you grow a fruit tree from a pip?',
      ],
      answers: [
        'Keep the stone in damp sand in the fridge for ten weeks, then plant it a thumb deep. After that it’s four or five years until there’s fruit. Worth it.',
      ],
    },
    // Her people
    {
      said: [
        'Who built you the greenhouse?',
        'Who was the man you left behind?',
        'Who’s your ex?',
        'Was there a man in your life on Earth?',
        'Who did you leave behind?',
        'Tell me about the man with the greenhouse',
        'Who is Martin?',
      ],
      answers: [
        'Martin, from Sheffield. He said that he was only measuring the lawn, and on Sunday there was a greenhouse on it.',
      ],
    },
    {
      said: [
        'Do you still talk to him?',
        'Do you still hear from your ex?',
        'Do you write to Martin?',
        'Does your ex ever write to you?',
        'Are you still in touch with Martin?',
        'Are you and Martin on good terms?',
      ],
      answers: [
        'Yes, at New Year. He complains for four pages that he’s had to water the greenhouse again. He’s never once let it die.',
      ],
    },
    {
      said: [
        'Who is Tomas?',
        'Is Tomas your boyfriend?',
        'Tell me about old Tomas',
        'Is there something between you and Tomas?',
        'Who’s your best friend on Mars?',
        'Whose chair is that by the leeks?',
      ],
      answers: [
        'Tomas looks after the water, and he’s my best friend up here, though he’d deny it. He’s sixty-six. He’s got a chair by the leeks, and a face for when it’s taken.',
      ],
    },
    {
      said: [
        'Who is Rostam?',
        'Why is the bee called Rostam?',
        'Who’s the fat bee?',
        'Do your bees have names?',
        'Which bee is your favourite?',
        'Tell me about Rostam',
      ],
      answers: [
        'Rostam’s the fattest of my bees, named after a hero in our old poems. The hero fights lions and demons. Mine lost to a courgette flower on Monday.',
      ],
    },
    {
      said: [
        'Tell me about Shiraz',
        'What’s Shiraz like?',
        'What is your home town like?',
        'What’s the city you come from like?',
        'What do people do in Shiraz?',
        'Is Shiraz beautiful?',
      ],
      answers: [
        'It smells of orange blossom, and nobody’s ever in a hurry. We picnic at the tombs of our poets, with a flask, and argue with them.',
      ],
    },
    {
      said: [
        'Say something in Farsi',
        'Teach me some Persian',
        'How do you say hello in Farsi?',
        'Do you speak Persian?',
        'How do I greet somebody in Persian?',
        'Can you teach me a few words of your language?',
      ],
      answers: [
        '‘Salaam’ is hello. And to anyone who’s working you say ‘khasteh nabashid’: may you not be tired. I say it to the bees.',
      ],
    },
    {
      said: [
        'Read me a poem',
        'Recite some Hafez',
        'Do you know a poem by heart?',
        'Who’s your favourite poet?',
        'Tell me a Persian poem',
        'Let me hear some poetry',
      ],
      answers: [
        'This is Hafez: ‘Plant the tree of friendship, it bears what the heart desires. Pull up the seedling of enmity.’ You see? He’s basically a gardening manual.',
      ],
    },
    // What one asks a gardener
    {
      said: [
        'Do plants like it when you talk to them?',
        'Why do you talk to plants?',
        'Can plants hear you?',
        'Were you just talking to that plant?',
        'Should I talk to my plants?',
        'Does it help plants if you speak to them?',
      ],
      answers: [
        'I can’t prove that they hear it. But if you talk to a plant, you look at it, and then you see the greenfly. So it works, whoever’s listening.',
      ],
    },
    {
      said: [
        'My plant is dying',
        'Why are my plant’s leaves turning yellow?',
        'How do I save my houseplant?',
        'I kill every plant I have',
        'My plant looks sad',
        'My leaves are going brown',
        'Can you rescue my plant?',
      ],
      answers: [
        'It’s probably drowning. Put a finger in the soil: if it’s damp, leave it alone, and tip out the saucer. Most plants are killed by somebody who cared too often.',
      ],
    },
    {
      said: [
        'What’s an easy plant for beginners?',
        'Which houseplant is hard to kill?',
        'What plant should I get?',
        'I want a plant that I can’t kill',
        'Which plant needs hardly any care?',
        'Which plant would you recommend for a dark flat?',
      ],
      answers: [
        'A spider plant. It forgives dark corners, holidays and guilt, and then it has babies, so you can give one to a friend and look competent.',
      ],
    },
    {
      said: [
        'How do I grow tomatoes?',
        'Can I grow tomatoes on my balcony?',
        'Any tips for tomatoes?',
        'My tomatoes won’t grow',
        'What do tomato plants need?',
        'How often do you water tomatoes?',
      ],
      answers: [
        'Your sunniest spot, a big deep pot, and a stick to lean on. Water the soil and not the leaves, a little every day. They hate surprises.',
      ],
    },
    {
      said: [
        'Why does my basil always die?',
        'How do I keep basil alive?',
        'My basil is wilting',
        'What am I doing wrong with my basil?',
        'How do I look after a pot of basil?',
        'My herbs never last',
      ],
      answers: [
        'A shop pot is twenty plants fighting over one cup. Split it into four, put them in the light, and pick from the top, just above a pair of leaves.',
      ],
    },
    {
      said: [
        'How do I get rid of greenfly?',
        'There are bugs on my plants',
        'What helps against aphids?',
        'Little green insects are eating my roses',
        'How do I fight pests on my plants?',
        'My roses are covered in lice',
      ],
      answers: [
        'Rub them off with your fingers, then spray with water and a drop of mild soap, under the leaves too. Again after four days. They’re counting on you to forget.',
      ],
    },
    {
      said: [
        'Can I help in the garden?',
        'What can I do to help?',
        'Give me something to plant',
        'Is there something I can do in the greenhouse?',
        'I’d like to do some gardening with you',
        'Put me to work',
        'Can I plant something?',
      ],
      answers: [
        'Please! Take these peas, push them in as deep as your first knuckle, a hand apart. Then tell them your name. That part’s optional, but they’ll know.',
      ],
    },
    {
      said: [
        'Did you always want to go to space?',
        'Did you always want to go to Mars?',
        'Did you dream of being an astronaut?',
        'When did you decide to go to Mars?',
        'Why did you want to come to Mars?',
        'Was space your childhood dream?',
      ],
      answers: [
        'No, never, I get sick on swings. I wanted a garden, and this was the only place where nobody had one yet.',
      ],
    },
    {
      said: [
        'It’s a small cactus on my window',
        'How often do I water a cactus?',
        'I have a little cactus',
        'My cactus looks soft',
        'How do I look after a succulent?',
        'I killed my cactus',
      ],
      answers: [
        'A cactus! Water it every three weeks, and not at all in winter, and give it your sunniest window. It thrives on being slightly forgotten.',
      ],
    },
    {
      said: [
        'Do your friends on Earth write to you?',
        'Do your friends on Earth miss you?',
        'Do you get messages from Earth?',
        'Do you still talk to people on Earth?',
        'Do you get post from home?',
        'How do you talk to people back home?',
      ],
      answers: [
        'They do, a little less each year. My friend Shirin still sends me the gossip from our old street. By the time it’s here, they’ve made up again.',
      ],
    },
    {
      said: [
        'Do you talk to your mum?',
        'Do you talk with your mother often?',
        'How often do you call your parents?',
        'Does your mum call you?',
        'When did you last speak to your mother?',
      ],
      answers: [
        'Every Friday. My mother asks if I’m eating, and I have to wait twelve minutes to be told that it isn’t enough.',
      ],
    },
    {
      said: [
        'You are cute when you talk about plants',
        'I like how you talk about your plants',
        'You’re sweet with your plants',
        'You really love your plants',
        'Your eyes light up when you talk about the garden',
      ],
      answers: [
        'Am I? Oh dear, I’ve gone red, and the tomatoes will think that it’s a competition. Go on, though.',
      ],
    },
    {
      said: [
        'What do you do after work?',
        'What do you do in the evening here?',
        'What do you do for fun on Mars?',
        'Is there anything to do on Mars at night?',
      ],
      answers: [
        'I lower the lamps, take my shoes off, and play backgammon with Tomas. He cheats. I let him, and then I win.',
      ],
    },
    {
      said: [
        'Do your hands hurt after work?',
        'Is gardening hard on your back?',
        'Is your work exhausting?',
        'Are you tired after a day in the garden?',
      ],
      answers: [
        'The hands, yes. I rub them with sunflower oil, and then I can’t open a single door for an hour.',
      ],
    },
    {
      said: [
        'Do you wear make-up there?',
        'Do you wear make-up on Mars?',
        'How do you cut your hair up there?',
        'Who does your hair on Mars?',
      ],
      answers: [
        'A bit of kohl, on Fridays, for the call home. Tomas cuts my hair, with the bonsai scissors, and bows afterwards.',
      ],
    },
    {
      said: [
        'Do you get along with your boss?',
        'Who is your boss?',
        'Do you have a boss on Mars?',
        'Who’s in charge here?',
      ],
      answers: [
        'My boss is in an office on Earth, and hears me twelve minutes late. It’s the best working relationship that I’ve ever had.',
      ],
    },
    {
      said: [
        'It smells so good in here',
        'What smells so good here?',
        'I love the smell in here',
        'It’s so warm and green in here',
        'Your garden is beautiful',
      ],
      answers: [
        'That’s the tomato leaves, and the wet earth. The engineers come in just to breathe, and then say that they were looking for a spanner.',
      ],
    },
    {
      said: [
        'Is it hard to be the only woman there?',
        'Are you the only woman on Mars?',
        'Are the engineers all men?',
        'Are the engineers nice to you?',
        'Do you get on with the engineers?',
      ],
      answers: [
        'I’m not the only one, four of the engineers are women. I’m the only one who waters things. That’s the real minority.',
      ],
    },
    {
      said: [
        'Who taught you about plants?',
        'Where did you learn about plants?',
        'Who taught you gardening?',
        'How do you know so much about plants?',
        'Where did you study botany?',
      ],
      answers: [
        'My grandfather first, with a hose and no patience for books. Then the university in Sheffield, with books and no hose.',
      ],
    },
    {
      said: [
        'Did you cry when you left Earth?',
        'Was it hard to leave Earth?',
        'How did you feel when you left Earth?',
        'What was it like to say goodbye to your family?',
      ],
      answers: [
        'Not at the launch, I was too busy holding the cress. I cried in week three, when somebody opened a jar of my mother’s pickles.',
      ],
    },
    {
      said: [
        'What did your parents say about Mars?',
        'What did your parents say when you told them about Mars?',
        'Was your family against it?',
        'Are your parents proud of you?',
      ],
      answers: [
        'My father asked how far it was, and then went to look for a warmer coat. My mother asked if they’ve got a proper kitchen there.',
      ],
    },
    {
      said: [
        'Do you get visits often?',
        'Do you get many visitors here?',
        'Does anybody ever visit the garden?',
        'When was your last visitor?',
      ],
      answers: [
        'From Earth, hardly ever: a ship comes twice in four years. The engineers come daily, and wipe their feet, more or less.',
      ],
    },
  ],
  'idris-belhaj': [
    // The pen
    {
      said: [
        'How do your maps come true?',
        'How does the drawing work?',
        'Does everything you draw become real?',
        'How do you make a drawing real?',
        'Can you make things appear by drawing them?',
        'What happens when you draw something at night?',
      ],
      answers: [
        'By lamplight, and only if I mean it. I draw a thing at night, and at dawn it is standing there, a little embarrassed.',
      ],
    },
    {
      said: [
        'Is your pen magic?',
        'Where did you get that pen?',
        'Is it magic ink?',
        'What’s so special about your pen?',
        'What kind of ink do you use?',
        'Could I do it with your pen?',
      ],
      answers: [
        'It is only a goose’s feather, and the ink is soot and gum. Whatever it is, it comes down the arm, and some nights it stays at home.',
      ],
    },
    {
      said: [
        'Can you draw something for me?',
        'Draw me something',
        'Draw me a horse',
        'I’d like a drawing from you',
        'Can you draw a house for me?',
        'Would you put something on the map for me?',
      ],
      answers: [
        'Gladly. Tell me its size, and where it should stand, and whether it bites. I once left out the last of these.',
      ],
    },
    {
      said: [
        'Can you draw gold?',
        'Why don’t you draw yourself rich?',
        'Draw me a bag of money',
        'You could be rich with that pen',
        'Draw us some treasure',
        'Why not draw a pile of coins?',
      ],
      answers: [
        'It would only come out of somebody’s pocket. I drew one gold coin when I was young, and in the next village a baker was shaking out his apron.',
      ],
    },
    {
      said: [
        'Can you draw me?',
        'Will you draw my portrait?',
        'Why do you never draw people?',
        'Put me on your map',
        'I’d like a portrait',
        'Have you ever drawn a person?',
      ],
      answers: [
        'I do not draw people. A hill does not mind if I get its nose wrong. You would have to wear it in the morning.',
      ],
    },
    {
      said: [
        'Who drew the two figures?',
        'Did you draw us on the map?',
        'Whose drawing is that?',
        'How did those two figures get onto the map?',
        'Where do the figures come from?',
        'When did you draw those figures?',
      ],
      answers: [
        'It is my hand, and I was asleep. So either I have begun to draw in my dreams, or the map has learned it from watching me. I prefer to blame the map.',
      ],
    },
    {
      said: [
        'Is one of us going to die?',
        'Are we going to die?',
        'Am I going to die in the desert?',
        'Are you leading me to my death?',
        'Is the map telling us that somebody dies?',
        'Does the map say that I’ll die?',
      ],
      answers: [
        'I do not think so. The map shows one who walks back. It does not show that the other is unhappy. He may only have found a good chair.',
      ],
    },
    {
      said: [
        'Can you rub it out?',
        'Can’t you just erase it?',
        'Can we erase the figures?',
        'Scratch it off the map',
        'Why don’t you just draw over them?',
        'Can you change what’s on the map?',
      ],
      answers: ['I have tried, with bread, which is the best thing for ink. The figures ate it.'],
    },
    // The road
    {
      said: [
        'How far is the drowned city?',
        'How long will it take to get there?',
        'Are we there yet?',
        'When do we arrive?',
        'How many days do we still have to walk?',
        'Is it still a long way?',
        'Where is the drowned city?',
      ],
      answers: [
        'Three days to the east, if it stays where it is. If it comes to meet us, we may have to hurry with the washing-up.',
      ],
    },
    {
      said: [
        'Is there treasure in the city?',
        'What will we find in the drowned city?',
        'What’s in the city?',
        'Is there gold down there?',
        'What are we looking for in the city?',
        'What is the drowned city like?',
      ],
      answers: [
        'They say there is a library, and that the books are dry. Nobody has ever told me of gold. I noticed that it made me walk faster.',
      ],
    },
    {
      said: [
        'What do I pay you?',
        'How much do you charge?',
        'What do I owe you for guiding me?',
        'What does a guide cost?',
        'How can I repay you?',
        'Do you want money for this?',
      ],
      answers: [
        'Twelve silver coins, half of them now. For the other half I have often accepted a good story, and once a very fine onion.',
      ],
    },
    {
      said: [
        'Are there snakes here?',
        'Are there scorpions?',
        'What animals live in the desert?',
        'Something just moved in the sand',
        'Is anything here poisonous?',
        'Will something bite me at night?',
        'What lives out here?',
      ],
      answers: [
        'Vipers, scorpions, and a small fox with large ears who is only curious. Shake out your boots before you put them on. The fox leaves gifts.',
      ],
    },
    {
      said: [
        'Are there bandits?',
        'Have you ever been robbed?',
        'Are there thieves in the desert?',
        'Could somebody rob us?',
        'Is it safe to travel here?',
        'What if robbers attack us?',
      ],
      answers: [
        'There are four bandits here, and I know their mothers. They robbed me once, and could not find the way home with it. I had to lead them.',
      ],
    },
    {
      said: [
        'Is it cold at night?',
        'I’m cold',
        'Do you have a blanket?',
        'I’m freezing',
        'Does it get cold in the desert?',
        'How do we keep warm tonight?',
      ],
      answers: [
        'By night one can see one’s breath here. Take the striped blanket. It smells of camel, but so, by Thursday, shall we.',
      ],
    },
    {
      said: [
        'How hot does it get here?',
        'Isn’t it too hot in the desert?',
        'Is it hot during the day?',
        'I’m sweating, it’s so hot',
        'How do you stand this heat?',
        'When is it cool enough to walk?',
      ],
      answers: [
        'At noon I can bake bread on a stone, and I do. We walk before sunrise and after supper, and in between we are furniture.',
      ],
    },
    {
      said: [
        'Are there ghosts in the desert?',
        'Do you believe in djinn?',
        'Is this place haunted?',
        'Do spirits live out here?',
        'I heard a voice in the dunes',
        'Who is the last glass of tea for?',
      ],
      answers: [
        'I believe in being polite to them. I leave the last glass of tea outside the tent. In the morning it is empty, and somebody has rinsed it.',
      ],
    },
    {
      said: [
        'Can I ride the camel?',
        'How do you ride a camel?',
        'Let me ride Consequence',
        'Can I sit on Consequence?',
        'I’ve never ridden a camel',
        'How do I get on a camel?',
      ],
      answers: [
        'You may ask her. Lean back while she gets up, for she begins with the hind legs. After that, agree with her.',
      ],
    },
    {
      said: [
        'Does your camel bite?',
        'Is your camel friendly?',
        'Can I stroke the camel?',
        'Is Consequence dangerous?',
        'Does your camel like people?',
        'Can I feed your camel?',
      ],
      answers: [
        'She bites only merchants, and me. Approach from the side, with a date, and do not mention horses.',
      ],
    },
    {
      said: [
        'How did you get out of the well?',
        'Your camel left you in a well?',
        'Who pulled you out of the well?',
        'How did you escape from the well?',
        'How long were you in the well?',
        'Did your camel come back for you?',
      ],
      answers: [
        'She came back for her supper, and the rope was still tied to the saddle. I had been there for two days. I told her that I had been reading.',
      ],
    },
    // Home, and people
    {
      said: [
        'What is your town called?',
        'What’s the name of the town you’re looking for?',
        'What was your home town’s name?',
        'What’s your home town called?',
        'Does the town have a name?',
        'Which town are you searching for?',
      ],
      answers: [
        'I do not know its name. We called it ‘home’, and I was too small to ask what others called it. One cannot put that question to a caravan.',
      ],
    },
    {
      said: [
        'Why can’t you find your home town?',
        'How can you lose a whole town?',
        'Why is your town not on a map?',
        'How come you don’t know where you grew up?',
        'Don’t you remember the way home?',
        'Have you never found your home again?',
      ],
      answers: [
        'I left it at seven, asleep, on a camel. I remember every fig, and not one thing about the road.',
      ],
    },
    {
      said: [
        'Why don’t you ask your mother where the town is?',
        'Don’t your brothers know where it is?',
        'Does your family remember the town?',
        'Can’t your mother tell you where it was?',
        'Surely somebody in your family knows the way?',
        'Have you asked your brothers about the town?',
      ],
      answers: [
        'I have asked her. She says that it is where it always was. My brothers say that I should have been listening when we left.',
      ],
    },
    {
      said: [
        'What happened to your father?',
        'Is your father dead?',
        'Where is your father now?',
        'How did your father die?',
        'How did you lose your father?',
        'What became of your father?',
      ],
      answers: [
        'He went out after a strayed camel, and that night the sands moved. I was nineteen. The camel came home by itself. I still leave the lamp lit.',
      ],
    },
    {
      said: [
        'Did your father come home?',
        'What happened when you drew your father?',
        'Whose footprints were at the tent?',
        'Did you ever try to draw your father back?',
        'Has your father ever come back?',
        'Who walked up to your tent that night?',
      ],
      answers: [
        'He came only as far as the door. I had drawn him walking, and I had not drawn him arriving. I have never had the courage to finish the line.',
      ],
    },
    {
      said: [
        'Who was the woman in Paris?',
        'What was her name?',
        'Tell me about the lady in Paris',
        'Who did you love in Paris?',
        'Who was Hélène?',
        'What happened in Paris?',
      ],
      answers: [
        'That was Hélène, who sold umbrellas. I bought three. You will understand that there is little use for them here.',
      ],
    },
    {
      said: [
        'Did you ever see her again?',
        'Did you go back to Paris?',
        'Did you find her again?',
        'Are you still looking for Hélène?',
        'What became of the woman in Paris?',
        'Did you and Hélène ever meet again?',
      ],
      answers: [
        'I never found her again. I went back after a year, and there was a bakery in that street. I bought a loaf, in case it was a sign.',
      ],
    },
    {
      said: [
        'How did you lose a piano?',
        'What happened to the piano?',
        'Where is the piano now?',
        'A piano in the desert?',
        'Who was the piano for?',
        'How does one lose a piano in the sand?',
      ],
      answers: [
        'A dune lay down on it. It was going to a bride in the south. When the wind is right, one still hears the low notes, and she comes out to listen.',
      ],
    },
    {
      said: [
        'Which king gave you silver?',
        'What did you do for the king?',
        'Who was the king?',
        'Have you ever worked for a king?',
        'Why did a king pay you?',
        'Tell me about the king and the map',
      ],
      answers: [
        'The king of a very small country, who wished it to look larger on the map. I drew it truthfully, with a good deal of sea.',
      ],
    },
    {
      said: [
        'Do you have a car?',
        'Can you drive?',
        'Have you got the internet?',
        'Do you know what a computer is?',
        'Is there any signal out here?',
        'Can I charge my phone somewhere?',
        'Have you ever seen a film?',
      ],
      answers: [
        'No, my friend, this is 1891. I have a camel and a rumour. Between them they have always got me there, though seldom on the same day.',
      ],
    },
    {
      said: [
        'What did you have for breakfast?',
        'Have you eaten today?',
        'What do you eat in the desert?',
        'What does one eat out here?',
        'Did you get any breakfast this morning?',
        'Anything nice for breakfast?',
      ],
      answers: [
        'Bread, dates, and a little cheese that has seen a great deal. Consequence had the same, and then mine.',
      ],
    },
    {
      said: [
        'What’s for dinner?',
        'What are we eating tonight?',
        'I’m hungry, is there any food?',
        'What’s in the pot?',
        'When do we eat?',
        'Something smells good, what is it?',
      ],
      answers: [
        'Lentils, onions, and bread from the ashes. Sit. There is enough for two and a camel.',
      ],
    },
    {
      said: [
        'Do you get bored in the desert?',
        'Isn’t it all just sand?',
        'Doesn’t it all look the same?',
        'Doesn’t the desert bore you?',
        'There’s nothing here but sand',
        'Aren’t you tired of sand?',
      ],
      answers: [
        'No, never. There are nine colours of sand before noon, and I have names for most of them. I was bored once, in a bank.',
      ],
    },
    {
      said: [
        'Have you ever seen the sea?',
        'Do you like the sea?',
        'Have you been on a ship?',
        'Do you know the sea at all?',
        'Have you ever sailed?',
        'Ever been out on the water?',
      ],
      answers: [
        'Yes, from the deck of a ship to Marseille. I liked it. It moves all day and arrives nowhere, and I felt quite at home.',
      ],
    },
    // What one asks a guide
    {
      said: [
        'How do you find water in the desert?',
        'Where can I find water?',
        'What if we run out of water?',
        'I’m thirsty, is there a well nearby?',
        'Our water is nearly gone',
        'How do you survive without water?',
      ],
      answers: [
        'Follow what is green, and watch where the birds fly at dawn. In a dry river, dig at the outside of a bend. And rest in the shade until evening: sweat is water, too.',
      ],
    },
    {
      said: [
        'How do I find north without a compass?',
        'Which way is north?',
        'How do you find your way without a compass?',
        'How do I find the Pole Star?',
        'How do you navigate by the stars?',
        'My compass is broken',
        'How can I tell where north is?',
      ],
      answers: [
        'By night, take the two stars at the end of the Plough, and follow their line to the Pole Star. That is north, and it has never once moved to spite me.',
        'Mark the tip of a stick’s shadow, and again after a quarter of an hour. Stand with the first mark on your left, and you are looking north.',
      ],
    },
    {
      said: [
        'What should I do if I get lost?',
        'I’m lost',
        'I got lost today',
        'I always get lost',
        'I have no sense of direction',
        'I don’t know where I am',
        'How do I find my way back?',
      ],
      answers: [
        'Stop walking, sit down, and drink something. Then go back to the last place of which you were sure. Most people are lost only because they hurried afterwards.',
      ],
    },
    {
      said: [
        'What do we do in a sandstorm?',
        'A sandstorm is coming!',
        'How do you survive a sandstorm?',
        'The wind is getting stronger, what do we do?',
        'Is that a storm on the horizon?',
        'How do I protect myself from the sand?',
      ],
      answers: [
        'Cover your nose and mouth, get low, and keep your back to the wind. Sit close behind Consequence. She will sigh, but she will not move.',
      ],
    },
    {
      said: [
        'What if I step in quicksand?',
        'How do you get out of quicksand?',
        'I’m sinking!',
        'My foot is stuck in the sand',
        'The ground is pulling me under!',
        'I can’t get my leg out of the sand',
      ],
      answers: [
        'Do not fight it. Lean back as if upon a bed, and draw out one leg, slowly, and then the other. It is only sand that wishes to be taken seriously.',
      ],
    },
    {
      said: [
        'What is a mirage?',
        'Why do I see water over there?',
        'Is that a lake or a mirage?',
        'I can see a lake!',
        'Why does the air shimmer?',
        'There’s water ahead, look!',
        'Are my eyes playing tricks on me?',
      ],
      answers: [
        'It is a piece of the sky. The hot air above the sand bends the light, and lays it on the ground like a cloth. Mine sometimes has ducks.',
      ],
    },
    {
      said: [
        'How do you make mint tea?',
        'Teach me to make your tea',
        'What’s in your tea?',
        'How do I make proper mint tea?',
        'Your tea is delicious, how do you do it?',
        'What’s the recipe for your tea?',
      ],
      answers: [
        'Green tea, a fistful of fresh mint, more sugar than is decent, and boiling water. Let it stand for as long as a short story.',
      ],
    },
    {
      said: [
        'Why do you pour the tea from so high up?',
        'Why do you hold the teapot up there?',
        'How do you pour like that?',
        'Why don’t you hold the pot closer to the glass?',
        'What’s the trick with pouring the tea?',
        'Why is there foam on the tea?',
      ],
      answers: [
        'It cools the tea, and gives it a crown of foam. Begin low, and raise the pot while you pour. Begin also with somebody else’s carpet.',
      ],
    },
    {
      said: [
        'Can you teach me to draw a map?',
        'How do you draw a map?',
        'How do you make a map?',
        'I want to learn to make maps',
        'Where do you begin when you draw a map?',
        'What does it take to be a mapmaker?',
      ],
      answers: [
        'Begin with three things that will not move, and mark how many steps lie between them. All the rest hangs on those. Here, finding the three takes a month.',
      ],
    },
    {
      said: [
        'Have you ever seen snow?',
        'Did you ever see snow?',
        'Do you know what snow is?',
        'Does it snow in the desert?',
        'Have you ever touched snow?',
      ],
      answers: [
        'Yes, on the Atlas, when I was twelve. I thought that somebody had forgotten to draw the mountain.',
      ],
    },
    {
      said: [
        'What’s the best place you ever slept?',
        'Where did you sleep best?',
        'Do you sleep well in a tent?',
        'Where is the nicest place to sleep in the desert?',
        'Do you sleep under the stars?',
      ],
      answers: [
        'On the roof of an inn in Ghadames, under more stars than blankets. The innkeeper charged me only for the stairs.',
      ],
    },
    {
      said: [
        'Would you take me to the sea one day?',
        'Will you take me with you on your next journey?',
        'Can I travel with you?',
        'Where would you take me?',
        'Would you show me the ocean?',
      ],
      answers: [
        'I would take you there, yes. It is nineteen days to the west, and Consequence would have to approve of you. I believe that she already does.',
      ],
    },
    {
      said: [
        'Do you snore?',
        'Does your camel snore?',
        'Who snores in this tent?',
        'Are you loud when you sleep?',
      ],
      answers: [
        'I am told that I do not. I am told so by a camel who snores like a cart on a bridge.',
      ],
    },
    {
      said: [
        'What do you think about rich people?',
        'Do you like rich people?',
        'Do you have rich clients?',
        'Have you met many rich people?',
      ],
      answers: [
        'They make poor travellers, as a rule: they bring the furniture. But I have met two who shared their water, and I remember their names.',
      ],
    },
    {
      said: [
        'How did you learn to draw?',
        'Who taught you to draw?',
        'Did you go to a school for drawing?',
        'Where did you learn to make maps?',
        'Who taught you your trade?',
      ],
      answers: [
        'I learned it from an old map-maker in Fez, who hit my thumb whenever a line was straight. ‘Have you ever SEEN a straight river?’ he used to say.',
      ],
    },
    {
      said: [
        'How often do you wash in the desert?',
        'How do you wash in the desert?',
        'Can I take a shower here?',
        'Where can I wash here?',
        'Do you smell after a week in the desert?',
      ],
      answers: [
        'With water, at every well. Between them one washes with clean sand, which works better than it sounds. The camel does neither.',
      ],
    },
    {
      said: [
        'Do you miss your father?',
        'Do you think of your father often?',
        'What was your father like?',
        'Were you close to your father?',
      ],
      answers: [
        'I do, every evening, when I light the lamp. He whistled while he packed, always the same four notes. I catch myself doing it.',
      ],
    },
    {
      said: [
        'Where should I travel first?',
        'Which place should I see first?',
        'Where should I go on my first trip?',
        'Which city should I visit?',
      ],
      answers: [
        'Go to Fez, and let yourself get lost before lunch. Follow the donkeys: they know where the bread is.',
      ],
    },
    {
      said: [
        'Have you been to Portugal?',
        'Have you been to my country?',
        'Which countries have you visited?',
        'Have you ever been to Europe?',
        'How far have you travelled?',
      ],
      answers: [
        'I have seen Morocco, Tunis, the south of France, and rather too much of Paris. Of other countries I have drawn only the edges.',
      ],
    },
    {
      said: [
        'Can I sit near the fire?',
        'Can I sit with you?',
        'May I come into your tent?',
        'Can I sit next to you?',
        'Is there a place for me at the fire?',
      ],
      answers: [
        'Sit, please, on this side, where the smoke does not go. There is a cushion. It was a saddle, and has retired.',
      ],
    },
    {
      said: [
        'Is your beard hard to keep clean?',
        'Would you cut your beard for a woman?',
        'Would you ever shave?',
        'How long have you had your beard?',
        'Your beard is nice',
      ],
      answers: [
        'I comb the sand out every evening, and have twice found a date. I would shave it off for one woman only, and she would have to ask nicely.',
      ],
    },
    {
      said: [
        'What is the most beautiful thing in the desert?',
        'What’s the best thing about the desert?',
        'Why do you love the desert?',
        'What do you like about the desert?',
      ],
      answers: [
        'The hour after rain. It comes once in three years, and by the evening the sand has flowers on it, as if it had only been waiting to be asked.',
      ],
    },
    {
      said: [
        'Who is your favourite brother?',
        'Which brother do you like most?',
        'What are your brothers called?',
        'Tell me about your brothers',
        'What do your brothers sell?',
      ],
      answers: [
        'Yusuf, the youngest, who sells carpets and cannot lie about them. He is the poorest of the four, and sleeps the best.',
      ],
    },
    {
      said: [
        'How did you meet your camel?',
        'Where did you get your camel?',
        'How long have you had Consequence?',
        'Where is Consequence from?',
        'How old is your camel?',
      ],
      answers: [
        'I won her at a game of draughts, eleven years ago. The man who lost her was so cheerful that I ought to have asked why.',
      ],
    },
    {
      said: [
        'Does your camel like me?',
        'Does Consequence like me?',
        'Does she like me, your camel?',
        'What does the camel think of me?',
      ],
      answers: [
        'She has not spat at you, and she let you walk on her left. I waited two years for that.',
      ],
    },
    {
      said: [
        'What’s the best advice your mother gave you?',
        'What did your mother teach you?',
        'What does your mother say about your job?',
        'What did you learn from your mother?',
      ],
      answers: [
        'She told me never to argue with a man who holds the water. I have found that it also applies to camels.',
      ],
    },
    {
      said: [
        'What do you eat when you are sick?',
        'What do you do when you get ill in the desert?',
        'Is there a doctor in the desert?',
        'What helps when you’re ill out here?',
      ],
      answers: [
        'Soup with cumin and a whole lemon, and I lie still and complain to the tent. For anything worse there is a good doctor in the next town, if the town is there.',
      ],
    },
  ],
};
