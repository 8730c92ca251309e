import { useCallback, useRef, useState } from 'react';

import { logError } from '@/core/logging';

/**
 * Runs one task at a time and tells by its name which it is. What is asked for meanwhile is dropped,
 * so that impatient presses send nothing twice.
 */
export function useTask<Name extends string>() {
  const isBusy = useRef(false);
  const [running, setRunning] = useState<Name>();

  const run = useCallback(async (name: Name, task: () => Promise<unknown>) => {
    if (isBusy.current) return;
    isBusy.current = true;
    setRunning(name);
    try {
      await task();
    } catch (error) {
      logError(error, `Could not finish ${name}`);
    } finally {
      isBusy.current = false;
      setRunning(undefined);
    }
  }, []);

  return { running, run };
}
