import type { ReactNode } from 'react';

import { Column, ImageIcon, Label, LeftShape, Row, Separator, type IconName } from '@/components';
import { useCurrentPairing } from '@/core/profile';
import type { TextKey } from '@/core/texts';
import { Colors, type Palette } from '@/core/theme';

import { UserAvatar } from '../avatars/UserAvatar';

interface TopicProps {
  icon: IconName;
  tr: TextKey;
  children: ReactNode;
}

const Topic = ({ icon, tr, children }: TopicProps) => (
  <Row inline="ai:flex-start p:20">
    <ImageIcon icon={icon} size={32} />
    <Column inline="f:1 ml:20">
      <Label title2 accessibilityRole="header" tr={tr} />
      {children}
    </Column>
  </Row>
);

interface Props {
  /** The text that says that the partner is waiting. */
  waitingTr: TextKey;
  hasPartnerAnswer: boolean;
  goalTr: TextKey;
  goal: string;
  researchTr?: TextKey;
  research?: string;
  stepsTr: TextKey;
  steps?: string[];
  /** Colour of the mark before each step. */
  color: Palette;
}

/** Explains a quiz or game to users who haven't answered it yet. */
export function Introduction(props: Props) {
  const { waitingTr, hasPartnerAnswer, goalTr, goal, researchTr, research, stepsTr, steps } = props;
  const { isTwained, partnerName } = useCurrentPairing();
  return (
    <>
      {isTwained && hasPartnerAnswer ? (
        <>
          <Row inline="p:20">
            <UserAvatar size={40} />
            <Label
              callout
              tr={waitingTr}
              trOptions={{ partner_name: partnerName }}
              inline="f:1 ml:16"
            />
          </Row>
          <Separator />
        </>
      ) : null}
      <Topic icon="goalIcon" tr={goalTr}>
        <Label body inline="mt:8">
          {goal}
        </Label>
      </Topic>
      <Separator />
      {researchTr && research ? (
        <>
          <Topic icon="bulbIcon" tr={researchTr}>
            <Label body inline="mt:8">
              {research}
            </Label>
          </Topic>
          <Separator />
        </>
      ) : null}
      <Topic icon="infoIcon" tr={stepsTr}>
        {steps?.map(step => (
          <Row key={step} inline="ai:flex-start mt:20">
            <LeftShape width={16} height={26} color={Colors[props.color]} />
            <Label body inline="f:1 ml:12">
              {step}
            </Label>
          </Row>
        ))}
      </Topic>
    </>
  );
}
