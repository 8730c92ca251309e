import { act, renderHook } from '@testing-library/react-native';

import { extractPairingCode } from '@/core/invitation';
import { SettingsProvider } from '@/core/settings';
import { partnerInviteLink } from '@/core/sharing';
import { AlertProvider } from '@/navigation/alerts';
import { deeplinkParser } from '@/navigation/links';
import { attributionControls } from '@/services/attribution';
import { shareText } from '@/services/shareText';

import { isSameCode } from './pairingRules';
import { useOnShare } from './useOnShare';

jest.mock('@/services/shareText');

test('shares a text with the code, and a link that opens pairing', async () => {
  jest.mocked(shareText).mockRejectedValueOnce(new Error('no sheet'));
  const { result } = renderHook(useOnShare, {
    wrapper: ({ children }) => (
      <SettingsProvider>
        <AlertProvider>{children}</AlertProvider>
      </SettingsProvider>
    ),
  });
  await act(() => result.current('ABC-123'));

  const { message, title } = jest.mocked(shareText).mock.calls[0]![0];
  expect(title).toBe(message);
  const [greeting, invitation, link = ''] = message.split('\n');
  expect(greeting).toMatch(/^I've been enjoying/);
  expect(invitation).toMatch(/pairing code: ABC-123$/);
  expect(deeplinkParser(link)).toEqual({
    destination: 'pairing',
    id: '',
    meta: { pairingCode: 'ABC-123' },
  });
});

test('encodes the code and the campaign in the link', async () => {
  attributionControls.attribute({ network: 'Spring & Co = 1' });
  const link = await partnerInviteLink('A&x=/#?');
  expect(new URL(link).searchParams.get('campaign')).toBe('Spring & Co = 1');
  expect(decodeURIComponent(extractPairingCode(link) ?? '')).toBe('A&x=/#?');
});

test.each([
  ['ABC-123', 'abc-123 ', true],
  ['ABC-123', 'ABC-124', false],
  ['', '', false],
  [undefined, undefined, false],
])('compares the codes %j and %j: %j', (one, other, expected) => {
  expect(isSameCode(one, other)).toBe(expected);
});
