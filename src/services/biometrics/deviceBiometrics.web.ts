export { localBiometrics as deviceBiometrics } from './localBiometrics';
