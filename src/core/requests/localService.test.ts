import type { ProfileRecord } from '@contract/profile';
import { restService } from '@tests/restService';

import { identityToken } from '../../../server/testing/visitor';
import { get, setHeaderGenerator } from '.';

restService();

test('refreshes an expired token once for all requests that were refused', async () => {
  let token = identityToken('ann', { exp: 1 });
  const tokenSource = jest.fn(async (forceRefresh?: boolean) => {
    if (forceRefresh) token = identityToken('ann');
    return token;
  });
  await setHeaderGenerator(tokenSource);

  const paths = ['/profile', '/summary', '/today'];
  const [profile, ...others] = await Promise.all(paths.map(path => get<ProfileRecord>(path)));
  expect(profile?.data?.userId).toBe('ann');
  expect(others.map(({ error }) => error)).toEqual([undefined, undefined]);
  expect(tokenSource.mock.calls.filter(([forceRefresh]) => forceRefresh)).toHaveLength(1);
});
