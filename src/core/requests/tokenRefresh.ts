/** Resolves to the identity token of the user, a fresh one when asked; undefined without a user. */
export type TokenSource = (forceRefresh?: boolean) => Promise<string | null | undefined>;

let tokenSource: TokenSource | undefined;

/** Accounts stand above the requests, so they hand their token function down. */
export function setTokenSource(source: TokenSource) {
  tokenSource = source;
}

export const getTokenSource = () => tokenSource;

interface Episode {
  refreshed: Promise<unknown>;
  openReplays: number;
}

let episode: Episode | undefined;

/** Rejects when the refresh that it waits for fails. */
export const runningTokenRefresh = async () => {
  await episode?.refreshed;
};

/**
 * Sends a request that was refused with status 401 once more, with a fresh token. All that are
 * refused before the last replay has settled share one refresh.
 */
export async function replayWithFreshToken<T>(
  tokenSource: TokenSource,
  replay: () => Promise<T>,
): Promise<T> {
  const own = (episode ??= { refreshed: tokenSource(true), openReplays: 0 });
  own.openReplays += 1;
  try {
    await own.refreshed;
    return await replay();
  } finally {
    own.openReplays -= 1;
    if (own.openReplays === 0) episode = undefined;
  }
}
