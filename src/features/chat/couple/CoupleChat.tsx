import { useState } from 'react';

import { Column, StatusBar } from '@/components';

import { usePauseChatInAppNotifications } from '../alerts/usePauseChatInAppNotifications';
import { useCoupleChannel } from '../channels/CoupleChannelProvider';
import { ChatScreen } from '../ChatScreen';
import { ChatHeader } from './ChatHeader';

/** The private chat of the two. */
export function CoupleChat() {
  usePauseChatInAppNotifications();
  const { channelId, channel, error, reconnect, onGetDraft, onDraftChange } = useCoupleChannel();
  const [draft] = useState(onGetDraft);
  return (
    <Column inline="f:1 bg:@backgroundColor">
      <StatusBar dark />
      <ChatScreen
        // Another partner's chat begins anew.
        key={channelId}
        type={ChatScreen.Type.couple}
        {...{ channelId, channel, error, reconnect, draft, onDraftChange }}
      />
      <ChatHeader channel={channel} />
    </Column>
  );
}
