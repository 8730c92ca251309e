import { onboardingData } from '@tests/builders/profile';
import { someFeatures } from '@tests/DataProviders';

import { pages, type Conditions } from './pages';

const somebodyNew: Conditions = {
  onboarding: onboardingData({ needsMarketingConsent: true }),
  isNewUser: true,
  features: someFeatures(),
  isUnpaired: true,
  lacksAttribution: true,
  lacksTopics: true,
  lacksPreferences: true,
  hasPrompted: false,
};

const INTRO = ['OnboardingIntro1', 'OnboardingIntro2', 'OnboardingIntro3'];
const [CONSENT, PAIRING, ATTRIBUTION, TOPICS, PREFERENCES, NOTIFICATIONS] = [
  'MarketingConsent',
  'OnboardingPairing',
  'Attribution',
  'OnboardingTopics',
  'OnboardingConversationPreferences',
  'OnboardingNotifications',
];

test.each<[string, Partial<Conditions>, string[]]>([
  ['a new user', {}, [CONSENT, ...INTRO, PAIRING, ATTRIBUTION, TOPICS, NOTIFICATIONS]],
  [
    'a new user of the redesign',
    { features: someFeatures({ hasSignupRedesign: true }) },
    [CONSENT, PAIRING, ATTRIBUTION, TOPICS, NOTIFICATIONS],
  ],
  [
    'a new user who begins with a question',
    { features: someFeatures({ hasConversationInOnboarding: true }) },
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
      onboarding: onboardingData(),
      lacksAttribution: false,
      lacksTopics: false,
    },
    [PAIRING, NOTIFICATIONS],
  ],
  [
    'a new user when there are no topics to choose from',
    { onboarding: onboardingData({ needsMarketingConsent: true, contentTopics: [] }) },
    [CONSENT, ...INTRO, PAIRING, ATTRIBUTION, NOTIFICATIONS],
  ],
  [
    'a new user whom we recommend conversations',
    { features: someFeatures({ hasRecommendedForYou: true }), lacksTopics: false },
    [CONSENT, ...INTRO, PAIRING, ATTRIBUTION, PREFERENCES, NOTIFICATIONS],
  ],
])('%s sees the right pages', (_, changes, names) => {
  const due = pages.filter(({ isDue }) => isDue({ ...somebodyNew, ...changes }));
  expect(due.map(({ component }) => component.displayName)).toEqual(names);
});
