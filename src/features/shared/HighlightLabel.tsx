import { Fragment, memo } from 'react';

import { Label, type LabelProps } from '@/components';
import { logNonFatal } from '@/core/logging';
import { useTranslation, type TextKey, type TextOptions } from '@/core/texts';
import { parseInline } from '@/core/theme';
import { extractContainerStyle } from '@/lib/utils';

/** Splits a text at every separator. A text that can't be split is logged and returned whole. */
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
  /** The part that is drawn differently, as it is or translated. */
  highlight?: string;
  highlightTr?: TextKey;
  highlightTrOptions?: TextOptions;
  /** How it is drawn. */
  highlightProps?: LabelProps;
  /** Stands in the text where the highlighted part belongs. */
  replace?: string;
}

/** A text of which one part, where it first occurs, is drawn differently. */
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
