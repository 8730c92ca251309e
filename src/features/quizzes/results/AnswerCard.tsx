import type { ReactNode } from 'react';

import { Column, ImageIcon, Label, Row } from '@/components';
import { useShowActionSheet } from '@/core/hooks';
import { useCurrentPairing } from '@/core/profile';
import { useTranslation } from '@/core/texts';
import { Colors, withAlpha } from '@/core/theme';
import { useFeatures } from '@/core/toggles';
import { useModalManager } from '@/navigation/modals';
import { ResponseArea, type QuizQuestionRecord } from '@contract/content';

import { AnswerFace, areaToColor, PartnerResponseIcon } from '../AnswerFace';
import { EditQuizAnswerModal } from './EditQuizAnswerModal';

interface AnswerProps {
  isEdited: boolean;
  children: ReactNode;
}

/** The tag is always part of the layout, so that the faces are aligned. */
const Answer = ({ isEdited, children }: AnswerProps) => (
  <Column inline="ai:center w:48">
    {children}
    <Column
      aria-hidden={!isEdited}
      inline={['@hair bc:@lightGrey bg:@backgroundColor br:2 ph:2 mt:4', { 'o:0': !isEdited }]}
    >
      <Label tabBarItalic lightest numberOfLines={1} tr="daily-question.edited_tag" />
    </Column>
  </Column>
);

/** The meaning of a coloured background, for screen readers. */
const MEANINGS = {
  [ResponseArea.Growth]: 'weekly-quiz.guide_growth-areas',
  [ResponseArea.Strength]: 'weekly-quiz.guide_strength-areas',
  [ResponseArea.Neutral]: undefined,
} as const;

/** Statements with a notably good or bad result have a coloured background. */
function lookOf(area?: ResponseArea) {
  const color = areaToColor(area);
  const standsOut = area === ResponseArea.Growth || area === ResponseArea.Strength;
  return {
    stripe: area === ResponseArea.Neutral ? Colors.transparent : color,
    background: standsOut ? withAlpha(color, 0.1) : Colors.transparent,
  };
}

interface Props {
  quizId: string;
  question: QuizQuestionRecord;
  number: number;
  /** Whether to show the statement's own topic. */
  hasTopic: boolean;
}

/** A statement with both partners' answers. */
export function AnswerCard({ quizId, question, number, hasTopic }: Props) {
  const t = useTranslation();
  const { name } = useCurrentPairing();
  const { hasEditQuizAnswerButton } = useFeatures();
  const { show } = useModalManager();
  const showActionSheet = useShowActionSheet();
  const { stripe, background } = lookOf(question.area);
  const meaning = question.area && MEANINGS[question.area];

  const showMenu = () =>
    showActionSheet({
      options: [
        {
          title: t('conversations.edit_quiz_answer'),
          onPress: () => show(<EditQuizAnswerModal quizId={quizId} question={question} />),
        },
      ],
    });

  return (
    <Row inline="ai:stretch" style={{ backgroundColor: background }}>
      <Column
        {...(meaning && { accessible: true, role: 'img', 'aria-label': t(meaning) })}
        inline="w:4"
        style={{ backgroundColor: stripe }}
      />
      <Column inline="f:1 pt:16 pb:4 pl:10 pr:16">
        {hasTopic && question.contentTopic ? (
          <Label caption1 colorLight inline="ml:32 mb:4">
            {question.contentTopic.name}
          </Label>
        ) : null}
        <Row inline="ai:flex-start">
          <Label caption1Bold right numberOfLines={1} inline="mnw:24">
            {number}.
          </Label>
          <Label caption1 inline="f:1 mh:8">
            {question.question}
          </Label>
          <Answer isEdited={question.userAnswerEdited}>
            <AnswerFace answer={question.userAnswer} color={Colors.primaryColor} name={name} />
          </Answer>
          <Answer isEdited={question.partnerAnswerEdited}>
            <PartnerResponseIcon partnerAnswer={question.partnerAnswer} />
          </Answer>
          {hasEditQuizAnswerButton ? (
            <ImageIcon
              icon="overflowMenuIcon"
              color={Colors.disabled}
              hitSlop={10}
              onPress={showMenu}
            />
          ) : null}
        </Row>
      </Column>
    </Row>
  );
}
