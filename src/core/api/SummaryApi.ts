import { get } from '@/core/requests';
import type { SummaryAnswer } from '@contract/progress';

export const SummaryApi = {
  get: () => get<SummaryAnswer>('/summary'),
};
