import { createContext, useContext, useEffect, useMemo } from 'react';
import type { ReactNode } from 'react';

import { ChatApi } from '@/core/api';
import { useApi } from '@/core/cache';
import { useCurrentPairing } from '@/core/profile';
import { getItem, ItemKeys, setItem } from '@/core/settings';

import { useForgetFormerChats } from './offlineCopy';
import { useChannel } from './useChannel';
import type { ChannelState } from './useChannel';

interface CoupleChannel extends ChannelState {
  channelId?: string;
  onDraftChange: (text: string) => void;
  onGetDraft: () => string;
}

interface ChatDraft {
  coupleId: string;
  text: string;
}

const CoupleChannelContext = createContext<CoupleChannel | undefined>(undefined);

export function useCoupleChannel() {
  const value = useContext(CoupleChannelContext);
  if (!value) throw new Error('useCoupleChannel must be used within a CoupleChannelProvider');
  return value;
}

/** The id of the couple's own chat. What is cached counts only for the couple that it was fetched for. */
export function useCoupleChannelId() {
  const { isTwained, coupleId } = useCurrentPairing();
  const fetchId = async () => {
    const { data, error } = await ChatApi.getCoupleChannel();
    if (error) throw new Error(error);
    return { coupleId, channelId: data?.legacyChannelId };
  };
  const { data, refresh } = useApi(isTwained ? 'couple_chat_channel_key' : null, fetchId, {
    revalidateOnFocus: false,
    swrOptions: { errorRetryInterval: 1000 },
  });
  const isOfOthers = Boolean(data && data.coupleId !== coupleId);
  useEffect(() => {
    if (isOfOthers) void refresh();
  }, [isOfOthers, refresh]);
  return { channelId: isTwained && !isOfOthers ? data?.channelId : undefined };
}

/** The text that was typed but not sent. It outlasts a restart, as an update of the app restarts it. */
function useDraft() {
  const { coupleId } = useCurrentPairing();
  return useMemo(
    () => ({
      onDraftChange: (text: string) =>
        setItem(ItemKeys.chatDraft, text ? { coupleId, text } : undefined),
      onGetDraft: () => {
        const draft = getItem<ChatDraft>(ItemKeys.chatDraft);
        return draft?.coupleId === coupleId ? draft.text : '';
      },
    }),
    [coupleId],
  );
}

export function CoupleChannelProvider({ children }: { children: ReactNode }) {
  const { channelId } = useCoupleChannelId();
  const state = useChannel(channelId, 'couple-chat-provider');
  const draft = useDraft();
  useForgetFormerChats();

  const { channel, unreadCount, messageCount, isUnread, error, reconnect } = state;
  const value = useMemo(
    () => ({ channelId, channel, unreadCount, messageCount, isUnread, error, reconnect, ...draft }),
    [channelId, channel, unreadCount, messageCount, isUnread, error, reconnect, draft],
  );
  return <CoupleChannelContext.Provider value={value}>{children}</CoupleChannelContext.Provider>;
}
