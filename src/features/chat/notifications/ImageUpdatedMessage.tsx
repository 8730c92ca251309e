import { Column, Image, Label, Pressable } from '@/components';
import { Colors, withAlpha } from '@/core/theme';
import { UserAvatar } from '@/features/shared';
import type { RelatedNotification } from '@contract/chat';
import { NotificationType } from '@contract/content';

import { usePreviewMessageHandler } from './usePreviewMessageHandler';

interface Photo {
  url: string;
  blurHash?: string;
}

/** The couple's photo in a frame. */
export const ChatImageMessageBody = ({ size, image }: { size: number; image: Photo }) => (
  <Column
    inline="as:center p:2 bw:1 bg:@backgroundColor"
    style={{ borderRadius: size / 6, borderColor: withAlpha(Colors.textColor, 0.1) }}
  >
    <Image
      image={image}
      style={{ height: size - 6, width: (size - 6) * 1.8, borderRadius: size / 10 }}
    />
  </Column>
);

interface Props {
  notification: RelatedNotification;
  isMine: boolean;
  size?: number;
}

/** A new photo, told in the middle of the chat. */
export function ImageUpdatedMessage({ notification, isMine, size = 40 }: Props) {
  const { type, image, extras, title, userTitle, user, partner } = notification;
  const open = usePreviewMessageHandler(notification);
  const photo = { url: image ?? '', blurHash: extras?.blurHash };
  return (
    <Pressable onPress={open} inline="ai:center pv:16 ph:60">
      {type === NotificationType.ProfileImageUpdated ? (
        <UserAvatar isUser={isMine} size={size} sourceImg={photo} />
      ) : (
        <ChatImageMessageBody size={size} image={photo} />
      )}
      <Label colorLight center inline="mt:10">
        {isMine ? (user?.title ?? userTitle) : (partner?.title ?? title)}
      </Label>
    </Pressable>
  );
}
