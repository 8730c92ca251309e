import { ImageIcon, Row, Toolbar } from '@/components';
import { BookmarkToolbarIcon } from '@/features/shared';

import type { HeaderActions } from './DailyQuestionHeaderActions';

interface ToolbarProps extends HeaderActions {
  questionText: string;
}

/** Replaces the header when it has collapsed. */
export function QuestionToolbar(props: ToolbarProps) {
  const { questionText, back, close, share, bookmark, bookmarked } = props;
  const buttons =
    share || close ? (
      <Row>
        {bookmark ? <BookmarkToolbarIcon bookmarked={bookmarked} onPress={bookmark} /> : null}
        {share ? (
          <ImageIcon icon="flattenShareIcon" onPress={share} />
        ) : (
          <ImageIcon icon="closeIcon" onPress={close} />
        )}
      </Row>
    ) : undefined;
  return <Toolbar back={back} title={questionText.trim()} rightComponent={buttons} />;
}
