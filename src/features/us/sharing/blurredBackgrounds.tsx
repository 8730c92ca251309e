import type { ReactNode } from 'react';

import { Column, Gradient, Image } from '@/components';
import { Colors, withAlpha } from '@/core/theme';

import { useBlurredImageUrl } from './SharingBackground';

interface BlurredProps {
  url: string;
  blurhash?: string;
}

/** A blurred copy of a picture, which fills its parent once it is there. */
export function BlurredBackground({ url, blurhash }: BlurredProps) {
  const uri = useBlurredImageUrl(url);
  if (!uri) return null;
  return (
    <>
      {blurhash ? (
        <>
          <Image source={{ uri: '', blurHash: blurhash }} inline="@fill" />
          <Column inline="@fill o:0.7 bg:@dark" />
        </>
      ) : null}
      <Image source={{ uri }} placeholder={false} inline="@fill" />
    </>
  );
}

interface Props {
  /** In place of a picture. */
  background?: ReactNode;
  backgroundImageUrl?: string;
  blurhash?: string;
}

export const SharingImageBackground = ({ background, backgroundImageUrl, blurhash }: Props) => (
  <Column inline="@fill ov:hidden" aria-hidden>
    {blurhash ? null : <Column inline="@fill o:0.8 bg:@dark" />}
    {background ??
      (backgroundImageUrl ? (
        <BlurredBackground url={backgroundImageUrl} blurhash={blurhash} />
      ) : null)}
  </Column>
);

const shade = [withAlpha(Colors.dark, 0.2), withAlpha(Colors.dark, 0.1)] as const;

/** Darkens the screen while a picture is made. */
export const SharingLoading = () => <Gradient overlay colors={shade} />;
