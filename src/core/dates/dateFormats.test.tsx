import { act, renderHook } from '@testing-library/react-native';
import { getLocales } from 'expo-localization';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { logError } from '@/core/logging';
import { store } from '@/core/store';
import { changeLanguage } from '@/core/texts';
import { type ProfileLocale, SupportedLanguages } from '@contract/profile';
import { changeProfile, storeSettings } from '@tests/DataProviders';
import { aLocale, setTimeZone } from '@tests/locale';

import {
  DateFormat,
  distanceFromNow,
  getMonthAbbreviation,
  getTimezoneOffsetInMinutes,
  useDateFormat,
  useFormatDayMonth,
  useUserLocale,
} from '.';

jest.mock('expo-localization');
jest.mock('@/core/logging');

const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>{children}</Provider>
);

const withLocale = <Result,>(locale: ProfileLocale | undefined, useResult: () => Result) => {
  changeProfile({ locale });
  return renderHook(useResult, { wrapper }).result.current;
};

const date = new Date(2026, 11, 17, 9, 5);

test.each<[ProfileLocale | undefined, string[]]>([
  [undefined, ['Dec 17, 2026', 'December 17th, 2026', 'December ‘26', '09:05', '17 Dec']],
  [{}, ['Dec 17, 2026', 'December 17th, 2026', 'December ‘26', '09:05', '17 Dec']],
  [
    { languageTag: 'de-DE' },
    ['17. Dez. 2026', '17. Dezember 2026', 'Dezember ‘26', '09:05', '17 Dez.'],
  ],
  [
    { languageTag: 'fr-FR' },
    ['17 déc. 2026', '17 décembre 2026', 'décembre ‘26', '09:05', '17 déc.'],
  ],
])('with the locale %j, dates are written as %j', (locale, texts) => {
  const format = withLocale(locale, useDateFormat);
  const formatDayMonth = withLocale(locale, useFormatDayMonth);
  expect([
    format(DateFormat.ShortDayMonthFormat, date),
    format(DateFormat.DayMonthYearFormat, date),
    format(DateFormat.MonthShortYearFormat, date),
    format('HH:mm', date),
    formatDayMonth(date),
  ]).toEqual(texts);
});

test('writes dates in English and logs an error if the language isn’t supported', () => {
  const unknown = { languageTag: 'es-ES' } as unknown as ProfileLocale;
  expect(withLocale(unknown, useFormatDayMonth)(date)).toBe('Thu Dec 17 2026');
  expect(logError).toHaveBeenCalledWith(expect.any(Error), 'could not formate day month');
});

test('a profile without a locale gets the same English one each time', () => {
  const first = withLocale(undefined, useUserLocale);
  expect(first).toEqual({ languageISO: 'en', languageTag: 'en-US' });
  expect(withLocale(undefined, useUserLocale)).toBe(first);
});

test.each([
  ['en', 72, 'In 3 days'],
  ['en', 60, 'In 3 days'],
  ['en', 59, 'In 2 days'],
  ['en', -72, '3 days ago'],
  ['es', 72, 'In 3 days'],
  ['de', 72, 'In 3 Tagen'],
  ['fr', -24, 'Il y a 1 jour'],
])('on a device set to %s, a day %d hours away is written as “%s”', (languageCode, hours, text) => {
  jest.mocked(getLocales).mockReturnValue([aLocale({ languageCode })]);
  setTimeZone('America/New_York');
  const localMidnight = new Date(2026, 11, 17).getTime();
  expect(distanceFromNow(Date.UTC(2026, 11, 17), localMidnight - hours * 3_600_000)).toBe(text);
});

test.each(['2027-03-28', '2027-10-31'])(
  'the day after %s is in 1 day, although the clocks change',
  day => {
    setTimeZone('Europe/Berlin');
    jest.mocked(getLocales).mockReturnValue([aLocale()]);
    const today = new Date(`${day}T00:00`);
    expect(distanceFromNow(Date.parse(day) + 86_400_000, today)).toBe('In 1 day');
  },
);

test('a preview of later days changes the reported time-zone offset', () => {
  setTimeZone('Europe/Berlin');
  jest.useFakeTimers({ now: Date.UTC(2026, 6, 1) });
  expect(getTimezoneOffsetInMinutes()).toBe(-120);
  storeSettings({ previewConversationsOffset: 7 });
  expect(getTimezoneOffsetInMinutes()).toBe(-10_080);
  jest.useRealTimers();
});

test('until the user chooses a language, dates have the language of the texts', async () => {
  setTimeZone('America/New_York');
  jest.mocked(getLocales).mockReturnValue([aLocale({ languageCode: 'fr' })]);
  const { result } = renderHook(() => [useUserLocale().languageTag, useFormatDayMonth()(date)], {
    wrapper,
  });
  for (const locale of [undefined, {}]) {
    changeProfile({ locale });
    await act(() => changeLanguage(SupportedLanguages.German));
    expect(result.current).toEqual(['de-DE', '17 Dez.']);
    expect(distanceFromNow(date, date.getTime() - 72 * 3_600_000)).toMatch(/^In \d Tagen$/);
    expect(getMonthAbbreviation(Date.UTC(2026, 11, 1))).toBe('Dez');
    await act(() => changeLanguage(SupportedLanguages.English));
    expect(result.current).toEqual(['en-US', '17 Dec']);
    expect(getMonthAbbreviation(Date.UTC(2026, 11, 1))).toBe('Dec');
  }
});
