import { ConversationsApi } from '@/core/api';
import { usePagedList, useRefetchMounted } from '@/core/cache';
import { useOnChange } from '@/core/hooks';
import { dataOf } from '@/core/requests';
import type { ConversationEntry } from '@contract/content';

import { cacheKeys } from '../items';
import { useConversationCount } from '../summary';

const PAGE_SIZE = 15;
const options = { pageSize: PAGE_SIZE, itemsOf: (page: ConversationEntry[]) => page };
const fetchPage = (index: number) =>
  dataOf(ConversationsApi.getLatest(index, PAGE_SIZE), ({ conversations }) => conversations ?? []);

/** All conversations that the user has answered, the latest first. Refetched when their number changes. */
export function useLatestConversations() {
  const refetchMounted = useRefetchMounted();
  useOnChange(useConversationCount(), () =>
    refetchMounted(key => key === cacheKeys.latestConversations),
  );
  return usePagedList(cacheKeys.latestConversations, fetchPage, options);
}
