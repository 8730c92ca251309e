import { attributionService } from '@/services/attribution';

export const getAttribution = () => attributionService.getAttribution();

/** A deleted account leaves nothing behind in what the service sends along. */
export const deleteAdjustUser = () => attributionService.resetSessionParameters();

export const setPushToken = (token: string) => attributionService.setPushToken(token);
