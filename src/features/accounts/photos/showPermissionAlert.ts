import { showDialog } from '@/components/dialogs';
import { t } from '@/core/texts';
import { ios } from '@/lib/config';
import { permissions } from '@/services/permissions';
import type { PhotoOrigin } from '@/services/photos';

/** Leads to where the user can change their mind, since the system won't ask again. */
export function showPermissionAlert(origin: PhotoOrigin) {
  const action = origin === 'camera' ? 'take' : 'choose';
  const system = ios() ? 'ios' : 'android';
  showDialog(
    t(`us.photo_${action}_permission_request_title`),
    t(`us.photo_${action}_permission_request_copy_${system}`),
    [
      { text: t('us.photo_permission_back') },
      {
        text: t('us.photo_permission_enable_access'),
        style: 'cancel',
        onPress: () => void permissions.openSettings(),
      },
    ],
  );
}
