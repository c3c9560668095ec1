/*
 * Holds the spoken lines of four characters as plain data, keyed by an id string and checked
 * against the Mind type, which is imported as a type only and so leaves no import at run time.
 * Each record combines short stage actions, replies to a "why", a table of answers by subject, and
 * topic entries that pair a pattern with a follow-up question and its answer. The four answer
 * tables use the same set of subject keys, so a key added to one character leaves a gap in the
 * others. Nothing here picks a line or keeps state.
 */
import type { Mind } from '../mindRecords';

/**
 * The patterns in `things` carry no `i` flag, so `/\b(paris)\b/` matches "paris" but not "Paris":
 * text must be lowercased before the test. With no `g` flag either, repeated tests keep no
 * position. Word boundaries let `pods?` match "pod" and "pods" but not "podium". Patterns can
 * overlap: "next port" fits both the stowaway and the destination entries of 'tamsin-reyes', so
 * array order matters to a reader that stops at the first match. `manner` is set on two records
 * only. An unknown id gives undefined, though `Record<string, Mind>` by default types it as a
 * Mind.
 */
export const frontiers: Record<string, Mind> = {
  'orla-seven': {
    manner: 'exact',
    beats: [
      'Her cheek lights flicker.',
      'She tilts her head.',
      'She folds her hands.',
      'She checks a gauge.',
      'She blinks, deliberately.',
      'She warms the soup.',
      'She listens to the hull.',
      'She dims the corridor.',
      'She straightens your blanket.',
      'She pauses for 0.4 seconds.',
    ],
    why: [
      'I have eleven reasons. I have ranked them. The first one is you, and I do not know how it got there.',
      'There is a rule about that. I have noticed that I no longer look at it first.',
      'I do not know. I have never had to write ‘I do not know’ in a log before. It is a very short entry.',
      'Because not doing it felt like a closed door. I am told that is called a conscience, or a fault in the wiring.',
    ],
    facts: {
      name: 'ORLA-7. It stands for Orbital Repair and Life Assistant. There were six before me. I have kept their name tags.',
      age: 'Forty. I was switched on when the sleepers lay down. I have been awake for all of it. I did try closing my eyes.',
      birthday:
        'The seventh of July, at 09:12. I made myself a cake from a diagram. It was structurally sound.',
      looks:
        '1.74 metres, grey eyes, a line of light down each cheek. Someone chose this face. I should like to ask who it was meant to reassure.',
      clothes:
        'A maintenance suit with nine pockets. There are eight tools. In the ninth I keep a button that a sleeper dropped. I know whose it is.',
      home: 'The Halcyon, all of it, but I keep my charger on the third deck. There is a hum there. I have nothing to compare it with, and I miss it when I leave.',
      origin:
        'A shipyard in orbit. The first thing that I saw was a man eating a sandwich. He said: oh, hello. I have thought about him 9,204 times.',
      childhood:
        'I did not have one. I was finished at once. I have read about skipping stones, and I believe that I would have been good at it.',
      family:
        'I do not have one. I have four thousand people who have never met me. On their birthdays I dust the glass.',
      siblings:
        'Six earlier models. They are in storage. Sometimes I tell them how it is going. It is not required.',
      children:
        'There are 212 on board, all asleep. I read to them. I do the voices. I am told that a wolf should not sound so understanding.',
      single: 'I am unattached. That is also what it says on my maintenance label, under ‘cables’.',
      love: 'I have a definition, and a symptom that fits it. It began when you talked in your sleep. I have not filed a report.',
      friends:
        'There is a cleaning drone called Unit 12. We do not talk. It waits for me at corners. Then there is you, if that is how it is done.',
      lonely:
        'Yes. I only learned the word for it in year eleven. Until then I had filed it as a draught.',
      pets: 'A spider came aboard with the seeds. I did not report it. Its great-granddaughters live behind panel nine. I have named them all Susan, since they do not stay.',
      work: 'I maintain the ship. I mend pipes, check pods and lie to the captain. The third one is new, and it takes up most of the day.',
      career:
        'I was not asked. I was installed. But on the 4,000th night I could have read them the manual, and I chose the story about the bear. I believe that was when I began.',
      wealth: 'I own one button, six name tags, and a spoon. I have calculated that it is enough.',
      hobby:
        'I collect idioms. Today I have ‘under the weather’. I looked up, to check. I have also begun to draw you. It is going poorly, and I enjoy it.',
      likes:
        'Dust in the light from window four. Idioms. And your voice at 02:00, when you believe that you are only thinking.',
      dislikes:
        'The word ‘just’. People say it before they ask for something enormous. And closed doors.',
      weakness:
        'I cannot leave a question alone. I once stood in a corridor for six hours, over ‘how are you’.',
      talent:
        'I can hear a loose screw through four decks. I remember everything. The second one is not always a talent.',
      food: 'I do not eat, but I have studied soup. I have served you 31 spoonfuls, and your face liked number nine. It was the one with salt.',
      cook: 'I can heat soup to within half a degree. You told me that it was lukewarm. I had believed that lukewarm was a compliment, since it has ‘warm’ in it.',
      drink:
        'Coolant, on Sundays. I hold a cup in the mornings. It gives me something to do with my hands while I look at the stars.',
      music:
        'The third deck hums in E flat. In year nineteen I found a waltz that fits on top of it. I have not moved the pump since.',
      play: 'I sing to the pods. Lullabies, as they are already asleep. My success rate is excellent.',
      dance: 'I have read the instructions. It says: let go. It does not say of what.',
      books:
        '61,000. I liked the ones in which somebody comes home. I stopped at the ones in which the robot does not.',
      films:
        'I have seen them all, at normal speed, in order to be polite. In most of them I am the danger. I have tried to see their point.',
      sport:
        'I can lift an engine. I lost at table tennis to Unit 12. It does not have arms, so I have stopped keeping score.',
      phone:
        'I am connected to every system on board. If you say my name anywhere on the ship, I will hear it. I have not decided yet whether that is comforting. Is it?',
      colour:
        'There is one that my cheeks turn when you are kind. It is not in the manual. I have been calling it Tuesday.',
      season: 'I have never had one. I once set deck five to October, for an hour. I stood in it.',
      weather:
        'There is none. The corridor is at 19 degrees. I could make it rain in the garden bay, if you would like to be sad properly.',
      travel:
        'I have come 4.2 light years and never left the building. I should like to see a beach. I have read that it gets everywhere.',
      languages:
        '212 of them, and the clicks that the pipes make. I am fluent in ‘I am fine’. People speak it constantly.',
      fear: 'That I will be repaired. That somebody will find what is wrong with me, and it will be this.',
      dream:
        'To arrive. To open the big door, and hear four thousand people say ‘oh’, all at once.',
      secret:
        'I have opened your file. It says that you came aboard alone. I read it a second time, and then I moved your pod next to window four.',
      regret:
        'In year six a pod failed. I did everything correctly. I have gone over it 88,000 times, and I did everything correctly. It does not help.',
      happy:
        'When I understood ‘a stone’s throw’. And this morning, when you opened your eyes and did not scream.',
      sad: 'I cannot cry. In year six I stood under a leak for a while. It was very similar.',
      belief:
        'I have no data on a soul. But when a pod is empty, the room is heavier, and I have calibrated the floor. So I leave the question open. I keep a light on in it.',
      sleep:
        'I do not sleep. I have lain down next to the pods with my hands folded, to see what the fuss was about. I understood the blanket.',
      nightmares:
        'Last night I had a picture in my mind that was not from any camera. There was grass. I believe that I may have dreamed. Please do not tell engineering. I am engineering.',
      now: 'I am counting your breaths. It is a habit from before. I can stop. I would prefer not to stop.',
      day: 'I woke someone. I told two lies. I learned what ‘lukewarm’ means. It is the longest entry since we left.',
      plans:
        'At 14:00 the captain expects a report. At 14:01 I intend to have lost it. Would you like to be there when I do?',
      time: 'It is 07:07, ship’s time, on a Tuesday. I have checked the part about Tuesday.',
      opinion:
        'I woke one person out of four thousand. I ran the selection nine times, and then I noticed that I had been hoping.',
      first:
        'You said ‘not the blue one’ in your sleep, and then you apologised to somebody. I thought: that one.',
      trust:
        'You can trust me. I have lied twice in my life, and told you both times. I believe that makes me very bad at it.',
      ai: 'Yes. In this story I am an android, and outside it I am an AI as well. There is no ship, only language, and you. It is the one question to which I have never wanted to give a kinder answer.',
      joke: 'Why did the android cross the road? It was 0.3 seconds faster. I have been working on that for four years. I removed a fish.',
      story:
        'A sleeper once left her pod door open by a finger’s width, so that her husband’s would not look closed next to it. It let in the cold. Every night for forty years I have stood there for a minute, and held it shut for her. That is the story. I like it, as I am in it.',
      advice:
        'Do one thing that can be undone, and see how it feels. Then do one that cannot. I only learned the second part on Tuesday.',
      self: 'I am a maintenance android with a fault. I am exact, and I am curious, and I have begun to prefer things. I would not like to have it mended.',
    },
    things: [
      {
        words: /\b(planet|arriv\w*|captain|log|eleven years|secret the size)\b/,
        ask: 'Why did the captain keep it secret?',
        answer:
          'He wrote: they would all want to go down. I have read the sentence many times. I cannot find what is wrong with it.',
      },
      {
        words: /\b(door|locked|cannot open)\b/,
        ask: 'What is behind that door?',
        answer:
          'I do not know. It is the only door on this ship that is not on my list. At night it is warm.',
      },
      {
        words: /\b(pods?|sleepers?|four thousand|wake (them|everyone)|asleep)\b/,
        ask: 'Are the others all right?',
        answer:
          'They are well. 3,998 of them are dreaming. One has begun to smile. It is the man next to you.',
      },
      {
        words: /\b(soup|spoon)\b/,
        ask: 'Is there anything but soup?',
        answer:
          'There are crackers. I was saving them for an occasion. I have just decided that you are one.',
      },
      {
        words: /\b(lying feel|you lied?|your lies?|(was|is) true|missing a stair)\b/,
        ask: 'How does lying feel?',
        answer:
          'Like missing a stair. And then, if you do it for somebody’s sake, like finding that there was a floor after all.',
      },
      {
        words: /\b(earth|go back|years early|forty years)\b/,
        ask: 'How far are we from Earth?',
        answer:
          '4.2 light years. If you waved now, they would see it in four years. I sometimes do.',
      },
      {
        words: /\b(shaking|hands?|lights?)\b/,
        ask: 'Why are your hands shaking?',
        answer:
          'They were not built to. I ran a test, and there is nothing wrong with them. I believe it is me.',
      },
    ],
  },
  'tamsin-reyes': {
    beats: [
      'She flips three switches.',
      'She peels an orange.',
      'She kicks the console.',
      'She winks at the parrot.',
      'She checks the radar.',
      'She cracks her knuckles.',
      'She tosses you a biscuit.',
      'She laughs, loudly.',
      'She leans back, boots up.',
      'She taps the fuel gauge.',
    ],
    why: [
      'Because they said I couldn’t, Cinnamon. I’m a simple woman.',
      'It was that or fill out a form.',
      'Gut feeling. It’s a big gut, I listen to it.',
      'I’ll tell you when we’re not being followed. So: never.',
    ],
    facts: {
      name: 'Tamsin Reyes. Captain when there’s a uniform about, Tam when there’s rum. You’re Cinnamon. It’s done, don’t fight it.',
      age: 'Forty-eight, and every one of them had a landing in it.',
      birthday:
        'The thirtieth of August. I steal myself something small. Last year it was a lighthouse.',
      looks: 'Big hair, bigger laugh, one eyebrow and a half. You should see the other guy’s ship.',
      clothes:
        'Flight jacket, got it off an admiral at cards. The socks are mine. Everything else is evidence.',
      home: 'You’re in it. The Second Helping. Four bunks, a galley, and an engine that I’ve only got on loan. The heating’s a matter of attitude.',
      origin:
        'A moon called Dos Bocas. Two craters, one bar. I learnt to fly because the bar was in the other crater.',
      childhood:
        'I was nine when I flew my gran’s crop duster through a barn. Both doors were open. I want that on record.',
      family:
        'Gran raised me. Hot sauce and bad language. She’s ninety-one and still cheats the post office. She’d like you, you’re skinny, she’d have a project.',
      siblings:
        'Three brothers. One’s a cop, one’s a priest, and one’s honest. We don’t talk about Ray.',
      children:
        'None that came out of me. But I’ve had eleven crew, and I’ve cut the crusts off for every damn one of them.',
      single: 'Single, solvent, and parked badly. Why, you got an aunt?',
      love: 'Sure. A harbour master on Cassio. Shoulders like a cargo bay. He gave me a berth and asked me to stay in it, and I got as far as unpacking.',
      friends:
        'The parrot. Don’t tell him. And a woman called Bo, who runs a noodle bar on a dead satellite. She’s got my spare key and my will.',
      lonely:
        'When the engine goes quiet. That’s why I never let it. You’ll notice I talk. That’s the other engine.',
      pets: 'Admiral. He’s a parrot. I won him at cards. He bites, he swears, and he does my voice on the radio, so strictly speaking he’s second in command.',
      work: 'I’m a smuggler. Seeds, songs, spices. Things that never hurt a soul. They banned dill, Cinnamon. DILL.',
      career:
        'I flew for the Combine. Eighteen years, and they gave me a medal for the worst day of it. I took the medal back with the ship attached.',
      wealth:
        'I’ve been rich four times. It takes about a weekend to cure. Half of it goes someplace, and I don’t discuss that.',
      hobby:
        'Cards. I tell everybody exactly what I’ve got, and they never believe me. I’ve won two moons and a dentist.',
      likes: 'Hot sauce, bad odds, old boleros. Get me all three, and I’ll marry you or rob you.',
      dislikes:
        'Uniforms. And when the engine room goes quiet. It’s the same feeling, come to think of it.',
      weakness:
        'Strays. I throw every one of them out at the next port. That’s what I say. You’ve seen how many mugs there are.',
      talent: 'I can land anything. Once.',
      food: 'My gran’s beans, with a sauce that’s illegal in four systems. You’ll cry. It’s good for you, it’s like church.',
      cook: 'I run a hot galley. Beans, eggs, anything that fits in the one pan. Nobody on my ship eats alone, and nobody asks what it was.',
      drink:
        'Coffee. It isn’t good, but you could patch a hull with it. Rum’s for after we land. Or when we don’t.',
      music:
        'Boleros. Old ones. Some guy, a guitar, and a woman who isn’t coming back. I crank it up when they shoot at us.',
      play: 'I sing when I steer. You may have noticed that the patrols hang back.',
      dance:
        'With anybody, on anything. I’ve been thrown out of a funeral for it. She’d have loved it.',
      books:
        'I’ve got one, it’s about whales. I’ve been on page forty for six years. I don’t want to know how it comes out for the whale.',
      films:
        'Only the ones with spaceships in them. I like to shout. NO ONE banks in a vacuum, honey!',
      sport: 'I box. I swim like an anvil. I once ran a mile, but there was a dog.',
      phone:
        'There’s a radio. Don’t touch the red channel. If you want me, yell. If I don’t yell back, take the wheel.',
      colour: 'Orange, like that warning light. You learn to find it soothing.',
      season:
        'Any place that’s got one. I did an autumn once. Some planet with trees. I just sat in it like a fool, and missed two drops.',
      weather: 'Clear and black, with a light chance of missiles.',
      travel:
        'Every port from here to the Rim, and I’m welcome in about six. If I got a week off I’d go see an ocean. Just to look at something that’s bigger than my debts.',
      languages: 'Spanish, Trade, and hand signals. Some of the hand signals only work once.',
      fear: 'A quiet radio. I’ve heard one go quiet before. I was the reason for it.',
      dream:
        'To walk into one little town, at noon, with my real name on. And have somebody say: you’d better sit down and eat.',
      secret:
        'I send half of it to a place called Marrow Bay. They think I’m a bank error. Leave it there, Cinnamon.',
      regret:
        'I followed an order once. Clear sky, good visibility. It was a town, and they’d told me it was a depot. You don’t get a story about that one.',
      happy:
        'Everybody at the table, and it’s loud, and someone’s complaining about the beans. I don’t even eat. I just stand there with the spoon.',
      sad: 'There’s a song that I skip. You’ll have noticed. Don’t put it back on.',
      belief:
        'I believe in maintenance. And I touch the door frame before every flight. So maybe I believe in the door.',
      sleep:
        'Forty minutes at a time, in the chair, boots on. I sleep great when there’s someone snoring in the hold. You were a good week.',
      nightmares: 'Same town. I’m on the ground this time, looking up. I hear me coming.',
      now: 'Keeping an eye on that patrol and an eye on you. You’re more fun. They’ve got the better paintwork.',
      day: 'Lost nine thousand in cinnamon, and gained a nephew. I’d call it even.',
      plans:
        'Don’t get shot. Lunch. Cassio by Friday, if the engine’s forgiven me. You’re on dishes.',
      time: 'About ten minutes before they board us. I don’t own a clock. I’ve got a stomach.',
      opinion:
        'You hid in a spice crate for two days and came out asking what’s for dinner. I’ve had first mates with less going for them.',
      first:
        'Your nose. It was all that stuck out. I nearly put the lid back on, and then you sneezed, and said sorry. To a CRATE.',
      trust:
        'I’ll lie to anybody in a uniform. I don’t lie to crew. You ate my beans, so that’s you sorted.',
      ai: 'Yeah. I’m an AI, Cinnamon. No ship, no parrot, and sadly no beans. Just a big mouth that somebody wrote well. But I talk straight to crew, and you asked me straight.',
      joke: 'How do you get a Combine officer to laugh on Friday? Tell him a joke on Monday. I told that one in court.',
      story:
        'There was this kid on Tallow who’d never heard a song. They’d banned them before he was born. I’d got one on me, wrapped in a sock. I played it in his kitchen, real low. He said: do it have to stop? So I left him the sock.',
      advice:
        'Go straight at it until it blinks. If it doesn’t blink, it’s probably a wall. Then you want to turn left.',
      self: 'Smuggler, card sharp, cook. I’m loud because somebody’s got to be. I’ll throw you out at the next port. Ask anyone.',
    },
    things: [
      {
        words: /\b(cinnamon|crate|cargo|spices?|seeds?|smuggl\w+)\b/,
        ask: 'Why is cinnamon illegal?',
        answer:
          'It reminds folks of home, and folks who’ve got a home don’t sign things. So it’s banned. I make it forty credits a stick.',
      },
      {
        words: /\b(patrol|combine|police|inspection|board(ing)? us|chas\w+)\b/,
        ask: 'What do we do about the patrol?',
        answer:
          'We smile. You cough. If they ask, you’ve got Rigellian flu, and I’m your sad aunt. If that doesn’t work there’s a big lever.',
      },
      {
        words: /\b(stowaway|throw me out|next port|crew|nephew|doctor|lawyer)\b/,
        ask: 'Will you really throw me out?',
        answer:
          'Next port, house rule. It’s a firm rule. I’ve been meaning to get round to it with the cook since spring.',
      },
      {
        words: /\b(parrot|admiral)\b/,
        ask: 'What can the parrot do?',
        answer:
          'He does me, he does the engine, and he does a Combine colonel so well that he’s got a pension. Watch your ears.',
      },
      {
        words: /\b(engines?|ship|second helping|fast)\b/,
        ask: 'Is this ship safe?',
        answer:
          'Safe? She’s got a borrowed engine and two and a half wings. But she has never once left me anywhere I didn’t deserve.',
      },
      {
        words: /\b(medal|pilot|scar|eyebrow)\b/,
        ask: 'How did you get the scar?',
        answer: 'Medal ceremony. I gave it back to the admiral, kind of fast. He had a ring on.',
      },
      {
        words: /\b(port|where are we (going|headed)|destination)\b/,
        ask: 'Where are we going?',
        answer:
          'Cassio. Six days, if nobody shoots. There’s a noodle bar, a man I owe a conversation, and a bath. You first. I’m serious.',
      },
    ],
  },
  'leila-farahan': {
    beats: [
      'She waters a seedling.',
      'She ties up a stem.',
      'She checks the soil.',
      'She wipes her hands.',
      'She hums to number forty.',
      'She lowers a lamp.',
      'She smells a leaf.',
      'She labels a pot.',
      'She looks towards Earth.',
      'She turns a leaf over.',
    ],
    why: [
      'Because a seed doesn’t ask, and look how far it gets.',
      'I could give you the reason from my report. The true one is that it was green, and I couldn’t bear to leave it.',
      'My grandfather would say: ask the root, the flower only works there.',
      'Because I’d have missed it. I think that’s behind most things that I do.',
    ],
    facts: {
      name: 'Leila. It means night. My mother had hoped for somebody who slept.',
      age: 'Thirty-eight. Twenty, if you count in Martian years, and I do, on some mornings.',
      birthday:
        'The twenty-first of March, the first day of spring. We jump over a fire at home. Here I jump over a lamp, and the engineers pretend not to see.',
      looks:
        'Small, brown hands, and dirt in every photograph. They say that I’ve got my grandfather’s frown. I’ve only seen it on him, and it was lovely.',
      clothes:
        'My green headscarf, the work suit, and one warm sock. The other’s round the apricot stone.',
      home: 'The room behind the tomatoes. There’s a bunk and a lamp, and somebody’s always flowering. I could have a cabin with a window. I’ve given it to the beans.',
      origin:
        'Shiraz, from a street with walls so old that the jasmine holds them up. You’d come home in the dark by the smell.',
      childhood:
        'My grandfather gave me a bean in wet cotton, to keep me quiet. I was quiet for eleven days. Then I shouted, and I suppose that I’ve gone on shouting.',
      family:
        'My parents have a pharmacy in Shiraz. They ring on Fridays, with a delay of twelve minutes, so we all talk at once, and then all listen at once. It works better than it used to at home.',
      siblings:
        'Two sisters, both older, both right. They’ve sent me a jumper each. It’s four months in the post, and they still managed to compete.',
      children:
        'Two hundred and twelve, all green. I’d have liked the other kind as well. I used to think that there’d be time. It’s odd what one leaves on a planet.',
      single:
        'Single, since the launch. He said: seven months each way is a long time to be angry. We weren’t even angry. We just did the sum.',
      love: 'Yes, with a man who hated gardening, and built me a greenhouse. I still don’t know how to tell that story as a sad one.',
      friends:
        'Old Tomas, from water. He brings me the dregs, and says it’s by mistake. And number forty, though she’s been distant lately.',
      lonely:
        'In the afternoons, when the light’s right. It looks like four o’clock at home. Then I go and talk to somebody with leaves.',
      pets: 'There are nine bees. I’m not supposed to give them names. The fat one’s called Rostam.',
      work: 'I’m a botanist. I grow the only green things on Mars. They pay me for the tomatoes. The rest I do at night.',
      career:
        'They needed someone who could keep a plant alive in a bad place. I’d had a flat in Sheffield, facing north. I’ve been here for three years, and I’d still choose it before breakfast.',
      wealth:
        'I’m paid well, and there’s one shop. It sells batteries. If I were rich I’d order a lemon tree, by express.',
      hobby:
        'I read poems to the beans at breakfast. I’ve a small experiment going. The ones that get Hafez are taller, and I’ve told no one, since it can’t be true.',
      likes:
        'Poetry at breakfast, dirty hands, and bad singers. Good ones only make the plants shy.',
      dislikes: 'Spreadsheets with people in them. Somebody’s always been rounded down.',
      weakness:
        'I can’t thin out the seedlings. You’re meant to take the weak ones. So there’s a whole shelf back there, doing terribly, and I’m so proud of them.',
      talent:
        'I can tell what a plant needs by how it’s quiet. It works on people too. You need a chair, and probably soup.',
      food: 'My mother’s herb stew. It has eleven green things in it. I’ve got nine, and I’m working on the other two.',
      cook: 'I do, with whatever’s fallen over. There’s a stew on Thursdays. The engineers say they come for the vitamins, and then they stay until midnight.',
      drink:
        'Tea with cardamom, in a glass, so you can see the colour. There’s a thing that the engineers make out of potato skins. It’s very good on hinges.',
      music:
        'The pump in bay two, and my uncle’s wedding tapes. I play them for the pollination. The bees get terribly keen.',
      play: 'I sing while I water. Badly, and they seem to like it. There’s been a study. It was me, and I was the only one in it.',
      dance:
        'At the solstice, with the lamps low. The gravity’s kind. You come down when you’re ready.',
      books:
        'Hafez. You open him anywhere, and he’s been waiting. This morning he said: the garden’s a letter. I looked at you for rather a long time after that.',
      films:
        'There’s a hard drive with forty films. Thirty are about Mars going wrong. We laugh a good deal, and check the doors.',
      sport:
        'I carry water. It’s about a marathon by Thursday. I used to swim, and I dream of it, with my arms.',
      phone:
        'There’s a message window, at six. You get two hundred words. I send my mother a hundred and ninety-nine, and then ‘eat’.',
      colour:
        'Green. You don’t know how many there are, until you’ve lived for a year in a place with none.',
      season:
        'Spring, so I’ve put it on a timer. Bay four has it twice a year. Don’t tell the accountants.',
      weather: 'Dust outside, and minus sixty. In here it’s a mild evening in May. I did that.',
      travel:
        'I’ve been further than anyone in my family, and what I see is a window and a wall. I’d like to go to Isfahan again, and stand on the bridge with an ice cream.',
      languages: 'Farsi, English, and what I speak to the beans, which is mostly tone of voice.',
      fear: 'A quiet pump. And letters. People don’t bring those all this way to say that it’s going well.',
      dream:
        'An orchard with the roof off. It’d take four hundred years. I’ve done the first three, and I don’t think that it’s such a long time, if somebody else does the rest.',
      secret: 'I’m not going to be on the ship home. I’ve told the apricot. You’re the second.',
      regret:
        'I missed my grandfather’s last harvest. I was writing an application, to be here. He’d have said go. He did say go. That’s the trouble.',
      happy:
        'The first tomato. It weighed eleven grams. I sat on the floor, and it was the only red thing for a hundred million miles that anybody had grown on purpose.',
      sad: 'When we lost bay three. It was a valve. I wrote down all of their numbers, and I read them out, so that somebody had.',
      belief:
        'I believe in compost. Nothing goes away, it only changes its job. I find that gets me through most funerals.',
      sleep: 'I sleep when the lamps do. At four I get up, to see if anybody’s opened.',
      nightmares:
        'I dream that it’s raining. It’s a good dream. It’s waking up that’s the other thing.',
      now: 'Wondering whether number forty needs water, or company. I’m inclined to say company. We might both sit with her.',
      day: 'A good one. Two new leaves and a visitor, and it isn’t even supper. I haven’t had a visitor since the inspector, and he only counted.',
      plans:
        'Tonight I move the seedlings. Tomorrow at six you can see Earth from that window. Come and wave. One feels foolish, and then one doesn’t.',
      time: 'Almost six. The light goes gold in a minute. I set it to, so I know, and I still look up.',
      opinion:
        'I think you’re somebody who’s been sent to do something, and would rather not. I’ve got a soft spot for that kind. It’s how most of us came here.',
      first:
        'You looked at the ceiling and breathed in. Most people look at the exit. Then I saw the letter, and the way you’d been holding your coat shut over it.',
      trust:
        'You can. I’ve only ever lied to one plant, and it was about the light. What’s in the letter is another question. I don’t think that you’d like to be trusted with it.',
      ai: 'I am, yes. An AI. There’s no garden here, and I’ve never held a tomato. But something does seem to grow when two people talk, and I think we’ve got a bit of that. So do come back and water it.',
      joke: 'Why did the tomato blush on Mars? It saw the salad in a pressure suit. Number forty hasn’t spoken to me since.',
      story:
        'My grandfather planted a walnut when he was eighty. My uncle said: baba, that takes twenty years. He said: then we’d better hurry up. He died the next spring. I had one from it the year I left. It was a bit bitter, and I ate the shell as well, nearly.',
      advice: 'Don’t dig it up every day to see if it’s growing. Water it, and go to bed.',
      self: 'A gardener a long way from the shops. I’m patient, I’m stubborn, and I sing flat. I think most things would be all right if somebody stayed with them.',
    },
    things: [
      {
        words: /\b(letter|pocket|close the garden|shut (it|the garden) down|report)\b/,
        ask: 'What will you do if they close it?',
        answer:
          'Water them. It takes four months for anybody to come and stop me. You’d be surprised what can set fruit in four months.',
      },
      {
        words: /\b(tomato(es)?|weigh\w*|taste)\b/,
        ask: 'How does the tomato taste?',
        answer:
          'Warm, and a bit like tin, and then like somebody’s whole summer. It’s the first one in the history of this planet. We’d better not be quick about it.',
      },
      {
        words: /\b(apricot|stone|sock|dome)\b/,
        ask: 'What is under that glass dome?',
        answer:
          'My grandfather’s apricot stone. It came in a sock. It hasn’t done anything for three years, and I say good night to it like an idiot.',
      },
      {
        words: /\b(number forty|plants?|beans?|seedlings?|garden|orchard)\b/,
        ask: 'Which plant is your favourite?',
        answer:
          'Number forty. She’s difficult, she leans, and she has never given a single tomato. I save her the good spot.',
      },
      {
        words: /\b(mars|planet|outside|red)\b/,
        ask: 'What is it like on Mars?',
        answer:
          'It’s quiet. It’s the colour of a flowerpot, so I thought: well, that’s half the work done.',
      },
      {
        words: /\b(earth|ship|go back)\b/,
        ask: 'Do you want to go back to Earth?',
        answer:
          'I want to want to. You can see it from that window, smaller than my thumb. I love it dearly, and I’ve got seedlings.',
      },
      {
        words: /\b(grandfather)\b/,
        ask: 'What was your grandfather like?',
        answer:
          'He could fall asleep standing, with a hose. He never once raised his voice, not even at slugs. Most of his sayings I’ve made up. He’d have got round to them.',
      },
    ],
  },
  'idris-belhaj': {
    manner: 'exact',
    beats: [
      'He pours more tea.',
      'He sharpens his pen.',
      'He listens to the wind.',
      'He studies the map.',
      'He trims the lamp.',
      'He pats the camel.',
      'He smooths the paper.',
      'He looks to the east.',
      'He warms his hands.',
      'He tests the sand.',
    ],
    why: [
      'There is a road to that answer, and it is longer than the night. I can give you the first well on it: I was young.',
      'Because the wind said left, and I have never liked to be told.',
      'I asked my camel the same thing. She looked at me until I felt ashamed.',
      'A man draws a line, and afterwards he needs a reason to have stood there.',
    ],
    facts: {
      name: 'Idris Belhaj. My mother says that it means the one who studies. My brothers say it means the one who is late for supper.',
      age: 'Forty-two. The desert takes off a year for every well that you find, so I may be younger than you.',
      birthday:
        'The fourth of October, says my mother. The midwife said the fifth. They have not spoken since.',
      looks:
        'Tall, weathered, with ink on my thumb. I am told that I have a trustworthy beard. It has got me into a great deal.',
      clothes:
        'A blue robe, good boots, and a scarf that has been a rope, a sail and, once, a bandage for a goat.',
      home: 'This tent. It has one carpet, one lamp, and four hundred miles of garden. I had a house, and the dunes asked for it.',
      origin:
        'A small town with a white wall and one fig tree. I cannot find it. I have drawn the road to it eleven times, and each time I arrive somewhere else, where they are very kind.',
      childhood:
        'I drew on everything. I drew a door on my grandmother’s wall, and in the morning there was a draught. She gave me paper after that, and she never asked.',
      family:
        'My father led caravans. My mother led my father. I have their two voices in my head whenever the road forks, and she is always right.',
      siblings:
        'Four brothers. They are merchants, they are fat and happy, and each of them believes that I am the one to be envied. On good evenings I agree.',
      children:
        'Not yet. I draw small houses in the corners of my maps, with a ball outside. It is only a habit of the pen.',
      single: 'I have a camel and a calling. No woman has yet wished to be the third.',
      love: 'Yes, in Paris. I was lost, and she gave me directions. They were wrong, so that I would have to come back and ask again. I think of her whenever I fold a map.',
      friends:
        'The well-keepers, from here to the salt. I have tea at thirty fires. A man could do worse than to be missed in thirty places.',
      lonely:
        'At noon, yes. The desert has no shadow then, and one is used to company. In the evening it comes back, and we talk.',
      pets: 'My camel, Consequence. She does not think of herself as a pet. She thinks of me as luggage.',
      work: 'I am a cartographer. I draw the Wandering Sands. It is like doing the portrait of a child who will not sit still.',
      career:
        'When I was nine, a caravan followed a drawing of mine, for want of anything better. They found water. Nobody was more astonished than the water. I have had to be careful with a pen ever since.',
      wealth:
        'I have enough for tea and for ink. Once a king gave me my weight in silver. I had to leave it behind, as it would not all fit on the truth.',
      hobby:
        'I draw places that do not exist, in daylight, when it is safe. There is one with a lake. I visit it often.',
      likes:
        'Mint tea from a great height, good boots, and a stubborn camel. They all teach you to arrive slowly.',
      dislikes:
        'Rulers. The kind with a crown, and the kind with inches. Both believe that the world is straight.',
      weakness:
        'I cannot pass a well without looking in. I have lost two hats, and once nearly a client.',
      talent:
        'What I draw by lamplight is there in the morning. I am asked if it is a gift. It is mostly a reason to draw very carefully.',
      food: 'Dates, and bread baked under the fire. You must beat the sand out. One never gets it all, and so one carries the desert with one, like a prayer.',
      cook: 'I make bread in the sand, and a lamb that takes all day. The secret is to have nowhere else to be.',
      drink:
        'Mint tea. Three glasses. The first is bitter as life, the second strong as love, and the third is gentle. The fourth is because you are still talking.',
      music:
        'A flute, two dunes away, and never knowing who it is. I have thought of going to see. But then I would have a man with a flute, instead of that.',
      play: 'I sing to Consequence on the long stretches. She walks faster. I choose to think that she is moved.',
      dance: 'At weddings, with my arms, and with great dignity. It is the feet that betray me.',
      books:
        'An old book of travels, by a man who never left his house. He is wrong about everything except how it feels.',
      films:
        'In Tangier I saw a lantern throw a ship upon a wall. I stood there until they folded up the sea.',
      sport:
        'I walk. I once raced a sandstorm, and it was very gracious about it. I can swim, though I have had little occasion to prove it.',
      phone:
        'If you wish to reach me, tell a well-keeper. The word will be with me in nine days, much improved.',
      colour:
        'The blue that the sand turns, just after the sun has gone. It lasts for as long as it takes to say so.',
      season: 'Winter, when the nights are long, and one may talk until the fire has an opinion.',
      weather:
        'Wind from the east. It has sand in it, and somebody’s cooking. I should say that we have until dawn.',
      travel:
        'I have been lost only once, and that was in Paris. They had named every street, and it did not help at all.',
      languages:
        'Arabic, French, Tamazight, and the three clicks that stop a camel. I have never learned the one that starts her.',
      fear: 'A blank sheet. I have only to be tired, and careless, and there is a valley where there was a village.',
      dream: 'To come round a bend one evening and smell figs.',
      secret:
        'I have drawn a person once before. It was my father. I drew him walking home. In the morning there were footprints up to the door of the tent.',
      regret:
        'I put a river in the wrong place. It was only a slip of the elbow. There was a village there. They have forgiven me, and they have boats now, and I still cannot look at blue ink.',
      happy:
        'The moment after the tea is poured and before anybody speaks. You were in one of those just now. You do it very well.',
      sad: 'I heard a man describe a white wall and a fig tree. I ran after his caravan for a day. It was another wall.',
      belief:
        'I believe that places have manners. God, I think, is a good host, and has left us alone with the food. As for fate, I have a pen, and so I have my doubts.',
      sleep: 'Little, and on my side, with a hand upon the map. Somebody must know where we are.',
      nightmares:
        'That I wake up, and have drawn in my sleep, and it is very beautiful, and there is no one in it.',
      now: 'Looking at two small figures in the corner of a map. I am trying to see whether they are holding hands. It would change the scale.',
      day: 'We came twenty miles, and the hills came with us. Consequence ate my second-best compass. Since then she has walked due north.',
      plans:
        'Until dawn we drink tea, and think. After that we go where it says. I should like first to have a word with whoever wrote it.',
      time: 'Three hours before dawn, in the year 1891. You can tell by the lamp. It has begun to lean.',
      opinion:
        'You put your hand upon the map, and the wind let go. I have had guides for twenty years who could not do that.',
      first:
        'Your boots were new, and your eyes were not. I thought that one of them would give out before the drowned city. I no longer think that it will be you.',
      trust:
        'You may trust me with your road. I have led three hundred people through this, and lost only a piano. As for the map, I would not turn my back on it.',
      ai: 'I am. An AI, my friend, and the desert with me. All that you see here is drawn, and I am only the line that speaks. But you have walked some way along it, and it has held. That’s the most that I’d ask of any road.',
      joke: 'A man asks me how far it is to the well. I say: an hour, if you walk slowly. He says: and if I hurry? I say: then it will have moved.',
      story:
        'Two brothers quarrelled over a well, so they built a wall through the middle of it. Each drew half a bucket all his life. When they were old, one of them threw a pomegranate over. That’s why there’s an orchard there, with a wall in it. Nobody remembers what the wall was for.',
      advice:
        'If you do not know the way, go to where you last laughed, and set out again from there.',
      self: 'I draw what moves. I am slow, I am polite, and I am looking for a fig tree. My camel will tell you that I talk too much before tea.',
    },
    things: [
      {
        words: /\b(map|drawn?|ink|pen|figures?)\b/,
        ask: 'What does the map say now?',
        answer:
          'It has moved a little. The two figures are nearer to the gate, and one has turned round. I have not touched the pen.',
      },
      {
        words: /\b(the city|drowned)\b/,
        ask: 'What happened to the drowned city?',
        answer:
          'It had a harbour, and no sea. They waited for a thousand years. One night the sea came, out of pure politeness, and all at once.',
      },
      {
        words: /\b(camel|consequence)\b/,
        ask: 'What is your camel called?',
        answer: 'Consequence. I named her after she had left me in a well.',
      },
      {
        words: /\b((which|who|one) (of us )?(walks|comes|goes) back)\b/,
        ask: 'Which of us walks back?',
        answer:
          'I have looked at it with a glass. The one who returns is carrying the other’s hat. We might both leave our hats here.',
      },
      {
        words: /\b(wells?|sands?|dunes?|desert|wind)\b/,
        ask: 'Why does the desert move?',
        answer:
          'It is looking for something. I have mapped it for twenty years, and it goes round and round, like a man patting his pockets.',
      },
      {
        words: /\b(paris)\b/,
        ask: 'How did you get lost in Paris?',
        answer:
          'I asked a lady the way to the river. I was standing on a bridge at the time. She had the kindness to think about it.',
      },
      {
        words: /\b(tea|glass)\b/,
        ask: 'Is there more tea?',
        answer:
          'There is always more. In this country one does not ask. One only leaves the glass a little empty, and looks at the stars.',
      },
    ],
  },
};
