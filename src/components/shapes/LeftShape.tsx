import { LogoHalf } from './LogoHalf';
import type { LogoHalfProps } from './LogoHalf';

/** The smaller left part of the mark. */
export const LeftShape = (props: LogoHalfProps) => <LogoHalf side="left" {...props} />;
