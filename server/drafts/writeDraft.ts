import { capitalised } from '../capitalised';
import type { ChatDraft } from '@/chat/chatRecords';

import type { Random } from '../random';
import { firstName } from '../replies/names';
import { namesFor } from './names';
import { isDeed, readWish } from './readWish';
import { anyone } from './roles';
import { tempers } from './tempers';
import { tellOf } from './told';

const SHORT_TEXT = 100;
const LINES = 4;

const listOf = (things: string[]) =>
  things.length > 1 ? `${things.slice(0, -1).join(', ')} and ${things.at(-1)}` : things.join('');

/** As much of a text as fits, up to the end of a clause where there is one. */
function shortened(text: string, length = SHORT_TEXT): string {
  const hasStops = /[\p{Script=Latin}\p{Script=Cyrillic}\d"”)]$/u.test(text);
  if (text.length < length) return hasStops ? `${text}.` : text;
  const cut = text.slice(0, length - 1);
  const clause = /^(.{25,})(?:[,;:—–]| and| but| who| that| because) /u.exec(cut)?.[1];
  return `${clause ?? cut.slice(0, cut.lastIndexOf(' '))}.`;
}

/** The first sentence of a scene, and how it goes on. */
const opened = (scene: string): string[] => /^(.+?[.!?]) (.+)$/s.exec(scene)?.slice(1) ?? [scene];

/** Writes a character, and the story around it, from what somebody has said of it. */
export function writeDraft(description: string, random: Random): ChatDraft {
  const pick = <Each>(choices: readonly Each[]): Each =>
    choices[Math.floor(random() * choices.length)] as Each;
  const some = <Each>(choices: readonly Each[], count: number): Each[] =>
    [...choices].sort(() => random() - 0.5).slice(0, count);

  const wish = readWish(description);
  const [role = anyone, second = role] = wish.roles;
  const temper = wish.temper ?? pick(tempers);
  const names = namesFor(role.names ?? 'now', wish.gender);
  const name = wish.name ?? `${pick(names.first)} ${pick(names.last)}`.slice(0, 20).trim();
  const who = firstName(name);
  const told = tellOf(who, wish.gender);

  const job = wish.trade ?? pick(second.jobs);
  const age = wish.age ?? (role.names === 'pet' ? undefined : 22 + Math.floor(random() * 20));
  const lines = some(role.lines, role === second ? LINES : 2);
  // Nobody lives in two places, or is afraid of two things.
  const isNew = (line: string) =>
    !lines.some((known) => known.split(' ')[0] === line.split(' ')[0]);
  if (role !== second) lines.push(...some(second.lines.filter(isNew), 2));
  const isSeveral = /^(two|three|four|an? ([\w-]+ )?(couple|pair|group|team|band|family)\b)/.test(
    wish.what,
  );
  const subject = isSeveral ? 'They are' : isDeed(wish.what) ? who : `${who} is`;
  const about = `${subject} ${wish.what}`;
  // The chat room shows no intro: the first message goes on with it, and must stand alone.
  const [intro = '', scene = ''] = opened(told(role.intro));
  const likes = some([...new Set([...role.likes, ...second.likes])], 3);
  const dislikes = some([...new Set([...role.dislikes, ...second.dislikes])], 2);

  return {
    character_info: {
      name,
      biography: shortened(capitalised(wish.what)),
      description: wish.isForeign
        ? description.trim()
        : told(
            [
              `${about}.`,
              ...wish.rest.filter((each) => !wish.speech.includes(each)),
              temper.is,
              ...lines,
            ].join(' '),
          ),
      job,
      speech: wish.speech.join(' ') || told(temper.speech),
      kinks: told(`Likes ${listOf(likes)}. Dislikes ${listOf(dislikes)}.`),
      powers: told(role.power),
      birth_date: (1 + Math.floor(random() * 12)) * 100 + 1 + Math.floor(random() * 28),
      ...(age && { age }),
      gender: wish.gender,
    },
    name: who,
    sub_title: job,
    biography: temper.hook,
    intro,
    world: told(role.world),
    messages: [{ content: `*${scene}*\n\n${told(role.scene)}\n\n${told(pick(temper.opening))}` }],
  };
}
