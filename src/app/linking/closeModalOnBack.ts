/** Phones tell the modals themselves. */
export const closeModalOnBack = () => undefined;
