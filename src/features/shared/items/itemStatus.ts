import type { ItemKind, Items } from '@/content/copies';

/** An item with its kind, of which one tells the type of the other. */
export type Entry = { [Kind in ItemKind]: { kind: Kind; item: Items[Kind] } }[ItemKind];

export interface ItemStatus {
  completedByUser: boolean;
  completedByPartner: boolean;
  /** Begun and not finished. */
  userStarted: boolean;
  partnerStarted: boolean;
  /** Holds something of the partner's that the user hasn't seen. */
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

/** How far the couple has come with an item, wherever it is listed. */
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
      // A pack is the user's own way: the partner's progress doesn't count here.
      const badge = status.completedByUser ? 'done' : status.userStarted ? 'started' : undefined;
      return { ...status, badge };
    }
  }
}
