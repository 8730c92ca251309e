import { act, renderHook } from '@testing-library/react-native';

import { SpecialDateApi } from '@/core/api';
import type { ApiResult } from '@/core/requests';
import { ProfileActions, store } from '@/core/store';
import type { SpecialDate } from '@contract/profile';
import { DataProviders } from '@tests/DataProviders';
import { setTimeZone } from '@tests/locale';

import { getTimeTogether, parseStringIsoDay, toShownDates } from './occurrences';
import { useSpecialDates } from './useSpecialDates';

jest.mock('@/core/logging');

const stored = (day: string) => `${day}T00:00:00.000Z`;
const aDate = (changes: Partial<SpecialDate> = {}): SpecialDate => ({
  id: 'picnic',
  type: 'otherSpecialDate',
  title: 'Picnic',
  whenHappened: stored('2020-05-10'),
  setBy: 'ben',
  ...changes,
});

describe.each(['America/Los_Angeles', 'Europe/Berlin', 'Pacific/Auckland'])('in %s', zone => {
  beforeAll(() => setTimeZone(zone));

  /** `now` is the local time. */
  test.each<[day: string, now: string, next: string, flag: 'today' | 'soon' | '']>([
    ['2020-05-10', '2026-05-10T00:05', '2026-05-10', 'today'],
    ['2020-05-10', '2026-05-10T23:55', '2026-05-10', 'today'],
    ['2020-05-10', '2026-05-11T00:05', '2027-05-10', ''],
    ['2020-05-10', '2026-05-07T12:00', '2026-05-10', 'soon'],
    ['2020-05-10', '2026-05-02T12:00', '2026-05-10', ''],
    ['2020-01-01', '2026-12-31T23:00', '2027-01-01', 'soon'],
    ['2020-02-29', '2026-02-28T12:00', '2026-03-01', 'soon'],
    ['2020-02-29', '2026-03-01T12:00', '2026-03-01', 'today'],
    ['2020-02-29', '2028-02-29T12:00', '2028-02-29', 'today'],
    ['2020-03-29', '2026-03-29T03:30', '2026-03-29', 'today'],
  ])('the next occurrence of %s after %s is %s %s', (day, now, next, flag) => {
    const dates = { specialDates: [aDate({ whenHappened: stored(day) })] };
    const [shown] = toShownDates(dates, '', new Date(now));
    expect(shown?.next.toISOString()).toBe(stored(next));
    expect([shown?.isToday, shown?.isSoon]).toEqual([flag === 'today', flag === 'soon']);
    expect(shown?.whenHappened).toEqual(new Date(`${day}T00:00`));
  });

  test('counts the time together in calendar days', () => {
    const since = parseStringIsoDay(stored('2024-01-31'));
    expect(getTimeTogether(since, new Date('2025-03-01T09:00'))).toMatchObject({ years: 1 });
    expect(getTimeTogether(since, new Date('2024-02-01T00:00'))).toEqual({
      years: 0,
      months: 0,
      days: 1,
    });
    expect(getTimeTogether(since, new Date('2024-01-30T23:00'))).toMatchObject({ days: 0 });
    const leapDay = parseStringIsoDay(stored('2020-02-29'));
    expect(getTimeTogether(leapDay, new Date('2027-02-28T12:00'))).toEqual({
      years: 7,
      months: 0,
      days: 0,
    });
  });
});

test('lists the anniversary before another date on the same day', () => {
  const dates = {
    startedDatingDate: stored('2020-05-10'),
    specialDates: [aDate(), aDate({ id: 'first', whenHappened: stored('2020-05-09') })],
  };
  const ids = toShownDates(dates, 'Us', new Date('2026-01-01T12:00')).map(({ id }) => id);
  expect(ids).toEqual(['first', 'togetherSince', 'picnic']);
});

describe('reverts what the service refuses:', () => {
  const refused: ApiResult<never> = { error: 'refused', notFound: false };
  const profile = () => store.getState().profile;
  const render = () => renderHook(useSpecialDates, { wrapper: DataProviders }).result;

  beforeEach(() => {
    store.dispatch({
      type: ProfileActions.UPDATE_PROFILE,
      payload: {
        userId: 'ann',
        startedDatingDate: stored('2020-05-10'),
        startedDatingDateSetBy: 'ben',
        specialDates: [aDate()],
      },
    });
  });

  test.each<[string, (dates: ReturnType<typeof useSpecialDates>) => Promise<boolean>]>([
    ['an anniversary', ({ setStartedDatingDate }) => setStartedDatingDate(new Date(2021, 1, 1))],
    [
      'its removal',
      dates => dates.removeSpecialDate({ id: 'togetherSince', type: 'togetherSince' }),
    ],
    ['a removal', dates => dates.removeSpecialDate(aDate())],
    [
      'a change',
      dates => dates.updateSpecialDate('picnic', { ...aDate(), whenHappened: new Date() }),
    ],
    ['a new date', dates => dates.addSpecialDate({ ...aDate(), whenHappened: new Date() })],
  ])('%s', async (_, write) => {
    for (const operation of Object.keys(SpecialDateApi) as (keyof typeof SpecialDateApi)[])
      jest.spyOn(SpecialDateApi, operation).mockResolvedValue(refused);
    const before = profile();
    const result = render();
    await act(async () => expect(await write(result.current)).toBe(false));
    expect(profile()).toEqual(before);
  });

  test('keeps a date that the partner has added in the meantime', async () => {
    const result = render();
    jest.spyOn(SpecialDateApi, 'addSpecialDate').mockResolvedValue({ data: 'mine' });
    const { addSpecialDate } = result.current;
    const theirs = aDate({ id: 'theirs' });
    act(() => {
      const specialDates = [aDate(), theirs];
      store.dispatch({ type: ProfileActions.UPDATE_PROFILE, payload: { specialDates } });
    });
    await act(() => addSpecialDate({ ...aDate(), whenHappened: new Date(2020, 1, 1, 18) }));
    expect(profile().specialDates?.map(({ id }) => id)).toEqual(['picnic', 'theirs', 'mine']);
    expect(profile().specialDates?.at(-1)).toMatchObject({
      whenHappened: stored('2020-02-01'),
      setBy: 'ann',
    });
  });
});
