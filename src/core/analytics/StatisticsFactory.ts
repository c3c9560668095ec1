/*
 * Fans analytics calls out to the four providers and hands what the recommendations learn from to
 * SuggestEventLogger. Callers share one instance through getInstance. The providers are started
 * one after another without waiting for each other, and only setUserId lets the caller await the
 * result. initializeAll has to come before the first event, because Mixpanel drops events as long
 * as it has no client and no start to wait for.
 */
import { deviceFacts } from '@/platform/deviceFacts';
import { settings } from '@/settings';

import { brazeStatistics } from './providers/brazeStatistics';
import { googleStatistics } from './providers/googleStatistics';
import { mixpanelStatistics } from './providers/mixpanelStatistics';
import type { Properties, Provider, PurchaseLog, StatisticsProvider } from './providers/provider';
import { singularStatistics } from './providers/singularStatistics';
import type { StatisticsEventName } from './statisticsEvents';
import { SuggestEventLogger } from './SuggestEventLogger';
import type { SuggestEvent } from './suggestRecords';

export interface LogEventParams {
  event: StatisticsEventName;
  properties?: Properties;
  /** What the recommendations learn from it; without `properties` it goes to them alone. */
  suggestEvent?: { page_name: string; event: Pick<SuggestEvent, 'chats' | 'params'> };
}

/**
 * logEvent spreads these last, so a caller's easProjectId of 'mine' is overwritten.
 */
const versionProps = {
  easProjectId: settings.updatesProjectId,
  runtimeVersion: deviceFacts.runtimeVersion,
};

/** The one way to log an analytics event. Nothing here waits or fails for the caller. */
export class StatisticsFactory {
  private static instance: StatisticsFactory | undefined;

  /** Every call reaches the providers in this order. */
  private readonly providers = new Map<StatisticsProvider, Provider>(
    [googleStatistics, singularStatistics, mixpanelStatistics, brazeStatistics].map((provider) => [
      provider.name,
      provider,
    ]),
  );

  static getInstance(): StatisticsFactory {
    return (this.instance ??= new StatisticsFactory());
  }

  getProvider(name: StatisticsProvider): Provider {
    const provider = this.providers.get(name);
    // All four names of the type are registered, so this is reached only by a name from outside
    // it.
    if (!provider) throw new Error(`Statistics provider ${name} not found`);
    return provider;
  }

  initializeAll(): void {
    this.providers.forEach((provider) => void provider.init());
  }

  logEvent({ event, properties, suggestEvent }: LogEventParams): void {
    if (suggestEvent) {
      SuggestEventLogger.getInstance().setCurrentViewEvent(suggestEvent.page_name, {
        ...suggestEvent.event,
        event_type: event,
      });
      // An empty object counts as properties, so passing {} still sends the event to the providers
      // as well.
      if (!properties) return;
    }
    this.providers.forEach(
      (provider) => void provider.logEvent(event, { ...properties, ...versionProps }),
    );
  }

  reset(): void {
    this.providers.forEach((provider) => void provider.reset());
  }

  async setUserId(userId: string): Promise<void> {
    // Resolves when the slowest provider is done, which for Mixpanel can include waiting for its
    // client.
    await Promise.all([...this.providers.values()].map((provider) => provider.setUserId(userId)));
  }

  flushAll(): void {
    this.providers.forEach((provider) => void provider.flush());
  }

  logPurchase(purchase: PurchaseLog): void {
    // Singular alone acts on a purchase; for the other three this resolves without effect.
    this.providers.forEach((provider) => void provider.logPurchase(purchase));
  }
}
