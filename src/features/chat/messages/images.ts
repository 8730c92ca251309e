import { PixelRatio } from 'react-native';
import type { Attachment } from 'stream-chat';

export const isImage = (attachments: Attachment[]): boolean =>
  attachments.length > 0 && attachments.every(({ type }) => type === 'image');

const toPixels = (points: number) => PixelRatio.getPixelSizeForLayoutSize(points);
const FULL_WIDTH = toPixels(375);
export const PREVIEW_WIDTH = toPixels(48);

/** Requests a picture no larger than it is displayed. Only for addresses of the picture host. */
export const toUri = (address: string, width = FULL_WIDTH): string =>
  address.indexOf('imgix') > 0 && !address.includes('w=')
    ? `${address}&fm=jpeg&w=${width}`
    : address;
