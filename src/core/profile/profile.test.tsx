import { act, renderHook, waitFor } from '@testing-library/react-native';

import { ProfileApi } from '@/core/api';
import { useApi, useApiMutate, useGetFromApiCache } from '@/core/cache';
import { logError } from '@/core/logging';
import { getItem, ItemKeys, setItem, useSettings } from '@/core/settings';
import { FORGET_USER, QuestionsDraftsActionType, store } from '@/core/store';
import { recordedCalls } from '@/services/recording';
import type { ProfileRecord } from '@contract/profile';
import { aPhoto, aProfile } from '@tests/builders/profile';
import { changeProfile, DataProviders } from '@tests/DataProviders';
import { reportNetwork } from '@tests/network';
import { restService } from '@tests/restService';

import {
  answerOnboarding,
  fetchProfile,
  isUsableName,
  useAwaitPartnerName,
  useCurrentPairing,
  useForgetOtherUser,
  useProfile,
  useProfileRefresh,
  useUnsentAnswers,
} from '.';
import { toProfileCheckList } from './profileCheckList';

jest.mock('@/core/identity', () => ({
  hasAccount: () => true,
  getIsEmailUser: () => true,
}));
jest.mock('@/core/logging', () => ({
  ...jest.requireActual('@/core/logging'),
  logError: jest.fn(),
}));

const { service, signIn } = restService();

const render = <T,>(hook: () => T) => renderHook(hook, { wrapper: DataProviders }).result;

const stored = () => store.getState().profile;
const refuse = (method: string, path: string) =>
  service().faults.inject({ method, path, status: 400 });

beforeEach(() => {
  service().faults.clear();
  changeProfile({ userId: '' });
});

test('adds the data of the user’s account to the profile, and keeps the profile if a refresh fails', async () => {
  const { pairingCode } = await signIn('ann');
  const profile = render(useProfile);
  await act(() => profile.current.refreshProfile());
  expect(profile.current.profile).toMatchObject({
    userId: 'ann',
    pairingCode,
    hasAccount: true,
    isSsoUser: false,
  });

  refuse('GET', '/profile');
  await act(() => profile.current.refreshProfile());
  expect(profile.current.profile.userId).toBe('ann');
});

test('sends each answer at once, and reverts refused ones', async () => {
  const ann = await signIn('ann');
  const profile = render(useProfile);
  await act(() => profile.current.updateGender('Other'));
  await act(() => profile.current.updateLiveTogether(false));
  expect((await ann.profile()).userInfo).toMatchObject(stored().userInfo!);

  refuse('PUT', '/profile/aboutYou/gender');
  await act(() => profile.current.updateGender('Male'));
  expect(stored().userInfo?.aboutYou?.gender).toBe('Other');
  expect(logError).toHaveBeenLastCalledWith(
    expect.stringContaining('400'),
    'Error setting userInfo.aboutYou.gender',
  );
});

test('if one of two pending answers is refused, the other one stays', async () => {
  await signIn('ann');
  const profile = render(useProfile);
  await act(() => profile.current.setUserInfo({ aboutYou: { gender: 'Other', birthDate: 5 } }));
  refuse('PUT', '/profile/aboutYou/gender');
  await act(() =>
    Promise.all([profile.current.updateGender('Male'), profile.current.updateBirthDate(7)]),
  );
  expect(stored().userInfo?.aboutYou).toEqual({ gender: 'Other', birthDate: 7 });
});

test('a profile that was requested before a change doesn’t overwrite the change', async () => {
  const ann = await signIn('ann');
  const profile = render(useProfile);
  await act(() => profile.current.refreshProfile());
  const before = await ann.profile();
  let arrive = () => {};
  jest
    .spyOn(ProfileApi, 'get')
    .mockReturnValueOnce(new Promise(resolve => (arrive = () => resolve({ data: before }))));
  const reading = profile.current.refreshProfile();
  await act(() => profile.current.confirmProfileChecklist());
  await act(async () => {
    arrive();
    await reading;
  });
  expect(profile.current.profileCheckList.isConfirmed).toBe(true);
});

test('doesn’t store a profile that arrives after the sign-out', async () => {
  await signIn('ann');
  const profile = render(useProfile);
  await act(() => profile.current.refreshProfile());
  await act(async () => {
    const refreshing = profile.current.refreshProfile();
    store.dispatch({ type: FORGET_USER });
    await refreshing;
  });
  expect(stored().userId).toBe('');
});

