import type { OpenStreakAnswer, StreaksActivityAnswer } from '@contract/progress';
import { get } from '@/core/requests';

export const StreaksApi = {
  getOpenStreak: () => get<OpenStreakAnswer>('/streaks/open'),

  getStreaksActivity: () => get<StreaksActivityAnswer>('/streaks/activity'),
};
