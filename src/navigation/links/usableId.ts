/** Ids become part of an address, where these two would lead to another one. */
export const usableId = (id: string | undefined) => (id === '.' || id === '..' ? undefined : id);
