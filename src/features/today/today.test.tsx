import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import {
  act,
  fireEvent,
  screen,
  waitFor,
  waitForElementToBeRemoved,
} from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';

import { SummaryApi, TodayApi } from '@/core/api';
import { clearRequestCache } from '@/core/cache';
import { countDownToTomorrow } from '@/core/dates';
import { sleep } from '@/lib/utils';
import { useModalManager } from '@/navigation/modals';
import { appReview } from '@/services/appReview';
import { ChallengeStatus } from '@contract/challenges';
import { ItemType, TodayItemType, type TodayItem } from '@contract/content';
import { aChallenge, aPack } from '@tests/builders/conversations';
import { aFailure } from '@tests/builders/failures';
import { changeProfile } from '@tests/DataProviders';
import { setTimeZone } from '@tests/locale';
import { renderScreen } from '@tests/renderScreen';
import { restService } from '@tests/restService';

import { DailyConversationTimer } from './DailyConversationTimer';
import { TodayTab } from './TodayTab';

jest.mock('@/core/logging');

const { signIn } = restService();
const today = jest.spyOn(TodayApi, 'today');
const DAY = 86_400_000;

const collection = (id: string, total: number): TodayItem => ({
  type: TodayItemType.Collection,
  item: {
    id,
    title: id,
    subtitle: '',
    total,
    items: [{ type: ItemType.questionPack, item: aPack() }],
  },
});

const show = (...entries: TodayItem[]) => {
  today.mockResolvedValue({ data: { today: entries } });
  renderScreen(TodayTab);
  return screen.findByText('Share with a friend');
};

beforeEach(async () => {
  clearRequestCache();
  await signIn('ann');
});

test.each([
  ['on the first day', false, 0, false],
  ['after a day', true, 1, false],
  ['with a partner', false, 1, true],
])('%s, the invitation to pair is shown: %s', async (_, isShown, days, pairingCompleted) => {
  const created = new Date(Date.now() - days * DAY).toISOString();
  changeProfile({ created, pairingCompleted });
  await show({ type: TodayItemType.PairingCard, item: null });
  expect(Boolean(screen.queryByText('Invite partner'))).toBe(isShown);
});

test('a collection has a link if it has more items', async () => {
  await show(collection('whole', 1), collection('packs', 8));
  expect(screen.getAllByText(/^See All/).map(link => link.props.children)).toEqual(['See All (8)']);
});

test.each([
  [ChallengeStatus.notJoined, 1],
  [ChallengeStatus.left, 1],
  [ChallengeStatus.joined, 0],
  [ChallengeStatus.completed, 0],
])('a challenge with the status %s has %s invitations', async (status, invitations) => {
  await show({ type: TodayItemType.Challenge, item: aChallenge({ status }) });
  expect(screen.queryAllByText('Monthly Challenge')).toHaveLength(invitations);
});

test('the countdown to the next question follows a journey to another time zone', async () => {
  setTimeZone('America/New_York');
  renderScreen(DailyConversationTimer);
  await screen.findByText(/^\d+h /);
  setTimeZone('Europe/Berlin');
  await waitFor(
    () => screen.getByText(new RegExp(`^${Math.floor(countDownToTomorrow() / 3600)}h `)),
    { timeout: 3000 },
  );
});

test('offers a retry if the feed can’t be loaded', async () => {
  today.mockResolvedValue(aFailure());
  renderScreen(TodayTab);
  const retry = await screen.findByText('Try again');
  today.mockResolvedValue({ data: { today: [collection('whole', 1)] } });
  fireEvent.press(retry);
  expect(await screen.findByText('whole')).toBeTruthy();
});

test('shows the survey even if the user has opened another screen in the meantime', async () => {
  changeProfile({ created: new Date().toISOString(), hasAccount: true });
  today.mockResolvedValue({ data: { today: [] } });
  let open: () => void = () => undefined;
  const Screen = () => {
    const { dispatch } = useNavigation();
    open = () => dispatch(StackActions.push('Screen', { isQuestion: true }));
    return useRoute().params ? <Text>A question</Text> : <TodayTab />;
  };
  renderScreen(Screen, undefined, { settings: { npsOverride: true } });
  await screen.findByText('Share with a friend');
  act(() => open());
  await screen.findByText('A question');
  expect(screen.queryByText(/^How likely are you/)).toBeNull();
  await screen.findByText(/^How likely are you/, undefined, { timeout: 5000 });
});

test('shows the survey only once, even if its conditions change while it is waiting', async () => {
  jest.spyOn(SummaryApi, 'get').mockImplementation(async () => {
    await sleep(300);
    // Enough for the rating prompt, too.
    return { data: { summary: { userQuestionCount: 5, userQuizCount: 0, userGameCount: 0 } } };
  });
  changeProfile({ created: new Date().toISOString(), hasAccount: true });
  today.mockResolvedValue({ data: { today: [] } });
  renderScreen(TodayTab, undefined, { settings: { npsOverride: true } });
  const question = /^How likely are you/;
  await screen.findByText(question, undefined, { timeout: 5000 });
  fireEvent.press(screen.getByLabelText('Close'));
  await waitForElementToBeRemoved(() => screen.queryByText(question));
  await act(() => sleep(1000));
  expect(screen.queryByText(question)).toBeNull();
});

test('opens the store’s rating dialog only when no modal is open', async () => {
  jest.spyOn(appReview, 'isAvailable').mockReturnValue(true);
  const request = jest.spyOn(appReview, 'request').mockResolvedValue(true);
  const summary = { userQuestionCount: 5, userQuizCount: 0, userGameCount: 0 };
  jest.spyOn(SummaryApi, 'get').mockResolvedValue({ data: { summary } });
  today.mockResolvedValue({ data: { today: [] } });
  let modals: ReturnType<typeof useModalManager> | undefined;
  let openToday: () => void = () => undefined;
  const Screen = () => {
    const [isOpen, setOpen] = useState(false);
    modals = useModalManager();
    openToday = () => setOpen(true);
    return isOpen ? <TodayTab /> : null;
  };
  renderScreen(Screen, undefined, { settings: {} });
  await waitFor(() => expect(modals).toBeDefined());
  act(() => void modals?.show(<Text>A modal</Text>));
  await screen.findByText('A modal');
  act(() => openToday());
  await screen.findByText('Share with a friend');
  await act(() => sleep(500));
  expect(request).not.toHaveBeenCalled();
  act(() => modals?.hide());
  await waitFor(() => expect(request).toHaveBeenCalled(), { timeout: 5000 });
});
