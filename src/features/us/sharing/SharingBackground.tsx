import type { ReactNode } from 'react';

import { Column, Image, type RemoteImageSource, Gradient } from '@/components';
import { ShareApi } from '@/core/api';
import { useApi } from '@/core/cache';
import { dataOf } from '@/core/requests';
import { useViewport, Colors, withAlpha } from '@/core/theme';
import { STD_AR } from '@/lib/utils';

/** Aspect ratio of a story. */
const STORY = 9 / 16;

/** The size at which the picture covers the screen without distortion. */
function coverSize(width: number, height: number) {
  if (width / height > STD_AR) return { width, height: Math.ceil(width / STORY), left: 0 };
  const pictureWidth = Math.ceil(height * STORY);
  const left = pictureWidth > width ? -Math.ceil((pictureWidth - width) / 2) : 0;
  return { width: pictureWidth, height, left };
}

export function SharingBackground({ source }: { source: Partial<RemoteImageSource> }) {
  const { width, height } = useViewport();
  const { uri, blurHash } = source;
  return (
    <Column inline="@fill ov:hidden" aria-hidden>
      <Column inline="@fill o:0.8 bg:@dark" />
      {!uri && blurHash ? (
        <>
          <Image source={{ blurHash }} inline="@fill" />
          <Column inline="@fill o:0.5 bg:@dark" />
        </>
      ) : null}
      {uri ? (
        <Image
          source={{ uri }}
          placeholder={false}
          style={{ position: 'absolute', top: 0, ...coverSize(width, height) }}
        />
      ) : null}
    </Column>
  );
}

/** The address of a blurred copy of a picture, which the service makes. */
export function useBlurredImageUrl(imageUrl = '', imageSource = 'cms'): string | undefined {
  const encoded = encodeURIComponent(imageUrl);
  const { data } = useApi(encoded ? `share/background/${encoded}` : null, () =>
    dataOf(ShareApi.backgroundImage(encoded, imageSource), ({ backgroundUrl }) => backgroundUrl),
  );
  return data;
}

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
          <Image source={{ blurHash: blurhash }} inline="@fill" />
          <Column inline="@fill o:0.7 bg:@dark" />
        </>
      ) : null}
      <Image source={{ uri }} placeholder={false} inline="@fill" />
    </>
  );
}

interface Props {
  /** Replaces the picture. */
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

/** Darkens the screen while the picture is being created. */
export const SharingLoading = () => <Gradient overlay colors={shade} />;
