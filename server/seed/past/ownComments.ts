/** What the account with a past has said: so many hours ago, below a chat, perhaps as a reply. */
export const ownComments: [
  hours: number,
  chatId: string,
  content: string,
  parentId: string | null,
][] = [
  [3, 'plot-seven', 'Harvest chapter is written! The rhubarb asked for one more verse.', null],
  [26, 'maren-voss', 'A spare radio battery. I won’t say why. It’s for 2:14.', 'maren-voss-1'],
  [120, 'june-okonjo', 'Burned the first tray, ate the second, gave away the third.', null],
  [700, 'malachar', 'He has moved into my spare room. I don’t have a spare room.', null],
  [2100, 'wren-ashdown', 'I took the long way home because of this. Saw a heron.', null],
];
