import { useCallback } from 'react';

import {
  DeferredActionType,
  useAppDispatch,
  useAppSelector,
  type DeferredState,
} from '@/core/store';

/** What an invitation brought along, for the screens that pair. */
export function useDeferredData() {
  const dispatch = useAppDispatch();
  const deferredData = useAppSelector(state => state.deferred);
  const setDeferredData = useCallback(
    (payload: DeferredState) => void dispatch({ type: DeferredActionType.SetData, payload }),
    [dispatch],
  );
  return { deferredData, setDeferredData };
}
