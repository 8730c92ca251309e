/** Phones bring their own player; only the browser's needs an engine (`engine.web.ts`). */
export {};
