import { memo } from 'react';

import { Column, Label, Logo, Row } from '@/components';
import { useTranslation } from '@/core/texts';
import { Styles, withElevation } from '@/core/theme';

/** A notification of the app as Android shows it. */
export const AndroidNotification = memo(function AndroidNotification() {
  const t = useTranslation();
  const appName = t('onboarding.notifications_notification2_app-android');
  const time = t('onboarding.notifications_notification2_time');
  return (
    <Column inline="br:14 bg:@light o:0.85 p:16" style={withElevation(5)}>
      <Row>
        <Column inline="w:20 h:20 br:5 bg:@primaryColor @center">
          <Logo size={10} />
        </Column>
        <Label androidHeadline weight="normal" color="#595959" inline="ml:8 fts:13">
          {`${appName} • ${time}`}
        </Label>
      </Row>
      <Label
        androidHeadline
        weight="normal"
        color="#222222"
        inline="mt:8"
        tr="onboarding.notifications_notification2_body_part1"
      />
      <Label
        androidHeadline
        weight="normal"
        color="#686868"
        inline="mt:8"
        tr="onboarding.notifications_notification2_body_part2"
      />
    </Column>
  );
});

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
