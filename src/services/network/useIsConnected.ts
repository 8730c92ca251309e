import { isConnected } from './isConnected';
import { useNetInfo } from './netInfo';

/** False while nothing is known yet, too. The hook's own first answer is always "unknown". */
export const useIsConnected = () => useNetInfo().isConnected ?? isConnected();
