import type { ItemKind, Items } from '@/content/items';
import { getAnswers } from '@/content/rules';
import type { QuestionPackRecord } from '@contract/content';

/** An item with its kind. TypeScript narrows the item by its kind. */
export type Entry = { [Kind in ItemKind]: { kind: Kind; item: Items[Kind] } }[ItemKind];

export interface ItemStatus {
  completedByUser: boolean;
  completedByPartner: boolean;
  /** Started but not finished. */
  userStarted: boolean;
  partnerStarted: boolean;
  /** There is an answer of the partner's that the user hasn't seen. */
  unread: boolean;
  badge?: 'done' | 'started';
}

interface Partners {
  user: boolean;
  partner: boolean;
}

const toStatus = (done: Partners, unread: boolean, begun = done): ItemStatus => ({
  completedByUser: done.user,
  completedByPartner: done.partner,
  userStarted: begun.user && !done.user,
  partnerStarted: begun.partner && !done.partner,
  unread,
  badge: done.user && done.partner ? 'done' : undefined,
});

function packStatus(pack: QuestionPackRecord): ItemStatus {
  const { totalQuestions, answeredQuestions, answeredByPartnerQuestions } = pack;
  const status = toStatus(
    {
      user: answeredQuestions === totalQuestions,
      partner: answeredByPartnerQuestions === totalQuestions,
    },
    pack.nonViewedPartnerAnswers > 0,
    { user: answeredQuestions > 0, partner: answeredByPartnerQuestions > 0 },
  );
  // For a pack only the user's own progress counts.
  const badge = status.completedByUser ? 'done' : status.userStarted ? 'started' : undefined;
  return { ...status, badge };
}

/** The couple's progress with an item, as shown in all lists. */
export function itemStatus({ kind, item }: Entry): ItemStatus {
  if (kind === 'question_pack') return packStatus(item);
  const answered = getAnswers(item, kind);
  switch (kind) {
    case 'question':
    case 'pack_question':
      return toStatus(answered, answered.user && item.hasNonViewedAnswer);
    case 'quiz':
      return toStatus(answered, answered.user && answered.partner && item.viewed === false);
    case 'game':
      return toStatus(answered, item.hasNonViewedAnswer);
    case 'tip': {
      const { user, partner } = item.status ?? {};
      const completed = { user: Boolean(user?.completed), partner: Boolean(partner?.completed) };
      return toStatus(answered, Boolean(user?.hasNonViewedAnswer), completed);
    }
  }
}
