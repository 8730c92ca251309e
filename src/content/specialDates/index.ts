export { type DateInput, useSpecialDates } from './useSpecialDates';
export type { ShownDate, ShownDateType } from './occurrences';
