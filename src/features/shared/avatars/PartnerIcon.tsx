import { memo } from 'react';

import { Column, IconBadge } from '@/components';
import { Colors, type InlineStyle } from '@/core/theme';

import { UserAvatar } from './UserAvatar';

interface PartnerIconProps {
  size?: number;
  /** Uses the partner's colour. */
  partner?: boolean;
  /** The partner has not acted yet. */
  waiting?: boolean;
  done?: boolean;
  inline?: InlineStyle;
}

/** The partner's avatar, with a mark for what they have done. */
export const PartnerIcon = memo(function PartnerIcon({
  size = 24,
  partner = false,
  waiting = false,
  done = false,
  inline,
}: PartnerIconProps) {
  const partnerColor = waiting ? Colors.transparent : Colors.highlight;
  const badge = Math.max((size * 3) / 8, 12);
  const place = { size: badge, iconSize: badge, offset: 0, bw: 0 };
  return (
    <Column
      inline={inline}
      style={{
        width: size,
        height: size,
        borderRadius: size / 2,
        backgroundColor: partner ? partnerColor : Colors.primaryColor,
      }}
    >
      <Column style={{ opacity: waiting ? 0.5 : 1 }}>
        <UserAvatar size={size} />
      </Column>
      {waiting ? (
        <IconBadge
          {...place}
          icon="watchIcon"
          iconColor={Colors.dark}
          color={Colors.backgroundColor}
        />
      ) : null}
      {done ? <IconBadge {...place} icon="doneIcon" color={Colors.tertiaryColor} /> : null}
    </Column>
  );
});
