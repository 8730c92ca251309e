import { useNavigation } from '@react-navigation/native';
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native';

import { useEditQuizQuestionAnswer, useQuiz } from '@/content/quizzes';
import { ConversationsApi, QuizzesApi } from '@/core/api';
import { clearRequestCache } from '@/core/cache';
import { ItemKeys, setItem } from '@/core/settings';
import { initI18n } from '@/core/texts';
import { ChatProviders } from '@/features/chat/ChatProviders';
import { D0_QUIZ_ID } from '@/lib/config';
import type { QuizRecord } from '@contract/content';
import { aQuiz } from '@tests/builders/conversations';
import { AlertingProviders } from '@tests/DataProviders';
import { renderScreen } from '@tests/renderScreen';
import { restService } from '@tests/restService';

import { QuizScreen } from './flow/QuizScreen';
import { DiscussionGuide } from './guide/DiscussionGuide';
import { QuestionDetails } from './guide/QuestionDetails';
import { QuizIntro } from './QuizIntro';
import { QuizQuestionCard } from './QuizQuestionCard';
import { QuizResults } from './results/QuizResults';

jest.mock('@/core/logging');

const { service, signIn } = restService();

beforeAll(() => initI18n());
beforeEach(async () => {
  await clearRequestCache();
  service().faults.clear();
});

test('shows an error only if the quiz isn’t cached', async () => {
  await signIn('ann');
  const path = '/conversations/quiz/{id}';
  const refuse = () => service().faults.inject({ path, status: 400, times: 5 });
  const message = 'There was an error with the request';

  renderScreen(QuizIntro, { id: D0_QUIZ_ID });
  await screen.findByRole('button', { name: 'Start Quiz' });
  screen.unmount();
  refuse();
  renderScreen(QuizIntro, { id: D0_QUIZ_ID });
  await screen.findByRole('button', { name: 'Start Quiz' });
  expect(screen.queryByText(message)).toBeNull();
  screen.unmount();

  clearRequestCache();
  renderScreen(QuizIntro, { id: D0_QUIZ_ID });
  await screen.findByText(message);
});

test.each([
  ['discussion guide of an unknown quiz', DiscussionGuide, { id: 'unknown' }],
  ['details in an unknown quiz', QuestionDetails, { quizId: 'unknown', questionId: 'unknown' }],
  ['details of an unknown statement', QuestionDetails, { quizId: D0_QUIZ_ID, questionId: '1' }],
])('shows an error instead of the %s', async (_, Screen, parameters) => {
  await signIn('ann');
  renderScreen(Screen, parameters);
  await screen.findByRole('button', { name: 'Try again' });
});

test('accepts one answer at a time, and the answer that was already sent only if it changes', () => {
  const onAnswer = jest.fn();
  const [question] = aQuiz().quizQuestions;
  jest.useFakeTimers();
  render(<QuizQuestionCard {...question!} userAnswer={4} onAnswer={onAnswer} />);
  const press = (score: number) =>
    fireEvent.press(screen.getByRole('radio', { name: new RegExp(`^${score} of 5`) }));
  press(4);
  expect(onAnswer).not.toHaveBeenCalled();
  press(2);
  press(1);
  act(() => jest.advanceTimersByTime(1600));
  press(1);
  expect(onAnswer.mock.calls).toEqual([
    [2, question?.id, undefined],
    [1, question?.id, undefined],
  ]);
  jest.useRealTimers();
});

test('a changed answer counts as stored although the reply was lost', async () => {
  const { call } = await signIn('eve');
  const quizId = D0_QUIZ_ID;
  const { data } = await call<QuizRecord>('GET', `/conversations/quiz/${quizId}`);
  const responses = data.quizQuestions.map(({ id }) => ({ questionId: id, score: 4 }));
  await call('POST', '/quiz', { quizId, responses });

  const change = renderHook(useEditQuizQuestionAnswer, { wrapper: AlertingProviders }).result;
  const path = '/quiz/{quizId}/{questionId}';
  const questionId = responses[0]!.questionId;
  service().faults.inject({ path, status: 503, times: 3 });
  await expect(change.current({ quizId, questionId, score: 1 })).rejects.toThrow('503');
  service().faults.inject({ path, loseReply: true, times: 3 });
  await change.current({ quizId, questionId, score: 1 });
});

test('marks results as seen that a push opens over other results', async () => {
  const quiz = (id: string) => aQuiz({ id, title: id, userHappiness: 4, partnerHappiness: 4 });
  jest.spyOn(ConversationsApi, 'quiz').mockImplementation(async id => ({ data: quiz(id) }));
  const view = jest.spyOn(QuizzesApi, 'view').mockResolvedValue({ data: { updated: true } });
  let setParams: (params: object) => void = () => undefined;
  const Screen = () => {
    ({ setParams } = useNavigation());
    return (
      <ChatProviders>
        <QuizResults />
      </ChatProviders>
    );
  };
  renderScreen(Screen, { id: 'first' });
  await waitFor(() => expect(view).toHaveBeenCalledWith('first'));
  act(() => setParams({ id: 'second' }));
  await waitFor(() => expect(view).toHaveBeenCalledWith('second'));
});

test('a quiz that opens over another one starts at its own beginning', async () => {
  const quiz = (id: string) =>
    aQuiz({ id, title: id, userHappiness: undefined, partnerHappiness: undefined });
  jest.spyOn(ConversationsApi, 'quiz').mockImplementation(async id => ({ data: quiz(id) }));
  setItem(ItemKeys.unsentPicks, { 'first/': { [quiz('first').quizQuestions[0]!.id]: 4 } });
  let setParams: (params: object) => void = () => undefined;
  const Screen = () => {
    ({ setParams } = useNavigation());
    // The introduction of the second quiz has fetched it already.
    useQuiz('second');
    return <QuizScreen />;
  };
  renderScreen(Screen, { id: 'first' });
  await screen.findByText(/^Question 2 of/);
  act(() => setParams({ id: 'second' }));
  await screen.findByText('Let’s Begin');
});
