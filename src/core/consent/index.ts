export { useShowIOSConsent } from './useShowIOSConsent';
