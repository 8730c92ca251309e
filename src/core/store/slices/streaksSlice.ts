export const StreakLocalActions = {
  UPDATE_STREAK: 'DAILY_GOAL_UPDATE_STREAK',
  STREAK_MODAL_SHOWN: 'DAILY_GOAL_STREAK_MODAL_SHOWN',
} as const;

export interface StreakLocalState {
  /** Consecutive days on which the daily goal was completed. */
  currentStreak: number;
  /** When the daily goal was last completed, in milliseconds since the epoch; 0 is never. */
  streakCompleted: number;
  /** The day whose celebration was closed last, as its midnight in UTC; 0 is none. */
  streakModalLastShown: number;
}

type StreakLocalAction =
  | { type: typeof StreakLocalActions.UPDATE_STREAK; payload: Partial<StreakLocalState> }
  | { type: typeof StreakLocalActions.STREAK_MODAL_SHOWN; payload: { completedAt: number } };

export const streakInitialState: StreakLocalState = {
  currentStreak: 0,
  streakCompleted: 0,
  streakModalLastShown: 0,
};

export function streaksSlice(
  state = streakInitialState,
  action: StreakLocalAction,
): StreakLocalState {
  switch (action.type) {
    case StreakLocalActions.UPDATE_STREAK:
      return { ...state, ...action.payload };
    case StreakLocalActions.STREAK_MODAL_SHOWN:
      return { ...state, streakModalLastShown: action.payload.completedAt };
    default:
      return state;
  }
}
