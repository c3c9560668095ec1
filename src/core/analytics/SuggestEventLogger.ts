import { AppState } from 'react-native';

import { AuthApi } from '@/core/auth/AuthApi';
import type { AuthMeUser } from '@/core/auth/authRecords';
import { currentSession, onSignOut } from '@/core/auth/session';
import { refreshLocation, storedLocation, type UserLocation } from '@/core/network/geoApi';
import { logFailure } from '@/core/network/logFailure';
import { clock } from '@/platform/clock';
import { deviceFacts } from '@/platform/deviceFacts';

import { eventApi } from './eventApi';
import { SuggestQueue } from './suggestQueue';
import type { SuggestEvent } from './suggestRecords';

function newSessionId(): string {
  const [date = '', time = ''] = new Date(clock.now())
    .toISOString()
    .replace(/[-:]/g, '')
    .split(/[T.]/);
  return `sess_${date}_${time}_${Math.random().toString(36).slice(2, 8)}`;
}

const shouldPostSuggestEvent = () => deviceFacts.updateChannel !== 'development';

/** Tells the recommendations what the user looks at, one batch a page. */
export class SuggestEventLogger {
  private static instance: SuggestEventLogger | undefined;

  private readonly queue = new SuggestQueue();
  private readonly sessionId = newSessionId();
  private readonly locale = deviceFacts.locales()[0]?.languageCode ?? 'en';
  private user: AuthMeUser | undefined;
  private location: UserLocation | undefined;

  static getInstance(): SuggestEventLogger {
    return (this.instance ??= new SuggestEventLogger());
  }

  private constructor() {
    AppState.addEventListener('change', (state) => {
      if (state !== 'active' && !this.queue.isEmpty) this.flushQuietly();
    });
    onSignOut(() => {
      this.user = undefined;
      this.queue.clear();
    });
  }

  setCurrentViewEvent(page: string, event: Omit<SuggestEvent, 'timestamp'>): void {
    this.queue.add(page, event, () => this.flushQuietly());
  }

  async flush(): Promise<void> {
    await Promise.all(this.queue.take().map(([page, events]) => this.send(page, events)));
  }

  /** A batch that could not be sent is lost; nobody waits for it. */
  private flushQuietly(): void {
    this.flush().catch(() => undefined);
  }

  private async send(page: string, events: SuggestEvent[]): Promise<void> {
    const session = currentSession();
    this.location ??= await this.findLocation();
    const user = this.user ?? (await AuthApi.getAuthMe());
    if (session !== currentSession()) return; // these events are the previous user's
    this.user = user;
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

  private async findLocation(): Promise<UserLocation | undefined> {
    try {
      return (await storedLocation()) ?? (await refreshLocation());
    } catch (error) {
      logFailure('Failed to fetch user location for EventLogger', error);
      return undefined;
    }
  }
}
