import type { ComponentProps, ReactNode } from 'react';

import { Column, Gap, KeyboardAvoidingView, OnboardingScreen, ScrollView } from '@/components';

import { TEXTS_HEIGHT } from './backgrounds';

type Props = ComponentProps<typeof OnboardingScreen> & {
  background?: ReactNode;
  /** The buttons, at the lower edge. */
  footer: ReactNode;
};

/** The layout of the pages that ask one thing each. */
export const PairingPage = ({ background, footer, ...screen }: Props) => (
  <KeyboardAvoidingView behavior="padding" inline="f:1">
    <ScrollView bounces={false} contentContainerStyle={{ flexGrow: 1 }}>
      <Column style={{ minHeight: TEXTS_HEIGHT }}>
        <OnboardingScreen {...screen} />
      </Column>
      <Column inline="fg:1 jc:flex-end pt:10">
        {/* Moves down with the end of the texts. */}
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
