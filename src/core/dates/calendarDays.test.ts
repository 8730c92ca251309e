import { setTimeZone } from '@tests/locale';

import {
  compensateOffset,
  countDownToTomorrow,
  daysToNow,
  formatDate,
  isSameDayRegardlessOfTimezone,
  minimumUserDate,
  normaliseDateWithoutHours,
} from '.';

afterEach(() => jest.useRealTimers());

const at = (localTime: string) => jest.useFakeTimers({ now: new Date(localTime) });

const zones = [
  'UTC',
  'Europe/Berlin',
  'America/New_York',
  'America/Santiago',
  'Australia/Sydney',
  'Asia/Kolkata',
  'Pacific/Kiritimati',
];

test.each(zones)('a day picked in %s is the same day after it was sent, all year round', zone => {
  setTimeZone(zone);
  for (let day = 1; day <= 365; day++) {
    for (const hour of [0, 12, 23]) {
      const picked = new Date(2026, 0, day, hour, 30);
      const sent = normaliseDateWithoutHours(picked);
      expect(sent.toISOString()).toBe(`${formatDate(picked)}T00:00:00.000Z`);
      expect(formatDate(compensateOffset(sent))).toBe(formatDate(picked));
      expect(isSameDayRegardlessOfTimezone(sent, picked)).toBe(true);
    }
  }
});

test.each([
  ['Europe/Berlin', '2026-12-17T00:30', '2026-12-17T00:00:00.000Z'],
  ['America/New_York', '2026-12-17T21:00', '2026-12-17T00:00:00.000Z'],
  ['Australia/Sydney', '2026-10-04T00:00', '2026-10-04T00:00:00.000Z'],
  ['America/Santiago', '2026-04-05T00:00', '2026-04-05T00:00:00.000Z'],
])('in %s, %s is sent as %s', (zone, local, sent) => {
  setTimeZone(zone);
  expect(normaliseDateWithoutHours(new Date(local)).toISOString()).toBe(sent);
});

test.each([
  ['2026-12-17T12:00', '2026-12-16T00:00', 1],
  ['2026-12-17T12:00', '2026-12-18T00:00', 0],
  ['2026-12-17T12:00', '2026-12-19T13:00', -2],
  // 29 March has only 23 hours here, because of daylight saving time.
  ['2026-03-29T12:00', '2026-03-28T12:00', 1],
])('at %s, %s was %d days ago', (now, date, days) => {
  setTimeZone('Europe/Berlin');
  at(now);
  expect(daysToNow(new Date(date))).toBe(days);
});

test('counts down to local midnight, even when the clocks change', () => {
  setTimeZone('Europe/Berlin');
  at('2026-12-17T23:59:30');
  expect(countDownToTomorrow()).toBe(30);
  at('2026-03-29T01:00');
  expect(countDownToTomorrow()).toBe(22 * 60 * 60);
});

test('users must be at least 17, also those born on a leap day', () => {
  at('2028-02-29T10:00');
  expect(minimumUserDate()).toEqual(new Date('2011-02-28T10:00'));
});
