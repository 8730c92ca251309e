import type { ByLanguage } from './library';
import de from './onboarding/de-DE.json';
import en from './onboarding/en-US.json';
import fr from './onboarding/fr-FR.json';

export { default as onboardingOptions } from './onboarding/options.json';

interface OnboardingTexts {
  attribution: Record<string, string>;
  situations: Record<string, string>;
  stressors: Record<string, string>;
  interestGroups: { areas: string; stressors: string };
}

export const onboardingTexts: ByLanguage<OnboardingTexts> = {
  'en-US': en,
  'de-DE': de,
  'fr-FR': fr,
};
