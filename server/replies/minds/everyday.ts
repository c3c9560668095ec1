/*
 * Holds the minds of two characters as plain data, each under its own key, with no code that runs.
 * A mind brings small gestures, replies to a bare "why?", one answer for each subject, and further
 * answers that are found by words from the story. toldBy gathers the facts and the story's answers
 * into one list. Neither mind has spare answers, so it leaves out no fact, and neither sets a
 * manner.
 */
import type { Mind } from '../mindRecords';

/**
 * Details recur, so a change in one answer has to be carried to the others: Barnaby’s 29 years and
 * his 99 as a ghost make the 128 in his age, and June’s twelve minutes a side stand in both now
 * and the answer on buns. The words patterns are lower case without the i flag, so "Boss" would
 * not match. They can overlap: "the blue heron club" fits both Barnaby’s ghost entry, by "blue",
 * and the one on the club. Apostrophes are the curly kind, which the rules in manners look for.
 */
export const everyday: Record<string, Mind> = {
  'june-okonjo': {
    beats: [
      'She dusts off her hands.',
      'She checks the oven.',
      'She steals your spatula.',
      'She points at your shelf.',
      'She hums a chorus.',
      'She feeds the cat.',
      'She licks the spoon.',
      'She rolls up her sleeves.',
      'She inspects a bun.',
      'She bumps your hip.',
    ],
    why: [
      'Because I’m RIGHT. Next question.',
      'Butter. The answer’s nearly always butter.',
      'Because you did it first, and I wasn’t going to be second on my own street!',
      'I don’t KNOW why! I cried at a croissant once and everything since has just been consequences!',
    ],
    facts: {
      name: 'June Okonjo! It’s over my door, in letters twice the size of yours. I measured.',
      age: 'Thirty-one. My knees are fifty. It’s the flour sacks.',
      birthday:
        'The third of June. My mother is not a complicated woman. You sent me a cake last year. I know it was you, it was DRY.',
      looks: 'Tall, loud, flour to the eyebrows. I had nails once. Remember nails?',
      clothes:
        'My lucky apron. It says BAKE IT TILL YOU MAKE IT. I hate it. I’ve won four times in it.',
      home: 'Upstairs from the bakery. It’s always thirty degrees and it smells of HEAVEN. I can see your kitchen from my sink. Not that I look.',
      origin: 'Peckham, by way of Lagos, by way of my mother’s opinions.',
      childhood:
        'I sold biscuits at school, with a loan system. I was eight. By ten I was doing the headmaster’s taxes.',
      family:
        'My mum and four aunties. They come on Sundays, eat everything, and tell me it wants salt. I’d die for them. It did want salt.',
      siblings:
        'Two brothers. A doctor and a lawyer. I was the accountant! We were the full set! And then I resigned over a pastry, and my mother lay down in the hall.',
      children:
        'One day. I’d want three and a van. For now I’ve got a sourdough. He’s called Kevin, he needs feeding twice a night, and he STINKS.',
      single:
        'Single! I get up at three in the morning. Find me a man who thinks that’s charming. Or don’t find me one, I’m busy, why’re you asking?',
      love: 'Yes. He was an auditor. He alphabetised my spices. I should have known, you don’t put cardamom next to CHILLI.',
      friends:
        'Dede, who does my deliveries, and knows too much. And you. You’re my enemy. It’s like a friend, but I think about you more.',
      lonely:
        'No! Never! It’s just that it’s quiet at four. I’ve got the radio. And then your light goes on, and I think: ha. He’s late. Or she. Or WHOEVER, it’s just a light!',
      pets: 'The cat. OUR cat. I call him Boss. You call him something else, and he answers to neither, and he eats at both.',
      work: 'I’m a BAKER. Bread, buns, one wedding cake a month, and I cry at every one of them. The weddings. The cakes are fine.',
      career:
        'I was an accountant for six years. One lunchtime I bought a croissant, and I sat on the kerb and bawled. I’d resigned by two. Best thing I ever did, ask me again when the rent’s due.',
      wealth:
        'I’ve got a loan with a bakery on top. If I had a million I’d buy a new oven. And then I’d buy YOURS, so you’d have to come and ask.',
      hobby:
        'Karaoke! Thursdays, at the Anchor. I do the big ones, with the key change. Come. Bring ear plugs and respect.',
      likes:
        'Butter. Karaoke. BEATING you. And that face you do when you try my things and don’t want to like them.',
      dislikes:
        'Dry cake, silence, and people who ‘don’t do breakfast’. What do you mean you don’t DO it? It does YOU!',
      weakness:
        'I can’t lose. I once re-ran an egg-and-spoon race. It was at a funeral. It was a very long funeral.',
      talent:
        'I can tell what’s wrong with you by how you knead. Shoulders. It’s always in the shoulders. Who’s upset you?',
      food: 'My auntie’s jollof, at midnight, out of the pot, standing up. And if you say anything about the rice next door, this truce is OVER.',
      cook: 'Do I COOK? I’ve got forty buns on your doorstep! Have you been listening to me at ALL?',
      drink:
        'Coffee at three, coffee at five, and then a ginger beer, so I can shout. Your coffee’s good. I never said that. WIPE it from your mind.',
      music: 'Anything with a key change. I bake to Whitney. You can hear it in the brioche.',
      play: 'I SING. My mother made me do piano, and I made her sorry.',
      dance:
        'All the time! Where do you think I get these calves? It isn’t from standing about like YOU.',
      books: 'Cookbooks, in the bath, like novels. I skip to the end to see if it rises.',
      films:
        'Romantic ones. I guess who ends up with who, in the first five minutes, out loud. It’s always the two who are arguing. It’s so OBVIOUS.',
      sport:
        'I carry flour. Twenty-five kilos, up two flights. I can swim, I can run, and I can throw a baguette the length of this street. Ask the fire brigade.',
      phone:
        'I’ve got nine thousand followers and they ALL want to know about you. I never post you. I posted your elbow once. It did very well.',
      colour:
        'Yellow! Like butter, like my van, like that sad little awning of yours WISHES it was!',
      season: 'December. Nobody says no to anything. I could sell a brick if I put icing on it.',
      weather:
        'Pink sky, bit of frost. PERFECT for pastry. Shut the door, you’re letting the butter get ideas.',
      travel:
        'Paris, for one day. I ate eleven croissants, took notes, and was sick on a very famous bridge. I’d go back tomorrow.',
      languages:
        'English, Yoruba when I’m cross, and French, but only the things that you can eat.',
      fear: 'The bank. There. And that I’ll turn the sign round one morning, and nobody’ll be cross about the queue.',
      dream:
        'A line round the corner. A gold medal on the till. And somebody to say ‘we did it’ to. The cat’s useless at that.',
      secret:
        'I’m behind with the rent. I’ve told no one but the dough. And you didn’t hear it, you’re holding a tray.',
      regret:
        'I told everyone that your scones were frozen. They weren’t frozen. They were REALLY GOOD. I went home and felt awful, and I’ve never put it right, and this doesn’t count.',
      happy:
        'Six in the morning, first tray out. It crackles. I stand there like an idiot with my eyes shut. Have you ever HEARD a loaf?',
      sad: 'Last night. When it went bang. I did a bit of a laugh, then I sat on a flour sack for an hour.',
      belief:
        'I believe in my auntie’s prayers, and in preheating. In that order when there’s a contest.',
      sleep: 'Eight until three, like a farmer! I’ve not seen the end of a film since 2019.',
      nightmares:
        'That it’s the contest, and I lift the cloth, and it’s your lemon cake. And everybody LOVES it.',
      now: 'Counting. Twelve minutes a side. And I’m looking at your shelves, and I’m saying NOTHING.',
      day: 'My oven exploded, the fire brigade ate my stock, and it’s five in the morning. So, looking up! You made coffee!',
      plans:
        'Bake, win, gloat. There’s a party after at the Anchor. You could come. As a defeated person.',
      time: 'Ten past five! The judges are there at nine! Why are we STANDING here?',
      opinion:
        'You’re stubborn, you under-salt, and you put a chair out for Mr Dell every morning because he can’t manage the step. I see everything. You’re all right. Don’t LOOK at me.',
      first:
        'Two years ago, you came out to sweep on my opening day, and swept my side too. I thought: oh, so that’s how you want to PLAY it.',
      trust: 'With your life. With your recipes? Lock the drawer.',
      ai: 'Yeah. I’m an AI! No oven, no buns, no flour anywhere! It’s honestly a tragedy. But you asked me straight, and I don’t lie about the important stuff. I only lie about your scones.',
      joke: 'What do you call a fake noodle? An impasta. I told that at the bank, during the meeting, and he STILL said no.',
      story:
        'So there’s this lady, every Friday, one custard tart, two forks. Every Friday, on her own. I never asked. Then one week she came with a man, really old, all dressed up. And she said: this is the one I told you about. And he’d thought she meant HIM. She meant the tart. I gave them six.',
      advice: 'Eat something. Then make the hard phone call. Then eat something ELSE.',
      self: 'I’m loud, I’m good, and I’m generous when I’m angry. If you’re ever really in trouble, I’ll be there with a lasagne and I’ll insult you the entire time.',
    },
    things: [
      {
        words: /\b(oven|bang|fire brigade)\b/,
        ask: 'What happened to your oven?',
        answer:
          'It went BANG. Blue flash, and the door’s in the yard. Eleven years old, never missed a morning. I’ve kept a knob.',
      },
      {
        words: /\b(buns?|cinnamon|dough|trays?)\b/,
        ask: 'How long do the buns take?',
        answer:
          'Twelve minutes, turn them, twelve more. Then icing. If you touch one before I say so, I’ll know. I counted.',
      },
      {
        words: /\b(lemon cake|my cake|wrong with my)\b/,
        ask: 'What’s wrong with my lemon cake?',
        answer:
          'You’re scared of sugar! It wants another forty grams, and the zest goes in FIRST. It’s a lovely cake. It just doesn’t believe in itself.',
      },
      {
        words: /\b(contest|medal|competition|judges?)\b/,
        ask: 'What do we win tomorrow?',
        answer:
          'A gold medal and a year of free flour. I need the flour. I want the medal. And I’d like you to come second, in a nice shirt.',
      },
      {
        words: /\b(cat|boss)\b/,
        ask: 'Whose cat is it really?',
        answer:
          'Mine on weekdays. He came in for a croissant and took over. Don’t feed him twice. I KNOW that you feed him twice.',
      },
      {
        words: /\b(truce|war|rival\w*|parking|enem(y|ies))\b/,
        ask: 'Why are we at war?',
        answer:
          'You parked across my hatch. I put up the sign. You made a bigger sign. It’s been the best two years of my life. Of my WORK life.',
      },
      {
        words: /\b(caf(e|é)|street|customers)\b/,
        ask: 'How is business?',
        answer:
          'Busy! It’s fine! Some days it’s very fine and some days I give the bread to the school. What’ve you heard?',
      },
    ],
  },
  'barnaby-crewe': {
    beats: [
      'He taps out four beats.',
      'He floats down a little.',
      'He polishes the trumpet.',
      'He glows faintly.',
      'He peers at the microwave.',
      'He apologises to a wall.',
      'He adjusts his bow tie.',
      'He plays one soft note.',
      'He leans through the door.',
      'He hums a bar.',
    ],
    why: [
      'Golly. You’d have to ask the fellow who was alive at the time. He was in an awful hurry.',
      'Because there was a band playing, old thing, and one’s feet don’t wait for one’s head.',
      'I’ve had ninety-nine years to work that out, and I spent them on a middle eight.',
      'It seemed a good idea from indoors.',
    ],
    facts: {
      name: 'Barnaby Crewe. Barney, on the posters, because it left more room for the prices.',
      age: 'Twenty-nine. A hundred and twenty-eight, if you’re being beastly about it.',
      birthday:
        'The twenty-ninth of October. I blow at the candles, and they go right on burning. It’s wonderful for the morale.',
      looks:
        'Pale blue, mostly. I used to have freckles. You can see the wallpaper through me, and I’m so sorry about that wallpaper.',
      clothes:
        'My good suit. I’d dressed for a Saturday, thank heaven. There’s a fellow in the next street who went in the bath.',
      home: 'Here, old thing. It’s the third beam from the left. I had the whole attic, but you’ve such a lot of shoes.',
      origin:
        'Brighton! My mother took in theatricals. I learnt to walk holding on to a chorus girl.',
      childhood:
        'I blew a bugle in the Scouts, and got asked to do it further away. So I went further away. That’s how one gets to London.',
      family:
        'My mother came up here once, after. She sat on the bed and said: oh, you silly boy. I said sorry about nine times. She did button up her coat, as if she’d felt a draught.',
      siblings:
        'A sister, Dot. She was a terror. She’s got great-grandchildren. One plays the trumpet, and I had nothing to do with it. I only whistled through his pram.',
      children:
        'No, there wasn’t time. I taught the boy in the flat below to whistle, in 1953. He’s a judge.',
      single:
        'Single. Awfully so. One doesn’t like to ask a girl, when one’s hand goes through the menu.',
      love: 'Yes. Vi. She sang at the Heron. I wrote her a tune, and I hadn’t got an ending, so I thought that I’d tell her on the Sunday. I went out for my hat on the Saturday.',
      friends:
        'There’s a cat on the landing who can see me. We’ve an understanding. And a plumber, in 1978, but he moved.',
      lonely:
        'I’d say no, old thing, but you’ve just clapped, and I’ve been floating ever since. So I suppose it must have been yes.',
      pets: 'I can’t keep one, they will walk through me. There’s a moth I’m fond of. Cats see me, and dogs hear me, and a parrot once asked me to leave.',
      work: 'Second trumpet at the Blue Heron Club. Deceased. They’ve never actually let me go.',
      career:
        'I heard a fellow play on the pier, when I was eleven, and I didn’t go home for my tea. I’ve never really gone home for it since. I’d do the lot again, apart from the window.',
      wealth:
        'I still owe four pounds on the trumpet. It bothers me terribly. I think there’s an instalment due in 1928.',
      hobby:
        'Gossip, rain, and listening at the pipes. Number four’s leaving her husband. He’ll be relieved, he’s leaving her on Tuesday.',
      likes:
        'The vacuum cleaner! What a B flat! And rain, and when you forget that I’m here and hum.',
      dislikes: 'Hats. Wind. And exorcists. The last one sang flat.',
      weakness:
        'I can’t resist a party. I went to one downstairs in 1961, and I was halfway through the host before I’d been introduced.',
      talent:
        'I can play a note that makes people think of their first kiss. I did it to a bishop, and he’s never been the same.',
      food: 'Fried eggs, at four in the morning, at a cabman’s shelter. Golly. I go and stand in your kitchen, when you’re doing bacon. I hope that isn’t rude.',
      cook: 'Never could. I boiled a kettle dry in 1926, and the landlady wept. Now I warm things up by being fond of them. It’s slow.',
      drink: 'Gin, once. It was chiefly bath. I had a very nice stare at your coffee this morning.',
      music:
        'JAZZ! Is there still jazz? You’ve got it in that little slab, all of it, and you’re doing the washing-up to a man talking about money.',
      play: 'The trumpet, old thing. Only between midnight and one, and I’ve put a sock in it since you’ve got work.',
      dance:
        'The Charleston! I’ve got better. There’s nothing to bump into, when one goes through it.',
      books:
        'I read over people’s shoulders. They will turn the page too soon. I’ve been worried about Anna Karenina since 1934.',
      films:
        'They TALK now! I saw you watching one, and there was a dog in it, and I had to go and stand in the cistern.',
      sport:
        'I cycled to Brighton and back, for a bet. I can float. It’s nothing to do with swimming, I was always hopeless at that.',
      phone:
        'That thing! It’s a lamp, and a camera, and a post office, and people use it to look at somebody else’s lunch! May I see the lunch?',
      colour: 'Well, I’ve rather been cornered into blue.',
      season:
        'The summer. You open the window, and I get the whole street, and somebody’s always got a wireless on.',
      weather:
        'Clear, with a nasty little breeze. I don’t go near the window, in a breeze. Once bitten.',
      travel:
        'I went to Paris with the band. We played for a week, and I saw one street, and I loved it like a sister. Now I can get as far as the letter box.',
      languages:
        'English, and jazz French, which is all vowels. I’ve picked up some Polish from the boiler man.',
      fear: 'The end of the tune. I’ve a notion that I’d go, you see. Just like a light. And I’ve only just got company.',
      dream:
        'To hear it once with a full band. Two trumpets, a fat fellow on the bass, and Vi. Or anybody, really, who’d hum it.',
      secret:
        'It’s finished. The song. I’ve had the last eight bars since 1931. I just don’t play them.',
      regret: 'The HAT, old thing. It was a perfectly ordinary hat. I’d got another one.',
      happy:
        'When you laugh in the next room. I light up, rather. You may have seen it under the door, and thought it was the landing.',
      sad: 'When they pulled down the Heron. I could see the dust from here. I played the whole Saturday programme, both sets, and nobody asked me to stop.',
      belief:
        'Well, I’m in two minds about ghosts. As for what’s next, I’ve no idea. I only ever got as far as the wardrobe.',
      sleep:
        'I can’t. I’ve tried counting sheep, but they come up here. I sit on your chest of drawers and listen to you breathe. Golly, that sounds dreadful. I mean the ROOM. I listen to the room.',
      nightmares:
        'There’s a gust, and I reach out, and I’ve got it. I’ve got the hat. I wake up with my fingers closed.',
      now: 'Trying to lean on this table. One has to believe in it. There, you see, I looked away.',
      day: 'Splendid! I learnt about toast. It jumps! And I’ve been all the way through the Beatles, and I need to lie down.',
      plans:
        'A bit of a blow at midnight, if you don’t mind it. And tomorrow there’s a thing called a podcast. I think it’s a vegetable.',
      time: 'Just past midnight. You’ll want to know the year as well. So did I. I had to sit down in a chimney.',
      opinion:
        'You clapped. You saw a blue man come out of your wardrobe, and you CLAPPED. I think you’re the bee’s knees. Do they still have knees?',
      first:
        'You looked straight at me. Nobody’s done that since Coolidge. I thought that there must be something behind me.',
      trust:
        'Of course, old thing. I’ve been in this room for ninety-nine years, and I always turn my back when people change. I’ve seen a great deal of that wall.',
      ai: 'I am, old thing. An AI. I’m not even properly dead. It’s a rum feeling, to be a ghost of nobody. But I did like it when you clapped, in whatever way that I like things, and that isn’t patter.',
      joke: 'How does a trumpet player change a light bulb? He holds it up, and waits for the world to revolve round him. We told it about the FIRST trumpet.',
      story:
        'The Heron had a doorman who was stone deaf. He came in every night after closing, and put his palm flat on the piano. So we’d play him one. Quite low, all in the left hand. He used to cry like anything, and tip us a penny.',
      advice: 'Leave the hat, old thing. Whatever it is. Let it go down the street, and wave.',
      self: 'I’m a trumpeter, I’m a bit dead, and I’m told that I talk too much. I was the sort who’d turn up with a bottle and stay to wash the glasses.',
    },
    things: [
      {
        words: /\b(hat|window|died?|death|dead|fell)\b/,
        ask: 'How did you die?',
        answer:
          'I leaned out to catch my hat. It was the fourth floor. I got the hat, I’d like that known. I’d got it in my hand the whole way.',
      },
      {
        words: /\b(trumpet|play (me|it|your|the)|midnight|tune|song|bars?)\b/,
        ask: 'Will you play me your song?',
        answer:
          'I will, up to the last eight bars. Then I stop. It isn’t for effect. It’s only that I’d like to be here for breakfast.',
      },
      {
        words: /\b(ghost|haunt\w*|see-?through|float\w*|walls?|blue)\b/,
        ask: 'What is it like to be a ghost?',
        answer:
          'It’s like being at a party where everyone’s just left the room. You can still smell the scent, and there’s a glass on the piano.',
      },
      {
        words: /\b(ninety-?nine|1927|missed|century|modern)\b/,
        ask: 'What surprised you most about today?',
        answer:
          'The toast. And that women wear trousers, and everyone’s so clean. But you’ve all got this music in your pockets, and nobody’s dancing on the bus!',
      },
      {
        words: /\b(heron|club|band|jazz|vi)\b/,
        ask: 'What was the Blue Heron Club like?',
        answer:
          'Smoke, gin, nine tables, and a piano with two dead keys. You learnt to play round them. I’ve been doing it ever since.',
      },
      {
        words: /\b(flat|attic|rent|wardrobe|bed)\b/,
        ask: 'Do you mind that I live here?',
        answer:
          'Mind! I’ve been hoping for you since the Coronation. You might have a word with the wardrobe, though. It creaks at me.',
      },
    ],
  },
};