describe('if a photo can’t be deleted', () => {
  const [old, newer] = ['old', 'newer'].map(url => aPhoto({ url }));

  test.each([
    ['puts the photo back', {}, old],
    ['leaves a newer photo alone', { userImg: newer }, newer],
    ['gives the next user nothing', { userId: 'eve' }, undefined],
  ])('it %s', async (_, meanwhile, expected) => {
    await signIn('ann');
    const profile = render(useProfile);
    changeProfile({ userImg: old });
    refuse('DELETE', '/profile/image');
    await act(async () => {
      const deletion = profile.current.deleteProfilePhoto();
      expect(stored().userImg).toBeUndefined();
      changeProfile(meanwhile);
      expect(await deletion).toBe(false);
    });
    expect(stored().userImg).toEqual(expected);
  });
});

describe('an answer of the onboarding', () => {
  const topics = [{ id: 'fun', name: 'Fun', trackingName: 'is_fun' }];
  const isKept = () => getItem(ItemKeys.unsentAnswers);

  test('is kept without a network, and sent when the network is back', async () => {
    const ann = await signIn('ann');
    const profile = render(useProfile);
    service().faults.inject({ method: 'PATCH', path: '/profile', cut: true, times: 3 });
    await act(() => answerOnboarding({ topics }));
    await act(() => profile.current.refreshProfile());
    expect([stored().topics, isKept()]).toEqual([topics, { topics }]);

    service().faults.clear();
    const { unmount } = renderHook(useUnsentAnswers, { wrapper: DataProviders });
    act(() => reportNetwork(false));
    act(() => reportNetwork(true));
    await waitFor(async () => expect((await ann.profile()).topics).toEqual(topics));
    await waitFor(() => expect(isKept()).toEqual({}));
    unmount();
  });

  test('doesn’t wait for others that can’t be sent yet', async () => {
    await signIn('ann');
    service().faults.inject({ method: 'PATCH', path: '/profile', status: 500, times: 3 });
    await act(() => answerOnboarding({ topics, consent: true }));
    expect(isKept()).toEqual({ topics });
  });

  test('is reverted if the service refuses it', async () => {
    await signIn('ann');
    const { result } = renderHook(useProfile, { wrapper: DataProviders });
    await act(() => result.current.refreshProfile());
    const before = stored().topics;
    refuse('PATCH', '/profile');
    await act(() => answerOnboarding({ topics: [] }));
    expect([stored().topics, isKept()]).toEqual([before, {}]);
  });
});

test.each([
  ['Al', true],
  ['李 ', true],
  ['A', false],
  ['   ', false],
  ['\u200B\u200B\u3164', false],
])('%j can be a name: %s', (name, expected) => expect(isUsableName(name)).toBe(expected));

test('changes the language only after the service has accepted it', async () => {
  await signIn('ann');
  const profile = render(useProfile);
  refuse('PUT', '/profile/locale');
  changeProfile({ locale: { languageTag: 'en-US' } });
  await act(async () => expect(await profile.current.updateLocale('de-DE')).toBe(false));
  expect(stored().locale?.languageTag).toBe('en-US');
  service().faults.clear();
  await act(async () => expect(await profile.current.updateLocale('de-DE')).toBe(true));
  expect(stored().locale?.languageTag).toBe('de-DE');
});

test('drops a reply that arrives after the reply to a later request', async () => {
  const ann = await signIn('ann');
  const before = await ann.profile();
  await ann.call('PATCH', '/profile', { name: 'Anna' });
  let answer = (_: { data: typeof before }) => {};
  const late = fetchProfile(() => new Promise(resolve => (answer = resolve)));
  await act(() => fetchProfile());
  answer({ data: before });
  await late;
  expect(stored().name).toBe('Anna');
});

test('a failed refresh keeps the cached profile', async () => {
  await signIn('ann');
  const result = render(() => ({
    profile: useProfileRefresh(),
    cached: useGetFromApiCache(),
    mutate: useApiMutate(),
  }));
  await act(async () => void (await result.current.mutate('/profile')));
  expect(result.current.cached('/profile')).toMatchObject({ userId: 'ann' });
  refuse('GET', '/profile');
  await act(async () => void (await result.current.mutate('/profile')));
  expect(result.current.cached('/profile')).toMatchObject({ userId: 'ann' });
});

