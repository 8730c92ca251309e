import type { TodaysConversationsReply } from '../contract/conversations';
import type { OpenStreakReply, StreaksActivityReply, SummaryReply } from '../contract/progress';
import type { QuestionRecord } from '../contract/questions';
import daily from './content/questions/daily.json';
import { testService } from './testing/testService';
import { couple, member, visitor } from './testing/visitor';

const service = testService();

type Visitor = ReturnType<typeof visitor>;

const todaysQuestion = async (one: Visitor) =>
  (await one.call<Required<TodaysConversationsReply>>('GET', '/conversations/today')).data.question;
const answer = (one: Visitor, questionId: string, message: string) =>
  one.call('POST', '/questions', { questionId, message });

test('hides the partner’s answer until the user has answered', async () => {
  const { ann, ben } = await couple(service());
  const { id } = await todaysQuestion(ann);
  await answer(ben, id, 'Your laugh');
  expect(await todaysQuestion(ann)).toMatchObject({
    hasPartnerAnswer: true,
    hasNonViewedAnswer: false,
    messages: [{ text: '', fromUser: false }],
  });

  await answer(ann, id, 'Our walks');
  expect(await todaysQuestion(ann)).toMatchObject({
    hasUserAnswer: true,
    hasNonViewedAnswer: true,
    messages: [
      { text: 'Your laugh', fromUser: false },
      { text: 'Our walks', fromUser: true },
    ],
  });

  await ann.call('PATCH', `/questions/${id}`, { viewed: true });
  await ann.call('PUT', '/questions/reaction', { questionId: id, reaction: '😍' });
  expect((await todaysQuestion(ann)).hasNonViewedAnswer).toBe(false);
  expect((await todaysQuestion(ben)).messages[0]).toMatchObject({ viewed: true, reaction: '😍' });
});

test('stores one answer for each partner, even if they are sent at the same time or twice', async () => {
  const { ann, ben } = await couple(service());
  const { id } = await todaysQuestion(ann);
  // The app can send a text of nothing but spaces.
  await Promise.all([answer(ann, id, ' '), answer(ben, id, 'B'), answer(ann, id, ' ')]);
  expect((await todaysQuestion(ben)).messages.map(({ text }) => text).sort()).toEqual([' ', 'B']);
  const { data } = await ann.call<SummaryReply>('GET', '/summary');
  expect(data.summary).toMatchObject({ userQuestionCount: 1, partnerQuestionCount: 1 });
});

test('the partner sees answers from before the pairing', async () => {
  const { ann, ben } = await couple(service(), {
    before: async one => {
      await answer(one, (await todaysQuestion(one)).id, one.userId);
    },
  });
  expect((await todaysQuestion(ann)).messages.map(({ text }) => text).sort()).toEqual(
    [ann.userId, ben.userId].sort(),
  );
});

test('after unpairing, users keep their answers, which only the same partner sees again', async () => {
  const { ann, ben } = await couple(service());
  const cleo = await member(service(), 'cleo');
  const { id } = await todaysQuestion(ann);
  await answer(ann, id, 'Our walks');
  await answer(ben, id, 'Your laugh');
  const seen = [];
  for (const next of [cleo, ben]) {
    await ann.call('DELETE', '/pairing', { reason: 'unknown' });
    seen.push((await todaysQuestion(ann)).messages.map(({ text }) => text));
    const { pairingCode } = await next.profile();
    await ann.call('POST', '/pairing', { pairingCode });
    seen.push((await todaysQuestion(next)).messages.map(({ text }) => text));
  }
  expect(seen).toEqual([['Our walks'], [], ['Our walks'], ['Our walks', 'Your laugh']]);
});

test('questions are in the language of the profile', async () => {
  const ann = await member(service(), 'speaker');
  const texts = new Set<string>();
  for (const locale of ['en-US', 'de-DE', 'fr-FR']) {
    await ann.call('PUT', '/profile/locale', { locale });
    const { question, invariantQuestion } = await todaysQuestion(ann);
    texts.add(question);
    texts.add(invariantQuestion);
  }
  expect(texts.size).toBe(3);
});

test('each day has another question, and the streak grows or ends', async () => {
  const { ann } = await couple(service());
  const seen = [];
  for (const days of [0, 1, 3]) {
    service().faults.moveClock(days, ann.userId);
    const { id } = await todaysQuestion(ann);
    await answer(ann, id, 'Yes');
    const { data } = await ann.call<OpenStreakReply>('GET', '/streaks/open');
    seen.push([id, data.streakResult.streak?.days]);
  }
  expect(new Set(seen.map(([id]) => id)).size).toBe(3);
  expect(seen.map(([, days]) => days)).toEqual([1, 2, 1]);
  const { data } = await ann.call<StreaksActivityReply>('GET', '/streaks/activity');
  const { calendar, summary } = data.streaksResult.value;
  expect(Object.values(calendar).map(({ user }) => [user?.start, user?.end])).toEqual([
    [true, false],
    [false, true],
    [true, true],
  ]);
  expect(summary.longestStreak.user).toBe(2);
});

test('a streak counts the days where the person is, also for the partner and after a journey', async () => {
  const { ann, ben } = await couple(service());
  const { people } = service().state;
  // Ann is always a day ahead.
  people[ann.userId]!.hoursWest = -13;
  people[ben.userId]!.hoursWest = 11;
  await answer(ben, (await todaysQuestion(ben)).id, 'Yes');
  const [day = ''] = Object.keys(people[ben.userId]!.activeDays);

  const streak = async () =>
    (await ben.call<OpenStreakReply>('GET', '/streaks/open')).data.streakResult.streak;
  const expected = { days: 1, lastGoalUserTimestamp: Date.parse(day) };
  expect(await streak()).toEqual(expected);
  service().faults.moveClock(1);
  const { data } = await ann.call<StreaksActivityReply>('GET', '/streaks/activity');
  expect(data.streaksResult.value.summary.currentStreak).toEqual({ user: 0, partner: 1 });
  service().faults.moveClock(0);
  people[ben.userId]!.hoursWest = -13;
  expect(await streak()).toEqual(expected);
});

test('the preview of a later day doesn’t change where the person is', async () => {
  const ann = await member(service(), 'previewer');
  const questionIn = async (headers: Record<string, string>) => {
    const authorization = `Bearer ${ann.token}`;
    const url = `${service().apiUrl}/conversations/today`;
    const reply = await fetch(url, { headers: { authorization, ...headers } });
    return ((await reply.json()) as Required<TodaysConversationsReply>).question.id;
  };
  const todays = await questionIn({ 'x-timezone-offset': '-1' });
  const preview = { 'x-timezone-offset': '-72', 'x-twained-preview': '1' };
  expect(await questionIn(preview)).not.toBe(todays);
  expect((await todaysQuestion(ann)).id).toBe(todays);
});

test('each question has all texts in all three languages', async () => {
  const ann = await member(service(), 'reader');
  for (const locale of ['en-US', 'de-DE', 'fr-FR']) {
    await ann.call('PUT', '/profile/locale', { locale });
    for (const { id } of daily) {
      const { data } = await ann.call<QuestionRecord>('GET', `/conversations/question/${id}`);
      expect([data.question, data.hint, data.evidence].every(Boolean)).toBe(true);
    }
  }
});
