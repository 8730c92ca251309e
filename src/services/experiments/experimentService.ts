/** What a user was assigned, by flag. */
export type Variants = { readonly [flag: string]: { readonly value?: string } | undefined };

export type ExperimentUser = { user_id: string | null; user_properties: object };

/** Assigns users to variants; what was fetched last is there again after a restart. */
export type ExperimentService = {
  start(settings: { deploymentKey: string; serverUrl?: string }): void;
  fetch(user: ExperimentUser): Promise<void>;
  all(): Variants;
};
