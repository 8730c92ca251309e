import type { ComponentType } from 'react';

import type { ActionType, Event } from '@/core/store';

export interface Completion {
  event: Event;
  /** Goes on to what follows, as the pack to its modal. */
  extraProps?: object;
}

/**
 * Asks what a completed activity has changed. The answer queues what follows from it; it runs when all have
 * been asked, in the order in which they are listed.
 */
export type FindFollowUp = (completion: Completion) => Promise<(() => void) | undefined | void>;

/** Closes itself, and calls `onDismiss` when it has gone. */
type FollowUpModal = ComponentType<{ onDismiss: () => void }>;

/** Shows a banner and calls `onEnd` when it has gone, or at once when there is nothing to show. */
export type StartBanner = (extraProps: object | undefined, onEnd: () => void) => void;

/** What the features bring along. */
export interface FollowUps {
  finders: readonly FindFollowUp[];
  modals: { [Type in ActionType]?: FollowUpModal };
  banners: { [Type in ActionType]?: StartBanner };
}
