export const UnpairReason = {
  partnerInactive: 'partner_inactive',
  technical: 'technical',
  noMoreTwained: 'no_more_twained',
  relationshipEnd: 'relationship_end',
  wrongPerson: 'wrong_person',
  unknown: 'unknown',
} as const;
export type UnpairReason = (typeof UnpairReason)[keyof typeof UnpairReason];

export interface InitPairingRequest {
  name: string;
}

export interface PairingStatus {
  pairingCompleted: boolean;
  /** The user's own code. */
  code: string;
}

export interface PairRequest {
  pairingCode: string;
  /** Present when the code came with an accepted invite link. */
  mode?: 'link';
}
export interface PairReply {
  partnerName: string;
  partnerUserId: string;
  /** False if the request was accepted but did not link the two users. */
  completed: boolean;
}

export interface UnpairRequest {
  reason: UnpairReason;
}
