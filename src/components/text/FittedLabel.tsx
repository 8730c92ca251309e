import { Label, type LabelProps } from './Label';

/** Shrinks the text to fit on one line (or on `numberOfLines`), as long as it stays readable. */
export const FittedLabel = (props: LabelProps) => (
  <Label numberOfLines={1} adjustsFontSizeToFit minimumFontScale={0.7} {...props} />
);
