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

/** Room above the banner once it was scrolled to. */
const SCROLL_MARGIN = 200;
const SCROLL_DELAY_MS = 100;

interface Props {
  /** Both have answered, and the user isn't known to have rated the conversation. */
  visible: boolean;
  conversationType: ConversationType;
  conversationId: string;
  feedbackOptions: FeedbackOption[];
  /** That of the frame, in which the banner stands directly. */
  onScrollTo?: ConversationFrameHandle['scrollTo'];
}

/** Asks whether a conversation has brought the two closer together, unless the user has told before. */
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
  return unratedId === id ? <RatingBanner key={id} {...conversation} /> : null;
}

function RatingBanner(props: Omit<Props, 'visible'>) {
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
    // What the choice reveals is laid out by then.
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
