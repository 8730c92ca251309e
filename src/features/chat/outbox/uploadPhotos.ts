import { useSyncExternalStore } from 'react';
import { Platform } from 'react-native';
import type { Attachment, Channel } from 'stream-chat';

import { photoPart } from '@/core/requests';

import { outbox, type UnsentMessage, type UnsentPhoto } from './outbox';

const NAME = 'photo.jpg';
const TYPE = 'image/jpeg';

/** Phones read the file themselves when it is sent. */
const toFile = async (uri: string) =>
  Platform.OS === 'web' ? ((await photoPart(uri, NAME, TYPE)) as File) : uri;

export const toAttachment = ({ uri, url, width, height }: UnsentPhoto): Attachment => ({
  type: 'image',
  image_url: url ?? uri,
  original_width: width,
  original_height: height,
});

/**
 * Uploads the photos that aren't uploaded yet. Each address is stored at once, so that a
 * retry doesn't upload a photo again.
 */
export async function uploadPhotos(channel: Channel, message: UnsentMessage) {
  const photos = [...(message.photos ?? [])];
  const total = photos.length;
  try {
    for (const [index, photo] of photos.entries()) {
      if (photo.url) continue;
      const onUploadProgress = ({ progress = 0 }) =>
        setUploadProgress(message.id, (index + progress) / total);
      onUploadProgress({ progress: 0 });
      const file = await toFile(photo.uri);
      const answer = await channel.sendImage(file, NAME, TYPE, undefined, { onUploadProgress });
      photos[index] = { ...photo, url: answer.file };
      outbox.change(message.id, { photos: [...photos] });
    }
  } finally {
    setUploadProgress(message.id, undefined);
  }
  return photos.map(toAttachment);
}

const uploads = new Map<string, number>();
const listeners = new Set<() => void>();

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** The share of a message's photos that is uploaded, from 0 to 1; undefined removes the progress. */
function setUploadProgress(messageId: string, progress: number | undefined) {
  if (progress === undefined) uploads.delete(messageId);
  else uploads.set(messageId, progress);
  listeners.forEach(tell => tell());
}

export const useUploadProgress = (messageId: string) =>
  useSyncExternalStore(subscribe, () => uploads.get(messageId));
