import { Column, Image, type RemoteImageSource } from '@/components';
import { ShareApi } from '@/core/api';
import { useApi } from '@/core/cache';
import { dataOf } from '@/core/requests';
import { useViewport } from '@/core/theme';
import { STD_AR } from '@/lib/utils';

/** Width to height of a story. */
const STORY = 9 / 16;

/** Covers the screen without distorting the picture. */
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
          <Image source={{ uri: '', blurHash }} inline="@fill" />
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
