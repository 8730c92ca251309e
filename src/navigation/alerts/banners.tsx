import type { ReactElement, ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { Column, Label } from '@/components';
import { nameInitial } from '@/core/profile';
import { t } from '@/core/texts';
import { Colors } from '@/core/theme';

/** A message that comes down from the top of the screen. */
export interface Banner {
  title?: string;
  message?: string;
  icon?: ReactElement;
  /** Replaces the texts. */
  content?: ReactElement;
  background: string;
  textColor: string;
  /** In milliseconds; it stays until it is closed without one. */
  duration?: number;
  /** Duration of the animations that show and hide it. */
  motion?: number;
  onPress?: () => void;
  /** Called when the banner is shown, for haptic feedback. */
  vibrate?: () => void;
  /** Leaves space at the end of the header, where some pages have a link. */
  besideHeader?: boolean;
  /** The app behind it is dimmed. */
  dims?: boolean;
  onHide?: () => void;
}

export interface BannerMotionProps {
  visible: boolean;
  /** Milliseconds. */
  duration: number;
  /** The distance from the top of the screen at which the banner stops. */
  top: number;
  /** Called when the user swipes the banner away. Without it, the banner can't be swiped. */
  onSwipe?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactElement;
}

export const chatBanner = (text: string, senderName: string, onPress?: () => void): Banner => ({
  title: t('chat.new_message_alert'),
  message: text,
  background: Colors.primaryColor,
  textColor: Colors.light,
  duration: 2400,
  onPress,
  icon: (
    <Column inline="w:30 h:30 br:15 bg:@highlight @center mr:10">
      <Label caption2Semibold white>
        {nameInitial(senderName)}
      </Label>
    </Column>
  ),
});

/** Types of banners whose content is provided by a feature. */
export enum AlertContentType {
  Challenge = 0,
  ConnectionMeter = 1,
  ConnectionMeterOnboarding = 2,
}

interface ChallengeProgress {
  title: string;
  current: number;
  target: number;
}
interface MeterProgress {
  incrementBy: number;
}

interface ContentProps {
  [AlertContentType.Challenge]: { type: AlertContentType } & ChallengeProgress;
  [AlertContentType.ConnectionMeter]: MeterProgress;
  [AlertContentType.ConnectionMeterOnboarding]: MeterProgress;
}

export type AlertContents = {
  [Type in AlertContentType]?: ComponentType<ContentProps[Type]>;
};

interface Ending {
  onHide?: () => void;
}

const meterLook = {
  background: Colors.backgroundColor,
  textColor: Colors.dark,
  motion: 300,
  dims: true,
};

/** The banners that can follow an activity. If there is no content for one, it ends immediately. */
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
    /** Stays until `hideAlert` is called. */
    connectionMeterOnboarding: (progress: Partial<MeterProgress> & Ending) =>
      meter(AlertContentType.ConnectionMeterOnboarding, progress),
  };
}
