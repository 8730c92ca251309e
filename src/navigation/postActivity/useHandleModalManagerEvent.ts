import { useCallback, useState } from 'react';

import { logError } from '@/core/logging';
import { ActionType, Event } from '@/core/store';
import { useFeatures } from '@/core/toggles';
import { promiseTimeout } from '@/lib/utils';

import { createMeterWaits, LONGEST_WAIT_MS } from './createMeterWaits';
import type { Completion, FindFollowUp } from './followUps';
import { useModalManagerAction } from './useModalManagerAction';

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
