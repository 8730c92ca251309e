/** Phones need nothing for a link in a text to be reached and opened. */
export const keyboardLink = {};
