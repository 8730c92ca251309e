import {
  Column,
  Container,
  Error as ErrorView,
  Footer,
  HeaderButton,
  Image,
  Label,
  Loading,
  Pressable,
  RightShape,
  Separator,
  Tabs,
  Toolbar,
} from '@/components';
import { useExploreCategory, type CategoryHead } from '@/content/explore';
import { useSafeDimensions } from '@/core/theme';
import { useParams, useScreenNavigation } from '@/navigation/routes';
import { ExploreCategory } from '@contract/content';

import { CollectionItemList } from './CollectionItemList';
import { EmptyItems, useItemTabs } from './itemTabs';

/** The library's items in one category: an area, a content type or an expert. */
export function ExploreCategoryScreen() {
  const { categoryId = '', category = ExploreCategory.RelationshipArea } =
    useParams<'ExploreCategory'>();
  const { goBack } = useScreenNavigation();
  const { list, ...tabs } = useItemTabs();
  const { head, color, items, error, loading, refresh, listProps } = useExploreCategory(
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
          items ? (
            <EmptyItems list={list} />
          ) : error ? (
            <ErrorView source="explore_detail" error={error} retry={refresh} />
          ) : null
        }
        ListFooterComponent={loading ? <Loading transparent inline="h:100" /> : <Footer />}
      />
    </Container>
  );
}

interface CategoryHeaderProps {
  categoryId: string;
  category: ExploreCategory;
  head: CategoryHead;
  /** Accent colour of the category. */
  color?: string;
  tabs: Omit<ReturnType<typeof useItemTabs>, 'list'>;
}

const Portrait = ({ head, color }: Pick<CategoryHeaderProps, 'head' | 'color'>) => (
  <Image
    image={head.portraitImage}
    placeholderColor={color ?? 'transparent'}
    inline="w:60 h:60 br:30"
  />
);

const Picture = ({ image, color }: CategoryHead) =>
  image ? (
    <Column inline="h:50 @center">
      {color ? <RightShape height={50} color={color.hex} inline="pos:absolute" /> : null}
      <Image image={image} placeholder={false} resizeMode="contain" inline="w:50 h:50" />
    </Column>
  ) : null;

/** The header of a category, which scrolls with the list. */
function CategoryHeader({ categoryId, category, head, color, tabs }: CategoryHeaderProps) {
  const { top } = useSafeDimensions();
  const { goBack, goToExpert } = useScreenNavigation();
  const isExpert = category === ExploreCategory.Author;
  return (
    <Column style={{ paddingTop: top + 16 }}>
      <Column inline="ai:center ph:20">
        {isExpert ? <Portrait head={head} color={color} /> : <Picture {...head} />}
        <Label title1Bold center accessibilityRole="header" inline="mt:10">
          {head.title}
        </Label>
        <Label caption1 colorLight center inline="mt:6 mh:40">
          {head.subtitle}
        </Label>
        {isExpert ? (
          <Pressable
            testID={`explore_expert_${categoryId}`}
            hitSlop={10}
            onPress={() => goToExpert(categoryId)}
            inline="mt:10"
          >
            <Label callout tr="explore.see_expert_info" inline="c:@primaryColor" />
          </Pressable>
        ) : null}
      </Column>
      <Tabs {...tabs} inline="mt:16" />
      <Separator grey inline="mb:20" />
      <HeaderButton atop icon="backIcon" onPress={goBack} />
    </Column>
  );
}
