import { useEffect, useRef, useState } from 'react';
import type { Channel } from 'stream-chat';

import { Column, ImageIcon, Label, Row, StatusBar } from '@/components';
import { useScreenFocused } from '@/components/system/useScreenFocused';
import { useOnChange } from '@/core/hooks';
import { useCurrentPairing, useProfile, useUserId } from '@/core/profile';
import { useTranslation } from '@/core/texts';
import { useSafeDimensions } from '@/core/theme';
import { EnableNotificationsHeader, UserAvatar } from '@/features/shared';
import { useScreenNavigation } from '@/navigation/routes';

import { useChannelEventListener } from './channels/channelHooks';
import { useCoupleChannel } from './channels/CoupleChannelProvider';
import { ChatScreen } from './ChatScreen';
import { useChatEventListener } from './client/ChatClientProvider';
import { usePauseChatInAppNotifications } from './useChatInAppNotifications';

/** The couple's private chat. */
export function CoupleChat() {
  usePauseChatInAppNotifications();
  const { channelId, channel, error, reconnect, onGetDraft, onDraftChange } = useCoupleChannel();
  const [draft] = useState(onGetDraft);
  const { isTwained } = useCurrentPairing();
  const { goBack } = useScreenNavigation();
  // The partner may end the pairing while the chat is open, also beneath another screen.
  const isCovered = !useScreenFocused();
  useOnChange(isTwained || isCovered, mayStay => mayStay || goBack());
  return (
    <Column inline="f:1 bg:@backgroundColor">
      <StatusBar dark />
      <ChatHeader channel={channel} />
      <ChatScreen
        // A new partner means a new chat, so remount it.
        key={channelId}
        type={ChatScreen.Type.couple}
        {...{ channelId, channel, error, reconnect, draft, onDraftChange }}
      />
    </Column>
  );
}

const ICON = 24;

function ChatHeader({ channel }: { channel: Channel | undefined }) {
  const t = useTranslation();
  const isTyping = useChatTyping(channel);
  const isOnline = useChatOnline(channel);
  const { partnerName } = useCurrentPairing();
  const { goBack } = useScreenNavigation();
  const { top, headerHeight } = useSafeDimensions();

  return (
    <Column inline="@top z:1">
      <Row
        inline="ph:20 bg:@backgroundColor bbw:1 bbc:@borderColor"
        style={{ height: headerHeight + top, paddingTop: top }}
      >
        <ImageIcon icon="backIcon" size={ICON} onPress={goBack} />
        <Row inline="f:1 jc:center ph:10">
          <Column>
            <UserAvatar size={24} />
            {isOnline ? (
              <Column inline="pos:absolute r:-3 b:-3 w:10 h:10 br:5 bw:2 bc:@light bg:@tertiaryColor" />
            ) : null}
          </Column>
          <Label headline numberOfLines={1} accessibilityRole="header" inline="ml:8">
            {isTyping ? t('chat.typing_title', { name: partnerName }) : partnerName}
          </Label>
        </Row>
        <Column style={{ width: ICON }} />
      </Row>
      <EnableNotificationsHeader />
    </Column>
  );
}

/** Whether the partner is typing. Short pauses are ignored. */
function useChatTyping(channel: Channel | undefined): boolean {
  const userId = useUserId();
  const [isTyping, setTyping] = useState(false);
  const stop = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(stop.current), []);

  useChannelEventListener(channel, ['typing.start', 'typing.stop'], ({ type, user }) => {
    if (user?.id === userId) return;
    clearTimeout(stop.current);
    if (type === 'typing.start') setTyping(true);
    else stop.current = setTimeout(() => setTyping(false));
  });
  return isTyping;
}

const PRESENCE_EVENTS = [
  'user.watching.start',
  'user.watching.stop',
  'user.presence.changed',
  'user.updated',
] as const;

/** Whether the partner has the app open. Most of the events about this belong to no channel. */
function useChatOnline(channel: Channel | undefined): boolean {
  const { partnerUserId } = useProfile().profile;
  const [heard, setHeard] = useState<{ channel?: Channel; isOnline: boolean }>();

  useChatEventListener([...PRESENCE_EVENTS], ({ user }) => {
    if (user && user.id === partnerUserId) setHeard({ channel, isOnline: Boolean(user.online) });
  });
  const isMemberOnline = () =>
    Boolean(partnerUserId && channel?.state.members[partnerUserId]?.user?.online);
  // Changes during an interruption cause no events, but the members are loaded again afterwards.
  useChatEventListener(['channels.queried'], () =>
    setHeard({ channel, isOnline: isMemberOnline() }),
  );
  return heard && heard.channel === channel ? heard.isOnline : isMemberOnline();
}
