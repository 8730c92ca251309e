import { android } from '@/lib/config';
import { toStringMap } from '@/lib/utils';
import { usageAnalytics as service } from '@/services/analytics';
import { trackingConsent } from '@/services/permissions';

let isStarted = false;

/** Starts only with the user's consent. If the user wasn't asked yet, a later call checks again. */
const init = async (): Promise<void> => {
  if (isStarted) return;
  const consent = android() ? 'Authorized' : await trackingConsent.getStatus();
  await service.setCollectionEnabled(consent === 'Authorized');
  isStarted = consent !== 'NotAsked';
};

export const usageAnalytics = {
  init,
  setUserId: (userId: string | null): void => service.setUserId(userId),
  setUserProperties: (properties: object): Promise<void> =>
    service.setUserProperties(toStringMap(properties)),
  screenView: (name: string, properties: object = {}): void =>
    service.logScreenView({ screen_name: name, ...properties }),
  reset(): void {
    service.setUserId(null);
    service.resetData();
  },
  getAppInstanceId: (): Promise<string | null> => service.getAppInstanceId(),
};
