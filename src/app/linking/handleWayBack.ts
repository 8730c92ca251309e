/** Phones tell the modals themselves. */
export const handleWayBack = () => undefined;
