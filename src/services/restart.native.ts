import { reloadAppAsync } from 'expo';

/** Starts the app's scripts anew, on its first screen. */
export const restart = (reason: string): Promise<void> => reloadAppAsync(reason);
