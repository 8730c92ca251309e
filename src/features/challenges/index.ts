export { ChallengeCard, type ChallengeCardProps } from './ChallengeCard';
export { ChallengeCompleteModal } from './ChallengeCompleteModal';
export { ChallengeProgressAlert } from './ChallengeProgressAlert';
export { ChallengeScreen as Challenge } from './ChallengeScreen';
export { CollectRewardModal } from './CollectRewardModal';
export { CoupleBadges } from './CoupleBadges';
export { TodayChallengeIcon } from './TodayChallengeIcon';
