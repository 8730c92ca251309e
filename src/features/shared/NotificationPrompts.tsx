import { memo } from 'react';
import { StyleSheet } from 'react-native';

import { Button, Column, IconBadge, Label, Pressable } from '@/components';
import { usePushNotificationPermissions } from '@/core/notifications';
import { useCurrentPairing } from '@/core/profile';
import type { TextKey } from '@/core/texts';
import { Colors, type InlineStyle } from '@/core/theme';
import { dev } from '@/lib/config';

import { UserAvatar } from './avatars/UserAvatar';

interface NotificationsButtonProps {
  tr?: TextKey;
  inline?: InlineStyle;
  /** The place where the user is asked, such as "tips". */
  source: string;
}

/** A button that asks for the notification permission. Hidden if it was granted or can't be. */
export const NotificationsButton = memo(function NotificationsButton({
  tr,
  inline,
  source,
}: NotificationsButtonProps) {
  const { canEnable, requestPermissions } = usePushNotificationPermissions();
  if (!canEnable) return null;
  return (
    <Button
      dark
      tr={tr}
      style={styles.wide}
      inline={inline}
      onPress={() => requestPermissions(source)}
    />
  );
});

const styles = StyleSheet.create({ wide: { alignSelf: 'stretch' } });

/** Offers notifications of the partner's messages. Hidden in development, where every browser would show it. */
export const EnableNotificationsHeader = memo(function EnableNotificationsHeader() {
  const { canEnable, requestPermissions } = usePushNotificationPermissions();
  const { partnerName } = useCurrentPairing();
  if (dev() || !canEnable) return null;
  return (
    <Pressable
      button
      inline="fd:row ai:center p:16 bg:@primaryColorLight"
      onPress={() => requestPermissions('notifications_drawer')}
    >
      <Column>
        <UserAvatar isUser size={48} />
        <IconBadge icon="notificationsIcon" iconSize={12} color={Colors.primaryColor} />
      </Column>
      <Column inline="f:1 ml:16">
        <Label
          caption1Bold
          tr="notification-screen.get_notified_body"
          trOptions={{ name: partnerName }}
        />
        <Label caption1 color={Colors.primaryColor} tr="notification-screen.get_notified_cta" />
      </Column>
    </Pressable>
  );
});
