import { Filler, HeaderButton, Label, Row } from '@/components';
import { useFeatures } from '@/core/toggles';
import { BookmarkHeaderIcon } from '@/features/shared';

export interface HeaderActions {
  back?: () => void;
  close?: () => void;
  share?: () => void;
  bookmark?: () => void;
  bookmarked?: boolean;
  onShowMoreOptions?: () => void;
  /** A small title between the buttons. */
  title?: string;
}

interface Props extends HeaderActions {
  /** Explains the research behind the question. */
  onEvidencePress?: () => void;
}

/** The buttons on the picture at the top of a question. Each is shown only if its callback is set. */
export function DailyQuestionHeaderActions(props: Props) {
  const { back, title, close, share, bookmark, bookmarked, onEvidencePress } = props;
  const { onShowMoreOptions } = props;
  const hasEnd = Boolean(close || share);
  return (
    // The buttons already have a margin for the status bar.
    <Row pointerEvents="box-none" inline="ai:flex-end mb:20">
      {back ? <HeaderButton icon="backIcon" onPress={back} /> : null}
      {!back && title && hasEnd ? <Filler width={44} /> : null}
      {title ? (
        <Row pointerEvents="none" inline="f:1 h:44 jc:center">
          <Label headline white inline="o:0.7">
            {title}
          </Label>
        </Row>
      ) : (
        <Filler />
      )}
      {onEvidencePress ? <EvidenceIcon onPress={onEvidencePress} /> : null}
      {bookmark ? <BookmarkHeaderIcon bookmarked={bookmarked} onPress={bookmark} /> : null}
      {onShowMoreOptions ? (
        <HeaderButton
          icon="overflowMenuIcon"
          rotate={90}
          onPress={onShowMoreOptions}
          inline="mr:10"
        />
      ) : null}
      {close ? <HeaderButton icon="closeIcon" onPress={close} /> : null}
      {share ? <HeaderButton icon="flattenShareIcon" onPress={share} /> : null}
      {!hasEnd && title ? <Filler width={64} /> : null}
    </Row>
  );
}

/** With bookmarks on, the header has a box for the evidence instead. */
function EvidenceIcon({ onPress }: { onPress: () => void }) {
  const { hasBookmarks } = useFeatures();
  return hasBookmarks ? null : <HeaderButton icon="bulbIcon" onPress={onPress} inline="mr:10" />;
}
