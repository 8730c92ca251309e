export { changeZendeskLocale, init } from './helpCentre';
export { useZendesk } from './useZendesk';
