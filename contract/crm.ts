/** The ids of the message types that the user is subscribed to. */
export type UserSubscriptionsAnswer = string[];

/** One pair of id and name a message type. */
export type MarketingChannelsAnswer = [id: string, name: string][];

export interface UpdateExperimentsRequest {
  /** From the flag of each experiment whose feature is on to its variant. */
  experiments: Record<string, string>;
}
