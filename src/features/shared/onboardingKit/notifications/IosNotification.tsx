import { memo } from 'react';

import { Column, Label, Logo, Row } from '@/components';
import { Styles } from '@/core/theme';

/** A notification of the app as an iPhone shows it. */
export const IosNotification = memo(function IosNotification() {
  return (
    <Row top inline="br:16 bg:@light/50 p:12" style={Styles.cardShadow}>
      <Column inline="w:38 h:38 br:10 bg:@primaryColor @center">
        <Logo size={18} />
      </Column>
      <Column inline="f:1 ml:10">
        <Row between>
          <Label callout tr="onboarding.notifications_notification2_app-name" />
          <Label iosFootnote lightest tr="onboarding.notifications_notification2_time" />
        </Row>
        <Label tr="onboarding.notifications_notification2_body_part1" />
        <Label tr="onboarding.notifications_notification2_body_part2" />
      </Column>
    </Row>
  );
});
