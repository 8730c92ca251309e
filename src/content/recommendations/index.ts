export { useSubscribeToRecommendationChanged } from './useSubscribeToRecommendationChanged';
