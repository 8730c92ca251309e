import { memo } from 'react';

import { Column, Image } from '@/components';
import { useFailedAddress } from '@/components/images/useFailedAddress';
import { useCurrentPairing } from '@/core/profile';
import { useAppSelector } from '@/core/store';
import { Colors, parseInline } from '@/core/theme';

import { IconBadges } from './IconBadges';
import { UserBubble, type UserBubbleProps } from './UserBubble';

/** The sizes of a photo and the ring around it. */
export function toDimens(size: number) {
  const border = size < 32 ? 1 : 2;
  const gap = size > 32 ? 2 : 1;
  return { border, photo: size - 2 * (border + gap) };
}

interface UserAvatarProps extends UserBubbleProps {
  /** A photo instead of the one in the profile. */
  sourceImg?: { url: string; blurHash?: string };
}

/** The photo of the user or the partner. If there is none or it fails to load, shows the initial. */
export const UserAvatar = memo(function UserAvatar({
  sourceImg,
  size = 24,
  ...bubble
}: UserAvatarProps) {
  const { isUser = false, inline, completed, started, locked, suggested } = bubble;
  const pairing = useCurrentPairing();
  const own = useAppSelector(({ profile }) => (isUser ? profile.userImg : profile.partnerImg));
  const photo = sourceImg ?? own;
  const { hasFailed, fail } = useFailedAddress(photo?.url);
  if (!photo || hasFailed) return <UserBubble {...bubble} size={size} />;

  const { border, photo: diameter } = toDimens(size);
  return (
    <Column
      inline="@center bg:@backgroundColor"
      style={[
        { width: size, height: size, borderRadius: size / 2, borderWidth: border },
        { borderColor: isUser ? Colors.primaryColor : Colors.highlight },
        parseInline(inline),
      ]}
    >
      <Image
        source={{ uri: photo.url, blurHash: photo.blurHash }}
        accessibilityLabel={isUser ? pairing.name : pairing.partnerName}
        placeholder={false}
        onError={fail}
        style={{ width: diameter, height: diameter, borderRadius: diameter / 2 }}
      />
      <IconBadges dimen={size} {...{ completed, started, locked, suggested }} />
    </Column>
  );
});
