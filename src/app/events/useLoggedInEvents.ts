/** What the app watches while somebody is signed in. The hooks run in this order. */
export function useLoggedInEvents() {}
