import { useCallback } from 'react';

import { useFeatures } from '@/core/toggles';
import {
  ConversationRecommendationState,
  ConversationType,
  TodayItemType,
  type ConversationRecommendation,
  type PackQuestionRecord,
  type QuestionRecord,
  type Guide,
  FeedbackReason,
} from '@contract/content';
import type { ProfileRecord } from '@contract/profile';

/** Checks the type only. `_item` is a parameter so that TypeScript can narrow it. */
export const isDailyQuestion = (_item: unknown, type: string): _item is QuestionRecord =>
  type === ConversationType.question;

export const isPackQuestion = (_item: unknown, type: string): _item is PackQuestionRecord =>
  type === ConversationType.pack_question;

/** The service may have conversations of kinds that this version of the app doesn't know. */
export const isConversationType = (type: unknown): type is ConversationType =>
  Object.values<unknown>(ConversationType).includes(type);

/** The feed may hold kinds that this version of the app doesn't know. */
export const isTodayItemType = (type: unknown): type is TodayItemType =>
  typeof type === 'number' && type in TodayItemType;

/** The cache key of the topics that the user wants recommendations on. */
export const CONVERSATION_PREFERENCES_KEY = 'conversation_topic_preferences';

/** Checks the type of the Today entry only. */
export const isRecommendation = (
  _item: unknown,
  type: TodayItemType,
): _item is ConversationRecommendation => type === TodayItemType.RecommendedForYou;

export const isValidRecommendation = (recommendation: ConversationRecommendation): boolean =>
  recommendation.state === ConversationRecommendationState.Valid;

interface Guidable {
  guide?: Guide;
}

/** A video in another language than the user's is not offered. */
const useGetIsGuided = (isOn: boolean) =>
  useCallback((item?: Guidable) => Boolean(isOn && item?.guide?.matchesRequestedLanguage), [isOn]);

/** Whether a daily question shows its expert's video. */
export const useGetIsGuidedConversation = () =>
  useGetIsGuided(useFeatures().hasGuidedConversations);

/** Whether a pack, or a question from one, shows its expert's video. */
export const useGetIsGuidedPack = () => useGetIsGuided(useFeatures().hasGuidedPacks);

/** A reason to choose after a thumbs-down: the key of its text and the value that counts. */
export interface FeedbackOption {
  tr: `conversations.conversation_ratings_feedback_${FeedbackReason}`;
  value: FeedbackReason;
}

const everyReason = (): FeedbackOption[] =>
  Object.values(FeedbackReason).map(value => ({
    tr: `conversations.conversation_ratings_feedback_${value}`,
    value,
  }));

export const GamesFeedbackOptions = everyReason();
export const QuestionsPackFeedbackOptions = everyReason();
export const QuestionsFeedbackOptions = everyReason();
export const QuizzesFeedbackOptions = everyReason();
export const TipsFeedbackOptions = everyReason();

const HOUR = 3_600_000;

/** Whole days until a date; a day that has begun counts, an hour that has begun doesn't. */
export function daysFromNow(date: Date | string | number, now = Date.now()): number {
  const hours = Math.trunc((new Date(date).getTime() - now) / HOUR);
  // Turns -0 into 0.
  return Math.ceil(hours / 24) + 0;
}

/** Whether this is the couple's own chat, which belongs to no conversation. Its id has a fixed prefix. */
export const isCoupleChat = (channelId: string | undefined): boolean =>
  Boolean(channelId?.startsWith('twncht'));

/** Adds an empty list of special dates if there is none. Changes the profile in place. */
export const sanitiseProfile = <T extends Pick<ProfileRecord, 'specialDates'>>(profile: T): T => {
  if (!profile.specialDates) profile.specialDates = [];
  return profile;
};
