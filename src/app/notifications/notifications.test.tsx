import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';

import { cacheKeys } from '@/content/items';
import { ChatApi, ProfileApi, TodayApi } from '@/core/api';
import { useApi, useApiMutate } from '@/core/cache';
import { LocalNotificationType, showLocalNotification } from '@/core/notifications';
import { getSetting } from '@/core/settings';
import { sleep } from '@/lib/utils';
import { customerControls } from '@/services/customerMessaging';
import { notificationControls } from '@/services/localNotifications';
import { pushControls } from '@/services/pushMessaging';
import { TodayItemType, type TodayItem } from '@contract/content';
import '@tests/appState';
import { aGame, aQuestion, aQuiz } from '@tests/builders/conversations';
import { AlertingProviders } from '@tests/DataProviders';
import { wipeDevice } from '@tests/device';
import { opened } from '@tests/screenNavigation';

import { usePushNotifications } from './usePushNotifications';

jest.mock('@/core/logging');
jest.mock('@/navigation/routes', () => jest.requireActual('@tests/screenNavigation'));

const registerDevice = jest.spyOn(ChatApi, 'registerDevice').mockResolvedValue({});
const getToday = jest.spyOn(TodayApi, 'today').mockResolvedValue({});
const getProfile = jest.spyOn(ProfileApi, 'get').mockResolvedValue({});

const settle = () => act(() => sleep(0));

async function signIn<Result>(beside: () => Result) {
  const { result } = renderHook(
    () => {
      usePushNotifications();
      return beside();
    },
    { wrapper: AlertingProviders },
  );
  await settle();
  return result;
}

