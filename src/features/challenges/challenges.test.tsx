import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native';

import { useCurrentChallenge } from '@/content/challenges';
import { ChallengeApi } from '@/core/api';
import { clearRequestCache } from '@/core/cache';
import { initI18n } from '@/core/texts';
import { aChallenge } from '@tests/builders/conversations';
import { DataProviders } from '@tests/DataProviders';
import { renderScreen } from '@tests/renderScreen';
import { restService } from '@tests/restService';

import { Challenge, ChallengeCard, ChallengeCompleteModal, ChallengeProgressAlert } from './index';

jest.mock('@/core/logging');

const { service, signIn } = restService();

beforeAll(() => initI18n());
beforeEach(() => clearRequestCache());

const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));

test('a challenge can be joined and left, and a failure shows an alert', async () => {
  await signIn('ann');
  renderScreen(Challenge, { source: 'card' });
  await press('Join Challenge');
  expect(await screen.findByText('1 participants')).toBeTruthy();
  expect(screen.getByText('Answer a conversation')).toBeTruthy();

  const askToLeave = async () => {
    fireEvent.press(await screen.findByLabelText('More options'));
    // The sheet takes no press while it opens.
    await waitFor(() => {
      fireEvent.press(screen.getByText('Leave Challenge'));
      expect(screen.getByText('Are you sure you want to leave the challenge?')).toBeTruthy();
    });
    await press('Leave Challenge');
  };
  service().faults.inject({ path: '/challenges/{id}', method: 'DELETE', status: 400 });
  await askToLeave();
  expect(await screen.findByText('There was an error with the request')).toBeTruthy();
  expect(screen.getByText('1 participants')).toBeTruthy();

  await waitFor(() => expect(screen.queryByText(/Are you sure/)).toBeNull());
  await askToLeave();
  await screen.findByText('Join Challenge');
});

test('shows that the user has joined although the reply was lost', async () => {
  await signIn('eve');
  renderScreen(Challenge, { source: 'card' });
  service().faults.inject({ path: '/challenges/{id}/join', loseReply: true });
  await press('Join Challenge');
  expect(await screen.findByText('Answer a conversation')).toBeTruthy();
});

test('a month’s challenge follows the last one at midnight', async () => {
  jest.useFakeTimers({ now: new Date('2027-01-31T23:59') });
  const current = jest.spyOn(ChallengeApi, 'current');
  current.mockResolvedValue({ data: aChallenge({ title: 'January' }) });
  const { result } = renderHook(useCurrentChallenge, { wrapper: DataProviders });
  await act(() => jest.advanceTimersByTimeAsync(30_000));
  current.mockResolvedValue({ data: aChallenge({ title: 'February' }) });
  expect(result.current.challenge?.title).toBe('January');
  await act(() => jest.advanceTimersByTimeAsync(40_000));
  expect(result.current.challenge?.title).toBe('February');
  current.mockRestore();
  jest.useRealTimers();
});

test.each([
  [0.5, 'Ends today'],
  [20, 'Ends today'],
  [30, 'Ends in 2 days'],
])('%f hours before its end, the card says "%s"', (hours, text) => {
  const endsAt = new Date(Date.now() + hours * 3_600_000 + 1000).toISOString();
  render(<ChallengeCard {...aChallenge({ endsAt })} />, { wrapper: NavigationContainer });
  expect(screen.getByText(text)).toBeTruthy();
});

test('counts up from the former number', () => {
  jest.useFakeTimers();
  render(<ChallengeProgressAlert title="Four Cups" current={4} target={9} />);
  expect(screen.getByText('3')).toBeTruthy();
  act(() => jest.advanceTimersByTime(750));
  expect(screen.getByText('4')).toBeTruthy();
  jest.useRealTimers();
});

test('calls `onDismiss` at once if there is no challenge', () => {
  const goOn = jest.fn();
  render(<ChallengeCompleteModal onDismiss={goOn} />, { wrapper: DataProviders });
  expect(goOn).toHaveBeenCalledTimes(1);
});
