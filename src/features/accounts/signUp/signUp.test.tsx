import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';

import { FORGET_USER, store } from '@/core/store';
import { identityService } from '@/services/identity';
import { accounts, newAddress } from '@tests/accounts';
import { anError } from '@tests/builders/failures';
import { renderScreen } from '@tests/renderScreen';
import { restService } from '@tests/restService';

import { member } from '../../../../server/testing/visitor';
import { Signup } from './Signup';

jest.mock('@/core/logging');

accounts();
const { service } = restService();
const onAccountCreated = jest.fn();
const showAlert = jest.spyOn(Alert, 'alert').mockImplementation();
const create = jest.spyOn(identityService, 'create');

const people = () => Object.values(service().state.people);

async function fillIn(email: string, password = 'Together1') {
  renderScreen(() => <Signup onAccountCreated={onAccountCreated} />);
  fireEvent.changeText(await screen.findByPlaceholderText('Your email'), email);
  fireEvent.changeText(screen.getByPlaceholderText('Your password'), password);
}
const press = () => fireEvent.press(screen.getByText('Continue'));
const pressReturn = () => fireEvent(screen.getByPlaceholderText('Your password'), 'submitEditing');
const whenCreated = () => waitFor(() => expect(onAccountCreated).toHaveBeenCalled());

beforeEach(() => {
  jest.clearAllMocks();
  service().reset();
});
afterEach(() => act(() => identityService.signOut()));

test('creates only one account, however often the button and the return key are pressed', async () => {
  await fillIn(newAddress());
  press();
  press();
  pressReturn();
  await whenCreated();
  expect(create).toHaveBeenCalledTimes(1);
  expect(onAccountCreated).toHaveBeenCalledTimes(1);
  expect(onAccountCreated).toHaveBeenCalledWith({
    isNewUser: true,
    profile: expect.objectContaining({ pairingCode: expect.stringMatching(/^\w{3}-\w{3}$/) }),
    onboarding: expect.objectContaining({ needsMarketingConsent: true }),
  });
});

test.each([
  ['refused', { status: 500 }],
  ['accepted, but its reply was lost,', { loseReply: true }],
])('a new user can retry if the request was %s and is still new', async (_, fault) => {
  await fillIn(newAddress());
  service().faults.inject({ path: '/user/init', ...fault });
  press();
  await screen.findByText('There was an error with the request');
  expect(onAccountCreated).not.toHaveBeenCalled();

  await waitFor(() => expect(screen.getByRole('button', { name: 'Continue' })).toBeEnabled());
  await act(async () => pressReturn());
  await whenCreated();
  expect(onAccountCreated.mock.lastCall[0]).toMatchObject({
    isNewUser: true,
    profile: { pairingCode: expect.any(String) },
    onboarding: { needsMarketingConsent: true },
  });
});

test('a user with an account can’t continue without a profile', async () => {
  const email = newAddress();
  const { identity } = await identityService.create(email, 'Together1');
  await member(service(), identity.uid);
  store.dispatch({ type: FORGET_USER });
  await fillIn(email);
  service().faults.inject({ path: '/user/refreshSession', status: 500 });
  press();
  await screen.findByText('There was an error with the request');
  expect(onAccountCreated).not.toHaveBeenCalled();
});

test('a failed request doesn’t count as consent to marketing', async () => {
  service().faults.inject({ path: '/profile/onboarding', status: 400 });
  await fillIn(newAddress());
  press();
  await whenCreated();
  expect(people().map(one => one.marketingConsent)).toEqual([undefined]);
});

test.each([
  ['auth/invalid-email', 'Invalid email'],
  ['auth/password-does-not-meet-requirements', 'Invalid password'],
  ['auth/operation-not-allowed', 'Sign up error'],
])('shows the error %s as "%s" and keeps the input', async (code, title) => {
  create.mockRejectedValueOnce(anError(code));
  const email = newAddress();
  await fillIn(email);
  press();
  await waitFor(() => expect(showAlert.mock.lastCall?.[0]).toBe(title));
  expect(screen.getByDisplayValue(email)).toBeTruthy();
});

test('doesn’t call the input wrong when too many people sign up', async () => {
  create.mockRejectedValueOnce(anError('auth/too-many-requests'));
  await fillIn(newAddress());
  press();
  await screen.findByText('There was an error with the request');
  expect(showAlert).not.toHaveBeenCalled();
});

test('says that an account exists if its password is wrong', async () => {
  const email = newAddress();
  await identityService.create(email, 'Together1');
  await fillIn(email, 'Together2');
  press();
  await waitFor(() =>
    expect(showAlert.mock.lastCall?.[1]).toContain('already exists, but the password'),
  );
});
