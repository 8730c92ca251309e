import {
  Container,
  Footer,
  Label,
  ListSystemTableRow,
  Loading,
  ScrollView,
  Toolbar,
} from '@/components';
import { usePushNotificationPermissions } from '@/core/notifications';
import { useScreenNavigation } from '@/navigation/routes';

import { useNotificationPreferences } from './useNotificationPreferences';

const { Title, Toggle, Caption } = ListSystemTableRow;

const heading = { title2: true, accessibilityRole: 'header', inline: 'mh:20 mt:30 mb:10' } as const;

/** The app has texts for these channels. For others it shows the service's name. */
const KNOWN = ['engagement', 'newsletter', 'promotions', 'reminders'] as const;
type Known = (typeof KNOWN)[number];

const textsOf = (name: string) => {
  const known = KNOWN.find((channel): channel is Known => channel === name);
  return {
    title: known && (`settings.notification_preferences_email_${known}_title` as const),
    caption: known && (`settings.notification_preferences_email_${known}_caption` as const),
  };
};

export function NotificationPreferences() {
  const { goBack } = useScreenNavigation();
  const { loading, hasFailedLoading, subscriptions, updateSubscription } =
    useNotificationPreferences();
  const { hasNotifications, canEnable, disableNotifications, requestPermissions } =
    usePushNotificationPermissions();

  return (
    <Container fill>
      <Toolbar tr="settings.notification_preferences" back={goBack} />
      {loading ? (
        <Loading contain />
      ) : (
        <ScrollView>
          {subscriptions.length ? (
            <Label {...heading} tr="settings.notification_preferences_email_section_title" />
          ) : null}
          {subscriptions.map(({ id, name, isSubscribed }) => (
            <ListSystemTableRow key={id}>
              <Title tr={textsOf(name).title}>{name}</Title>
              <Toggle
                value={isSubscribed}
                disabled={hasFailedLoading}
                onChange={subscribe => void updateSubscription(id, subscribe)}
              />
              <Caption tr={textsOf(name).caption} />
            </ListSystemTableRow>
          ))}
          {hasNotifications || canEnable ? (
            <>
              <Label {...heading} tr="settings.notification_preferences_push_section_title" />
              <ListSystemTableRow>
                <Title tr="settings.notification_preferences_push_enable" />
                <Toggle
                  value={hasNotifications}
                  onChange={() =>
                    hasNotifications ? disableNotifications() : void requestPermissions('settings')
                  }
                />
              </ListSystemTableRow>
            </>
          ) : null}
          <Footer />
        </ScrollView>
      )}
    </Container>
  );
}
