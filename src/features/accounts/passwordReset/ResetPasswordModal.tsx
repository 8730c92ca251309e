import { HeaderButton, Modal } from '@/components';
import { useTranslation } from '@/core/texts';

import { ResetPasswordBase } from './ResetPasswordBase';

interface Props {
  visible: boolean;
  onDismiss: () => void;
}

export function ResetPasswordModal({ visible, onDismiss }: Props) {
  const t = useTranslation();
  return (
    <Modal
      visible={visible}
      inline="m:0"
      accessibilityLabel={t('accounts.reset_password_title')}
      onBackButtonPress={onDismiss}
    >
      <ResetPasswordBase
        onCompleted={onDismiss}
        headerButton={<HeaderButton atop right icon="closeIcon" onPress={onDismiss} />}
      />
    </Modal>
  );
}
