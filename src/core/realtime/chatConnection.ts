/** What the service tells at once, each with what comes along. */
export interface RealtimePayloads {
  connectionMeterIncreased: { score: number };
  conversationRecommendationChanged: { state: string; conversationId: string };
}

export type RealtimeNotificationName = keyof RealtimePayloads;

export interface ChatEvent {
  type: string;
  /** What an event of the app's own service brings. */
  payload?: unknown;
  total_unread_count?: number;
  message?: { type?: string; text?: string };
}

/** The chat client, as far as others than the chat look at it. */
export interface ChatConnection {
  user?: { total_unread_count?: unknown };
  on(listener: (event: ChatEvent) => void): { unsubscribe(): void };
}
