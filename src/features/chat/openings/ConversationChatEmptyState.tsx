import { useState } from 'react';
import type { Channel } from 'stream-chat';

import { Column, ImageIcon, Label } from '@/components';
import { Colors } from '@/core/theme';

import { useIsChannelEmpty } from '../channels/channelHooks';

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
  /** Those that aren't sent yet too. */
  hasMessages: boolean;
}

/** Helps with the first words of a conversation. */
export function ConversationChatEmptyState({ channel, hasMessages }: Props) {
  const [prompt] = useState(pickPrompt);
  const isEmpty = useIsChannelEmpty(channel);
  if (!isEmpty || hasMessages) return null;
  return (
    <Column inline="ai:center ph:50">
      <ImageIcon icon="editIcon" size={54} color={Colors.lightGrey} />
      <Label title2 center tr={prompt} color={Colors.lightGrey} />
    </Column>
  );
}
