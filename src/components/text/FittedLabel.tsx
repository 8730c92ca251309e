import { Label, type LabelProps } from './Label';

/** Shrinks to fit on its one line, or on as many as it is given, while it can still be read. */
export const FittedLabel = (props: LabelProps) => (
  <Label numberOfLines={1} adjustsFontSizeToFit minimumFontScale={0.7} {...props} />
);
