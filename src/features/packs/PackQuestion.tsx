import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { memo, useEffect, useRef } from 'react';

import { Select, type SelectHandle, type SelectOption } from '@/components';
import { useBookmarkButton } from '@/content/bookmarks';
import { withPack, type PackActions } from '@/content/packs';
import {
  isPartnerAnswerOpen,
  packQuestionsAreEqual,
  propsAreEqual,
  useGetIsGuidedPack,
} from '@/content/rules';
import { useTranslation } from '@/core/texts';
import { QuestionNavigator, QuestionScreen } from '@/features/question';
import { RouteNames, useParams, useScreenNavigation } from '@/navigation/routes';
import type { PackQuestionRecord, QuestionPackRecord } from '@contract/content';

import { PackQuestionBanner } from './PackQuestionBanner';

interface Props extends PackActions {
  pack: Pick<QuestionPackRecord, 'id' | 'image' | 'guide'>;
  question: PackQuestionRecord;
  /** "Question 2 of 7". */
  title: string;
  /** False for pages next to the visible one. */
  isVisible: boolean;
  next: () => void;
  prev: () => void;
  /** Opens the next question from the banner; undefined on the last page. */
  onNext?: () => void;
}

/** One question of a pack, with buttons to the previous and next one. */
export const PackQuestion = memo(
  function PackQuestion(props: Props) {
    const { pack, question, title, isVisible, next, prev, onNext } = props;
    const { addAnswer, editUserAnswer, addReaction, viewQuestion } = props;
    const { id, hasNonViewedAnswer } = question;
    const packId = pack.id;
    const t = useTranslation();
    const { goBack } = useScreenNavigation();
    const isGuided = useGetIsGuidedPack()(question);
    const menu = useRef<SelectHandle>(null);
    const bookmark = useBookmarkButton({
      item: withPack(question, pack),
      itemType: 'pack_question',
      source: 'pack_question',
    });

    const options = usePackMenu(question, { packId, bookmark: () => void bookmark() });

    const isNew = isVisible && hasNonViewedAnswer && isPartnerAnswerOpen(question);
    useEffect(() => {
      if (isNew) void viewQuestion(id);
    }, [isNew, id, viewQuestion]);

    return (
      <>
        <QuestionScreen
          conversation={{ type: 'pack_question', item: question }}
          isVisible={isVisible}
          close={goBack}
          send={text => void addAnswer(id, text)}
          editUserAnswer={text => editUserAnswer(id, text)}
          sendReaction={reaction => void addReaction(id, reaction)}
          bookmark={bookmark}
          onShowMoreOptions={() => menu.current?.openSelect()}
          Banner={<PackQuestionBanner {...{ question, packId, onNext }} />}
          QuestionNavigator={
            <QuestionNavigator {...{ title, next, prev }} theme={isGuided ? 'dark' : 'light'} />
          }
        />
        <Select ref={menu} title={t('packs.more_options_title')} options={options} />
      </>
    );
  },
  propsAreEqual<Props>({ question: packQuestionsAreEqual, pack: (a, b) => a.id === b.id }),
);

/** Goes back to the pack if the user came from there, and opens it otherwise. */
function useOpenPack(packId: string) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { source } = useParams<'PackQuestions'>();
  const { goBack, replaceToQuestionPack } = useScreenNavigation();
  return () => {
    const { routes, index } = navigation.getState();
    const below = routes[index - 1];
    const isPack =
      below?.name === RouteNames.QuestionPack &&
      (below.params as { packId?: string } | undefined)?.packId === packId;
    if (isPack) goBack();
    else replaceToQuestionPack(packId, source);
  };
}

/** The menu with further actions for a question from a pack. */
function usePackMenu(
  question: PackQuestionRecord,
  { packId, bookmark }: { packId: string; bookmark: () => void },
): SelectOption[] {
  const t = useTranslation();
  const { goToExpert } = useScreenNavigation();
  const openPack = useOpenPack(packId);
  const { bookmarked, guide } = question;
  const expert = useGetIsGuidedPack()(question) ? guide?.author : undefined;
  return [
    { title: t('packs.more_options_go_to_pack'), icon: 'visitIcon', onPress: openPack },
    bookmarked
      ? { title: t('packs.more_options_unbookmark'), icon: 'bookmarkedIcon', onPress: bookmark }
      : { title: t('packs.more_options_bookmark'), icon: 'bookmarkIcon', onPress: bookmark },
    ...(expert
      ? [
          {
            title: t('packs.more_options_see_expert'),
            icon: 'bookIcon',
            onPress: () => goToExpert(expert.id),
          } as const,
        ]
      : []),
  ];
}
