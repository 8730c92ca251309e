import { enqueue, type ModalQueueItem, type QueuedModal } from './modalQueue';

export const ReduxActions = {
  EnqueueAction: 'modalManager/EnqueueAction',
  PopAction: 'modalManager/PopAction',
  UpdateProcessing: 'modalManager/UpdateProcessing',
} as const;

type ModalManagerAction =
  | { type: typeof ReduxActions.EnqueueAction; payload: QueuedModal }
  /** Takes the first one out, or the one that is given, wherever it stands. */
  | { type: typeof ReduxActions.PopAction; payload?: ModalQueueItem }
  | { type: typeof ReduxActions.UpdateProcessing; payload: { processing: boolean } };

export interface ModalManagerState {
  /** The first one is on screen or next to show. */
  actionQueue: ModalQueueItem[];
  /** A completion is being processed: nothing is shown until all that follows from it is queued. */
  processing: boolean;
}

const initialState: ModalManagerState = { actionQueue: [], processing: false };

const without = (queue: ModalQueueItem[], gone = queue[0]) => queue.filter(item => item !== gone);

export function modalManagerSlice(
  state = initialState,
  action: ModalManagerAction,
): ModalManagerState {
  switch (action.type) {
    case ReduxActions.EnqueueAction:
      return { ...state, actionQueue: enqueue(state.actionQueue, action.payload, Date.now()) };
    case ReduxActions.PopAction:
      return { ...state, actionQueue: without(state.actionQueue, action.payload) };
    case ReduxActions.UpdateProcessing:
      return { ...state, processing: action.payload.processing };
    default:
      return state;
  }
}
