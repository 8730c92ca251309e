import { ImageIcon, Row, Toolbar } from '@/components';
import { BookmarkToolbarIcon } from '@/features/shared';
import type { ExerciseRecord } from '@contract/content';

interface Props {
  exercise: ExerciseRecord;
  onQuit: () => void;
  bookmark: () => void;
  onShare: () => void;
}

/** Takes the header's place once that has collapsed. */
export const ExerciseToolbar = ({ exercise, onQuit, bookmark, onShare }: Props) => (
  <Toolbar
    title={exercise.title}
    back={onQuit}
    rightComponent={
      exercise.title ? (
        <Row>
          <BookmarkToolbarIcon bookmarked={exercise.bookmarked} onPress={bookmark} />
          <ImageIcon icon="flattenShareIcon" size={24} onPress={onShare} />
        </Row>
      ) : undefined
    }
  />
);
