import { useEffect, useRef, useState } from 'react';
import type { ReactElement } from 'react';

import { Column, DialogLoading, Footer } from '@/components';
import { useIsAnswerOnItsWay } from '@/content/questions';
import {
  getIsAnswered,
  QuestionsFeedbackOptions,
  QuestionsPackFeedbackOptions,
  useGetIsGuidedConversation,
  useGetIsGuidedPack,
} from '@/content/rules';
import { lazyPart } from '@/core/lazyParts';
import { ItemKeys, usePersistedState } from '@/core/settings';
import {
  ConversationRatingBanner,
  ConversationTabsWrapper,
  type ConversationFrameHandle,
  type VideoHandle,
} from '@/features/conversations';
import { BookmarkSuccessToast, useBookmarkToast } from '@/features/shared';
import { ONBOARDING_QUESTION_ID } from '@/lib/config/contentIds';
import {
  ConversationType,
  type PackQuestionRecord,
  type QuestionRecord,
  type SegmentedControlTabs,
} from '@contract/content';

import { AnswerBar } from './AnswerBar';
import type { AnswerEditMode } from './AnswerEditor';
import { QuestionVideo } from './guide/QuestionVideo';
import { GuidedQuestionHeader } from './header/GuidedQuestionHeader';
import { QuestionScreenHeader } from './header/QuestionScreenHeader';
import { QuestionToolbar } from './header/QuestionToolbar';
import { QuestionAnswers } from './QuestionAnswers';

export type QuestionConversation =
  | { type: typeof ConversationType.question; item: QuestionRecord }
  | { type: typeof ConversationType.pack_question; item: PackQuestionRecord };

/** Each action is optional. The screen shows a control only for those that are passed in. */
export interface QuestionScreenProps {
  conversation: QuestionConversation;
  send?: (text: string) => void;
  /** Resolves to whether the service accepted the new text. */
  editUserAnswer?: (text: string) => Promise<boolean>;
  sendReaction?: (emoji: string) => void;
  bookmark?: () => Promise<{ success: boolean }>;
  share?: () => void;
  back?: () => void;
  close?: () => void;
  onShowMoreOptions?: () => void;
  /** Between the buttons of the header. */
  title?: string;
  /** Below the answers, once the service has the user's. */
  Banner?: ReactElement;
  QuestionNavigator?: ReactElement;
  initialTab?: SegmentedControlTabs;
  /** False for a question on a page next to the visible one. */
  isVisible?: boolean;
}

const AnswerDialogs = lazyPart(
  () => import('./AnswerDialogs').then(module => module.AnswerDialogs),
  ({ mode, isReacting }) => (mode !== 'none' || isReacting ? <DialogLoading /> : null),
);

const feedbackOptions = {
  [ConversationType.question]: QuestionsFeedbackOptions,
  [ConversationType.pack_question]: QuestionsPackFeedbackOptions,
};

/** A question, whether daily or from a pack, with both answers and all actions. */
export function QuestionScreen(props: QuestionScreenProps) {
  const { conversation, send, editUserAnswer, sendReaction, bookmark, Banner } = props;
  const { isVisible = true } = props;
  const { item, type } = conversation;
  const frame = useRef<ConversationFrameHandle>(null);
  const video = useRef<VideoHandle>(null);
  const guide = useGuide(conversation);
  const isSending = useIsAnswerOnItsWay(type, item.id);
  const answerBar =
    send && !item.hasUserAnswer ? (
      <AnswerBar id={item.id} send={send} isVisible={isVisible} />
    ) : null;
  const isOpen = getIsAnswered(conversation);
  // The partner's text arrives a moment after the service has accepted the user's answer.
  const hasNextSteps = item.hasUserAnswer && !isSending && (isOpen || !item.hasPartnerAnswer);
  const [editMode, setEditMode] = useState<AnswerEditMode>('none');
  const [isReacting, setReacting] = useState(false);
  useForgetOnboardingQuestion(conversation);

  const { toast, toggleBookmark } = useBookmarkToast(bookmark);
  const { back, close, share, title, onShowMoreOptions, QuestionNavigator } = props;
  const head = {
    ...{ back, close, share, title, onShowMoreOptions },
    questionText: item.question,
    bookmarked: item.bookmarked,
    bookmark: bookmark && toggleBookmark,
    QuestionNavigator,
  };

  return (
    <Column inline="f:1">
      <ConversationTabsWrapper
        ref={frame}
        item={item}
        type={type}
        header={
          guide ? (
            <GuidedQuestionHeader
              {...head}
              guide={guide}
              onPlay={onPlaying => video.current?.play(onPlaying)}
            />
          ) : (
            <QuestionScreenHeader
              {...head}
              image={item.image}
              evidence={'evidence' in item ? item.evidence : undefined}
            />
          )
        }
        toolbar={<QuestionToolbar {...head} />}
        footer={answerBar}
        initialTab={props.initialTab}
        isVisible={isVisible}
      >
        <QuestionAnswers
          item={item}
          isSending={isSending}
          onEdit={editUserAnswer && (() => setEditMode('preview'))}
          onReact={sendReaction && (() => setReacting(true))}
        />
        {hasNextSteps ? Banner : null}
        <ConversationRatingBanner
          visible={isOpen && !item.hasUserConversationRating}
          conversationType={type}
          conversationId={item.id}
          feedbackOptions={feedbackOptions[type]}
          onScrollTo={place => frame.current?.scrollTo(place)}
        />
        <Footer />
      </ConversationTabsWrapper>
      {item.hasUserAnswer ? (
        <AnswerDialogs
          item={item}
          // The editor opens again when an edit has failed, maybe after the user has turned to another question.
          mode={isVisible ? editMode : 'none'}
          onChangeMode={setEditMode}
          edit={editUserAnswer}
          isReacting={isReacting}
          onEndReacting={() => setReacting(false)}
          sendReaction={sendReaction}
        />
      ) : null}
      {guide ? <QuestionVideo ref={video} conversation={conversation} guide={guide} /> : null}
      <BookmarkSuccessToast
        ref={toast}
        isBookmarked={item.bookmarked}
        withBottomMargin={answerBar !== null}
      />
    </Column>
  );
}

/** The expert whose video belongs to the question; undefined if there is none for this user. */
function useGuide({ type, item }: QuestionConversation) {
  const isGuidedConversation = useGetIsGuidedConversation();
  const isGuidedPack = useGetIsGuidedPack();
  const isGuided = type === ConversationType.question ? isGuidedConversation : isGuidedPack;
  return isGuided(item) ? item.guide : undefined;
}

/** Removes the reminder of the onboarding question when the user has opened the question here. */
function useForgetOnboardingQuestion({ type, item }: QuestionConversation) {
  const [, setIsPending] = usePersistedState<boolean>(ItemKeys.conversationInOnboarding);
  const isOpened = type === ConversationType.question && item.id === ONBOARDING_QUESTION_ID;
  useEffect(() => {
    if (isOpened) setIsPending(false);
  }, [isOpened, setIsPending]);
}
