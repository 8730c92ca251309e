import { SpecialDateApi } from '@/core/api';
import { normaliseDateWithoutHours } from '@/core/dates';
import { logError } from '@/core/logging';
import { ProfileActions, store } from '@/core/store';
import type { ProfileRecord, SpecialDate } from '@contract/profile';

import type { ShownDate } from './occurrences';

/** What the editors hand over; the date has any time of day. */
export interface DateInput extends Pick<SpecialDate, 'title' | 'type' | 'whose'> {
  whenHappened: Date;
}

const toDay = (date: Date) => normaliseDateWithoutHours(date).toISOString();

/** Read when it is written: a date of the partner may have arrived since the screen was drawn. */
const profile = () => store.getState().profile;
const dates = () => profile().specialDates ?? [];
const keep = (payload: Partial<ProfileRecord>) =>
  store.dispatch({ type: ProfileActions.UPDATE_PROFILE, payload });

const replace = (before: SpecialDate, after: SpecialDate) =>
  keep({ specialDates: dates().map(date => (date === before ? after : date)) });

/** Sets or, without a day, removes the anniversary at once; a refusal brings the earlier one back. */
async function changeAnniversary(day: string | undefined, send: () => Promise<{ error?: string }>) {
  const { startedDatingDate, startedDatingDateSetBy, userId } = profile();
  keep({ startedDatingDate: day, startedDatingDateSetBy: day && userId });
  const { error } = await send();
  if (error && profile().startedDatingDate === day)
    keep({ startedDatingDate, startedDatingDateSetBy });
  return !error;
}

/** Each resolves to whether the service has accepted the change; what it refused is put back. */
export const specialDateOperations = {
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
    const { error } = await SpecialDateApi.updateSpecialDate(id, date);
    if (error) replace(after, before);
    return !error;
  },

  async removeSpecialDate(entry: Pick<ShownDate, 'id' | 'type'>) {
    if (entry.type === 'togetherSince') return specialDateOperations.removeStartedDatingDate();
    const before = dates();
    const removed = before.find(({ id }) => id === entry.id);
    keep({ specialDates: before.filter(date => date !== removed) });
    const { error } = await SpecialDateApi.deleteSpecialDate(entry);
    if (error && removed && !dates().some(({ id }) => id === entry.id))
      keep({ specialDates: [...dates(), removed] });
    return !error;
  },
};
