import { subYears } from 'date-fns/subYears';

import { nowDate } from '@/core/dates';

/** Where a picker without a value opens: near a usual birth date, or near a usual special date. */
export const getInitialDate = (age?: boolean) => subYears(nowDate(), age ? 18 : 2);
