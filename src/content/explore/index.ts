export {
  useCollection,
  useCollectionPreview,
  useExpert,
  useExploreCategory,
  type CategoryHead,
  isSearchable,
  useSearchResults,
} from './library';
export { EXPLORE_PREFETCH, useExplore } from './useExplore';
