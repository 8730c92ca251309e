import { devicePhotos } from './devicePhotos';
import type { Photos } from './photos';

export type {
  GalleryPage,
  Photo,
  PhotoAccess,
  PhotoFile,
  PhotoOrigin,
  Photos,
  Region,
  Size,
} from './photos';

export const photos: Photos = devicePhotos;
