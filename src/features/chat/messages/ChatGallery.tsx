import { StyleSheet, Text, View } from 'react-native';
import type { Attachment } from 'stream-chat';

import { Image, Pressable } from '@/components';
import { Colors, Typography, useViewport } from '@/core/theme';

import type { ChatMessageRecord } from '../channels/hiddenMessages';
import { useUploadProgress } from '../outbox/uploadPhotos';
import { AROUND_PHOTOS, PHOTOS_WIDTH } from './bubbleStyles';
import { useChatList } from './ChatListContext';
import { isPhoto, toUri } from './images';

const GAP = 4;
const MAX_SHOWN = 4;

/**
 * A single photo keeps its aspect ratio, within limits. The size is known before it loads, so nothing moves.
 */
function sizeOfOne({ original_width, original_height }: Attachment, width: number) {
  const ratio =
    original_width && original_height ? Number(original_width) / Number(original_height) : 4 / 3;
  return { width, height: Math.round(width / Math.min(Math.max(ratio, 0.75), 1.8)) };
}

/** Several photos form a square: two halves, or quarters, where the first of three photos is a half. */
function sizeOf(index: number, count: number, width: number) {
  const half = (width - GAP) / 2;
  const isHigh = count === 2 || (count === 3 && index === 0);
  return { width: half, height: isHigh ? width : half };
}

interface Props {
  message: ChatMessageRecord;
  onLongPress?: () => void;
}

export function ChatGallery({ message, onLongPress }: Props) {
  const { t, openPhoto } = useChatList();
  const progress = useUploadProgress(message.id);
  const width = Math.min(PHOTOS_WIDTH, useViewport().width - AROUND_PHOTOS);
  const images = (message.attachments ?? []).filter(isPhoto);
  const shown = images.slice(0, MAX_SHOWN);
  const hidden = images.length - shown.length;

  return (
    <View
      style={[
        styles.gallery,
        (message.text || message.quoted_message) && styles.aboveText,
        { width, height: images.length > 1 ? width : undefined },
        // Only beside a high first photo do the others form a column.
        { flexDirection: images.length === 3 ? 'column' : 'row' },
      ]}
    >
      {shown.map((image, index) => {
        const size =
          shown.length === 1 ? sizeOfOne(image, width) : sizeOf(index, shown.length, width);
        return (
          <Pressable
            key={index}
            accessibilityLabel={`${t('stream.photo')} ${index + 1}`}
            onPress={() => openPhoto?.(message, index)}
            onLongPress={onLongPress}
            style={size}
          >
            <Image
              source={{ uri: toUri(image.image_url ?? image.thumb_url ?? '') }}
              style={[styles.image, size]}
            />
            {hidden && index === MAX_SHOWN - 1 ? (
              <View style={styles.more}>
                <Text style={styles.moreText}>+{hidden}</Text>
              </View>
            ) : null}
          </Pressable>
        );
      })}
      {progress === undefined ? null : (
        <View
          role="progressbar"
          aria-valuenow={Math.round(progress * 100)}
          style={styles.progressTrack}
        >
          <View style={[styles.progress, { width: `${progress * 100}%` }]} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  gallery: {
    flexWrap: 'wrap',
    gap: 4,
    overflow: 'hidden',
    borderRadius: 12,
  },
  aboveText: { marginBottom: 4 },
  image: { borderRadius: 4 },
  more: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: Colors.transparentDark,
  },
  moreText: { ...Typography(Colors).title2Bold, color: Colors.light },
  progressTrack: {
    position: 'absolute',
    left: 12,
    right: 12,
    bottom: 12,
    height: 4,
    borderRadius: 2,
    overflow: 'hidden',
    backgroundColor: Colors.transparentDark,
  },
  progress: { height: 4, backgroundColor: Colors.light },
});
