export {
  compensateOffset,
  countDownToTomorrow,
  daysToNow,
  formatDate,
  isSameDayRegardlessOfTimezone,
  minimumUserDate,
  nextMidnight,
  normaliseDateWithoutHours,
  nowDate,
  type DateInput,
} from './calendarDays';
export {
  distanceFromNow,
  getMonthAbbreviation,
  DateFormat,
  useDateFormat,
  useFormatDayMonth,
} from './dateFormats';
export { getTimezoneOffsetInMinutes, useUserLocale } from './useUserLocale';
