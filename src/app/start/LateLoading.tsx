import type { ComponentProps } from 'react';

import { Loading } from '@/components';

import { useIsLate } from './useIsLate';

/** Tells of waiting when there is more than a moment to wait. */
export const LateLoading = (props: ComponentProps<typeof Loading>) =>
  useIsLate() ? <Loading contain {...props} /> : null;
