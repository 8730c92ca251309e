export { ExploreCategoryScreen } from './category/ExploreCategoryScreen';
export { Expert } from './expert/Expert';
export { Kindora } from './expert/Kindora';
export { CollectionDetail } from './lists/CollectionDetail';
export { CollectionItemList } from './lists/CollectionItemList';
export { ExploreTab } from './overview/ExploreTab';
