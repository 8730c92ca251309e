import { useCallback, useState } from 'react';

import { ChallengeApi } from '@/core/api';
import { useApiMutate } from '@/core/cache';
import { logError } from '@/core/logging';
import { t } from '@/core/texts';
import { useAlert, useShowErrorAlert } from '@/navigation/alerts';
import { ChallengeStatus, type ChallengeRecord } from '@contract/challenges';

import { useEditToday, useRemoveTodayChallenge } from '../today';
import { CHALLENGE_KEY, useGetChallenge } from './currentChallenge';

type Change = (challenge: ChallengeRecord) => Partial<ChallengeRecord>;

function useChangeChallenge() {
  const mutate = useApiMutate();
  return useCallback(
    (change: Change, revalidate: boolean) =>
      mutate<ChallengeRecord | null>(
        CHALLENGE_KEY,
        challenge => challenge && { ...challenge, ...change(challenge) },
        revalidate,
      ),
    [mutate],
  );
}

export function useJoinChallenge() {
  const [loading, setLoading] = useState(false);
  const change = useChangeChallenge();
  const getChallenge = useGetChallenge();
  const removeFromToday = useRemoveTodayChallenge();
  const { info } = useAlert();

  const joinChallenge = useCallback(
    async (challengeId: string) => {
      setLoading(true);
      try {
        const { error } = await ChallengeApi.join(challengeId);
        if (error) throw new Error(error);
        await change(
          ({ numberOfParticipants }) => ({
            status: ChallengeStatus.joined,
            numberOfParticipants: numberOfParticipants + 1,
          }),
          false,
        );
        info(t('challenges.toast_challenge_joined'));
        await removeFromToday();
      } catch (error) {
        logError(error, 'Error joining challenge');
        // The reply may have been lost, or the challenge may have ended.
        await getChallenge();
      } finally {
        setLoading(false);
      }
    },
    [change, getChallenge, removeFromToday, info],
  );
  return { joinChallenge, loading };
}

export function useLeaveChallenge() {
  const [loading, setLoading] = useState(false);
  const change = useChangeChallenge();
  const getChallenge = useGetChallenge();
  const refreshToday = useEditToday();
  const showErrorAlert = useShowErrorAlert();

  const leaveChallenge = useCallback(
    async (challengeId: string) => {
      setLoading(true);
      try {
        const { error } = await ChallengeApi.leave(challengeId);
        if (error) {
          showErrorAlert({ source: 'challenge', error });
          await getChallenge();
          return;
        }
        // The next fetch brings the other fields. Until then, or if it fails, the
        // challenge counts as not joined.
        await change(() => ({ status: ChallengeStatus.left }), true);
        await refreshToday();
      } catch (error) {
        logError(error, 'Error leaving challenge');
      } finally {
        setLoading(false);
      }
    },
    [change, getChallenge, refreshToday, showErrorAlert],
  );
  return { leaveChallenge, loading };
}
