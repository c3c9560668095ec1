import type { Persona } from '@/characters/personas/personaRecords';
import type { Chat, ExplorationType } from '@/chat/chatRecords';
import type { SuggestedMessage } from '@/chat/conversationRecords';
import { ensembles } from './characters/ensembles';
import { everyday } from './characters/everyday';
import { fantasy } from './characters/fantasy';
import { frontiers } from './characters/frontiers';
import { mystery } from './characters/mystery';
import { romance } from './characters/romance';
import { worlds } from './characters/worlds';
import { creators, type SeedCreator } from './creators';
import { explorations } from './explorations';
import { chatInReview, publishedChats } from './past/ownChats';
import { creatorPictures } from './pictures/creators';
import { sketchedChats } from './sketches';
import type { Voice } from './seedRecords';
import { toChat } from './toChat';

const authored = [
  ...romance,
  ...fantasy,
  ...frontiers,
  ...mystery,
  ...everyday,
  ...worlds,
  ...ensembles,
];

/** With what the account with a past has made: its characters answer too. */
const written = [...authored, ...sketchedChats, ...publishedChats, chatInReview];

/** The characters with lines of their own. */
export const seedChats: Chat[] = authored.map((chat) => toChat(chat));

/** With those who answer from their sheets. */
export const allSeedChats: Chat[] = [...seedChats, ...sketchedChats.map((chat) => toChat(chat))];

/** Whoever has no picture of their own shows their first character. */
function pictureOf(creator: SeedCreator): string | undefined {
  if (creatorPictures[creator.handle]) return `/creators/${creator.handle}.webp`;
  const chat = sketchedChats.find(({ creator: handle }) => handle === creator.handle);
  return chat && `/chats/${chat.id}/1.webp`;
}

export const seedCreators = creators.map((creator) => {
  const url = pictureOf(creator);
  return { ...creator, media: url ? { profile: { id: `${creator.id}-profile`, url } } : null };
});

/** What a user could say first, by chat id. */
export const seedSuggestedMessages: Record<string, SuggestedMessage[]> = Object.fromEntries(
  written.map(({ id, suggestions }) => [
    id,
    suggestions.map((suggestion, index) => ({ id: `${id}-first-${index + 1}`, ...suggestion })),
  ]),
);

/** What characters do, say and ask, by character id. */
export const seedVoices: Record<string, Voice> = Object.fromEntries(
  written.flatMap(({ characters }) => characters.map(({ id, voice }) => [id, voice])),
);

/** What a new user starts with. */
export const seedPersonas: Persona[] = [
  {
    id: 'persona-default',
    name: 'Robin',
    description: 'Curious, quick to laugh, and not from around here.',
    gender: 'none',
    age: null,
    job: null,
    media: null,
    is_default: true,
    is_empty: false,
    order: 0,
  },
];

export const seedExplorationTypes: ExplorationType[] = explorations.map(({ label, sort_by }) => ({
  label,
  sort_by,
}));

/** The chats of each explore feed, by its `sort_by`. */
export const seedExplorationFeeds: Record<string, string[]> = Object.fromEntries(
  explorations.map(({ sort_by, chatIds }) => [sort_by, chatIds]),
);
