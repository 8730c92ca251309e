/** The pages' names in the analytics. */
export enum PairingScreenType {
  Loading = 'Loading',
  Intro = 'PairingIntro',
  IntroCommon = 'PairingCommon',
  IntroReceiver = 'PairingIntroReceiver',
  Name = 'PairingName',
  Photo = 'PairingPhoto',
  PartnerInvite = 'PartnerInvite',
  Pairing = 'PairingMain',
  Complete = 'PairingComplete',
}

/** `animation` and `question` belong together: they show the question that couples begin with. */
export type PageName = 'intro' | 'name' | 'photo' | 'animation' | 'question' | 'code' | 'complete';

export interface Facts {
  /** Already known when the flow opened, so these pages are skipped. */
  hasName: boolean;
  hasPhoto: boolean;
  /** Whether the flow includes the first question. */
  withQuestion: boolean;
}

const CONVERSATION: PageName[] = ['animation', 'question'];

const pages = (...names: (PageName | PageName[] | false)[]) =>
  names.flat().filter(name => name !== false);

const aboutUser = ({ hasName, hasPhoto }: Facts) => pages(!hasName && 'name', !hasPhoto && 'photo');

const plain = (facts: Facts) => pages('intro', aboutUser(facts), 'code', 'complete');

const questionFirst = (facts: Facts) => pages(CONVERSATION, aboutUser(facts), 'code', 'complete');

type OldFacts = Facts & { wasInvited: boolean; isNewUser: boolean; isAnswered: boolean };

export function oldSequence(facts: OldFacts): PageName[] {
  const { withQuestion, wasInvited, isNewUser, isAnswered } = facts;
  if (!withQuestion) return plain(facts);
  if (wasInvited)
    return pages(!isNewUser && 'intro', aboutUser(facts), 'code', 'complete', CONVERSATION);
  return isAnswered ? pages(aboutUser(facts), 'code', 'complete') : questionFirst(facts);
}

/** The user has no invitation, or its sender wasn't found. */
export const senderSequence = (facts: Facts): PageName[] =>
  facts.withQuestion ? questionFirst(facts) : plain(facts);

/** The user has declined the invitation and pairs by codes. */
export const declinedSequence = (facts: Facts): PageName[] =>
  facts.withQuestion
    ? pages('intro', aboutUser(facts), CONVERSATION, 'code', 'complete')
    : plain(facts);

/** For users who have accepted the invitation, so that the partners are already linked. */
export const acceptedSequence = (facts: Facts): PageName[] =>
  pages('complete', aboutUser(facts), facts.withQuestion && CONVERSATION);
