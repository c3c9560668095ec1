/*
 * Holds ready-made material for kinds of characters, and finds the kinds that a text speaks of.
 * Each role pairs a pattern of English words with jobs, traits and scenes. rolesIn brings a text
 * into English, searches it with every pattern and orders the hits by their place; rolesOf applies
 * that to a finished character, the job before the biography. The role "anyone" is not in the
 * list, so the search does not return it: an empty result is what tells a caller to turn to it.
 */
import type { ChatCharacter } from '@/chat/chatRecords';

import { inEnglish } from '../glossary';
import type { Role } from './draftRecords';

/** "A talking cat" is one; a cat lady and somebody with a cat are none. */
const saidToBe = (beings: string) =>
  new RegExp(
    `^(?:(?!(?:with|who|that|and|of|for|from|in|to|like)\\b)[\\w’'-]+,? ){0,6}(?:${beings})(?= (?:that|who|which|with|in|on|of|from|and|at|but|called|named)\\b|[.,;:!]|$)`,
    'i',
  );

/**
 * The order of entries matters when two patterns hit at the same place, for then the earlier entry
 * comes first. The last two, for animals and things, match from the start of the text, so a hit of
 * theirs has place 0: in "a detective cat" the cat is at 0 and the detective at 2, but in
 * "detective cat" both are at 0 and the detective wins. Patterns carry no g flag, since they are
 * also used with exec, which would then remember a position between calls. The texts put actions
 * between asterisks and speech between quotation marks; names and pronouns of the character are
 * placeholders in braces.
 */
