import { Button, type PageProps } from '@/components';
import { useShowIOSConsent } from '@/core/consent';

import { PairingScreenType } from '../flow/pageSequences';
import { PairingIntroBackground } from './backgrounds';
import { PairingPage } from './PairingPage';

type Props = Partial<PageProps> & {
  onSkip?: () => void;
  loading?: boolean;
};

export function PairingIntro({ next, onSkip, loading }: Props) {
  const showConsent = useShowIOSConsent();
  const goOn = async () => {
    await showConsent();
    next?.();
  };
  return (
    <PairingPage
      titleTr="partner-pairing.welcome_title"
      descriptionTr="partner-pairing.welcome_body"
      skipTr={onSkip && 'interests.skip_cta'}
      onSkip={onSkip}
      background={<PairingIntroBackground />}
      footer={<Button tr="partner-pairing.welcome_cta" loading={loading} onPress={goOn} />}
    />
  );
}
PairingIntro.displayName = PairingScreenType.Intro;
