import { useEffect, useRef, useState, type ReactNode } from 'react';
import {
  Platform,
  type NativeSyntheticEvent,
  type TextInput,
  type TextInputKeyPressEventData,
} from 'react-native';

import { ImageIcon, Row, TextArea } from '@/components';
import { useOnce } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { Colors, fontFamily } from '@/core/theme';

const plain = fontFamily('normal');

/** The service refuses more. */
const MAX_LENGTH = 5000;

const hasKeyboard = () =>
  Platform.OS === 'web' && window.matchMedia('(hover: hover) and (pointer: fine)').matches;

/** With an input method, Enter may only confirm a word. Some browsers show this by the key code alone. */
const isConfirmingWord = ({ isComposing, keyCode }: KeyboardEvent) =>
  isComposing || keyCode === 229;

interface Props {
  draft?: string;
  /** The field gets the focus whenever this value changes. */
  focusOn?: unknown;
  /** By default there has to be a text. */
  canSend?: (text: string) => boolean;
  onChange?: (text: string) => void;
  onFocus?: () => void;
  onSend: (text: string) => void;
  /** Shown before the field. */
  children?: ReactNode;
}

/**
 * A text field and the button that sends its text. The text is kept here, so that typing doesn't rerender
 * anything else.
 */
export function TextBar({ draft = '', focusOn, canSend = Boolean, ...props }: Props) {
  const { onChange, onFocus, onSend, children } = props;
  const t = useTranslation();
  const [text, setText] = useState(draft);
  const input = useRef<TextInput>(null);
  useOnce(() => {
    if (draft) input.current?.focus();
  });
  useEffect(() => {
    if (focusOn) input.current?.focus();
  }, [focusOn]);

  const change = (next: string) => {
    setText(next);
    onChange?.(next);
  };
  const isReady = canSend(text.trim());
  const send = () => {
    if (!isReady) return;
    onSend(text.trim());
    change('');
    // In browsers, the press has moved the focus to the button, which would close the on-screen keyboard.
    if (Platform.OS === 'web' && text) input.current?.focus();
  };
  /** Only with a physical keyboard. On a touch keyboard the return key begins a new line. */
  const sendOnEnter = (event: NativeSyntheticEvent<TextInputKeyPressEventData>) => {
    const pressed = event.nativeEvent as unknown as KeyboardEvent;
    if (pressed.key !== 'Enter' || pressed.shiftKey || !hasKeyboard()) return;
    if (isConfirmingWord(pressed)) return;
    event.preventDefault();
    send();
  };

  return (
    <Row inline="pv:12 ph:16 ai:flex-end">
      {children}
      <TextArea
        ref={input}
        value={text}
        onChangeText={change}
        onKeyPress={sendOnEnter}
        onFocus={onFocus}
        placeholder={t('stream.send_a_message')}
        grows
        maxLength={MAX_LENGTH}
        // The maximum height is five lines and the padding.
        inline="f:1 mnh:40 mxh:121 pv:8 ph:14 mh:12 br:20 bg:@light"
        style={plain}
      />
      <ImageIcon
        icon="sendMessageIcon"
        color={Colors.primaryColor}
        disabled={!isReady}
        hitSlop={12}
        onPress={send}
        inline="h:40"
      />
    </Row>
  );
}
