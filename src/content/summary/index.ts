export {
  SUMMARY_PREFETCH,
  useCachedSummary,
  useConversationCount,
  useIncrementSummary,
  useSummary,
} from './summary';
