import { Container, Error as ErrorView, Footer, Loading, Toolbar } from '@/components';
import { useExploreCategory } from '@/content/explore';
import { useParams, useScreenNavigation } from '@/navigation/routes';
import { ExploreCategory, type ItemLists } from '@contract/content';

import { CollectionItemList } from '../lists/CollectionItemList';
import { EmptyAnswered, EmptyUnanswered } from '../lists/EmptyLists';
import { useItemTabs } from '../lists/useItemTabs';
import { CategoryHeader } from './CategoryHeader';

const EMPTY: { [List in keyof ItemLists]?: typeof EmptyAnswered } = {
  unansweredItems: EmptyUnanswered,
  answeredItems: EmptyAnswered,
};

/** What the library holds on one area, of one kind or by one expert. */
export function ExploreCategoryScreen() {
  const { categoryId = '', category = ExploreCategory.RelationshipArea } =
    useParams<'ExploreCategory'>();
  const { goBack } = useScreenNavigation();
  const { list, ...tabs } = useItemTabs();
  const { head, color, items, error, isLoading, refresh, listProps } = useExploreCategory(
    categoryId,
    category,
    list,
  );

  if (!head)
    return error ? (
      <ErrorView source="explore_detail" error={error} retry={refresh} goBack={goBack} />
    ) : (
      <Loading fill goBack={goBack} />
    );

  const Empty = items ? EMPTY[list] : undefined;
  return (
    <Container fill>
      <CollectionItemList
        key={`list_${list}`}
        {...listProps}
        source="explore_detail"
        where={`explore_${list}`}
        header={<Toolbar title={head.title} back={goBack} />}
        ListHeaderComponent={<CategoryHeader {...{ categoryId, category, head, color, tabs }} />}
        ListEmptyComponent={
          Empty ? (
            <Empty />
          ) : error && !items ? (
            <ErrorView source="explore_detail" error={error} retry={refresh} />
          ) : null
        }
        ListFooterComponent={isLoading ? <Loading transparent inline="h:100" /> : <Footer />}
      />
    </Container>
  );
}
