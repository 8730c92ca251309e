import { useState } from 'react';

import {
  Button,
  Column,
  Container,
  Image,
  Modal,
  OnboardingScreen,
  RightShape,
  type PageProps,
} from '@/components';
import { ImageSources } from '@/components/pictures';
import { useTrackOnVisible, useTrackScreenView } from '@/core/analytics';
import { useTranslation } from '@/core/texts';
import { Colors, useViewport } from '@/core/theme';

import { acceptMarketingConsent, declineMarketingConsent } from './marketingConsent';

const RATIO = 1.36;

/** The illustration is cut off at the bottom if there is too little space. */
function ConsentIllustration({ maxHeight }: { maxHeight: number }) {
  const { width } = useViewport();
  const height = Math.min(maxHeight, width / RATIO);
  return (
    <Column inline="ov:hidden" style={{ width, height }}>
      <RightShape color={Colors.primaryColor} height={height} inline="pos:absolute l:60" />
      <Image
        source={ImageSources.MARKETING_CONSENT}
        resizeMode="contain"
        placeholder={false}
        style={{ width, aspectRatio: RATIO }}
      />
    </Column>
  );
}

interface MarketingConsentBaseProps {
  onFinish: () => void;
  source: string;
}

/** Asks for the consent to marketing mails. The answer is sent in the background. */
function MarketingConsentBase({ onFinish, source }: MarketingConsentBaseProps) {
  useTrackScreenView('MarketingConsent');
  const [room, setRoom] = useState(1);

  const answer = (record: typeof acceptMarketingConsent) => () => {
    void record(source);
    onFinish();
  };

  return (
    <OnboardingScreen
      titleTr="accounts.email_disclaimer_title"
      descriptionTr="accounts.email_disclaimer_body"
      skipTr="interests.skip_cta"
      onSkip={answer(declineMarketingConsent)}
    >
      <Column
        inline="f:1 @center"
        onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height || room)}
      >
        <ConsentIllustration maxHeight={room * 0.8} />
      </Column>
      <Button
        below
        tr="accounts.email_disclaimer_cta"
        onPress={answer(acceptMarketingConsent)}
        inline="mh:20"
      />
    </OnboardingScreen>
  );
}

interface MarketingConsentModalProps {
  visible: boolean;
  close: () => void;
}

export function MarketingConsentModal({ visible, close }: MarketingConsentModalProps) {
  const t = useTranslation();
  useTrackOnVisible(visible, 'MarketingConsent');
  return (
    <Modal visible={visible} inline="m:0" accessibilityLabel={t('accounts.email_disclaimer_title')}>
      <Container fill inline="bg:@backgroundColor">
        <MarketingConsentBase source="signup" onFinish={close} />
      </Container>
    </Modal>
  );
}

/** The question as a page of the onboarding. */
export const MarketingConsentSwiperScreen = ({ next = () => undefined }: Partial<PageProps>) => (
  <MarketingConsentBase source="onboarding" onFinish={next} />
);
MarketingConsentSwiperScreen.displayName = 'MarketingConsent';
