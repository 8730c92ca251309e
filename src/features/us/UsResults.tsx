import { Fragment, useState } from 'react';

import { Banner, Card, Column, ImageIcon, Label, Pressable, Row, Separator } from '@/components';
import { useCurrentPairing } from '@/core/profile';
import { Colors } from '@/core/theme';
import { CompleteQuizBanner, satisfactionToIcon } from '@/features/quizzes';
import { PairingIcon, UserAvatar } from '@/features/shared';
import { useScreenNavigation } from '@/navigation/routes';

interface QuizTopic {
  quizId: string;
  title: string;
  /** From 1 to 5, once there is a result. */
  userSatisfaction?: number;
  partnerSatisfaction?: number;
}

/** With fewer results there is little to compare. */
const ENOUGH_RESULTS = 4;

function Header() {
  const { isTwained, name, partnerName } = useCurrentPairing();
  const { goToPairing } = useScreenNavigation();
  const title = { callout: true, semibold: true, numberOfLines: 1, inline: 'mt:6' } as const;
  return (
    <Row inline="p:16 jc:space-between">
      <Column inline="ai:center">
        <UserAvatar isUser size={40} />
        <Label {...title}>{name}</Label>
      </Column>
      <Column inline="ai:center">
        {isTwained ? <UserAvatar size={40} /> : <PairingIcon size={40} source="us" />}
        {isTwained ? (
          <Label {...title}>{partnerName}</Label>
        ) : (
          <Pressable onPress={() => goToPairing('us')}>
            <Label {...title} color={Colors.highlight} tr="us.add_partner" />
          </Pressable>
        )}
      </Column>
    </Row>
  );
}

/** Both partners' results for the topics of their quizzes. */
export function UsResults({ topics }: { topics: QuizTopic[] }) {
  const { goToQuizResults } = useScreenNavigation();
  const [unanswered, setUnanswered] = useState<QuizTopic>();
  const withResult = topics.filter(topic => topic.userSatisfaction || topic.partnerSatisfaction);

  const open = (topic: QuizTopic) => {
    if (topic.userSatisfaction) goToQuizResults(topic.quizId);
    else if (topic.partnerSatisfaction) setUnanswered(topic);
  };
  return (
    <Card inline="mh:20 mb:20">
      <Header />
      {withResult.length < ENOUGH_RESULTS ? <Banner icon="statsIcon" tr="us.empty_body" /> : null}
      {topics.map(topic => (
        <Fragment key={topic.quizId}>
          <Separator />
          <Pressable inline="fd:row ai:center p:16" onPress={() => open(topic)}>
            <ImageIcon icon={satisfactionToIcon(topic.userSatisfaction)} color="primaryColor" />
            <Label callout center inline="f:1 mh:12">
              {topic.title}
            </Label>
            <ImageIcon icon={satisfactionToIcon(topic.partnerSatisfaction)} color="highlight" />
          </Pressable>
        </Fragment>
      ))}
      <CompleteQuizBanner
        show={unanswered !== undefined}
        topic={unanswered?.title}
        dismiss={() => setUnanswered(undefined)}
      />
    </Card>
  );
}
