export {
  deeplinkParser,
  type DeeplinkTarget,
  type Destination,
  usableId,
  transformChatDataIntoDeeplink,
  type ChatData,
} from './deeplinkParser';
export { openUrl, useDeeplinkHandler, useDeeplinkNavigation } from './useDeeplinkNavigation';
