/** On phones the modals handle this themselves. */
export const handleWayBack = () => undefined;
