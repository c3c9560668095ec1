/*
 * Takes orders for sets of pictures, charges for them and draws them in the background while the
 * app asks for their progress. A valid, paid request stores a generation with four pending items
 * and is answered at once. The items then pass one at a time through a single promise chain shared
 * by all users, which ends each as completed or failed. Reading a generation or the list also puts
 * open items in the queue, so work left over from an earlier run resumes when its owner looks. A
 * failed item can be asked for again without a second payment.
 */
import { randomUUID } from 'node:crypto';

import { Hono } from 'hono';

import {
  ImageGenerationStatus,
  ImageStyle,
  ImageUsageType,
  MAX_BACKGROUND_LENGTH,
  MAX_PROMPT_LENGTH,
  type MediaGeneration,
  type MediaGenerationItem,
} from '@/characters/pictures/generationRecords';

import {
  type ApiContext,
  type ApiEnv,
  badRequest,
  bodyOf,
  notFound,
  requireUser,
  sendItem,
  sendPageV2,
  sendSuccess,
  textField,
} from './answers';
import { timestamp } from './clock';
import { describedPicture } from './drawing/describedPicture';
import { type JsonRecord, rowOf } from './json';
import { payKeps } from './ledger';
import { addToPast } from './past';
import type { Random } from './random';
import type { LocalServer } from './server';
import { declareSlice } from './state';
import { keepPicture } from './uploads';

/**
 * The stored form of an item. `misfires` stays on the server: `shownItem` takes it out of what the
 * app gets.
 */
interface ItemRow extends MediaGenerationItem {
  /** How often it still fails. */
  misfires: number;
}

interface GenerationRow {
  id: string;
  user_id: string;
  prompt: string;
  background: string;
  style: ImageStyle;
  usage_type: ImageUsageType;
  created_at: string;
  items: ItemRow[];
}

declare module './state' {
  interface State {
    media_generations: Record<string, GenerationRow>;
  }
}
// Gives the slice its empty start; the declaration above only tells the type checker about it.
declareSlice('media_generations', () => ({}));

/** The people of the account's own world. */
addToPast('pictures', ({ state, user, ago }) => {
  // The fixed id means that a second run replaces this row instead of adding another. The name
  // `characters/plot-seven/efe` becomes the item id `kit-characters-plot-seven-efe` and the
  // address `/characters/plot-seven/efe.webp`. All items are completed, so the queue passes them
  // over.
  const id = 'kit-plot-seven';
  const people = ['marguerite', 'tomasz', 'efe'].map((name) => `characters/plot-seven/${name}`);
  state.media_generations[id] = {
    id,
    user_id: user.id,
    prompt: 'Three gardeners who share a secret',
    background: 'Garden plots beside a railway',
    style: ImageStyle.REALISTIC,
    usage_type: ImageUsageType.CHAT,
    created_at: ago(900),
    items: [...people, 'chats/plot-seven/1'].map((name) => ({
      id: `kit-${name.replaceAll('/', '-')}`,
      url: `/${name}.webp`,
      status: ImageGenerationStatus.COMPLETED,
      media_generation_id: id,
      misfires: 0,
    })),
  };
});

const { PENDING, GENERATING, COMPLETED, FAILED } = ImageGenerationStatus;
const PICTURES = 4;
/**
 * Every failed try takes one off, so such an item fails a thousand times before it could succeed.
 */
const FOR_GOOD = 1000;

const isOpen = ({ status }: MediaGenerationItem) => status === PENDING || status === GENERATING;

/** Most pictures succeed, some do at the second try, and a few never. */
function chanceOfMisfires(random: Random): number {
  // A draw of 0.01 gives 1000 misfires, 0.05 gives one and 0.5 none.
  const chance = random();
  if (chance < 0.015) return FOR_GOOD;
  return chance < 0.08 ? 1 : 0;
}

function choiceField<T extends string>(
  body: JsonRecord,
  name: string,
  choices: Record<string, T>,
): T {
  // Compares with the values, not the keys, so inherited names such as `toString` are refused.
  const choice = Object.values(choices).find((value) => value === body[name]);
  return choice ?? badRequest(`There is no such "${name}".`);
}

const shownItem = ({ misfires: _, ...item }: ItemRow): MediaGenerationItem => item;

/**
 * The status is worked out from the items each time and not stored. One open item makes the whole
 * generating, so a retry reopens it; one completed picture beside three failed ones still counts
 * as completed.
 */
function shown({ id, items }: GenerationRow): MediaGeneration {
  const isUnfinished = items.some(isOpen);
  const isHopeless = items.every(({ status }) => status === FAILED);
  const status = isUnfinished ? GENERATING : isHopeless ? FAILED : COMPLETED;
  return { id, status, items: items.map(shownItem) };
}

