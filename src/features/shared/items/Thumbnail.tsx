import type { ReactNode } from 'react';

import { Column, IconBadge } from '@/components';
import { Colors } from '@/core/theme';
import type { PackQuestionRecord } from '@contract/content';

import { ItemPicture, PackImage } from './ItemPicture';
import { itemStatus, type Entry, type ItemStatus } from './itemStatus';
import { useIsGuided } from './useItemTexts';

interface StatusBadgeProps extends Pick<ItemStatus, 'badge'> {
  iconSize?: number;
}

/** A badge in the corner of a thumbnail that shows the couple's progress. */
export function StatusBadge({ badge, iconSize = 16 }: StatusBadgeProps) {
  if (!badge) return null;
  return badge === 'done' ? (
    <IconBadge icon="doneIcon" color={Colors.tertiaryColor} iconSize={iconSize} />
  ) : (
    <IconBadge icon="watchIcon" color={Colors.light} iconColor={Colors.passion3} />
  );
}

/** In the corner of a question's thumbnail: the pack that it is from. */
function PackInset({ question, isGuided }: { question: PackQuestionRecord; isGuided: boolean }) {
  const { packImage, packGuideImage } = question;
  const image = (isGuided && packGuideImage) || packImage;
  if (!image) return null;
  return (
    <Column inline="pos:absolute l:-4 b:-4 bw:2 br:8 bc:@light">
      <PackImage size={20} uri={image.preview ?? image.url} />
    </Column>
  );
}

interface ThumbnailProps {
  entry: Entry;
  /** Replaces the badge for the couple's progress with the item. */
  badge?: ReactNode;
}

/** The square picture at the start of an item's row, with marks over its corners. */
export function Thumbnail({ entry, badge }: ThumbnailProps) {
  const { kind, item } = entry;
  const isGuided = useIsGuided(entry);
  // Questions have a larger check mark.
  const iconSize = kind === 'question' || kind === 'pack_question' ? 20 : 16;
  return (
    <Column pointerEvents="none" inline="w:68 h:68">
      <Column inline="f:1 br:4 ov:hidden">
        <ItemPicture {...entry} />
      </Column>
      {kind === 'pack_question' ? <PackInset question={item} isGuided={isGuided} /> : null}
      {badge ?? <StatusBadge badge={itemStatus(entry).badge} iconSize={iconSize} />}
    </Column>
  );
}
