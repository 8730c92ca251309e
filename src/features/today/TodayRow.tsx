import { Section } from '@/components';
import { useIsFeedOutdated } from '@/content/today';
import { useFeatures } from '@/core/toggles';
import { ChallengeCard } from '@/features/challenges';
import { CoupleGameCard } from '@/features/games';
import { DailyQuestionCard, useShareQuestion } from '@/features/question';
import { PartnerQuizCard } from '@/features/quizzes';
import { RecommendedForYou } from '@/features/recommendations';
import { HappyAnniversaryCard } from '@/features/specialDates';
import { D0_COUPLE_GAME_ID, QUESTION_PACK_COLLECTION_ID } from '@/lib/config';
import { useScreenNavigation } from '@/navigation/routes';
import { ChallengeStatus, type ChallengeRecord } from '@contract/challenges';
import {
  TodayItemType,
  type CollectionRecord,
  type CoupleGameRecord,
  type QuestionRecord,
  type QuizRecord,
  type TodayItem,
} from '@contract/content';

import { CollectionCarousel } from './CollectionCarousel';
import { DailyConversationTimer } from './DailyConversationTimer';
import { PairingPendingTask, usePendingTasks } from './pairing';

const SOURCE = 'home';

interface First {
  /** The feed begins with this entry. */
  first?: boolean;
}

function TodayQuestion({ question, first }: First & { question: QuestionRecord }) {
  const shareQuestion = useShareQuestion();
  const { goToQuestion } = useScreenNavigation();
  const isFeedOutdated = useIsFeedOutdated();
  const { isD0, id } = question;
  // Without an id, the screen waits for today's question instead of showing yesterday's.
  const open = () => goToQuestion(isFeedOutdated() ? undefined : id, SOURCE);
  return (
    <Section
      first={first}
      padding={20}
      titleTr={isD0 ? 'home.heading_question_d0' : 'home.heading_conversation'}
      onShare={isD0 ? undefined : () => void shareQuestion(question, 'home')}
    >
      <DailyQuestionCard {...question} source={SOURCE} open={open} showCount />
    </Section>
  );
}

const TodayQuiz = ({ partnerQuiz, first }: First & { partnerQuiz: QuizRecord }) => (
  <Section
    first={first}
    padding={20}
    titleTr={partnerQuiz.isD0 ? 'home.heading_quiz_d0' : 'home.heading_conversation'}
  >
    <PartnerQuizCard {...partnerQuiz} source="home" showCount />
  </Section>
);

const TodayCoupleGame = ({ coupleGame, first }: First & { coupleGame: CoupleGameRecord }) => (
  <Section
    first={first}
    padding={20}
    titleTr={
      coupleGame.id === D0_COUPLE_GAME_ID ? 'home.welcome_game' : 'home.heading_conversation'
    }
  >
    <CoupleGameCard {...coupleGame} source="home" />
  </Section>
);

/** Only an invitation: participants see their progress in the header. */
function TodayChallenge({ challenge }: { challenge: ChallengeRecord }) {
  const { hasChallenges } = useFeatures();
  const { notJoined, left } = ChallengeStatus;
  const isOpen = challenge.status === notJoined || challenge.status === left;
  if (!hasChallenges || !isOpen) return null;
  return (
    <Section padding={20} titleTr="challenges.heading_challenges">
      <ChallengeCard {...challenge} />
    </Section>
  );
}

function TodayCollection({ collection, first }: First & { collection: CollectionRecord }) {
  const { goToAllQuestionPacks, goToCollectionDetail } = useScreenNavigation();
  const { id, title, subtitle, total, items } = collection;
  if (!items?.length) return null;
  const openAll = () =>
    id === QUESTION_PACK_COLLECTION_ID ? goToAllQuestionPacks() : goToCollectionDetail(id);
  return (
    <Section
      first={first}
      title={title}
      subtitle={subtitle}
      count={total}
      onPress={total > items.length ? openAll : undefined}
    >
      <CollectionCarousel collection={collection} />
    </Section>
  );
}

function PairingRow() {
  const { hasPairingPendingTask } = usePendingTasks();
  return hasPairingPendingTask ? <PairingPendingTask /> : null;
}

/** Renders one entry of the feed. Some types show nothing in this app. */
export function TodayRow({ entry: { type, item, first } }: { entry: TodayItem }) {
  switch (type) {
    case TodayItemType.HappyAnniversary:
      return <HappyAnniversaryCard />;
    case TodayItemType.Question:
      return item && <TodayQuestion question={item} first={first} />;
    case TodayItemType.PairingCard:
      return <PairingRow />;
    case TodayItemType.NewDailyConversationBand:
      return <DailyConversationTimer />;
    case TodayItemType.RecommendedForYou:
      return item && <RecommendedForYou recommendation={item} />;
    case TodayItemType.Quiz:
      return item && <TodayQuiz partnerQuiz={item} first={first} />;
    case TodayItemType.CoupleGame:
      return item && <TodayCoupleGame coupleGame={item} first={first} />;
    case TodayItemType.Collection:
      return item && <TodayCollection collection={item} first={first} />;
    case TodayItemType.Challenge:
      return item && <TodayChallenge challenge={item} />;
    default:
      return null;
  }
}
