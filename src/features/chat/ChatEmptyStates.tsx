import { memo, useState } from 'react';
import type { Channel } from 'stream-chat';

import { Column, Gap, ImageIcon, Label } from '@/components';
import { usePushNotificationPermissions } from '@/core/notifications';
import { useCurrentPairing } from '@/core/profile';
import { Colors, useSafeDimensions } from '@/core/theme';
import { PrivacyDisclaimer, UserAvatars } from '@/features/shared';

import { useIsChannelEmpty } from './channels/channelHooks';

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

/** Always shown above the couple's first message. The header covers its top. */
export const CoupleChatEmptyState = memo(function CoupleChatEmptyState() {
  const { headerHeight, top } = useSafeDimensions();
  const { canEnable } = usePushNotificationPermissions();
  return (
    <>
      <Gap height={headerHeight + top + (canEnable ? 88 : 20)} />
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

const PROMPTS = [
  'chat.empty_state',
  'chat.empty_state_2',
  'chat.empty_state_3',
  'chat.empty_state_4',
  'chat.empty_state_5',
] as const;

const pickPrompt = () => PROMPTS[Math.floor(Math.random() * PROMPTS.length)]!;

interface Props {
  channel: Channel | undefined;
  /** Includes messages that weren't sent yet. */
  hasMessages: boolean;
}

/** Suggests a way to begin the chat about a conversation. */
export function ConversationChatEmptyState({ channel, hasMessages }: Props) {
  const [prompt] = useState(pickPrompt);
  const isEmpty = useIsChannelEmpty(channel);
  if (!isEmpty || hasMessages) return null;
  return (
    <Column inline="ai:center ph:50">
      <ImageIcon icon="editIcon" size={54} color={Colors.lightGrey} />
      <Label title2 center lightest tr={prompt} />
    </Column>
  );
}
