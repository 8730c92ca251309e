import { LogoHalf } from './LogoHalf';
import type { LogoHalfProps } from './LogoHalf';

/** The larger right part of the mark; as a background it reads as half a heart or a hill. */
export const RightShape = (props: LogoHalfProps) => <LogoHalf side="right" {...props} />;