/** Pictures made from descriptions. */
export function mediaGenerationRoutes(server: LocalServer) {
  const { state, touch } = server;
  // Ids of items already queued or being drawn. Without it, every poll would queue the same open
  // item again. It is not part of the state, so after a restart it is empty and open items can be
  // queued anew.
  const inHand = new Set<string>();
  // The end of the queue; each new item is chained to it.
  let lastPicture = Promise.resolve();

  async function drawItem(generation: GenerationRow, item: ItemRow): Promise<void> {
    // A reset or the server's end came first.
    if (server.hasEnded || !Object.hasOwn(state.media_generations, generation.id)) return;
    item.status = GENERATING;
    if (item.misfires > 0) {
      item.misfires -= 1;
      item.status = FAILED;
      return;
    }
    try {
      const files = await describedPicture(generation, item.id);
      // Drawing takes time, so the check is repeated: without it, a picture could be stored for a
      // generation that is gone.
      if (server.hasEnded || !Object.hasOwn(state.media_generations, generation.id)) return;
      const picture = {
        id: item.id,
        user_id: generation.user_id,
        source: 'media_generation',
      } as const;
      // The address is set before the status, so a completed item has one. If storing fails, the
      // item becomes failed like one that could not be drawn.
      item.url = (await keepPicture(server, picture, files)).url;
      item.status = COMPLETED;
    } catch (error) {
      console.error('A picture could not be drawn', error);
      item.status = FAILED;
    }
  }

  /** One after the other, also those that an earlier run of the server left open. */
  function drawAll(user_id: string): void {
    for (const generation of Object.values(state.media_generations)) {
      if (generation.user_id !== user_id) continue;
      for (const item of generation.items.filter((each) => isOpen(each) && !inHand.has(each.id))) {
        inHand.add(item.id);
        // `drawItem` turns drawing errors into a status and does not reject. A rejected link would
        // make the pictures behind it skip their turn.
        lastPicture = lastPicture
          .then(() => drawItem(generation, item))
          .finally(() => {
            // Frees the id whatever the outcome; otherwise a failed item could not be queued
            // again.
            inHand.delete(item.id);
            touch();
          });
      }
    }
  }

  // A generation of another user is reported as not found, just like an unknown id.
  function requireGeneration(c: ApiContext): GenerationRow {
    const { id } = requireUser(c);
    const generation = rowOf(state.media_generations, c.req.param('id') ?? '');
    return generation?.user_id === id ? generation : notFound('generation');
  }

  return new Hono<ApiEnv>()
    .post('/user/media-generations', async (c) => {
      const user = requireUser(c);
      const body = await bodyOf(c);
      const request = {
        prompt: textField(body, 'prompt', MAX_PROMPT_LENGTH),
        background: textField(body, 'background', MAX_BACKGROUND_LENGTH),
        style: choiceField(body, 'style', ImageStyle),
        usage_type: choiceField(body, 'usage_type', ImageUsageType),
      };
      // All checks come before the payment, and the payment before the row is stored, so a refused
      // request costs nothing and leaves nothing behind.
      if (request.prompt.trim() === '') badRequest('Describe the picture.');
      payKeps(state, user, 'Image generation', state.config.media_generation_image_cost);
      const id = randomUUID();
      const generation: GenerationRow = {
        id,
        user_id: user.id,
        ...request,
        created_at: timestamp(state),
        items: Array.from({ length: PICTURES }, () => ({
          id: randomUUID(),
          status: PENDING,
          media_generation_id: id,
          misfires: chanceOfMisfires(server.random),
        })),
      };
      state.media_generations[id] = generation;
      // `shown` copies the items, so the drawing that starts next does not change this answer.
      const answer = shown(generation);
      drawAll(user.id);
      return sendItem(c, answer);
    })
    .get('/user/media-generations/items', (c) => {
      // This route has to stand before the one with `:id`, which would otherwise take `items` for
      // an id.
      const { id } = requireUser(c);
      drawAll(id);
      // UUID keys keep the order in which they were added, so reversing the values puts the latest
      // generation first. The pictures within each stay in their own order.
      const newestFirst = Object.values(state.media_generations)
        .filter(({ user_id }) => user_id === id)
        .reverse();
      return sendPageV2(
        c,
        newestFirst.flatMap(({ items }) => items),
        { show: shownItem },
      );
    })
    .get('/user/media-generations/:id', (c) => {
      const generation = requireGeneration(c);
      drawAll(generation.user_id);
      return sendItem(c, shown(generation));
    })
    .post('/user/media-generations/:id/items/:itemId', (c) => {
      const generation = requireGeneration(c);
      const item = generation.items.find(({ id }) => id === c.req.param('itemId'));
      if (!item) notFound('picture');
      // Open and completed items are left alone, so repeated requests do no harm. `misfires` keeps
      // its lowered count, which is why an item that had one succeeds now.
      if (item.status === FAILED) {
        item.status = PENDING;
        drawAll(generation.user_id);
      }
      return sendSuccess(c);
    });
}
