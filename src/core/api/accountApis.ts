import { apiDelete, post, get, patch, put, path } from '@/core/requests';
import type {
  LogoutRequest,
  RegisterReply,
  RegisterRequest,
  Capabilities,
  ConsentRequest,
  GeoLocalizationReply,
  InitUserRequest,
  MirroredSettings,
  RefreshSessionRequest,
  SessionReply,
  UpdateCapabilitiesRequest,
  UpdateSettingsRequest,
  UserStatusReply,
  MarketingChannelsReply,
  UpdateExperimentsRequest,
  UserSubscriptionsReply,
} from '@contract/user';

export const AuthApi = {
  /** The service answers 202, so a success has no data. */
  deleteAccount: () => apiDelete('/authV2/account'),

  logout: (deviceToken: string) =>
    post('/auth/account/logout', { deviceToken } satisfies LogoutRequest),

  register: (
    email: RegisterRequest['email'],
    locale: RegisterRequest['locale'],
    experiments: RegisterRequest['experiments'],
  ) =>
    post<RegisterReply>('/auth/register', {
      email,
      locale,
      experiments,
    } satisfies RegisterRequest),
};

export const UserApi = {
  init: (body: InitUserRequest) => post<SessionReply>('/user/init', body),

  isUserInitialized: () => get<UserStatusReply>('/user/status'),

  refreshSession: (body: RefreshSessionRequest) => post<SessionReply>('/user/refreshSession', body),

  updateSettings: (settings: MirroredSettings) =>
    patch('/user/settings', { settings } satisfies UpdateSettingsRequest),

  consent: (consent: boolean) => patch('/user/consent', { consent } satisfies ConsentRequest),

  updateCapabilities: (capabilities: Capabilities) =>
    put('/user/capabilities', { capabilities } satisfies UpdateCapabilitiesRequest),

  getGeoLocalization: () => get<GeoLocalizationReply>('/user/geoLocalization'),
};

export const CrmApi = {
  /** No retries, so that the user learns of a failure at once. */
  userSubscriptions: () =>
    get<UserSubscriptionsReply>('/crm/userSubscriptions', undefined, { retries: 0 }),

  marketingChannelsMapping: () => get<MarketingChannelsReply>('/crm/marketingChannelsMapping'),

  subscribeToMessageType: (type: string) =>
    put(path('/crm/userSubscriptions/{type}/subscribe', { type })),

  unsubscribeFromMessageType: (type: string) =>
    apiDelete(path('/crm/userSubscriptions/{type}/unsubscribe', { type })),

  /** Not repeated when it fails: the next change of the experiments sends them all again. */
  updateExperiments: (experiments: Record<string, string>): void => {
    void put('/crm/experiments', { experiments } satisfies UpdateExperimentsRequest);
  },
};
