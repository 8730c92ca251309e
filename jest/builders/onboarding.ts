import type { OnboardingData, OnboardingOption } from '../../contract/profileRequests';

/** An option that is called like its id. */
export const anOption = (id: string): OnboardingOption => ({
  id,
  name: id,
  trackingName: `is_${id}`,
  color: '#857FF0',
  image: { url: `https://pictures.example/${id}.jpg` },
});

export const onboardingData = (changes: Partial<OnboardingData> = {}): OnboardingData => ({
  needsMarketingConsent: false,
  attributionOptions: [anOption('podcast')],
  contentTopics: [anOption('money')],
  situationOptions: [],
  ...changes,
});
