import { useRef, useState } from 'react';

import type { CoupleGameRecord } from '@contract/content';
import type { CoupleGameAnswer } from '@contract/games';

import { toAnswers, type Picks } from './gameRules';

/** What the user has chosen so far. It is sent all at once, and kept until it has arrived. */
export function usePicks(
  game: CoupleGameRecord,
  answerGame: (answers: CoupleGameAnswer[]) => Promise<boolean>,
) {
  const [picks, setPicks] = useState<Picks>({});
  const [isSending, setSending] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  const isBusy = useRef(false);

  const pick = (field: keyof Picks[string]) => (questionId: string, optionId: string) =>
    setPicks(chosen => ({
      ...chosen,
      [questionId]: { ...chosen[questionId], [field]: optionId },
    }));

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
