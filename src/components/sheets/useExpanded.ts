import { useCallback, useEffect, useState } from 'react';

/** Lets the press that opens or closes the sheet be seen first. */
const DELAY = 40;

/** Follows what the caller wants, but can be closed without it. */
export function useExpanded(expanded: boolean) {
  const [open, setOpen] = useState(false);
  const close = useCallback(() => setOpen(false), []);
  const closeLater = useCallback(() => void setTimeout(close, DELAY), [close]);

  useEffect(() => void setTimeout(() => setOpen(expanded), DELAY), [expanded]);

  return { open, close, closeLater };
}
