import type { Heard } from './hear';
import { likeness, meaningOf } from './meaning';
import { ON_NO_SHEET, type Subject } from './subjects';

const FAMILY =
  /\b(family|wife|wives|husbands?|married|((step|god|grand)?(sons?|daughters?|child(ren)?|mother|father|ma|pa|parents?))|kids?|brothers?|sisters?|siblings?|twins?|mum|mom|dad|nan|orphan\w*|uncle|aunt|cousins?)\b/;

/** What questions are about and sheets tell of, each in all its words. */
const MATTERS = [
  /\b(wife|wives|husbands?|marr\w+|(break|broke|split) up|seeing (any|some)(one|body)|altar|divorc\w+|widow\w*|spouse|girlfriend|boyfriend|single|dating|(a|on) dates?|engaged|fianc\S*|ex|exes|love life|(in|fell in|first) love|wedding|partner)\b/,
  /\b(kids?|(?<!as a |only |youngest |eldest )child(?! of)|(god|grand|step)?children(?!'s)|(step)?(sons?|daughters?)|teenagers?|babies|(?<!(was|as) )(a|my|our) baby\b(?! \w*teeth)|twins|twin (girls|boys)|little (girl|boy)|pregnant|single (mum|mom|dad|mother|father))\b/,
  /\b(brothers?|sisters?|siblings?|twin|only child|orphan\w*)\b/,
  /\b((grand)?(parents?|mother|father)|grandma|grandpa|mum|mom|dad|orphan\w*|(child|son|daughter) of)\b/,
  /\b(friends?|friendless|loner|lonely)\b/,
  /\b(pets?|animals?|dogs?|cats?|pupp(y|ies)|kittens?|horses?|parrots?|hamsters?|rabbits?|goats?|pony|ponies|snakes?|tortoise|ferrets?|chickens|hens|dachshund|poodle|terrier|labrador|spaniel|\w*hound)\b/,
  /\b(where (do|are) you (live|living|based|stay)|your (house|home|place|flat)|(i|we) (still )?(live|sleep|stay)|who do you live|do you live|(retired|moved|lives?) (in|to|on|under|above|at)|manor|flat|apartment|penthouse)\b/,
  /\b(where (are|do|did) you (from|come|grow|born)|(you|i'm|am|come|comes) from|childhood|grew up|grow up|born|raised|as a (child|kid)|home ?town)\b/,
  /\b(drink\w*|drunk|alcohol|wine|beer|whisky|port|gin|rum|sherry|champagne|brandy|vodka|tequila|cider|coffee|tea|sober|pub)\b/,
  /\b(food|eat|eats|eating|sushi|pizza|meat|vegans?|vegetarian|sugar|cakes?|sweets?|chocolate|hungry|breakfast|dinner|lunch|meals?)\b/,
  /\b(cook|cooks|cooking|bak(e|es|ing|er|ery)|chef|kitchen|recipes?)\b/,
  /\b(instruments?|guitar|piano|violin|drums?|cello|flute|band|sing|sings|singing|singer)\b/,
  /\b(music|songs?|bands?|concerts?|singer|jazz|opera|deaf|guitar|piano|violin)\b/,
  /\b(sports?|sporty|work(s|ed)? out|workout|golf|surf\w*|climb\w*|hik(es?|ing)|skis?|skiing|football|gym|boxing|tennis|swim\w*|marathons?|yoga|exercise|martial arts|athlete)\b/,
  /\b(healthy?|ill|illness|sick|doctors?|surgeon|heart attack|stroke|cancer|hospital|disease|diabetes|asthma|wheelchair|blind|deaf|ears?|hearing)\b/,
  /\b(army|navy|soldier|military|war|veteran|marines?)\b/,
  /\b(fly|flying|flown|planes?|wings?|pilot|airports?)\b/,
  /\b(driv\w+|drove|cars?|vans?|lorry|truck|licence|motorbike|bentley)\b/,
  /\b(phones?|mobile|internet|wifi|wi-fi|social media|instagram|texting|computers?|online)\b/,
  /\b(games?|gaming|gamer|playstation|console|cards|poker|chess|croquet|plays? bridge)\b/,
  /\b(books?|reads?|reading|novels?|library|poet(ry|s)?|authors?)\b/,
  /\b(films?|movies?|cinema|series|tv|television|soap operas|netflix)\b/,
  /\b(art|museums?|paint(s|ing|ings|er)?|draw(s|ing|ings)?|sketch\w*)\b/,
  /\b(money|rich|wealth\w*|prosperous|affluent|inherit\w*|fortune|poor|debts?|broke|(m|b)illions?|(m|b)illionaire|salary|treasure|hoard)\b/,
  /\b(sleep\w*|insomnia|get up|gets up|wake|wakes|all night|morning person|night owl)\b/,
  /\b(afraid|fears?|scared?|scares|terrified|phobias?|frighten\w*)\b/,
  /\b(secrets?|secretly|nobody knows|no one knows|won't talk about|never told)\b/,
  /\b(dreams?( of)?|saving|hopes?|wish(es)?|goals?|(i|you) want (to|most))\b/,
  /\b(hate|hates|dislikes?|can't stand|don't like|annoys?|no patience|angry)\b/,
  /\b(free time|hobb(y|ies)|for fun|days? off|off duty|spare time|(i|you) (enjoy|collect|love))\b/,
  /\b(school|university|college|stud(y|ied|ies|ying|ent)|conservatory|teach\w*|taught|head(master|mistress)|degree|education)\b/,
  /\b(languages?|speak (\w+ languages|french|german|spanish|italian|arabic|russian|english))\b/,
  /\b(god|religio\w+|church|pray\w*|faith)\b/,
  /\b(tall|short|height|big|bigger|size|small|smaller)\b/,
  /\b(used to|did you do before)\b/,
  /\b(gardens?|gardening|plants?|flowers?|roses|vegetables|pumpkins)\b/,
  /\b(strong|strength|lifts?|magic|powers?|spells?)\b/,
  /\b(sun|sunlight|sunrise|daylight|in the day|go out at night)\b/,
  /\b(smok(e|es|ing|er)|cigar\w*|tobacco)\b/,
  /\b(travel\w*|abroad|countries|(which|other) country|holidays?|never left|(hasn't|haven't) left|anywhere)\b/,
  /\b(wear|wears|wearing|clothes|dress(es|ed)?|suits?|shoes|hats?|outfits?)\b/,
  /\b(hair|eyes|scars?|tattoos?|scales|you look like|beard|freckles)\b/,
];

const plainly = (text: string) => text.toLowerCase().replaceAll('’', "'");
const mattersOf = (text: string) => MATTERS.filter((words) => words.test(text));
/** Whoever asks for a family wants to hear of any of them. */
const withFamily = (text: string) =>
  text.replace(/\b(family|relatives)\b/, 'children, sister, mother');

/** Words that say nothing of what is asked for. */
const EMPTY = new Set(
  "you your yours out are did does have has had what who where when which why how can could would will the and for with about from was were been it's that this there them their his her him she they any some ever never still really like love think know want get got going tell say make made take give much many more most very too just not don't one thing things time good best favourite right now today kind sort name named names called call old long come feel happened happen mean need let see look people life day always else what's whose that's you're i'm something anything anyone someone people doing living work works working job jobs talk talks trust into than then only even also again first last been being after before".split(
    ' ',
  ),
);

const IRREGULAR: Record<string, string> = {
  taught: 'teach',
  wrote: 'write',
  sang: 'sing',
  ran: 'run',
  won: 'win',
  drove: 'drive',
  fought: 'fight',
  stole: 'steal',
  broke: 'break',
  bought: 'buy',
  sold: 'sell',
};

/** "Driver", "drives" and "driving" are the same here. */
const stemsOf = (text: string) =>
  new Set(
    (text.match(/[\p{L}']{3,}/gu) ?? [])
      .filter((word) => !EMPTY.has(word))
      .map((word) =>
        (IRREGULAR[word] ?? word).replace(/'?s$/, '').replace(/(ing|ed|(?<!th)er|ery|y|e)$/, ''),
      ),
  );

/** Whether others speak of all that a text does: "Do you drink blood?" is more than "Do you drink?" */
export function isCoveredBy(others: string[], text: string): boolean {
  const known = new Set(others.flatMap((other) => [...stemsOf(plainly(other))]));
  return [...stemsOf(text)].every((stem) => known.has(stem));
}

/** What kind of answer a question wants: a name, a number, a place. */
const WANTED: [RegExp, RegExp][] = [
  [/\b(names?|called|who)\b/, /(?<!^)(?<![.!?] )\b(?!I\b)\p{Lu}\p{L}+/u],
  [
    /\b(how (old|long|many|much|often)|when)\b/,
    /\d|\b(one|two|three|four|five|six|seven|eight|nine|ten|\w+teen|\w+ty(-\w+)?|every)\b/,
  ],
  [/\b(before|used to)\b/, /\bused to\b/],
  [/\b(your|do you have|have you got)\b/, /^(I (have|own|keep)|My) |\bwith (an?|my|two|three) /],
  [/\b(hate|dislike|don't like|annoys?)\b/, /\b(don’t like|hate|can’t stand|detest)\b/],
  [/\bwhere\b/, /\b(in|at|near|to|from|outside|between) (the )?\p{Lu}/u],
  [/\b(why|how come|what happened)\b/, /\b(because|since|so that|died|after)\b/],
];

/** "Did you go to university?" does not ask for the daughter who is there. */
const OTHERS = new RegExp(`${FAMILY.source}|\\b(friends?|he|she|they|who)\\b`);
const OF_OTHERS = /^My (\w+ )?(sister|brother|son|daughter|mother|father)\b.*|, who\b[^,.]*/i;
/** "Your father" is the user’s here, and the character’s in a question. */
const OF_USER = /(?<!^i'm )\byour (\w+)/g;

/** Whoever can’t stand children may have some. */
const OF_TASTE = /^I (don’t like|like|hate|can’t stand|haven’t)\b/;

/** From here on a sentence answers a question that it has no word in common with. */
const CLOSE = 0.55;
const CLOSE_IF_FITTING = 0.4;
/** How much each of these counts, beside how close a sentence comes in its meaning. */
const WORD = 0.2;
const MATTER = 0.2;
const FITTING = 0.22;
/** What is further from the best answer is none. */
const NEARLY = 0.1;

/** "Shall we fly to Paris?" and "Why are you so cold?" ask for the sheet only if it has their words. */
function isNamedOnly(act: Heard): boolean {
  return act.does === 'ask' ? ON_NO_SHEET.includes(act.subject) : act.does !== 'wonder';
}

/** "What’s her name?" goes on with what was just told. */
const OF_LAST = /\b(he|she|they|his|her|their|him|them)\b/;
/** Each has a field of its own. */
const OF_THE_FORM: Subject[] = ['name', 'birthday'];

function asksForThem({ sentence, ...act }: Heard): boolean {
  if (/^(tell|give|sing|read|show) (me )?(an?|some\w*) /.test(sentence)) return false;
  if (act.does === 'askFeelings') return /\byour\b/.test(sentence);
  if (act.does === 'ask')
    return act.subject !== 'ai' && (OF_LAST.test(sentence) || !OF_THE_FORM.includes(act.subject));
  return ['wonder', 'request', 'invitation'].includes(act.does);
}

/** What a sheet says to a question, the most fitting first. */
export function answersFrom(sheet: string[], act: Heard, lastReply: string): string[] {
  if (!asksForThem(act)) return [];
  const isNamed = isNamedOnly(act);
  const question = OF_LAST.test(act.sentence) ? `${lastReply} ${act.sentence}` : act.sentence;
  const [stems, meaning] = [stemsOf(question), meaningOf(question)];
  const matters = isNamed ? [] : mattersOf(withFamily(question));
  const wanted = WANTED.filter(([words]) => words.test(act.sentence)).map(([, answer]) => answer);
  const isToHave = /^(do you have|have you got)\b/.test(act.sentence);
  const besides = [
    ...(OTHERS.test(question) ? [] : [OF_OTHERS]),
    ...(/\b(i|me|my)\b/.test(question) ? [] : [OF_USER]),
  ];

  function fitOf(text: string): number {
    const told = besides.reduce((rest, words) => rest.replace(words, ''), plainly(text));
    const named = [...stemsOf(told)].filter((stem) => stems.has(stem)).length;
    const shared = matters.filter((matter) => matter.test(told)).length;
    const fitting = wanted.filter((answer) => answer.test(text)).length;
    const close = likeness(meaning, meaningOf(told));
    if (named + shared === 0) {
      return !isNamed && close > (fitting > 0 ? CLOSE_IF_FITTING : CLOSE) ? close : 0;
    }
    const fit = close + named * WORD + shared * MATTER + fitting * FITTING;
    return fit * (isToHave && OF_TASTE.test(text) ? 0.5 : 1);
  }

  const answers = sheet
    .map((text) => ({ text, fit: fitOf(text) }))
    .filter(({ fit }) => fit > 0)
    .sort((one, other) => other.fit - one.fit);
  const least = (answers[0]?.fit ?? 0) - NEARLY;
  return answers.filter(({ fit }) => fit >= least).map(({ text }) => text);
}

/** Whether somebody can say this of themselves and contradict nothing on their sheet. */
export function isOpenBeside(sheet: string[]): (line: string) => boolean {
  const taken = new Set(sheet.flatMap((text) => mattersOf(plainly(text).replace(OF_USER, ''))));
  return (line) =>
    !/\b(I|my|me)\b/i.test(line) ||
    !mattersOf(withFamily(plainly(line))).some((matter) => taken.has(matter));
}
