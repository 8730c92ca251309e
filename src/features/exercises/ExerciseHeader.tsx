import { Column, HeaderButton, Label, RightShape, Row } from '@/components';
import { useTranslation } from '@/core/texts';
import { Colors, useSafeDimensions, useViewport, withAlpha } from '@/core/theme';
import { AuthorImage, BookmarkHeaderIcon } from '@/features/shared';
import type { ExerciseRecord } from '@contract/content';

import { useShareExercise } from './useShareExercise';

export interface ExerciseHeaderProps {
  exercise: ExerciseRecord;
  onQuit: () => void;
  bookmark: () => void;
}

function Background({ color }: { color?: string }) {
  const { width } = useViewport();
  const { top } = useSafeDimensions();
  const size = 1.45 * width;
  return (
    <Column
      aria-hidden
      pointerEvents="none"
      inline="@abs ov:hidden bg:@primaryColorLight"
      style={color ? { backgroundColor: withAlpha(color, 0.25) } : undefined}
    >
      <RightShape
        width={size}
        height={size * 1.4}
        color="white"
        style={{ position: 'absolute', top: top + 30, left: -157 }}
      />
    </Column>
  );
}

/** The title of an exercise, with the expert's portrait. */
export function ExerciseHeader({ exercise, onQuit, bookmark }: ExerciseHeaderProps) {
  const t = useTranslation();
  const share = useShareExercise(exercise);
  const { author, topics, title, bookmarked } = exercise;
  return (
    <Column pointerEvents="box-none" inline="fg:1">
      <Background color={author?.color?.hex} />
      <Row pointerEvents="box-none" inline="pt:10 ph:20 ai:flex-end">
        <HeaderButton icon="backIcon" onPress={onQuit} />
        <Column inline="f:1" pointerEvents="none" />
        <BookmarkHeaderIcon bookmarked={bookmarked} onPress={bookmark} />
        <HeaderButton icon="shareIcon" onPress={share} />
      </Row>
      <Column pointerEvents="none" inline="pos:absolute b:0 r:0">
        <AuthorImage image={author?.portraitImage} color={author?.color?.hex} size={120} />
      </Column>
      <Column pointerEvents="none" inline="fg:1 jc:flex-end mxw:65% pt:16 pb:16 pl:20">
        <Label caption1Bold color={Colors.transparentDark}>
          {[t('tips.exercise'), topics?.[0]?.name].filter(Boolean).join(' · ')}
        </Label>
        <Label title2Bold accessibilityRole="header" inline="mt:6">
          {title}
        </Label>
      </Column>
    </Column>
  );
}
