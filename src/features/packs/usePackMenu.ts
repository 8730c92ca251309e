import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';

import type { SelectOption } from '@/components';
import { useGetIsGuidedPack } from '@/content/rules';
import { useTranslation } from '@/core/texts';
import { RouteNames, useParams, useScreenNavigation } from '@/navigation/routes';
import type { PackQuestionRecord } from '@contract/content';

/** Back to the pack where the user came from it, else on to it. */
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

/** What else can be done with a question of a pack. */
export function usePackMenu(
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
