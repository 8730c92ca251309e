import { useEffect, useRef, useState } from 'react';

import { Column, SlideOutTopAndFadeOut } from '@/components';
import type { FeedbackOption } from '@/content/rules';
import { ConversationsApi } from '@/core/api';
import { useTranslation } from '@/core/texts';
import { useEffectEvent } from '@/lib/hooks';
import { useAlert } from '@/navigation/alerts';
import type { ConversationType } from '@contract/content';

import type { ConversationFrameHandle } from './ConversationTabsWrapper';
import { RatingForm, type Rating } from './RatingForm';

/** Space above the banner after scrolling to it. */
const SCROLL_MARGIN = 200;
const SCROLL_DELAY_MS = 100;

export interface RatingBannerProps {
  conversationType: ConversationType;
  conversationId: string;
  feedbackOptions: FeedbackOption[];
  /** The `scrollTo` of the frame. The banner must be a direct child of the frame. */
  onScrollTo?: ConversationFrameHandle['scrollTo'];
}

/** Sends the rating, and then leaves. */
export function RatingBanner(props: RatingBannerProps) {
  const { conversationType, conversationId, feedbackOptions, onScrollTo } = props;
  const alert = useAlert();
  const t = useTranslation();
  const [rating, setRating] = useState<Rating>({ reasons: [] });
  const [isShown, setIsShown] = useState(true);
  const place = useRef(0);

  const { bringsUsTogether } = rating;
  const scroll = useEffectEvent(() => onScrollTo?.({ y: place.current - SCROLL_MARGIN }));
  useEffect(() => {
    if (bringsUsTogether === undefined) return;
    // By then the layout includes what the choice has revealed.
    const timer = setTimeout(() => scroll(), SCROLL_DELAY_MS);
    return () => clearTimeout(timer);
  }, [bringsUsTogether]);

  const submit = async () => {
    if (bringsUsTogether === undefined) return;
    alert.info(t('conversations.conversation_ratings_thanks_feedback'));
    setIsShown(false);
    const reasons = feedbackOptions.flatMap(({ value }) =>
      rating.reasons.includes(value) ? [value] : [],
    );
    const { error } = await ConversationsApi.rate(
      conversationType,
      conversationId,
      bringsUsTogether,
      reasons,
    );
    if (!error) return;
    alert.error(t('misc.network_error_title'), t('misc.network_error_body'));
    setIsShown(true);
  };

  return (
    <Column onLayout={({ nativeEvent }) => (place.current = nativeEvent.layout.y)}>
      <SlideOutTopAndFadeOut visible={isShown}>
        <RatingForm
          rating={rating}
          onChange={changes => setRating(before => ({ ...before, ...changes }))}
          options={feedbackOptions}
          onSubmit={submit}
        />
      </SlideOutTopAndFadeOut>
    </Column>
  );
}
