export { deeplinkParser } from './deeplinkParser';
export { type DeeplinkTarget, type Destination, usableId } from './deeplinkTarget';
export { openUrl } from './openUrl';
export { transformChatDataIntoDeeplink, type ChatData } from './transformChatDataIntoDeeplink';
export { useDeeplinkHandler } from './useDeeplinkHandler';
export { useDeeplinkNavigation } from './useDeeplinkNavigation';
