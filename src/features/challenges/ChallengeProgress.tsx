import {
  Button,
  Column,
  HtmlLabel,
  ImageIcon,
  Label,
  ProgressBar,
  Row,
  Separator,
} from '@/components';
import { useTranslation } from '@/core/texts';
import { Colors } from '@/core/theme';
import { formatNumber } from '@/lib/utils';
import { useScreenNavigation } from '@/navigation/routes';
import { ChallengeStatus, type ChallengeRecord } from '@contract/challenges';

interface Props {
  challenge: ChallengeRecord;
}

/** How many users have completed the challenge. The current user is listed first. */
function Completions({ challenge: { status, numberOfCompletions } }: Props) {
  const t = useTranslation();
  const isAmongThem = status === ChallengeStatus.completed;
  const others = numberOfCompletions - (isAmongThem ? 1 : 0);
  const count = t('challenges.detail_participants_count', { count: formatNumber(others) });
  return (
    <Row inline="mt:18">
      <Column inline="w:16 h:16 br:8 @center bg:@disabled">
        <ImageIcon icon="doneIcon" size={16} light />
      </Column>
      <HtmlLabel caption2 colorLight numberOfLines={1} inline="ml:6">
        {isAmongThem ? `${t('challenges.detail_you_and')} ${count}` : count}
      </HtmlLabel>
    </Row>
  );
}

export function ChallengeProgress({ challenge }: Props) {
  const { goToToday } = useScreenNavigation();
  const { currentNumberOfConversations: count, targetNumberOfConversations: target } = challenge;
  const color = count >= target ? Colors.tertiaryColor : Colors.primaryColor;
  return (
    <Column inline="bg:@primaryColorLighter p:20 pt:25 mt:30">
      <Row inline="ai:baseline">
        <Label title2Bold color={color}>
          {count}
        </Label>
        <Label body> / {target} </Label>
        <Label body tr="challenges.detail_answered_count" />
      </Row>
      <ProgressBar
        progress={count / target}
        height={10}
        borderRadius={10}
        color={color}
        unfilledColor={Colors.lightGrey}
        inline="mt:10"
      />
      <Completions challenge={challenge} />
      {challenge.status === ChallengeStatus.joined ? (
        <>
          <Separator inline="mt:16 mb:20" />
          <Button tr="challenges.detail_start_cta" onPress={() => goToToday()} />
        </>
      ) : null}
    </Column>
  );
}
