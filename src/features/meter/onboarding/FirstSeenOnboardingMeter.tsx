import { memo, useEffect, useState } from 'react';

import { Column, Label, Tooltip } from '@/components';
import { useKnownMeter, useMeterUpdates } from '@/content/meter';
import { useCurrentPairing } from '@/core/profile';
import type { TextKey } from '@/core/texts';

import { ConnectionMeterIcon } from '../ConnectionMeterIcon';
import { MeterAlert } from '../MeterMarks';
import { UserMeter } from '../UserMeter';
import {
  FirstSeenOnboardingUserMeter,
  OnboardingMeterAnimationState as State,
} from './FirstSeenOnboardingUserMeter';

const steps: { state: State; text: TextKey }[] = [
  { state: State.Increment, text: 'connection-meter.first_onboarding-step1' },
  { state: State.Hundred, text: 'connection-meter.first_onboarding-step2' },
  { state: State.Twenty, text: 'connection-meter.first_onboarding-step3' },
  { state: State.Default, text: 'connection-meter.first_onboarding-step4' },
];

const FIRST_MS = 700;
const NEXT_MS = 100;

/** A copy of the Today tab's button that opens the meter, to show users where to find it. */
function MeterButtonPicture() {
  const { userConnectionMeter, partnerConnectionMeter } = useKnownMeter();
  return (
    <Column inline="as:center mb:10 w:40 h:40 br:20 @center bg:@backgroundColor @btnShadow">
      <ConnectionMeterIcon
        showAlert={false}
        userValue={userConnectionMeter.score}
        partnerValue={partnerConnectionMeter.score}
      />
      <MeterAlert inline="t:-4 r:-4" />
    </Column>
  );
}

/** Explains the meter when it rises for the first time. */
export const FirstSeenOnboardingMeter = memo(function FirstSeenOnboardingMeter({
  incrementBy,
}: {
  incrementBy: number;
}) {
  const { userConnectionMeter, partnerConnectionMeter } = useKnownMeter();
  const { closeOnboarding } = useMeterUpdates();
  const { name } = useCurrentPairing();
  const [index, setIndex] = useState(-1);
  const [isWaiting, setWaiting] = useState(true);
  const step = steps[index];
  const isLast = index === steps.length - 1;

  useEffect(() => {
    if (!isWaiting) return;
    const goOn = () => {
      setIndex(current => current + 1);
      setWaiting(false);
    };
    const timer = setTimeout(goOn, index < 0 ? FIRST_MS : NEXT_MS);
    return () => clearTimeout(timer);
  }, [isWaiting, index]);

  return (
    <Column>
      <Label bodyBold accessibilityRole="header" tr="connection-meter.title" inline="mb:10" />
      <FirstSeenOnboardingUserMeter
        percentage={userConnectionMeter.score}
        incrementBy={incrementBy}
        animationState={step?.state ?? State.Default}
      />
      <UserMeter isUser={false} percentage={partnerConnectionMeter.score} />
      {step && !isWaiting ? (
        <Tooltip
          key={index}
          animated
          centerTriangle
          inline="pos:relative mh:0 mt:16"
          ctaTr={
            isLast
              ? 'connection-meter.first_onboarding-got_it_cta'
              : 'connection-meter.first_onboarding-next_cta'
          }
          onPress={isLast ? closeOnboarding : () => setWaiting(true)}
        >
          {isLast ? <MeterButtonPicture /> : null}
          <Label caption1 tr={step.text} trOptions={{ name }} />
        </Tooltip>
      ) : null}
    </Column>
  );
});
