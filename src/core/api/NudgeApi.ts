import { get, path, post } from '@/core/requests';
import type { ConversationType } from '@contract/content';
import type { NudgeAnswer } from '@contract/nudges';

export const NudgeApi = {
  getStatus: (type: ConversationType, id: string) =>
    get<NudgeAnswer>(path('/nudges/{type}/{id}/status', { type, id })),

  nudge: (type: ConversationType, id: string) =>
    post<NudgeAnswer>(path('/nudges/{type}/{id}', { type, id })),
};
