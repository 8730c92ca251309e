/** The body of every reply with an error status. */
export interface FailureReply {
  message: string;
  code?: string;
}
