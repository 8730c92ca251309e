import { useMemo } from 'react';

import { useToday } from '@/core/hooks';
import { useCurrentPairing, useProfile } from '@/core/profile';
import { useTranslation } from '@/core/texts';

import { specialDateOperations, type DateInput } from './changeSpecialDates';
import { getTimeTogether, parseStringIsoDay, toShownDates, type ShownDate } from './occurrences';

/** The couple's dates as the user's own calendar has them today, and what changes them. */
export function useSpecialDates() {
  const t = useTranslation();
  const today = useToday();
  const { profile, refreshProfile } = useProfile();
  const { name, partnerName } = useCurrentPairing();
  const { userId, startedDatingDate: day, startedDatingDateSetBy, specialDates } = profile;

  const shown = useMemo(() => {
    const title = t('us.add_special_date_type_our_anniversary_title');
    const startedDatingDate = day ? parseStringIsoDay(day) : undefined;
    const dates = { startedDatingDate: day, startedDatingDateSetBy, specialDates };
    const all = toShownDates(dates, title);
    return {
      /** Worked out anew on each day. */
      today,
      specialDates: all,
      startedDatingDate,
      hasSinceWeAreTogetherSet: Boolean(startedDatingDate),
      timeTogether: getTimeTogether(startedDatingDate),
      isOurAnniversaryToday: all.some(({ type, isToday }) => type === 'togetherSince' && isToday),
    };
  }, [t, today, day, startedDatingDateSetBy, specialDates]);

  return {
    ...shown,
    ...specialDateOperations,
    addSpecialDate: (input: DateInput) =>
      specialDateOperations.addSpecialDate(input, refreshProfile),
    /** The name of the partner who has set the date. */
    getSpecialDateSetBy: ({ setBy }: Pick<ShownDate, 'setBy'>) =>
      setBy === userId ? name : partnerName,
  };
}
