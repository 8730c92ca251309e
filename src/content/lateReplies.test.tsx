import { act, renderHook, waitFor } from '@testing-library/react-native';

import { ConversationsApi, CoupleGamesApi, QuizzesApi } from '@/core/api';
import { aGame, aQuiz } from '@tests/builders/conversations';
import { aFailure } from '@tests/builders/failures';
import { AlertingProviders } from '@tests/DataProviders';

import { useCoupleGame } from './games';
import { useQuiz } from './quizzes';

jest.mock('@/core/logging');
jest.mock('@/navigation/postActivity', () => ({
  useModalManagerTriggers: () => ({
    gameCompleted: () => undefined,
    quizCompleted: () => undefined,
  }),
}));

/** Holds back the reply to a request. Returns the function that delivers the reply. */
function holdBack<Reply>(request: jest.SpyInstance, data: Reply) {
  let deliver = () => {};
  request.mockReturnValue(new Promise(resolve => (deliver = () => resolve({ data }))));
  return () => act(async () => deliver());
}

describe('a reply that arrives after newer data keeps the partner’s answers', () => {
  test('of a quiz', async () => {
    const quiz = aQuiz({ id: 'late', userHappiness: undefined, partnerHappiness: undefined });
    const fetchQuiz = jest.spyOn(ConversationsApi, 'quiz').mockResolvedValue({ data: quiz });
    const reply = holdBack(jest.spyOn(QuizzesApi, 'send'), { responses: [], userHappiness: 4 });
    const { result } = renderHook(() => useQuiz(quiz.id), { wrapper: AlertingProviders });
    await waitFor(() => expect(result.current.quiz).toBeDefined());

    void result.current.submitResponses([]);
    const quizQuestions = quiz.quizQuestions.map(one => ({ ...one, partnerAnswer: 5 }));
    const both = { ...quiz, quizQuestions, userHappiness: 4, partnerHappiness: 5 };
    fetchQuiz.mockResolvedValue({ data: both });
    await act(async () => void (await result.current.refresh()));
    await reply();
    expect(result.current.quiz?.quizQuestions[0]).toMatchObject({ partnerAnswer: 5 });
  });

  test('of a game', async () => {
    const game = aGame({ id: 'late' });
    const fetchGame = jest.spyOn(CoupleGamesApi, 'get').mockResolvedValue({ data: { game } });
    const coupleGame = { ...game, hasUserAnswer: true };
    const results = { success: true, coupleGame };
    const reply = holdBack(jest.spyOn(CoupleGamesApi, 'answer'), { results });
    const { result } = renderHook(() => useCoupleGame(game.id), { wrapper: AlertingProviders });
    await waitFor(() => expect(result.current.game).toBeDefined());

    void result.current.answerGame([]);
    fetchGame.mockResolvedValue({ data: { game: { ...coupleGame, hasPartnerAnswer: true } } });
    await act(async () => void (await result.current.refresh()));
    await reply();
    expect(result.current.game).toMatchObject({ hasPartnerAnswer: true });
  });
});

test('after a lost reply, one more request is enough to show the user’s answers', async () => {
  const lost = aFailure();
  const quiz = aQuiz({ id: 'lost', userHappiness: undefined });
  const game = aGame({ id: 'lost' });
  jest.spyOn(QuizzesApi, 'send').mockResolvedValue(lost);
  jest.spyOn(CoupleGamesApi, 'answer').mockResolvedValue(lost);
  const fetchQuiz = jest.spyOn(ConversationsApi, 'quiz').mockResolvedValue({ data: quiz });
  const fetchGame = jest.spyOn(CoupleGamesApi, 'get').mockResolvedValue({ data: { game } });
  const { result } = renderHook(() => ({ ...useQuiz(quiz.id), ...useCoupleGame(game.id) }), {
    wrapper: AlertingProviders,
  });
  await waitFor(() => expect([result.current.quiz, result.current.game]).toEqual([quiz, game]));

  fetchQuiz.mockResolvedValue(lost).mockResolvedValueOnce({ data: { ...quiz, userHappiness: 4 } });
  fetchGame
    .mockResolvedValue(lost)
    .mockResolvedValueOnce({ data: { game: { ...game, hasUserAnswer: true } } });
  await act(async () => {
    expect(await result.current.submitResponses([])).toBe(true);
    expect(await result.current.answerGame([])).toBe(true);
  });
  expect(result.current.quiz?.userHappiness).toBe(4);
  expect(result.current.game?.hasUserAnswer).toBe(true);
});
