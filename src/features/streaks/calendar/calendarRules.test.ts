import { SupportedLanguages } from '@contract/profile';

import { barsOf, pageBounds, weekdaysOf, weeksOf } from './calendarRules';

const { English, French, German } = SupportedLanguages;

test.each([
  [English, 'Sun', '2027-02-28', 5],
  [French, 'Lun', '2027-03-01', 5],
  [German, 'Mon', '2027-03-01', 5],
])('in %s, weeks start on %s', (language, weekday, first, weeks) => {
  const month = weeksOf(new Date(2027, 2, 31), language);
  expect(weekdaysOf(language)[0]).toBe(weekday);
  expect(month[0]?.[0]?.date).toBe(first);
  expect(month).toHaveLength(weeks);
  const days = month.flat().filter(({ isInMonth }) => isInMonth);
  expect(days.map(({ day }) => day)).toEqual(Array.from({ length: 31 }, (_, index) => index + 1));
});

const entry = { user: { marked: true, start: true, end: true } };

test.each([
  ['between the first activity and today', { '2026-11-30': entry }, 11, true, true],
  [
    'in the month of the first activity',
    { '2026-12-30': entry, '2027-01-02': entry },
    11,
    false,
    true,
  ],
  ['without any activity', {}, 12, false, false],
])('%s, the calendar has the right buttons', (_, data, month, back, forward) => {
  expect(pageBounds(data, new Date(2026, month, 1), '2027-01-15')).toEqual({
    canGoBack: back,
    canGoForward: forward,
  });
});

test('a row is alone if the other one is hidden', () => {
  const both = barsOf(entry, 0, { showUser: true, showPartner: true });
  expect(both).toMatchObject([
    { user: true, single: false, marked: true, leftEdge: true, rightEdge: false },
    { user: false, single: false },
  ]);
  expect(both[1]?.marked).toBeUndefined();
  expect(barsOf(entry, 6, { showUser: true, showPartner: false })).toMatchObject([
    { user: true, single: true, rightEdge: true },
  ]);
});
