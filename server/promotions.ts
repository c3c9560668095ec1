/*
 * Lists the ways to earn keps and messages for nothing, and pays them out. What a user has claimed
 * is not stored here but read from the ledger, where each payment is booked under a key from
 * onceOf. That key decides how often an offer can be claimed, whether it shows as open and how
 * long a streak is. Claims come in through the grant route, answers to surveys through paySurvey,
 * and both end in grant. Ads differ: their waiting time comes from nextAdAt.
 */
import { Hono } from 'hono';

import {
  type DailyCheckInReward,
  EligibilityStatus,
  FreeKepCode,
  type Promotion,
} from '@/wallet/promotions/promotionRecords';

import { AD_REWARD, nextAdAt } from './ads';
import {
  type ApiEnv,
  forbidden,
  notFound,
  refuse,
  requireUser,
  sendItems,
  sendSuccess,
} from './answers';
import { now } from './clock';
import { credit, type Currency, isBooked } from './ledger';
import type { LocalServer } from './server';
import type { State } from './state';
import { languageOf, wordsIn } from './words';

const HOUR = 3_600_000;
const DAY = 24 * HOUR;
const DAY_SECONDS = 86_400;

/** A day's number, and when the next one starts, at a fixed distance from UTC in hours. */
function dayAt(state: State, offset: number) {
  // At 3:00 UTC with an offset of -5 it is still 22:00 of the day before, and the next day starts
  // at 5:00 UTC. The offset is added to find the day and taken off again for its start.
  const day = Math.floor((now(state) + offset * HOUR) / DAY);
  return { day, next: new Date((day + 1) * DAY - offset * HOUR).toISOString() };
}

/**
 * Fixed offsets without summer time, so the days change at 8:00 and 5:00 UTC all year.
 */
const PACIFIC = -8;
const EASTERN = -5;
/**
 * Keps for each day of a streak, 100 in all. Its length also sets after how many days the streak
 * starts over.
 */
const STREAK = [5, 5, 10, 10, 15, 15, 40];

interface Offer {
  id: string;
  code: string;
  name: string;
  description: string;
  currency: Currency;
  amount: number;
  expire_in_seconds: number;
  group_label?: string;
}

/**
 * The id goes into the booking key, so changing it would open the offer again to those who have
 * claimed it. The code decides how the offer behaves; one that is not in FreeKepCode makes it a
 * survey.
 */
const OFFERS: Offer[] = [
  {
    id: 'streak',
    code: FreeKepCode.DAILY_CHECK_IN,
    name: 'Seven days',
    description: 'A reward for each day in a row.',
    currency: 'kep',
    amount: 0, // depends on the day
    expire_in_seconds: 7 * DAY_SECONDS,
    group_label: 'This month',
  },
  {
    id: 'daily-messages',
    code: FreeKepCode.DAILY_CHECK_IN_FLAT,
    name: 'Daily check-in',
    description: 'Free messages every day.',
    currency: 'message',
    amount: 5,
    expire_in_seconds: DAY_SECONDS,
  },
  {
    id: 'ad',
    code: FreeKepCode.AD_REWARED,
    name: 'Watch an ad',
    description: 'Half a minute for a few more lines.',
    currency: AD_REWARD.currency,
    amount: AD_REWARD.amount,
    expire_in_seconds: AD_REWARD.lastsSeconds,
  },
  {
    id: 'community',
    code: FreeKepCode.DISCORD,
    name: 'Join our community',
    description: 'Meet the people behind the characters.',
    currency: 'message',
    amount: 20,
    expire_in_seconds: 7 * DAY_SECONDS,
  },
  {
    id: 'first-impressions',
    code: 'first_impressions',
    name: 'Tell us how it is',
    description: 'Three questions, one minute.',
    currency: 'kep',
    amount: 100,
    expire_in_seconds: 7 * DAY_SECONDS,
  },
  {
    id: 'invite',
    code: FreeKepCode.FRIEND_INVITE,
    name: 'Invite your friend',
    description: 'Both of you get keps when your friend signs up.',
    currency: 'kep',
    amount: 200,
    expire_in_seconds: 30 * DAY_SECONDS,
  },
];

/** Names one claim of an offer: whoever claims a daily one is paid once a day. */
function onceOf(state: State, { id, code }: Offer, daysAgo = 0): string {
  // The day's number is part of the key, so a new day makes a new key. With daysAgo the streak can
  // ask about earlier days; the other codes ignore it.
  if (code === FreeKepCode.DAILY_CHECK_IN) return `${id} ${dayAt(state, EASTERN).day - daysAgo}`;
  if (code === FreeKepCode.DAILY_CHECK_IN_FLAT) return `${id} ${dayAt(state, PACIFIC).day}`;
  return id;
}

/**
 * Works out the streak from the bookings alone, with no counter to keep in step. After nine days
 * in a row, 9 % 7 = 2: today is the third entry, worth 10 keps, and the two before it show as
 * granted.
 */
