import { UserAvatars } from '@/features/shared';

import type { Avatars } from './exerciseTexts';

/** The avatars beside a status text. */
export const MarkedAvatars = ({ user, partner, size }: Avatars & { size: number }) => (
  <UserAvatars
    size={size}
    showMe={Boolean(user)}
    showPartner={Boolean(partner)}
    userStarted={user === 'started'}
    partnerStarted={partner === 'started'}
    partnerLocked={partner === 'locked'}
    partnerCompleted={partner === 'completed'}
  />
);
