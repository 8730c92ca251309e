export { type DateInput, useSpecialDates } from './useSpecialDates';
export type { ShownDate, ShownDateType, TimeTogether } from './occurrences';
