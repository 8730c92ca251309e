import { useNetInfo } from './netInfo';

/** False while nothing is known yet, too. */
export const useIsConnected = () => useNetInfo().isConnected === true;
