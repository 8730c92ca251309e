import { useState } from 'react';

import { Button, Column, OnboardingScreen } from '@/components';
import { useTrackScreenView } from '@/core/analytics';

import { ConsentIllustration } from './ConsentIllustration';
import { acceptMarketingConsent, declineMarketingConsent } from './marketingConsent';

interface Props {
  onFinish: () => void;
  source: string;
}

/** Asks whether marketing may write. The answer is recorded while the user goes on. */
export function MarketingConsentBase({ onFinish, source }: Props) {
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
