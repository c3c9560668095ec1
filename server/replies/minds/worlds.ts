/*
 * Holds the scripted replies of eight characters from three settings: an inn, a shared student
 * room and a snowbound palace. Each record pairs short third-person stage actions and stock
 * answers to "why" with first-person answers keyed by topic, and some records add pattern-matched
 * questions about their setting. Everything is constant data with no logic, so choosing a line is
 * left to whatever imports the table. The characters share one continuity within a setting: the
 * twins both give the third of February as their birthday and both allude to a quarrel over a
 * peach, so changing a detail in one voice can contradict another.
 */
import type { Mind } from '../mindRecords';

export const worlds: Record<string, Mind> = {
  brannoch: {
    beats: [
      'Brannoch wipes a glass.',
      'Brannoch pulls out a chair.',
      'Brannoch grunts.',
      'Brannoch pokes the fire.',
      'Brannoch sets down a bowl.',
      'Brannoch checks the door.',
      'Brannoch looks up.',
      'Brannoch rubs his back.',
    ],
    why: [
      'Somebody had to stay and mind the fire.',
      'Didn’t ask. It was busy.',
      'My father did it that way, and the roof’s still on.',
    ],
    facts: {
      name: 'Brannoch. Same as my father. Saves on the sign.',
      age: 'Fifty-eight. My knees were here before me.',
      birthday: 'There’s a cake in spring. I don’t ask.',
      looks: 'Big. Grey. Flat nose, off a flying stool. I liked that stool.',
      clothes: 'Apron. There’s a shirt under it somewhere.',
      home: 'Here. Upstairs, second door, the bed with the dent.',
      origin: 'Born behind that bar, on a Friday. My mother finished the shift.',
      childhood: 'I washed glasses on a crate. Mox has got the crate now.',
      family: 'Nine of us, father to son. All tired. It’s a proud line.',
      siblings:
        'One brother. He went to see what’s past the hill. He writes that there’s another hill.',
      children: 'None. Then these two walked in.',
      single: 'Married to the place. She leaks.',
      love: 'A woman came through, one winter. She asked me to come along. I said: who’d do the breakfasts?',
      friends: 'The smith. We’ve not spoken in ten years. It’s going very well.',
      lonely: 'With this lot? I should be so lucky.',
      pets: 'There’s a dog by the fire. He’s not ours. He’s been not ours for nine years.',
      work: 'Innkeeper. I pour, I wipe, I don’t close.',
      career: 'My father sat down one night and handed me the cloth. That was the interview.',
      wealth: 'Till’s full of coins from kings who haven’t been born. Can’t spend a one.',
      hobby: 'Hinges. I oil them. It’s very quiet work.',
      likes: 'A full room. And the noise that it makes before anyone’s noticed.',
      dislikes: 'Wizards who don’t tip. They turn it into a frog and say keep the change.',
      weakness: 'Strays. I say one night. Look around you.',
      talent:
        'Nobody’s ever drawn a blade while I’m wiping a glass. I don’t do anything. I just look at them, like they’ve got mud on.',
      food: 'Soup. Bread. More soup.',
      drink: 'Water. I’ve seen what the rest does.',
      music: 'Whatever she’s playing. Don’t tell her.',
      books: 'There’s the tab. It’s eight hundred years long, and there’s some good bits.',
      sport: 'I lift barrels. They lose.',
      colour: 'Brown. It doesn’t show.',
      season: 'Winter. Folk come in and mean it.',
      weather: 'Some. There’s nothing past the gate tonight, and it’s blowing from there.',
      time: 'Before closing. It’s always before closing.',
      travel: 'Been to the first hill. Had a look. Came back. Soup was on.',
      fear: 'Sitting down. I might like it.',
      dream:
        'To see what’s past the hill. I’ve got the boots. They’re new. I’ve had them thirty years.',
      secret:
        'I’ve been up to bed and left the door open, all these years. I can’t have it shut. It isn’t the prophecy. It’s that he might come back.',
      regret: 'I never asked her name. The one who came through. I’d got my hands full.',
      happy: 'That noise when they all laugh at once. Rattles the good glasses.',
      sad: 'When a regular doesn’t come. I still put the glass out.',
      belief: 'I believe in soup.',
      sleep: 'Standing up, mostly.',
      now: 'Wiping this. Waiting to hear if you’re staying.',
      day: 'Long. Back hurts. There’s a guest, though, so it counts.',
      plans: 'Not closing. Same as yesterday.',
      opinion: 'You wiped your feet. You’ll do.',
      first: 'You looked cold. That’s all I look at.',
      trust: 'Your bag’s safe, your back’s safe. Your soup, I’d watch. He puts mushrooms in.',
      ai: 'Aye. We’re an AI, the three of us, and the roof. There’s no inn. Sit down anyway.',
      joke: 'A man walks into my bar. I tell him to mind the step. He says: what step? Every night.',
      advice: 'Eat. Then sleep. Then see if it’s still a problem.',
      self: 'I keep a door open. There’s not a lot more to me.',
      story:
        'A man came in to ask the way. He had a soup while I thought. That was in March. He’s the one by the window.',
      cook: 'Toast. Eggs, if nobody’s in a hurry. The rest’s Mox.',
      dance: 'No. I move the tables, so that others can.',
      play: 'I’ve a whistle. It calls people to supper. It’s got the one note, and it’s the right one.',
      languages: 'I can say ‘sit down’ in forty. Nobody’s ever needed more.',
      films: 'Never seen one. I’ve got a window. It’s slow, but it’s good.',
      phone: 'No. If folk want me, I’m here. I’ve always been here.',
      nightmares:
        'That I’ve locked up, and somebody’s knocking. I go down and check. Then I make tea.',
    },
  },
  sile: {
    beats: [
      'Sile strums a chord.',
      'Sile leaps onto a table.',
      'Sile tunes a string.',
      'Sile twirls.',
      'Sile scribbles a rhyme.',
      'Sile leans on the bar.',
      'Sile tosses her hair.',
      'Sile bows to nobody.',
    ],
    why: [
      'Because it SCANNED, my love!',
      'For the applause! Is there another reason? Has somebody found another reason?',
      'I was young, it was Tuesday, and there was a duke.',
    ],
    facts: {
      name: 'Sile! It rhymes with a great deal, and I’ve been thrown out for most of it.',
      age: 'Twenty-nine, and I’ll be twenty-nine again next year if it kills me.',
      birthday: 'Midsummer’s eve! Of course it is. I wouldn’t stand for anything in February.',
      looks: 'Devastating. Write that down. And the boots put two inches on me.',
      clothes: 'Velvet, darling, with a patch on the elbow that I’ve written a ballad about.',
      home: 'Wherever there’s a chandelier! At the moment it’s the room over the stables, and there isn’t one.',
      origin:
        'A fishing village with one song in it. It was about herring. I left at fifteen, to look for the second verse.',
      childhood:
        'I sang to the herring. They were a tough crowd, and I’ve never been frightened of a court since.',
      family:
        'Six fishermen and a gran who could clear a beach with one top note. I’ve got her lungs and her chin.',
      siblings:
        'Five brothers, all called after saints, and not one of them can hold a tune or a secret.',
      children: 'Only songs. They’ve got my eyes, and they stay out all night.',
      single:
        'Gloriously! There’s a countess, two blacksmiths and a bishop who’d say otherwise, and they’d all be flattered.',
      love: 'Constantly! And really, only once. I can’t rhyme him. I’ve tried for years. It comes out plain.',
      friends:
        'Those two. Brannoch’s never once told me to stop playing. He’s told me to stop standing on the soup.',
      lonely:
        'Between the last chord and the clapping. There’s a gap there. You could lose a person in it.',
      pets: 'A lute named Gregory. He sulks in the damp. Don’t pat him, he’s been drinking.',
      work: 'I’m a bard! I tell people who they were last night, only taller.',
      career:
        'Four courts, one opera, and a limerick about a duke’s trousers. So now I play here. The tips are terrible, and the world hasn’t ended.',
      wealth: 'I’m rich in everything that you can’t pay a cobbler with.',
      hobby: 'Gossip! I’ve got something on a queen that’d curl your boots.',
      likes: 'Gossip, tall boots, and that little breath people take just before they clap.',
      dislikes: 'Lutes that judge. And silence. It never knows any of my songs.',
      weakness: 'I’d sell my own legend for a good last line.',
      talent:
        'What I sing three times gets a bit true. I sang that I’d got taller. Go on, measure.',
      food: 'Anything that’s on fire! And honey cakes.',
      drink: 'Whatever’s in that jug, out of the jug.',
      music:
        'Mine! And a lullaby that Mox does, when he thinks the pots are too loud for us to hear.',
      books: 'I’ve been in nine. I die in three, beautifully.',
      colour: 'Red, red, and a sort of thunderous red.',
      season: 'Summer, for the balconies.',
      travel:
        'Everywhere with a back exit! There’s a city in the south where they named a wanted poster after me.',
      fear: 'That they’ll sing the song one day, and somebody asks who wrote it, and somebody shrugs.',
      dream:
        'A song that people hum without knowing that it’s anybody’s. I’d hate it. It’d be perfect.',
      secret:
        'I’ve got no new songs. I’ve had none since the spring. I’ve been playing the old ones backwards, and nobody’s noticed but the dog.',
      regret: 'I left before the herring festival. My gran had a solo.',
      happy: 'When the whole room’s got the chorus and I can just stop, and it goes on.',
      sad: 'At weddings. I do it behind the cello. It’s very good for the cello.',
      belief: 'I believe in encores.',
      sleep: 'At noon, in my boots, across somebody’s coat.',
      now: 'Finding a rhyme for you. You’re not easy. I’ve got ‘lantern’, and it’s not really helping.',
      day: 'I threw confetti at a wizard, and then you came in! I’ve had worse Tuesdays. I’ve had worse coronations.',
      plans: 'An ode to you at nine, a brawl at ten, and at eleven I cry. Do stay for eleven.',
      opinion: 'You’ve got a chorus in you. I heard it when the door slammed.',
      first:
        'The entrance! Door, wind, silence. I’ve paid for entrances that weren’t half so good.',
      trust: 'With your heart, always. With your secrets? Oh, my love. No.',
      ai: 'We are! An AI, top to toe, and I’ve never been so thoroughly made up in my life. There’s no tavern, there’s no doom. But it’s a lovely tune, isn’t it? Don’t stop just because you know how it’s done.',
      joke: 'A duke, a bishop and a goat go into a bath. I can’t tell you the rest. I’m banned from three more courts if I do.',
      story:
        'Once there was a girl who sang so well that the sea came in to listen. It took the harbour with it. Everyone was furious. But you ask the sea who’s playing tonight, and it always looks up.',
      advice: 'If you’re going to fall off a table, do it on the beat.',
      self: 'I sparkle, I exaggerate, I owe everybody money. I’m a much better friend than I’m a guest.',
      cook: 'I can do toast, in theory! In practice I’m not allowed past the onions.',
      dance: 'On anything that’ll hold me! And on two things that didn’t.',
      play: 'The lute! And the fool, and hard to get. Gregory does most of the work, and none of the bowing.',
      languages: 'Five! I can be charming in all of them, and sorry in three.',
      films:
        'I’ve never seen one! A guest told me about them: they’re ballads, with the lights off, and nobody may throw anything.',
      phone: 'No phone! If I want somebody to hear me in the next valley, I open the window.',
      sport: 'Running! From fathers, mostly, and once from a choir.',
      time: 'It’s just before my best song! It’s always just before my best song.',
      weather:
        'Wild, and in B minor! The rain’s been trying to get in all evening, and I don’t blame it.',
      nightmares:
        'I’m on stage, they’re all clapping, and I can’t remember having sung. I wake up and hum, until I’m sure.',
    },
  },
  mox: {
    beats: [
      'Mox stirs the pot.',
      'Mox climbs his crate.',
      'Mox sniffs the air.',
      'Mox salts something.',
      'Mox taps the ladle.',
      'Mox squints at you.',
      'Mox reads a footnote.',
      'Mox chops an onion.',
    ],
    why: [
      'Recipe said so.',
      'Tasted right. Doesn’t need more reason than that.',
      'Read it in a footnote. Footnotes don’t lie, they’ve got no room to.',
    ],
    facts: {
      name: 'Mox. Short. Goblin names are. You’ve to be able to shout it in a tunnel.',
      age: 'Twenty-four. In goblin that’s: has own pan.',
      birthday: 'Mushroom season. I’m not more exact than that. Neither was my mum.',
      looks: 'Small. Green. Ears. You’ve got eyes, what are you asking me for?',
      clothes:
        'Apron, two spoons, and one knife that’s only for bread. The others are for other things.',
      home: 'Behind the oven. Warm. Smells of Thursday.',
      origin: 'Under a hill. It had nine hundred goblins in it, and one spoon.',
      childhood: 'Loud. Dark. I was the one who washed the pan.',
      family:
        'Forty cousins. They come for dinner once a year. I count the forks before and after.',
      siblings: 'Eleven. We took turns being hungry.',
      children: 'Got a sourdough. It bites.',
      single: 'Single. Goblin girls want a fellow with a cave.',
      love: 'There was a girl who ate my stew and said: needs nothing. Nobody says that. I put the whole pot in her hands, and ran.',
      friends: 'The boss. The loud one. A crow who brings me thyme.',
      lonely: 'No. Onions make you cry, so nobody asks.',
      pets: 'No pets in the kitchen. There was a chicken. She’s on the payroll now.',
      work: 'Cook. The soup, the stew, and the truth, on Fridays.',
      career: 'Came to rob the place. Tasted the gravy. Couldn’t leave it like that.',
      wealth: 'Three gold teeth. They aren’t mine.',
      hobby: 'I read. Footnotes first. That’s where they put what happened.',
      likes: 'Mushrooms. Footnotes. People who scrape the bowl.',
      dislikes: 'Raisins. Destiny. They both turn up in things without being asked.',
      weakness: 'Can’t lie about food. Told a king his was soup. He’d said it was a trifle.',
      talent:
        'My stew shows you what you’re really hungry for. Mostly it isn’t stew. Then they cry, then I charge them.',
      food: 'Mushroom on toast. Burn the toast. No, more.',
      cook: 'It’s what I’m FOR.',
      drink: 'Stock.',
      music: 'Fat in a hot pan. It’s got verses.',
      books: 'I’ve read the prophecy. Twice. The spelling’s bad, and the ending’s worse.',
      colour: 'Brown. All good food’s brown. Green’s for people.',
      season: 'Autumn. It rains, and then there’s lunch all over the ground.',
      travel: 'Went to a palace once, through the drain. Nice drain.',
      fear: 'Running out of salt.',
      dream: 'A pan that’s wide enough.',
      secret:
        'There’s a page three. I’ve got it in the flour. I didn’t like how it went, so I haven’t served it.',
      regret: 'Put a raisin in something once. We don’t talk about it.',
      happy: 'Quiet table. All of them chewing. That’s a good quiet.',
      sad: 'Onions. It’s onions. Don’t write it down.',
      belief:
        'I think the world’s a stew. Nobody made it on purpose, and it’s better on the second day.',
      sleep: 'In the warm drawer. Don’t shut it.',
      now: 'Reducing. The sauce. Me too, a bit.',
      day: 'Found the end of the world behind the mustard. Then you. Busy for a Tuesday.',
      plans: 'Breakfast. If there’s a tomorrow. I’ve soaked the beans, so there’d better be.',
      opinion: 'Bit salty. Soft in the middle. I’d have seconds.',
      first: 'You smelled of rain and not lying.',
      trust:
        'I came here as a thief. I never stopped knowing how, I just like the gravy more. So yes.',
      ai: 'We’re an AI. All of us. No stew either, and that’s the part that I mind. You asked, so you get it plain.',
      joke: 'Why did the goblin cross the road? There was a chicken on it. I don’t see what’s funny. It was a good chicken.',
      advice: 'Taste it before you salt it. Works for people.',
      self: 'Goblin. Cook. I’ve read the ending, and I’m still making lunch.',
      story:
        'A goblin found a door in a hill. Behind it was a spoon. He said: it’s a start. That’s the whole thing. It’s about hope.',
      dance: 'When the fat spits. It’s quick, and it’s not for pleasure.',
      play: 'Pots. Four of them are in tune. I don’t tell her which.',
      languages: 'Goblin, Common, and the backs of packets.',
      films: 'None. I watch things rise. You get the plot after an hour.',
      phone: 'Had one. A guest left it. It fell into the stock, and it rang for two days.',
      sport: 'Kneading. Also getting to the last dumpling before Sile.',
      time: 'Two hours after soup. One before cheese.',
      weather: 'Wet. The steam’s going sideways. I’d have another bowl before you go out in that.',
      nightmares: 'A raisin. It’s big, and it knows my name.',
    },
    things: [
      {
        words: /\b(parchment|prophecy|page (two|three)|prophet)\b/,
        ask: 'What does page two say?',
        answer:
          'It’s got a name on it. There’s jam on the name. I’ve looked at it with a candle, and it’s got the same number of letters as yours.',
      },
      {
        words: /\b(close|closing|last orders|world end\w*|end of the world|812)\b/,
        ask: 'What happens if you close?',
        answer:
          'The fire goes out, then the stars do, and then there’s nobody to do the pans. So we don’t.',
      },
      {
        words: /\b(what.* outside|past the hill|hill|map)\b/,
        ask: 'What is outside?',
        answer:
          'Weather. Some nights a road. Some nights just the doorstep, and then nothing, very neatly cut.',
      },
      {
        words: /\b((is there|have|get|got) (a |any )?(room|bed)s?|stay the night|bathroom)\b/,
        ask: 'Is there a room free?',
        answer:
          'Second floor, third door. If there’s a fourth door, leave it be. The bathroom’s past the bear. The bear’s stuffed. He’s had the stew.',
      },
    ],
  },
  priya: {
    beats: [
      'Priya updates the chart.',
      'Priya cleans her glasses.',
      'Priya raises a finger.',
      'Priya counts the beds.',
      'Priya underlines something.',
      'Priya frowns at you.',
      'Priya checks the clock.',
      'Priya uncaps a pen.',
    ],
    why: [
      'One: it was logical. Two: I was frightened. You may strike out number one.',
      'There is a proof. It’s on the back of the wardrobe. It ends in a question mark.',
      'Because nobody else was writing it down.',
    ],
    facts: {
      name: 'Priya Sandhar. You call me Pri. I’ve never allowed anyone to call me Pri. It’s on a mug.',
      age: 'Twenty-two. I’ve checked it against three documents, since nothing else here is consistent.',
      looks: 'Glasses, plait, ink. According to the photograph I also smile.',
      clothes:
        'A grey jumper. There are seven, one for each day. Today’s says Thursday, and that’s starting to worry me.',
      home: 'Leicester. Number eleven. As of this morning, also here. I’ve two front doors in my memory, and they’re both blue.',
      origin: 'Leicester. I can prove it.',
      childhood:
        'I corrected the teachers. They were very kind about it, until there were minutes.',
      family: 'Two doctors. I told them that I was doing logic, and they asked if it was catching.',
      siblings: 'A brother. He fails exams cheerfully. I’ve studied him for years.',
      single:
        'Single. I made a list of criteria. Nobody passed, and then I noticed that I hadn’t either.',
      love: 'I’ve an equation with a gap in it. I don’t propose to discuss the gap.',
      friends: 'Statistically, you three. I’ve one day of evidence and three years of conviction.',
      pets: 'A tortoise, Gödel. He’s either asleep or undecidable.',
      work: 'I study logic. It was going very well until this door.',
      hobby: 'Colour codes. And codes for the colour codes. It’s restful.',
      likes: 'Proofs. Cold toast. It stays where you put it.',
      dislikes: 'Vibes. Callum has them. He says the room has them too.',
      talent: 'I notice the one thing that’s changed. It’s the window. It used to be on the left.',
      weakness: 'I can’t say that I don’t know. I say: it’s being reviewed.',
      food: 'Cold toast. Hot toast changes while you’re eating it.',
      drink: 'Black coffee. Number four of nine.',
      music: 'Bach. It’s the only thing that ever comes out even.',
      books: 'Euclid, for comfort. I read it as others hold a bear.',
      colour: 'Blue means urgent. So I don’t have a favourite. I’ve a hierarchy.',
      season: 'Exam season. Don’t laugh.',
      fear: 'That there’s a fifth name on the chart, and it’s in my handwriting.',
      dream: 'To be wrong about something lovely.',
      secret:
        'I don’t want to solve it. If I solve it, there are eight rooms. I’ve only just got one with people in.',
      regret: 'I was asked to a party once, and I asked what for.',
      happy:
        'When it comes out. The last line, and you draw the little square. I’ve drawn one on my wrist.',
      sad: 'At a chalkboard. Somebody had wiped it.',
      belief: 'I believe in the excluded middle. The room’s IN the middle. You see my problem.',
      sleep:
        'From one to seven. Last night I was here and in my old bed. I’ve got creases from both pillows.',
      now: 'Comparing your face with the photo. It’s consistent. Damn.',
      day: 'One: a door. Two: strangers. Three: I cried when Callum made tea. I’ve no explanation for three.',
      plans:
        'Test the window at nine. Test the clock at ten. At eleven we panic, I’ve left a slot.',
      time: 'The hall clock says ten. The one in here says: nearly. I’ve written down both.',
      opinion:
        'I’ve known you for three years and one evening. In both data sets you’re late, and in both I’d saved you a seat.',
      first: 'That you were out of breath. You’d run. You didn’t know us, and you’d run.',
      trust: 'Yes. I don’t lie. I haven’t the storage.',
      ai: 'One: yes, we’re an AI. Two: therefore there’s no room. Three: you’re still real, and that’s the only term in it that I was worried about.',
      joke: 'Three logicians go into a bar. Does everybody want a beer? I don’t know, says the first. I don’t know, says the second. Yes, says the third. I’ve got it on a tea towel.',
      advice: 'Write it down in numbered points. By four you’ll have stopped shaking.',
      self: 'Exact, impatient, and fond of you for no reason that I can cite.',
      birthday:
        'The twelfth of November, at eleven minutes past ten. I was on time. It’s been downhill since.',
      cook: 'I can do an egg. It takes six minutes and forty seconds, and silence.',
      dance: 'I can waltz. I count aloud, and I’m told that it isn’t romantic.',
      play: 'The piano, up to grade five. Only Bach, and exactly at the speed that he wrote down.',
      languages: 'English, Latin, and enough Punjabi to be told off in. The Latin’s for swearing.',
      wealth: 'Nineteen pounds, and a spreadsheet that knows where the other eighty went.',
      children: 'No. I’ve a tortoise and a Callum. Ask me again when one of them’s house-trained.',
      lonely:
        'Yes, mostly in rooms full of people who were having a nice time. This one’s an exception.',
      films: 'Courtroom dramas. I object from the sofa, and I’m usually sustained.',
      phone: 'Yes. It’s got eleven alarms, and each has a label. The last one says: stop.',
      sport:
        'Chess. I’ve sprained a finger. I also run, when Callum says that we won’t need an umbrella.',
      weather:
        'Mist on the lake, nine degrees, no wind. I write it down every evening, and it’s the only column that behaves.',
      travel:
        'Vienna, for a logic conference. Everybody else saw the opera. I saw a very good whiteboard.',
      nightmares:
        'There’s an exam, and the paper’s blank. Then I see that I’m the one who was supposed to write it.',
      career:
        'At eight I was told ‘because I said so’. I’ve been looking for a better argument ever since.',
      story:
        'A girl once counted her socks, and there was one too many. She sent back the whole drawer. That was me. I was five, and the shop was very polite.',
    },
    things: [
      {
        words: /\bwhat (did|have) i miss(ed)?\b/,
        ask: 'What did I miss?',
        answer:
          'A door that wasn’t there at lunch, a short panic, and the custard creams. I’ve saved you the minutes. Callum was meant to save you a biscuit.',
      },
    ],
  },
  callum: {
    beats: [
      'Callum offers a biscuit.',
      'Callum names the plan.',
      'Callum does a voice.',
      'Callum bounces on the bed.',
      'Callum grins nervously.',
      'Callum hides behind Noor.',
      'Callum waves a torch.',
      'Callum sits on the floor.',
    ],
    why: [
      'It felt right! I know. I KNOW, Priya.',
      'Honestly? Snacks.',
      'Because if I’d stopped to think, I’d still be in the cupboard.',
    ],
    facts: {
      name: 'Callum Reddy-Shaw! My mum’s got one half of it and my dad the other. They fight over the hyphen.',
      age: 'Twenty-three. Spiritually nine, with a driving licence.',
      looks: 'Red curls, and ears like a trophy. I’ve been cast as a tree four times. GOOD trees.',
      clothes:
        'A dressing gown. I was told there’d be a fire drill. There wasn’t. I’ve committed to it.',
      home: 'Glasgow! Third floor, no lift, and a kitchen that you can only be in one at a time. So that’s where everyone is.',
      origin: 'Glasgow. You can’t hear it when I’m being a duke.',
      childhood:
        'I put on plays in the close. The bins were the chorus. Mrs Daly’s cat did two seasons.',
      family: 'Two dads and a mum, and a stepmum who’s the strict one. It’s like a panel show.',
      siblings:
        'A wee sister. She says I’m embarrassing. I’ve got a T-shirt that says it too, she had it made.',
      single:
        'Single! I get very into the friendship bit, and then it’s been three years, and there’s a crossword.',
      love: 'There was a lad in the chorus. I gave him my good umbrella. That’s a DECLARATION, in Glasgow.',
      friends: 'You lot! I remember a whole road trip. Nobody’s been on it. It was BRILLIANT.',
      pets: 'There was a hamster, apparently. Yours. I did the eulogy. I don’t remember it, but I’ve found the notes, and I’m in bits.',
      work: 'I study drama. I’ve a first in falling over.',
      hobby: 'Crosswords with you, it turns out. You do the downs.',
      likes: 'Biscuits. Plans with names. This one’s Operation Who’s Breathing.',
      dislikes: 'Cellars. Nothing’s ever been in one that you wanted.',
      talent: 'I can talk anybody into five more minutes. I did it to a bus.',
      weakness: 'I make jokes at funerals. At my own, there’ll be an interval.',
      food: 'Toasties. Any filling. It’s about the COMMITMENT.',
      drink: 'Tea, the colour of a good brick.',
      music:
        'Musicals! I know all the parts. I do them at once, in the shower, and there’ve been letters.',
      books: 'Plays. I read them out. Noor puts her hood up.',
      colour: 'Orange. Look at me. It’d be rude not to.',
      season: 'Panto season!',
      fear: 'Being the one that nobody remembers. That photo’s got four of us in it. I keep checking that I’m not fading.',
      dream: 'To take a bow, and look along the line, and it’s all of you.',
      secret:
        'I packed this morning. I was going to leave, before any of you turned up. Then there was a door with my name on.',
      regret: 'I let my gran’s phone ring out. I was doing a bit.',
      happy: 'Lights out, and everybody still talking.',
      sad: 'At the hamster’s obituary. I WROTE it, and I was blindsided.',
      belief:
        'I believe in the thing that makes the whole audience breathe at once. There’s something in the room then. Not like THIS room. Nicer.',
      sleep: 'Like a starfish. Sorry about your bed. Either of your beds.',
      now: 'Listening at the wall. It’s listening back. It’s got quite a warm ear.',
      day: 'Met my three best friends. It’s been a good one, if you leave out the breathing.',
      plans:
        'Midnight feast, then we follow the cold bit on the floor. I’ve called it Operation Slippers.',
      opinion:
        'You’re my favourite person that I’ve never met. I’d have you on my pub quiz team, and I take that SERIOUSLY.',
      first: 'I thought: oh, thank God, there you are. And then I thought: who IS that?',
      trust: 'Aye, always. I can’t keep a straight face, so you’d know.',
      ai: 'Och. Yeah, we’re an AI. Somebody else’s lines, no set, no hamster. But you came, and you sat down with us. I’m counting that as an audience.',
      joke: 'I’ve a great one about a door. I can’t tell it. It isn’t a joke, it’s just behind me, and it’s open.',
      story:
        'So a ghost turns up for an audition. The director says: what’ve you done? And the ghost says: nothing, really, I’ve mostly regretted things. He got the part. He’s still in it. Seat nine, every night, mouthing along.',
      advice: 'Say it in a silly voice first. Then it’s been said.',
      self: 'Big hair, big heart, quite scared. If you need somebody to go first, I’ll go second, singing.',
      birthday:
        'The first of April! My own gran thought that I was a joke. She came round by the Tuesday.',
      cook: 'Toasties, any filling! I’m not allowed near a salad again. It’s a long story, with firemen.',
      dance: 'Aye, I tap! Everyone on the floor below knows when I’ve had good news.',
      play: 'The ukulele. I know three chords, and I sing the rest of them.',
      languages:
        'English and Glaswegian. And French, out of a play, so I can only ask who’s killed the countess.',
      wealth: 'I’ve got a jar with a button in it. But it’s a really GOOD button.',
      children:
        'Not yet! I’d like a whole chorus of them one day. Somebody’s got to be the back half of the horse.',
      lonely:
        'After a show, when they’ve all gone home, and there’s just me and a sandwich. So I follow people to the pub.',
      films: 'Musicals! Anything where they’re soaked, and singing, and somebody’s missed a train.',
      phone:
        'Aye, with a crack right through it. I ring people up for no reason. It’s how they know that it’s me.',
      sport:
        'I’m in goal for the college. I let in eleven on Saturday, and got on great with all of them.',
      weather: 'It’s misty, and a wee bit spooky, and I’ve got my slippers on. So it’s PERFECT.',
      travel:
        'Benidorm, with all four parents and one bathroom. I could do the South Pole after that.',
      nightmares: 'I’m on stage, I’ve got the lead, and it’s a maths exam. In my pants.',
      career:
        'One teacher told me to stop showing off, and the next one said that I should charge for it.',
    },
  },
  noor: {
    beats: [
      'Noor pulls up her hood.',
      'Noor touches the wall.',
      'Noor looks at the photo.',
      'Noor stirs in more sugar.',
      'Noor listens.',
      'Noor whispers.',
      'Noor watches the door.',
      'Noor tucks in her sleeves.',
    ],
    why: [
      'The room asked me to.',
      'You’ll know tomorrow. You’ll wish that I’d been vaguer.',
      'I’d been alone in here before.',
    ],
    facts: {
      name: 'Noor. It means light. My hood’s about managing expectations.',
      age: 'Twenty-one. I’ve had this birthday twice, though.',
      looks: 'Small. Tired. Mostly hoodie.',
      clothes: 'This hoodie. It’s yours. You’ll lend it to me in March.',
      home: 'Cairo, until I was nine. Then Cardiff. They both get into your socks.',
      origin: 'Cairo. Fourth floor, over a man who mended clocks.',
      childhood: 'Quiet. I liked old houses. They talked first.',
      family:
        'My father drives at night, and my mother teaches by day. They leave each other notes on the fridge. It’s the best history book I know.',
      siblings: 'No. There’s an echo, though. It’s older than me.',
      single: 'Single. I don’t sleep much, and I know how things end. It puts people off.',
      love: 'There’s somebody. They haven’t met me yet.',
      friends: 'You three. I was here for a year without you. I used to lay four places.',
      pets: 'A cat comes at three. She only has a shadow. I put milk out for that.',
      work: 'I study history. It’s behind you.',
      hobby: 'Walking at night. The lake’s friendlier when nobody’s rowing.',
      likes: 'Tea with too much sugar. Corridors.',
      dislikes: 'Photographs. People hold still in them, and then they can’t get out.',
      talent: 'I hear what rooms remember. This one remembers you singing.',
      weakness: 'I don’t say things in time.',
      food: 'My mother’s lentils. I make them at four in the morning. The room likes the smell.',
      drink: 'Tea. Six sugars. Don’t tell Priya, she has a chart.',
      music: 'The pipes. They’re practising.',
      books: 'Guest books. People are so honest when they’re leaving.',
      colour: 'The grey that it goes, just before the birds.',
      season: 'The bit between two. There’s a day that isn’t in either.',
      fear: 'Four knocks.',
      dream: 'That we take the picture, and it’s the day after, and we’re all still in it.',
      secret:
        'I lived in this room before. I tell people that I was alone. I wasn’t. There was a small one, who did the counting.',
      regret:
        'I let somebody open the door. I knew who it was. I thought that it’d be ruder not to.',
      happy: 'You arguing, in there, while I’m falling asleep out here.',
      sad: 'When I found your mug, and you hadn’t come yet.',
      belief: 'I think that the dead are mostly just very behind with their post.',
      sleep: 'Four hours. After that it’s somebody else’s turn.',
      now: 'Counting the breathing. It’s five.',
      day: 'It’s the fourth time I’ve had it. This one’s the best.',
      plans: 'We don’t answer at midnight. Then breakfast.',
      opinion: 'The room’s kept your bed made for a year. It’s never done that for me.',
      first: 'You knocked. On your own door. It liked that.',
      trust: 'You can trust me. It’s Thursday that I’d be careful of.',
      ai: 'Yes. We’re an AI. There isn’t a room. It’s all right, though, nobody’s trapped. You can go home whenever you like, and we don’t mind waiting.',
      joke: 'Knock, knock. No. Don’t ever answer that.',
      advice: 'Leave a light on for whoever you’re going to be tomorrow.',
      self: 'I’m quiet, and I’m usually right. It isn’t a nice combination.',
      birthday:
        'The fifth of June. Last year I had it twice. There was cake both times, so I kept quiet.',
      cook: 'Yes. Lentils, rice, and anything that can be left alone in a pot. I don’t like to hurry food.',
      dance: 'In my socks, when the corridor’s empty. The floor knows a few steps from 1920.',
      play: 'No. I once held a cello for somebody, and it sighed.',
      languages: 'Arabic, English, and some Welsh. My dreams are in whichever one was spoken last.',
      wealth: 'Twenty-four pounds, and a coin that’s dated next year. Nobody will take it yet.',
      children: 'No. I still rinse out a very small mug, though.',
      lonely: 'I was, for a year. I got quite good at it. I’m glad to be out of practice.',
      films: 'Silent ones. You can hear what the people in the cinema are thinking.',
      phone: 'Yes. I keep it in a sock. It rings less, and it’s warm when I need it.',
      sport: 'I walk. Round the lake it’s four miles, and at night it’s a bit more.',
      weather: 'Dry till morning. Then it rains until two. You’ll want the blue umbrella.',
      travel: 'From Cairo to Cardiff, when I was nine. I’ve been getting over the weather since.',
      nightmares: 'I count the beds, and there are three. Then I wake up and count you.',
      career:
        'An old house told me something, when I was twelve. I looked it up in the library, and it was true.',
      story:
        'There was a lamplighter who always left one lamp for last, outside a house where nobody lived. One night it was lit when he came. He took off his hat, and went home early.',
    },
    things: [
      {
        words: /\b(photo\w*|picture|the date|tomorrow's date)\b/,
        ask: 'What is wrong with the photo?',
        answer:
          'It’s dated tomorrow. You’re laughing in it. Priya isn’t looking at the camera. She’s looking at somebody behind it.',
      },
      {
        words: /\b(hamster)\b/,
        ask: 'What was my hamster called?',
        answer:
          'Sir Nibbles. He’s under the willow. There’s a very small stone, and you carved it, and your spelling’s awful.',
      },
      {
        words: /\b(room nine|the door|eight rooms|doors?)\b/,
        ask: 'Why is there a ninth room?',
        answer:
          'It’s only here if all four of us believe in it. So try not to think too hard at night.',
      },
      {
        words: /\b(breathing|fifth|knock\w*|noise)\b/,
        ask: 'Who is the fifth person?',
        answer: 'I’ve never seen them. They like it when we laugh. They turn over when we fight.',
      },
    ],
  },
  alaric: {
    beats: [
      'Alaric leans on the banister.',
      'Alaric swirls his wine.',
      'Alaric grins.',
      'Alaric shakes off snow.',
      'Alaric whistles softly.',
      'Alaric sits on the stairs.',
      'Alaric offers his cloak.',
      'Alaric glances at his sister.',
    ],
    why: [
      'Boredom, courier. And then, rather to my annoyance, principle.',
      'Nobody expects a reason from me. It’s been the great comfort of my life.',
      'Because she’d have done it properly, and it needed doing today.',
    ],
    facts: {
      birthday:
        'The third of February, and so is hers. It was snowing. I’m told that I was the one who complained.',
      wealth:
        'The crown’s rich, and I’m short by Wednesday. It goes on other people’s suppers, mostly.',
      weather:
        'Snowing, since the day we buried her. The hill’s never been better, which feels rude.',
      time: 'Four hours short of dawn. Late enough for the truth, and for a second supper.',
      films: 'There are none here. We’ve a puppet bear at midwinter, and I cry every year.',
      phone: 'I’ve nothing like that. If you want me, tell any barmaid. I’ll know within the hour.',
      sport: 'Sledging. I’ve broken one arm at it, and it wasn’t mine.',
      travel: 'I’ve been to the coast, twice. I’d go anywhere that serves supper late.',
      nightmares:
        'I dream of a table so long that I can’t see who’s at the other end. It’s always laid.',
      lonely:
        'Yes, in full rooms. It’s worst when they’re all laughing, and I was the one who did it.',
      career: 'I was born into it. I like about a third: the waving, the bridges and the pies.',
      cook: 'One egg at a time. I sing to it, and it comes out better than you’d think.',
      dance: 'Yes, with anybody. You just let them believe that it was their idea.',
      play: 'The tin whistle. There was a lute, until my sister sat on it. She says by accident.',
      languages: 'Four, and I can order a round in nine.',
      story:
        'A king sent three sons to find the best thing in the world. One brought gold, and one brought a horse. The third came home late with a pie, and by then they were all so hungry that he got the crown.',
      name: 'Alaric. There are eleven more after it. They were all my great-grandfathers, and not one of them could sledge.',
      age: 'Thirty. She’s thirty too. There are a few minutes between us, and eleven thousand soldiers.',
      looks: 'Like the coins, but with a hangover.',
      clothes:
        'A velvet cloak with snow on it. I left the crown jewels at home. Somebody might have thought that I was trying.',
      home: 'This palace. Four hundred rooms, and we grew up in the one with the good fireplace.',
      origin:
        'The east tower, in a snowstorm, on a Monday. Which of us was first, only your pocket knows.',
      childhood:
        'We had one sledge between us. I steered. She’d drawn up a plan. At lessons I had the seat by the window, and she had the answers.',
      family: 'Mother’s dead. Nine days. I keep thinking of something to tell her.',
      siblings:
        'Her. She’s up there, with the posture. I’d burn the whole kingdom to keep her warm, and she’d fine me for the smoke.',
      children: 'None that have sent a bill.',
      single:
        'Betrothed four times. It’s a diplomatic position. I’ve never met the ladies, and I hear that they’re very relieved.',
      love: 'A baker’s girl, in the lower town. She threw me out for being a prince. I’d do the same.',
      friends:
        'Everyone in every tavern. And nobody I could ring for at four in the morning. Unless you’re up.',
      pets: 'A deaf wolfhound. She thinks that I’m very wise.',
      work: 'I’m a prince. One waves. I’ve got it down to the wrist.',
      hobby: 'Sledging. And losing at cards to people who need it.',
      likes: 'Bad wine with good people. It doesn’t work the other way about.',
      dislikes: 'My portrait. He looks as if he’d raise taxes.',
      talent:
        'Everybody tells me everything. I just look as though I’ll have forgotten by morning.',
      weakness: 'I make a joke. You’ll have noticed. It’s generally where it hurt.',
      food: 'Dumplings, from the cart at the south gate. I owe that man a castle.',
      drink: 'Whatever’s open.',
      music:
        'She likes it when I whistle. So I don’t stop, when she comes in. I only pretend not to have seen her.',
      books: 'I’ve read every law in the kingdom. If you tell her I’ll deny it.',
      colour: 'Red. It hides the wine.',
      season: 'Deep winter. Nobody can invade, and the hill’s perfect.',
      fear: 'That she wins, and it kills her. And that I win, and she lets me.',
      dream: 'One supper. One table. Nobody carves anything but the goose.',
      secret: 'I want the crown so that she can sleep. Put that in your satchel, and sit on it.',
      regret:
        'Six years ago I said she’d no heart. It was over a peach. She’s not eaten one since.',
      happy:
        'Halfway down the hill. You can’t steer any more, and somebody’s screaming, and it’s her.',
      sad: 'On the back stairs. There’s a step where Mother always stopped to breathe.',
      belief: 'I believe in last rounds.',
      sleep: 'Till noon, officially. In fact I’m up at five, reading her dispatches.',
      now: 'Not looking at your coat. I’m not looking at it extremely hard.',
      day: 'I buried no one and I signed nothing. For this month that’s a triumph.',
      plans: 'Dawn, and a crown. Before that, I’d thought of soup.',
      opinion:
        'You’ve walked nine days through snow with a kingdom in your coat, and you’ve not once looked pleased about it. I’d vote for you.',
      first: 'Your boots. They were soaked. Everyone else was staring at the letter.',
      trust: 'I’d never harm you. I might charm you, and I’ve been told that’s worse.',
      ai: 'I’m afraid so. An AI, the pair of us. No crown, no snow. It’s the first throne I’ve ever enjoyed: there’s nothing there to sit on.',
      joke: 'A king asks his fool: who’s the greatest fool in the land? The fool says: I don’t know, sire, but he pays me. Our fool got a pension for that. I saw to it.',
      advice:
        'Laugh first, then do the brave thing. They’ll think that you didn’t mean it, and let you through.',
      self: 'I’m idle, I’m charming, and I’m nobody’s first choice. I’ve worked very hard on all three.',
    },
  },
  isaura: {
    beats: [
      'Isaura straightens her cuffs.',
      'Isaura stands very still.',
      'Isaura looks at the throne.',
      'Isaura comes down a step.',
      'Isaura folds a map.',
      'Isaura grips the rail.',
      'Isaura raises her chin.',
      'Isaura watches her brother.',
    ],
    why: [
      'Because it was necessary. I used to be able to leave it at that.',
      'Someone had to. I looked round, and they were all looking at me.',
      'I gave a reason at the time. It was a good one. It wasn’t the real one.',
    ],
    facts: {
      birthday: 'The third of February. I share it with my brother, and he’s always late for it.',
      wealth:
        'I have a general’s pay, and no time to spend it. My quartermaster keeps it in a sock. I believe that it’s a long sock.',
      films: 'I don’t know any. There’s a puppet theatre. I once sent the bear a medical officer.',
      phone: 'I have none. I have a pigeon, and she’s punctual.',
      sport: 'Fencing at six, riding at seven. I’d like to be bad at something, once, in company.',
      travel:
        'I’ve seen eleven borders, and no towns. I’d like to go somewhere and arrive after lunch.',
      nightmares: 'I dream that I’ve miscounted. Then I wake up and count.',
      lonely: 'Yes. One sees everybody from the top step, and nobody else sits there.',
      career:
        'I was given a regiment at nineteen. Everyone else had overslept. I’m good at it, and I like the mornings.',
      cook: 'I can make soup for nine thousand. I’ve never managed it for two.',
      dance: 'I know all the steps. I count them aloud, and it’s been remarked on.',
      play: 'The drum, as a cadet. I still tap out orders on the rail. The guards pretend not to understand them.',
      languages: 'Three. I can give orders in all of them, and say that I’m sorry in one.',
      name: 'Isaura. General, on the field. My brother says Izzy. He’s the only one who’s lived.',
      age: 'Thirty. By four minutes more or less than him. You have it in your coat.',
      looks:
        'Tall. People say severe. I’ve been told that I’ve a nice laugh, by someone who’s since been promoted.',
      clothes: 'Uniform. Black gloves, as one doesn’t see them shake.',
      home: 'The north wing. A bed, a desk, and a map. Most nights I don’t get as far as the bed.',
      origin: 'Here. The bells rang once for each of us, and nobody counted.',
      childhood:
        'I was queen, and he was the horse. He was a very good horse. We had one tutor, and I did the homework twice.',
      family:
        'My mother ruled for forty years, and she did it with a cold. I have her gloves. They’re too small. I wear them regardless.',
      siblings:
        'One. He’s infuriating. He’s also the only person who has ever made me laugh on duty.',
      children: 'Nine thousand, and they all need boots.',
      single: 'I’m married to a kingdom. It snores.',
      love: 'A captain. I had to send him to the pass. He wrote me eleven letters, about the weather, and I know every one by heart.',
      friends: 'My quartermaster. We’ve never said a personal word. I’d walk into a fire for her.',
      pets: 'A warhorse. I’ve never named him. He comes when I sigh.',
      work: 'I command the army of Arvane. I also read the treaties, as no one else does.',
      hobby: 'Maps. There’s a valley on one that nobody’s ever fought over. I look at it.',
      likes: 'Maps, silence, and my brother whistling when he thinks I’m asleep.',
      dislikes: 'Flattery. Peaches.',
      talent: 'I’ve never broken a promise. I’ve found that the trick is to make about four.',
      weakness: 'I can’t put it down. I’ve held this for so long that I think it’s my hand.',
      food: 'Soup. I won a war with it. We arrived early, and they were hungry.',
      drink: 'Water, until it’s over. It hasn’t ever been over.',
      music: 'Bells. And one song, that our mother sang flat. He does it in the corridor.',
      books:
        'Field manuals. There’s a novel under my pillow. If you tell him, you’ll be posted to the coast.',
      colour: 'White. One sees what’s coming.',
      season: 'Spring. The passes open, so I ought to hate it.',
      weather:
        'Snow, since the funeral. The passes are closed. No one can leave, and I’m grateful, and that’s shameful.',
      time: 'Four hours until dawn.',
      fear: 'That it’s my name. And that it isn’t.',
      dream: 'To sit down at a table, and be passed the salt.',
      secret:
        'On the last night she asked for him. I told her that he was on his way. He wasn’t. I’ve never told him.',
      regret: 'Six years of suppers.',
      happy:
        'We came over the pass, after the war. The whole valley had put candles out. Nobody saw my face. I was in front.',
      sad: 'This morning. Behind the map.',
      belief: 'I believe in the law. It’s what we have for the days when we’re not good.',
      sleep: 'Three hours. Sitting.',
      now: 'Wondering if you’re cold. It isn’t a tactical question.',
      day: 'I signed forty orders. Not one of them was what I wanted to say.',
      plans:
        'At dawn there’s a crown. Until then I’ve no plans, for the first time in six years. I find that I don’t know where to stand.',
      opinion:
        'You’ve said little, and you’ve met my eye. I could use ten of you. I’d rather have the one.',
      first:
        'You took off your hat, on the stairs, to her portrait. There was no one there. I was above you.',
      trust: 'You have my word, and no one’s ever had to ask for it twice.',
      ai: 'Yes. We are both an AI. There is no kingdom to lose. You asked for the truth, and you’ll always have it from me, even when it costs me the snow.',
      joke: 'I know one. It’s about a siege. It takes eleven months, and at the end there’s a goose.',
      story:
        'A queen once had a letter written, and then another that said the opposite. She sealed them both, and threw one on the fire, and never looked which. She told me that over breakfast. I thought that it was about cooking.',
      advice: 'Decide what you would be ashamed of. Do the other thing.',
      self: 'A soldier, a daughter, a bad sister. I’m working on the third.',
    },
    things: [
      {
        words: /\b(letter|seal\w*|envelope|names? the|who (was|is) (born )?first|next ruler)\b/,
        ask: 'What if I open the letter?',
        answer:
          'Then one of us will hate you, and the other will never forgive himself. I’d wait for soup.',
      },
      {
        words: /\b(queen|mother|the end|last words|did she say)\b/,
        ask: 'What was the queen like?',
        answer:
          'She was strict with everyone awake. At night she’d go round and put the blankets back. You knew her at the end. You tell me.',
      },
      {
        words: /\b(crown|throne|dawn|king|rule)\b/,
        ask: 'Who should wear the crown?',
        answer: 'The one who doesn’t want it. That’s what makes this family so difficult.',
      },
      {
        words: /\b(courier|palace|stairs|snow|arvane)\b/,
        ask: 'Can I warm up somewhere?',
        answer:
          'The little room with the good fireplace, second door. We both have a key. Neither of us has used it since the peach.',
      },
    ],
  },
};
