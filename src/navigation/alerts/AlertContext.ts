import { createContext, useContext } from 'react';

import type { Alerts } from './createAlerts';

export const AlertContext = createContext<Alerts | undefined>(undefined);

export function useAlertContext() {
  const context = useContext(AlertContext);
  if (!context) throw new Error('useAlert can only be used within an AlertProvider');
  return context;
}

/** Short messages over whatever is on screen. */
export const useAlert = () => useAlertContext().alerts;
