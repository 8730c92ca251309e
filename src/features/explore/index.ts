export { CollectionDetail } from './CollectionDetail';
export { CollectionItemList } from './CollectionItemList';
export { Expert } from './Expert';
export { ExploreCategoryScreen } from './ExploreCategoryScreen';
export { ExploreTab } from './ExploreTab';
export { Kindora } from './Kindora';
