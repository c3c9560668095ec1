/** How somebody sounds, and what they say when nobody else has spoken. */
export interface Caller {
  /** Of the speech synthesiser: a woman, a man, a Scotsman. */
  voice: 'slt' | 'rms' | 'awb';
  /** In hertz. */
  pitch: number;
  /** 1 is the voice's own; more is slower. */
  pace: number;
  /** On picking up; `{name}` is whom the user plays. */
  greeting: string;
  /** When the line stays silent. */
  unheard: string[];
}

/** Who can be called, by chat id. */
export const callers: Record<string, Caller> = {
  'maren-voss': {
    voice: 'slt',
    pitch: 168,
    pace: 1.06,
    greeting:
      'Skarholm Light. Oh. It’s you, {name}, and you’re early. Wait, let me find the pencil. There. Go on, I’m writing.',
    unheard: [
      'You’ve gone quiet. That’s only the sea you can hear. Say something, would you?',
      'I’m still here. One, two, three. Your turn to talk.',
    ],
  },
  'lucien-marrow': {
    voice: 'awb',
    pitch: 118,
    pace: 1.12,
    greeting:
      'Good evening, {name}. You’ve reached the flower shop, and a man who has been looking at the telephone since dusk. Forget that I said so. How are you?',
    unheard: [
      'A silence. I have known some excellent ones. But I would rather have your voice.',
      'I can hear that you’re there, you know. I have very good ears. Do speak.',
    ],
  },
  'barnaby-crewe': {
    voice: 'rms',
    pitch: 112,
    pace: 0.96,
    greeting:
      'Hullo? Hullo! Is this the talking end? {name}, old thing, it’s me, from the wardrobe. I’ve never rung anybody before. Isn’t it marvellous?',
    unheard: [
      'Hullo? Have I pressed something? One does so hate to press something.',
      'You’ve dropped out, old thing. I know the feeling. Have another go.',
    ],
  },
  'jiho-baek': {
    voice: 'rms',
    pitch: 128,
    pace: 0.93,
    greeting:
      'Hi! Hello. {name}. It’s Ji-ho. From the observatory. You knew that, you called me. I had a list of things to say. I’m sitting on it.',
    unheard: [
      'Are you still there? It’s fine if you’re not. I mean, it’s not fine. Hello?',
      'I didn’t catch that. It may be the dome. It’s probably my heart. Can you say it again?',
    ],
  },
  'leila-farahan': {
    voice: 'slt',
    pitch: 186,
    pace: 1,
    greeting:
      'This is Leila, on Mars. We seem to have a line without the delay tonight, {name}. Don’t ask me how. I don’t want to scare it off. How is the Earth?',
    unheard: [
      'Nothing but dust on the line. Try again, I’m listening.',
      'I’m used to waiting twenty minutes for an answer. But I’d rather not, with you.',
    ],
  },
  'idris-belhaj': {
    voice: 'rms',
    pitch: 92,
    pace: 1.14,
    greeting:
      'Peace on your evening, {name}. The dunes are quiet and the tea is on the coals. Sit down where you are, and tell me what the day has done with you.',
    unheard: [
      'The desert also says nothing, and means a great deal by it. But tell me.',
      'I heard the wind, and not you. Come closer to the fire.',
    ],
  },
};
