import { useState, type ReactNode } from 'react';

import { Loading } from '../loading/Loading';
import { ErrorView } from './ErrorView';

export interface QueryViewProps<Data> {
  /** What a read hook returns can be spread here: `<QueryView {...query}>`. */
  data: Data | undefined;
  error?: unknown;
  isLoading?: boolean;
  refresh: () => unknown;
  /** The screen's name for itself, for events and logs. */
  source?: string;
  goBack?: () => void;
  /** Stands where there is nothing to show: no data, or an empty list. */
  empty?: ReactNode;
  /** Tells an empty answer that isn't an empty list. */
  isEmpty?: (data: Data) => boolean;
  /** Stands in for the spinner. */
  placeholder?: ReactNode;
  children: (data: NonNullable<Data>) => ReactNode;
}

const isEmptyList = (data: unknown) => Array.isArray(data) && data.length === 0;

/**
 * A screen whose data is fetched. What is at hand always shows, even beside an error; without it
 * there is a spinner, then the content, the empty state, or the error with a retry.
 */
export function QueryView<Data>({
  data,
  error,
  isLoading = false,
  refresh,
  source,
  goBack,
  empty,
  isEmpty = isEmptyList,
  placeholder,
  children,
}: QueryViewProps<Data>) {
  // Only a retry that the user asked for replaces the error by a spinner: the automatic ones would
  // make the screen flicker.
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
  if (empty && !isLoading && !isRetrying) return empty;
  return placeholder ?? <Loading contain transparent goBack={goBack} />;
}
