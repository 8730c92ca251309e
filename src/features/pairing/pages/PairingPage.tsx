import type { ComponentProps, ReactNode } from 'react';
import { Column, Gap, KeyboardAvoidingView, OnboardingScreen, ScrollView } from '@/components';

type Props = ComponentProps<typeof OnboardingScreen> & {
  background?: ReactNode;
  /** The buttons, at the lower edge. */
  footer: ReactNode;
};

/** What the pages have in common that ask one thing each. */
export const PairingPage = ({ background, footer, ...screen }: Props) => (
  <KeyboardAvoidingView behavior="padding" inline="f:1">
    <ScrollView bounces={false} contentContainerStyle={{ flexGrow: 1 }}>
      {background}
      <OnboardingScreen {...screen} />
      <Column inline="ph:20">{footer}</Column>
      <Gap bottom />
    </ScrollView>
  </KeyboardAvoidingView>
);
