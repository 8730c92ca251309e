import { Column, HeaderButton, ImageIcon, Label, Row } from '@/components';
import { BookmarkHeaderIcon } from '@/features/shared';
import { useScreenNavigation } from '@/navigation/routes';
import type { QuestionPackRecord } from '@contract/content';

interface Props {
  pack: QuestionPackRecord;
  isGuided: boolean;
  onBookmark: () => void;
}

/** What stands on the picture of a pack. */
export function PackHeader({ pack, isGuided, onBookmark }: Props) {
  const { goBack } = useScreenNavigation();
  return (
    <Column inline="@abs jc:flex-end p:16">
      <Label title2Bold white accessibilityRole="header" inline="w:60%">
        {pack.title}
      </Label>
      <Row inline="mt:8">
        <ImageIcon light icon={isGuided ? 'videoIcon' : 'packIcon'} size={isGuided ? 20 : 24} />
        <Label
          caption1Bold
          white
          tr={isGuided ? 'packs.guided_question_count' : 'packs.question_count'}
          trOptions={{ number: pack.totalQuestions }}
          inline="ml:6"
        />
      </Row>
      <HeaderButton atop icon="backIcon" onPress={goBack} />
      {/* The button itself keeps clear of the status area, and its margin of the edge. */}
      <Column inline="pos:absolute t:10 r:10">
        <BookmarkHeaderIcon bookmarked={pack.bookmarked} onPress={onBookmark} />
      </Column>
    </Column>
  );
}
