import type { ChallengeRecord } from './challenges';
import type { TodayItemType } from './contentEnums';
import type { ConversationRecommendation } from './conversations';
import type { ExerciseRecord } from './exercises';
import type { CollectionRecord } from './explore';
import type { CoupleGameRecord } from './games';
import type { QuestionPackRecord, QuestionRecord } from './questions';
import type { QuizRecord } from './quizzes';

interface PayloadOfType {
  [TodayItemType.Question]: QuestionRecord;
  [TodayItemType.Quiz]: QuizRecord;
  [TodayItemType.DailyTip]: ExerciseRecord;
  [TodayItemType.Pack]: QuestionPackRecord;
  [TodayItemType.Collection]: CollectionRecord;
  [TodayItemType.CoupleGame]: CoupleGameRecord;
  [TodayItemType.Challenge]: ChallengeRecord;
  [TodayItemType.RecommendedForYou]: ConversationRecommendation;
}

/** One entry of the Today feed; the kinds without a payload carry null. */
export type TodayItem = {
  [Type in TodayItemType]: {
    type: Type;
    item: Type extends keyof PayloadOfType ? PayloadOfType[Type] : null;
    /** Added by the Today tab: this is the entry at index 0. */
    first?: boolean;
  };
}[TodayItemType];
