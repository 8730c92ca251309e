import { isValidElement, type ReactNode } from 'react';

export interface PageStripProps {
  index: number;
  width: number;
  height: number;
  /** They stand at their place along the strip, each as wide as the window. */
  children: ReactNode;
}

/** What every page of a `Swiper` is given. */
export interface PageProps {
  isVisible: boolean;
  isFirst: boolean;
  isLast: boolean;
  next: () => void;
  previous: () => void;
}

interface Named {
  displayName?: string;
  type?: Named;
}

/** The name under which a page is reported: that of the component inside a memoised one, else its own. */
export function pageName(page: ReactNode): string | undefined {
  if (!isValidElement(page)) return undefined;
  const component = page.type as Named;
  return component.type?.displayName ?? component.displayName;
}
