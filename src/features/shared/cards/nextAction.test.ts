import { nextAction } from './nextAction';

const paired = { isPaired: true, hasNudges: true };

test.each([
  ['nobody has answered', 'start', {}, paired],
  ['the partner waits for the user', 'start', { hasPartnerAnswer: true, hasNews: true }, paired],
  ['the user waits for the partner', 'nudge', { hasUserAnswer: true }, paired],
  ['nudges are off', undefined, { hasUserAnswer: true }, { ...paired, hasNudges: false }],
  ['there is no partner', undefined, { hasUserAnswer: true }, { ...paired, isPaired: false }],
  ['the partner’s answer is new', 'view', { hasUserAnswer: true, hasPartnerAnswer: true, hasNews: true }, paired], // prettier-ignore
  ['both know both answers', 'discuss', { hasUserAnswer: true, hasPartnerAnswer: true }, paired],
])('if %s, the card offers to %s', (_, step, state, couple) => {
  const nobody = { hasUserAnswer: false, hasPartnerAnswer: false, hasNews: false };
  expect(nextAction({ ...nobody, ...state }, couple)).toBe(step);
});
