import type { ReactNode } from 'react';

import { Column, Filler, Gradient, Label, Row } from '@/components';
import { TwainedLogo } from '@/components/wordmarks';
import { useCurrentPairing } from '@/core/profile';
import { Colors, withAlpha, type InlineStyle } from '@/core/theme';
import { UserAvatar } from '@/features/shared';

export const RADIUS = 18;

/** The place of a sticker on the screen. */
export const FRAME = `mh:12 br:${RADIUS}`;

interface StickerProps {
  inline?: InlineStyle;
  children: ReactNode;
}

/** The card that is shared as a picture. It ends with the name of the app. */
export const Sticker = ({ inline, children }: StickerProps) => (
  <Column inline={[`br:${RADIUS} bg:@backgroundColor ov:hidden`, inline]}>
    {children}
    <Row inline="h:36 bg:@primaryColorLight ph:12 jc:flex-end ai:center">
      <TwainedLogo height={30} />
    </Row>
  </Column>
);

const DISC = 'w:44 br:22 bg:@backgroundColor';
/** Fades out the background behind the names. */
const fading = [withAlpha(Colors.backgroundColor, 0), Colors.backgroundColor] as const;

const name = { bold: true, center: true, inline: 'w:84' } as const;

/** Both partners' avatars. Their upper parts overlap the content above. */
export function UserAvatarsSharingHeader() {
  const { name: userName, partnerName } = useCurrentPairing();
  return (
    <Column>
      <Gradient colors={fading} inline="pos:absolute t:10 l:0 r:0 h:40" />
      <Column inline="pos:absolute t:50 l:0 r:0 b:0 bg:@backgroundColor" />
      <Row inline="@center">
        <Column inline={DISC}>
          <UserAvatar isUser size={44} />
        </Column>
        <Label semibold center inline="w:24 mh:30">
          &
        </Label>
        <Column inline={DISC}>
          <UserAvatar size={44} />
        </Column>
      </Row>
      <Row inline="jc:center mt:16">
        <Label {...name}>{userName}</Label>
        <Filler width={44} />
        <Label {...name}>{partnerName}</Label>
      </Row>
    </Column>
  );
}
