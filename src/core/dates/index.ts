export {
  compensateOffset,
  countDownToTomorrow,
  daysToNow,
  formatDate,
  getMonthAbbreviation,
  isSameDayRegardlessOfTimezone,
  minimumUserDate,
  normaliseDateWithoutHours,
  nowDate,
  type DateInput,
} from './calendarDays';
export { distanceFromNow, DateFormat, useDateFormat, useFormatDayMonth } from './dateFormats';
export { getTimezoneOffsetInMinutes, useUserLocale } from './useUserLocale';
