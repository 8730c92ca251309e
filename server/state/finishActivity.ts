import { ConversationType } from '../../contract/contentEnums';
import { challengeItem } from '../content/challenge';
import type { ContentKind } from '../content/library';
import type { Call } from '../http/Call';

const KINDS: Record<ConversationType, ContentKind> = {
  [ConversationType.question]: 'questions',
  [ConversationType.pack_question]: 'packs',
  [ConversationType.quiz]: 'quizzes',
  [ConversationType.game]: 'games',
  [ConversationType.tip]: 'exercises',
};

function countsFor(challengeId: string, type: ConversationType): boolean {
  const kinds = challengeItem(challengeId)?.contentTypes ?? [];
  return kinds.length === 0 || kinds.includes(KINDS[type]);
}

/** What every finished activity counts for, whichever kind it was. Call it once for each. */
export function finishActivity({ me, day, now }: Call, type: ConversationType) {
  me.activeDays[day] = now;
  for (const [id, challenge] of Object.entries(me.challenges))
    if (id.endsWith(day.slice(0, 7)) && !challenge.left && countsFor(id, type))
      challenge.finished += 1;
}
