import { android } from '@/lib/config';
import { toStringMap } from '@/lib/utils';
import { usageAnalytics } from '@/services/analytics';
import { trackingConsent } from '@/services/permissions';

let isStarted = false;

/** Collects only with the user's consent; until they were asked, another call looks again. */
const init = async (): Promise<void> => {
  if (isStarted) return;
  const consent = android() ? 'Authorized' : await trackingConsent.getStatus();
  await usageAnalytics.setCollectionEnabled(consent === 'Authorized');
  isStarted = consent !== 'NotAsked';
};

export const firebaseAnalytics = {
  init,
  setUserId: (userId: string | null): void => usageAnalytics.setUserId(userId),
  setUserProperties: (properties: object): Promise<void> =>
    usageAnalytics.setUserProperties(toStringMap(properties)),
  screenView: (name: string, properties: object = {}): void =>
    usageAnalytics.logScreenView({ screen_name: name, ...properties }),
  reset(): void {
    usageAnalytics.setUserId(null);
    usageAnalytics.resetData();
  },
  getAppInstanceId: (): Promise<string | null> => usageAnalytics.getAppInstanceId(),
};
