import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { NudgeApi } from '@/core/api';
import { clearRequestCache } from '@/core/cache';
import { initI18n } from '@/core/texts';
import { ConversationType } from '@contract/content';
import { aFailure } from '@tests/builders/failures';
import { AlertingProviders, changeProfile } from '@tests/DataProviders';

import { NudgeMyPartner } from './index';

jest.mock('@/core/logging');

const getStatus = jest.spyOn(NudgeApi, 'getStatus');
const nudge = jest.spyOn(NudgeApi, 'nudge');

const answer = (disabledInSeconds: number) => ({
  data: {
    nudgeRequestStatus: {
      status: disabledInSeconds ? 'disabled' : 'enabled',
      disabledInSeconds,
      reason: '',
    },
  },
});
const after = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const button = () => screen.getByRole('button', { name: 'Nudge My Partner' });
const countdown = () => screen.queryByText(/^Nudge available in/)?.props.children;

async function show() {
  render(
    <AlertingProviders>
      <NudgeMyPartner conversationType={ConversationType.quiz} conversationId="q1" />
    </AlertingProviders>,
  );
  await after(50);
}

beforeAll(() => initI18n());
beforeEach(() => {
  jest.useFakeTimers();
  clearRequestCache();
  changeProfile({ pairingCompleted: true });
});
afterEach(() => jest.useRealTimers());

test('counts down by the clock, even after a pause in the background, and then refetches the status', async () => {
  getStatus.mockResolvedValue(answer(0));
  nudge.mockResolvedValue(answer(125));
  await show();
  expect(countdown()).toBeUndefined();

  fireEvent.press(button());
  await after(0);
  expect(button()).toBeDisabled();
  expect(countdown()).toBe('Nudge available in 2m 5s');

  jest.setSystemTime(Date.now() + 100_000);
  await after(1000);
  expect(countdown()).toBe('Nudge available in 24s');

  getStatus.mockResolvedValue(answer(30));
  await after(24_000);
  expect(countdown()).toBe('Nudge available in 30s');
});

test.each([
  ['fails', aFailure(), 'There was an error with the request'],
  ['is answered without a status', {}, undefined],
])('can be repeated if it %s', async (_, result, alert) => {
  getStatus.mockResolvedValue(answer(0));
  nudge.mockResolvedValue(result);
  await show();
  getStatus.mockClear();
  fireEvent.press(button());
  await after(100);
  expect(button()).toBeEnabled();
  expect(screen.queryByText(/error/)?.props.children).toBe(alert);
  expect(getStatus).toHaveBeenCalledTimes(alert ? 0 : 1);
});

test('is hidden without a partner', async () => {
  changeProfile({ pairingCompleted: false });
  await show();
  expect(screen.queryByRole('button')).toBeNull();
});
