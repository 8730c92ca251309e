import { get, patch, post, put } from '@/core/requests';
import type {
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
} from '@contract/user';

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
