import { useCallback, useEffect, useRef, useState } from 'react';

import { useOnRestart } from '@/core/hooks';
import { logError } from '@/core/logging';
import { permissions } from '@/services/permissions';
import { photos } from '@/services/photos';
import type { GalleryPage } from '@/services/photos';

const PAGE = 30;

interface Gallery {
  assets: GalleryPage['assets'];
  /** The user lets the app see none. */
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
  // Only then: to ask anew at every return would bring up the system's question again and again.
  useOnRestart(() => {
    if (!isInSettings.current) return;
    isInSettings.current = false;
    next.current = {};
    void loadMore();
  });

  return { ...gallery, openSettings, loadMore };
}
