import { ImageIcon, Label, Row } from '@/components';
import { useEditQuizQuestionAnswer } from '@/content/quizzes';
import { useTranslation } from '@/core/texts';
import { Colors } from '@/core/theme';
import { useShowErrorAlert } from '@/navigation/alerts';
import { useModalManager, type ModalOptionProps } from '@/navigation/modals';
import type { QuizQuestionRecord } from '@contract/content';

import { QuizQuestionCard } from '../QuizQuestionCard';

interface Props extends ModalOptionProps {
  quizId: string;
  question: QuizQuestionRecord;
}

/** Lets the user change an answer after it was sent. */
export function EditQuizAnswerModal({ quizId, question }: Props) {
  const t = useTranslation();
  const { hide } = useModalManager();
  const editAnswer = useEditQuizQuestionAnswer();
  const showErrorAlert = useShowErrorAlert();

  const change = async (score: number) => {
    hide();
    try {
      await editAnswer({ quizId, questionId: question.id, score });
    } catch (error) {
      const message = t('conversations.edit_quiz_answer_error');
      showErrorAlert({ source: 'quiz_edit_answer', message, error });
    }
  };
  return (
    <QuizQuestionCard
      {...question}
      onAnswer={change}
      cardHeader={
        <Row inline="@bottomHair bbc:@borderColor ph:16 pv:12">
          <ImageIcon hidden icon="closeIcon" size={18} />
          <Label caption1Bold center lightest tr="conversations.editing_quiz_answer" inline="f:1" />
          <ImageIcon icon="closeIcon" size={18} color={Colors.textColorLight} onPress={hide} />
        </Row>
      }
    />
  );
}
