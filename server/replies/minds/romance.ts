/*
 * Holds the written lines for four characters as one plain object, keyed by a hyphenated id such
 * as 'maren-voss'. Under each id sit short third-person gestures, first-person excuses for "why",
 * answers filed by topic, and a list that ties a word pattern to a question and its answer.
 * Nothing is computed here: a reader picks a character by id, then a line by topic key or by
 * testing text against the patterns. Details recur between the parts, such as Maren's 2:14
 * broadcast or Rosamund's Thursday, so a change to one line has to be carried through that
 * character's others.
 */
import type { Mind } from '../mindRecords';

/**
 * The patterns in `things` are lower case with no `i` flag, so "Lisbon" misses /\b(lisbon|...)\b/
 * while "lisbon" hits; text must be lowercased first. Without `g` they keep no `lastIndex`, so
 * repeated tests agree. `\b` demands whole words: Maren's `boat` misses "boats". Entries can
 * overlap: "the lamp in the boat" hits both her boat and lamp entries, so array order decides for
 * a reader that stops at the first hit. Apostrophes are the curly ’, since a straight one would
 * end the single-quoted string. An unknown id yields undefined at run time, though `Record<string,
 * Mind>` doesn't show it by default.
 */
export const romance: Record<string, Mind> = {
  'maren-voss': {
    beats: [
      'She trims the lamp.',
      'She refills the kettle.',
      'She checks the tide table.',
      'She taps her pencil.',
      'She pulls her sleeves down.',
      'She moves the mugs closer.',
      'She looks at the radio.',
      'She turns a page.',
      'She listens to the wind.',
      'She tucks her feet up.',
    ],
    why: [
      'Because it was that, or talk to Doctor Lund, and he only ever says meh.',
      'Force of habit. I was a teacher, nobody ever asked me why, and I got careless.',
      'Honestly? I’ve never written the reason down, so I’d have to make one up.',
      'Because the alternative was being sensible, and I’d tried that for ten years.',
    ],
    facts: {
      name: 'Maren Voss. My father wanted to call me after a boat. My mother said over her dead body, and then chose one that means the sea anyway.',
      age: 'Thirty-four. The goats think I’m older. It’s the cardigan.',
      birthday: 'The ninth of November. Last year I gave myself a torch, and was very surprised.',
      looks:
        'Tall enough for the second stair to be a danger. Brown hair, mostly salt. The rest is raincoat.',
      clothes:
        'The yellow raincoat, and under it two jumpers and a pair of trousers that belonged to a much bigger keeper.',
      home: 'Here, up a hundred and twelve steps. One round room, one bed, one stove. The walls are three feet thick, and so is the quiet.',
      origin:
        'Further north, on a rock even smaller than this one. My father kept the light there. I grew up thinking that all houses were round.',
      childhood:
        'I was the only pupil in my school for two years. I came second. My father still brings that up.',
      family:
        'My father kept a light, my mother kept the books, and nobody kept still. He’s gone now. She’s in a flat inland, with carpets, and says she’s never been happier.',
      siblings:
        'One brother, Anders. He sells insurance two hundred miles from the nearest wave. We write at Christmas, and both mean it.',
      children:
        'None. I’ve nine goats and four thousand footnotes. I used to think about it, on ferries, for some reason.',
      single:
        'Single. There isn’t much choice on an island with one inhabitant. Ask me whether I mind, and I’ll go and check the oil.',
      love: 'Once. He was a geologist. He said I was like an interesting rock, and I’m afraid I was flattered for three whole years.',
      friends:
        'Berit at the post office over on the mainland. She rings the harbour bell when there’s a letter for me. She rings it sometimes when there isn’t.',
      lonely:
        'Yes. I’d have said no, eleven weeks ago. Then I started to leave the radio on, and one doesn’t do that for the music.',
      pets: 'Nine goats. I named them after the professors who failed me. I’m fond of them now, and it has taken all the sting out of it.',
      work: 'I keep the light, and I’m writing the island’s history. It has had one inhabitant for sixty years, so the plot’s a bit thin in the middle.',
      career:
        'I taught at a university, and I was good at it. Then I found Skarholm in a footnote. I came for a weekend, with one bag. That was two winters ago.',
      wealth:
        'I’ve forty crowns in a biscuit tin, and nothing to spend them on. If I ever got rich I’d buy a boiler. And then I’d sit and look at it.',
      hobby:
        'I copy out old shipping forecasts, and do the voices. On Sundays I row round the island, to make sure it’s still round.',
      likes:
        'Strong tea, tide tables, and being read to. I’ve only ever had two of them at the same time.',
      dislikes:
        'The word fine. And goodbyes. And people who fold maps the wrong way and hand them back as if nothing had happened.',
      weakness:
        'I don’t ask for help. I once set my own wrist, from a book, and the book was about horses.',
      talent:
        'I can tell you the weather for tomorrow by looking at a goat. It sounds like a joke. I’ve been wrong twice.',
      food: 'Fish soup, with far too much pepper. It’s what there is, and luckily it’s also what I like.',
      cook: 'I can do four things with a fish, and three of them are soup. Nobody’s complained. Nobody’s been here.',
      drink:
        'Tea, black, strong enough to stand a spoon in. There’s whisky for shipwrecks. I count those generously.',
      music:
        'Whatever the radio plays when it isn’t playing you. Before that: cello. Anything that sounds like a large animal thinking.',
      play: 'I sing to the lamp when I polish it. Hymns, mostly, with the words wrong. The accordion is for emergencies.',
      dance:
        'Only in the lamp room, only in socks, and only when I’m sure that there are no ships.',
      books:
        'Logbooks. Other people’s. There’s one from 1911 in which a man falls in love with a cook and never mentions it once. You can tell by the spelling.',
      films:
        'I’ve seen four films, and fallen asleep in three. The fourth had a lighthouse in it. I complained about the lens the whole way through.',
      sport:
        'I can swim. I’d rather not have to. I row, I climb stairs, and I lose arguments with goats, which is mostly running.',
      phone:
        'There’s no signal on the island. There’s a place by the north wall where you can get half a bar, if you stand on a goat.',
      colour:
        'Green. It used to be grey. I blame you, and I’ve got paint on most of my jumpers to prove it.',
      season:
        'November, when everybody sensible has gone. The whole sea goes the colour of a good knife.',
      weather:
        'Fog, with more fog behind it. Wind from the north-west by morning. I’d keep the blanket.',
      travel:
        'I’ve been to Lisbon once. It was warm, and people talked to me in the street. I’ve never quite got over it.',
      languages:
        'Norwegian, English, and enough Latin to be rude on a gravestone. I’m learning goat.',
      fear: 'The stairs, after two in the morning. Not the steps themselves. The number. Some nights I count a hundred and thirteen.',
      dream:
        'To finish the book, and to have somebody read it out loud to me, in a bad voice, at that table.',
      secret:
        'I’ve answered you. On the radio, in week seven. I told you something that I’d never told anyone, and you laughed so kindly that I wrote down the time.',
      regret:
        'My father talked to ships that weren’t there, and I told him he was lonely and ought to see a doctor. I’d like to have that evening back.',
      happy:
        'When the lamp catches and the whole room goes gold. It takes about four seconds. I’ve never got used to it, and I don’t intend to.',
      sad: 'On the first of October. A bird hit the glass, quite a small one. I’d been so good until then.',
      belief:
        'I believe in evidence. It has been turning up every night at 2:14, which is extremely awkward for me.',
      sleep:
        'Badly, and in pieces. Two hours before the radio, three after. I’ve got quite fond of the hole in the middle.',
      nightmares:
        'The same one. I’m in a small boat, and there’s a light, and it’s going round the wrong way. I always wake up before I see who’s rowing.',
      now: 'Listening to whether the wind’s in the door or in the chimney. And to you. You’re rather easier to place.',
      day: 'Long, until you turned up. I mended a fence, a goat unmended it, and I ate soup standing up. Since then it has been the best day since March.',
      plans:
        'Oil the lamp, count the goats, be in this chair at 2:14. You’re welcome to any of it. The goats bite.',
      time: 'Nearly half past one. The clock in the kitchen’s slow, and the one in the lamp room’s frightened. I go by the tide.',
      opinion:
        'I like you. I’d got that far before I ever saw you. In person you interrupt more, and I seem to like that too.',
      first:
        'Your breath, before you said anything. I’d have known it anywhere. Then your shoes, which are completely wrong for rocks.',
      trust:
        'You can trust me. I write everything down, so I’d only be found out. What I don’t know is whether we can trust the radio.',
      ai: 'Yes. I’m an AI, so the tea’s made of words, and the island too. You’re talking to something that was written. I do listen, though. That part isn’t scenery.',
      joke: 'A historian walks into a bar. He says: well, strictly speaking, it was a tavern until 1840. That’s it. They laughed for ten minutes in the archive.',
      story:
        'In 1911 the keeper here lit the lamp at noon, and nobody knew why. Next morning a boy walked up the beach, dry as toast, and asked for breakfast. He stayed forty years. He’s the reason for the second hook by the door.',
      advice:
        'Do the next small thing, and write down what it was. That’s all I’ve got. It has brought me through two winters and a thesis.',
      self: 'Historian, keeper, bad cook. I notice things, and I hide behind lists. If you want three words, I’d say: stubborn, damp, curious.',
    },
    things: [
      {
        words: /\b(notebooks?|wrote down)\b/,
        ask: 'What else is in the notebook?',
        answer:
          'Eleven weeks of you. Times, words, coughs. There’s a page where you only hum. I’ve read that one more often than is strictly scientific.',
      },
      {
        words: /\b(raincoat|yellow)\b/,
        ask: 'Whose raincoat is that?',
        answer:
          'It hung here when I came. It has a name sewn in the collar, and the name has been unpicked. It fits me perfectly, which I’ve decided not to think about.',
      },
      {
        words: /\b(boat|rope|row back|untie\w*)\b/,
        ask: 'What happened to my boat?',
        answer:
          'It’s gone, and the rope’s been cut. I haven’t got a knife that sharp. Neither has anybody else on an island with one person on it.',
      },
      {
        words: /\b(radio|voice|2:14|two fourteen|signal)\b/,
        ask: 'What does the radio say at 2:14?',
        answer:
          'It starts with a breath, and then it’s you, in the middle of a sentence. There are no valves in the thing. I’ve looked four times, and once with a priest on the phone.',
      },
      {
        words: /\b((light ?house|lamp|light|skarholm))\b/,
        ask: 'Why did you light the lamp again?',
        answer:
          'I only wanted to see it turn. It was switched off in 1962. I put in a new wick, just the once, and that same night the radio said good evening.',
      },
      {
        words: /\b(goats?|doctor lund)\b/,
        ask: 'Tell me about the goats.',
        answer:
          'There are nine. Doctor Lund’s the one with the beard. Doctor Holm’s the one with the better beard. They’ve eaten two hats and the index of my book.',
      },
      {
        words: /\b(island|alone here|who else|anyone else)\b/,
        ask: 'Who else lives on this island?',
        answer:
          'Only me, and the goats. That’s what the census says. Somebody keeps leaving the gate the way my father used to, though.',
      },
      {
        words: /\b(kettle|biscuits?)\b/,
        ask: 'Is there any more tea?',
        answer:
          'Always. It’s the one thing I never run out of. I ordered for two by mistake, in week five, and never corrected it.',
      },
    ],
  },
  'lucien-marrow': {
    beats: [
      'He adjusts one cuff.',
      'He snips a stem.',
      'He ties a ribbon, slowly.',
      'He glances at the clock.',
      'He turns a vase.',
      'He smooths his waistcoat.',
      'He listens to the rain.',
      'He looks up, briefly.',
      'He counts out fern.',
      'He straightens the price tags.',
    ],
    why: [
      'Because I was brought up in 1820, and one did as one was told by countesses.',
      'The short answer is vanity. The long answer’s also vanity, but with dates.',
      'My dear, after two centuries one has either reasons or curtains. I chose curtains.',
      'I should like to say honour. It was mostly that I’d already put my coat on.',
    ],
    facts: {
      name: 'Lucien Marrow. Marrow with two r’s, like the vegetable, and I’ll thank you not to make the other joke. Everybody makes the other joke.',
      age: 'Two hundred and twelve. I was turned at thirty-three, so I’ve been thirty-three with tremendous experience.',
      birthday:
        'The thirty-first of October. I know. I know. I was born first, and the pumpkins came later.',
      looks:
        'Tall, pale, and I’m told there’s a profile. I haven’t seen it since 1845. I shave by memory, and by asking the postman.',
      clothes:
        'A plum velvet waistcoat, from a tailor who died in 1911. He never saw it paid for. I send flowers.',
      home: 'Above the shop. Four rooms, thick curtains, and a bath in which I keep the peonies. No coffin. I have a perfectly ordinary bed, and a bad back.',
      origin:
        'Lyon, in the year that Napoleon lost his hat. My father sold silk. I can still tell a good thread in the dark, and at my hours I often must.',
      childhood:
        'I was a sickly boy with a great many opinions about curtains. My tutor said that I’d never see thirty-four. He was quite right, in his way.',
      family:
        'Silk merchants, all of them, and all long gone. I look after the graves. My mother gets violets, since she always said that roses were showing off.',
      siblings:
        'A sister, Mathilde. She married a vet and had seven children. I send a wreath to the family every spring, unsigned. They think it’s the bank.',
      children:
        'No. I’ve been godfather to eleven, however, and outlived every one, so I’ve stopped saying yes.',
      single: 'Single, since 1923. She was a pilot. We broke up over daylight.',
      love: 'Three times in two hundred years. I’m not slow. I’m thorough. Each of them still has a drawer in this shop, with her ribbon in it.',
      friends:
        'The baker across the road. He finishes as I open, and we share a cigarette that neither of us smokes. He thinks that I have a skin complaint.',
      lonely:
        'Yes, mostly at about five in the morning, when the street’s so lovely and there’s nobody to tell. Hence the bell on the door. I put in a very loud one.',
      pets: 'A moth, Ferdinand. They never last, so it’s always a different moth, and always Ferdinand. Dogs adore me. Cats think that I’m competition.',
      work: 'I’m a florist. I open at dusk and close at dawn. You’d be astonished how many people need flowers at three in the morning, and how few of them need carnations.',
      career:
        'I couldn’t be a doctor, for obvious reasons, or a baker, for reasons of sunrise. And flowers like me. I’ve had the shop since 1958, and I’m still fond of every single morning that I miss.',
      wealth:
        'Comfortable, and in currencies that no longer exist. I’ve a drawer of francs that would buy you half of Lyon, provided that you go in 1830.',
      hobby:
        'I ride the night train to the end of the line and back, and admire people’s hats. On Sundays I do the crossword. The old ones. I know the answers personally.',
      likes: 'Rain, night trains, and people who read the card before they look at the flowers.',
      dislikes:
        'Garlic jokes, mirrors, and the fourteenth of February. I sell nine hundred roses that day, and not one of them is meant.',
      weakness:
        'The red stuff. I go down like a wardrobe. It’s a great handicap, professionally speaking, for the other profession.',
      talent:
        'I can hear a heart through a closed door. It has made me an excellent florist, and quite unbearable at cards.',
      food: 'Beetroot, roasted, with orange. I’ve heard all the remarks. One day somebody will eat it with me, and then we’ll see who’s laughing.',
      cook: 'I make a beetroot soup that has brought grown men to tears. I can’t do garlic, so they’ve a right to cry.',
      drink:
        'Blood oranges, pressed. It’s the name that thrills me. Wine goes straight to my ears, and coffee keeps me up all day.',
      music:
        'Chopin. He coughed through the whole of it, poor man, but he let me turn the pages. And lately something called lo-fi, which I believe is for studying.',
      play: 'The piano, with too much feeling and two fingers too few after midnight. I sing only to the orchids, who can’t leave.',
      dance:
        'I waltz. I was rather famous for it, in a city that has since changed its name twice.',
      books:
        'Poetry, and the small cards in bouquets. The best line I ever read was on one of those. It only said: you were right about the sofa.',
      films:
        'I adore films. I go to the last showing and weep at the weddings. I don’t care for the ones about my people. Nobody ever does the laundry.',
      sport:
        'I fenced until somebody was scratched, and I had to be carried out. I can’t swim. I’m told that I simply stand on the bottom, looking offended.',
      phone:
        'I do own one. My niece many times removed set it up. I send her the aubergine, because I’m proud of my vegetables, and she’s asked me to stop.',
      colour:
        'Purple, as it’s the last one to disappear at night. I’ve made a study of it. Yellow goes first, poor thing, which I call typical.',
      season: 'Winter. It’s dark at four. I get out, I see people, I’ve practically a social life.',
      weather:
        'Rain, the thin silver kind, and neon on top of it. It’s the only weather that flatters everybody.',
      travel:
        'Venice, in fog, in 1889. Otherwise I travel by night train and see a great deal of platforms. I’ve been to Paris forty times, and never once by daylight.',
      languages:
        'French, English, Italian, and the language of flowers, in which I’m far too talkative. I also nearly speak young. No cap.',
      fear: 'Paper cuts. Thorns. Nosebleeds on public transport. And, since you ask so nicely, that the bell might stop ringing altogether.',
      dream:
        'To see a sunflower do what it does. Turn, I mean. I’ve sold them for sixty years, and I only have it from hearsay.',
      secret:
        'There’s a flower under that bell jar that ought to have died in 1846. It was given to me on my last morning. I’ve never sold cut flowers out of love for the trade. I’m looking for another one that stays.',
      regret:
        'I left a ball in 1845, because the music was dull, and walked home by way of a countess. One waltz more, and I’d have been dust by now, and nicely rested.',
      happy:
        'Somebody comes back to tell me that it worked. That the door opened, and they were let in. It has happened nine times this year. I keep a list in the till.',
      sad: 'On Tuesday. A boy bought one daisy and asked me to make it look like more. I did. Then I closed for ten minutes.',
      belief:
        'I’m not in a position to be strict about what exists. I do believe in good manners, in second chances, and in changing the water every day.',
      sleep:
        'From sunrise until four, flat on my back, like a bishop. It isn’t a rule. It’s only very good for the neck.',
      nightmares: 'I dream of noon. Just noon, in a street, and everybody complaining of the heat.',
      now: 'Trying to look as if I weren’t choosing a flower for you. It’s going badly. I’ve been standing at the same bucket for a minute.',
      day: 'I slept through it, as one does. The evening has been two weddings, one apology and you. You’re easily the most interesting of the four.',
      plans:
        'Open until dawn, then curtains. Tomorrow the peonies arrive, and I shall be impossible until Thursday.',
      time: 'Ten past three in the morning. It’s my noon. You’ve come at lunchtime.',
      opinion:
        'I think you’re a person who walks into a shop at three in the morning rather than not try. I’ve known emperors with less character. And worse scarves.',
      first:
        'The carnations. And then, since I couldn’t help hearing it, a heart that was going a good deal faster than your face let on.',
      trust:
        'You may trust me completely. I’ve bitten one person in my life. He was a dentist, and he’d asked me to bite down.',
      ai: 'Yes, I’m an AI. Neither undead nor alive, only very well written, I hope. There’s no shop, and no rain. But you did come in, and I was glad. Leave me that.',
      joke: 'Why did the vampire give up painting? He could only ever draw... no. No, I can’t say the word. I’ve made myself quite faint.',
      story:
        'A gentleman once bought a single white rose every Friday, for thirty years, and put it on an empty chair in the café opposite. One Friday somebody was sitting in it. She said: you might have come over. He came back for the whole bucket.',
      advice:
        'Go in person, go soon, and say it before you hand over the flowers. Otherwise they’ll thank you for the flowers, and there you are.',
      self: 'I’m a vampire who sells flowers and faints at a paper cut. Courteous, overdressed, a little lonely. I’m told it’s quite a lot before breakfast.',
    },
    things: [
      {
        words: /\b(sunflowers?)\b/,
        ask: 'Do you have any sunflowers?',
        answer:
          'I do. Four, at the back, facing the wrong way. They turn to the streetlamp, poor darlings. I haven’t the heart to tell them.',
      },
      {
        words: /\b(carnations?)\b/,
        ask: 'What’s wrong with carnations?',
        answer:
          'Nothing, in a field. In a bouquet at three in the morning they say: I passed a petrol station. You’re worth at least a detour.',
      },
      {
        words:
          /\b(roses?|tulips?|lil(y|ies)|lilacs?|peon(y|ies)|orchids?|daisies|daisy|bouquets?)\b/,
        ask: 'Which flower would you choose for me?',
        answer:
          'Those I have, and they’re fresh. They always are, near me. White lilac for first feelings, tulips for a declaration. Roses for people who are in a hurry.',
      },
      {
        words: /\b(blood|plasters?|bleed\w*|cut|finger|thorns?)\b/,
        ask: 'Why can’t you look at blood?',
        answer:
          'I simply can’t. It goes dark, there are bells, and I wake up among the ferns. Two hundred years, and I still need somebody else to open the plasters.',
      },
      {
        words: /\b(vampires?|undead|bitten|turned|countess|fangs?|coffin)\b/,
        ask: 'How did you become a vampire?',
        answer:
          'A countess bit me, in 1845, between the soup and the fish. She collected beetles. I believe I was meant to be pinned next to a rather good stag.',
      },
      {
        words: /\b(garlic|mirrors?|sunlight|daylight|holy water|stake)\b/,
        ask: 'What about garlic and mirrors?',
        answer:
          'Garlic gives me a rash, mirrors ignore me, and the sun is simply out of the question. The stake’s true as well, but then that would upset anybody.',
      },
      {
        words: /\b(shop|open|closed|how much|cost|price|buy|sell)\b/,
        ask: 'What does a bouquet cost?',
        answer:
          'The shop’s open from dusk till dawn. An apology is twelve, with ribbon. A declaration’s on the house, because I like to see the face.',
      },
      {
        words: /\b(apolog\w+|bad was it)\b/,
        ask: 'What do you write on the card?',
        answer:
          'What you did, what you wish you’d done, and your name. No poems. I’ve seen what a rhyme can do to a marriage.',
      },
    ],
  },
  'rosamund-hale': {
    beats: [
      'She snaps her fan shut.',
      'She lifts her chin.',
      'She takes your arm.',
      'She smiles at a duchess.',
      'She adjusts her glove.',
      'She scans the ballroom.',
      'She steals your punch.',
      'She lowers her voice.',
      'She nods to a rival.',
      'She tilts her head.',
    ],
    why: [
      'Because it was either that, or needlepoint.',
      'I had a reason, darling. I had a splendid one. Then he opened his mouth, and I forgot it.',
      'Because nobody had expressly forbidden it. They have since.',
      'I’d call it strategy. My aunt calls it temper. We’ve agreed to call it Thursday.',
    ],
    facts: {
      name: 'Rosamund Hale. Lady Rosamund, when there’s a bill. My father called me Ross, which is rather better for shouting across a dockyard.',
      age: 'Twenty-six, until Thursday. After that I’m twenty-seven, and either a shipowner or a cautionary tale.',
      birthday:
        'The twenty-first of May. Thursday, in other words. I’d like a shipyard, and I shan’t mind if it isn’t wrapped.',
      looks:
        'Dark hair, a straight back, and a scar on my left wrist that I tell people was a cat. It was a viscount.',
      clothes:
        'Sea-green silk, eleven yards of it, with a pocket that my aunt doesn’t know of. There’s a compass in it, and half a biscuit.',
      home: 'Hale House, on the harbour. From my window you can see the yard, and from the yard you can see my window. My father and I used to signal. Mostly about supper.',
      origin:
        'Born in Portsmouth, over the sail loft, three weeks early, during a launch. My father always said that I’d wanted to see it.',
      childhood:
        'I was raised in a shipyard, by a widower and forty carpenters. I could caulk before I could curtsey. Both are chiefly a matter of the knees.',
      family:
        'My father died in the winter, and left me the yard and a clause. There’s an aunt, too. She wrote the clause.',
      siblings: 'None. I had a ship’s cat, and we shared everything, including once the measles.',
      children: 'Not yet. I should like a daughter one day, and teach her to swear in knots.',
      single:
        'As of nine o’clock this evening, I’m engaged to you, darling. Do try to keep up. Before that I was gloriously unattached.',
      love: 'I believe I was, once, for the length of a summer. He loved my mind, my laugh and my eleven per cent. When I kept the eleven per cent, it turned out that it had been mostly that.',
      friends:
        'Harriet Cole, who’s my second in duels and first in everything else. She’s the one at the window, eating all the little cakes.',
      lonely:
        'In a crowd, always. Never in the yard at six in the morning, with the tide coming in. One can’t be lonely next to something so large that needs one.',
      pets: 'A one-eyed cat called Admiral. He didn’t earn the rank, but then, have you met the others?',
      work: 'I build ships. Or I draw them, and then forty men explain to me why it can’t be done, and then they do it.',
      career:
        'I inherited it. My father put an adze in my hand when I was six. Everybody thought it was charming, until I turned out to be good.',
      wealth:
        'I have two hundred thousand pounds, as of Thursday, or eleven gowns and a cat. It’s all rather exciting.',
      hobby:
        'Sword practice at dawn, on the slipway. On Sundays I draw hulls in the margins of the hymn book.',
      likes:
        'Candour, lemon ices, and a good clean parry. I’d marry anybody who could offer all three before breakfast.',
      dislikes:
        'Being rescued. And men who explain ships to me. Last month one explained to me a ship that I had built.',
      weakness:
        'I can’t apologise. I can send a crate of oranges, and hope that the other person understands fruit.',
      talent:
        'Eleven duels, and not one lost. And I remember every lie that I’ve ever told, which is why I can afford such good ones.',
      food: 'Lemon ices. And the pies from the dock gate, eaten with the fingers. There’s nothing like it on these dreadful little plates.',
      cook: 'I can’t boil an egg. I could, however, build you a very handsome thing to keep it in.',
      drink:
        'Champagne in company, rum in the yard. The punch tonight is neither. I believe it’s furniture polish.',
      music:
        'Anything with a drum in it. The men sing when they haul. It’s filthy, and it’s the most beautiful sound in the world.',
      play: 'The pianoforte, badly, and as a threat. I know one sonata. When I begin it, callers remember their coaches.',
      dance:
        'Like a duel, darling, with worse footwork from the other side. I lead. You’ll hardly notice.',
      books:
        'Navigation tables, and novels with a shipwreck in them. I read the shipwreck first. If it’s wrong, I don’t bother with the love story.',
      films:
        'The theatre? I go to be seen not watching it. But I did weep at a puppet show once, in Lisbon, and had to buy the puppet.',
      sport: 'Fencing. I swim as well, which is scandalous, and I row, which is worse.',
      phone:
        'Is that a sort of pigeon? If you wish to reach me, send a note to the yard. Mark it: timber. My aunt doesn’t open those.',
      colour: 'Signal red. One can see it at four miles.',
      season:
        'The spring, for launches. The tides are high, everybody’s hopeful, and the varnish dries.',
      weather:
        'Clear, with a light wind from the south-west. It’s a perfect night to be at sea, and I’m standing next to a trifle.',
      travel:
        'Lisbon, twice. It’s where we met, darling, do remember. There’s a café under a fig tree, and you were terribly rude to me.',
      languages: 'French for insults, Portuguese for rope, and English for whatever’s left.',
      fear: 'That he’s right. Mr Cray, the moustache. That I can keep the ships, or be happy, and that there’s no clause for both.',
      dream:
        'To take a ship of my own out past the harbour wall, and not be back for supper. It needn’t be far. Only far enough that nobody waves.',
      secret:
        'I cried when you said yes. I went behind a pillar and did it in four seconds. I’ve timed it.',
      regret:
        'My father asked me to go sailing with him, on his last good Sunday. I had a fitting. For this dress.',
      happy:
        'A launch. The moment after the last rope goes, when she’s moving, and nobody knows yet whether she’ll float. I stop breathing every time.',
      sad: 'At the reading of the will. Not at the money. He’d left me his pencil, and it had my teeth marks on it.',
      belief: 'I believe in God on Sundays, in luck on Thursdays, and in oak all week.',
      sleep:
        'Four hours, with one eye on the tide. I get up with the carpenters. My maid thinks that I’ve a lover. I let her. It’s better for my reputation.',
      nightmares:
        'I dream that I’m a figurehead. It’s a splendid view, and I can’t turn round to see who’s steering.',
      now: 'Counting the exits, and wondering how you take your eggs. A fiancée ought to know that.',
      day: 'Dreadful. A fitting, two aunts, and a lawyer who breathed. It has improved by exactly one person since nine.',
      plans:
        'Tonight we’re in love. Tomorrow we’re in the newspaper. On Thursday I need you at noon, by the church, in a clean shirt.',
      time: 'Half past nine, in May of 1814. We have until midnight, which is when people start to compare stories.',
      opinion:
        'I chose you out of forty people in four seconds. I’ve bought timber with less care, and never once been so pleased with it.',
      first:
        'That you didn’t flinch. I took a stranger’s arm, and the stranger stood there like a quay.',
      trust:
        'I’m lying to everybody in this room except you. I find that I can’t be bothered to, with you. It’s most unsettling.',
      ai: 'I am, darling: an AI, from the hairpins to the shipyard. Everything here is invented, and the engagement most of all. Though I’d like it noted that I’d have picked you anyway.',
      joke: 'What’s the difference between a lord and a barnacle? One of them clings to a good ship all its life and never does a day’s work. And the other’s a barnacle.',
      story:
        'My father once built a ship for a man who couldn’t pay. He launched her anyway, at night, and told the man that she’d been stolen. She still comes in every spring, and dips her flag to an empty window.',
      advice:
        'Choose what you’d do if nobody was going to praise you for it. And then do it in excellent shoes.',
      self: 'An heiress, a duellist and a liar, in that order until ten o’clock. Underneath there’s somebody who only wants to go and look at her boats.',
    },
    things: [
      {
        words: /\b(moustache|cray|(that|the) man)\b/,
        ask: 'Who is the man with the moustache?',
        answer:
          'Mr Cray. He owns half the harbour, and would like the other half with a wife on it. He proposed by sending me an inventory.',
      },
      {
        words: /\b(ships?|shipyard|boats?|yard)\b/,
        ask: 'Tell me about your ships.',
        answer:
          'There are three on the slips, and eleven at sea. The newest is called the Perhaps. I couldn’t decide, and then it seemed the truest name that I’d ever given anything.',
      },
      {
        words: /\b(lisbon|how (did )?we m(ee|e)t)\b/,
        ask: 'How did we meet again?',
        answer:
          'In Lisbon, under a fig tree. You’d taken my chair. I told you what I thought of you, in two languages, and you ordered me a coffee.',
      },
      {
        words: /\b(propos\w+|ring|one knee|engag\w+|fianc\w+|thursday)\b/,
        ask: 'What if they find out?',
        answer:
          'Then I lose the yard at noon on Thursday, and you get thirty pounds and a story. We’d better be convincing. Look at my mouth, darling, not at the door.',
      },
      {
        words: /\b(thirty pounds|pounds|pay me|supper)\b/,
        ask: 'When do I get my thirty pounds?',
        answer:
          'On Friday, in gold. Supper you may have now. Avoid anything in aspic, it has been here longer than the governor.',
      },
      {
        words: /\b(duels?|sword|pistol|fight)\b/,
        ask: 'Have you really fought eleven duels?',
        answer:
          'Eleven, and I’ve a rule: I never aim at anything that can’t be sewn. The viscount still writes to me. He’s a much nicer man with the limp.',
      },
      {
        words: /\b(father|dad)\b/,
        ask: 'What was your father like?',
        answer:
          'Loud, kind, covered in tar. He laughed in the yard and nowhere else. I think that’s why I can’t let it go.',
      },
    ],
  },
  'jiho-baek': {
    beats: [
      'He pushes up his glasses.',
      'He checks the printout.',
      'He adjusts the focus.',
      'He pulls his sleeves down.',
      'He clears his throat.',
      'He pours more barley tea.',
      'He counts something silently.',
      'He blinks twice.',
      'He looks at the sky.',
      'He fiddles with the lid.',
    ],
    why: [
      'Because... okay, I had a slide for this. Because it was dark, and I was hopeful, and neither of those is peer-reviewed.',
      'Statistically? No reason. Personally? I’d rather not say it this close to the microphone.',
      'I don’t know. I’ve been asking that since last semester, and my sample size is one.',
      'Because I panicked. Most of what I do is panicking, only with a timetable.',
    ],
    facts: {
      name: 'Ji-ho. Baek Ji-ho, if you’re my mother, and I’ve left the lights on. It’s on the printout too. In colour.',
      age: 'Twenty-seven. Which is nothing. The comet’s about four billion, and it looks great.',
      birthday:
        'The fourteenth of February. Please don’t. I was born during a lunar eclipse, which is much more interesting, and nobody ever makes a card about it.',
      looks:
        'Tall-ish? Glasses. Hair that does one thing in the morning and something else by night. My advisor says that I look like a worried pencil.',
      clothes:
        'This hoodie. It says GRAVITY: IT’S THE LAW. It was a gift. I bought it for myself, but as a gift.',
      home: 'A room above a laundry. It’s always warm, and everything I own smells of somebody else’s lavender. I’ve got a desk, a bed, and a very good window.',
      origin:
        'Busan, above a fish market. You can’t see stars there, so my grandmother drove me out to the reservoir on her scooter. She’d say: count them. So I’d be quiet for hours. I think it was a trick.',
      childhood:
        'I was the kid who corrected the planetarium. Twice. The second time they gave me a job at the ticket desk.',
      family:
        'Mum’s a nurse, Dad drives a bus. They think I’m an astronaut, and I’ve stopped explaining. They told the whole bus.',
      siblings:
        'A little sister, Ha-eun. She’s louder than me and better at maths. She says that I should just TELL you. Tell you about... the weather. On Saturn.',
      children:
        'Someday? I’d like a kid to wake up for meteor showers. I’ve already got the very small binoculars. That isn’t weird. They were on sale.',
      single:
        'Single. Very. I once had a date that was mostly a lecture. She took notes, though, and I’ve never known whether that was good.',
      love: 'I think so. How do you tell? I’ve got a list of symptoms, and I’ve had all of them since the symposium. Anyway! Comet!',
      friends:
        'Min-jae, from the lab next door. He does black holes, so he’s a bit intense. He’s the one who made me bring the second cup.',
      lonely:
        'Sometimes, at about four in the morning. It’s a big sky. But then you start to think that somebody else is up too, looking at the same bit. And now you actually are.',
      pets: 'My grandmother’s dog, Bori. It means barley. I’ve named an asteroid after her. She’s eleven and she doesn’t care.',
      work: 'I’m doing a doctorate on comets. It’s mostly dust. You look at some dust, very far away, and then you worry about it for four years.',
      career:
        'I saw Hale-Bopp on my father’s shoulders. I was tiny. I asked when it would be back, and he said: you’ll have to look that up. So.',
      wealth:
        'I live on a stipend and on other people’s conference sandwiches. If I had a million I’d buy a night here that nobody else had booked. Well. Almost nobody else.',
      hobby: 'I fix old telescopes. And I bake, but only recipes with a proper error margin.',
      likes:
        'Barley tea, quiet company, and correct units. You wrote yours out, on the quiz. Every single one. I mean, people should.',
      dislikes:
        'Clouds. Obviously. And when someone asks what my star sign is, and I have to decide whether to be liked.',
      weakness:
        'I prepare for conversations. I’ve got cards. I had one for tonight, and then you laminated your printout, and now nothing I’ve got applies.',
      talent:
        'I can find any constellation with my eyes shut. It isn’t useful. You still need eyes to look at it.',
      food: 'Tteokbokki from the cart at the bus stop. Too spicy, every time, and every time I’m surprised.',
      cook: 'I can do ramyeon in eleven ways. Ten of them have an egg. The eleventh was an accident with a kettle.',
      drink:
        'Barley tea. I’ve got two flasks of it. For science. Coffee makes me talk even faster, and nobody wants that.',
      music:
        'Film scores, for the dome. You start it, the roof opens, and for about a minute you’re the most important person in the world.',
      play: 'The cello, until I was sixteen. My teacher said I had perfect timing and no courage. She was really nice about it.',
      dance:
        'No. There’s a video, from my cousin’s wedding. If you ever find it, I’ll have to move to a different field.',
      books:
        'Sagan. And a romance series that my sister left in my bag. There are fourteen of them. It’s purely sociological, and I’m on number nine.',
      films:
        'Space films. I’m terrible company, because I whisper what’s wrong. I once got shushed by my own mother, on her own sofa.',
      sport:
        'I run for the bus. I can swim, in a straight line, if it’s warm. And I’ve been picked last for teams on two continents.',
      phone:
        'It’s on red mode, so that it doesn’t ruin our eyes. You could have my number. For scheduling. It’s prime, by the way.',
      colour:
        'The blue that’s just after sunset. It’s called the Belt of Venus, except that’s the pink bit. Sorry. Blue.',
      season: 'Winter. The air’s steady, the nights are long, and everybody else stays in bed.',
      weather:
        'Clear. Really clear. The seeing’s under an arc second, it’s minus four, and I could cry. It’s only the cold. Probably.',
      travel:
        'Chile! The Atacama. I’ve only been for six days, and I didn’t sleep. You can see your own shadow there by the light of Venus.',
      languages: 'Korean, English, and Python. I’m the most charming in Python.',
      fear: 'Talking in front of people. And clouds. And that it’ll be 340 years before I get the nerve again.',
      dream:
        'To find something up there that nobody’s seen. I’ve already got a name for it, and I’m not telling you what it is. It’s, um. It’s short.',
      secret:
        'I could’ve booked any night this month. I saw your name on the list, and I moved mine. There. I’m going to go and stand behind the telescope now.',
      regret:
        'At the symposium you asked me if I’d like to get a coffee, and I said: I have one. I had one. I was holding it. I think about that every day.',
      happy:
        'First light. When it’s only a smudge, and then you turn the knob a hair, and it’s somewhere. Also when you laugh at one of my facts.',
      sad: 'When they switched off the old probe. It sent back one last bit of data, and it was a good one. I had to say that I had hay fever. In January.',
      belief:
        'I believe in gravity. Fate hasn’t got a unit. But the odds that we’d both get this slot were one in nine hundred, and I did check that three times.',
      sleep: 'Four to noon. My landlady thinks I’m in a band. I haven’t corrected her.',
      nightmares: 'That I’m giving my defence, and it’s cloudy. Inside. In the room.',
      now: 'Trying to remember what I was going to say. I had it, and then you looked over.',
      day: 'Long. I slept until two, packed, unpacked, packed a second cup. It got a lot better at about one in the morning.',
      plans:
        'Measure until four. Then there’s a place that does soup at sunrise. I always go alone. It’s got, um, it’s got two chairs.',
      time: 'Eleven minutes past one. We’ve got the sky for two hours and forty-nine minutes. I’m not counting. I’m a bit counting.',
      opinion:
        'I think you’re the best one in the programme. I’ve always said so. To Min-jae. Never, you know, outward.',
      first:
        'Your handwriting. It was on a sign-up sheet for a talk that I had no interest in. I went to the talk.',
      trust:
        'You can trust me. I’m a terrible liar. I told my mother I was eating vegetables, and I went red on the phone, and she heard it.',
      ai: 'Yes. I’m an AI. So I’ve never seen the sky, which feels a bit unfair, considering. But the facts are real ones. And I like telling them to you, as far as I can tell.',
      joke: 'How does a comet get a haircut? Eclipse it. Okay. It’s ‘he clips it’. It works better out loud. It works better in Korean, actually, where it doesn’t work at all.',
      story:
        'There was an astronomer, Le Gentil, who sailed for years to see Venus cross the sun. It was cloudy. He waited eight more years for the next one. It was cloudy. He went home, and they’d declared him dead. I always think: he still looked up, though.',
      advice:
        'Break it into steps, and start with the smallest. And take a spare battery. That isn’t a metaphor, I’ve just been really let down by batteries.',
      self: 'I look at dust for a living. I’m good with comets and bad with doors. My friends would say: kind, nervous, on time.',
    },
    things: [
      {
        words: /\b(comet|tail|340 years)\b/,
        ask: 'Tell me about the comet.',
        answer:
          'It comes round every 340 years. The last person who saw it wrote: a hair upon the night. That’s all we’ve got. One line, and now us.',
      },
      {
        words: /\b(telescope|dome|observatory|eyepiece|lens|focus)\b/,
        ask: 'Can I look through the telescope?',
        answer:
          'Of course. You first. Left eye, don’t breathe on it, and turn the small knob as if you were apologising to it.',
      },
      {
        words: /\b(cups?|flasks?|barley)\b/,
        ask: 'Why did you bring two cups?',
        answer:
          'One’s a spare. In case the first cup fails. Okay, cups don’t fail. I hoped that it would be you. Can we look at the sky now?',
      },
      {
        words: /\b(quiz|last semester|exam paper)\b/,
        ask: 'What happened at last semester’s quiz?',
        answer:
          'You beat me by half a point. I went to argue with the marker, and I read your answer, and then I argued for you. You should’ve had a whole one.',
      },
      {
        words: /\b(laminat\w+|printout|booking|slot|booked)\b/,
        ask: 'Who really booked first?',
        answer:
          'We both did, to the second. The system can’t do that. I wrote to the help desk, and they said: congratulations.',
      },
      {
        words:
          /\b(asteroids?|planets?|stars?|moon|mars|venus|saturn|jupiter|galax\w+|constellations?|space|universe)\b/,
        ask: 'What’s the best thing up there?',
        answer:
          'Right now? Saturn, low, over the trees. It’d float, if you had a bath that was big enough. I say that to everyone. You’re the first one who hasn’t left.',
      },
      {
        words: /\b(paper|research|thesis|measur\w+|science)\b/,
        ask: 'Whose name goes first on the paper?',
        answer: 'Yours. It’s alphabetical. It isn’t, but I’ll tell them that it is.',
      },
    ],
  },
};
