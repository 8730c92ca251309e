import { memo, useCallback } from 'react';

import { Column, Label } from '@/components';
import { nameInitial, useCurrentPairing } from '@/core/profile';
import { useTranslation } from '@/core/texts';
import { Colors, parseInline, withAlpha, type InlineStyle } from '@/core/theme';

import { IconBadges, type AvatarStatus } from './IconBadges';

/** Returns a function that gives the text of an avatar without a photo. */
export function useUserNameInitial() {
  const t = useTranslation();
  return useCallback((name?: string) => nameInitial(name, t), [t]);
}

/** The text style for an initial. Words and emoji need a smaller font than a single letter. */
function sizeToProps(size: number, initial: string) {
  const isLong = initial.length > 1;
  if (size < 20) return { tabBar: true, semibold: true, center: true };
  if (size < 32) return { caption2: true };
  if (size < 40) return isLong ? { caption2: true } : { callout: true };
  if (size < 50) return { callout: true };
  if (size < 70) return isLong ? { callout: true } : { title2: true };
  return isLong ? { title2: true } : { title1: true };
}

export interface UserBubbleProps extends AvatarStatus {
  /** Whether it is the user; otherwise the partner. */
  isUser?: boolean;
  name?: string;
  size?: number;
  /** Opacity of the disc only. */
  opacity?: number;
  /** If set, there is a ring around the disc. */
  borderColor?: string;
  inline?: InlineStyle;
}

/** The avatar of someone without a photo: the initial on a coloured disc. */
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
