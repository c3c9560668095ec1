/*
 * Turns one seed record into the chat record that the app reads. The creator is looked up unless
 * the caller passes one, the media are worked out once from the chat's id, and those same media go
 * to the characters, so that a lone character can borrow the chat's first picture. All of it is
 * computed from the seed tables, and nothing is written back to them.
 */
import {
  type Chat,
  type ChatCharacter,
  type ChatMedia,
  ChatStatus,
  ChatType,
} from '@/chat/chatRecords';
import { callers } from './callers';
import { creators, type SeedCreator } from './creators';
import { singlePictures } from './pictures/singles';
import { worldPictures } from './pictures/worlds';
import { sketchPictures } from './sketches';
import type { SeedCharacter, SeedChat } from './seedRecords';

const WITH_POSTER = ['lucien-marrow', 'maren-voss', 'orla-seven'];
/**
 * Contains the poster chats too, because mediaOf returns early for a chat that is not in here and
 * would never get to its poster.
 */
const FILMED = new Set([
  ...WITH_POSTER,
  'jiho-baek',
  'sethrax',
  'malachar',
  'wren-ashdown',
  'june-okonjo',
]);
const SUBTITLE_LANGUAGES = ['en', 'es'];

function mediaOf(chatId: string): ChatMedia {
  // The first table that has the id wins; the lists are not joined. A chat in none of them gets an
  // empty list.
  const pictures = singlePictures[chatId] ?? worldPictures[chatId] ?? sketchPictures[chatId] ?? [];
  const folder = `/chats/${chatId}`;
  // Only the number of pictures counts here. Files are numbered from 1, so index 0 of orla-seven
  // becomes the id orla-seven-1 and the file 1.webp.
  const profiles = pictures.map((_, index) => ({
    id: `${chatId}-${index + 1}`,
    url: `${folder}/${index + 1}.webp`,
    source: 'chat_media' as const,
    type: 'image' as const,
  }));
  if (!FILMED.has(chatId)) return { profiles };
  const subtitles = SUBTITLE_LANGUAGES.map((language) => ({
    language_code: language,
    url: `${folder}/promo.${language}.srt`,
  }));
  return {
    profiles,
    promos: [{ type: 'video', url: `${folder}/promo.webm`, subtitles }],
    ...(WITH_POSTER.includes(chatId) && { posters: [{ url: `${folder}/poster.webp` }] }),
  };
}

/**
 * The voice is taken out so that it does not end up in the chat record with the other fields.
 */
function toCharacter(
  { voice: _voice, ...character }: SeedCharacter,
  chat: SeedChat,
  media: ChatMedia,
): ChatCharacter {
  const alone = chat.characters.length === 1;
  // A lone character without any chat picture gets no url and so an empty profile list. In a group
  // the path is built from both ids, so there is one portrait for each.
  const url = alone ? media.profiles[0]?.url : `/characters/${chat.id}/${character.id}.webp`;
  const profiles = url
    ? [
        {
          id: `${character.id}-portrait`,
          url,
          source: 'character_media' as const,
          type: 'image' as const,
        },
      ]
    : [];
  return { ...character, character_media: { profiles } };
}

type Author = Pick<SeedCreator, 'id' | 'handle' | 'nickname' | 'follower_count'>;

function creatorOf({ id, creator }: SeedChat): Author {
  const found = creators.find(({ handle }) => handle === creator);
  if (!found) throw new Error(`${id} names an unknown creator: ${creator}`);
  return found;
}

/**
 * The default is evaluated only when no creator is passed, so a caller with its own creator also
 * avoids the error for an unknown handle.
 */
export function toChat(seed: SeedChat, creator: Author = creatorOf(seed)): Chat {
  const media = mediaOf(seed.id);
  return {
    id: seed.id,
    user_id: creator.id,
    type: seed.characters.length > 1 ? ChatType.MULTI : ChatType.SINGLE,
    status: ChatStatus.ACTIVE,
    name: seed.name,
    sub_title: seed.sub_title,
    biography: seed.biography,
    intro: seed.intro,
    messages: [{ role: 'assistant', content: seed.first_message.join('\n\n') }],
    world_info: seed.world ? { description: seed.world } : null,
    is_public: true,
    is_available_nsfw: false,
    is_favorite: false,
    tags: Object.hasOwn(callers, seed.id) ? [...seed.tags, 'MidnightCall'] : seed.tags,
    characters: seed.characters.map((character) => toCharacter(character, seed, media)),
    chat_media: media,
    creator: {
      handle: creator.handle,
      nickname: creator.nickname,
      follower_count: creator.follower_count,
      is_following: false,
    },
    statistics: {
      conversation_message_count: seed.messages,
      favorite_count: seed.likes,
      comment_count: 0,
      conversation_count: seed.conversations,
      character_count: seed.characters.length,
    },
    created_at: seed.created_at,
    updated_at: seed.created_at,
  };
}
