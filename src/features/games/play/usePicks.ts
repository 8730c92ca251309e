import { useRef, useState } from 'react';

import { useUnsentPicks } from '@/content/unsentPicks';
import type { CoupleGameRecord } from '@contract/content';
import type { CoupleGameAnswer } from '@contract/games';

import { stillOffered, toAnswers, type Picks } from './gameRules';

/** What the user has chosen so far. Everything is sent at the end, and stored until the service has it. */
export function usePicks(
  game: CoupleGameRecord,
  answerGame: (answers: CoupleGameAnswer[]) => Promise<boolean>,
) {
  const kept = useUnsentPicks<Picks[string]>(game.id, 'couple_game');
  const picks = stillOffered(game, kept.picks);
  const [isSending, setSending] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  const isBusy = useRef(false);

  const pick = (field: keyof Picks[string]) => (questionId: string, optionId: string) =>
    kept.pick(questionId, before => ({ ...before, [field]: optionId }));

  /** Whether the service has the answers. */
  const send = async () => {
    if (game.hasUserAnswer) return true;
    if (isBusy.current) return false;
    const answers = toAnswers(game.questions, picks);
    // Another tab of the browser has sent the picks, and so deleted them.
    if (!answers) {
      setFailed(true);
      return false;
    }
    isBusy.current = true;
    setSending(true);
    const hasArrived = await kept.send(() => answerGame(answers));
    isBusy.current = false;
    setSending(false);
    setFailed(!hasArrived);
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
