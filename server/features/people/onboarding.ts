import { z } from 'zod';

import type {
  OnboardingData,
  OnboardingOption,
  ProfileInterests,
  SetInterestsRequest,
} from '../../../contract/profileRequests';
import { areasIn } from '../../content/areas';
import { onboardingOptions, onboardingTexts } from '../../content/onboarding';
import type { Call } from '../../http/Call';
import { route, routeWithBody } from '../../http/route';
import { contentImage } from '../../pictures/servePicture';

const Interests: z.ZodType<SetInterestsRequest> = z.object({ interests: z.array(z.string()) });

interface Shown {
  id: string;
  name?: string;
  color?: string;
  picture?: string;
}

const option = (
  call: Call,
  { id, name = id, color = '', picture = 'areas/communication' }: Shown,
): OnboardingOption => ({
  id,
  name,
  trackingName: id,
  color,
  image: contentImage(call, picture),
});

export const onboardingRoutes = [
  route('GET', '/profile/onboarding', (call): OnboardingData => {
    const { attribution, situations } = onboardingTexts[call.language];
    return {
      needsMarketingConsent: call.me.marketingConsent === undefined,
      attributionOptions: onboardingOptions.attribution.map(id =>
        option(call, { id, name: attribution[id] }),
      ),
      contentTopics: areasIn(call.language).map(area =>
        option(call, { ...area, picture: `topics/${area.id}` }),
      ),
      situationOptions: onboardingOptions.situations.map(situation =>
        option(call, {
          ...situation,
          name: situations[situation.id],
          picture: `situations/${situation.id}`,
        }),
      ),
    };
  }),

  route('GET', '/profile/interests', ({ me, language }): ProfileInterests => {
    const { interestGroups, stressors } = onboardingTexts[language];
    return {
      options: {
        [interestGroups.areas]: areasIn(language).map(({ id, name }) => ({ id, name })),
        [interestGroups.stressors]: onboardingOptions.stressors.map(id => ({
          id,
          name: stressors[id] ?? id,
        })),
      },
      interests: me.profile.interests ?? [],
    };
  }),

  routeWithBody('PUT', '/profile/interests', Interests, ({ me }, { interests }) => {
    me.profile.interests = interests;
  }),
];
