import { memo, useEffect } from 'react';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { ButtonWithIcon, Column, Label, Lottie } from '@/components';
import { useNudge } from '@/content/nudges';
import { useSecondsUntil } from '@/core/hooks';
import { useCurrentPairing } from '@/core/profile';
import { useViewport, type InlineStyle } from '@/core/theme';
import { useFeatures } from '@/core/toggles';
import { useShowErrorAlert } from '@/navigation/alerts';
import { useModalManager, type ModalOptionProps } from '@/navigation/modals';
import nudge from '@assets/animations/nudge.json';
import type { ConversationType } from '@contract/content';

/** Plays once, as wide as the screen. A tap on the backdrop closes it earlier. */
function NudgeCelebration(_: ModalOptionProps) {
  const { width } = useViewport();
  const { hide } = useModalManager();
  return (
    <Column pointerEvents="none" inline="mt:auto ar:0.8 jc:flex-end">
      <Lottie source={nudge} style={{ width, height: 0.8 * width }} onAnimationFinish={hide} />
    </Column>
  );
}

interface Props {
  conversationType: ConversationType;
  conversationId: string;
}

function NudgeButton({ conversationType, conversationId }: Props) {
  const { partnerName } = useCurrentPairing();
  const { show } = useModalManager();
  const showErrorAlert = useShowErrorAlert();
  const { nudgeRequestStatus, loading, nudge, onTimesUp } = useNudge(
    conversationType,
    conversationId,
  );
  const { status, disabledInSeconds = 0, availableAt = 0 } = nudgeRequestStatus ?? {};

  const press = async () => {
    show(<NudgeCelebration backdropOpacity={0} modalInline="m:0" />);
    const { error } = await nudge();
    if (error) showErrorAlert({ error, source: 'send_nudge' });
  };
  return (
    <Column inline="as:stretch ai:center mb:10">
      <ButtonWithIcon
        highlight
        inline="as:stretch"
        icon="nudgeIcon"
        iconSize={24}
        tr="conversations.nudge_cta"
        trOptions={{ name: partnerName }}
        loading={loading}
        disabled={status !== 'enabled'}
        onPress={press}
      />
      <AvailableInTimer
        visible={!loading && disabledInSeconds > 0}
        availableAt={availableAt}
        onTimeIsUp={onTimesUp}
      />
    </Column>
  );
}

/** Reminds the partner of a conversation that only the user has finished. */
export const NudgeMyPartner = memo(function NudgeMyPartner(props: Props) {
  const { hasNudges } = useFeatures();
  const { isTwained } = useCurrentPairing();
  return hasNudges && isTwained ? <NudgeButton {...props} /> : null;
});

interface CountdownProps {
  /** When the next nudge may be sent, in milliseconds since the epoch. */
  availableAt: number;
  inline?: InlineStyle;
  onTimeIsUp: () => void;
}

function Countdown({ availableAt, inline, onTimeIsUp }: CountdownProps) {
  const left = useSecondsUntil(availableAt, onTimeIsUp);
  const minutes = Math.floor(left / 60);
  return (
    <Label
      inline={inline}
      tr={
        minutes ? 'conversations.nudge_countdown_minutes' : 'conversations.nudge_countdown_seconds'
      }
      trOptions={{ minutes, seconds: left % 60 }}
    />
  );
}

/** Expands below the button while the user has to wait. */
const AvailableInTimer = memo(function AvailableInTimer({
  visible,
  inline = 'mt:6',
  ...countdown
}: CountdownProps & { visible: boolean }) {
  const shown = useSharedValue(visible ? 1 : 0);
  useEffect(() => {
    shown.set(withTiming(visible ? 1 : 0));
  }, [shown, visible]);

  const fold = useAnimatedStyle(() => ({ opacity: shown.get(), maxHeight: 35 * shown.get() }));
  return (
    <Animated.View style={fold}>
      {visible ? <Countdown inline={inline} {...countdown} /> : null}
    </Animated.View>
  );
});
