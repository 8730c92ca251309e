import type { Guide } from '../../contract/contentShared';
import { exerciseIds } from '../../server/content/exercises';
import { packIds } from '../../server/content/packs';
import { challengeRecord } from '../../server/features/challenges';
import { exerciseRecord } from '../../server/features/conversations/exercises';
import { gameRecord } from '../../server/features/conversations/games';
import { packQuestionRecord, packRecord } from '../../server/features/conversations/questionPacks';
import { questionRecord } from '../../server/features/conversations/questions';
import { quizRecord } from '../../server/features/conversations/quizzes';
import type { Call } from '../../server/http/Call';
import {
  D0_COUPLE_GAME_ID,
  D0_QUIZ_ID,
  ONBOARDING_QUESTION_ID,
} from '../../src/lib/config/contentIds';
import { firstCall } from './profile';

type MakeRecord<Item> = (call: Call, id: string) => Item | undefined;

const builder =
  <Item>(makeRecord: MakeRecord<Item>, id = '') =>
  (changes: Partial<Item> = {}): Item => {
    const record = makeRecord(firstCall(), id);
    if (!record) throw new Error(`The service has no item "${id}"`);
    return { ...record, ...changes };
  };

/** Neither partner has answered these yet. The local service has them under the same ids. */
export const aQuestion = builder(questionRecord, ONBOARDING_QUESTION_ID);
export const aQuiz = builder(quizRecord, D0_QUIZ_ID);
export const aGame = builder(gameRecord, D0_COUPLE_GAME_ID);
export const anExercise = builder(exerciseRecord, exerciseIds[0]);
export const aPack = builder(packRecord, packIds[0]);
export const aPackQuestion = builder(packQuestionRecord, aPack().questions[0]?.id);

/** The challenge of January 2027, which the user has not joined. */
export const aChallenge = builder(challengeRecord);

export const aGuide = (changes: Partial<Guide> = {}): Guide => ({
  image: { url: 'https://pictures.example/guide.jpg' },
  videoUrl: 'https://videos.example/guide.mp4',
  screenshotUrl: 'https://pictures.example/guide-poster.jpg',
  videoDuration: 90,
  matchesRequestedLanguage: true,
  author: { id: 'jo', name: 'Jo', headline: 'Listens to couples', color: { hex: '#857FF0' } },
  ...changes,
});
