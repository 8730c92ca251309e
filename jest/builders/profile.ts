import type { ProfileImage, ProfileRecord } from '../../contract/profile';
import type { OnboardingData, OnboardingOption } from '../../contract/profileRequests';
import { profileRecord } from '../../server/features/people/profileRecord';
import { firstCall } from './firstCall';

/** A user who has just signed up and has no partner. */
export const aProfile = (changes: Partial<ProfileRecord> = {}): ProfileRecord => ({
  ...profileRecord(firstCall()),
  ...changes,
});

export const aPhoto = (changes: Partial<ProfileImage> = {}): ProfileImage => ({
  url: 'https://pictures.example/us.jpg',
  blurHash: 'LKO2?U%2Tw=w',
  ...changes,
});

/** An option whose name is its id. */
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
