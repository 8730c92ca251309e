import { Column, Image, ImageIcon, Label, Pressable, Row } from '@/components';
import { Colors, withAlpha } from '@/core/theme';
import { UserAvatar } from '@/features/shared';
import type { RelatedNotification } from '@contract/chat';
import { NotificationType } from '@contract/content';

import { useChatList } from '../messages/ChatListContext';
import { viewOf } from '../messages/messageTexts';
import { ChatPreviewBody } from './ChatPreviewBody';

interface Props {
  notification: RelatedNotification;
  isMine: boolean;
  onPress?: () => void;
  onLongPress?: () => void;
}

/** One partner's activity, in a bubble on their side. A press opens the item. */
export function ChatPreviewMessage({ notification, isMine, ...presses }: Props) {
  const { type, source, image, extras } = notification;
  const { title, heading, body } = viewOf(notification, isMine);
  return (
    <>
      <Row inline={['mb:2', isMine ? 'jc:flex-end ml:12 mr:6' : 'jc:flex-start ml:6 mr:12']}>
        {source === 'nudge' ? (
          <ImageIcon
            icon="nudgeIcon"
            size={20}
            color={isMine ? Colors.primaryColor : Colors.light}
            inline="mr:4"
          />
        ) : null}
        <Label caption2 white={!isMine}>
          {title}
        </Label>
      </Row>
      <ChatPreviewBody
        {...{ heading, body, type, ...presses }}
        image={extras?.authorImage ?? image}
        color={extras?.color}
      />
    </>
  );
}

interface Photo {
  url: string;
  blurHash?: string;
}

/** The couple's photo in a frame. */
const ChatImageMessageBody = ({ size, image }: { size: number; image: Photo }) => (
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

interface ImageUpdatedProps {
  notification: RelatedNotification;
  isMine: boolean;
  size?: number;
}

/** Announces a new photo, in the middle of the chat. */
export function ImageUpdatedMessage({ notification, isMine, size = 40 }: ImageUpdatedProps) {
  const { type, image, extras, title, userTitle, user, partner } = notification;
  const { openItem } = useChatList();
  const photo = { url: image ?? '', blurHash: extras?.blurHash };
  return (
    <Pressable onPress={() => openItem?.(notification)} inline="ai:center pv:16 ph:60">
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
