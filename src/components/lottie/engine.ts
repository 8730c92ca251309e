/** Phones have the player in the app. */
export const isPlayerStored = () => Promise.resolve(true);
