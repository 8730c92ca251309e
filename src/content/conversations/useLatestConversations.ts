import { ConversationsApi } from '@/core/api';
import { usePagedList } from '@/core/cache';
import { dataOf } from '@/core/requests';
import type { ConversationEntry } from '@contract/content';

const PAGE_SIZE = 15;
const options = { pageSize: PAGE_SIZE, itemsOf: (page: ConversationEntry[]) => page };
const fetchPage = (index: number) =>
  dataOf(ConversationsApi.getLatest(index, PAGE_SIZE), ({ conversations }) => conversations ?? []);

/** All that the user has answered, the latest first. */
export const useLatestConversations = () =>
  usePagedList('latest_conversations_key', fetchPage, options);
