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
export { distanceFromNow } from './distanceFromNow';
export { getTimezoneOffsetInMinutes } from './getTimezoneOffsetInMinutes';
export { DateFormat, useDateFormat } from './useDateFormat';
export { useFormatDayMonth } from './useFormatDayMonth';
export { useUserLocale } from './useUserLocale';
