import { type ComponentType, useCallback, useState } from 'react';

import { logError } from '@/core/logging';
import { ActionType, Event } from '@/core/store';
import { useFeatures } from '@/core/toggles';
import { promiseTimeout } from '@/lib/utils';

import { useModalManagerAction } from './useModalManagerAction';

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

interface MeterPayload {
  score: number;
}

/** How long the queue waits, in milliseconds, for what the service has to tell about an activity. */
const LONGEST_WAIT_MS = 10_000;

function createMeterWaits() {
  const waiting: ((payload?: MeterPayload) => void)[] = [];
  return {
    /** Nothing, when no word comes in time. */
    next: () =>
      new Promise<MeterPayload | undefined>(resolve => {
        const end = (payload?: MeterPayload) => {
          clearTimeout(timer);
          waiting.splice(waiting.indexOf(end), 1);
          resolve(payload);
        };
        const timer = setTimeout(end, LONGEST_WAIT_MS);
        waiting.push(end);
      }),
    /** Goes to the activity that has waited longest; without one it means nothing. */
    arrive: (payload: MeterPayload) => waiting[0]?.(payload),
  };
}

/** Turns a completed activity into entries of the queue; nothing is shown until all are in it. */
export function useHandleModalManagerEvent(finders: readonly FindFollowUp[]) {
  const { hasConnectionMeter } = useFeatures();
  const { enqueueAction, updateProcessing } = useModalManagerAction();
  const [meterWaits] = useState(createMeterWaits);

  const handle = useCallback(
    async (completion: Completion) => {
      const { event, extraProps } = completion;
      const raisesMeter = hasConnectionMeter && event !== Event.PackQuestionCompleted;

      updateProcessing(true);
      const [payload, ...outcomes] = await Promise.all([
        raisesMeter ? meterWaits.next() : undefined,
        ...finders.map(async find => {
          try {
            return await promiseTimeout(find(completion), undefined, 'follow-up', LONGEST_WAIT_MS);
          } catch (error) {
            logError(error, 'Could not find out what follows an activity');
          }
        }),
      ]);

      outcomes.forEach(queue => queue?.());
      if (payload) {
        enqueueAction({ type: ActionType.ShowConnectionMeterProgress, extraProps: payload });
      }
      if (event === Event.PackCompleted) {
        enqueueAction({ type: ActionType.ShowPackCompletedModal, extraProps });
      }
      updateProcessing(false);
    },
    [hasConnectionMeter, finders, meterWaits, enqueueAction, updateProcessing],
  );
  return { handle, onMeterIncreased: meterWaits.arrive };
}