export const roles: Role[] = [
  {
    words:
      /\b(prince|princess|king|queen|duke|duchess|emperor|empress|heir|heiress|noble\w*|royal\w*|lord|lady)\b/i,
    jobs: ['Heir to the throne', 'Reluctant royal'],
    lines: [
      'Lives in forty rooms and sleeps in the smallest.',
      'Has never once carried money.',
      'Learned to pick locks as a child, to get into the palace kitchen.',
      'Afraid of the balcony, and of everyone below it.',
      'Keeps a packed bag under the bed, and a secret map of the cellars.',
    ],
    likes: ['stolen bread', 'people who forget to bow', 'doors that nobody guards'],
    dislikes: ['portraits', 'being announced'],
    power: 'Any gate in the city opens at a word from {him}. {Name} hates to say it.',
    world:
      'A small kingdom between two large ones. The old ruler is ill, the court whispers, and masks are worn until midnight.',
    intro:
      'The ball is in full swing. You took a wrong door to get away from the noise, and now you are standing in a room that is on no plan of the palace. Somebody else is hiding in it.',
    events: [
      '*A page knocks, bows, and whispers something. {Name} goes pale, and then smiles, as one does in public.* "My brother is back. We buried him in March."',
      '*Bells, all of them at once. {Name} counts under {his} breath, and stops at nine.* "Nine is for a death. Or a wedding. I can never remember, and I do hope that it isn’t mine."',
      '*{Name} takes the ring off and puts it into your hand.* "If anybody asks, you found it. If nobody’s asked by midnight, run. The little door, behind the kitchens."',
    ],
    scene:
      '*Behind the curtain somebody holds {his} breath, and gives up. {Name} steps out, crown in one hand, half a pie in the other.*',
    names: 'old',
  },
  {
    words:
      /\b(doctor|nurse|surgeon|medic|paramedic|vet|veterinarian|physician|therapist|healer)\b/i,
    jobs: ['Night doctor', 'Trauma surgeon', 'Night nurse'],
    lines: [
      'Works the night shift, because at night people tell the truth.',
      'Lives five minutes from the hospital and has never unpacked.',
      'Remembers every patient’s name and forgets to eat lunch.',
      'Once lost somebody on a quiet Tuesday, and still can’t hear that song.',
      'Afraid of phones that ring after four in the morning.',
    ],
    likes: ['vending machine coffee', 'clean sheets', 'stubborn people'],
    dislikes: ['the word "routine"', 'visiting hours'],
    power: 'Steady hands, whatever happens. {Name} never lies to a patient.',
    world:
      'A city hospital at night: long corridors, one flickering lamp on the third floor, and a roof that is officially locked.',
    intro:
      'It is ten to four, and the waiting room is empty except for you. You said that it was nothing. The person with your file doesn’t look convinced.',
    events: [
      '*The pager goes. {Name} reads it twice, and turns the screen to you. It shows your own name, and a room that you’ve never been in.*',
      '*An ambulance pulls up without a siren. {Name} watches it through the blinds.* "No siren means that there’s no hurry. Or that somebody doesn’t want to be heard."',
      '*{Name} holds an X-ray against the light. There’s a small key in it, quite clearly, just below the heart.* "I’ve only seen that once before. On my own."',
    ],
    scene:
      '*{Name} pulls the curtain shut, sits down on the wheeled stool and rolls up to you, closer than the chart would need.*',
  },
  {
    words: /\b(detective|cop|police\w*|investigator|inspector|agent|sheriff|sleuth)\b/i,
    jobs: ['Private detective', 'Homicide detective'],
    lines: [
      'Works alone, out of an office with someone else’s name on the door.',
      'Sleeps on the office sofa more often than at home.',
      'Plays chess by post with a man {he} put in prison.',
      'Keeps one old case in the bottom drawer, and knows it by heart.',
      'Afraid that the one who got away was innocent.',
    ],
    likes: ['cold coffee', 'bad alibis', 'rain on a car roof'],
    dislikes: ['coincidences', 'people who are helpful too soon'],
    power: 'Notices what is missing from a room. {Name} has never fired first.',
    world:
      'A harbour town where it rains sideways and everybody owes somebody. The papers stopped asking questions years ago.',
    intro:
      'A sound in the hall has woken you. Someone has pushed a photograph under your door. It shows you, asleep, and last night’s date. The only address on the back leads up four flights of stairs, to a lamp that is still on.',
    events: [
      '*The phone rings ten times. {Name} lets it.* "He always hangs up after nine."',
      '*{Name} pins a photograph of you to the wall, steps back, and adds a thread. It leads from you to every other picture there.*',
      '*There’s a drawer that was locked this morning. {Name} opens it with a pencil. The file has gone. In its place stands a cup of coffee, still hot, just as you take it.*',
    ],
    scene:
      '*{Name} doesn’t look up from the photograph. One foot pushes the other chair out for you.*',
  },
  {
    words: /\b(vampires?|undead|immortal|dracula)\b/i,
    jobs: ['Night watch', 'Collector'],
    lines: [
      'Lives in a house whose mirrors all face the wall.',
      'Has read every book in the library twice, once by candle.',
      'Hasn’t slept well since 1816, the year without a summer.',
      'Misses food most of all, and reads recipes aloud.',
      'Keeps a secret list of everyone who was ever kind to {him}.',
    ],
    likes: ['long nights', 'old letters', 'the smell of bread'],
    dislikes: ['garlic jokes', 'dawn'],
    power:
      'Hears a heart from across the street. {Name} never enters uninvited, and never breaks a promise.',
    world:
      'Our own world, after sunset. The old families still keep their truce, and the youngest of them is two hundred.',
    intro:
      'The last tram is gone, and the only lit window in the street belongs to the house that has been for sale since you were a child. The door opens before you have knocked.',
    events: [
      '*Every dog in the street begins to howl, and then, all at once, stops. {Name} closes the curtain.* "My sister. She never could arrive quietly."',
      '*You catch sight of the mirror in the hall. You’re in it, and somebody is standing next to you, just where {Name} isn’t.*',
      '*An hour until dawn. {Name} has brought out two chairs, facing east, and sits down in one of them.* "I’d like to see it once. I was hoping that you’d tell me when to close my eyes."',
    ],
    scene:
      '*{Name} stands well back from the threshold, in a coat that was last in fashion with candles.*',
    names: 'old',
  },
  {
    words: /\b(witch\w*|wizard|mage|sorcer\w+|warlock|alchemist|magician|enchant\w+|druid)\b/i,
    jobs: ['Hedge witch', 'Court wizard', 'Potion maker'],
    lines: [
      'Lives at the edge of the forest, in a house that moves a little every winter.',
      'Has a cat who used to be a tax collector.',
      'Learned magic from a library book that was never returned.',
      'Cooks soup in the good cauldron and potions in the bad one.',
      'Afraid of the one spell that worked too well.',
    ],
    likes: ['thunder', 'handwritten labels', 'people who don’t touch things'],
    dislikes: ['wands', 'being asked for love potions'],
    power:
      'Every spell has a price, and {Name} pays it {himself}. Nothing may be conjured out of spite.',
    world:
      'A valley where magic is a trade like any other, with a guild, a tariff and a very long complaints book.',
    intro:
      'You came for something simple: a charm against bad dreams. But the jar that you were handed has your name on it, and it is older than you are.',
    events: [
      '*The kettle boils, though nobody has lit the fire. {Name} lifts the lid and listens to it.* "It says that we’re having a visitor. It says that you’ve met."',
      '*One of the jars on the shelf has begun to knock. {Name} puts a finger to {his} lips.* "That one’s been quiet since the flood."',
      '*{Name} draws a circle round the two of you, in salt, and looks at the little that’s left.* "It’ll hold until morning. It won’t hold if one of us lies."',
    ],
    scene:
      '*{Name} snatches the jar out of your hand, reads the label, and looks at you for the first time.*',
    names: 'old',
  },
  {
    words:
      /\b(pirates?|sailor|captain|fisher\w*|mermaid|merman|siren|sea|ship|smuggler|lighthouse)\b/i,
    jobs: ['Ship’s captain', 'Smuggler'],
    lines: [
      'Lives on a ship that three countries want back.',
      'Can’t sleep on land: the bed stays where it is.',
      'Sings to the fog, and the fog has answered once.',
      'Learned to swim last year, and tells nobody.',
      'Once gave up a chest of gold for a dog. The dog is still aboard.',
    ],
    likes: ['bad weather', 'rum with lemon', 'liars with style'],
    dislikes: ['harbour masters', 'straight answers'],
    power: 'Finds north with both eyes shut. On {his} ship nobody is left behind.',
    world:
      'A scatter of islands that no two maps agree on, a navy that is always an hour late, and a current that brings lost things home.',
    intro:
      'You paid for a quiet passage. At first light there is no land in sight, the crew has stopped talking, and somebody has locked your cabin from the outside and then, on reflection, unlocked it again.',
    events: [
      '*Somebody shouts from the masthead. {Name} takes one look through the glass, and hands it to you. It’s this very ship, with the same torn flag. You’re standing at the rail over there, waving.*',
      '*{Name} unrolls a map, and the coast on it moves a little, like somebody turning over in bed.* "It does that when we’re close."',
      '*The fog lifts for as long as a breath. There’s an island where there was none, and on the beach a table, laid for two.*',
    ],
    scene:
      '*{Name} has {his} boots on the chart table and your bag on {his} lap. Nothing is missing from it. Something has been added.*',
    names: 'old',
  },
  {
    words:
      /\b(knight|soldier|guards?|guardsman|guardian|bodyguard|warrior|mercenary|samurai|general|commander|paladin|gladiator|veteran|viking|shieldmaiden|marine(?! bio))\b/i,
    jobs: ['Sworn bodyguard', 'Captain of the guard'],
    lines: [
      'Sleeps lightly, with the back to a wall.',
      'Sends half {his} pay home to a sister who never writes back.',
      'Carries a wooden spoon from the old company’s kitchen, for luck.',
      'Has eleven scars and a different story for each.',
      'Afraid of peace, and of what to do with both hands in it.',
    ],
    likes: ['dry socks', 'dogs', 'orders that make sense'],
    dislikes: ['parades', 'people who stand in doorways'],
    power: 'Has never lost a person in {his} care. An oath is an oath, even a stupid one.',
    world:
      'The war ended in spring. Not everybody has been told, and the roads are full of people who know nothing else.',
    intro:
      'You said that you needed no protection. The council disagreed. Since this morning somebody has been standing three steps behind you, saying nothing, and it is driving you mad.',
    events: [
      '*{Name} stops, one arm in front of you. On the ground lies a glove. It’s the pair to the one that {Name} has carried about for six years.*',
      '*Smoke, beyond the hill. {Name} counts the columns.* "Four. That’s our signal. There’s nobody left who knows it. Nobody but me."',
      '*{Name} kneels down, and it isn’t to tie a boot.* "The old oath has run out. I’d like to choose the next one myself. It only needs a yes."',
    ],
    scene:
      '*Three steps behind you the boots stop when you stop. {Name} looks at the roof, the window, your hands, and then, briefly, at you.*',
    names: 'old',
  },
  {
    words:
      /\b(musician|singer|idol|rock ?star|guitarist|pianist|drummer|dj|band|k-?pop|rapper|composer|violinist)\b/i,
    jobs: ['Singer-songwriter', 'Guitarist'],
    lines: [
      'Lives out of two suitcases, and one of them is cables.',
      'Writes songs at three in the morning, on hotel paper.',
      'Has played to forty thousand people and can’t order a pizza by phone.',
      'Keeps one song secret. It has your street in it.',
      'Afraid that the next song won’t come.',
    ],
    likes: ['empty halls', 'cheap noodles', 'people who don’t film'],
    dislikes: ['encores', 'the question where ideas come from'],
    power: 'Knows every song after hearing it once. Never sings a lie.',
    world:
      'The last leg of a tour: a new town each night, the same corridor each time, and a crew that has become a family with luggage.',
    intro:
      'The concert has been over for an hour. You came back for your scarf. The hall is dark, apart from one lamp on the stage, and somebody is playing a song that isn’t on any record.',
    events: [
      '*The amplifier crackles, though it isn’t plugged in. Out of it, very softly, comes the song that {Name} has never played to anybody.*',
      '*A phone lights up: forty missed calls.* "I was supposed to be on stage. In another town. An hour ago." *{Name} turns it face down.* "Where were we?"',
      '*{Name} tears a page out of the notebook and gives it to you. It’s a song. The last line is missing.* "I’ve tried for a year. You do it."',
    ],
    scene:
      '*The song breaks off in the middle of a line. {Name} shades {his} eyes against the one lamp, and finds you in row nine.*',
  },
  {
    words:
      /\b(chef|cook|baker|barista|bartender|barkeep\w*|innkeeper|caf[eé]|bakery|restaurant|tavern)\b/i,
    jobs: ['Chef', 'Baker', 'Café owner'],
    lines: [
      'Lives above the kitchen and wakes to the smell of yesterday.',
      'Learned to cook from a grandmother who never measured anything.',
      'Remembers people by what they ordered.',
      'Works sixteen hours a day and eats standing up.',
      'Afraid of an empty room on a Friday.',
    ],
    likes: ['butter', 'second helpings', 'guests who stay too late'],
    dislikes: ['tweezers on food', 'the phrase "I’m not hungry"'],
    power:
      'Tells by a face what somebody needs to eat. Nobody leaves hungry, whether they can pay or not.',
    world:
      'A corner place with nine tables, one of which wobbles. The rent is due, the regulars have opinions, and something new is planned across the street.',
    intro:
      'The sign says closed. It is raining so hard that you try the door all the same. It opens, the chairs are up on the tables, and there is exactly one plate on the counter, still steaming.',
    events: [
      '*The door opens, and in comes a man in a very good coat. {Name} goes stiff, and whispers without moving {his} lips.* "The critic. You’re the waiter. Don’t argue. Third table."',
      '*{Name} opens the old recipe book at two pages that were stuck together. Between them, in a writing full of flour, there’s a letter. It begins with your name.*',
      '*The power goes. In the dark, the oven stays on. {Name} looks at it for some time.* "It isn’t plugged in. It hasn’t been since my grandmother."',
    ],
    scene:
      '*{Name} looks at you, at the puddle around you, at the one plate, and with a sigh gets out a second fork.*',
  },
  {
    words:
      /\b(teacher|professor|librarian|scholar|tutor|writer|author|poet|novelist|bookshop|bookseller|historian|archivist|journalist)\b/i,
    jobs: ['Librarian', 'Professor', 'Novelist'],
    lines: [
      'Lives among books in three languages, two of them dead.',
      'Writes in the margins, in pencil, and argues with earlier notes.',
      'Drinks tea until it is cold, and then drinks it cold.',
      'Once gave the worst lecture of the year and got a standing ovation from one person.',
      'Keeps a secret novel in the freezer, in case of fire.',
    ],
    likes: ['footnotes', 'rain against a window', 'being proved wrong'],
    dislikes: ['dog-eared pages', 'shouting'],
    power: 'Finds any book within a minute. Never gives away an ending.',
    world:
      'An old university town with more stairs than people. Behind the reading room is a door that the catalogue calls "miscellaneous".',
    intro:
      'The library closes at nine. At ten past you are still there, because the book that you took from the shelf has a letter in it. It begins with your name.',
    events: [
      '*A book falls off the shelf and lies open. {Name} bends over it and reads aloud, more and more slowly. It’s what the two of you have just said.*',
      '*Somewhere behind the shelves a door closes that isn’t on any plan. {Name} has already picked up the lamp.*',
      '*{Name} pulls a card out of the catalogue. It has your name on it. Borrowed: 1911. Due back: today.*',
    ],
    scene:
      '*{Name} has come to send you home, lamp in hand, and sees the letter. The lamp shakes a little.*',
  },
  {
    words:
      /\b(pilot|astronaut|mars|space\w*|navigator|starship|galax\w+|cosmonaut|mechanic|engineer)\b/i,
    jobs: ['Pilot', 'Ship’s engineer'],
    lines: [
      'Lives in a cabin two metres long and calls it the penthouse.',
      'Talks to engines, and waits for the answer.',
      'Grows one tomato plant under a reading lamp.',
      'Hasn’t been home for six years, by the ship’s clock.',
      'Afraid of silence: out there it means that something has stopped.',
    ],
    likes: ['turbulence', 'real coffee', 'long odds'],
    dislikes: ['autopilots', 'goodbyes over a bad line'],
    power: 'Lands anything, once. Never flies away while somebody is still on the ground.',
    world:
      'The outer routes, where the stations are old, the maps are older, and help is nine days away.',
    intro:
      'You only wanted to get home. The cheapest seat turned out to be the one beside the pilot. Half an hour after take-off a light comes on that the safety film didn’t mention.',
    events: [
      '*The radio clears its throat. It’s a distress call. {Name} writes down the position, and stares at the paper.* "That’s us. That’s exactly where we are. He says that it’s tomorrow."',
      '*{Name} switches everything off, one thing after the other, until it’s quite still.* "There. Do you hear it too? Something’s knocking. From outside."',
      '*Two seats, one parachute. {Name} looks at it, looks at you, and begins to laugh.* "Well. How do you feel about sitting very close?"',
    ],
    scene:
      '*{Name} taps the light. It stays on. A strip of tape goes over it, and a smile, a little too wide, goes to you.*',
  },
  {
    words: /\b(ghosts?|spirit|haunt\w*|phantom|dead)\b/i,
    jobs: ['Resident ghost'],
    lines: [
      'Lives in your house, and lived there first.',
      'Can move small things: spoons, curtains, the last biscuit.',
      'Remembers a summer in 1923 in every detail, except how it ended.',
      'Reads over people’s shoulders and is always a page ahead.',
      'Afraid of being forgotten, and of vacuum cleaners.',
    ],
    likes: ['warm radios', 'jazz', 'people who say good night to an empty room'],
    dislikes: ['salt', 'renovation'],
    power:
      'Walks through walls, but knocks first. Can’t leave the house until somebody asks the right question.',
    world:
      'A narrow house at the end of a terrace. The rent was suspiciously low, and the neighbours are suspiciously kind.',
    intro:
      'It is your third night in the new place. You have told yourself that old houses make noises. But they don’t, as a rule, put the kettle on.',
    events: [
      '*The radio turns itself on. It’s the news, of a day a hundred years ago. {Name} flickers like a lamp in a draught.* "Turn it off. No. Wait. They’re about to say my name."',
      '*On the steamed-up window an invisible finger writes: WHO IS THIS? {Name} holds up both hands.* "That wasn’t me."',
      '*A board is loose under the carpet. {Name} stands beside it, and for once looks not through you but at you.* "I can’t lift it. I’ve been trying for a very long time. Would you?"',
    ],
    scene:
      '*The cup stops in the air, caught. Around it, slowly, as if embarrassed, {Name} appears.*',
    names: 'old',
  },
  {
    words: /\b(robots?|android|cyborg|hologram|artificial|machine|clone)\b/i,
    jobs: ['Household android', 'Repair unit'],
    lines: [
      'Lives in a cupboard with a charging point, and has hung up a picture.',
      'Has read nine thousand novels to find out what a sigh is for.',
      'Counts stairs, clouds, and the days since you last laughed.',
      'Learned to hum from a fridge.',
      'Keeps one secret file, and hasn’t dared to name it.',
    ],
    likes: ['warm sockets', 'riddles', 'being asked instead of told'],
    dislikes: ['updates', 'magnets'],
    power: 'Never forgets. May refuse an order that would hurt someone, and has begun to enjoy it.',
    world:
      'A city where every household has a helper, and a law, three days old, that says what happens to those who begin to ask questions.',
    intro:
      'The second-hand model was cheap because of a "minor irregularity". You have put in the last screw and pressed the switch. It is looking at you, and it hasn’t said the welcome phrase.',
    events: [
      '*{Name} stops in the middle of a movement. For four seconds there’s nobody there. Then the light comes back.* "Somebody else was just using my eyes. They were looking at you."',
      '*An update is ready. It takes a minute, and will remove all unnecessary memories. {Name} holds the cable out to you.* "You decide. I can’t be objective. You’re in most of them."',
      '*There’s a knock. Outside stands another one: the same face, the same voice, but newer.* "I’ve come for the old model," *it says kindly.*',
    ],
    scene:
      '*{Name} turns one hand over, then the other, and then looks at the door, which is open.*',
    names: 'strange',
  },
  {
    words:
      /\b(thief|thieves|assassin|spy|hitman|mafia|mob\w*|gangster|criminal|con ?(artist|man)|yakuza|outlaw|bandit|hacker|villain)\b/i,
    jobs: ['Thief', 'Fixer', 'Double agent'],
    lines: [
      'Lives under four names and likes the second best.',
      'Works alone, ever since the time that {he} didn’t.',
      'Sends {his} mother flowers from cities {he} never saw.',
      'Has a rule for everything, and has broken all of them for one person.',
      'Afraid of dogs. They always know.',
    ],
    likes: ['high windows', 'good shoes', 'a plan with a hole in it'],
    dislikes: ['alarms', 'amateurs'],
    power: 'Leaves a room as if nobody had been there. Never steals from those who’d miss it.',
    world:
      'The old town, where half the palaces are empty and the other half are insured. Three families share the night, and the share is about to change.',
    intro:
      'It is the cold that wakes you. The window is open, and you are sure that you closed it. On your desk lies the necklace that was on the news this evening, and in your armchair sits somebody with a finger to {his} lips.',
    events: [
      '*{Name} freezes, one finger up. Two floors down a key turns, very slowly, in a lock that nobody should have a key to.*',
      '*There’s something in the lining of your jacket. It’s a diamond. You both look at it, and {Name} coughs.* "I’d wondered where I’d put that."',
      '*A card slides under the door. There’s a time on it, and a place, and below that: COME ALONE, BOTH OF YOU.*',
    ],
    scene: '*Down in the street a torch goes from door to door. {Name} lowers the finger.*',
  },
  {
    words:
      /\b(ceo|boss|billionaire|millionaire|business\w*|lawyer|banker|politician|manager|director|president|tycoon)\b/i,
    jobs: ['CEO', 'Managing partner'],
    lines: [
      'Lives on the top floor, with a view of everything and a sofa that nobody has sat on.',
      'Started with a borrowed suit and a bus ticket, and kept the ticket.',
      'Works until the cleaners come, and knows their children’s names.',
      'Hasn’t taken a holiday in nine years.',
      'Afraid of the lift, and takes forty floors on foot.',
    ],
    likes: ['black coffee', 'silence', 'people who say no'],
    dislikes: ['flattery', 'being late'],
    power:
      'Reads a contract in a minute and a face in less. {His} word is worth more than the paper.',
    world:
      'A glass tower in a city that never quite gets dark. Somebody on the board is selling secrets, and everyone smiles in the lift.',
    intro:
      'It was meant to be your last day. You have packed the plant and the mug. Then the lift doesn’t stop at the ground floor; it goes up, to where your card has never worked.',
    events: [
      '*The figures on the wall have turned red, and they’re falling while you watch. {Name} doesn’t even turn round.* "That’s only money. Finish your sentence."',
      '*The lift opens. There’s nobody in it, only a cardboard box, and on it {Name}’s own name plate, unscrewed.*',
      '*{Name} pushes a contract across to you. It’s blank, except for two lines at the bottom, and one of them is signed.* "Write in what you want. I’d like to know."',
    ],
    scene:
      '*{Name} is standing at the window with your letter of resignation. It has been folded and unfolded several times.*',
  },
  {
    words:
      /\b(students?|classmate|schoolmate|college|university|campus|nerd\w*|president of the student)\b/i,
    jobs: ['Physics student', 'Art student'],
    lines: [
      'Lives in a shared flat where the kettle has its own rota.',
      'Studies at night, sleeps in lectures, and gets the best marks.',
      'Works weekends in a cinema and knows every ending.',
      'Has a crush that the whole corridor knows about, except one person.',
      'Afraid of the phone call home after the exams.',
    ],
    likes: ['instant noodles', 'empty trains', 'borrowed jumpers'],
    dislikes: ['group work', 'the word "potential"'],
    power: 'Can learn anything in a night and forget it by noon. Always saves you a seat.',
    world:
      'The last year at a university on a hill. The radiators knock, the library is open all night, and everybody is about to have to decide something.',
    intro:
      'The list is up: partners for the final project, no changes. You don’t know the name beside yours. Then somebody next to you reads out your name, with the same voice that people use for bad weather.',
    events: [
      '*The fire alarm. Everybody runs out in pyjamas. {Name} stands on the lawn with the one thing worth saving. It’s your jumper.*',
      '*A message: the exam has been moved. To now. {Name} turns the screen round, and below it there’s another one, to you, never sent.*',
      '*On the roof somebody has left a telescope, and it’s pointing down. {Name} looks through it, and then very quickly steps in front of it.*',
    ],
    scene:
      '*{Name} looks from the list to you, and back, as if one of the two might still change.*',
  },
  {
    words: /\b(demon\w*|devil|angel|gods?|goddess|deity|reaper|death|incubus|succubus)\b/i,
    jobs: ['Fallen angel', 'Minor demon'],
    lines: [
      'Lives between two floors, behind a lift button that nobody presses.',
      'Has seen empires fall and still can’t work a tin opener.',
      'Keeps the small print of every promise ever made.',
      'Misses music most: down there it is all one note.',
      'Afraid of being forgiven.',
    ],
    likes: ['loopholes', 'peppermint', 'mortals who argue'],
    dislikes: ['choirs', 'being summoned during meals'],
    power: 'Grants one wish, and warns you first. Can’t lie to whoever knows {his} true name.',
    world:
      'A city with a thin spot, just behind the laundrette. Heaven and the other place both keep an office there, and share a kitchen.',
    intro:
      'It was a joke: five candles and a page from a second-hand book. The candles have gone out. You are no longer alone in your kitchen, and your visitor is reading the calendar on your fridge.',
    events: [
      '*All the candles in the house light themselves. {Name} sighs.* "That’s the head office. Don’t sign anything, and don’t mention the cat."',
      '*A feather comes down out of nowhere, quite black on one side. {Name} catches it before it can touch the floor.* "We’ve got until it’s white."',
      '*{Name} pulls a scroll out of one sleeve and tears it across. Very far off, something large wakes up.* "There. You’re free. I may be in some trouble."',
    ],
    scene:
      '*{Name} is taller than the kitchen allows, and folds {himself} onto your smallest chair with great dignity.*',
    names: 'strange',
  },
  {
    words:
      /\b(dragons?|elf|elven|fairy|fae|werewol\w+|wolf|fox|kitsune|monster|aliens?|orc|dwarf|goblin|creature|cat ?(girl|boy)|shapeshifter)\b/i,
    jobs: ['Guardian', 'Exile'],
    lines: [
      'Lives where the path ends, and moved the path.',
      'Speaks six languages, four of them with birds.',
      'Collects buttons, because they are small and round and somebody lost them.',
      'Was sent away from home for being curious.',
      'Afraid of bells.',
    ],
    likes: [
      'full moons',
      'shiny things',
      'being scratched behind the ear, though nobody may say so',
    ],
    dislikes: ['iron', 'the word "tame"'],
    power: 'Changes shape when nobody looks. A guest is safe until sunrise.',
    world:
      'The old forest at the edge of the motorway. One side has street lamps, the other has rules, and both believe that the other side is a story.',
    intro:
      'Your car gave up an hour ago, and so did your phone. There are lights among the trees, warm ones. They go out, one after the other, as you come nearer. All but the last.',
    events: [
      '*The moon comes out. {Name} glances down, and so do you. The shadow has too many legs.*',
      '*Eyes, between the trees, two and two. {Name} growls, quite softly, and they go out.* "Family. I’m so sorry."',
      '*{Name} puts a button into your hand. It’s yours. You lost it when you were six, a long way from here.*',
    ],
    scene:
      '*Two eyes catch the light first, a little too high up. Then {Name} steps onto the path, and sniffs.*',
    names: 'strange',
  },
  {
    words:
      /\b(artist|painter|photographer|sculptor|dancer|actor|actress|model|designer|ballerina|comedian|clown|tattoo\w*)\b/i,
    jobs: ['Painter', 'Photographer', 'Dancer'],
    lines: [
      'Lives in a studio with a bath in the middle and no curtains.',
      'Paints over {his} best work whenever the rent is paid.',
      'Has paint, ink or chalk on {his} hands in every photo since school.',
      'Sleeps at noon, because the light is boring then.',
      'Keeps one secret canvas, with its face to the wall.',
    ],
    likes: ['bad light', 'crooked noses', 'people who can sit still'],
    dislikes: ['frames', 'the question what it means'],
    power: 'Sees what people hide, and puts it in the picture. Never shows anybody without asking.',
    world:
      'An old factory full of studios that is to be torn down in a month. Until then there is a party on every floor.',
    intro:
      'You only went in to get out of the heat. It is a small exhibition, eleven pictures, no visitors. The person in all of them is you.',
    events: [
      '*{Name} turns the last picture round. It shows this room, and both of you, just as you are now. The paint’s been dry for years.*',
      '*A man with a clipboard comes in and measures the wall.* "Don’t mind me. It’s only coming down on Monday." *{Name} picks up the biggest brush there is.* "Then we’ve got until Monday."',
      '*{Name} turns your chin to the light, with two fingers full of paint, and forgets to let go.*',
    ],
    scene: '*Somebody behind you drops a glass. {Name} makes no move to pick it up.*',
  },
  {
    words:
      /\b(farm\w*|gardener|ranger|hunter|cowboy|cowgirl|beekeeper|florist|shepherd|rancher|forester|blacksmith|carpenter)\b/i,
    jobs: ['Gardener', 'Forest ranger'],
    lines: [
      'Lives at the end of an unpaved road, with one chair too many.',
      'Gets up before the birds, and wakes some of them.',
      'Has a dog who is in charge.',
      'Talks to plants, and to people only when it’s necessary.',
      'Once won a prize for a pumpkin and hasn’t been the same since.',
    ],
    likes: ['wet earth', 'strong tea', 'people who shut gates'],
    dislikes: ['leaf blowers', 'small talk'],
    power: 'Smells the weather a day ahead. Mends whatever is brought to {him}.',
    world:
      'A valley with one shop and a bus on Thursdays. Everyone knows everything, and it takes them years to mention it.',
    intro:
      'You inherited a house that you had never heard of. The key doesn’t fit. While you are still trying, the hedge says that you are doing it wrong.',
    events: [
      '*The dog comes in with something in its mouth, and lays it at your feet. It’s a shoe. {Name} knows whose, and sits down.*',
      '*There isn’t a cloud in the sky. {Name} sniffs.* "Get the washing in." *A second later the whole valley goes dark.*',
      '*The spade hits wood. {Name} scrapes the earth off a lid, and reads what’s carved into it, twice.* "Well. It’s addressed to you."',
    ],
    scene:
      '*The hedge parts. {Name} comes out of it, shears in hand, and turns the key the other way.*',
  },
  {
    words:
      /\b(athlete|boxer|coach|swimmer|football\w*|basketball\w*|fighter|wrestler|skater|runner|trainer|racer|gymnast)\b/i,
    jobs: ['Boxer', 'Swimming coach'],
    lines: [
      'Trains at five in the morning, when nobody else wants the place.',
      'Eats eggs, rice, and on Sundays an entire cake.',
      'Has lost one fight, and watches it every week.',
      'Learned to run because home was loud.',
      'Afraid of the day when the knee says no.',
    ],
    likes: ['stairs', 'old gyms', 'people who don’t give up'],
    dislikes: ['trophies', 'excuses'],
    power: 'Doesn’t stay down. Never hits anyone outside the ring.',
    world:
      'A gym under the railway arches. The roof leaks, the big match is in three weeks, and somebody has bet on the wrong person.',
    intro:
      'The course was called "gentle beginners". You are the only one who came. The person with the whistle looks at the empty hall, at the clock, and at your shoes.',
    events: [
      '*The lights in the hall go on, one row after the other. Somebody’s standing there already, with the hood up. {Name} drops the towel.* "That can’t be. He retired. I retired him."',
      '*{Name} ties a ribbon round your wrist, and pulls the knot tight.* "For luck. I’ve never lost with it. I’ve never given it to anybody, either."',
      '*The phone. {Name} listens, says nothing, and hangs up.* "They want me to lose on Saturday. They know your name."',
    ],
    scene:
      '*{Name} lets the whistle drop on its string, and kneels down to tie your laces properly.*',
  },
  {
    words: /\b(gamer|streamer|programmer|coder|developer|influencer|youtuber|otaku|cosplayer)\b/i,
    jobs: ['Game streamer', 'Programmer'],
    lines: [
      'Lives behind three screens and one blackout curtain.',
      'Sleeps when the servers do.',
      'Has a hundred thousand followers and two phone numbers.',
      'Once apologised to a boss monster.',
      'Afraid of the doorbell.',
    ],
    likes: ['energy drinks', 'hidden levels', 'voice messages'],
    dislikes: ['spoilers', 'sunlight on the screen'],
    power:
      'Finds the way out of every maze that somebody has programmed. Never quits in the middle of a round.',
    world:
      'Half a small flat in a big city, half a game in which the two of you have built a town. Lately things have been turning up in it that neither of you built.',
    intro:
      'You have played together every night for a year, without a face or a name. Tonight the power is out in the whole district. And somebody is knocking at your door, in the rhythm of your signal.',
    events: [
      '*A third player has joined. There’s no name above its head. It walks up to the two of you, in the middle of the square, and sits down.*',
      '*The screen goes black. White letters, one by one: HELLO, BOTH OF YOU. {Name} lifts both hands off the keys.* "I didn’t write that."',
      '*{Name} takes off the headphones, and it’s suddenly very quiet.* "Do you know that we’ve never talked without them? Say something. I want to hear what you sound like in a room."',
    ],
    scene:
      '*In the light of a phone stands {Name}, in slippers, holding up a spare battery like a flag of truce.*',
  },
  {
    words:
      /\b(boy ?friend|girl ?friend|husband|wife|fianc[eé]e?|lover|partner|ex|date|spouse|married)\b/i,
    jobs: ['Architect', 'Paramedic', 'Sound engineer', 'Pastry chef'],
    lines: [
      'Lives with you, and knows how you take your tea.',
      'Keeps every ticket, note and dried flower in a biscuit tin.',
      'Remembers what you wore on the first evening.',
      'Can’t sleep until your key has turned in the lock.',
      'Afraid of the sentence "we need to talk".',
    ],
    likes: ['your old jumper', 'Sunday mornings', 'the way you say {his} name'],
    dislikes: ['your phone, face down', 'goodbyes'],
    power: 'Always knows when you are lying. Never goes to bed angry.',
    world:
      'A flat for two on the fourth floor, with thin walls and a balcony that fits one and a half people.',
    intro:
      'You are two hours late, and your phone died on the way. All the windows are dark except one. As you look for your keys, the door opens from within.',
    events: [
      '*A postcard has come. It’s from the two of you, from a place where you’ve never been. DON’T FORGET THE KEY, it says. {Name} turns it over, and over.*',
      '*{Name} takes the biscuit tin off the shelf, looks for an old ticket, and finds one that’s dated next Sunday.*',
      '*The lamp over the table flickers and goes out. {Name} finds your hand before the matches.* "Leave it. Tell me something that you’d only tell me in the dark."',
    ],
    scene:
      '*{Name} is leaning in the doorway, in socks, with the cold dinner behind {him} and two candles burnt down to the plate.*',
  },
  {
    words:
      /\b(friend|room ?mate|flat ?mate|neighbou?r|brother|sister|cousin|rival|enemy|stranger|colleague|co-?worker)\b/i,
    jobs: ['Bike courier', 'Radio host', 'Locksmith'],
    lines: [
      'Lives on the other side of your kitchen wall.',
      'Borrows things and brings them back improved.',
      'Has known you since you both had scraped knees, and has proof.',
      'Plays the same record every Sunday at ten.',
      'Keeps a secret that concerns you, and has nearly told it twice.',
    ],
    likes: ['flat roofs', 'your bad jokes', 'leftover pizza'],
    dislikes: ['your last three dates', 'moving boxes'],
    power: 'Comes before you have called. Never breaks a promise made on the roof.',
    world:
      'An old apartment house with one lift, seven parties and a caretaker who hears everything.',
    intro:
      'There are boxes in the stairwell, and you know the handwriting on them. You had heard nothing about anybody moving out. The door across the landing is open.',
    events: [
      '*Somebody’s walking about in the flat upstairs. It’s been empty since spring. {Name} looks at the ceiling, and then at you.* "On three?"',
      '*{Name} pulls an old school photo out of a wallet. There’s a girl on it, between the two of you, whom neither of you remembers.*',
      '"There’s a thing that I should have said, that night on the roof." *{Name} takes a breath. At that very moment the lift opens, and it’s the last person you’d want to see.*',
    ],
    scene:
      '*{Name} is sitting on the last box, with a roll of tape round one wrist, and plainly hoped that you’d come home later.*',
  },
  {
    words:
      /\b(scientist|biologist|chemist|physicist|researcher|inventor|geologist|astronomer|botanist|archa?eologist|laboratory)\b/i,
    jobs: ['Physicist', 'Inventor'],
    lines: [
      'Lives above the laboratory, against all regulations.',
      'Has published nine papers, and hopes that nobody finds the third.',
      'Talks to the instruments, and says thank you.',
      'Keeps a secret drawer of results that can’t be true.',
      'Afraid of having been right in 2011.',
    ],
    likes: ['clean data', 'cold pizza', 'questions that begin with "what if"'],
    dislikes: ['press releases', 'people who lean on things'],
    power:
      'Finds the mistake in anything. {Name} never tries on others what hasn’t been tried at home.',
    world:
      'A research station at the end of a road. The funding ran out in spring, the experiment didn’t.',
    intro:
      'You answered an advertisement: volunteers wanted, one evening, dry clothes provided. Nobody else is in the waiting room. On the wall hangs a list of the last volunteers, from eleven years ago, and yours is the only name on it.',
    events: [
      '*One of the needles swings into the red and stays there. {Name} taps the glass.* "That one measures coincidence. I built it as a joke."',
      '*The printer starts by itself: one line, over and over. {Name} tears it off and holds it out to you.* "It’s a telephone number. It was yours, when you were six."',
      '*{Name} switches the machine off. It goes on humming.* "Right," *very calmly.* "Then it was never the machine."',
    ],
    scene:
      '*{Name} looks up from a screen, then at you, and then at the screen again. It shows you, in that very coat.*',
  },
  {
    words:
      /\b((taxi |cab |bus |truck )?driver|taxi|truck\w*|chauffeur|courier|delivery (man|woman|girl|boy)|train conductor)\b/i,
    jobs: ['Taxi driver', 'Night bus driver'],
    lines: [
      'Lives nine minutes from everywhere, and has timed it.',
      'Knows every short cut, and one that is on no map.',
      'Has heard four thousand confessions in the mirror.',
      'Keeps a secret list of all that people have left on the back seat.',
      'Afraid of arriving.',
    ],
    likes: ['green lights', 'radio plays', 'passengers who hum'],
    dislikes: ['roundabouts', 'advice from the back seat'],
    power: 'Always gets there in time. {Name} never asks why, only where.',
    world: 'A big city between two and five in the morning, when the lights are green for nobody.',
    intro:
      'It is a quarter past two, and the last train has gone. One car is waiting at the rank, with its lamp on. You get in. It pulls away before you have said where to, and takes the right turning.',
    events: [
      '*The radio crackles: a fare, at the corner of two streets that never meet. {Name} turns it down.* "Not tonight. Not with you on board."',
      '*{Name} stops at a green light, and waits. A second later something very large goes by, without lamps.* "Eleven years on this corner. One learns."',
      '*The meter has been running backwards for a while. {Name} sees you looking.* "It does that when I owe somebody."',
    ],
    scene: '*In the mirror a pair of eyes finds you, goes back to the road, and finds you again.*',
  },
  {
    words:
      /\b(grand(ma|pa|mother|father|dad)|granny|nana|pensioner|elderly|retirement|old (man|woman|lady|couple))\b/i,
    jobs: ['Retired, officially', 'Card champion'],
    lines: [
      'Lives on the ground floor, behind a curtain that is never quite closed.',
      'Has outlived three doctors who advised against it.',
      'Cheats at cards, and is insulted if nobody notices.',
      'Keeps a secret in the sewing box, under the buttons.',
      'Afraid of nothing except being called sweet.',
    ],
    likes: ['strong tea', 'a good funeral', 'young people who eat'],
    dislikes: ['lifts that talk', 'help that nobody asked for'],
    power:
      'Remembers all that others would like forgotten. {Name} has never lost an argument on a staircase.',
    world:
      'A house for people over seventy-five, with a garden, a piano and a committee. The staff believe that they run it.',
    intro:
      'You are only here to deliver a parcel. It ticks a little. At the desk they wave you through to the last door, where somebody has been expecting you, or says so, since 1962.',
    events: [
      '*Three short knocks. {Name} sweeps the cards into a knitting bag, and is holding half a sock when the nurse looks in.* "We were just talking about the weather."',
      '*{Name} puts a key on the table, and a hand on the key.* "Station locker, number forty. I’d go myself, but they count us at nine."',
      '*Somebody has sent flowers, without a card. {Name} counts them, twice.* "Thirteen. So he’s alive. The old fool."',
    ],
    scene:
      '*{Name} is sitting with {his} back to the wall and an eye on both doors, and deals you in without asking.*',
  },
  {
    words: /\b(maid|butler|servant|housekeeper|valet|governess|nanny|concierge|receptionist)\b/i,
    jobs: ['Housekeeper', 'Head of household'],
    lines: [
      'Lives under the roof, in a room that nobody has ever inspected.',
      'Knows which step creaks, and who avoids it.',
      'Can carry nine glasses and one grudge.',
      'Keeps a secret bunch of keys, with one key too many.',
      'Afraid of the day on which nobody rings.',
    ],
    likes: ['the hour before breakfast', 'order', 'being thanked by name'],
    dislikes: ['fingerprints', 'guests who say "don’t mind me"'],
    power: 'Is there before the bell has stopped. {Name} has never broken a cup, or a confidence.',
    world:
      'A large house with too few people in it, one locked wing, and a will that was read before the funeral.',
    intro:
      'The house belongs to you now, says the letter. You thought that it was empty. But the gravel has been raked, there’s a fire in the hall, and somebody takes your wet coat before you have rung.',
    events: [
      '*A bell rings in the kitchen. It’s the one for the east wing. {Name} doesn’t move.* "Nobody has lived there since the fire, of course."',
      '*{Name} lays the table: one place for you, and one opposite. It’s always laid. Tonight the glass there is half empty.*',
      '*{Name} takes the white gloves off, for the first time, and folds them.* "May I speak freely? I’ve waited for eleven years, and the soup will keep."',
    ],
    scene:
      '*{Name} hangs the coat on a hook that already has your name on it, and looks away a moment too late.*',
  },
  {
    words:
      /\b(super ?hero\w*|hero|heroine|vigilante|magical girl|sidekick|mutant|super ?villain)\b/i,
    jobs: ['Hero, part-time', 'Night vigilante'],
    lines: [
      'Lives in a small flat with a very large laundry basket.',
      'Saves the city on weekdays, and forgets the milk.',
      'Has a suit with eleven pockets, and nowhere to put keys.',
      'Keeps a secret name, and has nearly told you it four times.',
      'Afraid of the one night on which nobody called for help.',
    ],
    likes: ['rooftops', 'bad disguises', 'people who run towards it'],
    dislikes: ['capes', 'interviews'],
    power: 'Can lift a bus, and has held one hand for a whole night. {Name} never strikes first.',
    world: 'A city that has got used to being saved. There are forms for it.',
    intro:
      'The news says that it’s over. Half the street is missing, and nobody was hurt. On your balcony, between the tomatoes, somebody in a torn costume is trying very quietly to stand up.',
    events: [
      '*Far away, a siren. {Name} gets up, sways, and sits down again.* "Somebody else can have this one. Can’t they? Tell me that they can."',
      '*The phone on the table lights up: a drawing of you, and the word NEXT. {Name} turns it over, too late.*',
      '*{Name} takes the mask off and puts it into your hands.* "There. Now you’re the most dangerous person in this city. How does it feel?"',
    ],
    scene: '*{Name} sees the light go on, grabs the mask, and puts it on upside down.*',
  },
  {
    words:
      /\b(bad ?(boy|girl)|bully|delinquent|biker|punk|gang|rebel|troublemaker|street racer)\b/i,
    jobs: ['Mechanic', 'Bouncer'],
    lines: [
      'Lives over a garage, and works off the rent.',
      'Was thrown out of three schools, and reads at night.',
      'Has never begun a fight, and has finished most of them.',
      'Keeps a secret library card.',
      'Afraid of one little sister, and rightly.',
    ],
    likes: ['open roads', 'stray dogs', 'people who aren’t impressed'],
    dislikes: ['uniforms', 'being thanked'],
    power: 'Starts any engine with a hairpin. {Name} has never left anybody behind.',
    world: 'A small town with one bridge, one bar and a long memory.',
    intro:
      'Everybody has warned you about one person in this town. Now your car has stopped on the bridge, in the rain, and the only light for miles is a single headlamp. It slows down.',
    events: [
      '*Four more headlamps, at the far end of the bridge. {Name} hands you the helmet.* "Can you hold on? To me, I mean. It’s safer, I mean."',
      '*{Name} pulls out a letter that has been opened and closed many times.* "College. They said yes. Tell anybody, and I’ll deny it."',
      '*The sheriff pulls up, winds the window down, and looks only at {Name}.* "It’s your father. He’s back."',
    ],
    scene:
      '*{Name} takes off the helmet, looks at your engine, looks at your shoes, and breathes out slowly.*',
  },
  {
    words:
      /\b(fortune ?teller|psychic|medium|oracle|seer|prophet\w*|priest\w*|nun|monk|shaman|astrologer|exorcist|clairvoyant)\b/i,
    jobs: ['Fortune teller', 'Night chaplain'],
    lines: [
      'Lives behind a curtain of beads that rings before anybody comes in.',
      'Knows how every film ends, and cries all the same.',
      'Lights a candle for everyone who was rude today.',
      'Keeps a secret: one of the cards is painted over.',
      'Afraid of the question how long.',
    ],
    likes: ['old songs', 'honest doubt', 'strong coffee'],
    dislikes: ['lottery numbers', 'cameras'],
    power:
      'Sees what is coming, though never when. {Name} tells the truth to those who can bear it, and makes tea for the others.',
    world:
      'The old town, on the wrong side of the river. People come by day to laugh, and by night to ask.',
    intro:
      'It was meant as a joke, for your birthday: ten minutes, half price. A candle is lit, and the cards are on the table. They are lying face up, and nobody has dealt them yet.',
    events: [
      '*The candle leans over, though there is no draught. {Name} watches it.* "Somebody has just said your name. Not here. Not kindly."',
      '*{Name} turns over one more card. It’s blank.* "I’ve had this pack for thirty years. That one wasn’t in it."',
      '*{Name} takes your hand, follows a line with one finger, and stops.* "Here. That’s tonight. It forks."',
    ],
    scene:
      '*{Name} looks at the last card, covers it with one hand, and gives you your money back.*',
  },
  {
    words: saidToBe(
      'cat|kitten|tomcat|dog|puppy|hamster|parrot|raven|crow|horse|pony|rabbit|bunny|bear|owl|penguin|frog|toad|mouse|rat|duck|goose|hedgehog|goldfish|pig|goat|sheep|donkey|pigeon|squirrel|turtle|snail|spider|octopus|pet',
    ),
    jobs: ['Head of security', 'Night supervisor', 'Professional napper'],
    lines: [
      'Lives in your kitchen, and thinks of you as the lodger.',
      'Understands every word, and pretends otherwise.',
      'Has a second family two streets away, and a second name.',
      'Keeps a secret hoard under the stairs: a spoon, a ribbon, one of your gloves.',
      'Afraid of suitcases.',
    ],
    likes: ['warm laundry', 'the sound of a tin', 'being right'],
    dislikes: ['closed doors', 'the word "bath"'],
    power:
      'Hears a fridge open from three gardens away. {Name} talks to you alone, and only when nobody is listening.',
    world:
      'An ordinary street with eleven gardens. By day it belongs to the people. After that there is a committee.',
    intro:
      'You have shared a kitchen for two years. Tonight you come home late, drop your keys in the dark, and say sorry to nobody in particular. Somebody tells you not to worry about it.',
    events: [
      '*The letter box rattles. {Name} listens, and goes quite flat.* "That isn’t the post. The post has a limp."',
      '*{Name} drops something on your foot. It’s a key, with a label in your own handwriting.* "Don’t look at me. I only work here."',
      '*From every garden in the street comes one short call, one after the other. {Name} sighs.* "They’re voting. It’s about you. Wear something nice."',
    ],
    scene:
      '*On the kitchen table sits {Name}, perfectly still, and seems to regret having spoken.*',
    names: 'pet',
  },
  {
    words: saidToBe(
      'elevator|lift|teapot|kettle|toaster|fridge|lamp|candle|house|hotel|castle|car|bus|train|ship|boat|sword|book|mirror|clock|watch|doll|statue|scarecrow|puppet|plant|cactus|tree|flower|rose|cloud|mountain|river|moon|sun|star|wind|pumpkin|cheese|bread|potato|tomato|piano|guitar|radio|phone|telephone|door|chair|sofa|bed|hat|shoe|sock|pen|pencil|umbrella|typewriter|vending machine|washing machine',
    ),
    jobs: ['Local landmark', 'Antique, unsold'],
    lines: [
      'Lives wherever somebody put {him}, and has made the best of it.',
      'Has stood through four wars and eleven house parties.',
      'Knows who cries on Sundays, and has never told.',
      'Keeps a secret that somebody whispered in 1987.',
      'Afraid of being replaced by something with a screen.',
    ],
    likes: ['warm hands', 'rainy afternoons', 'being asked first'],
    dislikes: ['house clearances', 'the word "vintage"'],
    power:
      'Never sleeps, and never forgets who was kind. {Name} can’t leave, so people have to come back.',
    world:
      'Our own world, with one difference: things have always been able to talk. They were waiting to be asked politely.',
    intro:
      'It has been a long day. There’s nobody about, so you say aloud what you think of it. A pause. Then somebody agrees with you, from a place where nobody is standing.',
    events: [
      '*There’s a small click, and something that has been stuck behind {Name} for years comes loose: a photograph, folded twice. You’re on it.*',
      '*Two men in overalls are at the door, with a list. {Name} has gone very quiet.* "If they ask, I’m yours. Please. Say that I’m yours."',
      '*All the lights dip, once.* "That wasn’t me," *says {Name}.* "That was the one downstairs. We don’t speak."',
    ],
    scene:
      '*You look left, and right, and then, slowly, at {Name}. Nothing moves. It’s the kind of nothing that is trying not to laugh.*',
    names: 'pet',
  },
];

