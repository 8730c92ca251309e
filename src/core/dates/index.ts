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
export { distanceFromNow } from './dateLocale';
export { getTimezoneOffsetInMinutes, useUserLocale } from './useUserLocale';
export { DateFormat, useDateFormat } from './useDateFormat';
export { useFormatDayMonth } from './useFormatDayMonth';
