export { useCollection, useCollectionPreview } from './useCollection';
export { EXPLORE_PREFETCH, useExplore } from './useExplore';
export { useExploreCategory } from './useExploreCategory';
export { isSearchable, useSearchResults } from './useSearchResults';
