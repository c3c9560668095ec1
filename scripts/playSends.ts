/*
 * Plays a long random game of chat against a real server and browser, and checks that no message
 * is lost, doubled or wrongly paid for. `main` starts both, then six players take numbered texts
 * from a shared counter and send them while server rules disturb their requests. At the end each
 * player compares what it said with the messages and payments in the server's state, which it
 * reads directly as both run in one process. Faults are gathered rather than thrown, so one
 * failure doesn't end the game.
 */
import { type Browser, chromium, type Page } from '@playwright/test';

import { messagesOf } from '../server/conversationStore';
import { credit } from '../server/ledger';
import { createRandom, type Random } from '../server/random';
import type { Rule } from '../server/rules';
import { type RunningServer, startServer } from '../server/start';
import { expireAccessTokens, openSession } from '../server/tokens';
import { findOrCreateUser } from '../server/users';
import { request, signedInContext } from './bench/session';
import { ensureChromium } from './chromium';
import { buildWeb } from './webBuild';

/** `npm run play-sends 500 7`: so many messages, and the seed of the game. */
const [SENDS = 40, SEED = 1] = process.argv.slice(2).map(Number);

/** Each has a phone, an account and three rooms. */
const PLAYERS = 6;
const CHATS = ['maren-voss', 'idris-belhaj', 'lucien-marrow'];
/** A message may be in doubt for 20 seconds; a room that refuses the next one for longer is locked. */
const LOCKED_AFTER = 60_000;
/**
 * Far longer than `LOCKED_AFTER`, so an answer held back this long comes too late for any wait in
 * here.
 */
const NEVER = 10 * 60_000;

/**
 * The paths of these three are relative to a conversation; `say` puts the room's address in front.
 */
const POST = { method: 'POST', path: '/messages', times: 1 };
const STREAM = { path: '/stream', times: 1 };
const LIST = { method: 'GET', path: '/messages', times: 1 };

/**
 * `say` picks from the keys, and the fault reports print them, so a new entry joins the game
 * without further changes.
 */
const troubles: Record<string, Rule> = {
  'the post never arrives': { ...POST, cut: 0 },
  'the answer to the post is cut': { ...POST, cut: 5 },
  'the post outlives its connection': { ...POST, patience: 300, delay: 1500 },
  'a gateway gives the post up': { ...POST, patience: 200, delay: 3000, status: 504 },
  'the post is refused': { ...POST, status: 400 },
  'the post is slow': { ...POST, delay: 1500 },
  'the reply is cut': { ...STREAM, cut: 400 },
  'the reply is refused': { ...STREAM, status: 503, times: 2 },
  'the reply never comes': { ...STREAM, delay: NEVER },
  'the reply fails': { ...STREAM, reply: { error: 'LLM_STREAM_ERROR' } },
  'the list never comes': { ...LIST, delay: NEVER },
  'the list is slow': { ...LIST, delay: 4000 },
  'the list is refused': { ...LIST, status: 500, times: 2 },
};

interface Room {
  id: string;
  name: string;
}

const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/**
 * The list must not be empty: the cast would hide an undefined result.
 */
function pick<T>(random: Random, items: readonly T[]): T {
  return items[Math.floor(random() * items.length)] as T;
}

/** The texts of the user's messages; characters may repeat them. */
const saidIn = (state: RunningServer['state'], { id }: Room) =>
  messagesOf(state, id).flatMap(({ role, content }) => (role === 'user' ? [content] : []));

/** One phone with a bad network, and a second one in the same hands. */
class Player {
  readonly faults: string[] = [];
  /** Where each text was said, and what went wrong around it. */
  private readonly said = new Map<string, { room: Room; trouble: string }>();
  /** Texts of the messages that the second phone has taken away. */
  private readonly erased: string[] = [];
  /**
   * Further answers that were asked for; each costs another payment, which `finish` takes into
   * account.
   */
  private regenerated = 0;
  /**
   * The room that the page shows; undefined before the first visit and after a removal.
   */
  private room: Room | undefined;

