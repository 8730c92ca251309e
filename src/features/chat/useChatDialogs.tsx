import { useCallback, useMemo, useState } from 'react';
import type { Channel } from 'stream-chat';

import { showDialog } from '@/components/dialogs';
import { useDateFormat } from '@/core/dates';
import { useUserId } from '@/core/profile';
import { useTranslation } from '@/core/texts';

import type { ChatMessageRecord } from './channels/hiddenMessages';
import type { Composing } from './composer/ComposingBar';
import { LiftedMessage } from './lifted/LiftedMessage';
import type { Lifted } from './lifted/LiftedMessage';
import { actionsOf } from './lifted/messageActions';
import type { MessageAction } from './lifted/messageActions';
import type { ChatListValue } from './messages/ChatListContext';
import { toUri } from './messages/images';
import { outbox } from './outbox/outbox';
import { useMessageChanges } from './useMessageChanges';
import { PhotoViewer } from './viewer/PhotoViewer';

interface Viewed {
  uris: string[];
  index: number;
}

/** What comes up over the chat when one of its messages is pressed, and what that leads to. */
export function useChatDialogs(channel: Channel | undefined) {
  const t = useTranslation();
  const format = useDateFormat();
  const userId = useUserId();
  const { edit, remove, react } = useMessageChanges(channel);
  const [composing, setComposing] = useState<Composing>();
  const [lifted, setLifted] = useState<Lifted>();
  const [viewed, setViewed] = useState<Viewed>();
  const stopComposing = useCallback(() => setComposing(undefined), []);

  const list = useMemo<ChatListValue>(
    () => ({
      t,
      formatTime: date => format('p', date),
      lift({ message, isFirst, place, onDropped }) {
        const isMine = message.user?.id === userId;
        if (actionsOf(message, isMine).length) {
          setLifted({ message, isMine, isFirst, place, onDropped });
          return true;
        }
        return false;
      },
      resend: ({ id }) => outbox.change(id, { hasFailed: false }),
      openPhoto({ attachments = [] }, index) {
        const images = attachments.filter(({ type }) => type === 'image');
        setViewed({ index, uris: images.map(({ image_url }) => toUri(image_url ?? '')) });
      },
    }),
    [t, format, userId],
  );

  const confirmDeletion = (message: ChatMessageRecord) =>
    showDialog(t('stream.delete_message'), t('stream.delete_message_alert'), [
      { text: t('stream.cancel'), style: 'cancel' },
      { text: t('stream.delete'), style: 'destructive', onPress: () => void remove(message) },
    ]);
  const act = (action: MessageAction, message: ChatMessageRecord) => {
    if (action === 'delete') confirmDeletion(message);
    else setComposing({ kind: action, message });
  };

  const dialogs = (
    <>
      {lifted ? (
        <LiftedMessage
          {...lifted}
          onAction={action => act(action, lifted.message)}
          onReact={type => void react(lifted.message, type)}
          onClosed={() => {
            setLifted(undefined);
            lifted.onDropped();
          }}
        />
      ) : null}
      {viewed ? <PhotoViewer {...viewed} onClosed={() => setViewed(undefined)} /> : null}
    </>
  );
  return { list, dialogs, composing, stopComposing, edit };
}
