import { ImageIcon, Row, Toolbar } from '@/components';
import { BookmarkToolbarIcon } from '@/features/shared';

import type { ExerciseHeaderProps } from './ExerciseHeader';
import { useShareExercise } from './useShareExercise';

/** Replaces the header when it has collapsed. */
export function ExerciseToolbar({ exercise, onQuit, bookmark }: ExerciseHeaderProps) {
  const { title, bookmarked } = exercise;
  const share = useShareExercise(exercise);
  return (
    <Toolbar
      title={title}
      back={onQuit}
      rightComponent={
        title ? (
          <Row>
            <BookmarkToolbarIcon bookmarked={bookmarked} onPress={bookmark} />
            <ImageIcon icon="flattenShareIcon" size={24} onPress={share} />
          </Row>
        ) : undefined
      }
    />
  );
}
