/** How long the name may be under which the partner sees the user. */
export const NameLength = { Shortest: 2, Longest: 25 } as const;
