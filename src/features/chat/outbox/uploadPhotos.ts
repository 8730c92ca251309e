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

/** Without progress for this long, an upload is aborted. It would hold up all later messages. */
const STALLED_MS = 30_000;

async function upload(channel: Channel, { uri }: UnsentPhoto, onProgress: (share: number) => void) {
  const stalled = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const onUploadProgress = ({ progress = 0 }) => {
    clearTimeout(timer);
    timer = setTimeout(() => stalled.abort(), STALLED_MS);
    onProgress(progress);
  };
  onUploadProgress({});
  try {
    const options = { onUploadProgress, signal: stalled.signal };
    const file = await toFile(uri);
    return (await channel.sendImage(file, NAME, TYPE, undefined, options)).file;
  } finally {
    clearTimeout(timer);
  }
}

/**
 * Uploads the photos that aren't uploaded yet. Each address is stored at once, so that a
 * retry doesn't upload a photo again.
 */
export async function uploadPhotos(channel: Channel, message: UnsentMessage) {
  const photos = [...(message.photos ?? [])];
  try {
    for (const [index, photo] of photos.entries()) {
      if (photo.url) continue;
      const url = await upload(channel, photo, share =>
        setUploadProgress(message.id, (index + share) / photos.length),
      );
      photos[index] = { ...photo, url };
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
  listeners.forEach(listener => listener());
}

export const useUploadProgress = (messageId: string) =>
  useSyncExternalStore(subscribe, () => uploads.get(messageId));
