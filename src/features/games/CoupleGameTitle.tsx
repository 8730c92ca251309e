import { useMemo } from 'react';

import { Column, FittedLabel, Row } from '@/components';

import { processTitle } from './processTitle';

interface Props {
  title: string;
  /** Fewer and longer chips. */
  long?: boolean;
  large?: boolean;
}

/** A game's title on white chips, one below the other. */
export function CoupleGameTitle({ title, long, large }: Props) {
  const chips = useMemo(() => processTitle(title, long), [title, long]);
  return (
    <Column accessible accessibilityRole="header" accessibilityLabel={title} inline="ai:flex-start">
      {chips.map((chip, index) => (
        <Row key={index} inline="mxw:100% fw:wrap">
          <Column inline="mxw:100% bg:@light br:4 ph:6 pb:2 mb:2">
            {/* Chips don't grow with the other texts, as a larger one wouldn't fit beside the picture. */}
            <FittedLabel
              numberOfLines={1}
              allowFontScaling={false}
              title2Bold={!large}
              largeTitle={large}
              bold
            >
              {chip}
            </FittedLabel>
          </Column>
        </Row>
      ))}
    </Column>
  );
}
