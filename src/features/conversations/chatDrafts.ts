import { getItem, ItemKeys, setItem } from '@/core/settings';

const KEY = ItemKeys.conversationDrafts;
const readDrafts = () => getItem<Record<string, string>>(KEY) ?? {};

/** The text that was typed in a chat but not sent. It outlasts a restart, as browsers reload pages in the background. */
export const readChatDraft = (channelId = '') => readDrafts()[channelId];

export function keepChatDraft(channelId: string, text: string) {
  const { [channelId]: _former, ...others } = readDrafts();
  setItem(KEY, text ? { ...others, [channelId]: text } : others);
}
