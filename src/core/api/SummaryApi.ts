import type { SummaryAnswer } from '@contract/progress';
import { get } from '@/core/requests';

export const SummaryApi = {
  get: () => get<SummaryAnswer>('/summary'),
};
