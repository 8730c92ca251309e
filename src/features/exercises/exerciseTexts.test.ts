import type { ExerciseStatus } from '@contract/content';

import { statusLine, toastText } from './exerciseTexts';

const status = (
  user: Partial<ExerciseStatus['user']>,
  partner?: Partial<ExerciseStatus['partner']>,
): ExerciseStatus => ({
  user: { completed: false, answerEdited: false, hasNonViewedAnswer: false, ...user },
  partner: partner && { completed: false, answerEdited: false, ...partner },
});
const read = { completed: true };
const answered = { completed: true, answer: 'a' };

test.each([
  ['nobody', status({}), undefined, 'tips.status_toast_keep_reading'],
  ['both, who only read', status(read, read), 'tips.exercise_no_answer_both', 'tips.status_toast_keep_reading'], // prettier-ignore
  ['the user alone', status(read), 'tips.exercise_no_answer_user', 'tips.status_toast_keep_reading'], // prettier-ignore
  ['the partner, who only read', status({}, read), 'tips.exercise_no_answer_partner', 'tips.status_toast_keep_reading'], // prettier-ignore
  ['the partner, who answered', status(read, answered), 'tips.excercise_partner_answered', 'tips.status_toast_partner_answered'], // prettier-ignore
  ['the user, who answered', status(answered, read), undefined, undefined],
  ['both, who answered', status(answered, answered), undefined, 'tips.status_toast_both_answered'],
])('the texts for an exercise that was read by %s', (_, state, line, toast) => {
  expect([statusLine(state)?.tr, toastText(state)?.tr]).toEqual([line, toast]);
});
