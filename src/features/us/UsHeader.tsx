import { memo } from 'react';

import { Column, Filler, FittedLabel, ImageIcon, Label, Pressable, Row } from '@/components';
import { useCurrentPairing, useProfile } from '@/core/profile';
import { useTranslation } from '@/core/texts';
import { Colors } from '@/core/theme';
import { usePhotoUpload } from '@/features/accounts';
import { PairingIcon, UserAvatar } from '@/features/shared';
import { useScreenNavigation } from '@/navigation/routes';

/** How far the avatars overlap the photo above. */
export const OVERLAP = 40;

const DISC = 'w:80 h:80 br:40 bg:@backgroundColor @center';

function OwnAvatar() {
  const t = useTranslation();
  const { editUserAvatar } = usePhotoUpload();
  return (
    <Pressable
      accessibilityLabel={t('us.photo_title_profile')}
      inline={DISC}
      onPress={() => editUserAvatar('us-header')}
    >
      <UserAvatar isUser size={72} />
      <Column inline="pos:absolute b:0 r:0 w:24 h:24 br:12 bg:@backgroundColor @center">
        <Column inline="w:20 h:20 br:10 bg:@transparentDark @center">
          <ImageIcon icon="heartCameraIcon" size={16} light />
        </Column>
      </Column>
    </Pressable>
  );
}

function PartnersPlace() {
  const { isTwained, partnerName } = useCurrentPairing();
  const { partnerImg } = useProfile().profile;
  const { goToPhoto } = useScreenNavigation();
  if (!isTwained)
    return (
      <Column inline={DISC}>
        <Column inline="br:40 bw:2 bc:@backgroundColor bg:@highlight">
          <PairingIcon outline size={72} source="us" />
        </Column>
      </Column>
    );
  if (!partnerImg)
    return (
      <Column inline={DISC}>
        <UserAvatar size={72} />
      </Column>
    );
  return (
    <Pressable inline={DISC} accessibilityLabel={partnerName} onPress={() => goToPhoto(partnerImg)}>
      <UserAvatar size={72} />
    </Pressable>
  );
}

const name = {
  body: true,
  bold: true,
  center: true,
  numberOfLines: 2,
  inline: 'w:120',
} as const;

/** Both avatars side by side, on the bottom edge of the couple's photo. */
export const UsHeader = memo(function UsHeader({
  onHeight,
}: {
  onHeight: (height: number) => void;
}) {
  const pairing = useCurrentPairing();
  const { goToPairing } = useScreenNavigation();
  return (
    <Column
      inline={`mt:${-OVERLAP}`}
      pointerEvents="box-none"
      onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}
    >
      <Column inline={`pos:absolute t:${OVERLAP} l:0 r:0 b:0 bg:@backgroundColor`} />
      <Row inline="@center" pointerEvents="box-none">
        <OwnAvatar />
        <Column inline="w:40 h:40 br:20 mh:30 bg:@backgroundColor @center">
          <Label callout semibold aria-hidden>
            &
          </Label>
        </Column>
        <PartnersPlace />
      </Row>
      <Row inline="jc:center mt:16">
        <FittedLabel {...name}>{pairing.name}</FittedLabel>
        <Filler width={60} />
        {pairing.isTwained ? (
          <FittedLabel {...name}>{pairing.partnerName}</FittedLabel>
        ) : (
          <Pressable onPress={() => goToPairing('us')}>
            <Label {...name} color={Colors.highlight} tr="us.add_partner" />
          </Pressable>
        )}
      </Row>
      <Filler height={24} />
    </Column>
  );
});
