import { useMemo, useSyncExternalStore } from 'react';

import { logError } from '@/core/logging';
import { getItem, ItemKeys, onItemUpdate, setItem } from '@/core/settings';
import type { Photo } from '@/services/photos';
import { findFile, keepFile, keepOnlyFiles } from '@/services/unsentFiles';

import type { ChatMessageRecord } from '../channels/hiddenMessages';

export interface UnsentPhoto extends Photo {
  /** The photo's address at the service, after the upload. */
  url?: string;
}

export interface UnsentMessage {
  /** The service knows the message by it too, and so takes it only once. */
  id: string;
  channelId: string;
  coupleId: string;
  userId: string;
  text: string;
  writtenAt: number;
  photos?: UnsentPhoto[];
  quoted?: ChatMessageRecord;
  /** The service refused it: only the user can have it sent again. */
  hasFailed?: boolean;
  /** The service has it; it stays until the chat has surely loaded it. */
  isSent?: boolean;
  /** The user changed the text later. The service may already have the earlier one, if its reply was lost. */
  isEdited?: boolean;
  /** The user deleted the message. The service may have it all the same, so it is deleted there too. */
  isDeleted?: boolean;
}

const NONE: UnsentMessage[] = [];
let unsent: UnsentMessage[] | undefined;

const listeners = new Set<() => void>();
let isFollowed = false;

const withPhotos = (message: UnsentMessage, place: (uri: string) => string): UnsentMessage =>
  message.photos
    ? { ...message, photos: message.photos.map(photo => ({ ...photo, uri: place(photo.uri) })) }
    : message;

function deleteSentPhotos() {
  try {
    keepOnlyFiles(read().flatMap(({ photos = [] }) => photos.map(({ uri }) => uri)));
  } catch (error) {
    logError(error, 'Could not delete sent photos');
  }
}

/** The stored messages are also changed elsewhere: at the sign-out, and by other tabs. */
function follow() {
  isFollowed = true;
  onItemUpdate(ItemKeys.unsentMessages, () => {
    unsent = undefined;
    deleteSentPhotos();
    listeners.forEach(listener => listener());
  });
}

function read(): UnsentMessage[] {
  if (!isFollowed) follow();
  unsent ??= (getItem<UnsentMessage[]>(ItemKeys.unsentMessages) ?? NONE).map(message =>
    withPhotos(message, findFile),
  );
  return unsent;
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

const write = (messages: UnsentMessage[]) =>
  setItem(ItemKeys.unsentMessages, messages.length ? messages : undefined);

const change = (id: string, changes: Partial<UnsentMessage>) =>
  write(read().map(message => (message.id === id ? { ...message, ...changes } : message)));

/**
 * The messages that the service doesn't have yet, oldest first. They are stored on the device, and all tabs of
 * a browser share them.
 */
export const outbox = {
  read,
  subscribe,
  find: (id: string) => read().find(message => message.id === id),
  add: (message: UnsentMessage) => write([...read(), withPhotos(message, keepFile)]),
  change,
  edit: (id: string, text: string) => change(id, { text, isEdited: true }),
  delete: (id: string) => change(id, { isDeleted: true, photos: undefined }),
  /** Removes a message that the service has, or has deleted. */
  forget: (id: string) => write(read().filter(message => message.id !== id)),
  /** Deletes all messages except those of this couple. */
  keepOnly(coupleId: string | undefined) {
    if (read().some(message => message.coupleId !== coupleId))
      write(read().filter(message => message.coupleId === coupleId));
  },
};

export function useUnsentMessages(channelId: string | undefined): UnsentMessage[] {
  const all = useSyncExternalStore(subscribe, read);
  return useMemo(
    () => all.filter(message => message.channelId === channelId && !message.isDeleted),
    [all, channelId],
  );
}
