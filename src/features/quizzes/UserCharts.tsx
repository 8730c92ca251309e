import { memo, type ReactNode } from 'react';

import { Column, Label, Row } from '@/components';
import { useCurrentPairing } from '@/core/profile';
import { Colors } from '@/core/theme';
import { PairingIcon, PartnerIcon, UserAvatar } from '@/features/shared';

import { AnswerFace } from './AnswerFace';
import { HappinessChart, type ChartProps } from './HappinessChart';

interface SatisfactionProps {
  satisfaction?: number;
  color: string;
  /** The name of the person, for screen readers. */
  name: string;
}

const SatisfactionIcon = ({ satisfaction, ...face }: SatisfactionProps) => (
  <Column inline="w:64 h:64 br:32 bg:@backgroundColor @center">
    <AnswerFace answer={satisfaction} size={60} {...face} />
  </Column>
);

interface GaugeProps extends ChartProps {
  /** Inside the gauge. */
  centre: ReactNode;
  /** Shown below the gauge. */
  children: ReactNode;
}

const Gauge = ({ centre, children, ...chart }: GaugeProps) => (
  <Column inline="ai:center mnw:100 mxw:47%">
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
  <Row inline="mt:8 mxw:100%">
    <UserAvatar isUser={isUser} size={24} />
    <Label caption1Bold numberOfLines={1} inline="ml:6 fs:1">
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
      <SatisfactionIcon
        satisfaction={partnerSatisfaction}
        color={Colors.highlight}
        name={partnerName}
      />
    ) : (
      <PartnerIcon partner waiting size={64} />
    );
  return (
    <Gauge
      // The chart rerenders only when its value changes, so a new colour needs a new key.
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
        centre={
          <SatisfactionIcon
            satisfaction={userSatisfaction}
            color={Colors.primaryColor}
            name={name}
          />
        }
      >
        <Person isUser name={name} />
      </Gauge>
      <PartnerGauge {...partner} />
    </Row>
  );
});
