import type { ItemKind, Items } from '@/content/copies';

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

const isGiven = (value: unknown) => value !== undefined && value !== null && value !== '';

const answered = (
  [byUser, byPartner]: [boolean, boolean],
  unread: boolean,
  [userBegan, partnerBegan] = [false, false],
): ItemStatus => ({
  completedByUser: byUser,
  completedByPartner: byPartner,
  userStarted: userBegan && !byUser,
  partnerStarted: partnerBegan && !byPartner,
  unread,
  badge: byUser && byPartner ? 'done' : undefined,
});

/** The couple's progress with an item, as shown in all lists. */
export function itemStatus({ kind, item }: Entry): ItemStatus {
  switch (kind) {
    case 'question':
    case 'pack_question': {
      const { hasUserAnswer, hasPartnerAnswer, hasNonViewedAnswer } = item;
      return answered([hasUserAnswer, hasPartnerAnswer], hasUserAnswer && hasNonViewedAnswer);
    }
    case 'quiz': {
      const by: [boolean, boolean] = [isGiven(item.userHappiness), isGiven(item.partnerHappiness)];
      return answered(by, by.every(Boolean) && item.viewed === false);
    }
    case 'game':
      return answered([item.hasUserAnswer, item.hasPartnerAnswer], item.hasNonViewedAnswer);
    case 'tip': {
      const { user, partner } = item.status ?? {};
      return answered(
        [isGiven(user?.answer), isGiven(partner?.answer)],
        Boolean(user?.hasNonViewedAnswer),
        [Boolean(user?.completed), Boolean(partner?.completed)],
      );
    }
    case 'question_pack': {
      const { totalQuestions, answeredQuestions, answeredByPartnerQuestions } = item;
      const status = answered(
        [answeredQuestions === totalQuestions, answeredByPartnerQuestions === totalQuestions],
        item.nonViewedPartnerAnswers > 0,
        [answeredQuestions > 0, answeredByPartnerQuestions > 0],
      );
      // For a pack only the user's own progress counts.
      const badge = status.completedByUser ? 'done' : status.userStarted ? 'started' : undefined;
      return { ...status, badge };
    }
  }
}
