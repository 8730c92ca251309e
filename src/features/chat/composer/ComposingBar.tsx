import { Column, ImageIcon, Label, Row } from '@/components';
import { useTranslation } from '@/core/texts';
import { Colors } from '@/core/theme';

import type { ChatMessageRecord } from '../channels/hiddenMessages';
import { viewOf } from '../messages/messageTexts';

/** The message that the next words answer or replace. */
export interface Composing {
  kind: 'reply' | 'edit';
  message: ChatMessageRecord;
  /** The edited text, after it couldn't be sent. */
  unsent?: string;
}

function useSummary({ text, attachments, related_notification: notification }: ChatMessageRecord) {
  const t = useTranslation();
  if (notification) return viewOf(notification, false).body ?? viewOf(notification, false).title;
  return text || (attachments?.length ? t('stream.photo') : t('stream.message_deleted'));
}

/** Shown above the input, with a button to cancel. */
export function ComposingBar({ kind, message, onCancel }: Composing & { onCancel: () => void }) {
  const summary = useSummary(message);
  return (
    <Row inline="pt:12 ph:16 bg:@primaryColorLight">
      <Column inline="w:4 as:stretch mr:10 br:2 bg:@primaryColor" />
      <Column inline="f:1">
        <Label
          caption2Semibold
          color={Colors.primaryColor}
          tr={kind === 'reply' ? 'stream.reply_to_message' : 'stream.editing_message'}
        />
        <Label caption1 numberOfLines={1} inline="mt:2">
          {summary}
        </Label>
      </Column>
      <ImageIcon icon="closeIcon" size={20} color={Colors.textColorLight} onPress={onCancel} />
    </Row>
  );
}
