import { get } from '@/core/requests';
import type { BadgeRecord } from '@contract/challenges';

export const BadgeApi = {
  couple: () => get<BadgeRecord[]>('/badges/couple'),
};
