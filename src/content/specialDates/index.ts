export type { DateInput } from './changeSpecialDates';
export type { ShownDate, ShownDateType, TimeTogether } from './occurrences';
export { useSpecialDates } from './useSpecialDates';
