/** The chat that belongs to no conversation carries its own sign in its id. */
export const isCoupleChat = (channelId: string | undefined): boolean =>
  Boolean(channelId?.startsWith('twncht'));
