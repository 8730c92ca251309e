import { analytics } from '@/core/analytics';
import { StreaksApi } from '@/core/api';
import { ActionType, store, StreakLocalActions, type StreakLocalState } from '@/core/store';
import { enqueueAction, popAction } from '@/navigation/postActivity';
import { localNotifications } from '@/services/localNotifications';
import { permissions } from '@/services/permissions';
import { aFailure } from '@tests/builders/failures';
import { setTimeZone } from '@tests/locale';

import { findStreakFollowUp } from './index';
import { dayOfStamp, reminderTime } from './streakRules';

const zones = ['America/Los_Angeles', 'Europe/Berlin', 'Pacific/Auckland'];
const at = (local: string) => new Date(local).getTime();

describe.each(zones)('in %s', zone => {
  beforeEach(() => setTimeZone(zone));

  test.each(['00:01', '06:30', '12:00', '21:59', '23:59'])(
    'a timestamp at %s belongs to its local day, and midnight in UTC to the day in UTC',
    time => {
      expect(dayOfStamp(at(`2027-03-14T${time}`))).toBe('2027-03-14');
      expect(dayOfStamp(Date.UTC(2027, 2, 14))).toBe('2027-03-14');
    },
  );

  test('schedules the reminder for nine in the evening, even when the clocks change', () => {
    for (const day of ['2027-03-13', '2027-03-27', '2027-04-03'])
      expect(new Date(reminderTime(at(`${day}T23:30`))).getHours()).toBe(21);
  });
});

const track = jest.spyOn(analytics, 'track').mockImplementation();
const openStreak = jest.spyOn(StreaksApi, 'getOpenStreak');
const queue = () => store.getState().modalManager.actionQueue;
const now = at('2027-01-10T18:00');

const remember = (payload: Partial<StreakLocalState>) =>
  store.dispatch({ type: StreakLocalActions.UPDATE_STREAK, payload });

async function complete(remote?: { days: number; lastGoalUserTimestamp: number }) {
  openStreak.mockResolvedValue(
    remote ? { data: { streakResult: { success: true, streak: remote } } } : aFailure(),
  );
  (await findStreakFollowUp({ event: 4 }))?.();
  // The reminder is scheduled after the permission was checked.
  await new Promise(process.nextTick);
}

describe('a completed activity', () => {
  beforeEach(() => {
    setTimeZone('Europe/Berlin');
    jest.useFakeTimers({ now, doNotFake: ['nextTick'] });
    remember({ currentStreak: 4, streakCompleted: 0, streakModalLastShown: 0 });
    while (queue().length) store.dispatch(popAction());
    track.mockClear();
  });
  afterEach(() => jest.useRealTimers());

  test.each([
    ['continues yesterday’s streak', at('2027-01-09T18:00'), undefined, 5, now],
    ['continues one marked by its day', Date.UTC(2027, 0, 9), undefined, 5, now],
    ['begins anew after a gap', at('2027-01-07T18:00'), undefined, 1, now],
    ['counts a day once', at('2027-01-10T08:00'), undefined, 4, at('2027-01-10T08:00')],
    [
      'takes over what the service counts',
      0,
      { days: 9, lastGoalUserTimestamp: now - 5 },
      9,
      now - 5,
    ],
  ])('%s', async (_, streakCompleted, remote, currentStreak, completed) => {
    remember({ streakCompleted });
    await complete(remote);
    expect(store.getState().streaks).toMatchObject({ currentStreak, streakCompleted: completed });
    expect(queue()).toMatchObject([{ type: ActionType.ShowStreakModal }]);
    expect(track).toHaveBeenCalledWith('daily_goal_completed', { streak: currentStreak });
  });

  test('is celebrated although the service doesn’t reply in time', async () => {
    openStreak.mockReturnValue(new Promise(() => undefined));
    const followUp = findStreakFollowUp({ event: 4 });
    await jest.advanceTimersByTimeAsync(9_000);
    (await followUp)?.();
    expect(queue()).toMatchObject([{ type: ActionType.ShowStreakModal }]);
  });

  test('is celebrated although yesterday’s celebration was never shown', async () => {
    jest.setSystemTime(at('2027-01-09T23:00'));
    store.dispatch(enqueueAction({ type: ActionType.ShowStreakModal }));
    jest.setSystemTime(now);
    await complete();
    expect(queue()).toHaveLength(2);
  });

  test('is celebrated although yesterday’s celebration was closed only today', async () => {
    jest.setSystemTime(at('2027-01-09T23:59'));
    await complete();
    jest.setSystemTime(now);
    queue()[0]?.onDismiss?.();
    store.dispatch(popAction());
    await complete();
    expect(queue()).toHaveLength(1);
  });

  test('is celebrated although yesterday’s celebration was closed where it is today already', async () => {
    setTimeZone('America/New_York');
    jest.setSystemTime(at('2027-01-09T20:00'));
    await complete({ days: 1, lastGoalUserTimestamp: Date.UTC(2027, 0, 9) });
    queue()[0]?.onDismiss?.();
    store.dispatch(popAction());

    setTimeZone('Europe/Berlin');
    jest.setSystemTime(now);
    await complete({ days: 2, lastGoalUserTimestamp: Date.UTC(2027, 0, 10) });
    expect(queue()).toHaveLength(1);
  });

  test('moves the reminder to the next evening', async () => {
    jest.spyOn(permissions, 'check').mockResolvedValue('granted');
    const calls: unknown[] = [];
    jest.spyOn(localNotifications, 'cancel').mockImplementation(id => void calls.push(id));
    jest
      .spyOn(localNotifications, 'show')
      .mockImplementation(({ id, date }) => void calls.push([id, date?.getTime()]));
    remember({ currentStreak: 0 });
    await complete();
    expect(calls).toEqual(['1200101', [1200101, at('2027-01-11T21:00')]]);
  });

  test('is celebrated once a day; after a restart, a celebration that wasn’t closed is shown again', async () => {
    await Promise.all([complete(), complete()]);
    expect(queue()).toHaveLength(1);

    // Simulates a restart of the app.
    store.dispatch(popAction());
    await complete();
    expect(queue()).toHaveLength(1);

    queue()[0]?.onDismiss?.();
    store.dispatch(popAction());
    await complete();
    expect(queue()).toHaveLength(0);
    expect(store.getState().streaks.currentStreak).toBe(1);
  });

  test('isn’t celebrated again if the celebration was closed during the request', async () => {
    await complete();
    const second = complete();
    queue()[0]?.onDismiss?.();
    store.dispatch(popAction());
    await second;
    expect(queue()).toHaveLength(0);
  });
});
