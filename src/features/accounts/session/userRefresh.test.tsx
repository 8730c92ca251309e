import { act, render, renderHook, waitFor } from '@testing-library/react-native';

import { useApi, useApiMutate, useGetFromApiCache } from '@/core/cache';
import { setHeaderGenerator } from '@/core/requests';
import { getItem, getSetting, ItemKeys, setItem } from '@/core/settings';
import { ProfileActions, store } from '@/core/store';
import { moveTo } from '@tests/appState';
import { changeProfile, DataProviders, storeSettings } from '@tests/DataProviders';
import { rememberSignIn, restService } from '@tests/restService';

import { identityToken, member } from '../../../../server/testing/visitor';
import { useFollowCouple, UserInitializer, useUserRefresh } from '.';

jest.mock('@/core/logging');

const { service, signIn } = restService();
const profile = () => store.getState().profile;

async function lastUser(userId: string) {
  rememberSignIn(userId);
  const user = await signIn(userId);
  store.dispatch({ type: ProfileActions.REPLACE_PROFILE, payload: await user.profile() });
  return user;
}

const start = () => render(<UserInitializer>{null}</UserInitializer>, { wrapper: DataProviders });
const comeBack = () => {
  renderHook(useUserRefresh, { wrapper: DataProviders });
  moveTo('background', 'active');
};

test.each([
  ['opens the app', start],
  ['comes back to the app', comeBack],
])('a user who %s sees that the partner has ended the pairing', async (_, enter) => {
  const ann = await lastUser('ann');
  const ben = await member(service(), 'ben', 'Ben');
  await ann.call('POST', '/pairing', { pairingCode: ben.pairingCode });
  store.dispatch({ type: ProfileActions.REPLACE_PROFILE, payload: await ann.profile() });
  expect(profile()).toMatchObject({ pairingCompleted: true, partnerName: 'Ben' });

  await ben.call('DELETE', '/pairing', { reason: 'unknown' });
  enter();
  await waitFor(() => expect(profile().pairingCompleted).toBe(false));
  expect(profile().partnerName).toBeUndefined();
  expect(profile().partnerUserId).toBeFalsy();
});

test('refetches the visible data when the partner changes, and forgets the former one’s answers', async () => {
  changeProfile({ userId: 'ann', partnerUserId: undefined });
  const fetcher = jest.fn(async () => profile().partnerUserId ?? 'nobody');
  const useScreen = () => {
    useFollowCouple();
    const seen = useApi('/today', fetcher).data;
    return { seen, change: useApiMutate(), cached: useGetFromApiCache() };
  };
  const { result } = renderHook(useScreen, { wrapper: DataProviders });
  await waitFor(() => expect(result.current.seen).toBe('nobody'));
  await act(() => result.current.change('/answers', 'Own', false));
  changeProfile({ partnerUserId: 'ben' });
  await waitFor(() => expect(result.current.seen).toBe('ben'));
  expect(result.current.cached('/answers')).toBe('Own');

  changeProfile({ partnerUserId: 'tom' });
  expect(result.current.seen).toBeUndefined();
  expect(result.current.cached('/answers')).toBeUndefined();
  await waitFor(() => expect(result.current.seen).toBe('tom'));
});

test('adds the current time zone to a profile without a first one', async () => {
  const ann = await lastUser('ann');
  service().state.people[ann.userId]!.profile.firstTimeZoneInMinutes = 0;
  comeBack();
  const firstTimeZoneInMinutes = new Date().getTimezoneOffset();
  await waitFor(() => expect(profile()).toMatchObject({ firstTimeZoneInMinutes }));
});

describe('after an incomplete sign-in of another user, the next start', () => {
  beforeEach(async () => {
    storeSettings({ onboardingFinished: true });
    await lastUser('ann');
    setItem(ItemKeys.pairingDraft, { code: 'of Ann' });
  });

  test('deletes the former user’s data', async () => {
    await member(service(), 'eve', 'Eve');
    rememberSignIn('eve');
    await setHeaderGenerator(async () => identityToken('eve'));
    start();
    await waitFor(() => expect(profile().name).toBe('Eve'));
    expect(getItem(ItemKeys.pairingDraft)).toBeNull();
    expect(getSetting('onboardingFinished')).toBe(true);
  });

  test('begins the onboarding if the user is new', async () => {
    rememberSignIn('new');
    await setHeaderGenerator(async () => identityToken('new'));
    start();
    await waitFor(() => expect(getSetting('onboardingFinished')).toBe(false));
  });
});
