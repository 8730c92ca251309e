import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { ItemKeys, setItem } from '@/core/settings';
import { FORGET_USER, store } from '@/core/store';
import { onboardingData } from '@tests/builders/profile';
import { wipeDevice } from '@tests/device';
import { renderScreen } from '@tests/renderScreen';
import { rememberSignIn, restService } from '@tests/restService';

import { member } from '../../../../server/testing/visitor';
import { OnboardingSwiper } from '../OnboardingNavigation';
import { saveProgress } from '../progress';

jest.mock('@/core/logging');

const { service } = restService();

const ATTRIBUTION = 'How did you hear about Twained?';
const INTRO = 'Conversations worth having, every day';
const onboarding = onboardingData();

/** A user closed the app during the onboarding, and opens it again. */
function reopen(userId: string, { isFirstOpen = false } = {}) {
  rememberSignIn(userId);
  renderScreen(OnboardingSwiper, undefined, { settings: { isFirstOpen } });
}

const shown = (text: string) => screen.findByText(text);
const whenWelcomeIsReady = async () => {
  await shown('Log in');
  await waitFor(() => expect(screen.getByTestId('signup_email_cta')).toBeEnabled());
};

beforeEach(() => {
  wipeDevice();
  store.dispatch({ type: FORGET_USER });
  service().reset();
});

test('continues the onboarding at the page that was open', async () => {
  await member(service(), 'ann');
  saveProgress({ page: 'Attribution', isNewUser: true });
  reopen('ann');
  expect(await shown(ATTRIBUTION)).toBeTruthy();
});

test('loads the profile of a returning user if it wasn’t stored yet', async () => {
  await member(service(), 'ann', 'Ann');
  reopen('ann');
  await waitFor(() => expect(store.getState().profile.name).toBe('Ann'));
});

test('continues without a connection, with the stored data', async () => {
  service().faults.inject({ path: '*', cut: true, times: 1000 });
  saveProgress({ page: 'Attribution', isNewUser: true, onboarding });
  reopen('ben');
  expect(await shown(ATTRIBUTION)).toBeTruthy();
});

test.each([
  ['before the service knew of it', () => undefined],
  [
    'before the app knew that it had succeeded',
    async () => {
      await member(service(), 'cleo');
      setItem(ItemKeys.unfinishedSignUp, 'cleo');
    },
  ],
])('completes a sign-up first that was interrupted %s', async (_, prepare) => {
  await prepare();
  reopen('cleo');
  fireEvent.press(await shown('Yes sure'));
  expect(await shown(INTRO)).toBeTruthy();
  expect(service().state.people.cleo?.profile.pairingCode).toMatch(/^\w{3}-\w{3}$/);
});

test.each([
  ['the service refuses the session', { isFirstOpen: false }, 403],
  ['the app was only just installed', { isFirstOpen: true }, undefined],
])('stays on the welcome page if %s', async (_, settings, status) => {
  await member(service(), 'dora');
  if (status) service().faults.inject({ path: '/profile/onboarding', status, times: 10 });
  saveProgress({ page: 'Attribution', isNewUser: true, onboarding });
  reopen('dora', settings);
  await whenWelcomeIsReady();
  expect(screen.queryByText(INTRO)).toBeNull();
  expect(screen.queryByText(ATTRIBUTION)).toBeNull();
});
