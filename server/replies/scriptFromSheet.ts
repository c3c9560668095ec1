/*
 * Makes a Script out of a chat's own data: its first character, that character's first role and
 * the description of its world. Only the place and the events get any text, the events of the role
 * coming before those that suit anyone. Openings, topics and lines stay empty, so whoever uses the
 * result has to find answers elsewhere.
 */
import type { Chat } from '@/chat/chatRecords';

import { anyone, rolesOf } from '../drafts/roles';
import { tellOf } from '../drafts/told';
import { firstName } from './names';
import { INTENTS, type Script } from './replyRecords';

/**
 * Each intent gets an empty list, so looking one up gives no lines instead of undefined. Every
 * script made here shares this one object and its lists; adding a line to one would add it to all
 * of them.
 */
const nothing = Object.fromEntries(INTENTS.map((intent) => [intent, []])) as unknown;

/** How a story goes for which nobody has written one: as it does with people of that kind. */
export function scriptFromSheet({ name, characters = [], world_info }: Chat): Script {
  // Undefined when the chat has no characters; then the name of the chat stands in for theirs, the
  // gender is "none" and there is no role.
  const [character] = characters;
  const who = firstName(character?.name ?? name);
  // A function, applied to each event at the end, so that the events are told of this person.
  const told = tellOf(who, character?.gender ?? 'none');
  // Further roles are ignored. Without a character the list is empty, and the events are just
  // those for anyone.
  const [role] = character ? rolesOf(character) : [];
  // A description of nothing but spaces becomes an empty string and is treated like a missing one.
  // Otherwise it is put into the character's mouth, and its double quotes are replaced there,
  // since they would end the speech too early.
  const world = world_info?.description.trim();
  return {
    openings: [],
    place: world
      ? `*${who} looks around, as if to check that it’s all still there.* "${world.replaceAll('"', '’')}"`
      : `*${who} looks around, as if seeing it for the first time.* "It doesn’t have a name. I call it here. It’s been nicer since you came."`,
    about: [],
    lines: nothing as Script['lines'],
    events: [...(role?.events ?? []), ...anyone.events].map(told),
  };
}
