import { createContext } from 'react';

interface Target {
  name: string;
  /** Hides what lies below from screen readers until the returned function is called. */
  addModal: () => () => void;
}

/** The nearest host above, into which a portal draws. */
export const PortalTarget = createContext<Target | undefined>(undefined);
