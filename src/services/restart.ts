/** Not a reload: that would come back to the screen that may be what is broken. */
export const restart = async (_reason: string): Promise<void> => window.location.replace('/');
