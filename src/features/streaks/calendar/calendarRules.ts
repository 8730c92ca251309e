import { formatDate } from '@/core/dates';
import { SupportedLanguages } from '@contract/profile';
import type { StreakDay, StreaksActivity } from '@contract/progress';

export type CalendarData = StreaksActivity['calendar'];

/** Sunday first. */
const weekdayNames: Record<SupportedLanguages, string[]> = {
  [SupportedLanguages.English]: ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'],
  [SupportedLanguages.French]: ['Dim', 'Lun', 'Mar', 'Mer', 'Jeu', 'Ven', 'Sam'],
  [SupportedLanguages.German]: ['Son', 'Mon', 'Die', 'Mit', 'Don', 'Fre', 'Sam'],
};

/** Weeks start on Sunday in English, else on Monday. */
const firstWeekday = (locale: SupportedLanguages) =>
  locale === SupportedLanguages.English ? 0 : 1;

export const weekdaysOf = (locale: SupportedLanguages) => {
  const names = weekdayNames[locale];
  const first = firstWeekday(locale);
  return [...names.slice(first), ...names.slice(0, first)];
};

export interface CalendarDate {
  /** As "yyyy-MM-dd". */
  date: string;
  day: number;
  isInMonth: boolean;
}

/** All weeks of a month, including the days of the neighbouring months in them. */
export function weeksOf(month: Date, locale: SupportedLanguages): CalendarDate[][] {
  const [year, index] = [month.getFullYear(), month.getMonth()];
  const before = (new Date(year, index, 1).getDay() - firstWeekday(locale) + 7) % 7;
  const length = new Date(year, index + 1, 0).getDate();
  return Array.from({ length: Math.ceil((before + length) / 7) }, (_week, week) =>
    Array.from({ length: 7 }, (_day, weekday) => {
      const date = new Date(year, index, 1 - before + week * 7 + weekday);
      return {
        date: formatDate(date),
        day: date.getDate(),
        isInMonth: date.getMonth() === index,
      };
    }),
  );
}

const monthOf = (date: string) => date.slice(0, 7);

/** Whether there is a month before and after this one. The calendar runs from the first activity to today. */
export function pageBounds(data: CalendarData, month: Date, today: string) {
  const [earliest = today] = Object.keys(data).sort();
  const shown = monthOf(formatDate(month));
  return { canGoBack: shown > monthOf(earliest), canGoForward: shown < monthOf(today) };
}

export interface DayBar extends Partial<StreakDay> {
  user: boolean;
  /** The other row is hidden. */
  single: boolean;
  /** The day begins or ends its week. */
  leftEdge: boolean;
  rightEdge: boolean;
}

/** The bars of a day; the user's is first. A hidden row has none. */
export function barsOf(
  entry: CalendarData[string] | undefined,
  weekday: number,
  { showUser, showPartner }: { showUser: boolean; showPartner: boolean },
): DayBar[] {
  const edges = { leftEdge: weekday === 0, rightEdge: weekday === 6 };
  return [
    ...(showUser ? [{ user: true, single: !showPartner, ...edges, ...entry?.user }] : []),
    ...(showPartner ? [{ user: false, single: !showUser, ...edges, ...entry?.partner }] : []),
  ];
}
