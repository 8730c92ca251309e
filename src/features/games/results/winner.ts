/** The outcome for one player. */
export enum WinnerState {
  Winner = '\u{1F3C6}',
  Loser = '\u{1F4A9}',
  Draw = '\u2696\uFE0F',
  TopScoreDraw = '\u2764\uFE0F',
}

interface Scores {
  userScore: number;
  partnerScore: number;
  total: number;
}

/** The results of the user and the partner, in this order. */
export function scoresToState({ userScore, partnerScore, total }: Scores) {
  const both = (state: WinnerState): [WinnerState, WinnerState] => [state, state];
  if (userScore > partnerScore) return [WinnerState.Winner, WinnerState.Loser] as const;
  if (userScore < partnerScore) return [WinnerState.Loser, WinnerState.Winner] as const;
  if (userScore === 0) return both(WinnerState.Loser);
  return both(userScore === total ? WinnerState.TopScoreDraw : WinnerState.Draw);
}
