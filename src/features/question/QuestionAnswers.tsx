import { memo } from 'react';

import { Column, FadeIn, ImageIcon, Label } from '@/components';
import { useCurrentPairing } from '@/core/profile';
import { PairBubble, PartnerBubbleRow, PrivacyDisclaimer, UserBubbleRow } from '@/features/shared';
import type { PackQuestionRecord, QuestionMessage, QuestionRecord } from '@contract/content';

interface Props {
  item: QuestionRecord | PackQuestionRecord;
  /** The service doesn't have the user's answer yet. */
  isSending?: boolean;
  onEdit?: () => void;
  onReact?: () => void;
  /** Only set during pairing: continues there. The note on privacy then always stays visible. */
  onPair?: () => void;
}

/** Both partners' answers. The partner's text is hidden until the user has answered. */
export function QuestionAnswers({ item, isSending, onEdit, onReact, onPair }: Props) {
  const { isTwained, partnerName } = useCurrentPairing();
  const { hasUserAnswer, messages } = item;
  const hint = 'hint' in item ? item.hint : undefined;
  return (
    <Column inline="pt:10">
      {onPair ? (
        <PrivacyDisclaimer shouldShow />
      ) : (
        <PrivacyDisclaimer
          shouldShow={!hasUserAnswer}
          setting="seenPrivacyDisclaimerDailyQuestion"
        />
      )}
      {processMessages(messages, hasUserAnswer).map(
        ({ fromUser, text, reaction, edited, locked }) =>
          fromUser ? (
            <UserBubbleRow
              key="user"
              first
              answer={text}
              style={isSending && { opacity: 0.5 }}
              partnerName={partnerName}
              reaction={reaction}
              edited={edited}
              onEdit={isSending ? undefined : onEdit}
              editable={Boolean(onEdit)}
            />
          ) : (
            <PartnerBubbleRow
              key="partner"
              first
              answer={text}
              showLocked={locked}
              reaction={reaction}
              edited={edited}
              addReaction={onReact}
            />
          ),
      )}
      {hint && !hasUserAnswer ? <DailyQuestionHint hint={hint} /> : null}
      {hasUserAnswer && !isTwained ? <PairBubble onPress={onPair} /> : null}
    </Column>
  );
}

interface DisplayedAnswer extends QuestionMessage {
  /** Hides the partner's answer until the user has answered. */
  locked: boolean;
}

/** Only the two answers. All later messages belong to the chat. */
const processMessages = (messages: QuestionMessage[], hasUserAnswer: boolean) =>
  messages.slice(0, 2).map((message): DisplayedAnswer => {
    const locked = !message.fromUser && !hasUserAnswer;
    return { ...message, locked, text: locked ? '' : message.text };
  });

/** A hint that helps users to begin their answer. */
const DailyQuestionHint = memo(function DailyQuestionHint({ hint }: { hint: string }) {
  return (
    <FadeIn visible duration={500} inline="f:1 ai:center p:40 mt:40">
      <ImageIcon icon="pencilIcon" size={45} color="lightGrey" />
      <Label title2 center lightest inline="mt:12">
        {hint}
      </Label>
    </FadeIn>
  );
});
