export { ModalPairingSwiper, PairingFlow } from './flow/PairingFlow';
export { usePairingStatus } from './linking/usePairingStatus';
export { useUnpair } from './linking/useTwainedEvents';
