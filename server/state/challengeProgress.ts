import { challengeItem } from '../content/challenge';
import type { ChallengeProgress, Person } from './Person';

/** Counted with each change, so that no request has to search all people. */
export interface Participation {
  participants: number;
  completions: number;
}

function countOf(progress: ChallengeProgress | undefined, target: number): Participation {
  if (!progress || progress.left) return { participants: 0, completions: 0 };
  return { participants: 1, completions: progress.finished >= target ? 1 : 0 };
}

/** The one way to change a person's progress in a challenge. */
export function setProgress(
  { challenges }: { challenges: Record<string, Participation> },
  me: Person,
  id: string,
  progress: ChallengeProgress,
) {
  const target = challengeItem(id)?.target ?? Infinity;
  const [before, after] = [countOf(me.challenges[id], target), countOf(progress, target)];
  const { participants, completions } = challenges[id] ?? countOf(undefined, target);
  challenges[id] = {
    participants: participants + after.participants - before.participants,
    completions: completions + after.completions - before.completions,
  };
  me.challenges[id] = progress;
}
