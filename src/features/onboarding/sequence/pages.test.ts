import type { Features } from '@/core/toggles';
import type { OnboardingData, OnboardingOption } from '@contract/profileRequests';

import { pages, type Conditions } from './pages';

const option = { id: 'money' } as OnboardingOption;
const onboarding: OnboardingData = {
  needsMarketingConsent: true,
  attributionOptions: [option],
  contentTopics: [option],
  situationOptions: [],
};

const somebodyNew: Conditions = {
  onboarding,
  isNewUser: true,
  features: {} as Features,
  isUnpaired: true,
  lacksAttribution: true,
  lacksTopics: true,
  hasPrompted: false,
};

const features = (changes: Partial<Features>) => ({ features: changes as Features });
const INTRO = ['OnboardingIntro1', 'OnboardingIntro2', 'OnboardingIntro3'];
const [CONSENT, PAIRING, ATTRIBUTION, TOPICS, NOTIFICATIONS] = [
  'MarketingConsent',
  'OnboardingPairing',
  'Attribution',
  'OnboardingTopics',
  'OnboardingNotifications',
];

test.each<[string, Partial<Conditions>, string[]]>([
  ['a new user', {}, [CONSENT, ...INTRO, PAIRING, ATTRIBUTION, TOPICS, NOTIFICATIONS]],
  [
    'a new user of the redesign',
    features({ hasSignupRedesign: true }),
    [CONSENT, PAIRING, ATTRIBUTION, TOPICS, NOTIFICATIONS],
  ],
  [
    'a new user who begins with a question',
    features({ hasConversationInOnboarding: true }),
    [CONSENT, PAIRING, ATTRIBUTION, TOPICS, NOTIFICATIONS],
  ],
  [
    'somebody who comes back',
    { isNewUser: false, onboarding: undefined },
    [PAIRING, NOTIFICATIONS],
  ],
  [
    'somebody who comes back with a partner and notifications',
    { isNewUser: false, onboarding: undefined, isUnpaired: false, hasPrompted: true },
    [],
  ],
  [
    'somebody who has answered everything but stays alone',
    {
      isNewUser: false,
      onboarding: { ...onboarding, needsMarketingConsent: false },
      lacksAttribution: false,
      lacksTopics: false,
    },
    [PAIRING, NOTIFICATIONS],
  ],
  [
    'a new user when there are no topics to choose from',
    { onboarding: { ...onboarding, contentTopics: [] } },
    [CONSENT, ...INTRO, PAIRING, ATTRIBUTION, NOTIFICATIONS],
  ],
])('%s sees these pages', (_, changes, names) => {
  const due = pages.filter(({ isDue }) => isDue({ ...somebodyNew, ...changes }));
  expect(due.map(({ component }) => component.displayName)).toEqual(names);
});
