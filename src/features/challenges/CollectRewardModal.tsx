import { useEffect, useState } from 'react';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';

import { Column, Lottie } from '@/components';
import { useCachedChallenge, useGetCoupleBadges } from '@/content/challenges';
import challengeReward from '@assets/animations/challengeReward.json';
import type { ContentImage } from '@contract/content';

import { ImageBadge, PlaceholderBadge } from './ChallengeBadge';
import { ChallengeModal, NothingToShow } from './ChallengeModal';

const DELAY_MS = 500;

/** Replaces the placeholder with the badge, in an animation. */
function Reward({ image }: { image: ContentImage }) {
  const scale = useSharedValue(0);
  const [hasBegun, setBegun] = useState(false);
  useEffect(() => {
    scale.set(withDelay(DELAY_MS, withTiming(1, { duration: 500, easing: Easing.elastic(1.3) })));
    const timer = setTimeout(() => setBegun(true), DELAY_MS);
    return () => clearTimeout(timer);
  }, [scale]);
  const grow = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));

  return (
    <>
      <PlaceholderBadge size={100} />
      {hasBegun ? <Lottie once source={challengeReward} inline="@fill" /> : null}
      <Column inline="@fill @center">
        <Animated.View style={grow}>
          <ImageBadge image={image} size={100} />
        </Animated.View>
      </Column>
    </>
  );
}

/** Presents the badge for the challenge that was just completed. */
export function CollectRewardModal({ onDismiss }: { onDismiss: () => void }) {
  const challenge = useCachedChallenge();
  // Fetch the badges now, so that the Us tab shows the new one when the user gets there.
  const getCoupleBadges = useGetCoupleBadges();
  useEffect(() => void getCoupleBadges(), [getCoupleBadges]);
  if (!challenge) return <NothingToShow onDismiss={onDismiss} />;
  const { badge } = challenge;
  return (
    <ChallengeModal
      art={<Reward image={badge.image} />}
      titleTr="challenges.reward_modal_title"
      titleOptions={{ title: badge.title }}
      bodyTr="challenges.reward_modal_description"
      cta="challenges.reward_modal_cta"
      onDismiss={onDismiss}
    />
  );
}
