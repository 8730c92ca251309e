import { Column, FittedLabel, HeaderButton, ImageIcon, Label, Row, StatusBar } from '@/components';
import { BookmarkHeaderIcon } from '@/features/shared';
import { useScreenNavigation } from '@/navigation/routes';
import type { QuestionPackRecord } from '@contract/content';

interface PackHeaderProps {
  pack: QuestionPackRecord;
  isGuided: boolean;
  onBookmark: () => void;
}

/** The elements on the picture of a pack. */
export function PackHeader({ pack, isGuided, onBookmark }: PackHeaderProps) {
  const { goBack } = useScreenNavigation();
  return (
    <Column inline="@abs jc:flex-end p:16">
      <StatusBar light />
      {/* The height of the header is fixed, so its title must not grow. */}
      <FittedLabel
        title2Bold
        white
        allowFontScaling={false}
        numberOfLines={3}
        accessibilityRole="header"
        inline="w:60%"
      >
        {pack.title}
      </FittedLabel>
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
      {/* The button already has a margin for the status bar. */}
      <Column inline="pos:absolute t:10 r:10">
        <BookmarkHeaderIcon bookmarked={pack.bookmarked} onPress={onBookmark} />
      </Column>
    </Column>
  );
}
