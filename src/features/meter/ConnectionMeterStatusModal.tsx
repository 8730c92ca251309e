import { useCallback } from 'react';

import { Column, ImageIcon } from '@/components';
import { ConnectionMeterStatus, meterStatus, useConnectionMeter } from '@/content/meter';
import { useTrackOpen } from '@/core/analytics';
import { useCurrentPairing } from '@/core/profile';
import { useSafeDimensions } from '@/core/theme';
import { useModalManager, type ModalOptionProps } from '@/navigation/modals';
import { useScreenNavigation } from '@/navigation/routes';

import { ModalBase } from './ModalBase';
import { Quote } from './Quote';
import { UserMeter } from './UserMeter';

const { BothLow, UserLow, PartnerLow, Medium } = ConnectionMeterStatus;
const LOW = [BothLow, UserLow, PartnerLow];

interface Props extends ModalOptionProps {
  userScore?: number;
  partnerScore?: number;
}

/** Both meters, and what they say about the couple. */
function ConnectionMeterStatusModal({ userScore, partnerScore }: Props) {
  useTrackOpen('open_connection_meter_popup');
  const { partnerName } = useCurrentPairing();
  const { hide } = useModalManager();
  const { goToConnectionMeterOnboarding } = useScreenNavigation();
  const status = meterStatus(userScore, partnerScore);
  const isBad = LOW.includes(status);

  const explain = () => {
    goToConnectionMeterOnboarding();
    hide();
  };
  return (
    <ModalBase
      title="connection-meter.title"
      onClose={hide}
      Toolbar={<ImageIcon icon="infoWhiteIcon" hitSlop={5} onPress={explain} />}
    >
      <Column inline="p:20" style={{ gap: 10 }}>
        <Quote
          tr={status}
          trOptions={{ name: partnerName }}
          error={isBad}
          success={!isBad && status !== Medium}
          testID="connection-meter-modal-quote"
        />
        <UserMeter isUser meterStyle="large" percentage={userScore ?? 0} />
        <UserMeter isUser={false} meterStyle="large" percentage={partnerScore ?? 0} />
      </Column>
    </ModalBase>
  );
}

export function useConnectionMeterStatusModal() {
  const { data } = useConnectionMeter();
  const { show } = useModalManager();
  const { top } = useSafeDimensions();
  const userScore = data?.userConnectionMeter.score;
  const partnerScore = data?.partnerConnectionMeter.score;

  const showConnectionMeterStatusModal = useCallback(
    () =>
      show(
        <ConnectionMeterStatusModal
          userScore={userScore}
          partnerScore={partnerScore}
          modalInline={`jc:flex-start mt:${top + 20}`}
        />,
      ),
    [show, top, userScore, partnerScore],
  );
  return { showConnectionMeterStatusModal };
}
