export { fetchCoupleBadges, useCoupleBadges, useGetCoupleBadges } from './badges';
export {
  CHALLENGE_PREFETCH,
  useCachedChallenge,
  useCurrentChallenge,
  useGetChallenge,
} from './currentChallenge';
export { useFindChallengeProgress } from './followUp';
export { useJoinChallenge, useLeaveChallenge } from './membership';
