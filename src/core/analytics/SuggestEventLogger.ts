/*
 * Collects in a SuggestQueue what the user views and does, and posts it page by page. A batch
 * leaves when a timed view opens on another page while events are queued, when the app stops being
 * active, or when flush is called. Before posting, send adds the location and the user, and drops
 * the batch if the session has changed in the meantime. The location is kept once found, and the
 * user comes from the query cache.
 */
import { AppState } from 'react-native';

import { AuthApi } from '@/core/auth/AuthApi';
import { authKeys } from '@/core/auth/authQueries';
import type { AuthMeUser } from '@/core/auth/authRecords';
import { currentSession, onSignOut } from '@/core/auth/session';
import { refreshLocation, storedLocation, type UserLocation } from '@/core/network/geoApi';
import { logFailure } from '@/core/network/logFailure';
import { queryClient } from '@/core/network/queryClient';
import { clock } from '@/platform/clock';
import { deviceFacts } from '@/platform/deviceFacts';

import { eventApi } from './eventApi';
import { SuggestQueue } from './suggestQueue';
import type { SuggestEvent } from './suggestRecords';

/**
 * The time is UTC: 2024-01-02T03:04:05.678Z becomes sess_20240102_030405_ followed by up to six
 * random characters. The milliseconds are split off and ignored.
 */
function newSessionId(): string {
  const [date = '', time = ''] = new Date(clock.now())
    .toISOString()
    .replace(/[-:]/g, '')
    .split(/[T.]/);
  return `sess_${date}_${time}_${Math.random().toString(36).slice(2, 8)}`;
}

/**
 * On the development channel events are still queued and taken; only the post is left out.
 */
const shouldPostSuggestEvent = () => deviceFacts.updateChannel !== 'development';

/** Tells the recommendations what the user looks at, one batch a page. */
export class SuggestEventLogger {
  private static instance: SuggestEventLogger | undefined;

  private readonly queue = new SuggestQueue();
  /**
   * Made once for the logger, so it stays the same through a sign-out.
   */
  private readonly sessionId = newSessionId();
  private readonly locale = deviceFacts.locales()[0]?.languageCode ?? 'en';
  private location: UserLocation | undefined;

  static getInstance(): SuggestEventLogger {
    return (this.instance ??= new SuggestEventLogger());
  }

  private constructor() {
    // By the time the app goes to the background, a batch has to leave at once.
    this.findUser().catch((error: unknown) => {
      logFailure('Failed to fetch user info for EventLogger', error);
    });
    // Covers 'inactive' as well as 'background'. A view that is still open makes the queue
    // non-empty, so it is closed and sent too.
    AppState.addEventListener('change', (state) => {
      if (state !== 'active' && !this.queue.isEmpty) this.flushQuietly();
    });
    // Otherwise events waiting here would be posted under the next user's id.
    onSignOut(() => this.queue.clear());
  }

  setCurrentViewEvent(page: string, event: Omit<SuggestEvent, 'timestamp'>): void {
    // The queue calls back in the middle of add, and flush takes the old events before its first
    // await. A wait before that take would mix the new view into the old page's batch.
    this.queue.add(page, event, () => this.flushQuietly());
  }

  async flush(): Promise<void> {
    // The events have left the queue before anything is sent, so a failure does not bring them
    // back. Pages are posted side by side, and one that fails does not stop the others.
    await Promise.all(this.queue.take().map(([page, events]) => this.send(page, events)));
  }

  /** A batch that could not be sent is lost; nobody waits for it. */
  private flushQuietly(): void {
    this.flush().catch(() => undefined);
  }

  private async send(page: string, events: SuggestEvent[]): Promise<void> {
    // Read before the first await, to be compared once the location and the user are there.
    const session = currentSession();
    // A location that was not found stays undefined, so the next batch looks again.
    this.location ??= await this.findLocation();
    const user = await this.findUser();
    if (session !== currentSession()) return; // these events are the previous user's
    if (!shouldPostSuggestEvent()) return;
    await eventApi.postEvent({
      session_id: this.sessionId,
      user_id: user.id,
      geo_country: this.location?.country,
      language: user.language_code || this.locale,
      page_name: page,
      events,
    });
  }

  /** Mostly the app knows the user already. */
  private findUser(): Promise<AuthMeUser> {
    // A cached user is returned without a request, which is why the constructor asks for it early.
    return queryClient.ensureQueryData({
      queryKey: authKeys.userInfo,
      queryFn: () => AuthApi.getAuthMe(),
    });
  }

  private async findLocation(): Promise<UserLocation | undefined> {
    try {
      return (await storedLocation()) ?? (await refreshLocation());
    } catch (error) {
      // The batch still goes out, just without a country.
      logFailure('Failed to fetch user location for EventLogger', error);
      return undefined;
    }
  }
}
