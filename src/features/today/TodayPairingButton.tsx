import { HeaderButton } from '@/components';
import { useCurrentPairing } from '@/core/profile';
import { useScreenNavigation } from '@/navigation/routes';

interface Props {
  small?: boolean;
  pairingSource?: string;
}

export function TodayPairingButton({ small = false, pairingSource = 'conversations' }: Props) {
  const { isTwained } = useCurrentPairing();
  const { goToPairing } = useScreenNavigation();
  if (isTwained) return null;
  return (
    <HeaderButton
      icon="partnerPairingIcon"
      size={small ? 32 : 40}
      inline="mt:0"
      onPress={() => goToPairing(pairingSource)}
    />
  );
}
