const CYCLE_DAYS = 90;
const PAUSE_DAYS = 80;

interface Survey {
  hasNps: boolean;
  hasAccount?: boolean;
  /** Whole days since the account was created. */
  accountDays?: number;
  /** Whole days since the last survey. */
  surveyDays?: number;
  /** The debug tools have requested one. */
  isWanted?: boolean;
}

/**
 * The survey is shown during one week in every 90 days since the sign-up, and never soon after the last one.
 */
export function isSurveyDue({ hasNps, hasAccount, accountDays, surveyDays, isWanted }: Survey) {
  if (!hasNps || !hasAccount || accountDays === undefined) return false;
  if (surveyDays === undefined && isWanted) return true;
  if (surveyDays !== undefined && surveyDays < PAUSE_DAYS) return false;
  const day = accountDays % CYCLE_DAYS;
  return day >= 8 && day <= 14;
}

/** The name of the cycle: 5D, 95D, 185D… */
export const intervalOf = (accountDays: number) =>
  `${5 + CYCLE_DAYS * Math.floor(accountDays / CYCLE_DAYS)}D`;
