import { Container, QueryView, Tabs, Toolbar } from '@/components';
import { useQuestionPacks } from '@/content/packs';
import { Colors } from '@/core/theme';
import { CollectionItemList } from '@/features/explore';
import { useScreenNavigation } from '@/navigation/routes';
import { ItemType, type QuestionPackRecord } from '@contract/content';

import { usePackTabs } from './usePackTabs';

const isFinished = ({ answeredQuestions, totalQuestions }: QuestionPackRecord) =>
  answeredQuestions === totalQuestions;

/** All packs. After the user has finished one, there are separate tabs for finished packs. */
export function QuestionPacks() {
  const { goBack } = useScreenNavigation();
  const packs = useQuestionPacks();
  const { tabs, showsAnswered } = usePackTabs();
  const hasTabs = packs.data?.some(isFinished) ?? false;
  return (
    <Container fill>
      <Toolbar
        tr="packs.all_packs"
        back={goBack}
        borderColor={hasTabs ? Colors.transparent : undefined}
      />
      {hasTabs ? <Tabs {...tabs} /> : null}
      <QueryView {...packs} source="question_packs">
        {all => (
          <CollectionItemList
            key={`packs_${showsAnswered}`}
            footer
            source="today"
            where="question_packs"
            data={all
              .filter(pack => isFinished(pack) === (hasTabs && showsAnswered))
              .map(item => ({ type: ItemType.questionPack, item }))}
          />
        )}
      </QueryView>
    </Container>
  );
}
