import { memo } from 'react';

import { Row } from '@/components';
import { Colors } from '@/core/theme';
import type { InlineStyle } from '@/core/theme';

import { AvatarDisc } from './AvatarDisc';
import { UserAvatar } from './UserAvatar';

export interface UserAvatarsProps {
  showMe?: boolean;
  showPartner?: boolean;
  size?: number;
  showCompleted?: boolean;
  userCompleted?: boolean;
  partnerCompleted?: boolean;
  userStarted?: boolean;
  partnerStarted?: boolean;
  userLocked?: boolean;
  partnerLocked?: boolean;
  /** Sets the partner's avatar off against what lies behind it too. */
  withPartnerBorder?: boolean;
  borderColor?: string;
  inline?: InlineStyle;
}

/** The user before the partner, who slides a little under the user. */
export const UserAvatars = memo(function UserAvatars({
  showMe,
  showPartner,
  size = 32,
  showCompleted,
  userCompleted,
  partnerCompleted,
  userStarted,
  partnerStarted,
  userLocked,
  partnerLocked,
  withPartnerBorder,
  borderColor = Colors.backgroundColor,
  inline,
}: UserAvatarsProps) {
  const overlap = showPartner ? size / (withPartnerBorder ? 4 : 6) : 0;
  const partner = (
    <UserAvatar
      size={size}
      completed={showCompleted || partnerCompleted}
      started={partnerStarted}
      locked={partnerLocked}
    />
  );
  return (
    <Row inline={['jc:center', inline]}>
      {showMe ? (
        <AvatarDisc size={size} level={2} style={{ marginRight: -overlap }}>
          <UserAvatar
            isUser
            size={size}
            borderColor={borderColor}
            completed={showCompleted || userCompleted}
            started={userStarted}
            locked={userLocked}
          />
        </AvatarDisc>
      ) : null}
      {showPartner && withPartnerBorder ? (
        <AvatarDisc size={size} level={1}>
          {partner}
        </AvatarDisc>
      ) : null}
      {showPartner && !withPartnerBorder ? partner : null}
    </Row>
  );
});
