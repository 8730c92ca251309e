import { ActionCard, Column, HeaderButton } from '@/components';
import { useCurrentPairing, useProfile } from '@/core/profile';
import { useCustomProperties } from '@/core/toggles';
import { useScreenNavigation } from '@/navigation/routes';

/** After a whole day without a partner, users are reminded to pair. */
export function usePendingTasks() {
  const { activeForDays } = useCustomProperties();
  const { pairingCompleted } = useProfile().profile;
  return { hasPairingPendingTask: activeForDays >= 1 && !pairingCompleted };
}

export function PairingPendingTask() {
  const { goToPairing } = useScreenNavigation();
  return (
    <Column inline="mv:10">
      <ActionCard
        style="highlight"
        icon="partnerPairingIcon"
        body="home.pending_task_pairing_body"
        cta="home.pending_task_pairing_cta"
        onAction={() => goToPairing('today_maincard')}
      />
    </Column>
  );
}

interface ButtonProps {
  small?: boolean;
  pairingSource?: string;
}

/** Nothing for users who have a partner. */
export function TodayPairingButton({
  small = false,
  pairingSource = 'conversations',
}: ButtonProps) {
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
