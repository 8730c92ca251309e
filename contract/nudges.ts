/** Whether the partner may be nudged about a conversation now. */
export interface NudgeRequestStatus {
  /** "enabled", or any other text when it has to wait. */
  status: string;
  disabledInSeconds: number;
  reason: string;
}
export interface NudgeAnswer {
  nudgeRequestStatus: NudgeRequestStatus;
}
