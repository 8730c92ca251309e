import {
  Container,
  OnboardingScreen,
  ScrollView,
  SlideInBottom,
  type PageProps,
} from '@/components';

import { ConversationPreferences } from './ConversationPreferences';
import { ConversationPreferencesButton } from './ConversationPreferencesButton';
import { ConversationPreferencesConsentModal } from './PreferencesModals';
import { usePreferences } from './usePreferences';

/** The same as a page of the onboarding. Saving a topic continues to the next page. */
export function OnboardingConversationPreferences({ next }: Partial<Pick<PageProps, 'next'>>) {
  const preferences = usePreferences(() => undefined);
  return (
    <Container fill inline="bg:@primaryColorLight">
      <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
        <OnboardingScreen
          titleTr="preferences.set_up_page_title"
          descriptionTr="preferences.set_up_page_subtitle"
          skipTr="interests.skip_cta"
          onSkip={() => next?.()}
        >
          <ConversationPreferences preferences={preferences} />
        </OnboardingScreen>
      </ScrollView>
      <SlideInBottom visible inline="@bottom">
        <ConversationPreferencesButton preferences={preferences} />
      </SlideInBottom>
      <ConversationPreferencesConsentModal preferences={preferences} />
    </Container>
  );
}
OnboardingConversationPreferences.displayName = 'OnboardingConversationPreferences';
