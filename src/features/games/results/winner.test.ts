import { scoresToState, WinnerState } from './winner';

const { Winner, Loser, Draw, TopScoreDraw } = WinnerState;

test.each([
  [3, 1, [Winner, Loser]],
  [1, 3, [Loser, Winner]],
  [5, 5, [TopScoreDraw, TopScoreDraw]],
  [2, 2, [Draw, Draw]],
  [0, 0, [Loser, Loser]],
])('%i to %i of 5', (userScore, partnerScore, expected) => {
  expect(scoresToState({ userScore, partnerScore, total: 5 })).toEqual(expected);
});
