/** Files that wait to be sent. Browsers have none: they store the content itself. */

/** Moves a file to where the system doesn't delete it, and returns its new address. */
export const keepFile = (uri: string) => uri;

/** The current address of a kept file. An update of the app changes it. */
export const findFile = (uri: string) => uri;

/** Deletes the other kept files. */
export const keepOnlyFiles = (_uris: string[]) => undefined;
