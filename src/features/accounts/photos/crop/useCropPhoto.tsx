import { useCallback } from 'react';

import { useModalManager } from '@/navigation/modals';
import type { Photo, Region, Size } from '@/services/photos';

import { CropPhoto } from './CropPhoto';

/** Asks which part of a photo to keep; the answer is empty when the user leaves without one. */
export function useCropPhoto() {
  const { show, hide } = useModalManager();
  return useCallback(
    (photo: Photo, target: Size) =>
      new Promise<Region | undefined>(resolve => {
        const finish = (region?: Region) => {
          resolve(region);
          hide();
        };
        show(
          <CropPhoto
            photo={photo}
            target={target}
            onDone={finish}
            modalInline="m:0"
            onModalClose={() => resolve(undefined)}
          />,
        );
      }),
    [show, hide],
  );
}
