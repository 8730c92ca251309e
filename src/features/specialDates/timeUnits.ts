import type { TextKey } from '@/core/texts';

export const TIME_UNITS = ['years', 'months', 'days'] as const;

const UNITS = {
  years: ['misc.year', 'misc.years'],
  months: ['misc.month', 'misc.months'],
  days: ['misc.day', 'misc.days'],
} satisfies Record<string, [one: TextKey, others: TextKey]>;

/** The text of a unit, in the singular or plural. */
export const unitOf = (unit: keyof typeof UNITS, count: number) => UNITS[unit][count === 1 ? 0 : 1];
