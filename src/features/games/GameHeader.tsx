import { Column, HeaderButton, Image, imageToUri, Label, Row } from '@/components';
import { useSafeDimensions, useViewport } from '@/core/theme';
import { BookmarkHeaderIcon, CoupleGameBackground } from '@/features/shared';
import type { CoupleGameRecord } from '@contract/content';

import { CoupleGameTitle } from './CoupleGameTitle';

interface Props {
  game: CoupleGameRecord;
  bookmark?: () => void;
  close?: () => void;
}

/** On narrower phones long chips would wrap and touch the picture. */
const ROOM_FOR_LONG = 360;

export function GameHeader({ game, bookmark, close }: Props) {
  const { width } = useViewport();
  const { top } = useSafeDimensions();
  return (
    <Column pointerEvents="box-none" inline="f:1">
      <Column pointerEvents="none" inline="@fill">
        <CoupleGameBackground full />
      </Column>
      <Row
        pointerEvents="none"
        inline="ai:flex-end mt:auto pb:20 pl:20 pr:40"
        style={{ paddingTop: top + 68 }}
      >
        <Column inline="f:1 mnh:100 mr:8 jc:flex-end">
          <Label caption1Bold white tr="game.card_title" inline="o:0.8 mb:10" />
          <CoupleGameTitle long={width >= ROOM_FOR_LONG} title={game.title} />
        </Column>
        <Image source={{ uri: imageToUri(game.image) }} placeholder={false} inline="w:80 h:80" />
      </Row>
      <Row inline="pos:absolute t:10 r:20">
        {bookmark ? <BookmarkHeaderIcon bookmarked={game.bookmarked} onPress={bookmark} /> : null}
        {close ? <HeaderButton icon="closeIcon" onPress={close} /> : null}
      </Row>
    </Column>
  );
}
