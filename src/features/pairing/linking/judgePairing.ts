import type { ApiResult } from '@/core/requests';
import type { PairAnswer } from '@contract/pairing';

export type PairingFailureReason =
  'unknown_pairing_code' | 'pair_with_self' | 'already_twained' | 'unknown';

/** By what the service's refusal contains; the first that fits counts. */
const REASONS: [text: string, reason: PairingFailureReason][] = [
  ['Partner Profile', 'unknown_pairing_code'],
  ['pair with himself', 'pair_with_self'],
  ['already twained', 'already_twained'],
];

interface Judgement {
  /** Only the pairing status can tell what became of an `open` one. */
  verdict: 'linked' | 'refused' | 'open';
  event?: 'pairing_timeout' | 'pairing_incorrect-code';
  reason?: PairingFailureReason;
}

/** An expired session or too many requests say nothing about the code. */
const judgesCode = (status = 0) =>
  status >= 400 && status < 500 && status !== 401 && status !== 429;

export function judgePairing(result: ApiResult<PairAnswer>): Judgement {
  const { data, error, status, message = '' } = result;
  if (data) return { verdict: data.completed ? 'linked' : 'open' };
  if (error?.includes('timeout')) return { verdict: 'open', event: 'pairing_timeout' };

  const reason = REASONS.find(([text]) => message.includes(text))?.[1] ?? 'unknown';
  // Whoever typed the code may be the one who has a partner: perhaps this very one.
  const isRefused = judgesCode(status) && reason !== 'already_twained';
  return { verdict: isRefused ? 'refused' : 'open', event: 'pairing_incorrect-code', reason };
}
