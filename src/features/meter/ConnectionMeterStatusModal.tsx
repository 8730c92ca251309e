import { Column, ImageIcon, Label } from '@/components';
import { ConnectionMeterStatus, meterStatus } from '@/content/meter';
import { useTrackOpen } from '@/core/analytics';
import { useCurrentPairing } from '@/core/profile';
import type { TextKey, TextOptions } from '@/core/texts';
import { Colors, parseInline } from '@/core/theme';
import { runLater } from '@/lib/utils';
import { useModalManager, type ModalOptionProps } from '@/navigation/modals';
import { useScreenNavigation } from '@/navigation/routes';

import { ModalBase } from './ModalBase';
import { UserMeter } from './UserMeter';

interface QuoteProps {
  tr: TextKey;
  trOptions?: TextOptions;
  /** Takes precedence over `error`. */
  success?: boolean;
  error?: boolean;
  testID?: string;
}

/** A text with a coloured bar at its side. */
function Quote({ tr, trOptions, success, error, testID }: QuoteProps) {
  const [bar, background] = success
    ? [Colors.tertiaryColor, Colors.tertiaryColorLight]
    : [error ? Colors.fandango : Colors.primaryColor, Colors.primaryColorLighter];
  return (
    <Column
      style={[
        parseInline('br:4 blw:4 p:12'),
        { borderLeftColor: bar, backgroundColor: background },
      ]}
    >
      <Label caption1 tr={tr} trOptions={trOptions} testID={testID} />
    </Column>
  );
}

const { BothLow, UserLow, PartnerLow, Medium } = ConnectionMeterStatus;
const LOW = [BothLow, UserLow, PartnerLow];

export interface StatusModalProps extends ModalOptionProps {
  userScore?: number;
  partnerScore?: number;
}

/** Both meters, with a comment on their level. */
export function ConnectionMeterStatusModal({ userScore, partnerScore }: StatusModalProps) {
  useTrackOpen('open_connection_meter_popup');
  const { partnerName } = useCurrentPairing();
  const { hide } = useModalManager();
  const { goToConnectionMeterOnboarding } = useScreenNavigation();
  const status = meterStatus(userScore, partnerScore);
  const isBad = LOW.includes(status);

  const explain = () => {
    goToConnectionMeterOnboarding();
    // After the transition to that screen.
    runLater(hide);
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
