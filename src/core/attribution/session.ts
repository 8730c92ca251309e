import { android } from '@/lib/config';
import { promiseTimeout } from '@/lib/utils';
import { attributionService } from '@/services/attribution';

/** Empty when the service doesn't answer. */
export const getAdId = () => promiseTimeout(attributionService.getDeviceId(), '', 'getAdId');

const readAdvertisingId = async (): Promise<{ androidId?: string; idfa?: string }> =>
  android()
    ? { androidId: await attributionService.getGoogleAdvertisingId() }
    : { idfa: await attributionService.getIdfa() };

export const getAdvertisingId = () =>
  promiseTimeout(readAdvertisingId(), { idfa: '', androidId: '' }, 'getAdvertisingId');

export const getAttribution = () => attributionService.getAttribution();

/** A deleted account leaves nothing behind in what the service sends along. */
export const deleteAdjustUser = () => attributionService.resetSessionParameters();

export const setPushToken = (token: string) => attributionService.setPushToken(token);
