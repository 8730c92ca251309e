import { useMemo } from 'react';

import { SpecialDateApi } from '@/core/api';
import { normaliseDateWithoutHours } from '@/core/dates';
import { useCurrentDay } from '@/core/hooks';
import { changeProfile, useCurrentPairing, useProfile } from '@/core/profile';
import type { ApiResult } from '@/core/requests';
import { store } from '@/core/store';
import { useTranslation } from '@/core/texts';
import type { SpecialDate } from '@contract/profile';

import { getTimeTogether, parseStringIsoDay, toShownDates, type ShownDate } from './occurrences';

/** The couple's dates as seen today, and functions that change them. */
export function useSpecialDates() {
  const t = useTranslation();
  const today = useCurrentDay();
  const { profile, refreshProfile } = useProfile();
  const { name, partnerName } = useCurrentPairing();
  const { userId, startedDatingDate: day, startedDatingDateSetBy, specialDates } = profile;

  const shown = useMemo(() => {
    const title = t('us.add_special_date_type_our_anniversary_title');
    const startedDatingDate = day ? parseStringIsoDay(day) : undefined;
    const dates = { startedDatingDate: day, startedDatingDateSetBy, specialDates };
    const all = toShownDates(dates, title);
    return {
      /** Recalculated each day. */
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
    updateSpecialDate: (id: string, input: DateInput) =>
      specialDateOperations.updateSpecialDate(id, input, refreshProfile),
    /** The name of the partner who has set the date. */
    getSpecialDateSetBy: ({ setBy }: Pick<ShownDate, 'setBy'>) =>
      setBy === userId ? name : partnerName,
  };
}

/** Input of the date editors. The time of day doesn't matter. */
export interface DateInput extends Pick<SpecialDate, 'title' | 'type' | 'whose'> {
  whenHappened: Date;
}

const toDay = (date: Date) => normaliseDateWithoutHours(date).toISOString();

const isAccepted = async (change: Promise<ApiResult>) => !(await change).error;

/** Sets the anniversary, or removes it if there is no day. */
const changeAnniversary = (day: string | undefined, send: () => Promise<ApiResult>) =>
  isAccepted(
    changeProfile(
      ({ userId }) => ({ startedDatingDate: day, startedDatingDateSetBy: day && userId }),
      send,
    ),
  );

/** Changes the list of dates. `id` is the date that is changed. */
const changeDates = (
  id: string,
  update: (dates: SpecialDate[]) => SpecialDate[],
  send?: () => Promise<ApiResult>,
) =>
  isAccepted(
    changeProfile(
      ({ specialDates = [] }) => ({ specialDates: update(specialDates) }),
      send,
      `specialDates ${id}`,
    ),
  );

/** Each resolves to whether the service accepted the change. */
const specialDateOperations = {
  setStartedDatingDate(date: Date) {
    const day = toDay(date);
    return changeAnniversary(day, () => SpecialDateApi.setStartedDatingDate(day));
  },

  removeStartedDatingDate: () =>
    changeAnniversary(undefined, SpecialDateApi.removeStartedDatingDate),

  /** The date is listed once the service has given it an id. */
  async addSpecialDate(input: DateInput, refresh: () => Promise<unknown>) {
    const date = { ...input, whenHappened: toDay(input.whenHappened) };
    const { data: id, error } = await SpecialDateApi.addSpecialDate(date);
    if (error) return false;
    const setBy = store.getState().profile.userId;
    const isOther = (one: SpecialDate) => one.id !== id;
    if (id) await changeDates(id, dates => [...dates.filter(isOther), { ...date, id, setBy }]);
    else await refresh();
    return true;
  },

  /** Adds the date again if the partner has deleted it in the meantime. */
  async updateSpecialDate(id: string, input: DateInput, refresh: () => Promise<unknown>) {
    const date = { ...input, whenHappened: toDay(input.whenHappened) };
    let isDeleted = false;
    const isUpdated = await changeDates(
      id,
      dates => dates.map(one => (one.id === id ? { ...one, ...date } : one)),
      async () => {
        const result = await SpecialDateApi.updateSpecialDate(id, date);
        isDeleted = Boolean(result.notFound);
        return result;
      },
    );
    if (!isDeleted) return isUpdated;
    await changeDates(id, dates => dates.filter(one => one.id !== id));
    return specialDateOperations.addSpecialDate(input, refresh);
  },

  async removeSpecialDate(entry: Pick<ShownDate, 'id' | 'type'>) {
    if (entry.type === 'togetherSince') return specialDateOperations.removeStartedDatingDate();
    return changeDates(
      entry.id,
      dates => dates.filter(({ id }) => id !== entry.id),
      () => SpecialDateApi.deleteSpecialDate(entry),
    );
  },
};
