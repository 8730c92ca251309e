import { ConversationType } from '../../contract/contentEnums';
import { challengeItem } from '../content/challenge';
import type { ContentKind } from '../content/library';
import type { Call } from '../http/Call';
import { setProgress } from './challengeProgress';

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

/** Counts a finished activity for streak, meter and challenges. Call it once for each. */
export function finishActivity({ service, me, day, now }: Call, type: ConversationType) {
  me.activeDays[day] = now;
  delete me.simulatedMeter;
  for (const [id, { finished, left }] of Object.entries(me.challenges))
    if (id.endsWith(day.slice(0, 7)) && !left && countsFor(id, type))
      setProgress(service.state, me, id, { finished: finished + 1 });
}
