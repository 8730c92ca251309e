import { WebSocket } from 'ws';

import { aGame, aPackQuestion, aQuestion, aQuiz } from '@tests/builders/conversations';

import type { CoupleGameRecord } from '../contract/games';
import { until } from './chat/testClients';
import { CHAT_KEYS, testServices } from './testing/testService';
import { aSession, couple, type member } from './testing/visitor';

const running = testServices();

type Member = Awaited<ReturnType<typeof member>>;

const notifications = () => running.chat.messages().flatMap(one => one.related_notification ?? []);

async function device({ userId, call }: Member, languageCode = 'en') {
  const session = aSession(userId);
  await call('POST', '/user/refreshSession', {
    ...session,
    device: { ...session.device, languageCode },
  });
  const address = `${running.service.apiUrl}/pushes/${session.device.pushToken}`;
  return async () => (await (await fetch(address)).json()) as object[];
}

test('notifies the partner in the chat and by a push, in the language of their device', async () => {
  const { ann, ben } = await couple(running.service);
  const [question, game] = [aQuestion(), aGame()];
  const bens = await device(ben, 'de');
  const anns = await device(ann);

  await ann.call('POST', `/nudges/question/${question.id}`);
  expect(await bens()).toEqual([
    {
      title: 'Ann hat dich angestupst',
      body: expect.stringMatching(/\?$/),
      additionalData: { type: 'daily_question', id: question.id, tracking: 'nudge' },
    },
  ]);
  const secret = 'My secret answer';
  await ann.call('POST', '/questions', { questionId: question.id, message: secret });
  await ben.call('POST', '/questions', { questionId: question.id, message: 'Ja' });
  await ben.call('PUT', '/questions/reaction', { questionId: question.id, reaction: '😍' });
  const { questions } = (
    await ann.call<{ game: CoupleGameRecord }>('GET', `/coupleGames/${game.id}`)
  ).data.game;
  const answers = questions.map(({ id, options }) => ({
    questionId: id,
    correctOptionId: options[0]!.id,
    guessOptionIdForPartner: options[0]!.id,
  }));
  for (const one of [ben, ann]) await one.call('POST', `/coupleGames/${game.id}`, { answers });

  expect(notifications()).toMatchObject([
    { type: 'twained' },
    { type: 'questionAnswered', source: 'nudge', user: { title: 'Nudged Ben' } },
    {
      type: 'questionAnswered',
      actionId: question.id,
      user: {
        title: 'Answered a question',
        heading: 'Daily question',
        body: question.question,
      },
      partner: { title: 'Frage beantwortet', heading: 'Frage des Tages' },
    },
    { type: 'questionAnswered' },
    { type: 'questionReacted', partner: { title: 'Reacted to your answer' } },
    { type: 'coupleGameAnswered' },
    { type: 'coupleGameCompleted' },
  ]);
  const seenByBen = [...(await bens()), ...running.chat.messages()];
  expect(JSON.stringify(seenByBen)).not.toContain(secret);
  expect(await anns()).toHaveLength(3);
});

/** The events that the person's open app gets over its connection to the chat. */
async function eventsOf(one: Member) {
  const { data } = await one.call<{ userToken: string }>('POST', '/chat/token');
  const json = encodeURIComponent(JSON.stringify({ user_id: one.userId }));
  const socket = new WebSocket(
    `${running.chat.url.replace('http', 'ws')}/connect?api_key=${CHAT_KEYS.apiKey}&authorization=${data.userToken}&json=${json}`,
  );
  const events: { type: string; payload?: object }[] = [];
  socket.on('message', event => events.push(JSON.parse(String(event)) as { type: string }));
  await new Promise(resolve => socket.once('message', resolve));
  return {
    events,
    own: () => events.filter(({ type }) => type.startsWith('twained_')),
    close: () => socket.terminate(),
  };
}

test('after an answer, both partners get an event in the chat, and only the user one about the meter', async () => {
  const { ann, ben } = await couple(running.service);
  const [anns, bens] = [await eventsOf(ann), await eventsOf(ben)];
  await ann.call('POST', '/questions', { questionId: aQuestion().id, message: 'Yes' });
  expect(anns.own()).toEqual([]);
  await until(() => anns.own().length > 0);
  expect(anns.own()).toEqual([
    expect.objectContaining({
      type: 'twained_connectionMeterIncreased',
      payload: { score: 20 },
    }),
  ]);
  await ann.call('POST', '/conversations/recommendations');
  await until(() => anns.own().length > 1);
  expect(anns.own()[1]).toMatchObject({ type: 'twained_conversationRecommendationChanged' });
  const { packId, id: questionId } = aPackQuestion();
  await ann.call('POST', '/questionPacks/answer', { packId, questionId, message: 'Yes' });
  await until(() => anns.own().length > 2);

  expect(bens.own()).toEqual([]);
  expect(bens.events).toContainEqual(
    expect.objectContaining({
      type: 'notification.message_new',
      channel: expect.objectContaining({ conversationId: aQuestion().id }),
      message: expect.objectContaining({ text: 'system_silent_message', silent: true }),
      total_unread_count: 0,
    }),
  );
  [anns, bens].forEach(({ close }) => close());
});

test('notifies both apps of a quiz answer and of each change to it', async () => {
  const { ann } = await couple(running.service);
  const silentMessages = () =>
    running.chat.messages().filter(({ text }) => text === 'system_silent_message');
  const before = silentMessages().length;
  const { id: quizId, quizQuestions } = aQuiz();
  const responses = quizQuestions.map(({ id }) => ({ questionId: id, score: 4 }));
  await ann.call('POST', '/quiz', { quizId, responses });
  await ann.call('PATCH', `/quiz/${quizId}/${responses[0]?.questionId}`, { score: 1 });
  expect(silentMessages()).toHaveLength(before + 2);
});
