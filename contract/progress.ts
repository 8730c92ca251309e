import type { TodayItem } from './today';

export interface TodayReply {
  /** In display order. */
  today: TodayItem[];
}

/** Counts of what each partner did; without `partnerQuestionCount` there are no partner figures. */
export interface ActivitySummary {
  userQuestionCount: number;
  userQuizCount: number;
  userGameCount: number;
  userTipsCompletedCount?: number;
  userTipsAnsweredCount?: number;
  partnerQuestionCount?: number | null;
  partnerQuizCount?: number;
  partnerGameCount?: number;
  partnerTipsCompletedCount?: number;
  partnerTipsAnsweredCount?: number;
  userCoupleGamesWon?: number;
  partnerCoupleGamesWon?: number;
}
export interface SummaryReply {
  summary: ActivitySummary;
}

export interface StreakResult {
  success: boolean;
  /** Absent when there is no open streak; the time is in milliseconds. */
  streak?: { days: number; lastGoalUserTimestamp: number };
}
export interface OpenStreakReply {
  streakResult: StreakResult;
}

export interface StreakDay {
  marked: boolean;
  start: boolean;
  end: boolean;
}
export interface StreaksActivity {
  /** What both partners did on each day, by day as "yyyy-MM-dd". */
  calendar: Record<string, { user?: StreakDay; partner?: StreakDay }>;
  summary: {
    currentStreak: { user: number; partner?: number };
    longestStreak: { user: number };
  };
}
export interface StreaksActivityReply {
  streaksResult: { value: StreaksActivity };
}

/** How active a person has been lately, from 0 to 100. */
interface ConnectionMeter {
  userId: string;
  score: number;
}
export interface ConnectionMeterReply {
  userConnectionMeter: ConnectionMeter;
  partnerConnectionMeter: ConnectionMeter;
}
