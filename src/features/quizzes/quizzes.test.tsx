import { fireEvent, render, screen } from '@testing-library/react-native';

import { clearRequestCache } from '@/core/cache';
import { initI18n } from '@/core/texts';
import { D0_QUIZ_ID } from '@/lib/config';
import { aQuiz } from '@tests/builders/conversations';
import { renderScreen } from '@tests/renderScreen';
import { restService } from '@tests/restService';

import { QuizIntro } from './QuizIntro';
import { QuizQuestionCard } from './QuizQuestionCard';

jest.mock('@/core/logging');
jest.mock('@/core/identity', () => ({
  ...jest.requireActual('@/core/identity'),
  initApiAuth: async () => undefined,
}));

const { service, signIn } = restService();

beforeAll(() => initI18n());
beforeEach(() => clearRequestCache());

test('a quiz that can’t be fetched is told only while there is no copy of it', async () => {
  await signIn('ann');
  const path = '/conversations/quiz/{id}';
  const refuse = () => service().faults.order({ path, status: 400, times: 5 });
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

test('a statement takes one answer at a time, and a sent one only when it changes', () => {
  const onAnswer = jest.fn();
  const [question] = aQuiz().quizQuestions;
  const now = jest.spyOn(performance, 'now').mockReturnValue(10_000);
  render(<QuizQuestionCard {...question!} userAnswer={4} onAnswer={onAnswer} />);
  const press = (score: number) =>
    fireEvent.press(screen.getByRole('radio', { name: new RegExp(`^${score} of 5`) }));
  press(4);
  expect(onAnswer).not.toHaveBeenCalled();
  press(2);
  press(1);
  now.mockReturnValue(11_600);
  press(1);
  expect(onAnswer.mock.calls).toEqual([
    [2, question?.id, undefined],
    [1, question?.id, undefined],
  ]);
  now.mockRestore();
});
