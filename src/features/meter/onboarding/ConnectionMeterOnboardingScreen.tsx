import { Button, Column, Gap, HeaderButton, Label, ScrollableContainer } from '@/components';
import type { TextKey } from '@/core/texts';
import { useSafeDimensions, useViewport } from '@/core/theme';
import {
  ConnectionMeterOnboardingScreenPosition,
  useParams,
  useScreenNavigation,
} from '@/navigation/routes';

import { UserMeter } from '../UserMeter';

const { First, Second, Third } = ConnectionMeterOnboardingScreenPosition;

interface Page {
  title: TextKey;
  description: TextKey;
  /** Sample scores; they aren't the couple's own. */
  user: number;
  partner: number;
  incrementBy?: number;
  next?: ConnectionMeterOnboardingScreenPosition;
}

const pages: Record<ConnectionMeterOnboardingScreenPosition, Page> = {
  [First]: {
    title: 'connection-meter.onboarding_screen-first_title',
    description: 'connection-meter.onboarding_screen-first_description',
    user: 68,
    partner: 57,
    next: Second,
  },
  [Second]: {
    title: 'connection-meter.onboarding_screen-second_title',
    description: 'connection-meter.onboarding_screen-second_description',
    user: 90,
    partner: 75,
    incrementBy: 5,
    next: Third,
  },
  [Third]: {
    title: 'connection-meter.onboarding_screen-third_title',
    description: 'connection-meter.onboarding_screen-third_description',
    user: 24,
    partner: 43,
  },
};

/** One of three pages that explain the meter with sample bars. */
export function ConnectionMeterOnboardingScreen() {
  const { screen = First } = useParams<'ConnectionMeterOnboardingFirst'>();
  const { goBack, dismissStack, goToConnectionMeterOnboarding } = useScreenNavigation();
  const { top } = useSafeDimensions();
  const { height } = useViewport();
  const { title, description, user, partner, incrementBy, next } = pages[screen];
  const goOn = () => (next === undefined ? dismissStack() : goToConnectionMeterOnboarding(next));

  return (
    <Column inline="f:1 bg:@primaryColorLight">
      <ScrollableContainer fill inline="bg:@primaryColorLight">
        <Gap height={top + 80} />
        <Column inline="mh:30 fg:1 mb:120">
          {/* Keeps the meters at the same height on all pages, and visible on small phones. */}
          <Column style={{ minHeight: Math.min(300, 0.36 * height) }}>
            <Label largeTitle dark accessibilityRole="header" tr={title} inline="mb:20" />
            <Label title2 tr={description} inline="mb:40" />
          </Column>
          <Column inline="bg:@backgroundColor pv:20 ph:10 br:10">
            <UserMeter
              isUser
              meterStyle="large"
              percentage={user}
              incrementBy={incrementBy}
              inline="mb:10"
            />
            <UserMeter isUser={false} meterStyle="large" percentage={partner} />
          </Column>
        </Column>
      </ScrollableContainer>
      {screen === First ? (
        <HeaderButton atop right icon="closeIcon" onPress={dismissStack} />
      ) : (
        <HeaderButton atop icon="backIcon" onPress={goBack} />
      )}
      <Button
        below
        tr={
          next === undefined
            ? 'connection-meter.onboarding_screen-got_it_cta'
            : 'connection-meter.onboarding_screen-next_cta'
        }
        inline="pos:absolute b:0 l:0 r:0 mh:20"
        onPress={goOn}
      />
    </Column>
  );
}
