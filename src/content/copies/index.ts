export { kindInLists, type ItemKind, type Items } from './items';
export { sources, type FetchedKind } from './sources';
export { useChangeItem, type ChangeResult } from './useChangeItem';
export { useEditItem } from './useEditItem';
export { useFindItem } from './useFindItem';
export { useItem } from './useItem';
export { useOpenedItem } from './useOpenedItem';
export { useRefreshItem } from './useRefreshItem';
