import type { ContentColor, ContentImage } from './contentShared';

export const ChallengeStatus = {
  joined: 'joined',
  notJoined: 'not joined',
  completed: 'completed',
  left: 'left',
} as const;
export type ChallengeStatus = (typeof ChallengeStatus)[keyof typeof ChallengeStatus];

export interface ChallengeRecord {
  challengeId: string;
  title: string;
  teaser: string;
  description: string;
  status: ChallengeStatus;
  startsAt: string;
  endsAt: string;
  numberOfParticipants: number;
  /** Includes the user once completed. */
  numberOfCompletions: number;
  targetNumberOfConversations: number;
  currentNumberOfConversations: number;
  color: ContentColor;
  badge: { image: ContentImage; title: string };
  /** Empty means any. */
  relationshipAreas: { name: string }[];
  /** Empty means any. */
  conversationTypes: { contentTypeName: string }[];
}

export interface BadgeRecord {
  badgeId: { contentBadgeId: string };
  image: ContentImage;
  title: string;
  userHasBadge: boolean;
  partnerHasBadge: boolean;
}
