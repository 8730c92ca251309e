import { useRef, useState } from 'react';

import {
  Button,
  Column,
  Footer,
  ImageIcon,
  Label,
  Loading,
  Lottie,
  Row,
  StatusBar,
  Toolbar,
  type PageProps,
} from '@/components';
import { GamesFeedbackOptions } from '@/content/rules';
import { useCurrentPairing } from '@/core/profile';
import { useViewport } from '@/core/theme';
import {
  ConversationRatingBanner,
  ConversationTabsWrapper,
  type ConversationFrameHandle,
} from '@/features/conversations';
import {
  BookmarkSuccessToast,
  BookmarkToolbarIcon,
  NextStep,
  useBookmarkToast,
} from '@/features/shared';
import { ModalManager } from '@/navigation/postActivity';
import { useScreenNavigation } from '@/navigation/routes';
import confetti from '@assets/animations/confetti.json';
import type { CoupleGameRecord, CoupleGameResults } from '@contract/content';

import { GameHeader } from '../GameHeader';
import { CoupleGameResultsHeader } from './CoupleGameResultsHeader';
import { ResultCard } from './ResultCard';
import { ShareCoupleGame } from './ShareCoupleGame';

/** Plays once over the full width, anchored to the bottom. */
function Confetti() {
  const { width } = useViewport();
  return (
    <Column aria-hidden pointerEvents="none" inline="pos:absolute l:0 r:0 b:0">
      <Lottie once source={confetti} style={{ width, height: (width * 667) / 375 }} />
    </Column>
  );
}

interface ResultsProps {
  game: CoupleGameRecord;
  results: CoupleGameResults;
}

function Results({ game, results }: ResultsProps) {
  const { partnerName } = useCurrentPairing();
  const { goToCoupleGameChat } = useScreenNavigation();
  return (
    <Column inline="mh:20 mt:30">
      <CoupleGameResultsHeader {...results} />
      <ShareCoupleGame game={game} />
      <Label title2 accessibilityRole="header" tr="game.answers_title" inline="mt:30 mb:20" />
      <Label body tr="game.answers_body" inline="mb:20" />
      {results.questionResults.map((result, index) => (
        <ResultCard
          key={result.questionId}
          {...result}
          number={index + 1}
          options={game.questions[index]?.options ?? []}
        />
      ))}
      <Label title2 accessibilityRole="header" tr="game.next_steps" inline="mt:10 mb:20" />
      <NextStep icon="doneIcon" tr="game.discuss">
        <Button
          highlight
          tr="game.discuss_cta"
          trOptions={{ name: partnerName }}
          onPress={() => goToCoupleGameChat(game.id, 'game')}
          inline="as:stretch mt:20"
        />
      </NextStep>
    </Column>
  );
}

interface Props extends Partial<PageProps> {
  game: CoupleGameRecord;
  bookmark: () => Promise<{ success: boolean }>;
}

/** The results for each question, and the chat about the game. */
export function CoupleGameEnd({ game, bookmark, isVisible }: Props) {
  const { id, title, bookmarked, results } = game;
  const { goBack } = useScreenNavigation();
  const { toast, toggleBookmark } = useBookmarkToast(bookmark);
  const frame = useRef<ConversationFrameHandle>(null);
  const [isMainTab, setMainTab] = useState(true);

  const actions = (
    <Row>
      <BookmarkToolbarIcon bookmarked={bookmarked} onPress={toggleBookmark} />
      <ImageIcon icon="closeIcon" onPress={goBack} />
    </Row>
  );
  return (
    <Column inline="f:1 bg:@backgroundColor">
      <StatusBar dark />
      {results ? (
        <ConversationTabsWrapper
          ref={frame}
          item={game}
          type="game"
          isVisible={isVisible}
          toolbar={<Toolbar title={title} rightComponent={actions} />}
          header={<GameHeader game={game} bookmark={toggleBookmark} close={goBack} />}
          scrollViewProps={{ bounces: false }}
          onSetIsMainTabVisible={setMainTab}
        >
          <Results game={game} results={results} />
          <ConversationRatingBanner
            visible={game.hasUserAnswer && game.hasPartnerAnswer}
            conversationType="game"
            conversationId={id}
            feedbackOptions={GamesFeedbackOptions}
            onScrollTo={place => frame.current?.scrollTo(place)}
          />
          <Footer />
        </ConversationTabsWrapper>
      ) : (
        <>
          <Toolbar tr="weekly-quiz.loading_quiz" rightComponent={actions} />
          <Loading contain />
        </>
      )}
      <BookmarkSuccessToast ref={toast} isBookmarked={bookmarked} />
      {isVisible && isMainTab ? (
        <>
          <ModalManager />
          {results ? <Confetti /> : null}
        </>
      ) : null}
    </Column>
  );
}
CoupleGameEnd.displayName = 'CoupleGameEnd';
