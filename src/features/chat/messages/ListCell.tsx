/** Phones measure the cells of a list for next to nothing. */
export const ListCell = undefined;
