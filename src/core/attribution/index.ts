export {
  getAdId,
  getAdvertisingId,
  deleteAdjustUser,
  getAttribution,
  setPushToken,
} from './session';
export { AdjustEvents, logEvent, trackAdjustEvent, trackPairingComplete } from './events';
export { addAttributionListener } from './listeners';
export { extractPairingCode, setPairingCodeFromLink } from './pairingCode';
export { useAdjustGlobal } from './useAdjustGlobal';
export { useDeferredData, useDeferredDeepLinkHandler } from './useDeferredData';
