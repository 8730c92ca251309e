export { useFindItem, useReplaceItem } from './copies';
export { verified } from './verified';
export {
  cacheKeys,
  kindInLists,
  sources,
  type FetchedKind,
  type ItemKind,
  type Items,
} from './items';
export { useChangeItem, useIsChanging, type ChangeResult } from './useChangeItem';
export { useItem, useOpenedItem, useRefreshItem } from './useItem';
