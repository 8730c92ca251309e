import { ImageIcon, Row, Toolbar } from '@/components';
import { BookmarkToolbarIcon } from '@/features/shared';

import type { HeaderActions } from './DailyQuestionHeaderActions';

interface Props extends HeaderActions {
  questionText: string;
}

/** Takes the place of the header once that has collapsed. */
export function QuestionToolbar(props: Props) {
  const { questionText, back, close, share, bookmark, bookmarked } = props;
  const buttons =
    share || close ? (
      <Row>
        {bookmark ? <BookmarkToolbarIcon bookmarked={bookmarked} onPress={bookmark} /> : null}
        {share ? (
          <ImageIcon icon="shareIcon" onPress={share} />
        ) : (
          <ImageIcon icon="closeIcon" onPress={close} />
        )}
      </Row>
    ) : undefined;
  return <Toolbar back={back} title={questionText.trim()} rightComponent={buttons} />;
}
