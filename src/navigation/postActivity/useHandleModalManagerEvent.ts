import { type ComponentType, useCallback, useState } from 'react';

import { logError } from '@/core/logging';
import { ActionType, Event } from '@/core/store';
import { useFeatures } from '@/core/toggles';
import { promiseTimeout } from '@/lib/utils';

import { useModalManagerAction } from './useModalManagerAction';

export interface Completion {
  event: Event;
  /** Passed on to the follow-up, for example the pack to its modal. */
  extraProps?: object;
}

/**
 * Finds out whether a completed activity has a follow-up, and returns a function that adds it to the queue.
 * These functions are called when all finders are done, in the order of the list.
 */
export type FindFollowUp = (completion: Completion) => Promise<(() => void) | undefined | void>;

/** A modal that closes itself and then calls `onDismiss`. */
type FollowUpModal = ComponentType<{ onDismiss: () => void }>;

/** Shows a banner and calls `onEnd` when it has disappeared, or at once if there is nothing to show. */
export type StartBanner = (extraProps: object | undefined, onEnd: () => void) => void;

/** The follow-ups that the features provide. */
export interface FollowUps {
  finders: readonly FindFollowUp[];
  modals: { [Type in ActionType]?: FollowUpModal };
  banners: { [Type in ActionType]?: StartBanner };
}

interface MeterPayload {
  score: number;
}

/** How long to wait for the service's event about an activity, in milliseconds. */
const MAX_WAIT_MS = 10_000;

function createMeterWaits() {
  const waiting: ((payload?: MeterPayload) => void)[] = [];
  return {
    /** Resolves to undefined if no event arrives in time. */
    next: () =>
      new Promise<MeterPayload | undefined>(resolve => {
        const end = (payload?: MeterPayload) => {
          clearTimeout(timer);
          waiting.splice(waiting.indexOf(end), 1);
          resolve(payload);
        };
        const timer = setTimeout(end, MAX_WAIT_MS);
        waiting.push(end);
      }),
    /** Assigns an event to the activity that has waited longest. If none is waiting, the event is ignored. */
    arrive: (payload: MeterPayload) => waiting[0]?.(payload),
  };
}

/** Adds the follow-ups of a completed activity to the queue. Nothing is shown until all are in it. */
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
            return await promiseTimeout(find(completion), undefined, 'follow-up', MAX_WAIT_MS);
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
