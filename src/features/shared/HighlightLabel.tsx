import { Fragment, memo } from 'react';

import { Label, type LabelProps } from '@/components';
import { logNonFatal } from '@/core/logging';
import { useTranslation, type TextKey, type TextOptions } from '@/core/texts';
import { parseInline } from '@/core/theme';
import { extractContainerStyle } from '@/lib/utils';

/** Splits a text at each separator. If that fails, logs it and returns the whole text. */
function toTokens(text: string, separator: string): string[] {
  if (!separator) return [text];
  try {
    return text.split(separator);
  } catch (error) {
    logNonFatal(`Could not tokenise ${text} / ${separator} / ${(error as Error).message}`);
    return [text];
  }
}

interface HighlightLabelProps extends Omit<LabelProps, 'children'> {
  children?: string;
  /** The highlighted part, given as a text or as a key. */
  highlight?: string;
  highlightTr?: TextKey;
  highlightTrOptions?: TextOptions;
  /** The style of the highlighted part. */
  highlightProps?: LabelProps;
  /** A placeholder in the text that is replaced by the highlighted part. */
  replace?: string;
}

/** A text in which the first occurrence of a part has a different style. */
export const HighlightLabel = memo(function HighlightLabel({
  children,
  tr,
  trOptions,
  highlight = '',
  highlightTr,
  highlightTrOptions,
  highlightProps,
  replace,
  inline,
  style,
  ...label
}: HighlightLabelProps) {
  const t = useTranslation();
  const text = children ?? (tr ? t(tr, trOptions) : '');
  const marked = highlightTr ? t(highlightTr, highlightTrOptions) : highlight;
  const [first = '', ...others] = toTokens(text, replace ?? marked);
  const [, textStyle] = extractContainerStyle(parseInline(inline, style));

  return (
    <Label {...label} inline={inline} style={style}>
      {[
        first,
        ...others.map((piece, index) => (
          <Fragment key={index}>
            {index === 0 ? (
              <Label {...label} accessibilityRole={undefined} style={textStyle} {...highlightProps}>
                {marked}
              </Label>
            ) : (
              marked
            )}
            {piece}
          </Fragment>
        )),
      ]}
    </Label>
  );
});
