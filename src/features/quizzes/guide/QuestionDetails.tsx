import type { ReactNode } from 'react';

import {
  Card,
  Column,
  Container,
  Footer,
  Label,
  LeftShape,
  QueryView,
  Row,
  ScrollView,
  Separator,
  StatusBar,
  Toolbar,
} from '@/components';
import { useQuiz } from '@/content/quizzes';
import { useCurrentPairing } from '@/core/profile';
import { RequestError } from '@/core/requests';
import type { TextKey } from '@/core/texts';
import { Colors } from '@/core/theme';
import { useParams, useScreenNavigation } from '@/navigation/routes';

import { AnswerFace, areaToColor, PartnerResponseIcon } from '../AnswerFace';

const Advice = ({ tr, children }: { tr: TextKey; children: ReactNode }) => (
  <Card inline="mt:20 p:16">
    <Label bodyBold accessibilityRole="header" tr={tr} />
    <Separator inline="mv:12" />
    {children}
  </Card>
);

/** An expert's tip and conversation starters for one statement of a quiz. */
export function QuestionDetails() {
  const { quizId, questionId } = useParams<'QuestionDetails'>();
  const { goBack } = useScreenNavigation();
  const { name } = useCurrentPairing();
  const { quiz, error, refresh } = useQuiz(quizId);
  const question = quiz?.quizQuestions.find(({ id }) => id === questionId);
  const color = areaToColor(question?.area);
  return (
    <Container fill>
      <StatusBar dark />
      <Toolbar
        back={goBack}
        rightComponent={
          <Row>
            <AnswerFace answer={question?.userAnswer} color={Colors.primaryColor} name={name} />
            <Column inline="ml:10">
              <PartnerResponseIcon partnerAnswer={question?.partnerAnswer} />
            </Column>
          </Row>
        }
      />
      <QueryView
        data={question}
        error={quiz ? new RequestError('The quiz has no such statement') : error}
        refresh={refresh}
        source="quiz"
      >
        {({ question: statement, expertTip, conversationStarter }) => (
          <ScrollView contentContainerStyle={{ padding: 20 }}>
            <Card inline="p:16 blw:4" style={{ borderLeftColor: color }}>
              <Label bodyBold>{statement}</Label>
            </Card>
            <Advice tr="weekly-quiz.guide-question_tip">
              <Label body>{expertTip}</Label>
            </Advice>
            {conversationStarter.length ? (
              <Advice tr="weekly-quiz.guide-question_starters">
                {conversationStarter.map(starter => (
                  <Row key={starter} inline="ai:flex-start mb:12">
                    <LeftShape width={16} height={26} color={color} />
                    <Label body inline="f:1 ml:12">
                      {starter}
                    </Label>
                  </Row>
                ))}
              </Advice>
            ) : null}
            <Footer />
          </ScrollView>
        )}
      </QueryView>
    </Container>
  );
}
