/** Invisible, and no line ends after it. */
const MARK = '\u2060';

/** The chat service takes a text that begins with "/" for a command, and doesn't store it as a message. */
export const escapeCommand = (text: string) => text.replace(/^\//, `${MARK}/`);

/** The text as its author has typed it. */
export const unescapeCommand = (text = '') => text.replace(MARK, '');
