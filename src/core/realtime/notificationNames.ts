/** What the service tells at once, each with what comes along. */
export interface RealtimePayloads {
  connectionMeterIncreased: { score: number };
  conversationRecommendationChanged: { state: string; conversationId: string };
}

export type RealtimeNotificationName = keyof RealtimePayloads;
