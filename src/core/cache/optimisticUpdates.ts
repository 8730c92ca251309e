import { useSyncExternalStore } from 'react';

import { logError } from '@/core/logging';
import { isRefused, toFailure, type ApiResult } from '@/core/requests';

import { unpaginateKey, type ApiCacheKey } from './cacheKeys';

/**
 * Returns the changed reply, or the same object if nothing changes. Must be idempotent, because some replies may
 * already include the change. Paged lists are cached twice: page by page, and as an array of all pages, whose key
 * `holdsPages` recognises.
 */
export type Updater = (reply: never, key: ApiCacheKey) => unknown;

export interface CacheUpdate {
  /** Whether the update applies to the replies with this key. The pages of a list have the key of the list. */
  matches: (key: ApiCacheKey) => boolean;
  update: Updater;
}

/** Combines updates that the service accepts or refuses together. */
export const combineUpdates = (updates: CacheUpdate[]): CacheUpdate => ({
  matches: key => updates.some(({ matches }) => matches(key)),
  update: (reply: unknown, key) =>
    updates
      .filter(({ matches }) => matches(unpaginateKey(key)))
      .reduce((changed, { update }) => update(changed as never, key), reply),
});

/** A change that is shown before the service has accepted it. */
export interface OptimisticUpdate<Data = unknown> extends CacheUpdate {
  /** Updates with the same scope are sent one after the other. If several wait, only the last is sent. */
  scope: string;
  /** Leave it out if the service already has the change. */
  send?: () => Promise<ApiResult<Data>>;
  /** Writes the update to the cached replies. Called once the service has accepted it. */
  commit: () => void;
  /** Fetches the replies again. Called if the service may have the update although sending it has failed. */
  refetch: () => void;
}

interface PendingUpdate extends OptimisticUpdate {
  /** Resolves when the update is no longer pending. Undefined if it was skipped. */
  sent: Promise<ApiResult | undefined>;
}

/** Oldest first. Not in React's state, because an update continues when its screen is closed. */
let pending: PendingUpdate[] = [];

const listeners = new Set<() => void>();
const notify = () => listeners.forEach(listener => listener());

/** Calls back when an update is added or removed. Returns a function that unsubscribes. */
export function onPendingUpdates(callback: () => void) {
  listeners.add(callback);
  return () => void listeners.delete(callback);
}

/** Whether a change with this scope is still on its way to the service. */
export const useIsPending = (scope: string) =>
  useSyncExternalStore(onPendingUpdates, () => pending.some(update => update.scope === scope));

/** For the sign-out: the next user must neither see nor send the updates of this one. */
export function discardPendingUpdates() {
  pending = [];
  notify();
}

const updated = new WeakMap<Updater, WeakMap<object, unknown>>();

/**
 * Applies an update to a reply. The result is memoised: components get the same object at each render, and also
 * after the commit.
 */
export function updateReply<Reply>(reply: Reply, key: ApiCacheKey, update: Updater): Reply {
  if (reply === undefined || reply === null) return reply;
  const getResult = () => {
    try {
      return update(reply as never, key);
    } catch (error) {
      // This also runs while components render, so an unexpected reply must not throw.
      logError(error, `Could not update the cached reply ${key}`);
      return reply;
    }
  };
  if (typeof reply !== 'object') return getResult() as Reply;
  const results = updated.get(update) ?? new WeakMap<object, unknown>();
  updated.set(update, results);
  if (!results.has(reply)) results.set(reply, getResult());
  return results.get(reply) as Reply;
}

/** The reply as the user should see it. */
export const applyPendingUpdates = <Reply>(reply: Reply, key: ApiCacheKey): Reply =>
  pending
    .filter(({ matches }) => matches(unpaginateKey(key)))
    .reduce((shown, { update }) => updateReply(shown, key, update), reply);

interface Outcome<Data> {
  /** If the update was skipped for a later one, the result of the one that was sent instead. */
  result: ApiResult<Data>;
  /** False if a later update follows, or if the user has signed out. Then don't bother the user with an error. */
  isLatest: boolean;
}

/** Shows the update at once and sends it. It is committed if the service accepts it, and otherwise disappears. */
export async function updateOptimistically<Data>(
  update: OptimisticUpdate<Data>,
): Promise<Outcome<Data>> {
  const { scope, send, commit, refetch } = update;
  if (!send) {
    commit();
    return { result: {}, isLatest: true };
  }
  const getLatest = () => pending.findLast(other => other.scope === scope);
  const previous = getLatest()?.sent;
  let isLatest = false;

  const sendInTurn = async () => {
    // Also without a previous update, this lets the caller add the update to `pending` first.
    await previous;
    const isDue = getLatest() === own;
    const result = isDue ? await Promise.resolve().then(send).catch(toFailure) : undefined;
    const isDiscarded = !pending.includes(own);
    pending = pending.filter(other => other !== own);
    isLatest = !isDiscarded && !getLatest();
    if (result && !isDiscarded) {
      if (!result.error) commit();
      else if (!isRefused(result)) refetch();
    }
    notify();
    return result;
  };
  const own: PendingUpdate = { ...update, sent: sendInTurn() };
  pending = [...pending, own];
  notify();

  let result: ApiResult | undefined = await own.sent;
  for (let later = getLatest(); later && !result; later = getLatest()) result = await later.sent;
  return { result: (result ?? toFailure('It was not sent')) as ApiResult<Data>, isLatest };
}
