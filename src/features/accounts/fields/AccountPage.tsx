import type { ReactNode } from 'react';

import { Column, Container, Gap, Label, ScrollView, StatusBar } from '@/components';
import type { TextKey } from '@/core/texts';
import { useViewport } from '@/core/theme';

interface Props {
  titleTr: TextKey;
  /** Under the title. */
  body?: ReactNode;
  children: ReactNode;
  /** Shown below the fields; at the bottom edge if there is enough space. */
  footer?: ReactNode;
  /** Over the page, in a corner. */
  headerButton?: ReactNode;
}

/** The layout of the pages for creating an account, signing in and resetting a password. */
export function AccountPage({ titleTr, body, children, footer, headerButton }: Props) {
  const { height } = useViewport();
  return (
    <Container fill inline="bg:@primaryColorLight">
      <StatusBar dark />
      <ScrollView automaticallyAdjustKeyboardInsets contentContainerStyle={{ flexGrow: 1 }}>
        <Gap top />
        <Gap height={80} />
        <Column inline="fg:1 mh:20">
          <Label largeTitle tr={titleTr} accessibilityRole="header" />
          {body}
          {/* On low screens, the last link must still be in sight. */}
          <Gap height={height < 700 ? 18 : 30} />
          {children}
        </Column>
        {footer}
      </ScrollView>
      {headerButton}
    </Container>
  );
}
