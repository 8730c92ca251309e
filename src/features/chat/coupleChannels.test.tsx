import { act, renderHook, waitFor } from '@testing-library/react-native';

import { ChatApi } from '@/core/api';
import { getSetting, useSettings } from '@/core/settings';
import { moveTo } from '@tests/appState';
import { changeProfile, DataProviders } from '@tests/DataProviders';

import {
  CoupleChannelProvider,
  useCoupleChannel,
  useCoupleChannelId,
} from './channels/CoupleChannelProvider';
import { useRunBackfillIfNeeded } from './client/useRunBackfillIfNeeded';

jest.mock('./channels/useChannel', () => ({ useChannel: () => ({}) }));

const render = <T,>(hook: () => T) => renderHook(hook, { wrapper: DataProviders });

const pairWith = (partnerUserId: string | undefined) =>
  changeProfile({ userId: 'ann', partnerUserId, pairingCompleted: Boolean(partnerUserId) });

test('returns the channel of the current partner, never of a former one', async () => {
  const channels = { ben: 'twncht-ben', cleo: 'twncht-cleo' };
  let partner: keyof typeof channels = 'ben';
  const ask = jest
    .spyOn(ChatApi, 'getCoupleChannel')
    .mockImplementation(async () => ({ data: { legacyChannelId: channels[partner] } }) as never);

  pairWith(undefined);
  const { result } = render(useCoupleChannelId);
  expect(result.current.channelId).toBeUndefined();
  expect(ask).not.toHaveBeenCalled();
  pairWith('ben');
  await waitFor(() => expect(result.current.channelId).toBe('twncht-ben'));

  partner = 'cleo';
  pairWith('cleo');
  expect(result.current.channelId).toBeUndefined();
  await waitFor(() => expect(result.current.channelId).toBe('twncht-cleo'));
});

test('a text that wasn’t sent outlasts a restart, but only for the same partner', () => {
  const startChat = () =>
    renderHook(useCoupleChannel, {
      wrapper: ({ children }) => (
        <DataProviders>
          <CoupleChannelProvider>{children}</CoupleChannelProvider>
        </DataProviders>
      ),
    });
  pairWith('ben');
  const before = startChat();
  before.result.current.onDraftChange('Half a mess');
  before.unmount();
  expect(startChat().result.current.onGetDraft()).toBe('Half a mess');
  pairWith('cleo');
  expect(startChat().result.current.onGetDraft()).toBe('');
});

describe('the channels of earlier conversations', () => {
  const ensure = jest.spyOn(ChatApi, 'ensureConversationChannels');
  const reply = (coupleId: string, completedAt?: string) =>
    ensure.mockResolvedValueOnce({ data: { coupleId, completedAt } } as never);
  const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  const useBoth = () => {
    useRunBackfillIfNeeded();
    return useSettings().settings.coupleBackfillData;
  };

  beforeEach(() => {
    ensure.mockReset().mockResolvedValue({ error: 'busy' } as never);
    jest.useFakeTimers();
  });
  afterEach(() => jest.useRealTimers());

  test('are created once for each couple', async () => {
    pairWith('ben');
    reply('ben:ann');
    reply('ben:ann', '2027-01-01');
    const { result } = render(useBoth);
    await pass(400);
    expect(result.current?.coupleId).toBe('ben:ann');
    moveTo('background', 'active');
    await pass(60_000);
    expect(ensure).toHaveBeenCalledTimes(2);

    reply('cleo:ann', '2027-01-02');
    pairWith('cleo');
    await pass(0);
    expect(result.current?.coupleId).toBe('cleo:ann');
    pairWith(undefined);
    await pass(0);
    expect(getSetting('coupleBackfillData')).toBeUndefined();
    expect(ensure).toHaveBeenCalledTimes(3);
  });

  test('are requested up to nine times, and again when the app returns to the foreground', async () => {
    pairWith('ben');
    render(useBoth);
    await pass(400 * (2 ** 8 - 1));
    expect(ensure).toHaveBeenCalledTimes(9);
    await pass(600_000);
    expect(ensure).toHaveBeenCalledTimes(9);
    moveTo('background', 'active');
    await pass(0);
    expect(ensure).toHaveBeenCalledTimes(10);
  });
});
