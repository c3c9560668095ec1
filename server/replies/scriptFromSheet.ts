import type { Chat } from '@/chat/chatRecords';

import { firstName } from './names';
import { INTENTS, type Script } from './replyRecords';

const nothing = Object.fromEntries(INTENTS.map((intent) => [intent, []])) as unknown;

/** How a story goes for which nobody has written one. */
export function scriptFromSheet({ name, characters = [], world_info }: Chat): Script {
  const who = firstName(characters[0]?.name ?? name);
  const world = world_info?.description.trim();
  return {
    openings: [],
    place: world
      ? `*${who} looks around, as if to check that it’s all still there.* "${world.replaceAll('"', '’')}"`
      : `*${who} looks around, as if seeing it for the first time.* "It doesn’t have a name. I call it here. It’s been nicer since you came."`,
    about: [],
    lines: nothing as Script['lines'],
    events: [
      `*Somewhere close by a clock strikes, and ${who} looks up as if it had said a name.* "There’s something I ought to show you."`,
      `*There’s a knock. Nobody was expected. ${who} looks at the door, and then at you.* "Did you tell anyone that you’d be here?"`,
      `*${who} puts a small folded piece of paper into your hand, and closes your fingers over it.* "Not yet. You’ll know when."`,
      `*The lights go out, all at once. In the dark you can hear ${who} breathing, quite calmly.* "Don’t move. I know where the candles are. I think I know where the candles are."`,
      `*The paper in your hand has begun to feel warm. There’s one line on it, in a writing that you know. It’s your own. ${who} isn’t surprised at all.* "What does it say? No. Don’t tell me. Do it."`,
    ],
  };
}
