import { apiDelete, post, get, patch, put, path } from '@/core/requests';
import type {
  LogoutRequest,
  RegisterAnswer,
  RegisterRequest,
  Capabilities,
  ConsentRequest,
  GeoLocalizationAnswer,
  InitUserRequest,
  MirroredSettings,
  RefreshSessionRequest,
  SessionAnswer,
  UpdateCapabilitiesRequest,
  UpdateSettingsRequest,
  UserStatusAnswer,
  MarketingChannelsAnswer,
  UpdateExperimentsRequest,
  UserSubscriptionsAnswer,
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
    post<RegisterAnswer>('/auth/register', {
      email,
      locale,
      experiments,
    } satisfies RegisterRequest),
};

export const UserApi = {
  init: (body: InitUserRequest) => post<SessionAnswer>('/user/init', body),

  isUserInitialized: () => get<UserStatusAnswer>('/user/status'),

  refreshSession: (body: RefreshSessionRequest) =>
    post<SessionAnswer>('/user/refreshSession', body),

  updateSettings: (settings: MirroredSettings) =>
    patch('/user/settings', { settings } satisfies UpdateSettingsRequest),

  consent: (consent: boolean) => patch('/user/consent', { consent } satisfies ConsentRequest),

  updateCapabilities: (capabilities: Capabilities) =>
    put('/user/capabilities', { capabilities } satisfies UpdateCapabilitiesRequest),

  getGeoLocalization: () => get<GeoLocalizationAnswer>('/user/geoLocalization'),
};

export const CrmApi = {
  /** No retries, so that the user learns of a failure at once. */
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
