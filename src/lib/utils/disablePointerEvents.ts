import { dev } from '@/lib/config';

/**
 * The touch mode of boxes that only lay out: touches on their empty areas reach what lies beneath.
 * A development build leaves it out, so that the inspector can pick them.
 */
export const disablePointerEvents = dev() ? undefined : 'box-none';
