import { memo } from 'react';
import Svg, { Path, type SvgProps } from 'react-native-svg';

import { Column, Label } from '@/components';
import { Colors } from '@/core/theme';

interface BubbleTipProps extends SvgProps {
  fill: string;
  mirror?: boolean;
}

/** The tail of a speech bubble, beside its square corner. */
export const BubbleTip = ({ fill, mirror, ...svg }: BubbleTipProps) => (
  <Svg aria-hidden width={10} height={10} viewBox="0 0 10 10" {...svg}>
    <Path
      d="M0 0H4.6A1.04 1.04 0 0 1 5 2A7.95 7.95 0 0 0 0 9.4Z"
      fill={fill}
      transform={mirror ? 'scale(-1 1) translate(-10 0)' : undefined}
    />
  </Svg>
);

export const PartnerBubbleTip = () => <BubbleTip mirror fill={Colors.highlight} />;

export const UserBubbleTip = () => <BubbleTip fill={Colors.primaryColorLight} />;

/** Overlaps the lower edge of its parent. */
export const EditedTag = memo(function EditedTag({ visible }: { visible?: boolean }) {
  if (!visible) return null;
  return (
    <Column inline="pos:absolute b:-12 r:8 z:1 bg:@primaryColorLighter bw:2 bc:@light br:4 ph:4">
      <Label caption2Italic colorLight tr="daily-question.edited_tag" />
    </Column>
  );
});
