import { addEventListener } from './netInfo';

/**
 * Calls back at every change after which the device is connected, as from mobile data to wireless.
 * Returns what ends the subscription.
 */
export function onReconnect(callback: () => void): () => void {
  // The first report only tells how things stand, and some are given twice.
  let known: string | undefined;
  return addEventListener(({ type, isConnected }) => {
    const reported = `${type} ${isConnected}`;
    const isChange = known !== undefined && known !== reported;
    known = reported;
    if (isChange && isConnected) callback();
  });
}
