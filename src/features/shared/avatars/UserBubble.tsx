import { memo } from 'react';

import { Column, Label } from '@/components';
import { useCurrentPairing } from '@/core/profile';
import { Colors, parseInline, withAlpha } from '@/core/theme';

import type { UserBubbleProps } from './avatarProps';
import { IconBadges } from './IconBadges';
import { sizeToProps } from './sizeToProps';
import { useUserNameInitial } from './useUserNameInitial';

/** The avatar of somebody without a photo: the initial on a disc. */
export const UserBubble = memo(function UserBubble({
  isUser = false,
  name,
  size = 32,
  opacity = 1,
  borderColor,
  inline,
  ...status
}: UserBubbleProps) {
  const pairing = useCurrentPairing();
  const initialOf = useUserNameInitial();
  const shownName = name || (isUser ? pairing.name : pairing.partnerName);
  const initial = initialOf(shownName);

  const ring = borderColor ? Math.max(size / 20, 1) : 0;
  const diameter = size + 2 * ring;

  return (
    <Column
      accessible
      accessibilityRole="image"
      accessibilityLabel={shownName}
      style={[
        { width: diameter, height: diameter, borderRadius: diameter / 2 },
        { borderWidth: ring, borderColor },
        parseInline(inline),
      ]}
    >
      <Column
        inline="@center"
        style={{
          width: size,
          height: size,
          borderRadius: size / 2,
          backgroundColor: withAlpha(isUser ? Colors.primaryColor : Colors.highlight, opacity),
        }}
      >
        <Label white allowFontScaling={false} {...sizeToProps(size, initial)}>
          {initial}
        </Label>
      </Column>
      <IconBadges dimen={diameter} {...status} />
    </Column>
  );
});
