import { act, renderHook, screen, waitFor } from '@testing-library/react-native';

import { followEvents } from '@/core/analytics';
import { clearRequestCache } from '@/core/cache';
import { setHeaderGenerator } from '@/core/requests';
import { store } from '@/core/store';
import { initI18n } from '@/core/texts';
import type { PackQuestionRecord } from '@contract/content';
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
  const { result, unmount } = renderHook(() => useQuestionPacks(), { wrapper: AlertingProviders });
  await waitFor(() => expect(result.current.data).toBeDefined());
  const { id, questions } = result.current.data![0]!;
  unmount();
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
  return { app: view.result, counts, question: questions[0]!, packId: id, ann };
}

beforeAll(() => initI18n());
beforeEach(() => clearRequestCache());

test('reverts a refused answer everywhere and keeps its draft', async () => {
  const { app, counts, question } = await shown();
  const answer = () => app.current.addAnswer(question.id, 'From Ann');
  act(() => app.current.addDraft('From Ann'));
  service().faults.inject({ path: '/questionPacks/answer', status: 409 });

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

test('an answer stays marked as seen although the request fails', async () => {
  const { app, question } = await shown();
  await act(() => app.current.addAnswer(question.id, 'From Ann'));
  await waitFor(() => expect(app.current.questionPack?.nonViewedPartnerAnswers).toBe(1));
  service().faults.inject({ path: '/questions/{id}', status: 409 });
  await act(() => app.current.viewQuestion(question.id));
  expect(app.current.questionPack).toMatchObject({
    nonViewedPartnerAnswers: 0,
    questions: expect.arrayContaining([
      expect.objectContaining({ id: question.id, hasNonViewedAnswer: false }),
    ]),
  });
});

test('loads the partner’s answer although a question is marked as seen during the request', async () => {
  const { app, ann, packId, question } = await shown();
  const answer = { packId, questionId: question.id, message: 'From Ann' };
  await ann.call('POST', '/questionPacks/answer', answer);
  act(() => void app.current.refresh());
  await act(() => app.current.viewQuestion(question.id));
  await waitFor(() =>
    expect(app.current.questionPack?.questions[0]?.messages).toContainEqual(
      expect.objectContaining({ text: 'From Ben' }),
    ),
  );
});

test('a pack is completed by the last accepted answer, not by a refused one', async () => {
  const { app, ann, packId } = await shown();
  const [one, other, ...others] = app.current.questionPack!.questions as [
    PackQuestionRecord,
    PackQuestionRecord,
  ];
  for (const { id } of others) {
    const answer = { packId, questionId: id, message: 'From Ann' };
    await ann.call('POST', '/questionPacks/answer', answer);
  }
  await act(async () => void (await app.current.refresh()));
  mockTriggers.packCompleted.mockClear();
  service().faults.inject({ path: '/questionPacks/answer', status: 409 });
  const answer = ({ id }: PackQuestionRecord) => app.current.addAnswer(id, 'From Ann');
  await act(() => Promise.all([answer(one), answer(other)]));
  expect(mockTriggers.packCompleted).not.toHaveBeenCalled();
  const refused = app.current.questionPack!.questions.find(({ hasUserAnswer }) => !hasUserAnswer);
  await act(() => answer(refused!));
  expect(mockTriggers.packCompleted).toHaveBeenCalledTimes(1);
});
