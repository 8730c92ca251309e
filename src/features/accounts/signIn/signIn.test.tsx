import { createStackNavigator, type StackScreenProps } from '@react-navigation/stack';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Alert } from 'react-native';

import { analytics } from '@/core/analytics';
import { loadSettings } from '@/core/settings';
import { QuestionsDraftsActionType, store } from '@/core/store';
import { identityService } from '@/services/identity';
import { restart } from '@/services/restart';
import { accounts, newAddress } from '@tests/accounts';
import { anError } from '@tests/builders/failures';
import { changeProfile, storeSettings } from '@tests/DataProviders';
import { renderScreen } from '@tests/renderScreen';
import { restService } from '@tests/restService';

import { member } from '../../../../server/testing/visitor';
import { SessionExpiredLogin } from './SessionExpiredLogin';

jest.mock('@/core/logging');
jest.mock('@/services/restart', () => ({ restart: jest.fn(async () => undefined) }));

accounts();
const { service } = restService();
const showAlert = jest.spyOn(Alert, 'alert').mockImplementation();
const signIn = jest.spyOn(identityService, 'signIn');
const trackSignIn = jest.spyOn(analytics, 'track');
const password = 'Together1';

const login = { source: 'session_expired', hideCloseButton: true };

async function submit(email: string, typed = password) {
  fireEvent.changeText(await screen.findByPlaceholderText('Your email'), email);
  fireEvent.changeText(screen.getByPlaceholderText('Your password'), typed);
  await act(async () => fireEvent.press(screen.getByText('Log in')));
}

async function logIn(email: string) {
  renderScreen(SessionExpiredLogin, login);
  await submit(email);
}

beforeEach(() => jest.clearAllMocks());

test.each([
  ['auth/invalid-email', 'Invalid email'],
  ['auth/invalid-credential', 'Log in error'],
  ['auth/wrong-password', 'Log in error'],
])('shows the error %s as "%s" and keeps the input', async (code, title) => {
  signIn.mockRejectedValueOnce(anError(code));
  await logIn('ann@example.com');
  await waitFor(() => expect(showAlert.mock.lastCall?.[0]).toBe(title));
  expect(screen.getByDisplayValue('ann@example.com')).toBeTruthy();
  expect(screen.getByDisplayValue(password)).toBeTruthy();
});

test('offers a new password when too many wrong ones have locked the account', async () => {
  signIn.mockRejectedValueOnce(anError('auth/too-many-requests'));
  await logIn('ann@example.com');
  await waitFor(() => expect(showAlert.mock.lastCall?.[0]).toBe('Account Locked'));
  act(() => showAlert.mock.lastCall?.[2]?.[0]?.onPress?.());
  await screen.findByText('Reset Password');
});

test('without a network, doesn’t say that the password is wrong', async () => {
  signIn.mockRejectedValueOnce(anError('auth/network-request-failed'));
  await logIn('ann@example.com');
  await screen.findByText('There was an error with the request');
  expect(showAlert).not.toHaveBeenCalled();
});

test('accepts a password that breaks the rule for new ones, as a reset allows it', async () => {
  signIn.mockRejectedValueOnce(anError('auth/wrong-password'));
  renderScreen(SessionExpiredLogin, login);
  await submit('ann@example.com', 'sunshine');
  expect(signIn).toHaveBeenCalledWith('ann@example.com', 'sunshine');
});

describe('after the session has expired', () => {
  const draft = { conversationId: 'question', message: 'Dear Ben' };
  const drafts = () => Object.keys(store.getState().questionsDrafts.drafts);

  function wasUsedBy(userId: string) {
    changeProfile({ userId });
    store.dispatch({ type: QuestionsDraftsActionType.AddDraft, payload: draft });
    storeSettings({ onboardingFinished: true });
  }

  async function hasAccount(email: string) {
    const { identity } = await identityService.create(email, password);
    await member(service(), identity.uid);
    await identityService.signOut();
    return identity.uid;
  }
  const isBack = () =>
    waitFor(() =>
      expect(trackSignIn).toHaveBeenCalledWith(
        expect.stringMatching('_completed'),
        expect.objectContaining({ source: 'session_expired' }),
      ),
    );

  test('the same user gets back to the app with all data', async () => {
    const email = newAddress();
    wasUsedBy(await hasAccount(email));
    await logIn(email);
    await isBack();
    expect(drafts()).toEqual(['question']);
    expect(restart).not.toHaveBeenCalled();
  });

  test('another user finds no data of the former one, as the app restarts', async () => {
    wasUsedBy('ann');
    const email = newAddress();
    await hasAccount(email);
    await logIn(email);
    await isBack();
    expect(drafts()).toEqual([]);
    expect(loadSettings().onboardingFinished).toBe(true);
    await waitFor(() => expect(restart).toHaveBeenCalledTimes(1));
  });

  test('another user can’t go back to the former user’s screens', async () => {
    wasUsedBy('ann');
    const email = newAddress();
    await hasAccount(email);
    service().faults.inject({ path: '/user/refreshSession', status: 400 });

    type Screens = Record<string, object>;
    const Stack = createStackNavigator<Screens>();
    let { navigation } = {} as StackScreenProps<Screens>;
    const Today = (props: StackScreenProps<Screens>) => {
      useEffect(() => void ({ navigation } = props));
      return null;
    };
    renderScreen(() => (
      <Stack.Navigator screenOptions={{ animation: 'none' }}>
        <Stack.Screen name="Today" component={Today} />
        <Stack.Screen name="Login" component={SessionExpiredLogin} />
      </Stack.Navigator>
    ));
    await waitFor(() => expect(navigation).toBeDefined());
    act(() => navigation.navigate('Login', login));
    await submit(email);
    await screen.findByText('There was an error with the request');
    act(() => navigation.popToTop());
    expect(screen.getByText('Log in')).toBeTruthy();
  });

  test('a new user begins with the onboarding', async () => {
    wasUsedBy('ann');
    renderScreen(SessionExpiredLogin, login);
    fireEvent.press(await screen.findByText('Sign in with Google'));
    await waitFor(() => expect(loadSettings().onboardingFinished).toBe(false));
    expect(drafts()).toEqual([]);
  });
});
