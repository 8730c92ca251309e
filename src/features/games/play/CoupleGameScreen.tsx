import { useEffect, useRef, useState } from 'react';

import { Container, QueryView, StatusBar, Swiper, type SwiperHandle } from '@/components';
import { useCoupleGame } from '@/content/games';
import { usePicksKey } from '@/content/unsentPicks';
import { useTranslation } from '@/core/texts';
import { Colors } from '@/core/theme';
import { StepsHeader } from '@/features/shared';
import { useEffectEvent } from '@/lib/hooks';
import { keyedScreen, useParams, useScreenNavigation } from '@/navigation/routes';
import type { CoupleGameRecord } from '@contract/content';
import type { CoupleGameAnswer } from '@contract/games';

import { CoupleGameAwaiting } from '../results/CoupleGameAwaiting';
import { CoupleGameEnd } from '../results/CoupleGameEnd';
import { CoupleGameProcessing } from '../results/CoupleGameProcessing';
import { GameQuestion } from './GameQuestion';
import { CoupleGameStep, getInitialPage, processGame } from './gameRules';
import { CoupleGameIntro, CoupleGamePartnerStart, CoupleGameStart } from './IntroPages';
import { usePicks } from './usePicks';

const { Waiting, LoadingResults, Results, UserQuestion, PartnerQuestion } = CoupleGameStep;
const WITHOUT_BACK_BUTTON = [Waiting, LoadingResults, Results];

interface Props {
  game: CoupleGameRecord;
  answerGame: (answers: CoupleGameAnswer[]) => Promise<boolean>;
  viewGame: () => Promise<void>;
  bookmark: () => Promise<{ success: boolean }>;
}

/** First all questions about the user, then all about the partner, and finally the results. */
function GamePager({ game, answerGame, viewGame, bookmark }: Props) {
  const t = useTranslation();
  const { goBack } = useScreenNavigation();
  const pager = useRef<SwiperHandle>(null);
  const { picks, pickOwn, pickGuess, isSending, hasFailed, send } = usePicks(game, answerGame);
  const [initialPage, setInitialPage] = useState(() => getInitialPage(game, picks));
  const [page, setPage] = useState(initialPage);

  const step = processGame(game)[page];
  const isQuestion = step?.type === UserQuestion || step?.type === PartnerQuestion;
  const hasBackButton = step && !WITHOUT_BACK_BUTTON.includes(step.type);
  // The user has played in another window or on another device.
  if (game.hasUserAnswer && hasBackButton) {
    setInitialPage(getInitialPage(game));
    setPage(getInitialPage(game));
  }
  const goToPrevious = page === 0 ? goBack : () => pager.current?.previous();

  const isRevealing = step?.type === Waiting || step?.type === LoadingResults;
  const sendPicks = useEffectEvent(() => void send());
  useEffect(() => {
    if (isRevealing) sendPicks();
  }, [isRevealing]);
  const reveal = async () => {
    if (await send()) pager.current?.next();
  };

  const isSeen = step?.type === Results && game.hasNonViewedAnswer;
  useEffect(() => {
    if (isSeen) void viewGame();
  }, [isSeen, viewGame]);

  const { questions, numberOfQuestions: total } = game;
  const questionPages = (isUser: boolean) =>
    questions.map((question, questionIndex) => (
      <GameQuestion
        key={`${isUser ? 'own' : 'guess'}-${question.id}`}
        {...{ question, isUser, questionIndex, total }}
        optionId={picks[question.id]?.[isUser ? 'correctOptionId' : 'guessOptionIdForPartner']}
        onAnswer={isUser ? pickOwn : pickGuess}
      />
    ));
  return (
    <>
      <Swiper
        key={initialPage}
        ref={pager}
        initialIndex={initialPage}
        onPageSelected={({ index }) => index !== undefined && setPage(index)}
      >
        <CoupleGameIntro key="intro" game={game} bookmark={bookmark} />
        <CoupleGameStart key="start" game={game} />
        {questionPages(true)}
        <CoupleGamePartnerStart key="partner" game={game} />
        {questionPages(false)}
        <CoupleGameProcessing
          key="reveal"
          loading={isSending}
          reveal={reveal}
          leave={hasFailed ? goBack : undefined}
        />
        {game.hasPartnerAnswer ? (
          <CoupleGameEnd key="end" game={game} bookmark={bookmark} />
        ) : (
          <CoupleGameAwaiting key="end" game={game} />
        )}
      </Swiper>
      <StepsHeader
        title={t('game.card_title')}
        subtitle={game.title}
        color={Colors.tertiaryColor}
        progress={isQuestion ? step.index / total : undefined}
        goBack={hasBackButton ? goToPrevious : undefined}
        hasPrevious={hasBackButton}
      />
    </>
  );
}

export const CoupleGameScreen = keyedScreen('coupleGameId', Game);

function Game() {
  const { coupleGameId, source } = useParams<'CoupleGame'>();
  const { goBack } = useScreenNavigation();
  const { game, error, loading, refresh, ...actions } = useCoupleGame(coupleGameId, source);
  const picksKey = usePicksKey();
  return (
    <Container fill>
      <StatusBar dark />
      <QueryView
        data={game}
        error={error}
        loading={loading}
        refresh={refresh}
        source="couple_game"
        goBack={goBack}
      >
        {found => <GamePager key={picksKey} game={found} {...actions} />}
      </QueryView>
    </Container>
  );
}
