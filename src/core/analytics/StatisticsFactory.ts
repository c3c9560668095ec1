import type { StatisticsEventName } from './statisticsEvents';

/** What the recommendations learn from an event about chats. */
export interface SuggestEvent {
  page_name: string;
  event: {
    chats: { chat_id: string; tags: string[]; position: number; duration_ms?: number }[];
    params?: Record<string, unknown>;
  };
}

export interface LogEventParams {
  event: StatisticsEventName;
  properties?: Record<string, unknown>;
  suggestEvent?: SuggestEvent;
}

/** The one way to log an analytics event. */
export class StatisticsFactory {
  private static instance: StatisticsFactory | undefined;

  static getInstance(): StatisticsFactory {
    return (this.instance ??= new StatisticsFactory());
  }

  logEvent(_params: LogEventParams): void {
    // The providers come with the signed-in app.
  }
}
