import { CTA, Column, Footer, OnboardingScreen, ScalingWrapper, ScrollView } from '@/components';
import { KindoraLogo } from '@/components/logos';

import { showClicked } from './showClicked';
import { Specimen } from './Specimen';

/** The layout that the pages of onboarding share, and what stands on them. */
export const PagePreview = () => (
  <ScrollView>
    <OnboardingScreen
      titleTr="accounts.email_disclaimer_title"
      descriptionTr="accounts.email_disclaimer_body"
      skipTr="consent.cta_skip"
      onSkip={showClicked}
    >
      <Specimen name="CTA" inline="ph:20 ai:flex-start">
        <CTA tr="sharing.share_generic_cta" icon="shareIcon" onPress={showClicked} />
      </Specimen>
      <Specimen name="ScalingWrapper" inline="ai:center p:20">
        <ScalingWrapper>
          <Column inline="p:20 bg:@primaryColorLight">
            <KindoraLogo />
          </Column>
        </ScalingWrapper>
      </Specimen>
    </OnboardingScreen>
    <Footer />
  </ScrollView>
);
