/** Opens the first screen, since a reload would return to the one that may be broken. */
export const restart = async (_reason: string): Promise<void> => window.location.replace('/');
