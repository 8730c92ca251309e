export { isConnected, onReconnect, useIsConnected } from './connection';
