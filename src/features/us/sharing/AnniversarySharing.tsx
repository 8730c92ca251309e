import { Column, Image, ImageIcon, Label, Row } from '@/components';
import { SharingImageSources } from '@/components/pictures';
import { SharingBackgrounds } from '@/components/sharingBackgrounds';
import { useSpecialDates } from '@/content/specialDates';
import { Colors } from '@/core/theme';
import { FoldedCorner, TIME_UNITS, unitOf } from '@/features/specialDates';
import { useParams } from '@/navigation/routes';

import { Sharing } from './Sharing';
import { FRAME, Sticker, UserAvatarsSharingHeader } from './stickerParts';
import { useCoupleBackground } from './useCoupleBackground';

function TimeTogetherSharingCard() {
  const { timeTogether } = useSpecialDates();
  return (
    <Column inline="m:16 br:3 ov:hidden bg:@primaryColorLight">
      <Row inline="@center p:10 bbw:1 bbc:@borderColor">
        <ImageIcon icon="timeTogetherIcon" size={18} />
        <Label tabBar tr="us.anniv_card_1_title" inline="ml:6" />
      </Row>
      <Row inline="@center p:12">
        {TIME_UNITS.map(unit => (
          <Column key={unit} inline="w:52 mh:6 pv:6 br:3 bg:@backgroundColor @center">
            <Label bodyBold color={Colors.primaryColor}>
              {String(timeTogether[unit])}
            </Label>
            <Label tabBar lightest inline="lh:16" tr={unitOf(unit, timeTogether[unit])} />
          </Column>
        ))}
      </Row>
      <FoldedCorner size={15} foldedOpacity="0.06" />
    </Column>
  );
}

const AnniversarySticker = () => (
  <Sticker>
    <Image
      source={SharingImageSources.CONFETTI}
      placeholder={false}
      inline="pos:absolute t:0 l:0 r:0"
      style={{ aspectRatio: 1.60625 }}
    />
    <Column inline="pt:40">
      <UserAvatarsSharingHeader />
      <Column inline="bg:@backgroundColor">
        <TimeTogetherSharingCard />
      </Column>
    </Column>
  </Sticker>
);

export function AnniversarySharing() {
  const { source } = useParams<'AnniversarySharing'>();
  const photo = useCoupleBackground();
  return (
    <Sharing
      background={photo?.uri ? photo : SharingBackgrounds.STREAK}
      sticker={<AnniversarySticker />}
      stickerInline={FRAME}
      contentType="anniversary"
      itemId="n/a"
      source={source}
    />
  );
}
