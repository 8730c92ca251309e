import { Pressable, Row } from '@/components';
import { useConnectionMeter } from '@/content/meter';
import { lazyPart } from '@/core/lazyParts';
import { useCurrentPairing } from '@/core/profile';
import { useTranslation } from '@/core/texts';

import { ConnectionMeterIcon } from './ConnectionMeterIcon';
import type { PulseProps } from './Pulse';
import { useConnectionMeterStatusModal } from './useConnectionMeterStatusModal';

const Pulse = lazyPart(
  () => import('./Pulse').then(module => module.Pulse),
  ({ children }: PulseProps) => children,
);

function TodayConnectionMeterButtonBase({ small = false }: { small?: boolean }) {
  const t = useTranslation();
  const { data, loading } = useConnectionMeter();
  const { showConnectionMeterStatusModal } = useConnectionMeterStatusModal();
  const { name, partnerName } = useCurrentPairing();
  const userValue = data?.userConnectionMeter.score ?? 0;
  const partnerValue = data?.partnerConnectionMeter.score ?? 0;
  const scores = `${name} ${userValue}%, ${partnerName} ${partnerValue}%`;
  return (
    <Pressable
      testID="today_connection_meter_toolbar_icon"
      accessibilityLabel={`${t('connection-meter.title')}, ${scores}`}
      disabled={loading}
      onPress={showConnectionMeterStatusModal}
    >
      <Row inline={['@center br:20 bg:@primaryColorLight', small ? 'w:34 h:32' : 'w:58 h:40']}>
        <Pulse isOn={loading}>
          <ConnectionMeterIcon
            userValue={userValue}
            partnerValue={partnerValue}
            showAlert={!loading}
            larger={!small}
            size={small ? undefined : 48}
          />
        </Pulse>
      </Row>
    </Pressable>
  );
}

const Big = () => <TodayConnectionMeterButtonBase />;
const Small = () => <TodayConnectionMeterButtonBase small />;

/** For the header of the Today tab, and for the toolbar that replaces it. */
export const TodayConnectionMeterButton = { Big, Small };
