import {
  Column,
  HeaderButton,
  Image,
  Label,
  Pressable,
  RightShape,
  Separator,
  Tabs,
} from '@/components';
import type { CategoryHead } from '@/content/explore';
import { useSafeDimensions } from '@/core/theme';
import { useScreenNavigation } from '@/navigation/routes';
import { ExploreCategory } from '@contract/content';

import type { useItemTabs } from '../lists/useItemTabs';

interface Props {
  categoryId: string;
  category: ExploreCategory;
  head: CategoryHead;
  /** Accent colour of the category. */
  color?: string;
  tabs: Omit<ReturnType<typeof useItemTabs>, 'list'>;
}

const Portrait = ({ head, color }: Pick<Props, 'head' | 'color'>) => (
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

/** Scrolls away with the list below it. */
export function CategoryHeader({ categoryId, category, head, color, tabs }: Props) {
  const { top } = useSafeDimensions();
  const { goBack, goToExpert } = useScreenNavigation();
  const isExpert = category === ExploreCategory.Author;
  return (
    <Column style={{ paddingTop: top + 16 }}>
      <Column inline="ai:center ph:60">
        {isExpert ? <Portrait head={head} color={color} /> : <Picture {...head} />}
        <Label title1Bold center accessibilityRole="header" inline="mt:10">
          {head.title}
        </Label>
        <Label caption1 colorLight center inline="mt:6">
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
