import type { ComponentType } from 'react';

import type { PageProps } from '@/components';
import type { Features } from '@/core/toggles';
import { MarketingConsentSwiperScreen } from '@/features/accounts';
import { OnboardingConversationPreferences } from '@/features/recommendations';

import { OnboardingIntro1, OnboardingIntro2, OnboardingIntro3 } from '../intro/OnboardingIntro';
import { EnableNotifications } from '../notifications/EnableNotifications';
import type { Start } from '../progress';
import { HowDidYouHearAboutTwained } from '../questions/HowDidYouHearAboutTwained';
import { ScreenTopics } from '../questions/ScreenTopics';
import { OnboardingPairing } from './OnboardingPairing';

export type Conditions = Start & {
  features: Features;
  isUnpaired: boolean;
  lacksAttribution: boolean;
  lacksTopics: boolean;
  /** No topic is chosen for recommendations. */
  lacksPreferences: boolean;
  /** The system has already asked for the notification permission. */
  hasPrompted: boolean;
};

export interface Page {
  component: ComponentType<PageProps & Start> & { displayName: string };
  isDue: (conditions: Conditions) => boolean;
}

const isIntroDue = ({ isNewUser, features }: Conditions) =>
  isNewUser && !features.hasSignupRedesign && !features.hasConversationInOnboarding;

/** All pages in order. Each is shown only if `isDue`. */
export const pages: readonly Page[] = [
  {
    component: MarketingConsentSwiperScreen,
    isDue: ({ onboarding }) => onboarding?.needsMarketingConsent === true,
  },
  { component: OnboardingIntro1, isDue: isIntroDue },
  { component: OnboardingIntro2, isDue: isIntroDue },
  { component: OnboardingIntro3, isDue: isIntroDue },
  { component: OnboardingPairing, isDue: ({ isUnpaired }) => isUnpaired },
  {
    component: HowDidYouHearAboutTwained,
    isDue: ({ onboarding, lacksAttribution }) => Boolean(onboarding) && lacksAttribution,
  },
  {
    component: ScreenTopics,
    // Without topics the page would have no options, and the user couldn't continue.
    isDue: ({ onboarding, lacksTopics }) =>
      Boolean(onboarding?.contentTopics?.length) && lacksTopics,
  },
  {
    component: OnboardingConversationPreferences,
    isDue: ({ onboarding, features, lacksPreferences }) =>
      Boolean(onboarding && features.hasRecommendedForYou) && lacksPreferences,
  },
  { component: EnableNotifications, isDue: ({ hasPrompted }) => !hasPrompted },
];
