/** The body of every answer with an error status. */
export interface FailureAnswer {
  message: string;
  code?: string;
}
