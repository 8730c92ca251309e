import { useState } from 'react';

import { Column, HeaderButton, ImageIcon, Label, Row, TextArea } from '@/components';
import { useKeyboardShowing } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { Colors, useAppTheme, useSafeDimensions, useViewport } from '@/core/theme';

const MAX_LENGTH = 1500;

interface Props {
  send: (text: string) => void;
  disabled?: boolean;
  /** What the field starts with. */
  initialText?: string;
  /** The former answer when it is being edited. It can't be sent unchanged. */
  editedText?: string;
  /** Called when the user cancels the edit. */
  onDismiss?: () => void;
  onChange?: (text: string) => void;
  autoFocus?: boolean;
}

/** The input for an answer. It reports every change, so that the caller can store a draft. */
export function InputBox(props: Props) {
  const { send, disabled, editedText, initialText = '', onDismiss, onChange, autoFocus } = props;
  const editing = editedText !== undefined;
  const t = useTranslation();
  const { typography } = useAppTheme();
  const { width, height } = useViewport();
  const { bottom } = useSafeDimensions();
  const isKeyboardShowing = useKeyboardShowing();
  const [text, setText] = useState(initialText);
  const canSend = !disabled && Boolean(text) && text !== editedText;

  const change = (next: string) => {
    setText(next);
    onChange?.(next);
  };
  const press = () => {
    send(text);
    // `onChange` isn't called, because the draft is kept until the answer has arrived.
    setText('');
  };

  return (
    <Column
      inline="bg:@backgroundColor pt:10 ph:20 btw:1 btc:@borderColor"
      style={{ paddingBottom: isKeyboardShowing ? 10 : bottom }}
    >
      {editing ? (
        <Row inline="mb:10 mnh:30">
          <Label caption1 center tr="daily-question.editing_message_label" inline="f:1 ml:30" />
          <HeaderButton icon="closeIcon" size={30} onPress={onDismiss} style={{ marginTop: 0 }} />
        </Row>
      ) : null}
      <Row inline="ai:flex-end">
        <TextArea
          value={text}
          onChangeText={change}
          editable={!disabled}
          autoFocus={autoFocus}
          maxLength={MAX_LENGTH}
          placeholder={t('daily-question.placeholder')}
          grows
          inline="f:1 mnh:40 pv:9 ph:14 br:20 bw:1 bc:@lightGrey"
          style={[typography.body, { maxHeight: Math.min(width - 60, height * 0.4) }]}
        />
        <ImageIcon
          icon="sendMessageIcon"
          color={Colors.primaryColor}
          disabled={!canSend}
          hitSlop={12}
          onPress={press}
          inline="ml:12 mb:8"
        />
      </Row>
    </Column>
  );
}
