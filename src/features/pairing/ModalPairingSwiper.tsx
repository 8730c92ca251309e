import { useParams, useScreenNavigation } from '@/navigation/routes';

import { PairingFlow } from './flow/PairingFlow';

/** The pairing flow over whatever has prompted it. */
export function ModalPairingSwiper() {
  const { source } = useParams<'Pairing'>();
  const { goBack } = useScreenNavigation();
  return <PairingFlow canExit source={source} onFinished={goBack} close={goBack} />;
}
