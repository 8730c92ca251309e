import { PixelRatio } from 'react-native';
import type { Attachment } from 'stream-chat';

/** The page behind a link in the text. The service adds its title and picture to the message. */
export const isLinkPreview = ({ og_scrape_url }: Attachment) => Boolean(og_scrape_url);

export const isPhoto = (attachment: Attachment) =>
  attachment.type === 'image' && !isLinkPreview(attachment);

export const isImage = (attachments: Attachment[]): boolean =>
  attachments.length > 0 && attachments.every(isPhoto);

const toPixels = (points: number) => PixelRatio.getPixelSizeForLayoutSize(points);
const FULL_WIDTH = toPixels(375);
export const PREVIEW_WIDTH = toPixels(48);

/** Requests a picture no larger than it is displayed. Only for addresses of the picture host. */
export const toUri = (address: string, width = FULL_WIDTH): string =>
  address.indexOf('imgix') > 0 && !address.includes('w=')
    ? `${address}&fm=jpeg&w=${width}`
    : address;