  /**
   * Private because a player is of use only once its account, rooms and page exist, which takes
   * the asynchronous `create`.
   */
  private constructor(
    private readonly server: RunningServer,
    private readonly name: string,
    private readonly page: Page,
    private readonly random: Random,
    private rooms: Room[],
  ) {}

  static async create(server: RunningServer, browser: Browser, random: Random, name: string) {
    const identity = { provider: 'google', id: name, userId: name, name, email: '' } as const;
    findOrCreateUser(server.state, identity, 'en');
    // A stake large enough for the whole game. Its name and sign keep it out of the payments that
    // `finish` counts.
    credit(server.state, name, { currency: 'kep', name: 'Stake', amount: 1e6 });
    const { access_token: token, refresh_token: refreshToken } = openSession(server.state, name);
    const ask = <T>(method: string, path: string, body?: unknown) =>
      request<T>(`${server.url}/api${path}`, method, body, token);
    const personas = await ask<{ items: { id: string }[] }>('GET', '/user/personas');
    const rooms: Room[] = [];
    for (const chat_id of CHATS) {
      const body = { name: '', chat_id, persona_id: personas.items[0]?.id };
      const { item } = await ask<{ item: { id: string; chat: { name: string } } }>(
        'POST',
        '/conversations',
        body,
      );
      rooms.push({ id: item.id, name: item.chat.name });
    }
    const context = await signedInContext(browser, { token, refreshToken });
    const page = await context.newPage();
    await page.goto(`${server.url}/chat`);
    return new Player(server, name, page, random, rooms);
  }

  private get composer() {
    return this.page.getByPlaceholder(/^Talk to/).filter({ visible: true });
  }

  private fault(text: string, what = '') {
    const { room, trouble } = this.said.get(text) ?? {};
    this.faults.push(`${text} ${what} (${room?.name}, ${trouble})`);
  }

  private async enter(room: Room): Promise<void> {
    // `room` is set at the very end, once the composer shows. After a failed attempt it still
    // differs, so the next message tries again.
    if (this.room === room) return;
    // Also out of one that took too long to open.
    const isInRoom = this.page.url().includes('/chat-room');
    if (isInRoom) await this.page.getByTestId('chat-room-back-button').last().click();
    await this.page.getByRole('button', { name: new RegExp(`^${room.name}`) }).click();
    await this.composer.waitFor();
    this.room = room;
  }

  /** Adds to what stands in the composer, where a text may come back at any time. */
  private async type(text: string): Promise<void> {
    await this.composer.focus();
    // Goes to the end first, so the text is added behind whatever has come back. One message can
    // then hold several texts, such as `[4] [9]`, which is why the checks look for a text inside
    // the contents instead of comparing them.
    await this.page.keyboard.press('Control+End');
    await this.page.keyboard.insertText(` ${text}`);
  }

  /** Presses whatever is offered until the composer is empty. */
  private async send(text: string): Promise<void> {
    const { page } = this;
    const end = performance.now() + LOCKED_AFTER;
    // An empty composer means the app has taken the text, not that the server has it; `sendAll`
    // looks into that.
    while ((await this.composer.inputValue({ timeout: 5000 })).trim() !== '') {
      if (performance.now() > end) {
        this.fault(text, 'the room stays locked');
        return;
      }
      for (const name of ['Try again', 'Reconnect']) {
        const way = page.getByRole('button', { name }).filter({ visible: true }).last();
        // Just a glance, as the button is often absent: one millisecond, because 0 would switch
        // Playwright's time limit off. A missing button ends in the catch and counts as not
        // enabled.
        if (await way.isEnabled({ timeout: 1 }).catch(() => false)) await way.click();
      }
      await this.composer.focus();
      await page.getByRole('button', { name: 'Send', exact: true }).last().click();
      await pause(200);
    }
  }

