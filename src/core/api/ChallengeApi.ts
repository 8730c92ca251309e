import { apiDelete, get, path, post } from '@/core/requests';
import type { ChallengeRecord } from '@contract/challenges';

export const ChallengeApi = {
  /** `notFound` while there is none. */
  current: () => get<ChallengeRecord>('/challenges/current'),

  join: (challengeId: string) => post(path('/challenges/{challengeId}/join', { challengeId })),

  leave: (challengeId: string) => apiDelete(path('/challenges/{challengeId}', { challengeId })),
};
