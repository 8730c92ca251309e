export { onReconnect } from './onReconnect';
export { useIsConnected } from './useIsConnected';
