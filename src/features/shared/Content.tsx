import type { ReactNode } from 'react';

import { Error as ErrorView, Loading } from '@/components';

export interface ContentProps {
  loading?: boolean;
  error?: unknown;
  /** The screen's name for itself, for events and logs. */
  source?: string;
  /** Stands in for missing children. */
  content?: ReactNode;
  children?: ReactNode;
}

/** Shows the loading view, then the error or the children. */
export function Content({ loading, error, source, content, children }: ContentProps) {
  if (loading) return <Loading fill />;
  if (error) return <ErrorView error={error} source={source} />;
  return children ?? content;
}
