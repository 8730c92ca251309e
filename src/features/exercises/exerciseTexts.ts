import type { TextKey } from '@/core/texts';
import type { ExerciseStatus } from '@contract/content';

/** Whose avatars are shown beside a text, and with which mark. */
export interface Avatars {
  user?: 'started';
  partner?: 'started' | 'locked' | 'completed';
}

interface StatusText {
  tr: TextKey;
  avatars?: Avatars;
}

/** The text below the question of an exercise: who has read it without answering. */
export function statusLine({ user, partner }: ExerciseStatus): StatusText | undefined {
  if (user.answer) return undefined;
  if (partner?.answer)
    return { tr: 'tips.excercise_partner_answered', avatars: { partner: 'locked' } };
  if (user.completed && partner?.completed)
    return {
      tr: 'tips.exercise_no_answer_both',
      avatars: { user: 'started', partner: 'started' },
    };
  if (user.completed) return { tr: 'tips.exercise_no_answer_user', avatars: { user: 'started' } };
  if (partner?.completed)
    return { tr: 'tips.exercise_no_answer_partner', avatars: { partner: 'started' } };
  return undefined;
}

/** The text that is shown while the question of an exercise is off the screen: what to do there. */
export function toastText({ user, partner }: ExerciseStatus): StatusText | undefined {
  if (!user.answer)
    return partner?.answer
      ? { tr: 'tips.status_toast_partner_answered', avatars: { partner: 'locked' } }
      : { tr: 'tips.status_toast_keep_reading' };
  return partner?.answer
    ? { tr: 'tips.status_toast_both_answered', avatars: { partner: 'completed' } }
    : undefined;
}
