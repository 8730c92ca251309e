import { addEventListener } from './netInfo';

let connected = false;

// From the start, so that the answer is known when somebody asks.
addEventListener(state => {
  connected = state.isConnected === true;
});

/** The state of this moment, for code outside of components. */
export const isConnected = () => connected;
