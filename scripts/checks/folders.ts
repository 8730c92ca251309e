/** All code whose imports follow rules. */
export const IMPORTING = ['src', 'contract', 'server', 'e2e', 'scripts', 'jest', 'index.ts'];
