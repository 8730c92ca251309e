import { useRef, useState } from 'react';

import { useUnsentPicks } from '@/content/unsentPicks';
import { useProfile } from '@/core/profile';
import type { CoupleGameRecord } from '@contract/content';
import type { CoupleGameAnswer } from '@contract/games';

import { stillOffered, toAnswers, type Picks } from './gameRules';

/** What the user has chosen so far. Everything is sent at the end, and stored until the service has it. */
export function usePicks(
  game: CoupleGameRecord,
  answerGame: (answers: CoupleGameAnswer[]) => Promise<boolean>,
) {
  const { partnerUserId = '' } = useProfile().profile;
  // The guesses are about one partner, so the key includes the partner's id. It is fixed while a game is
  // open, so that a new partner only affects the next one.
  const [keptId] = useState(`${game.id}/${partnerUserId}`);
  const kept = useUnsentPicks<Picks[string]>(keptId);
  const picks = stillOffered(game, kept.picks);
  const [isSending, setSending] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  const isBusy = useRef(false);

  const pick = (field: keyof Picks[string]) => (questionId: string, optionId: string) =>
    kept.pick(questionId, before => ({ ...before, [field]: optionId }));

  /** Whether the service has the answers. */
  const send = async () => {
    if (game.hasUserAnswer) return true;
    const answers = toAnswers(game.questions, picks);
    if (!answers || isBusy.current) return false;
    isBusy.current = true;
    setSending(true);
    const hasArrived = await answerGame(answers);
    isBusy.current = false;
    setSending(false);
    setFailed(!hasArrived);
    if (hasArrived) kept.forget();
    return hasArrived;
  };

  return {
    picks,
    pickOwn: pick('correctOptionId'),
    pickGuess: pick('guessOptionIdForPartner'),
    isSending,
    hasFailed,
    send,
  };
}
