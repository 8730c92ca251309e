export interface AnswerState {
  hasUserAnswer: boolean;
  hasPartnerAnswer: boolean;
  /** Whether there is an answer of the partner's that the user hasn't seen. */
  hasNews: boolean;
}

/** What the user can do next with an item that both partners answer. */
export function nextAction(
  { hasUserAnswer, hasPartnerAnswer, hasNews }: AnswerState,
  { isPaired, hasNudges }: { isPaired: boolean; hasNudges: boolean },
) {
  if (!hasUserAnswer) return 'start';
  if (isPaired && hasNudges && !hasPartnerAnswer) return 'nudge';
  if (hasNews) return 'view';
  return isPaired && hasPartnerAnswer ? 'discuss' : undefined;
}

export type NextAction = NonNullable<ReturnType<typeof nextAction>>;
