import { useCallback, useEffect, useRef, useState } from 'react';
import { FlatList } from 'react-native';

import { Image, ImageIcon, Pressable } from '@/components';
import { useOnRestart } from '@/core/hooks';
import { logError } from '@/core/logging';
import { useTranslation } from '@/core/texts';
import { Colors, useViewport } from '@/core/theme';
import { permissions } from '@/services/permissions';
import { photos, type GalleryPage } from '@/services/photos';

const COLUMNS = 3;
const GAP = 2;

type Asset = GalleryPage['assets'][number];

interface Props {
  assets: Asset[];
  chosenIds: (string | undefined)[];
  onPress: (asset: Asset) => void;
  onEndReached: () => void;
}

export function PhotoGrid({ assets, chosenIds, onPress, onEndReached }: Props) {
  const t = useTranslation();
  const { width } = useViewport();
  if (!assets.length) return null;
  const side = (width - GAP * (COLUMNS - 1)) / COLUMNS;
  return (
    <FlatList
      data={assets}
      extraData={chosenIds}
      numColumns={COLUMNS}
      keyExtractor={({ id }) => id}
      onEndReached={onEndReached}
      columnWrapperStyle={{ gap: GAP, marginBottom: GAP }}
      renderItem={({ item }) => {
        const isChosen = chosenIds.includes(item.id);
        return (
          <Pressable
            accessibilityLabel={t('stream.photo')}
            accessibilityRole="checkbox"
            aria-checked={isChosen}
            onPress={() => onPress(item)}
          >
            <Image source={{ uri: item.uri }} style={{ width: side, height: side }} />
            {isChosen ? (
              <ImageIcon
                icon="doneIcon"
                size={14}
                color={Colors.light}
                inline="pos:absolute t:6 r:6 w:24 h:24 br:12 bg:@primaryColor"
              />
            ) : null}
          </Pressable>
        );
      }}
    />
  );
}

const PAGE = 30;

interface Gallery {
  assets: GalleryPage['assets'];
  /** The user has refused access to the photos. */
  isRefused: boolean;
}

/** The photos on the device, page after page. */
export function useGallery() {
  const [gallery, setGallery] = useState<Gallery>({ assets: [], isRefused: false });
  const next = useRef<{ after?: string; isBusy?: boolean; isOver?: boolean }>({});

  const loadMore = useCallback(async () => {
    const { after, isBusy, isOver } = next.current;
    if (isBusy || isOver) return;
    next.current.isBusy = true;
    try {
      const page = await photos.getPhotos({ after, first: PAGE });
      next.current = { after: page.endCursor, isOver: !page.hasNextPage };
      setGallery(before => ({ assets: [...before.assets, ...page.assets], isRefused: false }));
    } catch (error) {
      logError(error, 'Could not list the photos of the device');
      next.current = { isOver: true };
      setGallery(({ assets }) => ({ assets, isRefused: !assets.length }));
    }
  }, []);
  useEffect(() => void loadMore(), [loadMore]);

  const isInSettings = useRef(false);
  const openSettings = () => {
    isInSettings.current = true;
    void permissions.openSettings();
  };
  // Ask again only after the user was in the settings. Otherwise the system's dialog would
  // appear at every return to the app.
  useOnRestart(() => {
    if (!isInSettings.current) return;
    isInSettings.current = false;
    next.current = {};
    void loadMore();
  });

  return { ...gallery, openSettings, loadMore };
}
