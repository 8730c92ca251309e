import { useMemo } from 'react';

import { SpecialDateApi } from '@/core/api';
import { normaliseDateWithoutHours } from '@/core/dates';
import { useToday } from '@/core/hooks';
import { logError } from '@/core/logging';
import { useCurrentPairing, useProfile, countChange } from '@/core/profile';
import { ProfileActions, store } from '@/core/store';
import { useTranslation } from '@/core/texts';
import type { ProfileRecord, SpecialDate } from '@contract/profile';

import { getTimeTogether, parseStringIsoDay, toShownDates, type ShownDate } from './occurrences';

/** The couple's dates as seen today, and functions that change them. */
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

/** Read from the store at the time of writing, as the partner may have added a date since the last render. */
const profile = () => store.getState().profile;
const dates = () => profile().specialDates ?? [];
const keep = (payload: Partial<ProfileRecord>) =>
  store.dispatch({ type: ProfileActions.UPDATE_PROFILE, payload });

const replace = (before: SpecialDate, after: SpecialDate) =>
  keep({ specialDates: dates().map(date => (date === before ? after : date)) });

/**
 * Whether the service accepted the change. If so, a profile that is being fetched at this time is
 * out of date and is fetched again.
 */
function isTaken({ error }: { error?: string }) {
  if (!error) countChange();
  return !error;
}

/**
 * Optimistic update: sets the anniversary, or removes it if there is no day, and
 * reverts that if the request fails.
 */
async function changeAnniversary(day: string | undefined, send: () => Promise<{ error?: string }>) {
  const { startedDatingDate, startedDatingDateSetBy, userId } = profile();
  keep({ startedDatingDate: day, startedDatingDateSetBy: day && userId });
  const isAccepted = isTaken(await send());
  if (!isAccepted && profile().startedDatingDate === day)
    keep({ startedDatingDate, startedDatingDateSetBy });
  return isAccepted;
}

/** Each resolves to whether the service accepted the change. If it didn't, the change is reverted. */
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
    const result = await SpecialDateApi.addSpecialDate(date);
    if (!isTaken(result)) return false;
    const { data: id } = result;
    if (id) keep({ specialDates: [...dates(), { ...date, id, setBy: profile().userId }] });
    else await refresh();
    return true;
  },

  async updateSpecialDate(id: string, input: DateInput) {
    const before = dates().find(date => date.id === id);
    if (!before) {
      logError(new Error('There is no such date'), 'Could not change a special date');
      return false;
    }
    const date = { ...input, whenHappened: toDay(input.whenHappened) };
    const after = { ...before, ...date };
    replace(before, after);
    const isAccepted = isTaken(await SpecialDateApi.updateSpecialDate(id, date));
    if (!isAccepted) replace(after, before);
    return isAccepted;
  },

  async removeSpecialDate(entry: Pick<ShownDate, 'id' | 'type'>) {
    if (entry.type === 'togetherSince') return specialDateOperations.removeStartedDatingDate();
    const before = dates();
    const removed = before.find(({ id }) => id === entry.id);
    keep({ specialDates: before.filter(date => date !== removed) });
    const isAccepted = isTaken(await SpecialDateApi.deleteSpecialDate(entry));
    if (!isAccepted && removed && !dates().some(({ id }) => id === entry.id))
      keep({ specialDates: [...dates(), removed] });
    return isAccepted;
  },
};
