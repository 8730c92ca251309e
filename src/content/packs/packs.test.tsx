import { act, renderHook, screen, waitFor } from '@testing-library/react-native';

import { followEvents } from '@/core/analytics';
import { setHeaderGenerator } from '@/core/requests';
import { store } from '@/core/store';
import { initI18n } from '@/core/texts';
import { AlertingProviders } from '@tests/DataProviders';
import { restService } from '@tests/restService';

import { identityToken, couple } from '../../../server/testing/visitor';
import { useDraft } from '../questions';
import { useQuestionPack, useQuestionPacks } from './useQuestionPack';

jest.mock('@/core/logging');

const mockTriggers = { packCompleted: jest.fn(), packQuestionCompleted: jest.fn() };
jest.mock('@/navigation/postActivity', () => ({ useModalManagerTriggers: () => mockTriggers }));

const { service } = restService();

const events: string[] = [];
followEvents(name => void events.push(name));

/** The first pack in Ann's app, on its own and in the list of packs, after Ben has answered it. */
async function shown() {
  const { ann, ben } = await couple(service());
  await setHeaderGenerator(async () => identityToken(ann.userId));
  const { result } = renderHook(() => useQuestionPacks(), { wrapper: AlertingProviders });
  await waitFor(() => expect(result.current.data).toBeDefined());
  const { id, questions } = result.current.data![0]!;
  for (const question of questions) {
    const answer = { packId: id, questionId: question.id, message: 'From Ben' };
    await ben.call('POST', '/questionPacks/answer', answer);
  }
  const view = renderHook(
    () => ({ ...useQuestionPack(id), all: useQuestionPacks().data, ...useDraft(questions[0]!.id) }),
    { wrapper: AlertingProviders },
  );
  await waitFor(() =>
    expect(view.result.current.questionPack?.answeredByPartnerQuestions).toBe(questions.length),
  );
  const counts = () =>
    [view.result.current.questionPack, view.result.current.all?.[0]].map(pack => [
      pack?.answeredQuestions,
      pack?.questions[0]?.hasUserAnswer,
    ]);
  return { app: view.result, counts, question: questions[0]! };
}

beforeAll(() => initI18n());

test('an answer that the service refuses is taken back everywhere, and its text is kept', async () => {
  const { app, counts, question } = await shown();
  const answer = () => app.current.addAnswer(question.id, 'From Ann', false);
  act(() => app.current.addDraft('From Ann'));
  service().faults.order({ path: '/questionPacks/answer', status: 409 });

  let isDone: Promise<boolean> | undefined;
  act(() => void (isDone = answer()));
  expect(counts()).toEqual([
    [1, true],
    [1, true],
  ]);
  await act(() => isDone);
  expect(await isDone).toBe(false);
  expect(counts()).toEqual([
    [0, false],
    [0, false],
  ]);
  expect(screen.getByText('There was an error with the request')).toBeTruthy();
  expect(app.current.draft).toBe('From Ann');
  expect(mockTriggers.packQuestionCompleted).not.toHaveBeenCalled();
  expect(events).not.toContain('pack_started');

  await act(answer);
  expect(counts()[0]).toEqual([1, true]);
  expect(events).toContain('pack_started');
  expect(mockTriggers.packQuestionCompleted).toHaveBeenCalledTimes(1);
  expect(store.getState().questionsDrafts.drafts).toEqual({});
  await waitFor(() =>
    expect(app.current.questionPack?.questions[0]?.messages).toContainEqual(
      expect.objectContaining({ text: 'From Ben' }),
    ),
  );
});

test('an answer that was seen counts once, and stays seen when the service doesn’t learn of it', async () => {
  const { app, question } = await shown();
  await act(() => app.current.addAnswer(question.id, 'From Ann', false));
  await waitFor(() => expect(app.current.questionPack?.nonViewedPartnerAnswers).toBe(1));
  service().faults.order({ path: '/questions/{id}', status: 409 });
  await act(() => app.current.viewQuestion(question.id));
  expect(app.current.questionPack).toMatchObject({
    nonViewedPartnerAnswers: 0,
    questions: expect.arrayContaining([
      expect.objectContaining({ id: question.id, hasNonViewedAnswer: false }),
    ]),
  });
});
