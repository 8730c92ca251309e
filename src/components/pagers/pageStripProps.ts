import type { ReactNode } from 'react';

export interface PageStripProps {
  index: number;
  width: number;
  height: number;
  /** They stand at their place along the strip, each as wide as the window. */
  children: ReactNode;
}
