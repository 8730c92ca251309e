import { reloadAppAsync } from 'expo';

/** Reloads the app's scripts. The app then starts on its first screen. */
export const restart = (reason: string): Promise<void> => reloadAppAsync(reason);
