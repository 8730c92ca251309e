export { useCollection, useCollectionPreview } from './useCollection';
export { EXPLORE_PREFETCH, useExplore } from './useExplore';
export { useExpert } from './useExpert';
export { useExploreCategory, type CategoryHead } from './useExploreCategory';
export { isSearchable, useSearchResults } from './useSearchResults';
