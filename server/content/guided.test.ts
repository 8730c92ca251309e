import { firstCall } from '@tests/builders/firstCall';

import { ConversationType } from '../../contract/contentEnums';
import { SupportedLanguages } from '../../contract/profileEnums';
import { setProgress } from '../state/challengeProgress';
import { finishActivity } from '../state/finishActivity';
import { exerciseIds, exerciseIn } from './exercises';
import { expertIds, expertIn } from './experts';
import { gameIds, gameIn } from './game';
import { packIds, packIn } from './packs';
import { quizIds, quizIn } from './quiz';

/** Everything but the texts: the same in each language. */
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

test('a challenge of three games counts games alone', () => {
  const call = { ...firstCall(), day: '2027-03-05' };
  const { me, service } = call;
  setProgress(service.state, me, 'challenge-2027-03', { finished: 0 });
  for (const type of Object.values(ConversationType)) finishActivity(call, type);
  expect(me.challenges['challenge-2027-03']).toEqual({ finished: 1 });
  expect(service.state.challenges['challenge-2027-03']?.participants).toBe(1);
});
