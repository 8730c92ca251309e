import { Container, Modal } from '@/components';
import { useTrackOnVisible } from '@/core/analytics';
import { useTranslation } from '@/core/texts';

import { MarketingConsentBase } from './MarketingConsentBase';

interface Props {
  visible: boolean;
  close: () => void;
}

export function MarketingConsentModal({ visible, close }: Props) {
  const t = useTranslation();
  useTrackOnVisible(visible, 'MarketingConsent');
  return (
    <Modal visible={visible} inline="m:0" accessibilityLabel={t('accounts.email_disclaimer_title')}>
      <Container fill inline="bg:@backgroundColor">
        <MarketingConsentBase source="signup" onFinish={close} />
      </Container>
    </Modal>
  );
}
