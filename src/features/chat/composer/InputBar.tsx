import { useRef, useState } from 'react';
import type { TextInput, TextStyle } from 'react-native';

import { ImageIcon, Row, TextArea } from '@/components';
import { useOnce } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { Colors, useAppTheme } from '@/core/theme';

interface Props {
  draft?: string;
  onDraftChange?: (text: string) => void;
  onSend: (text: string) => void;
  onType: (text: string) => void;
}

/** Phones let a field grow with its text, browsers only when told. */
const growing = { fieldSizing: 'content' } as TextStyle;

/** Holds the text itself, so that typing redraws nothing else. */
export function InputBar({ draft = '', onDraftChange, onSend, onType }: Props) {
  const t = useTranslation();
  const { typography } = useAppTheme();
  const [text, setText] = useState(draft);
  const input = useRef<TextInput>(null);
  useOnce(() => {
    if (draft) input.current?.focus();
  });

  const change = (next: string) => {
    setText(next);
    onDraftChange?.(next);
    onType(next);
  };
  const send = () => {
    onSend(text.trim());
    change('');
  };

  return (
    <Row inline="pv:12 ph:16 bg:@primaryColorLight ai:flex-end">
      <TextArea
        ref={input}
        value={text}
        onChangeText={change}
        placeholder={t('stream.send_a_message')}
        numberOfLines={1}
        inline="f:1 mnh:40 mxh:120 pv:11 ph:14 mr:12 br:20 bg:@light"
        style={[typography.caption1, growing]}
      />
      <ImageIcon
        icon="sendMessageIcon"
        color={Colors.primaryColor}
        disabled={!text.trim()}
        hitSlop={12}
        onPress={send}
        inline="h:40"
      />
    </Row>
  );
}
