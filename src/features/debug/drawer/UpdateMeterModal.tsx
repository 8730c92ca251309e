import { useEffect, useState } from 'react';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

import { Button, Column, Container, HeaderButton, Label, TextInput } from '@/components';
import { useConnectionMeter } from '@/content/meter';
import { ConnectionMeterApi } from '@/core/api';
import { Colors } from '@/core/theme';
import { useEffectEvent } from '@/lib/hooks';
import { useModalManager, type ModalOptionProps } from '@/navigation/modals';

const POLL_MS = 10_000;

function PollBar() {
  const filled = useSharedValue(0);
  useEffect(() => {
    const once = withTiming(1, { duration: POLL_MS, easing: Easing.linear });
    filled.set(withRepeat(once, -1));
  }, [filled]);
  const width = useAnimatedStyle(() => ({ width: `${filled.get() * 100}%` }));
  return (
    <Column inline="h:2 mv:20 bg:@lightGrey">
      <Animated.View style={[{ height: 2, backgroundColor: Colors.primaryColor }, width]} />
    </Column>
  );
}

/** Lowers the user's meter on the service and shows the effect. */
export function UpdateMeterModal(_: ModalOptionProps) {
  const { hide } = useModalManager();
  const { data, refresh } = useConnectionMeter();
  const [text, setText] = useState<string>();
  const score = text === undefined ? 0 : parseInt(text, 10);
  const isValid = score >= 0 && score <= 100;

  const poll = useEffectEvent(() => void refresh());
  useEffect(() => {
    const timer = setInterval(() => poll(), POLL_MS);
    return () => clearInterval(timer);
  }, []);

  return (
    <Container fill inline="bg:@backgroundColor p:20 pt:100">
      <Label title1Bold accessibilityRole="header">
        Update meter
      </Label>
      <Label caption1>Set to</Label>
      <TextInput
        value={text}
        onChangeText={setText}
        placeholder="new meter value"
        keyboardType="number-pad"
      />
      <Button
        disabled={!isValid}
        inline="mt:16"
        onPress={() => void ConnectionMeterApi.simulateDecrease(score)}
      >
        Update
      </Button>
      {isValid ? null : <Label caption1>New value should be a number between 0 and 100</Label>}
      <Label caption1 inline="mt:16">
        The connection meter will decrease by 3 every 30 seconds until reaches the closest value.
        Also, this page is pooling the connection meter every 10 seconds.
      </Label>
      <PollBar />
      <Label largeTitle>{`Meter: ${data?.userConnectionMeter.score ?? 0}`}</Label>
      <HeaderButton atop right icon="closeIcon" onPress={hide} />
    </Container>
  );
}
