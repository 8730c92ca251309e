export { isConnected } from './isConnected';
export { onReconnect } from './onReconnect';
export { useIsConnected } from './useIsConnected';
