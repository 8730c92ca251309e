export { fetchCoupleBadges, useCoupleBadges, useGetCoupleBadges } from './badges';
export {
  CHALLENGE_PREFETCH,
  useCachedChallenge,
  useCurrentChallenge,
  useGetChallenge,
  useFindChallengeProgress,
} from './currentChallenge';
export { useJoinChallenge, useLeaveChallenge } from './membership';
