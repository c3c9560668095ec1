/**
 * Sorts a line of talk into subjects by testing it against one table of patterns, and keeps
 * further tables keyed by those same subjects. The table's order is the ranking: subjectOf stops
 * at the first pattern that fits, while subjectsIn collects all that do. Kin, wider subjects and
 * questions asked back are then looked up by the subject found. The patterns' own text also feeds
 * QUESTION_WORDS, so rewording a pattern changes that set too. Nothing here changes after loading.
 * The brackets in this string keep its alternatives together once it is spliced into the pattern
 * for self; without them the alternation would spill into its neighbours.
 */
const you = '(you|your|yours|yourself)';

/**
 * What people ask each other about, in plain words. A question belongs to the first subject whose
 * words it has, so the narrow ones come first.
 */
const SUBJECTS = {
  joke: /\b(jokes?|make me laugh|something funny|a pun|cheer me up)\b/,
  story:
    /\b(tell|read) (me |us )?(an?|another|some|your) ((\w+ )?story|fairy ?tale|poem|anecdote)\b|\bbedtime story\b|\bstory time\b/,
  ai: /\b(ai|a\.i|(chat ?)?bots?|robot|artificial|computer|algorithm|language model|chatgpt|npc|simulation)\b|\b(you|this|any of this|it all) (actually |really |even |just )?(an? )?(real|human|humans|alive|fictional|fake|made up|imaginary|program|machine|character)\b|\b(real|actual) (person|people|human|man|woman|girl|guy|boy)\b|\ba (human|person)$|\bsentient|\bconscious\b/,
  first:
    /\b(first (impression|thought|thing you (noticed|thought)|time you saw me)|when you (first )?(saw|met) me|notice(d)? (first )?about me)\b/,
  trust:
    /\b((can|could|should) i (really )?(trust|believe|rely on|count on) (you|in you|this|that)|(are|were) you (lying|honest|dangerous|evil|telling the truth|hiding|kidding|joking)|lie to|lied to|(ever|you) lie$|tell me the truth|(hurt|kill|betray|abandon|leave|bite|eat) me|hurt people|(good|bad|nice) (person|guy|man|woman)|safe with you|keep a secret|is that (true|a lie))\b/,
  opinion:
    /\b(think|thought|feel|opinion) (\w+ )?(of|about) (me|us)\b|\b(think|say) (that )?(i'm|i am|i look)\b|\bif i (left|leave|went|died|disappeared|stayed)\b|\b(like|love|miss|missed|want|hate|need|care about|find|judge|describe|understand|forget|forgotten|bored (of|with)|want from|in love with|feelings for|into|attracted to|tired of|enjoying|enjoy talking to|worry about) (me|us|my company|this|talking to me|being with me)\b|\bam i (\w+ )?(pretty|weird|strange|boring|ugly|annoying|funny|interesting|special|attractive|your type|too \w+|an? \w+)\b|\bdo i (look|seem|sound|bother|annoy|scare|remind)\b|\b(are we|we be|we are|we're|we could be|be my) (\w+ )?friends?\b/,
  birthday:
    /\b(birthday|star sign|zodiac( sign)?|horoscope|(when|what day|what month) were you born|(aries|taurus|gemini|virgo|libra|scorpio|sagittarius|capricorn|aquarius|pisces))\b/,
  age: /\b(how old|your (real |actual )?age|what year were you born|you .*years old|what age)\b/,
  cook: /(?<!\b(should|shall|can) i )\b(cook|cooking|cooked|bake|baking|recipe|in the kitchen)\b/,
  dance: /\b(dance|dancing|dancer)\b/,
  play: /\b(instruments?|guitar|piano|violin|drums|play (any )?music|can you sing|do you sing|(are you a )?good singer|sing (me|us|for|something)|karaoke|in the shower)\b/,
  languages:
    /\b(languages?|accent|bilingual|(speak|understand|know|say \w+ in) (any |some )?(french|spanish|german|english|italian|chinese|mandarin|japanese|korean|arabic|latin|portuguese|russian|dutch|hindi|turkish))\b/,
  wealth:
    /\b(money|rich|poor|salary|earn|paid|millions?|millionaire|lottery|afford|famous|fame|expensive|wealthy|broke)\b/,
  name: /\byour (real |full |first |last |middle |proper )?(sur|nick)?names?\b|\bnick ?names?\b|\bwho are you$|\b(call|calls) you\b(?! (sometime|some time|later|tomorrow|tonight|back|on|when|after|if|now))|\bare you called\b|\bthe name\b|\bnamed after\b/,
  siblings: /\b(brothers?|sisters?|siblings?|twins?|only child|(youngest|eldest|oldest) of)\b/,
  children:
    /\b(kids|children|sons?|daughters?|(become|be|being) an? (mum|dad|father|mother|parent)|grandchildren|start a family)\b/,
  family:
    /\b(family|families|mother|father|mum|dad|parents?|grand(ma|pa|mother|father|parents)|uncle|aunt|cousins?|relatives|raised you)\b/,
  single:
    /\b(single|married|marry|marriage|girlfriend|boyfriend|wife|husband|partner|dating|relationship|seeing (anyone|someone)|you taken|someone special|anyone special|engaged|(go|come) (out )?on a date|date (me|anyone|someone|people)|love life)\b/,
  love: /\b((in|first|true|your) love|(ever|believe in) (\w+ )?love\w*|loved (anyone|someone)|romantic|romance|crush|kiss\w*|your type|ex(es)?|soulmates?|love (at|someone|anyone|means?)|what is love|heart ?broken|broke\w* your heart|flirt\w*|attracted|turns you on|ideal (man|woman|partner|date)|perfect date)\b/,
  lonely:
    /\b(lonely|loneliness|(?<!live )alone(?! in the)|miss (anyone|someone|anybody|people|home|most)|who do you miss|what do you miss|homesick|by yourself)\b/,
  friends:
    /\b(friends?(?! say)|friendships?|people person|introvert(ed)?|extrovert(ed)?|shy|closest to|(talk|turn) to when|confide|trust (the )?most|get along with|hang out with)\b/,
  pets: /\b(pets?|(like|have|own|got|love|prefer|want|had|allergic to|any|favourite|with) (\w+ ){0,2}(animals?|dogs?|cats?|pupp(y|ies)|kittens?|horses?|birds?|parrots?|hamsters?|rabbits?|spiders?|snakes?|fish)|(dog|cat|animal) (person|lover)|(cats?|dogs?) or|or (cats?|dogs?))\b/,
  advice:
    /\b(advice|motto|wisdom|life lessons?|what (should|do|can|would|shall) i (do|say|wear|eat|tell|try|cook|make|order|drink|read|watch|buy|give|bring|call)|should i|what would you do|help me (decide|choose|with)|how (do|can|should) i|(any|some|got) (\w+ )?tips|do in my (place|shoes|position)|words? of wisdom|live by)\b/,
  regret:
    /\b(regret\w*|(worst|stupidest|craziest|wildest|dumbest|most embarrassing|silliest) (thing|moment|mistake)|mistakes?|ashamed|embarrass\w*|guilty|undo|sorry for|(change|change about) (one thing |anything |something )?(in |about )?(the past|your (past|life))|crimes?|illegal|arrested|prison|(go|turn) back (in )?time|younger self|broken the law|stolen|done differently)\b/,
  secret:
    /\b(secrets?|(nobody|no one|never|anyone|haven't|hardly anyone) (\w+ ){0,3}(knows?|told)|hiding|hide|confess\w*|surprise me|most people don't know)\b/,
  fear: /\b(afraid|fears?|scares?|scared|phobias?|terrif\w+|frighten\w*|worry|worries|worried about|keeps you (up|awake)|brave)\b/,
  sad: /\b(what happened to you|who hurt you|cry|cried|crying|(?<!(you're|are) )sad|saddest|tears|depressed|lost (someone|anyone)|(hardest|worst|darkest) (day|time|part|moment)|grieve|hurts? you)\b/,
  dislikes:
    /\b(hate|dislike|annoys?|annoying|can't stand|pet peeves?|on your nerves|(makes?|gets?) you (so )?(angry|mad|furious)|angry|least favourite|temper|turn ?offs?|allergic|overrated)\b/,
  weakness:
    /\b(weakness(es)?|flaws?|bad habits?|bad at|worst (quality|trait|habit)|terrible at|can't you do)\b/,
  talent:
    /\b(proud\w*|bravest|achievements?|good at|best at|talents?|talented|skills?|strengths?|accomplish\w*|superpowers?|powers?|special about you|abilit(y|ies)|what can you do|party trick|hidden talent|best (quality|trait))\b/,
  happy:
    /\b(happy|happiest|happiness|smile|joy|grateful|thankful|(best|favourite|fondest|nicest|happiest|most beautiful|funniest|coolest) (day|moment|memory|thing|sight)|makes? you (laugh|smile|feel good)|laugh|sense of humou?r|cheers you up|helps? you)\b/,
  clothes: /\b(wear|wearing|clothes|outfit|dressed|shoes|hat|jewell?ery|style|fashion|pyjamas)\b/,
  looks:
    /\b(tall|height|your (hair|eyes|face|hands|smile|scar)|colou?r (are|is) your|(do|does|did) you look|you look like|(?<!\b(day|life|week|future) )looks? like|appearance|tattoos?|scars?|photo|selfie|picture of you|weigh|shoe size|piercings?|handsome|pretty|beautiful|left.?handed)\b/,
  colour: /\bcolours?\b/,
  drink:
    /\b(drinks?|drinking|drunk|coffee|tea|wine|beer|alcohol|whisky|cocktails?|thirsty|hungover|juice|water)\b/,
  food: /\b(food|foodie|eat|eating|eaten|ate|hungry|breakfast|lunch|dinner|supper|meals?|dish|snacks?|pizza|cakes?|desserts?|chocolate|cheese|ice cream|pasta|sushi|curry|burgers?|soup|vegetarian|vegan|restaurant|fruit|vegetables?|sweet tooth|pineapple|spicy|sweet or (salty|savoury))\b/,
  films:
    /\b(films?|series|tv|television|netflix|cinema|tv shows?|watch(ing|ed)?|actors?|anime|cartoons?)\b/,
  books:
    /\b(books?|read|reading|authors?|writers?|poems?|poetry|poets?|novels?|literature|library)\b/,
  music:
    /\b(music|songs?|bands?|concerts?|albums?|playlist|listen(ing)? to(?! me)|singers?|genre)\b/,
  phone:
    /\b(phones?|instagram|insta|internet|wi-?fi|social media|tiktok|facebook|whatsapp|e-?mail|snapchat|online|number|video ?games?|games?|gaming|gamer|laptop|text you|youtube|discord|followers)\b/,
  sport:
    /\b(sports?|sporty|football|soccer|tennis|basketball|gym|work out|workout|swim\w*|running|run|jog|fit|exercise|hik(e|ing)|bike|cycling|drive|driving|driver's|ski|skiing|yoga|chess|climb\w*|fight|martial arts|athletic)\b/,
  time: /\b(what('s| is) the (time|date|day|year|month)|what (time|day|date|year|century|month) (is|are)|the time|how late|is it (late|early|night|dark|morning)\b|got the time|what year)\b/,
  belief:
    /\b(believe in|god|gods|religio\w+|spiritual|ghosts?|aliens?|afterlife|heaven|hell|after (we|you|people) die|when (we|you|people) die|(meaning|purpose|point) of (life|it all|everything|living)|fate|destiny|luck|lucky|souls?|superstitio\w+|pray|death|die|dying|magic|karma|universe|reincarnation|immortal)\b/,
  season:
    /\b(seasons?|summer or winter|(favourite|kind of|like the|like) (weather|rain|snow|winter|summer|autumn|spring|storms?|cold|heat)|christmas|time of (the )?year|holiday season|halloween)\b/,
  weather:
    /\b(weather|raining|rain|snowing|snow|cold|hot|warm|sunny|storm|dark out|out there|outside|temperature|the view)\b/,
  travel:
    /\b(travel\w*|traveled|holidays?|vacation|ever (been|gone|visited)|been to|visit\w*|countr(y|ies)|abroad|(favourite|nicest|best|most beautiful) (place|city|spot)|journeys?|trips?|anywhere in the world|go anywhere|where would you (go|like)|(city|beach|mountains) or|plane)\b/,
  nightmares:
    /\b((dream|dreams|dreamt|dreamed|dreaming) (last|at night|of|about)|do you (ever |still |often )?dream|nightmares?|last dream|recurring dream|what did you dream)\b/,
  sleep:
    /\b(sleep|sleeping|sleepy|slept|morning person|night owl|early bird|wake up|woke|get up|insomnia|bed|naps?|tired(?! of)|awake|up so late|stay up)\b/,
  dream:
    /\b(dreams?|wish|wishes|hope|hopes|future|goals?|ambitions?|in (five|ten|\d+) years|bucket list|(want|wanted) (most|in life|out of life|from life|to (be|become|do))|if you could|looking forward|what do you want|superpower would|desert island)\b/,
  childhood:
    /\b(childhood|as an? (\w+ )?(kid|child|boy|girl|teenager)|when you were (an? )?(\w+ )?(little|young|small|younger|kid|child|boy|girl|teenager)|school|college|university|studied|study|teachers?|education|your past|upbringing|earliest memory|first memory|degree|grades)\b/,
  origin:
    /\b(where (are|were|did|do|r) you (\w+ )?(from|born|come|grow|raised)|you (\w+ )?from\b|grow(ing)? up|grew up|home ?town|raised|born|nationality|your (country|city|village|town)|where you('re| are) from)\b/,
  day: /\b((how|how's|how was|how is|how has|how did|how'd) (your|the) (day|night|week|morning|evening|weekend|shift|life)|your (day|week|morning|evening|night)|(been|be) up to|yesterday|today|last (night|weekend|week)|this morning|lately|recently|you been$|(?<!how long have )you been doing|(good|long|busy|rough|hard) day|anything new|what's new)\b/,
  plans:
    /\b(plans?|tomorrow|tonight|this (weekend|evening)|next (week|month|year)|later|after this|the rest of|coming up|this friday|this saturday|summer plans)\b/,
  hobby:
    /\b(free time|hobby|hobbies|for fun|day off|spare time|relax|unwind|stress\w*|cope|calm (you )?down|bored|sundays?|interests|interested in|passions?|passionate|weekends?|(typical|normal|usual|average) evening|(like|love|enjoy) (to do|doing)|off work|collect|when you('re| are) not (working|here))\b/,
  now: /\b((what are|what're|what) you (up to|doing|thinking|looking at|working on|making|writing|drawing|holding|staring at|humming)|(on|in) your mind|what's up|you busy|penny for your thoughts|your thoughts$|you thinking|interrupt(ing)?|bad time|free (now|right now))\b/,
  career:
    /\b((like|love|enjoy|hate|quit|leave|leaving|happy (in|with|at)|best part of|worst part of|hardest part of|favourite part of|good at|proud of|change|long have you (had|done|been doing)|get|got|started) (in |at )?(your|this|that|the) (job|work|career|line of work|profession)|how did you (become|get into|get this|start|end up|come to)|why did you (become|choose|start|want to)|what made you (become|choose|start|want to)|how long have you (been (a|an|the|doing|working)|worked)|(another|different|other) (job|career)|always want(ed)? to be|retire\w*|your (boss|colleagues?|customers?|clients?))\b/,
  work: /\b(jobs?|work|working|works|a living|careers?|profession|occupation|employed|what do you do( here| all day| exactly)?$|what is it you do|(your|a|an) (typical|average|normal|usual) (\w+ )?(day|week|night))\b/,
  home: /\b(where (do|did|are) you (live|stay|living|staying|based|sleep)|where you live|home|your (house|flat|place|room|apartment|neighbou?r\w*|garden|kitchen|bed)|(you )?live (here|alone|in|with|there|close|far|near)|(you|been|lived) here (long|for)|how long have you (been|lived) (here|there)|neighbou?rs?)\b/,
  likes:
    /\b(what do you (like|love|enjoy|fancy)|favourite things?|your likes|guilty pleasures?|things you (like|love)|(are you|you) into|obsess\w+|can't live without|addicted)\b/,
  self: new RegExp(
    `\\b((about|describe|introduce) ${you}|(one|three|five|3|5) words|what (are|were) you( like)?$|your (personality|life|story|deal|character)|fun facts?|something interesting|(get to )?know you( better)?|like as a person|what makes you|say about you|what kind of (person|man|woman) are you|who (exactly )?are you)\\b`,
  ),
} satisfies Record<string, RegExp>;
/**
 * The union of the table's literal keys, such as 'joke' or 'pets'. It stays this narrow because
 * SUBJECTS is checked with satisfies; annotating the table as Record<string, RegExp> would widen
 * the keys to string, and a misspelt subject in KIN, UNASKED or ON_NO_SHEET would then compile. A
 * key added to the table joins the union by itself, but the compiler asks for no matching entry
 * elsewhere: WIDER and ASKS_BACK are Partial, and the lists need not be complete. Renaming a key,
 * on the other hand, breaks each place that still spells the old one.
 */
export type Subject = keyof typeof SUBJECTS;

/**
 * Object.keys is typed as string[], hence the cast. It yields these keys in the order they are
 * written, and subjectOf relies on that: 'do you like your job' fits both career and work, and is
 * career only because career stands higher. In the same way 'do you ever dream' goes to nightmares
 * before dream is tried. So a new subject must be placed above the broader ones whose words it
 * shares, and sorting the table would change the answers. A key that looks like a whole number
 * would jump to the front wherever it was written.
 */
const ALL = Object.keys(SUBJECTS) as Subject[];

/** What changes by the hour, or is about the user, is on nobody's sheet. */
export const ON_NO_SHEET: Subject[] = [
  ...(['time', 'weather', 'now', 'day', 'plans'] as const),
  ...(['opinion', 'first', 'trust', 'advice', 'joke', 'story', 'ai'] as const),
];

/** What follows naturally when somebody wants to hear more. */
const KIN: Subject[][] = [
  ['family', 'siblings', 'childhood', 'origin', 'home', 'children'],
  ['work', 'career', 'talent', 'weakness', 'wealth', 'day'],
  ['love', 'single', 'lonely', 'friends'],
  ['food', 'cook', 'drink'],
  ['music', 'play', 'dance'],
  ['books', 'films'],
  ['story', 'childhood', 'regret', 'happy', 'nightmares'],
  ['joke', 'weakness', 'happy', 'phone'],
  ['fear', 'nightmares', 'sleep'],
  ['sad', 'regret', 'secret'],
  ['dream', 'plans', 'happy', 'travel'],
  ['likes', 'dislikes', 'hobby', 'sport'],
];
/**
 * Gives the first row that holds the subject, so row order decides for those standing in several:
 * childhood gets the family row, not the story one, and nightmares gets the row that begins with
 * story rather than the one with fear and sleep. The row includes the subject itself, so a caller
 * looking for a change of subject has to skip it. A subject in no row, such as pets, gives an
 * empty array. The array returned is the row in KIN and not a copy: sorting or splicing it would
 * alter the kin for later calls, so copy it first.
 */
export const kinOf = (subject: Subject): Subject[] =>
  KIN.find((subjects) => subjects.includes(subject)) ?? [];

/** What people come to speak of by themselves, the lighter things first. */
export const UNASKED: Subject[] = [
  ...([
    'hobby',
    'happy',
    'food',
    'likes',
    'music',
    'day',
    'talent',
    'childhood',
    'work',
    'dislikes',
  ] as const),
  ...([
    'friends',
    'drink',
    'sport',
    'books',
    'travel',
    'season',
    'weakness',
    'pets',
    'career',
    'films',
  ] as const),
  ...([
    'dance',
    'siblings',
    'play',
    'phone',
    'belief',
    'origin',
    'sleep',
    'cook',
    'colour',
    'family',
  ] as const),
  ...([
    'dream',
    'first',
    'fear',
    'lonely',
    'nightmares',
    'wealth',
    'love',
    'sad',
    'regret',
    'secret',
  ] as const),
];

/** Where to look when somebody has nothing to say on a subject of its own. */
export const WIDER: Partial<Record<Subject, Subject>> = {
  siblings: 'family',
  cook: 'food',
  play: 'music',
  films: 'books',
  lonely: 'friends',
  origin: 'home',
  childhood: 'origin',
  career: 'work',
  clothes: 'looks',
  nightmares: 'sleep',
  weakness: 'dislikes',
  single: 'love',
  first: 'opinion',
  season: 'weather',
  likes: 'happy',
  hobby: 'likes',
  name: 'self',
};

/** Where in a text its last words on a subject end. */
export const endOf = (words: RegExp, text: string): number =>
  Math.max(
    -1,
    ...[...text.matchAll(new RegExp(words, 'g'))].map((found) => found.index + found[0].length),
  );

/**
 * Hands out the table's own RegExp object, for instance to pass to endOf. The patterns carry no g
 * flag, and that matters: with one, test would remember lastIndex between calls, and the shared
 * object could miss a match the second time. endOf needs g for matchAll and so builds its own
 * copy, whose flags replace those of the original. With the drink pattern and 'tea or coffee' it
 * finds matches ending at 3 and 13 and returns 13; with no match, the -1 given to Math.max is what
 * remains.
 */
export const wordsOf = (subject: Subject): RegExp => SUBJECTS[subject];

/**
 * Tries the patterns in table order and stops at the first that fits; undefined means that none
 * did, as with an empty text. 'what colour are your eyes' gives looks, since that pattern stands
 * above colour, whereas subjectsIn gives both, looks first. The patterns are in lower case without
 * the i flag and spell contractions with a straight apostrophe, so the text has to arrive in that
 * form: 'Music' does not match music, nor does a curly apostrophe match the one in "what's up".
 * Some patterns also end in $, so a closing question mark can keep them from matching.
 */
export const subjectOf = (text: string): Subject | undefined =>
  ALL.find((subject) => SUBJECTS[subject].test(text));

/** Everything that a text says something about. */
export const subjectsIn = (text: string): Subject[] =>
  ALL.filter((subject) => SUBJECTS[subject].test(text));

/** The words that questions are made of, for mending slips. */
export const QUESTION_WORDS: ReadonlySet<string> = new Set(
  ALL.flatMap(
    (subject) => SUBJECTS[subject].source.match(/(?<![\\a-z'])[a-z']{4,}(?![a-z'\\])/g) ?? [],
  )
    .filter((word) => !/^(famil|abilit|hik|countr)$/.test(word))
    .concat('favourite where what when which really remember believe think because'.split(' ')),
);

/** Asked back after an answer; short enough to come up again. */
export const ASKS_BACK: Partial<Record<Subject, string[]>> = {
  name: ['And yours?', 'Who’s asking?'],
  birthday: ['When’s yours?', 'Do you celebrate yours?'],
  age: ['And you?', 'Does it show?'],
  children: ['Do you want any?', 'Have you got any?'],
  pets: ['Have you got one?', 'Are you an animal person?'],
  friends: ['Who’s yours?', 'Have you got someone?'],
  lonely: ['And you?', 'Do you know that feeling?'],
  love: ['And you?', 'Have you ever been?'],
  single: ['And you?', 'Is there anyone?'],
  family: ['What’s yours like?', 'Are you close to yours?'],
  siblings: ['Have you got any?', 'And you?'],
  secret: ['Your turn.', 'Now one of yours.'],
  regret: ['What’s yours?', 'Have you got one?'],
  fear: ['What scares you?', 'And you?'],
  sad: ['When did you last?', 'And you?'],
  dislikes: ['What gets to you?', 'And you?'],
  weakness: ['What’s yours?'],
  happy: ['What does it for you?', 'And you?'],
  languages: ['How many have you got?'],
  talent: ['What are you good at?', 'And you?'],
  colour: ['What’s yours?', 'And yours?'],
  drink: ['What are you having?', 'And you?'],
  food: ['What’s yours?', 'When did you last eat?', 'Are you hungry?'],
  cook: ['Do you cook?', 'And you?'],
  music: ['What do you listen to?', 'And yours?'],
  play: ['Do you play?', 'And you?'],
  dance: ['Do you dance?', 'And you?'],
  books: ['What are you reading?', 'And yours?'],
  films: ['What did you see last?', 'And you?'],
  sport: ['Are you any good?', 'And you?'],
  belief: ['What do you think?', 'Do you?'],
  wealth: ['What would you do?', 'And you?'],
  travel: ['Where would you go?', 'And you?'],
  season: ['And yours?', 'What’s yours?'],
  sleep: ['And you?', 'How about you?'],
  nightmares: ['What do you dream of?'],
  dream: ['What’s yours?', 'And you?'],
  childhood: ['What were you like?', 'And you?'],
  origin: ['And you?', 'Where did you grow up?'],
  hobby: ['What do you do?', 'And yours?'],
  plans: ['And you?', 'What are yours?'],
  day: ['And yours?', 'How was yours?'],
  now: ['And you?', 'What about you?'],
  work: ['What do you do?', 'And you?'],
  career: ['Do you like yours?'],
  home: ['And you?', 'Where’s home for you?'],
  likes: ['And you?', 'What do you like?'],
  self: ['And you?', 'Now you.'],
};
