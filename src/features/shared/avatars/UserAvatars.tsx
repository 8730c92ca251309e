import { memo, type ReactNode } from 'react';
import type { ViewStyle } from 'react-native';

import { Column, Row } from '@/components';
import { Colors, type InlineStyle } from '@/core/theme';

import { UserAvatar } from './UserAvatar';

interface Props {
  /** Diameter of the avatar on it. */
  size: number;
  level: number;
  style?: ViewStyle;
  children: ReactNode;
}

/** Keeps an avatar apart from the one that it overlaps. */
const AvatarDisc = ({ size, level, style, children }: Props) => (
  <Column
    inline="@center bg:@backgroundColor"
    style={[
      { width: size + 4, height: size + 4, borderRadius: size / 2 + 2, zIndex: level },
      style,
    ]}
  >
    {children}
  </Column>
);

interface UserAvatarsProps {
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
