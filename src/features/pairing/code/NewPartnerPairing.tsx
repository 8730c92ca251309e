import { useEffect } from 'react';

import {
  Column,
  Filler,
  Footer,
  KeyboardAvoidingView,
  OnboardingScreen,
  ScrollView,
} from '@/components';
import { useShowIOSConsent } from '@/core/consent';

import { CodeCard } from './CodeCard';
import { InviteCard } from './InviteCard';
import type { CodePageProps } from './PartnerPairing';
import { usePartnerCode } from './usePartnerCode';

/** A card for inviting the partner, one for the partner's code. */
export function NewPartnerPairing({ code, onNext, isVisible, next }: CodePageProps) {
  const partner = usePartnerCode({ isVisible, next });
  const showConsent = useShowIOSConsent();
  useEffect(() => {
    if (isVisible) void showConsent();
  }, [isVisible, showConsent]);

  return (
    <KeyboardAvoidingView behavior="padding" inline="f:1">
      <ScrollView bounces={false}>
        <OnboardingScreen
          titleTr="partner-pairing.welcome_title"
          descriptionTr="partner-pairing.welcome_body"
          skipTr={
            onNext && (partner.isComplete ? 'partner-pairing.codes_next_cta' : 'interests.skip_cta')
          }
          onSkip={partner.isComplete ? partner.pair : onNext}
        />
        <Column inline="ph:20 bg:@primaryColorLight">
          <InviteCard code={code} />
          <Filler height={50} />
          <CodeCard {...partner} />
        </Column>
        <Footer />
      </ScrollView>
    </KeyboardAvoidingView>
  );
}
