export { deeplinkParser } from './deeplinkParser';
export type { DeeplinkTarget, Destination } from './deeplinkTarget';
export { openUrl } from './openUrl';
export { transformChatDataIntoDeeplink, type ChatData } from './transformChatDataIntoDeeplink';
export { usableId } from './usableId';
export { useDeeplinkHandler } from './useDeeplinkHandler';
export { useDeeplinkNavigation } from './useDeeplinkNavigation';
