import { addEventListener, clearInitialURL, getLinkingURL } from 'expo-linking';

import { APPLE_RETURN_URL } from './federatedSignIn/appleProof';

jest.mock('expo-linking');
jest.mock('expo-crypto', () => ({}));

const { onDeviceLink } = jest.requireActual<typeof import('./deviceLinks')>('./deviceLinks.native');

test.each([
  ['twained://us', 'twained://explore', 5000, ['twained://us', 'twained://explore']],
  ['twained://us', 'twained://us', 5000, ['twained://us', 'twained://us']],
  // The system has reported it twice.
  ['twained://us', 'twained://us', 100, ['twained://us']],
  [`${APPLE_RETURN_URL}?id_token=secret`, `${APPLE_RETURN_URL}?id_token=secret`, 5000, []],
])(
  'reports %s and %s after %d ms, and removes both from the system',
  (first, next, ms, reported) => {
    jest.clearAllMocks();
    jest.mocked(getLinkingURL).mockReturnValue(first);
    const links: string[] = [];
    onDeviceLink(link => links.push(link));
    const [, listener] = jest.mocked(addEventListener).mock.lastCall!;
    jest.useFakeTimers({ now: Date.now() + ms });
    listener({ url: next } as never);
    jest.useRealTimers();
    expect(links).toEqual(reported);
    expect(clearInitialURL).toHaveBeenCalledTimes(2);
  },
);
