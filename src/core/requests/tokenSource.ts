/**
 * Yields the identity token of whoever is signed in, a fresh one when asked, nothing without a user.
 */
export type TokenSource = (forceRefresh?: boolean) => Promise<string | null | undefined>;

let tokenSource: TokenSource | undefined;

/** Accounts stand above the requests, so they hand their token function down. */
export function setTokenSource(source: TokenSource) {
  tokenSource = source;
}

export const getTokenSource = () => tokenSource;
