import type { ComponentType } from 'react';

/** Banners whose content a feature brings. */
export enum AlertContentType {
  Challenge = 0,
  ConnectionMeter = 1,
  ConnectionMeterOnboarding = 2,
}

export interface ChallengeProgress {
  title: string;
  current: number;
  target: number;
}
export interface MeterProgress {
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
