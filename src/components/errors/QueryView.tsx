import { useState, type ReactNode } from 'react';

import { Loading } from '../loading/Loading';
import { ErrorView } from './ErrorView';

export interface QueryViewProps<Data> {
  /** What a read hook returns can be spread here: `<QueryView {...query}>`. */
  data: Data | undefined;
  error?: unknown;
  loading?: boolean;
  refresh: () => unknown;
  /** The screen's name for itself, for events and logs. */
  source?: string;
  goBack?: () => void;
  /** Shown when there is no data or an empty list. */
  empty?: ReactNode;
  /** Recognises empty data that isn't an empty list. */
  isEmpty?: (data: Data) => boolean;
  /** Shown instead of the spinner. */
  placeholder?: ReactNode;
  children: (data: NonNullable<Data>) => ReactNode;
}

const isEmptyList = (data: unknown) => Array.isArray(data) && data.length === 0;

/**
 * Shows fetched data. Data that is there is always shown, even after an error. Without data there is a
 * spinner first, and then the empty state or the error with a retry.
 */
export function QueryView<Data>({
  data,
  error,
  loading = false,
  refresh,
  source,
  goBack,
  empty,
  isEmpty = isEmptyList,
  placeholder,
  children,
}: QueryViewProps<Data>) {
  // Only a retry by the user replaces the error with a spinner. Automatic ones would make the screen flicker.
  const [isRetrying, setRetrying] = useState(false);
  const retry = async () => {
    setRetrying(true);
    try {
      await refresh();
    } catch {
      // The hook reports it as its error.
    } finally {
      setRetrying(false);
    }
  };

  const isMissing = data === undefined || data === null;
  if (!isMissing && !(empty && isEmpty(data))) return children(data);
  if (isMissing && error && !isRetrying) {
    return <ErrorView source={source} error={error} retry={retry} goBack={goBack} />;
  }
  if (empty && !loading && !isRetrying) return empty;
  return placeholder ?? <Loading contain transparent goBack={goBack} />;
}
