import type { TodayAnswer } from '@contract/progress';
import { get } from '@/core/requests';

export const TodayApi = {
  today: () => get<TodayAnswer>('/today'),
};
