import type { RefreshSessionRequest } from '../../contract/user';

/** What the app tells of somebody and their device whenever it starts. */
export const aSession = (userId: string): RefreshSessionRequest => ({
  device: {
    uniqueId: 'u',
    deviceId: 'd',
    appVersion: '1.0.0',
    osVersion: '1',
    pushToken: 'none',
    platform: 'ios',
    countryCode: 'DE',
    languageCode: 'de',
  },
  user: { userId, timezone: 'Europe/Berlin', timezoneOffset: -60 },
});
