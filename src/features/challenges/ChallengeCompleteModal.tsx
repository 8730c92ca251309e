import { useEffect } from 'react';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';

import { Column, Gradient, Label, Lottie, Row } from '@/components';
import { useCachedChallenge } from '@/content/challenges';
import { useCurrentPairing } from '@/core/profile';
import { Colors, withAlpha } from '@/core/theme';
import challengeComplete from '@assets/animations/challengeComplete.json';

import { ChallengeModal, NothingToShow } from './ChallengeModal';

const [START, END] = [8, -33];
const clear = withAlpha(Colors.light, 0);
const edges = [Colors.light, clear, clear, clear, Colors.light] as const;

/** Animates from the number before the target to the target. */
function AnimatedCounter({ target }: { target: number }) {
  const top = useSharedValue(START);
  useEffect(() => {
    top.set(withDelay(500, withTiming(END, { duration: 750, easing: Easing.elastic(1.2) })));
  }, [top]);
  const roll = useAnimatedStyle(() => ({ transform: [{ translateY: top.get() }] }));

  return (
    <Row accessible role="img" accessibilityLabel={`${target}/${target}`} inline="mt:-15">
      <Column inline="h:55 ov:hidden" style={{ width: 22.5 * String(target).length }}>
        <Animated.View style={[{ alignItems: 'flex-end' }, roll]}>
          <Label largeTitle number color={Colors.primaryColor} numberOfLines={1}>
            {target - 1}
          </Label>
          <Label largeTitle number color={Colors.tertiaryColor} numberOfLines={1}>
            {target}
          </Label>
        </Animated.View>
        <Gradient overlay colors={edges} />
      </Column>
      <Label title2Bold color={Colors.tertiaryColor}>
        /{target}
      </Label>
    </Row>
  );
}

export function ChallengeCompleteModal({ onDismiss }: { onDismiss: () => void }) {
  const challenge = useCachedChallenge();
  const { name } = useCurrentPairing();
  if (!challenge) return <NothingToShow onDismiss={onDismiss} />;
  return (
    <ChallengeModal
      art={
        <>
          <Lottie once source={challengeComplete} inline="@fill" />
          <AnimatedCounter target={challenge.targetNumberOfConversations} />
        </>
      }
      titleTr="challenges.chalenge_complete_modal_title"
      titleOptions={{ name }}
      bodyTr="challenges.chalenge_complete_modal_description"
      bodyOptions={{ title: challenge.title }}
      cta="challenges.chalenge_complete_modal_cta"
      onDismiss={onDismiss}
    />
  );
}
