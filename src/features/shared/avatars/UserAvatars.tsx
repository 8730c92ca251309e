import { memo, type ReactNode } from 'react';
import type { ViewStyle } from 'react-native';

import { Column, Row } from '@/components';
import { Colors, type InlineStyle } from '@/core/theme';

import { UserAvatar } from './UserAvatar';

interface Props {
  /** Diameter of the avatar inside. */
  size: number;
  level: number;
  style?: ViewStyle;
  children: ReactNode;
}

/** A disc in the background colour that separates overlapping avatars. */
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
  /** Adds a border to the partner's avatar too. */
  withPartnerBorder?: boolean;
  borderColor?: string;
  inline?: InlineStyle;
}

/** Both avatars. The user's is in front and slightly overlaps the partner's. */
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
