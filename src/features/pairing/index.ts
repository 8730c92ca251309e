export { OnboardingScreen } from '@/components';
export { useCurrentPairing } from '@/core/profile';
export { HalfColumn, NextHeaderButton } from './code/PartnerPairing';
export { Or } from './code/PartnerCodeField';
export { ModalPairingSwiper, PairingFlow } from './flow/PairingFlow';
export { PairingScreenType } from './flow/pageSequences';
export { InvalidCodeModal, usePairingInit } from './linking/usePairOrShowError';
export { useOnShare } from './linking/useOnShare';
export { usePairingStatus } from './linking/usePairingStatus';
export { usePairWith } from './linking/usePairWith';
export { useTwainedEvents, useUnpair } from './linking/useTwainedEvents';
export {
  CompletedBackground,
  PairingIntroBackground,
  PartnerInviteBackground,
} from './pages/PairingIntro';
