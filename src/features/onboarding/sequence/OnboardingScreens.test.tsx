import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import * as pictures from '@/components/preloadPictures';
import { analytics } from '@/core/analytics';
import { getSetting } from '@/core/settings';
import { store } from '@/core/store';
import type { FeatureOverrides } from '@/core/toggles';
import { sleep } from '@/lib/utils';
import { anOption, onboardingData } from '@tests/builders/profile';
import { wipeDevice } from '@tests/device';
import { renderScreen } from '@tests/renderScreen';
import { rememberSignIn, restService } from '@tests/restService';

import { member } from '../../../../server/testing/visitor';
import { OnboardingScreens } from './OnboardingScreens';

jest.mock('@/core/logging');
// A copy, because the properties of the original module can't be mocked.
jest.mock('@/components/preloadPictures', () => ({
  ...jest.requireActual('@/components/preloadPictures'),
}));

const { service } = restService();
const track = jest.spyOn(analytics, 'track');
const preload = jest.spyOn(pictures, 'preloadAppImages');

const onboarding = onboardingData({
  attributionOptions: ['podcast', 'friends'].map(anOption),
  contentTopics: ['money', 'fun', 'home'].map(anOption),
});

const open = (features?: FeatureOverrides, data = onboarding) =>
  renderScreen(() => <OnboardingScreens isNewUser={false} onboarding={data} />, undefined, {
    features,
  });
const shown = (text: string) => screen.findByText(text);
const events = (name: string) => track.mock.calls.filter(([tracked]) => tracked === name);

beforeEach(async () => {
  wipeDevice();
  service().reset();
  track.mockClear();
  await member(service(), 'ann');
  rememberSignIn('ann');
});

const press = (label: string) => fireEvent.press(screen.getByText(label));
const profile = () => service().state.people.ann!.profile;

test('skips only pairing if its status can’t be fetched', async () => {
  service().faults.inject({ path: '/pairing/status', status: 400, times: 100 });
  open();
  await shown('podcast');
  // The pairing page has also called `next` by now.
  await act(() => sleep(300));
  expect(screen.getByText('podcast')).toBeTruthy();
  expect(events('error_shown')).toContainEqual(['error_shown', { source: 'pairing' }]);
  // So an invitation that is waiting will still be opened.
  expect(store.getState().deferred.wasOffered).toBeUndefined();
});

test('sends the answers, tracks each option, and opens the app after the last page', async () => {
  service().faults.inject({ path: '/pairing/status', status: 400, times: 100 });
  preload.mockRejectedValueOnce(new Error('no room'));
  open();

  await shown('podcast');
  expect(screen.queryByText('Continue')).toBeNull();
  press('podcast');
  press('friends');
  press('Continue');

  await shown('money');
  ['home', 'money', 'fun', 'fun'].forEach(press);
  press('Continue');

  await shown('Never Miss Out');
  press('Skip');
  press('Skip');
  await waitFor(() => expect(getSetting('onboardingFinished')).toBe(true));

  expect(events('hdyhau')).toEqual([
    ['hdyhau', { source: 'onboarding', is_podcast: false, is_friends: true }],
  ]);
  expect(events('interests_areas')).toEqual([
    ['interests_areas', { source: 'onboarding', is_money: true, is_fun: false, is_home: true }],
  ]);
  expect(events('onboarding_completed')).toHaveLength(1);
  await waitFor(() => expect(service().state.people.ann!.settings.onboardingFinished).toBe(true));
  expect(profile().attribution).toEqual({
    id: 'friends',
    name: 'friends',
    trackingName: 'is_friends',
  });
  expect(profile().topics?.map(({ id }) => id)).toEqual(['money', 'home']);
});

test('waits for the first question, since it determines the pages of pairing', async () => {
  service().faults.inject({ path: '/conversations/question/{id}', delayMs: 1500 });
  open({ hasConversationInOnboarding: true });
  await waitFor(() => expect(screen.getByLabelText('Loading')).toBeTruthy());
  await act(() => sleep(500));
  expect(screen.queryByText('Partner Pairing')).toBeNull();
  await shown('Answer fun questions, quizzes and games to feel closer as a couple');
});

test('plays the animation before the first question only when it can be seen', async () => {
  open({ hasConversationInOnboarding: true }, { ...onboarding, needsMarketingConsent: true });
  await shown('Yes sure');
  await act(() => sleep(500));
  const animation = () => screen.queryByLabelText('Next', { includeHiddenElements: true });
  expect(animation()).toBeNull();
  press('Yes sure');
  await waitFor(() => expect(animation()).toBeTruthy());
});
