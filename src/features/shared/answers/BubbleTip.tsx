import { Path, Svg, type SvgProps } from '@/components/svg';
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
