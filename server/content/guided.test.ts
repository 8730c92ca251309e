import { firstCall } from '@tests/builders/profile';

import { ConversationType } from '../../contract/contentEnums';
import { SupportedLanguages } from '../../contract/profileEnums';
import { finishActivity } from '../features/conversations/answers';
import { quizIdOf } from '../features/conversations/ofTheWeek';
import type { Call } from '../http/Call';
import { setProgress } from '../state/challengeProgress';
import { newPerson, type Person } from '../state/Person';
import { exerciseIds, exerciseIn } from './exercises';
import { expertIds, expertIn } from './experts';
import { gameIds, gameIn } from './game';
import { packIds, packIn } from './packs';
import { quizIds, quizIn } from './quiz';

/** The structure without the texts, which has to be the same in every language. */
const shapeOf = (value: unknown): unknown =>
  JSON.parse(
    JSON.stringify(value, (key, one: unknown) =>
      typeof one === 'string' && key !== 'id' ? Boolean(one) || key === 'research' : one,
    ),
  );

test.each([
  ['quiz', quizIds, quizIn],
  ['game', gameIds, gameIn],
  ['pack', packIds, packIn],
  ['exercise', exerciseIds, exerciseIn],
  ['expert', expertIds, expertIn],
] as const)('every %s is complete in each language', (_, ids, contentIn) => {
  for (const id of ids) {
    const [english, ...others] = Object.values(SupportedLanguages).map(language =>
      shapeOf(contentIn(language, id)),
    );
    expect(JSON.stringify(english)).not.toContain('false');
    for (const other of others) expect(other).toEqual(english);
  }
});

test('a challenge for games counts only games', () => {
  const call = { ...firstCall(), day: '2027-03-05' };
  const { me, service } = call;
  setProgress(service.state, me, 'challenge-2027-03', { finished: 0 });
  for (const type of Object.values(ConversationType)) finishActivity(call, type);
  expect(me.challenges['challenge-2027-03']).toEqual({ finished: 1 });
  expect(service.state.challenges['challenge-2027-03']?.participants).toBe(1);
});

test('both partners get the same quiz, and a new one each week', () => {
  const [ann, ben] = [newPerson('ann', 0), newPerson('ben', 0)];
  ann.profile.created = '2027-01-01T12:00:00.000Z';
  ben.profile.created = '2027-01-05T12:00:00.000Z';
  const quizOn = (day: string, me: Person, partner: Person) =>
    quizIds.indexOf(quizIdOf({ me, partner, day } as Call));
  const days = ['2027-01-04', '2027-01-11', '2027-01-12', '2027-03-02'];
  expect(days.map(day => quizOn(day, ann, ben))).toEqual([0, 0, 1, 0]);
  expect(days.map(day => quizOn(day, ben, ann))).toEqual([0, 0, 1, 0]);
});
