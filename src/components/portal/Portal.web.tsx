import { type PropsWithChildren, useContext } from 'react';
import { createPortal } from 'react-dom';

import { PortalTarget } from './portalTarget.web';

export function Portal({ children }: PropsWithChildren) {
  const layer = useContext(PortalTarget);
  if (layer === undefined) return children;
  return layer && createPortal(children, layer);
}
