import { useEffect, useState } from 'react';

import { ConversationsApi } from '@/core/api';
import { lazyPart } from '@/core/lazyParts';

import type { RatingBannerProps } from './RatingBanner';

const RatingBanner = lazyPart(() => import('./RatingBanner').then(module => module.RatingBanner));

interface Props extends RatingBannerProps {
  /** True if both partners have answered and the user hasn't rated the conversation, as far as known. */
  visible: boolean;
}

/**
 * Asks whether a conversation has brought the partners closer together, unless the user has already rated it.
 */
export function ConversationRatingBanner({ visible, ...conversation }: Props) {
  const { conversationType: type, conversationId: id } = conversation;
  const [unratedId, setUnratedId] = useState<string>();
  useEffect(() => {
    if (!visible) return;
    let isCurrent = true;
    void ConversationsApi.fetchRating(type, id).then(({ notFound }) => {
      if (notFound && isCurrent) setUnratedId(id);
    });
    return () => {
      isCurrent = false;
    };
  }, [visible, type, id]);
  return visible && unratedId === id ? <RatingBanner key={id} {...conversation} /> : null;
}
