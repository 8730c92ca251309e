import { useEffect, useRef, useState } from 'react';

import {
  Column,
  FadeIn,
  ImageIcon,
  Label,
  Pill,
  Pressable,
  Row,
  SlideOutTopAndFadeOut,
} from '@/components';
import type { FeedbackOption } from '@/content/rules';
import { ConversationsApi } from '@/core/api';
import { useTranslation } from '@/core/texts';
import { Colors } from '@/core/theme';
import { useAlert } from '@/navigation/alerts';
import type { ConversationType, FeedbackReason } from '@contract/content';

import type { ConversationFrameHandle } from './ConversationTabsWrapper';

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
  return unratedId === id ? <Rating key={id} {...conversation} /> : null;
}

function Rating(props: Omit<Props, 'visible'>) {
  const { conversationType, conversationId, feedbackOptions, onScrollTo } = props;
  const alert = useAlert();
  const t = useTranslation();
  const [bringsUsTogether, setBringsUsTogether] = useState<boolean>();
  const [reasons, setReasons] = useState<FeedbackReason[]>([]);
  const [isShown, setIsShown] = useState(true);
  const place = useRef(0);
  const scrolling = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(scrolling.current), []);

  const choose = (answer: boolean) => {
    setBringsUsTogether(answer);
    clearTimeout(scrolling.current);
    // What the choice reveals is laid out by then.
    scrolling.current = setTimeout(
      () => onScrollTo?.({ y: place.current - SCROLL_MARGIN }),
      SCROLL_DELAY_MS,
    );
  };
  const toggle = (reason: FeedbackReason) =>
    setReasons(chosen =>
      chosen.includes(reason) ? chosen.filter(other => other !== reason) : [...chosen, reason],
    );

  const submit = async () => {
    if (bringsUsTogether === undefined) return;
    alert.info(t('conversations.conversation_ratings_thanks_feedback'));
    setIsShown(false);
    const feedback = feedbackOptions.map(({ value }) => value).filter(it => reasons.includes(it));
    const { error } = await ConversationsApi.rate(
      conversationType,
      conversationId,
      bringsUsTogether,
      feedback,
    );
    if (!error) return;
    alert.error(t('misc.network_error_title'), t('misc.network_error_body'));
    setIsShown(true);
  };

  return (
    <Column onLayout={({ nativeEvent }) => (place.current = nativeEvent.layout.y)}>
      <SlideOutTopAndFadeOut visible={isShown}>
        <Column inline="mh:20 mt:40">
          <Label title2 tr="conversations.conversation_ratings_help_us" inline="mb:20" />
          <Column inline="bg:@primaryColorLight br:4 p:20">
            <Label
              callout
              semibold
              center
              tr="conversations.conversation_ratings_bring_you_together"
              inline="mb:20"
            />
            <Row inline="jc:center" role="radiogroup">
              <Thumb isUp={false} isChosen={bringsUsTogether === false} onChoose={choose} />
              <Thumb isUp isChosen={bringsUsTogether === true} onChoose={choose} />
            </Row>
            <FadeIn visible={bringsUsTogether === false} inline="mt:30">
              <Label
                caption1Bold
                center
                tr="conversations.conversation_ratings_improve"
                inline="mb:12"
              />
              <Row inline="fw:wrap jc:center">
                {feedbackOptions.map(({ tr, value }) => (
                  <Pill
                    key={value}
                    white
                    autoMargin={false}
                    tr={tr}
                    selected={reasons.includes(value)}
                    inline="m:8 @cardShadow"
                    onPress={() => toggle(value)}
                  />
                ))}
              </Row>
            </FadeIn>
            {bringsUsTogether === undefined ? null : (
              <Pressable onPress={submit} hitSlop={12} inline="as:center mt:30">
                <Label
                  callout
                  semibold
                  color={Colors.primaryColor}
                  tr="conversations.conversation_ratings_submit"
                />
              </Pressable>
            )}
          </Column>
        </Column>
      </SlideOutTopAndFadeOut>
    </Column>
  );
}

interface ThumbProps {
  isUp: boolean;
  isChosen: boolean;
  onChoose: (isUp: boolean) => void;
}

function Thumb({ isUp, isChosen, onChoose }: ThumbProps) {
  const t = useTranslation();
  return (
    <Pressable
      button
      accessibilityRole="radio"
      accessibilityLabel={t(isUp ? 'accessibility.like' : 'accessibility.dislike')}
      aria-checked={isChosen}
      onPress={() => onChoose(isUp)}
      inline={['w:44 h:44 br:22 @center @mediumShadow', isUp ? 'ml:20' : '']}
      style={{ backgroundColor: isChosen ? Colors.primaryColor : Colors.backgroundColor }}
    >
      <ImageIcon
        icon={isUp ? 'thumbsUpIcon' : 'thumbsDownIcon'}
        color={isChosen ? Colors.backgroundColor : Colors.primaryColor}
      />
    </Pressable>
  );
}
