import { Button, Column, CroppedImage, Filler, RightShape, type PageProps } from '@/components';
import { ImageSources } from '@/components/pictures';
import { useShowIOSConsent } from '@/core/consent';
import { Colors, useViewport } from '@/core/theme';

import { PairingScreenType } from '../flow/pageSequences';
import { PairingPage, TEXTS_HEIGHT } from './PairingPage';

type Props = Partial<PageProps> & {
  onSkip?: () => void;
  loading?: boolean;
};

export function PairingIntro({ next, onSkip, loading }: Props) {
  const showConsent = useShowIOSConsent();
  const goOn = async () => {
    await showConsent();
    next?.();
  };
  return (
    <PairingPage
      titleTr="partner-pairing.welcome_title"
      descriptionTr="partner-pairing.welcome_body"
      skipTr={onSkip && 'interests.skip_cta'}
      onSkip={onSkip}
      background={<PairingIntroBackground />}
      footer={<Button tr="partner-pairing.welcome_cta" loading={loading} onPress={goOn} />}
    />
  );
}
PairingIntro.displayName = PairingScreenType.Intro;

interface PageBackgroundProps {
  picture: keyof typeof ImageSources;
  /** Distance between the picture and the bottom edge. */
  below?: number;
}

/** A picture in front of half a heart, at the bottom edge of a page. */
function PageBackground({ picture, below = 0 }: PageBackgroundProps) {
  const { width } = useViewport();
  return (
    <Column
      inline="pos:absolute l:0 r:0 b:0 ov:hidden"
      style={{ top: TEXTS_HEIGHT, pointerEvents: 'none' }}
    >
      <Column inline="pos:absolute t:0 l:0 r:0 b:0">
        <Filler min={width > 380 ? 160 : 90} />
        <RightShape color={Colors.highlight} width={width} />
      </Column>
      {/* If there is too little space, the picture is cut off at the bottom and doesn't cover the texts. */}
      <Column style={{ marginTop: 'auto', marginBottom: below }}>
        <CroppedImage source={ImageSources[picture]} />
      </Column>
    </Column>
  );
}

export const PairingIntroBackground = () => <PageBackground picture="PAIRING_CODE" />;

export const PartnerInviteBackground = () => <PageBackground picture="PAIRING_INVITE" below={60} />;

export function CompletedBackground() {
  const { width } = useViewport();
  return (
    <Column inline="@bottom ar:2.05 ov:hidden" style={{ pointerEvents: 'none' }}>
      <RightShape color={Colors.highlight} width={width} />
    </Column>
  );
}
