/** The body of every answer with an error status. */
export interface FailureReply {
  message: string;
  code?: string;
}