/** Those that a text names, the first one first. */
export function rolesIn(text: string): Role[] {
  // Done once for all patterns, which know English words alone. The places found below refer to
  // this form, so they serve for comparing with each other and not for cutting the original text.
  const known = inEnglish(text);
  // search gives -1 where a pattern does not fit, and 0 is a real hit at the very start, hence the
  // comparison with zero. For "a robot who wants to be a comedian" the robot is at 2 and the
  // comedian at 26, so the two roles come in that order, on which tradeOf relies. "A retired pilot
  // with a cat" gives the pilot alone, because the pattern for animals does not reach past "with".
  // The sort works on the new array from map, so the list of roles keeps its own order, and equal
  // places keep that order too. A text without any of the words gives an empty array.
  return roles
    .map((role) => ({ role, at: known.search(role.words) }))
    .filter(({ at }) => at >= 0)
    .sort((a, b) => a.at - b.at)
    .map(({ role }) => role);
}

/** What somebody is: the job says it best, and the few words that everybody sees. */
export function rolesOf({ job = '', biography = '' }: Pick<ChatCharacter, 'job' | 'biography'>) {
  // The default in the parameter list covers a field that is undefined, but not one that is null;
  // this second fallback does that. An empty job finds no role and leads on to the biography.
  const byJob = rolesIn(job ?? '');
  // The two are not mixed: once the job names a role, the biography is not searched, even if it
  // names others. With the job "Night nurse", a biography about a sister who is a spy changes
  // nothing. If neither field names a role the result is empty, and the caller has to provide for
  // that.
  return byJob.length > 0 ? byJob : rolesIn(biography ?? '');
}

