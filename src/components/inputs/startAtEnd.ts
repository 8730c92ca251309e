/** Phones place the cursor after the text that a field starts with. */
export const startAtEnd = (_field: unknown) => undefined;
