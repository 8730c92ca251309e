import { renderHook } from '@testing-library/react-native';

import { FeaturesContext } from '@/core/toggles';
import { ConversationType, type ConversationItem } from '@contract/content';
import { aGame, aGuide, aQuestion, aQuiz } from '@tests/builders/conversations';
import { someFeatures } from '@tests/DataProviders';

import { getExerciseState, getIsAnswered } from './answerStates';
import { useTrackData } from './useTrackData';

const track = (item: ConversationItem, type: ConversationType, isGuided = true) =>
  renderHook(() => useTrackData({ item, type }, 'home'), {
    wrapper: ({ children }) => (
      <FeaturesContext.Provider value={someFeatures({ hasGuidedConversations: isGuided })}>
        {children}
      </FeaturesContext.Provider>
    ),
  }).result.current;

test('each kind of conversation is described by its own fields', () => {
  const guided = aQuestion({ guide: aGuide(), hasPartnerAnswer: true });
  expect(track(guided, 'question')).toMatchObject({
    state: 'partner_answered',
    answered: false,
    complete: false,
    guided: true,
    guided_expert: 'Jo',
    source: 'home',
  });
  expect(track(guided, 'question', false)).not.toHaveProperty('guided_expert');
  const quiz = aQuiz({ userHappiness: 0 });
  expect(track(quiz, 'quiz')).toMatchObject({
    state: 'user_answered',
    complete: false,
    topic: quiz.contentTopic.invariantName,
    relationship_area: quiz.contentTopic.invariantName,
  });
  const game = track(aGame(), 'game');
  expect(game?.type).toBe('couple_game');
  expect(game).not.toHaveProperty('state');
  expect(game).not.toHaveProperty('daily');
});

test('a quiz result of 0 counts as an answer, and a tip without a status as unanswered', () => {
  const quiz = aQuiz({ userHappiness: 0, partnerHappiness: 3 });
  expect(getIsAnswered({ item: quiz, type: 'quiz' })).toBe(true);
  expect(getIsAnswered({ item: { ...aQuestion(), status: undefined } as never, type: 'tip' })).toBe(
    false,
  );
  expect(getIsAnswered({ type: 'question' })).toBe(false);
  expect(getExerciseState()).toBeUndefined();
});
