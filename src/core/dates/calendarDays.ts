import { addDays } from 'date-fns/addDays';
import { differenceInDays } from 'date-fns/differenceInDays';
import { differenceInSeconds } from 'date-fns/differenceInSeconds';
import { isSameDay } from 'date-fns/isSameDay';
import { startOfDay } from 'date-fns/startOfDay';
import { subYears } from 'date-fns/subYears';

/** An instant, or its milliseconds since the epoch. */
export type DateInput = Date | number;

const MINIMUM_AGE = 17;

export const nowDate = (): Date => new Date();

/** Whole calendar days between the date and now; positive for dates in the past. */
export const daysToNow = (date: DateInput): number => differenceInDays(nowDate(), date);

/** The latest birth date that the app accepts. */
export const minimumUserDate = (): Date => subYears(nowDate(), MINIMUM_AGE);

export const countDownToTomorrow = (): number => {
  const now = nowDate();
  return differenceInSeconds(startOfDay(addDays(now, 1)), now);
};

/** Rounded up to the next second, since the service has the new feed only after midnight. */
export const nextMidnight = (): number =>
  Math.ceil(Date.now() / 1000 + countDownToTomorrow()) * 1000;

/**
 * A day that a user picks is sent as UTC midnight. This returns local midnight of the same
 * day. It copies year, month and day, because adding the time-zone offset fails on days on
 * which the clocks change at midnight.
 */
export const compensateOffset = (date: DateInput): Date => {
  const utc = new Date(date);
  return new Date(
    utc.getUTCFullYear(),
    utc.getUTCMonth(),
    utc.getUTCDate(),
    utc.getUTCHours(),
    utc.getUTCMinutes(),
    utc.getUTCSeconds(),
    utc.getUTCMilliseconds(),
  );
};

/** The reverse: UTC midnight of the local day of the date. */
export const normaliseDateWithoutHours = (date: DateInput): Date => {
  const local = new Date(date);
  return new Date(Date.UTC(local.getFullYear(), local.getMonth(), local.getDate()));
};

/** The local day as "yyyy-MM-dd". The start needs it, so it does without the large formatter of date-fns. */
export const formatDate = (date: DateInput): string =>
  normaliseDateWithoutHours(date).toISOString().slice(0, 10);

export const isSameDayRegardlessOfTimezone = (
  date: DateInput,
  other: DateInput = nowDate(),
): boolean => isSameDay(compensateOffset(date), other);
