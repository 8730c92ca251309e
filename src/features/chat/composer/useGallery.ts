import { useCallback, useEffect, useRef, useState } from 'react';

import { logError } from '@/core/logging';
import { photos } from '@/services/photos';
import type { GalleryPage } from '@/services/photos';

const PAGE = 30;

/** The photos on the device, page after page. */
export function useGallery() {
  const [assets, setAssets] = useState<GalleryPage['assets']>([]);
  const [isRefused, setRefused] = useState(false);
  const next = useRef<{ after?: string; isBusy?: boolean; isOver?: boolean }>({});

  const loadMore = useCallback(async () => {
    const { after, isBusy, isOver } = next.current;
    if (isBusy || isOver) return;
    next.current.isBusy = true;
    try {
      const page = await photos.getPhotos({ after, first: PAGE });
      next.current = { after: page.endCursor, isOver: !page.hasNextPage };
      setAssets(before => [...before, ...page.assets]);
    } catch (error) {
      logError(error, 'Could not list the photos of the device');
      next.current = { isOver: true };
      setRefused(true);
    }
  }, []);
  useEffect(() => void loadMore(), [loadMore]);

  return { assets, isRefused, loadMore };
}
