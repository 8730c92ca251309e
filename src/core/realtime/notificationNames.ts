/** What the service tells at once, each with what comes along. */
export type RealtimePayloads = {
  connectionMeterIncreased: { score: number };
  conversationRecommendationChanged: { state: string; conversationId: string };
};

export type RealtimeNotificationName = keyof RealtimePayloads;
