import { useCurrentPairing } from '@/core/profile';

import { DiscussTwained } from './DiscussTwained';
import { DiscussUntwained } from './DiscussUntwained';

/** The third tab: every conversation, and whose turn it is. */
export const Discuss = () =>
  useCurrentPairing().isTwained ? <DiscussTwained /> : <DiscussUntwained />;
