import { useRoute } from '@react-navigation/native';

import { ExerciseCard } from '@/features/exercises';
import { CoupleGameCard } from '@/features/games';
import { QuestionPackCard } from '@/features/packs';
import { DailyQuestionCard } from '@/features/question';
import { PartnerQuizCard } from '@/features/quizzes';
import { ItemType, type CollectionItem, type CollectionRecord } from '@contract/content';

import { Carousel } from './Carousel';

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

/** What a collection holds, a card each. */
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
