import { logFirebaseError, logNonFatal } from '@/core/logging';
import { identityService } from '@/services/identity';
import { anIdentity } from '@tests/accounts';
import { anError } from '@tests/builders/failures';

import { getCurrentUser, userToken } from '.';

jest.mock('@/core/logging');
jest.mock('@/services/identity');

const service = jest.mocked(identityService);
const signedInAs = (uid: string) => service.getCurrent.mockReturnValue(anIdentity({ uid }));

beforeEach(() => jest.resetAllMocks());

const lost = anError('auth/network-request-failed');
const expired = anError('auth/user-token-expired');

test.each([
  { answers: ['old'], token: 'old' },
  { answers: ['', 'new'], token: 'new' },
  { answers: ['', ''], token: null },
  { answers: ['', lost], token: null },
  { answers: [lost, 'new'], token: 'new' },
  { answers: [expired, expired], token: null },
])('with the replies $answers, the token is $token', async ({ answers, token }) => {
  signedInAs('ann');
  for (const answer of answers) {
    if (typeof answer === 'string') service.getToken.mockResolvedValueOnce(answer);
    else service.getToken.mockRejectedValueOnce(answer);
  }
  expect(await userToken()).toBe(token);
  expect(service.getToken.mock.calls).toEqual([[false], [true]].slice(0, answers.length));
  expect(logFirebaseError).toHaveBeenCalledTimes(
    answers.filter(one => one instanceof Error).length,
  );
});

test('requests no token if no user is signed in', async () => {
  service.getCurrent.mockReturnValue(null);
  expect(await userToken(true)).toBeNull();
  expect(service.getToken).not.toHaveBeenCalled();
});

const token = `.${btoa(JSON.stringify({ user_id: 'fromToken' }))}.`;

test.each([
  ['a1', 'a1'],
  ['12', 'fromToken'],
  ['a-1', 'fromToken'],
  ['', 'fromToken'],
])('a user with the uid "%s" has the user id "%s"', async (uid, userId) => {
  signedInAs(uid);
  service.getToken.mockResolvedValue(token);
  expect(await getCurrentUser()).toMatchObject({ userId });

  service.getToken.mockResolvedValue('');
  expect(await getCurrentUser()).toEqual(
    uid === userId ? expect.objectContaining({ userId }) : null,
  );
  expect(logNonFatal).toHaveBeenCalledTimes(uid === userId ? 0 : 1);
});
