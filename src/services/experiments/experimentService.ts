/** What a user was assigned, by flag. */
export interface Variants {
  readonly [flag: string]: { readonly value?: string } | undefined;
}

export interface ExperimentUser {
  user_id: string | null;
  user_properties: object;
}

/** Assigns users to variants; what was fetched last is there again after a restart. */
export interface ExperimentService {
  start(settings: { deploymentKey: string; serverUrl?: string }): void;
  fetch(user: ExperimentUser): Promise<void>;
  all(): Variants;
}
