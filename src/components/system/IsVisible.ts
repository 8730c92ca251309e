import { createContext } from 'react';

/** False inside a pager's other pages, and inside a header that hasn't appeared yet. */
export const IsVisible = createContext(true);
