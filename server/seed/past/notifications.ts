/*
 * Supplies the notifications of an account with a past, in two lists: what other users did, and
 * what the app itself announced. Both give ages in hours and not dates, so the entries keep their
 * distance from whatever moment they are counted back from. The deeds run from newest to oldest,
 * from 0.4 hours (24 minutes) to 2300 hours (almost 96 days).
 */
import type { Deed } from '../../notificationStore';

/**
 * The place in the tuple gives each value its meaning, so a text can't be given without filling
 * the `chatId` place before it. How much is filled depends on the deed: a follow stops after `by`,
 * likes, favourites and followed content add a chat, and comments and replies add the text as
 * well. Favourites and comments here concern only `plot-seven` and `elias-thorn`, the account's
 * published chats, while likes and replies also reach chats it merely commented on.
 */
type Entry = [hours: number, deed: Deed, by: string, chatId?: string, text?: string];

/** What others did around the account with a past, so many hours ago. */
export const pastDeeds: Entry[] = [
  [
    0.4,
    'comment_reply',
    'nadia.quill',
    'plot-seven',
    'I’d like to hear the rhubarb’s second verse.',
  ],
  [1.5, 'comment_like', 'bea_writes', 'maren-voss'],
  [5, 'chat_favorite', 'mossgarden', 'plot-seven'],
  [20, 'following_content', 'velvethour', 'lucien-marrow'],
  [27, 'comment', 'sunday.soup', 'plot-seven', 'Efe whispered at me and now I whisper too.'],
  [49, 'comment_like', 'zola', 'june-okonjo'],
  [52, 'comment_like', 'old.sock', 'june-okonjo'],
  [74, 'chat_favorite', 'papercomet', 'elias-thorn'],
  [
    118,
    'comment_reply',
    'lemon.curd',
    'june-okonjo',
    'The second tray is always for the cook. That’s the law.',
  ],
  [190, 'chat_favorite', 'gildedthorn', 'plot-seven'],
  [260, 'comment', 'halfpastnine', 'elias-thorn', 'Stayed up for him. Would again.'],
  [400, 'chat_favorite', 'lanternpress', 'elias-thorn'],
  [500, 'following_content', 'mossgarden', 'wren-ashdown'],
  [690, 'comment_reply', 'notaraccoon', 'malachar', 'Everyone has a spare room once he’s in it.'],
  [695, 'comment_like', 'kiki.ray', 'malachar'],
  [820, 'chat_favorite', 'justreading', 'plot-seven'],
  [958, 'follow', 'papercomet'],
  [959, 'follow', 'northbound'],
  [960, 'follow', 'mossgarden'],
  [1100, 'chat_favorite', 'littleteapot', 'elias-thorn'],
  [1300, 'comment', 'thewrongtrain', 'plot-seven', 'Sat down for five minutes. It’s dark now.'],
  [2080, 'comment_like', 'nadia.quill', 'wren-ashdown'],
  [
    2090,
    'comment_reply',
    'aoife.ryan',
    'wren-ashdown',
    'Herons are how you know it’s the right way home.',
  ],
  [2300, 'chat_favorite', 'oldharbour', 'plot-seven'],
];

/** What the makers of the app had to say. */
export const pastOffers = [
  {
    hours: 44,
    title: 'Friday brings new people',
    message: 'New characters have moved in. One of them brought a goat.',
    link: '/site/notice',
  },
  {
    hours: 600,
    message: 'Bonus keps are waiting for you. This is how you pick them up.',
    link: '/site/en/faq',
  },
];
