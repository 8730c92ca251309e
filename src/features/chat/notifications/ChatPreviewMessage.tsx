import { useImperativeHandle } from 'react';
import type { Ref } from 'react';

import { ImageIcon, Label, Row } from '@/components';
import { Colors } from '@/core/theme';
import type { RelatedNotification } from '@contract/chat';

import { ChatPreviewBody } from './ChatPreviewBody';
import { viewOf } from './notificationView';
import { usePreviewMessageHandler } from './usePreviewMessageHandler';

interface Props {
  notification: RelatedNotification;
  isMine: boolean;
  onLongPress?: () => void;
  /** Is given what opens the item. */
  ref?: Ref<() => void>;
}

/** What one of the two did, in a bubble of theirs; a press opens the item. */
export function ChatPreviewMessage({ notification, isMine, onLongPress, ref }: Props) {
  const { type, source, image, extras } = notification;
  const open = usePreviewMessageHandler(notification);
  useImperativeHandle(ref, () => open);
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
        {...{ heading, body, type, onLongPress }}
        image={extras?.authorImage ?? image}
        color={extras?.color}
        onPress={open}
      />
    </>
  );
}
