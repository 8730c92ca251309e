import { memo } from 'react';

import { Column, Gap, Label } from '@/components';
import { usePushNotificationPermissions } from '@/core/notifications';
import { useCurrentPairing } from '@/core/profile';
import { useSafeDimensions } from '@/core/theme';
import { PrivacyDisclaimer, UserAvatars } from '@/features/shared';

function TwainedMessage() {
  const { partnerName } = useCurrentPairing();
  return (
    <Column inline="ai:center pv:16 ph:60">
      <UserAvatars showMe showPartner size={44} />
      <Label
        colorLight
        center
        tr="chat.twained_message"
        trOptions={{ name: partnerName }}
        inline="mt:10"
      />
    </Column>
  );
}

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
