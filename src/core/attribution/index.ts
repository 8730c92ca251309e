export {
  getAdId,
  getAdvertisingId,
  deleteAdjustUser,
  getAttribution,
  setPushToken,
  AdjustEvents,
  logEvent,
  trackAdjustEvent,
  trackPairingComplete,
} from './events';
export {
  addAttributionListener,
  extractPairingCode,
  setPairingCodeFromLink,
  useAdjustGlobal,
  useDeferredData,
  useDeferredDeepLinkHandler,
} from './deferredLinks';
