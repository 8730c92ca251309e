import { useEffect, useRef, useState } from 'react';
import {
  Keyboard,
  Platform,
  type NativeSyntheticEvent,
  type TextInput,
  type TextInputKeyPressEventData,
} from 'react-native';

import { ImageIcon, Row, TextArea } from '@/components';
import { useOnce } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { Colors, fontFamily, useAppTheme } from '@/core/theme';

import type { Composing } from './ComposingBar';
import { ChosenPhotos, PhotoPicker, useChosenPhotos, type ChosenPhoto } from './PhotoPicker';

export interface Written {
  text: string;
  photos: ChosenPhoto[];
}

interface Props {
  draft?: string;
  composing?: Composing;
  /** Hidden while a message is being edited. */
  hidden?: boolean;
  onDraftChange?: (text: string) => void;
  onSend: (written: Written) => void;
}

const plain = fontFamily('normal');

/** The service refuses more. */
const MAX_LENGTH = 5000;

const hasKeyboard = () =>
  Platform.OS === 'web' && window.matchMedia('(hover: hover) and (pointer: fine)').matches;

export function InputBar({ draft = '', composing, hidden, onDraftChange, onSend }: Props) {
  const t = useTranslation();
  const { typography } = useAppTheme();
  const [photos, setPhotos] = useChosenPhotos();
  const [isPicking, setPicking] = useState(false);
  const isEdit = composing?.kind === 'edit';
  const { input, text, change } = useTextField({
    draft,
    focusOn: composing?.message.id,
    onChange: next => onDraftChange?.(next),
  });
  const isEmpty = !text.trim() && !photos.length;

  const togglePicker = () => {
    Keyboard.dismiss();
    setPicking(isOpen => !isOpen);
  };
  const send = () => {
    if (isEmpty) return;
    onSend({ text: text.trim(), photos });
    change('');
    setPhotos([]);
    setPicking(false);
  };

  /** Only with a physical keyboard. On a touch keyboard the return key begins a new line. */
  const sendOnEnter = (event: NativeSyntheticEvent<TextInputKeyPressEventData>) => {
    const { key, shiftKey } = event.nativeEvent as unknown as KeyboardEvent;
    if (key !== 'Enter' || shiftKey || !hasKeyboard()) return;
    event.preventDefault();
    send();
  };

  if (hidden) return null;
  return (
    <>
      {photos.length ? <ChosenPhotos photos={photos} onChange={setPhotos} /> : null}
      <Row inline="pv:12 ph:16 ai:flex-end">
        {isEdit ? null : (
          <ImageIcon
            icon="addIcon"
            color={Colors.primaryColor}
            aria-expanded={isPicking}
            onPress={togglePicker}
            inline="h:40"
          />
        )}
        <TextArea
          ref={input}
          value={text}
          onChangeText={change}
          onKeyPress={sendOnEnter}
          onFocus={() => setPicking(false)}
          placeholder={t('stream.send_a_message')}
          grows
          maxLength={MAX_LENGTH}
          // The maximum height is five lines and the padding.
          inline="f:1 mnh:40 mxh:121 pv:8 ph:14 mh:12 br:20 bg:@light"
          style={[typography.callout, plain]}
        />
        <ImageIcon
          icon="sendMessageIcon"
          color={Colors.primaryColor}
          disabled={isEmpty}
          hitSlop={12}
          onPress={send}
          inline="h:40"
        />
      </Row>
      {isPicking ? <PhotoPicker chosen={photos} onChange={setPhotos} /> : null}
    </>
  );
}

interface Options {
  draft: string;
  /** The input gets the focus whenever this value changes. */
  focusOn: unknown;
  onChange: (text: string) => void;
}

/** The text being written. Its state is local to the input, so that typing doesn't rerender anything else. */
function useTextField({ draft, focusOn, onChange }: Options) {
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
    onChange(next);
  };
  return { input, text, change };
}
