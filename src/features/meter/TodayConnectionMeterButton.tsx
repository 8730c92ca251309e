import { useEffect } from 'react';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

import { Pressable, Row } from '@/components';
import { useConnectionMeter } from '@/content/meter';
import { useCurrentPairing } from '@/core/profile';
import { useTranslation } from '@/core/texts';

import { ConnectionMeterIcon } from './ConnectionMeterIcon';
import { useConnectionMeterStatusModal } from './ConnectionMeterStatusModal';

const BEAT = { duration: 800 };

/** Pulses while the scores are loading. */
function usePulse(isLoading: boolean) {
  const opacity = useSharedValue(1);
  useEffect(() => {
    const pulse = withSequence(withTiming(0.6, BEAT), withTiming(0.2, BEAT));
    opacity.set(isLoading ? withRepeat(pulse, -1, true) : 1);
  }, [isLoading, opacity]);
  return useAnimatedStyle(() => ({ opacity: opacity.get() }));
}

function TodayConnectionMeterButtonBase({ small = false }: { small?: boolean }) {
  const t = useTranslation();
  const { data, loading } = useConnectionMeter();
  const { showConnectionMeterStatusModal } = useConnectionMeterStatusModal();
  const { name, partnerName } = useCurrentPairing();
  const pulse = usePulse(loading);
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
        <Animated.View style={pulse}>
          <ConnectionMeterIcon
            userValue={userValue}
            partnerValue={partnerValue}
            showAlert={!loading}
            larger={!small}
            size={small ? undefined : 48}
          />
        </Animated.View>
      </Row>
    </Pressable>
  );
}

const Big = () => <TodayConnectionMeterButtonBase />;
const Small = () => <TodayConnectionMeterButtonBase small />;

/** For the header of the Today tab, and for the toolbar that replaces it. */
export const TodayConnectionMeterButton = { Big, Small };
