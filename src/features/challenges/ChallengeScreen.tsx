import {
  Button,
  Column,
  Footer,
  HtmlLabel,
  Label,
  Loading,
  QueryView,
  Ribbon,
  ScrollableContainer,
  StatusBar,
  Toolbar,
} from '@/components';
import { useCurrentChallenge, useJoinChallenge } from '@/content/challenges';
import { daysFromNow } from '@/content/rules';
import { useTrackOpen } from '@/core/analytics';
import { Colors, useSafeDimensions } from '@/core/theme';
import { useParams, useScreenNavigation } from '@/navigation/routes';
import { ChallengeStatus, type ChallengeRecord } from '@contract/challenges';

import { ChallengeDetails } from './ChallengeDetails';
import { ChallengeHeader } from './ChallengeHeader';
import { ChallengeProgress } from './ChallengeProgress';
import { ChallengeReward } from './ChallengeReward';

/** As far as the challenge is known when the screen opens. */
const viewedEvent = (challenge?: ChallengeRecord, source?: string) => {
  const { currentNumberOfConversations: progress, targetNumberOfConversations: target } =
    challenge ?? {};
  return {
    year_month: '',
    challenge_id: challenge?.challengeId,
    days_left: challenge ? daysFromNow(challenge.endsAt) : 0,
    progress,
    complete: progress !== undefined && target !== undefined && progress >= target,
    target,
    source,
  };
};

function EndDateRibbon({ endsAt }: { endsAt: string }) {
  const days = daysFromNow(endsAt);
  return (
    <Column inline="as:center mt:30">
      <Ribbon highlightColor={Colors.fandango} shadowColor={Colors.dark}>
        {days <= 1 ? (
          <HtmlLabel caption1 white tr="challenges.detail_remaining_day" />
        ) : (
          <HtmlLabel caption1 white tr="challenges.detail_remaining_days" trOptions={{ days }} />
        )}
      </Ribbon>
    </Column>
  );
}

function Challenge({ challenge }: { challenge: ChallengeRecord }) {
  const { goBack } = useScreenNavigation();
  const { top } = useSafeDimensions(0);
  const { joinChallenge, loading } = useJoinChallenge();
  const { challengeId, status, title, teaser, endsAt } = challenge;
  const isOutside = status === ChallengeStatus.notJoined || status === ChallengeStatus.left;
  return (
    <ScrollableContainer
      fill
      bounces={false}
      header={<Toolbar title={title} back={goBack} />}
      imageHeader={{
        // Fixed, so that it isn't lower on a narrow phone, where the title needs more lines.
        imageHeight: 190 + top,
        disableParallax: true,
        children: <ChallengeHeader challenge={challenge} />,
      }}
    >
      <StatusBar dark />
      <Column inline="fg:1 bg:@backgroundColor">
        <Label body inline="pt:20 ph:20">
          {teaser}
        </Label>
        <EndDateRibbon endsAt={endsAt} />
        {isOutside ? (
          <Button
            tr="challenges.detail_join_cta"
            loading={loading}
            onPress={() => joinChallenge(challengeId)}
            inline="mh:20 mt:30"
          />
        ) : null}
        {status === ChallengeStatus.notJoined ? null : <ChallengeProgress challenge={challenge} />}
        <ChallengeReward challenge={challenge} />
        <ChallengeDetails challenge={challenge} />
        <Footer />
      </Column>
    </ScrollableContainer>
  );
}

/** The month's challenge, with buttons to join, share and leave it. */
export function ChallengeScreen() {
  const { source } = useParams<'Challenge'>();
  const { goBack } = useScreenNavigation();
  const { challenge, error, refresh } = useCurrentChallenge();
  useTrackOpen('challenge_viewed', viewedEvent(challenge, source));
  return (
    <QueryView
      data={challenge}
      error={error}
      refresh={refresh}
      source="challenge"
      goBack={goBack}
      placeholder={<Loading fill goBack={goBack} />}
    >
      {found => <Challenge challenge={found} />}
    </QueryView>
  );
}
