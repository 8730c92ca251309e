import { renderHook } from '@testing-library/react-native';

import { attributionService } from '@/services/attribution';
import { recordedCalls } from '@/services/recording';
import { changeProfile, DataProviders } from '@tests/DataProviders';

import { getAdId, getAdvertisingId, logEvent, useTrackPairing } from './attribution';

jest.mock('@/lib/config', () => ({
  ...jest.requireActual<object>('@/lib/config'),
  buildSettings: {
    ADJUST_ONBOARDING_EVENT: 'onboarding',
    ADJUST_SIGNUP_EVENT: 'signup',
    ADJUST_PAIRING_EVENT: 'pairing',
  },
}));

test('sends only a few events to the attribution service', () => {
  ['login_completed', 'signup_completed', 'onboarding_completed'].forEach(logEvent);
  const sent = recordedCalls('attribution').map(({ inputs }) => inputs);
  expect(sent).toEqual([['signup'], ['onboarding']]);
});

test('reports a new partner once, but not a partner from before the sign-in', () => {
  const sendEvent = jest.spyOn(attributionService, 'sendEvent');
  const { unmount } = renderHook(useTrackPairing, { wrapper: DataProviders });
  changeProfile({ userId: 'ann', pairingCompleted: true });
  expect(sendEvent).not.toHaveBeenCalled();

  changeProfile({ userId: 'ben', pairingCompleted: false });
  changeProfile({ pairingCompleted: true });
  changeProfile({ pairingCompleted: true, partnerName: 'Ann' });
  unmount();
  renderHook(useTrackPairing, { wrapper: DataProviders });
  changeProfile({ partnerName: 'Anna' });
  expect(sendEvent.mock.calls).toEqual([['pairing']]);
});

test('returns empty device ids if the service doesn’t answer', async () => {
  const never = new Promise<never>(() => undefined);
  jest.spyOn(attributionService, 'getDeviceId').mockReturnValue(never);
  jest.spyOn(attributionService, 'getIdfa').mockReturnValue(never);
  jest.useFakeTimers();
  const ids = Promise.all([getAdId(), getAdvertisingId()]);
  await jest.advanceTimersByTimeAsync(3500);
  expect(await ids).toEqual(['', { idfa: '', androidId: '' }]);
  jest.useRealTimers();
});
