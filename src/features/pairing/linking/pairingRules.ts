import type { ApiResult } from '@/core/requests';
import type { PairReply } from '@contract/pairing';

/** Three letters or digits, a dash, three letters or digits. */
export const CODE_LENGTH = 7;
export const CODE_MASK = '[___]{-}[___]';

const normalised = (code = '') => code.trim().toUpperCase();

/** The service takes codes in small letters too. */
export const isSameCode = (one?: string, other?: string) =>
  normalised(one) !== '' && normalised(one) === normalised(other);

type PairingFailureReason =
  'unknown_pairing_code' | 'pair_with_self' | 'already_twained' | 'unknown';

/** The reason by a part of the service's error message. The first match wins. */
const REASONS: [text: string, reason: PairingFailureReason][] = [
  ['Partner Profile', 'unknown_pairing_code'],
  ['pair with himself', 'pair_with_self'],
  ['already twained', 'already_twained'],
];

interface Judgement {
  /** For `open` the result isn't known: the pairing status has to be fetched. */
  verdict: 'linked' | 'refused' | 'open';
  event?: 'pairing_timeout' | 'pairing_incorrect-code';
  reason?: PairingFailureReason;
}

/** Whether the error is about the code, and not about an expired session or too many requests. */
const judgesCode = (status = 0) =>
  status >= 400 && status < 500 && status !== 401 && status !== 429;

export function judgePairing(result: ApiResult<PairReply>): Judgement {
  const { data, error, status, message = '' } = result;
  if (data) return { verdict: data.completed ? 'linked' : 'open' };
  if (error?.includes('timeout')) return { verdict: 'open', event: 'pairing_timeout' };

  const reason = REASONS.find(([text]) => message.includes(text))?.[1] ?? 'unknown';
  // The service doesn't say which of the two is already linked. If it is the
  // user, the partner may be this one.
  const isRefused = judgesCode(status) && reason !== 'already_twained';
  return { verdict: isRefused ? 'refused' : 'open', event: 'pairing_incorrect-code', reason };
}
