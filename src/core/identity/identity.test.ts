import { getAuth, signInAnonymously } from 'firebase/auth';

import { logFirebaseError } from '@/core/logging';
import { identityService } from '@/services/identity';
import { firebaseClient } from '@/services/identity/firebaseClient';
import { accounts, newAddress } from '@tests/accounts';

import {
  create,
  createOrSignIn,
  getCurrentUser,
  getIsEmailUser,
  hasAccount,
  isAuthenticated,
  link,
  resetPassword,
  signIn,
  updatePassword,
  userToken,
} from '.';

jest.mock('@/core/logging');

const emulator = accounts();
const password = 'Together1';

afterEach(() => identityService.signOut());

test('an address can sign up once, and then sign in with its own password only', async () => {
  const email = newAddress();
  const created = await createOrSignIn(email, password);
  expect(created).toEqual({
    success: true,
    userId: expect.any(String),
    email,
    isNewUser: true,
  });
  expect(await create(email, password)).toMatchObject({ error: 'auth/email-already-in-use' });
  expect(await createOrSignIn(email, password)).toEqual({ ...created, isNewUser: false });
  const refused = { success: false, error: 'auth/invalid-credential' };
  for (const attempt of [signIn, createOrSignIn])
    expect(await attempt(email, 'Together2')).toEqual(refused);
  expect(await signIn(newAddress(), password)).toEqual(refused);
  expect(logFirebaseError).toHaveBeenCalledTimes(1);
});

test('after a restart, the user and the token are known without loading the library', async () => {
  const email = newAddress();
  await create(email, password);
  const token = await userToken();
  const user = await getCurrentUser();

  await jest.isolateModulesAsync(async () => {
    jest.doMock('@/services/identity/firebaseClient', () => {
      throw new Error('The library was loaded');
    });
    const restarted = jest.requireActual<typeof import('.')>('.');
    expect(restarted.hasAccount() && restarted.getIsEmailUser()).toBe(true);
    expect(await restarted.getCurrentUser()).toEqual(user);
    expect(await restarted.userToken()).toBe(token);
  });
  jest.dontMock('@/services/identity/firebaseClient');
  expect(user).toMatchObject({ hasAccount: true, email });
});

test('after a refresh, the new token is used everywhere', async () => {
  await create(newAddress(), password);
  const old = await userToken();
  // A token's age has a resolution of one second.
  await new Promise(resolve => setTimeout(resolve, 1000));
  const fresh = await userToken(true);
  expect(fresh).not.toBe(old);
  expect(await userToken()).toBe(fresh);
});

test('a sign-in that succeeds after its time limit doesn’t replace a later one', async () => {
  const [late, other] = [newAddress(), newAddress()];
  await create(late, password);
  await identityService.signOut();
  const { signIn: signInNow } = firebaseClient;
  let goOn = () => {};
  const delay = new Promise<void>(resolve => (goOn = resolve));
  const answer = jest
    .spyOn(firebaseClient, 'signIn')
    .mockImplementationOnce((...inputs) => delay.then(() => signInNow(...inputs)));

  jest.useFakeTimers();
  const attempt = signIn(late, password);
  await jest.advanceTimersByTimeAsync(20_000);
  jest.useRealTimers();
  expect(await attempt).toMatchObject({ error: 'auth/network-request-failed' });

  await create(other, password);
  goOn();
  await answer.mock.results[0]!.value;
  expect(await getCurrentUser()).toMatchObject({ email: other });
  expect(getAuth().currentUser?.email).toBe(other);
});

test('a user who signs out while a token is being fetched stays signed out', async () => {
  await create(newAddress(), password);
  let give = (_: string) => {};
  const answer = new Promise<string>(resolve => (give = resolve));
  const ask = jest.spyOn(getAuth().currentUser!, 'getIdToken').mockReturnValue(answer);
  const token = userToken(true);
  while (!ask.mock.calls.length) await new Promise(setImmediate);
  await identityService.signOut();
  give('late');
  expect(await token).toBe('late');
  expect(isAuthenticated()).toBe(false);
});

test('an anonymous user keeps the user id when an account is added', async () => {
  expect(await link(newAddress(), password)).toEqual({
    success: false,
    error: 'auth/provider-already-linked',
  });
  const { user } = await signInAnonymously(getAuth());
  await userToken();
  expect([isAuthenticated(), hasAccount(), getIsEmailUser()]).toEqual([true, false, false]);
  const email = newAddress();
  const linked = { success: true, userId: user.uid, email };
  expect(await link(email, password)).toMatchObject(linked);
  // Simulates a retry after the first answer was lost.
  expect(await link(email, password)).toMatchObject(linked);
  expect([hasAccount(), getIsEmailUser()]).toEqual([true, true]);

  const other = newAddress();
  await create(other, password);
  await signIn(email, password);
  expect(await link(other, password)).toMatchObject({ success: false });
  expect(await getCurrentUser()).toMatchObject({ userId: user.uid });
});

test('a new password needs the old one', async () => {
  const email = newAddress();
  expect(await updatePassword(password, 'Together2')).toMatchObject({
    error: 'auth/no-current-user',
  });
  await create(email, password);
  expect(await updatePassword('Together3', 'Together2')).toMatchObject({
    error: 'auth/invalid-credential',
  });
  expect(await updatePassword(password, 'Together2')).toMatchObject({ success: true, email });
  expect(await signIn(email, 'Together2')).toMatchObject({ success: true });
});

test('a new password whose reply was lost is confirmed, at the latest by another attempt', async () => {
  const email = newAddress();
  await create(email, password);
  const { setPassword } = firebaseClient;
  const lost = Object.assign(new Error(), { code: 'auth/network-request-failed' });
  const loseReply = () =>
    jest.spyOn(firebaseClient, 'setPassword').mockImplementationOnce(async next => {
      await setPassword(next);
      throw lost;
    });
  loseReply();
  expect(await updatePassword(password, 'Together2')).toMatchObject({ success: true, email });

  loseReply();
  const { signIn: signInNow } = firebaseClient;
  jest
    .spyOn(firebaseClient, 'signIn')
    .mockImplementationOnce(signInNow)
    .mockRejectedValueOnce(lost);
  expect(await updatePassword('Together2', 'Together3')).toMatchObject({ error: lost.code });
  expect(await updatePassword('Together2', 'Together3')).toMatchObject({ success: true, email });
});

test('resetting a password doesn’t reveal who has an account', async () => {
  const email = newAddress();
  await create(email, password);
  expect(await Promise.all([email, newAddress(), ''].map(resetPassword))).toEqual([
    true,
    true,
    false,
  ]);
});

test.each(['disable', 'delete'] as const)('signs the user out after: %s', async operation => {
  const created = await create(newAddress(), password);
  const onChange = jest.fn();
  const stop = identityService.onChange(onChange);
  await emulator[operation](created.success ? created.userId : '');
  expect(await userToken(true)).toBeNull();
  expect(isAuthenticated()).toBe(false);
  expect(onChange).toHaveBeenLastCalledWith(null);
  stop();
});
