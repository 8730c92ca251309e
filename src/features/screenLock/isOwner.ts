import { t } from '@/core/texts';
import { biometrics } from '@/services/biometrics';

/** Asks the device to authenticate its owner. */
export const isOwner = async () =>
  (
    await biometrics.authenticate({
      promptMessage: t('screen-lock.subtitle'),
      cancelLabel: t('misc.datepicker_cancel'),
    })
  ).success;
