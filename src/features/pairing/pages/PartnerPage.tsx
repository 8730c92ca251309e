import type { ReactNode } from 'react';

import { Column, Filler, Gap, Label, ScrollView } from '@/components';
import type { TextKey, TextOptions } from '@/core/texts';
import { TopGap } from '@/features/shared/onboardingKit';

interface Props {
  titleTr: TextKey;
  trOptions: TextOptions;
  bodyTr: TextKey;
  /** The picture of the partner or the couple. */
  children: ReactNode;
  /** The buttons, at the lower edge. */
  footer: ReactNode;
  /** Drawn over the whole page. */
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
}: Props) => (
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
