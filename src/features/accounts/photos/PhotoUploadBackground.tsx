import type { ReactElement } from 'react';

import { Column, Gradient, ImageIcon, Pressable } from '@/components';
import { useTranslation } from '@/core/texts';
import { Colors, useAppDimensions, withAlpha } from '@/core/theme';

import { usePhotoUpload } from './PhotoUpload';

const shade = (alpha: number) => withAlpha(Colors.dark, alpha);

/** Covers the couple photo at the top of the Us tab: a tap anywhere edits it. */
export function PhotoUploadBackground({ url, fallback }: { url?: string; fallback: ReactElement }) {
  const t = useTranslation();
  const { usTabHeight } = useAppDimensions();
  const { editCouplePhoto } = usePhotoUpload();
  return (
    <Pressable
      noFeedback
      accessibilityLabel={t('us.photo_title_couple')}
      onPress={() => editCouplePhoto('')}
      inline="@top @transparent"
      style={{ height: usTabHeight }}
    >
      {url ? null : fallback}
      <Gradient overlay colors={[shade(0.00001), shade(0.0001), shade(url ? 0.5 : 0.1)]} />
      <Column
        inline="pos:absolute r:20 b:48 w:20 h:20 br:10 bg:@transparentDark @center"
        style={{ pointerEvents: 'none' }}
      >
        <ImageIcon icon="heartCameraIcon" size={16} light />
      </Column>
    </Pressable>
  );
}
