import type { BadgeRecord } from '@contract/challenges';
import { get } from '@/core/requests';

export const BadgeApi = {
  couple: () => get<BadgeRecord[]>('/badges/couple'),
};
