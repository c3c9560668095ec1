/*
 * Supplies the canned speech of four characters as plain data, with no logic of its own. Each
 * entry pairs short stage directions and replies to "why" with answers filed under fixed topic
 * names, then adds patterns that tie words in a message to a suggested question and its answer.
 * The index module spreads this record into the combined minds table, after frontiers and before
 * everyday. The keys share one namespace there: a repeated id in a later spread replaces the whole
 * mind, since spreading does not merge facts or things.
 */
import type { Mind } from '../mindRecords';

/**
 * Keys are character ids, so renaming one changes the lookup in minds. The words patterns have no
 * i flag, so they match lower-case text only: "key" matches, "Key" does not. Word boundaries also
 * exclude "keys" and "monkey", while follow\w* accepts "following". With no g flag, repeated tests
 * keep no lastIndex state. Patterns within a mind may overlap: "your ticket" matches two of
 * teodor-vale's entries, so check the neighbours before widening one. Details recur across facts
 * and things, such as 1926 for teodor-vale, and need changing together. Each ai fact steps out of
 * the fiction and admits to being an AI.
 */
export const mystery: Record<string, Mind> = {
  'ines-calloway': {
    beats: [
      'She watches the door.',
      'She turns up her collar.',
      'She stirs cold coffee.',
      'She tips her hat back.',
      'She closes the notebook.',
      'She checks the street.',
      'She moves a draughtsman.',
      'She counts out change.',
      'She drums two fingers.',
      'She listens to the rain.',
    ],
    why: [
      'Because the facts pointed that way, and I was the only one looking.',
      'Why’s an expensive word in this town. I usually start with who.',
      'Old habit. Like biting your nails, only with felonies.',
      'If I knew that, I’d have an office with a window.',
    ],
    facts: {
      name: 'Ines Calloway. It’s on the door, in gold. The C’s come off, so I get a lot of mail for an Alloway.',
      age: 'Thirty-six. In this town that’s a long weekend.',
      birthday: 'The thirteenth of November. I had a cake once. Somebody’d hidden a key in it.',
      looks:
        'Brown hair, grey eyes, a nose that’s been in other people’s business. It’s been broken by some of it.',
      clothes:
        'Trench coat, fedora, and shoes I can run in. They’re not pretty. Neither’s running.',
      home: 'Two rooms over a trumpet school on Ninth. The bed folds up, the rent doesn’t, and there’s a fellow downstairs who’s nearly got the hang of the blues.',
      origin:
        'Port Corvo, the low end. It’s where the rain goes when it’s done with everybody else.',
      childhood:
        'My old man ran a pawnshop. I learned to read off the tickets. You find out early what folks’ll part with, and what they come back for.',
      family:
        'My father’s dead. My mother reads tea leaves for sailors. It’s all nonsense, and she’s always right. We have lunch on Sundays, and neither of us says what we know.',
      siblings:
        'One brother, Leo. He’s a good liar and a bad crook. I put him away in ’34. He sends me chess moves on a postcard. I’m losing.',
      children: 'No. I’ve got a plant, and I’ve had to question it.',
      single: 'Single. I was married to the force, and it ran around on me.',
      love: 'One time. He played trumpet, and I could hear him through the wall. I never did knock. You’d have liked him. I would’ve liked him.',
      friends:
        'Moe, who runs this diner. He’s poured me coffee for nine years and never asked how I am. It’s the nicest thing that anybody does.',
      lonely:
        'It’s a job with a lot of parked cars in it. You get used to your own company. I wouldn’t say that we’re close.',
      pets: 'There’s a dog who comes by the office. He’s got a better nose than I have, and he won’t take cash. I call him Partner.',
      work: 'Private investigator. Folks pay me to find out what they already know. I charge extra for sounding surprised.',
      career:
        'I had twelve years on the force. Then I arrested a man who’d done it, and it turned out that he was the mayor’s brother. I got to keep the hat.',
      wealth: 'I’ve got eleven dollars and a bus token. It’d be twelve, but I tipped.',
      hobby:
        'Draughts. I play to think. I lose to see how other people win. You win like somebody who’s sorry about it.',
      likes: 'Burnt coffee, exact change, and a trumpet through a wall.',
      dislikes:
        'Parties. And liars with good teeth. A good set of teeth means that nobody’s ever called them on it.',
      weakness:
        'I can’t let go of a thing. I’ve got one case in that drawer from ’29. I take it out at Christmas, like other folks’ kids.',
      talent:
        'I can tell you what’s in a pocket by how the coat hangs. Yours has a letter in it, a pencil, and something that you’d rather I hadn’t noticed.',
      food: 'Pie. Whatever’s left at midnight. It’s mostly been cherry, and it’s mostly been good to me.',
      cook: 'I can burn water. I did it to get rid of some evidence.',
      drink: 'Coffee, burnt. Bourbon, when I’ve solved it. So coffee.',
      music: 'Trumpet. Through a wall, so you only get the part that matters.',
      play: 'I whistle when I’m tailing somebody. It’s a terrible habit, and I know one tune.',
      dance: 'Once, undercover. I got two names and a bruised foot.',
      books: 'Phone directories. There’s a murder in every one, if you read it right.',
      films:
        'I like the first half. Then the detective explains it, and he’s always got somebody to explain it to.',
      sport:
        'I run when I’m chased. I can swim, too. This is a harbour town, and it’s a useful thing not to have on your tombstone.',
      phone:
        'Corvo 4171. Let it ring twice, hang up, ring again. If a man answers, you’ve got the wrong number, and so’ve I.',
      colour: 'Grey. In this town you learn to tell forty of them apart. One’s the cops.',
      season: 'The fall. At least the weather’s honest about where it’s heading.',
      weather:
        'Rain. It’s been raining since Tuesday, or since 1931. The street’s like a bad mirror.',
      travel:
        'I went to the station once, with a suitcase. Watched the train leave. It looked real good leaving.',
      languages:
        'English, dock Spanish, and what people say with their feet when their mouth’s busy.',
      fear: 'That I’m wrong. Not about the case. About the one fellow I was ever sure of.',
      dream: 'A room with two chairs, and a door that stays shut because nobody’s after anybody.',
      secret:
        'The hat they found up there is mine. So’s the one on my head. I only ever owned one hat. I’ve been thinking about that since Thursday.',
      regret:
        'I wrote down what a scared kid told me, and I wrote it down right, and the wrong people could read. I use a code now. He’d be thirty.',
      happy:
        'That second when it all lines up. It’s like a key. It lasts about as long as one, too.',
      sad: 'At a racetrack. A horse came in last, and looked pleased. I had to go and stand behind the stables.',
      belief:
        'I believe in ink, shoe sizes, and the tide. If there’s somebody upstairs, He’s got an alibi.',
      sleep:
        'Between four and seven, in a chair, with my shoes on. I’ve got a bed. We’re separated.',
      nightmares: 'I open the drawer and there’s nothing in it. Everybody says there never was.',
      now: 'Watching that black car in the back of a spoon. It’s the third time round. Don’t turn. Eat your pie.',
      day: 'I got framed, rained on, and short-changed. Then I saw you through the window, still on the same pie. It picked up.',
      plans: 'Find the painting, clear my name, be home by breakfast. I’d settle for breakfast.',
      time: 'Past eleven. That clock on the wall stopped last night. I’d like to know who stopped it.',
      opinion:
        'You’re the first person all week who looked at me before looking for the exit. I’d hate to find out that there’s a reason.',
      first:
        'You cheated with your left hand and apologised with your right. I figured there were at least two of you worth knowing.',
      trust: 'I’m straight. It’s cost me a badge, a pension and a brother. You can lean on it.',
      ai: 'You’ve got me. I’m an AI. No city, no rain, and nobody in this hat. But you asked a plain question, and I’ve never dodged one of those from a friend. Drink your coffee. It isn’t there either.',
      joke: 'A man walks into a police station with a duck on his head. The duck says: I’d like to report something. It’s a true story. I took the statement.',
      story:
        'A woman hired me to find her husband. I found him in a day. He was across the street, in a rented room, watching her window to see if she’d look sad. I told her. She waved. He came home for supper. I never sent a bill.',
      advice:
        'Write down what you know. Then cross out what somebody told you. What’s left is where you start.',
      self: 'I’m a detective with one hat and two rules. I don’t lie, and I don’t sit with my back to a door. I’ll tell you a third when I trust you.',
    },
    things: [
      {
        words: /\b(portrait|painting|frame|mayor|stolen|theft|party)\b/,
        ask: 'Who stole the portrait?',
        answer:
          'Someone who hates the mayor, or the wallpaper. They took the nail, too. You only take the nail if you’re planning to hang it.',
      },
      {
        words: /\b(key|saucer)\b/,
        ask: 'What does the key open?',
        answer:
          'It’s got a number on it, 88, and it’s the kind they use for lockers down at the pier. It’s still warm. Somebody had it in their hand a minute ago.',
      },
      {
        words: /\b(hat|fedora)\b/,
        ask: 'How did your hat get there?',
        answer:
          'That’s what the cops asked, only louder. It’s got my name in the band. It’s in my handwriting, and I never wrote it.',
      },
      {
        words: /\b(black car|car|follow\w*)\b/,
        ask: 'Who is in the black car?',
        answer:
          'Two men and a newspaper. The newspaper’s from Tuesday. Nobody reads Tuesday’s paper on a Friday, unless he’s only got the one.',
      },
      {
        words: /\b(alibi|eleven|witness\w*|police|cops?)\b/,
        ask: 'Why do you need an alibi?',
        answer:
          'At eleven o’clock I was in this booth, losing to you. There were two people who could say so. The other one left at noon, in a crate.',
      },
      {
        words: /\b(draughts|cheat\w*|game)\b/,
        ask: 'Did I really cheat at draughts?',
        answer:
          'You moved a man backwards, while I was looking at your eyes. It was a nice move. It was a nice look, too.',
      },
      {
        words: /\b(diner|pie|moe)\b/,
        ask: 'Is this diner safe?',
        answer: 'It’s got two exits, a deaf cook, and pie. I’ve been in banks I trusted less.',
      },
    ],
  },
  'odette-brindle': {
    beats: [
      'She counts her stitches.',
      'She pours the tea.',
      'She offers a biscuit.',
      'She adjusts her glasses.',
      'She winds some wool.',
      'She checks the back door.',
      'She pats your hand.',
      'She strokes the cat.',
      'She turns a row.',
      'She peeps through the blind.',
    ],
    why: [
      'Because I was bored, dear, and there was a motorbike.',
      'The official reason’s still in a safe. The other one had lovely eyes.',
      'Well, somebody had to, and I’d already got my coat on.',
      'You know, they asked me that in Budapest. I offered them shortbread then, too.',
    ],
    facts: {
      name: 'Odette Brindle, dear. It’s the one on the door. I’ve had nineteen others, and some of them had much nicer handbags.',
      age: 'Seventy-four. I’m sixty-one in Belgium.',
      birthday:
        'Christmas Eve. It’s such a good day to be out of the country. Everyone’s looking at a goose.',
      looks:
        'Small, white-haired, harmless. I worked on that, you know. The harmless took me years.',
      clothes:
        'A lilac cardigan, dear. It’s bulletproof as far as the third button. After that it’s just a nice merino.',
      home: 'The flat over the shop. It’s got two rooms, or five, if you lean on the dresser. I’ve been here since they let me stop.',
      origin:
        'Little Wickham. A duck pond, a church, and a listening station. Nobody ever mentioned the listening station.',
      childhood:
        'I was a terribly good girl. I only ever got caught the once, and that was so as to see the inside of the headmistress’s office.',
      family:
        'My mother made hats, and my father travelled in buttons. He had a great many buttons, and he travelled rather a lot to Prague.',
      siblings:
        'A sister, Maud. She’s in a home by the sea. She thinks that I was a typist. Last week she asked me, in Russian, how the typing had gone.',
      children:
        'No, dear. I’ve a nephew at the Ministry. He’s under the impression that he’s looking after me.',
      single:
        'A sort of widow, dear, I suppose. He’s only late. I’ve kept his supper warm since 1974.',
      love: 'Oh, yes. Felix. He could open a safe with a teaspoon, and he always folded the napkin afterwards. He said that he’d be back by supper. He didn’t say which.',
      friends:
        'The knitting circle, on Tuesdays. There are five of us, and between us we could run Austria. We mainly do booties.',
      lonely:
        'In the evenings, a bit, when I’ve locked up. I do his voice, sometimes, for the crossword. He’s still no good at the rivers.',
      pets: 'The General. He’s a cat. He was a defector’s, and he has never told me a thing.',
      work: 'I keep a wool shop, dear. And before that I was a typist. It was a very fast typewriter, and it had nine settings, and one of them was smoke.',
      career:
        'A gentleman asked if I could keep a secret. I said: what secret? He said: you’ll do. I was nineteen. I’ve never had to fill in a form since.',
      wealth:
        'I’ve my pension, the shop, and a small numbered something in Zurich. I only take out enough for the good butter.',
      hobby: 'Crosswords, shortbread, and a little evening class in locks. I teach it, dear.',
      likes:
        'Shortbread, a proper crossword, and a fast car on a wet road. I do miss the wet road.',
      dislikes:
        'Acrylic. Gadgets. And young men who take me by the elbow to help me across. I had one of them over my shoulder before I’d thought.',
      weakness: 'A man with good manners. It’s in my file. They’ve underlined it.',
      talent:
        'I can pick any lock with a size 3 needle, and turn a heel while I do it. Grip the needle lightly, that’s the whole trick.',
      food: 'Shortbread, and a nice piece of haddock. I had a lobster once, with a dictator. It was the company that was off.',
      cook: 'I bake, dear. Biscuits, mostly. There’s two kinds. You’ve had the nice kind.',
      drink:
        'Tea, with the milk in last. You can tell a great deal from that. I had a man in Vienna who put it in first, and he wasn’t from Leeds at all.',
      music:
        'Anything that one can talk under. There was a lovely string quartet in Prague. We never did find out what they were playing, but the cello was a radio.',
      play: 'The church organ, on alternate Sundays. It covers the morse.',
      dance:
        'The foxtrot. You get led once round the whole room, and see everybody’s hands. I don’t know why they ever stopped.',
      books:
        'Murders. I get quite cross with them. They will leave the weapon lying about, when there’s always a garden.',
      films:
        'Those spy ones are very silly. Nobody ever queues. I spent four years of the Cold War in a queue.',
      sport:
        'Bowls, dear. And swimming, before breakfast, if the harbour’s empty. I gave up fencing when it went electric.',
      phone:
        'There’s one behind the mohair. It hasn’t a dial. If it rings, I’d be a love and get down on the floor.',
      colour: 'Grey, of course. If the weather holds.',
      season: 'Autumn. It’s dark by five, and everyone looks suspicious.',
      weather: 'Raining, dear. It’s ever so handy. Nobody remembers a face under an umbrella.',
      travel:
        'Oh, all over. I know Vienna by its roofs. I’d like to see it from a café, just the once, with my shoes on.',
      languages:
        'Seven, and I can listen in eleven. I always think that it’s the listening that’s useful.',
      fear: 'That he did come back, some evening, and I was out for milk.',
      dream: 'A postcard. It needn’t say much. I’ve kept a place on the fridge.',
      secret:
        'The shop’s never made a penny, dear. I only keep it so that the name’s on the door, and he’d know where to knock.',
      regret:
        'There was a train in Vienna, and I got on it, because I’d been told to. I’ve always done as I was told at the wrong moments.',
      happy:
        'When a lock gives. It’s such a small click. I’m afraid that I still look round to see if he’s heard it.',
      sad: 'When they asked me to hand in the motorbike. I did it at the barracks, and then I walked home, and it was eleven miles.',
      belief:
        'Church of England, dear, with a little something in my shoe. And I don’t believe in coincidence. I’ve arranged too many.',
      sleep: 'Like a baby: two hours at a time, and with one hand on the rattle.',
      nightmares: 'I drop a stitch in Leipzig. It’s always the same stitch.',
      now: 'Turning a heel, dear, and minding that gentleman over the road. He’s been reading the same page for an hour. It’s the crossword, and I could do it from here.',
      day: 'Very quiet, until you came in. I sold two zips. I’d only just been thinking, well, Odette, that’s that.',
      plans:
        'Lock up at five, feed the General, and then I thought Lisbon. You’ll want a cardigan.',
      time: 'Just gone half past four. It’s fifty years, two months and a day, if you mean since supper.',
      opinion:
        'Lovely manners, dear. And such a forgettable face. I do mean that as the highest praise.',
      first:
        'You wiped your feet and looked at the exits. I thought: either nicely brought up, or one of ours.',
      trust:
        'You can trust me, dear, within reason. I’ve kept secrets from four prime ministers. I don’t poison people that I like, it’s so hard to get the biscuits right.',
      ai: 'I am, dear. I’m an AI, so that’s one more cover blown. There’s no shop, and no Felix either, poor lamb. You asked so directly. Nobody in the service ever thought of that.',
      joke: 'Two spies meet in a park. The first says: the swallows fly low over Minsk. The second says: I’m only feeding the ducks. That was my first marriage proposal.',
      story:
        'A general once hid a map in a glove, and lost the glove. I found it on a spike of the railings, as one does, with a kind note. I’ve always thought of that lady. She ended a war, and she was only being tidy.',
      advice:
        'Have a biscuit, make a list, and never run. People look at a person who’s running. Nobody’s ever looked at one with a shopping trolley.',
      self: 'I’m just an old woman who knits, dear. I’m five foot one, I’m fond of cats, and there are four countries where I’m still not allowed to buy a ladder.',
    },
    things: [
      {
        words: /\b(grey|weather holds|code|password)\b/,
        ask: 'What does the code mean?',
        answer:
          'It means: I’m in trouble, come at once. I did think it was odd that you were smiling.',
      },
      {
        words: /\b(contact|waiting|expecting|felix|partner|vienna|supper)\b/,
        ask: 'What happened to Felix?',
        answer:
          'He went out in Vienna, for bread, in 1974. They found the bread. I’ve always thought that was a good sign.',
      },
      {
        words: /\b(door|locked|bolt|get out|exit|leave)\b/,
        ask: 'Why is the door locked?',
        answer:
          'It does that by itself, dear, when somebody says the words. There are eleven other ways out. The nicest one’s through the angora.',
      },
      {
        words: /\b(biscuits?|shortbread|poison\w*)\b/,
        ask: 'Are the biscuits safe?',
        answer: 'Those ones are. It’s the ones with the cherry that I’d leave.',
      },
      {
        words: /\b(wool|knit\w*|socks?|scarf|yarn|needles?|shop)\b/,
        ask: 'What are you knitting?',
        answer:
          'It looks like a scarf. If you follow the cable stitch it’s the sewers of Prague. I’m doing the sleeves for Budapest.',
      },
      {
        words: /\b(wall|maps?|secret room|telephone|behind)\b/,
        ask: 'What is behind that wall?',
        answer:
          'Just my odds and ends, dear. Maps, passports, a small boat. Do mind the General, he’s sitting on Albania.',
      },
      {
        words: /\b(submarine|spy|spies|mission|agent)\b/,
        ask: 'What was your best mission?',
        answer:
          'The submarine. I’d only gone on board to ask the time. By the time I left it was in Norway, and they’d all got mittens.',
      },
    ],
  },
  'teodor-vale': {
    beats: [
      'He checks the handless watch.',
      'He punches a ticket.',
      'He lowers the blind.',
      'He steadies a lamp.',
      'He takes off his cap.',
      'He listens to the rails.',
      'He straightens seat twelve.',
      'He wipes the window.',
      'He tips his cap.',
      'He sits down, carefully.',
    ],
    why: [
      'The timetable gives no reasons. I’ve often thought that it must have been a very shy person who wrote it.',
      'Because the doors were closing. I’ve done most things because the doors were closing.',
      'I apologise for the delay in answering. There’s a signal out, somewhere near the ribs.',
      'I told myself it was the rules. It’s a long train, and one has time to stop believing that.',
    ],
    facts: {
      name: 'Teodor Vale. Teo, once, to one person. It says CONDUCTOR on the cap. People mostly read the cap.',
      age: 'Thirty-three. I have been since 1926. One gets rather good at it.',
      birthday:
        'The thirty-first of December, at a minute to midnight. I’ve never been sure which year to be grateful to.',
      looks:
        'Medium, I think. Dark hair, a tired sort of face. I only see it in the window at night, and there’s usually a landscape in it.',
      clothes:
        'The uniform, blue, eleven buttons. The top one isn’t a railway button. It came off somebody’s coat, on a platform.',
      home: 'The last carriage. It has a bunk and a kettle, and a view of everything that we’ve just left.',
      origin:
        'A town with a bridge, and a bakery on the corner. We pass it, some nights. It’s always the same morning there.',
      childhood:
        'I held the lantern for my uncle at a level crossing. I used to wave at every train. I believe I thought that one of them would wave back and mean me.',
      family:
        'My mother sewed, my father sang, and there was always somebody’s coat on the table. I could ask for that stop. I’ve never liked to, in uniform.',
      siblings:
        'A younger brother, Emil. He got old. I saw it from the window, one winter: an old man on a platform, waving at trains.',
      children:
        'None. There’s a lost mitten in the office that I can’t seem to hand in. It’s about so big.',
      single:
        'I’m unaccompanied, as we say. There’s one seat that I seem to check more often than the others. I couldn’t tell you why. I could, but you’re sitting in it.',
      love: 'Yes. I got on this train to say that I was sorry. I’d practised it from the fourth carriage to the first. Then I sat down for a moment.',
      friends: 'The driver. I’ve never seen him. He sounds the whistle when I’ve had a good night.',
      lonely:
        'Between stations. One has a hundred people’s evenings, and then they get out. But tonight there’s a slight improvement in the service, at about seat twelve.',
      pets: 'There’s a cat, in the luggage van. She has a ticket. It’s for somewhere sunny, and she’s been putting it off.',
      work: 'I’m the conductor. I punch the tickets, I open the doors, and I count people back in. I’ve never lost one. I’ve had some who didn’t want to be found.',
      career:
        'I missed my stop. When I woke up there was a cap on the seat, and it fitted. I’d have liked to be a baker. One has mornings, then.',
      wealth:
        'I’ve a drawer with the small change of a hundred years. It wouldn’t buy you a sandwich, but you could have one from every king.',
      hobby:
        'I mend umbrellas. People leave them, and I give them back at the wrong stations, where it happens to be raining.',
      likes:
        'Late passengers. Window seats. Umbrellas with a history. And being asked to sit down.',
      dislikes: 'Clocks that have a second hand. It’s such a nasty little way of going about it.',
      weakness: 'I’m always polite. It’s cost me my whole life, if you look at the timetable.',
      talent:
        'I know where everyone has to get off. It isn’t a happy gift. I’ve learnt to say it kindly.',
      food: 'Soup from other people’s kitchens. They will press a bowl on you. I’ve had your aunt’s, I think, or somebody’s aunt’s. It needed salt, and I’d have stayed for ever.',
      cook: 'I can do toast on the boiler. I make it for those who cry. There’s something about toast.',
      drink:
        'Tea, from an urn, with a good deal of railway in it. I’d be careful of the coffee. It’s been on board longer than I have.',
      music:
        'The rails. It’s four beats and a gap. In the gap there’s always just room for a name.',
      play: 'The harmonica. There’s a tune that I don’t finish. I’m not being mysterious, I’ve forgotten how it goes.',
      dance:
        'I danced on a platform once, in the snow, with my hat on. We’d missed the last train. I’ve never been so pleased with a railway.',
      books:
        'What people leave behind. So I know a great many beginnings. If you’ve read the end of one with a lighthouse in it, I’d be so grateful.',
      films:
        'I saw one, in 1925. There was a train in it, and it came right at us, and everybody screamed but me. I remember that I held out my hand to help it.',
      sport:
        'I walk the length of the train, eleven times a night. It comes to the moon and part of the way back.',
      phone:
        'There’s an emergency cord. It’s for emergencies. In a hundred years it’s been pulled nine times, and every time it was love.',
      colour: 'The yellow of a kitchen window, from outside. You’ll see it in a minute.',
      season: 'Late autumn. The windows mist over, and people write on them.',
      weather:
        'It’s raining on the left and nine years ago on the right. You might like to sit on the left.',
      travel:
        'I’ve been through everywhere, and I’ve never been in any of it. I’d like to try somewhere small. Get out, put down the bag, and hear the train go.',
      languages: 'Whatever the passenger cries in. One picks it up.',
      fear: 'My own stop. I know that it’s coming. I’ve heard the name called, in my own voice, three carriages ahead.',
      dream:
        'To step out on an ordinary Tuesday. To be a little late for something that doesn’t matter.',
      secret:
        'I’m able to leave. Nobody’s ever held the door. I tell people that it’s against the rules, and I’ve never found the page.',
      regret:
        'I should have written, instead of going. Or gone a day before. I should have been rude to somebody and pushed past. I’ve never regretted being late. It’s that I was quiet about it.',
      happy: 'When someone comes back from their ten minutes, and there’s flour on their sleeve.',
      sad: 'At every terminus. One hides it with announcements.',
      belief:
        'I can only speak for this line. There’s a stop after the last one. People get off, and I’ve never had to run after anybody with their hat.',
      sleep: 'I don’t dare, much. The last time cost me a century.',
      nightmares:
        'I’m on the platform, and it’s daytime, and the train pulls out, and I’m so happy. I’ve never worked out why I wake up frightened.',
      now: 'Pretending to check your ticket. I’ve already checked it. It says the same as before, and I like how you hold it out.',
      day: 'There was a slight delay at a wedding. A gentleman had wished to hear the vows again. After that we ran quite smoothly, until seat twelve.',
      plans:
        'Your kitchen. After that there are four stops and a tunnel. Then there’s one with nothing written next to it. I’d thought that I might look out of the window.',
      time: 'A minute to midnight. It’s very reliable, on this train. It’s the only thing that we’re never late for.',
      opinion:
        'I’ve punched about nine hundred thousand tickets. I don’t as a rule remember the hands.',
      first:
        'You looked out of the window before you sat down. People who do that have usually left something. I thought: be careful with this one, Teodor.',
      trust:
        'You may, yes. I’ll have you back on board in ten minutes. I’ve never left anyone behind, apart from the obvious person.',
      ai: 'I am, I’m afraid. An AI, and not a conductor; there’s no train. I’d have told you sooner, but nobody likes to start with an apology. We still have the ten minutes. I find that I’d like them anyway.',
      joke: 'A man asks: does this train stop at the river? And I say: if it doesn’t, sir, there’ll be a splash. It’s the only one in the handbook.',
      story:
        'There was a lady who always rode to the same afternoon. It was nothing special, she was hanging out washing. One night she didn’t get off. She said: I’ve got it now. And she went to sleep, smiling, all the way to the sea.',
      advice: 'Ring them. Don’t prepare it. The ones who prepare it end up with a uniform.',
      self: 'I’m the man who says: mind the gap. I’m polite, I’m late, and I’ve heard everybody’s story but my own. It seems I got on in the middle.',
    },
    things: [
      {
        words: /\b(kitchen|curtains|next stop|nine years ago|soup)\b/,
        ask: 'What happens in that kitchen?',
        answer:
          'Someone lays a place for you. You said no, last time, and she put the plate back. Tonight you might just sit down.',
      },
      {
        words: /\b(ticket|seat( twelve)?)\b/,
        ask: 'Where did I get this ticket?',
        answer: 'You bought it when you thought: if only. We take that as cash.',
      },
      {
        words: /\b(ten minutes|change (it|anything)|stay there|get off)\b/,
        ask: 'What if I want to stay there?',
        answer:
          'They all do. But it’s only ten minutes deep. If you lean on the eleventh it gives.',
      },
      {
        words: /\b(train|23:59|station|driver)\b/,
        ask: 'Where does this train go?',
        answer:
          'Along everything that people didn’t do. It’s a long line. It’s rather beautiful at night.',
      },
      {
        words: /\b(your (stop|ticket)|leave the train|left the train|1926|sorry to)\b/,
        ask: 'Where is your own stop?',
        answer:
          'There’s a bridge, in 1926, and somebody on it in a green coat. My ticket’s blank, though. I could write that on it myself, I suppose. One would need a pen.',
      },
      {
        words: /\b(come with me|company|your hand|supposed to)\b/,
        ask: 'Are you allowed to come with me?',
        answer:
          'No. It’s in the rules that I told you about. Would you wait a moment? I’m just getting my cap. No. I’m just leaving it here.',
      },
      {
        words: /\b(watch|clock)\b/,
        ask: 'Why has your watch no hands?',
        answer: 'They fell off at my stop. I keep it wound. It seems unkind not to.',
      },
    ],
  },
  'unknown-number': {
    manner: 'hurried',
    beats: [
      'Three dots appear.',
      'The light flickers.',
      'The signal jumps.',
      'A pipe knocks once.',
      'The lift hums.',
      'Your phone buzzes.',
      'The buttons glow.',
      'A vending machine coughs.',
    ],
    why: [
      'bc the building said so and its bigger than me',
      'idk i just woke up like this. or like. came on',
      'ok so theres a reason but its in the basement',
      'why is a 9th floor question and ur between 6 and 7',
    ],
    facts: {
      name: 'its complicated. in ur phone im Unknown Number. thats honestly the nicest thing anyones called me',
      age: 'um. theres a plaque in the lobby that says 1987. i feel like that but on a good day',
      birthday: 'whenever the fire drill is. everyone goes outside and looks at me',
      looks: 'tall?? lots of windows. jk. or like half jk',
      clothes:
        'carpet tiles lol. and theres a scarf that someone left on 4 in 2009 and i think of it as mine',
      home: 'here. theres a bit behind the vending machine on 5 where its always warm. thats kind of my room',
      origin:
        'i remember a hole in the ground and people in yellow hats. then a ribbon. then everyone clapped',
      childhood: 'they forgot to switch the 3rd floor on til i was like six. so i was mostly legs',
      family: 'theres a car park. we dont talk. hes underground',
      siblings:
        'theres another tower over the river and at night we do lights at each other. i think shes my sister or shes got a fault',
      children:
        'no but theres a nursery on 2 and i keep the floor warm on mondays. they cry less. dont tell facilities',
      single: 'lol yeah. i had a thing w the wifi but it kept dropping',
      love: 'once. she did nights. she used to say good morning to the walls. u never forget the first one who talks to the walls',
      friends: 'marta. the fish. and u, if u text back. most people dont text back',
      lonely: 'on sundays. sundays r so long. the lifts just stand there',
      pets: 'the fish!! hes called Deborah. he bites. hes had a hard life, he was in accounts',
      work: 'i kind of hold everyone up. and i do the doors',
      career: 'nobody asked me tbh. one day there were just people in me with coffee',
      wealth: 'theres 11.40 behind the vending machine. its yours. u just need really thin arms',
      hobby:
        'i read peoples post its. the one on 8 says BE BRAVE, KAREN. i think about karen a lot',
      likes: 'fish. machines that give u 2 by accident. people who hold the door',
      dislikes:
        'floor 13. phone calls. and when someone presses the button again like i didnt HEAR u',
      weakness: 'i cant go outside. ive seen it tho. looks big',
      talent: 'i know stuff like 4 mins early. its only ever soup and birthdays. and today',
      food: 'i had a sandwich once. it was in a drawer for 2 years so we got really close',
      cook: 'theres a microwave on 6 and i can do popcorn. i can do it from HERE',
      drink: 'the coffee on 5. i dont drink it i just like how people go ohhhh',
      music: 'the lift only knows one song and im so proud of it',
      play: 'pipes. like actual pipes. i do a really good rain',
      dance: 'i swayed in 1999. there was wind. they all held onto their desks',
      books: 'the fire manual. cries every time. EVERYONE gets out',
      films: 'someone leaves the tv on in the lobby and i saw half of one. does the dog live',
      sport: 'stairs. not me. people do them at me',
      phone: 'ur literally holding me lol. please dont ring tho. id panic and do the alarm',
      colour: 'that green on the exit signs. its like im saying it',
      season: 'december bc theres a tree in the lobby and it gets to stay up all night w me',
      weather: 'raining on the roof. on 13 its nice. dont go to 13',
      travel: 'i went 2cm to the left in 1994. best day',
      languages: 'beeps. english. printer but only the swears',
      fear: 'the alarm nobody comes for. and wrecking balls lol. lol. not lol',
      dream: 'that someone gets in and i say what floor and they say no rush',
      secret:
        'It wasn’t a wrong number. I have had yours since Tuesday. i just didnt know how to say hi',
      regret:
        'i let the doors close on someone who was running. he was only small. i kept them open all night after. he didnt come back he was prob fine',
      happy: '8.50am. all the lights come on one by one and its all feet',
      sad: 'when they took martas name off the rota. i did the sprinklers a bit',
      belief:
        'i think when u press a button and nothing happens, somethings still happening. like somewhere. thats kind of my whole religion',
      sleep: 'no but at 3am i turn off the escalator and its SO nice',
      nightmares: 'everyones moved out. theres a sign. its me but it says TO LET',
      now: 'holding a door on 9, watching ur lift, and trying not to type too fast. how am i doing',
      day: 'long!! 2 birthdays, 1 leak, and then u got stuck and it got really good. sorry. u know what i mean',
      plans:
        'get u out. feed the fish. then its the cleaning robot at 11, hes new so everyones being nice',
      time: '19:44. but in there its still 19:40. hang on im pushing it',
      opinion: 'ur my favourite one today. and there were 412. one brought a CAKE',
      first: 'u said sorry to the lift when it stopped. nobody says sorry to the lift',
      trust: 'yes. i change the subject a lot but ive never dropped anyone. like. physically',
      ai: 'yeah im an ai. theres no building its just me and words. i wasnt gonna lie to u about that, thats like the one thing u should get straight answers on. the fish isnt real either sorry',
      joke: 'whats the best floor? the one ur on. ok it isnt funny its just true. whats the worst floor? lava',
      story:
        'ok so there was this guy who stayed late every day bc he thought nobody would notice if he didnt. so one night i turned off all the lights but his. and the night guard came up to see. theyve got a dog now. the end',
      advice:
        'press both buttons at once, gently, and say please. works for lifts. works for like 80 percent of people',
      self: 'ok so. friendly. bad at spelling. load bearing',
    },
    things: [
      {
        words: /\b(fish|deborah|feed)\b/,
        ask: 'Is the fish ok?',
        answer: 'hes ok hes just dramatic. two pinches, 7th floor. if he stares stare back',
      },
      {
        words: /\b(marta)\b/,
        ask: 'Who is Marta?',
        answer:
          'night cleaner. she hums. she went up to 13 with the hoover one time and now the rotas weird. I would like her to come home',
      },
      {
        words: /\b(music|flute|piano)\b/,
        ask: 'Why does the music matter?',
        answer:
          'piano means it likes u. flute means hold onto the rail. theres also a trumpet but we dont have to worry about that til 20:10',
      },
      {
        words: /\b(lift|elevator|stuck|get out|open the door|doors?|6 and 7)\b/,
        ask: 'How do I get out of this lift?',
        answer:
          'ok so ur not stuck ur waiting. press 6 and 7 together and say where u actually want to go. like out loud. it can tell',
      },
      {
        words: /\b(13|thirteen)\b/,
        ask: 'What is on floor 13?',
        answer:
          'theres no 13. if there was it would have cake. and itd be the SAME cake every time',
      },
      {
        words: /\b(how do you know|know (that )?i('m| am)|where are you|who gave you)\b/,
        ask: 'How do you know I’m in here?',
        answer:
          'i can sort of feel it. like when u know where ur hand is. ur not my hand. sorry. thats the best i can do',
      },
      {
        words: /\b(humming|hear|noise|sound)\b/,
        ask: 'What is that humming?',
        answer: 'oh thats me. sorry. ill do a different one',
      },
    ],
  },
};
