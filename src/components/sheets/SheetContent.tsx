import type { PropsWithChildren } from 'react';

/** What a sheet scrolls. */
export const SheetContent = ({ children }: PropsWithChildren) => children;
