import { get } from '@/core/requests';
import type { TodayAnswer } from '@contract/progress';

export const TodayApi = {
  today: () => get<TodayAnswer>('/today'),
};
