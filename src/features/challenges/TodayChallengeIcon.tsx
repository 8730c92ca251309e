import { useFocusEffect } from '@react-navigation/native';
import { memo, useCallback, useRef } from 'react';

import { CountBadge, Label, Lottie, Pressable, type LottieHandle } from '@/components';
import { useCachedChallenge, useCurrentChallenge } from '@/content/challenges';
import { useTranslation } from '@/core/texts';
import { useFeatures } from '@/core/toggles';
import { useScreenNavigation } from '@/navigation/routes';
import challengeProgress from '@assets/animations/challengeProgress.json';
import { ChallengeStatus, type ChallengeRecord } from '@contract/challenges';

import { ChallengeIcon } from './ChallengeIcon';

const COMPLETED_FRAME = 180;

/** Fills up to the user's progress each time its screen is looked at. */
function ProgressChallengeIcon({ progress, size }: { progress: number; size: number }) {
  const player = useRef<LottieHandle>(null);
  useFocusEffect(
    useCallback(() => {
      player.current?.reset();
      if (progress > 0) player.current?.play(0, progress >= 100 ? COMPLETED_FRAME : progress);
    }, [progress]),
  );
  return <Lottie ref={player} source={challengeProgress} autoPlay={false} size={size} />;
}

const { notJoined, left, joined, completed } = ChallengeStatus;

interface Props {
  challenge?: ChallengeRecord | null;
  small?: boolean;
}

const Icon = memo(function Icon({ challenge, small = false }: Props) {
  const t = useTranslation();
  const { hasChallenges } = useFeatures();
  const { goToChallenge } = useScreenNavigation();
  if (!hasChallenges || !challenge?.status) return null;

  const { status, title } = challenge;
  const { currentNumberOfConversations: count, targetNumberOfConversations: target } = challenge;
  const isWaiting = status === notJoined || status === left;
  const isTakingPart = status === joined || status === completed;
  const hasCount = !small && status !== notJoined;
  return (
    <Pressable
      testID="today_challenge_icon_cta"
      accessibilityLabel={
        isWaiting ? `${title}, ${t('challenges.tap_to_open_cta')}` : `${title}, ${count}/${target}`
      }
      onPress={() => goToChallenge('icon')}
      inline={[
        'fd:row @center br:20 mr:6 bg:@primaryColorLight',
        small ? 'w:32 h:32' : 'mnw:40 h:40',
      ]}
    >
      {isWaiting ? <ChallengeIcon size={small ? 20 : 32} /> : null}
      {isTakingPart ? (
        <ProgressChallengeIcon progress={(count * 100) / target} size={small ? 28 : 40} />
      ) : null}
      {hasCount ? (
        <Label caption1Bold inline="ml:4 mr:16">
          {count}
        </Label>
      ) : null}
      {isWaiting ? (
        <CountBadge small={small} inline={['pos:absolute', small ? 't:-2 r:-2' : 't:-6 r:-6']} />
      ) : null}
    </Pressable>
  );
});

/** Buttons on the Today tab that open the challenge. */
export const TodayChallengeIcon = {
  /** In the header. Also refetches the challenge. */
  Big: () => <Icon challenge={useCurrentChallenge().challenge} />,
  /** In the toolbar. */
  Small: () => <Icon small challenge={useCachedChallenge()} />,
};