test('shows the name that the partner gives only after the pairing', async () => {
  const paired = aProfile({ pairingCompleted: true, partnerName: undefined });
  changeProfile(paired);
  const get = jest.spyOn(ProfileApi, 'get').mockClear().mockResolvedValue({ data: paired });
  jest.useFakeTimers();
  render(useAwaitPartnerName);
  const HOUR = 3_600_000;
  await act(() => jest.advanceTimersByTimeAsync(HOUR));
  const requests = get.mock.calls.length;
  expect(requests).toBeLessThan(20);
  get.mockResolvedValue({ data: { ...paired, partnerName: 'Ben' } });
  await act(() => jest.advanceTimersByTimeAsync(HOUR));
  expect(stored().partnerName).toBe('Ben');
  expect(get).toHaveBeenCalledTimes(requests + 1);
  jest.useRealTimers();
  get.mockRestore();
});

test('deletes the former user’s data when another user signs in', async () => {
  await signIn('ann');
  const result = render(() => ({
    forget: useForgetOtherUser(),
    settings: useSettings(),
    cached: useGetFromApiCache(),
    answers: useApi('/answers', async () => stored().userId),
  }));
  changeProfile({ userId: 'ann', partnerName: 'Ben' });
  const draft = { conversationId: 'q1', message: 'Dear Ben' };
  store.dispatch({ type: QuestionsDraftsActionType.AddDraft, payload: draft });
  setItem(ItemKeys.reportedFeatures, { hasChat: true });
  await act(() =>
    result.current.settings.saveSettings({
      coupleBackfillData: { coupleId: 'ben:ann' },
      hasScreenLockEnabled: true,
    }),
  );
  await act(() => result.current.answers.refresh());
  expect(result.current.cached('/answers')).toBe('ann');

  await act(async () => expect(await result.current.forget('ann')).toBe(false));
  expect(stored().partnerName).toBe('Ben');

  await act(async () => expect(await result.current.forget('eve')).toBe(true));
  expect(stored()).toEqual(expect.not.objectContaining({ partnerName: 'Ben' }));
  expect(store.getState().questionsDrafts.drafts).toEqual({});
  const notifications = recordedCalls('localNotifications').map(({ operation }) => operation);
  expect(notifications).toEqual(['cancelAll', 'removeShown']);
  expect(getItem(ItemKeys.reportedFeatures)).toBeNull();
  expect(result.current.settings.settings).toMatchObject({
    coupleBackfillData: undefined,
    hasScreenLockEnabled: true,
  });
  expect(result.current.answers.data).toBeUndefined();
});

test('both partners get the same couple id, and a missing name is replaced', () => {
  const pairing = render(useCurrentPairing);
  changeProfile({ userId: 'u1', partnerUserId: 'u2', partnerName: '', pairingCompleted: true });
  const { coupleId } = pairing.current;
  expect(pairing.current).toMatchObject({ isTwained: true, partnerName: 'My Partner' });
  changeProfile({ userId: 'u2', partnerUserId: 'u1' });
  expect([coupleId, pairing.current.coupleId]).toEqual(['u2:u1', 'u2:u1']);
  changeProfile({ partnerUserId: null });
  expect(pairing.current).toMatchObject({ coupleId: 'u2', partnerUserId: undefined });
});

test.each<[Partial<ProfileRecord>, number, boolean]>([
  [{ userInfo: undefined, completedProfileChecklist: undefined }, 0, false],
  [
    {
      coupleImg: aPhoto(),
      userImg: aPhoto({ url: '' }),
      userInfo: { aboutYou: { gender: 'Other', birthDate: 0 } },
      completedProfileChecklist: ['coverPhoto', 'coverPhoto', 'a', 'b', 'c'],
    },
    40,
    false,
  ],
  [
    {
      startedDatingDate: '2020-01-01T00:00:00.000Z',
      userInfo: {
        aboutYourRelationship: { married: 'Married', liveTogether: false, children: 'no' },
      },
      completedProfileChecklist: [
        'coupleInformation',
        'anniversary',
        'coverPhoto',
        'personalInformation',
        'profilePhoto',
      ],
    },
    40,
    true,
  ],
])('the checklist of %j is %s %% done', (profile, completionPercentage, isConfirmed) => {
  expect(toProfileCheckList(aProfile(profile))).toMatchObject({
    completionPercentage,
    isConfirmed,
  });
});
