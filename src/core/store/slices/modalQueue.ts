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
  /** Run when the modal is dismissed, before it leaves the queue. */
  onDismiss?: () => void;
  /** Inputs of the modal. */
  extraProps?: object;
}

export type ModalQueueItem = QueuedModal & {
  /** Smaller ones are shown first. */
  priority: number;
  triggeredAt: number;
};

const FIRST_PRIORITIES: Partial<Record<ActionType, number>> = {
  [ActionType.ShowStreakModal]: 1,
  [ActionType.ShowPackCompletedModal]: 2,
};
const LAST_PRIORITY = 3;

export function enqueue(
  queue: readonly ModalQueueItem[],
  { type, onDismiss, extraProps }: QueuedModal,
  triggeredAt: number,
): ModalQueueItem[] {
  const priority = FIRST_PRIORITIES[type] ?? LAST_PRIORITY;
  return [...queue, { type, priority, triggeredAt, onDismiss, extraProps }].sort(
    (a, b) => a.priority - b.priority || a.triggeredAt - b.triggeredAt,
  );
}
