import { logInfo } from '@/core/logging';
import { type ExploreCategory, SegmentedControlTabs } from '@contract/content';

import { RouteNames } from './routeNames';
import type { RouteActions, DeepLinkMeta, PackQuestionTarget } from './routeParams';

/** The name of a category's screen in analytics. It doesn't depend on the language. */
const exploreCategoryName = (categoryId: string, invariantTitle?: string) => {
  if (!invariantTitle) {
    logInfo(`Category with id ${categoryId} doesn't have an invariantTitle`);
    return 'ExploreCategoryUnknown';
  }
  return `ExploreCategory${invariantTitle.replace(/\s/g, '')}`;
};

const tab = SegmentedControlTabs.Chat;

/** Screens for activities: questions, quizzes, games, packs, exercises and their lists. */
export const contentDestinations = ({
  navigate,
  push,
  replace,
  navigateInside,
  navigateToTab,
}: RouteActions) => ({
  goToQuestion: (id?: string, source?: string) => push(RouteNames.DailyQuestion, { id, source }),
  goToQuestionChat: (id: string, source?: string) =>
    navigate(RouteNames.DailyQuestion, { id, source, tab }),

  goToQuizIntro: (id?: string, source?: string) => navigate(RouteNames.QuizIntro, { id, source }),
  goToQuiz: (id: string, source?: string) => navigate(RouteNames.Quiz, { id, source }),
  goToQuizResults: (id: string, isNew = false, source?: string) =>
    navigate(RouteNames.QuizResults, { id, isNew, source }),
  goToQuizResultsChat: (id: string, isNew = false, source?: string) =>
    navigate(RouteNames.QuizResults, { id, isNew, source, tab }),
  goToDiscussionGuide: (id: string) =>
    navigateInside(RouteNames.QuizDiscussion, {
      screen: RouteNames.DiscussionGuide,
      params: { id },
    }),
  goToQuestionDetails: (quizId: string, questionId: string) =>
    navigateInside(RouteNames.QuizDiscussion, {
      screen: RouteNames.QuestionDetails,
      params: { quizId, questionId },
    }),

  goToExercise: (id: string, source?: string) =>
    navigate(RouteNames.ExerciseScreen, { id, source }),
  goToExerciseChat: (id: string, source?: string) =>
    navigate(RouteNames.ExerciseScreen, { id, source, tab }),

  goToCoupleGame: (coupleGameId: string, source?: string) =>
    push(RouteNames.CoupleGame, { coupleGameId, source }),
  goToCoupleGameChat: (coupleGameId: string, source?: string) =>
    navigate(RouteNames.CoupleGame, { coupleGameId, source, tab }),

  goToQuestionPack: (packId: string, source?: string) =>
    navigate(RouteNames.QuestionPack, { packId, source }),
  replaceToQuestionPack: (packId: string, source?: string) =>
    replace(RouteNames.QuestionPack, { packId, source }),
  goToPackQuestion: (packId: string, extra?: PackQuestionTarget, source?: string) =>
    navigate(RouteNames.PackQuestions, { packId, source, ...extra }),
  goToPackQuestionChat: (packId: string, extra?: PackQuestionTarget, source?: string) =>
    navigate(RouteNames.PackQuestions, { packId, source, tab, ...extra }),
  goToAllQuestionPacks: () => navigate(RouteNames.QuestionPacks),

  goToCollectionDetail: (collectionId: string) =>
    navigate(RouteNames.CollectionDetail, { collectionId }),
  goToExploreCategory: (categoryId: string, category: ExploreCategory, invariantTitle?: string) =>
    navigate(RouteNames.ExploreCategory, {
      categoryId,
      category,
      customName: exploreCategoryName(categoryId, invariantTitle),
    }),
  goToExpert: (id: string) => navigate(RouteNames.Expert, { id }),
  goToKindora: () => navigate(RouteNames.Kindora),
  goToChallenge: (source?: string) => navigate(RouteNames.Challenge, { source }),

  goToToday: (params?: { deepLinkMeta?: DeepLinkMeta }) =>
    navigateToTab(RouteNames.TodayStack, params),
  goToDiscuss: () =>
    navigateToTab(RouteNames.DiscussStack, { screen: RouteNames.DiscussTab, initial: true }),
  goToBookmarks: () =>
    navigateToTab(RouteNames.DiscussStack, { screen: RouteNames.BookmarksScreen, initial: false }),
  goToCoupleChat: () => navigate(RouteNames.CoupleChat),
  goToConversationPreferences: () => navigate(RouteNames.ConversationPreferences),
});
