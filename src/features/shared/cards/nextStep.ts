export interface AnswerState {
  hasUserAnswer: boolean;
  hasPartnerAnswer: boolean;
  /** The user hasn't seen the partner's answer yet. */
  hasNews: boolean;
}

/** The next step that a card offers for something that both partners answer. */
export function nextStep(
  { hasUserAnswer, hasPartnerAnswer, hasNews }: AnswerState,
  { isPaired, hasNudges }: { isPaired: boolean; hasNudges: boolean },
) {
  if (!hasUserAnswer) return 'start';
  if (isPaired && hasNudges && !hasPartnerAnswer) return 'nudge';
  if (hasNews) return 'view';
  return isPaired && hasPartnerAnswer ? 'discuss' : undefined;
}

export type NextStep = NonNullable<ReturnType<typeof nextStep>>;
