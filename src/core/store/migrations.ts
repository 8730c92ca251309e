export const PERSISTED_SLICES = ['profile', 'streaks', 'ratings', 'questionsDrafts'] as const;

export const STATE_VERSION = 12;

type Stored = Record<string, unknown>;

const onlyPersisted = (state: Stored): Stored =>
  Object.fromEntries(
    PERSISTED_SLICES.filter(slice => slice in state).map(slice => [slice, state[slice]]),
  );

/** The streak used to live in a slice of the daily goal. */
function streaksFromDailyGoal(dailyGoal: unknown) {
  if (typeof dailyGoal !== 'object' || dailyGoal === null) return {};
  const { currentStreak, streakModalLastShown } = dailyGoal as Stored;
  return { currentStreak, streakCompleted: streakModalLastShown, streakModalLastShown };
}

/** Each brings a stored state to the version of its number. */
const migrations: [version: number, migrate: (state: Stored) => Stored][] = [
  [8, onlyPersisted],
  [9, state => ({ ...onlyPersisted(state), streaks: streaksFromDailyGoal(state.dailyGoal) })],
  [10, onlyPersisted],
  [11, onlyPersisted],
  [12, onlyPersisted],
];

export const migrate = (state: Stored, storedVersion = -1): Stored =>
  migrations
    .filter(([version]) => version > storedVersion)
    .reduce((migrated, [, step]) => step(migrated), state);
