import { scoresToState, WinnerState } from './winner';

const { Winner, Loser, Draw, TopScoreDraw } = WinnerState;

test.each([
  [3, 1, [Winner, Loser]],
  [1, 3, [Loser, Winner]],
  [5, 5, [TopScoreDraw, TopScoreDraw]],
  [2, 2, [Draw, Draw]],
  [0, 0, [Loser, Loser]],
])('the result of %i to %i out of 5 questions', (userScore, partnerScore, expected) => {
  expect(scoresToState({ userScore, partnerScore, total: 5 })).toEqual(expected);
});
