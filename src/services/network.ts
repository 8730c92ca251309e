import { addEventListener, configure, useNetInfo } from '@react-native-community/netinfo';

// Only the connection itself matters. By default some platforms also poll a public address
// to check whether it can be reached.
configure({ reachabilityShouldRun: () => false });

let connected = false;

// Subscribe at once, so that the state is known when it is first needed.
addEventListener(state => {
  connected = state.isConnected === true;
});

/** The state of this moment, for code outside of components. */
export const isConnected = () => connected;

/** False while the state is unknown. The hook always returns "unknown" at first, so use the stored state. */
export const useIsConnected = () => useNetInfo().isConnected ?? isConnected();

/**
 * Calls back whenever the connection changes and the device is online, for example after a switch from mobile
 * data to Wi-Fi. Returns a function that unsubscribes.
 */
export function onReconnect(callback: () => void): () => void {
  // The first report is only the current state, and some reports are duplicates.
  let known: string | undefined;
  return addEventListener(({ type, isConnected }) => {
    const reported = `${type} ${isConnected}`;
    const isChange = known !== undefined && known !== reported;
    known = reported;
    if (isChange && isConnected) callback();
  });
}
