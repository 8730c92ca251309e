import { apiDelete, get, path, put } from '@/core/requests';
import type {
  MarketingChannelsAnswer,
  UpdateExperimentsRequest,
  UserSubscriptionsAnswer,
} from '@contract/user';

export const CrmApi = {
  /** One try only, so that the user learns of a failure at once. */
  userSubscriptions: () =>
    get<UserSubscriptionsAnswer>('/crm/userSubscriptions', undefined, { retries: 0 }),

  marketingChannelsMapping: () => get<MarketingChannelsAnswer>('/crm/marketingChannelsMapping'),

  subscribeToMessageType: (type: string) =>
    put(path('/crm/userSubscriptions/{type}/subscribe', { type })),

  unsubscribeFromMessageType: (type: string) =>
    apiDelete(path('/crm/userSubscriptions/{type}/unsubscribe', { type })),

  /** Not repeated when it fails: the next change of the experiments sends them all again. */
  updateExperiments: (experiments: Record<string, string>): void => {
    void put('/crm/experiments', { experiments } satisfies UpdateExperimentsRequest);
  },
};
