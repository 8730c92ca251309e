/** What the app watches from its start, signed in or not. The hooks run in this order. */
export function useGlobalNavigationEvents() {}
