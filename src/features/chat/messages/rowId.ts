/** What screen readers follow from message to message. */
export const rowId = (id: string) => `chat-row-${id.replace(/\s/g, '')}`;
