import { lazyPart } from '@/core/lazyParts';
import { AlertContentType, type AlertContents } from '@/navigation/alerts';

/** What the features draw into their progress banners. */
export const alertContents: AlertContents = {
  [AlertContentType.Challenge]: lazyPart(() =>
    import('@/features/challenges').then(feature => feature.ChallengeProgressAlert),
  ),
  [AlertContentType.ConnectionMeter]: lazyPart(() =>
    import('@/features/meter').then(feature => feature.ConnectionMeterProgress),
  ),
  [AlertContentType.ConnectionMeterOnboarding]: lazyPart(() =>
    import('@/features/meter').then(feature => feature.FirstSeenOnboardingMeter),
  ),
};
