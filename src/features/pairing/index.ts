export { useCurrentPairing } from '@/core/profile';
export { OnboardingScreen } from '@/components';
export { partnerInviteLink, sharingLink } from '@/core/sharing';
export { HalfColumn } from './code/HalfColumn';
export { InvalidCodeModal } from './linking/usePairOrTell';
export { NextHeaderButton } from './code/NextHeaderButton';
export { Or } from './code/PartnerCodeField';
export { ModalPairingSwiper, PairingFlow } from './flow/PairingFlow';
export type { ConversationPages } from './flow/flowProps';
export { useOnShare } from './linking/useOnShare';
export { usePairingInit } from './linking/usePairingInit';
export { usePairingStatus } from './linking/usePairingStatus';
export { usePairWith, type PairResult } from './linking/usePairWith';
export { useTwainedEvents } from './linking/useTwainedEvents';
export { useUnpair } from './linking/useUnpair';
export {
  CompletedBackground,
  PairingIntroBackground,
  PartnerInviteBackground,
} from './pages/backgrounds';
export { PairingScreenType } from './flow/pageSequences';
