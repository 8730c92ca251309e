import { memo, useRef, useState, type Ref } from 'react';

import {
  Button,
  Container,
  FadeBelow,
  Footer,
  List,
  QueryView,
  SlideInBottom,
  Tabs,
  Toolbar,
} from '@/components';
import { usePackEvent, useQuestionPack } from '@/content/packs';
import { propsAreEqual, questionPacksAreEqual, useGetIsGuidedPack } from '@/content/rules';
import { useAnalytics, useTrackOpenOnData } from '@/core/analytics';
import { useAppDimensions, useViewport } from '@/core/theme';
import { GuidedVideoPlayer, type VideoHandle } from '@/features/conversations';
import { BookmarkSuccessToast, BookmarkToolbarIcon, useBookmarkToast } from '@/features/shared';
import { keyedScreen, useParams, useScreenNavigation } from '@/navigation/routes';
import type { Guide, QuestionPackRecord } from '@contract/content';

import { PackHeader } from './PackHeader';
import { PackIntro } from './PackIntro';
import { QuestionCard } from './QuestionCard';
import { usePackTabs } from './usePackTabs';

export const QuestionPack = keyedScreen('packId', Pack);

function Pack() {
  const { packId = '', source } = useParams<'QuestionPack'>();
  const { goBack } = useScreenNavigation();
  const { questionPack, bookmarkPack, error, loading, refresh } = useQuestionPack(packId);
  const describe = usePackEvent();
  useTrackOpenOnData('pack_viewed', { ...(questionPack && describe(questionPack)), source });
  return (
    <QueryView data={questionPack} {...{ error, loading, refresh, goBack }} source="question_pack">
      {pack => <PackDetails pack={pack} source={source} bookmark={bookmarkPack} />}
    </QueryView>
  );
}

interface Props {
  pack: QuestionPackRecord;
  source?: string;
  bookmark: () => Promise<{ success: boolean }>;
}

/** A pack's picture and description above its questions. */
const PackDetails = memo(
  function PackDetails({ pack, source, bookmark }: Props) {
    const { id, title, image, guide, questions, answeredQuestions, totalQuestions } = pack;
    const isGuided = useGetIsGuidedPack()(pack);
    const { goBack, goToPackQuestion } = useScreenNavigation();
    const { width } = useViewport();
    const { headerRatio } = useAppDimensions();
    const { toast, toggleBookmark } = useBookmarkToast(bookmark);
    const video = useRef<VideoHandle>(null);
    const [introHeight, setIntroHeight] = useState(0);

    const isBegun = answeredQuestions > 0;
    const isOpen = answeredQuestions < totalQuestions;
    const { tabs, showsAnswered } = usePackTabs(pack.nonViewedPartnerAnswers);
    const hasTabs = isBegun && isOpen;
    const rows = questions
      .map((question, index) => ({ question, index: index + 1 }))
      .filter(({ question }) => !hasTabs || question.hasUserAnswer === showsAnswered);

    const goOn = () => {
      const next = questions.findIndex(({ hasUserAnswer }) => !hasUserAnswer);
      goToPackQuestion(id, { index: Math.max(next, 0) }, source);
    };

    const tabBar = hasTabs ? <Tabs {...tabs} inline="bg:@backgroundColor" /> : null;
    return (
      <Container fill>
        <List
          data={rows}
          keyExtractor={({ question }) => `_question_pack_item_${question.id}`}
          renderItem={({ item }) => <QuestionCard {...item} pack={pack} source={source} />}
          extraData={pack}
          imageHeader={{
            imageUri: ((isGuided && guide?.image) || image)?.url,
            aspectRatio: headerRatio,
            children: <PackHeader {...{ pack, isGuided }} onBookmark={toggleBookmark} />,
          }}
          ListHeaderComponent={
            <>
              <PackIntro
                {...{ pack, isGuided }}
                onPlay={onPlaying => video.current?.play(onPlaying)}
                onHeight={setIntroHeight}
              />
              {tabBar}
            </>
          }
          ListFooterComponent={<Footer extraMargin={60} />}
          header={
            <Toolbar
              title={title}
              back={goBack}
              rightComponent={
                <BookmarkToolbarIcon
                  bookmarked={pack.bookmarked}
                  onPress={toggleBookmark}
                  inline="ml:16"
                />
              }
            />
          }
          stickyHeader={tabBar}
          stickyHeaderOffset={width / headerRatio + introHeight}
        />
        <BookmarkSuccessToast
          ref={toast}
          isBookmarked={pack.bookmarked}
          withBottomMargin={isOpen}
        />
        <SlideInBottom visible={isOpen} inline="@bottom">
          <FadeBelow />
          <Button
            below
            tr={isBegun ? 'packs.continue_pack_cta' : 'packs.start_cta'}
            onPress={goOn}
            inline="mh:20"
          />
        </SlideInBottom>
        {isGuided && guide ? <PackVideo ref={video} pack={pack} guide={guide} /> : null}
      </Container>
    );
  },
  propsAreEqual({ pack: questionPacksAreEqual }),
);

interface PackVideoProps {
  pack: QuestionPackRecord;
  guide: Guide;
  ref: Ref<VideoHandle>;
}

/** The expert's video of a pack. Tracks how much of it was watched. */
function PackVideo({ pack, guide, ref }: PackVideoProps) {
  const analytics = useAnalytics();
  const data = { id: pack.id, name: pack.invariantTitle };
  return (
    <GuidedVideoPlayer
      ref={ref}
      guide={guide}
      onStart={() => analytics.track('pack_video_played', data)}
      onClose={({ progress, muted }) =>
        analytics.track('pack_video_closed', {
          ...data,
          completion: progress.toFixed(2),
          audio: muted ? 'off' : 'on',
        })
      }
    />
  );
}