  /** A post may still be on its way, or come back to the composer, which then sends it again. */
  private async sendAll(room: Room): Promise<void> {
    const end = performance.now() + LOCKED_AFTER;
    const texts = [...this.said].flatMap(([text, said]) => (said.room === room ? text : []));
    // A text that the second phone has erased isn't missing, though the server no longer has it.
    const isMissing = (text: string) =>
      ![...saidIn(this.server.state, room), ...this.erased].some((said) => said.includes(text));
    for (;;) {
      // `send` types nothing: it presses on if the text is back in the composer, and returns at
      // once if that is empty. The loop then waits for the post to arrive. When time runs out it
      // gives up silently, and `finish` reports the text as lost.
      const missing = texts.find(isMissing);
      if (missing === undefined || performance.now() > end) return;
      await this.send(missing);
      await pause(200);
    }
  }

  /** The second phone asks for another answer, or goes back to an earlier moment. */
  private async meddle({ id }: Room): Promise<void> {
    const { state, url } = this.server;
    const messages = messagesOf(state, id);
    const question = messages.findLast(({ role }) => role === 'user');
    const reply = messages.at(-1);
    // Steps in only when the newest message is a finished reply; otherwise there is nothing to
    // replace or take back.
    if (!question || reply?.status !== 'active' || reply.role !== 'assistant') return;
    const { access_token: token } = openSession(state, this.name);
    const path = `${url}/api/v2/conversations/${id}/messages/${question.id}`;
    if (this.random() < 0.5) {
      const body = { reason: 'user_trigger', retry_message_id: reply.id };
      await request(`${path}/responses`, 'POST', body, token);
      this.regenerated++;
    } else {
      // Rewinding lives under the address without `/v2`. The question goes with it, so its content
      // is noted as erased, or `finish` would call it lost.
      await request(`${path.replace('/v2', '')}/rewind`, 'POST', undefined, token);
      this.erased.push(question.content);
    }
  }

  /** True once the room's newest message is a reply that the phone has shown. */
  private async isAnswered({ id }: Room): Promise<boolean> {
    // Looks 100 times with 200 ms between, so it gives up after about 20 seconds.
    for (let tries = 0; tries < 100; tries++) {
      const newest = messagesOf(this.server.state, id).at(-1);
      if (newest?.status === 'active' && newest.role !== 'user') return true;
      await pause(200);
    }
    return false;
  }

  /** The second phone deletes the conversation that the first one shows. */
  private async removeRoom(): Promise<void> {
    const { page, room } = this;
    // The last room stays, so that `finish` still has one to check.
    if (!room || this.rooms.length === 1) return;
    const { state, url } = this.server;
    // Everything has to be stored and answered before the deletion; a post still on its way would
    // otherwise count as lost.
    await this.sendAll(room);
    await this.isAnswered(room);
    const { access_token: token } = openSession(state, this.name);
    // Has to be read before the request below, while the conversation still exists.
    this.erased.push(...saidIn(state, room));
    this.rooms = this.rooms.filter((each) => each !== room);
    this.room = undefined;
    // Starts waiting before the deletion, so that a notice that soon disappears isn't missed. The
    // result is awaited at the end.
    const isTold = page.getByText('The chat has been deleted').waitFor({ timeout: 30_000 });
    await request(`${url}/api/conversations/${room.id}`, 'DELETE', undefined, token);
    // Another message makes the phone run into the deletion if it hasn't been told. It has no
    // brackets, so no check looks for it.
    const sendAnother = async () => {
      await this.type('anybody?');
      await page.getByRole('button', { name: 'Send', exact: true }).last().click();
    };
    sendAnother().catch(() => undefined); // the phone may have heard of it before
    await isTold;
  }

  private async sayIn(room: Room, text: string, trouble: string): Promise<void> {
    // Noted before anything can fail, so that a fault can name the room and the trouble.
    this.said.set(text, { room, trouble });
    try {
      await this.enter(room);
      await this.type(text);
      await this.send(text);
    } catch (error) {
      // Playwright's messages run over many lines; the first says what went wrong.
      const [what] = (error as Error).message.split('\n');
      this.fault(text, `${what} at ${this.page.url()}`);
      await this.page.screenshot({ path: `build/${this.name}.png` });
    }
  }

