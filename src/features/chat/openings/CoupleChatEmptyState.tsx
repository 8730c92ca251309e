import { memo } from 'react';

import { Gap } from '@/components';
import { usePushNotificationPermissions } from '@/core/notifications';
import { useSafeDimensions } from '@/core/theme';
import { PrivacyDisclaimer } from '@/features/shared';

import { TwainedMessage } from './TwainedMessage';

/** Always above the couple's first message. The header lies over the top of it. */
export const CoupleChatEmptyState = memo(function CoupleChatEmptyState() {
  const { headerHeight, top } = useSafeDimensions();
  const { hasNotifications } = usePushNotificationPermissions();
  return (
    <>
      <Gap height={headerHeight + top + (hasNotifications ? 20 : 88)} />
      <TwainedMessage />
      <PrivacyDisclaimer
        shouldShow
        tr="chat.privacy_disclaimer"
        trLink="chat.privacy_disclaimer_link"
      />
      <Gap height={20} />
    </>
  );
});
