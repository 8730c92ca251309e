import { aGame } from '@tests/builders/conversations';

import { getInitialPage, parsePrompt, processGame, stillOffered, toAnswers } from './gameRules';

const questions = aGame().questions.slice(0, 3);
const game = (changes: object = {}) => aGame({ questions, numberOfQuestions: 3, ...changes });

test.each([
  ['nobody has played', {}, 0],
  ['the partner has played', { hasPartnerAnswer: true }, 0],
  ['the user waits for the partner', { hasUserAnswer: true }, 9],
  ['the results are new', { hasUserAnswer: true, hasPartnerAnswer: true, hasNonViewedAnswer: true }, 9], // prettier-ignore
  ['the results are known', { hasUserAnswer: true, hasPartnerAnswer: true }, 10],
])('opens the right page of a game if %s', (_, changes, page) => {
  expect(processGame(game(changes))).toHaveLength(11);
  expect(getInitialPage(game(changes))).toBe(page);
});

test.each([
  ['nothing', [], [], 0],
  ['an own answer', ['a'], [], 3],
  ['all own answers', ['a', 'a', 'a'], [], 5],
  ['a guess', ['a', 'a', 'a'], ['b'], 7],
  ['everything, but it was not sent', ['a', 'a', 'a'], ['b', 'b', 'b'], 9],
  ['what the game no longer has', ['a', 'gone'], [], 3],
])('continues a game at the right page after %s', (_, own, guesses, page) => {
  const options = ['a', 'b'].map(id => ({ id, text: id }));
  const left = game({ questions: questions.map(question => ({ ...question, options })) });
  const picks = Object.fromEntries(
    questions.map(({ id }, index) => [
      id,
      { correctOptionId: own[index], guessOptionIdForPartner: guesses[index] },
    ]),
  );
  expect(getInitialPage(left, stillOffered(left, picks))).toBe(page);
});

test('returns the answers only if both picks of each question are made', () => {
  const pick = { correctOptionId: 'a', guessOptionIdForPartner: 'b' };
  const [first, second, third] = questions.map(({ id }) => id) as [string, string, string];
  expect(toAnswers(questions, { [first]: pick, [second]: pick })).toBeUndefined();
  const last = { [third]: { correctOptionId: 'a' } };
  expect(toAnswers(questions, { [first]: pick, [second]: pick, ...last })).toBeUndefined();
  expect(toAnswers(questions, { [third]: pick, [first]: pick, [second]: pick })).toEqual(
    [first, second, third].map(questionId => ({ questionId, ...pick })),
  );
  expect(toAnswers([], {})).toBeUndefined();
});

test.each([
  ['What does {Ben} like?', 'What does |*Ben| like?'],
  ['{your partner} wakes up', '*Your partner| wakes up'],
  ['{all of it}', '*All of it'],
  ['{}then', '*|then'],
  ['no start} here', '*No start| here'],
  ['no {end', 'no |end'],
  ['', ''],
])('highlights the parts of %j that are in braces', (prompt, expected) => {
  const shown = parsePrompt(prompt).map(({ text, highlighted }) => (highlighted ? '*' : '') + text);
  expect(shown.join('|')).toBe(expected);
});