  async say(text: string): Promise<void> {
    // Stays in the same room seven times out of ten, so that messages follow each other closely
    // there.
    const room = this.room && this.random() < 0.7 ? this.room : pick(this.random, this.rooms);
    const trouble = this.random() < 0.6 ? pick(this.random, Object.keys(troubles)) : 'no trouble';
    const chance = this.random();
    // One draw decides between three cases: 15 % meddle, 5 % let the access tokens expire, and the
    // rest do neither.
    if (chance < 0.15) await this.meddle(room);
    else if (chance < 0.2) expireAccessTokens(this.server.state);
    const rule = troubles[trouble];
    if (rule) {
      this.server.rules.unshift({ ...rule, path: `*/conversations/${room.id}${rule.path}` });
    }
    await this.sayIn(room, text, trouble);
  }

  /** After a last message in each room, everything has been said and paid for once. */
  async finish(): Promise<void> {
    const { state } = this.server;
    // Comes first, so that the final messages go to the rooms that remain.
    await this.removeRoom().catch((error: Error) => this.faults.push(`Removal: ${error.message}`));
    for (const room of this.rooms) {
      for (const part of ['first', 'last']) {
        await this.sayIn(room, `[${this.name} ${part} in ${room.name}]`, 'at the end');
      }
      await this.sendAll(room).catch((error: Error) => this.faults.push(error.message));
      const newest = () => messagesOf(state, room.id).at(-1);
      // Gives the last answer about 10 seconds to finish.
      for (let i = 0; i < 50 && newest()?.status !== 'active'; i++) await pause(200);
      if (newest()?.status !== 'active')
        this.faults.push(`${room.name}: the last answer is missing`);
    }

    // The removed room is no longer in `rooms`; its texts are found among the erased ones.
    const sent = this.rooms.flatMap((room) => saidIn(state, room));
    for (const text of this.said.keys()) {
      const times = sent.filter((content) => content.includes(text)).length;
      const wasErased = this.erased.some((content) => content.includes(text));
      // Standing there twice means that a repeated post was stored again; not standing there is a
      // fault unless the text was erased.
      if (times > 1) this.fault(text, `stands there ${times} times`);
      if (times === 0 && !wasErased) this.fault(text, 'is lost');
    }
    const paid = Object.values(state.points).filter(
      ({ user_id, name, total_amount }) =>
        user_id === this.name && name === 'Message' && total_amount < 0,
    ).length;
    // Counts messages, not texts, because a message that holds two texts is paid for once. With 12
    // still there, 2 erased and 1 answer regenerated, 15 payments are due.
    const owed = sent.length + this.erased.filter((text) => text.includes('[')).length;
    if (paid !== owed + this.regenerated) {
      this.faults.push(`${this.name} paid ${paid} times for ${owed} + ${this.regenerated} replies`);
    }
  }
}

async function main() {
  const webRoot = buildWeb('build/web-test', { EXPO_PUBLIC_SPLASH: 'off' });
  // Port 0 lets the system choose a free one; the players read the address from `server.url`.
  const server = await startServer({ port: 0, webRoot, seed: SEED });
  const browser = await chromium.launch({
    executablePath: ensureChromium(),
    args: ['--disable-gpu'],
  });
  const begin = performance.now();
  let next = 1;
  const players = await Promise.all(
    Array.from({ length: PLAYERS }, (_, index) =>
      Player.create(server, browser, createRandom(SEED * 1000 + index), `player-${index + 1}`),
    ),
  );
  server.rules.push({ path: '*/stream', reply: { pace: 1 } }); // nobody reads the answers
  await Promise.all(
    players.map(async (player) => {
      // Comparing and counting up happen without a pause between them, so no two players get the
      // same number. The brackets keep `[1]` from being found inside `[12]`.
      while (next <= SENDS) await player.say(`[${next++}]`);
      await player.finish();
    }),
  );
  await browser.close();
  await server.close();

  const faults = players.flatMap((player) => player.faults);
  const seconds = Math.round((performance.now() - begin) / 1000);
  console.info(`${SENDS} messages in ${seconds} s, ${faults.length} faults`, faults);
  // Any fault makes the command fail, so a calling script can tell.
  process.exit(faults.length > 0 ? 1 : 0);
}

main().catch((error: unknown) => {
  console.error(error);
  process.exit(1);
});
