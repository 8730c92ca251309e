import { createContext } from 'react';

/** The layer of the nearest host above, into which a portal draws: null until the host has drawn it. */
export const PortalTarget = createContext<HTMLElement | null | undefined>(undefined);
