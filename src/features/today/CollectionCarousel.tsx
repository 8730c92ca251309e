import { useRoute } from '@react-navigation/native';
import { Children, useRef, useState, type ReactNode } from 'react';
import { Platform, ScrollView } from 'react-native';

import { Column } from '@/components';
import { useViewport } from '@/core/theme';
import { ExerciseCard } from '@/features/exercises';
import { CoupleGameCard } from '@/features/games';
import { QuestionPackCard } from '@/features/packs';
import { DailyQuestionCard } from '@/features/question';
import { PartnerQuizCard } from '@/features/quizzes';
import { ItemType, type CollectionItem, type CollectionRecord } from '@contract/content';

/** A carousel of cards, in which the next one is always partly visible. */
function Carousel({ children }: { children: ReactNode }) {
  const { width } = useViewport();
  const [cellWidth, setCellWidth] = useState<number>();
  const view = useRef<ScrollView>(null);
  /** Browsers don't scroll to a focused card that is partly visible. */
  const showFocused = (card: unknown, index: number) => {
    if (Platform.OS === 'web' && (card as Element).matches(':focus-visible'))
      view.current?.scrollTo({ x: index * (cellWidth ?? 0) });
  };
  return (
    <ScrollView
      ref={view}
      horizontal
      pagingEnabled
      snapToInterval={cellWidth ?? width / 2}
      snapToAlignment="start"
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      // Room for the cards' shadows.
      contentContainerStyle={{ paddingRight: 20, paddingBottom: 20 }}
    >
      {Children.map(children, (card, index) => (
        <Column
          inline="pl:20"
          onFocus={({ target }) => showFocused(target, index)}
          onLayout={({ nativeEvent }) => {
            if (index === 0) setCellWidth(known => known ?? nativeEvent.layout.width);
          }}
        >
          {card}
        </Column>
      ))}
    </ScrollView>
  );
}

function ItemCard({ type, item, source }: CollectionItem & { source: string }) {
  const look = { source, carousel: true };
  switch (type) {
    case ItemType.questionPack:
      return <QuestionPackCard {...item} {...look} />;
    case ItemType.partnerQuiz:
      return <PartnerQuizCard {...item} {...look} />;
    case ItemType.tip:
      return <ExerciseCard {...item} {...look} />;
    case ItemType.coupleGame:
      return <CoupleGameCard {...item} {...look} />;
    case ItemType.dailyQuestion:
      return <DailyQuestionCard {...item} {...look} />;
  }
}

export function CollectionCarousel({
  collection: { id, items },
}: {
  collection: CollectionRecord;
}) {
  const { name } = useRoute();
  if (!items?.length) return null;
  const source = `${name}_${id.split('_')[0]}`.toLowerCase();
  return (
    <Carousel>
      {items.map(entry => (
        <ItemCard key={entry.item.id} {...entry} source={source} />
      ))}
    </Carousel>
  );
}
