export { getAdId, getAdvertisingId } from './deviceIds';
export { AdjustEvents, logEvent, trackAdjustEvent, trackPairingComplete } from './events';
export { addAttributionListener } from './listeners';
export { extractPairingCode, setPairingCodeFromLink } from './pairingCode';
export { deleteAdjustUser, getAttribution, setPushToken } from './session';
export { useAdjustGlobal } from './useAdjustGlobal';
export { useDeferredData } from './useDeferredData';
export { useDeferredDeepLinkHandler } from './useDeferredDeepLinkHandler';