beforeEach(() => {
  wipeDevice();
  opened.length = 0;
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

test.each<[object, unknown[] | undefined]>([
  [{ deeplink: 'twained://us', id: 'q1' }, ['goToUsTab', 'profile']],
  [{ id: 'q1' }, ['goToQuestion', 'q1', 'push']],
  [{ type: 'daily_question' }, undefined],
  [{ type: 'daily_question', id: '..' }, undefined],
  [{ type: 'couple_quiz', quizId: 'z1' }, ['goToQuizIntro', 'z1', 'push']],
  [{ type: 'couple_quiz' }, ['goToQuizIntro', undefined, 'push']],
  [{ type: 'daily_tip', tipId: 't1' }, ['goToExercise', 't1', 'push']],
  [{ type: 'tip' }, undefined],
  [{ packId: 'p1', questionIndex: 0 }, ['goToPackQuestion', 'p1', { index: 0 }, 'push']],
  [{ packId: 'p1', questionIndex: '0' }, ['goToQuestionPack', 'p1', 'push']],
  [{ type: 'something new', gameId: 'g1' }, ['goToCoupleGame', 'g1', 'push']],
  [{ type: 'couple_game' }, undefined],
  [{}, undefined],
])('a tapped push with %j opens its screen', async (additionalData, expected) => {
  await signIn(() => undefined);
  await act(() => pushControls.open({ title: 'News', additionalData }));
  expect(opened).toEqual(expected ? [expected] : []);
  expect(getSetting('showUnsupportedModal')).toBe(false);
  expect(screen.queryByText('News')).toBeNull();
});

test.each(['something new', 'daily_tip'])(
  'a tapped push of the unknown kind "%s" asks for an update',
  async type => {
    pushControls.open({ additionalData: { type } });
    await signIn(() => undefined);
    expect([opened, getSetting('showUnsupportedModal')]).toEqual([[], true]);
  },
);

test.each([
  [{ id: 'q1' }, cacheKeys.question('q1')],
  [{ type: 'couple_quiz', quizId: 'z1' }, cacheKeys.quiz('z1')],
  [{ tipId: 't1' }, cacheKeys.exercise('t1')],
  [{ packId: 'p1' }, cacheKeys.questionPack('p1')],
  [{ gameId: 'g1' }, cacheKeys.coupleGame('g1')],
])('a push with %j refetches %s', async (additionalData, key) => {
  const fetcher = jest.fn(async () => 'item');
  await signIn(() => useApi(key, fetcher));
  expect(fetcher).toHaveBeenCalledTimes(1);
  act(() => pushControls.receive({ additionalData }));
  await settle();
  expect(fetcher).toHaveBeenCalledTimes(2);
  expect(getProfile).not.toHaveBeenCalled();
  act(() => pushControls.receive({ additionalData: {} }));
  expect(getProfile).toHaveBeenCalledTimes(1);
});

test('shows a push that arrives while the app is in use, and opens its screen when it is tapped', async () => {
  await signIn(() => undefined);
  jest.useFakeTimers();
  const tap = (title: string) => {
    fireEvent.press(screen.getByText(title));
    act(() => jest.advanceTimersByTime(1000));
  };
  act(() => pushControls.receive({ title: 'A tip', additionalData: { tipId: 't1' } }));
  expect(opened).toEqual([]);
  tap('A tip');
  expect(opened).toEqual([['goToExercise', 't1', 'push']]);

  const push = { title: 'Us', deeplink: 'twained://us' };
  act(() => customerControls.receive({ ...push, push_event_type: 'push_opened' }));
  expect(screen.queryByText('Us')).toBeNull();
  act(() => customerControls.receive({ ...push, push_event_type: 'push_received' }));
  tap('Us');
  expect(opened.at(-1)).toEqual(['goToUsTab', 'profile']);
});

test('the streak reminder opens the first of today’s activities that isn’t done', async () => {
  const cache = await signIn(useApiMutate);
  const yesterday: TodayItem[] = [{ type: TodayItemType.Question, item: aQuestion({ id: 'q0' }) }];
  await act(() => cache.current(cacheKeys.today, yesterday, false));
  const remind = async (userHappiness: number | undefined, hasUserAnswer: boolean) => {
    const today: TodayItem[] = [
      { type: TodayItemType.Question, item: aQuestion({ id: 'q1', hasUserAnswer }) },
      { type: TodayItemType.Quiz, item: aQuiz({ id: 'z1', userHappiness }) },
      { type: TodayItemType.CoupleGame, item: aGame({ id: 'g1' }) },
    ];
    getToday.mockResolvedValue({ data: { today } });
    const time = Date.now() + 1000;
    const type = LocalNotificationType.StreakReminder;
    showLocalNotification({ id: 1200101, title: 'Streak', body: '', type, time });
    act(() => notificationControls.tap(1200101));
    await settle();
  };
  await remind(undefined, false);
  await remind(3, false);
  await remind(3, true);
  expect(opened).toEqual([
    ['goToQuizIntro', 'z1', 'reminder'],
    ['goToQuestion', 'q1', 'reminder'],
    ['goToCoupleGame', 'g1', 'reminder'],
  ]);
});

test('a chat push opens its conversation, even from before the sign-in, unless the app is in use', async () => {
  const finish = jest.fn();
  const report = (channelId: string, foreground = false) =>
    act(() =>
      notificationControls.report({
        foreground,
        userInfo: {
          type: 'partner_chat',
          conversationId: 'z1',
          conversationType: 'quiz',
          channelId,
        },
        finish,
      }),
    );
  await report('messaging:1');
  expect(opened).toEqual([]);
  await signIn(() => undefined);
  await report('messaging:1', true);
  await report('messaging:twncht1');
  await report('');
  const results = ['goToQuizResults', 'z1', false, 'chat_push'];
  expect(opened).toEqual([results, ['goToCoupleChat'], results]);
  expect(finish).toHaveBeenCalledTimes(4);
});

test('sends the device’s push token to the chat service', async () => {
  await signIn(() => undefined);
  expect(registerDevice).toHaveBeenCalledWith('local-push-token');
  expect(getSetting('lastKnownPushToken')).toBe('local-push-token');
});
