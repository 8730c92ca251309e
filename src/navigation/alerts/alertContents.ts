import type { ComponentType } from 'react';

/** Banners whose content a feature brings. */
export enum AlertContentType {
  Challenge = 0,
  ConnectionMeter = 1,
  ConnectionMeterOnboarding = 2,
}

export type ChallengeProgress = { title: string; current: number; target: number };
export type MeterProgress = { incrementBy: number };

type ContentProps = {
  [AlertContentType.Challenge]: { type: AlertContentType } & ChallengeProgress;
  [AlertContentType.ConnectionMeter]: MeterProgress;
  [AlertContentType.ConnectionMeterOnboarding]: MeterProgress;
};

export type AlertContents = {
  [Type in AlertContentType]?: ComponentType<ContentProps[Type]>;
};
