import { Colors } from '@/core/theme';

import {
  AlertContentType,
  type AlertContents,
  type ChallengeProgress,
  type MeterProgress,
} from './alertContents';
import type { Banner } from './banner';

interface Ending {
  onHide?: () => void;
}

const meterLook = {
  background: Colors.backgroundColor,
  textColor: Colors.dark,
  motion: 300,
  dims: true,
};

/** The banners that follow an activity. One whose feature isn't there ends at once. */
export function progressBanners(contents: AlertContents, show: (banner: Banner) => void) {
  const meter = (
    type: AlertContentType.ConnectionMeter | AlertContentType.ConnectionMeterOnboarding,
    { incrementBy = 0, onHide }: Partial<MeterProgress> & Ending,
    duration?: number,
  ) => {
    const Content = contents[type];
    if (!Content) return onHide?.();
    show({ ...meterLook, content: <Content incrementBy={incrementBy} />, duration, onHide });
  };

  return {
    challengeProgress({ onHide, ...progress }: ChallengeProgress & Ending) {
      const type = AlertContentType.Challenge;
      const Content = contents[type];
      if (!Content) return onHide?.();
      show({
        content: <Content type={type} {...progress} />,
        background: Colors.primaryColorLighter,
        textColor: Colors.dark,
        duration: 3500,
        onHide,
      });
    },
    connectionMeterProgress: (progress: Partial<MeterProgress> & Ending) =>
      meter(AlertContentType.ConnectionMeter, progress, 3500),
    /** Stays until `hideAlert`. */
    connectionMeterOnboarding: (progress: Partial<MeterProgress> & Ending) =>
      meter(AlertContentType.ConnectionMeterOnboarding, progress),
  };
}
