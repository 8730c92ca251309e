import { Column } from '@/components';
import { useCurrentPairing } from '@/core/profile';
import { PairBubble, PartnerBubbleRow, PrivacyDisclaimer, UserBubbleRow } from '@/features/shared';
import type { PackQuestionRecord, QuestionRecord } from '@contract/content';

import { processMessages } from './answers';
import { DailyQuestionHint } from './DailyQuestionHint';

interface Props {
  item: QuestionRecord | PackQuestionRecord;
  onEdit?: () => void;
  onReact?: () => void;
  /** Instead of the pairing pages; for a page that stands among them. */
  onPair?: () => void;
}

/** What the two have answered, the partner's words behind a lock until the user has. */
export function QuestionAnswers({ item, onEdit, onReact, onPair }: Props) {
  const { isTwained, partnerName } = useCurrentPairing();
  const { hasUserAnswer, messages } = item;
  const hint = 'hint' in item ? item.hint : undefined;
  return (
    <Column inline="pt:10">
      <PrivacyDisclaimer shouldShow={!hasUserAnswer} setting="seenPrivacyDisclaimerDailyQuestion" />
      {processMessages(messages, hasUserAnswer).map(
        ({ fromUser, text, reaction, edited, locked }) =>
          fromUser ? (
            <UserBubbleRow
              key="user"
              first
              answer={text}
              partnerName={partnerName}
              reaction={reaction}
              edited={edited}
              onEdit={onEdit}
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
