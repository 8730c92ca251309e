import type { ProfileImage, ProfileRecord } from '../../contract/profile';
import type { OnboardingData, OnboardingOption } from '../../contract/profileRequests';
import { accountsClient } from '../../server/accounts/accountsClient';
import { profileRecord } from '../../server/features/people/profile';
import type { Call } from '../../server/http/Call';
import { pictureStore } from '../../server/pictures/pictureStore';
import { newCouple } from '../../server/state/Couple';
import { newPerson } from '../../server/state/Person';
import { emptyState } from '../../server/state/ServiceState';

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

const now = Date.UTC(2027, 0, 1, 12);

/**
 * The first request of a new user. Builders pass it to the local service's own functions, so that example
 * records are complete and equal to real answers.
 */
export function firstCall(): Call {
  const me = newPerson('ann', now);
  Object.assign(me.profile, { name: 'Ann', pairingCode: 'ANN-001' });
  return {
    service: {
      state: emptyState(),
      accounts: accountsClient({ projectId: 'demo-twained' }),
      pictures: pictureStore(''),
      chat: undefined,
      wrongCodes: new Map(),
    },
    me,
    partner: undefined,
    couple: newCouple(me.profile.userId),
    parameters: {},
    query: new URLSearchParams(),
    language: 'en-US',
    now,
    day: '2027-01-01',
    timeZone: 'UTC',
    unread: {},
    origin: 'https://service.example',
    afterReply: () => undefined,
  };
}
