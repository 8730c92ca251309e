import type { ComponentProps, ReactNode } from 'react';

import {
  Column,
  Filler,
  Gap,
  KeyboardAvoidingView,
  Label,
  OnboardingScreen,
  ScrollView,
} from '@/components';
import type { TextKey, TextOptions } from '@/core/texts';
import { TopGap } from '@/features/shared/onboardingKit';

/** The height reserved for the texts at the top of a page. */
export const TEXTS_HEIGHT = 220;

type Props = ComponentProps<typeof OnboardingScreen> & {
  background?: ReactNode;
  /** The buttons, at the lower edge. */
  footer: ReactNode;
};

/** The layout of pages that ask for a single thing. */
export const PairingPage = ({ background, footer, ...screen }: Props) => (
  <KeyboardAvoidingView behavior="padding" inline="f:1">
    <ScrollView bounces={false} contentContainerStyle={{ flexGrow: 1 }}>
      <Column style={{ minHeight: TEXTS_HEIGHT }}>
        <OnboardingScreen {...screen} />
      </Column>
      <Column inline="fg:1 jc:flex-end pt:10">
        {/* Positioned relative to the end of the texts. */}
        <Column
          inline="pos:absolute l:0 r:0 b:0"
          style={{ top: -TEXTS_HEIGHT, pointerEvents: 'none' }}
        >
          {background}
        </Column>
        <Column inline="ph:20">{footer}</Column>
        <Gap bottom />
      </Column>
    </ScrollView>
  </KeyboardAvoidingView>
);

interface PartnerPageProps {
  titleTr: TextKey;
  trOptions: TextOptions;
  bodyTr: TextKey;
  /** The picture of the partner or the couple. */
  children: ReactNode;
  /** The buttons, at the lower edge. */
  footer: ReactNode;
  /** Shown over the whole page. */
  celebration?: ReactNode;
}

/** The layout of the pages about the partner. */
export const PartnerPage = ({
  titleTr,
  trOptions,
  bodyTr,
  children,
  footer,
  celebration,
}: PartnerPageProps) => (
  <Column inline="f:1 bg:@primaryColorLight">
    <ScrollView bounces={false} contentContainerStyle={{ flexGrow: 1, paddingHorizontal: 20 }}>
      <TopGap />
      <Column inline="fg:1 jc:center pb:20">
        <Label title1Bold center accessibilityRole="header" tr={titleTr} trOptions={trOptions} />
        <Filler height={28} />
        {children}
        <Filler height={28} />
        <Label body center tr={bodyTr} />
      </Column>
      {footer}
      <Gap bottom />
    </ScrollView>
    {celebration}
  </Column>
);