function streakOf(state: State, userId: string, offer: Offer): DailyCheckInReward[] {
  const isGranted = (daysAgo: number) => isBooked(state, userId, onceOf(state, offer, daysAgo));
  let before = 0;
  // Starts from yesterday and stops at the first day without a claim, so one missed day sets the
  // streak back to the start. Today is left out, or claiming would move today's entry on to the
  // next.
  while (isGranted(before + 1)) before++;
  const today = before % STREAK.length;
  const { day } = wordsIn(languageOf(state, userId));
  return STREAK.map((point_amount, index) => ({
    label: day(index + 1),
    point_amount,
    today: index === today,
    is_granted: index < today || (index === today && isGranted(0)),
  }));
}

/**
 * The streak's own amount of 0 is never paid: today's index always lies within STREAK, so an entry
 * is found.
 */
function amountOf(state: State, userId: string, offer: Offer): number {
  if (offer.code !== FreeKepCode.DAILY_CHECK_IN) return offer.amount;
  return streakOf(state, userId, offer).find(({ today }) => today)?.point_amount ?? 0;
}

function renewalOf(state: State, userId: string, code: string): string | undefined {
  if (code === FreeKepCode.DAILY_CHECK_IN) return dayAt(state, EASTERN).next;
  if (code === FreeKepCode.DAILY_CHECK_IN_FLAT) return dayAt(state, PACIFIC).next;
  // For the other codes 0 stands for no waiting time, which the next line turns into undefined, as
  // it does with a time that has passed.
  const nextAd = code === FreeKepCode.AD_REWARED ? nextAdAt(state, userId) : 0;
  return nextAd > now(state) ? new Date(nextAd).toISOString() : undefined;
}

function isOpen(state: State, userId: string, offer: Offer): boolean {
  if (offer.code === FreeKepCode.AD_REWARED) return nextAdAt(state, userId) <= now(state);
  return !isBooked(state, userId, onceOf(state, offer));
}

const isSurvey = ({ code }: Offer) => !Object.values<string>(FreeKepCode).includes(code);

/**
 * The amount has to follow the spread, or the streak would show its 0. A condition that is false
 * spreads nothing, so the extra fields are absent for other offers. The end of a survey moves
 * along, 30 days from each request.
 */
function shown(state: State, userId: string, offer: Offer, origin: string): Promotion {
  const { currency, ...rest } = offer;
  return {
    ...rest,
    amount: amountOf(state, userId, offer),
    currency_code: currency,
    eligibility_status: isOpen(state, userId, offer)
      ? EligibilityStatus.ELIGIBLE
      : EligibilityStatus.ALREADY_PARTICIPATED,
    next_renewal_at: renewalOf(state, userId, offer.code),
    ...(isSurvey(offer) && {
      end_at: new Date(now(state) + 30 * DAY).toISOString(),
      survey_url: `${origin}/site/survey`,
    }),
    ...(offer.code === FreeKepCode.DAILY_CHECK_IN && {
      daily_check_in_reward_details: streakOf(state, userId, offer),
    }),
  };
}

/** Says whether the offer was open; its reward is then paid. */
function grant(state: State, userId: string, offer: Offer): boolean {
  // The amount can be worked out before the booking because it depends on earlier days alone. The
  // key in once ties the payment to this claim; streak keps lapse seven days after it.
  return credit(state, userId, {
    currency: offer.currency,
    name: offer.name,
    amount: amountOf(state, userId, offer),
    expired_at: new Date(now(state) + offer.expire_in_seconds * 1000).toISOString(),
    once: onceOf(state, offer),
  });
}

/** For an answered survey. */
export function paySurvey(state: State, userId: string, promotionId: string): boolean {
  const offer = OFFERS.find(({ id }) => id === promotionId);
  // False for an unknown id, for an offer that is no survey and for one already paid. The check of
  // the kind keeps an answered survey from paying out, say, the invitation.
  return offer !== undefined && isSurvey(offer) && grant(state, userId, offer);
}

/** Paid for what the app only reports. The others are paid where they are earned. */
const CLAIMED: string[] = [
  FreeKepCode.DAILY_CHECK_IN,
  FreeKepCode.DAILY_CHECK_IN_FLAT,
  FreeKepCode.DISCORD,
];

/** Ways to get keps and messages for nothing. */
export function promotionRoutes({ state }: LocalServer) {
  return new Hono<ApiEnv>()
    .get('/v1/promotions', (c) => {
      const user = requireUser(c);
      const code = c.req.query('code');
      // Without a code all offers are listed; with an unknown one the list is empty, not an error.
      const offers = OFFERS.filter((offer) => code === undefined || offer.code === code);
      // The survey's address is built on the host that the request came to.
      const { origin } = new URL(c.req.url);
      return sendItems(
        c,
        offers.map((offer) => shown(state, user.id, offer, origin)),
      );
    })
    .post('/promotions/:id/grant', (c) => {
      const user = requireUser(c);
      const offer = OFFERS.find(({ id }) => id === c.req.param('id'));
      if (!offer) notFound('promotion');
      // Ads, surveys and invitations exist but cannot be claimed here, so they get a different
      // answer from an unknown id.
      if (!CLAIMED.includes(offer.code)) forbidden();
      // Pays and checks in one step: a second claim under the same key gets the 409, while a daily
      // offer has a new key the next day.
      if (!grant(state, user.id, offer)) {
        refuse(409, 'ALREADY_PARTICIPATED', 'This offer was claimed already.');
      }
      return sendSuccess(c);
    });
}
