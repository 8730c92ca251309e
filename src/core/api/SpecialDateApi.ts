import { apiDelete, path, post, put } from '@/core/requests';
import type { AddSpecialDateAnswer, SpecialDateRequest } from '@contract/couples';

export const SpecialDateApi = {
  /** The day at UTC midnight, as `toISOString` writes it. */
  setStartedDatingDate: (day: string) => put(`/couples/startedDating/${day}`),

  removeStartedDatingDate: () => apiDelete('/couples/startedDating'),

  addSpecialDate: (date: SpecialDateRequest) =>
    post<AddSpecialDateAnswer>('/couples/specialDates', date),

  updateSpecialDate: (id: string, date: SpecialDateRequest) =>
    put(path('/couples/specialDates/{id}', { id }), date),

  deleteSpecialDate: ({ id, type }: { id: string; type: string }) =>
    type === 'togetherSince'
      ? SpecialDateApi.removeStartedDatingDate()
      : apiDelete(path('/couples/specialDates/{id}', { id })),
};
