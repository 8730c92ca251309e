export { OnboardingScreen } from '@/components';
export { useCurrentPairing } from '@/core/profile';
export { HalfColumn, NextHeaderButton } from './code/PartnerPairing';
export { Or } from './code/PartnerCodeField';
export { ModalPairingSwiper, PairingFlow } from './flow/PairingFlow';
export { PairingScreenType } from './flow/pageSequences';
export { InvalidCodeModal } from './linking/InvalidCodeModal';
export { useOnShare } from './linking/useOnShare';
export { usePairingInit } from './linking/usePairingInit';
export { usePairingStatus } from './linking/usePairingStatus';
export { usePairWith } from './linking/usePairWith';
export { useTwainedEvents } from './linking/useTwainedEvents';
export { useUnpair } from './linking/useUnpair';
export {
  CompletedBackground,
  PairingIntroBackground,
  PartnerInviteBackground,
} from './pages/PairingIntro';
