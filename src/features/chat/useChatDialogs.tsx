import { useCallback, useMemo, useState } from 'react';
import type { Channel } from 'stream-chat';

import { showDialog } from '@/components/dialogs';
import { useDateFormat } from '@/core/dates';
import { useTranslation } from '@/core/texts';

import type { ChatMessageRecord } from './channels/hiddenMessages';
import type { Composing } from './composer/ComposingBar';
import { LiftedMessage } from './lifted/LiftedMessage';
import type { MessageAction } from './lifted/liftedRules';
import type { ChatListValue, Lift } from './messages/ChatListContext';
import { isPhoto, toUri } from './messages/images';
import { usePreviewMessageHandler } from './notifications/usePreviewMessageHandler';
import { outbox } from './outbox/outbox';
import { useMessageChanges } from './useMessageChanges';
import { PhotoViewer } from './viewer/PhotoViewer';

interface Viewed {
  uris: string[];
  index: number;
}

/** The dialogs that open when a message is pressed. */
export function useChatDialogs(channel: Channel | undefined) {
  const t = useTranslation();
  const format = useDateFormat();
  const { edit, remove, react } = useMessageChanges(channel);
  const [composing, setComposing] = useState<Composing>();
  const [lifted, setLifted] = useState<Lift & { count: number }>();
  const [viewed, setViewed] = useState<Viewed>();
  const openItem = usePreviewMessageHandler();
  const stopComposing = useCallback(() => setComposing(undefined), []);

  const list = useMemo<ChatListValue>(
    () => ({
      t,
      formatTime: date => format('p', date),
      // A new dialog may open while the last one is still closing, so each needs its own key.
      lift: next => setLifted(last => ({ ...next, count: (last?.count ?? 0) + 1 })),
      openItem,
      resend: ({ id }) => outbox.change(id, { hasFailed: false }),
      openPhoto({ attachments = [] }, index) {
        const images = attachments.filter(isPhoto);
        setViewed({ index, uris: images.map(({ image_url }) => toUri(image_url ?? '')) });
      },
    }),
    [t, format, openItem],
  );

  const saveEdit = async (message: ChatMessageRecord, text: string) => {
    stopComposing();
    if (!(await edit(message, text)))
      setComposing(next => next ?? { kind: 'edit', message, unsent: text });
  };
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
          key={lifted.count}
          {...lifted}
          onAction={action => act(action, lifted.message)}
          onReact={type => void react(lifted.message, type)}
          onClosed={() => setLifted(undefined)}
        />
      ) : null}
      {viewed ? <PhotoViewer {...viewed} onClosed={() => setViewed(undefined)} /> : null}
    </>
  );
  return { list, dialogs, composing, stopComposing, saveEdit };
}
