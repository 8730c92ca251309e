import type enUS from './en-US.json';
import type firstEnUS from './first/en-US.json';

/** The texts of the first pages, and all others if they are loaded. */
export type Texts = readonly [typeof firstEnUS, typeof enUS?];
