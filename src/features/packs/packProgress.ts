import type { TextKey } from '@/core/texts';
import type { QuestionPackRecord } from '@contract/content';

export type PackCounts = Pick<
  QuestionPackRecord,
  'answeredQuestions' | 'answeredByPartnerQuestions' | 'totalQuestions'
>;

/** What a pack's card invites to. */
export function packCta(
  { answeredQuestions, answeredByPartnerQuestions, totalQuestions }: PackCounts,
  { isPaired, hasNudges }: { isPaired: boolean; hasNudges: boolean },
): TextKey | undefined {
  if (answeredQuestions === 0) return 'packs.start_cta';
  if (answeredQuestions !== totalQuestions) return 'packs.continue_pack_cta';
  if (!isPaired) return undefined;
  if (answeredByPartnerQuestions === totalQuestions) return 'packs.discuss_answers';
  return hasNudges ? 'packs.nudge_cta' : undefined;
}
