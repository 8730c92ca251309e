import { logError } from '@/core/logging';
import { apple as appleDialog, google as googleDialog } from '@/services/federatedSignIn';
import { identityService } from '@/services/identity';
import { accounts, newAddress } from '@tests/accounts';
import { anError } from '@tests/builders/failures';

import * as apple from './apple';
import * as google from './google';

jest.mock('@/core/logging');

accounts();
const vouchFor = (email?: string) => JSON.stringify({ sub: `id of ${email}`, email });
const askApple = jest.spyOn(appleDialog, 'signIn');
const askGoogle = jest.spyOn(googleDialog, 'signIn');

afterEach(() => identityService.signOut());
beforeEach(() => jest.clearAllMocks());

test('the first sign-in with Google or Apple creates an account, and the next ones use it', async () => {
  const [anns, bens] = [newAddress('ann'), newAddress('ben')];
  askApple.mockResolvedValue({ idToken: vouchFor(anns), nonce: 'secret' });
  askGoogle.mockResolvedValue({ provider: 'google', idToken: vouchFor(bens) });
  for (const [{ signIn }, email] of [
    [apple, anns],
    [google, bens],
  ] as const) {
    const first = await signIn();
    expect(first).toEqual({ success: true, userId: expect.any(String), email, isNewUser: true });
    expect(await signIn()).toEqual({ ...first, isNewUser: false });
  }
});

test('closing the dialog isn’t logged as an error', async () => {
  askApple.mockRejectedValue(anError('ERR_REQUEST_CANCELED'));
  const closed = await apple.signIn();
  expect(closed).toEqual({ success: false, error: 'auth/custom/apple_auth_cancelled' });
  expect(logError).not.toHaveBeenCalled();
  askGoogle.mockRejectedValue(anError('SIGN_IN_CANCELLED'));
  const { error } = (await google.signIn()) as { error?: string };
  expect(google.isGoogleSignInCancelled(error)).toBe(true);
});

test('refuses accounts without an e-mail address', async () => {
  askGoogle.mockResolvedValue({ provider: 'google', idToken: vouchFor() });
  expect(await google.signIn()).toEqual({ success: false, error: undefined });
  expect(logError).toHaveBeenCalled();
});
