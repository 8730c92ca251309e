import { addMonths } from 'date-fns/addMonths';
import { differenceInDays } from 'date-fns/differenceInDays';
import { differenceInMonths } from 'date-fns/differenceInMonths';

import { compensateOffset, normaliseDateWithoutHours, nowDate } from '@/core/dates';
import type { ProfileRecord, SpecialDate, SpecialDateType } from '@contract/profile';

import { daysFromNow } from '../rules';

/** The anniversary is listed with the special dates, under a type of its own. */
export type ShownDateType = SpecialDateType | 'togetherSince';

export interface ShownDate extends Omit<SpecialDate, 'type' | 'whenHappened'> {
  type: ShownDateType;
  /** Local midnight of the day. */
  whenHappened: Date;
  /** The next occurrence, at UTC midnight. */
  next: Date;
  isToday: boolean;
  isSoon: boolean;
}

interface TimeTogether {
  years: number;
  months: number;
  days: number;
}

const SOON_DAYS = 7;

/** Days are stored as UTC midnight; here they are local midnight of the same day. */
export const parseStringIsoDay = (day: string): Date => compensateOffset(new Date(day));

/**
 * The next occurrence of a day, today included, in the user's time zone. 29
 * February falls on 1 March in other years.
 */
export function getNextSpecialDateDate(date: Date, now = nowDate()): Date {
  const today = normaliseDateWithoutHours(now);
  const inYear = (year: number) => new Date(Date.UTC(year, date.getUTCMonth(), date.getUTCDate()));
  const year = today.getUTCFullYear();
  return inYear(year) < today ? inYear(year + 1) : inYear(year);
}

export function getTimeTogether(since: Date | undefined, now = nowDate()): TimeTogether {
  if (!since || since > now) return { years: 0, months: 0, days: 0 };
  // `intervalToDuration` can return 12 months: from 29 February to 28 February of another year.
  const months = differenceInMonths(now, since);
  const days = differenceInDays(now, addMonths(since, months));
  return { years: Math.floor(months / 12), months: months % 12, days };
}

type Dates = Pick<ProfileRecord, 'startedDatingDate' | 'startedDatingDateSetBy' | 'specialDates'>;

/** The anniversary and all other dates, the next one first. */
export function toShownDates(
  { startedDatingDate, startedDatingDateSetBy = '', specialDates = [] }: Dates,
  anniversaryTitle: string,
  now = nowDate(),
): ShownDate[] {
  const anniversary = startedDatingDate && {
    id: 'togetherSince',
    type: 'togetherSince' as const,
    title: anniversaryTitle,
    whenHappened: startedDatingDate,
    setBy: startedDatingDateSetBy,
  };
  return [...(anniversary ? [anniversary] : []), ...specialDates]
    .map(date => {
      const next = getNextSpecialDateDate(new Date(date.whenHappened), now);
      const isToday = next.getTime() === normaliseDateWithoutHours(now).getTime();
      const isSoon = !isToday && daysFromNow(compensateOffset(next), now.getTime()) < SOON_DAYS;
      return { ...date, whenHappened: parseStringIsoDay(date.whenHappened), next, isToday, isSoon };
    })
    .sort((a, b) => a.next.getTime() - b.next.getTime());
}
