import { addEventListener, configure, useNetInfo } from '@react-native-community/netinfo';

// Whether the device has a connection is all that is asked; without this, some platforms would keep
// calling a public address to see whether it answers.
configure({ reachabilityShouldRun: () => false });

let connected = false;

// From the start, so that the answer is known when it is asked for.
addEventListener(state => {
  connected = state.isConnected === true;
});

/** The state of this moment, for code outside of components. */
export const isConnected = () => connected;

/** False while nothing is known yet, too. The hook's own first answer is always "unknown". */
export const useIsConnected = () => useNetInfo().isConnected ?? isConnected();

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
