import type { ChatErrand } from '../chatClient';

/** What another service is to do because of a change here. */
export type Errand = { chat: ChatErrand } | { removeAccount: string };

/**
 * Stored with the change that orders it, so that neither is ever there without the other. It is done
 * before the caller gets the answer; when the other service is down, as soon as it is back.
 */
export function orderErrand({ errands }: { errands: Record<string, Errand> }, errand: Errand) {
  const last = Object.keys(errands).at(-1) ?? 0;
  errands[Number(last) + 1] = errand;
}
