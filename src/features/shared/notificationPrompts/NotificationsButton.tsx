import { memo } from 'react';
import { StyleSheet } from 'react-native';

import { Button } from '@/components';
import { usePushNotificationPermissions } from '@/core/notifications';
import type { TextKey } from '@/core/texts';
import type { InlineStyle } from '@/core/theme';

interface Props {
  tr?: TextKey;
  inline?: InlineStyle;
  /** The place that asks, such as "tips". */
  source: string;
}

/** Offers notifications where one would help; gone once they are allowed. */
export const NotificationsButton = memo(function NotificationsButton({
  tr,
  inline,
  source,
}: Props) {
  const { hasNotifications, requestPermissions } = usePushNotificationPermissions();
  if (hasNotifications) return null;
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
