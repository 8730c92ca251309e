import { apiDelete, get, post, path, put } from '@/core/requests';
import type { BadgeRecord, ChallengeRecord } from '@contract/challenges';
import type { ConversationType } from '@contract/content';
import type { NudgeReply } from '@contract/conversations';
import type {
  InitPairingRequest,
  PairReply,
  PairingStatus,
  PairRequest,
  UnpairReason,
  UnpairRequest,
} from '@contract/pairing';
import type {
  AddSpecialDateReply,
  SpecialDateRequest,
  UpdateAboutYourRelationshipRequest,
} from '@contract/profileRequests';
import type {
  ConnectionMeterReply,
  OpenStreakReply,
  StreaksActivityReply,
} from '@contract/progress';

export const PairingApi = {
  init: (name: string) => post('/pairing/init', { name } satisfies InitPairingRequest),

  code: () => get('/pairing/code'),

  status: () => get<PairingStatus>('/pairing/status'),

  pair: (pairingCode: string, mode?: PairRequest['mode']) =>
    post<PairReply>('/pairing', { pairingCode, mode } satisfies PairRequest),

  unpair: (reason: UnpairReason) =>
    apiDelete('/pairing', { data: { reason } satisfies UnpairRequest }),
};

export const ChallengeApi = {
  /** `notFound` while there is none. */
  current: () => get<ChallengeRecord>('/challenges/current'),

  join: (challengeId: string) => post(path('/challenges/{challengeId}/join', { challengeId })),

  leave: (challengeId: string) => apiDelete(path('/challenges/{challengeId}', { challengeId })),
};

export const BadgeApi = {
  couple: () => get<BadgeRecord[]>('/badges/couple'),
};

export const NudgeApi = {
  getStatus: (type: ConversationType, id: string) =>
    get<NudgeReply>(path('/nudges/{type}/{id}/status', { type, id })),

  nudge: (type: ConversationType, id: string) =>
    post<NudgeReply>(path('/nudges/{type}/{id}', { type, id })),
};

export const StreaksApi = {
  getOpenStreak: () => get<OpenStreakReply>('/streaks/open'),

  getStreaksActivity: () => get<StreaksActivityReply>('/streaks/activity'),
};

export const ConnectionMeterApi = {
  data: () => get<ConnectionMeterReply>('/connectionMeter'),

  /** For the debug tools. */
  simulateDecrease: (newScore: number) => post('/connectionMeter/simulateDecrease', { newScore }),
};

export const CouplesApi = {
  updateAboutYourRelationship: (answers: UpdateAboutYourRelationshipRequest) =>
    put('/couples/aboutYourRelationship', answers),
};

export const SpecialDateApi = {
  /** The day at UTC midnight, as `toISOString` writes it. */
  setStartedDatingDate: (day: string) => put(path('/couples/startedDating/{day}', { day })),

  removeStartedDatingDate: () => apiDelete('/couples/startedDating'),

  addSpecialDate: (date: SpecialDateRequest) =>
    post<AddSpecialDateReply>('/couples/specialDates', date),

  updateSpecialDate: (id: string, date: SpecialDateRequest) =>
    put(path('/couples/specialDates/{id}', { id }), date),

  deleteSpecialDate: ({ id, type }: { id: string; type: string }) =>
    type === 'togetherSince'
      ? SpecialDateApi.removeStartedDatingDate()
      : apiDelete(path('/couples/specialDates/{id}', { id })),
};
