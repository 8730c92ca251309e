import { get } from '@/core/requests';
import type { OpenStreakAnswer, StreaksActivityAnswer } from '@contract/progress';

export const StreaksApi = {
  getOpenStreak: () => get<OpenStreakAnswer>('/streaks/open'),

  getStreaksActivity: () => get<StreaksActivityAnswer>('/streaks/activity'),
};
