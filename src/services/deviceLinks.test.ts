import { addEventListener, clearInitialURL, getLinkingURL } from 'expo-linking';

import { APPLE_RETURN_URL } from './federatedSignIn/appleProof';

jest.mock('expo-linking');
jest.mock('expo-crypto', () => ({}));

const { onDeviceLink } = jest.requireActual<typeof import('./deviceLinks')>('./deviceLinks.native');

test.each([
  ['twained://us', 'twained://explore', ['twained://us', 'twained://explore']],
  [`${APPLE_RETURN_URL}?id_token=secret`, `${APPLE_RETURN_URL}?id_token=secret`, []],
])('after %s and %s the system keeps no link, and nobody gets a token', (first, next, reported) => {
  jest.clearAllMocks();
  jest.mocked(getLinkingURL).mockReturnValue(first);
  const links: string[] = [];
  onDeviceLink(link => links.push(link));
  const [, listener] = jest.mocked(addEventListener).mock.lastCall!;
  jest.useFakeTimers({ now: Date.now() + 5000 });
  listener({ url: next } as never);
  jest.useRealTimers();
  expect(links).toEqual(reported);
  expect(clearInitialURL).toHaveBeenCalledTimes(2);
});
