import { memo, useEffect, type ReactNode } from 'react';
import Animated, {
  useAnimatedProps,
  useReducedMotion,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';

import { Column, ImageIcon, Label, Row } from '@/components';
import { useCurrentPairing } from '@/core/profile';
import { Colors, withAlpha } from '@/core/theme';
import { PairingIcon, PartnerIcon, UserAvatar } from '@/features/shared';

import { satisfactionToIcon } from './looks';

const AnimatedPath = Animated.createAnimatedComponent(Path);

const SIZE = 100;
const BAR = 10;
const RADIUS = (SIZE - BAR) / 2;
const SWEEP = 270;
const LENGTH = (2 * Math.PI * RADIUS * SWEEP) / 360;

/** Degrees run clockwise from the top. */
const pointAt = (degrees: number) => {
  const angle = ((degrees - 90) * Math.PI) / 180;
  return `${SIZE / 2 + RADIUS * Math.cos(angle)} ${SIZE / 2 + RADIUS * Math.sin(angle)}`;
};
/** Three quarters of a circle, open at the bottom. */
const ARC = `M${pointAt(226)} A${RADIUS} ${RADIUS} 0 1 1 ${pointAt(226 + SWEEP)}`;

interface ChartProps {
  /** From 0 to 5. */
  value: number;
  color: string;
}

/** A gauge that fills, and gets its full colour, as the value grows. */
export const HappinessChart = memo(
  function HappinessChart({ value, color }: ChartProps) {
    const isCalm = useReducedMotion();
    const share = useSharedValue(isCalm ? value / 5 : 0);
    useEffect(() => {
      share.set(isCalm ? value / 5 : withTiming(value / 5, { duration: 1000 }));
    }, [share, value, isCalm]);

    const fill = useAnimatedProps(() => ({
      strokeDashoffset: LENGTH * (1 - share.get()),
      // Empty, its round ends would show as a dot.
      strokeOpacity: share.get() > 0 ? 0.2 + 0.8 * share.get() : 0,
    }));
    const line = { d: ARC, fill: 'none', strokeWidth: BAR, strokeLinecap: 'round' } as const;
    return (
      <Svg aria-hidden width={SIZE} height={SIZE}>
        <Path {...line} stroke={withAlpha(color, 0.12)} />
        <AnimatedPath
          {...line}
          stroke={color}
          strokeDasharray={[LENGTH, LENGTH * 2]}
          animatedProps={fill}
        />
      </Svg>
    );
  },
  (before, after) => before.value === after.value,
);

export const SatisfactionIcon = ({
  satisfaction,
  color,
}: {
  satisfaction?: number;
  color: string;
}) => (
  <Column inline="w:64 h:64 br:32 bg:@backgroundColor @center">
    <ImageIcon icon={satisfactionToIcon(satisfaction)} size={60} color={color} />
  </Column>
);

interface GaugeProps extends ChartProps {
  /** Inside the gauge. */
  centre: ReactNode;
  /** Under it. */
  children: ReactNode;
}

const Gauge = ({ centre, children, ...chart }: GaugeProps) => (
  <Column inline="ai:center w:120">
    <Column inline="w:100 h:100 @center">
      <Column inline="@fill">
        <HappinessChart {...chart} />
      </Column>
      {centre}
    </Column>
    {children}
  </Column>
);

const Person = ({ isUser, name }: { isUser: boolean; name: string }) => (
  <Row inline="mt:8">
    <UserAvatar isUser={isUser} size={24} />
    <Label caption1Bold numberOfLines={1} inline="ml:6">
      {name}
    </Label>
  </Row>
);

interface Props {
  userHappiness: number;
  userSatisfaction: number;
  partnerHappiness?: number;
  partnerSatisfaction?: number;
}

function PartnerGauge({ partnerHappiness, partnerSatisfaction }: Partial<Props>) {
  const { isTwained, partnerName } = useCurrentPairing();
  const hasAnswered = partnerHappiness !== undefined;

  if (!isTwained) {
    return (
      <Gauge value={0} color={Colors.vibrant} centre={<PairingIcon size={64} />}>
        <Label
          calloutSmall
          color={Colors.highlight}
          tr="weekly-quiz.results_overall_add-partner"
          inline="mt:12"
        />
      </Gauge>
    );
  }
  const centre =
    hasAnswered && partnerSatisfaction ? (
      <SatisfactionIcon satisfaction={partnerSatisfaction} color={Colors.highlight} />
    ) : (
      <PartnerIcon partner waiting size={64} />
    );
  return (
    <Gauge
      // The gauge takes a new colour only when it is made anew.
      key={String(hasAnswered)}
      value={partnerHappiness ?? 0}
      color={hasAnswered ? Colors.highlight : Colors.vibrant}
      centre={centre}
    >
      {hasAnswered ? (
        <Person isUser={false} name={partnerName} />
      ) : (
        <Column inline="ai:center mt:8">
          <Label caption1Bold numberOfLines={1}>
            {partnerName}
          </Label>
          <Label caption1Italic center tr="weekly-quiz.results_overall_waiting-for-answers" />
        </Column>
      )}
    </Gauge>
  );
}

/** Both partners' results of a quiz side by side. */
export const UserCharts = memo(function UserCharts({
  userHappiness,
  userSatisfaction,
  ...partner
}: Props) {
  const { name } = useCurrentPairing();
  return (
    <Row inline="jc:space-between ai:flex-start mh:24 mv:36">
      <Gauge
        value={userHappiness}
        color={Colors.primaryColor}
        centre={<SatisfactionIcon satisfaction={userSatisfaction} color={Colors.primaryColor} />}
      >
        <Person isUser name={name} />
      </Gauge>
      <PartnerGauge {...partner} />
    </Row>
  );
});
