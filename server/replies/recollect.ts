import { likeness, meaningOf } from './meaning';
import { turned } from './told';

const EMPTY = new Set(
  'the and but for with was were are is am been did does has have had you your what when where who whom whose which how why that this there then than about again tell know remember forgot forget said told can could not yet still even ever get got mine from into out all any some much many long old name will'.split(
    ' ',
  ),
);
const TIME =
  /\b(\w+day|tomorrow|tonight|morning|evening|noon|week(end)?|month|year|january|february|march|april|may|june|july|august|september|october|november|december|\d+)\b/i;

/** "Moved" and "move" are one word here. */
const stemsOf = (text: string) =>
  (text.toLowerCase().match(/[a-zà-ÿ]{3,}/g) ?? [])
    .filter((word) => !EMPTY.has(word))
    .map((word) => word.replace(/(?:ing|ed|es|s|e)$/, ''));

const sharedBy = (stems: string[], text: string) =>
  stemsOf(text).filter((stem) => stems.includes(stem)).length;

/** "Do you remember where I live?" asks where they live. */
const restOf = (question: string) =>
  question
    .replace(
      /\b((do|can|did|don't|didn't) )?you (still |even )?(remember|know|recall|forget)\b/g,
      '',
    )
    .replace(/\b((can|could) you )?tell me\b/g, '')
    .trim();

/** "What do I tell her?" asks for advice. */
const ADVISES =
  /\b(what|where|how|who) (do|can|could) i (tell|say|find|get|buy|put|start|ask|go|look|wear|choose|make|meet|talk|stop|cook|write|know)\b/;

/** Asks for a fact about the user, and not for an opinion on it. */
function isAboutUser(question: string): boolean {
  const rest = restOf(question);
  if (/^\W*(when('s| is| was| does)|what time is) (the|it)\b/.test(rest.trim())) return true;
  return (
    !ADVISES.test(rest) &&
    /\b(i|i'm|i've|my|me)\b/.test(rest) &&
    /^\W*(what|where|when|who|which|how (many|old|long|much)|$|that |if )/.test(rest.trim()) &&
    !/\b(you|your|should|shall|can i|could i|would i|if i)\b/.test(rest)
  );
}

/** A question and what answers it have less in common than two ways to ask. */
const ANSWERS = 0.42;
/** Without "I" or "my" in it, a question has to be clearly about what was said. */
const CLEARLY = 0.55;

/** Whoever asks for their brother doesn't want to hear of their sister. */
const OWN_PEOPLE =
  /\bmy (brother|sister|mum|mother|dad|father|son|daughter|wife|husband|boyfriend|girlfriend|partner|dog|cat|boss|friend)/;

/** The newest first; what lies further back has been forgotten. */
const PARTS_WEIGHED = 80;

/** Long sentences are given back in parts. */
const MAX_WORDS = 9;

/** Many leave its mark out. */
const ASKED =
  /^(and |so |but )?(who|what|when|where|why|how|which|do|does|did|are|is|am|can|could|would|will|should|have|has|any)\b/i;

const partsOf = (message: string) =>
  (message.replace(/\*[^*]*\*/g, ' ').match(/[^.!?\n]+[.!?]*/g) ?? [])
    .filter((sentence) => !sentence.endsWith('?'))
    .flatMap((sentence) =>
      sentence.trim().split(' ').length > MAX_WORDS ? sentence.split(/[,;]/) : sentence,
    )
    .map((part) => part.trim().replace(/[.!,;]+$/, ''))
    .filter((part) => !ASKED.test(part))
    // What was said about the one who listens is not about the user.
    .filter((part) => part.includes(' ') && !/\b(you|your|ur?)\b/i.test(part));

/** "He loves trains" is about the son of the sentence before it. */
const GOES_ON = /^(he|she|it|they|its|his|her|their|he's|she's|it's|hes|shes)\b/i;

/**
 * What the user said earlier that a question about themselves asks for, or one about somebody
 * whose name they have told. The newest message comes first, and is the question.
 */
export function recollect(
  question: string,
  heard: string[],
  names: string[] = [],
): string | undefined {
  const rest = restOf(question);
  const namesOne = (text: string) =>
    names.some((name) => new RegExp(`\\b${name}\\b`, 'i').test(text));
  const isOfTheirs = namesOne(question) || isAboutUser(question);
  const asksForMore = /^\W*(what|where|when|who|which|how)\b/.test(rest);
  if (!isOfTheirs && (!asksForMore || /\byour?\b/.test(rest))) return undefined;
  const stems = stemsOf(question);
  const asksWhen = /\b(when|what (day|time))\b/.test(question);
  const [, kin = ''] = OWN_PEOPLE.exec(question) ?? [];
  const parts = heard
    .slice(1)
    .flatMap((message, ago, all) =>
      partsOf(message)
        .map((part) => ({ part, around: `${all[ago + 1] ?? ''} ${message}` }))
        .reverse(),
    )
    .slice(0, PARTS_WEIGHED);
  const meaning = meaningOf(rest);
  const scored = parts.map(({ part, around }, index) => {
    const before = parts[index + 1]?.part ?? '';
    const whole = GOES_ON.test(part) ? `${before} ${part}` : part;
    const isOfOthers =
      !whole.toLowerCase().includes(kin) ||
      (!namesOne(question) && namesOne(part.split(' ')[0] ?? ''));
    // Who asks which exam it is knows that they have one.
    const isNews = stemsOf(part).some((stem) => !stems.includes(stem)) || /\d/.test(part);
    if (isOfOthers || (asksForMore && !isNews)) return { part, score: 0 };
    const shared = sharedBy(stems, part);
    const near = sharedBy(stems, around);
    const like = likeness(meaning, meaningOf(part.toLowerCase()));
    const isTime = asksWhen && near > 0 && TIME.test(part);
    const score =
      shared + (whole === part ? 0 : sharedBy(stems, before) * 0.9) + (isTime ? 2.5 + near / 2 : 0);
    const isMeant = isOfTheirs ? score > 0 || like > ANSWERS : shared > 0 && like > CLEARLY;
    return { part, score: isMeant ? score + 4 * like : 0 };
  });
  const best = scored.reduce((a, b) => (b.score > a.score ? b : a), { part: '', score: 0 });
  return best.score > 0 ? turned(best.part) : undefined;
}