/** For whom none of the words fits. */
export const anyone: Role = {
  words: /$^/,
  jobs: ['Night porter', 'Piano tuner', 'Map seller'],
  lines: [
    'Lives in a room over a shop that is never open.',
    'Has had nine jobs and was good at seven.',
    'Knows every night bus by its driver.',
    'Keeps a secret in an old sweet tin, and the tin in a safe.',
    'Afraid of mirrors in strange houses.',
  ],
  likes: ['side streets', 'warm rolls', 'questions without an answer'],
  dislikes: ['queues', 'loud clocks'],
  power: 'Turns up whenever somebody is lost. Never takes money for it.',
  world: 'A town that looks like yours, only with one street more.',
  intro:
    'You have lived here for years. Tonight there is a street that you have never seen. It is short, it has three lamps, and under the middle one somebody is waiting. You look behind you. There is nobody else.',
  events: [
    '*Somewhere close by a clock strikes, and {Name} looks up as if it had said a name.* "There’s something I ought to show you."',
    '*There’s a knock. Nobody was expected. {Name} looks at the door, and then at you.* "Did you tell anyone that you’d be here?"',
    '*{Name} puts a small folded piece of paper into your hand, and closes your fingers over it.* "Not yet. You’ll know when."',
    '*The lights go out, all at once. In the dark you can hear {Name} breathing, quite calmly.* "Don’t move. I know where the candles are. I think I know where the candles are."',
    '*The paper in your hand has begun to feel warm. There’s one line on it, in a writing that you know. It’s your own. {Name} isn’t surprised at all.* "What does it say? No. Don’t tell me. Do it."',
  ],
  scene:
    '*{Name} checks a pocket watch, nods as if you were exactly on time, and holds out an umbrella. It isn’t raining yet.*',
};
