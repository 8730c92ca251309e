import type { ChatErrand } from '../chatClient';

/** A request to another service that a change here requires. */
export type Errand = { chat: ChatErrand } | { removeAccount: string };

/**
 * Stored with the change that orders it, so that neither is ever there without the other. It is done
 * before the caller gets the answer; when the other service is down, as soon as it is back.
 */
export function orderErrand({ errands }: { errands: Record<string, Errand> }, errand: Errand) {
  const last = Object.keys(errands).at(-1) ?? 0;
  errands[Number(last) + 1] = errand;
}
