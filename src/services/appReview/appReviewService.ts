/** The dialog of the platform's store in which users rate the app without leaving it. */
export interface AppReviewService {
  isAvailable(): boolean;
  /** Whether the store has taken the request; it doesn't report whether the user has rated. */
  request(): Promise<boolean>;
}
