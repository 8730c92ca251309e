import { Column, ImageIcon, Label, Row, Separator, type IconName } from '@/components';
import { useDateFormat } from '@/core/dates';
import { useTranslation, type TextKey } from '@/core/texts';
import type { ChallengeRecord } from '@contract/challenges';

interface DetailProps {
  icon: IconName;
  tr: TextKey;
  text: string;
}

const Detail = ({ icon, tr, text }: DetailProps) => (
  <Row inline="mv:10">
    <ImageIcon icon={icon} size={32} />
    <Column inline="f:1 ml:20">
      <Label caption1 lightest tr={tr} />
      <Label body>{text}</Label>
    </Column>
  </Row>
);

/** What counts for the challenge, until when, and what it is about. */
export function ChallengeDetails({ challenge }: { challenge: ChallengeRecord }) {
  const t = useTranslation();
  const format = useDateFormat();
  const { startsAt, endsAt, targetNumberOfConversations: target } = challenge;
  const listed = (names: string[]) => names.join(', ') || t('challenges.detail_any');
  return (
    <Column inline="ph:20">
      <Separator />
      <Column inline="mv:20">
        <Detail
          icon="goalIcon"
          tr="challenges.detail_target"
          text={t('challenges.detail_target_text', { target })}
        />
        <Detail
          icon="hourglassIcon"
          tr="challenges.detail_time_frame"
          text={[startsAt, endsAt].map(date => format('d MMM yyyy', new Date(date))).join(' - ')}
        />
        <Detail
          icon="elegibleTypeIcon"
          tr="challenges.detail_elegible_types"
          text={listed(challenge.conversationTypes.map(type => type.contentTypeName))}
        />
        <Detail
          icon="elegibleAreaIcon"
          tr="challenges.detail_elegible_areas"
          text={listed(challenge.relationshipAreas.map(area => area.name))}
        />
      </Column>
      <Separator />
      <Row inline="mv:20 ai:flex-start">
        <ImageIcon icon="infoIcon" size={32} />
        <Column inline="f:1 ml:20">
          <Label title2 accessibilityRole="header" tr="challenges.detail_challenge_details" />
          <Label body inline="mv:22">
            {challenge.description}
          </Label>
        </Column>
      </Row>
    </Column>
  );
}
