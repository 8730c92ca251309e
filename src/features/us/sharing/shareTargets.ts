import { useEffect, useState, type RefObject } from 'react';
import type { View } from 'react-native';

import { analytics } from '@/core/analytics';
import { logError } from '@/core/logging';
import {
  isAppInstalled,
  sharePicture,
  shareStory,
  shareToChat,
  captureView,
} from '@/services/sharePicture';

/** What is shared, for the analytics. */
export interface SharedContent {
  contentType: 'anniversary' | 'stats' | 'game_results' | 'question_answer';
  itemId: string;
  source?: string;
}

type Destination = 'share_sheet' | 'instagram' | 'whatsapp';

/** Passes a picture to another app and tracks the outcome. A failure is only logged. */
async function share(
  destination: Destination,
  { contentType, itemId, ...others }: SharedContent,
  handOver: () => Promise<boolean>,
) {
  try {
    const success = await handOver();
    analytics.track('share', {
      destination,
      content_type: contentType,
      item_id: itemId,
      success,
      ...others,
    });
    return success;
  } catch (error) {
    logError(error, `Could not share a picture: ${destination}`);
    return false;
  }
}

export const shareImage = (path: string, content: SharedContent) =>
  share('share_sheet', content, () => sharePicture(path));

export const shareToInstagram = (
  background: string | undefined,
  sticker: string | undefined,
  { contentType, itemId }: SharedContent,
) => share('instagram', { contentType, itemId }, () => shareStory({ background, sticker }));

export const shareToWhatsapp = (path: string, { contentType, itemId }: SharedContent) =>
  share('whatsapp', { contentType, itemId }, () => shareToChat(path));

export function useShareTargetsInstalled() {
  const [installed, setInstalled] = useState<{ hasInstagram: boolean; hasWhatsapp: boolean }>();
  useEffect(() => {
    void Promise.all([isAppInstalled('instagram'), isAppInstalled('whatsapp')]).then(
      ([hasInstagram, hasWhatsapp]) => setInstalled({ hasInstagram, hasWhatsapp }),
    );
  }, []);
  return { loading: !installed, hasInstagram: false, hasWhatsapp: false, ...installed };
}

/** Captures the sticker and returns the picture's path; undefined if no sticker is rendered. */
export const captureSticker = async (sticker: RefObject<View | null>) =>
  sticker.current ? captureView(sticker.current) : undefined;
