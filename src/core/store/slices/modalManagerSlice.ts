import { isSameDay } from 'date-fns/isSameDay';

export const ReduxActions = {
  EnqueueAction: 'modalManager/EnqueueAction',
  PopAction: 'modalManager/PopAction',
  UpdateProcessing: 'modalManager/UpdateProcessing',
} as const;

type ModalManagerAction =
  | { type: typeof ReduxActions.EnqueueAction; payload: QueuedModal }
  /** Removes the first entry, or the given one. */
  | { type: typeof ReduxActions.PopAction; payload?: ModalQueueItem }
  | { type: typeof ReduxActions.UpdateProcessing; payload: { processing: boolean } };

interface ModalManagerState {
  /** The first one is on screen or next to show. */
  actionQueue: ModalQueueItem[];
  /**
   * An activity was completed, and its follow-ups are being determined. Nothing is shown
   * until all of them are in the queue.
   */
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

/** The modals that can follow a completed activity. */
export enum ActionType {
  ShowStreakModal = 0,
  ShowPackCompletedModal = 1,
  ShowChallengeProgressAlert = 2,
  ShowChallengeCompleteModal = 3,
  ShowChallengeRewardModal = 4,
  ShowConnectionMeterProgress = 5,
}

/** What a user can complete. */
export enum Event {
  PackCompleted = 0,
  GameCompleted = 1,
  TipCompleted = 2,
  PackQuestionCompleted = 3,
  QuestionCompleted = 4,
  QuizCompleted = 5,
}

export interface QueuedModal {
  type: ActionType;
  /** Called when the modal is closed, before it is removed from the queue. */
  onDismiss?: () => void;
  /** Props for the modal. */
  extraProps?: object;
}

export type ModalQueueItem = QueuedModal & {
  /** Smaller ones are shown first. */
  priority: number;
  triggeredAt: number;
};

/** A streak that was not celebrated on its day never is: the next day has a celebration of its own. */
export const isOutdated = ({ type, triggeredAt }: ModalQueueItem) =>
  type === ActionType.ShowStreakModal && !isSameDay(triggeredAt, Date.now());

const FIRST_PRIORITIES: Partial<Record<ActionType, number>> = {
  [ActionType.ShowStreakModal]: 1,
  [ActionType.ShowPackCompletedModal]: 2,
};
const LAST_PRIORITY = 3;

function enqueue(
  queue: readonly ModalQueueItem[],
  { type, onDismiss, extraProps }: QueuedModal,
  triggeredAt: number,
): ModalQueueItem[] {
  const priority = FIRST_PRIORITIES[type] ?? LAST_PRIORITY;
  return [...queue, { type, priority, triggeredAt, onDismiss, extraProps }].sort(
    (a, b) => a.priority - b.priority || a.triggeredAt - b.triggeredAt,
  );
}
