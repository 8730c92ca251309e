import { memo } from 'react';

import { Column, Image } from '@/components';
import { withAlpha } from '@/core/theme';
import type { ExerciseRecord } from '@contract/content';

import { AuthorImage } from '../AuthorImage';
import { CoupleGameBackground } from '../CoupleGameBackground';
import type { Entry } from './itemStatus';
import { useIsGuided } from './useItemTexts';

const SIZE = 68;

function ExpertPicture({ author }: Partial<Pick<ExerciseRecord, 'author'>>) {
  const color = author?.color?.hex;
  return (
    <Column inline="@abs" style={{ backgroundColor: color && withAlpha(color, 0.25) }}>
      <AuthorImage image={author?.portraitImage} color={color} size={SIZE} />
    </Column>
  );
}

function imageOf({ kind, item }: Entry, isGuided: boolean) {
  if (kind === 'quiz') return item.cover?.url ? { ...item.cover, url: item.cover.url } : item.image;
  return isGuided && 'guide' in item ? item.guide?.image : 'image' in item ? item.image : undefined;
}

/** The square picture of an item in a list. */
export const ItemPicture = memo(function ItemPicture(entry: Entry) {
  const image = imageOf(entry, useIsGuided(entry));
  switch (entry.kind) {
    case 'tip':
      return <ExpertPicture author={entry.item.author} />;
    case 'question_pack':
      return <PackImage size={SIZE} uri={image?.url} />;
    case 'game':
      return (
        <CoupleGameBackground tiny>
          <Column inline="@abs @center">
            <Image preview image={image} placeholder={false} inline="w:48 h:48" />
          </Column>
        </CoupleGameBackground>
      );
    default:
      return <Image preview image={image} placeholder={false} inline="@abs" />;
  }
});

const ASPECT_RATIO = 1.97;

interface PackImageProps {
  /** Side of the square. */
  size: number;
  uri?: string;
}

/** Shows only the right half of a pack's wide picture, which has the main motif. */
export const PackImage = memo(function PackImage({ size, uri }: PackImageProps) {
  return (
    <Column inline="br:6 ov:hidden" style={{ width: size, height: size }}>
      <Image
        source={{ uri }}
        inline="pos:absolute t:0 r:0 b:0"
        style={{ aspectRatio: ASPECT_RATIO }}
      />
    </Column>
  );
});
