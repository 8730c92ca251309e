import { apiDelete, get, post } from '@/core/requests';
import type {
  InitPairingRequest,
  PairAnswer,
  PairingStatus,
  PairRequest,
  UnpairReason,
  UnpairRequest,
} from '@contract/pairing';

export const PairingApi = {
  init: (name: string) => post('/pairing/init', { name } satisfies InitPairingRequest),

  code: () => get('/pairing/code'),

  status: () => get<PairingStatus>('/pairing/status'),

  pair: (pairingCode: string, mode?: PairRequest['mode']) =>
    post<PairAnswer>('/pairing', { pairingCode, mode } satisfies PairRequest),

  unpair: (reason: UnpairReason) =>
    apiDelete('/pairing', { data: { reason } satisfies UnpairRequest }),
};
